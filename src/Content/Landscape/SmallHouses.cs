/*
 * Builds each house of the road as a small Shape put together from boxes, cylinders, boards and a
 * few helpers for parts that recur. The origin is the middle of the yard, y = 0 is the ground and
 * positive z the front, towards the viewer. Helpers such as Window and Chalet keep their own
 * origin at their lower edge, so a caller's At gives the height at which they stand. Calls in a
 * chain work one after the other: a Lean, Turn or Bend after At also moves the part around the
 * origin, and swapping them gives another shape.
 */
using Drossmere.Content.Levels;
using Drossmere.Content.Rooms;

namespace Drossmere.Content.Landscape;

/// <summary>The houses of the road as toys for the map: closed, small, told apart by their outlines. Each stands on a yard about six units wide.</summary>
internal static class SmallHouses
{
    /// <summary>
    /// The barn's walls, the darker lines between its planks and its lighter gable all derive from
    /// this one, so a change keeps them in tune.
    /// </summary>
    private static readonly Colour Honey = 0xE0A963;
    private static readonly Colour Slate = 0x3E8F90;
    private static readonly Colour Brick = 0xC4604A;
    private static readonly Colour Indigo = 0x4F4B8C;
    /// <summary>
    /// Used by two houses: the cinema's sign, letters and moon, and the ornament on the ferry's
    /// funnel.
    /// </summary>
    private static readonly Colour Golden = 0xFFCB5C;
    private static readonly Colour Hull = 0xF7F0E2;
    private static readonly Colour DarkWood = 0x8A5A3C;
    /// <summary>
    /// Lies on the steps of the rock and on the chalets' roofs, which should match.
    /// </summary>
    private static readonly Colour Snow = 0xF4F8FB;
    private static readonly Colour Rock = 0xA9A7B0;
    private static readonly Colour Copper = 0x4FB3A6;
    private static readonly Colour Firs = 0x4F8F7C;
    /// <summary>
    /// Panes of the hotel's dome. Along a ring of twelve the index goes 0, 2, 4, 1, 3 and round
    /// again, so neighbours differ, also where the ring closes: pane 11 takes colour 2, pane 0
    /// colour 0. Another number of colours needs the same check; with two, a whole ring would get a
    /// single colour.
    /// </summary>
    private static readonly Colour[] Glass = [0x8FD3E8, 0xF3A0B5, 0xFFD98A, 0xA9DDB0, 0xC3AEE6];

    /// <summary>In the order of the road.</summary>
    public static readonly Func<Shape>[] All = [CloverFarm, HaltNine, MoonbeamCinema, TheMarigold, Cloudnest, HotelDrossmere];

