using System.Numerics;
using System.Runtime.InteropServices;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>A letter or picture of a text where it stands; Y goes up.</summary>
internal readonly record struct PlacedGlyph(Face? Face, ushort Id, float X, float Y, float Size, Colour? Colour, Sprite? Icon);

/// <summary>Breaks a text into lines and places its letters.</summary>
internal sealed class TextLayout
{
    /// <summary>From the middle of the capitals down to the line that the letters stand on, as a share of the size.</summary>
    private const float MiddleToBaseline = 0.357f;

    /// <summary>Room that a picture takes in the line, and its own size, for letters of size 1.</summary>
    private const float IconAdvance = 1.14f;
    private const float IconSize = 1.22f;

    /// <summary>So much smaller a label becomes rather than break in two, unless its letters are small then.</summary>
    private const float LeastBeforeWrapping = 0.8f;
    private const float SmallLetters = 26;

    /// <summary>The end of a sentence looks lost in a line of its own if it is shorter than so much of the width, and its beginning even sooner.</summary>
    private const float LeastLine = 0.4f;
    private const float LeastBeginning = 0.6f;

    private readonly List<Piece> pieces = [];
    private readonly List<Line> lines = [];
    private readonly List<PlacedGlyph> glyphs = [];
    private bool isTorn;
    private bool prefersBest;

    /// <summary>A word or picture that stays whole.</summary>
    /// <param name="Scale">Size of its letters as a share of the text's.</param>
    /// <param name="Space">Width of the blanks behind it, which vanish at the end of a line.</param>
    /// <param name="IconSize">Size of a picture for letters of size 1.</param>
    private readonly record struct Piece(ShapedWord? Word, Sprite? Icon, float Width, float Space, float Scale, Colour? Colour, LineEnd End, bool EndsLine, Vector2 Shift = default, float IconSize = 0);

    private readonly record struct Line(int Start, int End, float Width, float Scale);

    public ReadOnlySpan<PlacedGlyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    /// <summary>Size of the language's letters as a share of what a text asks for.</summary>
    public float LetterScale { get; private set; } = 1;

    /// <summary>Size of the letters after fitting.</summary>
    public float FontSize { get; private set; }

    /// <summary>Whether a word that is longer than a line goes on in the next one.</summary>
    public bool TearsWords { get; private set; }

    /// <summary>Where the first line begins.</summary>
    public float Left { get; private set; }

    /// <summary>Reads the text anew; its words are shaped here and only here.</summary>
    public void Read(Text text)
    {
        pieces.Clear();
        LetterScale = App.Current.Get<FontBook>().Scale;
        var spans = text.HasTags && text.Content.Contains('<', StringComparison.Ordinal) ? Markup.Read(text.Content) : [new Span(text.Content)];
        foreach (var span in spans)
        {
            var scale = span.Size > 0 ? span.Size / text.FontSize : 1;
            if (span.Icon is { } name)
            {
                var (width, size) = span.Size > 0 ? (1, 1) : (IconAdvance, IconSize);
                pieces.Add(new Piece(null, FindIcon(name), width, 0, scale, span.Colour, LineEnd.Never, EndsLine: false, span.Shift / text.FontSize, size * span.Share));
            }
            else
            {
                var weight = span.IsBold && text.Weight < Weight.ExtraBold ? text.Weight + 1 : text.Weight;
                AddWords(span, App.Current.Get<FontBook>().Get(weight, text.IsItalic || span.IsItalic), scale);
            }
        }
    }

    /// <summary>The size of the whole text for letters of a size, when no line may be wider than <paramref name="width"/>.</summary>
    public Vector2 Measure(float fontSize, float width, float lineHeight)
    {
        Break(fontSize, width);
        var size = Vector2.Zero;
        foreach (var line in lines)
        {
            size = new Vector2(MathF.Max(size.X, line.Width), size.Y + (line.Scale * fontSize * lineHeight));
        }

        return size;
    }

