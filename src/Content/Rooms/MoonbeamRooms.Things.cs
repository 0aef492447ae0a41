/*
 * Builds the cinema's props, from a popcorn heap to a rising organ, as nested shapes that the room
 * recipes place with At. No method keeps state: a call makes its shape from its arguments and the
 * class's colours. Small builders feed larger ones, as PopcornHeap and Popping do for the cart and
 * the volcano, or Pipes and Console for the organ. Boxes and cylinders stand on their origin and
 * balls are centred on it, so heights stack by addition. Chained calls apply in order: Turn before
 * At spins a thing in place, while after At it carries it round the centre.
 */
namespace Drossmere.Content.Rooms;

/// <summary>What stands in these rooms and nowhere else.</summary>
public static partial class MoonbeamRooms
{
    /// <summary>
    /// Four flavours, hence the % 4 in IceCone. The arrow builds a fresh array at each read, so
    /// this does not depend on when static fields are set, and writing to the result changes
    /// nothing here.
    /// </summary>
    private static Colour[] Scoops => [Paint.Pink, Paint.Cream, 0x9AD6B8, 0x9A6A4C];

    /// <summary>A folding cinema seat.</summary>
    private static Shape Seat(Colour plush) =>
    [
        Both(side => Box(0.03f, 0.2f, 0.2f, Paint.Ink.Lighter(0.12f)).At(side * 0.12f, 0, 0)),
        Both(side => Box(0.038f, 0.02f, 0.16f, Paint.Wood.Lighter(0.1f)).At(side * 0.12f, 0.2f, 0.01f)),
        Cushion(0.2f, 0.06f, 0.2f, plush.Lighter(0.08f), 0.026f).At(0, 0.1f, 0.02f),
        Cushion(0.21f, 0.26f, 0.06f, plush, 0.028f).Tip(-8).At(0, 0.13f, -0.09f),
    ];

    /// <summary>Striped, and never quite full enough.</summary>
    public static Shape PopcornBucket(float size) =>
    [
        Each(10, i => Box(size * 0.2f, size * 0.8f, size * 0.05f, i % 2 == 0 ? Paint.Red : Paint.White, 0.003f).Tip(9).At(0, 0, size * 0.27f).Turn(i * 36)),
        PopcornHeap(size * 0.33f, size > 0.15f ? 12 : 8).At(0, size * 0.78f, 0),
    ];

    /// <summary>
    /// Lays balls along a spiral, 2.4 radians apart (about the golden angle), so that they do not
    /// line up in spokes. Nothing is random, so equal arguments give equal heaps.
    /// </summary>
    private static Shape PopcornHeap(float radius, int count) => Each(count, i =>
    {
        // The square root spreads balls evenly by area: of 9, ball 1 is a third of the way out and
        // ball 8 at 0.94. Without the cast, whole-number division gives 0 and piles them all on
        // the centre.
        var away = radius * MathF.Sqrt(i / (float)count);
        return Ball(0.028f, 0.023f, 0.028f, Popped.Tone(i % 3 * -0.05f), 5).At(MathF.Cos(i * 2.4f) * away, (radius - away) * 0.5f, MathF.Sin(i * 2.4f) * away);
    });

    /// <summary>
    /// Kernels differ in timing, height and start so that they do not jump together. The height
    /// factor grows by 0.15 each, from 0.7 to 1.3 for a fifth kernel, so some pass the given
    /// height. The row is centred for any count: three land at -0.05, 0 and 0.05.
    /// </summary>
    private static Shape Popping(int count, float height) => Each(count, i =>
        Ball(0.02f, 0.016f, 0.02f, Popped, 5).Moving(Motions.Hop(1.1f + (i * 0.23f), height * (0.7f + (i * 0.15f)), i * 0.31f)).At((i - (count / 2f) + 0.5f) * 0.05f, 0, i % 2 * 0.04f));

    /// <summary>
    /// Heights add up: body 0.13 + 0.2 = 0.33, counter to 0.36, posts to 0.64, where the awning
    /// lies. Change one and those above must follow. The heap is squashed in depth to stay between
    /// the posts, and awning strips overlap by 0.002 to leave no gaps.
    /// </summary>
    private static Shape PopcornCart() =>
    [
        Box(0.52f, 0.2f, 0.28f, Paint.Red, 0.02f).At(0, 0.13f, 0), Box(0.56f, 0.03f, 0.32f, Paint.Cream).At(0, 0.33f, 0),
        Both(side => SpokedWheel(0.12f, Paint.Gold).At(side * 0.16f, 0.12f, 0.16f)),
        Corners((x, z) => Cylinder(0.012f, 0.28f, Paint.Brass).At(x * 0.23f, 0.36f, z * 0.11f)),
        PopcornHeap(0.15f, 30).Scale(1.3f, 1.2f, 0.7f).At(0, 0.37f, 0), Popping(3, 0.13f).At(0, 0.42f, 0),
        Each(7, i => Box(0.085f, 0.02f, 0.36f, i % 2 == 0 ? Paint.Red : Paint.Cream, 0.005f).At((i - 3) * 0.083f, 0.64f, 0)),
        Tube(0.014f, Paint.Brass, new(0.27f, 0.3f, -0.1f), new(0.42f, 0.34f, -0.1f), new(0.42f, 0.34f, 0.1f), new(0.27f, 0.3f, 0.1f)),
        Bulb(0.024f).At(0, 0.61f, 0), Shape.Light(0.6f, 0.8f, outdoors: true).At(0, 0.55f, 0.2f),
    ];

