/*
 * Builds a factory hall of copper vats, pipes, flasks and steam before a wall of lit windows. Vat,
 * Pipe and Flask make the parts, and Tonic is the one green that runs through them, the spills on
 * the floor and the sign. Ground decides between painted stripes and spilt tiles, and Light mixes
 * green into the sky of the hour it is given. It also keeps the street lamp level at 0.7 or more,
 * so lamps stay lit by day.
 */
using Drossmere.Content.Levels;

namespace Drossmere.Content.Battle.Places;

/// <summary>Where the tonic against sleep was brewed: pipes, steam, and bottles that glow.</summary>
internal sealed class NevernapWorks() : Battleground("NevernapWorks")
{
    private static readonly Colour Tonic = 0x8FE06A;
    private static readonly Colour Plaster = 0x8A86A8;

    protected override float Horizon => -22;

    protected override Colour Ground(float x, float z)
    {
        // Floor rather than a plain cast, which would round towards zero and make the tiles on
        // either side of 0 merge into one of double width.
        var tile = ((int)MathF.Floor(x / 0.9f) + (int)MathF.Floor(z / 0.9f)) % 2 == 0 ? 0.05f : -0.03f;
        // Spills begin where Patches passes about 0.54 and stop growing at about 0.77, so at most
        // 0.55 of the tile's colour is replaced.
        var spill = Math.Clamp((Patches(x * 1.3f, (z * 1.3f) + 4) * 2.4f) - 1.3f, 0, 0.55f);
        var stripe = MathF.Abs(MathF.Abs(x) - 2.05f) < 0.09f;
        // Stripes come first and take neither tile nor spill, so the paint stays unbroken. They
        // lie from 1.96 to 2.14 on both sides of the middle and change colour about each 0.45
        // along z.
        return stripe ? (int)MathF.Floor((z * 2.2f) + 40) % 2 == 0 ? Paint.Gold : Paint.Ink : Colour.FromHex(0xB0A8BC).Tone(tile).Mix(Tonic, spill);
    }

    /// <summary>
    /// The two gears turn opposite ways because they touch: their sizes add up to 0.84 and their
    /// centres are about 0.81 apart. Moving one alone pulls them apart.
    /// </summary>
    protected override Shape Things() =>
    [
        Seen(-1.8f, -6, Vat(0.75f, 2)), Seen(0.4f, -7.4f, Vat(0.9f, 2.5f)), Seen(2.5f, -6.2f, Vat(0.7f, 1.8f)),
        Pipe(new(-3.2f, 2.6f, -4.6f), new(4, 2.6f, -4.9f), 0.12f, Paint.Copper), Pipe(new(-2.5f, 0, -4.6f), new(-2.5f, 2.6f, -4.6f), 0.12f, Paint.Copper), Pipe(new(3.4f, 0, -4.9f), new(3.4f, 2.6f, -4.9f), 0.12f, Paint.Copper),
        Pipe(new(-2.9f, 0.2f, -4), new(-2.9f, 0.2f, 5), 0.14f, Plaster.Lighter(0.2f)), Pipe(new(-2.9f, 0.5f, -4), new(-2.9f, 0.5f, 5), 0.09f, Paint.Teal),
        Conveyor(3.4f, 0.42f, Paint.Teal, 7, i => Flask(0.34f, i)).Turn(-80).At(2.9f, 0, -1.5f),
        Each(5, i => Flask(0.5f + (i % 2 * 0.2f), i).At(-2.4f + (i % 2 * 0.3f), 0, -3.4f + (i * 0.5f))),
        Steam(1.3f, 4, 0.12f).At(-2.5f, 2.7f, -4.5f), Steam(1.5f, 4, 0.14f).At(2.1f, 2.5f, -6.9f), Steam(0.9f, 3, 0.09f).At(-2.9f, 0.6f, 0.6f),
        Boxes(3, 0.34f, 0x8E79AE).Turn(14).At(2.5f, 0, -3.7f), Gear(0.5f, Paint.Brass, 12).Moving(Motions.Spin(z: 30)).At(-0.9f, 2.7f, -4.5f), Gear(0.34f, Paint.Copper, 9).Moving(Motions.Spin(z: -44)).At(-0.2f, 3.1f, -4.5f),
    ];

