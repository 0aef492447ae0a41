using System.Globalization;

namespace Drossmere.Rules.Platform;

/// <summary>What the system around the game offers, for the tools of its developers.</summary>
public static class SystemUtility
{
    public static void SetClipboard(string text) => App.Current.Get<Clipboard>().Text = text;

    public static void GetClipboard(Action<string> callback) => callback(App.Current.Get<Clipboard>().Text);

    /// <summary>From where this copy of the game came. A desktop program is not told.</summary>
    public static string GetChannelID() => "Test";

    public static int GetVersionCode() => GetVersionCode(typeof(SystemUtility).Assembly.GetName().Version?.ToString(3));

    /// <summary>A version as a number that grows with it: 1.2.3 is 10203. What has not three parts is 0.</summary>
    public static int GetVersionCode(string? versionName) => versionName?.Split('.') is [var major, var minor, var patch]
        ? (Number(major) * 10_000) + (Number(minor) * 100) + Number(patch)
        : 0;

    private static int Number(string part) => int.Parse(part, CultureInfo.InvariantCulture);
}
