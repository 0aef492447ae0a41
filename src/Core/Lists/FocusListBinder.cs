using System.Numerics;

namespace Drossmere.Core;

/// <summary>A long list that glides to the item that its model puts into focus.</summary>
public abstract class FocusListBinder : VirtualListBinder
{
    private int focusIndex;
    private float start;
    private float target;
    private float time;
    private bool isGliding;
    private bool isAiming;

    /// <summary>The model's property that holds the number of the item in focus.</summary>
    public string FocusPath { get; init; } = "";

    /// <summary>Seconds that the list takes to get there.</summary>
    public float TransitionTime { get; init; } = 0.3f;

    public virtual int FocusIndex
    {
        get => focusIndex;
        set
        {
            focusIndex = value;
            isGliding = isAiming = true;
        }
    }

    /// <summary>How far an item lies from the list's start.</summary>
    protected abstract float DistanceOf(int index);

    /// <summary>Where the list is scrolled to for an item: it comes first in view, as far as the list's end allows.</summary>
    protected virtual float OffsetFor(int index) => Math.Clamp(DistanceOf(index), 0, MathF.Max(0, HiddenLength));

    protected override IEnumerable<IBinding> MoreBindings() => FocusPath.Length == 0 ? [] : [new Binding(FocusPath, this, nameof(FocusIndex))];

    protected override void OnStep()
    {
        if (!isGliding)
        {
            return;
        }

        if (isAiming)
        {
            isAiming = false;
            (start, target, time) = (ScrollOffset, OffsetFor(focusIndex), 0);
        }

        time += Clock.FrameTime;
        MarkStale();
        if (time > TransitionTime)
        {
            isGliding = false;
            ScrollOffset = target;
            Arrive();
        }
        else if (TransitionTime > 0)
        {
            ScrollOffset = float.Lerp(start, target, time / TransitionTime);
        }
    }

    /// <summary>The list has reached its focus and rests.</summary>
    protected virtual void Arrive()
    {
        start = target;
        Scroll!.Velocity = Vector2.Zero;
    }

    /// <summary>Goes the last way once more.</summary>
    protected void Replay() => (isGliding, time) = (true, 0);

    /// <summary>Starts the last way at another place.</summary>
    protected void Restart(float offset) => start = offset;
}
