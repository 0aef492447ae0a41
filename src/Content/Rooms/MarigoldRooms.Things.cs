/*
 * Builds the furniture, machines and props of these rooms, each as one Shape put together from
 * simple solids and smaller props. Sock, Piston, Pool, Chest, Cross and Lemonade are building
 * blocks for larger things here, so a change to one shows in its users. Variety comes from
 * arithmetic on the loop index, not from chance, so the same arguments give the same arrangement.
 * Moving parts are shaped at their own origin, given their motion and then placed with At; motion
 * added after At would turn them about the wrong point. Colours such as Navy, Lemon, Enamel and
 * Signals are shared by many props.
 */
using Drossmere.Content.Levels;

namespace Drossmere.Content.Rooms;

/// <summary>What stands in these rooms and nowhere else.</summary>
public static partial class MarigoldRooms
{
    /// <summary>An iron range with a brass rail round its top, which saves the soup.</summary>
    private static Shape Range(Colour colour) =>
    [
        Box(0.84f, 0.05f, 0.3f, Paint.Ink),
        Box(0.86f, 0.3f, 0.34f, colour, 0.024f).At(0, 0.04f, 0),
        Each(2, i => Group(
            Box(0.3f, 0.17f, 0.014f, colour.Lighter(0.14f), 0.006f),
            Box(0.16f, 0.07f, 0.012f, Paint.Lamplight.Mix(Paint.Terracotta, 0.35f), 0.003f).AsLamp(0.8f).At(0, 0.05f, 0.007f),
            Box(0.2f, 0.016f, 0.016f, Paint.Brass).At(0, 0.15f, 0.016f)).At((i * 0.38f) - 0.19f, 0.06f, 0.172f)),
        Each(5, i => Cylinder(0.02f, 0.025f, Paint.Brass).Tip(90).At((i - 2) * 0.15f, 0.285f, 0.17f)),
        Box(0.9f, 0.03f, 0.38f, Paint.Iron.Lighter(0.1f)).At(0, 0.34f, 0),
        Corners((x, z) => Cylinder(0.01f, 0.07f, Paint.Brass).At(x * 0.42f, 0.37f, z * 0.17f)),
        Both(side => Rod(new(-0.42f, 0.435f, side * 0.17f), new(0.42f, 0.435f, side * 0.17f), 0.01f, Paint.Brass)),
        Rod(new(0.32f, 0.36f, -0.06f), new(0.32f, RoomKit.Height, -0.06f), 0.045f, Paint.Iron),
        Shape.Light(0.35f, 0.5f).At(0, 0.14f, 0.34f),
    ];

    /// <summary>
    /// A bowl is 0.03 tall but sits just 0.018 above the last, so the stack nests by 0.012. The
    /// index goes straight into Signals, so count must not exceed its length.
    /// </summary>
    private static Shape Bowls(int count) => Each(count, i => Cylinder(0.03f, 0.03f, Signals[i].Lighter(0.15f), 0.056f).At(0, i * 0.018f, 0));

    /// <summary>
    /// The origin is the rail, and a ladle hangs down from y = 0, so it swings about its hook.
    /// Places are the middles of equal slots: four ladles on a width of 0.8 hang at -0.3, -0.1, 0.1
    /// and 0.3. Halving count as a float keeps odd counts centred, and the growing start keeps the
    /// ladles out of step.
    /// </summary>
    private static Shape Ladles(int count, float width) =>
    [
        Rod(new(-width / 2, 0, 0), new(width / 2, 0, 0), 0.009f, Paint.Brass),
        Each(count, i => Group(
            Rod(new(0, -0.2f, 0), new(0, 0, 0), 0.008f, Paint.Steel.Lighter(0.3f)),
            Ball(0.044f, 0.034f, 0.03f, i % 2 == 0 ? Paint.Copper : Paint.Steel.Lighter(0.3f), 8).At(0, -0.22f, 0.01f)).Moving(Motions.Swing(2.6f, z: 7, start: i * 0.12f)).At((i + 0.5f - (count / 2f)) * width / count, 0, 0.02f)),
    ];

    /// <summary>
    /// Fish lie in two columns, and i / 2 is a whole-number division, so they rise by 0.02 a pair:
    /// fish 0 and 1 at 0.15, fish 2 and 3 at 0.17. The remainder of i * 37 turns them between -20
    /// and 19 degrees, starting -20, 17, 14, 11. They also step forward by 0.028, so the seventh
    /// lies at z = 0.108 and the eighth at 0.136, past the box's half depth of 0.13.
    /// </summary>
    private static Shape FishBox(int fish) =>
    [
        Planter(0.36f, 0.14f, 0.26f, Navy.Lighter(0.15f)), Box(0.3f, 0.01f, 0.2f, Enamel).At(0, 0.12f, 0),
        Each(fish, i => Fish(0.18f, i % 3 == 2 ? 0xF7913D : Silver.Tone(i % 2 * -0.08f)).Turn((i * 37 % 40) - 20).Tip(-50).At((i % 2 * 0.1f) - 0.05f, 0.15f + (i / 2 * 0.02f), -0.06f + (i * 0.028f))),
    ];

    /// <summary>A drum with a crank and a boom over it.</summary>
    private static Shape Winch() =>
    [
        Box(0.56f, 0.05f, 0.34f, Paint.Iron),
        Both(side => Board(0.05f, Paint.Red, (-0.14f, 0), (0.14f, 0), (0.07f, 0.34f), (-0.07f, 0.34f)).Turn(90).At(side * 0.21f, 0.04f, 0)),
        Cylinder(0.1f, 0.36f, Paint.Wood).Lean(90).At(0.18f, 0.24f, 0),
        Each(7, i => Ring(0.108f, 0.04f, Paint.Sand.Tone(i % 2 * 0.1f)).At(0, -0.02f, 0).Lean(90).At((i - 3) * 0.042f, 0.24f, 0)),
        SpokedWheel(0.14f, Lemon, spokes: 4).Turn(90).Moving(Motions.Spin(x: 60)).At(0.26f, 0.24f, 0),
        Rod(new(0, 0.3f, -0.12f), new(0.62f, 0.86f, 0), 0.026f, Lemon), Rod(new(0, 0.34f, 0.02f), new(0.62f, 0.86f, 0.01f), 0.006f, Paint.Ink),
    ];

