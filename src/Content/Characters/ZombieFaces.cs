using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Characters;

/// <summary>Green heads that have not slept for weeks: one eye larger than the other, heavy lids, a hanging jaw.</summary>
internal static class ZombieFaces
{
    private static readonly Colour Eyeball = 0xFFF7D2;
    private static readonly Colour Pupil = 0x3A2030;
    private static readonly Colour Mouth = 0x4A2436;
    private static readonly Colour Tooth = 0xFFF3D0;

    public static Shape Skull(Colour skin) =>
    [
        Soft(0.25f, 0.225f, 0.222f, skin, 0.095f, detail: 3).Bend(p => p with { X = p.X * (1 - (0.85f * MathF.Max(0, p.Y))) }).At(0, 0.008f, 0),
        Soft(0.17f, 0.05f, 0.17f, skin.Lighter(0.06f), 0.022f).At(0, -0.095f, 0.02f),
        Both(side => Ball(0.018f, 0.03f, 0.022f, skin.Darker(0.06f), 7).At(side * 0.125f, -0.006f, -0.004f)),
        Soft(0.18f, 0.026f, 0.03f, skin.Darker(0.08f), 0.012f).Tip(8).At(0, 0.055f, 0.1f),
        Ball(0.014f, 0.012f, 0.01f, skin.Darker(0.12f), 7).At(0, -0.02f, 0.113f),
    ];

    public static Shape Face(Colour skin, Mood mood) => mood == Mood.Asleep ? Asleep(skin) : Awake(skin);

    private static Shape Awake(Colour skin) =>
    [
        Group(Ball(0.034f, 0.036f, 0.017f, Eyeball, 10).At(-0.05f, 0.016f, 0.103f), Ball(0.027f, 0.029f, 0.016f, Eyeball, 9).At(0.054f, 0.012f, 0.103f)).Shining(0.45f).Flat(),
        Ball(0.0105f, 0.0125f, 0.006f, Pupil, 7).At(-0.044f, 0.01f, 0.1185f).Flat(),
        Ball(0.0085f, 0.0105f, 0.006f, Pupil, 7).At(0.05f, 0.012f, 0.1175f).Flat(),
        Both(side => Arc(0.034f, 0.036f, 0.0055f, skin.Mix(Paint.ZombieViolet, 0.55f), 100).At(side * 0.052f, 0.007f, 0.107f)),
        Both(side => Soft(0.07f, 0.022f, 0.03f, skin.Darker(0.05f), 0.01f).Tip(-10).At(side * 0.052f, 0.038f, 0.106f)),
        Ball(0.044f, 0.02f, 0.014f, Mouth, 11).At(0, -0.062f, 0.104f).Flat(),
        Box(0.016f, 0.015f, 0.008f, Tooth, 0.003f).At(-0.018f, -0.056f, 0.114f).Flat(),
        Box(0.014f, 0.014f, 0.008f, Tooth, 0.003f).At(0.021f, -0.078f, 0.113f).Flat(),
    ];

    /// <summary>Happy at last.</summary>
    private static Shape Asleep(Colour skin) =>
    [
        Both(side => Ball(0.033f, 0.033f, 0.015f, skin.Lighter(0.1f), 9).At(side * 0.052f, 0.012f, 0.101f)),
        Both(side => Arc(0.026f, 0.014f, 0.0055f, Pupil).At(side * 0.052f, 0.012f, 0.117f)),
        Arc(0.036f, 0.016f, 0.006f, Mouth, 150).At(0, -0.05f, 0.115f),
    ];
}
