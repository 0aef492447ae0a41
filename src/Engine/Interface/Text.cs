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
    public string Content { get; set; } = "";

    /// <summary>What people read: the content without its tags.</summary>
    public string Plain => HasTags ? Markup.Plain(Content) : Content;

    public Weight Weight { get; set; } = Weight.Bold;

    public bool IsItalic { get; set; }

    public float FontSize { get; set; } = 35;

    /// <summary>Makes the letters smaller, down to <see cref="SmallestSize"/>, until the text fits its rectangle.</summary>
    public bool BestFit { get; set; }

    public float SmallestSize { get; set; } = 20;

    /// <summary>With <see cref="BestFit"/> the letters may grow up to this size.</summary>
    public float LargestSize { get; set; } = 35;

    public Align Align { get; set; } = Align.Centre;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Whether a long text goes on in a new line.</summary>
    public bool Wraps { get; set; } = true;

    public bool HasTags { get; set; } = true;

    /// <summary>Distance between lines as a share of the letters' size.</summary>
    public float LineHeight { get; set; } = 1.36f;

    /// <summary>Width of the line around the letters; none when zero.</summary>
    public float Outline { get; set; }

    /// <summary>How far the outline reaches down below the letters.</summary>
    public float Drop { get; set; }

    public Colour OutlineColour { get; set; } = 0x4A2F27;

    /// <summary>The letter before which a writing mark blinks; none when negative.</summary>
    public int Caret { get; set; } = -1;

    /// <summary>Width of the text when nothing wraps it.</summary>
    public virtual float PreferredWidth => 0;

    /// <summary>Height that the text needs at its present width.</summary>
    public virtual float PreferredHeight => 0;

    public Vector2 PreferredSize => new(PreferredWidth, PreferredHeight);
}
