/*
 * Describes the look of a text as an immutable value and turns it into a component. Callers take a
 * preset or Over, vary it with In or Sized, and hand it to Write, which builds a new Text on each
 * call. The presets are shared, so variants are copies.
 */
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>How the letters of a text look. Long texts shrink, wrap, and shrink on as far as they stay readable.</summary>
public sealed record Lettering(Weight Weight, float Size, Colour Colour, float Outline = 0, float Drop = 0, Colour OutlineColour = default)
{
    /// <summary>
    /// Scales with Size, so Sized moves the lower limit too: Body at 35 shrinks no further than 35
    /// × 0.62 = 21.7.
    /// </summary>
    private const float SmallestShare = 0.62f;

    public static readonly Lettering Reward = new(Weight.ExtraBold, 116, Colour.White, 8, 7, Tone.Ink);
    public static readonly Lettering Heading = new(Weight.ExtraBold, 46, Tone.Ink);
    public static readonly Lettering Name = new(Weight.ExtraBold, 42, Tone.Ink);
    public static readonly Lettering Value = new(Weight.ExtraBold, 36, Tone.Ink);
    public static readonly Lettering Body = new(Weight.Bold, 35, Tone.SecondInk);
    public static readonly Lettering Note = new(Weight.Bold, 30, Tone.SecondInk);
    public static readonly Lettering Small = new(Weight.Bold, 26, Tone.ThirdInk);

    /// <summary>White letters that stay readable over the world and on colour.</summary>
    public static Lettering Over(Colour outline, float size, float width = 3.5f, float drop = 3) => new(Weight.ExtraBold, size, Colour.White, width, drop, outline);

    public Lettering In(Colour colour) => this with { Colour = colour };

    /// <summary>
    /// Outline and Drop are not scaled along; a much larger or smaller copy keeps their widths.
    /// </summary>
    public Lettering Sized(float size) => this with { Size = size };

    /// <summary>
    /// LargestSize equals Size, so best fit can only shrink the words.
    /// </summary>
    public Text Write(string text, Align align = Align.Centre) => new()
    {
        Content = text,
        Weight = Weight,
        FontSize = Size,
        LargestSize = Size,
        SmallestSize = Size * SmallestShare,
        BestFit = true,
        Colour = Colour,
        Outline = Outline,
        Drop = Drop,
        OutlineColour = OutlineColour,
        Align = align,
        TakesTaps = false,
    };
}
