using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A speech bubble over something in the world; its tip is the lower edge's middle.</summary>
public sealed class BubbleFace : Graphic
{
    /// <summary>Room that the tip takes below the bubble's body.</summary>
    public const float Tip = 24;

    private const float Pointer = 46;

    public Role Role { get; set; } = Role.Neutral;

    protected override void Draw(Painter painter)
    {
        var body = Rect.Area.Inset(0, Tip, 0, 0);
        var radius = body.Height * 0.36f;
        var (top, bottom) = Role == Role.Neutral ? ((Colour)0xFFFEFA, (Colour)0xFFEFD0) : (Tone.Of(Role).Light, Tone.Of(Role).Main);
        var tip = new Vector2(body.Centre.X, Rect.Area.Y + 12 + (Pointer / 2));
        painter.DropShadow(body, radius, 8, 14, 0.34f);
        Diamond(painter, tip, Pointer, 7, Tone.Ink);
        painter.Outlined(body, radius, 5, top, bottom);
        Diamond(painter, tip + new Vector2(0, 4), Pointer - 8, 5, bottom);
        painter.InnerLight(body.Inset(9), radius - 9, 4, Role == Role.Neutral ? 1 : 0.6f);
    }

    private static void Diamond(Painter painter, Vector2 centre, float side, float radius, Colour colour)
    {
        painter.Turn(MathF.PI / 4, centre);
        painter.Box(Around(centre, side, side), radius, colour, colour);
        painter.Turn(0, centre);
    }
}

/// <summary>An offer that floats at the side: a cream ring around a disc with rays.</summary>
public sealed class OfferFace : Graphic
{
    public Role Role { get; set; } = Role.Commercial;

    protected override void Draw(Painter painter)
    {
        var (area, tone) = (Rect.Area, Tone.Of(Role));
        var radius = area.Width / 2;
        painter.DropShadow(area, radius, 10, 16, 0.36f);
        painter.Outlined(area, radius, 5, Colour.White, 0xFFE9C2);
        var disc = area.Inset(13);
        painter.Box(disc, radius - 13, tone.Light, tone.Main);
        painter.Rays(disc.Centre, radius - 13, 8, 0.2f, Colour.White.WithAlpha(0.43f), Colour.White.WithAlpha(0.24f), 0.9f);
        painter.InnerShadow(disc, radius - 13, 8, tone.Edge.WithAlpha(0.6f));
    }
}

/// <summary>A ring that fills clockwise around a disc of sky: the time of day.</summary>
public sealed class ClockFace : Picture
{
    public bool IsNight { get; set; }

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var radius = area.Width / 2;
        painter.DropShadow(area, radius, 8, 14, 0.34f);
        painter.Outlined(area, radius, 5, IsNight ? 0x3B3A66 : 0x8ED3EE, IsNight ? 0x5B5490 : 0xD9F1F6);
        var track = ((Colour)0x3C221C).WithAlpha(0.47f);
        painter.Arc(area.Centre, radius - 5, 10, 1, track, track);
        painter.Arc(area.Centre, radius - 5, 10, Math.Clamp(FillAmount, 0, 1), 0xFFD45E, 0xF7A325);
    }
}

/// <summary>The small cream plate with the time that is left, below an offer or a clock.</summary>
public sealed class PlateFace : Graphic
{
    protected override void Draw(Painter painter) => painter.Outlined(Rect.Area, Rect.Height / 2, 4, 0xFFF4DF, 0xFFF4DF);
}

/// <summary>A message that passes by over everything.</summary>
public sealed class ToastFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var radius = area.Height / 2;
        painter.DropShadow(area, radius, 10, 18, 0.36f);
        Colour rim = 0xFFECC8;
        painter.Framed(area, radius, ((Colour)0x3E251E).WithAlpha(0.95f), ((Colour)0x503228).WithAlpha(0.95f), 4, rim.WithAlpha(0.59f), rim.WithAlpha(0.24f));
        var disc = new Rect(area.X + 8, area.Y + 8, area.Height - 16, area.Height - 16);
        painter.Box(disc, radius - 8, Tone.Of(Role.Neutral).Light, Tone.Of(Role.Neutral).Main);
    }
}

/// <summary>Beams of light that turn slowly behind a reward.</summary>
public sealed class RaysFace : Graphic
{
    public int Count { get; set; } = 14;

    /// <summary>Share of a full turn a second.</summary>
    public float Speed { get; set; } = 0.02f;

    public Colour Inner { get; set; } = ((Colour)0xFFD678).WithAlpha(0.51f);

    public Colour Outer { get; set; } = ((Colour)0xFFBE5A).WithAlpha(0);

    /// <summary>The share of the radius in the middle that they leave free.</summary>
    public float BeginAt { get; init; }

    protected override void Draw(Painter painter) =>
        painter.Rays(Rect.Area.Centre, MathF.Max(Rect.Width, Rect.Height) / 2, Count, (float)(painter.Time * Speed % 1) * MathF.Tau, Inner, Outer, 0.15f, BeginAt);
}

/// <summary>A golden disc for a number.</summary>
public sealed class CoinFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        painter.Outlined(area, area.Width / 2, 5, Tone.Of(Role.Gold).Light, Tone.Of(Role.Gold).Main);
        painter.InnerLight(area.Inset(9), (area.Width / 2) - 9, 4, 0.78f);
    }
}
