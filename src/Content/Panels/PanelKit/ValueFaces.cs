using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The dark ground of a currency or another value that lies over the world.</summary>
public sealed class PillFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var radius = area.Height / 2;
        painter.DropShadow(area, radius, 5, 10, 0.3f);
        painter.Box(area, radius, ((Colour)0x3A221C).WithAlpha(0.91f), ((Colour)0x54362A).WithAlpha(0.91f));
        painter.InnerShadow(area, radius, 8, ((Colour)0x140804).WithAlpha(0.5f));
        painter.Rim(area.Move(0, -1), radius, 3, ((Colour)0xFFEBC8).WithAlpha(0.08f), ((Colour)0xFFEBC8).WithAlpha(0.43f));
    }
}

/// <summary>
/// How far something has come: a trough with a shining fill. It shows its fill amount, or the value of a slider on the
/// same object.
/// </summary>
public class BarFace : Picture
{
    /// <summary>Distance between two stripes as a share of the height, and how fast they run.</summary>
    private const float StripeWidth = 1.1f;
    private const float StripeSpeed = 0.7f;
    private const float FillSeconds = 0.25f;

    /// <summary>Less than this is nothing.</summary>
    private const float LeastShare = 0.005f;

    private float shown = -1;
    private double lastTime;

    public Role Role { get; set; }

    /// <summary>Whether stripes run through it: work goes on.</summary>
    public bool IsWorking { get; set; }

    protected virtual Rect Trough => Rect.Area;

    protected override void Draw(Painter painter)
    {
        var area = Trough;
        var radius = area.Height / 2;
        painter.Box(area, radius, 0x5B3B2E, 0x7A5440);
        painter.InnerShadow(area, radius, 6, ((Colour)0x190A05).WithAlpha(0.55f));
        painter.Rim(area.Move(0, -1), radius, 2.5f, Colour.Clear, Colour.White.WithAlpha(0.67f));

        var share = Follow(painter.Time);
        if (share < LeastShare)
        {
            return;
        }

        var fill = area.Inset(MathF.Max(4, area.Height * 0.13f));
        fill = fill with { Width = MathF.Max(fill.Height, fill.Width * share) };
        var tone = Tone.Of(Role);
        painter.Box(fill, fill.Height / 2, tone.Light, tone.Main);
        if (IsWorking)
        {
            Stripes(painter, fill, area.Height * StripeWidth, tone.Light.Lighter(0.28f).WithAlpha(0.75f));
        }

        var streak = new Rect(fill.X + (area.Height * 0.22f), fill.Top - (area.Height * 0.26f), fill.Width - (area.Height * 0.44f), area.Height * 0.16f);
        painter.Box(streak, streak.Height / 2, Colour.White.WithAlpha(0.47f), Colour.White.WithAlpha(0.47f));
    }

    /// <summary>The share that it shows: it runs after the true one.</summary>
    private float Follow(double time)
    {
        var slider = Get<Slider>();
        var share = Math.Clamp(slider?.Share ?? FillAmount, 0, 1);
        var step = (float)(time - lastTime) / FillSeconds;
        lastTime = time;
        var jumps = shown < 0 || slider is { ControlState: ControlState.Pressed };
        return shown = jumps ? share : shown + Math.Clamp(share - shown, -step, step);
    }

    private static void Stripes(Painter painter, in Rect fill, float width, Colour colour)
    {
        // They keep clear of the round ends, where they would stick out.
        var end = fill.Height * 0.25f;
        using var opening = painter.Within(fill.Inset(end, 0, end, 0));
        var shift = (float)(painter.Time * StripeSpeed % 1) * width;
        for (var x = fill.X - fill.Height - width + shift; x < fill.Right; x += width)
        {
            painter.Line(new Vector2(x, fill.Y - fill.Height), new Vector2(x + (3 * fill.Height), fill.Top + fill.Height), width / 2 / MathF.Sqrt(2), colour);
        }
    }
}

/// <summary>The little red thing that says: look here. Also a label of another role.</summary>
public sealed class BadgeFace : Graphic
{
    public Role Role { get; set; } = Role.Close;

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var (radius, tone) = (area.Height / 2, Tone.Of(Role));
        painter.DropShadow(area, radius, 4, 6, 0.35f);
        painter.Box(area, radius, Colour.White, Colour.White);
        painter.Box(area.Inset(4), radius - 4, tone.Light.Mix(tone.Main, 0.5f), tone.Main.Mix(tone.Edge, 0.15f));
    }
}

/// <summary>An outlined label for a level, a trade, a condition.</summary>
public sealed class TagFace : Graphic
{
    public Role Role { get; set; } = Role.Chosen;

    protected override void Draw(Painter painter)
    {
        var (area, tone) = (Rect.Area, Tone.Of(Role));
        painter.Outlined(area, area.Height * 0.36f, 4, tone.Light.Mix(tone.Main, 0.4f), tone.Main);
    }
}
