/*
 * Builds the furniture and ornaments of these rooms out of simple solids, each method returning a
 * new Shape and keeping no state. Most pieces stand on height 0 and are centred on x and z; those
 * that hang or turn have their origin at the hook or the middle. Steps in a chain apply in order,
 * so a turn before At goes about the piece's own origin and a turn after it swings the piece
 * around that origin. Both passes -1 and 1, Each counts from 0, and patterns come from arithmetic
 * on that index, so a piece looks the same each time it is built.
 */
namespace Drossmere.Content.Rooms;

/// <summary>What stands in these rooms and nowhere else.</summary>
public static partial class CloudnestRooms
{
    /// <summary>A cabin on its hook, which is the origin.</summary>
    public static Shape Gondola(float width) => Group(
        Cylinder(0.05f, 0.05f, Paint.Iron).Tip(90).At(0, 0, -0.025f),
        Tube(0.02f, Paint.Ink, new(0, 0, 0.03f), new(0.05f, -0.08f, 0.03f), new(0.05f, -0.18f, 0.03f), new(0, -0.26f, 0)),
        Cushion(0.62f, 0.52f, 0.46f, Paint.Red, 0.1f).At(0, -0.8f, 0),
        Cushion(0.56f, 0.09f, 0.42f, Paint.Cream, 0.04f).At(0, -0.33f, 0),
        Both(face => Both(side => Box(0.2f, 0.2f, 0.02f, Paint.Lamplight.Lighter(0.3f), 0.006f).AsStreetLamp(0.9f).At(side * 0.115f, -0.56f, face * 0.225f))),
        Both(side => Box(0.02f, 0.2f, 0.28f, Paint.Lamplight.Lighter(0.3f), 0.006f).AsStreetLamp(0.9f).At(side * 0.305f, -0.56f, 0)),
        Box(0.63f, 0.045f, 0.47f, Paint.Cream, 0.012f).At(0, -0.66f, 0)).Scale(width / 0.62f);

    /// <summary>A painted ski that stands on its end; bare wood below 0.</summary>
    public static Shape Ski(float length, int paint)
    {
        // The sign is tested first because the remainder of a negative number is negative in C#
        // and would fail as an index. Numbers from 0 up wrap around the wools.
        var colour = paint < 0 ? Pine.Lighter(0.2f) : Wools[paint % Wools.Length];
        // Only heights grow with the length; the widths are fixed. At length 1 the waist lies at
        // 0.5, the widest place at 0.86, the white band from 0.7 to 0.79 and the dark binding from
        // 0.38 to 0.5.
        return
        [
            Board(0.02f, colour, (-0.032f, 0), (0.032f, 0), (0.028f, length * 0.5f), (0.036f, length * 0.86f), (0, length), (-0.036f, length * 0.86f), (-0.028f, length * 0.5f)),
            paint < 0 ? Shape.None : Box(0.06f, length * 0.09f, 0.024f, Paint.White, 0.002f).At(0, length * 0.7f, 0),
            Box(0.06f, length * 0.12f, 0.04f, Paint.Ink.Lighter(0.1f)).At(0, length * 0.38f, 0.01f),
        ];
    }

    /// <summary>
    /// Look 1 has weathered wood and icicles; the others have dark wood and a row of cut boards,
    /// which are dark for look 2 and cream otherwise, and look 3 adds bulbs and light. Roof and
    /// snow follow RoomKit.Width, but the small pieces have fixed steps, the boards reaching 0.627
    /// to either side, and would not spread with a wider room.
    /// </summary>
    private static Shape Eaves(int look)
    {
        var wood = look == 1 ? Paint.Wood.Mix(Paint.Concrete, 0.4f) : DarkWood;
        // Icicles grow in a cycle of four: i * 5 % 4 gives 0, 1, 2, 3, 0 and so on, hence lengths
        // of 0.08, 0.11, 0.14 and 0.17. Tip(180) makes them point down from 1.2.
        return
        [
            Box(RoomKit.Width, 0.03f, 0.78f, wood).At(0, 1.19f, -0.25f),
            Box(RoomKit.Width - 0.01f, 0.085f, 0.84f, Paint.Snow, 0.036f).At(0, 1.21f, -0.245f),
            Both(side => Box(0.05f, 0.05f, 0.52f, wood.Lighter(0.1f)).At(side * ((RoomKit.Width / 2) - 0.03f), 1.23f, 0.38f)),
            look == 1
                ? Each(9, i => Spike(0.02f, 0.08f + (i * 5 % 4 * 0.03f), 0xD6EEF8).Tip(180).At((i - 4) * 0.15f, 1.2f, 0.14f))
                : Each(12, i => Board(0.02f, look == 2 ? DarkWood.Lighter(0.12f) : Paint.Cream, (-0.05f, 0), (0.05f, 0), (0.05f, -0.03f), (0, -0.07f), (-0.05f, -0.03f)).At((i - 5.5f) * 0.114f, 1.215f, 0.15f)),
            look == 3 ? [Each(6, i => Bulb(0.032f).At((i - 2.5f) * 0.228f, 1.11f, 0.15f)), Both(side => Shape.Light(0.8f, 1.1f).At(side * 0.36f, 1.02f, 0.06f))] : Shape.None,
        ];
    }

