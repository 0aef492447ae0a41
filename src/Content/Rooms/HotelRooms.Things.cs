/*
 * Builds the furniture, fixtures and small props of these rooms as Shape values, each assembled
 * from primitives with fixed or scaled measures. The larger props reuse the smaller ones: Trolley
 * carries a Cloche, both pianos use Keys, BowlingLane repeats Skittle, MudFountain sets Fountain
 * in a Basin, and CocoaFall tips a Mug over one. Calls in a chain apply in order, so Turn after At
 * swings a piece round the middle in a ring, while Turn before At spins it on the spot. Height is
 * y, and the viewer looks from positive z. Where a look number is taken, unlisted values give the
 * plain version.
 */
namespace Drossmere.Content.Rooms;

/// <summary>What stands in these rooms and nowhere else.</summary>
public static partial class HotelRooms
{
    /// <summary>Two bowls one above the other, with water that jumps.</summary>
    public static Shape Fountain(float radius, Colour? stone = null, Colour? water = null)
    {
        // Both colours are optional so that MudFountain can pour mud through the same bowls;
        // leaving one out gives Marble or a lightened Paint.Water.
        var (marble, wet) = (stone ?? Marble, water ?? Paint.Water.Lighter(0.15f));
        // Each bowl is one turned profile of (distance from axis, height) points that climbs the
        // outside, crosses the rim and comes back down to the axis. The water discs must lie
        // between inner floor and rim: below, 0.41 between 0.34 and 0.5 of the radius, above, 1.15
        // between 1.14 and 1.2. Eight jets at 45 degree steps close the circle and end at 0.42,
        // just over the lower water, so moving a bowl means moving its disc and the jets too.
        return
        [
            Lathe(marble, (radius * 0.7f, 0), (radius * 0.78f, radius * 0.1f), (radius, radius * 0.42f), (radius, radius * 0.5f), (radius * 0.88f, radius * 0.5f), (radius * 0.84f, radius * 0.36f), (0, radius * 0.34f)),
            Cylinder(radius * 0.9f, 0.008f, wet, sides: 20).At(0, radius * 0.41f, 0),
            Lathe(marble, (radius * 0.2f, radius * 0.35f), (radius * 0.11f, radius * 0.6f), (radius * 0.14f, radius * 0.95f), (radius * 0.46f, radius * 1.14f), (radius * 0.47f, radius * 1.2f), (0, radius * 1.14f)),
            Cylinder(radius * 0.42f, 0.008f, wet).At(0, radius * 1.15f, 0),
            Each(8, i => Tube(radius * 0.035f, wet.Lighter(0.3f), new(radius * 0.42f, radius * 1.18f, 0), new(radius * 0.54f, radius * 1.1f, 0), new(radius * 0.6f, radius * 0.8f, 0), new(radius * 0.62f, radius * 0.42f, 0)).Turn(i * 45)),
            Each(3, i => Ball(radius * (0.11f - (i * 0.02f)), wet.Lighter(0.4f), 7).Moving(Motions.Hop(1.1f, radius * 0.55f, i * 0.33f)).At((i - 1) * radius * 0.08f, radius * 1.2f, 0)),
        ];
    }

    /// <summary>A silver dome with something good under it.</summary>
    private static Shape Cloche(float radius) =>
    [
        Cylinder(radius * 1.16f, 0.012f, Paint.Steel.Lighter(0.4f)),
        Lathe(Paint.Steel.Lighter(0.32f), (radius, 0.012f), (radius * 0.94f, radius * 0.4f), (radius * 0.64f, radius * 0.8f), (0, radius * 0.98f)),
        Ball(radius * 0.14f, Paint.Gold, 7).At(0, radius * 1.08f, 0),
    ];

    /// <summary>
    /// The boards lie at 0.12 and 0.32 and are 0.025 thick, so whatever stands on the upper one
    /// starts at 0.345; move a board and its load has to follow. Each wheel is a disc of radius
    /// 0.035 tipped on its side at that same height, which makes it touch the floor, and it is
    /// shifted by half its 0.02 thickness to sit centrally under the leg.
    /// </summary>
    private static Shape Trolley() =>
    [
        Corners((x, z) => [
            Cylinder(0.013f, 0.42f, Paint.Brass).At(x * 0.3f, 0.05f, z * 0.13f),
            Cylinder(0.035f, 0.02f, Paint.Ink).Tip(90).At(x * 0.3f, 0.035f, (z * 0.13f) - 0.01f)]),
        Each(2, i => Box(0.66f, 0.025f, 0.32f, Paint.Wood.Lighter(0.14f)).At(0, 0.12f + (i * 0.2f), 0)),
        Tube(0.013f, Paint.Brass, new(0.3f, 0.44f, -0.13f), new(0.4f, 0.48f, -0.13f), new(0.4f, 0.48f, 0.13f), new(0.3f, 0.44f, 0.13f)),
        Cloche(0.11f).At(-0.18f, 0.345f, 0), Cup(0.08f, Paint.Teal).At(0.02f, 0.345f, 0.06f), Bottle(0.2f, Paint.Leaf).At(0.16f, 0.345f, -0.02f),
        Each(3, i => Ball(0.045f, 0.032f, 0.035f, 0xE0A050, 8).At(-0.16f + (i * 0.1f), 0.17f, 0.04f)),
    ];

    /// <summary>White linen down to the floor, with swags.</summary>
    private static Shape LaidTable(float width, float depth, Colour swag) =>
    [
        Box(width, WorktopHeight - 0.02f, depth, Paint.White, 0.02f), Box(width + 0.03f, 0.025f, depth + 0.03f, Paint.Cream).At(0, WorktopHeight - 0.025f, 0),
        Each(5, i => Ball(width * 0.1f, 0.07f, 0.014f, swag, 9).At((i - 2) * width * 0.2f, WorktopHeight - 0.07f, depth / 2)),
        Each(4, i => Ball(0.022f, Paint.Gold, 7).At((i - 1.5f) * width * 0.2f, WorktopHeight - 0.055f, (depth / 2) + 0.012f)),
    ];

    /// <summary>
    /// Piece 0 goes on top in the middle and the other six lie round it at 60 degree steps, from 60
    /// to 360, so seven pieces exactly close the ring. All measures scale with size.
    /// </summary>
    private static Shape Fruit(float size)
    {
        // The pieces take these colours in turn by i % 4, so that divisor has to change with the
        // length of this list. Piece 4, for example, is red again.
        Colour[] fruit = [Paint.Red, 0xF2913A, Paint.Leaf.Lighter(0.2f), Paint.Gold];
        return
        [
            Cylinder(size * 0.5f, size * 0.3f, Paint.Teal, size),
            Each(7, i => Ball(size * 0.36f, fruit[i % 4], 8).At(i == 0 ? 0 : size * 0.55f, i == 0 ? size * 0.85f : size * 0.45f, 0).Turn(i * 60)),
        ];
    }

