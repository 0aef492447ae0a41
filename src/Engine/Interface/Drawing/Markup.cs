/*
 * Cuts a text with tags into a flat list of spans, each with its whole style, so that a reader of
 * the list needs no nesting. Read looks for tags from left to right and hands each to Apply, which
 * either changes the current style, answers a picture, or refuses the tag. The stack that both
 * share holds the styles to return to. A refused tag stays in the text around it.
 */
using System.Globalization;
using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>A part of a text that is dressed in one way: letters, or one picture in the line.</summary>
/// <param name="Size">Size of the letters; that of the whole text when zero.</param>
/// <param name="Shift">How far right and up from its place in the line a picture is drawn.</param>
/// <param name="Share">How much of its place a picture fills.</param>
internal readonly record struct Span(string Text, string? Icon = null, bool IsBold = false, bool IsItalic = false, float Size = 0, Colour? Colour = null, Vector2 Shift = default, float Share = 0);

/// <summary>Reads the tags of a text. What is no known tag is shown as it stands.</summary>
internal static class Markup
{
    private static readonly Dictionary<string, Colour> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = 0xFFFFFF,
        ["black"] = 0x000000,
        ["red"] = 0xC2331F,
        ["green"] = 0x4A9A2C,
        ["blue"] = 0x36A6DC,
        ["yellow"] = 0xFFC437,
        ["orange"] = 0xF7A325,
        ["grey"] = 0xA98B6C,
    };

    /// <summary>The text as people read it, without its tags.</summary>
    public static string Plain(string text) => text.Contains('<', StringComparison.Ordinal) ? string.Concat(Read(text).Select(span => span.Text)) : text;

    /// <summary>
    /// "a&lt;b&gt;c&lt;/b&gt;" gives "a" plain and "c" bold; the empty rest is dropped. Tags still
    /// open at the end simply hold up to there.
    /// </summary>
    public static List<Span> Read(string text)
    {
        var spans = new List<Span>();
        var styles = new Stack<(string Tag, Span Before)>();
        var style = default(Span);
        var start = 0;
        for (var i = text.IndexOf('<', StringComparison.Ordinal); i >= 0; i = text.IndexOf('<', i + 1))
        {
            var end = text.IndexOf('>', i);
            // Without a closing bracket from here on, no later tag can be complete either.
            if (end < 0)
            {
                break;
            }

            // Apply changes the style, but the letters before the tag still need the old one.
            var before = style;
            if (!Apply(text[(i + 1)..end], styles, ref style, out var icon))
            {
                // As start stays, the refused tag becomes part of the next piece. The search goes
                // on just behind its bracket, so "<x<b>" still finds the bold tag and shows "<x".
                continue;
            }

            Add(spans, text[start..i], before);
            if (icon is { } picture)
            {
                spans.Add(picture);
            }

            start = end + 1;
            i = end;
        }

        Add(spans, text[start..], style);
        return spans;
    }

    /// <summary>
    /// Pictures have an empty text and are therefore added by Read directly.
    /// </summary>
    private static void Add(List<Span> spans, string text, Span style)
    {
        if (text.Length > 0)
        {
            spans.Add(style with { Text = text });
        }
    }

    private static bool Apply(string tag, Stack<(string Tag, Span Before)> styles, ref Span style, out Span? icon)
    {
        icon = null;
        if (tag.StartsWith('/'))
        {
            // Only the innermost open tag can be closed: in "<b><i></b>" the last tag is refused
            // and both styles go on. Names are kept without values, so "</size>" closes
            // "<size=20>".
            if (styles.Count == 0 || styles.Peek().Tag != tag[1..])
            {
                return false;
            }

            style = styles.Pop().Before;
            return true;
        }

        var (name, value) = Split(tag);
        Span? dressed = name switch
        {
            "b" => style with { IsBold = true },
            "i" => style with { IsItalic = true },
            "size" when Number(value) is > 0 and var size => style with { Size = size },
            "color" when ReadColour(value) is { } colour => style with { Colour = colour },
            _ => null,
        };
        if (dressed is { } next)
        {
            styles.Push((name, style));
            style = next;
            return true;
        }

        // Split cuts at the first equals sign, which makes "quad name" of "quad name=x"; hence the
        // look at the whole tag. An icon takes on the style around it, a quad does not.
        icon = name switch
        {
            "icon" when value.Length > 0 => style with { Text = "", Icon = value, Share = 1 },
            _ when tag.StartsWith("quad ", StringComparison.Ordinal) => ReadQuad(tag),
            _ => null,
        };
        return icon != null;
    }

    private static Span? ReadQuad(string tag)
    {
        // A lookup answers an absent key with nothing instead of throwing, and of repeated keys
        // the first counts.
        var values = tag.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Split).ToLookup(pair => pair.Name, pair => pair.Value);
        return values["name"].FirstOrDefault() is { } name
            ? new Span("", name, Size: ValueOf("size"), Shift: new Vector2(ValueOf("offsetx"), ValueOf("offsety")), Share: ValueOf("scale", missing: 1))
            : null;

        float ValueOf(string key, float missing = 0) => values[key].FirstOrDefault() is { } value ? Number(value) : missing;
    }

    private static (string Name, string Value) Split(string part)
    {
        var at = part.IndexOf('=', StringComparison.Ordinal);
        return at < 0 ? (part, "") : (part[..at], part[(at + 1)..].Trim('"'));
    }

    private static float Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static Colour? ReadColour(string text)
    {
        if (Names.TryGetValue(text, out var named))
        {
            return named;
        }

        if (!text.StartsWith('#') || !uint.TryParse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var hex))
        {
            return null;
        }

        // The length includes the hash sign. "#FF800080" gives the colour FF8000 with an opacity
        // of 128 / 255, about a half.
        return text.Length switch
        {
            7 => Colour.FromHex((int)hex),
            9 => Colour.FromHex((int)(hex >> 8)).WithAlpha((hex & 255) / 255f),
            _ => null,
        };
    }
}
