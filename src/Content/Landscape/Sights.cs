/*
 * Builds the scenery beside each house and answers where the land is taken by it. The shapes are
 * laid out relative to their house, while IsOpen and IsRiver take places on the land, so the code
 * adds or subtracts MapPlan.Places to get from one to the other. River and lake use the same
 * constants for shape and test. The fields, town houses and mountains are repeated by hand in
 * Taken: move one of them and its circle there must follow, or trees grow through it.
 */
using Drossmere.Content.Levels;

namespace Drossmere.Content.Landscape;

/// <summary>What lies around the houses of the road: fields, rails, a town, a river, mountains and the lake. Everything is seen from the middle of its house's yard.</summary>
internal static class Sights
{
    /// <summary>
    /// Half the width of the water, measured along z and not across the bends. The river's shape,
    /// the bridge test and the ban on trees all read it.
    /// </summary>
    private const float HalfRiver = 3.5f;
    private const float HalfLake = 5.8f;
    private const float LakeReach = 31;

    private static readonly Colour Snow = 0xEFF5FA;
    private static readonly Colour Rock = 0xA3A6B4;
    private static readonly Colour Water = 0x66C6E4;
    private static readonly Colour Shore = 0xF0DDA2;
    /// <summary>
    /// Counted from the last house: (1.2, -53) plus this gives (0, -62.8), so the lake lies centred
    /// on x = 0 of the land.
    /// </summary>
    private static readonly Vector3 Lake = new(-1.2f, 0, -9.8f);

    /// <summary>In the order of the road.</summary>
    public static readonly Func<Shape>[] All = [Fields, Rails, Streets, River, Mountains, LakeShore];

    /// <summary>Where no tree may grow, as places beside a house and how much room they need.</summary>
    private static readonly (int House, float X, float Z, float Radius)[] Taken =
    [
        (0, 8.3f, -0.4f, 2.5f), (0, 9.6f, 2.4f, 2.7f), (0, 11.6f, -1.4f, 2),
        (2, 7.2f, 0.2f, 1.7f), (2, 9.6f, -0.8f, 1.7f), (2, 12, 0.6f, 1.7f), (2, -4, 1.8f, 1.4f), (2, 9.4f, 1.9f, 2),
        (4, 8.4f, -1.8f, 2.6f), (4, 11.6f, 0.2f, 2.2f), (4, -4.4f, -2.4f, 1.6f),
    ];

    /// <summary>
    /// Takes a place on the land. The margins leave room for a tree's branches beyond the bare
    /// shape: the river keeps 3.5 + 0.7 = 4.2 free to each side of its middle line.
    /// </summary>
    public static bool IsOpen(float x, float z) =>
        MathF.Abs(z - RiverAt(x)) > HalfRiver + 0.7f
        && MathF.Abs(z - TrackAt) > 0.9f
        && !IsLake(x, z, 0.7f)
        && !Taken.Any(place => Vector2.Distance(new(x, z), new(MapPlan.Places[place.House].X + place.X, MapPlan.Places[place.House].Z + place.Z)) < place.Radius);

    /// <summary>Whether the road needs a bridge there.</summary>
    public static bool IsRiver(float x, float z) => MathF.Abs(z - RiverAt(x)) < HalfRiver + 0.1f;

    /// <summary>
    /// On the land, -10.6 - 3 = -13.6. The same -3 stands in Rails as a distance from the house;
    /// change both together.
    /// </summary>
    private static float TrackAt => MapPlan.Places[1].Z - 3;

    /// <summary>
    /// Takes x on the land and swings by 0.7 around z = -31.6. Callers that work beside the house
    /// must add the house's x first and subtract its z afterwards.
    /// </summary>
    private static float RiverAt(float x) => MapPlan.Places[3].Z + 0.2f + (0.7f * MathF.Sin((x * 0.34f) + 0.4f));

