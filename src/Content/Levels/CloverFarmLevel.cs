/*
 * Supplies the scenery of a farm level as overrides of the Level base class, from ground colour
 * and plants to roof, props and backdrop. Shapes are put together from primitives, and repeated
 * parts vary by index or by Chance, with no field changed along the way. Lane and DuckPond are
 * shared by the ground or plant rules and by the props, so those agree on where the road and the
 * water are. Roof is the most involved part: it builds a straight barn roof, bends it with
 * Crooked, and only then lifts it onto the house.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using static Drossmere.Content.Levels.Countryside;

namespace Drossmere.Content.Levels;

/// <summary>A meadow, a duck pond, washing on the line; wall of hay bales. A barn with a crooked roof and one windmill sail left.</summary>
public sealed class CloverFarmLevel() : Level(CloverFarm.House)
{
    /// <summary>
    /// Also the base of the gable boards, which mix in a fifth of cream, so the walls and the gable
    /// change colour together.
    /// </summary>
    private static readonly Colour Honey = 0xD9A05B;
    private static readonly Colour Dirt = 0xE4C58E;

    /// <summary>Where the country lane runs, and where the ducks live.</summary>
    private const float Lane = 7.7f;
    /// <summary>
    /// Obstacles, IsMeadow and Pasture all read this, so pond, ducks, reeds and the bare rim move
    /// with it.
    /// </summary>
    private static readonly Vector2 DuckPond = new(-2.35f, 5.75f);

    protected override HouseStyle Style { get; } = new()
    {
        Walling = Walling.Boards,
        IsRoofed = true,
        Wall = Honey,
        Hall = new Wallpaper(0xE8CB98, 0xB98B62, 0xC4966F) { Behind = Walling.Boards },
        Awning = Paint.Terracotta,
        Drift = Paint.Straw,
        Blossom = Paint.White,
    };

    protected override SceneObject NightLife() => Skies.Fireflies(Plot);

    /// <summary>
    /// Only the pond follows a shared field. The other entries repeat by hand the places of the
    /// tractor, the haystack and the signpost in Pasture and must be changed with them.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (DuckPond, new Vector2(2.1f, 1.1f)),
        (new Vector2(2.35f, 7.05f), new Vector2(1.2f, 1.2f)),
        (new Vector2(3.4f, 5.9f), new Vector2(0.8f, 0.7f)),
        (new Vector2(0.85f, 5.3f), new Vector2(0.4f, 0.2f)),
    ];

    protected override Colour Ground(float x, float z)
    {
        var patches = Patches(x * 1.2f, z * 1.2f);
        var grass = base.Ground(x, z);

        // A trodden path to the gate and on to the lane, and bare earth where everybody walks.
        var path = MathF.Abs(x - (0.12f * MathF.Sin(z * 1.7f))) * 2.1f;
        // The 9 here and in the way below means far from any bare earth: it loses against a nearer
        // distance, and alone it leaves no dirt at all.
        var yard = Plot.Holds(x, z) ? MathF.Abs(z - 2.5f) * 1.4f : 9;
        // Zero within 0.5 of the winding middle of the lane, so the whole roadway counts as bare;
        // beyond that it rises and the dirt fades out at about 0.95, before patches are added.
        var lane = MathF.Max(0, MathF.Abs(z - Lane - (0.18f * MathF.Sin(x * 0.9f))) - 0.5f) * 2.2f;
        var way = z is > 1.9f and < Lane ? path : 9;
        // The nearest of path, yard and lane decides, so crossings do not add up to more dirt.
        // Without patches the weight is 1 minus that distance: the yard strip, for one, fades out
        // 0.71 from z = 2.5.
        var bare = Math.Clamp(1.2f - MathF.Min(way, MathF.Min(yard, lane)) + (patches * 0.4f) - 0.2f, 0, 1);
        // Two wheel tracks, each 0.2 wide and centred 0.32 from the middle of the lane. They
        // follow the same sine as the lane above, and both must change together or the ruts leave
        // the road.
        var ruts = MathF.Abs(MathF.Abs(z - Lane - (0.18f * MathF.Sin(x * 0.9f))) - 0.32f) < 0.1f ? 0.12f : 0;
        // Behind z = -9 the fields take over. Ruts only darken the dirt, so they show just where
        // dirt is mixed in.
        return z < -9 ? Field(x, z, grass) : grass.Mix(Dirt.Darker(ruts), bare);
    }

    /// <summary>
    /// Stretching z by 1.6 turns the circle into an oval that reaches 1.35 along x and 0.84 along
    /// z, about 0.3 beyond the pond each way. The centre has to be stretched too. The 0.85 beside
    /// the lane leaves room for its winding.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => base.IsMeadow(x, z) && MathF.Abs(z - Lane) > 0.85f && Vector2.Distance(new Vector2(x, z * 1.6f), DuckPond * new Vector2(1, 1.6f)) > 1.35f;

    protected override Shape Wall(float length, int seed) => Fences.Bales(length, seed);

    /// <summary>A barn roof that has lost some boards and its straight lines.</summary>
    protected override Shape Roof()
    {
        const float eaves = 2.28f;
        // Height of the ridge above the eaves; the whole roof is built with its eaves at y = 0.
        const float ridge = 1.5f;
        const float front = 0.78f;
        var slope = new Vector2(eaves, -ridge);
        // Each side is about 2.73 long and falls at 33.3 degrees. Boards are laid flat from the
        // ridge outwards, leaned by this angle, raised to the ridge and last mirrored for the left
        // side.
        var (length, angle) = (slope.Length(), float.RadiansToDegrees(MathF.Atan2(ridge, eaves)));
        var roof = Group(
            Box((2 * eaves) - 0.1f, 0.1f, 0.1f, Paint.Cream.Darker(0.06f)).At(0, -0.08f, front - 0.16f),
            Gable(eaves - 0.14f, ridge - 0.09f).At(0, 0, front - 0.2f),
            Both(side => Each(9, row => Each(3, part =>
            {
                // The holes of which the farm is so proud.
                if (((row * 3) + part + (side * 5)) % 11 == 3)
                {
                    // Leaves out four of the 54 boards: on the right row 3 part 0 and row 6 part
                    // 2, on the left row 2 part 2 and row 6 part 1. Negative remainders on the
                    // left never equal 3, so they make no hole.
                    return Shape.None;
                }

                var tone = Chance((row * 13) + (part * 5) + side) * 0.12f;
                var depth = (2 * front) / 3;
                // Boards are 0.05 longer than their row, so neighbours overlap, and the extra lean
                // of 6 degrees or more tilts them like shingles. Front to back three of them, 0.52
                // deep each, fill the roof with a narrow gap between.
                return Box((length / 9) + 0.05f, 0.035f, depth - 0.015f, Paint.Terracotta.Tone(tone), 0.01f).Lean(6 + (Chance(row + part) * 1.6f))
                    .At((row + 0.5f) * length / 9, 0.03f, (part - 1) * depth);
            })).Lean(-angle).At(0, ridge, 0).Scale(side, 1, 1)),
            Both(side => Box(length + 0.1f, 0.09f, 0.05f, Paint.Cream).At((length + 0.1f) / 2, -0.05f, front).Lean(-angle).At(-0.02f, ridge + 0.02f, 0).Scale(side, 1, 1)),
            Weathercock().At(-0.1f, ridge + 0.03f, 0));
        // Bend has to come before At, because Crooked leans by height above the eaves: lifted
        // first, even the eaves would shift by about 0.3. The sail is left out of the bend so that
        // it turns in an undistorted circle.
        return [roof.Bend(Crooked).At(0, 2.96f, 0), LastSail().At(0.05f, 2.96f + (ridge * 0.56f), front + 0.02f)];
    }

    protected override Shape Things() =>
    [
        SteppingStones(13, 0.25f, 0.17f, Paint.Concrete).At(0, 0, 2.75f),
        Yard(),
        Pasture(),
    ];

    /// <summary>
    /// Everything placed here with On lies behind z = -9, among the fields. Woods receives On
    /// itself, so its trees are placed by the same method as the rest.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        On(-3.9f, -19, Windmill(3.7f)),
        On(5, -15, Cottage(1.5f, 0.95f, 0xE9C39A).Turn(-14)),
        On(6.8f, -17, Cottage(1.3f, 0.85f, 0xE3CDA8, Paint.Brick).Turn(8)),
        On(1.9f, -23, Cottage(1.5f, 0.95f, 0xD9A58A).Turn(10)),
        On(-8.5f, -24, Cottage(1.7f, 1, 0xE3CDA8).Turn(16)),
        On(7.4f, -27, WaterTower(4.2f)),
        Each(5, i => On(-1.2f + (i % 3 * 1.3f), -10.5f - (i * 0.8f), Haystack(0.9f, i))),
        Backdrops.Woods(26, 4, new Vector2(-16, -32), new Vector2(16, -15), On),
    ];

    /// <summary>Corn and cabbages on the left, sheep and fruit on the right, and hedges between them.</summary>
    protected override Shape Outskirts(int side) =>
    [
        side < 0
            ?
            [
                Crops(4.4f, 2.7f, 0xE6BE55, 0.3f).At(-10.4f, 0, 3.9f), Crops(5.4f, 2.4f, 0x8DBB5A).At(-11.4f, 0, 0.1f),
                Crops(5, 2.7f, 0xD7A95C, 0.24f).At(-17.2f, 0, 2.5f),
                Hedge(7.6f, 3).At(-11.6f, 0, 1.95f), Hedge(8.5f, 5).At(-12, 0, -1.6f),
                Cottage(1.7f, 1.05f, 0xEAD0A4).Turn(18).At(-11.2f, 0, -4.1f), Tree(2.4f, 3, detail: 8).At(-13.2f, 0, -3.6f), FruitTree(1.7f, 4, detail: 7).At(-9.4f, 0, -3.4f),
                Haystack(1, 2).At(-8, 0, 1.1f), Haystack(0.8f, 5).At(-8.7f, 0, 0.6f),
                Tree(2.3f, 8, Autumn, 8).At(-8.2f, 0, 5.9f),
            ]
            :
            [
                Paddock(7.4f).At(11.9f, 0, 5.9f), Paddock(7.4f).At(11.9f, 0, 1.5f), Paddock(4.4f).Turn(90).At(8.2f, 0, 3.7f), Paddock(4.4f).Turn(90).At(15.6f, 0, 3.7f),
                Each(7, i => Sheep(i == 4 ? 0xB59B84 : null).Turn(i * 77).At(9.1f + (i * 0.95f), 0, 3.4f + (Chance(i * 5) * 1.3f))),
                Each(8, i => FruitTree(1.5f + (i % 3 * 0.16f), i, i % 3 == 0 ? Paint.Gold : null, 7).At(9.2f + (i % 4 * 1.6f), 0, -0.2f - (i / 4 * 1.9f))),
                Hedge(7.4f, 3).At(12, 0, -3.6f), Cottage(1.5f, 1, 0xE3CDA8, Paint.Brick).Turn(-16).At(12.6f, 0, -5.2f),
                Tree(2.5f, 12, detail: 8).At(16.6f, 0, 0.4f), Crops(4, 4.6f, 0xC9D36A, 0.2f).At(18.8f, 0, 3.6f),
            ],
        Paddock(11, Paint.Wood.Lighter(0.2f)).At(side * 13.5f, 0, Lane - 1.1f),
        Bush(0.4f, 7).At(side * 8.3f, 0, 9.6f), Bush(0.46f, 3).At(side * 11, 0, 9.3f), Tree(2.2f, 5, detail: 8).At(side * 9.8f, 0, 10.2f),
        Each(4, i => On(side * (9.4f + (i * 2.6f)), -8 - (i * 5 % 3 * 1.6f), i % 2 == 0 ? Pine(3.6f, i) : Tree(3.2f, i + side, i == 1 ? Rust : null, 8))),
        Backdrops.Woods(7, 8 + side, new Vector2(side < 0 ? -25 : 15, -30), new Vector2(side < 0 ? -15 : 25, -13), On),
    ];

    /// <summary>Fields of all colours from the first hill on.</summary>
    private static Colour Field(float x, float z, Colour grass)
    {
        Colour[] crops = [0xE3C766, 0xB9D06A, 0x9CBF58, 0xD7B766, 0xA7C95F];
        // The 60 keeps the column from going negative for the ground in view, which matters
        // because a negative remainder would be no valid index into crops. Rows are positive since
        // Ground calls this only behind z = -9. The share of z added to x slants the fields.
        var (column, row) = ((int)MathF.Floor((x + (z * 0.3f) + 60) / 5.5f), (int)MathF.Floor(-z / 4.6f));
        // A border of grass between fields: the outer 6 percent of a column and 8 percent of a row
        // on each side, about 0.33 and 0.37 units.
        var edge = MathF.Abs((((x + (z * 0.3f) + 60) / 5.5f) % 1) - 0.5f) > 0.44f || MathF.Abs((-z / 4.6f % 1) - 0.5f) > 0.42f;
        // Neither 3 nor 7 is a multiple of 5, so fields that share a side never have the same
        // crop. At x = 0 and z = -10 the column is 10 and the row 2, and 44 % 5 picks the last
        // colour.
        return edge ? grass.Darker(0.06f) : grass.Mix(crops[((column * 3) + (row * 7)) % crops.Length], 0.75f);
    }

    /// <summary>
    /// The cans, crate, barrel and pump stand on or near the bare strip that Ground draws around z
    /// = 2.5. The gold lies 0.01 up so that it does not share a plane with the ground.
    /// </summary>
    private Shape Yard() =>
    [
        WashingLine(1.5f, 1).Turn(-6).At(3.0f, 0, -0.35f),
        Woodpile(0.8f).Turn(8).At(-2.95f, 0, -0.5f),
        Pump().Turn(14).At(-2.3f, 0, 2.75f),
        GoldHeap().At(-1.15f, 0.01f, 3.15f),
        MilkCan().At(1.5f, 0, 2.5f), MilkCan(0.22f).At(1.72f, 0, 2.62f),
        Barrel(0.12f, 0.3f, Paint.Teal).At(2.3f, 0, 2.45f),
        Crate(0.26f).Turn(12).At(2.7f, 0, 2.6f),
    ];

    /// <summary>
    /// Ducks and reeds are offsets from DuckPond, so they stay with the water. Tractor, haystack
    /// and signpost have fixed places that Obstacles repeats.
    /// </summary>
    private Shape Pasture() =>
    [
        On(-4.5f, -2.2f, Tree(3.4f, 3)), On(-3.2f, -4.2f, FruitTree(2.7f, 6)), On(-6.2f, -5.6f, Tree(3.8f, 9, Autumn)), On(-4.6f, -8, Pine(4.4f, 1)),
        On(4.6f, -2, Tree(3, 4, Rust)), On(3.5f, -4.4f, Pine(3.6f, 2)), On(5.9f, -4.8f, Tree(3.9f, 12)), On(4.2f, -7.6f, FruitTree(3, 5)),
        On(0.8f, -6, Tree(3, 8)), On(-0.9f, -7.2f, Tree(3.3f, 15)), On(7.6f, -8.5f, Pine(4.8f, 4)), On(-8, -9, Pine(4.8f, 5)),
        FruitTree(1.9f, 2).At(-4.35f, 0, 0.9f), Tree(2, 7, Autumn).At(4.45f, 0, 1.2f),
        Bush(0.34f, 3).At(-4.4f, 0, 2.9f),
        Bush(0.3f, 8).At(4.5f, 0, 3.1f),
        Bush(0.42f, 5).At(-3.3f, 0, 9.3f),
        Bush(0.36f, 6).At(-2.5f, 0, 9.7f),
        Bush(0.46f, 2).At(3.1f, 0, 9.5f),
        Sunflowers().At(2.9f, 0, 5),
        Haystack(0.9f).At(3.4f, 0, 5.9f),
        Pond(2.1f, 1.1f).At(DuckPond.X, 0, DuckPond.Y),
        Duck(0.36f, 19).At(DuckPond.X + 0.2f, 0.02f, DuckPond.Y),
        Duck(0.3f, 23, 0.4f, Paint.Gold.Lighter(0.5f)).At(DuckPond.X - 0.3f, 0.02f, DuckPond.Y + 0.05f),
        Reeds(9, 0.42f).At(DuckPond.X - 0.95f, 0, DuckPond.Y - 0.35f),
        Reeds(6, 0.36f, 4).At(DuckPond.X + 0.9f, 0, DuckPond.Y - 0.4f),
        Tractor(Paint.Teal).Turn(-38).Lean(-4).At(2.3f, 0, 7.1f),
        Signpost(Paint.Cream, Paint.Terracotta, Paint.Teal).Lean(7).At(0.85f, 0, 5.3f),
        Mailbox(Paint.Terracotta).Turn(20).At(-0.75f, 0, 4.85f),
    ];

    private static Shape Sunflowers() => Each(5, i => Sunflower(0.5f + (i % 3 * 0.07f)).At((i * 0.2f) - 0.4f, 0, i % 2 * 0.12f));

    /// <summary>The barn's face: boards with a cross, a round window and a beam for the hoist.</summary>
    private static Shape Gable(float half, float height) =>
    [
        Each(15, i =>
        {
            // Fifteen boards share the full width, with board 7 in the middle, so the outer
            // centres lie at 14/15 of half and the height below stays positive.
            var x = (i - 7) * half * 2 / 15;
            var top = height * (1 - (MathF.Abs(x) / half));
            // Drops boards too short to be seen. The outermost come to a fifteenth of the height,
            // 0.094 for the 1.41 that Roof passes, and are kept; under a height of 0.9 they would
            // go.
            return top < 0.06f ? Shape.None : Box((half * 2 / 15) - 0.012f, top, 0.05f, Honey.Mix(Paint.Cream, 0.2f).Tone((Chance(i) * 0.1f) - 0.03f), 0.01f).At(x, 0, 0);
        }),
        Clover().At(-0.98f, 0.3f, 0.05f),
    ];

    /// <summary>The sign of the farm: four leaves on cream.</summary>
    private static Shape Clover() =>
    [
        Board(0.04f, Paint.Cream, Outline.Polygon(20, 0.23f)),
        Each(4, i => Board(0.05f, Paint.Leaf.Lighter(i % 2 * 0.08f), Outline.Heart(0.15f)).At(0, 0.085f, 0).Lean((i * 90) + 45)),
        Board(0.05f, Paint.Leaf.Darker(0.2f), (-0.008f, -0.19f), (0.01f, -0.19f), (0.006f, 0)),
    ];

    /// <summary>Hub, stumps of three sails, and the one that still turns.</summary>
    private static Shape LastSail() => Group(
        Cylinder(0.1f, 0.12f, Paint.Wood.Darker(0.2f)).Tip(90),
        Cylinder(0.05f, 0.16f, Paint.Iron).Tip(90),
        Each(3, i => Box(0.05f, 0.26f + (i * 0.05f), 0.04f, Paint.Wood).Lean((i + 1) * 90).At(0, 0, 0.07f)),
        Sail(1.25f).At(0, 0, 0.07f)).Moving(Motions.Spin(z: -9));

    /// <summary>
    /// Belongs to the group that Roof bends, so it leans with the ridge. The hen sits at 0.4, just
    /// under the tip of the rod at 0.42, which hides the joint.
    /// </summary>
    private static Shape Weathercock() =>
    [
        Rod(new(0, 0, 0), new(0, 0.42f, 0), 0.012f, Paint.Iron),
        Hen(Paint.Gold).Scale(0.9f).Turn(90).At(0, 0.4f, 0),
    ];

    /// <summary>The ridge sags and all of it leans to the right.</summary>
    private static Vector3 Crooked(Vector3 point) =>
        new(point.X + (0.1f * MathF.Max(0, point.Y)), point.Y - (0.05f * point.X) - (0.06f * MathF.Sin((point.X * 1.4f) + 1)), point.Z);
}