    /// <summary>Hangs from its origin, full to the last mesh.</summary>
    private static Shape Catch() =>
    [
        Rod(new(0, -0.12f, 0), new(0, 0.08f, 0), 0.007f, Paint.Ink), Ring(0.03f, 0.02f, Paint.Brass).Tip(90).At(0, -0.13f, 0),
        Each(10, i => Fish(0.2f, i % 5 == 3 ? 0xF7913D : Silver.Tone((i % 3 * 0.08f) - 0.08f)).Lean(i * 53).At(MathF.Cos(i * 2.4f) * 0.09f * MathF.Sqrt(i / 3.6f), -0.32f - (MathF.Sin(i * 2.4f) * 0.07f * MathF.Sqrt(i / 3.6f)), 0.05f * MathF.Cos(i * 1.3f))),
        Each(7, i => Tube(0.0055f, Enamel, new(0, -0.13f, 0), new(0.1f, -0.2f, 0), new(0.175f, -0.32f, 0), new(0.1f, -0.45f, 0), new(0, -0.48f, 0)).Turn(i * 360f / 7)),
    ];

    /// <summary>Two berths behind white panels, each with a window of its own.</summary>
    private static Shape Berths() =>
    [
        Box(0.62f, 0.92f, 0.02f, Navy.Lighter(0.25f)).At(0, 0, -0.16f),
        Both(end => Box(0.035f, 0.92f, 0.34f, Enamel).At(end * 0.305f, 0, 0)),
        Each(2, storey => Group(
            Box(0.6f, 0.1f, 0.34f, Enamel),
            Box(0.24f, 0.05f, 0.012f, Paint.Brass.Lighter(0.1f)).At(0, 0.025f, 0.17f),
            Bedding(0.56f, 0.28f, storey == 0 ? Paint.Red : Navy).Scale(1, 0.8f, 1).At(0, 0.1f, 0),
            Porthole(0.08f).At(0.06f, 0.285f, -0.14f),
            Bulb(0.018f).At(-0.2f, 0.32f, -0.12f), Shape.Light(0.25f, 0.4f).At(-0.16f, 0.3f, 0)).At(0, storey * 0.42f, 0)),
        Each(3, i => Cushion(0.035f, 0.3f, 0.035f, Paint.Red.Lighter(i % 2 * 0.1f), 0.015f).At(0.275f - (i * 0.03f), 0.52f, 0.165f)),
    ];

    /// <summary>A basket of corks.</summary>
    private static Shape Corks(float radius) =>
    [
        Cylinder(radius * 0.8f, radius * 0.7f, Paint.Wood.Lighter(0.25f), radius),
        Each(9, i => Cylinder(0.026f, 0.06f, Cork.Tone(i % 3 * 0.06f), 0.032f).Lean((i * 47 % 80) - 40).Turn(i * 50).At(MathF.Cos(i * 2.4f) * radius * 0.6f * MathF.Sqrt(i / 9f), radius * 0.62f, MathF.Sin(i * 2.4f) * radius * 0.6f * MathF.Sqrt(i / 9f))),
    ];

    /// <summary>
    /// Successive bubbles turn by 2.4 radians, about 137.5 degrees, and move out with the square
    /// root of their share, which spreads them evenly instead of crowding the middle. The added
    /// half keeps the first off the centre and the last centre within the radius: with 8 bubbles
    /// and radius 0.2 they lie at 0.05 and 0.194. Sizes cycle through 0.035, 0.049 and 0.063.
    /// </summary>
    private static Shape Foam(int bubbles, float radius) => Each(bubbles, i =>
        Ball(0.035f + (i % 3 * 0.014f), i % 3 == 1 ? 0xDDF3F8 : Paint.White, 8).At(MathF.Cos(i * 2.4f) * radius * MathF.Sqrt((i + 0.5f) / bubbles), 0.01f, MathF.Sin(i * 2.4f) * radius * MathF.Sqrt((i + 0.5f) / bubbles)));

    /// <summary>Two rollers that squeeze whatever goes between them.</summary>
    private static Shape Wringer() =>
    [
        Tub(0.2f, 0.2f, Paint.Steel.Lighter(0.15f), Paint.Water.Lighter(0.2f)),
        Both(side => Box(0.05f, 0.7f, 0.1f, Paint.Red).At(side * 0.27f, 0, 0)), Box(0.6f, 0.05f, 0.12f, Paint.Red.Darker(0.1f)).At(0, 0.68f, 0),
        Each(2, i => Group(
            Cylinder(0.05f, 0.48f, Enamel),
            Box(0.012f, 0.46f, 0.104f, Paint.Sand).At(0, 0.01f, 0)).Lean(90).Moving(Motions.Spin(x: i == 0 ? 70 : -70)).At(0.24f, 0.44f + (i * 0.11f), 0)),
        Box(0.32f, 0.3f, 0.012f, Navy.Lighter(0.3f), 0.003f).Tip(-6).At(0, 0.2f, 0.07f),
        Each(3, i => Box(0.322f, 0.03f, 0.014f, Paint.White, 0.002f).Tip(-6).At(0, 0.26f + (i * 0.07f), 0.068f)),
        SpokedWheel(0.1f, Lemon, spokes: 4).Turn(90).Moving(Motions.Spin(x: 70)).At(0.33f, 0.5f, 0),
    ];

    /// <summary>
    /// The drum is tipped to face the viewer before it gets its motion, so it has to spin about z;
    /// put the motion before the tip and the axis would be y. The red and yellow lumps sit off
    /// centre because a plain disc would not be seen to turn. Its front is at 0.177, ahead of the
    /// steel rim at 0.17, so the rim does not cover it.
    /// </summary>
    private static Shape WashingMachine(Colour colour) =>
    [
        Box(0.33f, 0.36f, 0.3f, colour, 0.024f),
        Cylinder(0.115f, 0.02f, Paint.Steel.Lighter(0.3f)).Tip(90).At(0, 0.16f, 0.15f),
        Group(
            Cylinder(0.09f, 0.012f, Paint.Water),
            Ball(0.05f, 0.014f, 0.03f, Paint.Red, 7).At(0.03f, 0.01f, 0.02f),
            Ball(0.04f, 0.014f, 0.03f, Lemon, 7).At(-0.03f, 0.01f, -0.02f)).Tip(90).Moving(Motions.Spin(z: 150)).At(0, 0.16f, 0.165f),
        Each(3, i => Ball(0.013f, Signals[i], 6).At((i * 0.05f) + 0.02f, 0.32f, 0.152f)),
    ];

    /// <summary>Socks of all hands, by rank.</summary>
    private static Shape SockLine(Vector3 from, Vector3 to, int side) =>
    [
        Rod(from, to, 0.005f, Paint.Ink),
        Each(5, i => Sock(Signals[(i + (side < 0 ? 0 : 2)) % 4]).Scale(side * 1.25f, 1.25f, 1.25f).Moving(Motions.Swing(2, y: 18, start: i * 0.2f)).At(Vector3.Lerp(from, to, (i + 0.45f) / 5.2f))),
    ];

