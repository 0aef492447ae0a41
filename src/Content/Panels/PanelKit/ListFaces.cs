/*
 * Shades the lower end of a list, more weakly as the scroll position nears the end.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Darkens the end of a list at which there is more to see.</summary>
public sealed class MoreBelow : Graphic
{
    private const float Depth = 60;

    public required ScrollView List { get; init; }

    public Corners Radius { get; set; } = Corners.Bottom(30);

    protected override void Draw(Painter painter)
    {
        if (List.Content is not { } content || content.Height <= Rect.Height)
        {
            return;
        }

        // Y is 1 at the top and 0 at the end: content of 1000 in a height of 600 at 0.1 hides 40,
        // giving strength 40 / 60 ≈ 0.67.
        var hidden = List.NormalisedPosition.Y * (content.Height - Rect.Height);
        var strength = Math.Clamp(hidden / Depth, 0, 1);
        painter.Box(Rect.Area with { Height = Depth }, Radius, ((Colour)0xE6CB98).WithAlpha(0), ((Colour)0xDCBC84).WithAlpha(strength));
    }
}
