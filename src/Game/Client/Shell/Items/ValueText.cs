using Drossmere.Core.Languages;

namespace Drossmere.Game.Client.Shell;

/// <summary>Texts of skills and gifts with their values in them, written as people in the player's language do.</summary>
internal static class ValueText
{
    /// <summary>The text of a key, whose places take the values. Without a text the first value stands alone.</summary>
    public static string Of(string key, IReadOnlyList<string> formats, IReadOnlyList<float> values)
    {
        var texts = Localization.Instance;
        var words = formats.Zip(values, (format, value) => string.Format(texts.CurrentCulture, format, value)).ToArray<object>();
        return texts.Get(key) is { } text ? string.Format(texts.CurrentCulture, text, words) : (string)words[0];
    }

    public static string Percent(float share, int decimals = 0) => share.ToString($"P{decimals}", Localization.Instance.CurrentCulture);
}