    /// <summary>Places the letters in a rectangle.</summary>
    public void Arrange(Text text, Rect area)
    {
        glyphs.Clear();
        var width = text.Wraps ? area.Width : float.PositiveInfinity;
        FontSize = text.BestFit ? FindSize(text, area) : text.FontSize * LetterScale;
        var size = Measure(FontSize, Balance(width), text.LineHeight);
        prefersBest = false;
        TearsWords = isTorn;
        var top = text.VerticalAlign switch
        {
            VerticalAlign.Top => area.Top,
            VerticalAlign.Middle => area.Centre.Y + (size.Y / 2),
            _ => area.Y + size.Y,
        };
        Left = Beside(lines.Count > 0 ? lines[0].Width : 0);
        foreach (var line in lines)
        {
            var height = line.Scale * FontSize * text.LineHeight;
            Place(line, Beside(line.Width), top - (height / 2));
            top -= height;
        }

        float Beside(float length) => text.Align switch
        {
            Align.Left => area.X,
            Align.Centre => area.Centre.X - (length / 2),
            _ => area.Right - length,
        };
    }

    private static Sprite? FindIcon(string name)
    {
        var resources = App.Current.Resources;
        return resources.Has<Sprite>(name) ? resources.Load<Sprite>(name) : resources.Load<Sprite>($"Icons/{name}");
    }

    private void AddWords(Span span, Face face, float scale)
    {
        var text = span.Text;
        for (var start = 0; start < text.Length;)
        {
            var end = LineBreaks.Next(text, start, out var lineEnd);
            var next = end;
            while (next < text.Length && text[next] == ' ')
            {
                next++;
            }

            var endsLine = next < text.Length && text[next] == '\n';
            var fonts = App.Current.Get<FontBook>();
            var word = fonts.Shape(text[start..end].Replace("\u200B", "", StringComparison.Ordinal), face);
            var space = next > end ? fonts.Shape(" ", face).Width * (next - end) : 0;
            pieces.Add(new Piece(word, null, word.Width, space, scale, span.Colour, next > end ? LineBreaks.AtBlank(text.AsSpan(start, end - start), next < text.Length ? text[next] : ' ') : lineEnd, endsLine));
            start = next + (endsLine ? 1 : 0);
        }
    }

    private void Break(float fontSize, float width)
    {
        lines.Clear();
        isTorn = false;
        for (var start = 0; start < pieces.Count; start = lines[^1].End)
        {
            lines.Add(TakeLine(start, fontSize, width));
        }
    }

    /// <summary>
    /// The least width at which the text takes no more lines than at the given one, so that no last line is a lonely syllable.
    /// Lines end with a sentence if that takes no more of them and leaves no word alone.
    /// </summary>
    private float Balance(float width)
    {
        Break(FontSize, width);
        var count = lines.Count;
        if (count < 2 || float.IsInfinity(width) || isTorn)
        {
            return width;
        }

        prefersBest = true;
        Break(FontSize, width);
        if (lines.Count == count)
        {
            for (var best = Narrow(width, count); best <= width; best += FontSize / 2)
            {
                Break(FontSize, best);
                if (lines.Count == count && !lines.Exists(line => IsLonely(line, width)))
                {
                    return best;
                }
            }
        }

        prefersBest = false;
        return Narrow(width, count);
    }

    /// <summary>The least width at which the text still has so many lines.</summary>
    private float Narrow(float width, int count)
    {
        var least = 0f;
        while (width - least > FontSize)
        {
            var middle = (least + width) / 2;
            Break(FontSize, middle);
            (least, width) = lines.Count > count || isTorn || lines.Exists(line => line.Width > middle + 0.01f) ? (middle, width) : (least, middle);
        }

        return width;
    }

    /// <summary>The short end of a sentence that began in the line before, or the short beginning of one. A short sentence may stand alone.</summary>
    private bool IsLonely(Line line, float width) =>
        (line.Width < LeastLine * width && IsTorn(line.Start)) || (line.Width < LeastBeginning * width && IsTorn(line.End));

