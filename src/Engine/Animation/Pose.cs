using System.Numerics;

namespace Drossmere.Engine.Animation;

/// <summary>How a figure holds its joints. Clips write into it, each with the weight that it has at the moment.</summary>
public sealed class Pose
{
    private readonly Skeleton skeleton;

    /// <summary>The joints that the clip has spoken of: how they are turned, where they are and how large.</summary>
    private uint turned;
    private uint shifted;
    private uint sized;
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
    public void Turn(int joint, float x = 0, float y = 0, float z = 0)
    {
        turned |= 1u << joint;
        Turns[joint] = Blend(Turns[joint], new Vector3(x, y, z));
    }

    /// <summary>Moves a joint away from where it is at rest.</summary>
    public void Shift(int joint, float x = 0, float y = 0, float z = 0)
    {
        shifted |= 1u << joint;
        Shifts[joint] = Blend(Shifts[joint], new Vector3(x, y, z));
    }

    /// <summary>Makes everything on a joint larger or smaller.</summary>
    public void Size(int joint, float size)
    {
        sized |= 1u << joint;
        Sizes[joint] = float.Lerp(Sizes[joint], size, weight);
    }

    public void Face(int mood) => Mood = weight >= 0.5f ? mood : Mood;

    internal void Begin(float newWeight)
    {
        weight = newWeight;
        turned = shifted = sized = 0;
    }

    /// <summary>Lets go back to rest what the clip has not spoken of.</summary>
    internal void RestOthers()
    {
        for (var i = 0; i < Turns.Length; i++)
        {
            var joint = 1u << i;
            if ((turned & joint) == 0)
            {
                Turn(i);
            }

            if ((shifted & joint) == 0)
            {
                Shift(i);
            }

            if ((sized & joint) == 0)
            {
                Size(i, RestSize(i));
            }
        }
    }

    private float RestSize(int joint) => skeleton[joint].IsHidden ? 0 : 1;

    private Vector3 Blend(Vector3 from, Vector3 to) => weight >= 1 ? to : Vector3.Lerp(from, to, weight);
}
