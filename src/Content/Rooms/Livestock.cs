/*
 * Builds small animals from balls, cushions, tubes and rods, and hands each back as one Shape;
 * nothing is stored between calls. The heads point along +x, and left and right parts come from
 * one lambda whose side flips the sign of z. A part is shaped round its own origin, tilted there
 * and then placed with At, so placing it before tilting would swing it round the animal's origin.
 * PeckingHen and Swarm add motion to Hen and Bee, and Swan sets SwanNeck on its breast.
 */
namespace Drossmere.Content.Rooms;

/// <summary>Animals that belong to a room. They look to the right.</summary>
public static class Livestock
{
    /// <summary>
    /// The feet stand at y = 0, and PeckingHen swings the finished hen about that origin, so
    /// shifting the hen here would also shift the point it pecks from.
    /// </summary>
    public static Shape Hen(Colour? feathers = null)
    {
        // Null feathers become white. Tail and wings are darkened from this one colour, by 0.06
        // and 0.1, so they still show against the body in whatever colour the caller picks.
        var colour = feathers ?? Paint.White;
        // The legs end at 0.05, inside the body, whose underside is at 0.095 - 0.07 = 0.025, so no
        // gap shows. The comb steps forward and down: x is 0.052, 0.07, 0.088 while y is 0.212,
        // 0.208, 0.204.
        return
        [
            Ball(0.085f, 0.07f, 0.062f, colour, 10).At(0, 0.095f, 0),
            Ball(0.045f, 0.05f, 0.03f, colour.Darker(0.06f), 8).Lean(-36).At(-0.085f, 0.135f, 0),
            Both(side => Ball(0.05f, 0.036f, 0.014f, colour.Darker(0.1f), 8).At(-0.01f, 0.1f, side * 0.058f)),
            Ball(0.042f, 0.046f, 0.04f, colour, 9).At(0.07f, 0.165f, 0),
            Each(3, i => Ball(0.014f, 0.018f, 0.009f, Paint.Red, 6).At(0.052f + (i * 0.018f), 0.212f - (i * 0.004f), 0)),
            Ball(0.011f, 0.016f, 0.009f, Paint.Red, 6).At(0.108f, 0.138f, 0),
            Cylinder(0.013f, 0.032f, Paint.Gold, 0.002f, sides: 6).Lean(-90).At(0.106f, 0.165f, 0),
            Both(side => Ball(0.008f, Paint.Ink, 6).At(0.088f, 0.176f, side * 0.034f)),
            Both(side => Rod(new(0.005f, 0, side * 0.024f), new(0.005f, 0.05f, side * 0.022f), 0.006f, Paint.Gold)),
        ];
    }

    /// <summary>A hen that pecks now and then.</summary>
    public static Shape PeckingHen(Colour feathers, float start) => Hen(feathers).Moving(Motions.Swing(1.4f, z: -12, start: start).Then(Motions.Hop(2.8f, 0.03f, start)));

    /// <summary>
    /// Parts overlap to hide their joints: hooves reach 0.04, legs run from 0.03 to 0.16 and the
    /// body starts at 0.14. Horns, ears, eyes and beard are placed relative to the head inside one
    /// Group, so moving that group to another spot keeps the face together.
    /// </summary>
    public static Shape Goat() =>
    [
        Cushion(0.32f, 0.17f, 0.17f, 0xF1E6D6, 0.075f).At(0, 0.14f, 0),
        Corners((x, z) => Group(Cushion(0.045f, 0.13f, 0.045f, 0xE6D8C4, 0.02f).At(0, 0.03f, 0), Cushion(0.05f, 0.04f, 0.052f, 0x5B4A42, 0.016f)).At(x * 0.1f, 0, z * 0.05f)),
        Ball(0.018f, 0.035f, 0.018f, Paint.White, 7).Lean(30).At(-0.17f, 0.27f, 0),
        Group(
            Cushion(0.14f, 0.12f, 0.12f, 0xF1E6D6, 0.05f),
            Cushion(0.09f, 0.075f, 0.085f, 0xE3C9B0, 0.034f).At(0.085f, 0.005f, 0),
            Both(side => Tube(0.012f, 0x8D7A68, new(0, 0.11f, side * 0.03f), new(-0.02f, 0.17f, side * 0.045f), new(-0.065f, 0.19f, side * 0.055f))),
            Both(side => Ball(0.036f, 0.014f, 0.022f, 0xE3C9B0, 7).At(-0.02f, 0.085f, side * 0.08f)),
            Both(side => Ball(0.011f, 0.015f, 0.007f, Paint.Ink, 6).At(0.045f, 0.078f, side * 0.058f)),
            Cylinder(0.006f, 0.055f, Paint.White, 0.02f).At(0.075f, -0.045f, 0)).At(0.2f, 0.27f, 0),
        Ring(0.058f, 0.014f, Paint.Red).Lean(34).At(0.145f, 0.255f, 0),
    ];