    /// <summary>
    /// The cloth starts at x = 0 and gets its motion before At lifts it, so it swings about the
    /// pole. It hangs 0.14 down from just under the top, so the pole has to be longer than 0.15.
    /// </summary>
    private static Shape Pennant(float height, Colour colour) =>
    [
        Cylinder(0.013f, height, Paint.Cream.Darker(0.1f)),
        Board(0.012f, colour, (0, 0), (0.24f, -0.07f), (0, -0.14f)).Moving(Motions.Swing(2.2f, y: 16)).At(0, height - 0.01f, 0),
    ];

    /// <summary>
    /// The outline climbs over the rim at 1.4 radii and drops to 1.3 in the middle, which leaves a
    /// hollow for the gold filling at 1.32. The filling is 0.01 thick at any size, so below a
    /// radius of 0.125 it would stand above the rim.
    /// </summary>
    private static Shape Kettle(float radius) =>
    [
        Lathe(Paint.Iron.Darker(0.15f), (0, 0), (radius * 0.6f, 0.01f), (radius * 0.96f, radius * 0.5f), (radius, radius * 0.9f), (radius * 0.9f, radius * 1.3f), (radius * 0.96f, radius * 1.4f), (radius * 0.84f, radius * 1.4f), (0, radius * 1.3f)),
        Cylinder(radius * 0.84f, 0.01f, Paint.Gold).At(0, radius * 1.32f, 0),
        Tube(radius * 0.07f, Paint.Iron, new(-radius * 0.94f, radius * 1.35f, 0), new(-radius * 0.6f, radius * 2.1f, 0), new(0, radius * 2.4f, 0), new(radius * 0.6f, radius * 2.1f, 0), new(radius * 0.94f, radius * 1.35f, 0)),
        Steam(radius * 2, 3, radius * 0.3f).At(0, radius * 1.5f, 0),
    ];

    /// <summary>
    /// The front is a grid of four rows by three tiles in two alternating tones. The middle tile of
    /// the lowest row is left out, because the glowing door takes its place. The top row ends at
    /// 0.73, just under the cover at 0.76. Look 2 has a tiled cover, look 3 gold balls on a cream
    /// one.
    /// </summary>
    private static Shape TiledStove(int look) =>
    [
        Box(0.46f, 0.1f, 0.44f, DarkWood).At(0, 0, 0.02f),
        Box(0.4f, 0.66f, 0.36f, Tiled.Darker(0.25f)).At(0, 0.1f, 0),
        Each(4, row => Each(3, i => row == 0 && i == 1 ? Shape.None : Box(0.12f, 0.145f, 0.02f, Tiled.Tone(((i + row) % 2 * 0.12f) - 0.02f), 0.012f).At((i - 1) * 0.126f, 0.12f + (row * 0.155f), 0.18f))),
        Box(0.12f, 0.13f, 0.03f, Paint.Lamplight.Mix(Paint.Terracotta, 0.4f)).AsLamp(0.8f).At(0, 0.125f, 0.175f),
        Box(0.46f, 0.05f, 0.42f, look == 2 ? Tiled.Lighter(0.2f) : Paint.Cream).At(0, 0.76f, 0),
        look == 3 ? Each(3, i => Ball(0.045f, Paint.Gold, 8).At((i - 1) * 0.17f, 0.84f, 0.1f)) : Shape.None,
        Shape.Light(0.4f, 0.6f).At(0, 0.2f, 0.36f),
    ];

    /// <summary>
    /// Each fork is built along x and then turned, 12 times 30 degrees making the full circle. Rod
    /// and coloured grip both rise 0.6 for each 1 outward, so the grip lies on the rod: at x = 0.22
    /// both are at 0.28. Change the slope of both together.
    /// </summary>
    private static Shape Fondue() =>
    [
        Cylinder(0.09f, 0.05f, Paint.Iron, 0.07f), Lathe(Paint.Red, (0.1f, 0.05f), (0.17f, 0.09f), (0.18f, 0.17f), (0.17f, 0.19f), (0.15f, 0.19f), (0, 0.17f)),
        Cylinder(0.15f, 0.012f, Paint.Gold.Lighter(0.25f)).At(0, 0.178f, 0),
        Each(12, i => Group(
            Rod(new(0.07f, 0.19f, 0), new(0.27f, 0.31f, 0), 0.008f, Paint.Steel.Lighter(0.3f)),
            Rod(new(0.22f, 0.28f, 0), new(0.29f, 0.322f, 0), 0.014f, Wools[i % Wools.Length])).Turn(i * 30)),
        Steam(0.3f, 3, 0.05f).At(0, 0.24f, 0),
    ];

    /// <summary>
    /// Each roof slab is moved sideways before it leans, so it turns about the ridge and overlaps
    /// the other there by a little. The angle of 34 follows the gable, 0.16 high over 0.23, and the
    /// lift to 0.43 sets the ridge just over its point at 0.42. A new gable needs both numbers
    /// changed.
    /// </summary>
    private static Shape Stable() =>
    [
        Box(0.46f, 0.26f, 0.32f, DarkWood, 0.012f),
        Each(4, i => Box(0.105f, 0.24f, 0.014f, DarkWood.Lighter(0.1f + (i % 2 * 0.06f)), 0.004f).At((i - 1.5f) * 0.112f, 0.01f, 0.163f)),
        Box(0.19f, 0.2f, 0.02f, Paint.Ink.Darker(0.3f)).At(0.08f, 0, 0.166f),
        Board(0.3f, DarkWood, (-0.23f, 0), (0.23f, 0), (0, 0.16f)).At(0, 0.26f, 0),
        Both(side => Group(
            Box(0.34f, 0.03f, 0.42f, Paint.Red.Darker(0.1f)),
            Box(0.34f, 0.05f, 0.43f, Paint.Snow, 0.022f).At(0, 0.024f, 0)).At(side * 0.15f, 0, 0).Lean(side * -34).At(0, 0.43f, 0)),
    ];

