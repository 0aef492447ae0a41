/*
 * Dresses the general level as a cinema in a town by overriding what Level asks for: colours of
 * the ground, what grows, wall, roof, things and surroundings. Level's Build collects the
 * overrides into sceneries, and hands the obstacles and growing rules to walking, mushrooms and
 * crates. The private methods mostly draw single pieces around their own origin, which the
 * overrides then put in place. Depth z grows towards the viewer: the park lies behind the house,
 * then come the square before the door and the tram's street. Things and obstacles repeat the same
 * places by hand, so they have to be moved together.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using static Drossmere.Content.Levels.Town;

namespace Drossmere.Content.Levels;

/// <summary>Cobbles, a parked tram, strings of bulbs; wall of cinema seats. A tall front with a sign that glows and a moon on the roof.</summary>
public sealed class MoonbeamCinemaLevel() : Level(MoonbeamCinema.House)
{
    private static readonly Colour Indigo = 0x4F4B8C;
    private static readonly Colour Brick = 0xB9583F;
    private static readonly Colour Sett = 0xCDB7AE;
    private static readonly Colour Street = 0xA99DAE;
    private static readonly Colour Golden = 0xFFCB5C;

    /// <summary>The middle of the tram's street, and half its width.</summary>
    private const float Tramway = 8.2f;
    /// <summary>
    /// The street reaches from z = 6.95 to 9.45. Ground, kerbs, setts and mushrooms measure from
    /// these two values and so move with it.
    /// </summary>
    private const float HalfStreet = 1.25f;

    /// <summary>So far aside that the menu of an upright window does not cut the tram in two.</summary>
    private const float TramStop = -6.1f;

    /// <summary>
    /// The height at which Roof sets the foot of the billboard; the moon's middle is 2.42 above it,
    /// at 6.78.
    /// </summary>
    private const float RoofTop = 4.36f;

    protected override (string Always, string AtNight) Air => ("", "Crickets");

    /// <summary>
    /// This initializer runs before Level's constructor, so it can only use static members such as
    /// Brick and Marquee, not the plan or the plot.
    /// </summary>
    protected override HouseStyle Style { get; } = new()
    {
        Wall = Brick,
        Hall = new Wallpaper(0xEBC79C, 0x9C4B58, 0xC08A66),
        Door = 0xC2414E,
        Timber = 0xB0764C,
        AboveDoor = Marquee(),
        Blossom = Paint.Gold,
    };

    /// <summary>
    /// In order: the tram, the poster pillar, the lamppost, and one box around both camera and
    /// director's chair, from x = 1.85 to 2.95. They keep walkers out, and crates from landing in
    /// them or right behind them.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(TramStop, Tramway), new Vector2(2.8f, 1)),
        (new Vector2(2.95f, 5.6f), new Vector2(0.6f, 0.6f)),
        (new Vector2(-3.1f, 5.6f), new Vector2(0.3f, 0.3f)),
        (new Vector2(2.4f, 3.2f), new Vector2(1.1f, 0.5f)),
    ];

    protected override Colour Ground(float x, float z)
    {
        // The park begins on a wavy line near z = -2.6 and blends in over about 0.7. At x = 0 it
        // is 0 at z = -2.6, 0.56 at -3 and 1 from about -3.3 on.
        var park = Math.Clamp(-(z + 2.6f + (0.5f * MathF.Sin(x * 0.9f))) * 1.4f, 0, 1);
        // Full colour up to about 1.08 from the middle, then fading to 0 at the kerb: at z = 7.05,
        // which is 1.15 away, it is 0.6.
        var street = Math.Clamp((HalfStreet - MathF.Abs(z - Tramway)) * 6, 0, 1);
        return Sett.Darker(0.09f).Mix(Street, street).Mix(base.Ground(x, z), park);
    }

    /// <summary>
    /// Keeps the grass and stones of the base undergrowth in the park. GrowsMushrooms asks the base
    /// rule instead, since mushrooms are tried before the wall, where this one is false throughout;
    /// crates follow it too, through TakesCrates.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => z < -3 && base.IsMeadow(x, z);

    /// <summary>In a town they push up between the setts.</summary>
    protected override bool GrowsMushrooms(float x, float z) => base.IsMeadow(x, z) && MathF.Abs(z - Tramway) > HalfStreet;

    /// <summary>Setts everywhere, and popcorn where somebody was late for the film.</summary>
    protected override Shape Undergrowth() =>
    [
        base.Undergrowth(),
        Cobbles(new Vector2(-7.2f, -2.6f), new Vector2(7.2f, 11), (x, z) => !IsTaken(x, z) && MathF.Abs(z - Tramway) > HalfStreet + 0.12f, (_, z) => z > Tramway ? Sett.Darker(0.03f) : Sett),
        Scatter(60, 4, new Vector2(-2.6f, 4.6f), new Vector2(2.6f, 6.3f), (_, _) => true, _ => Ball(0.026f, 0.02f, 0.026f, 0xFFF0C4, 5).At(0, 0.02f, 0)),
        Scatter(26, 9, Plot.Low - new Vector2(2.5f, 0.5f), Plot.High + new Vector2(2.5f, 2), (x, z) => !IsTaken(x, z) && z < 6, i => Tuft(0.07f, (i * 7) + 2)),
    ];

    protected override Shape Wall(float length, int seed) => Fences.Seats(length, seed);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, Indigo);

    /// <summary>The name over the roof, the moon above it, and the sign at the corner.</summary>
    protected override Shape Roof() =>
    [
        Billboard().At(0, RoofTop, -0.78f),
        CornerSign().At(2.5f, 1.72f, 0.36f),
        Festoon(new Vector3(-2.2f, 4.2f, 0.5f), new Vector3(-3.72f, 2, 3.4f), 10, 0.2f),
        Festoon(new Vector3(-2.2f, 2.9f, 0.3f), new Vector3(-3.72f, 2, 3.4f), 8, 0.16f),
        Festoon(new Vector3(2.78f, 4.4f, 0.5f), new Vector3(3.72f, 2, 3.4f), 10, 0.2f),
        Festoon(new Vector3(2.75f, 1.8f, 0.4f), new Vector3(3.72f, 2, 3.4f), 8, 0.12f),
    ];

    /// <summary>
    /// The two lampposts carry the lower ends of the four strings of bulbs in Roof, which end at
    /// the same x and z, 2 above the ground. Move both together.
    /// </summary>
    protected override Shape Things() =>
    [
        Both(side => Lamppost(2).At(side * 3.72f, 0, 3.4f)),
        Square(),
        StreetLife(),
        Park(),
    ];

    protected override Shape Backdrop()
    {
        Colour[] walls = [0xE7C3A2, 0xD9A58E, 0xC9B4C4, 0xEAD6B6, 0xBFB3CC];
        // The land rises from z = -7 backwards, so things this far off are stood on it with On; a
        // plain At would sink them into the hills. Remainders such as i * 5 % 3, which runs 0, 2,
        // 1, stagger the rows without chance, so the town looks the same each time.
        return
        [
            Backdrops.Clouds(),
            Each(9, i => On((i - 4) * 3.3f, -17.5f - (i * 5 % 3), House(2.6f + (i % 3 * 0.3f), 1.7f + (i * 7 % 4 * 0.45f), walls[i % 5].Lighter(0.1f), i))),

            // Low on the right, where the moon hangs.
            Each(8, i => On((i - 3.5f) * 4.4f, -27 - (i % 2 * 2), House(3.4f, i < 4 ? 2.3f + (i * 5 % 3 * 0.7f) : 1.5f, walls[(i + 2) % 5].Lighter(0.25f), i + 11))),
            On(-6.6f, -13.5f, Countryside.WaterTower(4)),
            Backdrops.Woods(14, 6, new Vector2(-13, -16), new Vector2(13, -11.5f), On),
        ];
    }

    /// <summary>The street goes on between shops, with the park behind them.</summary>
    protected override Shape Outskirts(int side)
    {
        // The + 1 in the colour indices keeps them from going negative on the left, where side is
        // -1. The left shops start at walls[0] and the right ones at walls[2], so the two sides
        // differ.
        Colour[] walls = [0xEBC9A4, 0xC9B4C4, 0xE3AE94, 0xEAD6B6, 0xBFC3CC];
        Colour[] awnings = [0xC2414E, Paint.Teal, Indigo, Paint.Gold.Darker(0.1f)];
        // Places are multiplied by side to mirror them. The first kerbstone starts at 9.525, just
        // past the last one of StreetLife at 9.485, and the setts take over at 7.2, where
        // Undergrowth stops. Their threshold climbs from about 0.03 there to 1.12 at 14, so they
        // thin out with distance.
        return
        [
            Rails(18).At(side * 18.4f, 0, Tramway),
            Both(kerb => Each(6, i => Box(2.95f, 0.05f, 0.13f, Paint.Concrete.Tone((i % 3 * 0.05f) + 0.04f), 0).At(side * (11 + (i * 3)), 0, Tramway + (kerb * (HalfStreet + 0.03f))))),
            Cobbles(new Vector2(side < 0 ? -14 : 7.2f, -2.6f), new Vector2(side < 0 ? -7.2f : 14, 11), (x, z) =>
                MathF.Abs(z - Tramway) > HalfStreet + 0.12f && Patches(x * 2.3f, z * 1.9f) > (MathF.Abs(x) - 7) * 0.16f, (_, z) => z > Tramway ? Sett.Darker(0.03f) : Sett),
            Each(5, i => Shop(2.5f + (i % 2 * 0.3f), 1.9f + (i * 3 % 4 * 0.5f), walls[(i + side + 1) % 5], awnings[(i + side + 1) % 4], i + (side * 2) + 3).At(side * (9.4f + (i * 3.05f)), 0, 1.1f - (i % 2 * 0.25f))),
            Each(4, i => Group(Lamppost(1.6f), Tree(1.7f, i + side + 2, i % 2 == 0 ? Autumn : null, 7).At(1.9f, 0, -0.4f)).At(side * (8.4f + (i * 3.9f)), 0, 5.9f)),
            Each(3, i => Bush(0.3f, i + 2).At(side * (8 + (i * 2.6f)), 0, 10.3f)),
            Each(6, i => On(side * (8.8f + (i * 2.4f)), -5 - (i * 5 % 3 * 1.6f), i % 3 == 1 ? Pine(4, i) : Tree(3.4f, i + side, i % 3 == 2 ? Rust : null, 8))),
            Each(4, i => On(side * (16.4f + (i * 3.1f)), -17.5f - (i * 5 % 3), House(2.7f, 1.8f + (i * 7 % 4 * 0.45f), walls[i].Lighter(0.1f), i))),
        ];
    }

    /// <summary>
    /// The rope has a point every 0.1 and a post every 0.4, so each fourth point meets a post.
    /// Between posts i % 4 * (4 - i % 4) gives 0, 3, 4, 3, which lets it sag from 0.28 to 0.176.
    /// The carpet's strips are 0.17 deep but 0.168 apart, so no gap shows. The third popcorn bucket
    /// lies on its side and is raised to rest on the ground.
    /// </summary>
    private static Shape Square() =>
    [
        Each(13, i => Plate(0.62f, 0.012f, 0.17f, 0.02f, i % 2 == 0 ? 0xC2414E : 0xCF5560, 0.003f).At(0, 0.006f, 2.75f + (i * 0.168f))),
        Both(side =>
            Each(4, i => Group(
                Cylinder(0.05f, 0.02f, Paint.Brass),
                Cylinder(0.013f, 0.3f, Paint.Brass),
                Ball(0.026f, Paint.Gold, 7).At(0, 0.31f, 0)).At(side * 0.46f, 0, 2.85f + (i * 0.4f)))),
        Both(side => Tube(0.016f, 0xC2414E, [.. Enumerable.Range(0, 13).Select(i => new Vector3(side * 0.46f, 0.28f - (i % 4 * (4 - (i % 4)) * 0.026f), 2.85f + (i * 0.1f)))])),
        GoldHeap().At(-1.7f, 0.01f, 3.2f),
        Camera().Turn(-36).At(2.1f, 0, 3.1f),
        DirectorsChair().Turn(-24).At(2.75f, 0, 3.3f),
        Plant(0.36f, Indigo, isBush: true).At(-3.3f, 0, 2.5f), Plant(0.36f, Indigo, isBush: true).At(3.3f, 0, 2.5f),
        Each(3, i => MoonbeamRooms.PopcornBucket(0.2f).Lean(i == 2 ? 80 : 0).At(-2.9f + (i * 0.24f), i == 2 ? 0.08f : 0, 3.5f + (i % 2 * 0.12f))),
    ];

    /// <summary>
    /// Flat things are stacked by tiny heights so that they do not flicker into each other: the
    /// stripes of the crossing lie 0.0045 up, and the inner disc on the street is 0.002 higher than
    /// the outer one. Tram, pillar and the lamppost at x = -3.1 have their counterparts in
    /// Obstacles.
    /// </summary>
    private static Shape StreetLife() =>
    [
        Rails(19).At(0, 0, Tramway),
        Both(side => Each(19, i => Box(0.97f, 0.05f, 0.13f, Paint.Concrete.Tone((i % 3 * 0.05f) + 0.04f), 0.014f).At(i - 9, 0, Tramway + (side * (HalfStreet + 0.03f))))),
        Each(6, i => Sheet(0.2f, 0.8f, Paint.Cream.Darker(0.05f), 0.4f).At(0.62f + (i * 0.32f), 0.0045f, Tramway + 0.78f)),
        Tram(0xC2414E).At(TramStop, 0, Tramway),
        TrafficCone().At(-1.75f, 0, 8.6f), TrafficCone().Lean(-8).At(-0.9f, 0, 8.75f), TrafficCone().Lean(82).Turn(30).At(-1.3f, 0.07f, 9),
        Cylinder(0.24f, 0.012f, Street.Darker(0.3f), sides: 14).At(-1.3f, 0, 7.45f), Cylinder(0.19f, 0.014f, Street.Darker(0.15f), sides: 14).At(-1.3f, 0, 7.45f),
        PosterPillar().At(2.95f, 0, 5.6f),
        Lamppost().At(-3.1f, 0, 5.6f), Moths(3, 0.34f).At(-3.1f, 1.7f, 5.6f),
        Hydrant().At(1.6f, 0, 6.1f),
        Countryside.Mailbox(0xC2414E).Turn(14).At(-0.85f, 0, 5),
        Tree(1.5f, 5).At(-4.6f, 0, 2.2f), Tree(1.6f, 8, Autumn).At(4.7f, 0, 2.4f),
        Both(side => Bush(0.3f, side + 4).At(side * 3.05f, 0, 10.2f)),
    ];

    /// <summary>
    /// Not static like the other pieces, because On needs the height of this level's land.
    /// </summary>
    private Shape Park() =>
    [
        On(-3.7f, -3.4f, Tree(3.3f, 3, detail: 10)),
        On(-5.4f, -5.6f, Tree(3.9f, 9, Rust, 10)),
        On(-7.2f, -7, Pine(4.6f, 1)),
        On(3.9f, -3.6f, Tree(3.1f, 12, Autumn, 10)),
        On(5.5f, -5.4f, Pine(4.2f, 2)),
        On(3.1f, -7.6f, Tree(3.8f, 5, detail: 10)),
        On(7.2f, -7.8f, Tree(4, 4, detail: 10)), On(-2.6f, -7.8f, Pine(4.4f, 5)), On(0.3f, -8.4f, Tree(3.9f, 15, detail: 10)),
        On(-5, -2.6f, Bush(0.42f, 3)), On(4.9f, -2.7f, Bush(0.4f, 6)),
    ];

    /// <summary>A lit box over the door that announces tonight's moon.</summary>
    private static Shape Marquee() =>
    [
        Box(0.92f, 0.2f, 0.42f, Indigo, 0.02f).At(0, 0, 0.18f),
        Box(0.8f, 0.13f, 0.02f, Paint.Cream).AsStreetLamp(0.7f).At(0, 0.035f, 0.39f),
        Each(5, i =>
            i == 2 ? Board(0.02f, 0xC2414E, Outline.Crescent(0.05f)).At(0, 0.1f, 0.405f) : Board(0.02f, Indigo, Outline.Star(5, 0.038f, 0.016f)).At((i - 2) * 0.15f, 0.1f, 0.405f)),
        Each(9, i => Bulb(0.014f).At((i - 4) * 0.105f, 0.012f, 0.4f)),
        Shape.Light(0.8f, 1, outdoors: true).At(0, -0.1f, 0.4f),
    ];

    /// <summary>
    /// The indigo panel leaves a brass border of 0.05 all round and is slightly deeper than the
    /// frame, so it covers the middle. The bulbs sit on that border, at 0.85 and 1.65. The two
    /// slanting rods start behind the board and end at 2.1, where the moon hides them.
    /// </summary>
    private static Shape Billboard() =>
    [
        Box(4.3f, 0.42f, 0.12f, Brick), Box(4.4f, 0.05f, 0.18f, Paint.Cream).At(0, 0.42f, 0),
        Each(5, i => Group(Box(0.06f, 1.4f, 0.06f, 0x6B6FA8), Rod(new(0, 1, 0), new(0, 0, -0.45f), 0.022f, 0x6B6FA8)).At((i - 2) * 0.98f, 0.4f, -0.04f)),
        Box(4.26f, 0.86f, 0.07f, Golden.Mix(Paint.Brass, 0.5f), 0.02f).At(0, 0.82f, 0), Box(4.16f, 0.76f, 0.09f, Indigo, 0.014f).At(0, 0.87f, 0),
        PipeLetters.Write("MOONBEAM", 0.5f, Golden, 0.036f).AsStreetLamp(1.1f).Scale(1.24f, 1, 1).At(0, 1, 0.13f),
        Each(17, i => Both(row => Bulb(0.022f).At((i - 8) * 0.255f, row < 0 ? 0.85f : 1.65f, 0.05f))),
        Both(side => Group(
            Board(0.04f, Golden, Outline.Star(5, 0.16f, 0.07f)).AsStreetLamp().Lean(side * 12),
            Rod(new(0, -0.3f, -0.02f), new(0, 0, -0.02f), 0.014f, 0x6B6FA8)).At(side * 1.25f, 1.98f, 0)),
        Both(side => Rod(new(side * 0.3f, 1.66f, -0.03f), new(side * 0.16f, 2.1f, -0.03f), 0.03f, 0x6B6FA8)),
        Board(0.14f, Golden.Lighter(0.25f), Outline.Crescent(0.62f)).Lean(16).AsStreetLamp(1.1f).At(0, 2.42f, 0),
        Moths(5, 0.75f).At(0.1f, 2.35f, 0.1f),
        Shape.Light(1.4f, 2, outdoors: true).At(0, 1.2f, 0.7f), Both(side => Shape.Light(1.2f, 1.7f, outdoors: true).At(side * 1.5f, 1.1f, 0.7f)),
    ];

    /// <summary>
    /// The brackets reach 0.4 to the left, towards the house, so the sign has to hang on its right
    /// corner. Nine bulbs a side, 0.308 apart, run from 0.14 to 2.6 and stay within the 2.74 of the
    /// box.
    /// </summary>
    private static Shape CornerSign() =>
    [
        Each(2, i => Rod(new(-0.4f, 0.5f + (i * 1.7f), 0), new(0, 0.5f + (i * 1.7f), 0), 0.03f, 0x6B6FA8)),
        Box(0.5f, 2.74f, 0.16f, Golden.Mix(Paint.Brass, 0.5f), 0.03f), Box(0.41f, 2.65f, 0.19f, Indigo, 0.02f).At(0, 0.045f, 0),
        PipeLetters.WriteDown("CINEMA", 0.29f, Golden, 0.026f).AsStreetLamp(1.1f).Scale(1.2f, 1, 1).At(0, 0.24f, 0.15f),
        Cylinder(0.25f, 0.16f, Golden.Mix(Paint.Brass, 0.5f)).Tip(90).At(0, 2.86f, -0.08f),
        Board(0.2f, Golden, Outline.Star(5, 0.17f, 0.075f)).AsStreetLamp().At(0, 2.88f, 0),
        Both(side => Each(9, i => Bulb(0.018f).At(side * 0.225f, 0.14f + (i * 0.308f), 0.09f))),
        Shape.Light(1, 1.4f, outdoors: true).At(0, 1.3f, 0.5f),
    ];

    /// <summary>
    /// The body rests on the tripod's top at 0.5, and the lens looks along +z; Square turns the
    /// whole camera.
    /// </summary>
    private static Shape Camera() =>
    [
        Tripod(0.5f, 0.24f, 0.018f, Paint.Wood),
        Box(0.16f, 0.2f, 0.3f, Indigo, 0.02f).At(0, 0.5f, 0), Cylinder(0.045f, 0.12f, Paint.Ink, 0.06f).Tip(90).At(0, 0.6f, 0.15f),
        Both(end => Cylinder(0.095f, 0.05f, Paint.Ink.Lighter(0.15f)).Lean(90).At(0.025f, 0.78f, end * 0.1f)),
    ];

    /// <summary>
    /// The legs on each side cross as they rise to 0.26, where the posts of the back begin. The
    /// star sits at 0.495, the middle of the back cloth, and just before it.
    /// </summary>
    private static Shape DirectorsChair() =>
    [
        Both(side => Group(
            Rod(new(0, 0, -0.12f), new(0, 0.26f, 0.12f), 0.014f, Paint.Wood.Lighter(0.1f)),
            Rod(new(0, 0, 0.12f), new(0, 0.26f, -0.12f), 0.014f, Paint.Wood.Lighter(0.1f)),
            Cylinder(0.013f, 0.3f, Paint.Wood.Lighter(0.1f)).At(0, 0.26f, -0.12f)).At(side * 0.15f, 0, 0)),
        Box(0.3f, 0.02f, 0.25f, 0xC2414E).At(0, 0.25f, 0),
        Box(0.32f, 0.11f, 0.016f, 0xC2414E).At(0, 0.44f, -0.12f),
        Board(0.02f, Golden, Outline.Star(5, 0.04f, 0.018f)).At(0, 0.495f, -0.105f),
    ];

    /// <summary>
    /// The side caps are one cylinder leaned by 90 either way, and the top cap is sunk a little
    /// into the dome so that no gap shows.
    /// </summary>
    private static Shape Hydrant() =>
    [
        Cylinder(0.08f, 0.04f, Paint.Red.Darker(0.1f)),
        Cylinder(0.055f, 0.22f, Paint.Red),
        Ball(0.058f, 0.05f, 0.058f, Paint.Red.Lighter(0.06f), 9).At(0, 0.22f, 0),
        Both(side => Cylinder(0.026f, 0.05f, Paint.Gold).Lean(side * -90).At(side * 0.045f, 0.15f, 0)),
        Cylinder(0.016f, 0.03f, Paint.Gold).At(0, 0.26f, 0),
    ];
}
