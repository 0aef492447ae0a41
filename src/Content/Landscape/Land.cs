using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Content.Landscape.MapPlan;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Content.Landscape;

/// <summary>
/// The land between the farm and the lake, as the map shows it: every house has a stretch of its own, meadow, moor,
/// town, sea, snow and reeds. Made once for all apps, and never changed.
/// </summary>
public static class Land
{
    private const float Margin = 1.5f;
    private const float HalfRoad = 0.62f;

    /// <summary>Radius of the ground around a house.</summary>
    private const float Yard = 3.15f;

    private static readonly Colour Heather = 0xC99BBD;
    private static readonly Colour Snow = 0xEFF5FA;
    private static readonly Colour Kerb = 0xCFAA66;
    private static readonly Colour Paving = 0xF6E4B6;

    /// <summary>What the ground of each house is made of.</summary>
    private static readonly Colour[] Yards = [0xEAD9A0, 0xDCCBB0, 0xD9C4C0, 0xF0DCA6, 0xE6EEF4, 0xF3E6C2];

    private static readonly Lazy<Model>[] Ground = [.. Enumerable.Range(0, Pieces).Select(static piece => new Lazy<Model>(() => MakeGround(piece)))];
    private static readonly Lazy<(Model Model, Matrix4x4 Place)[]> Woods = new(() => [.. Plant()]);
    private static readonly Lazy<Model>[] Houses = [.. SmallHouses.All.Select((house, i) => new Lazy<Model>(() => Baker.BakeAlone($"Small house {i + 1}", house())))];
    private static readonly Lazy<Model>[] UnknownHouses = [.. Houses.Select(house => new Lazy<Model>(() => Asleep(house.Value)))];

    /// <summary>Makes all of it now, on any thread.</summary>
    public static void Prepare()
    {
        _ = Woods.Value;
        foreach (var model in Ground.Concat(Houses).Concat(UnknownHouses))
        {
            _ = model.Value;
        }
    }

    /// <summary>The light of an hour as it falls on the map: from higher up, so that shadows stay short.</summary>
    public static Daylight Light(Daylight hour) => hour with
    {
        SunDirection = Vector3.Normalize(hour.SunDirection + new Vector3(0, 0.5f, 0)),
        Haze = 0,
        Vignette = 0,
    };

    /// <summary>How many houses in a part of the map are known, when so many of the road are.</summary>
    public static int KnownHouses(float from, float height, int known) => Places.Index().Count(place => place.Index < known && IsSeen(place.Item, from, height));

    /// <summary>A house on its yard, which reaches from there to below the ground.</summary>
    public static Model[] Portrait(int house) => [Houses[house].Value, Cylinder(Yard, 0.3f, Yards[house], Yard - 0.06f, sides: 40).At(0, -0.3f, 0.3f).ToModel("Yard")];

    /// <summary>Shows what can be seen of the map from a height above its lower edge on; so many houses of the road are known.</summary>
    public static void Show(DrawList list, float from, float height, int known)
    {
        var plain = new Tint(Colour.White, Colour.White);
        for (var piece = (int)(from / PieceHeight); piece < Pieces && piece * PieceHeight < from + height; piece++)
        {
            list.Add(Ground[piece].Value, Matrix4x4.Identity, plain);
        }

        foreach (var (model, place) in Woods.Value)
        {
            if (IsSeen(place.Translation, from, height))
            {
                list.Add(model, place, plain);
            }
        }

        for (var i = 0; i < Places.Length; i++)
        {
            if (IsSeen(Places[i], from, height))
            {
                var turn = Matrix4x4.CreateRotationY(float.DegreesToRadians(MathF.Sign(Places[i].X) * -13));
                list.Add((i < known ? Houses : UnknownHouses)[i].Value, turn * Matrix4x4.CreateTranslation(Places[i] + new Vector3(0, 0.14f, -0.3f)), plain);
            }
        }
    }

    /// <summary>Whether something that stands there, or its shadow, reaches into a part of the map.</summary>
    private static bool IsSeen(Vector3 place, float from, float height)
    {
        const float reach = 280;
        var own = OnMap(place).Y - from;
        return own > -reach && own < height + reach;
    }

    /// <summary>The same house without its colours and lights.</summary>
    private static Model Asleep(Model house)
    {
        Colour veil = 0x8F9BB0;
        return new Model($"{house.Name}, unknown", [.. house.Vertices.Select(vertex => vertex with
        {
            Colour = Vector3.Lerp(new Vector3(Vector3.Dot(vertex.Colour, new Vector3(0.3f, 0.55f, 0.15f))), veil.ToVector3(), 0.5f) * (vertex.Surface == Surface.Own ? 1 : 0.6f),
            Surface = Surface.Own,
            Glow = 0,
        })], house.Indices);
    }

