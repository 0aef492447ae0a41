/*
 * Builds a quay of planks with a harbour beyond it. Edge is the line that everything at the
 * waterside hangs on: colour and height of the ground, the plank rows, bollards, lampposts and the
 * water itself. Harbour is used twice, for a narrow strip with a fine step among the props and a
 * deep one with a coarse step in the background. Boats and distant scenery have fixed coordinates
 * and do not follow Edge.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Seaside;

namespace Drossmere.Content.Battle.Places;

/// <summary>Planks over the harbour, crates, nets, and gulls that count the fish.</summary>
internal sealed class FishDocks() : Battleground("FishDocks")
{
    /// <summary>Where the quay ends and the harbour begins.</summary>
    private const float Edge = -5.2f;

    protected override Colour Ground(float x, float z) => z < Edge + 0.2f ? 0x3F8FB0 : 0x9A8270;

    /// <summary>
    /// The drop comes at -5.3, a little beyond the colour change at -5, so the rim of the quay
    /// already has the water's colour before it falls away.
    /// </summary>
    protected override float Height(float x, float z) => z < Edge - 0.1f ? -0.4f : 0;

    /// <summary>
    /// Odd plank rows shift by 0.8 so that the joints do not line up, and length and tone use
    /// different seeds so that they vary apart. Two gulls sit on bollards, at x = -0.6 and 3.4,
    /// where 0.42 plus a cap of 0.06 gives their height of 0.48; a third sits on the barrel of that
    /// height.
    /// </summary>
    protected override Shape Things() =>
    [
        Each(33, row => Each(4, i => Box(2.9f + (Chance((row * 5) + i) * 0.1f), 0.03f, 0.31f, Colour.FromHex(0xC9A078).Tone(Chance((row * 7) + i) * 0.1f), 0.006f)
            .At(((i - 1.5f) * 2.98f) + (row % 2 * 0.8f), -0.02f, Edge + 0.16f + (row * 0.34f)))),
        Harbour(8, 0.5f),
        Each(6, i => Group(Cylinder(0.1f, 0.42f, Paint.Iron, 0.08f), Ball(0.13f, 0.06f, 0.13f, Paint.Iron.Lighter(0.1f), 9).At(0, 0.42f, 0)).At(-4.6f + (i * 2), 0, Edge + 0.35f)),
        Seen(-1.4f, -7.2f, RowingBoat(1.9f, Paint.Teal).Turn(14).Moving(Motions.Swing(3.4f, z: 3))), Seen(1.9f, -8, RowingBoat(2, Paint.Red).Turn(-10).Moving(Motions.Swing(4, z: 3))),
        Group(Both(side => Cylinder(0.035f, 1.5f, Paint.Wood).At(side * 0.8f, 0, 0)), Rod(new(-0.86f, 1.42f, 0), new(0.86f, 1.42f, 0), 0.022f, Paint.Wood), Net(1.5f, 1.2f, 0xD9CDB0).At(0, 1.4f, 0)).Turn(20).At(-2.3f, 0, -3.8f),
        Boxes(5, 0.36f).Turn(-16).At(2.5f, 0, -3.6f), Each(5, i => Fish(0.3f, i % 2 == 0 ? 0x8FB0C8 : 0xD98A6A).Turn(i * 40).At(2.45f + (Chance(i) * 0.2f), 0.72f, -3.45f)),
        Anchor(0.8f).Lean(14).At(-2.6f, 0, -0.8f), RopeCoil(0.3f).At(-2.3f, 0, 0.3f), Barrel(0.2f, 0.48f, Paint.Teal).At(2.6f, 0, -1.6f), Barrel(0.18f, 0.44f, Paint.Brick).At(2.9f, 0, -1.2f),
        Gull().Scale(1.3f).Turn(30).At(2.62f, 0.48f, -1.6f), Gull().Scale(1.3f).Turn(-40).At(-0.6f, 0.48f, Edge + 0.35f), Gull().Scale(1.2f).At(3.4f, 0.48f, Edge + 0.35f),
        Town.Lamppost(1.9f).At(-1.8f, 0, Edge + 0.7f), Town.Lamppost(1.9f).At(3.2f, 0, Edge + 0.7f),
    ];

    protected override Shape Backdrop() =>
    [
        Harbour(60, 2.4f),
        On(3.4f, -15, Lighthouse(3.4f)), On(-1.4f, -14, Sailboat(1.5f, Paint.Cream)), On(1.2f, -18, Sailboat(1.7f, Paint.Terracotta)), On(5.6f, -11.5f, Buoy(0.9f)),
        Each(9, i => Hill(9, 1.6f + (i % 3 * 0.7f), Colour.FromHex(0x8FBFA0).Lighter(i % 3 * 0.08f)).At(-18 + (i * 4.6f), -0.5f, -29)),
        Backdrops.Clouds(),
    ];

    /// <summary>
    /// The tint depends on x and z alone, so both strips get the same colour at the same point
    /// despite their different steps.
    /// </summary>
    private static Shape Harbour(float depth, float step) => Waterside.Water(new Vector2(-36, Edge - depth), new Vector2(36, Edge), static (_, _) => 0.3f, static (x, z) => Colour.FromHex(0x4FA5C4).Tone(Patches(x, z) * 0.08f), step);
}
