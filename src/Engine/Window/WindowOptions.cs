using System.Globalization;

namespace Drossmere.Engine.Window;

/// <summary>What the start options say: folders and the size of the window.</summary>
public sealed record WindowOptions(string Title, AppFolders Folders, int Width = 540, int Height = 960)
{
    public const string Help = """
        --data FOLDER      where the player's files are kept
        --package FOLDER   where the files lie that came with the program
        --size 540x960     size of the window
        """;

    /// <summary>Share of a low screen's height that the window takes: its frame and the desktop's own bars need some too.</summary>
    private const float ShareOfScreen = 0.86f;

    /// <summary>Nobody asked for this size, so it may be a smaller one where the screen is too low for it.</summary>
    public bool FitsScreen { get; init; }

    /// <summary>Reads the start options; null, with the reason, when one of them cannot be understood.</summary>
    public static WindowOptions? Read(string title, IReadOnlyList<string> arguments, out string problem)
    {
        var options = new WindowOptions(title, AppFolders.Usual(title)) { FitsScreen = true };
        problem = "";
        for (var i = 0; i < arguments.Count; i += 2)
        {
            var value = i + 1 < arguments.Count ? arguments[i + 1] : "";
            switch (arguments[i])
            {
                case "--data" when value.Length > 0:
                    options = options with { Folders = options.Folders with { Data = Path.GetFullPath(value) } };
                    break;
                case "--package" when value.Length > 0:
                    options = options with { Folders = options.Folders with { Package = Path.GetFullPath(value) } };
                    break;
                case "--size" when ReadSize(value) is { } size:
                    options = options with { Width = size.Width, Height = size.Height, FitsScreen = false };
                    break;
                default:
                    problem = $"Cannot understand: {arguments[i]} {value}".TrimEnd() + Environment.NewLine + Help;
                    return null;
            }
        }

        return options;
    }

    /// <summary>The size to open with on a screen of some height.</summary>
    public (int Width, int Height) SizeOn(int screenHeight)
    {
        if (!FitsScreen || screenHeight >= Height)
        {
            return (Width, Height);
        }

        var height = (int)(screenHeight * ShareOfScreen);
        return (height * Width / Height, height);
    }

    private static (int Width, int Height)? ReadSize(string text)
    {
        var parts = text.Split('x');
        return parts.Length == 2
            && int.TryParse(parts[0], NumberStyles.None, CultureInfo.InvariantCulture, out var width) && width is >= 100 and <= 10000
            && int.TryParse(parts[1], NumberStyles.None, CultureInfo.InvariantCulture, out var height) && height is >= 100 and <= 10000
            ? (width, height)
            : null;
    }
}
