/*
 * Builds, from cylinders, boxes, balls and rods, the shapes of the turrets and of what they shoot.
 * The table All is the way in: each row ties a turret's id to a function that makes the turning
 * part for a given look, and to one that makes the shot. The gun functions choose a composition by
 * look and take their last arm for any number they do not name; mortars and racks add or recolour
 * pieces as the look grows. Shared parts such as Block, Pipe, Hopper and Crank are measured to fit
 * one another around the axis, so a change to one touches several guns.
 */
using Drossmere.Content.Tables.Houses;

namespace Drossmere.Content.Defence;

/// <summary>
/// The turrets of all houses, each in three looks. The part that turns has its axis at the origin and shoots along z, from
/// <see cref="Barrel"/>.
/// </summary>
internal static class Turrets
{
    /// <summary>How far before the axis things leave a gun.</summary>
    public const float Barrel = 0.36f;

    /// <summary>The axis of a ship's cannon above the ground.</summary>
    public const float CannonHeight = 0.3f;

    /// <summary>
    /// Shared by the foot, the lid of the emplacement and several guns, so a change here recolours
    /// them together. It stands above All because static fields are set in the order of the text.
    /// </summary>
    private static readonly Colour Body = Paint.Teal;

    /// <summary>
    /// The initialiser hands over functions and makes no shape itself. Pieces that go round a shot
    /// divide the full circle by their number: five at 72 degrees, six at 60, so a new count needs
    /// a new angle.
    /// </summary>
    public static readonly IReadOnlyList<TurretRecipe> All =
    [
        TurretRecipe.Gun(HaltNine.HaltGate, BallGun, () => Ball(0.05f, 0xD6E04A, 10)),
        TurretRecipe.Mortar(HaltNine.HaltMortar, PillowMortar, Pillow),
        TurretRecipe.Gun(MoonbeamCinema.CineGun, PopcornGun, () => [
            Ball(0.034f, Paint.Cream, 8),
            Each(4, i => Ball(0.026f, i % 2 == 0 ? Paint.White : Paint.Straw, 7).At(0, 0.03f, 0).Lean(i * 90))]),
        TurretRecipe.Rack(MoonbeamCinema.CineRockets, FireworkRack, () => Rocket(Paint.Red, Paint.Gold)),
        TurretRecipe.Gun(TheMarigold.ShipGun, CorkGun, () => Cylinder(0.036f, 0.08f, 0xC99A62, 0.042f).Tip(90)),
        TurretRecipe.Mortar(TheMarigold.ShipMortar, JellyMortar, () => [
            Cylinder(0.13f, 0.13f, 0xF0607A, 0.09f, bevel: 0.03f),
            Each(5, i => Ball(0.04f, 0xF58296, 7).At(0.1f, 0.03f, 0).Turn(i * 72))]),
        TurretRecipe.Gun(Cloudnest.PeakSnowGun, SnowGun, () => Ball(0.055f, 0xC4E0FA, 9).Shining(0.1f)),
        TurretRecipe.Mortar(Cloudnest.PeakMortar, DumplingMortar, () => [
            Ball(0.12f, 0.09f, 0.12f, Paint.Cream, 12),
            Each(6, i => Box(0.012f, 0.014f, 0.07f, Paint.Paper.Darker(0.1f)).At(0, 0.07f, 0.03f).Turn(i * 60))]),
        TurretRecipe.Gun(HotelDrossmere.SpaSoapGun, SoapGun, () => [Ball(0.06f, 0xBFE8F2, 10).Shining(0.3f), Ball(0.014f, Paint.White, 6).At(-0.03f, 0.035f, 0.03f).Shining()]),
        TurretRecipe.Rack(HotelDrossmere.SpaCuckoos, CuckooRack, Cuckoo),
        TurretRecipe.Gun(GullLight.LightGun, FoamGun, Foam),
    ];

