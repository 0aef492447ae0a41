using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The ground that a screen's things lie on: thick cream board with a wooden edge.</summary>
public sealed class PanelFace : Graphic
{
    public float Radius { get; set; } = 50;

    /// <summary>Height of the edge that shows below.</summary>
    public float Edge { get; set; } = 14;

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.DropShadow(area, Radius, 16, 34, 0.38f);
        painter.Box(area with { Height = Edge + (2 * Radius) }, Radius, 0xB98A55, 0xA87743);
        var face = area.Inset(0, Edge, 0, 0);
        painter.Framed(face, Radius, 0xFFF8E9, 0xFBEBCB, 5, 0xE9CB96, 0xDDB97E);
        painter.InnerLight(face.Inset(5), Radius - 5, 4, 0.92f);
    }
}

/// <summary>A thing in a list, smaller and lighter than the panel below it.</summary>
public sealed class CardFace : Graphic
{
    public float Radius { get; set; } = 34;

    /// <summary>A darker card for what is not open yet.</summary>
    public bool IsLocked { get; set; }

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.DropShadow(area, Radius, 6, 12, 0.22f);
        painter.Box(area with { Height = 8 + (2 * Radius) }, Radius, 0xD0A870, 0xC59A60);
        var (top, bottom) = IsLocked ? ((Colour)0xE9D9BC, (Colour)0xDFCBA6) : (0xFFFDF8, 0xFFF3DC);
        painter.Framed(area.Inset(0, 8, 0, 0), Radius, top, bottom, 4, 0xF0D8AA, 0xE4C48E);
    }
}

/// <summary>A sunk place that holds a list or a value.</summary>
public sealed class WellFace : Graphic
{
    public float Radius { get; set; } = 30;

    public Colour Ground { get; set; } = 0xF1DDB5;

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.Box(area, Radius, Ground, Ground.Lighter(0.12f));
        painter.InnerShadow(area, Radius, 9, ((Colour)0x785028).WithAlpha(0.3f));
        painter.Rim(area.Move(0, -2), Radius, 3, Colour.Clear, Colour.White.WithAlpha(0.78f));
    }
}
