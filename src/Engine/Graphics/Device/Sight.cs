using System.Numerics;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>How wide and how high a camera, or the sun, sees.</summary>
internal readonly struct Sight(Matrix4x4 view, Bend bend = default)
{
    public Sight(Camera camera)
        : this(camera.View * camera.Projection, camera.Bend)
    {
    }

    /// <summary>What a camera sees between two heights of its picture, 0 to 1 from the bottom.</summary>
    public Sight(Camera camera, float bottom, float top)
        : this(camera.View * camera.Projection * Between(bottom, top), camera.Bend)
    {
    }

    /// <summary>Whether a box of a model's copy may reach between its edges.</summary>
    public bool Shows(in ModelCopy copy, Vector3 low, Vector3 high)
    {
        var (isLeft, isRight, isBelow, isAbove) = (true, true, true, true);
        for (var i = 0; i < 8; i++)
        {
            var corner = new Vector3((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z);
            var seen = Vector4.Transform(bend.Apply(copy.ToWorld(corner)), view);
            isLeft &= seen.X < -seen.W;
            isRight &= seen.X > seen.W;
            isBelow &= seen.Y < -seen.W;
            isAbove &= seen.Y > seen.W;
        }

        return !(isLeft || isRight || isBelow || isAbove);
    }

    /// <summary>Stretches a strip over the whole height.</summary>
    private static Matrix4x4 Between(float bottom, float top) =>
        Matrix4x4.Identity with { M22 = 1 / (top - bottom), M42 = (1 - top - bottom) / (top - bottom) };
}