    /// <summary>A papier-mâché mountain from an old film. It erupts on the hour, half past, and always.</summary>
    private static Shape Volcano() =>
    [
        Lathe(Plush.Mix(Paint.Soil, 0.45f).Lighter(0.12f), (0.34f, 0), (0.27f, 0.12f), (0.17f, 0.3f), (0.11f, 0.44f), (0.09f, 0.46f), (0.06f, 0.4f), (0, 0.38f)).Bend(point =>
            point * new Vector3(1 + (0.1f * MathF.Sin((MathF.Atan2(point.Z, point.X) * 5) + (point.Y * 6))), 1, 0.8f + (0.08f * MathF.Sin(MathF.Atan2(point.Z, point.X) * 7)))),
        Each(5, i =>
            Tube(0.022f, Popped.Mix(Paint.Gold, 0.4f), new(0.085f, 0.46f, 0), new(0.13f, 0.38f, 0), new(0.2f, 0.24f, 0.01f), new(0.24f, 0.14f + (i % 2 * 0.05f), 0.02f)).Turn((i * 72) - 20).Scale(1, 1, 0.84f)),
        PopcornHeap(0.1f, 9).At(0, 0.44f, 0), Popping(5, 0.3f).At(0, 0.46f, 0),
        Each(12, i => Ball(0.024f, 0.02f, 0.024f, Popped, 5).At(MathF.Cos(i * 2.4f) * (0.3f + (i % 3 * 0.05f)), 0.016f, MathF.Sin(i * 2.4f) * 0.26f)),
        Shape.Light(0.5f, 0.7f, outdoors: true).At(0, 0.6f, 0.2f),
    ];

    /// <summary>
    /// Tipped on edge and raised by its own radius, 0.055, so the roll rests on its rim. The core
    /// is 0.004 longer than the paper, so its end shows.
    /// </summary>
    private static Shape TicketRoll() =>
    [
        Group(Cylinder(0.055f, 0.05f, Paint.Gold.Lighter(0.3f)), Cylinder(0.02f, 0.054f, Paint.Wood)).Tip(90).At(0, 0.055f, 0),
        Box(0.05f, 0.006f, 0.14f, Paint.Gold.Lighter(0.3f), 0.001f).At(0, 0.002f, 0.1f),
    ];

    /// <summary>
    /// Serves looks 2 and 3, since CineBoxOffice sets out a table for look 1. Look 3 swaps the
    /// still bulbs for moving ones and adds a star.
    /// </summary>
    private static Shape Booth(int look)
    {
        var colour = look == 2 ? Night : Plush;
        // On look 3 the bulbs travel 0.094, exactly their spacing, so the end of one run matches
        // the start of the next. Starting half a step left, at -0.047, keeps the row centred over
        // its travel. The roof begins at 0.49 so that the posts, which end at 0.5, sink into it.
        return
        [
            Box(0.62f, 0.22f, 0.34f, colour, 0.02f), Each(5, i => Box(0.09f, 0.14f, 0.012f, colour.Lighter(0.14f), 0.004f).At((i - 2) * 0.115f, 0.04f, 0.172f)),
            Box(0.68f, 0.03f, 0.4f, Paint.Brass).At(0, 0.22f, 0),
            Corners((x, z) => Box(0.024f, 0.25f, 0.024f, Paint.Brass).At(x * 0.29f, 0.25f, z * 0.15f)),
            Box(0.56f, 0.24f, 0.006f, Paint.Sky, 0.001f).AsWindow(0.9f).At(0, 0.25f, -0.14f),
            TicketRoll().At(-0.14f, 0.25f, 0), Coins(0.035f, 8).At(0.14f, 0.255f, 0.05f),
            Box(0.72f, 0.09f, 0.42f, colour, 0.02f).At(0, 0.49f, 0),
            look == 3
                ?
                [
                    Group(Each(7, i => Bulb(0.017f).At((i - 3) * 0.094f, 0, 0))).Moving(Motions.Travel(0.5f, new Vector3(0.094f, 0, 0))).At(-0.047f, 0.535f, 0.22f),
                    Board(0.03f, Paint.Gold, Outline.Star(5, 0.11f, 0.05f)).AsStreetLamp(0.9f).At(0, 0.64f, 0.1f),
                ]
                : Each(5, i => Bulb(0.015f).At((i - 2) * 0.13f, 0.535f, 0.215f)),
            Shape.Light(0.7f, 0.9f, outdoors: true).At(0, 0.5f, 0.3f),
        ];
    }

    /// <summary>Holds a velvet rope, and people who do not mind.</summary>
    private static Shape RopePost() =>
    [
        Cylinder(0.05f, 0.02f, Paint.Brass),
        Cylinder(0.012f, 0.24f, Paint.Brass),
        Ball(0.022f, Paint.Brass.Lighter(0.15f), 7).At(0, 0.25f, 0),
        Tube(0.014f, Plush, new(0, 0.22f, 0), new(0, 0.14f, -0.08f), new(0, 0.14f, -0.16f), new(0, 0.22f, -0.24f)),
        Cylinder(0.012f, 0.24f, Paint.Brass).At(0, 0, -0.24f),
    ];