    /// <summary>
    /// Plates shrink going up, with radii 0.11, 0.08 and 0.05 at heights 0.03, 0.135 and 0.24. They
    /// hold 6, 5 and 4 cakes, and dividing 360 by that same number keeps each ring even: 60, 72 and
    /// 90 degrees apart. The cakes' distance from the pole shrinks as well, from 0.075 to 0.027, to
    /// keep them on the plate.
    /// </summary>
    private static Shape CakeStand() =>
    [
        Cylinder(0.012f, 0.3f, Paint.Gold),
        Each(3, i => Group(
            Cylinder(0.11f - (i * 0.03f), 0.012f, Paint.White),
            Each(6 - i, k => Ball(0.026f, 0.022f, 0.026f, Glass[(k + i) % 3].Lighter(0.15f), 6).At(0.075f - (i * 0.024f), 0.028f, 0).Turn(k * 360f / (6 - i)))).At(0, 0.03f + (i * 0.105f), 0)),
        Ball(0.022f, Paint.Gold, 7).At(0, 0.31f, 0),
    ];

    /// <summary>
    /// Each towel lies 0.25 of the width above the last but is 0.26 thick, so the stack presses
    /// together without gaps. The turn grows by 7 degrees from -4, which makes the pile look
    /// hand-laid. Odd towels read Glass[i + 1], so the count is bounded by that list: five towels
    /// reach index 4.
    /// </summary>
    private static Shape Towels(int count, float width) => Each(count, i =>
        Cushion(width, width * 0.26f, width * 0.8f, i % 2 == 0 ? Paint.White : Glass[i + 1].Lighter(0.15f), width * 0.11f).Turn((i * 7) - 4).At(0, i * width * 0.25f, 0));

    /// <summary>
    /// It looks along positive x, with the beak at 0.6 of the size and an eye on either side in z.
    /// Every measure is a multiple of size, so the duck can be scaled by that argument alone.
    /// </summary>
    private static Shape RubberDuck(float size) =>
    [
        Ball(size * 0.6f, size * 0.42f, size * 0.46f, Paint.Gold.Lighter(0.12f), 9).At(0, size * 0.3f, 0),
        Ball(size * 0.34f, Paint.Gold.Lighter(0.2f), 9).At(size * 0.26f, size * 0.88f, 0),
        Ball(size * 0.16f, size * 0.07f, size * 0.14f, Paint.Red, 6).At(size * 0.6f, size * 0.82f, 0),
        Both(side => Ball(size * 0.05f, Paint.Ink, 5).At(size * 0.42f, size * 0.98f, side * size * 0.2f)),
    ];

    /// <summary>A tiled rim and what stands in it up to the brim.</summary>
    private static Shape Basin(float width, float depth, float height, Colour content)
    {
        // The division is cut to a whole number and the tiles are then stretched to fill the
        // front: a width of 0.9 gives 11 tiles about 0.082 wide instead of 11.25 of 0.08. The
        // width must be at least 0.08 to give a single tile.
        var tiles = (int)(width / 0.08f);
        // The body and the cream rim are solid boxes, so nothing is hollowed out. The content is
        // seen only because its slab, laid at height - 0.016 and 0.02 thick, ends 0.004 above the
        // rim; lower it by more than that and it disappears. Tiles cover the front face alone, in
        // two rows, with i % tiles as the column and i / tiles, a whole-number division, as the
        // row.
        return
        [
            Box(width, height, depth, Marble, 0.012f),
            Each(tiles * 2, i => Box((width / tiles) - 0.008f, (height / 2) - 0.02f, 0.01f, (i + (i / tiles)) % 2 == 0 ? Verdigris : Paint.White, 0.002f)
                .At(((i % tiles) + 0.5f - (tiles / 2f)) * width / tiles, 0.012f + (i / tiles * ((height / 2) - 0.012f)), depth / 2)),
            Box(width + 0.03f, 0.03f, depth + 0.03f, Paint.Cream).At(0, height - 0.03f, 0),
            Box(width - 0.11f, 0.02f, depth - 0.11f, content, 0.004f).At(0, height - 0.016f, 0),
        ];
    }

    /// <summary>From the ladder's top on the left down into the pool.</summary>
    private static Shape Slide()
    {
        // The chute and both red rails are drawn from these points, the rails moved 0.05 up and
        // 0.062 to either side, so a change here bends all three together. The ladder and the
        // white post have their own numbers and must be moved by hand.
        Vector3[] way = [new(-0.34f, 0.66f, -0.5f), new(-0.2f, 0.62f, -0.47f), new(-0.02f, 0.46f, -0.42f), new(0.14f, 0.3f, -0.36f), new(0.27f, 0.2f, -0.32f)];
        // The rungs are 0.14 wide, which is exactly the distance between the two uprights at 0.07
        // on either side of x = -0.38. The post ends at 0.44, just under the chute's 0.46 near the
        // middle, and the hopping splashes start by the chute's lower end at x = 0.27.
        return
        [
            Tube(0.062f, Paint.Gold.Lighter(0.1f), way),
            Both(side => Tube(0.02f, Paint.Red, [.. way.Select(point => point + new Vector3(0, 0.05f, side * 0.062f))])),
            Both(side => Box(0.028f, 0.78f, 0.028f, Paint.White).At(-0.38f + (side * 0.07f), 0, -0.5f)),
            Each(5, i => Box(0.14f, 0.022f, 0.024f, Paint.Teal).At(-0.38f, 0.2f + (i * 0.1f), -0.49f)),
            Rod(new(0, 0.15f, -0.42f), new(0, 0.44f, -0.42f), 0.016f, Paint.White),
            Each(4, i => Ball(0.03f, 0.024f, 0.03f, Paint.White, 7).Moving(Motions.Hop(0.8f, 0.08f, i * 0.27f)).At(0.28f + (i * 0.035f), 0.17f, -0.3f + (i % 2 * 0.05f))),
        ];
    }

    /// <summary>Canvas on crossed legs; it runs along x, its pillow on the left.</summary>
    private static Shape CampBed(Colour canvas) =>
    [
        Both(end => Both(side => Rod(new((end * 0.27f) - 0.03f, 0, side * 0.16f), new((end * 0.27f) + 0.03f, 0.15f, side * -0.16f), 0.012f, Paint.Wood.Lighter(0.2f)))),
        Both(side => Rod(new(-0.35f, 0.15f, side * 0.17f), new(0.35f, 0.15f, side * 0.17f), 0.014f, Paint.Wood)),
        Box(0.7f, 0.022f, 0.35f, canvas).At(0, 0.145f, 0),
        Cushion(0.15f, 0.06f, 0.27f, Paint.Cream, 0.028f).At(-0.24f, 0.165f, 0),
        Cushion(0.34f, 0.05f, 0.37f, canvas.Lighter(0.25f), 0.022f).At(0.13f, 0.155f, 0),
    ];