    /// <summary>A low barn with a crooked roof and one windmill sail.</summary>
    private static Shape CloverFarm() =>
    [
        Group(
            Box(3.1f, 1.2f, 2.3f, Honey, 0.05f),
            Each(9, i => Box(0.03f, 1.16f, 0.02f, Honey.Darker(0.16f), 0.001f).At((i - 4) * 0.34f, 0, 1.155f)),
            Box(1.24f, 1.04f, 0.06f, Paint.Cream).At(0, 0, 1.15f),
            Both(side => Group(
                Box(0.54f, 0.94f, 0.05f, Paint.Teal),
                Rod(new(-0.22f, 0.06f, 0.03f), new(0.22f, 0.88f, 0.03f), 0.03f, Paint.Cream)).At(side * 0.29f, 0, 1.17f)),
            Both(side => Window(0.42f, 0.42f).At(side * 1.1f, 0.42f, 1.16f)),
            Board(2.2f, Honey.Lighter(0.12f), (-1.5f, 0), (1.5f, 0), (0, 1.14f)).At(0, 1.2f, 0.02f),
            Both(side => Each(6, row => Box(0.36f, 0.09f, 2.8f, Paint.Terracotta.Tone((Chance((row * 3) + side) * 0.09f) + 0.04f), 0.025f)
                .At((row + 0.5f) * 0.335f, 0, Chance(row + side) * 0.05f).Lean(-37).Scale(side, 1, 1).At(0, 2.4f, 0))),
            Box(0.16f, 0.12f, 2.84f, Paint.Terracotta.Darker(0.15f)).At(0, 2.36f, 0),
            Group(
                Cylinder(0.16f, 0.2f, Paint.Wood.Darker(0.2f)).Tip(90),
                Countryside.Sail(2.1f).Scale(1.5f, 1, 1).Lean(28).At(0, 0, 0.16f),
                Each(3, i => Box(0.1f, 0.42f + (i * 0.1f), 0.08f, Paint.Wood).Lean(28 + ((i + 1) * 90)).At(0, 0, 0.14f))).At(0, 1.72f, 1.42f)).Bend(Crooked),
        Group(
            Cylinder(0.52f, 1.9f, Paint.Cream),
            Each(3, i => Cylinder(0.535f, 0.07f, Paint.Terracotta).At(0, 0.4f + (i * 0.55f), 0)),
            Cylinder(0.6f, 0.62f, Paint.Terracotta, 0.04f).At(0, 1.88f, 0)).At(-2.2f, 0, -0.5f),
        Countryside.Haystack(1.1f).At(2.35f, 0, 0.5f), Countryside.Haystack(0.85f, 3).At(2.2f, 0, -0.6f),
        Countryside.MilkCan(0.5f).At(1.0f, 0, 1.7f), Countryside.MilkCan(0.42f).At(1.4f, 0, 1.6f),
        Each(3, i => Box(0.6f, 0.34f, 0.36f, Paint.Straw.Tone((i * 0.06f) - 0.06f), 0.05f).Turn(i * 9).At(-1.35f - (i % 2 * 0.66f), i / 2 * 0.34f, 1.65f)),
    ];

    /// <summary>A long platform under a thin clock tower.</summary>
    private static Shape HaltNine() =>
    [
        Box(5.4f, 0.26f, 2.2f, Paint.Concrete.Lighter(0.1f), 0.05f), Box(5.44f, 0.08f, 0.16f, Paint.Cream).At(0, 0.22f, 1.04f),
        Box(2.5f, 1.1f, 1.1f, 0xF0DDB4, 0.04f).At(0.7f, 0.26f, -0.3f),
        Each(4, i => Window(0.32f, 0.5f).At(-0.2f + (i * 0.6f), 0.56f, 0.26f)),
        Hip(3, 0.62f, 1.6f, Slate).At(0.7f, 1.36f, -0.3f),
        Box(5, 0.07f, 0.9f, Slate.Lighter(0.1f)).Tip(7).At(0.1f, 1.16f, 0.56f),
        Each(11, i => Box(0.2f, 0.02f, 0.9f, Paint.Cream, 0.004f).Tip(7).At((i * 0.46f) - 2.2f, 1.23f, 0.56f)),
        Each(5, i => Cylinder(0.045f, 0.95f, Paint.Cream).At((i * 1.15f) - 2.2f, 0.26f, 0.92f)),
        Group(
            Box(0.95f, 2.9f, 0.95f, 0xF0DDB4, 0.04f),
            Box(1.05f, 0.1f, 1.05f, Paint.Cream).At(0, 2.02f, 0),
            Group(
                Cylinder(0.38f, 0.07f, Paint.Brass).Tip(90),
                Cylinder(0.31f, 0.09f, Paint.Cream.Lighter(0.4f)).Tip(90).AsStreetLamp(0.5f),
                Box(0.05f, 0.24f, 0.03f, Paint.Ink).At(0, 0, 0.1f),
                Box(0.05f, 0.17f, 0.03f, Paint.Ink).Lean(-70).At(0, 0, 0.1f)).At(0, 2.5f, 0.46f),
            Box(1.15f, 0.1f, 1.15f, Paint.Cream).At(0, 2.88f, 0),
            Cylinder(0.82f, 1.35f, Slate, 0.03f, sides: 4).Turn(45).At(0, 2.97f, 0),
            Ball(0.1f, Paint.Brass, 9).At(0, 4.34f, 0)).At(-1.3f, 0.2f, -0.4f),
        Railway.Signal(2.4f).At(2.45f, 0.2f, 0.3f),
        Each(2, i => Trunk(0.5f, 0.26f, i == 0 ? Paint.Teal : Paint.Terracotta).Turn(i * 20).At(-2.3f + (i * 0.1f), 0.26f + (i * 0.26f), 0.6f)),
    ];

