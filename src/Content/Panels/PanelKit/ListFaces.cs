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

        var hidden = List.NormalisedPosition.Y * (content.Height - Rect.Height);
        var strength = Math.Clamp(hidden / Depth, 0, 1);
        painter.Box(Rect.Area with { Height = Depth }, Radius, ((Colour)0xE6CB98).WithAlpha(0), ((Colour)0xDCBC84).WithAlpha(strength));
    }
}

/// <summary>Says in place of a button that nothing is left to do.</summary>
public sealed class DoneFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var green = Tone.Of(Role.Free).Main;
        painter.Framed(Rect.Area, 30, green.WithAlpha(0.16f), green.WithAlpha(0.16f), 4, green.WithAlpha(0.59f), green.WithAlpha(0.59f));
    }
}

/// <summary>One of several small choices in a well: raised while it is chosen.</summary>
public sealed class StepFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        if (Get<Toggle>() is not { IsOn: true })
        {
            return;
        }

        var (area, tone) = (Rect.Area, Tone.Of(Role.Chosen));
        painter.DropShadow(area, 28, 8, 13, 0.32f);
        painter.Outlined(area, 28, 5, tone.Edge, tone.Edge);
        var face = area.Inset(5, 14, 5, 5);
        painter.Box(face, 23, tone.Light, tone.Main);
        painter.InnerLight(face.Inset(3), 20, 4, 0.6f);
    }
}
