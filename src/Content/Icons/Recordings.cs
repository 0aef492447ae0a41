using System.Collections.Concurrent;

namespace Drossmere.Content.Icons;

/// <summary>
/// All pictures as the build has painted them once, in a file beside the program. To read the drawings themselves takes
/// seconds and, for the libraries that it needs, 30 MB of memory. Without the file, or beside one of another build, the
/// game does just that.
/// </summary>
public static class Recordings
{
    private const string FileName = "pictures";

    private static readonly Lazy<ConcurrentDictionary<string, byte[]>> Known = new(static () => Read(AppFolders.Usual("").Package));

    /// <summary>Tells builds apart: the pictures depend on these two libraries.</summary>
    private static byte[] Build =>
        [.. new[] { typeof(Recordings), typeof(App) }.SelectMany(static type => type.Module.ModuleVersionId.ToByteArray())];

    /// <summary>Records all pictures into a package.</summary>
    public static void Write(string package)
    {
        using var writer = new BinaryWriter(File.Create(Path.Combine(package, FileName)));
        writer.Write(Build);
        foreach (var sprite in IconCatalogue.All)
        {
            var recording = sprite.Record();
            writer.Write(sprite.Name);
            writer.Write(recording.Length);
            writer.Write(recording);
        }
    }

    /// <summary>Hands over a recording, once: whoever has read it keeps the picture.</summary>
    internal static byte[]? Take(string name) => Known.Value.TryRemove(name, out var recording) ? recording : null;

    private static ConcurrentDictionary<string, byte[]> Read(string package)
    {
        var found = new ConcurrentDictionary<string, byte[]>();
        var path = Path.Combine(package, FileName);
        Guard.Run(path, () =>
        {
            if (!File.Exists(path))
            {
                return;
            }

            using var reader = new BinaryReader(File.OpenRead(path));
            if (!reader.ReadBytes(Build.Length).SequenceEqual(Build))
            {
                return;
            }

            while (reader.BaseStream.Position < reader.BaseStream.Length)
            {
                found[reader.ReadString()] = reader.ReadBytes(reader.ReadInt32());
            }
        });
        return found;
    }
}
