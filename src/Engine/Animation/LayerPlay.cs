/*
 * Keeps track of the state that one layer of an animator is in and puts its clips on the object.
 * Advance first looks for an open transition, then moves time on and tells the marks it passed.
 * Apply only reads what Enter and Advance have left, so it moves no time. During a blend the
 * former state runs on with a phase of its own.
 */
namespace Drossmere.Engine.Animation;

/// <summary>Where an animator is in one of its layers.</summary>
internal sealed class LayerPlay(AnimationLayer layer)
{
    private AnimationState? before;
    private float phaseBefore;
    private float blend;
    private float blended;
    private int seenChanges = -1;
    private int seenRounds;

    public AnimationState State { get; private set; } = layer.States[0];

    /// <summary>From 0 to 1, and on when the clip begins anew.</summary>
    public float Phase { get; private set; }

    public bool IsInTransition => before is not null;

    public void Enter(AnimationState state, float phase, float blendSeconds)
    {
        (before, phaseBefore) = blendSeconds > 0 ? (State, Phase) : (null, 0);
        (State, Phase) = (state, phase);
        (blend, blended) = (blendSeconds, 0);
        // Changes counts up from 0, so -1 differs from it and makes the next Advance look at the
        // new state's transitions.
        seenChanges = -1;
    }

    public void Advance(Animator animator, float seconds)
    {
        // Nothing can lead on unless a parameter has changed or the clip has run once more.
        if ((seenChanges != animator.Changes || (int)Phase != seenRounds) && Next(animator) is { } next && layer.Find(next.Next) is { } state)
        {
            Enter(state, 0, next.Blend);
        }
        else
        {
            (seenChanges, seenRounds) = (animator.Changes, (int)Phase);
        }

        // A blend also runs out at negative speed. Without one, 0 >= 0 ends it at once.
        blended += MathF.Abs(seconds);
        if (blended >= blend)
        {
            before = null;
        }
        else if (before is not null)
        {
            phaseBefore = Moved(before, phaseBefore, animator, seconds);
        }

        var start = Phase;
        Phase = Moved(State, Phase, animator, seconds);
        TellMarks(animator, start);
    }

    public void Apply(Animator animator, bool onlySeen)
    {
        var (old, clip) = (Wanted(before, onlySeen), Wanted(State, onlySeen));
        if ((old ?? clip) is null || (layer.Weight?.Invoke(animator) ?? 1) is not (> 0 and var weight))
        {
            return;
        }

        if (old is not null)
        {
            // The old clip keeps full weight while a new one is laid over it: 0.1 s into a 0.4 s
            // blend the new clip's 0.25 leaves 0.75 of the old. Only a new state without a clip
            // makes the old one fade by itself.
            old.Apply(animator.Object, Within(old, phaseBefore), weight * (State.Clip is null ? 1 - (blended / blend) : 1));
        }

        if (clip is not null)
        {
            clip.Apply(animator.Object, Within(clip, Phase), weight * (before is null ? 1 : blended / blend));
        }
    }

    private static Clip? Wanted(AnimationState? state, bool onlySeen) => state?.Clip is { } clip && clip.IsOnlySeen == onlySeen ? clip : null;

    private static float Within(Clip clip, float phase) => clip.Loops ? phase - MathF.Floor(phase) : Math.Clamp(phase, 0, 1);

    /// <summary>
    /// Without a clip the phase counts seconds, and so do a transition's Rounds. With one, 0.5 s of
    /// a 2 s clip add 0.25 at speed 1.
    /// </summary>
    private static float Moved(AnimationState state, float phase, Animator animator, float seconds) => state.Clip is not { } clip
        ? phase + seconds
        : phase + (seconds * (state.Speed?.Invoke(animator) ?? 1) / clip.Length);

    private void TellMarks(Animator animator, float start)
    {
        if (State.Clip is not { Marks.Count: > 0 } clip)
        {
            return;
        }

        foreach (var (at, name) in clip.Marks)
        {
            // The first moment at or after the start at which the clip, or its next round, passes the mark.
            var next = clip.Loops ? at + MathF.Ceiling(start - at) : at;
            // The start counts and the end does not, so a mark on the border of two steps is told
            // once. In a looping clip, a mark at 0.2 and a step from 1.9 to 2.3 give 0.2 + 2 =
            // 2.2.
            if (next >= start && next < Phase)
            {
                animator.Tell(name);
            }
        }
    }

    private Transition? Next(Animator animator)
    {
        foreach (var transition in layer.Anywhere.Transitions)
        {
            // Without a trigger, a transition to the current state would enter it anew at every
            // look.
            if ((transition.Trigger is not null || transition.Next != State.Name) && IsOpen(transition, animator))
            {
                return transition;
            }
        }

        foreach (var transition in State.Transitions)
        {
            if (IsOpen(transition, animator))
            {
                return transition;
            }
        }

        return null;
    }

    /// <summary>
    /// The trigger comes last because Use removes it: a transition held back by its condition or
    /// rounds must leave it set.
    /// </summary>
    private bool IsOpen(Transition transition, Animator animator) =>
        (transition.Condition?.Invoke(animator) ?? true)
        && (transition.Rounds == 0 || Phase >= transition.Rounds)
        && (transition.Trigger is null || animator.Use(transition.Trigger));
}
