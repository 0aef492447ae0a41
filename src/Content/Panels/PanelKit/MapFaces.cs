/*
 * Draws name plates and pins for a map out of layered shapes, from back to front, so the order of
 * the painter calls decides what covers what.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The name of a place on the map, its number or state on a disc at the left.</summary>
public sealed class PlaceNameFace : Graphic
{
    public Role Role { get; set; } = Role.Free;

    protected override void Draw(Painter painter)
    {
        var (area, tone) = (Rect.Area, Tone.Of(Role));
        var radius = area.Height / 2;
        var isShut = Role == Role.Impossible;
        painter.DropShadow(area, radius, 5, 10, 0.34f);
        painter.Outlined(area, radius, 4, isShut ? 0xD6D3CC : 0xFFFBF0, isShut ? 0xBDB9B2 : 0xFBE6BF);
        if (!isShut)
        {
            // The inset of 4 matches the outline's width: a plate 60 high gets a disc of 52 with
            // radius 26, a full circle. A shut place gets none.
            painter.Box(new Rect(area.X + 4, area.Y + 4, area.Height - 8, area.Height - 8), radius - 4, tone.Light, tone.Main);
        }
    }
}

/// <summary>Marks a place on the map; its tip is the lower edge's middle.</summary>
public sealed class PinFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        // The disc takes the full width at the top; the height left over is room for the tip.
        var disc = new Rect(area.X, area.Top - area.Width, area.Width, area.Width);
        var tone = Tone.Of(Role.Gold);
        painter.DropShadow(disc, disc.Width / 2, 8, 14, 0.4f);
        // A square of 44 on its corner reaches about 31 below its centre, so 21 below the disc
        // before rounding.
        Tip(painter, new Vector2(disc.Centre.X, disc.Y + 10), 44, 8, Tone.Ink);
        painter.Box(disc, disc.Width / 2, Tone.Ink, Tone.Ink);
        // Painted after the dark disc, so that the disc's rim does not cut the coloured tip off
        // from the coloured disc.
        Tip(painter, new Vector2(disc.Centre.X, disc.Y + 12), 33, 5, tone.Main);
        painter.Box(disc.Inset(5), (disc.Width / 2) - 5, tone.Light, tone.Main);
        painter.Box(disc.Inset(16), (disc.Width / 2) - 16, 0xFFF8E9, 0xFBE3B4);
    }

    private static void Tip(Painter painter, Vector2 centre, float side, float radius, Colour colour)
    {
        painter.Turn(MathF.PI / 4, centre);
        painter.Box(Around(centre, side, side), radius, colour, colour);
        painter.Turn(0, centre);
    }
}
