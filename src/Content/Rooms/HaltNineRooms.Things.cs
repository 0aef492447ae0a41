/*
 * Builds the furniture and machines of the Halt Nine rooms as Shape values, put together from
 * boxes, cylinders, balls and tubes, and from smaller props such as Parcel, Cake or Doll. The room
 * recipes of the class call these methods with a size, colour, seed or look and then place the
 * result with At or AtWall. Transforms act in the order they are chained: a turn or motion before
 * At works about the prop's own origin, and a turn after At carries the piece round that origin. A
 * motion written here is a function from seconds to a matrix and keeps no state between calls. The
 * colours Felt, Velvet, Card and Labels are static fields shared with the recipes.
 */
namespace Drossmere.Content.Rooms;

/// <summary>What stands in these rooms and nowhere else.</summary>
public static partial class HaltNineRooms
{
    /// <summary>
    /// The number of slats is the width divided by 0.15, cut to a whole number, and taking off half
    /// that count centres the row: a width of 0.72 gives 4 slats, at -0.225, -0.075, 0.075 and
    /// 0.225, and a width under 0.15 gives none. The worktop ends at 0.33 + 0.03 = 0.36, the height
    /// at which TicketWindow and HaltTea set things down, so a change here must be made there too.
    /// </summary>
    private static Shape Counter(float width, Colour front, Colour top) =>
    [
        Box(width, 0.33f, 0.2f, front),
        Each((int)(width / 0.15f), i => Box(0.11f, 0.22f, 0.012f, front.Lighter(0.14f), 0.004f).At((i + 0.5f - ((int)(width / 0.15f) / 2f)) * 0.15f, 0.06f, 0.103f)),
        Box(width + 0.05f, 0.03f, 0.26f, top).At(0, 0.33f, 0),
        Rod(new(-width / 2, 0.06f, 0.14f), new(width / 2, 0.06f, 0.14f), 0.01f, Paint.Brass),
    ];

    /// <summary>
    /// Sizes are multiples of the radius, apart from the icing's bevel, so one method serves the
    /// tiers of CakeTower and the single cakes. With a radius of 0.1 the body is 0.05 high and the
    /// icing runs from 0.046 to 0.068, overlapping it so that no gap shows. The five red balls are
    /// moved out first and turned afterwards, which spreads them in a circle 72 degrees apart.
    /// </summary>
    private static Shape Cake(float radius, Colour icing) =>
    [
        Cylinder(radius, radius * 0.5f, 0xE8B878),
        Cylinder(radius * 1.04f, radius * 0.22f, icing, bevel: 0.012f).At(0, radius * 0.46f, 0),
        Each(5, i => Ball(radius * 0.13f, Paint.Red, 6).At(radius * 0.7f, radius * 0.72f, 0).Turn(i * 72)),
    ];

    /// <summary>Three plates of cakes under a dome, of which only the shine can be seen.</summary>
    private static Shape CakeTower() =>
    [
        Cylinder(0.018f, 0.4f, Paint.Brass),
        Each(3, i => Group(
            Cylinder(0.15f - (i * 0.035f), 0.014f, Paint.White),
            Cake(0.1f - (i * 0.024f), i == 0 ? Paint.Pink : i == 1 ? Paint.Cream : 0x8A5A3C).At(0, 0.014f, 0)).At(0, i * 0.12f, 0)),
        Each(4, i => Tube(0.005f, Paint.Sky.Lighter(0.5f), new(0.165f, 0, 0), new(0.165f, 0.26f, 0), new(0.12f, 0.38f, 0), new(0, 0.43f, 0)).Turn((i * 90) + 45)),
        Ball(0.022f, Paint.Brass, 7).At(0, 0.45f, 0),
    ];

    /// <summary>
    /// The ring's radius of 0.0285 is less than the ball's 0.03, but its thickness brings it
    /// through the surface, so it shows as a thin seam. Tip slants it.
    /// </summary>
    private static Shape TennisBall() => [Ball(0.03f, Felt, 8), Ring(0.0285f, 0.006f, Paint.White).At(0, -0.003f, 0).Tip(50)];

    /// <summary>
    /// The cloth's outline begins at x = 0 and its motion is applied before At, so it swings about
    /// the pole and not about a point in the air. The point at (0.16, -0.08) lies further in than
    /// its two neighbours at 0.22 and cuts the notch in the tail. The cloth hangs 0.15 down from
    /// just under the top, so the height has to be well above that.
    /// </summary>
    private static Shape Flag(float height, Colour colour) =>
    [
        Cylinder(0.013f, height, Paint.Cream.Darker(0.1f)),
        Board(0.012f, colour, (0, 0), (0.22f, -0.05f), (0.16f, -0.08f), (0.22f, -0.12f), (0, -0.15f)).Moving(Motions.Swing(2.2f, y: 16)).At(0, height - 0.01f, 0),
    ];

