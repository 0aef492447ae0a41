/*
 * Builds a cobbled street with a fountain, two rows of market stalls and shopfronts on three
 * sides, with houses rising behind. Goods makes a stall from a seed, which picks the awning and
 * the fruit, and Things gives the two rows different seeds. The colour lists are shared between
 * stalls and shops.
 */
using Drossmere.Content.Levels;
using Drossmere.Content.Rooms;
using static Drossmere.Content.Levels.Town;

namespace Drossmere.Content.Battle.Places;

/// <summary>Cobbles, stalls that nobody has cleared, and a fountain that has run dry.</summary>
internal sealed class MarketStreet() : Battleground("MarketStreet")
{
    /// <summary>
    /// Stalls and shops index this with % 4, so four entries are needed.
    /// </summary>
    private static readonly Colour[] Awnings = [Paint.Terracotta, Paint.Teal, Paint.Gold, 0x8E79AE];
    /// <summary>
    /// A stall shows three heaps of three, and each heap takes the next colour, wrapping at four:
    /// seed 2 uses entries 2, 3 and 0.
    /// </summary>
    private static readonly Colour[] Fruit = [Paint.Red, Paint.Gold, Paint.Leaf, 0xE88A3A];

    protected override Colour Ground(float x, float z) => Paint.Concrete.Mix(0xB39A8C, 0.4f).Darker(0.06f + (Patches(x, z) * 0.05f));

    /// <summary>
    /// The right row starts one seed later, so the stalls run 0, 1, 2 on the left and 1, 2, 3 on
    /// the right and no facing pair shares an awning.
    /// </summary>
    protected override Shape Things() =>
    [
        Cobbles(new Vector2(-4.5f, -8), new Vector2(5.5f, 6.5f), static (_, _) => true, static (x, z) => MathF.Abs(x) < 0.4f ? 0xD9C0A4 : 0xCDB6A2),
        Seen(0.1f, -6, HotelRooms.Fountain(0.85f, 0xBFB4B8, 0xCDB6A2)),
        Each(3, i => Goods(i).Turn(62).At(-2.5f, 0, -4.2f + (i * 2.3f))),
        Each(3, i => Goods(i + 1).Turn(-58).At(2.7f, 0, -5.6f + (i * 2.3f))),
        Seen(-1.3f, -7.3f, Lamppost()), Seen(1.9f, -7.5f, Lamppost()),
        Seen(-1.2f, -4.7f, Boxes(3, 0.3f)), Seen(1.5f, -4.6f, Barrel(0.17f, 0.42f, 0x8E79AE)),
        Bunting(new Vector3(-2.6f, 2.1f, -4.6f), new Vector3(3.6f, 2.1f, -5.4f), 24),
    ];

    /// <summary>
    /// Shop seeds run on from row to row, 0 to 4, 5 to 7 and 8 to 10, so none repeats; keep that
    /// when adding shops. House heights go 4, 6, 5 and round again.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Each(5, i => Shop(2.4f, 1.6f + (i % 3 * 0.6f), i % 2 == 0 ? 0xE0B49A : 0xD9C0B0, Awnings[i % 4], i).At(-4.2f + (i * 2.5f), 0, -10.6f - (i % 2 * 0.4f))),
        Each(3, i => Shop(2.4f, 2 + (i % 2 * 0.7f), i % 2 == 0 ? 0xCFA890 : 0xE2C9A8, Awnings[(i + 1) % 4], i + 5).Turn(74).At(-5.4f, 0, -7 + (i * 3.1f))),
        Each(3, i => Shop(2.4f, 2.2f + (i % 2 * 0.6f), i % 2 == 0 ? 0xE0B49A : 0xC9A2A0, Awnings[(i + 2) % 4], i + 8).Turn(-74).At(6.2f, 0, -7.6f + (i * 3.1f))),
        Each(7, i => House(2.6f, 4 + (i * 5 % 3), 0xBBA5B0, i).At(-8 + (i * 2.9f), 0, -15 - (i % 2 * 2))),
        Backdrops.Clouds(),
    ];

    /// <summary>A stall with what was for sale when everybody went home.</summary>
    private static Shape Goods(int seed) =>
    [
        Stall(1.3f, Paint.Wood.Lighter(0.1f), Awnings[seed % 4]).Scale(1.25f),
        Each(9, i => Ball(0.06f, Fruit[(seed + (i / 3)) % 4].Tone(i % 2 * 0.06f), 7).At((i % 3 * 0.11f) - 0.5f + (i / 3 * 0.42f), 0.44f + (i % 3 == 1 ? 0.05f : 0), 0.06f)),
        Crate(0.28f).Turn(14).At(0.5f, 0, 0.42f),
    ];
}