    /// <summary>Up the steps behind, down the chute before, and again.</summary>
    private static Shape GoatSlide()
    {
        // The path must run along the chute: 0.225 down over 0.3 across is a slope of about 37
        // degrees, the same as the Lean of the boards below.
        var way = new Vector3(0.3f, -0.225f, 0);
        // The posts end at 0.34, where the platform lies, and its upper side at 0.38 carries the
        // goat that waits. The second goat starts at its own At and travels from there.
        return
        [
            Box(0.26f, 0.04f, 0.26f, Pine).At(-0.2f, 0.34f, 0), Corners((x, z) => Box(0.035f, 0.34f, 0.035f, Paint.Teal).At(-0.2f + (x * 0.1f), 0, z * 0.1f)),
            Box(0.56f, 0.025f, 0.22f, Paint.Red.Lighter(0.1f)).Lean(-37).At(0.12f, 0.18f, 0),
            Both(side => Box(0.56f, 0.07f, 0.025f, Paint.Red).Lean(-37).At(0.12f, 0.18f, side * 0.11f)),
            Goat().Scale(0.8f).At(-0.22f, 0.38f, 0),
            Goat().Scale(0.8f).Lean(-30).Moving(Motions.Travel(2.6f, way)).At(-0.06f, 0.34f, 0),
        ];
    }

    /// <summary>
    /// The bend narrows the bag toward the feet only. At x = 0.42 the width shrinks to about 0.88
    /// of itself, while Max keeps the head end, where x is negative, from growing wider. The pillow
    /// lies at that end.
    /// </summary>
    private static Shape SleepingBag(Colour colour) =>
    [
        Cushion(0.84f, 0.11f, 0.21f, colour, 0.05f).Bend(point => point with { Z = point.Z * (1 - (0.28f * MathF.Max(0, point.X))) }),
        Each(4, i => Box(0.014f, 0.114f, 0.2f, colour.Darker(0.15f), 0.03f).At((i * 0.13f) - 0.06f, 0, 0)),
        Cushion(0.2f, 0.05f, 0.17f, Paint.Cream, 0.023f).At(-0.28f, 0.09f, 0),
    ];

    /// <summary>Two beds, one above the other, between boards with hearts.</summary>
    private static Shape Alcove(int look)
    {
        // One width sets posts, boards, mattresses and covers, so the bed stays whole when it
        // changes. For look 2 the posts stand at 0.31 to either side, otherwise at 0.23.
        var (wood, width) = (look == 2 ? DarkWood : DarkWood.Mix(Paint.Cream, 0.16f), look == 2 ? 0.62f : 0.46f);
        // The beds lie at 0.07 and 0.43. Pillows keep a fixed distance from the left post, and
        // covers are shifted right by 0.13 of the width to leave them in sight; in the narrow bed
        // the cover still overlaps the pillow by about 0.04.
        return
        [
            Both(side => Box(0.045f, 0.86f, 0.38f, wood).At(side * width / 2, 0, 0)),
            Box(width + 0.08f, 0.1f, 0.05f, wood.Lighter(0.1f)).At(0, 0.8f, 0.19f),
            Each(2, bed => Group(
                Box(width, 0.09f, 0.36f, wood.Lighter(0.08f)),
                Board(0.012f, Paint.Red.Lighter(0.05f), Outline.Heart(0.06f)).At(0, 0.045f, 0.187f),
                Cushion(0.13f, 0.07f, 0.26f, Paint.White, 0.03f).At((-width / 2) + 0.1f, 0.1f, 0),
                look == 2
                    ? Cushion(width * 0.66f, 0.08f, 0.35f, bed == 0 ? Paint.Red : Tiled, 0.03f).At(width * 0.13f, 0.08f, 0)
                    : Cushion(width * 0.72f, 0.2f, 0.38f, bed == 0 ? Paint.Gold.Lighter(0.2f) : 0xF08A7A, 0.09f).At(width * 0.13f, 0.07f, 0.01f)).At(0, 0.07f + (bed * 0.36f), 0)),
        ];
    }

    /// <summary>
    /// A pyramid in which each layer has one ball less along both sides: 3 gives 9 + 4 + 1 = 14
    /// balls. Dividing by 2f keeps the halves, so a layer of two by two sits at half a step to
    /// either side and stays centred on the one below.
    /// </summary>
    private static Shape Snowballs(int side) => Each(side, row => Each(side - row, x => Each(side - row, z => Ball(0.07f, Paint.Snow.Lighter(0.04f), 8)
        .At((x - ((side - row - 1) / 2f)) * 0.125f, 0.06f + (row * 0.095f), (z - ((side - row - 1) / 2f)) * 0.11f))));

    /// <summary>
    /// The pale core is 0.006 longer than the bark and shows 0.003 at both ends as cut wood. The
    /// log is centred before it leans, so it lies along x with its axis at height 0, and a caller
    /// must raise it by its radius to rest it on the ground.
    /// </summary>
    private static Shape Log(float length, float radius) =>
        Group(
            Cylinder(radius, length, Paint.Wood.Darker(0.15f), sides: 10),
            Cylinder(radius * 0.84f, length + 0.006f, Pine.Lighter(0.25f), sides: 10).At(0, -0.003f, 0)).At(0, -length / 2, 0).Lean(90);