    /// <summary>What a turret stands on: a crate, an iron drum, a painted turntable.</summary>
    public static Shape Foot(int look) => look switch
    {
        1 => [
            Box(0.3f, 0.2f, 0.26f, Paint.Wood.Lighter(0.15f)),
            Both(side => Box(0.03f, 0.21f, 0.27f, Paint.Wood.Darker(0.1f)).At(side * 0.11f, 0, 0)),
            Cylinder(0.05f, 0.09f, Paint.Iron).At(0, 0.2f, 0)],
        2 => [
            Cylinder(0.17f, 0.06f, Paint.Iron),
            Corners((x, z) => Rod(new(x * 0.13f, 0.05f, z * 0.13f), new(x * 0.03f, 0.25f, z * 0.03f), 0.02f, Paint.Steel)),
            Cylinder(0.07f, 0.06f, Paint.Iron).At(0, 0.23f, 0)],
        _ => [
            Cylinder(0.2f, 0.07f, Body.Darker(0.25f)),
            Ring(0.185f, 0.03f, Paint.Gold).At(0, 0.055f, 0),
            Cylinder(0.1f, 0.2f, Body.Darker(0.1f), 0.07f).At(0, 0.07f, 0),
            Cylinder(0.085f, 0.03f, Paint.Gold).At(0, 0.25f, 0)],
    };

    /// <summary>Four wooden wheels and two cheeks between which a ship's cannon lies.</summary>
    public static Shape Carriage() =>
    [
        Box(0.3f, 0.06f, 0.42f, Paint.Oak).At(0, 0.09f, -0.04f),
        Both(side => Box(0.05f, 0.13f, 0.4f, Paint.Oak.Lighter(0.1f)).At(side * 0.12f, 0.13f, -0.04f)),
        Corners((x, z) => Cylinder(0.075f, 0.05f, Paint.Wood.Darker(0.1f)).Lean(90).At((x * 0.17f) + 0.025f, 0.075f, (z * 0.14f) - 0.04f)),
    ];

    /// <summary>Thick at its end, with a knob there, and a rim at its mouth.</summary>
    public static Shape CannonBarrel() =>
    [
        Pipe(0.09f, Paint.Brass, -0.24f, 0.065f),
        Each(2, i => Ring(0.09f - (i * 0.012f), 0.022f, Paint.Gold).Tip(90).At(0, 0, (i * 0.2f) - 0.14f)),
        Ball(0.045f, Paint.Gold, 9).At(0, 0, -0.27f),
    ];

    /// <summary>Sandbags in front, a few more with each look, and a box of whatever is fired.</summary>
    public static Shape Emplacement(int look) =>
    [
        Each(look + 3, i => Bag(i).At(-0.56f + (i * 0.16f), 0, -0.5f)),
        Each(look + 1, i => Bag(i + 4).At(-0.5f + (i * 0.17f), 0.085f, -0.5f)),
        Box(0.24f, 0.16f, 0.2f, Paint.Wood.Lighter(0.1f)).Turn(8).At(0.5f, 0, -0.42f),
        Box(0.25f, 0.03f, 0.21f, look > 1 ? Body : Paint.Wood).Turn(8).At(0.5f, 0.15f, -0.42f),
        look > 2 ? [Rod(new(-0.6f, 0, -0.55f), new(-0.6f, 0.78f, -0.55f), 0.013f, Paint.Wood), Board(0.014f, Paint.Red, (0, 0), (0.22f, 0.06f), (0, 0.13f)).At(-0.59f, 0.62f, -0.55f)] : Shape.None,
    ];

    /// <summary>
    /// The tone comes from the index and not from chance, so a bag looks the same each time it is
    /// built. The remainder runs 0, 1, 2, 3 and starts again, which gives tones of -0.09, -0.03,
    /// 0.03 and 0.09 around the plain sand.
    /// </summary>
    private static Shape Bag(int i) => Cushion(0.17f, 0.09f, 0.12f, Paint.Sand.Tone(((i * 5 % 4) - 1.5f) * 0.06f), 0.04f);

    /// <summary>A pipe along z with a rim at its mouth.</summary>
    private static Shape Pipe(float radius, Colour colour, float from = -0.1f, float mouth = 0) => Group(
        Cylinder(radius, Barrel - from, colour, mouth > 0 ? mouth : null),
        Cylinder((mouth > 0 ? mouth : radius) * 1.18f, 0.035f, Paint.Iron).At(0, Barrel - from - 0.03f, 0)).Tip(90).At(0, 0, from);

