/*
 * Sets up the railway halt: its colours, ground, plants and scenery, handed to Level as overrides
 * around HaltNine.House. Two constants, Branch and MainLine, hold the layout together: gravel,
 * meadow, tracks, train, obstacles and the view to either side are placed by them. Things and its
 * helpers Yard and Wilderness fill the space near the house, while Backdrop and Outskirts carry
 * moor and rails on into the distance. The rectangles in Obstacles repeat by hand where some of
 * those things stand, so both have to be changed together.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using static Drossmere.Content.Levels.Countryside;
using static Drossmere.Content.Levels.Railway;

namespace Drossmere.Content.Levels;

/// <summary>Moor and heather, a train that stopped long ago; wall of railway sleepers. A long platform under a thin clock tower.</summary>
public sealed class HaltNineLevel() : Level(HaltNine.House)
{
    /// <summary>
    /// Colours the patches in the ground as well as the clumps, bushes and blossom, so that plants
    /// and painted moor blend.
    /// </summary>
    private static readonly Colour Heather = 0xC68FB4;
    private static readonly Colour Moor = 0x9DB25C;
    private static readonly Colour Gravel = 0xD3BFA0;
    private static readonly Colour Slate = 0x3E8F90;

    /// <summary>Where the rails run: the old branch before the gate, the main line behind the house.</summary>
    private const float Branch = 8.75f;
    /// <summary>
    /// Ground, IsMeadow, Obstacles, Things and Outskirts read both constants, so a line can be
    /// moved here. The signal by the branch does not follow: Wilderness and Obstacles both give its
    /// place as a plain 7.75.
    /// </summary>
    private const float MainLine = -5.7f;

    protected override HouseStyle Style { get; } = new()
    {
        Wall = 0xE9D3A9,
        Hall = new Wallpaper(0xF0DFB8, 0x4F9C96, 0xC4966F),
        Awning = Paint.Teal,
        Door = 0xC8553D,
        Timber = 0xB5835A,
        Drift = 0xC9A06A,
        Blossom = Heather,
    };

    protected override SceneObject NightLife() => Skies.Fireflies(Plot);

    /// <summary>
    /// Centres and sizes, in this order, of the handcar, the pond, the signal, the train on the
    /// main line, the luggage cart, the station sign and the bench. The bench is turned by 90
    /// degrees in Yard, hence 0.3 wide and 0.9 deep. Yard, Wilderness and Things hold the matching
    /// places.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(-2.05f, Branch), new Vector2(1.1f, 0.8f)),
        (new Vector2(1, 10.5f), new Vector2(1.5f, 0.7f)),
        (new Vector2(3.1f, 7.75f), new Vector2(0.3f, 0.3f)),
        (new Vector2(0, MainLine), new Vector2(12, 0.9f)),
        (new Vector2(-2.5f, 3.2f), new Vector2(1.2f, 0.6f)),
        (new Vector2(-2.45f, 5.6f), new Vector2(1.3f, 0.15f)),
        (new Vector2(-1.05f, 5.3f), new Vector2(0.3f, 0.9f)),
    ];

    /// <summary>
    /// Mixes moor, grass and heather first, then lays gravel over them wherever rails, path or yard
    /// are near.
    /// </summary>
    protected override Colour Ground(float x, float z)
    {
        var patches = Patches(x * 0.9f, z * 0.9f);
        // Heather starts where patches exceeds about 0.39 and is strongest from about 0.73 on; the
        // cap of 0.75 lets the green show through even there.
        var moor = Moor.Mix(Paint.Grass, 0.3f * Patches((x * 0.5f) + 9, z * 0.6f))
            .Mix(Heather, Math.Clamp((patches * 2.2f) - 0.85f, 0, 0.75f));
        // Distance from the edge of the nearer track bed, which reaches 0.45 to either side of its
        // line; negative upon the bed.
        var rails = MathF.Min(MathF.Abs(z - Branch), MathF.Abs(z - MainLine)) - 0.45f;
        // The path winds from the house to the branch, following the gate's x, 0.3 to either side.
        // Elsewhere 9 stands for far away, which brings no gravel.
        var path = z > 2 && z < Branch ? MathF.Abs(x - Plot.Gate.X - (0.1f * MathF.Sin(z * 1.9f))) - 0.3f : 9;
        // Not a distance but a fixed 0.1 inside the plot, so the yard is evenly and only partly
        // gravelled, and the moor still shows.
        var yard = Plot.Holds(x, z, -0.5f) ? 0.1f : 9;
        // The nearest of the three decides. In the yard that makes 1 - 0.26 - 0.15 = 0.59 before
        // the patches add to it; on the rails the sum passes 1 and is clamped. Without patches the
        // gravel ends about 0.33 beyond an edge, and with 9 the sum is far below zero.
        return moor.Mix(Gravel, Math.Clamp(1 - (MathF.Min(rails, MathF.Min(path, yard)) * 2.6f) + (patches * 0.3f) - 0.15f, 0, 1));
    }

    /// <summary>
    /// Keeps tufts, heather and stones off both track beds, with a little more room at the main
    /// line. The cobbles do not ask it; they have their own test for the plot.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => base.IsMeadow(x, z) && MathF.Abs(z - Branch) > 0.62f && MathF.Abs(z - MainLine) > 0.7f;

    /// <summary>Heather on the moor, and old paving in the forecourt.</summary>
    protected override Shape Undergrowth() =>
    [
        Scatter(300, 3, Plot.Low - new Vector2(2.5f, 2.5f), Plot.High + new Vector2(2.5f, 6.5f), IsMeadow, i => Tuft(0.07f + (i % 5 * 0.015f), (i * 7) + 1)),
        Scatter(150, 8, Plot.Low - new Vector2(3, 3.5f), Plot.High + new Vector2(3, 6), IsMeadow, i => HeatherClump(0.12f + (i % 4 * 0.03f), i)),
        Town.Cobbles(Plot.Low, Plot.High, (x, z) =>
            z > 0.8f && Plot.Holds(x, z, -0.3f) && Patches((x * 2.1f) + 4, z * 1.7f) > 0.22f, (x, z) => Gravel.Lighter(0.1f + (0.12f * Patches(x, z)))),
        Scatter(40, 5, Plot.Low - new Vector2(2.5f, 2), Plot.High + new Vector2(2, 6), IsMeadow, i => Stone(0.05f + (i % 4 * 0.03f), i)),
    ];

    protected override Shape Wall(float length, int seed) => Fences.Sleepers(length, seed);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, Slate);

    /// <summary>Canopies over the platform's ends, and the clock tower's helmet with the station's number.</summary>
    protected override Shape Roof() =>
    [
        Both(side => Canopy().At(side * 2.82f, 1.58f, 0.02f)),
        Both(side => Cylinder(0.035f, 1.5f, Slate).At(side * 3.6f, 0.1f, 0.68f)),
        Helmet().At(0, 5.74f, -0.02f),
    ];

    /// <summary>
    /// The tracks reach 9.5 to either side, and Outskirts carries on from there: its pieces are 18
    /// long around 18.5. Change a length and the rails show a gap. The coaches follow the
    /// locomotive at steps of 3.15: 0.4, -2.75 and -5.9.
    /// </summary>
    protected override Shape Things() =>
    [
        Track(19).At(0, 0, Branch),
        Track(19).At(0, 0, MainLine),
        Locomotive().At(3.35f, 0, MainLine),
        Each(3, i => Coach(0xB8604A).At(0.4f - (i * 3.15f), 0, MainLine)),
        Yard(),
        Wilderness(),
    ];

    /// <summary>
    /// The shrubs go from left to right while i * 7 % 9 picks their row: 0, 7, 5, 3, 1, 8, 6, 4, 2,
    /// so nine rows are used before one comes again. The viaduct stands at (-1, -22.5), and
    /// Outskirts takes the height for its own pieces from that spot; move them together.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        On(-1, -22.5f, Viaduct(13)),
        On(-5.2f, -14, StandingStones()),
        On(6.3f, -15, Cottage(1.4f, 0.95f, 0xEADCC0, Slate).Turn(-10)),
        Backdrops.Woods(16, 9, new Vector2(-16, -34), new Vector2(16, -15), On),
        Each(30, i =>
            On(-11.5f + (i * 0.8f), -10.5f - (i * 7 % 9), Ball(0.5f + (i % 3 * 0.15f), 0.34f + (i % 4 * 0.06f), 0.4f, i % 3 == 0 ? Moor.Darker(0.08f) : Heather.Tone((i % 2 * 0.1f) - 0.04f), 9))),
    ];

    /// <summary>Moor to the horizon, along which the rails and the wires lead.</summary>
    protected override Shape Outskirts(int side) =>
    [
        Track(18, 0).At(side * 18.5f, 0, Branch),
        Track(18, 0).At(side * 18.5f, 0, MainLine),
        TelegraphLine(5, 3.8f).At(side * 17.2f, 0, MainLine + 1.3f),
        Each(26, i =>
        {
            // The clumps march outwards from 8.8 in steps of 0.62. Side is part of the seed, so
            // the right is not just a mirror of the left.
            var (x, z) = (side * (8.8f + (i * 0.62f)), 3 + (Chance((i * 5) + side) * 7.2f));
            // A clump less than 1 from a track is dropped, not moved: z = 8.2 is 0.55 from the
            // branch and gives Shape.None, since each number has to return some shape.
            return MathF.Abs(z - Branch) < 1 || MathF.Abs(z - MainLine) < 1 ? Shape.None : HeatherClump(0.3f + (i % 4 * 0.08f), i).At(x, 0, z);
        }),
        side < 0
            ?
            [
                Paddock(6).At(-12.4f, 0, 5.6f), Paddock(6).At(-12.4f, 0, 0.9f), Paddock(4.7f).Turn(90).At(-9.4f, 0, 3.25f),
                Each(6, i => Sheep(i == 2 ? 0x8F7A6C : null).Turn(i * 67).At(-10 - (i * 0.9f), 0, 3.1f + (Chance(i * 7) * 1.4f))),
                Cottage(1.6f, 1, 0xEADCC0, Slate).Turn(14).At(-12.2f, 0, -1.6f), Tree(2.3f, 4, Autumn, 8).At(-14.2f, 0, -1.2f),
                Pond(2.6f, 1, Moor.Darker(0.2f)).At(-9.6f, 0, 10.2f),
            ]
            :
            [
                StandingStones().Scale(1.1f).At(12, 0, 1.6f),
                Track(5, 0).Turn(8).At(12.4f, 0, 5.6f), Coach(0x6F9A8C, 4).Turn(8).At(12.3f, 0, 5.6f),
                Pond(2.8f, 1.3f, Moor.Darker(0.2f)).At(10, 0, -2.4f), Tree(2.6f, 9, detail: 8).At(16, 0, 4.6f),
                Signal(1.7f).At(9.4f, 0, Branch - 0.9f),
            ],
        Each(6, i => On(side * (8.6f + (i * 2.3f)), -8 - (i * 5 % 3 * 1.7f), i % 3 == 1 ? Tree(3, i + side, Rust, 8) : Pine(3.4f + (i % 2 * 0.8f), i))),
        Each(2, i => Pine(2.4f - (i * 0.4f), i + 3).At(side * (10.6f + (i * 1.4f)), 0, 10.6f)),
        Viaduct(5).At((side * 19.8f) - 1, Height(-1, -22.5f) - 0.06f, -22.5f),
        Backdrops.Woods(6, 9 + side, new Vector2(side < 0 ? -25 : 15, -30), new Vector2(side < 0 ? -15 : 25, -13), On),
    ];

    /// <summary>
    /// Not static, because the stepping stones follow the gate's x. Cart, bench and sign have
    /// rectangles in Obstacles. The three sleepers are 0.07 thick and raised by 0.07 each, which
    /// makes a stack.
    /// </summary>
    private Shape Yard() =>
    [
        LuggageCart().Turn(6).At(-2.5f, 0, 3.2f),
        Bench().Turn(90).At(-1.05f, 0, 5.3f),
        StationSign().At(-2.45f, 0, 5.6f),
        PlatformLamp(Slate).At(-3.45f, 0, 2.5f),
        PlatformLamp(Slate).Turn(180).At(3.45f, 0, 2.5f),
        Both(side => Plant(0.34f, isBush: true).At(side * 3.4f, 0, 6.35f)),
        GoldHeap().At(-1.5f, 0.01f, 2.75f),
        Barrel(0.13f, 0.32f, Paint.Teal).At(3.2f, 0, 3.6f),
        Each(3, i => Box(0.8f, 0.07f, 0.14f, 0x7D6256).Turn((i * 5) - 4).At(-3.1f + (i * 0.03f), i * 0.07f, 4.5f)),
        SteppingStones(9, 0.45f, 0.42f, Paint.Concrete).At(Plot.Gate.X, 0, 3),
    ];

    /// <summary>
    /// Five boards, 0.21 apart around the gate's x, carry the path over the branch. The golden
    /// trunk rides on the handcar, so its place repeats the car's with a small offset. Handcar,
    /// signal and pond have rectangles in Obstacles, and the reeds belong to the pond's edge.
    /// </summary>
    private Shape Wilderness() =>
    [
        Handcar().At(-2.05f, 0, Branch),
        Trunk(0.36f, 0.16f, Paint.Gold.Darker(0.1f)).Turn(14).At(-2.2f, 0.335f, Branch + 0.06f),
        Signal().At(3.1f, 0, 7.75f),
        Each(5, i => Box(0.2f, 0.03f, 0.5f, Paint.Wood.Lighter(0.1f + (i % 2 * 0.1f))).At(Plot.Gate.X + ((i - 2) * 0.21f), 0.055f, Branch)),
        Pond(1.5f, 0.7f, Moor.Darker(0.2f)).At(1, 0, 10.5f), Reeds(7, 0.36f).At(0.3f, 0, 10.3f), Reeds(5, 0.3f, 3).At(1.7f, 0, 10.3f),
        On(-5.3f, -2.9f, Pine(3.3f, 1)),
        On(6.1f, -3.6f, Tree(2.8f, 4, Autumn, 10)),
        On(5.6f, -7.6f, Pine(4.4f, 2)),
        On(-6.2f, -8, Pine(4.8f, 4)),
        On(-3.4f, -8.4f, Tree(3.2f, 9, detail: 9)),
        On(3, -8.8f, Tree(3.4f, 12, Rust, 9)),
        On(-0.6f, -8.2f, Pine(3.6f, 3)), On(7.6f, -9, Pine(4.6f, 7)), On(-8.5f, -10, Tree(3.6f, 3, detail: 8)),
        Tree(1.9f, 7).At(-4.7f, 0, 1.3f), Pine(2.2f, 2).At(4.75f, 0, 1),
        Bush(0.34f, 3, Heather).At(-4.6f, 0, 3.6f),
        Bush(0.3f, 8, Heather).At(4.6f, 0, 4.2f),
        Bush(0.4f, 5, Heather).At(-3.4f, 0, 10.2f),
        Bush(0.44f, 2, Heather).At(3, 0, 10.3f),
    ];

    /// <summary>A ribbed roof with a scalloped edge, on iron columns.</summary>
    private static Shape Canopy() =>
    [
        Both(side =>
            Each(8, i =>
                Box(0.2f, 0.03f, 0.86f, (i % 2 == 0 ? Slate : Slate.Lighter(0.12f)).Tone(Chance(i + side) * 0.04f)).At((i - 3.5f) * 0.205f, 0, 0.42f).Tip(13).Turn(side < 0 ? 180 : 0)).At(0, 0.3f, 0)),
        Box(1.7f, 0.05f, 0.07f, Paint.Brass).At(0, 0.3f, 0),
        Box(1.66f, 0.035f, 0.035f, Paint.Cream).At(0, 0.08f, 0.84f),
        Each(11, i =>
            Board(0.02f, i % 2 == 0 ? Paint.Cream : Slate.Lighter(0.35f), (-0.073f, 0), (0.073f, 0), (0.073f, -0.07f), (0.04f, -0.105f), (0, -0.12f), (-0.04f, -0.105f), (-0.073f, -0.07f)).At((i - 5) * 0.15f, 0.1f, 0.86f)),
    ];

    /// <summary>A steep roof with a bell, a vane and the number of the halt.</summary>
    private static Shape Helmet()
    {
        // A cylinder of four sides, turned by 45 degrees, is a square roof. The factor 1.414, the
        // root of two, turns half a side into the distance to a corner: 0.86 gives 1.216, and a
        // roof 1.72 wide that fits the brass plate of 1.74.
        Shape Tier(float from, float to, float height, Colour colour) => Cylinder(from * 1.414f, height, colour, to * 1.414f, sides: 4, bevel: 0.01f).Turn(45);
        // The origin is the top of the tower's room; the posts hang 1.42 below it. Upwards the
        // heights build on each other: the lower roof ends at 0.52, the bell's posts stand from
        // 0.5 to 0.8, the spire runs from 0.79 to 1.94, and ball, rod and vane follow. A taller
        // tier means raising all above it.
        return
        [
            Both(side => Box(0.09f, 1.4f, 0.09f, Paint.Cream).At(side * 0.76f, -1.42f, -0.6f)),
            Both(side => Box(0.06f, 1.4f, 0.06f, Paint.Cream).At(side * 0.75f, -1.42f, 0.62f)),
            Box(1.66f, 0.09f, 1.5f, Paint.Cream),
            Box(1.74f, 0.05f, 1.58f, Paint.Brass).At(0, 0.08f, 0),
            Tier(0.86f, 0.5f, 0.4f, Slate).Scale(1, 1, 0.92f).At(0, 0.12f, 0),
            Corners((x, z) => Box(0.06f, 0.3f, 0.06f, Paint.Cream).At(x * 0.32f, 0.5f, z * 0.3f)),
            Lathe(Paint.Brass.Lighter(0.1f), (0.15f, 0), (0.12f, 0.04f), (0.09f, 0.13f), (0.03f, 0.18f), (0, 0.185f)).Moving(Motions.Swing(4.2f, z: 11)).At(0, 0.56f, 0),
            Tier(0.47f, 0.02f, 1.15f, Slate.Lighter(0.05f)).At(0, 0.79f, 0),
            Ball(0.06f, Paint.Brass, 9).At(0, 1.95f, 0),
            Rod(new(0, 1.9f, 0), new(0, 2.3f, 0), 0.014f, Paint.Iron),
            Board(0.025f, Paint.Brass, (-0.26f, 0), (0.2f, 0), (0.2f, 0.06f), (0.1f, 0.07f), (0.1f, 0.14f), (0.05f, 0.14f), (0.05f, 0.07f), (-0.1f, 0.07f), (-0.1f, 0.14f), (-0.26f, 0.14f)).Moving(Motions.Swing(8, y: 26)).At(0, 2.24f, 0),
            Group(
                Cylinder(0.3f, 0.05f, Paint.Brass, sides: 24).Tip(90),
                Cylinder(0.26f, 0.055f, Paint.Cream, sides: 24).Tip(90),
                PipeLetters.Write("9", 0.3f, 0xC8553D, 0.026f).AsStreetLamp(0.5f).At(0, -0.15f, 0.1f)).At(0, 0.4f, 0.72f),
        ];
    }

    /// <summary>
    /// All measures are multiples of size, so a clump keeps its form from 0.12 in the meadow to
    /// 0.54 in the distance. The blossoms are 2.4 radians apart, about 137 degrees, which spreads
    /// the four without pairs facing each other; the seed turns the whole ring.
    /// </summary>
    private static Shape HeatherClump(float size, int seed) =>
    [
        Ball(size * 0.8f, size * 0.5f, size * 0.7f, Moor.Darker(0.12f), 5).At(0, size * 0.15f, 0),
        Each(4, i =>
            Ball(size * 0.27f, size * 0.3f, size * 0.27f, Heather.Tone(Chance(i + seed) * 0.14f), 4).At(MathF.Cos((i * 2.4f) + seed) * size * 0.5f, size * (0.5f + (i % 3 * 0.07f)), MathF.Sin((i * 2.4f) + seed) * size * 0.42f)),
    ];

    /// <summary>Older than the timetable.</summary>
    private static Shape StandingStones() =>
    [
        Each(5, i => Box(0.5f, 1.3f + (i % 3 * 0.25f), 0.4f, Paint.Concrete.Tone(i % 2 * 0.08f), 0.09f).Taper(0.75f).Lean(Chance(i) * 7).At((i - 2) * 0.95f, 0, MathF.Abs(i - 2) * 0.4f)),
        Box(1.5f, 0.32f, 0.5f, Paint.Concrete.Lighter(0.08f), 0.09f).Lean(3).At(0.45f, 1.62f, 0.2f),
    ];

    /// <summary>Bags that were checked in long ago.</summary>
    private static Shape LuggageCart() =>
    [
        Both(end => Both(side => SpokedWheel(0.12f, Paint.Terracotta).At(end * 0.32f, 0.12f, side * 0.22f))),
        Box(1, 0.045f, 0.5f, Paint.Wood.Lighter(0.1f)).At(0, 0.2f, 0),
        Tube(0.014f, Paint.Iron, new(-0.5f, 0.22f, -0.2f), new(-0.56f, 0.6f, -0.2f), new(-0.56f, 0.6f, 0.2f), new(-0.5f, 0.22f, 0.2f)),
        Trunk(0.46f, 0.2f, Paint.Teal).At(-0.22f, 0.245f, 0),
        Trunk(0.36f, 0.15f, Paint.Terracotta).Turn(8).At(-0.2f, 0.445f, 0),
        Trunk(0.34f, 0.26f, Paint.Gold.Darker(0.12f)).Turn(-6).At(0.24f, 0.245f, 0),
        Plant(0.2f, Paint.Cream).At(0.24f, 0.5f, 0),
    ];

    /// <summary>
    /// The back is on the side of negative z, so whoever places the bench has to turn it to choose
    /// where people look.
    /// </summary>
    private static Shape Bench() =>
    [
        Both(side => Box(0.04f, 0.2f, 0.26f, Slate).At(side * 0.34f, 0, 0)),
        Each(3, i => Box(0.84f, 0.025f, 0.075f, Paint.Wood.Lighter(0.14f)).At(0, 0.2f, (i - 1) * 0.085f)),
        Each(2, i => Box(0.84f, 0.065f, 0.025f, Paint.Wood.Lighter(0.14f)).At(0, 0.28f + (i * 0.09f), -0.14f)),
    ];

    /// <summary>
    /// The cream board is smaller than the slate one but 0.01 thicker, so it stands out on both
    /// faces and leaves a slate frame. The letters are at z = 0.036, in front of its face at
    /// 0.0275, and are stretched in width only.
    /// </summary>
    private static Shape StationSign() =>
    [
        Both(side => Box(0.05f, 0.62f, 0.05f, Paint.Cream).At(side * 0.52f, 0, 0)),
        Box(1.24f, 0.3f, 0.045f, Slate).At(0, 0.34f, 0),
        Box(1.16f, 0.22f, 0.055f, Paint.Cream).At(0, 0.38f, 0),
        PipeLetters.Write("HALT 9", 0.15f, 0x2B5F63, 0.012f).Scale(1.4f, 1, 1).At(0, 0.415f, 0.036f),
    ];
}