    /// <summary>A counter with a grille under an arch.</summary>
    private static Shape TicketWindow(int look)
    {
        // Look 2 is the plain wooden window and any other look is teal; the posts take a lighter
        // shade of the same colour, so one choice recolours both.
        var wood = look == 2 ? Paint.Wood : Paint.Teal;
        // The seven bars stand 0.08 apart from -0.24 to 0.24. Bars 2, 3 and 4, at -0.08, 0 and
        // 0.08, start at 0.52 instead of at the counter top of 0.36, which leaves the opening
        // framed by the brass tube, whose crown is also at 0.52. The bars end at 0.81, inside the
        // beam that starts at 0.8.
        return
        [
            Counter(0.72f, wood, Paint.Oak.Lighter(0.25f)),
            Both(side => Box(0.07f, 0.46f, 0.07f, wood.Lighter(0.08f)).At(side * 0.32f, 0.36f, -0.02f)),
            Box(0.78f, 0.07f, 0.1f, Paint.Brass).At(0, 0.8f, -0.02f),
            Each(7, i => Rod(new((i - 3) * 0.08f, i is 2 or 3 or 4 ? 0.52f : 0.36f, -0.02f), new((i - 3) * 0.08f, 0.81f, -0.02f), 0.007f, Paint.Brass)),
            Tube(0.01f, Paint.Brass, new(-0.12f, 0.36f, -0.015f), new(-0.12f, 0.46f, -0.015f), new(-0.07f, 0.52f, -0.015f), new(0.07f, 0.52f, -0.015f), new(0.12f, 0.46f, -0.015f), new(0.12f, 0.36f, -0.015f)),
            Box(0.09f, 0.01f, 0.05f, Paint.Gold).Turn(12).At(0.02f, 0.36f, 0.06f),
            Group(Lathe(Paint.Brass, (0.034f, 0), (0.03f, 0.016f), (0.012f, 0.03f), (0, 0.032f)), Ball(0.007f, Paint.Ink, 6).At(0, 0.034f, 0)).At(-0.22f, 0.36f, 0.05f),
        ];
    }

    /// <summary>A ticket punch as tall as a child, with the ticket it has just bitten.</summary>
    private static Shape Punch() =>
    [
        Box(0.3f, 0.05f, 0.15f, Paint.Gold.Darker(0.12f), 0.014f),
        Box(0.07f, 0.22f, 0.11f, Paint.Gold.Darker(0.06f), 0.014f).At(-0.11f, 0.04f, 0),
        Group(
            Box(0.34f, 0.05f, 0.12f, Paint.Gold.Lighter(0.1f), 0.014f).At(0.06f, 0, 0),
            Cylinder(0.024f, 0.08f, Paint.Steel.Lighter(0.3f)).At(0.08f, -0.07f, 0),
            Ball(0.034f, Paint.Red, 8).At(0.24f, 0.04f, 0)).Moving(Motions.Swing(1.8f, z: 9)).At(-0.1f, 0.23f, 0),
        Box(0.13f, 0.008f, 0.09f, Paint.Cream, 0.002f).At(0.1f, 0.05f, 0.02f),
    ];

    /// <summary>A wooden doll that has queued for a long time.</summary>
    private static Shape Doll(Colour coat, int seed) =>
    [
        Lathe(coat, (0.042f, 0), (0.046f, 0.02f), (0.034f, 0.08f), (0.02f, 0.105f), (0, 0.11f)),
        Ball(0.032f, seed % 2 == 0 ? Paint.Fair : Paint.Brown, 9).At(0, 0.13f, 0),
        Both(side => Ball(0.005f, Paint.Ink, 5).At(side * 0.012f, 0.134f, 0.03f)),
        seed % 3 == 0 ? Cylinder(0.024f, 0.03f, Paint.Ink).At(0, 0.152f, 0) : Ball(0.033f, 0.02f, 0.033f, seed % 2 == 0 ? Paint.Terracotta : Paint.Ink, 8).At(0, 0.148f, -0.003f),
        Box(0.024f, 0.03f, 0.016f, Paint.Wood).At(0.05f, 0, 0.01f),
    ];

    /// <summary>Two berths one above the other, as in a night train.</summary>
    private static Shape Berths(int look, int side)
    {
        // The side, -1 or 1, changes the cloth only at look 2, where the left berths are teal and
        // the right ones gold; at other looks both sides are velvet.
        var (wood, cloth) = (look == 2 ? Paint.Wood : 0x8A4A35, look == 2 ? side < 0 ? Paint.Teal : Paint.Gold : Velvet);
        // The storeys sit at 0.06 and 0.06 + 0.34 = 0.40, between end boards 0.74 high. At look 3
        // three narrow cushions make a gathered curtain, the middle one lighter so that the folds
        // show, and multiplying by side puts it at the end away from the middle of the room. At
        // look 2 a ladder takes its place, and -side puts that at the inner end, where the floor
        // between the two berths is free.
        return
        [
            Both(end => Box(0.03f, 0.74f, 0.32f, wood).At(end * 0.265f, 0, 0)),
            Each(2, storey => Group(
                Box(0.5f, 0.06f, 0.32f, wood.Lighter(0.12f)),
                Cushion(0.48f, 0.06f, 0.29f, Paint.Cream, 0.027f).At(0, 0.055f, 0),
                Cushion(0.12f, 0.05f, 0.22f, Paint.White, 0.024f).At(-0.16f, 0.1f, 0),
                Cushion(0.32f, 0.05f, 0.31f, cloth, 0.024f).At(0.07f, 0.085f, 0.004f),
                look == 3 ? Box(0.5f, 0.012f, 0.012f, Paint.Brass).At(0, 0.04f, 0.162f) : Shape.None).At(0, 0.06f + (storey * 0.34f), 0)),
            look == 3
                ?
                [
                    Rod(new(-0.28f, 0.75f, 0.17f), new(0.28f, 0.75f, 0.17f), 0.01f, Paint.Brass),
                    Each(3, i => Cushion(0.045f, 0.7f, 0.04f, Velvet.Lighter(i % 2 * 0.08f), 0.018f).At(side * (0.24f - (i * 0.038f)), 0.04f, 0.175f)),
                ]
                : Ladder(0.56f, wood.Darker(0.12f), 0.13f).Tip(-6).At(-side * 0.16f, 0, 0.2f),
        ];
    }

