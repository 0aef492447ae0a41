#pragma warning disable RS0030 // Everybody else comes here for the network.
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Drossmere.Engine;

/// <summary>
/// Talks to servers of the web, from any thread. It goes to them straight, and keeps connections for the next request;
/// a server whose certificate is not in order is not talked to.
/// </summary>
public sealed class Web : IDisposable
{
    private const int SmallFile = 4 << 20;

    /// <summary>So that the connections of one server can be dropped alone.</summary>
    private readonly ConcurrentDictionary<string, HttpMessageInvoker> servers = [];
    private readonly ConcurrentDictionary<string, EndPoint> addresses = [];

    public TimeSpan ConnectTimeout { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>So long <see cref="Send"/>, and whoever reads its answer, waits for the next bytes.</summary>
    public TimeSpan ReadTimeout { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>So long a small file may take from the request to its last byte.</summary>
    public TimeSpan FileTimeout { get; init; } = TimeSpan.FromSeconds(10);

    public int ConnectionsPerServer { get; init; } = 2;

    /// <summary>
    /// Waits until the answer begins, so it is for jobs in the background; the rest is read from its stream. A refusal is an
    /// exception like any other failure. With a range in the request's headers a file goes on where it was cut off.
    /// </summary>
    public HttpResponseMessage Send(HttpRequestMessage request, CancellationToken ending = default) => Accept(ServerOf(request.RequestUri!).Send(request, ending));

    /// <summary>A small text. The task goes on beside the frames; a routine looks whether it is complete.</summary>
    public Task<string> GetText(Uri address, CancellationToken ending = default) => Get(address, static (content, timeout) => content.ReadAsStringAsync(timeout), ending);

    /// <summary>A small file, in the same way.</summary>
    public Task<byte[]> GetFile(Uri address, CancellationToken ending = default) => Get(address, static (content, timeout) => content.ReadAsByteArrayAsync(timeout), ending);

    /// <summary>The next request to a server connects anew, perhaps to a machine that answers better. Those under way go on.</summary>
    public void Drop(Uri server)
    {
        if (servers.TryRemove(server.Authority, out var dropped))
        {
            dropped.Dispose();
        }
    }

    /// <summary>To which machine a server's name has led last.</summary>
    public EndPoint? AddressOf(Uri server) => addresses.GetValueOrDefault(server.Authority);

    public void Dispose()
    {
        foreach (var server in servers.Values)
        {
            server.Dispose();
        }
    }

    private static HttpResponseMessage Accept(HttpResponseMessage answer)
    {
        try
        {
            return answer.EnsureSuccessStatusCode();
        }
        catch (HttpRequestException)
        {
            answer.Dispose();
            throw;
        }
    }

    private async Task<T> Get<T>(Uri address, Func<HttpContent, CancellationToken, Task<T>> read, CancellationToken ending)
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(ending);
        timeout.CancelAfter(FileTimeout);
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        using var answer = Accept(await ServerOf(address).SendAsync(request, timeout.Token).ConfigureAwait(false));
        await answer.Content.LoadIntoBufferAsync(SmallFile, timeout.Token).ConfigureAwait(false);
        return await read(answer.Content, timeout.Token).ConfigureAwait(false);
    }

    private HttpMessageInvoker ServerOf(Uri address) => servers.GetOrAdd(address.Authority, authority => new HttpMessageInvoker(new SocketsHttpHandler
    {
        UseProxy = false,
        MaxConnectionsPerServer = ConnectionsPerServer,
        ConnectTimeout = ConnectTimeout,
        ConnectCallback = (context, cancellation) => Connect(authority, context.DnsEndPoint, cancellation),
    }));

    private async ValueTask<Stream> Connect(string authority, DnsEndPoint target, CancellationToken cancellation)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true, ReceiveTimeout = (int)ReadTimeout.TotalMilliseconds };
        try
        {
            await socket.ConnectAsync(target, cancellation).ConfigureAwait(false);
            addresses[authority] = socket.RemoteEndPoint!;
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
