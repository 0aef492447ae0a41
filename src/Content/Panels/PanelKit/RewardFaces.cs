using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The tinted ground of one of several ways to take a reward; its button lies on it.</summary>
public sealed class WayFace : Graphic
{
    public Role Role { get; set; }

    protected override void Draw(Painter painter)
    {
        var (area, tone) = (Rect.Area, Tone.Of(Role));
        painter.Framed(area, 38, tone.Light.Lighter(0.76f), tone.Light.Lighter(0.42f), 4, tone.Main, tone.Edge.Lighter(0.15f));
    }
}

/// <summary>The coloured upper part of a panel on which a prize is shown, with rays behind it.</summary>
public sealed class StageFace : Graphic
{
    public Tone Tone { get; set; } = Tone.Of(Role.Chosen);

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.Box(area, Corners.Top(45), Tone.Light.Mix(Tone.Main, 0.6f), Tone.Main.Mix(Tone.Edge, 0.25f));
        using (painter.Within(area))
        {
            painter.Rays(new(area.Centre.X, area.Top - 60), area.Width * 0.78f, 18, 0.05f, Colour.White.WithAlpha(0.26f), Colour.White.WithAlpha(0.08f), 0.6f);
        }

        painter.Rim(area.Inset(4, 90, 4, 4), Corners.Top(41), 4, Colour.White.WithAlpha(0.59f), Colour.Clear);
        painter.Area(area with { Height = 6 }, 0xDDB97E, 0xDDB97E);
    }
}

/// <summary>Gives a tile the colour of a grade: cream for what has none, then that of the chests with such pieces.</summary>
public sealed class GradeBinder() : WidgetBinder<TileFace>(nameof(TileFace))
{
    private static readonly (Colour Top, Colour Bottom)[] Colours =
    [
        (0xFFF3D6, 0xF2D9A6),
        (0xB6E58C, 0x6DB548),
        (0xA4E2F8, 0x45A9DC),
        (0xCDB3EA, 0x8F6ABD),
        (0xFFA98F, 0xE65C49),
    ];

    public required string Path { get; init; }

    public Grade Grade
    {
        get;
        set
        {
            field = value;
            (Widget!.Top, Widget.Bottom) = ColoursOf(value);
        }
    }

    public static (Colour Top, Colour Bottom) ColoursOf(Grade grade) => Colours[(int)grade];

    protected override void CreateBindings(TileFace widget) => Bind(Path, nameof(Grade));
}