    /// <summary>
    /// The seed picks the paper and the string, so the same seed gives the same parcel each time.
    /// It must not be negative, because the remainder would be negative too and would index outside
    /// Labels.
    /// </summary>
    private static Shape Parcel(float size, int seed)
    {
        // The remainder gives three shades, -0.08, 0.02 and 0.12 for seeds 0, 1 and 2; seed 3
        // starts again at the first.
        var paper = Card.Tone((seed % 3 * 0.1f) - 0.08f);
        // The two bands are slightly larger than the box and sunk by 0.001, so they stand out from
        // the paper instead of sharing its surfaces. At a size of 0.13 they rise about 0.0016
        // above the lid. The paper label sits on the front face, at half the depth of 0.86 times
        // the size.
        return
        [
            Box(size, size * 0.74f, size * 0.86f, paper),
            Box(size * 0.1f, size * 0.76f, size * 0.88f, Labels[seed % 4]).At(0, -0.001f, 0),
            Box(size * 1.02f, size * 0.76f, size * 0.1f, Labels[seed % 4]).At(0, -0.001f, 0),
            Box(size * 0.26f, size * 0.2f, 0.006f, Paint.Cream, 0.001f).At(size * 0.28f, size * 0.36f, size * 0.43f),
        ];
    }

    /// <summary>
    /// Tip(90) turns the two discs of the dial to face forwards. The cream one is thicker and
    /// reaches z = -0.08 + 0.03 = -0.05, exactly where the back of the red pointer lies, so moving
    /// the dial means moving the pointer with it. The parcel stands on the top of the base, at
    /// 0.04.
    /// </summary>
    private static Shape Scales() =>
    [
        Box(0.26f, 0.04f, 0.22f, Paint.Iron),
        Cylinder(0.02f, 0.34f, Paint.Teal).At(0, 0.03f, -0.08f),
        Group(Cylinder(0.085f, 0.03f, Paint.Cream), Cylinder(0.095f, 0.02f, Paint.Teal)).Tip(90).At(0, 0.4f, -0.08f),
        Box(0.01f, 0.07f, 0.01f, Paint.Red).Lean(-50).At(0, 0.4f, -0.045f),
        Parcel(0.16f, 1).At(0, 0.04f, 0.02f),
    ];

    /// <summary>Parcels hop over the bump and start again.</summary>
    private static Shape Slide()
    {
        // Six points make five legs, and the near-level one from 0.2 to 0.19 is the bump. The side
        // tubes, rods, planks and parcels are all worked out from this array and follow a changed
        // point. The two teal posts are not: they repeat the first point's x and z, and their 0.54
        // is its height of 0.5 plus the 0.04 by which the side tubes are raised.
        Vector3[] way = [new(-0.1f, 0.5f, -0.2f), new(-0.06f, 0.36f, -0.12f), new(0.02f, 0.2f, 0), new(0.06f, 0.19f, 0.08f), new(0.12f, 0.05f, 0.2f), new(0.16f, 0.04f, 0.28f)];
        // SkipLast drops the last point because a plank needs a successor, and way[i + 1] would
        // otherwise run past the end. The three parcels begin a third of a lap apart, at 0, 0.333
        // and 0.667.
        return
        [
            Both(side => Tube(0.014f, Paint.Red, [.. way.Select(point => point + new Vector3(side * 0.13f, 0.04f, 0))])),
            Each(way.Length - 1, i => Rod(way[i], way[i + 1], 0.012f, Paint.Steel).Scale(1, 1, 1)),
            .. way.SkipLast(1).Select((point, i) => Plank(point, way[i + 1])),
            Both(side => Rod(new((side * 0.13f) - 0.1f, 0, -0.2f), new((side * 0.13f) - 0.1f, 0.54f, -0.2f), 0.014f, Paint.Teal)),
            Each(3, i => Parcel(0.13f, i).Moving(Slid(way, i / 3f))),
        ];

        // Lays one board between two neighbouring points of the path.
        static Shape Plank(Vector3 from, Vector3 to)
        {
            // The whole vector gives the board its length, while its Y and Z alone give the slope.
            var run = to - from;
            // The extra 0.01 makes neighbouring boards overlap at the bends. The first leg runs
            // (0.04, -0.14, 0.08), so its board is about 0.166 + 0.01 long and Atan2 gives -60.3
            // degrees; the sign is reversed because a positive Tip lowers the end towards positive
            // z. Tilting has to come before At, or the board would swing round the slide's origin.
            return Box(0.25f, 0.014f, run.Length() + 0.01f, Paint.Steel.Lighter(0.35f)).Tip(-float.RadiansToDegrees(MathF.Atan2(run.Y, run.Z))).At((from + to) / 2);
        }

        // Returns a function that keeps the path and the starting fraction and works out the place
        // afresh from the time it is given, so parcels with different starts share one path.
        static Motion Slid(Vector3[] way, float start) => seconds =>
        {
            // A lap takes 4.5 seconds, and the remainder by 1 sends a parcel from the bottom back
            // to the top. Multiplying by the five legs makes the whole part the leg and the
            // fraction the way along it: 2.25 seconds from start 0 gives 2.5, halfway along the
            // third leg. Each leg takes 0.9 seconds whatever its length, so steep long legs are
            // run faster.
            var phase = (float)(((seconds / 4.5) + start) % 1) * (way.Length - 1);
            // Rounding to float can turn a fraction just under 1 into 1, making the phase exactly
            // 5. The limit keeps the leg at 4, so way[step + 1] stays inside the array and Lerp
            // gives the last point.
            var step = Math.Min((int)phase, way.Length - 2);
            // A translation alone, so parcels stay upright on the slope; the 0.012 lifts them off
            // the line on which the planks are laid.
            return Matrix4x4.CreateTranslation(Vector3.Lerp(way[step], way[step + 1], phase - step) + new Vector3(0, 0.012f, 0));
        };
    }

