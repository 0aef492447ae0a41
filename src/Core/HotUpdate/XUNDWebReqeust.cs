using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;

namespace Drossmere.Core.HotUpdate;

/// <summary>What has become of a download.</summary>
public enum XUNDWebRequestStatus
{
    Downloading,
    Success,
    Failed,
    Canceld,
}

/// <summary>A download that has ended.</summary>
/// <param name="Size">Bytes that came this time.</param>
/// <param name="Time">Milliseconds that they took.</param>
/// <param name="IsDiskAtFault">The line did its part, but the file could not be written.</param>
/// <param name="IsNotThere">The server has no such file, or another one under its name.</param>
public sealed record XUNDWebRequestData(XUNDWebRequestStatus Status, string ErrorMsg = "", long Size = 0, long Time = 0, bool IsDiskAtFault = false, bool IsNotThere = false);

/// <summary>
/// Downloads files: goes on where an earlier attempt was cut off, and gives up when the line is too slow. Its requests wait
/// for their answers, so they belong on a thread of their own.
/// </summary>
public sealed class XUNDWebReqeust(Web web)
{
    private const int BLOCK_SIZE = 8192;

    /// <summary>In milliseconds; so long a file may take at least.</summary>
    private const int ShortestLimit = 5000;

    /// <summary>After so many failures the next request connects anew.</summary>
    private const int FailuresPerConnection = 20;

    private const string TooLong = "file size out of range!!!";

    private int failures;

    /// <summary>In kilobytes a second.</summary>
    public int DownloadMinSpeed { get; set; } = 25;

    /// <summary>The machine to which a server's name has led.</summary>
    public string GetIp(Uri server) => web.AddressOf(server)?.ToString() ?? "";

    /// <summary>Brings a file to its full size. What came before a failure stays, unless it cannot be a part of this file.</summary>
    /// <param name="url">Where it is.</param>
    /// <param name="descPath">Where it goes.</param>
    /// <param name="fileSize">Its full size in bytes.</param>
    /// <param name="progress">Hears how many bytes are there.</param>
    /// <param name="cancellation">Ends it at once.</param>
    public XUNDWebRequestData Request(Uri url, string descPath, long fileSize, Action<long> progress, CancellationToken cancellation = default)
    {
        var time = Stopwatch.StartNew();
        long before = 0, bytes = 0;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(descPath)!);
            using var file = new FileStream(descPath, FileMode.Append, FileAccess.Write, FileShare.None, bufferSize: 0);
            before = bytes = file.Length;
            progress(bytes);
            if (before < fileSize)
            {
                foreach (var block in Receive(url, before, fileSize, cancellation))
                {
                    file.Write(block.Span);
                    bytes += block.Length;
                    progress(bytes);
                }
            }

            return bytes > fileSize ? throw new InvalidDataException(TooLong) : End(XUNDWebRequestStatus.Success);
        }
        catch (Exception) when (cancellation.IsCancellationRequested)
        {
            return End(XUNDWebRequestStatus.Canceld);
        }
        catch (InvalidDataException wrong)
        {
            Guard.Run(descPath, () => File.Delete(descPath));
            return End(XUNDWebRequestStatus.Failed, wrong) with { IsNotThere = before == 0 };
        }
        catch (Exception line) when (line is HttpRequestException or OperationCanceledException)
        {
            if (Interlocked.Increment(ref failures) % FailuresPerConnection == 0)
            {
                web.Drop(url);
            }

            return End(XUNDWebRequestStatus.Failed, line) with { IsNotThere = line is HttpRequestException { StatusCode: HttpStatusCode.NotFound or HttpStatusCode.Gone or HttpStatusCode.Forbidden } };
        }
        catch (Exception disk) when (disk is IOException or UnauthorizedAccessException)
        {
            return End(XUNDWebRequestStatus.Failed, disk) with { IsDiskAtFault = true };
        }

        XUNDWebRequestData End(XUNDWebRequestStatus status, Exception? problem = null) =>
            new(status, problem == null ? "" : $"{url}\n{descPath}\n{problem.Message}", bytes - before, time.ElapsedMilliseconds);
    }

    /// <summary>The rest of a file, block by block. Whatever the line does is an <see cref="HttpRequestException"/>.</summary>
    private IEnumerable<ReadOnlyMemory<byte>> Receive(Uri url, long from, long fileSize, CancellationToken cancellation)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        request.Headers.Range = new RangeHeaderValue(from, null);
        using var answer = OnLine(() => web.Send(request, cancellation));
        if (answer.Content.Headers.ContentLength is { } length && from + length != fileSize)
        {
            throw new InvalidDataException($"XUNDWebReqeust wrong Content-Length:{from},{length},{fileSize}");
        }

        using var body = answer.Content.ReadAsStream(cancellation);
        using var hangUp = cancellation.Register(answer.Dispose);
        var limit = Math.Max(ShortestLimit, (fileSize - from) / DownloadMinSpeed / 1024 * 1000);
        var (time, bytes) = (Stopwatch.StartNew(), from);
        var block = new byte[BLOCK_SIZE];
        while (OnLine(() => body.Read(block)) is > 0 and var count)
        {
            // A line that is hung up in the middle of a read may still hand over bytes, which are nobody's.
            cancellation.ThrowIfCancellationRequested();
            bytes += count;
            if (bytes > fileSize)
            {
                throw new InvalidDataException(TooLong);
            }

            yield return block.AsMemory(0, count);
            if (time.ElapsedMilliseconds >= limit)
            {
                throw new HttpRequestException($"XUNDWebRequest timeout:{time.ElapsedMilliseconds},{limit}");
            }
        }
    }

    private static T OnLine<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception problem) when (problem is IOException or ObjectDisposedException)
        {
            throw new HttpRequestException(problem.Message, problem);
        }
    }
}
