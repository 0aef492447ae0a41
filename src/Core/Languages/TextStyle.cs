using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>How texts are written in languages that need a look of their own.</summary>
public sealed class TextStyle
{
    /// <summary>The resource that is used unless a text names another.</summary>
    public const string DefaultPath = "FontTextStyle";

    private readonly Dictionary<Language, Style> styles = [];

    public TextStyle(params IEnumerable<(LanguageFlag Languages, Style Style)> groups)
    {
        foreach (var (languages, style) in groups)
        {
            foreach (var language in Localization.ConvertLanguageFlag(languages))
            {
                styles.Add(language, style);
            }
        }
    }

    /// <summary>The common style, if the game has one.</summary>
    public static TextStyle? Default =>
        App.Current.Resources.Has<TextStyle>(DefaultPath) ? App.Current.Resources.Load<TextStyle>(DefaultPath) : null;

    /// <summary>How much higher than designed the place of a text becomes, for letters that are taller than English ones.</summary>
    public float MoreHeight { get; init; } = 1.2f;

    /// <summary>Size of all letters of a language as a share of what is designed for English.</summary>
    public float ScaleOf(Language language) => styles.GetValueOrDefault(language)?.Scale ?? 1;

    public void ApplyStyle(Text text)
    {
        if (!styles.TryGetValue(Localization.Instance.Language, out var style))
        {
            return;
        }

        if (style.FontStyle is { } font)
        {
            (text.Weight, text.IsItalic) = font;
        }

        if (style.Sizes is { } sizes)
        {
            (text.BestFit, text.SmallestSize, text.LargestSize) = (true, sizes.Smallest, sizes.Largest);
        }

        text.Colour = style.Colour ?? text.Colour;
    }

    /// <summary>What is not given stays as each text has it.</summary>
    public sealed record Style((Weight Weight, bool IsItalic)? FontStyle = null, (float Smallest, float Largest)? Sizes = null, Colour? Colour = null, float Scale = 1);
}
