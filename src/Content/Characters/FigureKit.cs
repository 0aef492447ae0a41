using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Characters.Limbs;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Content.Characters;

/// <summary>Makes figures from a <see cref="Look"/>: builds the parts and hangs them on their joints.</summary>
public static class FigureKit
{
    /// <summary>From the size in which figures are drawn to that in the world, where a grown person is 0.6 tall.</summary>
    public const float Scale = 0.95f;

    /// <summary>How high the middle of the head lies above the neck.</summary>
    private const float HeadHeight = 0.108f;

    public static FigureModel Person(string name, Look look) => new(name, Upright(Scale * look.Size, shoulders: new(0.118f * look.Width, 0.172f), legs: 0.054f * look.Width), () =>
    [
        Part(name, Body, [Torso(look), look.OnBody]),
        Part(name, Head, Group(Skull(look.Skin), look.OnHead).At(0, HeadHeight, 0)),
        .. FacesOf(),
        .. Limbs(name, look),
        Shadow(0.2f * look.Width),
        .. Dreams(),
    ])
    {
        FirstTint = look.Skin,
        SecondTint = look.Hair,
    };

    /// <summary>One part of a figure, drawn with its joint at the origin.</summary>
    public static FigurePart Part(string name, int joint, Shape shape) => new(joint, Baker.BakeAlone($"{name} {joint}", shape));

    /// <summary>Arms and legs, each made once and used on both sides.</summary>
    public static IEnumerable<FigurePart> Limbs(string name, Look look)
    {
        var upperArm = Baker.BakeAlone($"{name} arm", UpperArm(look));
        var forearm = Baker.BakeAlone($"{name} forearm", Forearm(look));
        var thigh = Baker.BakeAlone($"{name} thigh", Thigh(look));
        var shin = Baker.BakeAlone($"{name} shin", Shin(look));
        return [new(LeftArm, upperArm), new(RightArm, upperArm), new(LeftElbow, forearm), new(RightElbow, forearm), new(LeftLeg, thigh), new(RightLeg, thigh), new(LeftKnee, shin), new(RightKnee, shin)];
    }

    /// <summary>The soft dark disc that holds a figure to the ground.</summary>
    public static FigurePart Shadow(float radius)
    {
        const int sides = 20;
        var vertices = new List<ModelVertex> { new() { Normal = Vector3.UnitY, Glow = 1 } };
        var indices = new List<int>();
        for (var ring = 1; ring <= 4; ring++)
        {
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                vertices.Add(new() { Position = new Vector3(cos, 0, sin * 0.85f) * radius * ring / 4, Normal = Vector3.UnitY, Glow = 1 - (ring / 4f) });
                var (here, next) = (1 + ((ring - 1) * sides) + i, 1 + ((ring - 1) * sides) + ((i + 1) % sides));
                indices.AddRange(ring == 1 ? [0, next, here] : [here - sides, next - sides, next, here - sides, next, here]);
            }
        }

        var disc = new Model("Shadow", [.. vertices.Select(vertex => vertex with { Position = vertex.Position + (Vector3.UnitY * 0.013f) })], [.. indices]) { Blend = Blend.Soft, CastsShadow = false };
        return new FigurePart(Ground, disc) { Tint = new Colour(0.16f, 0.11f, 0.18f, 0.62f) };
    }

    /// <summary>The letters over a sleeper and the feathers of the pillow that hit him; clips let them fly.</summary>
    public static IEnumerable<FigurePart> Dreams()
    {
        var letter = Board(0.02f, Paint.White, (-0.04f, 0.05f), (0.04f, 0.05f), (0.04f, 0.03f), (-0.012f, -0.03f), (0.04f, -0.03f), (0.04f, -0.05f), (-0.04f, -0.05f), (-0.04f, -0.03f), (0.012f, 0.03f), (-0.04f, 0.03f)).Shining(0.5f);
        var feather = Ball(0.012f, 0.004f, 0.034f, Paint.White, 6).Shining(0.2f);
        var (snore, feathers) = (letter.ToModel("Snore", castsShadow: false), feather.ToModel("Feather", castsShadow: false));
        return [.. Enumerable.Range(Snore, Snores).Select(joint => new FigurePart(joint, snore)), .. Enumerable.Range(Feather, Feathers).Select(joint => new FigurePart(joint, feathers))];
    }

    private static IEnumerable<FigurePart> FacesOf() => Enum.GetValues<Mood>().Select(mood =>
        new FigurePart(Head, Baker.BakeAlone($"Face {mood}", Face(mood).At(0, HeadHeight, 0)), (int)mood));

    private static Shape Torso(Look look) => Group(
        Soft(0.205f, 0.185f, 0.15f, look.Shirt, 0.062f).Bend(Belly).At(0, 0.115f, 0),
        Soft(0.212f, 0.085f, 0.158f, look.Trousers, 0.04f).At(0, 0.018f, 0)).Scale(look.Width, 1, 0.5f + (look.Width / 2));

    private static Vector3 Belly(Vector3 point) => point with { X = point.X * (1 - (1.1f * point.Y)), Z = point.Z * (1 - (1.1f * point.Y)) };

    private static Shape UpperArm(Look look) => Soft(0.068f, 0.108f, 0.07f, look.Shirt, 0.032f).At(0, -0.036f, 0);

    private static Shape Forearm(Look look) =>
    [
        Soft(0.06f, 0.08f, 0.062f, look.BareArms ? look.Skin : look.Shirt, 0.028f).At(0, -0.03f, 0),
        Ball(0.035f, 0.036f, 0.035f, look.Skin, 8).At(0, -0.082f, 0),
        Ball(0.014f, 0.018f, 0.014f, look.Skin, 6).At(0, -0.074f, 0.03f),
    ];

    private static Shape Thigh(Look look) => Soft(0.086f, 0.11f, 0.092f, look.Trousers, 0.04f).At(0, -0.036f, 0);

    private static Shape Shin(Look look) =>
    [
        Soft(0.074f, 0.085f, 0.08f, look.BareLegs ? look.Skin : look.Trousers, 0.034f).At(0, -0.03f, 0),
        Soft(0.086f, 0.05f, 0.135f, look.Shoes, 0.024f).At(0, -0.092f, 0.018f),
    ];
}
