using System.Globalization;
using Drossmere.Content.Icons;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Window;
using Drossmere.Gallery;
using Drossmere.Gallery.Sounds;

// Draws a page of everything that can be seen: dotnet run -c Release --project tests/Gallery -- interface out.png
// A third word gives the window another size, for instance 540x960.
// "-- sounds folder" writes every sound and song into a file instead, and "-- play folder" what a new player hears in his first 25 minutes.
if (args is ["sounds", var folder])
{
    using var silent = new App(new AppFolders(Path.GetTempPath(), AppContext.BaseDirectory));
    SoundFiles.Write(folder);
    return 0;
}

if (args is ["play", var played])
{
    Listening.Write(played);
    return 0;
}

if (args.Length < 2 || !Pages.All.TryGetValue(args[0], out var page))
{
    Console.Error.WriteLine($"Say a page and a file: {string.Join(", ", Pages.All.Keys)}");
    return 2;
}

if (args.Length > 2 && args[2].Split('x') is [var width, var height])
{
    page = page with { Width = int.Parse(width, CultureInfo.InvariantCulture), Height = int.Parse(height, CultureInfo.InvariantCulture) };
}

using var app = new App(new AppFolders(Path.Combine(Path.GetTempPath(), "drossmere-gallery"), AppContext.BaseDirectory));
IconCatalogue.ReadAhead();
using var window = new GameWindow(app, new WindowOptions("Gallery", app.Folders, page.Width, page.Height));
page.Build();
const int DrawnFrames = 30;
var pictures = new List<string>();
foreach (var moment in page.Moments.DefaultIfEmpty(static () => { }))
{
    moment();
    for (var left = page.Frames; left > 0; left--)
    {
        if (left > DrawnFrames)
        {
            app.Frame(1.0 / 60);
            continue;
        }

        window.Frame(1.0 / 60);
    }

    app.Get<Baker>().Finish();
    pictures.Add(page.Moments.Count == 0 ? args[1] : Path.Combine(app.Folders.Data, $"moment{pictures.Count}.png"));
    window.Save(pictures[^1]);
}

if (page.Moments.Count > 0)
{
    ContactSheet.Write(pictures, args[1]);
}

var world = app.Get<RenderWorld>();
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{args[1]}: {page.Width} × {page.Height}, triangles: {Triangles(world.Still):N0} still, {Triangles(world.Moving):N0} moving"));
return 0;

int Triangles(IReadOnlyList<Drawable> things)
{
    var list = new DrawList();
    if (world.Cameras is [var camera, ..])
    {
        world.Collect(things, camera, list);
    }

    return list.Copies.Sum(copy => copy.Key.TriangleCount * copy.Value.Count);
}
