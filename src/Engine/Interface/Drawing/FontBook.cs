using System.Globalization;
using SkiaSharp;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>
/// The fonts of the interface: Open Sans, and for scripts that it lacks whatever the system has. Remembers the shape of
/// every word.
/// </summary>
public sealed class FontBook : IDisposable
{
    private const int MostWords = 6000;
    private const float FallbackThickening = 0.022f;

    /// <summary>Stands in French numbers; Open Sans lacks it.</summary>
    private const char NarrowSpace = '\u202F';
    private const char NoBreakSpace = '\u00A0';

    private static readonly Lazy<SKTypeface>[] Own = [.. Enum.GetNames<Weight>().Select(name => new Lazy<SKTypeface>(() => Read(name)))];

    private readonly Dictionary<(Weight Weight, bool IsItalic), Face> faces = [];
    private readonly Dictionary<(Face Face, int Block), Face> fallbacks = [];
    private readonly Dictionary<(string Text, Face Face), ShapedWord> words = [];
    private readonly List<ShapedGlyph> glyphs = [];
    private readonly HashSet<int> missing = [];
    private HarfBuzzSharp.Language letterForms = new("en");

    /// <summary>
    /// The language of the texts, such as "ja" or "zh-CN". It decides between letter forms that share one code. Systems know
    /// Chinese by country, and all others by the language alone.
    /// </summary>
    public string Language
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                letterForms = new(value);
                fallbacks.Clear();
                words.Clear();
                missing.Clear();
                Version++;
            }
        }
    } = "en";

    /// <summary>Makes all letters smaller or larger than the texts say, for a language whose letters need it.</summary>
    public float Scale
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Version++;
            }
        }
    } = 1;

    /// <summary>Grows when the same texts look different from now on.</summary>
    internal int Version { get; private set; }

    /// <summary>Whether the system can show a text, for a list of languages that tells which need a font.</summary>
    public bool CanShow(string text)
    {
        var face = Get(Weight.Bold, isItalic: false);
        return text.EnumerateRunes().All(rune => Find(face, rune.Value).Has(rune.Value));
    }

    public void Dispose()
    {
        foreach (var face in faces.Values.Concat(fallbacks.Values).Distinct())
        {
            face.Dispose();
        }
    }

    internal Face Get(Weight weight, bool isItalic)
    {
        if (!faces.TryGetValue((weight, isItalic), out var face))
        {
            faces[(weight, isItalic)] = face = new Face(Own[(int)weight].Value, isSlanted: isItalic);
        }

        return face;
    }

    /// <summary>Shapes a text without breaks, once.</summary>
    internal ShapedWord Shape(string text, Face face)
    {
        if (words.TryGetValue((text, face), out var known))
        {
            return known;
        }

        if (words.Count >= MostWords)
        {
            words.Clear();
        }

        glyphs.Clear();
        var width = 0f;
        var letters = text.Replace(NarrowSpace, NoBreakSpace);
        for (var start = 0; start < letters.Length;)
        {
            var (end, own) = TakeRun(letters, start, face);
            width = own.Shape(letters.AsSpan(start, end - start), letterForms, width, glyphs);
            start = end;
        }

        return words[(text, face)] = new ShapedWord([.. glyphs], width);
    }

    private static SKTypeface Read(string name)
    {
        using var stream = typeof(FontBook).Assembly.GetManifestResourceStream($"{name}.ttf")!;
        return SKTypeface.FromStream(stream);
    }

    /// <summary>Signs that sit on the letter before them must come from the same font.</summary>
    private static bool IsSign(int codepoint) => codepoint == ' ' || CharUnicodeInfo.GetUnicodeCategory(codepoint)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;

    private (int End, Face Face) TakeRun(string text, int start, Face wanted)
    {
        var face = wanted;
        var end = start;
        while (end < text.Length)
        {
            var codepoint = char.IsSurrogatePair(text, end) ? char.ConvertToUtf32(text, end) : text[end];
            if (end == start)
            {
                face = Find(wanted, codepoint);
            }
            else if (!IsSign(codepoint) && !ReferenceEquals(Find(wanted, codepoint), face))
            {
                break;
            }

            end += codepoint > char.MaxValue ? 2 : 1;
        }

        return (end, face);
    }

    /// <summary>The wanted face, or the system's for letters that it lacks.</summary>
    private Face Find(Face wanted, int codepoint)
    {
        // Among Chinese and Japanese signs these dots stand half-way up, as their own fonts have them.
        if (codepoint == '…' && Language is "ja" or "zh-CN" or "zh-TW" && Find(wanted, '。') is var signs && signs.Has(codepoint))
        {
            return signs;
        }

        if (codepoint is ' ' or 0x200B || wanted.Has(codepoint))
        {
            return wanted;
        }

        // One answer serves a whole script; the blocks of Chinese, Japanese and Korean are large.
        var block = codepoint is >= 0x3000 and < 0xE000 ? codepoint >> 12 : 0x1000 + (codepoint >> 7);
        if (fallbacks.TryGetValue((wanted, block), out var known) && known.Has(codepoint))
        {
            return known;
        }

        var style = new SKFontStyle(wanted.Typeface.FontWeight >= 700 ? 700 : 600, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        if (missing.Contains(codepoint) || SKFontManager.Default.MatchCharacter(null, style, [Language], codepoint) is not { } typeface)
        {
            if (missing.Add(codepoint))
            {
                Log.Info($"No font of this system has the letter U+{codepoint:X4}");
            }

            return wanted;
        }

        var thickening = wanted.Typeface.FontWeight > 700 ? FallbackThickening : 0;
        return fallbacks[(wanted, block)] = new Face(typeface, thickening, wanted.IsSlanted);
    }
}

/// <summary>The letters of a word for a size of 1, and how wide it is.</summary>
internal sealed record ShapedWord(ShapedGlyph[] Glyphs, float Width);
