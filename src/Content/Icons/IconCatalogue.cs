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
        ("ICON_JingYan", "experience"), ("ICON_CaiLiao", "toolbox"), ("PIC_FXJS_JiQiRen", "person"),
    ];

    /// <summary>Names of all icons.</summary>
    public static IEnumerable<string> Names => typeof(IconCatalogue).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(Folder, StringComparison.Ordinal))
        .Select(name => name[Folder.Length..^Ending.Length])
        .Order(StringComparer.Ordinal);

    public static void AddTo(Resources resources)
    {
        foreach (var name in Names)
        {
            resources.Add(Folder + name, () => Sprite.FromSvg(name, Size, () => Read(name)));
        }

        foreach (var (name, icon) in OtherNames)
        {
            resources.Add(Folder + name, () => resources.Load<Sprite>(Folder + icon)!);
        }
    }

    private static string Read(string name)
    {
        using var reader = new StreamReader(typeof(IconCatalogue).Assembly.GetManifestResourceStream(Folder + name + Ending)!);
        return reader.ReadToEnd();
    }
}
