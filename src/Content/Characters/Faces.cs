/*
 * Draws heads and their changing faces, and lends Soft to the other clothing and hair code.
 * FigureKit bakes the skull once and makes a separate face part for each Mood, lifting both by
 * HeadHeight, so the two must keep the same origin. Zombies branch off to ZombieFaces at the start
 * of Skull and Face.
 */
namespace Drossmere.Content.Characters;

/// <summary>How somebody feels, as far as a face can tell.</summary>
public enum Mood
{
    /// <summary>
    /// Has no case of its own: the default arms give it open eyes and a closed mouth, as they would
    /// any mood added without one.
    /// </summary>
    Calm,
    Happy,
    Asleep,
    /// <summary>
    /// Keeps the calm eyes; the brows rise from 0.045 to 0.058 and slant 16 degrees instead of 8.
    /// </summary>
    Surprised,
}

/// <summary>Heads and the faces on them, drawn round the middle of the head.</summary>
internal static class Faces
{
    private static readonly Colour Dark = 0x2B1D22;
    private static readonly Colour Lips = 0x8A3D36;
    private static readonly Colour Mouth = 0x6E2B2A;

    /// <summary>A head without a face.</summary>
    public static Shape Skull(Look look) => look.IsZombie ? ZombieFaces.Skull(look.Skin) :
    [
        Soft(0.25f, 0.235f, 0.222f, look.Skin, 0.1f, detail: 3).Bend(Egg),
        Both(side => Ball(0.02f, 0.032f, 0.024f, look.Skin.Darker(0.05f), 7).At(side * 0.125f, -0.012f, -0.004f)),
        Ball(0.017f, 0.014f, 0.014f, look.Skin.Mix(Paint.Terracotta, 0.16f), 7).At(0, -0.024f, 0.115f),
    ];

    /// <summary>What changes with the mood.</summary>
    public static Shape Face(Look look, Mood mood) => look.IsZombie ? ZombieFaces.Face(look.Skin, mood) :
    [
        Both(side => Eye(mood).At(side * 0.054f, 0, 0.1075f)),
        Both(side => Ball(0.02f, 0.013f, 0.008f, look.Skin.Mix(Paint.Red, 0.3f), 7).Flat().At(side * 0.083f, -0.04f, 0.099f)),
        Both(side => Box(0.038f, 0.0095f, 0.008f, look.Hair, 0.003f).Lean(side * (mood == Mood.Surprised ? -16 : -8))
            .At(side * 0.054f, mood == Mood.Surprised ? 0.058f : 0.045f, 0.108f)),
        mood switch
        {
            Mood.Happy => [Ball(0.032f, 0.02f, 0.008f, Mouth, 10).At(0, -0.058f, 0.1055f), Box(0.04f, 0.009f, 0.005f, Paint.White, 0.002f).At(0, -0.052f, 0.11f)],
            Mood.Asleep => Ball(0.01f, 0.01f, 0.006f, Mouth, 7).At(0, -0.06f, 0.107f),
            Mood.Surprised => Ball(0.014f, 0.02f, 0.008f, Mouth, 8).At(0, -0.062f, 0.1055f),
            _ => Arc(0.028f, 0.014f, 0.0045f, Lips, 150).At(0, -0.05f, 0.108f),
        },
    ];

    /// <summary>A line drawn from left to right, hanging down in the middle, or standing up with a negative height.</summary>
    public static Shape Arc(float width, float height, float thickness, Colour colour, float degrees = 180)
    {
        const int steps = 6;
        // The angle runs evenly from minus half to plus half of degrees, so width is half the
        // span. At 180 the ends lie at height 0; at 150 they reach 0.966 of the width and already
        // hang by 0.259 of the height. The cast prevents whole-number division.
        var points = Enumerable.Range(0, steps + 1)
            .Select(i => ((i / (float)steps) - 0.5f) * degrees * MathF.PI / 180)
            .Select(angle => new Vector3(MathF.Sin(angle) * width, -MathF.Cos(angle) * height, 0)).ToArray();
        return Tube(thickness, colour, points).Flat();
    }

    /// <summary>A cushion round the origin.</summary>
    public static Shape Soft(float width, float height, float depth, Colour colour, float? radius = null, int detail = 0) =>
        Cushion(width, height, depth, colour, radius, detail).At(0, -height / 2, 0);

    /// <summary>
    /// Narrows only above the middle, to 0.847 at the crown, and widens below it to 1.029 at the
    /// chin. Both halves give 1 at height 0, so they join without a step.
    /// </summary>
    private static Vector3 Egg(Vector3 p) => p with { X = p.X * (1 - (1.3f * MathF.Max(0, p.Y)) + (0.25f * MathF.Max(0, -p.Y))) };

    /// <summary>
    /// The glint is not mirrored: it sits on the same side in both eyes, as from one light.
    /// </summary>
    private static Shape Eye(Mood mood) => mood switch
    {
        Mood.Happy => Arc(0.021f, -0.018f, 0.006f, Dark).At(0, -0.008f, 0.003f),
        Mood.Asleep => Arc(0.021f, 0.014f, 0.0055f, Dark).At(0, 0.008f, 0.003f),
        _ => Group(Ball(0.0185f, 0.027f, 0.011f, Dark, 8), Ball(0.0062f, 0.0078f, 0.004f, Paint.White, 6).At(0.006f, 0.011f, 0.009f)).Flat(),
    };
}
