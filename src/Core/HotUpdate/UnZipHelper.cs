using System.IO.Compression;

namespace Drossmere.Core.HotUpdate;

/// <summary>Unpacks archives, but never beside their folder.</summary>
public static class UnZipHelper
{
    /// <summary>Archives above this size may not grow to three times of it.</summary>
    private const int SmallArchive = 1 << 20;

    /// <summary>Writes every file of an archive, and tells their paths.</summary>
    /// <param name="src">The archive.</param>
    /// <param name="desc">The folder for its files.</param>
    /// <param name="accepts">Which paths within the folder may be written. One that may not spoils the whole archive, before anything is written.</param>
    public static List<string> UnZipFile(string src, string desc, Predicate<string> accepts)
    {
        using var archive = ZipFile.OpenRead(src);
        var total = new FileInfo(src).Length;
        var files = archive.Entries.Where(static entry => !entry.FullName.EndsWith('/') && !entry.FullName.EndsWith('\\'))
            .Select(entry => (Entry: entry, Target: TargetOf(entry, desc, accepts)))
            .ToArray();
        long written = 0;
        var block = new byte[4096];
        foreach (var (entry, target) in files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            using var source = entry.Open();
            using var file = File.Create(target);
            for (int count; (count = source.Read(block)) > 0;)
            {
                file.Write(block, 0, count);
                written += count;
                if (total > SmallArchive && written >= 3 * total)
                {
                    throw new InvalidDataException($"wrong unzip size：{written},total size:{total}");
                }
            }
        }

        return [.. files.Select(static file => file.Target)];
    }

    private static string TargetOf(ZipArchiveEntry entry, string desc, Predicate<string> accepts)
    {
        var folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(desc)) + Path.DirectorySeparatorChar;
        var target = Path.GetFullPath(Path.Combine(folder, entry.FullName.Replace('\\', '/')));
        return target.StartsWith(folder, StringComparison.Ordinal) && accepts(target[folder.Length..].Replace('\\', '/'))
            ? target
            : throw new InvalidDataException($"The archive must not write {entry.FullName}");
    }
}