    /// <summary>Its head at the wall; a canopy makes it a suite.</summary>
    private static Shape GuestBed(int look, Colour quilt)
    {
        // Only look 2 has a wooden frame; look 3 keeps the cream one and differs by its stars and
        // canopy.
        var frame = look == 2 ? Paint.Wood : Paint.Cream;
        // The headboard stands at negative z, so the bedding is turned by -90 to bring its long
        // side from x to z. For look 3 the posts are 0.76 tall and the canopy starts at 0.75, so
        // they run slightly into it, and the scallops hang along its front edge at z = 0.325.
        // Other looks add Shape.None, which keeps the list in one expression.
        return
        [
            Box(0.5f, 0.1f, 0.64f, frame.Darker(0.06f)).At(0, 0.05f, 0),
            Board(0.04f, frame, (-0.26f, 0.05f), (0.26f, 0.05f), (0.26f, 0.36f), (0.14f, 0.43f), (-0.14f, 0.43f), (-0.26f, 0.36f)).At(0, 0, -0.31f),
            Bedding(0.62f, 0.45f, quilt, hasStars: look == 3).Turn(-90).At(0, 0.14f, 0),
            look == 3
                ?
                [
                    Corners((x, z) => Cylinder(0.014f, 0.76f, Paint.Gold).At(x * 0.25f, 0, z * 0.3f)),
                    Box(0.56f, 0.035f, 0.66f, quilt).At(0, 0.75f, 0),
                    Each(7, i => Ball(0.043f, 0.055f, 0.014f, i % 2 == 0 ? Paint.Cream : quilt.Lighter(0.1f), 8).At((i - 3) * 0.08f, 0.745f, 0.325f)),
                    Both(side => Cushion(0.05f, 0.62f, 0.07f, quilt.Lighter(0.14f), 0.022f).At(side * 0.245f, 0.12f, -0.27f)),
                ]
                : Shape.None,
        ];
    }

    /// <summary>
    /// Both hands over -1 and 1, so one slipper is described and set 0.029 to either side. With
    /// soles 0.045 wide that leaves a gap of 0.013, and the toes point to positive z.
    /// </summary>
    private static Shape Slippers(Colour colour) => Both(side => Group(
        Box(0.045f, 0.014f, 0.1f, colour.Darker(0.12f)),
        Ball(0.026f, 0.022f, 0.034f, colour, 7).At(0, 0.018f, 0.022f)).At(side * 0.029f, 0, 0));

    /// <summary>
    /// Bubble 0 sits raised in the middle and the rest circle it at 0.66 of the radius. Steps of 55
    /// degrees do not divide 360, so a second round falls between the first: bubble 8 comes to 80
    /// degrees, between 55 and 110. Sizes cycle through 0.035, 0.047 and 0.059, and the smallest
    /// are the white ones.
    /// </summary>
    private static Shape Foam(float radius, int count) => Each(count, i =>
        Ball(0.035f + (i % 3 * 0.012f), i % 3 == 0 ? Paint.White : Bubble, 8).Shining(0.12f).At(i == 0 ? 0 : radius * 0.66f, i == 0 ? 0.05f : i % 2 * 0.03f, 0).Turn(i * 55));

    /// <summary>A frame of copper ribs, open to the viewer; palms look out at the top.</summary>
    private static Shape GlassHouse(float width, int look)
    {
        // The name holds for most looks only: look 2 paints the ribs white, and look 3 keeps this
        // colour but gilds the ridge and adds two knobs.
        var copper = look == 2 ? Paint.White : Verdigris;
        // The six rafters stand at (i - 2.5) * width / 5, so the outer two land on the corner
        // posts at half the width. They rise from the side beams at z = 0.17 and -0.17 to the
        // ridge at z = 0. The pane and its bars are at the back only, which leaves the front free
        // to look in.
        return
        [
            Planter(width, 0.12f, 0.34f, look == 2 ? Paint.Wood : Paint.Cream),
            Both(side => Each(2, i => Box(0.022f, 0.3f, 0.022f, copper).At(side * width / 2, 0, (i - 0.5f) * 0.34f))),
            Box(width - 0.02f, 0.18f, 0.006f, Paint.Sky, 0.001f).AsWindow(0.85f).At(0, 0.12f, -0.17f),
            Each(5, i => Box(0.014f, 0.2f, 0.016f, copper).At((i - 2) * width / 5, 0.11f, -0.165f)),
            Both(side => Box(width + 0.03f, 0.024f, 0.024f, copper).At(0, 0.3f, side * 0.17f)),
            Box(width + 0.03f, 0.028f, 0.028f, look == 3 ? Paint.Gold : copper).At(0, 0.4f, 0),
            Each(6, i => Both(side => Rod(new((i - 2.5f) * width / 5, 0.31f, side * 0.17f), new((i - 2.5f) * width / 5, 0.41f, 0), 0.008f, copper))),
            look == 3 ? Both(side => Ball(0.034f, Paint.Gold, 7).At(side * width / 2, 0.44f, 0)) : Shape.None,
        ];
    }

    /// <summary>
    /// One black key is laid every 0.05 from the left end, and the count is cut to a whole number.
    /// A width of 0.56 gives 11 keys with 0.01 left over on the right, and 0.38 gives 7 with 0.03
    /// over. The black keys sit towards the back, so the player belongs at positive z until the
    /// caller turns it.
    /// </summary>
    private static Shape Keys(float width) =>
    [
        Box(width, 0.016f, 0.08f, Paint.White),
        Each((int)(width / 0.05f), i => Box(0.02f, 0.014f, 0.046f, Paint.Ink, 0.003f).At(((i + 0.5f) * 0.05f) - (width / 2), 0.012f, -0.014f)),
    ];

    /// <summary>
    /// The shelf lies at 0.24 and is 0.05 thick, so the keyboard goes at 0.29, and the front legs
    /// of 0.25 reach just into the shelf. The body's front is at z = 0.085; the panels at 0.087
    /// must stay ahead of it to be seen.
    /// </summary>
    private static Shape Upright() =>
    [
        Box(0.66f, 0.5f, 0.17f, Paint.Wood.Darker(0.14f), 0.016f), Box(0.7f, 0.03f, 0.21f, Paint.Wood).At(0, 0.49f, 0),
        Box(0.66f, 0.05f, 0.15f, Paint.Wood).At(0, 0.24f, 0.14f), Keys(0.56f).At(0, 0.29f, 0.16f),
        Both(side => Box(0.04f, 0.25f, 0.04f, Paint.Wood.Darker(0.05f)).At(side * 0.3f, 0, 0.18f)),
        Both(side => Box(0.2f, 0.11f, 0.01f, Paint.Wood.Lighter(0.1f)).At(side * 0.16f, 0.34f, 0.087f)),
        Box(0.14f, 0.12f, 0.01f, Paint.Paper).Tip(-8).At(0, 0.31f, 0.11f),
    ];