    /// <summary>
    /// The blade reaches 0.12 below the origin, so placed at the height of a surface it sits that
    /// deep in it. Turn for the blade and Lean for the ring bring both into the same plane.
    /// </summary>
    private static Shape Saw() =>
    [
        Board(0.012f, Paint.Steel.Lighter(0.3f), (-0.03f, -0.12f), (0.03f, -0.12f), (0.06f, 0.2f), (-0.06f, 0.2f)).Turn(90),
        Ring(0.055f, 0.032f, Paint.Red).Lean(90).At(0, 0.25f, 0),
    ];

    /// <summary>
    /// The blade runs from 0.38 to 0.78, so its lower end is hidden in the table, whose top is at
    /// 0.39, and its upper end in the head, which begins at 0.74.
    /// </summary>
    private static Shape BandSaw() =>
    [
        Box(0.4f, 0.36f, 0.26f, Paint.Teal, 0.03f),
        Box(0.1f, 0.62f, 0.2f, Paint.Teal, 0.03f).At(-0.17f, 0.34f, 0),
        Cushion(0.42f, 0.26f, 0.22f, Paint.Teal, 0.09f).At(0, 0.74f, 0),
        Cylinder(0.1f, 0.03f, Paint.Cream).Tip(90).At(0.03f, 0.87f, 0.1f), Cylinder(0.03f, 0.045f, Paint.Red).Tip(90).At(0.03f, 0.87f, 0.1f),
        Cylinder(0.11f, 0.03f, Paint.Cream).Tip(90).At(0.03f, 0.17f, 0.12f), Cylinder(0.03f, 0.045f, Paint.Red).Tip(90).At(0.03f, 0.17f, 0.12f),
        Box(0.52f, 0.03f, 0.36f, Paint.Steel.Lighter(0.2f)).At(0.06f, 0.36f, 0.03f), Box(0.016f, 0.4f, 0.05f, Paint.White, 0.003f).At(0.1f, 0.38f, 0.05f),
    ];

    /// <summary>
    /// The turn runs through -2, 0, 2, -1 and 1 degrees and the tone through three steps, so the
    /// pile looks stacked by hand. Planks are 0.05 thick at steps of 0.062, which leaves a thin gap
    /// between them.
    /// </summary>
    private static Shape Planks(int count, float length) => Each(count, i =>
        Box(length, 0.05f, 0.26f, Pine.Tone((i % 3 * 0.08f) - 0.02f), 0.008f).Turn((i * 7 % 5) - 2).At(0, i * 0.062f, 0));

    /// <summary>
    /// Four bars through the axle make eight spokes; each is lowered by half its height first, so
    /// that it leans about its middle. The wheel spins before At lifts it, and so about its axle at
    /// 0.46. The paddles reach 0.425 and just touch the water at 0.035. The three drops start a
    /// third of a cycle apart.
    /// </summary>
    private static Shape WaterWheel() =>
    [
        Both(side => Box(0.05f, 0.46f, 0.06f, DarkWood).At(side * 0.04f, 0, 0.14f)),
        Group(
            Each(2, i => Ring(0.3f + (i * 0.08f), 0.035f, DarkWood.Lighter(0.1f)).Tip(90).At(0, 0, 0.07f)),
            Each(4, i => Box(0.74f, 0.035f, 0.04f, DarkWood).At(0, -0.0175f, 0.09f).Lean(i * 45)),
            Each(10, i => Box(0.13f, 0.03f, 0.2f, Pine).At(0.36f, 0, 0).Lean(i * 36)),
            Cylinder(0.06f, 0.3f, Paint.Iron).Tip(90).At(0, 0, -0.1f)).Moving(Motions.Spin(z: -40)).At(0, 0.46f, 0),
        Box(0.9f, 0.035f, 0.36f, Paint.Water, 0.012f),
        Box(0.34f, 0.05f, 0.2f, DarkWood).Lean(-8).At(-0.2f, 0.94f, 0), Box(0.3f, 0.02f, 0.14f, Paint.Water).Lean(-8).At(-0.18f, 0.985f, 0),
        Each(3, i => Ball(0.03f, Paint.Water.Lighter(0.4f), 7).Moving(Motions.Travel(0.9f, new Vector3(0.1f, -0.7f, 0), start: i / 3f, shrinks: true)).At(0.3f, 0.78f, 0.1f)),
    ];

    /// <summary>A piece with holes, as large as a person's appetite.</summary>
    private static Shape Wedge(float size) =>
    [
        Board(size * 0.6f, Paint.Gold.Lighter(0.2f), (-size * 0.6f, 0), (size * 0.6f, 0), (size * 0.6f, size * 0.75f)),
        Each(5, i => Ball(size * (0.06f + (i % 2 * 0.035f)), size * (0.06f + (i % 2 * 0.035f)), 0.01f, Paint.Gold.Darker(0.12f), 8).At(size * (-0.1f + (i * 0.15f)), size * (0.13f + (i * 7 % 4 * 0.09f)), size * 0.3f)),
    ];

