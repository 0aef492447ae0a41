namespace Drossmere.Engine.Animation;

/// <summary>Everything that one kind of animator can do. Shared by all animators of the kind.</summary>
public sealed class AnimatorController(params AnimationLayer[] layers)
{
    public IReadOnlyList<AnimationLayer> Layers { get; } = layers;
}