    /// <summary>Turns on the spot; a second look gives it a second saddle.</summary>
    private static Shape Bicycle(int riders)
    {
        // Half the distance between the wheels. CineDynamo repeats 0.2 and 0.34 to put its wooden
        // blocks under them, so change both together.
        var reach = riders == 1 ? 0.2f : 0.34f;
        // Front is +x. Wheels are tipped upright before Moving, so the spin about z is about the
        // axle; four full-width bars read as eight spokes. Saddles are centred: one at 0, two at
        // -0.15 and 0.15. The rear rod therefore ends at 0 or 0.15, at the foremost pedals.
        return
        [
            Both(side => Group(
                Ring(0.125f, 0.022f, Paint.Rubber).At(0, -0.011f, 0),
                Each(4, i => Box(0.24f, 0.006f, 0.006f, Paint.Steel.Lighter(0.3f)).At(0, -0.003f, 0).Turn(i * 45))).Tip(90).Moving(Motions.Spin(z: -160)).At(side * reach, 0.14f, 0)),
            Each(riders, i => Group(
                Rod(new(0, 0.13f, 0), new(-0.08f, 0.36f, 0), 0.012f, Paint.Red), Cushion(0.11f, 0.03f, 0.07f, Paint.Ink, 0.013f).At(-0.085f, 0.36f, 0),
                Pedals().Moving(Motions.Spin(z: -90)).At(0, 0.13f, 0)).At((i - ((riders - 1) / 2f)) * 0.3f, 0, 0)),
            Rod(new(-reach, 0.14f, 0), new(riders == 1 ? 0 : 0.15f, 0.13f, 0), 0.01f, Paint.Red),
            Rod(new(reach, 0.14f, 0), new(reach - 0.06f, 0.38f, 0), 0.013f, Paint.Red),
            Rod(new(reach - 0.05f, 0.33f, 0), new(-reach + 0.1f, 0.31f, 0), 0.012f, Paint.Red),
            Rod(new(-reach, 0.14f, 0), new(-reach + 0.1f, 0.31f, 0), 0.01f, Paint.Red),
            Tube(0.01f, Paint.Steel.Lighter(0.2f), new(reach - 0.1f, 0.42f, -0.09f), new(reach - 0.05f, 0.4f, -0.05f), new(reach - 0.05f, 0.4f, 0.05f), new(reach - 0.1f, 0.42f, 0.09f)),
        ];
    }

    /// <summary>
    /// Built round the crank axle as origin, so that Bicycle can spin it about z without a wobble.
    /// The sign of leg flips both height and side, which sets the pedals opposite each other.
    /// </summary>
    private static Shape Pedals() =>
    [
        Cylinder(0.04f, 0.014f, Paint.Brass).Tip(90),
        Both(leg => Group(
            Rod(new(0, 0, leg * 0.03f), new(0, leg * 0.06f, leg * 0.03f), 0.007f, Paint.Steel),
            Box(0.05f, 0.014f, 0.04f, Paint.Ink).At(0, leg * 0.065f, leg * 0.05f))),
    ];

    /// <summary>
    /// The wheel is made flat with its hub running from -0.1 to 0.1, so once tipped it turns about
    /// its middle, at 0.38. Six full-width bars, 30 degrees apart, read as twelve spokes. The bands
    /// are 0.006 wider in radius than the drum so that they stand out.
    /// </summary>
    private static Shape CopperWheel() =>
    [
        Box(0.9f, 0.09f, 0.4f, Paint.Iron),
        Both(side => Board(0.05f, Paint.Teal, (-0.13f, 0), (0.13f, 0), (0.05f, 0.34f), (-0.05f, 0.34f)).At(-0.14f, 0.08f, side * 0.13f)),
        Group(
            Ring(0.26f, 0.07f, Paint.Copper).At(0, -0.035f, 0), Ring(0.2f, 0.03f, Paint.Brass).At(0, -0.015f, 0),
            Each(6, i => Box(0.5f, 0.03f, 0.03f, Paint.Copper.Lighter(0.1f)).At(0, -0.015f, 0).Turn(i * 30)),
            Cylinder(0.05f, 0.2f, Paint.Brass).At(0, -0.1f, 0)).Tip(90).Moving(Motions.Spin(z: -130)).At(-0.14f, 0.38f, 0),
        Cylinder(0.12f, 0.26f, Paint.Copper).Lean(90).At(0.4f, 0.24f, 0),
        Each(5, i => Cylinder(0.126f, 0.02f, Paint.Copper.Darker(0.2f)).Lean(90).At(0.2f + (i * 0.048f), 0.24f, 0)),
        Both(side => Group(Cylinder(0.02f, 0.13f, Paint.Cream), Bulb(0.032f).At(0, 0.15f, 0)).At(0.28f + (side * 0.07f), 0.36f, 0)),
        Shape.Light(0.5f, 0.7f).At(0.28f, 0.5f, 0.2f),
    ];

    /// <summary>
    /// The inner points sit at 0.45 of the radius, so stars of different sizes keep one shape: 0.1
    /// dips to 0.045.
    /// </summary>
    private static Shape Star(float radius) => Board(0.02f, Paint.Gold.Lighter(0.1f), Outline.Star(5, radius, radius * 0.45f)).AsLamp(0.5f);

