namespace Drossmere.Engine.Animation;

/// <summary>One thing that an animator can do at a time, and the ways that lead on from it.</summary>
/// <param name="Clip">None: the layer leaves the object as the layers below have it.</param>
public sealed record AnimationState(string Name, Clip? Clip = null)
{
    private readonly List<Transition> transitions = [];

    /// <summary>What the game asks for when it needs to know the kind of the state and not its name.</summary>
    public string Tag { get; init; } = "";

    /// <summary>How fast the clip runs, perhaps by the animator's parameters; backwards below 0.</summary>
    public Func<Animator, float>? Speed { get; init; }

    internal List<Transition> Transitions => transitions;

    /// <summary>Goes on to another state as soon as the parameters say so.</summary>
    public AnimationState When(Func<Animator, bool> condition, string next, float blend = 0.15f) =>
        With(new Transition(next, blend) { Condition = condition });

    /// <summary>Goes on when the trigger is set, and uses it up.</summary>
    /// <param name="when">What must be true besides; otherwise the trigger is kept.</param>
    public AnimationState On(string trigger, string next, float blend = 0.15f, Func<Animator, bool>? when = null) =>
        With(new Transition(next, blend) { Trigger = trigger, Condition = when });

    /// <summary>Goes on when the clip has ended, or has run several times.</summary>
    public AnimationState Then(string next, float blend = 0.15f, int rounds = 1) => With(new Transition(next, blend) { Rounds = rounds });

    private AnimationState With(Transition transition)
    {
        transitions.Add(transition);
        return this;
    }
}

/// <summary>A way from one state to another that takes <paramref name="Blend"/> seconds.</summary>
internal sealed record Transition(string Next, float Blend)
{
    public Func<Animator, bool>? Condition { get; init; }

    public string? Trigger { get; init; }

    /// <summary>How often the clip must have run.</summary>
    public int Rounds { get; init; }
}
