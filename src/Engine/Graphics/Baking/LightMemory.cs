using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>
/// Light that was worked out before, read again in the same order. What the file does not hold is worked out and added;
/// a damaged file holds nothing.
/// </summary>
internal sealed class LightMemory(string path, Func<LightSampler> makeSampler)
{
    private readonly Lazy<LightSampler> sampler = new(makeSampler);
    private readonly List<LightAtPoint> light = Read(path);
    private int used;

    public LightAtPoint[] Sample(IReadOnlyList<SurfacePoint> points)
    {
        if (used + points.Count > light.Count)
        {
            light.RemoveRange(used, light.Count - used);
            light.AddRange(sampler.Value.Sample(points));
        }

        used += points.Count;
        return [.. light.Skip(used - points.Count).Take(points.Count)];
    }

    /// <summary>Keeps what is new, in place of what was known of an earlier form of the same thing.</summary>
    public void Save(string filesOfSameThing)
    {
        if (!sampler.IsValueCreated)
        {
            return;
        }

        try
        {
            var folder = Path.GetDirectoryName(path)!;
            Directory.CreateDirectory(folder);
            foreach (var old in Directory.GetFiles(folder, filesOfSameThing))
            {
                File.Delete(old);
            }

            var bytes = MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(light));
            WholeFile.Write(path, [.. SHA256.HashData(bytes), .. bytes]);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Baked light could not be kept in {path}: {exception.Message}");
        }
    }

    private static List<LightAtPoint> Read(string path)
    {
        try
        {
            var file = File.Exists(path) ? File.ReadAllBytes(path).AsSpan() : [];
            return file.Length > SHA256.HashSizeInBytes && SHA256.HashData(file[SHA256.HashSizeInBytes..]).AsSpan().SequenceEqual(file[..SHA256.HashSizeInBytes])
                ? [.. MemoryMarshal.Cast<byte, LightAtPoint>(file[SHA256.HashSizeInBytes..])]
                : [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }
}
