using System.Globalization;
using Drossmere.Content.Icons;
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Window;
using Drossmere.Gallery;
using Drossmere.Gallery.Interface;
using Drossmere.Gallery.Sounds;

// Draws a page of everything that can be seen: dotnet run -c Release --project tests/Gallery -- interface out.png
// A third word gives the window another size, a fourth the language: -- ShopMenu out.png 540x960 JPN
// "-- screens folder 540x960 JPN" draws every screen and box into a file of its own.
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

var language = args.Length > 3 ? Enum.Parse<Language>(args[3]) : Language.ENU;
if (args is ["screens", var album, ..])
{
    var (width, height) = SizeOr(540, 960);
    ScreenAlbum.Write(album, width, height, language);
    return 0;
}

if (args.Length < 2 || !Pages.All.TryGetValue(args[0], out var page))
{
    Console.Error.WriteLine($"Say a page and a file: {string.Join(", ", Pages.All.Keys)}");
    return 2;
}

var (wide, high) = SizeOr(page.Width, page.Height);
using var app = Open();
IconCatalogue.ReadAhead();
using var window = new GameWindow(app, new WindowOptions("Gallery", app.Folders, wide, high));
app.Preferences.Set(Localization.LanguagePrefsKey, (int)language);
app.Preferences.Save();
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
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{args[1]}: {wide} × {high}, triangles: {Triangles(world.Still):N0} still, {Triangles(world.Moving):N0} moving"));
return 0;

(int Width, int Height) SizeOr(int width, int height) => args.Length > 2 && args[2].Split('x') is [var across, var down]
    ? (int.Parse(across, CultureInfo.InvariantCulture), int.Parse(down, CultureInfo.InvariantCulture))
    : (width, height);

// Each gallery that runs has a folder of its own, which the next one takes over with the light that was worked out.
static App Open()
{
    for (var number = 1; ; number++)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), $"drossmere-gallery{number}")).FullName;
        var app = new App(new AppFolders(folder, Path.Combine(folder, "Package")));
        if (app.Get<FolderClaim>().Take())
        {
            return app;
        }

        app.Dispose();
    }
}

int Triangles(IReadOnlyList<Drawable> things)
{
    var list = new DrawList();
    if (world.Cameras is [var camera, ..])
    {
        world.Collect(things, camera, list);
    }

    return list.Copies.Sum(copy => copy.Key.TriangleCount * copy.Value.Count);
}
