/*
 * Covers the map with sky and clouds while LandPictures isn't open, then fades both out within
 * Seconds. Draw keeps no state but clearsFrom, the last time at which the land was still closed;
 * the fade and the drift both follow from it.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Landscape;

/// <summary>Morning clouds over the map until its first pictures are there; then they draw apart.</summary>
internal sealed class Mist : Graphic
{
    private const float Seconds = 0.7f;
    private const int Clouds = 11;

    /// <summary>A wide window needs more of them to each side.</summary>
    private const float ColumnWidth = 620;

    private double clearsFrom;

    public required LandPictures Land { get; init; }

    protected override void Draw(Painter painter)
    {
        if (!Land.IsOpen)
        {
            // Moves along with the time while the land is closed, so share stays 0 and starts from
            // there once it opens.
            clearsFrom = painter.Time;
        }

        var share = (float)(painter.Time - clearsFrom) / Seconds;
        if (share >= 1)
        {
            return;
        }

        painter.Fade(1 - share);
        var sky = App.Current.Get<RenderWorld>().Light;
        painter.Area(Rect.Area, sky.SkyTop, sky.SkyMiddle);
        var colour = Colour.White.Mix(sky.SkyTop, 0.7f * sky.LampLevel);
        for (var i = 0; i < Clouds; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            // The square lets clouds leave slowly at first: 150 units at half time, 600 at the
            // end.
            var drift = (20 * MathF.Sin((float)painter.Time + i)) + (600 * share * share);
            var height = (((i + 0.5f) / Clouds) - 0.5f) * Rect.Height;
            // At a width of 1080 the limit is 850, so row 0 gets clouds at 190 and 810, row 2 only
            // at 324.
            for (var away = 190f + (i * 67 % 170); away < (Rect.Width + ColumnWidth) / 2; away += ColumnWidth)
            {
                Cloud(painter, Rect.Area.Centre + new Vector2(side * (away + drift), height), 420 + (i * 53 % 160), colour);
            }
        }
    }

    private static void Cloud(Painter painter, Vector2 middle, float width, Colour colour)
    {
        foreach (var (x, y, size) in ((float, float, float)[])[(-0.24f, 0.04f, 0.36f), (0.05f, 0.12f, 0.5f), (0.3f, 0.02f, 0.32f)])
        {
            // A corner radius of half the size makes each puff round.
            painter.Box(Engine.Interface.Rect.Around(middle + new Vector2(x * width, y * width), size * width, size * width), size * width / 2, colour, colour.Darker(0.02f));
        }

        painter.Box(Engine.Interface.Rect.Around(middle, width, width * 0.26f), width * 0.13f, colour, colour.Darker(0.06f));
    }
}
