namespace Drossmere.Content.Levels;

/// <summary>The ground of a level as seen from above: the house, the wall around it, and where people and zombies come from.</summary>
/// <param name="Low">Back left corner of the wall, x and z.</param>
/// <param name="High">Front right corner of the wall.</param>
/// <param name="Gate">Middle of the gate in the front wall.</param>
public sealed record Plot(Vector2 Low, Vector2 High, Vector3 Gate)
{
    public const float GateWidth = 0.84f;

    /// <summary>From the house to the front wall.</summary>
    public const float FrontYard = 2.3f;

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

    /// <summary>Places around the yard, so far from its wall, evenly spread: where zombies come from, or stand when the distance is small.</summary>
    public IEnumerable<Vector3> Around(float distance, int count)
    {
        var (low, size) = (Low - new Vector2(distance), High - Low + new Vector2(2 * distance));
        for (var i = 0; i < count; i++)
        {
            // From the back left corner along the sides: right, to the front, left, to the back.
            var way = i * 2 * (size.X + size.Y) / count;
            var place = way < size.X ? new Vector2(way, 0)
                : way < size.X + size.Y ? new Vector2(size.X, way - size.X)
                : way < (2 * size.X) + size.Y ? new Vector2((2 * size.X) + size.Y - way, size.Y)
                : new Vector2(0, (2 * (size.X + size.Y)) - way);
            yield return new Vector3(low.X + place.X, 0, low.Y + place.Y);
        }
    }

    public bool Holds(float x, float z, float margin = 0) => x > Low.X - margin && x < High.X + margin && z > Low.Y - margin && z < High.Y + margin;
}