    /// <summary>Its keys on the left, its lid up.</summary>
    private static Shape GrandPiano(int look)
    {
        // The piano as seen from above, shared by body, trim, inner plate and lid, so the layers
        // keep one curve. Boards are drawn upright and Tip(-90) lays them flat, which sends
        // positive y to negative z: the straight edge at y = 0.21 becomes the back, and the curved
        // side faces the viewer.
        Vector2[] outline = [new(-0.36f, -0.21f), new(-0.08f, -0.21f), new(0.08f, -0.17f), new(0.2f, -0.07f), new(0.33f, -0.02f), new(0.41f, 0.06f), new(0.4f, 0.16f), new(0.32f, 0.21f), new(-0.36f, 0.21f)];
        // The one metal colour for the edge, the lid's prop and, mixed with wood, the inner plate.
        var trim = look == 2 ? Paint.Steel.Lighter(0.3f) : Paint.Gold;
        // The lid's outline is first moved by -0.21 so that its back edge lies on the axis it tips
        // about; without that it would not hinge at the back. The first 90 degrees lay it flat and
        // the further 58 open it. The prop depends on that angle: at z = -0.09 it is 0.12 from the
        // hinge, where the lid has risen 0.12 * tan 58, about 0.19, to 0.56, which is the prop's
        // top end. Change one and the other must follow.
        return
        [
            Both(side => Cylinder(0.03f, 0.24f, Paint.White, 0.04f).At(-0.27f, 0, side * 0.14f)),
            Cylinder(0.03f, 0.24f, Paint.White, 0.04f).At(0.28f, 0, -0.08f),
            Board(0.13f, Paint.White, outline).Tip(-90).At(0, 0.3f, 0), Board(0.02f, trim, outline).Tip(-90).Scale(1.02f, 1, 1.03f).At(0, 0.25f, 0),
            Board(0.012f, trim.Mix(Paint.Wood, 0.4f), outline).Tip(-90).Scale(0.9f, 1, 0.86f).At(0.01f, 0.364f, 0),
            Board(0.022f, Paint.White, [.. outline.Select(point => point - new Vector2(0, 0.21f))]).Tip(-90 - 58).At(0, 0.37f, -0.21f),
            Rod(new(0.12f, 0.36f, 0), new(0.12f, 0.56f, -0.09f), 0.008f, trim),
            Keys(0.38f).Turn(-90).At(-0.37f, 0.345f, 0),
            look == 3
                ?
                [
                    Each(4, i => Box(0.07f, 0.02f, 0.03f, Paint.Lamplight, 0.003f).AsLamp(0.6f).Moving(Motions.Sway(0.7f, y: 0.014f, start: i * 0.29f)).At(-0.37f, 0.352f, -0.14f + (i * 0.09f))),
                    Each(3, i => Group(
                        Cylinder(0.008f, 0.07f + (i % 2 * 0.03f), Paint.White),
                        Ball(0.011f, 0.02f, 0.011f, Paint.Lamplight, 6).AsLamp().At(0, 0.09f + (i % 2 * 0.03f), 0)).At(0.24f + (i * 0.045f), 0.37f, 0.03f - (i * 0.03f))),
                ]
                : Shape.None,
        ];
    }

    /// <summary>
    /// The flag hangs from 0.12, the top of the stem, and the stem stands inside the head's edge at
    /// 0.024 of 0.03, so the three read as one piece. Shining is put on the whole group.
    /// </summary>
    private static Shape Note(Colour colour) => Group(
        Ball(0.03f, 0.022f, 0.014f, colour, 7).Lean(20), Box(0.01f, 0.12f, 0.01f, colour, 0.002f).At(0.024f, 0, 0), Board(0.01f, colour, (0, 0), (0.05f, -0.04f), (0.04f, -0.07f), (0, -0.035f)).At(0.024f, 0.12f, 0)).Shining(0.5f);

    /// <summary>
    /// Each blob has its own hopping time, 1.5, 1.8, 2.1 and so on, so they do not keep step.
    /// Turning by 110 degrees after the shift spreads them round the pool: three land at 0, 110 and
    /// 220.
    /// </summary>
    private static Shape Blobs(float radius, int count) =>
    [
        Cylinder(radius, 0.012f, Mud),
        Each(count, i => Ball(0.04f, 0.034f, 0.04f, Mud.Lighter(0.12f), 8).Moving(Motions.Hop(1.5f + (i * 0.3f), 0.035f, i * 0.31f)).At(radius * 0.55f, 0, 0).Turn(i * 110)),
    ];

    /// <summary>A copper tub on lion's feet, with somebody's cucumbers.</summary>
    private static Shape MudBasin(float radius) =>
    [
        Each(3, i => Ball(0.035f, 0.04f, 0.035f, Paint.Gold, 7).At(0, 0.03f, radius * 0.66f).Turn((i * 120) + 60)),
        Lathe(Paint.Copper, (radius * 0.6f, 0.04f), (radius * 0.9f, 0.09f), (radius, 0.2f), (radius * 1.06f, 0.3f), (radius * 0.96f, 0.3f), (radius * 0.9f, 0.27f), (0, 0.26f)),
        Ring(radius * 1.02f, 0.034f, Paint.Gold).At(0, 0.285f, 0), Cylinder(radius * 0.93f, 0.02f, Mud).At(0, 0.265f, 0),
        Each(3, i => Cylinder(0.042f, 0.012f, Paint.Leaf.Lighter(0.45f)).At(0.08f, 0.284f, radius * 0.3f).Turn(i * 64)),
    ];

    /// <summary>
    /// The fountain starts at 0.13, below the basin's brim at 0.17, so its foot is sunk in the mud,
    /// and it is flattened to 0.76 in depth because the basin is wider than deep. Stretched by
    /// 1.15, its upper rim comes to about 0.54, and the steam begins just over that at 0.6. The
    /// blobs are centred slightly under the surface, so only their tops show.
    /// </summary>
    private static Shape MudFountain() =>
    [
        Basin(0.9f, 0.5f, 0.17f, Mud), Fountain(0.3f, Marble, Mud.Lighter(0.08f)).Scale(1, 1.15f, 0.76f).At(0, 0.13f, -0.02f),
        Each(5, i => Ball(0.04f, 0.034f, 0.04f, Mud.Lighter(0.14f), 8).Moving(Motions.Hop(1.2f + (i * 0.17f), 0.05f, i * 0.31f)).At((i - 2) * 0.18f, 0.165f, i % 2 == 0 ? 0.18f : -0.1f)),
        Steam(0.2f, 2, 0.04f).At(0, 0.6f, 0),
    ];

    /// <summary>A stand with shoulders, dressed or not.</summary>
    private static Shape Dummy(Shape clothes) =>
    [
        Cylinder(0.085f, 0.018f, Paint.Wood), Cylinder(0.012f, 0.3f, Paint.Wood),
        clothes == Shape.None ? Lathe(Paint.Cream.Darker(0.1f), (0.06f, 0.24f), (0.085f, 0.28f), (0.06f, 0.38f), (0.09f, 0.47f), (0.05f, 0.54f), (0.028f, 0.58f), (0, 0.585f)).Scale(1, 1, 0.7f) : clothes,
        Ball(0.022f, Paint.Wood.Lighter(0.1f), 7).At(0, clothes == Shape.None ? 0.6f : 0.56f, 0),
    ];

    /// <summary>
    /// Measured to hang on the stand that Dummy builds: the shoulders end at 0.53, just under the
    /// knob, which Dummy lowers to 0.56 when there are clothes. Moving either height means checking
    /// the other.
    /// </summary>
    private static Shape Pyjamas(int number)
    {
        // The colours repeat every three numbers, so 5 gives gold like 2. The last case also
        // catches negative remainders.
        var colour = (number % 3) switch { 0 => Rose, 1 => Paint.Teal, _ => Paint.Gold };
        // One outline makes jacket and trousers, with the legs parting at 0.2. The cloth is 0.07
        // thick about its middle, so stripes at 0.036 to front and back just stand out from its
        // faces at 0.035. The inner stripes begin at 0.2 because the legs divide below that.
        return Group(
            Board(0.07f, Paint.Cream, (-0.07f, 0.53f), (0.07f, 0.53f), (0.17f, 0.4f), (0.14f, 0.34f), (0.09f, 0.39f), (0.1f, 0.25f), (0.1f, 0.04f), (0.02f, 0.04f), (0, 0.2f), (-0.02f, 0.04f), (-0.1f, 0.04f), (-0.1f, 0.25f), (-0.09f, 0.39f), (-0.14f, 0.34f), (-0.17f, 0.4f)),
            Both(face => Both(side => Group(
                Box(0.022f, 0.46f, 0.008f, colour, 0.002f).At(side * 0.075f, 0.05f, 0),
                Box(0.022f, 0.32f, 0.008f, colour, 0.002f).At(side * 0.03f, 0.2f, 0))).At(0, 0, face * 0.036f)),
            Both(side => Box(0.05f, 0.03f, 0.076f, colour).Lean(side * 38).At(side * 0.145f, 0.36f, 0)), Box(0.1f, 0.024f, 0.078f, colour).At(0, 0.51f, 0));
    }

