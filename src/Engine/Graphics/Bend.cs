using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>
/// Lets the world bend away with the distance, sideways and up, as a small planet does. Only the picture bends: light, shadows and
/// whatever happens in the world know nothing of it.
/// </summary>
/// <param name="Size">How much, for the square of the distance.</param>
/// <param name="Start">How far back in the scene each of them begins.</param>
public readonly record struct Bend(Vector2 Size, Vector2 Start)
{
    /// <summary>Where a point is seen.</summary>
    public Vector3 Apply(Vector3 point)
    {
        var far = Vector2.Max(Vector2.Zero, new Vector2(-point.Z) - Start);
        return point + new Vector3(far * far * Size, 0);
    }
}
