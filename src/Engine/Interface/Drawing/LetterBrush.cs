using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>How texts look on a control that cannot be used; words of a colour of their own keep it.</summary>
/// <param name="SmallLetters">Colour of texts no larger than <paramref name="SmallSize"/>, which have no outline then.</param>
public sealed record FadedText(Colour Letters, Colour OutlineColour, float Outline, Colour SmallLetters, float SmallSize);

/// <summary>Paints texts: first the outline and how it drops below the letters, then the letters and the pictures among them.</summary>
internal sealed class LetterBrush(Brush brush, PictureBrush pictures)
{
    /// <summary>Letters smaller than this, in pixels, may stand between two pixels.</summary>
    private const float FineSpacing = 30;

    public void Paint(Text text)
    {
        var layout = text.Arrange();
        var (colour, outline, outlineColour) = (text.Colour, text.Outline, text.OutlineColour);
        if (brush.State.Faded is { } faded && !text.KeepsColours)
        {
            var isSmall = text.FontSize <= faded.SmallSize;
            (colour, outline, outlineColour) = (isSmall ? faded.SmallLetters : faded.Letters, isSmall ? 0 : MathF.Max(outline, faded.Outline), faded.OutlineColour);
        }

        var around = brush.Ink(outlineColour, colour.A);
        if (outline > 0 && text.Drop > 0)
        {
            Pass(layout, outline, -text.Drop, around, null);
        }

        if (outline > 0)
        {
            Pass(layout, outline, 0, around, null);
        }

        Pass(layout, 0, 0, brush.Ink(colour), colour);
    }

    /// <summary>Paints all letters once: the drop, the outline, or with their own colours and pictures the text itself.</summary>
    private void Pass(TextLayout layout, float outline, float shift, uint ink, Colour? full)
    {
        foreach (ref readonly var glyph in layout.Glyphs)
        {
            if (glyph.Face is { } face)
            {
                if (full is not null || glyph.Colour is null || brush.State.Faded is null)
                {
                    Letter(face, glyph, outline, shift, full is { } whole && glyph.Colour is { } own ? brush.Ink(own, whole.A) : ink);
                }
            }
            else if (full is { } tint && glyph.Icon is { } icon)
            {
                var half = glyph.Size / 2;
                var area = new Rect(glyph.X - half, glyph.Y - half, glyph.Size, glyph.Size);
                pictures.Paint(icon, area, new Rect(0, 0, 1, 1), area.Size, Colour.White.WithAlpha(tint.A), isGrey: false);
            }
        }
    }

    private void Letter(Face face, in PlacedGlyph glyph, float outline, float shift, uint ink)
    {
        var scale = brush.Scale;
        var (place, size, quarters) = (new Vector2(glyph.X, -(glyph.Y + shift)) * scale, glyph.Size * scale, 0);
        if (brush.IsAtRest)
        {
            // Whole pixels keep letters sharp; small ones need finer steps for an even spacing.
            var exact = place + brush.Origin;
            place = Vector2.Round(exact);
            if (size < FineSpacing)
            {
                place.X = MathF.Floor(exact.X);
                quarters = (int)((exact.X - place.X) * 4);
            }
        }

        var baked = brush.Bakery.Glyph(face, glyph.Id, size, outline * scale, quarters);
        place += baked.Corner;
        brush.Quad(new PixelArea(place, place + baked.Piece.To - baked.Piece.From), baked.Piece, ink, ink);
    }
}
