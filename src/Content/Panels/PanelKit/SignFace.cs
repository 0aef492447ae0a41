using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A painted board, held by two screws, that sits on a panel's upper edge and names it.</summary>
public sealed class SignFace : Graphic
{
    private const float Radius = 30;

    public Tone Tone { get; set; } = Tone.Terracotta;

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.DropShadow(area, Radius, 8, 16, 0.35f);
        painter.Outlined(area, Radius, 5, Tone.Edge, Tone.Edge);
        var face = area.Inset(5, 15, 5, 5);
        painter.Box(face, Radius - 5, Tone.Light, Tone.Main);
        painter.InnerLight(face.Inset(4), Radius - 9, 4, 0.55f);
        Screw(painter, area.X + 34, area.Centre.Y + 6);
        Screw(painter, area.Right - 34, area.Centre.Y + 6);
    }

    private static void Screw(Painter painter, float x, float y)
    {
        var dark = Tone.Ink.WithAlpha(0.55f);
        painter.Box(Around(new(x, y - 1), 20, 20), 10, dark, dark);
        painter.Box(Around(new(x, y), 16, 16), 8, 0xFFE3B0, 0xD9A765);
        painter.Line(new(x - 5, y - 3.5f), new(x + 5, y + 3.5f), 3, dark);
    }
}