    /// <summary>
    /// Lowered by half its height, so that the axis runs through its middle. A leaned cylinder
    /// grows to one side of its base; the extra 0.015, half its thickness, centres each disc on a
    /// side of the block, 0.1 from the axis.
    /// </summary>
    private static Shape Block(Colour colour) =>
    [
        Cushion(0.2f, 0.17f, 0.24f, colour, 0.05f).At(0, -0.085f, -0.06f),
        Both(side => Cylinder(0.05f, 0.03f, Paint.Iron).Lean(90).At((side * 0.1f) + 0.015f, 0, -0.04f)),
    ];

    /// <summary>
    /// An axle, an arm and a red handle, joined end to end. The axle starts at x 0.1, where the
    /// side of Block is, and at z -0.06, the middle of its depth, so whatever carries a crank must
    /// reach that far out.
    /// </summary>
    private static Shape Crank() =>
    [
        Rod(new(0.1f, 0, -0.06f), new(0.17f, 0, -0.06f), 0.014f, Paint.Steel),
        Rod(new(0.165f, -0.07f, -0.06f), new(0.165f, 0.01f, -0.06f), 0.014f, Paint.Steel),
        Rod(new(0.165f, -0.07f, -0.06f), new(0.22f, -0.07f, -0.06f), 0.02f, Paint.Red),
    ];

    /// <summary>
    /// The funnel starts at 0.07, a little below the top of Block at 0.085, so no gap shows. The
    /// six balls are turned round the origin first and only then moved back to the funnel; the
    /// other way round they would circle the axis of the gun. BallGun, CorkGun and SoapGun pass the
    /// colour of their shot in All as the load, so change both together.
    /// </summary>
    private static Shape Hopper(Colour colour, Colour load) =>
    [
        Cylinder(0.045f, 0.14f, colour, 0.13f).At(0, 0.07f, -0.06f),
        Each(6, i => Ball(0.042f, load, 8).At(0.065f, 0.2f, 0).Turn(i * 60).At(0, 0, -0.06f)),
        Ball(0.045f, load, 8).At(0, 0.225f, -0.06f),
    ];

    /// <summary>
    /// The strut begins inside Block, whose back is at z -0.18, and so needs a gun that has one.
    /// </summary>
    private static Shape Seat() => [Rod(new(0, -0.06f, -0.16f), new(0, -0.1f, -0.3f), 0.016f, Paint.Iron), Plate(0.17f, 0.035f, 0.13f, 0.05f, Paint.Red).At(0, -0.1f, -0.33f)];

    /// <summary>
    /// The twin barrels lie 0.056 to either side. Their rims are 1.18 times as wide as the pipes,
    /// 0.046 * 1.18 = 0.0543, so they just clear each other; thicker barrels must move apart.
    /// </summary>
    private static Shape BallGun(int look) => look switch
    {
        1 => [
            Pipe(0.065f, Paint.Steel, -0.24f),
            Each(2, i => Ring(0.07f, 0.018f, Paint.Iron).Tip(90).At(0, 0, (i * 0.2f) - 0.12f)),
            Rod(new(0, 0, -0.1f), new(0, -0.06f, -0.1f), 0.04f, Paint.Wood)],
        2 => [Block(Body), Pipe(0.058f, Paint.Steel), Hopper(Body.Darker(0.15f), 0xD6E04A), Crank()],
        _ => [Block(Body), Both(side => Pipe(0.046f, Paint.Steel).At(side * 0.056f, 0, 0)), Hopper(Paint.Gold, 0xD6E04A), Crank(), Seat()],
    };