    /// <summary>
    /// Scales the ellipse to a unit circle, so that a squared length below 1 means inside. The
    /// margin is added to both half axes.
    /// </summary>
    private static bool IsLake(float x, float z, float margin)
    {
        var middle = MapPlan.Places[5] + Lake;
        var place = new Vector2((x - middle.X) / (LakeReach + margin), (z - middle.Z) / (HalfLake + margin));
        return place.LengthSquared() < 1;
    }

    private static Shape Fields()
    {
        return
        [
            Field(3.6f, 2.8f, 0xEFD06A, 0xDDB64C).Turn(8).At(8.2f, 0, -0.5f),
            Field(4, 2.6f, 0xA9C95A, 0x7DA843).Turn(-6).At(9.6f, 0, 2.6f),
            Field(2.6f, 2, 0xE3B57A, 0xC99257).Turn(14).At(11.7f, 0, -1.5f),
            Countryside.Haystack(0.9f, 2).At(6.6f, 0, 1.3f), Countryside.Haystack(0.75f, 5).At(7.3f, 0, 1.6f),
            Group(Countryside.Windmill(2.6f), Each(4, i => Countryside.Sail(1.25f).Lean((i * 90) + 30)).At(0, 1.95f, 0.5f)).At(11.7f, 0, -3.7f),
        ];

        // Only whole furrows fit: a depth of 2.8 gives (int)8.2 = 8 rows, from z = -1.23 to 1.15,
        // and the small rest stays bare at the front.
        static Shape Field(float width, float depth, Colour crop, Colour furrow) =>
        [
            Box(width, 0.05f, depth, furrow, 0.01f),
            Each((int)(depth / 0.34f), i => Cushion(width - 0.2f, 0.16f, 0.2f, crop.Tone(i % 2 * 0.06f), 0.07f, 1).At(0, 0.03f, ((i + 0.5f) * 0.34f) - (depth / 2))),
        ];
    }

    /// <summary>
    /// The shift by the house's own x brings the middle of the track back to x = 0 of the land, so
    /// it reaches equally far to both sides.
    /// </summary>
    private static Shape Rails() =>
    [
        Sheet(2 * MapPlan.LandReach, 1.3f, 0xD3BFA0, 0.7f).At(-MapPlan.Places[1].X, 0.02f, -3),
        Railway.Track(2 * MapPlan.LandReach).Scale(1, 1, 1.05f).At(-MapPlan.Places[1].X, 0.03f, -3),
        Railway.Locomotive().Scale(1.1f).At(-8.3f, 0, -3),
        Railway.Coach(0xB8604A).Scale(1.1f).At(-11.8f, 0, -3),
        Each(3, i => Stone(0.4f, i).At(-6 - i, 0, 1.6f + (i % 2 * 0.6f))),
    ];

    private static Shape Streets() =>
    [
        Town.House(1.7f, 1.5f, 0xE7C3A2, 2).Turn(-8).At(7.2f, 0, 0.1f),
        Town.House(1.8f, 2.1f, 0xC9B4C4, 3).Turn(-8).At(9.6f, 0, -0.9f),
        Town.House(1.6f, 1.6f, 0xD9A58E, 4).Turn(-10).At(12, 0, 0.5f),
        Town.House(1.4f, 1.8f, 0xEAD6B6, 5).Turn(10).At(-4, 0, 1.6f),
        Town.Tram(0xC2414E).Scale(0.9f).Turn(-8).At(9.4f, 0, 1.7f),
    ];

