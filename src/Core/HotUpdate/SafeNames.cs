using System.Text.RegularExpressions;

namespace Drossmere.Core.HotUpdate;

/// <summary>What may come from a server and become a part of a path or an address here.</summary>
public static partial class SafeNames
{
    public static bool IsVersion(string? text) => text != null && VersionPattern().IsMatch(text);

    /// <summary>A path that stays within its folder.</summary>
    public static bool IsPath(string? text) => text != null && PathPattern().IsMatch(text);

    public static bool IsMd5(string? text) => text != null && Md5Pattern().IsMatch(text);

    /// <summary>Without the scheme an address leads nowhere, and whoever wrote it must hear of it.</summary>
    public static bool IsUsable(Uri address)
    {
        var isUsable = IsWebAddress(address.OriginalString);
        if (!isUsable && address.OriginalString.Length > 0)
        {
            Log.Error($"The settings name {address.OriginalString}, which does not begin with https://");
        }

        return isUsable;
    }

    public static bool IsWebAddress(string? text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    [GeneratedRegex(@"^[A-Za-z0-9_-](\.?[A-Za-z0-9_-]){0,63}\z")]
    private static partial Regex VersionPattern();

    [GeneratedRegex(@"^[A-Za-z0-9_-][A-Za-z0-9_.-]*(/[A-Za-z0-9_-][A-Za-z0-9_.-]*)*\z")]
    private static partial Regex PathPattern();

    [GeneratedRegex(@"^[0-9a-f]{32}\z")]
    private static partial Regex Md5Pattern();
}
