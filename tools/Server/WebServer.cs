using System.Collections.Concurrent;
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Drossmere.Tools.Server;

/// <summary>
/// What a game asks of the web: the files of a folder, whole or in part, and a place for statistics. Only this machine
/// can reach it.
/// </summary>
public sealed class WebServer : IDisposable
{
    private readonly WebApplication web;
    private readonly string folder;
    private readonly ConcurrentQueue<string> requests = new();
    private readonly ConcurrentQueue<(string Path, byte[] Body)> posted = new();
    private int count;

    /// <summary>Serves a folder at a port, or at any free one.</summary>
    public WebServer(string folder, int port = 0)
    {
        this.folder = Path.GetFullPath(folder);
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port));
        web = builder.Build();
        web.Run(Answer);
        web.StartAsync().Wait();
        Address = new Uri(web.Urls.First() + "/");
    }

    public Uri Address { get; }

    public Mischief Mischief { get; } = new();

    /// <summary>What was asked for, in order: the path, and the range after a blank.</summary>
    public IReadOnlyCollection<string> Requests => requests;

    /// <summary>What games have sent.</summary>
    public IReadOnlyCollection<(string Path, byte[] Body)> Posted => posted;

    /// <summary>The answer to whatever is sent. "0" stands for "arrived".</summary>
    public (int Status, string Text) Receipt { get; set; } = (200, "0");

    /// <summary>Somebody has told the program to end.</summary>
    public Task Ended => web.WaitForShutdownAsync();

    public void Dispose()
    {
        // Nobody who waits for a silent server holds up its end.
        using var now = new CancellationTokenSource(0);
        web.StopAsync(now.Token).Wait();
        ((IDisposable)web).Dispose();
    }

    private async Task Answer(HttpContext context)
    {
        var (request, response) = (context.Request, context.Response);
        requests.Enqueue($"{request.Path}{request.QueryString} {request.Headers.Range}".TrimEnd());
        response.Body = new UnsteadyStream(context, response.Body, Mischief);
        while (Mischief.IsSilent)
        {
            await Task.Delay(20, context.RequestAborted);
        }

        if (Mischief.AsksToLogIn)
        {
            response.ContentType = "text/html";
            await response.WriteAsync("<html><body>Welcome to the Seaview Hotel. Please log in.</body></html>");
        }
        else if (Mischief.RefusesEvery > 0 && Interlocked.Increment(ref count) % Mischief.RefusesEvery == 0)
        {
            response.StatusCode = StatusCodes.Status503ServiceUnavailable;
        }
        else if (Mischief.NeverEnds)
        {
            while (!context.RequestAborted.IsCancellationRequested)
            {
                await response.Body.WriteAsync(new byte[1 << 13], context.RequestAborted);
            }
        }
        else if (HttpMethods.IsPost(request.Method))
        {
            using var body = new MemoryStream();
            await request.Body.CopyToAsync(body);
            posted.Enqueue((request.Path, body.ToArray()));
            response.StatusCode = Receipt.Status;
            if (Receipt.Text.Length > 0)
            {
                await response.WriteAsync(Receipt.Text);
            }
        }
        else
        {
            await Send(Path.GetFullPath(Path.Combine(folder, request.Path.Value!.TrimStart('/')))).ExecuteAsync(context);
        }
    }

    private IResult Send(string file) => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal) && File.Exists(file)
        ? Results.File(file, "application/octet-stream", enableRangeProcessing: true)
        : Results.NotFound();
}