    /// <summary>
    /// The last argument of Pipe makes the barrel flare, in the first look from 0.04 to 0.1. The
    /// second look has no Block: its crank starts at x 0.1, inside the drum with its radius of
    /// 0.11.
    /// </summary>
    private static Shape PopcornGun(int look) => look switch
    {
        1 => [Pipe(0.04f, Paint.Red, -0.16f, 0.1f), Ball(0.07f, Paint.Steel).At(0, 0, -0.18f)],
        2 => [Pipe(0.05f, Paint.Steel), Drum(), Crank()],
        _ => [
            Block(Paint.Red),
            Pipe(0.045f, Paint.Gold, -0.1f, 0.13f),
            Ring(0.135f, 0.022f, 0xFF6FA8).Tip(90).At(0, 0, Barrel - 0.012f).AsLamp(),
            Hopper(Paint.Cream, Paint.Straw),
            Seat()],
    };

    /// <summary>
    /// Built upright and tipped as a whole, so that the stripes can simply be turned round the
    /// upright axis. They reach out to 0.114 and are slightly longer than the drum, which keeps
    /// their faces off its own. Once tipped it lies from z -0.18 to 0.02.
    /// </summary>
    private static Shape Drum() => Group(
        Cylinder(0.11f, 0.2f, Paint.Cream),
        Each(8, i => Box(0.03f, 0.202f, 0.012f, Paint.Red, 0.002f).At(0, 0, 0.108f).Turn(i * 45))).Tip(90).At(0, 0, -0.18f);

    /// <summary>
    /// In the second look the upper bottle is 0.108 from each of the lower two, just over twice the
    /// radius of 0.052, so the glass does not run together.
    /// </summary>
    private static Shape CorkGun(int look) => look switch
    {
        1 => Bottle(0.085f, Paint.Leaf.Darker(0.25f)),
        2 => [
            Block(Paint.Wood),
            Both(side => Bottle(0.052f, side < 0 ? Paint.Leaf.Darker(0.25f) : Paint.Brick).At(side * 0.06f, 0, 0)),
            Bottle(0.052f, Paint.Teal.Darker(0.2f)).At(0, 0.09f, 0)],
        _ => [
            Block(Body),
            Pipe(0.062f, Paint.Brass, -0.16f),
            Each(3, i => Ring(0.068f, 0.02f, Paint.Gold).Tip(90).At(0, 0, (i * 0.12f) - 0.04f)),
            Hopper(Paint.Brass, 0xC99A62),
            Crank()],
    };

    /// <summary>
    /// The outline gives radius and height from the bottom up, and starts and ends at radius 0 to
    /// close the glass. Widths follow the radius but the length stays 0.56; the shift by Barrel -
    /// 0.56 puts the top of the neck exactly at Barrel, so both numbers must change together.
    /// </summary>
    private static Shape Bottle(float radius, Colour glass) =>
        Lathe(glass, (0, 0), (radius, 0.012f), (radius, 0.3f), (radius * 0.45f, 0.42f), (radius * 0.42f, 0.54f), (radius * 0.5f, 0.55f), (0, 0.56f)).Tip(90).At(0, 0, Barrel - 0.56f);

    /// <summary>
    /// The first look has no pipe: a plate on a stick holds the snowball, above a spring of five
    /// rings. The plate's front edge, 0.26 + 0.1, still ends at Barrel.
    /// </summary>
    private static Shape SnowGun(int look) => look switch
    {
        1 => [
            Rod(new(0, -0.02f, -0.24f), new(0, -0.02f, 0.2f), 0.02f, Paint.Wood),
            Plate(0.19f, 0.02f, 0.2f, 0.04f, Paint.Steel).At(0, -0.03f, 0.26f),
            Ball(0.07f, Paint.White).At(0, 0.05f, 0.26f),
            Each(5, i => Ring(0.035f, 0.014f, Paint.Iron).At(0, -0.13f + (i * 0.022f), 0.02f))],
        2 => [Block(Body), Pipe(0.06f, Paint.Iron), Hopper(Paint.Wood.Lighter(0.2f), Paint.White), Crank()],
        _ => [Block(Body), Both(side => Pipe(0.05f, Paint.Steel, -0.1f, 0.075f).At(side * 0.08f, 0, 0)), Hopper(Paint.Red, Paint.White), Seat()],
    };

