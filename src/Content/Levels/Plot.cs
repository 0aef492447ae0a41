using System.Numerics;

namespace Drossmere.Content.Levels;

/// <summary>The ground of a level as seen from above: the house, the wall around it, and where people and zombies come from.</summary>
/// <param name="Low">Back left corner of the wall, x and z.</param>
/// <param name="High">Front right corner of the wall.</param>
/// <param name="Gate">Middle of the gate in the front wall.</param>
public sealed record Plot(Vector2 Low, Vector2 High, Vector3 Gate)
{
    public const float GateWidth = 0.84f;

    /// <summary>How far behind the house the world ends.</summary>
    public const float Horizon = -42;

    /// <summary>The wall as pieces between two corners, the gate left out.</summary>
    public IEnumerable<(Vector3 From, Vector3 To)> Walls
    {
        get
        {
            var (backLeft, backRight) = (new Vector3(Low.X, 0, Low.Y), new Vector3(High.X, 0, Low.Y));
            var (frontLeft, frontRight) = (new Vector3(Low.X, 0, High.Y), new Vector3(High.X, 0, High.Y));
            var half = new Vector3(GateWidth / 2, 0, 0);
            yield return (frontLeft, Gate - half);
            yield return (Gate + half, frontRight);
            yield return (backLeft, frontLeft);
            yield return (frontRight, backRight);
            yield return (backRight, backLeft);
        }
    }

    public bool Holds(float x, float z, float margin = 0) => x > Low.X - margin && x < High.X + margin && z > Low.Y - margin && z < High.Y + margin;
}
