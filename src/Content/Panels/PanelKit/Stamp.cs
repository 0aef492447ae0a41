using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The ring of a rubber stamp.</summary>
public sealed class StampFace : Graphic
{
    protected override void Draw(Painter painter)
    {
        var (centre, radius) = (Rect.Area.Centre, Rect.Width / 2);
        var ink = Tone.Of(Role.Free).Edge.WithAlpha(0.9f);
        painter.Box(Rect.Area.Inset(12), radius - 12, Tone.Cream.WithAlpha(0.82f), Tone.Cream.WithAlpha(0.82f));
        painter.Arc(centre, radius, 9, 1, ink, ink);
        painter.Arc(centre, radius - 15, 4, 1, ink, ink);
    }
}

/// <summary>Comes down from above and shakes a little, as a stamp does; otherwise it lies there a little askew.</summary>
public sealed class Thump : PaintEffect
{
    private const float FallSeconds = 0.16f;
    private const float ShakeSeconds = 0.25f;
    private const float Askew = -0.2f;

    private double start = double.NegativeInfinity;

    /// <summary>Whether it comes down each time it is shown, or only when its <see cref="Starter"/> says so.</summary>
    public bool AlwaysFalls { get; init; }

    protected override void OnEnabled() => start = AlwaysFalls ? Clock.RealTime : start;

    protected override void Apply(Painter painter)
    {
        var passed = (float)(painter.Time - start);
        var fall = Math.Clamp(passed / FallSeconds, 0, 1);
        var shake = Math.Clamp((passed - FallSeconds) / ShakeSeconds, 0, 1);
        painter.Fade(fall);
        painter.Grow(1 + (1.6f * (1 - Curves.In(fall))), Rect, Askew + (0.12f * MathF.Sin(shake * MathF.Tau * 2) * (1 - shake)));
    }

    /// <summary>Beside the stamp, which is hidden until then.</summary>
    public sealed class Starter : PlayableBinder
    {
        protected override void Hear(PlayableAction action) => Object.Parent!.GetBelow<Thump>(includeInactive: true)!.start = Clock.RealTime;
    }
}
