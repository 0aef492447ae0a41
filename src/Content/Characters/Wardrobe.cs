using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Characters;

/// <summary>
/// What fighters look like in what they wear: "Figure/" and the person's name with the pieces for head and body. Whatever
/// a piece does not cover is his own.
/// </summary>
internal static class Wardrobe
{
    private static readonly Colour Rubber = 0x2E4A5E;
    private static readonly Colour Moss = 0x7A9A4C;
    private static readonly Colour Felt = 0x8A6A3E;
    private static readonly Colour Post = 0xF2C04B;
    private static readonly Colour Flame = 0xC8432F;
    private static readonly Colour Velvet = 0x5A4A98;
    private static readonly Colour Tin = 0xC9D2DC;

    /// <summary>By the id of the piece, drawn round the middle of the head.</summary>
    private static readonly Dictionary<string, Func<Shape>> ForHeads = new()
    {
        ["PotHat"] = () =>
        [
            Cylinder(0.138f, 0.12f, Tin, 0.132f, bevel: 0.014f).At(0, 0.056f, -0.006f), Ring(0.142f, 0.012f, Tin.Darker(0.15f)).At(0, 0.06f, -0.006f),
            Rod(new(0.13f, 0.09f, 0), new(0.3f, 0.105f, 0.03f), 0.016f, Paint.Ink), Cylinder(0.03f, 0.02f, Paint.Red).At(0, 0.176f, -0.006f),
        ],
        ["GardenHead"] = () => Hats.Straw(Paint.Leaf),
        ["PostHead"] = () => Hats.Peaked(Post, Paint.Ink),
        ["FireHead"] = () =>
        [
            Lathe(Flame, (0.165f, -0.004f), (0.178f, 0), (0.168f, 0.012f), (0.137f, 0.02f), (0.13f, 0.08f), (0.09f, 0.125f), (0, 0.138f)).Tip(-6).At(0, 0.05f, -0.014f),
            Soft(0.032f, 0.06f, 0.25f, Paint.Gold, 0.014f).Tip(-6).At(0, 0.175f, -0.014f),
            Board(0.016f, Paint.Gold, (-0.04f, 0.03f), (0, 0.05f), (0.04f, 0.03f), (0.034f, -0.02f), (0, -0.04f), (-0.034f, -0.02f)).Tip(-12).At(0, 0.12f, 0.122f),
        ],
        ["ForestHead"] = () =>
        [
            Lathe(Felt, (0.2f, 0.012f), (0.206f, 0.018f), (0.198f, 0.024f), (0.138f, 0.016f), (0.122f, 0.085f), (0.1f, 0.12f), (0.03f, 0.1f), (0, 0.098f)).At(0, 0.05f, -0.006f),
            Cylinder(0.136f, 0.026f, Moss, 0.131f).At(0, 0.07f, -0.006f), Ball(0.012f, 0.075f, 0.022f, Paint.Red, 8).Lean(-24).At(0.135f, 0.14f, 0),
        ],
        ["DiverHead"] = () =>
        [
            Ball(0.172f, 0.168f, 0.16f, Paint.Copper, 16).At(0, 0.012f, -0.066f), Ring(0.112f, 0.02f, Paint.Brass).Tip(90).At(0, -0.002f, 0.104f),
            Circle(8, 0.112f, 0.112f, _ => Ball(0.012f, Paint.Brass.Lighter(0.3f), 6)).Tip(90).At(0, -0.002f, 0.122f),
            Both(side => Cylinder(0.045f, 0.02f, Paint.Brass, sides: 12).Lean(side * -90).At(side * 0.165f, 0.01f, -0.06f)), Cylinder(0.03f, 0.03f, Paint.Brass).At(0, 0.17f, -0.066f),
        ],
        ["NightHead"] = () => Hats.Nightcap(Velvet, Paint.Gold),
        ["ParadeHead"] = () =>
        [
            Lathe(Tin, (0.145f, 0), (0.148f, 0.012f), (0.138f, 0.06f), (0.1f, 0.11f), (0, 0.135f)).At(0, 0.04f, -0.008f), Ring(0.146f, 0.014f, Paint.Gold).At(0, 0.048f, -0.008f),
            Each(7, i => Ball(0.036f, 0.05f, 0.036f, Flame.Tone(i % 2 * 0.08f), 8).At(0, 0.2f + (0.035f * MathF.Sin(i * 0.5f)), 0.085f - (i * 0.04f))),
        ],
        ["StarHead"] = () =>
        [
            Ring(0.2f, 0.01f, 0xDDF3FF).Tip(90).At(0, 0.02f, -0.02f).Shining(0.5f), Ring(0.2f, 0.01f, 0xDDF3FF).At(0, 0.02f, -0.02f).Shining(0.3f), Ring(0.13f, 0.026f, Paint.White).At(0, -0.13f, -0.005f),
            Ball(0.014f, 0.034f, 0.012f, Paint.White, 7).Lean(34).At(-0.115f, 0.125f, 0.1f).Shining(0.8f),
            Rod(new(0, 0.21f, -0.02f), new(0, 0.29f, -0.02f), 0.007f, Tin), Board(0.02f, Paint.Gold, Outline.Star(5, 0.042f, 0.019f)).At(0, 0.31f, -0.03f).Shining(0.6f),
        ],
    };