    /// <summary>Bars all round, and inside it goes up and down a little.</summary>
    private static Shape LiftCage(int look)
    {
        // Look 2 is the iron lift with a wooden floor and a gate; other looks are gold with a red
        // floor, a bench and a bulb.
        var metal = look == 2 ? Paint.Iron.Lighter(0.1f) : Paint.Gold;
        // Only the inner group moves; the dark slab and the light stay where they are. The group
        // is raised to 0.07 while the slab ends at 0.035, which leaves as much room below as the
        // Sway's y value. In look 2 each pair of gate rods shares its foot: one goes straight up,
        // the other leans to the next step of 0.07. Four pairs run from -0.27 to 0.01, so the gate
        // covers only the left half.
        return
        [
            Box(0.66f, 0.035f, 0.44f, Paint.Ink.Lighter(0.1f)),
            Group(
                Box(0.6f, 0.04f, 0.4f, look == 2 ? Paint.Wood : Paint.Red), Each(7, i => Cylinder(0.009f, 0.6f, metal).At((i - 3) * 0.094f, 0.03f, -0.18f)),
                Both(side => Each(4, i => Cylinder(0.009f, 0.6f, metal).At(side * 0.285f, 0.03f, (i * 0.12f) - 0.18f))),
                Each(2, i => Box(0.62f, 0.024f, 0.42f, metal).At(0, 0.62f + (i * 0.03f), 0).Scale(1 - (i * 0.2f), 1, 1 - (i * 0.2f))),
                Lathe(metal, (0.29f, 0), (0.24f, 0.07f), (0.1f, 0.12f), (0.03f, 0.16f), (0, 0.165f)).Scale(1, 1, 0.68f).At(0, 0.63f, 0),
                look == 2
                    ? Each(4, i => Both(side => Rod(new(-0.27f + (i * 0.07f), 0.05f, 0.2f), new(-0.27f + ((i + (side < 0 ? 0 : 1)) * 0.07f), 0.6f, 0.2f), 0.006f, metal)))
                    :
                    [
                        Cushion(0.44f, 0.06f, 0.15f, Paint.Red, 0.026f).At(0, 0.16f, -0.1f),
                        Cushion(0.46f, 0.18f, 0.05f, Paint.Red.Lighter(0.1f), 0.022f).At(0, 0.2f, -0.16f),
                        Both(side => Cylinder(0.014f, 0.13f, Paint.Gold).At(side * 0.18f, 0.04f, -0.1f)), Bulb(0.026f).At(0, 0.57f, 0),
                    ]).Moving(Motions.Sway(7, y: 0.035f)).At(0, 0.07f, 0),
            Shape.Light(0.3f, 0.5f).At(0, 0.5f, 0.1f),
        ];
    }