    /// <summary>A tall front with a sign that glows, and the moon on its roof.</summary>
    private static Shape MoonbeamCinema() =>
    [
        Box(3.5f, 2.3f, 2.4f, Brick, 0.05f), Box(3.64f, 0.14f, 2.54f, Paint.Cream).At(0, 2.24f, 0), Box(3.3f, 0.06f, 2.2f, 0xA98FA4).At(0, 2.36f, 0),
        Both(side => Box(0.24f, 2.5f, 0.14f, Paint.Cream).At(side * 1.6f, 0, 1.2f)),
        Each(4, i => Window(0.4f, 0.6f).At((i - 1.5f) * 0.72f, 1.36f, 1.21f)),
        Box(2.5f, 0.36f, 0.9f, Indigo, 0.04f).At(0, 0.86f, 1.5f), Box(2.3f, 0.22f, 0.03f, Paint.Cream).AsStreetLamp(0.8f).At(0, 0.93f, 1.95f),
        Each(9, i => Bulb(0.05f).At((i - 4) * 0.28f, 0.88f, 1.97f)),
        Each(3, i => Box(0.5f, 0.72f, 0.05f, Paint.Lamplight).AsStreetLamp(0.9f).At((i - 1) * 0.6f, 0.02f, 1.2f)),
        Both(side => MoonbeamRooms.Poster(0.4f, 0.62f, side + 3).At(side * 1.25f, 0.1f, 1.22f)),
        Group(
            Box(3.3f, 0.94f, 0.14f, Golden.Mix(Paint.Brass, 0.5f), 0.03f), Box(3.16f, 0.8f, 0.18f, Indigo, 0.02f).At(0, 0.07f, 0),
            PipeLetters.Write("MOONBEAM", 0.46f, Golden, 0.045f).AsStreetLamp(1.1f).Scale(1.02f, 1, 1).At(0, 0.24f, 0.14f),
            Both(side => Each(5, i => Bulb(0.045f).At(side * 1.6f, 0.1f + (i * 0.19f), 0.09f)))).At(0, 2.4f, 0.9f),
        Cylinder(0.05f, 0.7f, 0x6B6FA8).At(0, 2.4f, -0.1f),
        Board(0.26f, Golden.Lighter(0.3f), Outline.Crescent(0.78f)).Lean(16).AsStreetLamp(1.1f).At(0, 3.75f, -0.1f),
        Both(side => Town.Lamppost(1.3f).Scale(1.2f).At(side * 2.35f, 0, 1.5f)),
        Each(8, i => Box(0.5f, 0.02f, 0.17f, i % 2 == 0 ? 0xC2414E : 0xD75C64, 0.003f).At(0, 0.01f, 1.65f + (i * 0.168f))),
    ];