    /// <summary>
    /// The fan of the second look is laid out flat, its blades turned by 90 degrees each, then
    /// tipped to face along z. The blades reach 0.115 from the middle and so stay within the ring
    /// of 0.13.
    /// </summary>
    private static Shape SoapGun(int look) => look switch
    {
        1 => [
            Rod(new(0, 0, -0.2f), new(0, 0, 0.2f), 0.018f, Paint.Pink),
            Ring(0.09f, 0.022f, Paint.Pink).Tip(90).At(0, 0, 0.28f),
            Cylinder(0.08f, 0.12f, Paint.Water, 0.09f).At(0, -0.05f, -0.2f)],
        2 => [
            Block(Paint.Cream),
            Ring(0.13f, 0.025f, Body).Tip(90).At(0, 0, 0.16f),
            Each(4, i => Plate(0.06f, 0.012f, 0.11f, 0.025f, Paint.Water).At(0, 0, 0.06f).Turn(i * 90).Tip(90).At(0, 0, 0.16f)),
            Hopper(Body, 0xBFE8F2)],
        _ => Dragon(),
    };

    /// <summary>
    /// A positive tip lowers what lies ahead, so the lower jaw, tipped by 10, hangs open, while
    /// negative tips lean the horns and spines back. The pupils sit further forward than the
    /// whites, or they would vanish inside them. Each spine is 0.02 lower and 0.06 further back
    /// than the one before.
    /// </summary>
    private static Shape Dragon() =>
    [
        Cushion(0.19f, 0.16f, 0.26f, Body, 0.06f).At(0, -0.07f, -0.06f),
        Cushion(0.13f, 0.07f, 0.24f, Body.Lighter(0.1f), 0.03f).At(0, 0, 0.16f),
        Cushion(0.12f, 0.05f, 0.2f, Body.Darker(0.1f), 0.02f).Tip(10).At(0, -0.08f, 0.15f),
        Both(side => [
            Ball(0.036f, Paint.White).At(side * 0.065f, 0.1f, 0.03f),
            Ball(0.016f, Paint.Ink).At(side * 0.068f, 0.105f, 0.062f),
            Cylinder(0.025f, 0.13f, Paint.Gold, 0.004f).Tip(-50).At(side * 0.06f, 0.09f, -0.1f),
            Ball(0.014f, Paint.Ink, 6).At(side * 0.03f, 0.065f, 0.27f)]),
        Each(4, i => Cylinder(0.035f, 0.07f, Paint.Gold, 0.004f).Tip(-20).At(0, 0.07f - (i * 0.02f), -0.08f - (i * 0.06f))),
    ];

    /// <summary>
    /// The balls are set closer together than their radii add up to, so they merge into one clump
    /// around the origin.
    /// </summary>
    public static Shape Foam() =>
    [
        Ball(0.05f, Paint.White, 8),
        Ball(0.035f, 0xDDF0F5, 7).At(0.03f, 0.02f, 0),
        Ball(0.03f, Paint.White, 7).At(-0.03f, 0, 0.02f),
    ];

    /// <summary>
    /// Look 1 is a nozzle on a hose, and any other look gets the gun with the tank. The hose begins
    /// at z 0.02, inside the pipe that starts at 0, so the joint stays closed.
    /// </summary>
    private static Shape FoamGun(int look) => look == 1
        ? [Pipe(0.035f, Paint.Brass, 0), Tube(0.035f, Paint.Red, new(0, 0, 0.02f), new(0, -0.02f, -0.14f), new(0.1f, -0.12f, -0.2f), new(0.2f, -0.24f, -0.1f))]
        : [Block(Paint.Red), Pipe(0.05f, Paint.Brass), Cylinder(0.07f, 0.16f, Paint.Brass).At(0, 0.06f, -0.08f), Ball(0.07f, Paint.Brass).At(0, 0.22f, -0.08f), Crank()];

    /// <summary>
    /// Serves both as the shot and as the load lying on PillowMortar. The stripes are a little
    /// higher and deeper than the cushion, 0.113 against 0.11 and 0.182 against 0.18, because faces
    /// in the same plane would flicker.
    /// </summary>
    public static Shape Pillow() =>
    [
        Cushion(0.26f, 0.11f, 0.18f, Paint.Cream, 0.055f).At(0, -0.055f, 0),
        Each(3, i => Box(0.02f, 0.113f, 0.182f, 0x8FA9D9, 0.05f).At((i - 1) * 0.06f, -0.056f, 0)),
    ];