    /// <summary>
    /// Only the sign of the seed counts: below zero the box is terracotta, otherwise wooden. The
    /// glass and its bars are grouped with their lower edge at the origin, tipped back 22 degrees
    /// and then moved to the rear edge of the box, so the lid stands open as if hinged there.
    /// </summary>
    private static Shape ColdFrame(int seed) =>
    [
        Planter(0.56f, 0.13f, 0.36f, seed < 0 ? Paint.Terracotta : Paint.Wood),
        Rows(4, 2, 0.5f, 0.26f, i => i % 2 == 0 ? Lettuce(0.09f) : Seedling(0.08f)).At(0, 0.11f, 0),
        Group(
            Box(0.56f, 0.3f, 0.008f, Paint.Sky, 0.001f).AsWindow(0.9f),
            Each(3, i => Box(0.022f, 0.32f, 0.02f, Paint.Cream).At((i - 1) * 0.27f, 0, 0)),
            Each(2, i => Box(0.56f, 0.022f, 0.02f, Paint.Cream).At(0, i * 0.3f, 0))).Tip(-22).At(0, 0.14f, -0.18f),
    ];

    /// <summary>
    /// The rafters stand at -0.38, -0.127, 0.127 and 0.38 and so divide the roof into three bays.
    /// The two panes of the front slope fill the outer bays, at -0.253 and 0.253, and leave the
    /// middle one open. Their tilt of 54 degrees follows from the frame, which goes 0.18 back while
    /// it rises 0.13 from eaves to ridge; if either changes, the angle must follow.
    /// </summary>
    private static Shape Greenhouse() =>
    [
        Planter(0.74f, 0.12f, 0.36f, Paint.Teal),
        Each(4, i => Tomato(0.36f + (i % 2 * 0.05f)).Turn(i * 50).At(-0.27f + (i * 0.18f), 0.1f, -0.02f)),
        Corners((x, z) => Box(0.024f, 0.5f, 0.024f, Paint.White).At(x * 0.38f, 0, z * 0.18f)),
        Both(side => Box(0.78f, 0.024f, 0.024f, Paint.White).At(0, 0.49f, side * 0.18f)),
        Box(0.78f, 0.024f, 0.024f, Paint.White).At(0, 0.62f, 0),
        Each(4, i => Both(side => Rod(new((i - 1.5f) * 0.253f, 0.5f, side * 0.18f), new((i - 1.5f) * 0.253f, 0.63f, 0), 0.009f, Paint.White))),
        Each(2, i => Box(0.23f, 0.21f, 0.005f, Paint.Sky, 0.001f).AsWindow().Tip(-54).At(-0.253f + (i * 0.506f), 0.505f, 0.17f)),
        Box(0.74f, 0.36f, 0.006f, Paint.Sky, 0.001f).AsWindow(0.8f).At(0, 0.13f, -0.18f),
    ];

    /// <summary>
    /// Steps of 2.4 radians, close to the golden angle, with a distance growing as the square root
    /// of the index spread the lumps evenly without any random numbers, so the heap is the same
    /// each time. The height falls from 0.116 for the first lump, in the middle, to 0.02 from the
    /// ninth onwards, which makes the cone.
    /// </summary>
    private static Shape CoalHeap() => Each(14, i => Box(0.07f, 0.06f, 0.06f, Paint.Rubber.Tone(i % 4 * 0.05f), 0.014f).Turn(i * 47).Lean(i * 23)
        .At(MathF.Cos(i * 2.4f) * 0.13f * MathF.Sqrt(i / 14f) * 1.2f, 0.02f + (MathF.Max(0, 8 - i) * 0.012f), MathF.Sin(i * 2.4f) * 0.1f * MathF.Sqrt(i / 14f)));