    /// <summary>
    /// Hangs from the top corner of its cuff, with the toe towards +x. SockLine depends on both: it
    /// pins that corner to the line and flips the toe with a negative x scale. The stripes are
    /// 0.026 deep against 0.022 for the cloth, so they show on front and back.
    /// </summary>
    private static Shape Sock(Colour colour) =>
    [
        Board(0.022f, colour, (0, 0), (0.08f, 0), (0.08f, -0.08f), (0.145f, -0.11f), (0.14f, -0.15f), (0.015f, -0.15f), (0, -0.12f)),
        Box(0.078f, 0.022f, 0.026f, Paint.White, 0.002f).At(0.04f, -0.05f, 0), Box(0.078f, 0.022f, 0.026f, Paint.White, 0.002f).At(0.04f, -0.1f, 0),
    ];

    /// <summary>A saddle, two pedals and a belt to the flywheel.</summary>
    private static Shape Pedals() =>
    [
        Box(1.1f, 0.045f, 0.3f, Paint.Wood),
        Rod(new(-0.24f, 0.04f, 0), new(-0.38f, 0.4f, 0), 0.018f, Paint.Red), Cushion(0.17f, 0.045f, 0.11f, Paint.Ink, 0.02f).At(-0.39f, 0.4f, 0),
        Rod(new(-0.24f, 0.16f, 0), new(0.02f, 0.46f, 0), 0.016f, Paint.Red), Rod(new(0.01f, 0.47f, -0.1f), new(0.01f, 0.47f, 0.1f), 0.014f, Paint.Steel),
        Group(
            Cylinder(0.075f, 0.02f, Paint.Brass).Tip(90),
            Both(leg => Group(
                Rod(new(0, 0, leg * 0.04f), new(0, leg * 0.09f, leg * 0.04f), 0.01f, Paint.Steel),
                Box(0.08f, 0.02f, 0.06f, Paint.Ink).At(0, leg * 0.1f, leg * 0.07f)))).Moving(Motions.Spin(z: -100)).At(-0.2f, 0.2f, 0.03f),
        Rod(new(-0.2f, 0.275f, 0.02f), new(0.34f, 0.52f, 0.02f), 0.009f, Paint.Rubber),
        Rod(new(-0.2f, 0.125f, 0.02f), new(0.34f, 0.08f, 0.02f), 0.009f, Paint.Rubber),
        SpokedWheel(0.24f, Lemon, 0.05f).Moving(Motions.Spin(z: -34)).At(0.34f, 0.3f, 0),
        Both(side => Box(0.05f, 0.3f, 0.04f, Paint.Wood.Lighter(0.12f)).At(0.34f, 0.03f, side * 0.1f)),
    ];

    /// <summary>
    /// Radius sets the widths alone; heights are fixed. The rod starts at 0.1 inside a cylinder
    /// 0.18 tall, so even 0.05 higher its lower end stays hidden, and 0.05 lower its red head is at
    /// 0.24, still clear of the collar's top at 0.19. Callers pass different start values, thirds
    /// in Pistons and quarters in Ethel, so that neighbours do not move together.
    /// </summary>
    private static Shape Piston(float radius, float start) =>
    [
        Cylinder(radius, 0.18f, Paint.Steel.Lighter(0.15f)), Cylinder(radius * 1.14f, 0.03f, Paint.Brass).At(0, 0.16f, 0),
        Group(
            Cylinder(radius * 0.4f, 0.2f, Paint.Steel.Lighter(0.35f)),
            Cylinder(radius * 0.8f, 0.045f, Paint.Red).At(0, 0.19f, 0)).Moving(Motions.Sway(1.5f, y: 0.05f, start: start)).At(0, 0.1f, 0),
    ];

    /// <summary>
    /// The layers overlap by 0.01: the base ends at 0.07 where the block starts at 0.06, and the
    /// block ends at 0.26 where the pistons start at 0.25. Dividing by 3f matters, since whole
    /// numbers would give all three pistons start 0 and move them as one. The wheel is turned by 90
    /// degrees so that its axle lies along x, which is why it spins about x. The pipe ends at
    /// RoomKit.Height and so follows the ceiling.
    /// </summary>
    private static Shape Pistons() =>
    [
        Box(0.86f, 0.07f, 0.36f, Paint.Iron), Box(0.78f, 0.2f, 0.3f, Paint.Terracotta, 0.02f).At(0, 0.06f, 0),
        Each(6, i => Ball(0.014f, Paint.Iron.Lighter(0.3f), 5).At((i - 2.5f) * 0.13f, 0.22f, 0.15f)),
        Each(3, i => Piston(0.09f, i / 3f).At((i - 1) * 0.25f, 0.25f, 0)),
        SpokedWheel(0.19f, Lemon, 0.06f).Turn(90).Moving(Motions.Spin(x: 240)).At(0.47f, 0.22f, 0),
        Tube(0.02f, Paint.Copper, new(-0.42f, 0.12f, 0.08f), new(-0.52f, 0.12f, 0.08f), new(-0.52f, 0.8f, -0.1f), new(-0.52f, RoomKit.Height, -0.1f)),
    ];

    /// <summary>Four pistons, eleven horses and a name.</summary>
    private static Shape Ethel() =>
    [
        Box(1.2f, 0.07f, 0.42f, Paint.Ink.Lighter(0.08f)), Box(1.22f, 0.02f, 0.44f, Paint.Brass).At(0, 0.06f, 0),
        Cushion(0.9f, 0.38f, 0.36f, Paint.Teal, 0.07f).At(-0.12f, 0.07f, 0),
        Both(side => Box(0.03f, 0.39f, 0.37f, Paint.Brass, 0.01f).At((side * 0.3f) - 0.12f, 0.07f, 0)),
        Each(4, i => Piston(0.075f, i * 0.25f).At(-0.42f + (i * 0.2f), 0.43f, -0.02f)),
        Box(0.48f, 0.17f, 0.02f, Paint.Brass.Lighter(0.15f), 0.008f).At(-0.12f, 0.17f, 0.18f),
        PipeLetters.Write("ETHEL", 0.1f, 0x8E2F2A, 0.0095f).At(-0.12f, 0.205f, 0.195f),
        Group(SpokedWheel(0.27f, Paint.Red, 0.07f), Ring(0.25f, 0.02f, Paint.Brass).Tip(90).At(0, 0, 0.03f)).Turn(90).Moving(Motions.Spin(x: 160)).At(0.5f, 0.32f, 0),
        Lathe(Paint.Brass.Lighter(0.1f), (0.07f, 0), (0.075f, 0.06f), (0.04f, 0.11f), (0, 0.12f)).At(0.27f, 0.43f, 0.04f),
        Both(side => Bulb(0.022f).At(-0.12f + (side * 0.37f), 0.3f, 0.18f)),
        Steam(0.26f, 3, 0.04f).At(0.27f, 0.58f, 0), Shape.Light(0.45f, 0.7f).At(-0.1f, 0.34f, 0.4f),
    ];

