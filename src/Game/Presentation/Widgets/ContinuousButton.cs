using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>Acts as soon as it is pressed, and again and again, faster and faster, while it is held.</summary>
public sealed class ContinuousButton : Button
{
    private float held = -1;
    private float untilNext;

    /// <summary>Seconds until a finger that stays counts as holding.</summary>
    public float holdMaxTime { get; init; } = 0.5f;

    /// <summary>Seconds between two clicks, at first and in the end.</summary>
    public (float First, float Final) continuousRange { get; init; } = (0.3f, 0.05f);

    /// <summary>Seconds in which it gets from one to the other.</summary>
    public float speedLerpTime { get; init; } = 2;

    /// <summary>Asked while it is held; no ends that until the next press.</summary>
    public Func<bool> MayRepeat { get; init; } = static () => true;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);

        // What the click opens may end the press at once. The time of this frame had passed before the finger came.
        (held, untilNext) = (0, holdMaxTime + Clock.FrameTime);
        Click();
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        held = -1;
    }

    /// <summary>Has acted already when the finger came down.</summary>
    public override void OnPointerClick(PointerEvent pointer)
    {
    }

    /// <summary>Nobody tells a hidden button that the finger has gone.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        held = -1;
    }

    protected override void OnUpdate()
    {
        if (held < 0 || !CanInteract)
        {
            return;
        }

        if (!MayRepeat())
        {
            held = -1;
            return;
        }

        held += Clock.FrameTime;
        untilNext -= Clock.FrameTime;
        if (untilNext <= 0)
        {
            untilNext = float.Lerp(continuousRange.First, continuousRange.Final, Math.Clamp((held - holdMaxTime) / speedLerpTime, 0, 1));
            Click();
        }
    }
}