    /// <summary>Mortars look up: their mouths lie above the axis, along z once they are tipped.</summary>
    private static Shape PillowMortar(int look) =>
    [
        Box(0.34f, 0.03f, 0.42f, look > 2 ? Paint.Red : Paint.Iron).At(0, -0.05f, 0.02f),
        Both(side => Rod(new(side * 0.17f, -0.1f, -0.18f), new(side * 0.17f, 0.16f, -0.18f), 0.018f, look > 2 ? Paint.Gold : Paint.Iron)),
        Each(4, i => Rod(new((i - 1.5f) * 0.09f, 0, -0.18f), new((i - 1.5f) * 0.09f, 0.13f, -0.18f), 0.01f, look > 2 ? Paint.Gold : Paint.Iron)),
        Rod(new(-0.17f, 0.14f, -0.18f), new(0.17f, 0.14f, -0.18f), 0.016f, look > 2 ? Paint.Gold : Paint.Iron),
        look > 1 ? Each(4, i => Ring(0.08f, 0.02f, Paint.Steel.Lighter(0.2f)).At(0, -0.14f + (i * 0.026f), 0.04f)) : Shape.None,
        Pillow().At(0, 0.03f, 0.08f),
        look > 2 ? [Corners((x, z) => Rod(new(x * 0.17f, -0.04f, 0.02f + (z * 0.2f)), new(x * 0.17f, 0.36f, 0.02f + (z * 0.2f)), 0.014f, Paint.Gold)), Plate(0.4f, 0.04f, 0.46f, 0.05f, Paint.Red).At(0, 0.36f, 0.02f)] : Shape.None,
    ];

    /// <summary>
    /// The rivets are a piece of their own but repeat the pot's tip of 55 and its shift; change one
    /// without the other and they come off. Their distance of 0.145 is the pot's radius at half its
    /// height, midway between 0.13 and 0.16.
    /// </summary>
    private static Shape JellyMortar(int look) =>
    [
        Group(
            Cylinder(0.13f, 0.24f, look == 1 ? Paint.Steel : Paint.Copper, 0.16f),
            Ring(0.16f, 0.026f, look > 2 ? Paint.Gold : Paint.Iron).At(0, 0.22f, 0)).Tip(55).At(0, 0, -0.06f),
        Ball(0.11f, 0xF0607A).At(0, 0.1f, 0.14f),
        look > 1 ? Each(8, i => Ball(0.03f, Paint.Copper.Lighter(0.2f), 7).At(0.145f, 0.12f, 0).Turn(i * 45)).Tip(55).At(0, 0, -0.06f) : Shape.None,
        look > 2 ? Corners((x, z) => [
            Cylinder(0.035f, 0.16f, 0xF58296).At(x * 0.14f, 0, z * 0.14f),
            Cylinder(0.045f, 0.06f, 0xF0607A, 0.004f).At(x * 0.14f, 0.16f, z * 0.14f)]).At(0, -0.1f, -0.04f) : Shape.None,
    ];

    /// <summary>
    /// The dumpling and the handles are in the tipped group and so follow the mouth. Both vessels
    /// end at nearly the same height, two baskets at 0.23 and the pot at 0.24, so one place for the
    /// dumpling fits either. The post of the last look is outside the group and stays upright.
    /// </summary>
    private static Shape DumplingMortar(int look) =>
    [
        Group(
            look == 2 ? [Cylinder(0.16f, 0.11f, Paint.Straw), Cylinder(0.16f, 0.11f, Paint.Straw.Darker(0.1f)).At(0, 0.12f, 0), Ring(0.16f, 0.02f, Paint.Wood).At(0, 0.22f, 0)] : [Cylinder(0.15f, 0.24f, look == 1 ? Paint.Iron : Body), Ring(0.15f, 0.026f, look == 1 ? Paint.Steel : Paint.Gold).At(0, 0.22f, 0)],
            Both(side => Rod(new(side * 0.14f, 0.16f, 0), new(side * 0.22f, 0.16f, 0), 0.022f, Paint.Ink)),
            Ball(0.11f, 0.07f, 0.11f, Paint.Cream).At(0, 0.23f, 0)).Tip(50).At(0, 0, -0.07f),
        look > 2 ? [Cylinder(0.02f, 0.12f, Paint.Gold).At(0, 0.1f, -0.12f), Ball(0.03f, Paint.Red).At(0, 0.23f, -0.12f)] : Shape.None,
    ];