    /// <summary>
    /// Floor, cheese and rope sway as one group, while the frame and the brass wheel stand still.
    /// The floor is 0.33 wide and the posts leave 0.34 between them, so a wider one would cut into
    /// them.
    /// </summary>
    private static Shape CheeseLift() =>
    [
        Both(side => Box(0.04f, 0.98f, 0.05f, Paint.Red).At(side * 0.19f, 0, 0)), Box(0.44f, 0.05f, 0.08f, Paint.Red.Darker(0.1f)).At(0, 0.96f, 0),
        Cylinder(0.075f, 0.04f, Paint.Brass).Tip(90).At(0, 0.92f, 0.04f),
        Group(
            Box(0.33f, 0.03f, 0.26f, DarkWood), Cheese(0.12f, Paint.Gold).At(0, 0.03f, 0), Rod(new(0, 0.14f, 0), new(0, 0.5f, 0), 0.008f, Paint.Ink))
            .Moving(Motions.Sway(7, y: 0.2f)).At(0, 0.28f, 0),
    ];

    /// <summary>
    /// Its axle is the origin, and the caller's At decides where it turns. Three bars at 60 degrees
    /// give six spokes, each lowered by half its height to pass through the axle.
    /// </summary>
    private static Shape BullWheel(float radius) => Group(
        Ring(radius, radius * 0.16f, Paint.Iron).Tip(90), Ring(radius * 0.88f, radius * 0.12f, Paint.Red).Tip(90).At(0, 0, 0.02f),
        Each(3, i => Box(radius * 1.7f, radius * 0.14f, 0.04f, Paint.Red).At(0, -radius * 0.07f, 0).Lean(i * 60)),
        Cylinder(radius * 0.2f, 0.09f, Paint.Brass).Tip(90).At(0, 0, -0.02f)).Moving(Motions.Spin(z: -36));

    /// <summary>
    /// Lean(90) lays a cylinder from its At toward negative x: the body runs from 0.17 to -0.17 and
    /// the shaft goes on to -0.25. The ribs are 0.008 wider than the body, so they stand out.
    /// </summary>
    private static Shape Motor(Colour colour) =>
    [
        Box(0.42f, 0.07f, 0.3f, Paint.Iron), Cylinder(0.14f, 0.34f, colour).Lean(90).At(0.17f, 0.21f, 0),
        Each(5, i => Cylinder(0.148f, 0.018f, colour.Darker(0.2f)).Lean(90).At(-0.1f + (i * 0.055f), 0.21f, 0)),
        Box(0.14f, 0.1f, 0.14f, colour.Lighter(0.1f)).At(0, 0.33f, 0), Ball(0.03f, Paint.Lamplight, 8).AsLamp().At(0, 0.45f, 0.03f),
        Cylinder(0.05f, 0.08f, Paint.Steel).Lean(90).At(-0.17f, 0.21f, 0),
    ];

    /// <summary>
    /// The red tube is the ski, bent up at one end and held between the block, which ends at 0.26,
    /// and the iron plate at 0.32. It is longer than the frame, so both ends stick out past the
    /// posts. Moving block or plate means moving the tube as well.
    /// </summary>
    private static Shape SkiPress() =>
    [
        Both(side => Box(0.08f, 0.7f, 0.1f, DarkWood).At(side * 0.34f, 0, 0)), Box(0.84f, 0.09f, 0.14f, DarkWood).At(0, 0.64f, 0),
        Box(0.72f, 0.12f, 0.22f, Pine).At(0, 0.14f, 0), Box(0.8f, 0.14f, 0.26f, DarkWood),
        Tube(0.028f, Paint.Red, new(-0.46f, 0.46f, 0.06f), new(-0.34f, 0.32f, 0.06f), new(-0.16f, 0.28f, 0.06f), new(0.2f, 0.28f, 0.06f), new(0.46f, 0.29f, 0.06f)),
        Cylinder(0.035f, 0.4f, Paint.Steel).At(0, 0.36f, 0), Box(0.34f, 0.06f, 0.2f, Paint.Iron).At(0, 0.32f, 0),
        Ring(0.12f, 0.035f, Paint.Red).At(0, 0.78f, 0), Box(0.24f, 0.025f, 0.03f, Paint.Red).At(0, 0.785f, 0),
    ];

    /// <summary>
    /// The top ends at 0.33, the height at which cups and pot stand, so a taller leg means raising
    /// all of them. The hem begins at 0.24 and reaches a little into the top, which leaves no gap.
    /// </summary>
    private static Shape TeaTable(Colour cloth) =>
    [
        Cylinder(0.03f, 0.3f, DarkWood),
        Cylinder(0.19f, 0.03f, cloth, bevel: 0.008f).At(0, 0.3f, 0),
        Cylinder(0.2f, 0.07f, cloth.Darker(0.06f), 0.19f).At(0, 0.24f, 0),
        Cup(0.075f, Paint.Teal).At(-0.07f, 0.33f, 0.04f),
        Cup(0.075f, Paint.Gold).At(0.08f, 0.33f, 0),
        Lathe(Paint.Cream, (0.04f, 0), (0.055f, 0.03f), (0.045f, 0.07f), (0, 0.09f)).At(0, 0.33f, -0.07f),
        Both(side => Stool(0.17f, DarkWood.Lighter(0.15f)).At(side * 0.22f, 0, 0.13f)),
    ];

