/*
 * Paints a news studio afresh on each Draw, with fixed measures and no state of its own. The
 * layers go from back to front: panelled wall, round window, two lamps with their beams, and the
 * desk, which covers whatever reaches down to it. Window and desk are placed from the bottom of
 * the area and the lamps from its top, so a taller area moves them apart. Inside the window, sky,
 * stars, moon and houses must come before the frame and its crossbars.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.Story;

/// <summary>Where the news is read: a round window into the night, two lamps and a desk.</summary>
internal sealed class NewsStudio : Graphic
{
    /// <summary>The desk's edge, seen from below.</summary>
    private const float DeskHeight = 500;

    /// <summary>Radius of the window, and how wide its frame is.</summary>
    private const float Pane = 364;
    private const float Frame = 36;

    private static readonly Colour Panelling = 0x2E6E78;
    private static readonly Colour Night = 0x1F2350;
    private static readonly Colour Moon = 0xFFE9B0;
    private static readonly Colour Wood = 0xC98A4E;

    /// <summary>
    /// X is a house's left edge, counted from the middle of the window. Height counts from 240
    /// below that middle, so 150 puts the roof at -90.
    /// </summary>
    private static readonly (float X, float Height, float Width)[] Roofs = [(-330, 150, 110), (-210, 200, 100), (-100, 100, 140), (50, 160, 120), (180, 230, 100), (290, 130, 60)];

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.Area(area, 0x3C8C93, 0x1D4A5C);
        // Starts at or just beyond the left edge. With a width of 1000, 500 / 180 rounds up to 3
        // boards, so the first joint lies 540 left of the centre and the fourth exactly on it.
        for (var x = FirstJoint(area, 180); x < area.Right; x += 180)
        {
            painter.Area(new Rect(x, area.Y, 8, area.Height), Panelling.Lighter(0.1f).WithAlpha(0.5f), Panelling.WithAlpha(0.2f));
        }

        Window(painter, new Vector2(area.Centre.X, area.Y + 1130));
        Lamp(painter, new Vector2(area.Centre.X - 380, area.Top));
        Lamp(painter, new Vector2(area.Centre.X + 380, area.Top));
        Desk(painter, area);
    }

    /// <summary>Boards meet in the middle and reach both edges of any window.</summary>
    private static float FirstJoint(in Rect area, float board) => area.Centre.X - (MathF.Ceiling(area.Width / 2 / board) * board);

    private static void Window(Painter painter, Vector2 middle)
    {
        Disc(painter, middle, Pane, Night, 0x6A5796);
        for (var i = 0; i < 18; i++)
        {
            // A turn of 2.4 radians and 14 units outwards per star winds them into a loose spiral.
            // The last lies 90 + 17 * 14 = 328 from the middle, still within Pane.
            var star = middle + (new Vector2(MathF.Cos(i * 2.4f), MathF.Sin(i * 2.4f)) * (90 + (i * 14)));
            Disc(painter, star, 3 + (i % 3 * 1.5f), 0xFFF4DF, 0xFFF4DF);
        }

        var moon = middle + new Vector2(120, 130);
        painter.Shadow(Around(moon, 168, 168), 84, 60, Moon.WithAlpha(0.5f), isHidden: false);
        Disc(painter, moon, 84, Moon, 0xFFD07A);
        foreach (var (x, height, width) in Roofs)
        {
            House(painter, middle, x, height - 240, width);
        }

        // The frame laps 8 units over the pane and covers the stepped feet of the houses, so it
        // has to follow them.
        painter.Rim(Around(middle, 2 * (Pane + Frame), 2 * (Pane + Frame)), Pane + Frame, Frame + 8, Wood.Darker(0.1f), Wood.Darker(0.4f));
        // The bars span the pane: 364 is Pane and 728 twice that, so they must change together
        // with it.
        painter.Area(new Rect(middle.X - 8, middle.Y - 364, 16, 728), Wood, Wood.Darker(0.2f));
        painter.Area(new Rect(middle.X - 364, middle.Y - 8, 728, 16), Wood, Wood.Darker(0.2f));
    }

    /// <summary>Stands on the round frame: in slices, whose steps lie behind it.</summary>
    private static void House(Painter painter, Vector2 middle, float left, float roof, float width)
    {
        const float Slice = 10;
        for (var x = left; x < left + width; x += Slice)
        {
            // The lower edge of the pane at x. At -330 it is about -154, so a roof at -90 gives a
            // slice 64 high. The two Max calls prevent the root of a negative number beyond the
            // pane, and a negative height where the roof lies below the edge.
            var foot = -MathF.Sqrt(MathF.Max(0, (Pane * Pane) - (x * x)));
            painter.Area(new Rect(middle.X + x, middle.Y + foot, Slice, MathF.Max(0, roof - foot)), 0x2B2753, 0x221F45);
        }

        painter.Box(new Rect(middle.X + left + (width / 2) - 14, middle.Y + roof - 64, 28, 34), 7, 0xFFE08A, 0xF7B955);
    }

    private static void Lamp(Painter painter, Vector2 ceiling)
    {
        painter.Area(new Rect(ceiling.X - 5, ceiling.Y - 190, 10, 190), 0x3A221C, 0x3A221C);
        var (left, right, far) = (ceiling + new Vector2(-70, -250), ceiling + new Vector2(70, -250), new Vector2(190, 900));
        Colour light = 0xFFE9B0;
        // The beam widens from 70 to 260 on each side over 900 units while it fades to nothing. It
        // is painted before the shade and the bulb, so that they lie on top of it.
        painter.Shape(left, right, right + new Vector2(far.X, -far.Y), left - far, light.WithAlpha(0.28f), light.WithAlpha(0.28f), light.WithAlpha(0), light.WithAlpha(0));
        painter.Box(new Rect(ceiling.X - 84, ceiling.Y - 262, 168, 84), Corners.Top(70), 0xE8735A, 0xB8472F);
        painter.Box(new Rect(ceiling.X - 60, ceiling.Y - 274, 120, 20), 10, 0xFFF4DF, 0xFFE08A);
    }

    private static void Desk(Painter painter, in Rect area)
    {
        var front = new Rect(area.X, area.Y, area.Width, DeskHeight);
        painter.Area(front, Wood.Darker(0.12f), Wood.Darker(0.5f));
        for (var x = FirstJoint(area, 216); x < area.Right; x += 216)
        {
            painter.Area(new Rect(x, area.Y, 6, DeskHeight), Wood.Darker(0.35f), Wood.Darker(0.6f));
        }

        painter.Area(new Rect(area.X, front.Top - 34, area.Width, 34), Wood.Lighter(0.25f), Wood);
        painter.Area(new Rect(area.X, front.Top - 52, area.Width, 18), ((Colour)0x3A221C).WithAlpha(0.35f), ((Colour)0x3A221C).WithAlpha(0));
    }

    /// <summary>
    /// A box whose corner radius is half its side comes out as a circle.
    /// </summary>
    private static void Disc(Painter painter, Vector2 middle, float radius, Colour top, Colour bottom) => painter.Box(Around(middle, 2 * radius, 2 * radius), radius, top, bottom);
}
