using System.Numerics;

namespace Drossmere.Engine.Animation;

/// <summary>How a figure holds its joints. Clips write into it, each with the weight that it has at the moment.</summary>
public sealed class Pose
{
    private readonly Skeleton skeleton;
    private uint touched;
    private float weight = 1;

    public Pose(Skeleton skeleton)
    {
        this.skeleton = skeleton;
        Turns = new Vector3[skeleton.Count];
        Shifts = new Vector3[skeleton.Count];
        Sizes = new float[skeleton.Count];
        for (var i = 0; i < Sizes.Length; i++)
        {
            Sizes[i] = RestSize(i);
        }
    }

    /// <summary>Which of its faces the figure shows.</summary>
    public int Mood { get; private set; }

    internal Vector3[] Turns { get; }

    internal Vector3[] Shifts { get; }

    internal float[] Sizes { get; }

    /// <summary>Turns a joint about Z, then X, then Y, in degrees.</summary>
    public void Turn(int joint, float x = 0, float y = 0, float z = 0) => Turns[joint] = Blend(joint, Turns[joint], new Vector3(x, y, z));

    /// <summary>Moves a joint away from where it is at rest.</summary>
    public void Shift(int joint, float x = 0, float y = 0, float z = 0) => Shifts[joint] = Blend(joint, Shifts[joint], new Vector3(x, y, z));

    /// <summary>Makes everything on a joint larger or smaller.</summary>
    public void Size(int joint, float size)
    {
        touched |= 1u << joint;
        Sizes[joint] = float.Lerp(Sizes[joint], size, weight);
    }

    public void Face(int mood) => Mood = weight >= 0.5f ? mood : Mood;

    internal void Begin(float newWeight)
    {
        weight = newWeight;
        touched = 0;
    }

    /// <summary>Lets the joints that the clip has not spoken of go back to rest.</summary>
    internal void RestOthers()
    {
        for (var i = 0; i < Turns.Length; i++)
        {
            if ((touched >> i & 1) == 0)
            {
                Turn(i);
                Shift(i);
                Size(i, RestSize(i));
            }
        }
    }

    private float RestSize(int joint) => skeleton[joint].IsHidden ? 0 : 1;

    private Vector3 Blend(int joint, Vector3 from, Vector3 to)
    {
        touched |= 1u << joint;
        return weight >= 1 ? to : Vector3.Lerp(from, to, weight);
    }
}