    /// <summary>
    /// The roof has ten sides and the flaps are turned by a further 18 degrees to hang at the
    /// middle of a side, where it is nearer to the pole than at the corners; hence 0.94 of the
    /// radius. Flaps are 0.2 wide at any size, which suits a radius of about 0.32; a larger roof
    /// shows gaps between them.
    /// </summary>
    private static Shape Parasol(float radius) =>
    [
        Cylinder(0.016f, 0.92f, Paint.Cream), Cylinder(0.09f, 0.04f, Paint.Concrete),
        Cylinder(radius, 0.17f, Paint.Gold.Lighter(0.18f), 0.02f, 10, 0.012f).At(0, 0.8f, 0),
        Each(10, i => Box(0.2f, 0.05f, 0.012f, i % 2 == 0 ? Paint.White : Paint.Gold.Lighter(0.18f), 0.004f).At(0, 0.76f, radius * 0.94f).Turn((i * 36) + 18)),
        Ball(0.03f, Paint.Red, 8).At(0, 0.98f, 0),
    ];

    /// <summary>
    /// The head is tipped before it is raised to 0.36, the top of the post, so it pitches there and
    /// not about the ground. The coin plate lies on its right side at x = 0.08.
    /// </summary>
    private static Shape CoinTelescope() =>
    [
        Cylinder(0.09f, 0.04f, Paint.Iron), Cylinder(0.035f, 0.36f, Blue), Cushion(0.16f, 0.14f, 0.26f, Blue, 0.05f).Tip(-10).At(0, 0.36f, 0),
        Both(side => Cylinder(0.035f, 0.06f, Paint.Steel.Lighter(0.3f)).Tip(80).At(side * 0.04f, 0.45f, 0.12f)),
        Cylinder(0.03f, 0.012f, Paint.Gold).Lean(-90).At(0.08f, 0.42f, 0),
    ];

    /// <summary>Hangs from its origin.</summary>
    private static Shape Bell(float size) =>
    [
        Ring(size * 0.1f, size * 0.06f, Paint.Iron).Tip(90).At(0, -size * 0.08f, 0),
        Lathe(Paint.Brass.Lighter(0.06f), (size * 0.42f, -size * 0.98f), (size * 0.46f, -size * 0.94f), (size * 0.34f, -size * 0.72f), (size * 0.26f, -size * 0.4f), (size * 0.2f, -size * 0.22f), (0, -size * 0.14f)),
        Cylinder(size * 0.352f, size * 0.05f, Paint.Gold.Lighter(0.2f), bevel: 0.002f).At(0, -size * 0.76f, 0),
        Ball(size * 0.09f, Paint.Iron, 8).At(0, -size, 0),
    ];

    /// <summary>
    /// Bells hang from their origin, so they are placed at 0.52 and 0.94, the undersides of the two
    /// beams, and their starts are staggered to keep them from swinging together. The drum is laid
    /// along x before it gets its spin about x. Steps of 83 degrees scatter its pins all around.
    /// </summary>
    private static Shape Carillon() =>
    [
        Both(side => Box(0.07f, 0.98f, 0.09f, DarkWood).At(side * 0.6f, 0, -0.4f)),
        Each(2, row => Box(1.27f, 0.06f, 0.09f, DarkWood.Lighter(0.1f)).At(0, 0.52f + (row * 0.42f), -0.4f)),
        Each(3, i => Bell(0.33f - (i * 0.03f)).Moving(Motions.Swing(1.8f, z: 14, start: i * 0.3f)).At(-0.38f + (i * 0.38f), 0.94f, -0.38f)),
        Each(5, i => Bell(0.23f - (i * 0.018f)).Moving(Motions.Swing(1.2f, z: 16, start: i * 0.2f)).At(-0.46f + (i * 0.23f), 0.52f, -0.36f)),
        Group(
            Cylinder(0.1f, 0.9f, Paint.Brass),
            Each(14, i => Ball(0.012f, Paint.Red, 5).At(0.1f, 0.06f + (i * 0.058f), 0).Turn(i * 83))).Lean(90).Moving(Motions.Spin(x: 50)).At(0.45f, 0.14f, -0.32f),
        Both(side => Box(0.05f, 0.2f, 0.2f, Paint.Teal).At(side * 0.48f, 0, -0.32f)),
    ];

    /// <summary>
    /// The body ends at z = 0.22, and opening, glow and patch lie slightly before it, the glow in
    /// front of the opening, so that no face shares a plane with another. The poles cross at about
    /// 0.62, the peak of the cloth.
    /// </summary>
    private static Shape Tent() =>
    [
        Board(0.44f, Paint.Cream.Darker(0.05f), (-0.4f, 0), (0.4f, 0), (0, 0.62f)),
        Board(0.02f, Paint.Terracotta.Darker(0.3f), (-0.12f, 0), (0.12f, 0), (0, 0.4f)).At(0, 0, 0.222f),
        Board(0.024f, Paint.Lamplight, (-0.07f, 0), (0.07f, 0), (0, 0.24f)).AsLamp(0.7f).At(0, 0, 0.224f),
        Both(side => Rod(new(side * 0.42f, -0.02f, 0.22f), new(side * -0.05f, 0.7f, 0.22f), 0.014f, Paint.Wood)),
        Box(0.16f, 0.16f, 0.012f, Paint.Red).Lean(45).At(0.2f, 0.1f, 0.222f),
    ];