    /// <summary>A line ends before this piece, but its sentence goes on.</summary>
    private bool IsTorn(int piece) => piece > 0 && piece < pieces.Count && pieces[piece - 1] is { EndsLine: false, End: not LineEnd.Best };

    /// <summary>The longest line that fits and may end there, or else the shortest that may.</summary>
    private Line TakeLine(int start, float fontSize, float width)
    {
        var (best, whole, torn) = (default(Line), default(Line), default(Line));
        var (pen, scale) = (0f, 0f);
        for (var i = start; ; i++)
        {
            var piece = pieces[i];
            var length = pen + (piece.Width * piece.Scale * fontSize);
            if (length > width + 0.01f && (whole.End > 0 || torn.End > 0))
            {
                isTorn |= whole.End == 0;
                whole = prefersBest && best.End > 0 ? best : whole;
                return whole.End > 0 ? whole : torn;
            }

            pen = length + (piece.Space * piece.Scale * fontSize);
            scale = MathF.Max(scale, piece.Scale);
            var line = new Line(start, i + 1, length, scale);
            if (piece.EndsLine || i == pieces.Count - 1)
            {
                return line;
            }

            (best, whole, torn) = piece.End switch
            {
                LineEnd.Best => (line, line, torn),
                LineEnd.Welcome => (best, line, torn),
                LineEnd.IfNeeded => (best, whole, line),
                _ => (best, whole, torn),
            };
        }
    }

    private void Place(Line line, float left, float middle)
    {
        var baseline = middle - (MiddleToBaseline * FontSize * line.Scale);
        for (var i = line.Start; i < line.End; i++)
        {
            var piece = pieces[i];
            var size = FontSize * piece.Scale;
            if (piece.Word is { } word)
            {
                foreach (var glyph in word.Glyphs)
                {
                    glyphs.Add(new PlacedGlyph(glyph.Face, glyph.Id, left + (glyph.X * size), baseline + (glyph.Y * size), size, piece.Colour, null));
                }
            }
            else
            {
                var place = new Vector2(left + (piece.Width * size / 2), middle) + (piece.Shift * FontSize);
                glyphs.Add(new PlacedGlyph(null, 0, place.X, place.Y, size * piece.IconSize, piece.Colour, piece.Icon));
            }

            left += (piece.Width + piece.Space) * size;
        }
    }

    /// <summary>
    /// The largest size at which the text fits; half steps are fine enough. Rather than break into lines it becomes a
    /// fifth smaller.
    /// </summary>
    private float FindSize(Text text, Rect area)
    {
        var (smallest, largest) = (text.SmallestSize, MathF.Max(text.SmallestSize, text.LargestSize * LetterScale));
        var width = Measure(largest, float.PositiveInfinity, text.LineHeight).X;
        var inOneLine = width <= area.Width ? largest : largest * area.Width / width;

        // A label would rather be a little smaller than broken in two; what is read, from left to right, would not.
        if (text.Align != Align.Left && inOneLine >= MathF.Max(largest * LeastBeforeWrapping, MathF.Min(largest, SmallLetters)) && Fits(text, area, inOneLine))
        {
            return inOneLine;
        }

        var (low, high) = (smallest, largest);
        while (high - low > 0.5f)
        {
            var size = (low + high) / 2;
            if (Fits(text, area, size))
            {
                low = size;
            }
            else
            {
                high = size;
            }
        }

        return low;
    }

    private bool Fits(Text text, Rect area, float fontSize)
    {
        var size = Measure(fontSize, text.Wraps ? area.Width : float.PositiveInfinity, text.LineHeight);

        // One line may be lower than its line height: only letters count.
        var height = size.Y - ((text.LineHeight - 1) * fontSize);
        return !isTorn && size.X <= area.Width + 0.01f && height <= area.Height + 0.01f;
    }
}
