using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Characters;

/// <summary>Makes figures from a <see cref="Look"/>: builds the parts and hangs them on their joints.</summary>
public static class FigureKit
{
    /// <summary>From the size in which figures are drawn to that in the world, where a grown person is 0.7 tall.</summary>
    public const float Scale = 1.1f;

    /// <summary>How high the middle of the head lies above the neck.</summary>
    public const float HeadHeight = 0.108f;

    private static readonly FigurePart[] SharedDreams = [.. MakeDreams()];

    /// <param name="look">Asked for when the first of the kind is seen.</param>
    /// <param name="size">1 is a grown person.</param>
    /// <param name="width">How broad the trunk is.</param>
    public static FigureModel Person(string name, Func<Look> look, float size = 1, float width = 1) => new Wearer(name, look, size, width);

    /// <summary>The same person in other clothes.</summary>
    public static FigureModel In(this FigureModel person, string clothes, Func<Look, Look> putOn) =>
        person is Wearer own ? new FigureModel($"{own.Name} {clothes}", own.Skeleton, () => Parts($"{own.Name} {clothes}", putOn(own.Look()), own.Width, own.Parts)) : person;

    public static FigureModel Zombie(string name, Func<Look> look, float size = 1, float width = 1) =>
        new(name, Skeleton(size, width), () => Parts(name, look() with { IsZombie = true }, width)) { FirstTint = Paint.ZombieViolet };

    /// <summary>One part of a figure, drawn with its joint at the origin.</summary>
    public static FigurePart Part(string name, int joint, Shape shape) => new(joint, Baker.BakeAlone($"{name} {joint}", shape));

    /// <summary>A face on the head that is seen in one mood only.</summary>
    public static FigurePart FacePart(string name, Mood mood, Shape shape) => new(Head, shape.ToModel($"{name} {mood}"), (int)mood);

    /// <summary>The soft dark disc that holds a figure to the ground.</summary>
    public static FigurePart Shadow(float radius, float depth = 0.85f)
    {
        const int sides = 20;
        const int rings = 4;
        var vertices = new List<ModelVertex> { Corner(0, 0) };
        var indices = new List<int>();
        for (var ring = 1; ring <= rings; ring++)
        {
            for (var i = 0; i < sides; i++)
            {
                vertices.Add(Corner(ring, i));
                var (here, next) = (((ring - 1) * sides) + i + 1, ((ring - 1) * sides) + ((i + 1) % sides) + 1);
                indices.AddRange(ring == 1 ? [0, next, here] : [here - sides, next - sides, next, here - sides, next, here]);
            }
        }

        var disc = new Model("Shadow", [.. vertices], [.. indices]) { Blend = Blend.Soft, CastsShadow = false };
        return new FigurePart(Ground, disc) { Tint = new Colour(0.16f, 0.11f, 0.18f, 0.62f) };

        ModelVertex Corner(int ring, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            var place = new Vector3(cos, 0, sin * depth) * radius * ring / rings;
            return new ModelVertex { Position = place + (Vector3.UnitY * 0.013f), Normal = Vector3.UnitY, Glow = 1 - ((float)ring / rings) };
        }
    }

    /// <summary>The letters over a sleeper and the feathers of the pillow that hit him; clips let them fly.</summary>
    public static IEnumerable<FigurePart> Dreams() => SharedDreams;

    private static Skeleton Skeleton(float size, float width) => Upright(Scale * size, shoulders: new Vector2(0.118f * width, 0.172f), legs: 0.054f * width);

    /// <param name="others">Face and bed of the same person in other clothes, if they are there already.</param>
    private static IEnumerable<FigurePart> Parts(string name, Look look, float width, FigurePart[]? others = null)
    {
        // Each part takes a while, so they are made side by side.
        var made = new (int Joint, Func<Shape> Shape)[]
        {
            (Head, () => Group(Skull(look), look.Curls, look.OnHead, look.Hat).At(0, HeadHeight, 0)),
            (Body, () => Group(Torso(look), look.OnBody).Scale(width, 1, 0.5f + (width / 2))),
            (LeftArm, () => UpperArm(look)),
            (LeftElbow, () => Forearm(look)),
            (LeftLeg, () => Thigh(look)),
            (LeftKnee, () => Shin(look)),
        }.AsParallel().AsOrdered().Select(part => Part(name, part.Joint, part.Shape())).ToArray();
        return
        [
            .. made,
            .. made[2..].Select(static left => left with { Joint = left.Joint + (left.Joint < LeftLeg ? RightArm - LeftArm : RightLeg - LeftLeg) }),
            .. others?.Where(static part => part.Mood != null || part.Joint == Cot) ??
            [
                .. Enum.GetValues<Mood>().Select(mood => FacePart(name, mood, Face(look, mood).At(0, HeadHeight, 0))),
                Part(name, Cot, (look.IsZombie ? Patchwork() : Bedclothes(look)).Scale(1, 0.5f + (width / 2), width)),
            ],
            .. look.More.Select(more => Part(name, more.Joint, more.Shape)),
            Shadow(0.2f * width),
            .. Dreams(),
        ];
    }