    private static Model MakeGround(int piece)
    {
        var (front, back) = (OnLand((piece * PieceHeight) - 20).Z, OnLand(((piece + 1) * PieceHeight) + 20).Z);
        var (width, depth) = (LandWidth + Margin, front - back);
        Shape land =
        [
            Sheet(width, depth, (x, z) => GroundAt((x - 0.5f) * width, front - (z * depth)), 0.16f).At(0, 0, (front + back) / 2),
            .. Places.Index().Where(place => IsSeen(place.Item, piece * PieceHeight, PieceHeight)).Select(place => Cylinder(Yard, 0.14f, Yards[place.Index], Yard - 0.06f, sides: 40).At(place.Item)),
            Strip(HalfRoad + 0.17f, 0.07f, Kerb), Strip(HalfRoad, 0.085f, Paving),
        ];
        return land.ToModel($"Land {piece}");
    }

    /// <summary>A strip along the road.</summary>
    private static Shape Strip(float half, float height, Colour colour)
    {
        var last = Road.Length - 1;
        return Sheet(2 * half, last, colour, 1).Bend(point =>
        {
            var along = Math.Clamp((last / 2f) - point.Z, 0, last);
            var i = Math.Min((int)along, last - 1);
            var way = Vector3.Normalize(Road[i + 1] - Road[i]);
            return Vector3.Lerp(Road[i], Road[i + 1], along - i) + new Vector3(-way.Z * point.X, height, way.X * point.X);
        }).Flat();
    }

    /// <summary>How much of a place belongs to the stretch of a house, 0 to 1.</summary>
    private static float Share(int house, float x, float z) =>
        Math.Clamp(1.5f - (MathF.Abs(z - Places[house].Z + (0.9f * MathF.Sin(x * 0.5f)) + (0.5f * MathF.Sin((x * 1.3f) + house))) / 4.2f), 0, 1);

    private static Colour GroundAt(float x, float z)
    {
        var patches = Nature.Patches(x * 0.55f, z * 0.55f);
        var grass = ((Colour)0xB9D86C).Mix(0xA3CB5C, Math.Clamp((patches * 1.8f) - 0.5f, 0, 1));
        return grass
            .Mix(Heather, Share(1, x, z) * Math.Clamp((Nature.Patches(x * 0.9f, z * 0.9f) * 2.4f) - 0.8f, 0, 0.75f))
            .Mix(0xD9D0A8, Share(2, x, z) * 0.5f)
            .Mix(Snow, Math.Clamp(Share(4, x, z) * 1.6f, 0, 1));
    }

    private static IEnumerable<(Model Model, Matrix4x4 Place)> Plant()
    {
        Model[] pines = [.. Enumerable.Range(0, 4).Select(i => Baker.BakeAlone($"Map pine {i}", Nature.Pine(2.3f, i, i % 2 == 0 ? 0x4F9A62 : 0x63AC66)))];
        Model[] trees = [.. Enumerable.Range(0, 4).Select(i => Baker.BakeAlone($"Map tree {i}", Nature.Tree(2.1f, i, i % 2 == 0 ? 0x86BE55 : 0x9BCB5E, 9)))];
        Model[] snowy = [.. Enumerable.Range(0, 3).Select(i => Baker.BakeAlone($"Map fir {i}", Nature.Pine(2.3f, i, 0xA9C9C4)))];
        var stone = Baker.BakeAlone("Map stone", Nature.Stone(0.3f, 2));
        var chance = new Random(11);
        for (var i = 0; i < 900; i++)
        {
            var (x, z) = (float.Lerp(-LandWidth / 2, LandWidth / 2, chance.NextSingle()), float.Lerp(OnLand(Height + 60).Z, OnLand(-60).Z, chance.NextSingle()));
            var size = 0.8f + (chance.NextSingle() * 0.5f);
            var isAside = MathF.Abs(x) > 6.2f;
            if ((!isAside && chance.NextSingle() < 0.72f) || FromRoad(x, z) < 1.35f || Places.Any(place => Vector2.Distance(new(place.X, place.Z), new(x, z)) < Yard + 0.7f))
            {
                continue;
            }

            var kinds = Share(4, x, z) > 0.5f ? snowy : i % 3 == 0 ? trees : pines;
            var model = i % 17 == 1 ? stone : kinds[i % kinds.Length];
            yield return (model, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(i) * Matrix4x4.CreateTranslation(x, 0, z));
        }
    }
}