    /// <summary>
    /// Eight fruits fill a grid of three by three from the back, with i % 3 as the column and i / 3
    /// as the row. The last one, i = 7, lands in the middle of the front row and is raised by 0.04
    /// to top the heap; the ninth place stays empty.
    /// </summary>
    private static Shape FruitCrate(Colour fruit) =>
    [
        Planter(0.24f, 0.11f, 0.2f, Paint.Oak.Lighter(0.1f)),
        Each(8, i => Ball(0.038f, fruit.Tone(i % 3 * 0.05f), 7).At(((i % 3) - 1) * 0.066f, 0.11f + (i == 7 ? 0.04f : 0), ((i / 3) - 1) * 0.055f)),
    ];

    /// <summary>Seen from behind, its boot full of melons.</summary>
    private static Shape Car(Colour colour) =>
    [
        Both(side => Both(end => Cylinder(0.085f, 0.07f, Paint.Rubber).Lean(90).At((side * 0.25f) + 0.035f, 0.085f, (end * 0.13f) - 0.02f))),
        Cushion(0.6f, 0.2f, 0.46f, colour, 0.06f).At(0, 0.07f, 0), Cushion(0.5f, 0.2f, 0.2f, colour.Lighter(0.12f), 0.06f).At(0, 0.24f, -0.14f),
        Box(0.48f, 0.014f, 0.2f, Paint.Ink, 0.002f).At(0, 0.264f, 0.09f),
        Cushion(0.52f, 0.04f, 0.22f, colour, 0.018f).Tip(-66).At(0, 0.36f, -0.04f),
        Each(6, i => Ball(0.06f, 0.05f, 0.05f, i % 3 == 0 ? Paint.Red : i % 3 == 1 ? Paint.Leaf : 0xF7913D, 8).At(((i % 3) - 1) * 0.14f, 0.3f, 0.04f + (i / 3 * 0.09f))),
        Both(side => Box(0.07f, 0.045f, 0.016f, Paint.Red).At(side * 0.22f, 0.16f, 0.225f)),
        Box(0.17f, 0.05f, 0.012f, Paint.White).At(0, 0.14f, 0.228f),
        Box(0.6f, 0.03f, 0.04f, Paint.Steel.Lighter(0.3f)).At(0, 0.08f, 0.22f),
    ];

    /// <summary>
    /// Side picks the colours first: below zero gives a red stall with red and orange fruit,
    /// otherwise look decides between teal and navy, and the fruit is green and yellow. In a heap
    /// the third fruit has the x and z of the first and lies 0.035 higher. The scale applies to the
    /// stall alone, so fruit and bulbs are in final measures and must be moved by hand if it
    /// changes. Bulbs come with look 3; Shape.None fills the place for the others.
    /// </summary>
    private static Shape Booth(int look, int side) =>
    [
        Stall(0.72f, look == 2 ? Paint.Wood : Enamel, side < 0 ? Paint.Red : look == 2 ? Paint.Teal : Navy).Scale(0.78f, 0.6f, 0.95f),
        Each(4, i => Each(3, k => Ball(0.033f, side < 0 ? (i % 2 == 0 ? Paint.Red : 0xF7913D) : (i % 2 == 0 ? Paint.Leaf.Lighter(0.15f) : Lemon), 7).At(((i - 1.5f) * 0.135f) + (k % 2 * 0.05f) - 0.02f, 0.215f + (k == 2 ? 0.035f : 0), 0.04f + (k % 2 * 0.02f)))),
        look == 3 ? Each(4, i => Bulb(0.014f).At((i - 1.5f) * 0.16f, 0.395f, 0.23f)) : Shape.None,
    ];

    /// <summary>
    /// Chains, pan and fish share one group whose origin is the hook, so they bob as one while dial
    /// and needle keep still. The chains end 0.085 out at -0.15, just inside the pan's rim, which
    /// has radius 0.1 and its top at -0.155. The needle leans about its foot, which sits on the
    /// centre of the dial.
    /// </summary>
    private static Shape HangingScales() =>
    [
        Cylinder(0.06f, 0.025f, Paint.Iron), Cylinder(0.014f, 0.5f, Paint.Red),
        Group(Cylinder(0.07f, 0.03f, Paint.Red), Cylinder(0.058f, 0.036f, Paint.White)).Tip(90).At(0, 0.44f, 0.01f),
        Box(0.008f, 0.045f, 0.008f, Paint.Red).Lean(-40).At(0, 0.44f, 0.05f),
        Group(
            Each(3, i => Rod(new(0, 0, 0), new(0.085f, -0.15f, 0), 0.004f, Paint.Brass).Turn(i * 120)),
            Cylinder(0.06f, 0.025f, Paint.Brass, 0.1f).At(0, -0.18f, 0),
            Fish(0.14f, Silver).At(0, -0.13f, 0.02f)).Moving(Motions.Sway(2.2f, y: 0.012f)).At(0, 0.38f, 0.05f),
    ];

    /// <summary>A screw that turns sunshine into a drink.</summary>
    private static Shape LemonPress() =>
    [
        Both(side => Box(0.05f, 0.6f, 0.07f, Paint.Red).At(side * 0.2f, 0, 0)), Box(0.5f, 0.06f, 0.1f, Paint.Red.Darker(0.1f)).At(0, 0.56f, 0),
        Barrel(0.16f, 0.26f, Paint.Wood.Lighter(0.2f), Paint.Brass).At(0, 0.06f, 0), Box(0.44f, 0.06f, 0.26f, Paint.Wood),
        Each(9, i => Ball(0.036f, 0.03f, 0.03f, Lemon, 7).At(MathF.Cos(i * 2.4f) * 0.1f * MathF.Sqrt(i / 9f), 0.335f, MathF.Sin(i * 2.4f) * 0.1f * MathF.Sqrt(i / 9f))),
        Group(
            Cylinder(0.12f, 0.03f, Paint.Brass),
            Cylinder(0.022f, 0.32f, Paint.Steel.Lighter(0.2f)),
            Rod(new(-0.17f, 0.3f, 0), new(0.17f, 0.3f, 0), 0.014f, Paint.Brass),
            Both(side => Ball(0.03f, Lemon, 7).At(side * 0.17f, 0.3f, 0)))
            .Moving(Motions.Spin(y: 50).Then(Motions.Sway(4, y: 0.02f))).At(0, 0.39f, 0),
        Rod(new(0, 0.11f, 0.14f), new(0, 0.09f, 0.22f), 0.016f, Paint.Brass), Lemonade().At(0, 0, 0.23f),
    ];