    /// <summary>A mattress, a pillow and a striped quilt up to the chest, in the colours of whoever lies there.</summary>
    private static Shape Bedclothes(Look look)
    {
        var (quilt, stripe) = (look.Trousers.Mix(look.Shirt, 0.25f).Lighter(0.12f), look.Shirt.Mix(look.Trousers, 0.15f).Lighter(0.1f));
        return
        [
            Soft(0.84f, 0.035f, 0.4f, Paint.Cream.Darker(0.06f), 0.016f).At(0, 0.018f, 0),
            Soft(0.23f, 0.06f, 0.34f, Paint.White, 0.028f).At(-0.28f, 0.05f, 0),
            Each(6, i => Soft(0.094f, 0.25f, 0.39f, i % 2 == 0 ? quilt : stripe, 0.045f).At(-0.03f + (i * 0.07f), 0.11f - (i * 0.004f), 0)),
            Soft(0.07f, 0.255f, 0.395f, Paint.White, 0.034f).At(-0.085f, 0.107f, 0),
        ];
    }

    /// <summary>The pillow that hit him, and a blanket over whoever sleeps outdoors at last.</summary>
    private static Shape Patchwork() =>
    [
        Soft(0.25f, 0.07f, 0.36f, Paint.White, 0.032f).At(-0.28f, 0.04f, 0),
        Each(5, i => Soft(0.1f, 0.25f - (i * 0.012f), 0.38f, i % 2 == 0 ? Paint.Cream : Paint.Terracotta.Lighter(0.25f), 0.045f).At(-0.03f + (i * 0.082f), 0.11f - (i * 0.006f), 0)),
    ];

    /// <summary>The Z that rises from sleepers.</summary>
    public static Shape SnoreLetter(Colour colour) => Board(0.02f, colour, (-0.04f, 0.05f), (0.04f, 0.05f), (0.04f, 0.03f), (-0.012f, -0.03f), (0.04f, -0.03f), (0.04f, -0.05f), (-0.04f, -0.05f), (-0.04f, -0.03f), (0.012f, 0.03f), (-0.04f, 0.03f));

    private static IEnumerable<FigurePart> MakeDreams()
    {
        // A dark rim, so that it can be read before snow and sand as well as by night.
        var letter = Group(
            SnoreLetter(Paint.White).Shining(0.5f),
            Board(0.012f, Paint.ZombieViolet, (-0.054f, 0.064f), (0.054f, 0.064f), (0.054f, 0.024f), (0.016f, -0.016f), (0.054f, -0.016f), (0.054f, -0.064f), (-0.054f, -0.064f), (-0.054f, -0.024f), (-0.016f, 0.016f), (-0.054f, 0.016f)).At(0, 0, -0.012f));
        var feather = Ball(0.012f, 0.004f, 0.034f, Paint.White, 6);
        var (snore, fluff) = (letter.ToModel("Snore", castsShadow: false), feather.Shining(0.2f).ToModel("Feather", castsShadow: false));
        return
        [
            .. Enumerable.Range(Snore, Snores).Select(joint => new FigurePart(joint, snore)),
            .. Enumerable.Range(Feather, Feathers).Select(joint => new FigurePart(joint, fluff)),
        ];
    }

    private static Shape Torso(Look look) =>
    [
        Soft(0.205f, 0.185f, 0.15f, look.Shirt, 0.062f).Bend(Belly).At(0, 0.115f, 0).In(look.ShirtSurface),
        Soft(0.212f, 0.085f, 0.158f, look.Trousers, 0.04f).At(0, 0.018f, 0).In(look.TrousersSurface),
    ];

    private static Vector3 Belly(Vector3 point) => point with { X = point.X * (1 - (1.1f * point.Y)), Z = point.Z * (1 - (1.1f * point.Y)) };

    private static Shape UpperArm(Look look) => Soft(0.068f, 0.108f, 0.07f, look.Sleeves, 0.032f).At(0, -0.036f, 0).In(look.ShirtSurface);

    private static Shape Forearm(Look look) =>
    [
        look.BareArms
            ? Soft(0.06f, 0.08f, 0.062f, look.Skin, 0.028f).At(0, -0.03f, 0)
            : Soft(0.06f, 0.08f, 0.062f, look.Sleeves, 0.028f).At(0, -0.03f, 0).In(look.ShirtSurface),
        Ball(0.035f, 0.036f, 0.035f, look.Gloves ?? look.Skin, 8).At(0, -0.082f, 0),
        Ball(0.014f, 0.018f, 0.014f, look.Gloves ?? look.Skin, 6).At(0, -0.074f, 0.03f),
    ];

    private static Shape Thigh(Look look) => Soft(0.086f, 0.11f, 0.092f, look.Trousers, 0.04f).At(0, -0.036f, 0).In(look.TrousersSurface);

    private static Shape Shin(Look look) =>
    [
        look.BareLegs
            ? Soft(0.07f, 0.085f, 0.076f, look.Skin, 0.034f).At(0, -0.03f, 0)
            : Soft(0.074f, 0.085f, 0.08f, look.Trousers, 0.034f).At(0, -0.03f, 0).In(look.TrousersSurface),
        Soft(0.086f, 0.05f, 0.135f, look.Shoes ?? look.Skin, 0.024f).At(0, -0.092f, 0.018f),
    ];

    private static Shape In(this Shape cloth, Surface surface) => surface switch
    {
        Surface.FirstTint => cloth.InFirstTint(),
        Surface.SecondTint => cloth.InSecondTint(),
        _ => cloth,
    };

    /// <summary>Somebody who can change his clothes.</summary>
    private sealed class Wearer(string name, Func<Look> look, float size, float width) : FigureModel(name, Skeleton(size, width), () => Parts(name, look(), width))
    {
        public Func<Look> Look => look;

        public float Width => width;
    }
}