    /// <summary>A big mountain dog with a little barrel under its chin; nobody knows what is in it.</summary>
    public static Shape RescueDog()
    {
        Colour tan = 0xC07A45;
        Colour white = 0xFFF3E2;
        // The white chest is 0.175 deep against 0.17 for the tan body, so it stands out by 0.0025
        // on either side. The barrel's hoops start at 0.014 and 0.074, which is even about the
        // middle of its 0.1 length; tipped by 90 degrees it lies along z, and the shift of -0.05
        // centres it there.
        return
        [
            Cushion(0.3f, 0.16f, 0.17f, tan, 0.07f).At(-0.02f, 0.1f, 0),
            Cushion(0.1f, 0.15f, 0.175f, white, 0.065f).At(0.08f, 0.1f, 0),
            Corners((x, z) => Cushion(0.06f, 0.12f, 0.06f, white, 0.026f).At((x * 0.1f) - 0.01f, 0, z * 0.05f)),
            Ball(0.022f, 0.075f, 0.022f, tan, 7).Lean(46).At(-0.2f, 0.25f, 0),
            Cushion(0.16f, 0.15f, 0.16f, tan, 0.06f).At(0.15f, 0.22f, 0), Cushion(0.05f, 0.13f, 0.05f, white, 0.02f).At(0.22f, 0.24f, 0),
            Cushion(0.1f, 0.075f, 0.11f, white, 0.034f).At(0.24f, 0.22f, 0), Ball(0.02f, 0.016f, 0.022f, Paint.Ink, 7).At(0.29f, 0.285f, 0),
            Both(side => Ball(0.036f, 0.062f, 0.016f, Paint.Soil, 7).At(0.12f, 0.29f, side * 0.085f)),
            Both(side => Ball(0.012f, 0.016f, 0.009f, Paint.Ink, 6).At(0.222f, 0.32f, side * 0.045f)),
            Ring(0.08f, 0.022f, Paint.Red).Lean(40).At(0.12f, 0.17f, 0),
            Group(Cylinder(0.04f, 0.1f, Paint.Wood), Both(end => Cylinder(0.042f, 0.012f, Paint.Gold).At(0, 0.044f + (end * 0.03f), 0))).Tip(90).At(0.2f, 0.16f, -0.05f),
        ];
    }

    /// <summary>
    /// Centred on the origin, not standing on it, because Swarm turns it there before sending it
    /// round. The stripes have radius 0.0205 against 0.02 for the body, just enough to show; they
    /// start at x = 0.008 and -0.01.
    /// </summary>
    public static Shape Bee() =>
    [
        Ball(0.026f, 0.02f, 0.02f, Paint.Gold, 8),
        Each(2, i => Cylinder(0.0205f, 0.008f, Paint.Ink).Lean(90).At(0.008f - (i * 0.018f), 0, 0)),
        Both(side => Ball(0.016f, 0.003f, 0.02f, Paint.White, 6).Tip(side * -24).At(0, 0.022f, side * 0.016f)),
        Both(side => Ball(0.004f, Paint.Ink, 6).At(0.023f, 0.005f, side * 0.009f)),
    ];

    /// <summary>Bees that fly round a point, each in its own ring.</summary>
    public static Shape Swarm(int bees, float radius) => Each(bees, i =>
        Bee().Turn(90).Moving(Motions.Circle(2.6f + (i * 0.5f), radius * (0.7f + (i % 3 * 0.2f)), wobble: 0.05f, start: i * 0.31f)).At(0, i % 3 * 0.07f, 0));

    /// <summary>Swims; of feathers, ice or stone.</summary>
    public static Shape Swan(Colour? feathers = null, Colour? beak = null)
    {
        // Null feathers become white, and the neck gets the same colour. A null beak is passed on
        // as it is, and SwanNeck picks the default.
        var colour = feathers ?? Paint.White;
        // The neck starts at (0.12, 0.04), inside the front of the body, which hides its open end.
        return
        [
            Ball(0.17f, 0.085f, 0.1f, colour, 11).At(0, 0.06f, 0),
            Ball(0.08f, 0.04f, 0.06f, colour, 8).Lean(-34).At(-0.16f, 0.12f, 0),
            Both(side => Ball(0.14f, 0.065f, 0.03f, colour.Darker(0.05f), 9).Lean(-16).At(-0.04f, 0.125f, side * 0.075f)),
            SwanNeck(colour, beak).At(0.12f, 0.04f, 0),
        ];
    }

    /// <summary>Its neck and head, from the breast at the origin.</summary>
    public static Shape SwanNeck(Colour colour, Colour? beak = null) =>
    [
        Tube(0.03f, colour, new(0, 0, 0), new(0.06f, 0.07f, 0), new(0.055f, 0.15f, 0), new(0.015f, 0.23f, 0), new(0.015f, 0.3f, 0), new(0.06f, 0.34f, 0), new(0.1f, 0.33f, 0)),
        Ball(0.045f, 0.038f, 0.036f, colour, 9).At(0.095f, 0.33f, 0),
        Cylinder(0.02f, 0.075f, beak ?? 0xF2913A, 0.006f).Lean(-100).At(0.13f, 0.325f, 0),
        Both(side => Ball(0.008f, Paint.Ink, 6).At(0.11f, 0.343f, side * 0.031f)),
    ];

    /// <summary>Sits on a perch at the origin.</summary>
    public static Shape Parrot(Colour feathers, Colour wings) =>
    [
        Ball(0.04f, 0.06f, 0.036f, feathers, 9).Lean(-12).At(0, 0.055f, 0),
        Ball(0.035f, feathers.Lighter(0.08f), 9).At(0.022f, 0.125f, 0),
        Ball(0.018f, 0.022f, 0.016f, Paint.Gold, 7).Lean(20).At(0.055f, 0.118f, 0),
        Both(side => Ball(0.025f, 0.05f, 0.012f, wings, 7).Lean(-16).At(-0.014f, 0.055f, side * 0.034f)),
        Box(0.02f, 0.1f, 0.026f, wings, 0.006f).Lean(-14).At(-0.045f, -0.07f, 0),
        Both(side => Ball(0.006f, Paint.Ink, 5).At(0.035f, 0.135f, side * 0.028f)),
    ];
}