    /// <summary>A bed that gets applause.</summary>
    private static Shape StageBed() =>
    [
        Box(1.22f, 0.07f, 0.44f, Paint.Wood.Lighter(0.1f)).At(0, 0, -0.4f),
        Both(side => Group(
            Bedding(0.54f, 0.34f, side < 0 ? Night.Lighter(0.12f) : Plush, hasStars: false),
            Box(0.56f, 0.05f, 0.36f, 0xFFF1DA).At(0, -0.03f, 0),
            Star(0.05f).Tip(-90).At(0.12f, 0.13f, 0)).At(side * 0.3f, 0.1f, -0.39f)),
        Rod(new(-0.64f, 0.82f, -0.2f), new(0.64f, 0.82f, -0.2f), 0.014f, Paint.Brass),
        Both(side => Each(4, i => Cushion(0.05f, 0.78f, 0.05f, Plush.Lighter(i % 2 * 0.09f), 0.02f).At(side * (0.62f - (i * 0.042f)), 0.04f, -0.2f))),
        Both(side => Cushion(0.2f, 0.035f, 0.07f, Paint.Gold, 0.015f).At(side * 0.555f, 0.36f, -0.2f)),
        Each(9, i => Ball(0.082f, 0.08f, 0.03f, Plush.Lighter(i % 2 * 0.08f), 8).At((i - 4) * 0.14f, 0.8f, -0.19f)),
        Each(5, i => Bulb(0.018f).At((i - 2) * 0.24f, 0.05f, -0.165f)), Shape.Light(0.4f, 0.7f).At(0, 0.14f, -0.02f),
    ];

    /// <summary>
    /// Its origin is the counter top. Spout end and cup share x 0 and z 0.08 inside the group, so
    /// the cup stays under its tap when the group is moved.
    /// </summary>
    private static Shape Taps() =>
    [
        Box(0.42f, 0.05f, 0.08f, Paint.Brass).At(0, 0.14f, 0), Both(side => Cylinder(0.018f, 0.15f, Paint.Brass).At(side * 0.16f, 0, 0)),
        Each(3, i => Group(
            Rod(new(0, 0.15f, 0.03f), new(0, 0.1f, 0.08f), 0.012f, Paint.Steel.Lighter(0.3f)),
            Cylinder(0.014f, 0.1f, Posters[i], 0.022f).At(0, 0.18f, 0),
            Ball(0.022f, Posters[i].Lighter(0.15f), 7).At(0, 0.28f, 0),
            Cup(0.07f, Posters[i].Lighter(0.3f)).At(0, 0, 0.08f)).At((i - 1) * 0.14f, 0, 0)),
    ];

    /// <summary>
    /// The foam starts at 0.1, under the 0.11 rim, and is a little wider than the glass's top, so
    /// it closes it. The straw starts inside, at 0.08.
    /// </summary>
    private static Shape Soda(Colour taste) =>
    [
        Cylinder(0.03f, 0.11f, taste.Lighter(0.15f), 0.04f),
        Cylinder(0.041f, 0.016f, Paint.White).At(0, 0.1f, 0),
        Rod(new(0.005f, 0.08f, 0), new(0.035f, 0.19f, 0), 0.006f, Paint.Red),
        Ball(0.014f, Paint.Red, 6).At(-0.012f, 0.124f, 0.01f),
    ];

    /// <summary>Seven arches of seven flavours. They all taste of pink.</summary>
    private static Shape SodaFountain()
    {
        // Six colours, outermost arch first; the array's length sets the number of arches. The
        // hopping drops read entries 0, 2 and 4, so at least five are needed.
        Colour[] rainbow = [Paint.Red, 0xF7913D, Paint.Gold.Lighter(0.2f), Paint.Leaf, Paint.Water, Night.Lighter(0.1f)];
        // An arch runs through nine points, PI / 8 apart, from one side over the top to the other.
        // Each is 0.022 smaller than the last, so the feet stand from 0.24 in to 0.13, within the
        // bowls centred on 0.17.
        return
        [
            Both(side => Cylinder(0.13f, 0.05f, Paint.Steel.Lighter(0.35f), 0.14f).Scale(0.8f, 1, 0.6f).At(side * 0.17f, 0, 0)),
            Each(rainbow.Length, i =>
                Tube(0.012f, rainbow[i], [.. Enumerable.Range(0, 9).Select(k => k * MathF.PI / 8).Select(angle => new Vector3(MathF.Cos(angle) * (0.24f - (i * 0.022f)), 0.05f + (MathF.Sin(angle) * (0.3f - (i * 0.022f))), 0))]).Shining(0.12f)),
            Both(side =>
                Each(3, i => Rod(new((side * 0.17f) + ((i - 1) * 0.03f), 0.05f, 0.03f), new((side * 0.17f) + ((i - 1) * 0.07f), 0.17f, 0.05f), 0.006f, i == 1 ? Paint.White : Paint.Red))),
            Each(3, i => Ball(0.011f, rainbow[i * 2].Lighter(0.2f), 6).Moving(Motions.Hop(0.9f, 0.12f, i * 0.33f)).At((i - 1) * 0.1f, 0.36f, 0)),
        ];
    }

