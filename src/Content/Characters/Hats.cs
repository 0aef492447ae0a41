/*
 * Builds headgear to the measures of a person's skull in Faces, which is 0.125 to each side and
 * 0.1175 to the top, so main pieces are a little larger than that and trimmings larger again: the
 * nightcap's band is 0.28 wide on a cap of 0.27. FigureKit groups a hat with skull and hair before
 * lifting the head, so heights count from the middle of the head. Hair is not cut away here; the
 * caller flattens it with UnderHat. The nightcap's tail shows how a curve is stepped: its balls
 * lie at heights 0.135, 0.159, 0.165 and 0.131, and the bobble ends it at 0.07.
 */
using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Characters;

/// <summary>What people wear on their heads, drawn round the middle of the head.</summary>
public static class Hats
{
    /// <summary>Tied over the hair, the knot with two ends in front.</summary>
    public static Shape Kerchief(Colour colour) =>
    [
        Soft(0.274f, 0.1f, 0.25f, colour, 0.05f).Tip(-12).At(0, 0.083f, -0.012f),
        Ball(0.026f, 0.022f, 0.02f, colour.Darker(0.16f), 8).At(0, 0.122f, 0.118f),
        Both(side => Soft(0.085f, 0.045f, 0.02f, colour.Lighter(0.32f), 0.01f).Bend(p => new(p.X, p.Y * (0.55f + (9 * MathF.Abs(p.X))), p.Z)).Lean(side * 34).At(side * 0.045f, 0.142f, 0.112f)),
        Each(5, i => Ball(0.011f, 0.011f, 0.004f, Paint.Cream, 6).At((i - 2) * 0.045f, 0.088f - (MathF.Abs(i - 2) * 0.006f), 0.117f - (MathF.Abs(i - 2) * 0.008f)).Flat()),
    ];

    /// <summary>A baker's soft cap, risen like dough.</summary>
    public static Shape Baker(Colour colour) =>
    [
        Cylinder(0.128f, 0.062f, colour, 0.125f).At(0, 0.066f, -0.006f),
        Circle(7, 0.08f, 0.074f, _ => Ball(0.072f, 0.056f, 0.07f, colour, 9)).At(0, 0.158f, -0.006f),
        Ball(0.1f, 0.055f, 0.1f, colour, 10).At(0, 0.185f, -0.006f),
    ];

    /// <summary>An officer's cap with a wide top and a shining peak.</summary>
    public static Shape Peaked(Colour colour, Colour band) =>
    [
        Cylinder(0.126f, 0.05f, band, 0.13f).At(0, 0.062f, -0.004f),
        Cylinder(0.132f, 0.055f, colour, 0.168f).At(0, 0.105f, -0.004f),
        Cylinder(0.166f, 0.018f, colour.Lighter(0.08f), 0.13f).At(0, 0.156f, -0.004f),
        Plate(0.2f, 0.016f, 0.13f, 0.06f, Paint.Ink).Tip(16).At(0, 0.06f, 0.125f),
        Board(0.014f, Paint.Gold, Outline.Star(6, 0.026f, 0.014f)).Tip(-20).At(0, 0.125f, 0.148f),
    ];

    /// <summary>Knitted, rolled up, with a bobble.</summary>
    public static Shape Bobble(Colour colour, Colour stripe) =>
    [
        Soft(0.27f, 0.14f, 0.245f, colour, 0.066f).At(0, 0.096f, -0.01f),
        Cylinder(0.123f, 0.03f, stripe, 0.112f).Scale(1, 1, 0.92f).At(0, 0.112f, -0.01f),
        Plate(0.286f, 0.05f, 0.262f, 0.11f, colour.Darker(0.1f), 0.018f).At(0, 0.034f, -0.008f),
        Ball(0.046f, stripe, 9).At(0, 0.185f, -0.01f),
    ];

    /// <summary>A rain hat, its brim long behind.</summary>
    public static Shape SouWester(Colour colour) =>
    [
        Lathe(colour, (0.172f, 0), (0.176f, 0.008f), (0.136f, 0.03f), (0.128f, 0.075f), (0.095f, 0.112f), (0, 0.122f)).Tip(-7).At(0, 0.052f, -0.016f),
        Soft(0.21f, 0.02f, 0.11f, colour.Darker(0.06f), 0.01f).Tip(-38).At(0, 0.02f, -0.165f),
    ];

    /// <summary>A wide hat of straw.</summary>
    public static Shape Straw(Colour ribbon) =>
    [
        Lathe(Paint.Straw, (0.178f, -0.004f), (0.19f, 0), (0.178f, 0.01f), (0.138f, 0.018f), (0.128f, 0.07f), (0.1f, 0.1f), (0, 0.108f)).At(0, 0.052f, -0.006f),
        Cylinder(0.137f, 0.024f, ribbon, 0.134f).At(0, 0.075f, -0.006f),
    ];

    /// <summary>A long cap for the night that hangs to one side.</summary>
    public static Shape Nightcap(Colour colour, Colour stripe) =>
    [
        Soft(0.27f, 0.1f, 0.24f, colour, 0.048f).At(0, 0.086f, -0.012f),
        Plate(0.28f, 0.036f, 0.254f, 0.11f, stripe, 0.014f).At(0, 0.036f, -0.008f),
        Each(4, i => Ball(0.085f - (i * 0.016f), 0.055f - (i * 0.008f), 0.085f - (i * 0.016f), i % 2 == 0 ? stripe : colour, 9)
            .At(0.02f + (i * 0.045f), 0.135f + (i < 2 ? i * 0.024f : 0.03f - ((i - 2) * 0.034f)), -0.02f - (i * 0.01f))),
        Ball(0.03f, stripe, 8).At(0.185f, 0.07f, -0.05f),
    ];

    /// <summary>
    /// Each rim is turned on the lathe lying down and then tipped upright to face forward. Its
    /// profile stays between the radii 0.035 and 0.042 and never comes to 0, unlike the crown of
    /// the straw hat, so the middle is open and the eye shows through. The rims sit at 0.056 to
    /// match the eyes at 0.054, and at depth 0.121 to clear eyes and brows near 0.108. The bridge
    /// reaches 0.018 to each side, past the rims' inner edge at 0.014, so that they join; the side
    /// pieces run back to 0.127, just outside the skull. Change the eye spacing in Faces and these
    /// numbers must follow.
    /// </summary>
    public static Shape Glasses(Colour frame) =>
    [
        Both(side => Lathe(frame, (0.035f, 0), (0.042f, 0.004f), (0.035f, 0.009f)).Tip(90).At(side * 0.056f, 0, 0.121f)),
        Both(side => Rod(new(side * 0.095f, 0.004f, 0.118f), new(side * 0.127f, 0.008f, 0.02f), 0.005f, frame)),
        Rod(new(-0.018f, 0.004f, 0.124f), new(0.018f, 0.004f, 0.124f), 0.005f, frame),
    ];

    /// <summary>Cardboard glasses with one red and one blue pane.</summary>
    public static Shape CinemaGlasses() =>
    [
        Box(0.215f, 0.062f, 0.01f, Paint.White, 0.003f).At(0, -0.028f, 0.122f),
        Both(side => Box(0.074f, 0.042f, 0.008f, side < 0 ? Paint.Red : 0x3FA9E8, 0.002f).At(side * 0.053f, -0.018f, 0.126f).Shining(0.25f)),
        Both(side => Box(0.01f, 0.024f, 0.13f, Paint.White, 0.003f).At(side * 0.126f, -0.006f, 0.06f)),
    ];
}
