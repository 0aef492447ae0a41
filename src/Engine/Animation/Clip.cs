namespace Drossmere.Engine.Animation;

/// <summary>A movement as a function of time. It keeps nothing of its own, so that any number of objects can share it.</summary>
public abstract class Clip(string name, float length, bool loops)
{
    public string Name { get; } = name;

    /// <summary>Seconds from its start to its end.</summary>
    public float Length { get; } = length;

    public bool Loops { get; } = loops;

    /// <summary>Moments that the game wants to hear of, from 0 to 1, in the order of time.</summary>
    public IReadOnlyList<(float At, string Name)> Marks { get; init; } = [];

    /// <summary>Whether it only changes how a figure is drawn; then it is worked out when somebody draws.</summary>
    public virtual bool IsOnlySeen => false;

    /// <summary>Puts the object where the clip has it, or only part of the way from where it is now.</summary>
    /// <param name="phase">From 0 at the clip's start to 1 at its end.</param>
    /// <param name="weight">From 0, no effect, to 1.</param>
    public abstract void Apply(SceneObject target, float phase, float weight = 1);

    /// <summary>The same by seconds, after its end from the start again or resting there.</summary>
    public void Sample(SceneObject target, double seconds) => Apply(target, PhaseAt(seconds));

    public float PhaseAt(double seconds)
    {
        var phase = seconds / Length;
        return (float)(Loops ? phase - Math.Floor(phase) : Math.Clamp(phase, 0, 1));
    }

    public override string ToString() => Name;
}
