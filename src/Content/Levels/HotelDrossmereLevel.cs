/*
 * Describes the lakeside hotel level by overriding what Level asks for: colours and heights of the
 * ground, places where things may grow or stand, and the shapes of roof, garden, lake and far
 * shore. DepthAt is the one definition of the shoreline; the ground's sand, the plants, the water
 * sheets and the water's colour are all worked out from it, so a change there moves the whole
 * shore. The larger overrides put together what the private builders below them return. Those
 * builders make their shapes round their own origin or straight in level coordinates, with x to
 * the side and z towards the front.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using static Drossmere.Content.Levels.Waterside;

namespace Drossmere.Content.Levels;

/// <summary>A still lake, reeds, paddle boats; wall of flower boxes. A spa palace on a tongue of land, two wings under copper and a glass dome.</summary>
public sealed class HotelDrossmereLevel() : Level(HotelDrossmere.House)
{
    private static readonly Colour Copper = 0x55AD9E;
    private static readonly Colour Stone = 0xF3E3C6;
    private static readonly Colour Gravel = 0xEBD6B4;
    private static readonly Colour Lawn = 0x9CC65C;
    /// <summary>
    /// Indexed modulo 5 nearly everywhere and modulo 4 in the dome's panes, so a shorter list would
    /// run out of range; the hired swan boats take entries 1 to 3.
    /// </summary>
    private static readonly Colour[] Glass = [0x6FD8C6, 0xFFC45C, 0xF98AA6, 0xB392F0, 0x86CDF7];

    /// <summary>Where the lake begins beside and behind the garden, and where it ends.</summary>
    private const float Beside = 4.45f;
    /// <summary>
    /// With Beside this bounds the tongue of land in DepthAt: land is where x lies within 4.45 of
    /// the middle and z is above -2.5, give or take the waves of the shoreline.
    /// </summary>
    private const float Behind = -2.5f;
    /// <summary>
    /// Used by DepthAt for the water's end, by Height for the foot of the hills and by Backdrop for
    /// what stands on the far bank, so all of it shifts together.
    /// </summary>
    private const float FarShore = -27;

    /// <summary>
    /// Roof sets the two side roofs at this height and the middle one, with the towers and the
    /// dome, at HouseTop.
    /// </summary>
    private const float WingTop = 2.96f;
    private const float HouseTop = 5.76f;

    protected override (string Always, string AtNight) Air => ("Waves", "Crickets");

    /// <summary>
    /// Canopy has to be static to be called here, because an initializer cannot use the instance.
    /// </summary>
    protected override HouseStyle Style { get; } = new()
    {
        IsRoofed = true,
        Wall = Stone,
        Hall = new Wallpaper(0xF5DFB8, 0xC9607A, 0xC99C74),
        Trim = Copper,
        Door = 0xC9506A,
        Timber = 0xC79A68,
        AboveDoor = Canopy(),
        Drift = 0xE9B0B8,
        Blossom = 0xF08AA0,
    };

    protected override float Falloff => 2;

    protected override SceneObject NightLife() => Skies.Fireflies(Plot);

    /// <summary>
    /// Centres and sizes on the ground, with z as the second number. In order they stand for the
    /// fountain in Garden, then the beached swan boat, the luggage trolley and the two front
    /// topiaries in Promenade. They are not derived from those shapes, so whoever moves one must
    /// move its entry too.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(-1.75f, 3.15f), new Vector2(1, 1)),
        (new Vector2(2.7f, 6), new Vector2(1.2f, 0.8f)),
        (new Vector2(-2.8f, 5.75f), new Vector2(0.7f, 0.45f)),
        (new Vector2(-0.95f, 7.35f), new Vector2(0.3f)),
        (new Vector2(0.95f, 7.35f), new Vector2(0.3f)),
    ];

    /// <summary>Clear air over the water: one sees the other shore.</summary>
    protected override Daylight Light(Daylight hour) => hour with { HazeStart = hour.HazeStart + 4, HazeEnd = hour.HazeEnd + 8 };

    protected override Colour Ground(float x, float z)
    {
        // Beyond z = -24 the base colour is used, tinted green, and none of the lawn, gravel or
        // sand below applies.
        var depth = DepthAt(x, z);
        if (z < FarShore + 3)
        {
            return base.Ground(x, z).Mix(0x7FB27A, 0.5f);
        }

        // Lawns in mown stripes on both sides of a gravel walk, and another walk along the wall.
        var lawn = Lawn.Tone((int)MathF.Floor((x + 40) / 0.62f) % 2 == 0 ? 0.07f : -0.02f);
        // A distance to the edge of the nearer walk, negative on it: one is 1.24 wide along x = 0,
        // the other runs from z = 4.53 to 6.57.
        var walk = MathF.Min(MathF.Abs(x) - 0.62f, MathF.Abs(z - 5.55f) - 1.02f);
        // The same kind of number for the plot: -1 makes the part in front of z = 1.2 gravel
        // throughout, 0.3 leaves the part behind it lawn, and 9 outside the plot leaves the choice
        // to the walks.
        var yard = Plot.Holds(x, z) ? z - 1.2f > 0 ? -1 : 0.3f : 9;
        // The smaller distance wins. At the edge, 0, the mix is half gravel; at 0.07 to either
        // side it is all gravel or all lawn, which gives a soft border. The walks count only in
        // front of z = 3.9, so the central one does not run on through the garden.
        var ground = lawn.Mix(Gravel.Tone((Patches(x * 2, z * 2) * 0.08f) - 0.04f), Math.Clamp(0.5f - (MathF.Min(z > 3.9f ? walk : 9, yard) * 7), 0, 1));
        // Sand comes last and so covers lawn and gravel alike. It begins at a depth of about
        // -0.37, on land, and is complete at -0.03, just before the water.
        return ground.Mix(Paint.Sand.Darker(0.05f), Math.Clamp(1.1f + (depth * 3), 0, 1));
    }

    /// <summary>The lake's bed, then the hills beyond it.</summary>
    protected override float Height(float x, float z)
    {
        // Rises from 0 at the far shore to 1 fourteen units behind it; at z = -34 the hills have
        // half their height. The two waves keep the full height between 0.6 and 2.6.
        var hills = Math.Clamp((FarShore - z) / 14, 0, 1);
        // All in front of z = -4 is flat, even where the lake lies beside the garden; the bed is
        // lowered by 0.5 only between there and the far shore.
        return z > -4 ? 0 : hills > 0 ? hills * (1.6f + (0.7f * MathF.Sin((x * 0.23f) + 1)) + (0.3f * MathF.Sin(x * 0.51f))) : -0.5f;
    }

    /// <summary>
    /// Keeps 0.13 more distance from the walks than the gravel in Ground does, 0.75 against 0.62
    /// and 1.15 against 1.02, so that no grass stands on the path's border. TakesCrates asks the
    /// base version of IsMeadow, not this one; otherwise the two would call each other without end.
    /// It also keeps both grass and crates a quarter of a unit from the water.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => TakesCrates(x, z) && (z < 4 || (MathF.Abs(x) > 0.75f && MathF.Abs(z - 5.55f) > 1.15f));

    /// <summary>The promenade does, where nothing grows.</summary>
    protected override bool TakesCrates(float x, float z) => base.IsMeadow(x, z) && DepthAt(x, z) < -0.25f;

    /// <summary>Reeds along the shore and lilies before them; the gardener sees to the rest.</summary>
    protected override Shape Undergrowth() =>
    [
        Scatter(150, 3, Plot.Low - new Vector2(1, 1), Plot.High + new Vector2(1, 6), IsMeadow, i => Tuft(0.06f + (i % 5 * 0.012f), (i * 7) + 2)),
        Scatter(150, 6, new Vector2(-6, -3.6f), new Vector2(6, 3.6f), (x, z) => MathF.Abs(DepthAt(x, z) - 0.08f) < 0.14f, i => Reeds(6, 0.3f + (i % 4 * 0.05f), i)),
        Scatter(110, 12, new Vector2(-6.4f, -5), new Vector2(6.4f, 3), (x, z) => DepthAt(x, z) is > 0.32f and < 0.9f, i => LilyPad(0.07f + (i % 3 * 0.025f), i % 3 == 0).At(0, Waterside.Level, 0)),
    ];

    protected override Shape Wall(float length, int seed) => Fences.FlowerBoxes(length, seed, Copper);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, Stone.Darker(0.06f));

    /// <summary>Copper on the wings and the towers, and between them the dome.</summary>
    protected override Shape Roof() =>
    [
        Both(side => Group(Cornice(1.5f), Mansard(1.42f, 1.34f, 0.62f), Dormer().At(0, 0.16f, 0.6f), Pinnacle(0.46f).At(0, 0.72f, 0)).At(side * 2.8f, WingTop, 0)),
        Cornice(4.3f).At(0, HouseTop, 0),
        Both(side => Group(Mansard(1.2f, 1.3f, 0.66f), Dormer().At(0, 0.14f, 0.59f), Pinnacle(0.46f).At(0, 0.76f, 0)).At(side * 1.5f, HouseTop + 0.12f, -0.04f)),
        Dome().At(0, HouseTop + 0.12f, -0.36f),
        Group(
            Box(2.52f, 0.42f, 0.05f, Paint.Gold, 0.014f), Box(2.44f, 0.34f, 0.07f, 0x23736F, 0.01f).At(0, 0.04f, 0),
            PipeLetters.Write("DROSSMERE", 0.25f, 0xFFD479, 0.022f).AsStreetLamp(0.9f).Scale(1.3f, 1, 1).At(0, 0.085f, 0.05f)).Tip(-8).At(0, HouseTop + 0.12f, 0.7f),
    ];

    /// <summary>
    /// The near lake is three sheets that meet at x = -6.6 and 6.6. Outskirts goes on from 18, and
    /// Backdrop takes over behind z = -7. Shared edges and one DepthAt for all let them read as a
    /// single lake; change a border here and the neighbour's must change too.
    /// </summary>
    protected override Shape Things() =>
    [
        Water(new Vector2(-6.6f, -7), new Vector2(6.6f, 3.9f), DepthAt, LakeColour, 0.3f),
        Both(side => Water(new Vector2(side < 0 ? -18 : 6.6f, -7), new Vector2(side < 0 ? -6.6f : 18, 3.9f), DepthAt, LakeColour, 0.8f)),
        Garden(),
        Promenade(),
        OnTheLake(),
    ];

    /// <summary>
    /// The water reaches one unit past FarShore because the far shoreline swings by 0.8 about it; a
    /// sheet that ended at FarShore would leave gaps in the bays. Sizes, places and colours vary by
    /// remainders of the index, so the view is uneven yet the same each time.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        Water(new Vector2(-26, FarShore - 1), new Vector2(26, -7), DepthAt, LakeColour, 1),
        Each(7, i => Hill(13 + (i % 3 * 3), 3.2f + (i * 5 % 4 * 0.6f), ((Colour)0x86B7A4).Mix(0x9DB9D6, i % 3 * 0.4f)).At((i - 3) * 6.4f, -0.6f, -38 - (i % 2 * 2))),
        Each(6, i => On(-7.5f + (i * 1.5f) + (i % 2 * 0.3f), FarShore - 1.2f - (i % 3 * 0.8f), Countryside.Cottage(1.1f + (i % 2 * 0.3f), 0.8f + (i % 3 * 0.15f), i % 2 == 0 ? Paint.Cream : 0xF0C9A8, i % 3 == 1 ? Copper : null).Turn((i * 23 % 30) - 15))),
        On(-4.7f, FarShore - 2.4f, Campanile()),
        Backdrops.Woods(26, 8, new Vector2(-18, FarShore - 7), new Vector2(18, FarShore - 1.6f), On),
        Each(9, i => On(4.2f + (i * 0.7f), FarShore - 1 - (i % 2 * 0.6f), Poplar(2.3f + (i % 3 * 0.3f), i))),
        Island().At(6.4f, 0, -14),
        Steamer().Moving(Motions.Sway(90, x: 3)).At(-5.5f, 0, -19),
        Seaside.Sailboat(1.6f, Paint.White).At(-1.5f, 0, -16), Seaside.Sailboat(1.5f, 0xF7B0A0).At(7.5f, 0, -21),
    ];

    /// <summary>The promenade goes on along the shore: boats to hire on the left, a bandstand on the right.</summary>
    protected override Shape Outskirts(int side) =>
    [
        Water(new Vector2(side < 0 ? -30 : 18, -7), new Vector2(side < 0 ? -18 : 30, 3.9f), DepthAt, LakeColour, 1.2f),
        Water(new Vector2(side < 0 ? -44 : 26, FarShore - 1), new Vector2(side < 0 ? -26 : 44, -7), DepthAt, LakeColour, 1.6f),
        Each(3, i => Poplar(2.5f + (i % 2 * 0.25f), i).At(side * (8 + (i * 5.2f)), 0, 4.05f)),
        Each(4, i => Town.Lamppost(1.4f).At(side * (9.65f + (i * 3.75f)), 0, 4.7f)),
        Each(3, i => Countryside.Hedge(3.4f, i).At(side * (9.2f + (i * 4.2f)), -0.06f, 7)),
        Each(4, i => Group(
            Cylinder(0.62f, 0.06f, Paint.Leaf.Darker(0.1f), sides: 12),
            Each(12, k => Ball(0.1f, 0.09f, 0.1f, Glass[(i + (k % 2)) % 5].Mix(0xF0708C, 0.25f), 5).At(k < 8 ? 0.46f : 0.2f, 0.1f, 0).Turn(k * (k < 8 ? 45 : 90))),
            Topiary(0.6f).At(0, 0.05f, 0)).At(side * (8.2f + (i * 3)), 0, 9)),
        side < 0
            ?
            [
                Jetty(2.2f).Turn(180).At(-10.8f, 0, 3.7f),
                Each(3, i => SwanBoat(Glass[i + 1]).Turn(70 + (i * 14)).Afloat(i * 0.3f).At(-9.6f - (i % 2 * 2.4f), 0, 2.7f - (i * 0.8f))),
                Seaside.Sailboat(2, 0xF7B0A0).At(-13.5f, 0, -3.4f), Island().At(-15.5f, 0, -9),
            ]
            :
            [
                Bandstand().At(10.6f, 0, 2.2f),
                Seaside.Sailboat(2.1f, Paint.White).At(9.8f, 0, -2.6f), Seaside.Sailboat(1.7f, Paint.Gold.Lighter(0.3f)).At(15.6f, 0, -7),
                Seaside.RowingBoat(1.1f, Copper).Turn(20).Afloat().At(12.9f, 0.02f, 1.9f),
            ],
        Each(5, i => On(side * (13 + (i * 2.8f)), FarShore - 1.4f - (i % 2), i % 2 == 0 ? Tree(2.6f, i, detail: 7) : Countryside.Cottage(1.2f, 0.85f, Paint.Cream, i == 1 ? Copper : null))),
        Hill(16, 3.6f, ((Colour)0x86B7A4).Mix(0x9DB9D6, 0.3f)).At(side * 25, -0.6f, -38),
    ];

    /// <summary>It stands in the lake, so that everybody could hear.</summary>
    private static Shape Bandstand() =>
    [
        Cylinder(1.15f, 0.2f, Stone, sides: 16),
        Each(8, i => Cylinder(0.04f, 1, Paint.White, sides: 6).At(0.95f, 0.2f, 0).Turn(i * 45)),
        Lathe(Copper, (1.2f, 0), (1.1f, 0.14f), (0.5f, 0.44f), (0.1f, 0.62f), (0, 0.64f)).At(0, 1.18f, 0),
        Ball(0.09f, Paint.Gold, 8).At(0, 1.86f, 0),
        DoubleBass().Scale(1.1f).Turn(12).At(0.2f, 0.2f, 0.2f),
        Each(3, i => Stool(0.2f, Paint.Red).At((i * 0.34f) - 0.6f, 0.2f, 0.4f)),
        Jetty(1.1f).At(0, 0, 1.05f),
    ];

    /// <summary>How far out on the lake a place lies; below zero on land.</summary>
    private static float DepthAt(float x, float z)
    {
        // The larger of the two inner distances makes the tongue of land, and 3.55 - z cuts the
        // lake off in front, where all is land. At the middle of the house, (0, 0), that is the
        // larger of -4.45 and -2.5, so -2.5: dry. At (6, 0) it is 1.55 before the waves, so water.
        // The waves add at most 0.2 either way. Reeds grow from -0.06 to 0.22 and lilies from 0.32
        // to 0.9, so a change of scale here moves them too.
        var garden = MathF.Min(MathF.Max(MathF.Abs(x) - Beside, Behind - z), 3.55f - z) + (0.13f * MathF.Sin((x * 1.9f) + (z * 1.3f))) + (0.07f * MathF.Sin(z * 3.1f));
        // Behind z = -12 the distance to the far bank counts as well: at (0, -20) it is 7 against
        // 17.5 from the garden, and 7 is taken. At the changeover both are above 9, where
        // LakeColour has long reached its deep tone, so no line shows in it.
        return z < -12 ? MathF.Min(garden, z - FarShore + (0.8f * MathF.Sin(x * 0.5f))) : garden;
    }

    /// <summary>Bright over the sand, deep further out, and the far bank mirrored in it.</summary>
    private static Colour LakeColour(float x, float z)
    {
        // The first mix is complete at a depth of about 1.1, the second runs with distance from z
        // = -4 to -16.
        var water = ((Colour)0xBFF2E6).Mix(0x93D3E6, Math.Clamp(DepthAt(x, z) * 0.9f, 0, 1)).Mix(0x7DBBDD, Math.Clamp((-z - 4) / 12, 0, 1));
        // The wave exceeds 0.86 over about a sixth of its round, which gives thin bright bands 2.7
        // apart in z; the inner sine bends them along x.
        var streak = MathF.Sin((z * 2.3f) + MathF.Sin(x * 0.7f)) > 0.86f ? 0.25f : 0;
        // The bank's green starts at z = -20 and reaches 0.7 at the far shore; at -23.5 it is
        // 0.35. Mixed in after the streaks, it dims them there.
        return water.Lighter(streak).Mix(0x74AE97, Math.Clamp(1 - ((z - FarShore) / 7), 0, 1) * 0.7f);
    }

    /// <summary>
    /// The flowers round the fountain are moved out to the ring's radius, turned by 22.5 degrees
    /// each, and only then moved to the fountain; turned last, they would circle the level's
    /// origin. Fountain, ring and flowers repeat the same centre. The stepping plates run from z =
    /// 2.78 to 4.43 and so lead up to the cross walk.
    /// </summary>
    private static Shape Garden() =>
    [
        HotelRooms.Fountain(0.46f).Scale(1, 0.78f, 1).At(-1.75f, 0, 3.15f),
        Ring(0.58f, 0.12f, Paint.Leaf.Darker(0.05f)).At(-1.75f, -0.02f, 3.15f),
        Each(16, i => Ball(0.045f, 0.035f, 0.045f, Glass[i % 5].Mix(0xF0708C, 0.25f), 5).At(0.58f, 0.1f, 0).Turn(i * 22.5f).At(-1.75f, 0, 3.15f)),
        GoldHeap().At(1.6f, 0.01f, 3.1f),
        Both(side => [Topiary(0.62f).At(side * 0.66f, 0, 3.1f), Topiary(0.74f).At(side * 3.55f, 0, 3.6f)]),
        Both(side => Group(Lounger(side < 0 ? 0xF08A9C : Copper), Cup(0.07f, Paint.Gold).At(0.32f, 0, 0.12f)).Turn(side * 12).At(side * 2.85f, 0, 2.75f)),
        Each(8, i => Plate(0.5f, 0.02f, 0.2f, 0.04f, Paint.Cream.Darker(i % 2 * 0.06f)).At(0, 0, 2.78f + (i * 0.235f))),
    ];

    /// <summary>
    /// Laid out along the cross walk, whose middle is z = 5.55, where the row of tiles lies. The
    /// flower beds and topiaries start 0.95 from the middle and leave the central walk of 0.62 to
    /// each side open. In a bed each bush is turned 40 degrees further than the last, so that their
    /// blossoms do not line up.
    /// </summary>
    private static Shape Promenade() =>
    [
        Both(side => Town.Lamppost(1.4f).At(side * 3.6f, 0, 4.7f)),
        SwanBoat(0xF08A9C).Turn(-24).Lean(5).At(2.75f, 0.01f, 6),
        LuggageTrolley().Turn(12).At(-2.8f, 0, 5.75f),
        Both(side => Each(9, i => Group(
            Ball(0.13f, 0.1f, 0.12f, Paint.Leaf.Darker(0.05f), 7).At(0, 0.05f, 0),
            Each(3, k => Ball(0.04f, Glass[(i + k) % 5].Mix(0xF0708C, 0.25f), 5).At(0.07f, 0.13f, 0).Turn((k * 120) + (i * 40)))).At(side * (0.95f + (i * 0.4f)), 0, 6.95f))),
        Both(side => Topiary(0.52f).At(side * 0.95f, 0, 7.35f)),
        Each(11, i => Sheet(0.24f, 0.24f, i % 2 == 0 ? 0xDE9C97 : Copper.Lighter(0.3f), 0.3f).Turn(45).At((i - 5) * 0.82f, 0.005f, 5.55f)),
    ];

    /// <summary>
    /// What floats takes its height from Waterside.Level, while trees and the jetty stand on land
    /// or at the shore. The two swans share centre and circle and differ in their start, which
    /// keeps a gap between them. Side is -1 or 1, so side + 3 gives the trees seeds 2 and 4 and the
    /// left does not mirror the right.
    /// </summary>
    private static Shape OnTheLake() =>
    [
        Jetty(1.5f, 0.42f).Turn(-90).At(-4.35f, 0, 0.7f),
        SwanBoat(Copper).Turn(64).Afloat().At(-4.75f, Waterside.Level, 1.6f),
        SwanBoat(0xF7B63C).Turn(150).Afloat(0.4f).At(5.15f, Waterside.Level, -2.4f),
        Seaside.RowingBoat(0.95f, 0xC9506A).Turn(-70).Afloat(0.7f).At(4.85f, Waterside.Level, 1.5f),
        Swan().Turn(180).Moving(Motions.Circle(60, 0.8f)).At(-5.1f, Waterside.Level, -3.6f),
        Swan().Scale(0.8f).Turn(180).Moving(Motions.Circle(60, 0.8f, start: 0.93f)).At(-5.1f, Waterside.Level, -3.6f),
        Both(side => Poplar(3.3f, side + 3).At(side * 4.05f, 0, -2.05f)), Both(side => Poplar(3.9f, side + 6).At(side * 3.3f, 0, -2.2f)),
        Both(side => Willow(2.1f, side + 5).At(side * 4.6f, -0.05f, -0.9f)),
    ];

    /// <summary>Glass in copper over the door, and the bell that nobody answers.</summary>
    private static Shape Canopy() =>
    [
        Each(7, i => Board(0.02f, i % 2 == 0 ? Copper : Paint.Cream, (-0.075f, 0), (0.075f, 0), (0.095f, -0.4f), (0, -0.45f), (-0.095f, -0.4f)).Tip(-68).Turn((i - 3) * 7).At((i - 3) * 0.105f, 0.13f, -0.02f)),
        Box(0.86f, 0.05f, 0.06f, Paint.Gold).At(0, 0.1f, 0),
        Each(8, i => Bulb(0.015f).At((i - 3.5f) * 0.12f, -0.04f, 0.39f - (MathF.Abs(i - 3.5f) * 0.012f))),
        Shape.Light(0.8f, 1, outdoors: true).At(0, -0.1f, 0.4f),
    ];

    /// <summary>
    /// The blocks are counted by cutting off the fraction, and the same whole number centres them:
    /// a width of 1.5 gives 9 blocks, from -0.64 to 0.64. Both places must use the same count, or
    /// the row slips to one side. At z = 0.755 they stand out just beyond the front at 0.75.
    /// </summary>
    private static Shape Cornice(float width) =>
    [
        Box(width, 0.09f, 1.5f, Paint.Cream), Box(width + 0.07f, 0.035f, 1.57f, Paint.Cream.Darker(0.06f)).At(0, 0.08f, 0),
        Each((int)(width / 0.16f), i => Box(0.06f, 0.05f, 0.04f, Stone.Darker(0.12f)).At((i + 0.5f - ((int)(width / 0.16f) / 2f)) * 0.16f, 0.02f, 0.755f)),
    ];

    /// <summary>A steep roof that grows flat towards its top, with seams and a platform.</summary>
    private static Shape Mansard(float width, float depth, float height) =>
    [
        Each(4, i => Slope(i % 2 == 0 ? width : depth, i % 2 == 0 ? depth : width, height).Turn(i * 90)),
        Box(width * 0.36f, 0.035f, depth * 0.36f, Paint.Gold).At(0, 0.07f + height, 0),
    ];

    /// <summary>The side of a roof that looks at the viewer. Its seams run between the corners that carry shade.</summary>
    private static Shape Slope(float width, float depth, float height)
    {
        // The sheet is bent by At, with its x from -1 to 1 as aside and its depth shifted to 0 to
        // 1 as down. The seams start at 0.2, since at 0 they would all meet in one point; there
        // the roof is 0.36 of its full width, just the size of the gold platform in Mansard. The
        // small offset lifts them out of the sheet, which would otherwise swallow half of them.
        return
        [
            Sheet(2, 1, (_, rise) => Copper.Tone(-0.08f + (0.24f * rise)), 0.25f).Bend(point => At(point.X, 0.5f + point.Z)),
            Each(6, i => Tube(0.011f, Copper.Lighter(0.3f), [.. Enumerable.Range(0, 6).Select(step => At((i - 2.5f) * 0.25f, 0.2f + (step * 0.16f)) + new Vector3(0, 0.004f, 0.004f))])),
        ];

        // From the middle of the top at 0 to the eaves at 1: flat at first, then steep.
        Vector3 At(float aside, float down)
        {
            // Halfway down, at 0.5, reach is 0.375 of a possible 0.5 while only a quarter of the
            // height is lost; the rest falls steeply to the eaves. Neighbouring sides use the same
            // reach for both directions, so their edges meet at the corners when Mansard turns
            // them and swaps width and depth.
            var reach = (1 - ((1 - down) * (1 - down))) / 2;
            return new Vector3(aside * reach * width, 0.1f + (height * (1 - (down * down))), reach * depth);
        }
    }

    /// <summary>A round window in the roof, where somebody is still reading.</summary>
    private static Shape Dormer() =>
    [
        Board(0.16f, Paint.Cream, (-0.19f, 0), (0.19f, 0), (0.19f, 0.2f), (0.12f, 0.31f), (0, 0.36f), (-0.12f, 0.31f), (-0.19f, 0.2f)),
        Cylinder(0.115f, 0.03f, Paint.Lamplight.Lighter(0.2f), sides: 16).Tip(90).AsStreetLamp(0.9f).At(0, 0.18f, 0.07f),
        Box(0.014f, 0.22f, 0.014f, Copper).At(0, 0.07f, 0.105f), Box(0.22f, 0.014f, 0.014f, Copper).At(0, 0.173f, 0.105f),
    ];

    /// <summary>
    /// The lower knobs have fixed heights up to 0.18 and only the tip follows the parameter, so
    /// height * 0.7 must stay above 0.18, that is, height above about 0.26, for the outline to keep
    /// rising.
    /// </summary>
    private static Shape Pinnacle(float height) =>
    [
        Lathe(Paint.Gold, (0.05f, 0), (0.06f, 0.03f), (0.022f, 0.08f), (0.05f, 0.13f), (0.022f, 0.18f), (0.008f, height * 0.7f), (0, height)),
        Board(0.014f, 0xE8667F, (0, 0), (0.24f, -0.035f), (0.17f, -0.08f), (0.24f, -0.125f), (0, -0.15f)).Moving(Motions.Swing(2.6f, y: 16)).At(0.01f, height * 0.94f, 0),
    ];

    /// <summary>A garden under coloured panes; from dusk on it is the lamp of the whole shore.</summary>
    private static Shape Dome()
    {
        // Should stay a multiple of 4, because the panes take their colours modulo 4: column 15
        // has the remainder 3 and column 0 follows with 0, so the diagonal pattern closes round
        // the dome.
        const int meridians = 16;
        const int rows = 5;
        const float radius = 0.94f;
        // The height the curve would have if it closed; it stops at 78 degrees and so at about
        // 1.08.
        const float rise = 1.1f;
        return
        [
            Cylinder(radius + 0.06f, 0.32f, Paint.Cream, sides: 24), Cylinder(radius + 0.11f, 0.05f, Paint.Gold, sides: 24).At(0, 0.3f, 0),
            Each(meridians, i => Box(0.2f, 0.18f, 0.03f, Glass[i % 5]).AsStreetLamp(0.8f).At(0, 0.07f, radius + 0.045f).Turn((i + 0.5f) * 360 / meridians)),
            Each(rows * meridians, i =>
            {
                // One index for all panes, counted ring by ring from the foot: 37 is row 2, column
                // 5.
                var (row, column) = (i / meridians, i % meridians);
                var (low, high) = (Point(row), Point(row + 1));
                // Half the width of a flat pane, taken at its lower and upper edge. With the
                // tangent of 11.25 degrees sixteen of them close a ring without gaps: at the foot
                // 0.94 gives 0.187.
                var (width, top) = (low.Z * MathF.Tan(MathF.PI / meridians), high.Z * MathF.Tan(MathF.PI / meridians));
                var slope = high - low;
                // The pane is drawn upright, tipped inwards about its lower edge, moved out to the
                // curve and at last turned round the dome; the order matters, as the tip must
                // happen before it leaves the origin. The first row leans by about 7 degrees. The
                // half column in the turn puts the joints at whole steps, where the ribs run.
                // Those are pushed out by 1.5 percent because the corners of flat panes stand
                // about 2 percent further out than their middles.
                return Board(0.025f, Glass[(row + column) % 4].Lighter(row * 0.05f), (-width, 0), (width, 0), (top, slope.Length()), (-top, slope.Length()))
                    .Tip(float.RadiansToDegrees(MathF.Atan2(slope.Z, slope.Y))).At(low).Turn((column + 0.5f) * 360 / meridians);
            }).AsStreetLamp(0.55f).At(0, 0.35f, 0),
            Each(meridians, i => Tube(0.02f, Paint.Cream, [.. Enumerable.Range(0, rows + 1).Select(row => Point(row) * 1.015f)]).Turn(i * 360f / meridians)).At(0, 0.35f, 0),
            Cylinder(0.2f, 0.16f, Paint.Cream, sides: 12).At(0, 0.32f + rise, 0),
            Each(8, i => Box(0.07f, 0.11f, 0.02f, Paint.Lamplight).AsStreetLamp().At(0, 0.345f + rise, 0.195f).Turn(i * 45)),
            Lathe(Copper, (0.24f, 0), (0.2f, 0.09f), (0.08f, 0.18f), (0, 0.2f)).At(0, 0.47f + rise, 0), Pinnacle(0.5f).At(0, 0.64f + rise, 0),
            Both(side => Shape.Light(0.8f, 1.7f, outdoors: true).At(side * 1.9f, 0.9f, 0.9f)),
        ];

        // On the curve of the dome: its foot at 0, the lantern at the last row.
        static Vector3 Point(int row)
        {
            // 15.6 degrees a row. The last row, at 78, still lies 0.195 from the axis, an opening
            // that the lantern's base with its radius of 0.2 just covers. At 90 the uppermost
            // panes would run to a point.
            var angle = row * 78f / rows * MathF.PI / 180;
            return new Vector3(0, MathF.Sin(angle) * rise, MathF.Cos(angle) * radius);
        }
    }

    /// <summary>Clipped into balls, the upper one smaller.</summary>
    private static Shape Topiary(float height) =>
    [
        Cylinder(height * 0.16f, height * 0.24f, Copper, height * 0.2f),
        Ring(height * 0.2f, height * 0.05f, Paint.Gold).At(0, height * 0.21f, 0),
        Cylinder(height * 0.03f, height * 0.6f, Paint.Wood).At(0, height * 0.2f, 0),
        Ball(height * 0.22f, Paint.Leaf, 11).At(0, height * 0.48f, 0), Ball(height * 0.145f, Paint.Leaf.Lighter(0.1f), 9).At(0, height * 0.82f, 0),
    ];

    /// <summary>
    /// The back is laid out from its hinge at the origin, leaned as one group and then moved to the
    /// seat. Its stripes begin with white where the seat begins with colour, so the pattern goes on
    /// over the bend.
    /// </summary>
    private static Shape Lounger(Colour stripe) =>
    [
        Corners((x, z) => Box(0.03f, 0.1f, 0.03f, Paint.Wood).At(x * 0.26f, 0, z * 0.1f)), Box(0.6f, 0.025f, 0.26f, Paint.Wood.Lighter(0.2f)).At(0, 0.09f, 0),
        Each(4, i => Box(0.1f, 0.03f, 0.24f, i % 2 == 0 ? stripe : Paint.White, 0.01f).At((i * 0.1f) - 0.05f, 0.11f, 0)),
        Group(Each(3, i => Box(0.085f, 0.03f, 0.24f, i % 2 == 0 ? Paint.White : stripe, 0.01f).At(-0.045f - (i * 0.085f), 0, 0))).Lean(-44).At(-0.1f, 0.115f, 0),
    ];

    /// <summary>A brass cage on wheels for everything that guests bring.</summary>
    private static Shape LuggageTrolley() =>
    [
        Corners((x, z) => Cylinder(0.04f, 0.03f, Paint.Ink).Tip(90).At(x * 0.24f, 0.04f, (z * 0.14f) - 0.015f)),
        Plate(0.64f, 0.035f, 0.38f, 0.06f, 0xC9506A).At(0, 0.08f, 0),
        Both(side => Tube(0.015f, Paint.Gold, new(-0.28f, 0.1f, side * 0.15f), new(-0.28f, 0.56f, side * 0.15f), new(-0.16f, 0.68f, side * 0.06f), new(0.16f, 0.68f, side * 0.06f), new(0.28f, 0.56f, side * 0.15f), new(0.28f, 0.1f, side * 0.15f))),
        Trunk(0.42f, 0.17f, Copper).At(0, 0.115f, 0),
        Trunk(0.32f, 0.13f, Paint.Gold).Turn(7).At(-0.03f, 0.285f, 0),
        Cylinder(0.09f, 0.08f, Paint.Cream).At(0.02f, 0.415f, 0),
    ];

    /// <summary>
    /// The roof is a cylinder of four sides that narrows to a point, so a pyramid. A radius of 0.62
    /// makes its sides about 0.88 wide, which lets it overhang the tower's 0.7; the window at z =
    /// 0.36 stands just outside the wall at 0.35.
    /// </summary>
    private static Shape Campanile() =>
    [
        Box(0.7f, 3.4f, 0.7f, Paint.Cream),
        Box(0.84f, 0.12f, 0.84f, Stone.Darker(0.1f)).At(0, 2.5f, 0),
        Box(0.3f, 0.5f, 0.02f, Paint.Lamplight).AsStreetLamp().At(0, 2.75f, 0.36f),
        Cylinder(0.62f, 1.1f, Copper, 0.02f, sides: 4).Turn(45).At(0, 3.4f, 0),
    ];

    /// <summary>A pavilion for two, and a tree.</summary>
    private static Shape Island() =>
    [
        Ball(1.5f, 0.34f, 1.1f, Lawn, 16),
        Each(6, i => Cylinder(0.04f, 0.8f, Paint.White).At(0.42f, 0.3f, 0).Turn(i * 60)),
        Cylinder(0.5f, 0.06f, Paint.Cream).At(0, 0.28f, 0),
        Lathe(Copper, (0.58f, 0), (0.5f, 0.14f), (0.2f, 0.36f), (0, 0.42f)).At(0, 1.1f, 0),
        Ball(0.06f, Paint.Gold, 7).At(0, 1.55f, 0),
        Ball(0.1f, Paint.Lamplight, 8).AsStreetLamp().At(0, 0.95f, 0),
        Willow(1.8f, 4).At(-0.95f, 0.15f, 0.1f),
    ];

    /// <summary>The afternoon boat. It has been afternoon for a while.</summary>
    private static Shape Steamer() =>
    [
        Board(0.5f, Paint.White, (-1.2f, 0), (1.1f, 0), (1.4f, 0.34f), (-1.3f, 0.3f)),
        Box(1.5f, 0.26f, 0.4f, Paint.Cream).At(-0.1f, 0.3f, 0),
        Each(6, i => Box(0.14f, 0.13f, 0.02f, Paint.Lamplight).AsStreetLamp().At((i * 0.22f) - 0.65f, 0.37f, 0.2f)),
        Box(1.7f, 0.04f, 0.5f, Copper).At(-0.1f, 0.56f, 0),
        Cylinder(0.11f, 0.5f, 0xC9506A).At(0.1f, 0.58f, 0),
        Cylinder(0.115f, 0.1f, Paint.Ink).At(0.1f, 1, 0),
        Cylinder(0.26f, 0.1f, 0xC9506A).Tip(90).At(-0.1f, 0.2f, 0.24f),
    ];
}
