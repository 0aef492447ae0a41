/*
 * Builds the models of the robot, the pets and the other creatures out of simple solids. A model
 * consists of a name, a skeleton and a function that returns its parts, where a part ties a shape
 * to one joint and is drawn around that joint. Four-legged creatures go through Animal, which adds
 * legs, eyes, shadow and dreams to the body, head and tail they bring along. Crumpet and Admiral
 * stand upright and list their parts themselves, while Racket is dressed as a Person. Faces are
 * made once for each Mood, and the clips choose among them by the number of the mood.
 */
using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Characters.FigureKit;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Characters;

/// <summary>The robot, the pets and all other creatures. Bodies are drawn with the hips at the origin, heads with the neck.</summary>
public static class Animals
{
    /// <summary>Tea-trolley robot with a toaster for a head.</summary>
    public static readonly FigureModel Crumpet = new("Crumpet", Upright(Scale, hips: 0.16f, neck: 0.3f, shoulders: new(0.15f, 0.21f)), () =>
    [
        Part("Crumpet", Body,
        [
            Corners((x, z) => Cylinder(0.011f, 0.36f, Paint.Brass).At(x * 0.125f, -0.1f, z * 0.085f)),
            Plate(0.3f, 0.026f, 0.22f, 0.05f, Paint.Teal).At(0, -0.09f, 0),
            Plate(0.32f, 0.05f, 0.24f, 0.05f, Paint.Teal).At(0, 0.05f, 0),
            Plate(0.29f, 0.02f, 0.21f, 0.04f, Paint.Cream).At(0, 0.09f, 0),
            Soft(0.15f, 0.14f, 0.13f, Paint.Cream, 0.04f).At(0, 0.17f, -0.015f),
            Cylinder(0.03f, 0.02f, Paint.Lamplight).Tip(90).At(0, 0.17f, 0.048f).Shining(0.7f),
            Cylinder(0.03f, 0.07f, Paint.Steel).At(0, 0.235f, 0),
            Teapot().At(-0.075f, -0.062f, 0.03f),
            Each(2, i => Cylinder(0.024f, 0.04f, i == 0 ? Paint.Pink : Paint.Water, 0.032f).At(0.045f + (i * 0.055f), -0.064f, 0.05f - (i * 0.05f))),
            Both(side => Rod(new(side * 0.12f, 0.2f, 0), new(side * 0.16f, 0.21f, 0), 0.02f, Paint.Steel)),
        ]),
        Part("Crumpet", Head,
        [
            Soft(0.27f, 0.2f, 0.17f, Paint.Steel.Lighter(0.45f), 0.05f).At(0, 0.1f, 0),
            Plate(0.28f, 0.022f, 0.18f, 0.05f, Paint.Red).Flat().At(0, 0.012f, 0),
            Both(side => Box(0.1f, 0.012f, 0.028f, Paint.Ink).At(side * 0.055f, 0.194f, 0)),
            Each(2, i => Soft(0.095f, 0.1f, 0.024f, 0xD99A52, 0.011f).Lean(i == 0 ? 5 : -4).At((i * 0.11f) - 0.055f, 0.225f - (i * 0.018f), 0)),
            Box(0.022f, 0.045f, 0.03f, Paint.Red).At(0.146f, 0.1f, 0.03f),
            Rod(new(-0.13f, 0.15f, 0), new(-0.19f, 0.28f, 0), 0.006f, Paint.Steel),
            Ball(0.018f, Paint.Gold, 8).At(-0.19f, 0.285f, 0),
        ]),
        .. Enum.GetValues<Mood>().Select(mood => FacePart("Crumpet", mood, RobotFace(mood).At(0, 0.1f, 0.087f))),
        .. new[] { LeftArm, RightArm }.Select(arm => Part("Crumpet", arm, Tube(0.014f, Paint.Steel, new(0, 0.01f, 0), new(0, -0.08f, 0)))),
        .. new[] { LeftElbow, RightElbow }.Select(arm => Part("Crumpet", arm, [Tube(0.014f, Paint.Steel, new(0, 0, 0), new(0, -0.055f, 0)), Ball(0.04f, 0.045f, 0.03f, Paint.Red, 9).At(0, -0.085f, 0), Ball(0.016f, 0.022f, 0.016f, Paint.Red, 7).At(0, -0.07f, 0.03f)])),
        Part("Crumpet", Hips, Corners((x, z) => Wheel().At(x * 0.13f, -0.118f, z * 0.085f))),
        Shadow(0.22f),
        .. Dreams(),
    ]);

