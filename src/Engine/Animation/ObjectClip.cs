using System.Numerics;

namespace Drossmere.Engine.Animation;

/// <summary>Moves, turns, scales and fades an object or its children: doors, panels, lids, badges.</summary>
/// <remarks>
/// Places, angles and sizes are the object's own, relative to its parent:
/// <c>new ObjectClip("Open", 0.4f).Turn(t => new(0, 90 * Curves.Out(t), 0), "Hinge")</c>.
/// </remarks>
public sealed class ObjectClip(string name, float length, bool loops = false) : Clip(name, length, loops)
{
    private readonly List<(string Child, Action<SceneObject, float, float> Apply)> tracks = [];

    /// <summary>Puts it at a place. An object without a child of that name is left alone, here and below.</summary>
    public ObjectClip Place(Func<float, Vector3> place, string child = "") => With(child, (target, phase, weight) =>
        target.LocalPosition = Vector3.Lerp(target.LocalPosition, place(phase), weight));

    /// <summary>Turns it to angles in degrees.</summary>
    public ObjectClip Turn(Func<float, Vector3> degrees, string child = "") => With(child, (target, phase, weight) =>
        target.LocalRotation = Quaternion.Slerp(target.LocalRotation, Turning.FromDegrees(degrees(phase)), weight));

    public ObjectClip Scale(Func<float, float> scale, string child = "") => Stretch(phase => new Vector3(scale(phase)), child);

    public ObjectClip Stretch(Func<float, Vector3> scale, string child = "") => With(child, (target, phase, weight) =>
        target.LocalScale = Vector3.Lerp(target.LocalScale, scale(phase), weight));

    /// <summary>Shows it during a part of the clip and hides it otherwise.</summary>
    public ObjectClip Show(Func<float, bool> isShown, string child) => With(child, (target, phase, _) => target.Active = isShown(phase));

    public override void Apply(SceneObject target, float phase, float weight = 1)
    {
        foreach (var (child, apply) in tracks)
        {
            if ((child.Length == 0 ? target : target.Find(child)) is { } moved)
            {
                apply(moved, phase, weight);
            }
        }
    }

    private ObjectClip With(string child, Action<SceneObject, float, float> apply)
    {
        tracks.Add((child, apply));
        return this;
    }
}
