/*
 * Describes one level to its base class: colour, height and depth of the ground, and the shapes of
 * ship, yard, beach and distance. The coast comes from sandbanks in three groups, Bank, Shoals and
 * Islands. Their Offshore decides between sand and water and where plants, shells and glints may
 * lie, while their Surf draws the same shores. Roof puts the ship together from hull ends, decks
 * and flag lines that share the deck heights. Props stand at literal places, so moving a bank does
 * not move what lies on it.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using static Drossmere.Content.Levels.Seaside;

namespace Drossmere.Content.Levels;

/// <summary>A sandbank in shallow water, crabs in single file; wall of lifebuoys and crates. A ferry aground with stepped decks and a red funnel.</summary>
public sealed class TheMarigoldLevel() : Level(TheMarigold.House)
{
    private static readonly Colour Sand = 0xF4DFB2;
    private static readonly Colour Dune = 0xE6CA92;
    private static readonly Colour Sea = 0x50B2D2;
    private static readonly Colour Deep = 0x3687BC;
    /// <summary>
    /// Hull and Funnel also colour walls, awning and door in Style, so that house and ship parts
    /// match.
    /// </summary>
    private static readonly Colour Hull = 0xFBF6EA;
    private static readonly Colour Funnel = 0xDD4436;

    /// <summary>Where the sides of the house end, and how high its decks lie.</summary>
    private const float Side = 3.56f;
    private const float MainDeck = 1.56f;
    private const float SunDeck = 4.36f;
    /// <summary>
    /// Height of the wheelhouse's origin. Its posts reach 1.34 down, to 4.32, just under SunDeck,
    /// so another gap between the two needs other posts.
    /// </summary>
    private const float BridgeTop = 5.66f;

    /// <summary>How far behind the ship the land begins.</summary>
    private const float FarShore = 24;

    /// <summary>
    /// Its shores lie near z -3.4 and 6.4. The seed shifts the waves of the outline, which change
    /// its reach by at most 5.5 percent.
    /// </summary>
    private static readonly Sandbank Bank = new(new Vector2(0, 1.5f), new Vector2(6.2f, 4.9f), 1);

    /// <summary>
    /// Two before the ship and two behind it. Beach puts the rowing boat and gulls on the first
    /// pair, and Behind its pines on the second.
    /// </summary>
    private static readonly Sandbank[] Shoals =
    [
        new(new Vector2(-3.5f, 9.7f), new Vector2(2.3f, 0.75f), 2),
        new(new Vector2(3.9f, 8.7f), new Vector2(1.7f, 0.6f), 4),
        new(new Vector2(-6.3f, -6.8f), new Vector2(2.4f, 1.2f), 5),
        new(new Vector2(6.4f, -5.4f), new Vector2(1.9f, 1), 6),
    ];

    /// <summary>Farther away, on the left and on the right.</summary>
    private static readonly Sandbank[] Islands =
    [
        new(new Vector2(-12.2f, 3.4f), new Vector2(3, 1.7f), 3),
        new(new Vector2(-15, -7), new Vector2(3, 1.3f), 7),
        new(new Vector2(12.6f, 2.2f), new Vector2(3.1f, 1.9f), 8),
        new(new Vector2(16.4f, -6.6f), new Vector2(2.6f, 1.2f), 9),
    ];

    protected override (string Always, string AtNight) Air => ("Waves", "Crickets");

    protected override HouseStyle Style { get; } = new()
    {
        Wall = Hull,
        Walling = Walling.Plates,
        Hall = new Wallpaper(0xDCE6E4, 0x5B8FA8, 0xC9A47C) { Behind = Walling.Plates },
        Awning = Funnel,
        Door = Funnel,
        Trim = Paint.Teal,
        Timber = 0xC79B6B,
        Drift = Paint.Sand,
        Blossom = 0xF3A23C,
    };

    /// <summary>Far enough away for bow and stern, which reach over the wall.</summary>
    public override float CameraDistance => base.CameraDistance * 1.03f;

    protected override float Falloff => 2;

    /// <summary>
    /// These repeat the places of the rowing boat, the buoy and the sandcastle in Beach; if one
    /// moves there, its entry here has to move too.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(-3.2f, 9.6f), new Vector2(1.5f, 0.8f)),
        (new Vector2(3.3f, 7.1f), new Vector2(0.6f, 0.6f)),
        (new Vector2(-2.2f, 5.5f), new Vector2(0.6f, 0.5f)),
    ];

    protected override Colour Ground(float x, float z)
    {
        // Height is 0 on banks and sea and rises from about z -24 backwards. At x 0 it passes 0.05
        // some 0.23 behind that line; up to there the ground is coloured as water.
        if (Height(x, z) > 0.05f)
        {
            return base.Ground(x, z);
        }

        // The smallest value belongs to the nearest shore, and one bank that holds the point is
        // enough to make it negative.
        var offshore = Shoals.Concat(Islands).Append(Bank).Min(land => land.Offshore(x, z));
        if (offshore < 0)
        {
            // Pure Sand until Patches passes about 0.32, then more and more Dune: 0.8 gives 0.53
            // of it. z is scaled more than x, which draws the patches out along x.
            return Sand.Mix(Dune, Math.Clamp((Patches(x * 1.3f, z * 2.1f) * 1.1f) - 0.35f, 0, 1));
        }

        // 1 at the shore line, about 0.45 one unit out and 0.09 three units out.
        var shallow = MathF.Exp(-offshore * 0.8f);
        // Deep is held back by 1 - shallow, so its patches fade before the beach. The pale tint
        // goes on last and covers everything at the shore line.
        return Sea.Mix(Deep, Math.Clamp((Patches(x * 0.35f, z * 0.5f) * 0.9f) - 0.1f, 0, 1) * (1 - shallow)).Mix(0x8FE3DC, shallow);
    }

    /// <summary>Sea up to the far shore.</summary>
    protected override float Height(float x, float z) => Math.Clamp((-z - FarShore - MathF.Sin(x * 0.3f)) / 7, 0, 1) * (1.1f + (0.7f * MathF.Sin((x * 0.21f) + 0.6f)) + (0.3f * MathF.Sin(x * 0.47f)));

    /// <summary>
    /// Islands do not count here, so the water round them is as deep as its distance from Bank and
    /// Shoals makes it.
    /// </summary>
    protected override float Depth(float x, float z) => Waterside.Wading(Shoals.Append(Bank).Min(land => land.Offshore(x, z)));

    /// <summary>
    /// Grass needs free ground outside the plot, more than 0.45 inland. The last test keeps a lane
    /// 1.6 wide open in front, where the planks of Yard lie: nothing grows at (0.5, 4), as 0.5 is
    /// under 0.8 and z is not negative.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => !IsTaken(x, z) && !Plot.Holds(x, z) && Bank.Offshore(x, z) < -0.45f && (MathF.Abs(x) > 0.8f || z < 0);

    /// <summary>
    /// Each kind has its own belt: tufts keep 0.45 inland, stones 0.1, and shells and starfish stay
    /// between 0.1 and 1.2 from the water. The last group are specks that glow just above the
    /// shallows.
    /// </summary>
    protected override Shape Undergrowth() =>
    [
        Scatter(420, 3, Plot.Low - new Vector2(2.5f, 2.5f), Plot.High + new Vector2(2.5f, 3), IsMeadow, i => Tuft(0.1f + (i % 5 * 0.025f), (i * 7) + 1)),
        Scatter(60, 5, Plot.Low - new Vector2(2, 1.5f), Plot.High + new Vector2(2, 2), (x, z) => !IsTaken(x, z) && Bank.Offshore(x, z) < -0.1f, i => Stone(0.03f + (i % 4 * 0.018f), i)),
        Scatter(26, 8, Plot.Low - new Vector2(2, 1), Plot.High + new Vector2(2, 2), (x, z) => !IsTaken(x, z) && Bank.Offshore(x, z) is < -0.1f and > -1.2f, i => i % 3 == 0 ? Starfish(0.16f) : Shell(0.05f, i)),
        Glints(130, new Vector2(-8, -6), new Vector2(8, 12), 0.3f, IsOpenSea),
        Scatter(420, 6, new Vector2(-8, -5), new Vector2(8, 11), IsShallow, i => Sheet(0.03f + (i % 3 * 0.01f), 0.03f, 0x9CFFEC, 1).AsStreetLamp(0.55f).At(0, 0.005f, 0)),
    ];

    protected override Shape Wall(float length, int seed) => Fences.Lifebuoys(length, seed);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, Funnel);

    /// <summary>Bow and stern, the sun deck with the funnel, and the wheelhouse under its mast.</summary>
    protected override Shape Roof()
    {
        // Has to agree with the mast in Wheelhouse, which ends 1.98 above BridgeTop at the same z.
        // The far ends of the lines lie 0.1 below the tips of the staffs in Bow and Stern.
        var masthead = new Vector3(0, BridgeTop + 1.95f, -0.25f);
        return
        [
            Bow(),
            Stern(),
            UpperDeck().At(-1.4f, SunDeck, 0),
            Wheelhouse().At(0, BridgeTop, 0),
            Dressing(masthead, new Vector3(4.54f, 2.5f, 0), 14),
            Dressing(masthead, new Vector3(-4.42f, 2.5f, 0), 13),
        ];
    }

    /// <summary>
    /// Only Bank and Shoals get their surf here; Outskirts draws that of Islands, one side at a
    /// time.
    /// </summary>
    protected override Shape Things() =>
    [
        Bank.Surf(),
        .. Shoals.Select(shoal => shoal.Surf()),
        Yard(),
        Beach(),
        Behind(),
    ];

    /// <summary>
    /// What stands on the far shore goes through On, which takes x and z but no height, as the land
    /// rises there; boats and lighthouse stand at sea level and get 0 from At.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        Glints(130, new Vector2(-18, -24), new Vector2(18, -7), 0.8f, IsOpenSea),
        Lighthouse(4.6f).At(-6.2f, 0, -17),
        Sailboat(1.9f, Paint.Red.Lighter(0.2f)).At(4.6f, 0, -13),
        Sailboat(1.5f, Paint.Gold.Lighter(0.2f)).At(8.5f, 0, -21),
        Sailboat(1.3f, Paint.Teal.Lighter(0.2f)).At(1.6f, 0, -20),
        On(5.2f, -27.5f, Countryside.Cottage(1.3f, 0.8f, 0xEADCC0)),
        On(7.6f, -28.5f, Countryside.Cottage(1.1f, 0.75f, 0xE3CDA8)),
        On(-2.4f, -28, Countryside.Cottage(1.2f, 0.75f, 0xEADCC0, Paint.Teal)),
        On(-4.7f, -25.5f, BigWheel(1.6f)),
        Backdrops.Woods(14, 9, new Vector2(-18, -30), new Vector2(18, -26), (x, z, tree) => On(x, z, tree.Scale(0.7f))),
        SailingGull(1.6f, 11).At(-2.9f, 5.9f, -4), SailingGull(1.1f, 8, 0.4f).At(3.2f, 6.6f, -5), SailingGull(1.9f, 13, 0.7f).At(0.5f, 7.4f, -7),
    ];

    /// <summary>More of the archipelago: somebody has left a camp on the left, and a light on the right.</summary>
    protected override Shape Outskirts(int side) =>
    [
        .. Islands.Where(island => island.Middle.X * side > 0).Select(island => island.Surf()),
        Glints(90, new Vector2(side < 0 ? -26 : 8, -8), new Vector2(side < 0 ? -8 : 26, 11), 0.5f, (x, z) => Islands.All(land => land.Offshore(x, z) > 0.9f)),
        side < 0
            ?
            [
                Palm(1.9f, 1).At(-13.2f, 0, 3), Palm(1.5f, 3).At(-10.9f, 0, 2.7f), Palm(1.3f, 5).At(-13.9f, 0, 3.8f),
                Parasol(0.95f, Paint.Teal).Lean(7).At(-11.9f, 0, 3.7f), DeckChair(Paint.Teal).Turn(20).At(-12.3f, 0, 4.1f), DeckChair(Paint.Gold).Turn(-14).At(-11.4f, 0, 4.2f),
                Waterside.Jetty(1.5f).Turn(60).At(-10.2f, 0, 3.7f), RowingBoat(1.2f, Funnel).Turn(70).Afloat(0.4f).At(-8.5f, 0.02f, 5.1f),
                Pine(2.6f, 3).Lean(4).At(-15.8f, 0, -7.2f), Pine(2, 5).At(-14.2f, 0, -7), Bush(0.42f, 4).At(-13.4f, 0, -6.7f),
                Buoy(1, Paint.Teal).Lean(9).At(-9.4f, -0.05f, 8.8f), Sailboat(2.1f, Paint.Gold.Lighter(0.2f)).At(-10.5f, 0, -3.4f),
            ]
            :
            [
                Lighthouse(3.6f).At(13.6f, 0, 1.7f), Countryside.Cottage(1.2f, 0.75f, Hull, Funnel).Turn(-12).At(12, 0, 1.6f),
                Palm(1.6f, 2).At(10.9f, 0, 2.1f), Palm(1.3f, 4).At(14.8f, 0, 2.6f), Barrel(0.14f, 0.32f, Paint.Teal).At(12.7f, 0, 3),
                Waterside.Jetty(1.5f).At(11.7f, 0, 3.5f), RowingBoat(1.2f, Paint.Teal).Turn(84).Afloat(0.1f).At(12.4f, 0.02f, 4.9f),
                Pine(2.5f, 1).Lean(-5).At(16, 0, -6.7f), Bush(0.4f, 6).At(17.4f, 0, -6.4f),
                Each(3, i => Waterside.Rock(0.6f - (i * 0.13f), i).At(9.2f + (i * 0.5f), 0, 8.6f + (i % 2 * 0.3f))), Gull().At(9.2f, 0.42f, 8.6f),
                Sailboat(1.9f, Paint.White).At(10.4f, 0, -5.2f),
            ],
        Sailboat(1.5f, Paint.Teal.Lighter(0.2f)).At(side * 14.5f, 0, -16), Glints(50, new Vector2(side < 0 ? -30 : 18, -24), new Vector2(side < 0 ? -18 : 30, -8), 0.8f, (_, _) => true),
        SailingGull(1.5f, 11, 0.3f).At(side * 10, 4, 0),
    ];

    /// <summary>
    /// The distance of 0.9 keeps glints off the sand and the foam, whose outermost strip is drawn
    /// 0.525 out. Islands are not tested, so Outskirts brings its own test for them.
    /// </summary>
    private bool IsOpenSea(float x, float z) => Shoals.Append(Bank).All(land => land.Offshore(x, z) > 0.9f);

    /// <summary>Where the water glows at night, because so much lives in it.</summary>
    private static bool IsShallow(float x, float z) => Shoals.Append(Bank).Min(land => land.Offshore(x, z)) is > 0.1f and < 1.7f;

    /// <summary>Light on the water; it gleams at night too.</summary>
    private static Shape Glints(int count, Vector2 from, Vector2 to, float length, Func<float, float, bool> isFree) => Each(count, i =>
    {
        // Chance is read as a value from -1 to 1; adding 1 and halving makes it a share of the
        // way, so that 0 lands in the middle.
        var (x, z) = (float.Lerp(from.X, to.X, (Chance(i * 3) + 1) / 2), float.Lerp(from.Y, to.Y, (Chance((i * 7) + 2) + 1) / 2));
        // A place that is not free gives an empty shape and no second try, so count is an upper
        // limit. The size varies from half to one and a half times length.
        return isFree(x, z) ? Sheet(length * (1 + (0.5f * Chance(i))), length * 0.07f, 0xC4F2EE, 9).Shining(0.1f).At(x, 0.0045f, z) : Shape.None;
    });

    /// <summary>
    /// Raised by less than its half height, so that its underside is sunk in the sand.
    /// </summary>
    private static Shape Shell(float size, int seed) => Ball(size, size * 0.5f, size * 0.8f, seed % 2 == 0 ? Paint.Pink.Lighter(0.5f) : Paint.White, 6).At(0, size * 0.2f, 0);

    /// <summary>The fore part of the hull from the side of the house to the stem, which looks over the wall.</summary>
    private static Shape Bow() =>
    [
        HullEnd(0.3f, 1.06f, 1.7f, 0.5f),
        Anchor(0.36f).Lean(8).Turn(30).At(4.12f, 0.92f, 0.43f),
        Cylinder(0.06f, 0.03f, Paint.Iron).Tip(90).Turn(30).At(4.16f, 1.28f, 0.43f),
        Both(side => Bollard().At(3.86f, MainDeck + 0.1f, side * 0.24f)),
        Rod(new(4.46f, 2, 0), new(4.56f, 2.6f, 0), 0.014f, Paint.Wood),
    ];

    /// <summary>
    /// Written as if it lay on the right and mirrored by the last Scale, so x stays positive
    /// inside. The higher fullness makes it blunter: half way along it keeps 0.89 of its width, the
    /// bow 0.69.
    /// </summary>
    private static Shape Stern() => Group(
        HullEnd(0.5f, 0.92f, 3.2f, 0.22f),
        Both(side => Bollard().At(3.86f, MainDeck + 0.08f, side * 0.3f)),
        Rod(new(4.3f, 1.8f, 0), new(4.42f, 2.6f, 0), 0.016f, Paint.Wood)).Scale(-1, 1, 1);

    /// <summary>An end of the hull on the right, closed all round.</summary>
    /// <param name="foot">How far it reaches at the ground.</param>
    /// <param name="reach">And at its top.</param>
    /// <param name="fullness">The higher, the later it gets narrow.</param>
    /// <param name="sheer">How much it rises towards its end.</param>
    private static Shape HullEnd(float foot, float reach, float fullness, float sheer)
    {
        const float half = 0.7f;
        const int steps = 12;
        // Upper edge of the hull: 1.62 at the house and, with the bow's sheer of 0.5, 2.12 at the
        // stem.
        float Top(float along) => MainDeck + 0.06f + (sheer * along * along);
        // Maps a place on the hull to space: along is 0 at the house and 1 at the end, side runs
        // from -1 to 1 across. Plates, deck, rail and portholes go through it and so keep to one
        // form.
        Vector3 At(float along, float height, float side)
        {
            // May pass 1 above a height of 2, but must not be negative, as the power taken of it
            // below would then be no number.
            var rise = height / 2;
            // The first factor brings both sides together at the end, the second pinches the foot.
            // Half way along the bow that gives 0.40 at the ground and 0.48 at height 2.
            var width = half * (1 - MathF.Pow(along, fullness)) * (1 - (0.35f * along * (1 - rise)));
            // The end leans out as it rises: the bow's reaches x 3.86 at the ground and 4.62 at
            // height 2.
            return new Vector3(Side + (along * float.Lerp(foot, reach, MathF.Pow(rise, 0.8f))), height, side * width);
        }

        Shape Strake(float from, float to, Colour colour) => Sheet(steps, 4, colour, 1).Bend(point =>
        {
            var along = (point.X / steps) + 0.5f;
            var top = Top(along) / MainDeck;
            // Strakes that end above 0.5 are stretched with the sheer, so the white one, which
            // ends at MainDeck, meets Top exactly; the lowest stays level.
            return At(along, float.Lerp(to, from, (point.Z / 4) + 0.5f) * (to > 0.5f ? top : 1), 1);
        });

        // The deck lies 0.06 below the edge, which leaves a low rim round it; at the house that is
        // MainDeck itself.
        var planks = Sheet(steps, 2, Paint.Oak.Lighter(0.1f), 1).Bend(point => At((point.X / steps) + 0.5f, Top((point.X / steps) + 0.5f) - 0.06f, point.Z));
        return
        [
            Both(side => Group(
                Strake(0, 0.46f, Funnel.Darker(0.06f)),
                Strake(0.46f, 0.53f, Paint.Gold),
                Strake(0.5f, MainDeck, Hull)).Scale(1, 1, side)),
            planks,
            Both(side => Tube(0.035f, Funnel, [.. Enumerable.Range(0, steps + 1).Select(i => i / (float)steps).Select(along => At(along, Top(along), side))])),
            Both(side => Each(2, i => Group(
                Cylinder(0.075f, 0.02f, 0xFFF6DC).AsStreetLamp(),
                Ring(0.085f, 0.03f, 0xB9C4CC)).Tip(90).Turn(side * 8).At(At(0.12f + (i * 0.2f), 1.16f, side)))),
        ];
    }

    private static Shape Bollard() => [Cylinder(0.045f, 0.13f, Paint.Iron), Cylinder(0.06f, 0.03f, Paint.Iron.Lighter(0.1f)).At(0, 0.11f, 0)];

    /// <summary>The roof of the ballroom: sunshine, two ventilators and the funnel with the flower.</summary>
    private static Shape UpperDeck() =>
    [
        Corners((x, z) => Box(0.05f, 1.4f, 0.055f, Hull).At(x * 0.685f, -1.4f, z * 0.605f)),
        Box(1.46f, 0.1f, 1.36f, Hull).At(0, -0.1f, 0),
        Box(1.48f, 0.03f, 1.38f, Funnel).At(0, -0.06f, 0),
        Tiles(1.4f, 1.26f, 1, 9, 0.012f, Paint.Oak.Darker(0.4f), (_, row) => Paint.Oak.Lighter(0.12f + (row % 2 * 0.05f))).At(0, 0.008f, 0),
        Railing(1.4f).At(0, 0, 0.62f),
        Railing(1.26f).Turn(90).At(-0.68f, 0, 0),
        Ventilator(0.62f).Turn(16).At(0.46f, 0, 0.12f),
        Ventilator(0.5f).Turn(-24).At(-0.5f, 0, 0.3f),
        Group(
            Cylinder(0.44f, 0.1f, Hull, sides: 24),
            Cylinder(0.4f, 0.5f, Funnel, 0.39f, bevel: 0.002f).At(0, 0.06f, 0),
            Cylinder(0.39f, 0.38f, Hull, 0.38f, bevel: 0.002f).At(0, 0.56f, 0),
            Cylinder(0.38f, 0.44f, Funnel, 0.37f, bevel: 0.002f).At(0, 0.94f, 0),
            Marigold(0.25f).At(0, 0.75f, 0.385f),
            Cylinder(0.385f, 0.16f, Paint.Ink, 0.39f).At(0, 1.36f, 0),
            Cylinder(0.33f, 0.01f, Paint.Rubber.Darker(0.3f), sides: 20).At(0, 1.515f, 0),
            Steam(1.1f, 4, 0.15f).At(0, 1.6f, 0)).Lean(7).At(-0.04f, 0, -0.16f),
    ];

    /// <summary>The flower after which the ship is called.</summary>
    private static Shape Marigold(float radius) =>
    [
        Each(12, i => Ball(radius * 0.2f, radius * 0.42f, 0.025f, Paint.Gold, 7).At(0, radius * 0.66f, 0).Lean(i * 30)),
        Each(9, i => Ball(radius * 0.17f, radius * 0.3f, 0.03f, 0xFF8A1F, 7).At(0, radius * 0.38f, 0.012f).Lean((i * 40) + 15)),
        Ball(radius * 0.24f, radius * 0.24f, 0.045f, 0xB8551C, 9).At(0, 0, 0.012f),
    ];

    /// <summary>
    /// Runs along x about its middle, with posts a quarter of the length apart; UpperDeck turns a
    /// second one by 90 degrees for its left side.
    /// </summary>
    private static Shape Railing(float length) =>
    [
        Each(5, i => Cylinder(0.012f, 0.24f, Hull, sides: 6).At((i - 2) * length / 4, 0, 0)),
        Each(2, i => Box(length, 0.018f, 0.018f, i == 0 ? Hull : Paint.Wood.Lighter(0.1f)).At(0, 0.11f + (i * 0.12f), 0)),
    ];

    /// <summary>A cowl that catches the wind for those below.</summary>
    private static Shape Ventilator(float height) => Group(
        Cylinder(0.13f, 0.62f, Hull),
        Tube(0.13f, Hull, new(0, 0.56f, 0), new(0, 0.72f, 0), new(0, 0.85f, 0.07f), new(0, 0.9f, 0.2f)),
        Cylinder(0.13f, 0.12f, Hull, 0.21f).Tip(82).At(0, 0.9f, 0.16f),
        Cylinder(0.18f, 0.012f, Funnel).Tip(82).At(0, 0.916f, 0.275f)).Scale(height);

    /// <summary>
    /// Heights count from the roof, which lies at BridgeTop. Board, red sheet and letters share a
    /// slope of 9 degrees (the sheet starts out flat, hence 90 - 9 = 81), so they have to be tilted
    /// together.
    /// </summary>
    private static Shape Wheelhouse() =>
    [
        Corners((x, z) => Box(0.05f, 1.4f, 0.055f, Hull).At(x * 0.685f, -1.34f, z * 0.605f)),
        Plate(1.62f, 0.1f, 1.5f, 0.12f, Hull),
        Plate(1.66f, 0.035f, 1.54f, 0.13f, Funnel).At(0, 0.03f, 0),
        Box(1.48f, 0.3f, 0.05f, Hull).Tip(-9).At(0, 0.08f, 0.66f),
        Sheet(1.42f, 0.24f, Funnel, 0.05f).Tip(81).At(0, 0.23f, 0.665f),
        PipeLetters.Write("MARIGOLD", 0.185f, Hull, 0.0145f).AsStreetLamp(0.9f).Tip(-9).At(0, 0.14f, 0.715f),
        Shape.Light(0.7f, 1.1f, outdoors: true).At(0, 0.25f, 1),
        Cylinder(0.035f, 1.9f, Hull, 0.02f).At(0, 0.08f, -0.25f),
        Rod(new(-0.46f, 1.3f, -0.25f), new(0.46f, 1.3f, -0.25f), 0.016f, Hull),
        Both(side => Lantern(0.13f).At(side * 0.42f, 1.31f, -0.25f)),
        Ball(0.045f, Paint.Gold, 8).At(0, 2, -0.25f),
        Group(Cylinder(0.05f, 0.12f, Paint.Brass), Cylinder(0.05f, 0.26f, Paint.Brass, 0.1f).Tip(90).At(0, 0.15f, -0.05f)).At(-0.52f, 0.1f, 0.3f),
        Group(
            Cylinder(0.04f, 0.14f, Paint.Iron),
            Cylinder(0.13f, 0.16f, Paint.Iron.Lighter(0.2f)).Tip(80).At(0, 0.24f, -0.06f),
            Cylinder(0.11f, 0.012f, Paint.Lamplight).Tip(80).AsStreetLamp().At(0, 0.262f, 0.1f)).Turn(20).At(0.5f, 0.1f, 0.3f),
    ];

    /// <summary>Signal flags and bulbs from the masthead to an end of the ship. They spell "good night".</summary>
    private static Shape Dressing(Vector3 from, Vector3 to, int flags)
    {
        // A stripe takes the colour 3 or 2 places further on in this list of five, so it never has
        // that of its flag. The 5 in the indices is the length of the list.
        Colour[] colours = [Funnel, Paint.Gold, 0x3E7FB8, Paint.White, Paint.Teal];
        // A straight line with a sag that is 0 at both ends and 0.225 in the middle.
        Vector3 At(float way) => Vector3.Lerp(from, to, way) - new Vector3(0, 0.9f * way * (1 - way), 0);
        // Flags hang at the middles of equal parts and bulbs at the joints between them, hence one
        // bulb fewer. The parts come from a division by flags, which must be at least 1.
        return
        [
            Tube(0.007f, Paint.Ink, [.. Enumerable.Range(0, flags + 1).Select(i => At((float)i / flags))]),
            Each(flags, i => Group(
                Box(0.17f, 0.15f, 0.012f, colours[i % 5], 0.003f).At(0, -0.16f, 0),
                i % 2 == 0 ? Box(0.06f, 0.152f, 0.016f, colours[(i + 3) % 5], 0.002f).At(0, -0.161f, 0) : Box(0.172f, 0.05f, 0.016f, colours[(i + 2) % 5], 0.002f).At(0, -0.11f, 0)).At(At((i + 0.5f) / flags))),
            Each(flags - 1, i => Bulb(0.03f).AsStreetLamp().At(At((i + 1f) / flags) - new Vector3(0, 0.03f, 0))),
        ];
    }

    /// <summary>
    /// The planks are 0.15 deep and 0.185 apart, a path from z 2.75 to 4.6. Each is turned a little
    /// about its own middle before it is put in place.
    /// </summary>
    private static Shape Yard() =>
    [
        Each(11, i => Box(0.66f, 0.03f, 0.15f, Paint.Oak.Lighter((i % 3 * 0.07f) + 0.05f)).Turn(Chance(i) * 3).At(0, 0, 2.75f + (i * 0.185f))),
        GoldHeap().At(-1.5f, 0.01f, 3),
        Anchor(0.86f).Lean(12).Tip(-12).At(-2.95f, -0.03f, 2.1f),
        Parasol(0.95f, Funnel).Lean(-6).At(2.62f, 0, 2.75f),
        DeckChair(Funnel).Turn(16).At(2.2f, 0, 3), DeckChair(0x3E7FB8).Turn(-14).At(2.95f, 0, 3.1f),
        Barrel(0.13f, 0.32f, Paint.Teal).At(-3.4f, 0, 3.2f),
        Each(3, i => Ring(0.15f - (i * 0.012f), 0.05f, Paint.Sand.Darker(0.08f)).At(-2.55f, i * 0.045f, 3.3f)),
    ];

    /// <summary>
    /// The nine crabs stand from x 1.62 to -1.26 before they sway; castle and bucket are set at
    /// least 0.4 nearer to the viewer than their line.
    /// </summary>
    private static Shape Beach() =>
    [
        CrabFile(9, 2.1f, 40).At(0, 0, 5.15f),
        Sandcastle(0.62f).Turn(-8).At(-2.2f, 0, 5.55f),
        Bucket(0.16f, Paint.Gold, Dune).At(-1.68f, 0, 5.7f),
        Buoy(0.95f).Lean(-14).At(3.3f, -0.05f, 7.1f),
        RowingBoat(1.5f, 0x3E7FB8).Tip(7).Turn(12).At(-3.2f, 0.02f, 9.6f),
        Gull().Scale(1.2f).At(-2.1f, 0, 9.75f), Gull().Turn(150).At(3.6f, 0, 8.65f),
        Bush(0.26f, 3).At(4.5f, 0, 8.6f),
    ];

    /// <summary>
    /// Gulls sit at 0.7 on the even posts, which are 0.7 high; the odd ones are 0.86 high and stay
    /// empty. Both rules hang on i % 2 and have to change together.
    /// </summary>
    private Shape Behind() =>
    [
        Pine(3.1f, 1).Lean(5).At(-6.9f, 0, -6.9f), Pine(2.3f, 4).Lean(-4).At(-5.7f, 0, -7), Bush(0.45f, 2).At(-5, 0, -6.5f),
        Pine(2.6f, 2).Lean(-6).At(6.6f, 0, -5.5f), Bush(0.4f, 5).At(7.4f, 0, -5.2f), Bush(0.3f, 8).At(5.6f, 0, -5.1f),
        Each(4, i => Group(Cylinder(0.09f, 0.7f + (i % 2 * 0.16f), Paint.Wood.Darker(0.15f)), i % 2 == 0 ? Gull().Turn(i * 70).At(0, 0.7f, 0) : Shape.None).At(-3 + (i * 0.7f), 0, -4.9f - (i * 0.3f))),
        Buoy(1.1f, Paint.Teal).Lean(8).At(3, 0, -6.4f),
    ];
}