    /// <summary>Sausage dog who guards the biscuits, from the inside.</summary>
    public static readonly FigureModel Waffle = Animal("Waffle", OnFourLegs(Scale, 0.1f, 0.3f, 0.1f, new(0, 0.06f, 0.19f)), new(0xB0683A, 0xB0683A, 0x8E4F2B), 0.17f,
        () =>
        [
            Soft(0.15f, 0.14f, 0.42f, 0xB0683A, 0.066f).At(0, 0.025f, 0),
            Soft(0.13f, 0.05f, 0.34f, 0xE3B07C, 0.024f).At(0, -0.03f, 0),
            Cylinder(0.07f, 0.022f, Paint.Teal).Tip(60).At(0, 0.06f, 0.175f),
            Cylinder(0.018f, 0.008f, Paint.Gold).Tip(90).At(0, 0.01f, 0.225f),
        ],
        () =>
        [
            Soft(0.15f, 0.14f, 0.15f, 0xB0683A, 0.065f).At(0, 0.07f, 0.02f),
            Soft(0.085f, 0.065f, 0.13f, 0xE3B07C, 0.03f).At(0, 0.045f, 0.12f),
            Ball(0.022f, 0.018f, 0.016f, Paint.Ink, 8).At(0, 0.068f, 0.182f),
            Both(side => Soft(0.03f, 0.15f, 0.085f, 0x8E4F2B, 0.014f).Lean(side * 10).At(side * 0.085f, 0.035f, 0)),
        ],
        eyes: new(0.04f, 0.095f, 0.09f),
        tail: () => Tube(0.016f, 0xB0683A, new(0, 0, 0), new(0, 0.06f, -0.04f), new(0, 0.12f, -0.045f)));

    /// <summary>Goat in a bobble hat who has eaten this description.</summary>
    public static readonly FigureModel Nettle = Animal("Nettle", OnFourLegs(Scale, 0.17f, 0.17f, 0.11f, new(0, 0.12f, 0.11f)), new(0xF1E6D6, 0xF1E6D6, 0x5B4A42), 0.17f,
        () =>
        [
            Soft(0.19f, 0.18f, 0.3f, 0xF1E6D6, 0.08f).At(0, 0.045f, 0),
            Each(6, i => Ball(0.05f, 0.035f, 0.05f, i % 2 == 0 ? Paint.White : 0xE6D8C4, 8).At(((i % 2) - 0.5f) * 0.11f, 0.09f, (i / 2 * 0.09f) - 0.09f)),
            Soft(0.1f, 0.14f, 0.1f, 0xF1E6D6, 0.045f).Tip(24).At(0, 0.11f, 0.11f),
        ],
        () =>
        [
            Soft(0.135f, 0.14f, 0.15f, 0xF1E6D6, 0.06f).At(0, 0.07f, 0.02f),
            Soft(0.09f, 0.08f, 0.1f, 0xE3C9B0, 0.036f).At(0, 0.045f, 0.1f),
            Both(side => Ball(0.008f, 0.006f, 0.006f, Paint.Ink, 6).At(side * 0.018f, 0.06f, 0.15f)),
            Arc(0.022f, 0.008f, 0.004f, Paint.Ink, 140).At(0, 0.032f, 0.152f),
            Both(side => Soft(0.09f, 0.03f, 0.045f, 0xE6D0BA, 0.014f).Lean(side * -20).At(side * 0.105f, 0.085f, 0)),
            Both(side => Tube(0.014f, 0x8D7A68, new(side * 0.035f, 0.12f, 0), new(side * 0.06f, 0.19f, -0.02f), new(side * 0.075f, 0.22f, -0.07f))),
            Cylinder(0.008f, 0.075f, Paint.White, 0.03f).At(0, -0.06f, 0.09f),
            Soft(0.125f, 0.07f, 0.13f, Paint.Red, 0.034f).At(0, 0.14f, 0.01f),
            Plate(0.14f, 0.03f, 0.14f, 0.06f, Paint.Cream).At(0, 0.105f, 0.012f),
            Ball(0.032f, Paint.Cream, 8).At(0, 0.19f, 0.01f),
        ],
        eyes: new(0.045f, 0.085f, 0.085f),
        tail: () => Ball(0.026f, 0.04f, 0.026f, Paint.White, 8).At(0, 0.02f, 0));