    /// <summary>
    /// Capes share the width evenly: 0.9 with six gives steps of 0.15, from -0.375 to 0.375. They
    /// are drawn downwards from the neck, so placing them at 0.64 puts the hem at 0.18. Turn comes
    /// before At so that each twists about its own neck.
    /// </summary>
    private static Shape Rail(float width, int capes) =>
    [
        Both(side => Group(Cylinder(0.014f, 0.66f, Paint.Brass), Box(0.03f, 0.025f, 0.24f, Paint.Ink.Lighter(0.1f))).At(side * width / 2, 0, 0)),
        Rod(new(-width / 2, 0.65f, 0), new(width / 2, 0.65f, 0), 0.014f, Paint.Brass),
        Each(capes, i => Group(
            Board(0.07f, Posters[i % 4].Tone(i % 3 * 0.05f), (-0.035f, 0), (0.035f, 0), (0.06f, -0.08f), (0.075f, -0.46f), (-0.075f, -0.46f), (-0.06f, -0.08f)),
            Ball(0.02f, Paint.Gold, 6).At(0, -0.04f, 0.04f),
            i % 2 == 0 ? Board(0.08f, Paint.Gold.Lighter(0.2f), Outline.Star(5, 0.04f, 0.018f)).At(0, -0.26f, 0) : Box(0.1f, 0.02f, 0.075f, Paint.Cream).At(0, -0.4f, 0)).Turn(24).At((i + 0.5f - (capes / 2f)) * width / capes, 0.64f, 0)),
    ];

    /// <summary>
    /// Only the inner group swings; the foot stays still. Scale follows Tip, so 1.5 stretches the
    /// disc upwards and not through its thickness. The glass is 0.006 thicker than the frame and
    /// shows on both faces.
    /// </summary>
    private static Shape Mirror() =>
    [
        Cylinder(0.1f, 0.025f, Paint.Brass),
        Group(
            Cylinder(0.012f, 0.12f, Paint.Brass),
            Cylinder(0.17f, 0.03f, Paint.Brass, sides: 20).Tip(90).Scale(0.85f, 1.5f, 1).At(0, 0.36f, -0.015f),
            Cylinder(0.145f, 0.036f, Paint.Sky.Lighter(0.2f), sides: 20).Tip(90).Scale(0.85f, 1.5f, 1).At(0, 0.36f, -0.018f).Shining(0.12f),
            Both(side => Board(0.04f, Paint.White, (-0.02f, 0), (0.01f, 0), (0.06f, 0.14f), (0.03f, 0.14f)).At((side * 0.03f) - 0.02f, 0.28f, 0))).Moving(Motions.Swing(7, y: 40)).At(0, 0.02f, 0),
    ];

    /// <summary>
    /// Pegs climb by 0.11 and turn by 110 degrees, to -40, 70, 180 and 290, so no hat hangs
    /// straight above another. Posters[i] does not wrap, so a fifth hat would run off the array.
    /// </summary>
    private static Shape HatTree() =>
    [
        Cylinder(0.08f, 0.025f, Paint.Wood), Cylinder(0.014f, 0.66f, Paint.Wood),
        Each(4, i => Group(
            Rod(new(0, 0, 0), new(0.1f, 0.05f, 0), 0.008f, Paint.Wood),
            Group(
                Cylinder(0.075f, 0.014f, Posters[i]),
                Cylinder(0.045f, 0.07f, Posters[i], i % 2 == 0 ? 0.05f : 0.03f),
                Cylinder(0.047f, 0.018f, Paint.Cream).At(0, 0.013f, 0)).Lean(-14).At(0.11f, 0.05f, 0)).Turn((i * 110) - 40).At(0, 0.26f + (i * 0.11f), 0)),
    ];

    /// <summary>Its foot is the origin; every one announces the same film.</summary>
    public static Shape Poster(float width, float height, int seed) =>
    [
        Box(width, height, 0.01f, Posters[seed % 4], 0.002f), Box(width * 0.86f, height * 0.16f, 0.014f, Paint.Cream, 0.001f).At(0, height * 0.06f, 0),
        Cylinder(width * 0.27f, 0.014f, Paint.Gold.Lighter(0.35f), bevel: 0.001f).Tip(90).At(0, height * 0.6f, -0.007f),
        Cylinder(width * 0.22f, 0.017f, Posters[seed % 4], bevel: 0.001f).Tip(90).At(width * 0.1f, height * 0.64f, -0.008f),
    ];

    /// <summary>
    /// Whole-number division pairs the rollers: i / 2 gives heights 0.2 and 0.34, i % 2 the back or
    /// front and the opposite spin. They lean over before Moving, so the spin about x is about
    /// their length. The pale bar is 0.112 deep against a diameter of 0.11, so its edges break the
    /// surface and show the turning.
    /// </summary>
    private static Shape Press() =>
    [
        Both(side => Box(0.06f, 0.44f, 0.34f, Paint.Teal, 0.02f).At(side * 0.33f, 0, 0)), Box(0.66f, 0.06f, 0.3f, Paint.Iron).At(0, 0.08f, 0),
        Each(4, i => Group(
            Cylinder(0.055f, 0.58f, Posters[i]),
            Cylinder(0.02f, 0.62f, Paint.Steel).At(0, -0.02f, 0),
            Box(0.02f, 0.56f, 0.112f, Posters[i].Lighter(0.2f)).At(0, 0.01f, 0)).Lean(90).Moving(Motions.Spin(x: i % 2 == 0 ? 80 : -80)).At(0.29f, 0.2f + (i / 2 * 0.14f), ((i % 2) - 0.5f) * 0.15f)),
        SpokedWheel(0.12f, Paint.Red).Turn(90).Moving(Motions.Spin(x: 50)).At(-0.39f, 0.26f, 0),
        Poster(0.36f, 0.22f, 3).Tip(-64).At(0, 0.1f, 0.3f),
    ];

