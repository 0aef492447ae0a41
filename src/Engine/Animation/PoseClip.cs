namespace Drossmere.Engine.Animation;

/// <summary>A movement of a <see cref="Figure"/>: tells the pose at every phase from 0 to 1.</summary>
public sealed class PoseClip(string name, float length, bool loops, Action<float, Pose> pose) : Clip(name, length, loops)
{
    /// <summary>Whether it leaves the joints alone of which it does not speak: arms that throw while the legs walk on.</summary>
    public bool IsPartial { get; init; }

    public override bool IsOnlySeen => true;

    public override void Apply(SceneObject target, float phase, float weight = 1)
    {
        if (target.Get<Figure>() is { } figure)
        {
            Apply(figure.Pose, phase, weight);
        }
    }

    public void Apply(Pose target, float phase, float weight = 1)
    {
        target.Begin(weight);
        pose(phase, target);
        if (!IsPartial)
        {
            target.RestOthers();
        }
    }
}
