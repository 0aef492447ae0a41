/*
 * Listens on the local machine and serves one client after another in a background task, which
 * reads the request up to its empty line and then sends the fixed answer.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Drossmere.Game.Tests.Platform;

/// <summary>Gives everybody the same answer, whatever he asks for.</summary>
internal sealed class SmallWebServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free one, so the address is known only after Start.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public SmallWebServer(int status, byte[] answer)
    {
        listener.Start();
        Address = new Uri($"http://{listener.LocalEndpoint}/");
        _ = Task.Run(async () =>
        {
            // Disposing the listener makes the waiting accept throw, which ends the loop; the task
            // is discarded, so nobody sees the exception.
            while (true)
            {
                using var client = await listener.AcceptTcpClientAsync();
                using var reader = new StreamReader(client.GetStream());
                while (reader.ReadLine() is { Length: > 0 })
                {
                    // What is asked for makes no difference.
                }

                Requests++;
                client.GetStream().Write([.. Encoding.UTF8.GetBytes($"HTTP/1.1 {status} Answer\r\nConnection: close\r\nContent-Length: {answer.Length}\r\n\r\n"), .. answer]);
            }
        });
    }

    public Uri Address { get; }

    public int Requests { get; private set; }

    public void Dispose() => listener.Dispose();
}
