using Drossmere.Content.Landscape;
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Icons;

/// <summary>
/// The drawings of this folder, found as "Icons/" and their file's name, and the pictures of all things and people,
/// found there by their ids.
/// </summary>
public static class IconCatalogue
{
    private const string Folder = "Icons/";
    private const string Ending = ".svg";

    private static readonly Vector2 Size = new(100);

    /// <summary>Drawings never change, so all apps share them.</summary>
    private static readonly Dictionary<string, Sprite> Icons = typeof(IconCatalogue).Assembly.GetManifestResourceNames()
        .Where(static file => file.StartsWith(Folder, StringComparison.Ordinal))
        .Select(static file => Sprite.FromSvg(file[Folder.Length..^Ending.Length], Size, () => Read(file)))
        .Select(static sprite => sprite.Recorded(() => Recordings.Take(sprite.Name)))
        .ToDictionary(static sprite => sprite.Name);

    /// <summary>The pictures of things and people by their ids.</summary>
    private static readonly Dictionary<string, Sprite> Pictures = Things.All
        .Where(static thing => thing.Colours.Length > 0)
        .Select(static thing => Repaint(thing.Id, thing.Icon, thing.Colours))
        .Concat(Portraits.All).Concat(Prizes.All).Concat(HousePictures.All)
        .Select(static sprite => (Id: sprite.Name, Sprite: sprite.Recorded(() => Recordings.Take(sprite.Name))))
        .Concat(Things.All.Where(static thing => thing.Colours.Length == 0).Select(static thing => (thing.Id, Sprite: Icons[thing.Icon])))
        .ToDictionary(static picture => picture.Id, static picture => picture.Sprite);

    /// <summary>All pictures, each once.</summary>
    internal static IEnumerable<Sprite> All => Icons.Values.Concat(Pictures.Values).Distinct();

    /// <summary>Names of all icons.</summary>
    public static IEnumerable<string> Names => Icons.Keys.Order(StringComparer.Ordinal);

    /// <summary>Whether it is a plain white sign for a coloured button.</summary>
    public static bool IsSign(string name) => name is "arrow" or "back" or "close" or "info" or "next" or "pause" or "plus";

    public static void AddTo(Resources resources)
    {
        foreach (var (name, sprite) in Icons.Concat(Pictures))
        {
            resources.Add(Folder + name, () => sprite);
        }

        foreach (var (name, picture) in Portraits.Fighting)
        {
            resources.Add(Folder + name, picture);
        }
    }

    /// <summary>Paints everything once beside the game, what every screen shows first, so that no screen waits for its pictures; then the land of the map.</summary>
    public static void ReadAhead() => App.Current.Background.Start(JobKind.Long, typeof(IconCatalogue), static ending =>
    {
        foreach (var sprite in All)
        {
            ending.ThrowIfCancellationRequested();
            Guard.Run(sprite, sprite.Read);
        }

        Land.Prepare(ending);
    });

    private static Sprite Repaint(string name, string icon, string[] colours) => Sprite.FromSvg(name, Size, () =>
    {
        var drawing = Read(Folder + icon + Ending);
        for (var i = 0; i < colours.Length; i += 2)
        {
            drawing = drawing.Replace(colours[i], colours[i + 1], StringComparison.Ordinal);
        }

        return drawing;
    });

    private static string Read(string file)
    {
        using var reader = new StreamReader(typeof(IconCatalogue).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }
}