    /// <summary>White cat who allows you to live here.</summary>
    public static readonly FigureModel Countess = Animal("Countess", OnFourLegs(Scale, 0.11f, 0.15f, 0.085f, new(0, 0.09f, 0.1f)), new(Paint.White, Paint.White, 0xF3DCD6), 0.14f,
        () =>
        [
            Soft(0.145f, 0.14f, 0.25f, Paint.White, 0.065f).At(0, 0.035f, 0),
            Ball(0.07f, 0.075f, 0.05f, 0xF4EFEA, 9).At(0, 0.05f, 0.11f),
            Cylinder(0.052f, 0.02f, Paint.Pink).Tip(20).At(0, 0.095f, 0.1f),
            Both(side => Soft(0.045f, 0.035f, 0.016f, 0xD9587A, 0.007f).Lean(side * 22).At(side * 0.026f, 0.1f, 0.158f)),
        ],
        () =>
        [
            Soft(0.18f, 0.15f, 0.14f, Paint.White, 0.066f).At(0, 0.08f, 0.01f),
            Both(side => Cylinder(0.036f, 0.06f, Paint.White, 0.005f, sides: 8).Lean(side * -14).At(side * 0.058f, 0.135f, 0)),
            Both(side => Cylinder(0.02f, 0.04f, Paint.Pink, 0.004f, sides: 6).Lean(side * -14).At(side * 0.058f, 0.137f, 0.018f)),
            Both(side => Ball(0.026f, 0.02f, 0.018f, 0xF7F0EC, 8).At(side * 0.02f, 0.05f, 0.078f)),
            Ball(0.011f, 0.008f, 0.008f, Paint.Pink, 7).At(0, 0.063f, 0.094f),
            Both(side => Each(2, i => Rod(new(side * 0.045f, 0.052f - (i * 0.008f), 0.08f), new(side * 0.115f, 0.062f - (i * 0.022f), 0.065f), 0.0025f, Paint.Concrete))),
        ],
        eyes: new(0.04f, 0.092f, 0.08f),
        tail: () => Tube(0.022f, Paint.White, new(0, 0, 0), new(0, 0.08f, -0.03f), new(0.02f, 0.16f, -0.02f), new(0.05f, 0.2f, -0.03f)),
        iris: 0x4FA9C9);

    /// <summary>Gull with a cap who reports every ship.</summary>
    public static readonly FigureModel Admiral = new("Admiral", Upright(Scale * 0.78f, hips: 0.13f, neck: 0.16f, shoulders: new(0.1f, 0.12f), legs: 0.045f), () =>
    [
        Part("Admiral", Body,
        [
            Ball(0.115f, 0.115f, 0.125f, Paint.White, 12).At(0, 0.06f, 0),
            Soft(0.13f, 0.05f, 0.16f, 0x9AA8B8, 0.024f).Tip(-24).At(0, 0.085f, -0.1f),
            Board(0.03f, Paint.Ink, (-0.05f, 0), (0.05f, 0), (0.03f, 0.09f), (-0.03f, 0.09f)).Tip(-112).At(0, 0.06f, -0.15f),
        ]),
        Part("Admiral", Head,
        [
            Ball(0.088f, 0.088f, 0.086f, Paint.White, 12).At(0, 0.05f, 0.01f),
            Cylinder(0.03f, 0.12f, Paint.Gold, 0.01f, sides: 8).Tip(96).Scale(1, 0.8f, 1).At(0, 0.045f, 0.075f),
            Ball(0.014f, 0.01f, 0.014f, Paint.Red, 6).At(0, 0.028f, 0.165f),
            Hats.Peaked(Paint.White, 0x2F3F66).Scale(0.55f).Tip(-8).At(0, 0.085f, 0.005f),
        ]),
        .. Enum.GetValues<Mood>().Select(mood => FacePart("Admiral", mood, EyesAt(new(0.042f, 0.062f, 0.078f), mood, Paint.Ink).Scale(0.8f, 0.8f, 1).At(0, 0.012f, 0.004f))),
        .. new[] { (LeftArm, 1), (RightArm, -1) }.Select(wing => Part("Admiral", wing.Item1, Group(
            Soft(0.035f, 0.15f, 0.12f, 0x9AA8B8, 0.016f).At(0, -0.05f, -0.02f),
            Soft(0.026f, 0.08f, 0.075f, Paint.Ink, 0.012f).Tip(24).At(0, -0.125f, -0.055f)).Lean(wing.Item2 * 6))),
        .. new[] { LeftLeg, RightLeg }.Select(leg => Part("Admiral", leg, Rod(new(0, 0, 0), new(0, -0.085f, 0), 0.01f, Paint.Gold))),
        .. new[] { LeftKnee, RightKnee }.Select(knee => Part("Admiral", knee, [Rod(new(0, 0, 0), new(0, -0.04f, 0), 0.01f, Paint.Gold), Plate(0.07f, 0.014f, 0.08f, 0.02f, Paint.Gold).At(0, -0.047f, 0.02f)])),
        Shadow(0.13f),
        .. Dreams(),
    ]);

