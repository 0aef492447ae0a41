namespace Drossmere.Content.Landscape;

/// <summary>
/// Where the road runs and where its houses stand: on the land, whose road comes from the front and leads away, and on
/// the map, which is that land seen from above in the units of the interface.
/// </summary>
public static class MapPlan
{
    /// <summary>Size of the map in units of the interface, and of the pieces in which it is drawn.</summary>
    public const float Width = 1080;
    public const float PieceHeight = 725;
    public const int Pieces = 5;
    public const float Height = PieceHeight * Pieces;

    /// <summary>What a map of the usual width shows of the land from side to side.</summary>
    public const float LandWidth = 19;

    /// <summary>How far the land goes on to both sides of the road, for wide windows.</summary>
    public const float LandReach = 41;

    /// <summary>Degrees that one looks down on the land.</summary>
    public const float Pitch = 50;

    /// <summary>Units of the map for one of the land.</summary>
    public const float Scale = Width / LandWidth;

    /// <summary>Way on the land from one house to the next.</summary>
    private const float Step = 10.6f;

    /// <summary>How far the first house stands above the map's lower edge.</summary>
    private const float FirstHouse = 700;

    private const int StepsOfRoad = 60;

    private static readonly (float Sin, float Cos) Down = MathF.SinCos(float.DegreesToRadians(Pitch));

    /// <summary>The middle of each house's ground, in the order of the road.</summary>
    public static readonly Vector3[] Places =
    [
        new(-4.3f, 0, 0),
        new(4.1f, 0, -Step),
        new(-4.1f, 0, -2 * Step),
        new(4.2f, 0, -3 * Step),
        new(-4.2f, 0, -4 * Step),
        new(1.2f, 0, -5 * Step),
    ];

    /// <summary>The middle line of the road, from the front to the last house.</summary>
    public static readonly Vector3[] Road = [.. MakeRoad()];

    public static readonly Vector3 TowardsViewer = new(0, Down.Sin, Down.Cos);

    /// <summary>Height above the map's lower edge at which a point of the land appears, and its place from the left.</summary>
    public static Vector2 OnMap(Vector3 point) => new((Width / 2) + (point.X * Scale), FirstHouse + (((point.Y * Down.Cos) - (point.Z * Down.Sin)) * Scale));

    /// <summary>The point of the ground that appears at a height above the map's lower edge, in the middle.</summary>
    public static Vector3 OnLand(float height) => new(0, 0, (FirstHouse - height) / Scale / Down.Sin);

    /// <summary>Draws what ends with the land out so far that no window is too wide for it.</summary>
    public static float Onwards(float x) => MathF.Abs(x) > LandReach - 0.1f ? x * 4 : x;

    /// <summary>The road's direction at one of its points.</summary>
    public static Vector3 Way(int point) => Vector3.Normalize(Road[Math.Min(point + 1, Road.Length - 1)] - Road[Math.Max(point - 1, 0)]);

    /// <summary>How far a place is from the road's middle line.</summary>
    public static float FromRoad(float x, float z)
    {
        var nearest = float.MaxValue;
        foreach (var point in Road)
        {
            if (MathF.Abs(point.Z - z) < 3)
            {
                nearest = MathF.Min(nearest, Vector2.DistanceSquared(new(point.X, point.Z), new(x, z)));
            }
        }

        return MathF.Sqrt(nearest);
    }

    /// <summary>A smooth line through the yards of all houses.</summary>
    private static IEnumerable<Vector3> MakeRoad()
    {
        Vector3[] corners = [new(22, 0, 24), new(13, 0, 17), new(5, 0, 9), .. Places.Select(static place => place + new Vector3(place.X * -0.12f, 0, 2.3f)), new(1.2f, 0, -5.2f * Step)];
        for (var i = 1; i + 2 < corners.Length; i++)
        {
            for (var step = 0; step < StepsOfRoad; step++)
            {
                yield return Between(corners[i - 1], corners[i], corners[i + 1], corners[i + 2], (float)step / StepsOfRoad);
            }
        }
    }

    private static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float way) => 0.5f * (
        (2 * from)
        + ((to - before) * way)
        + (((2 * before) - (5 * from) + (4 * to) - after) * way * way)
        + (((3 * from) - before - (3 * to) + after) * way * way * way));
}
