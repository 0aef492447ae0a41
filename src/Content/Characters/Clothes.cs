/*
 * Builds garments as shapes that lie over the torso FigureKit draws, whose shirt is 0.205 wide and
 * reaches 0.075 to the front. Offsets alone hold a garment together: trimmings sit slightly
 * further out than the cloth beneath, so whoever moves one piece must move what lies on it. Soft
 * is centred on its origin, and bends rely on that, so they come before At. Coat keeps its top at
 * 0.205 for any length; the default 0.1 puts its hem at -0.065. FigureKit scales torso and OnBody
 * together for broad figures.
 */
using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Characters;

/// <summary>What is worn over shirt and trousers, drawn with the hips at the origin and the neck at 0.205.</summary>
internal static class Clothes
{
    /// <summary>
    /// The front of the bib lies at 0.071 + 0.014 = 0.085, so the pocket, 0.01 deep round 0.086,
    /// stands out by 0.006 instead of sinking in.
    /// </summary>
    public static Shape Dungarees(Colour colour) =>
    [
        Soft(0.135f, 0.12f, 0.028f, colour, 0.012f).At(0, 0.085f, 0.071f),
        Both(side => Box(0.026f, 0.075f, 0.014f, colour).Tip(-24).At(side * 0.058f, 0.14f, 0.07f)),
        Both(side => Box(0.026f, 0.14f, 0.014f, colour).At(side * 0.058f, 0.06f, -0.078f)),
        Both(side => Ball(0.01f, 0.01f, 0.006f, Paint.Gold, 6).At(side * 0.05f, 0.135f, 0.087f)),
        Soft(0.066f, 0.045f, 0.01f, colour.Lighter(0.25f), 0.004f).At(0, 0.07f, 0.086f),
    ];

    /// <summary>
    /// The skirt's bend works on heights from -0.07 to 0.07, so it widens to 1.063 at the hem and
    /// narrows to 0.937 at the waist. It ends at -0.064 behind, short of the trousers' -0.079,
    /// where the bow is tied.
    /// </summary>
    public static Shape Apron(Colour colour, Colour pocket) =>
    [
        Soft(0.15f, 0.15f, 0.026f, colour, 0.012f).At(0, 0.1f, 0.072f),
        Soft(0.222f, 0.14f, 0.16f, colour, 0.05f).Bend(p => p with { X = p.X * (1 - (0.9f * p.Y)), Z = p.Z * (1 - (0.6f * p.Y)) }).At(0, -0.002f, 0.016f),
        Both(side => Box(0.018f, 0.06f, 0.012f, colour.Darker(0.05f)).Tip(-50).At(side * 0.055f, 0.165f, 0.062f)),
        Soft(0.09f, 0.045f, 0.012f, pocket, 0.005f).At(0, 0.012f, 0.098f),
        Both(side => Soft(0.05f, 0.03f, 0.016f, colour, 0.008f).Lean(side * 30).At(side * 0.028f, 0.045f, -0.088f)),
    ];

    /// <summary>A long coat, open at the foot.</summary>
    public static Shape Coat(Colour colour, Colour buttons, float length = 0.1f) =>
    [
        Soft(0.246f, 0.17f + length, 0.19f, colour, 0.06f).Bend(p => new(p.X * (1 - (0.6f * p.Y)), p.Y, p.Z * (1 - (0.4f * p.Y)))).At(0, 0.12f - (length / 2), -0.002f),
        Both(side => Box(0.036f, 0.08f, 0.012f, colour.Lighter(0.2f), 0.004f).Lean(side * 18).Tip(-6).At(side * 0.036f, 0.112f, 0.09f)),
        Box(0.01f, 0.15f + length, 0.02f, colour.Darker(0.18f), 0.003f).At(0, 0.035f - length, 0.084f),
        Each(3, i => Ball(0.01f, 0.01f, 0.006f, buttons, 6).At(0.026f, 0.1f - (i * 0.05f), 0.1f)),
    ];

    /// <summary>
    /// Each front is 0.1 wide round 0.058, which leaves a gap of 0.016 in the middle for the shirt
    /// to show.
    /// </summary>
    public static Shape Waistcoat(Colour colour) =>
    [
        Both(side => Soft(0.1f, 0.17f, 0.156f, colour, 0.03f).At(side * 0.058f, 0.125f, 0.008f)),
        Soft(0.21f, 0.17f, 0.07f, colour, 0.03f).At(0, 0.125f, -0.05f),
        Each(3, i => Ball(0.009f, 0.009f, 0.006f, Paint.Gold, 6).At(0.02f, 0.16f - (i * 0.04f), 0.09f)),
    ];

    /// <summary>
    /// The hanging end is three pieces 0.04 high, set 0.034 apart so that they overlap; the middle
    /// one has the stripe.
    /// </summary>
    public static Shape Scarf(Colour colour, Colour stripe) =>
    [
        Soft(0.175f, 0.05f, 0.16f, colour, 0.024f).At(0, 0.2f, 0.004f),
        Each(3, i => Soft(0.05f, 0.04f, 0.024f, i == 1 ? stripe : colour, 0.01f).Tip(-8).At(0.05f, 0.168f - (i * 0.034f), 0.088f)),
    ];

    /// <summary>
    /// Multiplying by side makes both wings flare outwards: the height factor is 0.96 at the outer
    /// edge and 0.24 at the knot.
    /// </summary>
    public static Shape BowTie(Colour colour) =>
    [
        Both(side => Soft(0.045f, 0.034f, 0.02f, colour, 0.009f).Bend(p => new(p.X, p.Y * (0.6f + (side * p.X * 16)), p.Z)).At(side * 0.026f, 0.185f, 0.086f)),
        Ball(0.011f, colour.Darker(0.15f), 6).At(0, 0.185f, 0.09f),
    ];

    /// <summary>Rings round the trunk, for jumpers.</summary>
    public static Shape Stripes(Colour colour, int count) => Each(count, i =>
        Soft(0.214f - (i * 0.005f), 0.026f, 0.159f - (i * 0.002f), colour, 0.012f).At(0, 0.06f + (i * 0.052f), 0));

    /// <summary>A cloth over both shoulders with a fringe.</summary>
    public static Shape Poncho(Colour colour, Colour stripe) =>
    [
        Lathe(colour, (0.165f, 0.03f), (0.168f, 0.045f), (0.13f, 0.13f), (0.085f, 0.195f), (0.06f, 0.212f)).Scale(1.02f, 1, 0.86f),
        Lathe(stripe, (0.157f, 0.072f), (0.142f, 0.108f)).Scale(1.03f, 1, 0.875f),
        Circle(14, 0.165f, 0.14f, _ => Ball(0.012f, 0.02f, 0.012f, stripe, 6)).At(0, 0.026f, 0),
    ];
}