    /// <summary>
    /// Height sets proportions and is no limit: one scoop at 0.2 ends near 0.2, three at 0.74 pass
    /// 0.8. Taste shifts the first flavour and must not be negative, as it goes into an index. Over
    /// 0.3 the cone gets a foot, for CineIce stands those on the floor.
    /// </summary>
    private static Shape IceCone(float height, int scoops, int taste = 0)
    {
        var radius = height * (scoops == 1 ? 0.27f : 0.2f);
        // The cone's rim, from which scoops and cherry are measured. Several scoops start lower to
        // leave room above: 0.5 of the height, against 0.62 for one.
        var top = height * (scoops == 1 ? 0.62f : 0.5f);
        // Rings widen from 0.42 to 0.86 of the radius to follow the cone's slope. Scoops rise by
        // 0.95 of the radius, less than two of them measure together, so each sinks into the one
        // below.
        return
        [
            Cylinder(radius * 0.16f, top, 0xE3A860, radius * 0.95f),
            Each(3, i => Ring(radius * (0.42f + (i * 0.22f)), radius * 0.1f, 0xC98A48).At(0, top * (0.34f + (i * 0.24f)), 0)),
            Each(scoops, i => Ball(radius * (1.02f - (i * 0.14f)), Scoops[(i + taste) % 4], 11).At(0, top + (radius * 0.3f) + (i * radius * 0.95f), 0)),
            Ball(radius * 0.2f, Paint.Red, 7).At(0, top + (radius * 1.3f) + ((scoops - 1) * radius * 0.86f), 0),
            height > 0.3f ? Cylinder(radius * 0.9f, 0.03f, Paint.White) : Shape.None,
        ];
    }

    /// <summary>
    /// Only widths follow the argument; heights and depths are fixed. The dark keys reach 0.36 of
    /// the width to each side, inside the white slab's 0.44.
    /// </summary>
    private static Shape Console(float width, Colour wood) =>
    [
        Box(width, 0.3f, 0.2f, wood),
        Box(width * 0.86f, 0.16f, 0.012f, wood.Lighter(0.15f), 0.004f).At(0, 0.08f, 0.102f),
        Box(width + 0.04f, 0.03f, 0.3f, wood.Lighter(0.1f)).At(0, 0.28f, 0.03f),
        Box(width * 0.88f, 0.016f, 0.09f, Paint.White).At(0, 0.31f, 0.11f),
        Each(7, i => Box(width * 0.045f, 0.014f, 0.05f, Paint.Ink, 0.003f).At((i - 3) * width * 0.12f, 0.323f, 0.095f)),
        Box(width * 0.96f, 0.18f, 0.08f, wood.Lighter(0.05f)).At(0, 0.31f, -0.04f), Box(0.17f, 0.11f, 0.01f, Paint.Paper).Tip(-10).At(0, 0.35f, 0.018f),
    ];

    /// <summary>Tall in the middle, as organs are.</summary>
    private static Shape Pipes(float tallest, Colour metal) => Each(9, i =>
    {
        // Works out as tallest * (1 - |i - 4| / 9): for 0.6, the middle pipe is 0.6 and the outer
        // two 0.333. The 4 is the middle of nine, so it changes with the count.
        var height = tallest * (1 - (0.5f * MathF.Abs(i - 4) / 9 * 2));
        // Pipes are 0.088 across and 0.108 apart, leaving gaps of 0.02. The cap starts at height +
        // 0.03 and ends level with the pipe's top, at height + 0.05.
        return Group(
            Cylinder(0.02f, 0.06f, metal, 0.042f),
            Cylinder(0.044f, height, metal).At(0, 0.05f, 0),
            Box(0.04f, 0.03f, 0.01f, Paint.Ink, 0.003f).At(0, 0.1f, 0.042f),
            Cylinder(0.047f, 0.02f, Paint.Gold).At(0, height + 0.03f, 0)).At((i - 4) * 0.108f, 0, 0);
    });

    /// <summary>
    /// The lower disc stays put while the group moves. The column's end is at -0.08, so a rise of
    /// 0.05 keeps it below the floor; a drop of 0.05 keeps the platform above the 0.04 disc. Bulbs
    /// follow an ellipse just outside the platform's rim, round the front only.
    /// </summary>
    private static Shape RisingOrgan() =>
    [
        Cylinder(0.5f, 0.04f, Paint.Ink.Lighter(0.1f), sides: 24).Scale(1.12f, 1, 0.5f).At(0, 0, -0.34f),
        Group(
            Cylinder(0.04f, 0.2f, Paint.Steel).At(0, -0.18f, 0),
            Cylinder(0.48f, 0.05f, Plush, sides: 24).Scale(1.1f, 1, 0.48f),
            Each(9, i => Bulb(0.016f).At(MathF.Sin((i - 4) * 0.32f) * 0.53f, 0.025f, MathF.Cos((i - 4) * 0.32f) * 0.235f)),
            Pipes(0.58f, Paint.Brass.Lighter(0.12f)).At(0, 0.05f, -0.16f),
            Console(0.46f, Paint.White).Scale(0.9f).At(0, 0.05f, -0.01f),
            Both(side => Cushion(0.08f, 0.34f, 0.14f, Paint.Gold, 0.03f).At(side * 0.26f, 0.05f, 0)))
            .Moving(Motions.Sway(9, y: 0.05f)).At(0, 0.1f, -0.34f),
        Shape.Light(0.5f, 0.8f).At(0, 0.4f, -0.04f),
    ];