    /// <summary>A ferry aground: long hull, stepped decks, red funnel.</summary>
    private static Shape TheMarigold()
    {
        // The first group is the ship, which leans and sinks by 0.08 as a whole; sand and gangway
        // stay outside it and so keep level with the ground. Each Deck is bent after its At, so
        // Sheer sees heights above the keel and the red rail rises at the bow together with the
        // hull. The cabins are not bent. Their storeys are stacked by hand: the first roof lies at
        // 1.62 and is 0.08 thick, so the next storey starts at 1.7. Raise one and all above it
        // must follow.
        return
        [
            Group(
                Deck(5.7f, 1.9f, 0.9f, Hull).Bend(Sheer),
                Deck(5.74f, 1.94f, 0.34f, Paint.Red).At(0, -0.01f, 0).Bend(Sheer),
                Deck(5.84f, 2, 0.16f, Paint.Red).At(0, 0.86f, 0).Bend(Sheer),
                Deck(5.5f, 1.74f, 0.04f, Paint.Oak.Lighter(0.1f)).At(0, 1.0f, 0).Bend(Sheer),
                Each(7, i => Porthole().At((i * 0.58f) - 2.2f, 0.52f, 0.86f)),
                Box(3.6f, 0.62f, 1.3f, Paint.Cream.Lighter(0.3f), 0.04f).At(-0.5f, 1.02f, 0),
                Each(6, i => Window(0.3f, 0.3f).At((i * 0.56f) - 1.9f, 1.2f, 0.66f)),
                Box(3.76f, 0.08f, 1.46f, Paint.Teal.Lighter(0.1f)).At(-0.5f, 1.62f, 0),
                Box(2.2f, 0.56f, 1.05f, Paint.Cream.Lighter(0.3f), 0.04f).At(-0.1f, 1.7f, 0),
                Each(4, i => Window(0.3f, 0.28f).At((i * 0.5f) - 0.85f, 1.86f, 0.53f)),
                Box(2.36f, 0.08f, 1.2f, Paint.Teal.Lighter(0.1f)).At(-0.1f, 2.24f, 0),
                Box(0.8f, 0.46f, 0.9f, Paint.Cream.Lighter(0.3f), 0.04f).At(0.55f, 2.3f, 0),
                Box(0.6f, 0.22f, 0.03f, Paint.Lamplight).AsStreetLamp(0.9f).At(0.55f, 2.44f, 0.45f),
                Group(Cylinder(0.36f, 1.05f, Paint.Red), Cylinder(0.37f, 0.2f, Paint.Cream).At(0, 0.55f, 0), Cylinder(0.38f, 0.13f, Paint.Ink.Lighter(0.1f)).At(0, 0.98f, 0),
                    Each(8, i => Ball(0.06f, 0.1f, 0.04f, Golden.Mix(Paint.Gold, 0.6f), 7).At(0, 0.12f, 0).Lean(i * 45)).At(0, 0.6f, 0.4f), Ball(0.08f, 0.08f, 0.05f, Paint.Wood, 8).At(0, 0.6f, 0.42f)).Scale(1.15f, 1, 1).Lean(6).At(-0.55f, 2.3f, 0),
                Both(end => Cylinder(0.035f, 1.3f, Paint.Wood).At(end < 0 ? -2.35f : 2.1f, 1, 0)),
                Board(0.03f, Paint.Gold, (0, 0), (0.5f, 0.13f), (0, 0.3f)).At(-2.35f, 1.95f, 0),
                Each(3, i => Ring(0.13f, 0.07f, i % 2 == 0 ? Paint.Red : Paint.Cream).Tip(90).At(1.45f + (i * 0.32f), 1.02f, 0.8f - (i * 0.16f)))).Lean(-3.5f).At(0, -0.08f, 0),
            Ball(1.5f, 0.34f, 0.7f, Paint.Sand, 14).At(-1.2f, -0.02f, 0.9f), Ball(1.3f, 0.26f, 0.6f, Paint.Sand.Lighter(0.1f), 14).At(1.4f, -0.02f, 0.95f),
            Each(7, i => Box(0.18f, 0.03f, 0.44f, Paint.Wood.Lighter(0.15f)).Tip(12).At(-2.05f, 0.66f - (i * 0.09f), 1.05f + (i * 0.19f))),
        ];

        // Narrower at the keel, and the bow rises.
        static Vector3 Sheer(Vector3 point)
        {
            // 0 up to x = 0.6, so the stern and middle stay straight, and 1 from x = 2.9. The hull
            // ends at 5.7 / 2 = 2.85, where this is about 0.98.
            var bow = Math.Clamp((point.X - 0.6f) / 2.3f, 0, 1);
            // Shift and rise grow with the height, so the keel stays where it is. At the hull's
            // tip, x = 2.85 and y = 0.9, the point moves forward by about 0.26 and up by 0.21. The
            // width goes from 0.62 at the keel to full at y = 0.8; halfway, at 0.4, it is 0.81.
            // Rail and deck floor lie above 0.8 and so keep their full width, which lets them fit
            // the hull's upper edge.
            return new Vector3(point.X + (0.3f * bow * point.Y), point.Y + (0.25f * bow * bow * point.Y), point.Z * float.Lerp(0.62f, 1, Math.Clamp(point.Y / 0.8f, 0, 1)));
        }
    }

