using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Darkens softly when it is switched on; for what lies behind a message.</summary>
public sealed class FadeIn : PaintEffect
{
    private const float Seconds = 0.16f;

    private double start;

    protected override void OnEnabled() => start = Clock.RealTime;

    protected override void Apply(Painter painter) => painter.Fade(Math.Clamp((float)(painter.Time - start) / Seconds, 0, 1));
}

/// <summary>Calls for attention: two beats every three seconds.</summary>
public sealed class Beat : PaintEffect
{
    private const float Pause = 3;
    private const float Seconds = 0.24f;
    private const float Size = 0.18f;

    protected override void Apply(Painter painter)
    {
        var moment = (float)(painter.Time % Pause);
        if (moment < 2 * Seconds)
        {
            painter.Grow(1 + (Size * Curves.Pulse(moment % Seconds / Seconds)), Rect);
        }
    }
}

/// <summary>Floats up and down a little, as things over the world do, and gives way under the finger.</summary>
public sealed class Bob : PaintEffect
{
    private const float Height = 6;
    private const float Seconds = 2.4f;
    private const float Pressed = 0.94f;

    protected override void Apply(Painter painter)
    {
        // Neighbours do not bob in step.
        var phase = (Rect.Object.Position.X + Rect.Object.Position.Y) / 300;
        painter.Move(new Vector2(0, Height / 2 * MathF.Sin(((float)(painter.Time % Seconds) / Seconds * MathF.Tau) + phase)));
        if (Get<Selectable>() is { ControlState: ControlState.Pressed })
        {
            painter.Grow(Pressed, Rect);
        }
    }
}

/// <summary>Jumps a little whenever a text says something else.</summary>
public sealed class PopsWhenNew : PaintEffect
{
    private const float Seconds = 0.2f;
    private const float Size = 0.16f;

    private string? known;
    private double start = double.NegativeInfinity;

    protected override void Apply(Painter painter)
    {
        if (Get<Text>()!.Content is var content && content != known)
        {
            (known, start) = (content, painter.Time);
        }

        if ((float)(painter.Time - start) / Seconds is var passed and < 1)
        {
            painter.Grow(1 + (Size * Curves.Pulse(passed)), Rect);
        }
    }
}

/// <summary>Comes in from above, stays for a while and leaves.</summary>
public sealed class PassBy : PaintEffect
{
    private const float Way = 60;
    private const float ComeSeconds = 0.22f;
    private const float LeaveSeconds = 0.16f;

    private double start;

    /// <summary>After so many seconds it is gone.</summary>
    public float Seconds { get; set; } = 2.6f;

    protected override void OnEnabled() => start = Clock.RealTime;

    protected override void Apply(Painter painter)
    {
        var passed = (float)(painter.Time - start);
        var coming = Curves.Out(Math.Clamp(passed / ComeSeconds, 0, 1));
        var leaving = Math.Clamp(1 - ((Seconds - passed) / LeaveSeconds), 0, 1);
        if (coming < 1 || leaving > 0)
        {
            painter.Move(new Vector2(0, Way * (1 - coming + Curves.In(leaving))));
            painter.Fade(coming * (1 - leaving));
        }
    }
}

/// <summary>Brings a new button from the middle of the window to its place, large at first. Before that no place is kept for it.</summary>
public sealed class Arrival : PaintEffect
{
    private const float FirstSize = 1.8f;

    protected override void OnUpdate()
    {
        var (item, isAway) = (Get<LayoutItem>()!, Get<SystemUnlockTutorialBinder>()!.Arrived == 0);
        if (item.IsIgnored != isAway)
        {
            item.IsIgnored = isAway;
            Object.Parent!.Get<LayoutGroup>()?.MarkForRebuild();
        }
    }

    protected override void Apply(Painter painter)
    {
        var arrived = Get<SystemUnlockTutorialBinder>()!.Arrived;
        if (arrived == 1)
        {
            return;
        }

        var left = 1 - Curves.InOut(arrived);
        painter.Move(left * Rect.FromScreen(App.Current.Input.ScreenSize / 2));
        painter.Grow(float.Lerp(1, FirstSize, Curves.Pulse(arrived)), Rect);
        painter.Fade(Math.Min(arrived * 6, 1));
    }
}

/// <summary>Strokes to one side and back, once.</summary>
public sealed class Stroke : PaintEffect
{
    /// <summary>So far it goes to each side.</summary>
    public const float Way = 190;

    private const float Seconds = 3;
    private const float FadeSeconds = 0.3f;

    private double start;

    protected override void OnEnabled() => start = Clock.RealTime;

    protected override void Apply(Painter painter)
    {
        var moment = (float)(painter.Time - start);
        painter.Move(new Vector2(Way * MathF.Sin(moment / Seconds * MathF.Tau), 0));
        painter.Fade(Math.Clamp(Math.Min(moment, Seconds - moment) / FadeSeconds, 0, 1));
    }
}

/// <summary>Takes the colours from something that cannot be used yet.</summary>
public sealed class Greyed : PaintEffect
{
    protected override void Apply(Painter painter) => painter.Grey(ButtonFace.Faded);
}