    /// <summary>
    /// Built standing and then tipped to fly along z. The shift of -0.07 brings the middle of the
    /// body, 0.075 above its base, close to the origin; the stick trails behind.
    /// </summary>
    private static Shape Rocket(Colour colour, Colour tip) => Group(
        Cylinder(0.034f, 0.15f, colour),
        Cylinder(0.04f, 0.08f, tip, 0.003f).At(0, 0.15f, 0),
        Cylinder(0.036f, 0.025f, Paint.Cream).At(0, 0.05f, 0),
        Rod(new(0.02f, -0.16f, 0), new(0.02f, 0.05f, 0), 0.007f, Paint.Wood)).Tip(90).At(0, 0, -0.07f);

    /// <summary>Tubes in rows, more of them with each look.</summary>
    private static Shape FireworkRack(int look) =>
    [
        Box(0.4f, 0.05f, 0.3f, look > 2 ? Paint.Indigo : Paint.Wood).At(0, -0.06f, 0),
        Each(look + 1, i => Group(
            Cylinder(0.045f, 0.2f, i % 2 == 0 ? Paint.Red : Body, 0.05f),
            Cylinder(0.03f, 0.08f, Paint.Gold, 0.002f).At(0, 0.2f, 0)).Tip(20).At((i - (look / 2f)) * 0.11f, 0, 0)),
        look > 1 ? Box(0.42f, 0.06f, 0.03f, Paint.Gold).At(0, 0.02f, 0.14f) : Shape.None,
        look > 2 ? Board(0.02f, Paint.Gold, Outline.Star(5, 0.1f, 0.045f)).At(0, 0.03f, 0.17f).AsLamp() : Shape.None,
    ];

    /// <summary>
    /// The lean is multiplied by the side so that both wings rise outwards; with one angle for
    /// both, one would rise and the other sink.
    /// </summary>
    private static Shape Cuckoo() =>
    [
        Ball(0.05f, 0.045f, 0.08f, Paint.Water.Darker(0.1f), 9),
        Cylinder(0.014f, 0.05f, Paint.Gold, 0.002f).Tip(90).At(0, 0.01f, 0.07f),
        Both(side => Plate(0.11f, 0.01f, 0.06f, 0.025f, Paint.Teal).Lean(side * 20).At(side * 0.08f, 0.01f, -0.01f)),
        Both(side => Ball(0.01f, Paint.Ink, 6).At(side * 0.032f, 0.022f, 0.05f)),
    ];

    /// <summary>
    /// As many little houses as the look's number, centred on the axis: two stand at -0.095 and
    /// 0.095, three at -0.19, 0 and 0.19. Dividing by 2f matters, since whole numbers would make
    /// half of 1 into 0 and push a pair to one side.
    /// </summary>
    private static Shape CuckooRack(int look) => Each(look, i => Group(
        Box(0.17f, 0.2f, 0.13f, Paint.Wood.Lighter(i * 0.08f)),
        Board(0.16f, i % 2 == 0 ? Body : Paint.Red, (-0.13f, 0), (0.13f, 0), (0, 0.11f)).At(0, 0.2f, 0),
        Plate(0.1f, 0.012f, 0.1f, 0.05f, Paint.Cream).Tip(90).At(0, 0.08f, 0.068f),
        Box(0.07f, 0.055f, 0.012f, Paint.Ink).At(0, 0.145f, 0.066f)).At((i - ((look - 1) / 2f)) * 0.19f, -0.04f, 0));
}