    /// <summary>A lying kettle with a fire door, rivets and a chimney.</summary>
    private static Shape Boiler() =>
    [
        Both(side => Box(0.08f, 0.12f, 0.3f, Paint.Brick).At(side * 0.28f, 0, 0)),
        Cylinder(0.2f, 0.8f, Paint.Terracotta, bevel: 0.03f).Lean(90).At(0.4f, 0.3f, 0),
        Each(4, i => Group(
            Cylinder(0.207f, 0.03f, Paint.Iron),
            Each(10, k => Ball(0.011f, Paint.Iron.Lighter(0.3f), 5).At(0.208f, 0.015f, 0).Turn(k * 36))).Lean(90).At(-0.36f + (i * 0.26f), 0.3f, 0)),
        Cylinder(0.085f, 0.03f, Paint.Iron).Tip(90).At(-0.1f, 0.27f, 0.19f),
        Cylinder(0.055f, 0.01f, Paint.Lamplight.Mix(Paint.Terracotta, 0.3f)).Tip(90).At(-0.1f, 0.27f, 0.217f).AsLamp(),
        Cylinder(0.06f, RoomKit.Height - 0.48f, Paint.Iron).At(0.24f, 0.48f, 0),
        Dial(0.055f).At(0.15f, 0.34f, 0.19f),
        Tube(0.018f, Paint.Brass, new(-0.3f, 0.48f, 0), new(-0.3f, 0.62f, 0), new(-0.52f, 0.62f, 0), new(-0.52f, 0.1f, 0)),
        Shape.Light(0.4f, 0.6f).At(-0.1f, 0.24f, 0.36f),
    ];

    /// <summary>The front half of an engine; nobody asks about the other one.</summary>
    private static Shape Engine() =>
    [
        Box(1.1f, 0.05f, 0.4f, Paint.Red.Darker(0.08f)).At(0, 0.17f, 0),
        Cylinder(0.18f, 0.86f, Paint.Teal, bevel: 0.03f).Lean(90).At(0.4f, 0.4f, 0),
        Each(4, i => Cylinder(0.186f, 0.024f, Paint.Brass.Lighter(0.1f), bevel: 0.004f).Lean(90).At(-0.32f + (i * 0.22f), 0.4f, 0)),
        Cylinder(0.19f, 0.05f, Paint.Ink.Lighter(0.08f)).Lean(90).At(-0.42f, 0.4f, 0),
        Cylinder(0.05f, 0.2f, Paint.Ink.Lighter(0.08f), 0.075f).At(-0.3f, 0.56f, 0),
        Cylinder(0.084f, 0.025f, Paint.Brass).At(-0.3f, 0.75f, 0),
        Lathe(Paint.Brass.Lighter(0.12f), (0.07f, 0), (0.075f, 0.05f), (0.04f, 0.1f), (0, 0.11f)).At(0.02f, 0.57f, 0),
        Box(0.2f, 0.5f, 0.4f, Paint.Teal.Darker(0.12f)).At(0.47f, 0.2f, 0),
        Box(0.12f, 0.15f, 0.01f, Paint.Lamplight, 0.003f).AsLamp(0.8f).At(0.47f, 0.46f, 0.2f),
        Box(0.28f, 0.03f, 0.46f, Paint.Cream).At(0.46f, 0.7f, 0),
        Each(3, i => SpokedWheel(0.12f, Paint.Red, spokes: 4).Moving(Motions.Spin(z: -70)).At(-0.3f + (i * 0.28f), 0.12f, 0.2f)),
        Box(0.62f, 0.022f, 0.014f, Paint.Steel.Lighter(0.3f)).Moving(seconds => Matrix4x4.CreateTranslation(
            0.05f * MathF.Cos((float)seconds * 70 * MathF.PI / 180), -0.05f * MathF.Sin((float)seconds * 70 * MathF.PI / 180), 0)).At(-0.02f, 0.11f, 0.235f),
        Ball(0.04f, 0.04f, 0.04f, Paint.Lamplight, 9).AsLamp().At(-0.48f, 0.6f, 0),
        Steam(0.3f, 3, 0.05f).At(-0.3f, 0.78f, 0),
        Shape.Light(0.4f, 0.6f).At(-0.4f, 0.5f, 0.3f),
    ];

    /// <summary>
    /// The flue starts at 0.42 and is RoomKit.Height - 0.42 long, so it ends exactly at the room's
    /// height; both numbers have to change together.
    /// </summary>
    private static Shape Oven(int look)
    {
        // Look 1 has raw grey clay, look 2 terracotta and any other look cream. The flue reuses
        // the colour, darkened, except at look 1, where it is iron.
        var clay = look == 1 ? Paint.Concrete.Mix(Paint.Terracotta, 0.4f) : look == 2 ? Paint.Terracotta : Paint.Cream;
        // The bricks round the mouth are raised by 0.11, leaned by -90 to 90 degrees in steps of
        // 30 and only then moved to the front. That order makes 0.11 the radius of the arch and
        // (0, 0.2, 0.18) its centre.
        return
        [
            Box(0.48f, 0.16f, 0.42f, look == 3 ? Paint.Teal : Paint.Brick),
            Ball(0.22f, 0.3f, 0.2f, clay, 14).At(0, 0.17f, 0),
            Each(7, i => Box(0.05f, 0.045f, 0.04f, Paint.Brick.Lighter(i % 2 * 0.12f)).At(0, 0.11f, 0).Lean((i - 3) * 30).At(0, 0.2f, 0.18f)),
            Box(0.16f, 0.12f, 0.02f, Paint.Lamplight.Mix(Paint.Terracotta, 0.35f), 0.005f).AsLamp().At(0, 0.17f, 0.185f),
            Cylinder(0.045f, RoomKit.Height - 0.42f, look == 1 ? Paint.Iron : clay.Darker(0.15f)).At(0, 0.42f, -0.08f),
            look == 3 ? Ring(0.14f, 0.02f, Paint.Brass).At(0, 0.38f, 0) : Shape.None,
            Shape.Light(0.45f, 0.6f).At(0, 0.2f, 0.36f),
        ];
    }

