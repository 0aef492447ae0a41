/*
 * Builds a snowy pass: a trodden path between banks, with firs, sledges and snowmen along it and
 * peaks behind. Ground and Height both work from the distance to the middle, so the path stays on
 * the flat part. Light keeps the given hour but ties the northern lights to its stars.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Mountains;

namespace Drossmere.Content.Battle.Places;

/// <summary>Firs deep in snow, sledges, and snowmen who look more awake than they should.</summary>
internal sealed class PinePass() : Battleground("PinePass")
{
    protected override Colour Ground(float x, float z) => Paint.Snow.Lighter(0.4f).Mix(Trodden, Math.Clamp((1.7f - MathF.Abs(x) + (Patches(x * 1.5f, z) * 0.6f)) * 0.8f, 0, 0.55f));

    /// <summary>
    /// Banks start 2.9 from the middle and gain 1.4 over the next 4; beyond z = -5 that middle
    /// shifts to x = 0.8. The second part adds hills from z = -10, at full strength by -30.
    /// </summary>
    protected override float Height(float x, float z) =>
        (1.4f * Math.Clamp((MathF.Abs(x - (z < -5 ? 0.8f : 0)) - 2.9f) / 4, 0, 1)) + (Math.Clamp((-z - 10) / 20, 0, 1) * (1.4f + MathF.Sin(x * 0.3f)));

    protected override Shape Things() =>
    [
        Seen(-2, -4.6f, Fir(2.4f, 1)), Seen(2.3f, -5.2f, Fir(2.7f, 2)), Seen(-1.5f, -7.4f, Fir(2.9f, 3)), Seen(2.7f, -7.8f, Fir(3, 4)), Seen(-3, -6.4f, Fir(2.6f, 8)),
        Each(9, i => On((i % 2 == 0 ? -1 : 1) * (3.2f + (i % 3 * 0.9f)), -3.4f + (i * 1.1f), Fir(2 + (i % 3 * 0.4f), i + 4))),
        Seen(1.2f, -4.7f, Snowman().Scale(1.4f)), Snowman().Scale(1.1f).Turn(40).At(-2.3f, 0, -2.2f),
        Sledge().Scale(1.5f).Turn(-30).At(2.3f, 0, -2.2f), Sledge().Scale(1.4f).Turn(60).Lean(16).At(-2.2f, 0.02f, 1.5f),
        Footprints(new Vector2(-0.6f, 6), new Vector2(-0.3f, -8), 34), SkiTrack(new Vector2(1.7f, 6), new Vector2(1.5f, -9), 0.4f),
        Boulder(0.7f, 0.4f, 0.5f, 3).At(2.5f, 0, 2), Seen(-1.3f, -3.6f, Railway.PlatformLamp(Paint.Red, 1.3f)), Railway.PlatformLamp(Paint.Red, 1.3f).Turn(180).At(1.9f, 0, 0.2f),
        Snowfall(new Vector2(-4, -8), new Vector2(4.5f, 5), 34, 2),
    ];

    /// <summary>
    /// The remainders scatter the firs without chance: i = 1 lands at x = 9, z = -18.5. Columns
    /// repeat after 30 trees, but the rows repeat after 11, so none of the 34 share a spot.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Peak(9, 7, 2).At(-3, 0, -26), Peak(11, 9, 5).At(6, 0, -29), Peak(8, 6, 9).At(14, 0, -27), Peak(9, 6.6f, 3).At(-13, 0, -27),
        Each(34, i => On(-14 + (i * 53 % 30), -11.5f - (i * 29 % 11), Fir(2.3f + (i % 4 * 0.4f), i, 7))),
        On(1.2f, -13, Chalet(1.5f, 0x8A5A42)),
    ];

    /// <summary>
    /// The extra blue fades as the lamps come on: a share of 0.6 at lamp level 0, none at 1.
    /// </summary>
    protected override Daylight Light(Daylight hour) => hour with { HazeEnd = 50, NorthernLights = hour.Stars, SkyTop = hour.SkyTop.Mix(0x5FB0E2, 0.6f * (1 - hour.StreetLampLevel)) };
}
