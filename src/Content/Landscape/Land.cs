using Drossmere.Content.Characters;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using static Drossmere.Content.Landscape.MapPlan;

namespace Drossmere.Content.Landscape;

/// <summary>
/// The land between the farm and the lake, as the map shows it: every house has a stretch of its own, meadow, moor,
/// town, sea, snow and reeds. Made once for all apps, and never changed.
/// </summary>
public static class Land
{
    private static readonly Colour Warm = 0xFFA64A;

    /// <summary>Who stands before the houses that nobody has been to.</summary>
    private static readonly FigureModel[] Sleepless =
        [Zombies.Drifter, Zombies.Sackman, Zombies.Bonker, Zombies.Starer, Zombies.Drifter, Zombies.Emperor, Zombies.Constable, Zombies.Sackman, Zombies.Kicker, Zombies.Drifter, Zombies.Knight, Zombies.Starer];

    private static readonly Lazy<Model>[] Ground = [.. Enumerable.Range(0, Pieces).Select(static piece => new Lazy<Model>(() => LandGround.Make(piece)))];
    private static readonly Lazy<Model>[] Surroundings = [.. Sights.All.Select((sight, i) => new Lazy<Model>(() => Make($"Around house {i + 1}", sight())))];
    private static readonly Lazy<(Model Model, Matrix4x4 Place)[]> Woods = new(() => [.. LandWoods.Plant()]);
    private static readonly Lazy<Model>[] Houses = [.. SmallHouses.All.Select((house, i) => new Lazy<Model>(() => Make($"Small house {i + 1}", house(), 0.3f)))];
    private static readonly Lazy<Model>[] UnknownHouses = [.. Houses.Select(house => new Lazy<Model>(() => Asleep(house.Value)))];

    /// <summary>Makes all of it now, on any thread.</summary>
    public static void Prepare(CancellationToken ending)
    {
        _ = Woods.Value;
        foreach (var model in Ground.Concat(Surroundings).Concat(Houses).Concat(UnknownHouses))
        {
            ending.ThrowIfCancellationRequested();
            _ = model.Value;
        }
    }

    /// <summary>The light of an hour as it falls on the map: from higher up, so that shadows stay short.</summary>
    public static Daylight Light(Daylight hour) => hour with
    {
        SunDirection = Vector3.Normalize(hour.SunDirection + new Vector3(0, 0.5f, 0)),
        Above = hour.Above * 0.86f,
        Haze = 0,
        Mist = 0,
        Vignette = 0,
    };

    /// <summary>How many houses in a part of the map are known, when so many of the road are.</summary>
    public static int KnownHouses(float from, float height, int known) => Places.Index().Count(place => place.Index < known && IsSeen(place.Item, from, height));

    /// <summary>A house on its yard, which reaches from there to below the ground.</summary>
    public static Model[] Portrait(int house) => [Houses[house].Value, LandGround.Yard(house, 0.3f).At(0, -0.3f, 0.3f).ToModel("Yard")];

    /// <summary>Shows what can be seen of the map from a height above its lower edge on; so many houses of the road are known.</summary>
    public static void Show(DrawList list, float from, float height, int known, float width = Width)
    {
        var plain = new Tint(Colour.White, Colour.White);
        for (var piece = (int)(from / PieceHeight); piece < Pieces && piece * PieceHeight < from + height; piece++)
        {
            list.Add(Ground[piece].Value, Matrix4x4.Identity, plain);
        }

        foreach (var (model, place) in Woods.Value)
        {
            if (IsSeen(place.Translation, from, height) && MathF.Abs(place.M41) < (width / Scale / 2) + 2)
            {
                list.Add(model, place, plain);
            }
        }

        for (var i = 0; i < Places.Length; i++)
        {
            // The lake reaches far beyond its house.
            if (IsSeen(Places[i], from - PieceHeight, height + PieceHeight))
            {
                list.Add(Surroundings[i].Value, Matrix4x4.CreateTranslation(Places[i]), plain);
                if (i < known)
                {
                    // Light that falls out of the windows after dark.
                    list.Add(SoftShapes.Glow, Matrix4x4.CreateScale(4.4f) * Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateTranslation(Places[i] + new Vector3(0, 0.2f, 1)), new Tint(Warm.WithAlpha(0.7f), Warm));
                }
                else
                {
                    Haunt(list, i);
                }

                var turn = Matrix4x4.CreateRotationY(float.DegreesToRadians(MathF.Sign(Places[i].X) * -13));
                list.Add((i < known ? Houses : UnknownHouses)[i].Value, turn * Matrix4x4.CreateTranslation(Places[i] + new Vector3(0, 0.14f, -0.3f)), plain);
            }
        }
    }

    /// <summary>Puts somebody sleepless before a house that nobody has been to.</summary>
    private static void Haunt(DrawList list, int house)
    {
        for (var i = 0; i < 2; i++)
        {
            var guest = Sleepless[((house * 2) + i) % Sleepless.Length];
            var place = Matrix4x4.CreateScale(2.1f) * Matrix4x4.CreateRotationY((i * 1.1f) - 0.5f) * Matrix4x4.CreateTranslation(Places[house] + new Vector3((i * 2.9f) - 1.6f, 0.14f, 2.4f - (i * 0.5f)));
            foreach (var (model, part, tint) in guest.AtRest())
            {
                list.Add(model, part * place, tint);
            }
        }
    }

    /// <summary>Whether something that stands there, or its shadow, reaches into a part of the map.</summary>
    internal static bool IsSeen(Vector3 place, float from, float height)
    {
        const float reach = 280;
        var own = OnMap(place).Y - from;
        return own > -reach && own < height + reach;
    }

    /// <summary>The same house without its colours and lights.</summary>
    private static Model Asleep(Model house)
    {
        Colour veil = 0x8F9BB0;
        return house.Repaint($"{house.Name}, unknown", vertex => vertex with
        {
            Colour = Vector3.Lerp(new Vector3(Vector3.Dot(vertex.Colour, new Vector3(0.3f, 0.55f, 0.15f))), veil.ToVector3(), 0.5f) * (vertex.Surface == Surface.Own ? 1 : 0.6f),
            Surface = Surface.Own,
            Glow = 0,
        });
    }

    /// <summary>A thing with its own shade. Lamps shine on houses a little, and on nothing else.</summary>
    internal static Model Make(string name, Shape shape, float lampLight = 0) => Baker.BakeAlone(name, shape).Repaint(name, vertex => vertex with
    {
        LampLight = 0,
        StreetLight = lampLight * MathF.Max(0.3f, vertex.Normal.Z) * vertex.Openness,
    });
}