    /// <summary>By the id of the piece: what becomes of the rest of him.</summary>
    private static readonly Dictionary<string, Func<Look, Look>> ForBodies = new()
    {
        ["OldJumper"] = own => Cloth(own, 0xD98F4A) with
        {
            OnBody = [Clothes.Stripes(0xF3DDB0, 3), Soft(0.05f, 0.045f, 0.012f, 0x6FA3A0, 0.005f).Lean(12).At(0.045f, 0.075f, 0.082f), Soft(0.17f, 0.035f, 0.15f, 0xC07A3A, 0.016f).At(0, 0.2f, 0.004f)],
        },
        ["GardenBody"] = own => Cloth(own, Paint.Cream) with { OnBody = Clothes.Apron(Paint.Leaf, Paint.Straw) },
        ["PostBody"] = own => Cloth(own, Post) with
        {
            OnBody = [Clothes.Coat(Post, Paint.Ink, 0.07f), Tube(0.012f, Felt, new(0.1f, 0.19f, 0.05f), new(0, 0.1f, 0.112f), new(-0.11f, 0, 0.08f)), Soft(0.1f, 0.08f, 0.05f, Felt, 0.016f).At(-0.13f, -0.03f, 0.06f), Box(0.07f, 0.045f, 0.01f, Paint.White).Lean(10).At(-0.12f, 0.02f, 0.08f)],
        },
        ["FireBody"] = own => Cloth(own, Flame) with { OnBody = [Clothes.Coat(Flame, Paint.Gold, 0.08f), Soft(0.252f, 0.026f, 0.198f, 0xF6E58A, 0.012f).At(0, 0.02f, 0), Soft(0.235f, 0.024f, 0.188f, 0xF6E58A, 0.011f).At(0, 0.105f, 0)] },
        ["ForestBody"] = own => Cloth(own, Moss.Darker(0.1f)) with { OnBody = [Clothes.Poncho(Moss, 0xA9C46C), Circle(6, 0.125f, 0.108f, i => Ball(0.014f, i % 2 == 0 ? Paint.White : Paint.Pink, 6)).At(0, 0.115f, 0)] },
        ["DiverBody"] = own => Suit(own, Rubber) with
        {
            OnBody = [Soft(0.218f, 0.03f, 0.165f, 0xF08A3C, 0.012f).At(0, 0.042f, 0), Each(4, i => Soft(0.036f, 0.04f, 0.02f, Tin, 0.006f).At((i - 1.5f) * 0.048f, 0.036f, 0.086f)), Soft(0.03f, 0.12f, 0.012f, 0xF08A3C, 0.005f).At(0, 0.13f, 0.078f)],
            Shoes = 0xF08A3C,
        },
        ["NightBody"] = own => Cloth(own, Velvet) with { OnBody = [Clothes.Coat(Velvet, Paint.Gold, 0.13f), Soft(0.25f, 0.026f, 0.2f, Paint.Gold, 0.012f).At(0, 0.05f, 0), Both(side => Soft(0.02f, 0.08f, 0.012f, Paint.Gold, 0.005f).Lean(side * 8).At(side * 0.018f, -0.005f, 0.104f))], Shoes = Paint.Pink },
        ["ParadeBody"] = own => Suit(own, 0x8894A4) with
        {
            OnBody = [Soft(0.222f, 0.15f, 0.17f, Tin, 0.05f).At(0, 0.125f, 0), Lathe(Paint.Ink, (0.068f, 0), (0.07f, 0.012f), (0, 0.016f)).Tip(90).At(0, 0.115f, 0.08f), Ball(0.016f, Paint.Red, 7).At(0, 0.115f, 0.104f), Both(side => Ball(0.06f, 0.045f, 0.07f, Tin.Lighter(0.2f), 10).At(side * 0.118f, 0.185f, 0))],
        },
        ["StarBody"] = own => Suit(own, 0xE9EEF8) with
        {
            OnBody = [Board(0.014f, Paint.Gold, Outline.Star(5, 0.045f, 0.02f)).At(0, 0.125f, 0.078f).Shining(0.4f), Soft(0.218f, 0.03f, 0.165f, Paint.Indigo, 0.012f).At(0, 0.042f, 0), Soft(0.15f, 0.16f, 0.08f, Paint.Indigo.Lighter(0.2f), 0.03f).At(0, 0.13f, -0.11f)],
            Shoes = Paint.Indigo,
        },
    };

    /// <summary>Each fighter in all that he can put on, by what his clothes add to his name.</summary>
    public static IEnumerable<(string Clothes, Func<FigureModel> Figure)> All(FigureModel person) =>
        from head in ForHeads.Keys.Prepend("")
        from body in ForBodies.Keys.Prepend("")
        where head.Length + body.Length > 0
        select ($" {head}+{body}", new Func<FigureModel>(() => person.In($"{head}+{body}", own => Dress(own, head, body))));

    private static Look Dress(Look own, string head, string body)
    {
        var look = ForBodies.TryGetValue(body, out var putOn) ? putOn(own) : own;
        return ForHeads.TryGetValue(head, out var hat) ? look with { Curls = look.Curls.UnderHat(), Hat = hat() } : look;
    }

    private static Look Cloth(Look own, Colour colour) => own with { Shirt = colour, Sleeves = colour, BareArms = false };

    private static Look Suit(Look own, Colour colour) => Cloth(own, colour) with { Trousers = colour, BareLegs = false };
}
