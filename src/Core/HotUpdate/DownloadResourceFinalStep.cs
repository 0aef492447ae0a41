namespace Drossmere.Core.HotUpdate;

/// <summary>Puts downloads in their place, over whatever lies there.</summary>
public static class DownloadResourceFinalStep
{
    /// <summary>Moves a file, or every file of a folder with its path in it. One that cannot be moved does not hold up the others.</summary>
    /// <returns>What went wrong; nothing when all are in their place.</returns>
    public static string Deal(string moveSrc, string moveDesc)
    {
        if (File.Exists(moveSrc))
        {
            return Move(moveSrc, moveDesc);
        }

        if (!Directory.Exists(moveSrc))
        {
            return $"DownloadResourceFinalStep src not found:{moveSrc}";
        }

        var problems = Directory.GetFiles(moveSrc, "*", SearchOption.AllDirectories)
            .Select(file => Move(file, Path.Combine(moveDesc, Path.GetRelativePath(moveSrc, file))))
            .ToArray();
        return string.Join("\n", problems.Where(static problem => problem.Length > 0));
    }

    private static string Move(string from, string to)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(to)!);
            File.Move(from, to, overwrite: true);
            return "";
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return $"DownloadResourceFinalStep move file failed:{from},{to}: {problem.Message}";
        }
    }
}
