/*
 * Paints a night scene in which FillAmount, inherited from Picture, lights the windows of a house.
 * Draw works from back to front: sky, stars, far hill, trees, house, then two nearer hills, the
 * first of which hides the foot of the house. Heights of the ground count up from the bottom of
 * the area and places sideways from its centre, so house, trees and hills stay together when the
 * width changes. Nothing is kept between frames: the twinkling comes from the painter's time
 * alone.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.Start;

/// <summary>A house on a hill at night. One window after another lights up as its fill amount grows.</summary>
internal sealed class SleepyHouse : Picture
{
    private const int Storeys = 4;
    private const int Columns = 3;
    private const float StoreyHeight = 128;
    private const float HouseWidth = 480;
    private const float Ground = 470;

    private static readonly Colour Wall = 0x2F2A57;
    private static readonly Colour WallFoot = 0x282450;
    private static readonly Colour Roof = 0x221E45;
    private static readonly Colour Dark = 0x3D3768;
    private static readonly Colour Lamp = 0xFFD978;

    /// <summary>
    /// X counts from the centre of the area and Height from Ground. The order is that of painting,
    /// so a later tree covers an earlier one where they meet.
    /// </summary>
    private static readonly (float X, float Height, float Size)[] Trees = [(-490, 10, 1), (-372, -8, 0.72f), (-640, 0, 0.8f), (385, -6, 1.08f), (515, 2, 0.78f), (700, 6, 1)];

    /// <summary>The order in which people come home.</summary>
    private static readonly int[] Order = [4, 0, 8, 11, 2, 7, 3, 10, 5, 1, 9, 6];

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.Area(area, 0x191C3D, 0x7A629C);
        Stars(painter, area);
        Hill(painter, area, Ground + 70, 46, 1.9f, 0x4B4280, 0x4B4280);
        foreach (var (x, height, size) in Trees)
        {
            Tree(painter, new Vector2(area.Centre.X + x, area.Y + Ground + height), size);
        }

        House(painter, new Rect(area.Centre.X - (HouseWidth / 2), area.Y + Ground - 40, HouseWidth, (Storeys * StoreyHeight) + 60));
        Hill(painter, area, Ground - 8, 26, 0.2f, 0x3A3369, 0x2A2552);
        Hill(painter, area, 250, 34, 3.6f, 0x2A2552, 0x1D1A3E);
    }

    private static void Stars(Painter painter, in Rect area)
    {
        for (var i = 0; i < 46; i++)
        {
            // The golden section spreads them without a pattern.
            var place = new Vector2(area.X + (area.Width * (i * 0.618f % 1)), area.Top - (area.Height * 0.62f * (i * 0.755f % 1)));
            var size = 4 + (i % 4 * 1.6f);
            // Swings between 0.05 and 0.65, at five speeds and with a phase of its own for each
            // star. Time wraps at 1000 seconds so that the angle stays small enough for a float to
            // hold it finely.
            var light = 0.35f + (0.3f * MathF.Sin((float)(painter.Time % 1000 * (0.8 + (i % 5 * 0.3))) + i));
            var colour = ((Colour)0xFFF4DF).WithAlpha(light);
            painter.Box(Around(place, size, size), size / 2, colour, colour);
        }
    }

    private static void Hill(Painter painter, in Rect area, float height, float swing, float phase, Colour top, Colour bottom)
    {
        const int Steps = 28;
        // The local function Edge cannot capture an in parameter, so what it needs of the area is
        // copied out first.
        var (left, foot, centre, step) = (area.X, area.Y, area.Centre.X, area.Width / Steps);
        var soft = new Vector2(0, 1.5f * painter.Pixel);
        for (var i = 0; i < Steps; i++)
        {
            var (a, b) = (Edge(i), Edge(i + 1));
            painter.Shape(a with { Y = foot }, a, b, b with { Y = foot }, bottom, top, top, bottom);
            // A strip 1.5 pixels high that fades to nothing smooths the slanting edge.
            painter.Shape(a, a + soft, b + soft, b, top, top.WithAlpha(0), top.WithAlpha(0), top);
        }

        Vector2 Edge(int i)
        {
            var x = left + (i * step);
            // The wave is measured from the centre and is about 1445 units long (230 times a full
            // turn), so a wider area shows more of it instead of stretching it.
            return new Vector2(x, foot + height + (swing * MathF.Sin(((x - centre) / 230) + phase)));
        }
    }

    private static void Tree(Painter painter, Vector2 foot, float size)
    {
        painter.Area(new Rect(foot.X - (9 * size), foot.Y - 30, 18 * size, 130 * size), Roof, Roof);
        Crown(0, 150, 150, 0x322C5E);
        Crown(-38, 118, 104, 0x2D2856);
        Crown(40, 122, 96, 0x383169);

        void Crown(float x, float y, float width, Colour colour) =>
            painter.Box(Around(foot + (new Vector2(x, y) * size), width * size, width * size), width * size / 2, colour, colour.Darker(0.12f));
    }

    private void House(Painter painter, in Rect house)
    {
        var (eaves, ridge) = (house.Top - 6, house.Top + 190);
        // The chimney comes before the roof, which covers its lower part.
        painter.Box(new Rect(house.Centre.X + 92, eaves, 50, 190), 6, Roof, Roof);
        painter.Box(house, 10, Wall, WallFoot);
        var (left, right, top) = (new Vector2(house.X - 44, eaves), new Vector2(house.Right + 44, eaves), new Vector2(house.Centre.X, ridge));
        painter.Shape(left, top, top, right, Roof, Roof, Roof, Roof);
        painter.Line(left, top, 16, Roof);
        painter.Line(top, right, 16, Roof);
        painter.Line(left, right, 16, Roof);
        Window(painter, Around(new Vector2(house.Centre.X, eaves + 70), 58, 58), 29, Math.Clamp((FillAmount * 13) - 12, 0, 1));

        // Thirteen equal shares: one for each of the twelve windows in Order, and the last for the
        // round window under the roof. At FillAmount 0.5, lit is 6.5: the first six in Order shine
        // fully, the seventh is half lit and the round one stays dark. Order must hold each number
        // from 0 to 11 once, or a window is left out.
        var lit = FillAmount * 13;
        for (var i = 0; i < Order.Length; i++)
        {
            // Numbers run from the left and from the lowest storey up: 3 becomes storey 1, column
            // 0.
            var (storey, column) = (Order[i] / Columns, Order[i] % Columns);
            var place = new Vector2(house.Centre.X + ((column - 1) * 142), house.Y + 112 + (storey * StoreyHeight));
            Window(painter, Around(place, 72, 82), 13, Math.Clamp(lit - i, 0, 1));
        }
    }

    private static void Window(Painter painter, in Rect pane, float radius, float light)
    {
        if (light > 0)
        {
            painter.Shadow(pane, radius, 26, Lamp.WithAlpha(0.5f * light), isHidden: false);
        }

        painter.Box(pane, radius, Dark.Mix(0xFFF0B8, light), Dark.Mix(Lamp, light));
        painter.Area(new Rect(pane.Centre.X - 2.5f, pane.Y, 5, pane.Height), Wall, Wall);
        painter.Area(new Rect(pane.X, pane.Centre.Y + 3, pane.Width, 5), Wall, Wall);
    }
}