    /// <summary>
    /// Depth sets what covers what: the wall is at z = -11.2, its windows at -10.9 and the letters
    /// at -10.85. The chimneys stand behind at -14 and show because the lowest, at 5.5, just tops
    /// the wall's 5.4.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Box(26, 5.4f, 0.5f, Plaster, 0.02f).At(1, 0, -11.2f),
        Each(9, i => Box(1.3f, 2.1f, 0.1f, Paint.Lamplight, 0.01f).AsStreetLamp(0.6f).At(-9 + (i * 2.5f), 1.7f, -10.9f)), Each(9, i => Box(0.06f, 2.1f, 0.16f, Plaster.Darker(0.2f), 0).At(-9 + (i * 2.5f), 1.7f, -10.9f)),
        PipeLetters.Write("NEVERNAP", 0.75f, Tonic, 0.15f).Shining(0.9f).At(-0.9f, 4.25f, -10.85f),
        Each(4, i => Group(Cylinder(0.6f, 5.5f + i, 0xA8707A, 0.42f, sides: 14), Cylinder(0.46f, 0.3f, Paint.Cream, sides: 14).At(0, 5 + i, 0), Steam(2, 4, 0.4f).At(0, 5.6f + i, 0)).At(-6 + (i * 4.4f), 0, -14)),
    ];

    /// <summary>The air is green here, by day and by night.</summary>
    protected override Daylight Light(Daylight hour) => hour with
    {
        SkyTop = hour.SkyTop.Mix(0x5A5488, 0.55f),
        SkyMiddle = hour.SkyMiddle.Mix(0x9FC08A, 0.5f),
        SkyBottom = hour.SkyBottom.Mix(0xC9DE9A, 0.5f),
        Above = Vector3.Lerp(hour.Above, new(0.26f, 0.36f, 0.36f), 0.35f),
        StreetLampLevel = MathF.Max(0.7f, hour.StreetLampLevel),
        HazeEnd = 26,
    };

    private static Shape Pipe(Vector3 from, Vector3 to, float radius, Colour colour)
    {
        // The cast drops the fraction: a pipe of 2.6 gets 2 rings, at a quarter and three quarters
        // of its length. Below 1.1 there are none and the plain rod remains.
        var rings = (int)(Vector3.Distance(from, to) / 1.1f);
        return
        [
            Rod(from, to, radius, colour),
            Each(rings, i => Ball(radius * 1.32f, colour.Lighter(0.15f), 9).At(Vector3.Lerp(from, to, (i + 0.5f) / rings))),
        ];
    }

    /// <summary>A kettle as tall as a house, with a window to see it bubble.</summary>
    private static Shape Vat(float radius, float height) =>
    [
        Cylinder(radius, height, Paint.Copper, sides: 20, bevel: 0.05f), Lathe(Paint.Copper.Lighter(0.12f), (radius, 0), (radius * 0.8f, radius * 0.4f), (radius * 0.2f, radius * 0.6f), (0, radius * 0.62f)).At(0, height, 0),
        Each(3, i => Cylinder(radius * 1.03f, 0.07f, Paint.Brass, sides: 20).At(0, height * (0.14f + (i * 0.36f)), 0)),
        Cylinder(radius * 0.42f, 0.08f, Paint.Brass, sides: 16).Tip(90).At(0, height * 0.56f, radius * 0.96f), Cylinder(radius * 0.34f, 0.1f, Tonic, sides: 16).Tip(90).At(0, height * 0.56f, radius * 0.96f).AsStreetLamp(0.9f),
        Shape.Light(1.2f, 1.8f, outdoors: true).At(0, height * 0.5f, radius + 0.4f),
    ];

    /// <summary>
    /// All measures are shares of size, so flasks scale as a whole. Neck and cork start 0.02 below
    /// the top of the part beneath them, which hides the seams; the seed only shifts the tone.
    /// </summary>
    private static Shape Flask(float size, int seed) =>
    [
        Cylinder(size * 0.24f, size * 0.6f, Tonic.Tone(seed % 3 * 0.06f), sides: 10, bevel: size * 0.05f).Shining(0.45f), Cylinder(size * 0.1f, size * 0.26f, Tonic.Lighter(0.2f), sides: 8).At(0, size * 0.58f, 0).Shining(0.4f),
        Cylinder(size * 0.12f, size * 0.1f, Paint.Wood, sides: 8).At(0, size * 0.82f, 0), Box(size * 0.3f, size * 0.22f, size * 0.1f, Paint.Cream, 0.004f).At(0, size * 0.16f, size * 0.2f),
    ];
}
