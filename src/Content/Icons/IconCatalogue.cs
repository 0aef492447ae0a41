using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Icons;

/// <summary>The drawings of this folder, found as "Icons/" and their file's name.</summary>
public static class IconCatalogue
{
    private const string Folder = "Icons/";
    private const string Ending = ".svg";

    private static readonly Vector2 Size = new(100);

    /// <summary>Older names by which code and tables ask for some of them.</summary>
    private static readonly (string Name, string Icon)[] OtherNames =
    [
        ("ICON_ZJM_MuCai", "gold"), ("ICON_jinbi", "gold"), ("ICON_ZJM_ZuanShi", "diamond"), ("Icon_zuanshi", "diamond"),
        ("ICON_JingYan", "experience"), ("ICON_CaiLiao", "planks"), ("PIC_FXJS_JiQiRen", "person"),
    ];

    /// <summary>Drawings never change, so all apps share them.</summary>
    private static readonly Dictionary<string, Sprite> Icons = typeof(IconCatalogue).Assembly.GetManifestResourceNames()
        .Where(static file => file.StartsWith(Folder, StringComparison.Ordinal))
        .Select(static file => Sprite.FromSvg(file[Folder.Length..^Ending.Length], Size, () => Read(file)))
        .ToDictionary(static sprite => sprite.Name);

    /// <summary>Names of all icons.</summary>
    public static IEnumerable<string> Names => Icons.Keys.Order(StringComparer.Ordinal);

    public static void AddTo(Resources resources)
    {
        foreach (var (name, icon) in Icons)
        {
            resources.Add(Folder + name, () => icon);
        }

        foreach (var (name, icon) in OtherNames)
        {
            resources.Add(Folder + name, () => Icons[icon]);
        }
    }

    /// <summary>Reads all drawings beside the game, so that the first picture need not wait for them.</summary>
    public static Task ReadAhead() => Task.Run(static () =>
    {
        foreach (var icon in Icons.Values)
        {
            icon.Read();
        }
    });

    private static string Read(string file)
    {
        using var reader = new StreamReader(typeof(IconCatalogue).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }
}