    /// <summary>The Cow Rider's puzzled cow.</summary>
    public static readonly FigureModel Cow = Animal("Cow", OnFourLegs(Scale * 1.1f, 0.21f, 0.26f, 0.17f, new(0, 0.12f, 0.2f)), new(Paint.Cream, 0x8A5A42, 0x4A3C3A), 0.27f,
        () =>
        [
            Soft(0.27f, 0.25f, 0.44f, Paint.Cream, 0.11f).At(0, 0.06f, 0),
            Ball(0.09f, 0.1f, 0.11f, 0x8A5A42, 9).At(0.075f, 0.095f, -0.05f),
            Ball(0.1f, 0.09f, 0.1f, 0x8A5A42, 9).At(-0.07f, 0.085f, 0.1f),
            Ball(0.06f, 0.035f, 0.06f, Paint.Pink, 8).At(0, -0.06f, -0.09f),
            Soft(0.16f, 0.03f, 0.2f, 0x8E79AE, 0.014f).At(0, 0.19f, 0),
            Cylinder(0.045f, 0.05f, Paint.Gold, 0.026f).At(0, -0.03f, 0.23f),
        ],
        () =>
        [
            Soft(0.2f, 0.19f, 0.19f, Paint.Cream, 0.075f).At(0, 0.09f, 0.03f),
            Ball(0.07f, 0.07f, 0.06f, 0x8A5A42, 9).At(0.055f, 0.125f, 0.07f),
            Soft(0.18f, 0.11f, 0.1f, Paint.Pink, 0.045f).At(0, 0.045f, 0.125f),
            Both(side => Ball(0.012f, 0.015f, 0.008f, 0x9A5A62, 6).At(side * 0.04f, 0.062f, 0.172f)),
            Both(side => Soft(0.1f, 0.045f, 0.05f, 0x8A5A42, 0.02f).Lean(side * -12).At(side * 0.14f, 0.11f, 0)),
            Both(side => Cylinder(0.022f, 0.07f, Paint.Paper, 0.006f).Lean(side * -34).At(side * 0.07f, 0.165f, 0)),
        ],
        eyes: new(0.055f, 0.125f, 0.12f),
        tail: () => [Tube(0.012f, Paint.Cream, new(0, 0, 0), new(0, -0.03f, -0.05f), new(0, -0.15f, -0.06f)), Ball(0.028f, 0.04f, 0.028f, 0x8A5A42, 8).At(0, -0.17f, -0.06f)]);

