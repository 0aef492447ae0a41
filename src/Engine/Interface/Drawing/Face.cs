using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>One cut of a font: its outlines and the rules by which letters join.</summary>
internal sealed class Face : IDisposable
{
    private readonly HarfBuzzSharp.Face tables;
    private readonly Font shaper;
    private readonly SKFont outlines;
    private readonly float unit;

    public Face(SKTypeface typeface, float thickening = 0, bool isSlanted = false)
    {
        Typeface = typeface;
        Thickening = thickening;
        IsSlanted = isSlanted;
        unit = 1f / typeface.UnitsPerEm;
        outlines = new SKFont(typeface) { Hinting = SKFontHinting.None, Subpixel = true };
        tables = new HarfBuzzSharp.Face((_, tag) => ReadTable(typeface, tag)) { UnitsPerEm = typeface.UnitsPerEm };
        shaper = new Font(tables);
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        shaper.SetFunctionsOpenType();
    }

    public SKTypeface Typeface { get; }

    /// <summary>How much every letter is thickened, as a share of its size.</summary>
    public float Thickening { get; }

    public bool IsSlanted { get; }

    public bool Has(int codepoint) => outlines.GetGlyph(codepoint) != 0;

    /// <summary>Appends the letters of a text, in a language's own forms and for a size of 1; answers where the next text begins.</summary>
    public float Shape(ReadOnlySpan<char> text, Language language, float start, List<ShapedGlyph> glyphs)
    {
        using var buffer = new HarfBuzzSharp.Buffer { Language = language };
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            glyphs.Add(new ShapedGlyph(this, (ushort)infos[i].Codepoint, start + (places[i].XOffset * unit), places[i].YOffset * unit));
            start += places[i].XAdvance * unit;
        }

        return start;
    }

    /// <summary>The outline of a letter at a size in pixels, or none when it is blank.</summary>
    public SKPath? Outline(ushort glyph, float size)
    {
        outlines.Size = size;
        outlines.SkewX = IsSlanted ? -0.2f : 0;
        return outlines.GetGlyphPath(glyph) is { IsEmpty: false } path ? path : null;
    }

    public void Dispose()
    {
        outlines.Dispose();
        shaper.Dispose();
        tables.Dispose();
    }

    private static Blob? ReadTable(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out var data) || data.Length == 0)
        {
            return null;
        }

        var memory = Marshal.AllocHGlobal(data.Length);
        Marshal.Copy(data, 0, memory, data.Length);
        return new Blob(memory, data.Length, MemoryMode.ReadOnly, () => Marshal.FreeHGlobal(memory));
    }
}

/// <summary>A letter of a shaped text, placed on its line for a size of 1; Y goes up.</summary>
internal readonly record struct ShapedGlyph(Face Face, ushort Id, float X, float Y);
