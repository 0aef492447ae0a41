namespace Drossmere.Engine.Animation;

/// <summary>States of which one is on at a time, beginning with the first. Later layers lie over earlier ones.</summary>
public sealed class AnimationLayer(params AnimationState[] states)
{
    public IReadOnlyList<AnimationState> States { get; } = states;

    /// <summary>The ways that can be taken from every state; its name and clip mean nothing.</summary>
    public AnimationState Anywhere { get; init; } = new("Anywhere");

    /// <summary>How much of it is seen, perhaps by the animator's parameters.</summary>
    public Func<Animator, float>? Weight { get; init; }

    internal AnimationState? Find(string name) => States.FirstOrDefault(state => state.Name == name);
}