    /// <summary>Two in one elephant costume.</summary>
    public static readonly FigureModel Elephant = Animal("Elephant", OnFourLegs(Scale * 1.22f, 0.19f, 0.24f, 0.17f, new(0, 0.13f, 0.17f)), new(0x9C93B3, 0x9C93B3, 0x4A3C48), 0.26f,
        () =>
        [
            Soft(0.3f, 0.3f, 0.44f, 0x9C93B3, 0.13f).At(0, 0.09f, 0),
            Each(5, i => Box(0.012f, 0.035f, 0.01f, Paint.Cream, 0.003f).Lean(90).Tip(-30).At(-0.03f + (i % 2 * 0.01f), 0.225f, 0.1f - (i * 0.05f)).Flat()),
            Soft(0.08f, 0.09f, 0.02f, Paint.Gold, 0.006f).Turn(90).At(0.148f, 0.08f, 0.06f),
            Soft(0.07f, 0.06f, 0.02f, 0x8E5FA8, 0.006f).Turn(-90).At(-0.148f, 0.1f, -0.03f),
            Group(ZombieFaces.Skull(Paint.ZombieSkin), ZombieFaces.Face(Paint.ZombieSkin, Mood.Calm)).Scale(0.72f).Tip(-8).At(0.02f, 0.31f, -0.12f),
            Ring(0.1f, 0.03f, 0x7F7698).At(0.02f, 0.215f, -0.12f),
        ],
        () =>
        [
            Soft(0.25f, 0.24f, 0.21f, 0x9C93B3, 0.1f).At(0, 0.11f, 0.03f),
            Both(side => Board(0.03f, 0x8A81A2, Outline.Polygon(12, 0.115f)).Scale(1, 1.1f, 1).Turn(side * -28).At(side * 0.2f, 0.12f, -0.02f)),
            Both(side => Board(0.032f, 0xD9A9C0, Outline.Polygon(12, 0.075f)).Scale(1, 1.1f, 1).Turn(side * -28).At(side * 0.2f, 0.12f, -0.015f)),
            Tube(0.04f, 0x9C93B3, new(0, 0.11f, 0.12f), new(0, 0.03f, 0.2f), new(0, -0.07f, 0.22f), new(0, -0.12f, 0.27f)),
            Both(side => Tube(0.016f, Paint.Cream, new(side * 0.075f, 0.045f, 0.12f), new(side * 0.085f, 0.01f, 0.18f), new(side * 0.085f, 0.03f, 0.23f))),
            Plate(0.17f, 0.03f, 0.15f, 0.07f, Paint.Red).At(0, 0.222f, 0.03f),
        ],
        eyes: new(0.068f, 0.15f, 0.13f),
        tail: () => Tube(0.012f, 0x8A81A2, new(0, 0, 0), new(0, -0.04f, -0.05f), new(0, -0.12f, -0.05f)));

    /// <summary>Small red imp with a drum who flies up to wake everybody.</summary>
    public static readonly FigureModel Racket = Person("Racket", () => new Look
    {
        Skin = 0xE0523F,
        Hair = 0x5A1F2A,
        Shirt = 0xE0523F,
        Trousers = 0x5A1F2A,
        Shoes = 0x3A1820,
        OnHead =
        [
            Both(side => Tube(0.02f, Paint.Cream, new(side * 0.07f, 0.1f, 0), new(side * 0.11f, 0.17f, 0), new(side * 0.095f, 0.215f, 0.01f))),
            Both(side => Cylinder(0.03f, 0.08f, 0xE0523F, 0.004f, sides: 8).Lean(side * -76).At(side * 0.11f, 0, -0.01f)),
            Each(3, i => Cylinder(0.022f, 0.06f, 0x5A1F2A, 0.004f).Lean((1 - i) * 22).At((i - 1) * 0.03f, 0.11f, 0.03f)),
        ],
        OnBody =
        [
            Group(
                Cylinder(0.1f, 0.11f, Paint.Gold, sides: 16),
                Each(2, i => Cylinder(0.106f, 0.018f, 0x5A1F2A, sides: 16).At(0, i * 0.093f, 0)),
                Cylinder(0.095f, 0.006f, Paint.Cream, sides: 16).At(0, 0.108f, 0)).Tip(24).At(0, 0.005f, 0.15f),
            Tube(0.009f, 0x5A1F2A, new(-0.09f, 0.07f, 0.13f), new(-0.1f, 0.17f, 0.02f), new(0, 0.2f, -0.08f), new(0.1f, 0.17f, 0.02f), new(0.09f, 0.07f, 0.13f)),
            Both(side => Board(0.014f, 0x8A2B35, (0, 0), (side * 0.1f, 0.15f), (side * 0.26f, 0.17f), (side * 0.21f, 0.05f), (side * 0.15f, 0.04f), (side * 0.12f, -0.03f), (side * 0.06f, -0.01f)).Turn(side * 20).At(side * 0.03f, 0.12f, -0.09f)),
            Tube(0.012f, 0xE0523F, new(0, 0, -0.07f), new(0.04f, -0.04f, -0.16f), new(0.12f, 0, -0.2f), new(0.16f, 0.08f, -0.18f)),
        ],
        More = [.. new[] { LeftHand, RightHand }.Select(hand => (hand, Group(
            Rod(new(0, 0, -0.02f), new(0, -0.02f, 0.12f), 0.008f, Paint.Wood),
            Ball(0.02f, Paint.Cream, 7).At(0, -0.022f, 0.125f))))],
    }, size: 0.75f);