    /// <summary>
    /// Bed, bumpers and ball are tipped together, so the ball sways along the slope; the legs are
    /// outside that group and stay upright. By i % 3 and i / 3 the bumpers form a row of three and
    /// one of two.
    /// </summary>
    private static Shape Pinball() => Group(
        Corners((x, z) => Cylinder(0.018f, 0.22f, Paint.Steel).At(x * 0.13f, 0, z * 0.2f)),
        Group(
            Box(0.34f, 0.09f, 0.52f, Plush, 0.014f),
            Box(0.29f, 0.012f, 0.45f, Night.Lighter(0.2f)).At(0, 0.085f, 0),
            Each(5, i => Cylinder(0.03f, 0.03f, Posters[i % 3]).At(((i % 3) - 1) * 0.08f, 0.095f, -0.12f + (i / 3 * 0.12f))),
            Both(side => Box(0.08f, 0.02f, 0.02f, Paint.Cream).Turn(side * 24).At(side * 0.05f, 0.097f, 0.17f)),
            Ball(0.014f, Paint.Steel.Lighter(0.5f), 7).Moving(Motions.Sway(1.3f, x: 0.08f, z: 0.1f)).At(0.02f, 0.11f, 0.04f)).Tip(9).At(0, 0.2f, 0),
        Box(0.36f, 0.24f, 0.07f, Plush.Darker(0.1f), 0.014f).At(0, 0.32f, -0.27f),
        Box(0.3f, 0.17f, 0.01f, Paint.Gold.Lighter(0.3f)).AsLamp(0.8f).At(0, 0.355f, -0.23f),
        Board(0.014f, Plush, Outline.Star(5, 0.07f, 0.03f)).At(0, 0.44f, -0.222f)).Turn(24);

    /// <summary>
    /// Colours wrap at four and screens at three, so a pairing would repeat only after twelve
    /// machines. The number must not be negative.
    /// </summary>
    private static Shape Machine(int number)
    {
        var colour = Posters[number % 4];
        Colour[] screens = [0x8CF0E4, 0xFFD98A, 0xFF9BC0];
        // The cabinet is a side view with x as depth, turned so that high x faces front. Fittings
        // follow that outline by number: the screen's 9 degrees match the slope from (0.08, 0.36)
        // to (0.05, 0.54). Move a point and they must move too.
        return
        [
            Board(0.26f, colour, (-0.12f, 0), (0.13f, 0), (0.13f, 0.28f), (0.2f, 0.3f), (0.08f, 0.36f), (0.05f, 0.54f), (0.13f, 0.58f), (0.13f, 0.66f), (-0.12f, 0.66f)).Turn(-90),
            Box(0.21f, 0.15f, 0.012f, screens[number % 3]).AsLamp().Tip(-9).At(0, 0.375f, 0.086f),
            Each(3, i => Box(0.03f, 0.03f, 0.008f, Paint.Ink).At((i - 1) * 0.055f, 0.42f + (i % 2 * 0.03f), 0.088f)),
            Box(0.2f, 0.05f, 0.01f, Paint.Lamplight).AsLamp(0.9f).At(0, 0.595f, 0.133f),
            Rod(new(-0.05f, 0.31f, 0.14f), new(-0.05f, 0.36f, 0.15f), 0.006f, Paint.Ink),
            Ball(0.016f, Paint.Red, 7).At(-0.05f, 0.365f, 0.152f),
            Both(side => Ball(0.011f, Paint.Gold, 6).At(0.03f + (side * 0.018f), 0.315f, 0.15f)),
            Shape.Light(0.3f, 0.5f).At(0, 0.45f, 0.25f),
        ];
    }

    /// <summary>
    /// The origin lies under its seat and the face looks along +z, so Grabber can stand it on a
    /// surface and turn it.
    /// </summary>
    private static Shape Teddy(Colour fur) =>
    [
        Ball(0.05f, 0.055f, 0.045f, fur, 8).At(0, 0.055f, 0),
        Ball(0.042f, fur.Lighter(0.06f), 8).At(0, 0.13f, 0.005f),
        Both(side => Ball(0.016f, fur, 6).At(side * 0.032f, 0.165f, 0)),
        Ball(0.018f, 0.014f, 0.012f, Paint.Cream, 6).At(0, 0.12f, 0.04f),
        Both(side => Ball(0.005f, Paint.Ink, 5).At(side * 0.015f, 0.14f, 0.042f)),
        Both(side => Ball(0.018f, 0.022f, 0.018f, fur, 6).At(side * 0.048f, 0.07f, 0.02f)),
        Both(side => Ball(0.02f, 0.016f, 0.026f, fur.Lighter(0.1f), 6).At(side * 0.028f, 0.014f, 0.04f)),
    ];