    /// <summary>
    /// A stave is moved out to the rim, turned about the tub's axis, and only then taken to the
    /// tub's place at z = -0.22; with the last two steps swapped the staves would circle the wrong
    /// centre. Sixteen times 22.5 degrees closes the ring. The duck likewise gets its circle before
    /// its At. Star heights follow i * 7 % 5, so they rise and fall out of order.
    /// </summary>
    private static Shape HotTub() =>
    [
        Board(0.02f, 0x2F3568, (-0.56f, 0.3f), (0.56f, 0.3f), (0.56f, 0.9f), (-0.56f, 0.9f)).At(0, 0, -0.53f),
        Each(9, i => Board(0.014f, Paint.Gold.Lighter(0.3f), Outline.Star(5, 0.03f + (i % 3 * 0.012f), 0.014f)).AsLamp().At(-0.48f + (i * 0.12f), 0.5f + (i * 7 % 5 * 0.075f), -0.512f)),
        Cylinder(0.4f, 0.3f, Pine.Darker(0.08f), 0.42f).At(0, 0, -0.22f),
        Each(16, i => Box(0.02f, 0.29f, 0.02f, Pine.Darker(0.3f), 0.003f).At(0, 0, 0.408f).Turn(i * 22.5f).At(0, 0, -0.22f)),
        Each(2, i => Cylinder(0.418f, 0.03f, Paint.Brass, bevel: 0.004f).At(0, 0.06f + (i * 0.15f), -0.22f)),
        Cylinder(0.38f, 0.02f, Paint.Water.Lighter(0.12f)).At(0, 0.29f, -0.22f),
        Each(2, i => Ring(0.12f + (i * 0.12f), 0.008f, Paint.White).At(0.04f, 0.306f, -0.2f)),
        Steam(0.5f, 5, 0.07f).At(-0.1f, 0.36f, -0.24f),
        Group(
            Ball(0.05f, 0.04f, 0.06f, Paint.Gold, 8),
            Ball(0.034f, Paint.Gold, 8).At(0.03f, 0.055f, 0),
            Box(0.03f, 0.012f, 0.02f, Paint.Red).At(0.068f, 0.045f, 0)).Moving(Motions.Circle(9, 0.2f)).At(0, 0.335f, -0.22f),
    ];

    private static Shape Yarn(float radius, int colour)
    {
        // Colours wrap around as in Ski, but there is no bare case, so the number must not be
        // negative.
        var wool = Wools[colour % Wools.Length];
        // Each ring is lowered by half its thickness to centre it on the ball, and only then
        // tipped and turned. The different angles make the strands cross.
        return [Ball(radius, wool, 10), Each(3, i => Ring(radius * 0.94f, radius * 0.16f, wool.Lighter(0.14f)).At(0, -radius * 0.08f, 0).Tip(30 + (i * 50)).Turn(i * 70))];
    }

    /// <summary>
    /// The origin is the lower edge, and all sizes are multiples of the radius, so the hat fits a
    /// head of any size. The bobble's centre is at 1.3 radii and its own radius is 0.34, which
    /// sinks it into the crown that ends at 1.16.
    /// </summary>
    private static Shape BobbleHat(float radius, Colour wool) =>
    [
        Lathe(wool, (radius, 0), (radius * 0.98f, radius * 0.4f), (radius * 0.74f, radius * 0.86f), (radius * 0.3f, radius * 1.12f), (0, radius * 1.16f)),
        Cylinder(radius * 1.08f, radius * 0.34f, wool.Mix(Paint.White, 0.6f), bevel: radius * 0.12f),
        Ball(radius * 0.34f, Paint.White, 8).At(0, radius * 1.3f, 0),
    ];

    /// <summary>
    /// Fifteen threads span 0.266 to either side, and the woven bands, 0.56 wide, just cover them.
    /// The six bands end at about 0.51, below the bar at 0.54, so the threads stay bare above. The
    /// colours repeat after four, so Wools needs at least four entries.
    /// </summary>
    private static Shape Loom() =>
    [
        Both(side => Box(0.05f, 0.86f, 0.1f, DarkWood).At(side * 0.32f, 0, 0)),
        Each(2, i => Cylinder(0.04f, 0.7f, Pine).Lean(90).At(0.35f, 0.14f + (i * 0.66f), 0.02f)),
        Each(15, i => Box(0.01f, 0.64f, 0.008f, Paint.Cream, 0.002f).At((i - 7) * 0.038f, 0.15f, 0.04f)),
        Each(6, i => Box(0.56f, 0.058f, 0.03f, Wools[i % 4]).At(0, 0.16f + (i * 0.058f), 0.045f)),
        Box(0.66f, 0.035f, 0.05f, DarkWood.Lighter(0.15f)).At(0, 0.54f, 0.06f),
    ];

    /// <summary>Its middle is the origin; a tail with bows hangs below.</summary>
    private static Shape Kite(float size, int colour, bool isBare = false)
    {
        // The number wraps around the wools and must not be negative. The right half is a lighter
        // tone of the same wool; a bare kite uses neither.
        var left = Wools[colour % Wools.Length];
        var right = left.Lighter(0.35f);
        // A bare kite has a tube around its edge that returns to its first point, and no tail.
        // Otherwise three bows hang at 0.76, 0.92 and 1.08 sizes below the middle, shifted a
        // little by the sine so the tail looks loose. Bows do not shrink with the kite: below a
        // size of about 0.35 they would overlap.
        return
        [
            isBare
                ? Tube(0.012f, Pine.Darker(0.1f), new(0, size * 0.5f, 0), new(size * 0.4f, size * 0.1f, 0), new(0, -size * 0.65f, 0), new(-size * 0.4f, size * 0.1f, 0), new(0, size * 0.5f, 0))
                :
                [
                    Board(0.012f, left, (0, size * 0.5f), (-size * 0.4f, size * 0.1f), (0, -size * 0.65f)),
                    Board(0.012f, right, (0, size * 0.5f), (size * 0.4f, size * 0.1f), (0, -size * 0.65f)),
                ],
            Box(0.016f, size * 1.14f, 0.016f, Pine).At(0, -size * 0.65f, 0.01f), Box(size * 0.8f, 0.016f, 0.016f, Pine).At(0, size * 0.1f, 0.01f),
            isBare ? Shape.None : Each(3, i => Both(side => Board(0.01f, i % 2 == 0 ? Paint.Red : Paint.Gold, (0, 0), (side * 0.045f, 0.028f), (side * 0.045f, -0.028f)).At(MathF.Sin(i * 2f) * 0.02f, -size * (0.76f + (i * 0.16f)), 0))),
        ];
    }