    /// <summary>
    /// The pale strip begins at 0.046, just under the crust's top at 0.02 + 0.03 = 0.05, so it
    /// looks like a cut in the crust and does not float above it.
    /// </summary>
    private static Shape Roll() => [Ball(0.042f, 0.03f, 0.034f, 0xE0A050, 8).At(0, 0.02f, 0), Box(0.05f, 0.006f, 0.008f, 0xF7DFA8, 0.002f).Turn(20).At(0, 0.046f, 0)];

    /// <summary>
    /// The two cuts lie at x = -0.018 and 0.018, partly sunk into the rounded top.
    /// </summary>
    private static Shape Loaf() =>
    [
        Ball(0.055f, 0.045f, 0.05f, 0xC98A42, 9).At(0, 0.04f, 0),
        Each(2, i => Box(0.012f, 0.008f, 0.06f, 0xF3D59A, 0.002f).At(-0.018f + (i * 0.036f), 0.078f, 0)),
    ];

    /// <summary>
    /// The base is four fifths of the rim's radius, so the sides flare. The ring sits at 0.08, just
    /// below the upper edge at 0.09, and hides it.
    /// </summary>
    private static Shape Basket(float radius) => [Cylinder(radius * 0.8f, 0.09f, Paint.Wood.Lighter(0.25f), radius), Ring(radius, 0.022f, Paint.Wood).At(0, 0.08f, 0)];

    /// <summary>
    /// The duck faces positive x, where Lean(-90) lays the beak. The wheels have a radius of 0.026
    /// and their centres at 0.026, so they touch y = 0 and the duck can be set straight on a shelf
    /// or table.
    /// </summary>
    private static Shape ToyDuck(Colour colour) =>
    [
        Ball(0.075f, 0.045f, 0.045f, colour, 9).At(0, 0.065f, 0),
        Ball(0.036f, colour, 8).At(0.055f, 0.13f, 0),
        Cylinder(0.014f, 0.035f, Paint.Terracotta, 0.006f).Lean(-90).At(0.084f, 0.125f, 0),
        Both(side => Group(
            Cylinder(0.026f, 0.014f, Paint.Red).Tip(90).At(-0.035f, 0.026f, 0),
            Cylinder(0.026f, 0.014f, Paint.Red).Tip(90).At(0.035f, 0.026f, 0)).At(0, 0, side * 0.042f)),
        Ball(0.006f, Paint.Ink, 5).At(0.068f, 0.142f, 0.03f),
    ];

    /// <summary>
    /// The seed chooses the colour by its remainder and must not be negative. The star is placed at
    /// 0.49 of the size, just inside the front face at 0.5, so it is anchored in the block and
    /// still stands out.
    /// </summary>
    private static Shape ToyBlock(float size, int seed) =>
    [
        Box(size, size, size, Labels[seed % 4], size * 0.12f),
        Board(size * 0.08f, Paint.White, Outline.Star(5, size * 0.32f, size * 0.15f)).At(0, size / 2, size * 0.49f),
    ];

