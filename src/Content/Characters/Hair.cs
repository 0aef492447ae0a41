/*
 * Builds hair from overlapping cushions and balls, sized to the skull in Faces. Several styles
 * start from Cap and add only what marks them out; the others cover the head with pieces of their
 * own or leave the top bare. Heights count from the middle of the head, because FigureKit lifts
 * the whole head group afterwards. UnderHat is applied to finished hair and shrinks it towards
 * that middle: the top of Cap sinks from 0.132 to 0.092.
 */
using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Characters;

/// <summary>Hair and beards, drawn round the middle of the head.</summary>
internal static class Hair
{
    /// <summary>
    /// The forelock is set to one side and reaches further forward than Cap, which ends at 0.101.
    /// </summary>
    public static Shape Short(Colour colour) =>
    [
        Cap(colour),
        Soft(0.17f, 0.05f, 0.06f, colour, 0.024f).Tip(18).Lean(-8).At(0.03f, 0.098f, 0.085f),
    ];

    /// <summary>
    /// The side and back pieces begin about 0.05 above the lower edge of the top piece, so no skin
    /// shows between them, and end near the chin at -0.12. They are a little darker to set them
    /// off.
    /// </summary>
    public static Shape Bob(Colour colour) =>
    [
        Soft(0.272f, 0.135f, 0.24f, colour, 0.064f).At(0, 0.066f, -0.012f),
        Both(side => Soft(0.05f, 0.17f, 0.17f, colour.Darker(0.04f), 0.024f).At(side * 0.118f, -0.035f, -0.01f)),
        Soft(0.26f, 0.19f, 0.07f, colour.Darker(0.06f), 0.034f).At(0, -0.03f, -0.092f),
        Soft(0.17f, 0.055f, 0.04f, colour, 0.019f).Tip(14).Lean(10).At(-0.035f, 0.088f, 0.1f),
    ];

    /// <summary>Combed back into a knot.</summary>
    public static Shape Bun(Colour colour, Colour ribbon) =>
    [
        Cap(colour),
        Ball(0.062f, 0.056f, 0.062f, colour, 10).At(0, 0.155f, -0.03f),
        Cylinder(0.045f, 0.018f, ribbon).At(0, 0.112f, -0.03f),
    ];

    /// <summary>A cloud of curls.</summary>
    public static Shape Curls(Colour colour) =>
    [
        Ball(0.155f, 0.12f, 0.125f, colour, 12).At(0, 0.055f, -0.04f),
        Each(7, i => Ball(0.052f, colour.Tone((i % 3 * 0.04f) - 0.02f), 8)
            .At(MathF.Cos(i * 0.52f) * 0.135f, 0.05f + (MathF.Sin(i * 0.52f) * 0.095f), 0.03f - (i % 2 * 0.03f))),
        Each(5, i => Ball(0.055f, colour.Tone(i % 2 * 0.05f), 8).At((i - 2) * 0.06f, -0.01f - (i % 2 * 0.03f), -0.12f)),
    ];

    /// <summary>Two braids over the shoulders.</summary>
    public static Shape Braids(Colour colour, Colour ribbon) =>
    [
        Cap(colour),
        Soft(0.2f, 0.04f, 0.05f, colour, 0.02f).Tip(16).At(0, 0.096f, 0.09f),
        Both(side => Each(3, i => Ball(0.034f - (i * 0.003f), colour.Tone(i % 2 * 0.05f), 8).At(side * (0.135f + (i * 0.006f)), -0.05f - (i * 0.045f), 0.015f))),
        Both(side => Ball(0.022f, ribbon, 7).At(side * 0.152f, -0.18f, 0.015f)),
    ];

    /// <summary>A quiff like a breaking wave.</summary>
    public static Shape Quiff(Colour colour) =>
    [
        Cap(colour),
        Each(4, i => Soft(0.15f - (i * 0.012f), 0.075f, 0.075f, colour.Tone(i * 0.03f), 0.034f).Tip(-20 - (i * 16)).At(0.01f, 0.125f + (i * 0.017f), 0.075f - (i * 0.036f))),
    ];

    /// <summary>Only a wreath round a bald top.</summary>
    public static Shape Wreath(Colour colour) =>
    [
        Both(side => Soft(0.045f, 0.1f, 0.13f, colour, 0.02f).At(side * 0.114f, 0.005f, -0.04f)),
        Soft(0.21f, 0.1f, 0.045f, colour, 0.02f).At(0, -0.005f, -0.1f),
    ];

    /// <summary>
    /// Bends the opposite way to the skull's crown: 1.132 times as wide at the top, to reach the
    /// cheeks, and 0.868 at the bottom.
    /// </summary>
    public static Shape Beard(Colour colour) =>
    [
        Soft(0.258f, 0.11f, 0.2f, colour, 0.045f).Bend(p => new(p.X * (1 + (2.4f * p.Y)), p.Y, p.Z)).At(0, -0.085f, 0.022f),
        Moustache(colour, 0.052f),
    ];

    /// <summary>
    /// The width is roughly the reach of one side, not of the whole. The inner balls cross the
    /// middle by 0.08 of it and so join up; the outer ones lean the other way and sit further back,
    /// following the curve of the face.
    /// </summary>
    public static Shape Moustache(Colour colour, float width) => Both(side =>
    [
        Ball(width * 0.46f, 0.016f, 0.014f, colour, 8).Lean(side * -12).Turn(side * 16).At(side * width * 0.38f, -0.047f, 0.115f),
        Ball(width * 0.2f, 0.013f, 0.012f, colour, 7).Lean(side * 30).Turn(side * 30).At(side * width * 0.86f, -0.052f, 0.115f - (width * 0.2f)),
    ]);

    /// <summary>Pressed flat, so that it does not look out at the top of a hat.</summary>
    public static Shape UnderHat(this Shape hair) => hair.Scale(0.97f, 0.7f, 0.96f);

    /// <summary>
    /// Rises 0.0145 above the skull's top at 0.1175 and covers its back, but its front at 0.101
    /// stays behind the forehead at 0.111, leaving the face free.
    /// </summary>
    private static Shape Cap(Colour colour) =>
    [
        Soft(0.264f, 0.122f, 0.23f, colour, 0.058f).At(0, 0.071f, -0.014f),
        Soft(0.258f, 0.17f, 0.11f, colour.Darker(0.05f), 0.048f).At(0, 0, -0.066f),
    ];
}
