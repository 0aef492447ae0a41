using System.Numerics;

namespace Drossmere.Engine.Animation;

/// <summary>A point about which a part of a figure turns.</summary>
/// <param name="Parent">The joint it hangs on, which comes before it, or -1 for the ground under the figure.</param>
/// <param name="Place">Where it is at rest, seen from its parent.</param>
public readonly record struct Joint(int Parent, Vector3 Place)
{
    /// <summary>Its parts are there only while a clip gives them a size: the letters over a sleeper's head.</summary>
    public bool IsHidden { get; init; }
}

/// <summary>The joints of a kind of figures.</summary>
/// <param name="size">How much larger the figure stands than its parts were made.</param>
public sealed class Skeleton(float size, params Joint[] joints)
{
    public float Size { get; } = size;

    public int Count => joints.Length;

    public Joint this[int joint] => joints[joint];

    /// <summary>Finds the place of every joint in the scene.</summary>
    public void Solve(Pose pose, in Matrix4x4 ground, Span<Matrix4x4> places)
    {
        var root = Matrix4x4.CreateScale(Size) * ground;
        for (var i = 0; i < joints.Length; i++)
        {
            if (pose.Sizes[i] == 0)
            {
                continue;
            }

            var own = Matrix4x4.CreateFromQuaternion(Turning.FromDegrees(pose.Turns[i]));
            if (pose.Sizes[i] != 1)
            {
                own = Matrix4x4.CreateScale(pose.Sizes[i]) * own;
            }

            own.Translation = joints[i].Place + pose.Shifts[i];
            places[i] = own * (joints[i].Parent < 0 ? root : places[joints[i].Parent]);
        }
    }
}
