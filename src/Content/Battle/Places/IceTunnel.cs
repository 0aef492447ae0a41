/*
 * Builds a tunnel of ice from three repeated pieces: Block for the walls, Crystal for clusters and
 * Post for the lanterns that light it. Things lines the passage with them and Backdrop closes its
 * far end with larger ones. Seeds stand in for variety, so the same seed gives the same block or
 * crystal. Light starts from Daylight.Night and ignores the hour it is given, which keeps the
 * place alike at all times.
 */
using static Drossmere.Content.Levels.Mountains;

namespace Drossmere.Content.Battle.Places;

/// <summary>Under the glacier no hour counts: lanterns, icicles and a blue that never ends.</summary>
internal sealed class IceTunnel() : Battleground("IceTunnel")
{
    private static readonly Colour Ice = 0x9FD3EC;

    protected override float Horizon => -20;

    /// <summary>
    /// The floor darkens from 2 off the middle by 0.1 per unit, up to 0.3 at a distance of 5, so
    /// the eye stays on the passage.
    /// </summary>
    protected override Colour Ground(float x, float z) => Colour.FromHex(0xA9D2E8).Mix(0xDDF0FA, Math.Clamp((Patches(x * 1.1f, z * 1.7f) * 1.5f) - 0.3f, 0, 1)).Darker(Math.Clamp((MathF.Abs(x) - 2) * 0.1f, 0, 0.3f));

    /// <summary>
    /// The three farthest pairs of blocks are pushed 0.7 to the right, which bends the tunnel. The
    /// side goes into the seed, so facing blocks differ: the first pair gets -3 and 3.
    /// </summary>
    protected override Shape Things() =>
    [
        Each(7, i => Both(side => Block(i + (side * 3)).At((side * (2.9f + (i % 2 * 0.5f))) + (i < 3 ? 0.7f : 0), 0, -8 + (i * 1.9f)))),
        Each(12, i => Crystal(0.5f + (i % 4 * 0.25f), i).At((i % 2 == 0 ? -1 : 1) * (2.1f + (i % 3 * 0.3f)), 0, -7.4f + (i * 1.05f))),
        Seen(-1.4f, -4.4f, Post()), Seen(1.8f, -5, Post()), Post().At(-2, 0, -0.6f), Post().At(2.1f, 0, 1), Seen(0.3f, -8.4f, Post()),
        Group(Each(2, i => Box(12, 0.05f, 0.06f, Paint.Steel.Darker(0.1f)).Turn(85).At((i - 0.5f) * 0.5f, 0.02f, 0)), Each(16, i => Box(0.8f, 0.03f, 0.12f, Paint.Wood.Darker(0.1f)).At(0, 0, -6 + (i * 0.75f)))).At(1.2f, 0, -1),
        Boxes(3, 0.32f).Turn(12).At(-2.2f, 0, -2.6f),
        Icicles(5.6f, 26, 1.5f, 4).At(0.8f, 4.3f, -5.6f), Icicles(6, 30, 1.1f, 9).At(1.2f, 4.6f, -7.6f),
    ];

    /// <summary>Where the tunnel bends, and there is only ice.</summary>
    protected override Shape Backdrop() =>
    [
        Each(11, i => Block(i * 2).Scale(2.1f).At(-9 + (i * 2), 0, -12 - (i % 3 * 0.9f))),
        Each(9, i => Block(i * 5).Scale(3).At(-12 + (i * 3.1f), 0, -16)),
        Each(10, i => Crystal(1.6f + (i % 3 * 0.6f), i * 3).At(-5 + (i * 1.3f), 0, -10.4f)),
    ];

    /// <summary>The same by day and by night.</summary>
    protected override Daylight Light(Daylight hour) => Daylight.Night with
    {
        SunDirection = Daylight.Direction(-24, 62),
        Sun = new(0.34f, 0.52f, 0.72f),
        Above = new(0.17f, 0.3f, 0.46f),
        Below = new(0.1f, 0.18f, 0.3f),
        Fill = new(0.13f, 0.18f, 0.25f),
        Lamps = new(2.4f, 1.5f, 0.62f),
        SkyTop = 0x14304F,
        SkyMiddle = 0x2F6B94,
        SkyBottom = 0x4F9AC0,
        Stars = 0,
        HazeStart = 3,
        HazeEnd = 24,
        Vignette = 0.3f,
    };

    /// <summary>
    /// Seeds may be negative here, and the remainder in C# keeps the sign. Math.Abs keeps the
    /// height to 2.8, 3.3 or 3.8; seed -2 gives 3.8, where without it the block would shrink to
    /// 1.8.
    /// </summary>
    private static Shape Block(int seed) => Box(1.9f, 2.8f + (Math.Abs(seed) % 3 * 0.5f), 1.7f, Ice.Tone(Chance(seed) * 0.08f).Darker(0.12f), 0.22f).Taper(0.72f).Lean(Chance(seed * 3) * 7).Turn(seed * 41);

    /// <summary>
    /// Three shafts of 1, 0.75 and 0.5 times the height, the middle one upright and the outer ones
    /// leaning 20 degrees apart from it. An odd seed flips the leaning, so neighbours do not look
    /// like copies.
    /// </summary>
    private static Shape Crystal(float height, int seed) => Each(3, i =>
        Cylinder(height * 0.15f, height * (1 - (i * 0.25f)), Ice.Lighter(0.25f + (i * 0.1f)), 0.01f, sides: 6).Lean((i - 1) * 20 * (seed % 2 == 0 ? 1 : -1)).Turn(seed * 40).At((i - 1) * height * 0.14f, 0, i % 2 * 0.06f)).Shining(0.12f);

    /// <summary>A post with a lantern, for whoever comes home late.</summary>
    private static Shape Post() =>
    [
        Cylinder(0.035f, 1.25f, Paint.Wood), Rod(new(0, 1.18f, 0), new(0.24f, 1.24f, 0), 0.02f, Paint.Wood),
        Lantern(0.24f).At(0.24f, 0.92f, 0), Ball(0.05f, Paint.Lamplight, 8).AsStreetLamp(1.2f).At(0.24f, 1.02f, 0),
        Shape.Light(2.2f, 2.6f, outdoors: true).At(0.24f, 1, 0.2f),
    ];
}