    /// <summary>A station of the cable car that climbs its rock in steps, each storey further back.</summary>
    private static Shape Cloudnest() =>
    [
        Each(3, i => Group(
            Cylinder(2.75f - (i * 0.55f), 0.85f, Rock.Tone(i * 0.05f), 2.35f - (i * 0.55f), sides: 9, bevel: 0.05f),
            Cylinder(2.42f - (i * 0.55f), 0.12f, Snow, 2.3f - (i * 0.55f), sides: 9, bevel: 0.05f).At(0, 0.82f, 0)).Scale(1, 1, 0.72f).At(0, i * 0.85f, -i * 0.75f)),
        Chalet(1.7f, 1).At(-0.75f, 0.93f, 0.85f),
        Chalet(1.5f, 2).At(0.65f, 1.78f, -0.1f),
        Chalet(1.3f, 3).At(-0.25f, 2.64f, -1.2f),
        Cylinder(0.45f, 0.4f, Paint.Concrete).At(0.9f, 2.64f, -1.5f), Ball(0.44f, 0.44f, 0.44f, Paint.Steel.Lighter(0.4f), 14).At(0.9f, 3.06f, -1.5f),
        Pylon().At(2.35f, 0, 1.1f),
        Tube(0.022f, Paint.Ink.Lighter(0.2f), new(-0.25f, 3.5f, -0.9f), new(1, 2.7f, 0.1f), new(2.35f, 2.3f, 1.1f), new(4.2f, 1.9f, 2.6f)),
        Group(
            Cylinder(0.02f, 0.3f, Paint.Iron).At(0, 0.5f, 0),
            Cushion(0.62f, 0.52f, 0.46f, Paint.Red, 0.1f),
            Box(0.5f, 0.2f, 0.48f, Paint.Lamplight, 0.01f).AsStreetLamp(0.8f).At(0, 0.2f, 0)).At(1.25f, 1.86f, 0.28f),
        Pine(1.5f, 2, Firs).At(-2.2f, 0.3f, 0.8f), Pine(1.2f, 4, Firs).At(1.9f, 0.5f, -0.4f), Pine(1.3f, 6, Firs).At(-1.6f, 1.5f, -0.9f),
    ];