    /// <summary>
    /// Teddies fill four columns by i % 4 and two rows by i / 4, four below and three above. Their
    /// angle, i * 37 % 50 - 25, looks random but is fixed: -25, 12, -1, -14 and so on. Rod and
    /// prongs share a group so that the claw sways as one.
    /// </summary>
    private static Shape Grabber() =>
    [
        Box(0.46f, 0.18f, 0.36f, Plush, 0.016f),
        Box(0.12f, 0.08f, 0.012f, Paint.Ink).At(0.12f, 0.04f, 0.18f),
        Corners((x, z) => Box(0.024f, 0.44f, 0.024f, Paint.Gold).At(x * 0.215f, 0.18f, z * 0.165f)),
        Box(0.42f, 0.42f, 0.006f, Paint.Sky).AsWindow(0.9f).At(0, 0.18f, -0.16f),
        Box(0.5f, 0.08f, 0.4f, Plush, 0.016f).At(0, 0.62f, 0),
        Each(5, i => Bulb(0.014f).At((i - 2) * 0.095f, 0.66f, 0.205f)),
        Each(7, i =>
            Teddy(i % 3 == 0 ? Paint.Wood.Lighter(0.2f) : i % 3 == 1 ? Paint.Pink : 0x9AD6B8).Scale(0.95f).Turn((i * 37 % 50) - 25).At(-0.13f + (i % 4 * 0.088f), 0.18f + (i / 4 * 0.07f), -0.06f + (i / 4 * -0.03f) + (i % 2 * 0.06f))),
        Group(
            Cylinder(0.006f, 0.12f, Paint.Steel),
            Each(3, i =>
                Tube(0.007f, Paint.Steel.Lighter(0.3f), new(0, 0, 0), new(0.04f, -0.03f, 0), new(0.02f, -0.07f, 0)).Turn(i * 120))).Moving(Motions.Sway(5, x: 0.12f, y: 0.03f)).At(0, 0.5f, 0.02f),
        Shape.Light(0.5f, 0.7f).At(0, 0.5f, 0.3f),
    ];

    /// <summary>Its stick ends at the origin.</summary>
    private static Shape Rocket(float length, int seed) =>
    [
        Cylinder(0.007f, length * 0.6f, Paint.Wood.Lighter(0.3f)),
        Cylinder(0.032f, length * 0.36f, Posters[seed % 4]).At(0, length * 0.46f, 0),
        Cylinder(0.034f, 0.018f, Paint.Cream).At(0, length * 0.6f, 0),
        Cylinder(0.04f, length * 0.18f, Paint.Gold, 0.003f).At(0, length * 0.82f, 0),
    ];

    /// <summary>
    /// Made flat and tipped upright last, so Projector can spin it about z, and CineProjector lays
    /// it down again with Tip(-90). The dark discs end at 0.03, above the plate's 0.028, so they
    /// show as holes.
    /// </summary>
    private static Shape Reel(float radius) => Group(
        Cylinder(radius, 0.008f, Paint.Steel.Lighter(0.2f)),
        Cylinder(radius * 0.8f, 0.024f, Paint.Ink),
        Cylinder(radius, 0.008f, Paint.Steel.Lighter(0.2f)).At(0, 0.02f, 0),
        Each(5, i => Cylinder(radius * 0.2f, 0.01f, Paint.Ink).At(radius * 0.55f, 0.02f, 0).Turn(i * 72))).Tip(90);

    /// <summary>
    /// Look 2 points level; otherwise the negative tip aims the lens 32 degrees up, while the
    /// tripod stays upright. Reels spin about z before Turn(90) sets them sideways; the other way
    /// round they would tumble instead of roll.
    /// </summary>
    private static Shape Projector(int look) =>
    [
        Tripod(0.24f, 0.2f, 0.016f, Paint.Wood),
        Group(
            Box(0.2f, 0.2f, 0.3f, look == 2 ? Paint.Teal : Night, 0.024f),
            Box(0.206f, 0.03f, 0.306f, Paint.Brass).At(0, 0.03f, 0),
            Cylinder(0.05f, 0.13f, Paint.Brass, 0.07f).Tip(90).At(0, 0.1f, 0.14f),
            Cylinder(0.058f, 0.01f, Paint.Lamplight.Lighter(0.3f)).Tip(90).At(0, 0.1f, 0.264f).AsLamp(),
            Both(end => Reel(0.1f).Moving(Motions.Spin(z: -90)).Turn(90).At(0.04f, 0.29f, end * 0.11f)),
            Cylinder(0.03f, 0.06f, Paint.Iron).At(-0.06f, 0.2f, -0.08f)).Tip(look == 2 ? 0 : -32).At(0, 0.23f, 0),
        Shape.Light(0.7f, 0.9f, outdoors: true).At(0, 0.4f, 0.4f),
    ];

    /// <summary>Dust that dances in the light, and at its end a moon of its own.</summary>
    private static Shape Moonbeam() =>
    [
        Each(9, i => Ball(0.01f + (i % 3 * 0.004f), Popped, 5).Shining().Moving(Motions.Travel(3.4f, new Vector3((i - 4) * 0.05f, 0.5f, 0.3f), start: i * 0.37f, shrinks: true))),
        Board(0.03f, Paint.Lamplight.Lighter(0.35f), Outline.Crescent(0.13f)).Lean(20).Shining(0.8f).Moving(Motions.Swing(6, y: 24)).At(0, 0.62f, 0.34f),
    ];
}
