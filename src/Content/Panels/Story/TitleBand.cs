using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.Story;

/// <summary>A band across the window, between two golden lines, that fades out at both ends.</summary>
internal sealed class TitleBand : Graphic
{
    /// <summary>How far it lies above the middle of the window.</summary>
    public const float Middle = 260;

    private const float Height = 290;

    /// <summary>How far from the middle it begins to fade, and where it is gone.</summary>
    private const float Core = 330;
    private const float End = 640;

    public Colour Tint { get; init; } = ((Colour)0x261E4E).WithAlpha(0.86f);

    protected override void Draw(Painter painter)
    {
        Across(painter, Middle, Height, Tint);
        Across(painter, Middle + (Height / 2), 6, Tone.Of(Role.Gold).Light);
        Across(painter, Middle - (Height / 2), 6, Tone.Of(Role.Gold).Light);
    }

    private static void Across(Painter painter, float y, float height, Colour colour)
    {
        var (low, high) = (y - (height / 2), y + (height / 2));
        painter.Area(new Rect(-Core, low, 2 * Core, height), colour, colour);
        foreach (var side in new[] { -1, 1 })
        {
            painter.Shape(new(side * Core, low), new(side * Core, high), new(side * End, high), new(side * End, low), colour, colour, colour.WithAlpha(0), colour.WithAlpha(0));
        }
    }
}