    /// <summary>A spa palace with two wings and a glass dome.</summary>
    private static Shape HotelDrossmere() =>
    [
        Box(3.2f, 1.9f, 1.5f, 0xFBEBCB, 0.04f).At(0, 0, -0.6f),
        Each(6, i => Each(2, row => Window(0.28f, 0.5f).At((i - 2.5f) * 0.5f, 0.26f + (row * 0.8f), 0.16f))),
        Hip(3.5f, 0.5f, 1.8f, Copper).At(0, 1.9f, -0.6f),
        Both(side => Group(
            Box(1.25f, 1.7f, 2.9f, 0xFBEBCB, 0.04f), Box(1.33f, 0.09f, 2.98f, Paint.White).At(0, 0.82f, 0),
            Each(2, i => Each(2, row => Window(0.3f, 0.48f).At((i - 0.5f) * 0.56f, 0.22f + (row * 0.78f), 1.46f))),
            Hip(1.5f, 0.5f, 3.15f, Copper).At(0, 1.7f, 0), Ball(0.62f, 0.66f, 0.62f, Copper.Lighter(0.12f), 16).At(0, 1.9f, 0.86f), Cylinder(0.03f, 0.6f, Paint.Brass).At(0, 2.5f, 0.86f), Board(0.03f, Paint.Terracotta, (0, 0), (0.4f, 0.1f), (0, 0.24f)).At(0, 2.86f, 0.86f)).At(side * 2.15f, 0, 0.05f)),
        Cylinder(0.92f, 0.5f, Paint.White, 0.86f).At(0, 2.1f, -0.5f),
        Each(8, i => Box(0.2f, 0.3f, 0.03f, Paint.Lamplight).AsStreetLamp().At(0, 2.2f, 0.9f).Turn((i * 45) + 22).At(0, 0, -0.5f)),
        Ball(0.88f, 0.94f, 0.88f, Paint.Brass, 18).At(0, 2.58f, -0.5f),
        Each(4, row => Each(12, i => Box(0.42f * MathF.Cos((row * 0.37f) + 0.16f), 0.3f, 0.06f, Glass[((row * 5) + (i * 2)) % Glass.Length], 0.01f).AsStreetLamp(0.55f)
            .At(0, -0.15f, 0.88f).Tip(-9 - (row * 21)).Turn(i * 30))).Scale(1, 1.06f, 1).At(0, 2.58f, -0.5f),
        Ball(0.1f, Paint.Gold, 9).At(0, 3.58f, -0.5f),
        Box(1.3f, 0.1f, 0.7f, Paint.White).At(0, 0.95f, 0.5f),
        Both(side => Cylinder(0.07f, 0.95f, Paint.White).At(side * 0.55f, 0, 0.76f)),
        Box(0.5f, 0.74f, 0.04f, Paint.Lamplight).AsStreetLamp().At(0, 0, 0.17f),
        Cylinder(0.62f, 0.16f, Paint.Concrete.Lighter(0.3f)).At(0, 0, 1.75f),
        Cylinder(0.52f, 0.02f, Paint.Water.Lighter(0.2f)).At(0, 0.155f, 1.75f),
        Cylinder(0.09f, 0.5f, Paint.White).At(0, 0.1f, 1.75f),
        Ball(0.24f, 0.13f, 0.24f, Paint.Water.Lighter(0.55f), 10).At(0, 0.62f, 1.75f),
    ];

    /// <summary>
    /// The origin is the middle of the pane's lower edge, and the frame reaches 0.05 beyond the
    /// pane on all sides. Frame, pane and bar are 0.05, 0.07 and 0.085 deep around the same plane,
    /// so each stands out a little in front of the one before; with equal depths they would flicker
    /// or hide each other. Callers give the z of the wall's front, and the back half sinks into the
    /// wall.
    /// </summary>
    private static Shape Window(float width, float height) =>
    [
        Box(width + 0.1f, height + 0.1f, 0.05f, Paint.Cream.Lighter(0.3f), 0.01f).At(0, -0.05f, 0),
        Box(width, height, 0.07f, Paint.Lamplight, 0.005f).AsStreetLamp(0.9f),
        Box(0.035f, height, 0.085f, Paint.Cream.Lighter(0.3f), 0.002f),
    ];

    /// <summary>A board in the outline of a ship seen from above, its bow to the right.</summary>
    private static Shape Deck(float length, float width, float height, Colour colour)
    {
        // Traces one side from stern to bow in 15 points; way runs from 0 to 1. The smallest of
        // three values sets the half width: 0.72 at the stern, full from way = 0.14, and narrowing
        // again after 0.6. At the very bow (0.02 / 0.42) to the power of 0.6 leaves about 0.16, so
        // the tip is blunt. Max keeps the base from falling below 0, where a power with a fraction
        // gives NaN.
        var side = Enumerable.Range(0, 15).Select(i => i / 14f).Select(way => new Vector2((way - 0.5f) * length, width / 2 * MathF.Min(1, MathF.Min(0.72f + (way * 2), MathF.Pow(MathF.Max(0, 1.02f - way) / 0.42f, 0.6f))))).ToArray();
        // The other side is the same points mirrored and in reverse, so the outline runs round
        // once without crossing itself. Board stands upright and is centred on its thickness: Tip
        // lays it flat, and the lift by half the height puts its underside at y = 0, so that decks
        // can be stacked by At like boxes.
        return Board(height, colour, [.. side, .. side.Reverse().Select(point => point with { Y = -point.Y })]).Tip(-90).At(0, height / 2, 0);
    }