    /// <summary>An oval of rails with a hill and a tunnel; the only train of the station that runs.</summary>
    private static Shape ModelRailway()
    {
        // Half the length of one straight, and so also the x of the centre of each end curve.
        const float half = 0.4f;
        // The radius of the end curves, which puts the straights at z = 0.15 and -0.15. It is a
        // constant, which lets the static function Arc use it without capturing anything.
        const float bend = 0.15f;
        // Turns a fraction of a lap into a point on the oval, at height 0. Sleepers and carriages
        // both use it, so they stay on the same line. A lap starts at the left end of the front
        // straight, goes right, round the right end, back along the rear and round the left end.
        Vector3 At(float way)
        {
            // Both are totals for the whole oval: two straights together make 1.6 and two half
            // circles together about 0.942.
            var (straight, curve) = (4 * half, MathF.Tau * bend);
            // The distance run from the start; a full lap is about 2.542.
            var run = way * (straight + curve);
            // The four cases follow the track in order, and each begins where the one before ends.
            // Halfway round, the run is 0.8 + 0.471 = 1.271, which is the start of the rear
            // straight at (0.4, 0, -0.15). At a full lap the last curve reaches 90 degrees, which
            // is the starting point again, so the loop closes without a jump.
            return run < 2 * half ? new(run - half, 0, bend)
                : run < (2 * half) + (curve / 2) ? Arc(half, 90 - ((run - (2 * half)) / (curve / 2) * 180))
                : run < straight + (curve / 2) ? new((3 * half) + (curve / 2) - run, 0, -bend)
                : Arc(-half, 270 - ((run - straight - (curve / 2)) / (curve / 2) * 180));
        }

        // An angle of 0 points to positive x and 90 to positive z, which is why the right curve
        // runs from 90 down to -90 and the left one from 270 down to 90.
        static Vector3 Arc(float x, float degrees) => new(x + (bend * MathF.Cos(float.DegreesToRadians(degrees))), 0, bend * MathF.Sin(float.DegreesToRadians(degrees)));

        // The argument is a head start in laps. The carriages get 0.1, 0.044 and -0.012, so the
        // engine leads, and they follow about 0.142 apart along the track with bodies 0.1 long.
        Motion Driven(float ahead) => seconds =>
        {
            // One lap lasts 9 seconds. The division is done in double and only the remainder is
            // cut to float, which keeps the motion smooth when the time grows large.
            var way = (float)(((seconds / 9) + ahead) % 1);
            // The direction is taken towards a point a hundredth of a lap ahead. The remainder
            // lets that point wrap, so a carriage at 0.995 looks at 0.005 and not past the end of
            // the track.
            var heading = At((way + 0.01f) % 1) - At(way);
            // The rotation stands on the left and is applied first, so a carriage turns about its
            // own middle and is then carried to its place; the other way round it would circle the
            // table's centre. Z is negated because a positive turn about Y takes positive x
            // towards negative z.
            return Matrix4x4.CreateRotationY(MathF.Atan2(-heading.Z, heading.X)) * Matrix4x4.CreateTranslation(At(way));
        };

        // The layers rest on one another: the table top at 0.26, the grass up to 0.258 + 0.012 =
        // 0.27, the sleepers up to 0.282 and the carriages on that. Changing one thickness means
        // changing those above. The carriages move at height 0 and are lifted afterwards, because
        // At works in the plane of the track.
        return Group(
            Table(1.24f, 0.46f, Paint.Teal, 0.26f),
            Box(1.2f, 0.012f, 0.44f, Paint.Leaf.Lighter(0.1f)).At(0, 0.258f, 0),
            Each(34, i => Sleeper(At(i / 34f), At((i + 0.2f) / 34f)).At(0, 0.27f, 0)),
            Each(3, i => Group(
                Box(0.1f, 0.05f, 0.055f, Labels[i], 0.008f).At(0, 0.02f, 0),
                i == 0
                    ? [Cylinder(0.014f, 0.045f, Paint.Ink).At(0.03f, 0.065f, 0), Box(0.035f, 0.04f, 0.055f, Paint.Terracotta).At(-0.03f, 0.06f, 0)]
                    : Ball(0.035f, 0.02f, 0.022f, Paint.Gold.Lighter(0.2f), 7).At(0, 0.07f, 0),
                Corners((x, z) => Cylinder(0.014f, 0.01f, Paint.Ink).Tip(90).At(x * 0.03f, 0.014f, z * 0.026f))).Moving(Driven(0.1f - (i * 0.056f))).At(0, 0.282f, 0)),
            Ball(0.15f, 0.13f, 0.07f, Paint.Leaf.Darker(0.05f), 10).At(0.16f, 0.27f, -0.02f),
            Each(3, i => Cylinder(0.035f, 0.11f, Paint.Leaf.Darker(0.15f), 0.002f).At(-0.3f + (i * 0.1f), 0.27f, i % 2 * 0.04f)),
            Furnish()).At(0, 0, -0.36f);

        // The sleeper is long in z, and turning it by the direction to a point slightly further on
        // lays it across the track, in the curves too. The angle is formed as in Driven, with the
        // difference in z reversed.
        static Shape Sleeper(Vector3 place, Vector3 next) => Box(0.014f, 0.012f, 0.07f, Paint.Wood.Darker(0.25f), 0.002f).Turn(float.RadiansToDegrees(MathF.Atan2(place.Z - next.Z, next.X - place.X))).At(place);

        // Six toys stand from -0.34 to 0.34, dolls at even places and ducks at odd ones. The place
        // also serves as the doll's seed, so the heads vary.
        static Shape Furnish() =>
        [
            Shelf(0.84f, Paint.Cream).At(0, 0.64f, -0.27f),
            Each(6, i =>
                i % 2 == 0 ? Doll(Labels[i % 4], i).Scale(0.8f).At(-0.34f + (i * 0.136f), 0.64f, -0.21f) : ToyDuck(Labels[i % 4]).Scale(0.7f).At(-0.34f + (i * 0.136f), 0.64f, -0.21f)),
        ];
    }

    /// <summary>A tank of staves on legs, with a swinging spout.</summary>
    private static Shape Tank(int look) =>
    [
        Corners((x, z) => Rod(new(x * 0.23f, 0, z * 0.2f), new(x * 0.19f, 0.34f, z * 0.16f), 0.022f, Paint.Wood.Darker(0.1f))),
        Box(0.54f, 0.035f, 0.5f, Paint.Wood.Lighter(0.1f)).At(0, 0.33f, 0),
        Each(14, i => Box(0.112f, 0.44f, 0.026f, (look == 2 ? Paint.Wood : Paint.Teal).Tone((i % 3 * 0.07f) - 0.03f)).At(0, 0.365f, 0.235f).Turn(i * 360f / 14)),
        Cylinder(0.18f, 0.4f, Paint.Water.Darker(0.1f)).At(0, 0.37f, 0),
        Each(2, i => Ring(0.25f, 0.022f, look == 2 ? Paint.Iron : Paint.Brass).At(0, 0.45f + (i * 0.22f), 0)),
        Cylinder(0.3f, 0.2f, look == 2 ? Paint.Terracotta : Paint.Cream, 0.02f).At(0, 0.8f, 0),
        Ball(0.03f, Paint.Brass, 7).At(0, 1.01f, 0),
        Tube(0.024f, Paint.Brass, new(0.2f, 0.44f, 0.08f), new(0.36f, 0.46f, 0.1f), new(0.42f, 0.38f, 0.1f), new(0.42f, 0.3f, 0.1f)),
        Box(0.02f, 0.3f, 0.012f, Paint.Cream).At(0, 0.42f, 0.25f),
        Box(0.03f, 0.03f, 0.02f, Paint.Red).Moving(Motions.Sway(9, y: 0.08f)).At(0, 0.56f, 0.258f),
    ];