    /// <summary>
    /// The white top is 0.035 wide in radius against 0.034 for the rim, so it covers the edge of
    /// the glass. It ends at 0.075 + 0.014 = 0.089, just below the 0.09 at which LemonPress ends
    /// its spout; a taller glass would run into it.
    /// </summary>
    private static Shape Lemonade() =>
    [
        Cylinder(0.026f, 0.085f, Lemon.Lighter(0.25f), 0.034f),
        Cylinder(0.035f, 0.014f, Paint.White).At(0, 0.075f, 0),
        Rod(new(0, 0.07f, 0), new(0.025f, 0.14f, 0), 0.005f, Paint.Red),
    ];

    /// <summary>
    /// Boxes stand on their base, so both bars are lowered by half their height, 0.16 and 0.5 of
    /// the size. That puts the middle of the cross on the origin, and FirstAid and Cabinet place it
    /// by that point.
    /// </summary>
    private static Shape Cross(float size) =>
    [
        Box(size, size * 0.32f, 0.012f, Paint.Red, 0.002f).At(0, size * -0.16f, 0),
        Box(size * 0.32f, size, 0.012f, Paint.Red, 0.002f).At(0, size * -0.5f, 0),
    ];

    /// <summary>
    /// The cross is centred at 0.355 of the size, a little beyond the front at 0.35. With size 0.2
    /// the front is at 0.07 and the cross, 0.012 thick, reaches 0.077, so it stays visible. The
    /// handle's thickness does not scale with the rest.
    /// </summary>
    private static Shape FirstAid(float size) =>
    [
        Box(size * 1.2f, size, size * 0.7f, Paint.White, 0.02f),
        Cross(size * 0.5f).At(0, size * 0.5f, size * 0.355f),
        Box(size * 0.4f, 0.03f, 0.03f, Paint.Red).At(0, size, 0),
    ];

    /// <summary>
    /// Doors 0.125 wide at 0.068 to either side leave a gap of 0.011 between them. Their faces are
    /// at 0.129, exactly where the back of the cross begins. The bottles take Signals 1 to 3, so
    /// that array needs at least four entries.
    /// </summary>
    private static Shape Cabinet() =>
    [
        Box(0.3f, 0.78f, 0.24f, Paint.White, 0.018f), Both(side => Box(0.125f, 0.7f, 0.014f, 0xE3F1EE, 0.005f).At(side * 0.068f, 0.04f, 0.122f)),
        Cross(0.13f).At(0, 0.56f, 0.135f), Both(side => Ball(0.012f, Paint.Brass, 6).At(side * 0.02f, 0.34f, 0.135f)),
        Each(3, i => Bottle(0.11f, Signals[i + 1]).At((i - 1) * 0.075f, 0.78f, 0)),
    ];