    /// <summary>Half a clock that counts storeys.</summary>
    private static Shape FloorDial() =>
    [
        Board(0.02f, Paint.Brass, [.. Enumerable.Range(0, 11).Select(i => i * MathF.PI / 10).Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 0.17f)]),
        Board(0.03f, Paint.Cream, [.. Enumerable.Range(0, 11).Select(i => i * MathF.PI / 10).Select(angle => new Vector2(MathF.Cos(angle) * 0.145f, 0.014f + (MathF.Sin(angle) * 0.13f)))]),
        Each(5, i => Ball(0.012f, Paint.Ink, 6).At(MathF.Cos((i + 0.5f) * 0.63f) * 0.12f, 0.01f + (MathF.Sin((i + 0.5f) * 0.63f) * 0.11f), 0.018f)),
        Box(0.014f, 0.12f, 0.01f, Paint.Red, 0.003f).Moving(Motions.Swing(7, z: 55)).At(0, 0.01f, 0.024f),
    ];

    /// <summary>
    /// The mug is a solid cylinder, so the cocoa is a disc that ends at 0.915 of the size, a little
    /// over the rim at 0.9; otherwise it would be hidden. Each marshmallow is turned on the spot,
    /// moved out, then turned again by 120 degrees to its place in the ring.
    /// </summary>
    private static Shape Mug(float size) =>
    [
        Cylinder(size * 0.42f, size * 0.9f, Paint.Red, size * 0.44f), Cylinder(size * 0.39f, size * 0.03f, Cocoa).At(0, size * 0.885f, 0),
        Tube(size * 0.07f, Paint.Red, new(size * 0.4f, size * 0.72f, 0), new(size * 0.7f, size * 0.66f, 0), new(size * 0.7f, size * 0.3f, 0), new(size * 0.4f, size * 0.22f, 0)),
        Each(3, i => Box(size * 0.18f, size * 0.12f, size * 0.18f, Paint.White, size * 0.04f).Turn(i * 40).At(size * 0.17f, size * 0.87f, 0).Turn(i * 120)),
    ];

    /// <summary>
    /// The wall is straight from 0.2 up to height, and the second hoop comes to height - 0.02, just
    /// under the shoulder. Height should therefore be well over 0.22, or the hoops change places.
    /// The lid adds 0.12 on top, and the tap's pipe starts at 0.9 of the radius, inside the copper,
    /// so no gap shows.
    /// </summary>
    private static Shape CopperVat(float radius, float height) =>
    [
        Each(3, i => Cylinder(0.02f, 0.12f, Paint.Iron).At(radius * 0.7f, 0, 0).Turn((i * 120) + 30)),
        Lathe(Paint.Copper, (radius * 0.4f, 0.08f), (radius * 0.9f, 0.13f), (radius, 0.2f), (radius, height), (radius * 0.7f, height + 0.07f), (radius * 0.22f, height + 0.11f), (0, height + 0.12f)),
        Each(2, i => Ring(radius, 0.024f, Paint.Brass).At(0, 0.2f + (i * (height - 0.22f)), 0)),
        Rod(new(0, 0.22f, radius * 0.9f), new(0, 0.19f, radius + 0.08f), 0.016f, Paint.Brass),
        Box(0.05f, 0.014f, 0.014f, Paint.Red).At(0, 0.23f, radius + 0.03f),
    ];

    /// <summary>The mug that never runs dry, and the lake under it.</summary>
    private static Shape CocoaFall() =>
    [
        Basin(1.02f, 0.44f, 0.16f, Cocoa).At(0, 0, -0.32f),
        Cylinder(0.1f, 0.4f, Marble, 0.085f).At(-0.42f, 0.13f, -0.46f), Cylinder(0.16f, 0.035f, Paint.Gold).At(-0.42f, 0.52f, -0.46f),
        Mug(0.42f).Lean(-64).At(-0.45f, 0.64f, -0.42f),
        Each(3, i => Tube(0.042f, Cocoa.Lighter(i * 0.05f), new(-0.2f, 0.7f, 0), new(0, 0.68f, 0), new(0.1f, 0.58f, 0), new(0.15f, 0.4f, 0), new(0.17f, 0.14f, 0)).At(i == 1 ? 0.02f : 0, 0, -0.47f + (i * 0.05f))),
        Each(4, i => Cushion(0.03f, 0.1f, 0.016f, Paint.Cream.Mix(Cocoa, 0.3f), 0.007f).Moving(Motions.Travel(1.1f, new Vector3(0.05f, -0.36f, 0), start: i * 0.37f, shrinks: true)).At(0.11f + (i % 2 * 0.035f), 0.54f, -0.325f)),
        Each(9, i => Ball(0.045f, 0.026f, 0.04f, Paint.Cream, 7).At(0.11f, 0.158f, 0).Turn(i * 40).At(0.18f, 0, -0.36f)),
        Each(5, i => Box(0.08f, 0.055f, 0.08f, i % 2 == 0 ? Paint.White : Paint.Pink.Lighter(0.4f), 0.018f).Turn(i * 33).Moving(Motions.Sway(3.2f + (i * 0.4f), x: 0.02f, y: 0.008f)).At(-0.4f + (i * 0.19f), 0.15f, -0.17f)),
        Steam(0.16f, 2, 0.04f).At(0.34f, 0.2f, -0.36f),
    ];

    /// <summary>
    /// Even numbers give a red heart; odd ones give the same heart in ink, stood on its head. It is
    /// leaned before it is moved, so it turns about its own origin and not about the card's foot.
    /// </summary>
    private static Shape Card(int number) =>
    [
        Box(0.12f, 0.18f, 0.006f, Paint.White, 0.002f),
        Board(0.01f, number % 2 == 0 ? Paint.Red : Paint.Ink, Outline.Heart(0.06f)).Lean(number % 2 * 180).At(0, 0.09f, 0),
    ];

    /// <summary>
    /// The pockets come from three columns, i % 3, and two rows, i / 3. The six balls form a
    /// triangle with its tip towards the white one: 0 to 2 are the far row, 3 and 4 the middle, 5
    /// the tip. Ball 4, for instance, gets x = 0.16 + 0.045 and z = 0.5 * 0.05 - 0.01 = 0.015.
    /// Balls and cue have fixed places, so only legs, frame, cloth and pockets follow width and
    /// depth.
    /// </summary>
    private static Shape Billiards(float width, float depth) =>
    [
        Corners((x, z) => Cylinder(0.035f, 0.2f, Paint.Wood.Darker(0.1f), 0.05f).At(x * ((width / 2) - 0.08f), 0, z * ((depth / 2) - 0.07f))),
        Box(width, 0.12f, depth, Paint.Wood, 0.024f).At(0, 0.19f, 0), Box(width - 0.09f, 0.012f, depth - 0.09f, 0x3FA56B).At(0, 0.306f, 0),
        Each(6, i => Cylinder(0.028f, 0.01f, Paint.Ink).At(((i % 3) - 1) * ((width / 2) - 0.045f), 0.312f, ((i / 3) - 0.5f) * (depth - 0.09f))),
        Each(6, i => Ball(0.024f, Glass[i % 5].Darker(0.06f), 7).At(0.16f + ((i < 3 ? 2 : i < 5 ? 1 : 0) * 0.045f), 0.34f, ((i < 3 ? i - 1 : i < 5 ? i - 3.5f : 0) * 0.05f) - 0.01f)),
        Ball(0.024f, Paint.White, 8).At(-0.22f, 0.34f, 0), Rod(new(-0.6f, 0.42f, 0.06f), new(-0.27f, 0.345f, 0.006f), 0.011f, Paint.Wood.Lighter(0.3f), 0.006f),
    ];

    /// <summary>
    /// It stands on its origin, so a caller gives the height of the floor under it. The red ring is
    /// set at 0.132, close to the narrowest point of the neck at 0.14.
    /// </summary>
    private static Shape Skittle() =>
        [Lathe(Paint.White, (0.022f, 0), (0.036f, 0.05f), (0.033f, 0.09f), (0.015f, 0.14f), (0.02f, 0.175f), (0.012f, 0.195f), (0, 0.198f)), Ring(0.017f, 0.012f, Paint.Red).At(0, 0.132f, 0)];

    /// <summary>Ten skittles, a ball that never tires, and the score of the house.</summary>
    private static Shape BowlingLane() =>
    [
        Box(1.3f, 0.07f, 0.4f, Paint.Wood.Darker(0.1f)).At(0, 0, -0.3f),
        Each(5, i => Box(1.28f, 0.012f, 0.054f, Paint.Oak.Lighter(0.2f + (i % 2 * 0.12f)), 0.002f).At(0, 0.067f, -0.3f + ((i - 2) * 0.058f))),
        Both(side => Box(1.3f, 0.05f, 0.03f, Paint.Red).At(0, 0.06f, -0.3f + (side * 0.185f))),
        Each(4, i => Board(0.008f, Paint.Terracotta, (-0.03f, -0.02f), (0.04f, 0), (-0.03f, 0.02f)).Tip(-90).At(-0.16f + (i % 2 * 0.03f), 0.082f, -0.39f + (i * 0.06f))),
        Each(10, i =>
        {
            // Rows of one, two, three and four, with the single skittle nearest the ball. The
            // limits 1, 3 and 6 are the first numbers of the next rows, so this fits ten skittles
            // and no more.
            var row = i < 1 ? 0 : i < 3 ? 1 : i < 6 ? 2 : 3;
            // row * (row + 1) / 2 is the row's first number, and taking off row / 2f centres the
            // row; a whole-number division there would push rows 1 and 3 aside. Skittle 7 is in
            // row 3, place 1, so its offset is -0.5 * 0.085 and its x is 0.28 + 0.24 = 0.52. The
            // ball travels 0.76 from -0.54 to 0.22 and, with its radius of 0.062, just reaches the
            // first skittle at 0.28.
            return Skittle().At(0.28f + (row * 0.08f), 0.078f, -0.3f + ((i - (row * (row + 1) / 2) - (row / 2f)) * 0.085f));
        }),
        Box(0.06f, 0.46f, 0.42f, Club.Panel.Lighter(0.14f)).At(0.63f, 0.05f, -0.3f),
        Group(
            Ball(0.062f, 0x5A63C8, 12),
            Each(3, i => Ball(0.012f, Paint.Ink, 5).At(0.02f, 0.054f, 0).Turn(i * 120))).Moving(Motions.Spin(z: -320).Then(Motions.Travel(2.8f, new Vector3(0.76f, 0, 0)))).At(-0.54f, 0.14f, -0.3f),
        Box(0.56f, 0.22f, 0.03f, Paint.Ink.Lighter(0.06f)).AtWall(-0.16f, 0.56f),
        Each(5, i => Board(0.014f, Paint.Gold.Lighter(0.15f), Outline.Star(5, 0.042f, 0.019f)).AsLamp(0.8f).At(-0.36f + (i * 0.1f), 0.67f, -0.59f)),
        Each(3, i => Ball(0.055f, Glass[i + 1].Darker(0.06f), 10).At(-0.5f + (i * 0.115f), 0.055f, -0.02f)),
    ];

    /// <summary>A tank of spring water with taps over the belt.</summary>
    private static Shape Filler(int look) =>
    [
        Both(side => Box(0.035f, 0.62f, 0.05f, look == 2 ? Paint.Iron : Paint.White).At(side * 0.3f, 0, 0)),
        Cylinder(0.13f, 0.72f, look == 2 ? Paint.Steel.Lighter(0.2f) : Paint.Copper).Lean(90).At(0.36f, 0.7f, 0),
        Both(side => Ring(0.13f, 0.03f, Paint.Brass).Lean(90).At((side * 0.22f) + 0.015f, 0.7f, 0)),
        Each(3, i => Group(Cylinder(0.016f, 0.09f, Paint.Brass), Cylinder(0.006f, 0.08f, Paint.Water).At(0, -0.07f, 0)).At((i - 1) * 0.18f, 0.54f, 0.13f)),
        Dial(0.05f, 30).At(0, 0.7f, 0.13f),
    ];

    /// <summary>
    /// The pendulum is built downwards from its origin and swung before it is moved, so it pivots
    /// at its top end. The hands likewise start at the middle of the dial, leaning 50 and -60
    /// degrees. The pendulum reaches about 0.43 of the size below the case, so the clock has to
    /// hang at least that high.
    /// </summary>
    private static Shape CuckooClock(float size) =>
    [
        Box(size * 0.8f, size * 0.8f, size * 0.3f, Paint.Wood),
        Board(size * 0.46f, Paint.Terracotta, (-size * 0.56f, 0), (size * 0.56f, 0), (0, size * 0.44f)).At(0, size * 0.78f, 0),
        Cylinder(size * 0.24f, 0.02f, Paint.Cream).Tip(90).At(0, size * 0.3f, size * 0.14f),
        Each(2, i => Box(0.01f, size * (0.13f + (i * 0.05f)), 0.01f, Paint.Ink, 0.002f).Lean(50 - (i * 110)).At(0, size * 0.3f, (size * 0.14f) + 0.024f)),
        Box(size * 0.22f, size * 0.2f, 0.02f, Paint.Ink).At(0, size * 0.62f, size * 0.145f),
        Ball(size * 0.08f, Paint.Water, 8).Moving(Motions.Travel(1.8f, new Vector3(0, 0, size * 0.16f), shrinks: true)).At(0, size * 0.72f, size * 0.16f),
        Group(
            Cylinder(0.006f, size * 0.34f, Paint.Brass).At(0, -size * 0.34f, 0),
            Cylinder(size * 0.09f, 0.014f, Paint.Brass.Lighter(0.15f)).Tip(90).At(0, -size * 0.38f, 0)).Moving(Motions.Swing(1.4f, z: 18)).At(0, size * 0.04f, size * 0.08f),
    ];

    /// <summary>
    /// The roof is a cylinder of four sides narrowing to a point, and it needs the 45 degree turn
    /// to bring its flat sides parallel to the walls. Both dial discs start at the same depth; the
    /// white one is smaller but 0.006 thicker, so it stands out and leaves the gold as a rim. The
    /// hands go in front of it, at 0.125.
    /// </summary>
    private static Shape ClockTower() =>
    [
        Box(0.3f, 0.06f, 0.26f, Marble),
        Box(0.24f, 0.5f, 0.2f, Paint.Cream).At(0, 0.05f, 0),
        Both(side => Box(0.036f, 0.5f, 0.22f, Verdigris).At(side * 0.11f, 0.05f, 0)),
        Box(0.3f, 0.03f, 0.26f, Paint.Gold).At(0, 0.54f, 0),
        Cylinder(0.2f, 0.22f, Verdigris, 0.01f, sides: 4).Turn(45).At(0, 0.57f, 0),
        Ball(0.02f, Paint.Gold, 7).At(0, 0.8f, 0),
        Cylinder(0.082f, 0.02f, Paint.Gold).Tip(90).At(0, 0.41f, 0.095f), Cylinder(0.068f, 0.026f, Paint.White).Tip(90).At(0, 0.41f, 0.095f).Shining(0.15f),
        Each(2, i => Box(0.01f, 0.05f, 0.008f, Paint.Ink, 0.002f).Lean(i * -110).At(0, 0.41f, 0.125f)),
        Each(2, i => Group(Box(0.08f, 0.07f, 0.02f, Paint.Ink), Ball(0.022f, i == 0 ? Paint.Red : Paint.Water, 7).At(0, 0.035f, 0.03f)).At(0, 0.1f + (i * 0.11f), 0.095f)),
    ];

    /// <summary>
    /// The drum lies on its side at a height equal to its radius of 0.16, so it touches the floor.
    /// From back to front the layers are the shell up to z = 0.09, the skin up to 0.1 and the star
    /// at 0.104; a thicker shell pushes the others forward.
    /// </summary>
    private static Shape Drum() =>
    [
        Cylinder(0.16f, 0.15f, Paint.Red, sides: 18).Tip(90).At(0, 0.16f, -0.06f),
        Both(end => Ring(0.16f, 0.024f, Paint.Gold).Tip(90).At(0, 0.16f, end < 0 ? -0.07f : 0.08f)),
        Cylinder(0.145f, 0.01f, Paint.Cream).Tip(90).At(0, 0.16f, 0.09f),
        Board(0.01f, Verdigris, Outline.Star(5, 0.07f, 0.03f)).At(0, 0.16f, 0.104f),
        Cylinder(0.008f, 0.4f, Paint.Steel).At(0.15f, 0, 0),
        Cylinder(0.09f, 0.008f, Paint.Gold).Lean(12).At(0.15f, 0.4f, 0),
    ];

    /// <summary>
    /// The sheets have the same tilt of -18 as the board behind them and must keep it, or they
    /// would cut through it. At 0.04 to either side and 0.075 wide, they leave a narrow fold
    /// between them.
    /// </summary>
    private static Shape MusicStand() =>
    [
        Cylinder(0.06f, 0.014f, Paint.Ink),
        Cylinder(0.008f, 0.3f, Paint.Ink),
        Box(0.18f, 0.13f, 0.012f, Paint.Ink).Tip(-18).At(0, 0.29f, 0),
        Both(side => Box(0.075f, 0.1f, 0.012f, Paint.Paper).Tip(-18).At(side * 0.04f, 0.305f, 0.01f)),
    ];

    /// <summary>
    /// Built upright and then leaned as a whole, so that the bell points to the right and up. Its
    /// length of 0.3 covers about 0.27 in x at that angle, and the shift of -0.12 brings it roughly
    /// to the middle.
    /// </summary>
    private static Shape Trumpet() => Group(
        Cylinder(0.012f, 0.24f, Paint.Gold),
        Cylinder(0.014f, 0.08f, Paint.Gold, 0.06f).At(0, 0.22f, 0),
        Ring(0.04f, 0.014f, Paint.Gold).Tip(90).At(0.03f, 0.11f, 0)).Lean(-64).At(-0.12f, 0, 0);

    /// <summary>A couple off the top of a musical box.</summary>
    private static Shape Dancers() =>
    [
        Group(
            Cylinder(0.1f, 0.2f, Rose.Lighter(0.1f), 0.03f),
            Cylinder(0.032f, 0.09f, Rose, 0.042f).At(0, 0.19f, 0),
            Ball(0.044f, Paint.Fair, 9).At(0, 0.33f, 0),
            Ball(0.046f, 0.04f, 0.046f, Paint.Gold, 8).At(-0.008f, 0.345f, 0)).At(-0.07f, 0, 0),
        Group(
            Both(side => Cylinder(0.02f, 0.15f, Paint.Ink).At(0, 0, side * 0.028f)),
            Cylinder(0.04f, 0.14f, Paint.Indigo, 0.05f).At(0, 0.14f, 0),
            Ball(0.044f, Paint.Brown, 9).At(0, 0.335f, 0),
            Cylinder(0.034f, 0.07f, Paint.Ink).At(0, 0.365f, 0),
            Cylinder(0.055f, 0.01f, Paint.Ink).At(0, 0.362f, 0)).At(0.07f, 0, 0),
        Both(side => Rod(new(-0.06f, 0.25f, side * 0.045f), new(0.06f, 0.25f, side * 0.045f), 0.014f, side < 0 ? Paint.Fair : Paint.Brown)),
    ];

    /// <summary>
    /// The origin is the lantern's centre, not its foot, so the caller gives the height at which it
    /// hangs. The caps are centred on the radius above and below. The light is a piece of its own
    /// with fixed values, and it does not grow with the radius.
    /// </summary>
    private static Shape PaperLantern(float radius, Colour colour) =>
    [
        Ball(radius, radius * 1.05f, radius, colour.Lighter(0.2f), 10).AsStreetLamp(0.9f),
        Both(end => Cylinder(radius * 0.4f, 0.012f, Paint.Ink).At(0, (end * radius) - 0.006f, 0)),
        Shape.Light(0.6f, 0.9f, outdoors: true).At(0, 0, 0.1f),
    ];

    /// <summary>
    /// The handle's ends meet the pot exactly: at height 0.12 the profile has narrowed from 0.11 to
    /// 0.08, which is where the tube begins and ends. Its arch at 0.22 clears the knob, whose top
    /// is at 0.178. Reshape the pot and these ends need working out again.
    /// </summary>
    private static Shape Kettle() =>
    [
        Lathe(Paint.Teal, (0.08f, 0), (0.115f, 0.03f), (0.11f, 0.09f), (0.06f, 0.14f), (0, 0.15f)),
        Ball(0.018f, Paint.Ink, 7).At(0, 0.16f, 0),
        Rod(new(0.09f, 0.06f, 0), new(0.17f, 0.14f, 0), 0.022f, Paint.Teal, 0.014f),
        Tube(0.01f, Paint.Ink, new(-0.08f, 0.12f, 0), new(-0.07f, 0.22f, 0), new(0.07f, 0.22f, 0), new(0.08f, 0.12f, 0)),
    ];

    /// <summary>A flask over a flame whose neck drips into a bottle on the right.</summary>
    private static Shape Still(Colour content) =>
    [
        Fire(0.05f),
        Each(3, i => Rod(new(MathF.Sin(i * 2.1f) * 0.08f, 0, MathF.Cos(i * 2.1f) * 0.07f), new(MathF.Sin(i * 2.1f) * 0.05f, 0.09f, MathF.Cos(i * 2.1f) * 0.05f), 0.007f, Paint.Brass)),
        Ball(0.09f, content.Lighter(0.1f), 11).Shining(0.2f).At(0, 0.17f, 0), Cylinder(0.028f, 0.09f, Bubble).At(0, 0.24f, 0),
        Tube(0.016f, Bubble, new(0, 0.32f, 0), new(0.03f, 0.36f, 0), new(0.11f, 0.33f, 0), new(0.19f, 0.22f, 0), new(0.2f, 0.16f, 0)),
        Bottle(0.16f, content).At(0.2f, 0, 0),
        Each(2, i => Ball(0.016f, Paint.White, 6).Moving(Motions.Travel(1.4f, new Vector3(0, 0.1f, 0), start: i * 0.5f, shrinks: true)).At((i - 0.5f) * 0.05f, 0.14f, 0.085f)),
    ];

    /// <summary>Goodnight cocoa: a light that makes everybody yawn.</summary>
    private static Shape TheCure() =>
    [
        Cylinder(0.13f, 0.035f, Paint.Gold), Each(4, i => Rod(new(0.11f, 0.03f, 0), new(0.07f, 0.12f, 0), 0.011f, Paint.Gold).Turn((i * 90) + 45)),
        Ball(0.135f, Cure, 16).AsLamp().At(0, 0.24f, 0),
        Cylinder(0.045f, 0.08f, Cure.Lighter(0.3f)).AsLamp(0.8f).At(0, 0.36f, 0),
        Cylinder(0.05f, 0.035f, Paint.Wood).At(0, 0.435f, 0),
        Board(0.03f, Paint.White, Outline.Crescent(0.065f)).Shining(0.9f).At(0, 0.24f, 0.13f),
        Each(6, i => Board(0.01f, Cure.Lighter(0.3f), Outline.Star(5, 0.022f, 0.01f)).Shining().Moving(Motions.Circle(5 + (i % 3), 0.2f + (i % 2 * 0.05f), wobble: 0.06f, start: i / 6f)).At(0, 0.22f + (i % 3 * 0.07f), 0)),
        Shape.Light(1.1f, 0.9f).At(0, 0.25f, 0.2f),
    ];

    /// <summary>A lancet of panes.</summary>
    private static Shape ColouredWindow(int number) =>
    [
        Board(0.024f, Paint.White, (-0.15f, 0), (0.15f, 0), (0.15f, 0.24f), (0.08f, 0.34f), (0, 0.37f), (-0.08f, 0.34f), (-0.15f, 0.24f)),
        Each(6, i => Box(0.075f, 0.1f, 0.01f, Glass[(i + (i / 3) + number) % 5].Lighter(0.12f), 0.002f).AsLamp(0.55f).At(((i % 3) - 1) * 0.085f, 0.022f + (i / 3 * 0.112f), 0.012f)),
        Board(0.01f, Glass[(number + 2) % 5].Lighter(0.12f), (-0.12f, 0.25f), (0.12f, 0.25f), (0.06f, 0.32f), (0, 0.345f), (-0.06f, 0.32f)).AsLamp(0.55f).At(0, 0, 0.014f),
    ];

    /// <summary>
    /// The wings are laid flat beside the body first and leaned afterwards, so they fold up about
    /// the body and not about their own middles. Multiplying the 34 degrees by side lifts both tips
    /// instead of tilting the whole insect.
    /// </summary>
    private static Shape Butterfly(Colour wings) => Group(
        Ball(0.008f, 0.008f, 0.032f, Paint.Ink, 5),
        Both(side => Group(
            Ball(0.04f, 0.005f, 0.032f, wings, 7).At(side * 0.042f, 0, -0.014f),
            Ball(0.028f, 0.005f, 0.024f, wings.Lighter(0.25f), 6).At(side * 0.034f, 0, 0.026f)).Lean(side * 34))).Shining(0.25f);
}