    /// <summary>
    /// The jets end at a radius of 0.13, inside the basin. The motion is applied to all six
    /// together, about the column on which they are centred, so they turn as one crown; the drop
    /// gets its hop first and is then raised above them.
    /// </summary>
    private static Shape Fountain() =>
    [
        Cylinder(0.19f, 0.08f, Paint.Cream, 0.21f), Cylinder(0.175f, 0.012f, Paint.Water.Lighter(0.1f)).At(0, 0.074f, 0),
        Cylinder(0.024f, 0.2f, Paint.Cream, 0.018f).At(0, 0.08f, 0),
        Cylinder(0.03f, 0.025f, Paint.Cream, 0.085f).At(0, 0.24f, 0),
        Cylinder(0.074f, 0.006f, Paint.Water.Lighter(0.2f)).At(0, 0.262f, 0),
        Each(6, i => Tube(0.007f, Paint.Water.Lighter(0.45f), new(0.01f, 0.3f, 0), new(0.05f, 0.34f, 0), new(0.1f, 0.28f, 0), new(0.13f, 0.09f, 0)).Turn(i * 60)).Moving(Motions.Spin(y: 24)),
        Ball(0.016f, Paint.Water.Lighter(0.5f), 7).Shining(0.2f).Moving(Motions.Hop(1, 0.12f)).At(0, 0.32f, 0),
    ];

    /// <summary>Its middle is the origin.</summary>
    private static Shape ClockFace(int look) =>
    [
        Cylinder(0.31f, 0.035f, look == 1 ? Paint.Iron : Paint.Brass, sides: 28).Tip(90),
        Cylinder(0.275f, 0.04f, look == 1 ? Paint.Concrete.Lighter(0.2f) : Paint.Cream, sides: 28).Tip(90),
        Each(12, i => Box(0.022f, i % 3 == 0 ? 0.06f : 0.035f, 0.01f, look == 3 ? Paint.Teal : Paint.Ink, 0.002f).At(0, 0.2f, 0.04f).Lean(i * 30)),
        look == 1 ? Shape.None
            :
            [
                Box(0.024f, 0.15f, 0.01f, Paint.Ink, 0.003f).Moving(Motions.Spin(z: -1.5f)).At(0, 0, 0.052f),
                Box(0.016f, 0.22f, 0.01f, Paint.Red, 0.003f).Moving(Motions.Tick(1, z: -6)).At(0, 0, 0.064f),
            ],
        Cylinder(0.024f, 0.07f, Paint.Brass).Tip(90),
    ];

    /// <summary>
    /// The origin is the pivot and the rod hangs below it, so the swing turns about the upper end
    /// wherever the caller puts it. The bob reaches down to -0.22 - 0.055 = -0.275, so a pivot at
    /// 0.3, as in HaltClock, leaves only 0.025 above the floor.
    /// </summary>
    private static Shape Pendulum() => Group(
        Rod(new(0, 0, 0), new(0, -0.2f, 0), 0.008f, Paint.Brass),
        Cylinder(0.055f, 0.02f, Paint.Brass.Lighter(0.15f)).Tip(90).At(0, -0.22f, 0)).Moving(Motions.Swing(2, z: 22));

    /// <summary>Plays whatever fits under a wing.</summary>
    private static Shape Cuckoo(Colour colour, int seed) =>
    [
        Ball(0.055f, 0.062f, 0.05f, colour, 10).At(0, 0.065f, 0),
        Ball(0.042f, colour.Lighter(0.12f), 9).At(0, 0.145f, 0.01f),
        Cylinder(0.014f, 0.04f, Paint.Gold, 0.002f).Tip(90).At(0, 0.14f, 0.045f),
        Both(side => Ball(0.007f, Paint.Ink, 6).At(side * 0.018f, 0.158f, 0.046f)),
        Both(side => Ball(0.016f, 0.04f, 0.03f, colour.Darker(0.15f), 7).Lean(side * 24).At(side * 0.055f, 0.07f, 0.01f)),
        (seed % 4) switch
        {
            0 => Group(Cylinder(0.04f, 0.045f, Paint.Red), Cylinder(0.042f, 0.008f, Paint.Cream).At(0, 0.04f, 0)).At(0, 0, 0.085f),
            1 => Cylinder(0.008f, 0.1f, Paint.Brass, 0.034f).Tip(64).At(0, 0.12f, 0.06f),
            2 => Group(Ball(0.032f, 0.04f, 0.016f, Paint.Wood, 8), Box(0.012f, 0.09f, 0.01f, Paint.Ink)).Lean(30).At(0, 0.07f, 0.06f),
            _ => Both(side => Cylinder(0.03f, 0.008f, Paint.Brass).Lean(90).At(side * 0.03f, 0.07f, 0.07f)),
        },
    ];
}
