using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The wooden shelf along the lower edge of the screen.</summary>
public sealed class DockFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        // Its sides and foot lie beyond the screen.
        var area = Rect.Area.Inset(-20, -60, -20, 0);
        Colour shadow = 0x341C14;
        painter.Area(new Rect(area.X, area.Top - 34, area.Width, 60), shadow.WithAlpha(0), shadow.WithAlpha(0.43f));
        painter.Box(area, Corners.Top(54), 0x8C5A33, 0x7A4B2A);
        var face = area.Inset(0, 0, 0, 5);
        painter.Box(face, Corners.Top(50), 0xD49A5E, 0xB9783F);
        painter.Rim(face.Inset(4, 0, 4, 4), 48, 5, ((Colour)0xFFF0CD).WithAlpha(0.75f), Colour.Clear);
        for (var i = 0; i < 4; i++)
        {
            var grain = ((Colour)0x78461E).WithAlpha(0.16f);
            painter.Area(new Rect(area.X + 40 + (i * 30), area.Top - 47 - (i * 42), area.Width - 80 - (i * 60), 3), grain, grain);
        }
    }
}

/// <summary>A tab that stands behind a panel's upper edge: wood, or gold when it is chosen.</summary>
public sealed class TabFace : Graphic
{
    private const float Hidden = 30;

    public bool IsChosen { get; init; }

    protected override void Draw(Painter painter)
    {
        if (IsChosen)
        {
            var chosen = Rect.Area.Inset(0, -Hidden, 0, -10);
            painter.DropShadow(chosen, 26, 0, 10, 0.2f);
            painter.Outlined(chosen, 26, 5, 0xFFD45E, 0xF7A325);
            painter.InnerLight(chosen.Inset(9), 17, 4, 0.75f);
            return;
        }

        var area = Rect.Area.Inset(3, -Hidden, 3, 4);
        painter.Box(area, 22, 0xC08A55, 0xA87040);
        painter.InnerLight(area.Inset(3), 19, 3, 0.31f);
    }
}

/// <summary>An outlined square that shows what a thing is.</summary>
public sealed class TileFace : Graphic
{
    public Colour Top { get; set; } = 0xFFDF8E;

    public Colour Bottom { get; set; } = 0xF5B65A;

    public bool HasShadow { get; set; }

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var radius = area.Width * 0.24f;
        if (HasShadow)
        {
            painter.DropShadow(area, radius, 8, 14, 0.34f);
        }

        painter.Outlined(area, radius, 5, Top, Bottom);
        painter.InnerLight(area.Inset(9), radius - 9, 4, 0.59f);
    }
}
