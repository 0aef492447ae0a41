using System.Security.Cryptography;
using System.Text;

namespace Drossmere.Core.HotUpdate;

/// <summary>Whether a download is what it should be.</summary>
public enum MD5CheckResult
{
    Same,
    BackendMD5Failed,
    FileMD5Failed,
    UnexpectedError,
}

/// <summary>Compares downloads with their check sums. An archive carries its own at its end, as 32 letters.</summary>
public static class DownloadResourceMD5Checker
{
    /// <summary>In bytes.</summary>
    private const int TrailerLength = 32;

    /// <param name="fullPath">The file.</param>
    /// <param name="md5">What its content should give, in small letters.</param>
    /// <param name="checksBackend">Whether the file ends with its check sum, which is then no part of the content.</param>
    /// <param name="isQuick">Whether that end is enough.</param>
    public static (MD5CheckResult Result, string ErrorMsg) CheckFileMD5(string fullPath, string md5, bool checksBackend, bool isQuick = false)
    {
        try
        {
            if (!File.Exists(fullPath))
            {
                return (MD5CheckResult.UnexpectedError, $"DownloadResourceMD5Checker file not found:{fullPath}");
            }

            using var file = File.OpenRead(fullPath);
            if (file.Length <= TrailerLength)
            {
                return (MD5CheckResult.UnexpectedError, $"DownloadResourceMD5Checker file size error:{fullPath} {file.Length}");
            }

            if (checksBackend)
            {
                var trailer = ReadTrailer(file);
                if (trailer != md5)
                {
                    return (MD5CheckResult.BackendMD5Failed, $"backend md5 mismatch:{trailer},{md5}");
                }

                if (isQuick)
                {
                    return (MD5CheckResult.Same, "");
                }
            }

            var found = Hash(file, checksBackend ? file.Length - TrailerLength : file.Length);
            return found == md5 ? (MD5CheckResult.Same, "") : (MD5CheckResult.FileMD5Failed, $"file md5 mismatch:{found},{md5}");
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return (MD5CheckResult.UnexpectedError, $"DownloadResourceMD5Checker work thread:{problem.Message}");
        }
    }

    private static string ReadTrailer(FileStream file)
    {
        var trailer = new byte[TrailerLength];
        file.Seek(-TrailerLength, SeekOrigin.End);
        file.ReadExactly(trailer);
        file.Position = 0;
        return Encoding.UTF8.GetString(trailer);
    }

    private static string Hash(FileStream file, long length)
    {
#pragma warning disable CA5351 // It tells damage; who sends the file is known by his certificate.
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
#pragma warning restore CA5351
        var block = new byte[1 << 16];
        for (int count; length > 0 && (count = file.Read(block, 0, (int)Math.Min(block.Length, length))) > 0; length -= count)
        {
            hash.AppendData(block, 0, count);
        }

        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
