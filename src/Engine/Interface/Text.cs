using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>How strong the letters of a text are.</summary>
public enum Weight
{
    SemiBold,
    Bold,
    ExtraBold,
}

public enum Align
{
    Left,
    Centre,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}

/// <summary>
/// Shows words. Tags dress parts of them: &lt;b&gt;, &lt;i&gt;, &lt;size=30&gt;, &lt;color=#FF0000&gt; and, for a picture in the
/// line, &lt;icon=gold&gt;.
/// </summary>
public class Text : Graphic, IPreferredSize
{
    private readonly TextLayout layout = new();
    private bool isRead;
    private bool isArranged;
    private Rect arrangedArea;
    private int fontVersion;

    public string Content { get; set => Change(ref field, value ?? ""); } = "";

    /// <summary>What people read: the content without its tags.</summary>
    public string Plain => HasTags ? Markup.Plain(Content) : Content;

    public Weight Weight { get; set => Change(ref field, value); } = Weight.Bold;

    public bool IsItalic { get; set => Change(ref field, value); }

    public float FontSize { get; set => Change(ref field, value); } = 35;

    /// <summary>Chooses the size, between <see cref="SmallestSize"/> and <see cref="LargestSize"/>, at which the text fits its rectangle.</summary>
    public bool BestFit { get; set => Change(ref field, value); }

    public float SmallestSize { get; set => Change(ref field, value); } = 20;

    public float LargestSize { get; set => Change(ref field, value); } = 35;

    public Align Align { get; set => Change(ref field, value); } = Align.Centre;

    public VerticalAlign VerticalAlign { get; set => Change(ref field, value); } = VerticalAlign.Middle;

    /// <summary>Whether a long text goes on in a new line.</summary>
    public bool Wraps { get; set => Change(ref field, value); } = true;

    public bool HasTags { get; set => Change(ref field, value); } = true;

    /// <summary>Distance between lines as a share of the letters' size.</summary>
    public float LineHeight { get; set => Change(ref field, value); } = 1.36f;

    /// <summary>Width of the line around the letters; none when zero.</summary>
    public float Outline { get; set; }

    /// <summary>How far the outline reaches down below the letters.</summary>
    public float Drop { get; set; }

    public Colour OutlineColour { get; set; } = 0x4A2F27;

    /// <summary>Whether it looks the same on a control that cannot be used.</summary>
    public bool KeepsColours { get; set; }

    /// <summary>The letter before which a writing mark blinks; none when negative.</summary>
    public int Caret { get; set; } = -1;

    /// <summary>Whether a line of text is marked as a whole, to be copied or replaced.</summary>
    public bool IsMarked { get; set; }

    /// <summary>Width of the text when nothing wraps it.</summary>
    public virtual float PreferredWidth => Read().Measure(FontSize * layout.LetterScale, float.PositiveInfinity, LineHeight).X;

    /// <summary>Height that the text needs at its present width.</summary>
    public virtual float PreferredHeight => Read().Measure(FontSize * layout.LetterScale, Wraps && Rect.Width > 0 ? Rect.Width : float.PositiveInfinity, LineHeight).Y;

    public Vector2 PreferredSize => new(PreferredWidth, PreferredHeight);

    /// <summary>Size of the letters that are shown: the best fit, or simply <see cref="FontSize"/>.</summary>
    public float FittedSize => Arrange().FontSize;

    /// <summary>Whether some of it does not fit its rectangle, at the smallest size allowed.</summary>
    public bool Overflows
    {
        get
        {
            var size = Arrange().Measure(layout.FontSize, Wraps ? Rect.Width : float.PositiveInfinity, LineHeight);
            return size.X > Rect.Width + 1 || size.Y - ((LineHeight - 1) * layout.FontSize) > Rect.Height + 1;
        }
    }

    /// <summary>Whether a word goes on in the next line, in scripts that allow it.</summary>
    public bool TearsWords => Arrange().TearsWords;

    /// <summary>How far right a letter begins in the object's space, in a single line without tags.</summary>
    public float PlaceOf(int letter)
    {
        var fonts = App.Current.Get<FontBook>();
        return Arrange().Left + (fonts.Shape(Content[..letter], fonts.Get(Weight, IsItalic)).Width * layout.FontSize);
    }

    protected internal override void Draw(Painter painter)
    {
        if (IsMarked)
        {
            Mark(painter, 0, Content.Length, Colour.WithAlpha(0.25f));
        }

        if (Content.Length > 0 && Colour.A > 0)
        {
            painter.Letters(this);
        }

        if (Caret >= 0 && painter.Time % 1 < 0.6)
        {
            Mark(painter, Caret, Caret, Colour);
        }
    }

    /// <summary>Covers the line from one letter to another; from a letter to itself it is a thin stroke.</summary>
    private void Mark(Painter painter, int from, int to, Colour colour)
    {
        var size = FittedSize * 0.9f;
        var (left, right) = (PlaceOf(from) - 1.5f, PlaceOf(to) + 1.5f);
        painter.Area(new Rect(left, Rect.Area.Centre.Y - (size / 2), right - left, size), colour, colour);
    }

    /// <summary>The letters in their places.</summary>
    internal TextLayout Arrange()
    {
        Read();
        var area = Rect.Area;
        if (!isArranged || area != arrangedArea)
        {
            layout.Arrange(this, area);
            arrangedArea = area;
            isArranged = true;
        }

        return layout;
    }

    private TextLayout Read()
    {
        var version = App.Current.Get<FontBook>().Version;
        if (!isRead || version != fontVersion)
        {
            layout.Read(this);
            fontVersion = version;
            isRead = true;
            isArranged = false;
        }

        return layout;
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
        {
            return;
        }

        field = value;
        isRead = false;
        if (HasObject && Object.Placement is LayoutRect rect)
        {
            rect.NotifyContentChanged();
        }
    }
}
