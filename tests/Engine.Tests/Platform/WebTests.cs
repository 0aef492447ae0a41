/*
 * Tests the Web client against a small HTTP server written on a bare TcpListener. The constructor
 * starts Listen, which counts each accepted connection and hands it to Serve; Serve answers one
 * request after another on it. The requested path chooses the behaviour: "refuse" gives status
 * 403, "stall" a body that breaks off, and anything else the greeting.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;

namespace Drossmere.Engine.Tests.Platform;

/// <summary>A server that says "Good evening", from the letter on that it is asked for.</summary>
public sealed class WebTests : IDisposable
{
    private const string Greeting = "Good evening";

    /// <summary>
    /// Port 0 lets the system choose a free one; LocalEndpoint tells which.
    /// </summary>
    private readonly TcpListener server = new(IPAddress.Loopback, 0);
    private readonly Uri address;
    private int connections;

    public WebTests()
    {
        server.Start();
        address = new Uri($"http://{server.LocalEndpoint}/");
        _ = Task.Run(Listen);
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task AFileGoesOnWhereItWasCutOffOverTheSameConnectionUntilThatIsDropped()
    {
        using var web = new Web();
        // Byte 5 is the first after "Good " and so begins "evening". Both answers are read to the
        // end, which leaves the connection free for the next request.
        Assert.Equal((Greeting, "evening"), (Read(web, ""), Read(web, "", from: 5)));
        Assert.Equal((1, address.Port), (connections, ((IPEndPoint)web.AddressOf(address)!).Port));

        web.Drop(address);
        Assert.Equal(Greeting, await web.GetText(address));
        // After Drop the client had to connect anew, so the server counts a second connection.
        Assert.Equal(2, connections);
    }

    [Theory]
    [InlineData("refuse", typeof(HttpRequestException))]
    [InlineData("stall", typeof(IOException))]
    public void AServerThatRefusesOrStallsHoldsNobodyUp(string file, Type failure)
    {
        using var web = new Web { ReadTimeout = TimeSpan.FromSeconds(0.3) };
        Assert.IsAssignableFrom(failure, Record.Exception(() => Read(web, file)));
        // The same client must still be usable after the failure.
        Assert.Equal(Greeting, Read(web, ""));
    }

    [Fact]
    public async Task ATextThatDripsIsGivenUp()
    {
        using var web = new Web { FileTimeout = TimeSpan.FromSeconds(0.3) };
        // FileTimeout limits the whole text, where ReadTimeout in the test above limits a read
        // that gets nothing.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => web.GetText(new Uri(address, "stall")));
    }

    private string Read(Web web, string file, long from = 0)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, new Uri(address, file));
        request.Headers.Range = new RangeHeaderValue(from, null);
        using var answer = web.Send(request);
        using var reader = new StreamReader(answer.Content.ReadAsStream());
        return reader.ReadToEnd();
    }

    private async Task Listen()
    {
        while (true)
        {
            var client = await server.AcceptTcpClientAsync();
            connections++;
            _ = Task.Run(() => Serve(client));
        }
    }

    private static void Serve(TcpClient client)
    {
        using var stream = client.GetStream();
        using var reader = new StreamReader(stream);
        // The loop keeps the connection open between requests and ends when the client closes it.
        while (reader.ReadLine() is { } request)
        {
            var from = 0;
            while (reader.ReadLine() is { Length: > 0 } header)
            {
                // "Range: bytes=" has 13 characters and the last one is the dash of an open range,
                // so "Range: bytes=5-" gives 5.
                from = header.StartsWith("Range: bytes=", StringComparison.Ordinal) ? int.Parse(header[13..^1], null) : from;
            }

            var status = request.Contains("refuse", StringComparison.Ordinal) ? 403 : 200;
            var sent = request.Contains("stall", StringComparison.Ordinal) ? "Good" : Greeting[from..];
            // The length promised is that of the full rest. After "stall" only 4 of 12 bytes come,
            // and the client waits for the others.
            stream.Write(Encoding.UTF8.GetBytes($"HTTP/1.1 {status} Answer\r\nContent-Length: {Greeting.Length - from}\r\n\r\n{sent}"));
        }
    }
}