    /// <summary>Rocks against the waves, so that its guest lies still.</summary>
    private static Shape SpaChair()
    {
        // The side view of the seat from head to foot. The four cushions below span neighbouring
        // points and the struts start from all but the first, so adding a point means raising both
        // counts of 4.
        Vector3[] line = [new(-0.42f, 0.52f, 0), new(-0.2f, 0.24f, 0), new(0, 0.17f, 0), new(0.16f, 0.24f, 0), new(0.4f, 0.16f, 0)];
        // Each runner is a curve through seven points, x from -0.405 to 0.405, and rises from 0.02
        // in the middle to about 0.11 at the ends. The struts lean inwards, as their feet stand at
        // 0.8 of the x they start from. The motion is put on the whole group, so frame, cushions
        // and pillow tilt together about the floor beneath the middle.
        return Group(
            Both(side => Tube(0.018f, Paint.Brass, [.. Enumerable.Range(-3, 7).Select(i => i * 0.135f).Select(x => new Vector3(x, 0.02f + (x * x * 0.55f), side * 0.14f))])),
            Each(4, i => Both(side => Rod(line[i + 1] + new Vector3(0, 0, side * 0.14f), new Vector3(line[i + 1].X * 0.8f, 0.04f, side * 0.14f), 0.012f, Paint.Brass))),
            Each(4, i =>
            {
                // From the first point to the second this is (0.22, -0.28): 0.356 long and sloping
                // down by about 52 degrees.
                var way = line[i + 1] - line[i];
                // The extra 0.04 of length lets neighbours overlap, so no gap opens where the
                // slope changes. Lean takes degrees, hence the conversion. A cushion stands on its
                // base, so its thickness lies above the line, not astride it.
                return Cushion(way.Length() + 0.04f, 0.07f, 0.34f, i % 2 == 0 ? Paint.Red.Lighter(0.1f) : Enamel, 0.03f, detail: 1).Lean(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))).At((line[i] + line[i + 1]) / 2);
            }),
            Cushion(0.1f, 0.13f, 0.26f, Paint.White, 0.045f, detail: 1).Lean(40).At(-0.36f, 0.46f, 0)).Moving(Motions.Swing(3.4f, z: 6));
    }

    /// <summary>
    /// Four strips lie edge to edge from -0.464 to 0.176 of the width and leave the right end bare
    /// for work. The hanging strips use the same x and the same colour order, so the stripes seem
    /// to run on over the edge. Both sets end 0.01 above WorktopHeight; change one offset and the
    /// fold comes apart.
    /// </summary>
    private static Shape CuttingTable(float width) =>
    [
        Table(width, 0.36f, Paint.Wood),
        Each(4, i => Box(width * 0.16f, 0.012f, 0.37f, i % 2 == 0 ? Paint.Red : Paint.White, 0.003f).At((i - 2.4f) * width * 0.16f, WorktopHeight - 0.002f, 0.004f)),
        Each(4, i => Box(width * 0.16f, 0.16f, 0.012f, i % 2 == 0 ? Paint.Red : Paint.White, 0.003f).At((i - 2.4f) * width * 0.16f, WorktopHeight - 0.15f, 0.186f)),
    ];

    /// <summary>Half full of hot air and already at the ceiling.</summary>
    private static Shape Balloon()
    {
        // Sets both the angle a strip covers and the step by which strips are turned, 30 degrees
        // here. Keep it a multiple of four so the colours repeat cleanly: with 9, the last strip
        // would be red beside the red first one.
        const int gores = 12;
        // Used in turn with i % 4, so the number of colours and that 4 belong together.
        Colour[] silk = [Paint.Red, Lemon, Navy, Enamel];
        // Bends a flat sheet, 1 wide and 8 long, into one strip of the envelope, facing +z. The 8
        // here and the 4 and 8 in the first line of the lambda describe the same length and must
        // change together.
        Shape Gore(Colour colour) => Sheet(1, 8, colour, 1).Bend(point =>
        {
            // The sheet lies about its centre, so x from -0.5 to 0.5 becomes -15 to 15 degrees,
            // and z from -4 to 4 becomes a share of the way from 0 to 1.
            var (angle, way) = (point.X * MathF.Tau / gores, (point.Z + 4) / 8);
            // Zero at the start, so the crown closes to a point. The power moves the widest place,
            // 0.42, up to about 0.45 of the way, and the factor 0.94 stops the sine short of zero,
            // which leaves a mouth of about 0.079 at the end.
            var width = MathF.Sin(MathF.Pow(way, 0.8f) * MathF.PI * 0.94f) * 0.42f;
            // The way runs downwards: 0 is the crown at 0.86 and 1 the mouth at y = 0. The 0.72
            // acts on the strip's own outward direction, before it is turned into place, so its
            // middle line reaches out 0.42 * 0.72 = 0.302 at most.
            return new Vector3(MathF.Sin(angle) * width, 0.86f * (1 - way), MathF.Cos(angle) * width * 0.72f);
        });
        // The envelope breathes by 2.5 percent along x, once in about 3.7 seconds. It is scaled
        // before it is raised by 0.3, while its axis is on x = 0, so it stays centred over the
        // basket. The ropes end at 0.34, a little above the mouth, so they reach into the silk.
        return
        [
            Group(Each(gores, i => Gore(silk[i % 4]).Turn(i * 360f / gores))).Moving(seconds => Matrix4x4.CreateScale(1 + (0.025f * (float)Math.Sin(seconds * 1.7)), 1, 1)).At(0, 0.3f, 0),
            Cylinder(0.1f, 0.14f, Paint.Wood.Lighter(0.2f), 0.12f), Ring(0.12f, 0.025f, Paint.Wood).At(0, 0.13f, 0),
            Each(4, i => Rod(new(0.1f, 0.14f, 0), new(0.07f, 0.34f, 0), 0.005f, Paint.Ink).Turn((i * 90) + 45)),
            Fire(0.07f).At(0, 0.18f, 0),
        ];
    }

    /// <summary>Water that shines by itself, with weeds, sand and whoever lives in it.</summary>
    private static Shape Pool(float width, float height, int fish) =>
    [
        Box(width, height, 0.02f, 0x63CDEB, 0.002f).Shining(0.32f).At(0, 0, -0.1f),
        Box(width, 0.04f, 0.2f, Paint.Sand.Lighter(0.1f), 0.01f),
        Each((int)(width / 0.13f), i => Leaf(0.16f + (i * 5 % 4 * 0.05f), Paint.Leaf.Tone((i % 3 * 0.1f) - 0.1f)).Moving(Motions.Swing(3, z: 9, start: i * 0.2f)).At((i + 0.5f - ((int)(width / 0.13f) / 2f)) * 0.13f, 0.03f, -0.05f)),
        Each(fish, i => Fish(0.13f + (i % 2 * 0.03f), Signals[i % 3].Lighter(0.08f)).Scale(i % 2 == 0 ? 1 : -1, 1, 1).Moving(Motions.Sway(5 + i, x: width * 0.09f, y: 0.015f, start: i * 0.3f))
            .At((i + 0.5f - (fish / 2f)) * width * 0.8f / fish, height * (0.42f + (i * 3 % 4 * 0.13f)), 0.03f)),
        Each(3, i => Ball(0.013f, Paint.White, 6).Shining(0.3f).Moving(Motions.Travel(2.6f, new Vector3(0, height * 0.8f, 0), start: i / 3f)).At(width * 0.36f, 0.05f, 0.02f)),
        Shape.Light(0.7f, 0.9f).At(0, height * 0.6f, 0.25f),
    ];

    /// <summary>
    /// The cupboards are as wide as their spacing, 0.34, so they join into one base 1.02 wide.
    /// Everything above starts at WorktopHeight. The posts end at 0.44 and the rails begin at 0.43,
    /// so they overlap, while the water stops at 0.42 below them.
    /// </summary>
    private static Shape FishTank() =>
    [
        Each(3, i => Cupboard(0.34f, Navy).At((i - 1) * 0.34f, 0, 0)),
        Pool(0.94f, 0.42f, 4).At(0, WorktopHeight, 0),
        Corners((x, z) => Box(0.022f, 0.44f, 0.022f, Paint.Brass).At(x * 0.48f, WorktopHeight, z * 0.11f)),
        Both(side => Box(0.98f, 0.026f, 0.026f, Paint.Brass).At(0, WorktopHeight + 0.43f, side * 0.11f)),
    ];

    /// <summary>
    /// Depth does the work here: the water lies behind at z = -0.5 and beyond, the ray swims at
    /// -0.34, and the hoops stand at -0.4, -0.25 and -0.1.
    /// </summary>
    private static Shape GlassTunnel()
    {
        // Gives a point on the arch, from the left foot at way 0 over the top at (0, 0.86) to the
        // right foot at way 1. The power of 0.6 makes the sides steeper than a half ellipse. Max
        // is needed at the right foot: the sine of a float pi comes out slightly below zero, and a
        // negative number to a broken power is NaN, which would spoil the tube.
        Vector3 Arch(float way, float z) => new(-0.6f * MathF.Cos(way * MathF.PI), 0.86f * MathF.Pow(MathF.Max(0, MathF.Sin(way * MathF.PI)), 0.6f), z);
        // Thirteen points, k from 0 to 12, include both feet of a hoop. The five long bars use
        // sixths of the way and leave the feet out; a sixth is two twelfths, so the bars cross the
        // hoops exactly at tube points.
        return
        [
            Pool(1.32f, 0.98f, 5).At(0, 0, -0.5f),
            Each(3, i => Tube(0.018f, Paint.White, [.. Enumerable.Range(0, 13).Select(k => Arch(k / 12f, -0.4f + (i * 0.15f)))])),
            Each(5, i => Rod(Arch((i + 1) / 6f, -0.42f), Arch((i + 1) / 6f, -0.08f), 0.012f, Paint.White)),
            Ray().Moving(Motions.Swing(7, z: 14).Then(Motions.Sway(14, x: 0.24f))).At(0, 0.52f, -0.34f),
            Seaside.Starfish(0.13f).At(-0.48f, 0.01f, -0.24f), Seaside.Starfish(0.1f, Lemon).At(0.46f, 0.01f, -0.2f),
        ];
    }

    /// <summary>Looks through the glass at the visitors.</summary>
    private static Shape Ray() =>
    [
        Board(0.035f, 0x6E86BE, (0, 0.15f), (0.1f, 0.11f), (0.27f, 0.03f), (0.12f, -0.06f), (0.03f, -0.12f), (0.012f, -0.3f), (-0.012f, -0.3f), (-0.03f, -0.12f), (-0.12f, -0.06f), (-0.27f, 0.03f), (-0.1f, 0.11f)),
        Ball(0.1f, 0.1f, 0.022f, Enamel, 9).At(0, 0.02f, 0.012f),
        Both(side => Ball(0.015f, 0.02f, 0.01f, Paint.Ink, 6).At(side * 0.036f, 0.06f, 0.034f)),
        Tube(0.005f, Paint.Ink, new(-0.035f, 0.015f, 0.036f), new(-0.015f, 0, 0.036f), new(0.015f, 0, 0.036f), new(0.035f, 0.015f, 0.036f)),
    ];

    /// <summary>Hangs from its origin on a chain.</summary>
    private static Shape DivingBell() =>
    [
        Each(3, i => Ring(0.018f, 0.012f, Paint.Iron).Tip(90).Turn(i * 90).At(0, -0.02f - (i * 0.034f), 0)),
        Lathe(Paint.Brass.Mix(Paint.Copper, 0.35f), (0.19f, -0.46f), (0.2f, -0.43f), (0.185f, -0.26f), (0.13f, -0.14f), (0.05f, -0.1f), (0, -0.1f)),
        Ring(0.19f, 0.03f, Paint.Brass.Lighter(0.1f)).At(0, -0.46f, 0),
        Each(3, i => Group(
            Cylinder(0.06f, 0.02f, Paint.Brass.Lighter(0.1f)),
            Cylinder(0.045f, 0.026f, Paint.Lamplight).AsLamp(0.8f)).Tip(90).At(0, -0.3f, 0.176f).Turn((i - 1) * 60)),
    ];

    /// <summary>Has caught something better than fish.</summary>
    private static Shape Crane() =>
    [
        Cylinder(0.16f, 0.07f, Paint.Iron),
        Cylinder(0.06f, 0.56f, Paint.Red, 0.045f).At(0, 0.06f, 0),
        Cushion(0.17f, 0.16f, 0.18f, Paint.Red, 0.03f).At(-0.06f, 0.44f, 0),
        Rod(new(0, 0.56f, 0), new(0.46f, 0.74f, 0.04f), 0.028f, Lemon), Rod(new(0, 0.44f, 0), new(0.3f, 0.67f, 0.025f), 0.014f, Lemon),
        Group(
            Rod(new(0, 0.18f, 0), new(0, 0.42f, 0), 0.006f, Paint.Ink), Both(side => Rod(new(side * 0.12f, 0.08f, 0), new(0, 0.2f, 0), 0.006f, Paint.Ink)),
            Chest(0.28f)).Moving(Motions.Sway(7, y: 0.05f)).At(0.46f, 0.27f, 0.04f),
        Each(2, i => Ball(0.014f, Paint.Water, 6).Moving(Motions.Travel(1.1f, new Vector3(0, -0.2f, 0), start: i * 0.5f, shrinks: true)).At(0.4f + (i * 0.1f), 0.24f, 0.06f)),
        Cylinder(0.14f, 0.008f, Paint.Water).Scale(1.2f, 1, 0.8f).At(0.46f, 0.003f, 0.04f),
    ];

    /// <summary>
    /// The lid is a whole cylinder laid along x; it grows from its foot towards -x, so it starts at
    /// half the width to end up centred. It is flattened before it is tipped open, because a later
    /// squash would skew the tilt, and placed at the back edge last. The bands are slightly larger
    /// than the box, 0.41 against 0.4 and 0.62 against 0.6, so they show on its faces.
    /// </summary>
    private static Shape Chest(float width) =>
    [
        Box(width, width * 0.4f, width * 0.6f, Paint.Wood),
        Both(side => Box(width * 0.08f, width * 0.41f, width * 0.62f, Paint.Brass).At(side * width * 0.36f, 0, 0)),
        Coins(width * 0.34f, 8).At(0, width * 0.38f, 0.02f),
        Group(Cylinder(width * 0.3f, width, Paint.Wood.Lighter(0.08f)).Lean(90).At(width / 2, 0, 0)).Scale(1, 0.6f, 1).Tip(-40).At(0, width * 0.56f, width * -0.34f),
        Box(width * 0.14f, width * 0.16f, 0.02f, Paint.Gold).At(0, width * 0.2f, width * 0.31f),
    ];

    /// <summary>Never quite at rest.</summary>
    private static Shape Jelly(float size, Colour colour, float start) =>
    [
        Cylinder(size * 0.62f, 0.014f, Paint.White),
        Group(
            Each(7, i => Cylinder(size * 0.19f, size * 0.6f, colour.Tone(i % 2 * 0.07f), size * 0.13f, sides: 5).At(size * 0.32f, 0, 0).Turn(i * 360f / 7)),
            Cylinder(size * 0.36f, size * 0.66f, colour.Lighter(0.08f), size * 0.28f, sides: 9),
            Ball(size * 0.13f, Paint.Red, 7).At(0, size * 0.74f, 0)).Moving(Motions.Swing(0.9f, x: 3, z: 6, start: start)).At(0, 0.014f, 0),
    ];

    /// <summary>
    /// The horn and the brown disc in its throat share the same tip, turn and place, so change them
    /// together or the disc leaves the horn; the disc is first raised by 0.175 along the horn's
    /// axis. The horn's outline climbs to 0.21 and returns to the axis at 0.12, which gives it an
    /// inner wall. The white mark on the record sits off centre so the spin can be seen. Two notes
    /// start half a trip apart, so one follows the other.
    /// </summary>
    private static Shape Gramophone() =>
    [
        Box(0.26f, 0.11f, 0.24f, Paint.Wood.Lighter(0.05f)), Box(0.28f, 0.02f, 0.26f, Paint.Brass).At(0, 0.1f, 0),
        Group(
            Cylinder(0.1f, 0.012f, Paint.Ink),
            Cylinder(0.035f, 0.014f, Paint.Red),
            Box(0.05f, 0.014f, 0.01f, Paint.White).At(0.06f, 0.001f, 0)).Moving(Motions.Spin(y: 200)).At(0, 0.12f, 0.01f),
        Tube(0.016f, Paint.Brass, new(0.09f, 0.15f, 0), new(0.13f, 0.22f, -0.05f), new(0.08f, 0.3f, -0.08f)),
        Lathe(Paint.Brass.Lighter(0.1f), (0.02f, 0), (0.035f, 0.08f), (0.08f, 0.15f), (0.17f, 0.2f), (0.175f, 0.21f), (0.09f, 0.165f), (0, 0.12f)).Tip(58).Turn(-24).At(0.09f, 0.27f, -0.08f),
        Cylinder(0.1f, 0.012f, 0x9C5F2A, 0.13f).At(0, 0.175f, 0).Tip(58).Turn(-24).At(0.09f, 0.27f, -0.08f),
        Each(2, i => Group(
            Ball(0.02f, 0.016f, 0.012f, Paint.Ink, 6),
            Box(0.007f, 0.075f, 0.007f, Paint.Ink).At(0.016f, 0, 0)).Moving(Motions.Travel(2.8f, new Vector3(0.08f, 0.22f, 0.05f), start: i * 0.5f, shrinks: true)).At(-0.02f + (i * 0.07f), 0.4f, 0.1f)),
    ];

    /// <summary>
    /// The big drum is built upright, then tipped to face the viewer and raised by its radius,
    /// 0.15, to rest on the floor. Its skin ends at z = 0.123, and the star is set at 0.126 to stay
    /// in front. The cymbals get their swing before they are lifted, so they rock on top of their
    /// stands instead of swinging about the floor, and their opposite start values keep them out of
    /// step.
    /// </summary>
    private static Shape DrumKit() =>
    [
        Group(
            Cylinder(0.15f, 0.14f, Paint.Red),
            Cylinder(0.153f, 0.02f, Paint.Brass),
            Cylinder(0.153f, 0.02f, Paint.Brass).At(0, 0.12f, 0),
            Cylinder(0.135f, 0.005f, Enamel).At(0, 0.138f, 0)).Tip(90).At(0, 0.15f, -0.02f),
        Board(0.01f, Paint.Gold, Outline.Star(8, 0.08f, 0.045f)).At(0, 0.15f, 0.126f),
        Both(side => Group(Cylinder(0.075f, 0.08f, Paint.Red), Cylinder(0.077f, 0.014f, Enamel).At(0, 0.07f, 0)).Tip(16).At(side * 0.09f, 0.3f, -0.02f)),
        Both(side => Group(
            Cylinder(0.008f, 0.46f, Paint.Steel),
            Cylinder(0.09f, 0.01f, Paint.Brass.Lighter(0.15f), 0.02f).Moving(Motions.Swing(0.8f, z: 9, start: side * 0.25f)).At(0, 0.46f, 0)).At(side * 0.22f, 0, -0.04f)),
    ];

    /// <summary>Breathes on a stool.</summary>
    private static Shape Accordion() =>
    [
        Stool(0.18f, Paint.Ink),
        Group(
            Each(5, i => Box(0.02f, 0.19f, 0.12f, i % 2 == 0 ? Enamel : Paint.Red).At((i - 2) * 0.026f, 0, 0)),
            Both(side => Group(
                Box(0.07f, 0.22f, 0.14f, Navy, 0.014f),
                Each(4, i => Box(0.012f, 0.03f, 0.02f, Paint.White, 0.002f).At(side * 0.02f, 0.03f + (i * 0.045f), 0.07f))).At(side * 0.105f, -0.01f, 0)))
            .Moving(seconds => Matrix4x4.CreateScale(1.1f + (0.22f * (float)Math.Sin(seconds * 2.2)), 1, 1)).At(0, 0.2f, 0),
    ];

    /// <summary>
    /// Hangs below its ceiling rod, with the ring at the origin. An arm is built along x and then
    /// turned, so all its parts go round together; eight steps of 45 degrees close the circle, and
    /// the extra 22 keeps arms from pointing straight at the viewer. Candle and bulb stand at 0.24,
    /// the radius of the ring. The bulbs merely glow, and one Shape.Light in the middle lights the
    /// room for all eight.
    /// </summary>
    private static Shape Chandelier() =>
    [
        Cylinder(0.01f, 0.5f, Paint.Brass), Ball(0.05f, Paint.Brass.Lighter(0.1f), 9).At(0, -0.02f, 0), Ring(0.24f, 0.026f, Paint.Brass.Lighter(0.1f)),
        Each(8, i => Group(
            Rod(new(0.03f, 0.02f, 0), new(0.24f, 0.015f, 0), 0.008f, Paint.Brass),
            Cylinder(0.016f, 0.05f, Enamel).At(0.24f, 0.02f, 0),
            Bulb(0.024f).At(0.24f, 0.095f, 0),
            Ball(0.017f, 0.034f, 0.017f, 0xDDF3FF, 6).Shining(0.3f).At(0.24f, -0.035f, 0), Ball(0.014f, 0.028f, 0.014f, 0xDDF3FF, 6).Shining(0.3f).At(0.13f, -0.06f, 0)).Turn((i * 45) + 22)),
        Ball(0.026f, 0.05f, 0.026f, 0xDDF3FF, 7).Shining(0.3f).At(0, -0.1f, 0),
        Shape.Light(1.3f, 1.5f).At(0, -0.08f, 0.05f),
    ];

    /// <summary>Tells the engine room what the bridge wishes. It says "doze ahead".</summary>
    private static Shape Telegraph() =>
    [
        Cylinder(0.06f, 0.03f, Paint.Brass), Cylinder(0.024f, 0.36f, Paint.Brass),
        Group(
            Cylinder(0.085f, 0.05f, Paint.Brass),
            Cylinder(0.07f, 0.056f, Enamel),
            Each(3, i => Box(0.05f, 0.058f, 0.02f, Signals[i]).At(0.03f, 0, 0).Turn((i * 50) + 40))).Tip(90).At(0, 0.42f, -0.02f),
        Rod(new(0, 0.42f, 0.045f), new(0.04f, 0.55f, 0.045f), 0.01f, Paint.Red),
    ];

    /// <summary>A scope with a beam that goes round, and the scanner itself on a stand.</summary>
    private static Shape Radar() =>
    [
        Group(
            Cylinder(0.14f, 0.1f, Enamel.Darker(0.05f)),
            Cylinder(0.115f, 0.104f, 0x1E5B4A),
            Ring(0.07f, 0.005f, 0x7CF0B0).At(0, 0.103f, 0),
            Ring(0.035f, 0.005f, 0x7CF0B0).At(0, 0.103f, 0),
            Each(3, i => Ball(0.01f, 0xB6FFD2, 5).AsLamp().At(0.04f + (i * 0.02f), 0.106f, 0).Turn(i * 130)),
            Board(0.004f, 0x7CF0B0, (0, 0), (0.11f, 0), (0.1f, 0.045f)).Tip(-90).AsLamp(0.9f).Moving(Motions.Spin(y: -120)).At(0, 0.109f, 0)).Tip(52).At(0, 0.05f, 0.06f),
        Cylinder(0.02f, 0.36f, Paint.Steel.Lighter(0.2f)).At(0.2f, 0, -0.06f),
        Group(Box(0.28f, 0.07f, 0.035f, Paint.White, 0.012f), Box(0.24f, 0.03f, 0.01f, Paint.Red).At(0, 0.02f, 0.018f)).Moving(Motions.Spin(y: 110)).At(0.2f, 0.36f, -0.06f),
        Shape.Light(0.3f, 0.5f).At(0, 0.3f, 0.2f),
    ];
}
