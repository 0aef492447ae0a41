/*
 * Builds a tram yard: slabs, crossing rails, parked trams and a row of numbered halls with houses
 * behind. Things places what stands in the yard, and Backdrop repeats Shed for the halls. In Shed,
 * nine stones arch over the gate in steps of 22.5 degrees; the lean counts in degrees and the
 * position in radians, where the same step is 0.3927, so both must change together.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Town;

namespace Drossmere.Content.Battle.Places;

/// <summary>Rails in all directions and trams that sleep where they stopped.</summary>
internal sealed class TramDepot() : Battleground("TramDepot")
{
    private static readonly Colour Slab = 0xA9A0A8;

    /// <summary>
    /// Floor keeps the slabs 1.4 wide across zero as well, where a bare cast would join two into
    /// one.
    /// </summary>
    protected override Colour Ground(float x, float z) => Slab.Tone((((int)MathF.Floor(x / 1.4f) + (int)MathF.Floor(z / 1.4f)) % 2 == 0 ? 0.03f : -0.02f) + (Patches(x, z) * 0.05f));

    /// <summary>
    /// Trams stand on rails only because their z matches, -4.9 for one and -7.3 for two; move a
    /// track and its trams together.
    /// </summary>
    protected override Shape Things() =>
    [
        Rails(16).Turn(82).At(0.1f, 0, -1), Rails(18).At(0, 0, -4.9f), Rails(18).At(0, 0, -7.3f), Rails(18).Turn(2).At(0, 0, 4.6f),
        Seen(1.1f, -4.9f, Tram(Paint.Brick)), Seen(-2.1f, -7.3f, Tram(Paint.Teal)), Seen(1.9f, -7.3f, Tram(0x6E6AA8)),
        Both(side => Lamppost(2).At((side * 2.4f) + 0.5f, 0, -3.4f)),
        TrafficCone().Scale(1.3f).At(-1.9f, 0, -3.2f), TrafficCone().Scale(1.3f).Lean(90).At(-1.5f, 0.1f, -3.4f), TrafficCone().Scale(1.2f).At(1.8f, 0, 3.6f),
        Boxes(3, 0.32f, 0x8E79AE).Turn(20).At(-2.5f, 0, -1.2f), Tyre(0.2f).At(2.5f, 0, -0.6f), Tyre(0.2f).At(2.55f, 0.1f, -0.62f), Barrel(0.16f, 0.4f, Paint.Teal).At(2.5f, 0, 0.4f),
        Seen(-1.5f, -5.9f, Railway.Signal()), PosterPillar().At(-3.2f, 0, 1.6f),
    ];

    /// <summary>
    /// Halls are 3 wide and 3.1 apart, so they nearly touch. Shed adds one to its number, and the
    /// gates read 1 to 5.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Each(5, i => Shed(i).At(-6 + (i * 3.1f), 0, -10.5f)),
        Each(8, i => House(2.6f, 4.2f + (i * 7 % 3 * 0.8f), 0xA49AB8, i).At(-10 + (i * 2.9f), 0, -15 - (i % 2 * 2))),
        Backdrops.Clouds(),
    ];

    /// <summary>One of the halls in which trams are kept: a round gate, a number, a saw-tooth roof.</summary>
    private static Shape Shed(int number) =>
    [
        Box(3, 2.1f, 1, 0xB9705A, 0.02f),
        Board(1, 0xC98A72, (-1.5f, 0), (1.5f, 0), (1.5f, 0.9f)).At(0, 2.1f, 0),
        Box(1.9f, 1.3f, 0.06f, Paint.Indigo.Darker(0.1f), 0).At(0, 0, 0.5f),
        Cylinder(0.95f, 0.06f, Paint.Indigo.Darker(0.1f), sides: 20).Tip(90).At(0, 1.2f, 0.47f),
        Each(9, i => Box(0.18f, 0.1f, 0.08f, Paint.Cream, 0.01f).Lean(90 - (i * 22.5f)).At(MathF.Cos(i * 0.3927f) * 1.03f, 1.17f + (MathF.Sin(i * 0.3927f) * 1.03f), 0.5f)),
        PipeLetters.Write($"{number + 1}", 0.34f, Paint.Cream, 0.06f).At(1.15f, 1.55f, 0.53f),
        Ball(0.1f, Paint.Lamplight, 9).AsStreetLamp().At(-1.2f, 1.75f, 0.58f),
    ];
}
