using static Drossmere.Content.Landscape.MapPlan;

namespace Drossmere.Content.Landscape;

/// <summary>The ground of the map: meadow, moor, dust and snow, the yards of the houses, and the road from one to the next.</summary>
internal static class LandGround
{
    /// <summary>Radius of the ground around a house.</summary>
    public const float YardRadius = 3.15f;

    private const float HalfRoad = 0.62f;

    private static readonly Colour Heather = 0xC99BBD;
    private static readonly Colour Dust = 0xD9D0A8;
    private static readonly Colour Snow = 0xEFF5FA;
    private static readonly Colour Kerb = 0xCFAA66;
    private static readonly Colour Paving = 0xF6E4B6;

    /// <summary>What the yard of each house is made of.</summary>
    private static readonly Colour[] Yards = [0xEAD9A0, 0xDCCBB0, 0xD9C4C0, 0xF0DCA6, 0xE6EEF4, 0xF3E6C2];

    /// <summary>The ground of a piece of the map.</summary>
    public static Model Make(int piece)
    {
        var (front, back) = (OnLand((piece * PieceHeight) - 20).Z, OnLand(((piece + 1) * PieceHeight) + 20).Z);
        var (width, depth) = (2 * LandReach, front - back);
        Shape land =
        [
            Sheet(width, depth, (x, z) => GroundAt((x - 0.5f) * width, front - (z * depth)), 0.3f).Bend(static point => point with { X = Onwards(point.X) }).Flat().At(0, 0, (front + back) / 2),
            .. Places.Index().Where(place => Land.IsSeen(place.Item, piece * PieceHeight, PieceHeight)).Select(place => Yard(place.Index, 0.14f).At(place.Item)),
            Strip(HalfRoad + 0.17f, 0.07f, Kerb), Strip(HalfRoad, 0.085f, Paving),
            .. Road.Index().Skip(1).Where(step => Land.IsSeen(step.Item, piece * PieceHeight, PieceHeight)).Select(step => Paved(step.Index)),
        ];
        return land.ToModel($"Land {piece}");
    }

    public static Shape Yard(int house, float height) => Cylinder(YardRadius, height, Yards[house], YardRadius - 0.06f, sides: 40);

    /// <summary>Where the mountain house has its snow.</summary>
    public static bool IsSnow(float x, float z) => Share(4, x, z) > 0.5f;

    /// <summary>A plank where the road crosses the river, and elsewhere now and then a stone of its middle line.</summary>
    private static Shape Paved(int step)
    {
        var (place, way) = (Road[step], Way(step));
        var part = Sights.IsRiver(place.X, place.Z)
            ? step % 2 == 0 ? Box((2 * HalfRoad) + 0.6f, 0.12f, 0.34f, Paint.Wood.Lighter(step % 4 * 0.06f), 0.02f).At(0, 0.05f, 0) : Shape.None
            : step % 9 == 0 ? Box(0.11f, 0.01f, 0.4f, Kerb.Lighter(0.2f), 0.002f).At(0, 0.086f, 0) : Shape.None;
        return part.Turn(float.RadiansToDegrees(MathF.Atan2(way.X, way.Z))).At(place);
    }

    /// <summary>A strip along the road.</summary>
    private static Shape Strip(float half, float height, Colour colour)
    {
        var last = Road.Length - 1;
        return Sheet(2 * half, last, colour, 1).Bend(point =>
        {
            var along = Math.Clamp((last / 2f) - point.Z, 0, last);
            var i = Math.Min((int)along, last - 1);
            var way = Vector3.Lerp(Way(i), Way(i + 1), along - i);
            return Vector3.Lerp(Road[i], Road[i + 1], along - i) + new Vector3(-way.Z * point.X, height, way.X * point.X);
        }).Flat();
    }

    /// <summary>How much of a place belongs to the stretch of a house, 0 to 1.</summary>
    private static float Share(int house, float x, float z) =>
        Math.Clamp(1.5f - (MathF.Abs(z - Places[house].Z + (0.9f * MathF.Sin(x * 0.5f)) + (0.5f * MathF.Sin((x * 1.3f) + house))) / 4.2f), 0, 1);

    private static Colour GroundAt(float x, float z)
    {
        var patches = Patches(x * 0.55f, z * 0.55f);
        var grass = ((Colour)0xB4CA70).Mix(0x9FBC5E, Math.Clamp((patches * 1.8f) - 0.5f, 0, 1));
        return grass
            .Mix(Heather, Share(1, x, z) * Math.Clamp((Patches(x * 0.9f, z * 0.9f) * 2.4f) - 0.8f, 0, 0.75f))
            .Mix(Dust, Share(2, x, z) * 0.5f)
            .Mix(Snow, Math.Clamp(Share(4, x, z) * 1.6f, 0, 1));
    }
}