    /// <summary>
    /// The roof is made as in Stable: the slabs lean about the ridge, here by 37 degrees to follow
    /// a gable 0.14 high over 0.18, and are then lifted to 0.385, just over its point.
    /// </summary>
    private static Shape Kennel() =>
    [
        Box(0.36f, 0.24f, 0.3f, Paint.Red, 0.014f), Plate(0.17f, 0.02f, 0.2f, 0.08f, Paint.Ink.Darker(0.3f)).Tip(90).At(0, 0.1f, 0.145f),
        Board(0.29f, Paint.Red, (-0.18f, 0), (0.18f, 0), (0, 0.14f)).At(0, 0.24f, 0),
        Both(side => Group(
            Box(0.28f, 0.025f, 0.38f, DarkWood),
            Box(0.28f, 0.05f, 0.39f, Paint.Snow, 0.022f).At(0, 0.02f, 0)).At(side * 0.12f, 0, 0).Lean(side * -37).At(0, 0.385f, 0)),
    ];

    /// <summary>
    /// The bar runs along z, so the hurdle is jumped along x. Five pieces make a bar 0.29 long
    /// whose ends disappear in the posts, and the odd count makes both ends red.
    /// </summary>
    private static Shape Hurdle() =>
    [
        Both(side => Box(0.035f, 0.24f, 0.035f, Paint.White).At(0, 0, side * 0.15f)),
        Each(5, i => Box(0.03f, 0.035f, 0.058f, i % 2 == 0 ? Paint.Red : Paint.White, 0.003f).At(0, 0.17f, (i - 2) * 0.058f)),
    ];

    /// <summary>
    /// The tube is built upright around the pivot, then leaned, tipped and only last lifted to 0.4,
    /// so it aims from the top of the tripod at any length. Its three sections overlap, reaching
    /// from 0.4 of the length below the pivot to 0.52 above it.
    /// </summary>
    private static Shape Telescope(float length, Colour metal) =>
    [
        Tripod(0.36f, 0.19f, 0.018f, DarkWood),
        Ball(0.045f, Paint.Iron, 9).At(0, 0.37f, 0),
        Group(
            Cylinder(length * 0.055f, length * 0.4f, metal.Darker(0.15f)).At(0, -length * 0.4f, 0),
            Cylinder(length * 0.08f, length * 0.5f, metal).At(0, -length * 0.05f, 0),
            Cylinder(length * 0.1f, length * 0.1f, metal.Lighter(0.12f)).At(0, length * 0.42f, 0), Cylinder(length * 0.08f, 0.01f, Paint.Water.Lighter(0.3f)).At(0, length * 0.514f, 0))
            .Lean(-38).Tip(12).At(0, 0.4f, 0),
    ];

    /// <summary>A white drum, and on it a copper roof that follows the stars.</summary>
    private static Shape Dome() =>
    [
        Cylinder(0.5f, 0.42f, Paint.Cream, sides: 20), Each(2, i => Cylinder(0.52f, 0.05f, i == 0 ? Paint.Concrete : Paint.Gold, sides: 20).At(0, i * 0.4f, 0)),
        Each(3, i => Box(0.13f, 0.17f, 0.03f, Paint.Lamplight).AsStreetLamp().At(0, 0.16f, 0.49f).Turn((i - 1) * 40)),
        Group(
            Ball(0.49f, 0.52f, 0.49f, Paint.Teal.Lighter(0.12f), 20).Bend(point => point with { Y = MathF.Max(0, point.Y) }),
            Each(6, i => Tube(0.016f, Paint.Gold, [.. Enumerable.Range(0, 7).Select(k => k * MathF.PI / 12).Select(a => new Vector3(0.495f * MathF.Cos(a), 0.525f * MathF.Sin(a), 0))]).Turn((i * 60) + 30)),
            Each(5, i => Box(0.16f, 0.15f, 0.02f, Paint.Indigo.Darker(0.2f), 0.004f).Tip(-14 - (i * 16)).At(0, 0.515f * MathF.Sin((14 + (i * 16)) * MathF.PI / 180) - 0.06f, 0.485f * MathF.Cos((14 + (i * 16)) * MathF.PI / 180))),
            Group(Cylinder(0.07f, 0.52f, Paint.Brass, 0.085f), Cylinder(0.1f, 0.06f, Paint.Gold).At(0, 0.5f, 0)).Tip(48).At(0, 0.22f, 0.12f),
            Ball(0.05f, Paint.Gold, 9).At(0, 0.54f, 0)).Moving(Motions.Swing(26, y: 55)).At(0, 0.45f, 0),
        Shape.Light(0.8f, 1.2f, outdoors: true).At(0, 0.4f, 0.7f),
    ];
}