    /// <summary>
    /// Static initialisers run in the order of the text, so this list must stay below the models it
    /// names, or it would hold nulls. Cow, Elephant and Racket are models too but are not in it, so
    /// code that goes through the list does not meet them. It mixes two builds: Waffle, Nettle and
    /// Countess come from Animal, whereas Crumpet and Admiral stand upright and hang no shape on
    /// Tail.
    /// </summary>
    public static IReadOnlyList<FigureModel> Pets { get; } = [Crumpet, Waffle, Admiral, Nettle, Countess];

    /// <summary>The colours of fur, upper leg and foot.</summary>
    private readonly record struct Coat(Colour Leg, Colour Shin, Colour Paw);

    /// <summary>
    /// Joins what differs between four-legged creatures with what they share. Body, head and tail
    /// come as functions, so their shapes are made only when the model asks for its parts. Each is
    /// drawn around its own joint; a tail has to begin near the origin, because the clips turn it
    /// there. The eyes are given for one side, measured from the neck, and EyesAt mirrors them.
    /// Without an iris the eyes are plain ink. The skeleton must have a Hips joint, since its
    /// height decides the size of the legs.
    /// </summary>
    private static FigureModel Animal(string name, Skeleton skeleton, Coat coat, float shadow, Func<Shape> body, Func<Shape> head, Vector3 eyes, Func<Shape> tail, Colour? iris = null) => new(name, skeleton, () =>
    {
        // The legs are measured from the height of the hips, so a new animal needs no sizes for
        // them. Thickness grows far more slowly than height because of the fixed 0.035: hips at
        // 0.1 give 0.055, hips at 0.2 give 0.075. Short legs therefore look stout and long ones
        // slender. Both values read the joint, as height cannot be used yet within the declaration
        // that creates it.
        var (height, thick) = (skeleton[Hips].Place.Y, 0.035f + (skeleton[Hips].Place.Y * 0.2f));
        // The upper leg, made for one joint and copied to the others below. With hips at 0.2 and a
        // thickness of 0.075 it is 0.0975 wide, 0.124 high and 0.105 deep, and sits 0.036 below
        // its joint. It reaches a little above the joint too, which keeps the leg sunk into the
        // body while it swings. It must stay centred on X: the copies are not mirrored, so a shift
        // to the side would push left and right legs the same way.
        var thigh = Part(name, LeftLeg, Soft(thick * 1.3f, height * 0.62f, thick * 1.4f, coat.Leg, thick * 0.6f).At(0, -height * 0.18f, 0));
        // The lower leg and the paw, in one part so that they bend together. The paw hangs 0.55 of
        // the height below the knee, raised by 0.08, half of its own 0.16, so that its underside
        // rather than its middle comes to that depth. With hips at 0.2 it is 0.042 high and its
        // middle lies at -0.094. The last offset moves it forward along Z, by 0.012 at a thickness
        // of 0.075, so that the toes stand out in front of the shin.
        var shin = Part(name, LeftKnee,
        [
            Soft(thick, height * 0.5f, thick, coat.Shin, thick * 0.45f).At(0, -height * 0.2f, 0),
            Soft(thick * 1.2f, height * 0.16f + 0.01f, thick * 1.45f, coat.Paw, thick * 0.4f).At(0, (-height * 0.55f) + (height * 0.08f), thick * 0.16f),
        ]);
        // The arms of the skeleton serve as front legs, so eight leg parts come from the two made
        // above. The with expression copies a part and changes nothing but its joint, which is why
        // front and hind legs have the same measures; a skeleton whose front legs differ in length
        // from the hind ones would not fit them. The faces follow the values of Mood, so a new
        // mood gets a face here without a change and has open eyes until EyesAt has a case for it.
        return
        [
            Part(name, Body, body()),
            Part(name, Head, head()),
            .. Enum.GetValues<Mood>().Select(mood => FacePart(name, mood, EyesAt(eyes, mood, iris ?? Paint.Ink))),
            .. new[] { LeftArm, RightArm, LeftLeg, RightLeg }.Select(joint => thigh with { Joint = joint }),
            .. new[] { LeftElbow, RightElbow, LeftKnee, RightKnee }.Select(joint => shin with { Joint = joint }),
            Part(name, Tail, tail()),
            Shadow(shadow, 1.25f),
            .. Dreams(),
        ];
    });

