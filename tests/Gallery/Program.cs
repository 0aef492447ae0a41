using System.Globalization;
using Drossmere.Engine.Window;
using Drossmere.Gallery;

// Draws a page of everything that can be seen: dotnet run -c Release --project tests/Gallery -- interface out.png
if (args.Length < 2 || !Pages.All.TryGetValue(args[0], out var page))
{
    Console.Error.WriteLine($"Say a page and a file: {string.Join(", ", Pages.All.Keys)}");
    return 2;
}

using var app = new App(new AppFolders(Path.Combine(Path.GetTempPath(), "drossmere-gallery"), AppContext.BaseDirectory));
using var window = new GameWindow(app, new WindowOptions("Gallery", app.Folders, page.Width, page.Height));
page.Build();
for (var frame = 0; frame < page.Frames; frame++)
{
    window.Frame(1.0 / 60);
}

window.Save(args[1]);
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{args[1]}: {page.Width} × {page.Height}"));
return 0;