    /// <summary>
    /// Tip turns the round ends to the front. The lit disc is narrower than the brass one but 0.02
    /// longer, so it shows inside a ring of brass.
    /// </summary>
    private static Shape Porthole() => Group(Cylinder(0.14f, 0.05f, Paint.Brass).Tip(90), Cylinder(0.1f, 0.07f, Paint.Lamplight).AsStreetLamp(0.9f).Tip(90));

    /// <summary>A roof that slopes to all four sides and is flat on top.</summary>
    private static Shape Hip(float width, float height, float depth, Colour colour) =>
    [
        Box(width, 0.08f, depth, colour.Darker(0.14f)),
        Box(width, height, depth, colour, 0.03f).Bend(point => new Vector3(
            point.X - (MathF.Sign(point.X) * MathF.Min(MathF.Abs(point.X), depth * 0.32f) * point.Y / height),
            point.Y,
            point.Z * (1 - (0.72f * point.Y / height)))).At(0, 0.06f, 0),
    ];

    /// <summary>
    /// The width stretches the walls, the roof's span and the distance of the windows, while depth
    /// and heights stay fixed, so a wider chalet has a flatter roof. Below a width of about 0.88
    /// the two window frames would overlap. The seed only changes the tone of the wood.
    /// </summary>
    private static Shape Chalet(float width, int seed)
    {
        // Walls, windows and both roof boards hang on this, but Cloudnest sets the chalets on the
        // rock's steps with heights of its own.
        const float height = 0.75f;
        // The snow is 1.24 deep around the middle and ends at z = 0.62. The dark gable is 1.1 deep
        // but moved forward by 0.1, so it ends at 0.65 and shows just in front of the snow. Its
        // outline is smaller than the snow's, with the peak at 0.42 instead of 0.62, so a white
        // edge stays visible around it and the rest is hidden inside the roof.
        return
        [
            Box(width, height, 1, DarkWood.Tone(seed * 0.05f), 0.03f),
            Each(2, i => Window(0.34f, 0.34f).At((i - 0.5f) * width * 0.5f, height * 0.3f, 0.5f)),
            Board(1.24f, Snow, (-0.64f * width, -0.04f), (0.64f * width, -0.04f), (0.64f * width, 0.08f), (0, 0.62f), (-0.64f * width, 0.08f)).At(0, height, 0),
            Board(1.1f, DarkWood.Darker(0.1f), (-0.5f * width, -0.03f), (0.5f * width, -0.03f), (0, 0.42f)).At(0, height, 0.1f),
        ];
    }

    /// <summary>
    /// The legs close in from 0.4 at the ground to 0.06 at 2.3, so each bar is 0.17 shorter than
    /// the one below: 0.62, 0.45 and 0.28, close to the gap between the legs at its height. In
    /// Cloudnest the cable passes through y = 2.3 at the pylon's x and z, right at the top bar; a
    /// change of height or place must be made there too.
    /// </summary>
    private static Shape Pylon() =>
    [
        Both(side => Rod(new(side * 0.4f, 0, 0), new(side * 0.06f, 2.3f, 0), 0.05f, Paint.Teal)),
        Each(3, i => Box(0.62f - (i * 0.17f), 0.05f, 0.05f, Paint.Teal.Darker(0.1f)).At(0, 0.5f + (i * 0.6f), 0)),
        Box(0.5f, 0.09f, 0.1f, Paint.Teal.Darker(0.1f)).At(0, 2.26f, 0),
    ];

    /// <summary>The ridge sags and all of it leans to the right.</summary>
    private static Vector3 Crooked(Vector3 point) =>
        new(point.X + (0.07f * MathF.Max(0, point.Y - 0.6f)), point.Y - (0.05f * point.X * MathF.Min(1, point.Y)) - (0.07f * MathF.Sin((point.Z * 1.6f) + 1) * MathF.Max(0, point.Y - 1)), point.Z);
}