    /// <summary>
    /// Both eyes for one mood. Happy and Asleep draw arcs that bend in opposite directions; other
    /// moods, Calm and Surprised among them, share the open eye. An ink iris gets no pupil, as ink
    /// on ink would not show, while the Countess with her blue iris does. The white glint is not
    /// mirrored, so the light seems to fall on both eyes from the same side. Multiplying by side
    /// mirrors the place: Waffle's 0.04 becomes 0.04 and -0.04. Turn comes before At so that an eye
    /// turns about its own middle and not about the neck.
    /// </summary>
    private static Shape EyesAt(Vector3 place, Mood mood, Colour iris) => Both(side => (mood switch
    {
        Mood.Happy => Arc(0.02f, -0.016f, 0.006f, Paint.Ink),
        Mood.Asleep => Arc(0.02f, 0.012f, 0.0055f, Paint.Ink),
        _ =>
        [
            Ball(0.018f, 0.024f, 0.011f, iris, 8).Flat(),
            iris == Paint.Ink ? Shape.None : Ball(0.007f, 0.017f, 0.006f, Paint.Ink, 6).At(0, 0, 0.008f).Flat(),
            Ball(0.0055f, 0.007f, 0.004f, Paint.White, 6).At(0.006f, 0.01f, 0.01f).Flat(),
        ],
    }).Turn(side * 14).At(place with { X = place.X * side }));

    /// <summary>
    /// A dark panel with glowing eyes and a mouth, drawn around its own middle; Crumpet moves it to
    /// 0.087 along Z, just beyond 0.085, half the depth of his head. Eyes and mouth lie 0.007 in
    /// front of the middle of the panel, which is 0.01 thick, so they are not buried in it. The
    /// eyes need no turn as in EyesAt, because the panel is flat. Surprised differs from a calm
    /// face only in the mouth, whose bend drops from 0.01 to 0.
    /// </summary>
    private static Shape RobotFace(Mood mood) =>
    [
        Soft(0.19f, 0.1f, 0.01f, 0x2F4858, 0.004f),
        Both(side => (mood switch
        {
            Mood.Happy => Arc(0.017f, -0.014f, 0.0055f, 0x8FF0DC),
            Mood.Asleep => Box(0.036f, 0.007f, 0.004f, 0x8FF0DC, 0.001f),
            _ => Soft(0.026f, 0.038f, 0.006f, 0x8FF0DC, 0.003f),
        }).Shining(0.8f).At(side * 0.045f, 0.008f, 0.007f)),
        Arc(0.022f, mood == Mood.Surprised ? 0 : 0.01f, 0.004f, 0x8FF0DC, 140).Shining(0.8f).At(0, -0.02f, 0.007f),
    ];

    /// <summary>
    /// Stands on the origin, so whoever places it gives the height of the surface below. The belly
    /// has its middle at 0.036 and an upright radius of 0.038, so it reaches down to -0.002;
    /// Crumpet's offset of -0.062 brings that to -0.064, the height at which his cups stand. The
    /// spout points along positive X and starts at 0.035, inside the belly's radius of 0.045, so
    /// that no gap shows. The handle sits on the opposite side.
    /// </summary>
    private static Shape Teapot() =>
    [
        Ball(0.045f, 0.038f, 0.045f, Paint.White, 10).At(0, 0.036f, 0),
        Cylinder(0.028f, 0.012f, Paint.Teal).At(0, 0.066f, 0),
        Ball(0.01f, Paint.Gold, 6).At(0, 0.084f, 0),
        Tube(0.01f, Paint.White, new(0.035f, 0.03f, 0), new(0.06f, 0.04f, 0), new(0.075f, 0.065f, 0)),
        Arc(0.024f, 0.02f, 0.007f, Paint.White).Lean(-90).At(-0.04f, 0.036f, 0),
    ];

    /// <summary>
    /// Cylinders grow upwards from the origin, so Lean lays the axle along X and the shift of 0.01,
    /// half the tyre's width of 0.02, brings the tyre's middle back over the origin. A tyre of
    /// another width needs another shift. The hub is 0.004 longer than the tyre and so stands out
    /// of the rubber instead of ending level with it. Crumpet hangs his wheels at -0.118, which
    /// with the radius of 0.032 puts their lowest point 0.15 below the hips.
    /// </summary>
    private static Shape Wheel() => Group(Cylinder(0.032f, 0.02f, Paint.Rubber), Cylinder(0.014f, 0.024f, Paint.Brass)).Lean(90).At(0.01f, 0, 0);
}