    private static Shape River()
    {
        // The bands lie a little above each other, shore lowest, so that the narrower ones show.
        // Each glint uses the same Chance(i) * 30 for x and for RiverAt; with different values it
        // would leave the bend.
        return
        [
            Band(HalfRiver + 0.35f, 0.012f, Shore), Band(HalfRiver, 0.024f, Water), Band(HalfRiver - 0.8f, 0.03f, Water.Lighter(0.14f)),
            Each(110, i => Box(0.5f + (i % 3 * 0.3f), 0.01f, 0.07f, Water.Lighter(0.65f), 0.002f).At((Chance(i) * 30) - MapPlan.Places[3].X, 0.034f, RiverAt(Chance(i) * 30) - MapPlan.Places[3].Z + (Chance((i * 7) + 3) * (HalfRiver - 0.5f)))),
            Boat().Turn(24).At(-7.6f, 0.03f, 1.5f), Boat().Turn(-38).At(-10.6f, 0.03f, -0.8f),
        ];

        // Bend sees points beside the house, so the house's x is added to get the land's x for
        // Onwards and RiverAt, then taken off again. Onwards moves only the outermost points, from
        // 41 to 164.
        static Shape Band(float half, float height, Colour colour) => Sheet(2 * MapPlan.LandReach, 2 * half, colour, 0.5f).At(-MapPlan.Places[3].X).Bend(point => new Vector3(MapPlan.Onwards(point.X + MapPlan.Places[3].X) - MapPlan.Places[3].X, height, point.Z + RiverAt(point.X + MapPlan.Places[3].X) - MapPlan.Places[3].Z)).Flat();
    }

    private static Shape Mountains()
    {
        return
        [
            Mountain(2.5f, 4.2f, 3).At(8.4f, 0, -2),
            Mountain(2, 3.1f, 5).At(11.6f, 0, 0.2f),
            Mountain(1.5f, 2.4f, 7).At(6.6f, 0, -0.4f),
            Mountain(1.5f, 2.6f, 9).At(-4.6f, 0, -2.6f),
        ];

        // Rock and snow share sides and turn, so their facets line up. The cap starts at 0.48 of
        // the height and is 0.54 high, so its tip ends at 1.02, just above the rock's.
        static Shape Mountain(float radius, float height, int seed) =>
        [
            Cylinder(radius, height, Rock.Tone(Chance(seed) * 0.06f), 0.05f, sides: 7, bevel: 0.01f).Turn(seed * 20),
            Cylinder(radius * 0.56f, height * 0.54f, Snow, 0.04f, sides: 7, bevel: 0.01f).Turn(seed * 20).At(0, height * 0.48f, 0),
        ];
    }

    /// <summary>
    /// Discs of radius 1 are stretched to ellipses. The reeds follow the front shore: at x = -7.8
    /// the root gives 0.97, so z is about 5.6. Max keeps the root from a negative number if the row
    /// ever grows longer than the lake.
    /// </summary>
    private static Shape LakeShore() => Group(
        Cylinder(1, 0.012f, Shore, sides: 48).Scale(LakeReach + 0.5f, 1, HalfLake + 0.5f),
        Cylinder(1, 0.012f, Water, sides: 48).Scale(LakeReach, 1, HalfLake).At(0, 0.012f, 0),
        Cylinder(1, 0.01f, Water.Lighter(0.14f), sides: 48).Scale(LakeReach - 1.4f, 1, HalfLake - 0.8f).At(0, 0.02f, 0),
        Each(80, i => Box(0.5f + (i % 3 * 0.3f), 0.01f, 0.07f, Water.Lighter(0.65f), 0.002f).At(Chance(i) * 28, 0.034f, Chance((i * 5) + 1) * 3.8f)),
        Each(4, i => Boat().Turn(i * 50).At((i * 3.4f) - 5.4f, 0.03f, 1.6f - (i % 2 * 2.2f))),
        Each(14, i => Reeds(7, 0.8f, i).Scale(1.6f).At(((i - 6.5f) * 1.2f) + (Chance(i) * 0.4f), 0, HalfLake * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((i - 6.5f) * 1.2f / LakeReach, 2))))))
        .At(Lake);

    private static Shape Boat() =>
    [
        Cushion(1, 0.26f, 0.46f, Paint.Terracotta, 0.12f), Cushion(0.76f, 0.1f, 0.3f, Paint.Cream, 0.05f).At(0, 0.2f, 0),
        Cylinder(0.03f, 0.9f, Paint.Wood).At(0.05f, 0.2f, 0), Board(0.03f, Paint.Cream, (0, 0), (0.46f, 0.06f), (0, 0.62f)).At(0.09f, 0.44f, 0),
    ];
}
