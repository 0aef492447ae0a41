/*
 * Describes ten rooms of a lighthouse and its boathouse as recipes, each made by Room or Deck from
 * a wallpaper and a function that turns a look number into a Shape. Look 1 gives the room as found
 * and look 2 the finished one; parts outside the choice appear in both. The private builders below
 * make furnishings around their own origin, and the recipes move them into place, mostly towards
 * the back wall at negative z. Static fields are set in textual order, so colours must precede the
 * wallpapers that use them, wallpapers the recipes, and recipes the list All.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Gull Light and its boathouse: red, white and salt. Rooms have two looks here, found and finished.</summary>
public static class GullLightRooms
{
    /// <summary>
    /// Has to stay above the wallpapers: Chowder and Gallery read it while they are being built,
    /// and further down it would still hold its default value. Beyond the walls it colours lamps,
    /// hose, buckets, hull and pennant, so a change here shows in nearly all the rooms.
    /// </summary>
    private static readonly Colour Signal = 0xDD4A3C;
    /// <summary>
    /// Read by Ropes during static setup, so it must stay above that line. It also serves as the
    /// fourth quilt, lightened, and as the third paint can.
    /// </summary>
    private static readonly Colour Navy = 0x35577F;
    /// <summary>
    /// Rope colour for the coils, the heap and the line on the bare mast; charts with an odd number
    /// use it for their land as well.
    /// </summary>
    private static readonly Colour Hemp = 0xDDBB80;
    /// <summary>
    /// Used by Kipper alone, plain for the body and darkened for the tail, so the galley, the
    /// smoking rack and the brick smokers change together.
    /// </summary>
    private static readonly Colour Fish = 0x9DB9C9;
    /// <summary>
    /// Glass colour of the mended lens. The broken one gets a grey green instead, chosen in
    /// LightLamp together with the isLit flag.
    /// </summary>
    private static readonly Colour Beam = 0xFFE9A0;

    /// <summary>
    /// Names its flooring, as Pump does; the other wallpapers here leave that argument out and take
    /// the default.
    /// </summary>
    private static readonly Wallpaper Chowder = new(0xF6DFA8, Signal, Paint.Cream, Flooring.Tiles);
    private static readonly Wallpaper Ropes = new(0xD9C49A, Navy, 0xB98F66);
    private static readonly Wallpaper Smoke = new(0xE2A878, 0x7C4A40, 0xA67D62);
    /// <summary>
    /// Used by the hose room only. The floor is given as plates, so it does not follow a change of
    /// the default flooring.
    /// </summary>
    private static readonly Wallpaper Pump = new(0x9ED3E0, 0x3A8CA8, 0xC2CBD0, Flooring.Plates);
    private static readonly Wallpaper Weather = new(0x8FB4DA, 0x3C5F95, 0xC09A74);
    /// <summary>
    /// Goes to Deck and not to Room, as Yard does. The lamp gallery is its only user.
    /// </summary>
    private static readonly Wallpaper Gallery = new(0xF2EDE2, Signal, 0xC9A27C);
    /// <summary>
    /// Shared by the slip, the hull and the mast, so a change of colour here reaches three recipes
    /// at once.
    /// </summary>
    private static readonly Wallpaper Yard = new(0xCBDDE2, 0x4C93A3, 0xC79C70);

    /// <summary>A stove; chowder for forty.</summary>
    public static readonly RoomRecipe LightGalley = Room(Chowder, look =>
    [
        look == 1
            ?
            [
                Stove(Paint.Iron.Lighter(0.08f)).At(-0.3f, 0, -0.42f),
                Pot(0.2f, Paint.Steel).At(-0.33f, 0.34f, -0.4f),
                Crate(0.24f).At(0.28f, 0, -0.42f),
                Bowls(3).At(0.28f, 0.24f, -0.42f),
            ]
            :
            [
                Cauldron().At(-0.26f, 0, -0.36f),
                Rack(0.5f, 3, 2, Paint.Wood, (row, column) => Bowls(3 + ((row + column) % 2))).At(0.4f, 0, -0.46f),
            ],
        CeilingLamp(look, Signal, x: 0.1f, z: 0.16f),
    ]);

    /// <summary>Fenn behind a heap of rope; tidy coils and no Fenn.</summary>
    public static readonly RoomRecipe LightStore = Room(Ropes, look =>
    [
        look == 1
            ?
            [
                RopeHeap().At(0, 0, -0.28f),
                Seaside.Gull().Scale(1.3f).At(0.12f, 0.25f, -0.26f),
            ]
            :
            [
                Box(1.16f, 0.05f, 0.04f, Paint.Wood).AtWall(0, 0.7f),
                Each(4, i => Group(
                    Cylinder(0.014f, 0.1f, Paint.Brass).Tip(90),
                    Each(3, k => Ring(0.105f, 0.04f, (i % 2 == 0 ? Hemp : Signal.Lighter(0.15f)).Tone(k * 0.05f)).Tip(90).At(0, -0.11f, 0.02f + (k * 0.03f)))).At(-0.45f + (i * 0.3f), 0.72f, -0.6f)),
                Each(3, i => Each(4, k => Ring(0.13f, 0.055f, (i == 1 ? Paint.Teal.Lighter(0.25f) : Hemp).Tone((k % 2 * 0.08f) - 0.02f)).At(-0.42f + (i * 0.38f), k * 0.052f, -0.36f))),
                Barrel(0.11f, 0.28f, Navy).At(0.58f, 0, -0.1f),
            ],
        CeilingLamp(look, Navy, x: 0.3f, z: 0.18f),
    ]);

    /// <summary>One rack; a row of little chimneys.</summary>
    public static readonly RoomRecipe LightSmoker = Room(Smoke, look =>
    [
        look == 1
            ?
            [
                Both(side => Group(
                    Rod(new(0, 0, 0.14f), new(0, 0.6f, 0), 0.016f, Paint.Wood),
                    Rod(new(0, 0, -0.14f), new(0, 0.6f, 0), 0.016f, Paint.Wood)).At((side * 0.36f) - 0.06f, 0, -0.38f)),
                Rod(new(-0.46f, 0.58f, -0.38f), new(0.34f, 0.58f, -0.38f), 0.014f, Paint.Wood.Lighter(0.2f)),
                Each(5, i => Kipper(0.2f).At(-0.32f + (i * 0.13f), 0.56f, -0.38f)),
                Fire(0.09f).At(-0.06f, 0.02f, -0.38f),
                Each(4, i => Stick(i).At(-0.06f, 0.02f, -0.38f)),
                Steam(0.5f, 3, 0.05f).At(-0.06f, 0.2f, -0.34f),
                Crate(0.2f).At(0.5f, 0, -0.42f),
            ]
            : Each(3, i => Smoker(i).At((i - 1) * 0.42f, 0, -0.42f)),
        CeilingLamp(look, Paint.Copper, x: 0.2f, z: 0.2f),
    ]);

    /// <summary>A reel of hose, buckets, and foam that nobody ordered.</summary>
    public static readonly RoomRecipe LightGun = Room(Pump, look =>
    [
        Both(side => Box(0.03f, 0.36f, 0.04f, Paint.Wood).At(-0.47f + (side * 0.12f), 0, -0.46f)),
        Each(look + 2, i => Ring(0.13f, 0.05f, Signal.Tone(i % 2 * 0.1f)).Lean(90).At(-0.52f + (i * 0.045f), 0.32f, -0.46f)),
        Tub(0.13f, 0.16f, Paint.Wood.Lighter(0.1f), Paint.White).At(0.46f, 0, -0.4f),
        Each(6 + (look * 3), i => Ball(0.045f + (i % 3 * 0.014f), i % 3 == 0 ? Paint.White : 0xE2F4F8, 7).At(0.46f + (MathF.Cos(i * 2.4f) * 0.014f * i), 0.19f - (i * 0.011f), -0.36f + (MathF.Sin(i * 2.4f) * 0.016f * i))),
        look > 1 ? [Each(3, i => Bucket(0.13f, Signal, Paint.Water).At(-0.3f + (i * 0.3f), 0.56f, -0.52f)), Shelf(0.9f, Paint.Wood, 0.18f).AtWall(0, 0.555f)] : Shape.None,
        CeilingLamp(look, Signal, x: 0.24f, z: 0.2f),
    ]);

    /// <summary>A couch; ten beds and a tea trolley.</summary>
    public static readonly RoomRecipe LightSickBay = Room(Wallpaper.Clean, look =>
    [
        look == 1
            ?
            [
                Sofa(0.84f, Paint.Teal.Mix(Paint.Concrete, 0.3f)).At(-0.14f, 0, -0.4f),
                Cushion(0.24f, 0.09f, 0.2f, Paint.White, 0.04f).At(-0.42f, 0.26f, -0.38f),
                Bucket(0.15f, Paint.Steel.Lighter(0.2f), Paint.Water).At(0.48f, 0, -0.26f),
                Cross(0.1f).AtWall(-0.14f, 0.68f),
            ]
            : [Each(2, i => Berths().At(-0.39f + (i * 0.5f), 0, -0.42f)), TeaTrolley().At(0.49f, 0, -0.24f), Cross(0.08f).AtWall(0.49f, 0.64f)],
        CeilingLamp(look, Paint.Teal, x: -0.14f, z: 0.24f),
    ]);

    /// <summary>Barometer; whirling cups, maps to the ceiling.</summary>
    public static readonly RoomRecipe LightRadio = Room(Weather, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.7f, Crate(0.24f)).At(-0.14f, 0, -0.42f),
                Barometer(0.17f).At(-0.14f, 0.28f, -0.42f),
                Books(5, 0.13f).At(0.12f, 0.276f, -0.42f),
                Cup(0.08f, Signal).At(-0.4f, 0.276f, -0.36f),
            ]
            :
            [
                Each(5, i => Chart(i).AtWall(-0.47f + (i * 0.235f), 0.44f + (i % 2 * 0.1f))),
                Table(0.7f, 0.28f, Paint.Wood).At(-0.22f, 0, -0.4f),
                Barometer(0.11f).At(-0.42f, WorktopHeight, -0.4f),
                Books(4, 0.11f).At(-0.04f, WorktopHeight, -0.42f),
                Chart(2).Tip(-88).At(-0.2f, WorktopHeight + 0.01f, -0.28f),
                Cylinder(0.12f, 0.03f, Navy).At(0.38f, 0, -0.32f),
                Cylinder(0.016f, 0.6f, Paint.White).At(0.38f, 0.02f, -0.32f),
                Board(0.02f, Signal, (-0.16f, -0.02f), (0.06f, -0.02f), (0.06f, -0.06f), (0.16f, 0), (0.06f, 0.06f), (0.06f, 0.02f), (-0.16f, 0.02f)).Moving(Motions.Swing(5, y: 40)).At(0.38f, 0.46f, -0.32f),
                WhirlingCups().Moving(Motions.Spin(y: 240)).At(0.38f, 0.64f, -0.32f),
            ],
        CeilingLamp(look, Paint.Gold, x: -0.1f, z: 0.2f),
    ]);

    /// <summary>Cracked glass; a light that sweeps the sea.</summary>
    public static readonly RoomRecipe LightLamp = Deck(Gallery, look =>
    [
        Cylinder(0.24f, 0.1f, look == 1 ? Paint.Iron : Paint.Brass, sides: 16).At(-0.14f, 0, -0.26f),
        Cylinder(0.19f, 0.06f, look == 1 ? Paint.Iron.Lighter(0.1f) : Paint.Gold, sides: 16).At(-0.14f, 0.1f, -0.26f),
        Lens(look == 1 ? 0x93A7AE : Beam, isLit: look > 1).At(-0.14f, 0.16f, -0.26f),
        look == 1
            ?
            [
                Crack().At(-0.14f, 0.36f, -0.055f),
                Each(4, i => Box(0.07f, 0.008f, 0.05f, 0xC4DDE2, 0.002f).Turn(i * 50).At(-0.36f + (i * 0.14f), 0.004f, 0.02f)),
                Bucket(0.13f, Signal, Paint.Water).At(0.4f, 0, -0.42f),
            ]
            :
            [
                Each(8, i => Group(Box(0.02f, 0.46f, 0.02f, Paint.Gold).At(0, 0, 0.235f)).Turn((i * 45) + 22.5f)).At(-0.14f, 0.14f, -0.26f),
                Shape.Light(1.2f, 1.4f).At(-0.14f, 0.4f, 0.1f),
            ],
    ]) with { Extra = look => look > 1 ? (new SweepingBeam(), new Vector3(-0.14f, 0.38f, -0.26f)) : null };

    /// <summary>Rollers; rails and a cradle.</summary>
    public static readonly RoomRecipe BoatSlip = Deck(Yard, look =>
    [
        look == 1
            ?
            [
                Each(5, i => Cylinder(0.06f, 0.66f, Paint.Wood.Lighter(0.1f + (i % 2 * 0.1f))).Tip(90).Turn((i * 7 % 9) - 4).At(-0.5f + (i * 0.22f), 0.06f, -0.6f)),
                Ring(0.12f, 0.05f, Hemp).At(0.5f, 0, 0.04f),
            ]
            :
            [
                Both(side => Box(1.34f, 0.045f, 0.045f, Paint.Steel.Lighter(0.1f)).At(0, 0.04f, -0.28f + (side * 0.18f))),
                Each(7, i => Box(0.09f, 0.04f, 0.56f, Paint.Wood.Darker(0.1f)).At((i - 3) * 0.2f, 0, -0.28f)),
                Group(
                    Both(end => Both(side => SpokedWheel(0.075f, Signal, 0.04f, 4).At(end * 0.26f, 0.16f, side * 0.18f))),
                    Box(0.74f, 0.06f, 0.36f, Navy).At(0, 0.18f, 0),
                    Both(end => Board(0.06f, Paint.Wood.Lighter(0.15f), (-0.2f, 0), (0.2f, 0), (0.24f, 0.24f), (0.16f, 0.24f), (0.06f, 0.09f), (-0.06f, 0.09f), (-0.16f, 0.24f), (-0.24f, 0.24f)).Turn(90).At(end * 0.25f, 0.23f, 0)))
                    .Moving(Motions.Sway(9, x: 0.2f)).At(0, 0, -0.28f),
            ],
    ]);

    /// <summary>Ribs; painted planks.</summary>
    public static readonly RoomRecipe BoatHull = Deck(Yard, look =>
    [
        Both(end => Board(0.07f, Paint.Wood, (-0.2f, 0), (0.2f, 0), (0.13f, 0.17f), (-0.13f, 0.17f)).Turn(90).At(end * 0.3f, 0, -0.28f)),
        look == 1
            ?
            [
                Tube(0.026f, Paint.Oak, new(-0.62f, 0.46f, -0.28f), new(-0.5f, 0.24f, -0.28f), new(-0.3f, 0.16f, -0.28f), new(0.3f, 0.16f, -0.28f), new(0.5f, 0.24f, -0.28f), new(0.62f, 0.48f, -0.28f)),
                Each(7, i => Rib(1 - (0.09f * (i - 3) * (i - 3) * 0.9f)).At((i - 3) * 0.155f, 0.16f, -0.28f)),
                Each(3, i => Box(0.7f, 0.03f, 0.1f, Paint.Oak.Lighter(i * 0.07f)).Turn(4).At(0.1f, i * 0.032f, 0.04f)),
            ]
            :
            [
                Seaside.RowingBoat(1.28f, Signal).At(0, 0.15f, -0.28f),
                Each(3, i => Can(0.1f, i switch { 0 => Signal, 1 => Paint.White, _ => Navy }).At(0.36f + (i * 0.11f), 0, 0.04f)),
            ],
    ]);

    /// <summary>A bare pole; a sail with a sun on it.</summary>
    public static readonly RoomRecipe BoatMast = Deck(Yard, look =>
    [
        Box(0.3f, 0.09f, 0.3f, Paint.Wood).At(-0.1f, 0, -0.3f),
        Cylinder(0.034f, 1.9f, Paint.Oak.Lighter(0.1f), 0.022f).At(-0.1f, 0.06f, -0.3f),
        Ball(0.045f, Paint.Gold, 8).At(-0.1f, 1.97f, -0.3f),
        look == 1
            ? [Tube(0.009f, Hemp, new(-0.1f, 1.9f, -0.3f), new(0.2f, 0.9f, -0.24f), new(0.5f, 0.04f, -0.1f)), Cushion(0.5f, 0.12f, 0.22f, Paint.Cream, 0.05f).At(0.3f, 0, -0.34f)]
            :
            [
                Box(0.94f, 0.04f, 0.04f, Paint.Oak).Lean(3).At(0.24f, 0.42f, -0.28f),
                Sail().Moving(Motions.Swing(4.2f, y: 7)).At(-0.07f, 0.46f, -0.29f),
                Board(0.014f, Signal, (0, 0), (0.24f, 0.05f), (0, 0.1f)).Moving(Motions.Swing(2.1f, y: 20)).At(-0.09f, 1.84f, -0.3f),
            ],
    ]);

    /// <summary>
    /// Filled by hand and only once, in the order the recipes are declared. A new recipe must be
    /// added here as well, and its field must stand above this line, or the list would pick up a
    /// default value instead of the room.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } = [LightGalley, LightStore, LightSmoker, LightGun, LightSickBay, LightRadio, LightLamp, BoatSlip, BoatHull, BoatMast];

    /// <summary>
    /// Bowls are 0.034 high but set only 0.028 apart, so each sits 0.006 deep in the one below and
    /// the stack looks nested. Three bowls start at 0, 0.028 and 0.056 and end at 0.09. The second
    /// radius, 0.08, is the wide rim.
    /// </summary>
    private static Shape Bowls(int count) => Each(count, i => Cylinder(0.045f, 0.034f, i % 2 == 0 ? Paint.White : Paint.Teal.Lighter(0.3f), 0.08f).At(0, i * 0.028f, 0));

    /// <summary>Big enough to bathe in. Somebody has.</summary>
    private static Shape Cauldron() =>
    [
        Fire(0.1f),
        Each(5, i => Stick(i)),
        Each(3, i => Rod(new(MathF.Sin((i * 2.1f) + 0.4f) * 0.27f, 0, MathF.Cos((i * 2.1f) + 0.4f) * 0.22f), new(MathF.Sin((i * 2.1f) + 0.4f) * 0.18f, 0.2f, MathF.Cos((i * 2.1f) + 0.4f) * 0.15f), 0.022f, Paint.Iron)),
        Lathe(Paint.Copper, (0.14f, 0.13f), (0.27f, 0.2f), (0.32f, 0.34f), (0.29f, 0.46f), (0.315f, 0.5f), (0.28f, 0.5f), (0.26f, 0.45f), (0, 0.45f)).Scale(1, 1, 0.84f),
        Cylinder(0.265f, 0.014f, 0xF8E5B4, sides: 20).Scale(1, 1, 0.84f).At(0, 0.45f, 0),
        Both(side => Ring(0.06f, 0.022f, Paint.Brass).Tip(90).At(side * 0.33f, 0.38f, 0)),
        Each(4, i => Ball(0.04f, 0.024f, 0.036f, i % 2 == 0 ? 0xF2913A : Paint.Leaf, 7).At(0.16f, 0.47f, 0).Turn(i * 97)),
        Kipper(0.2f).Lean(150).At(-0.08f, 0.5f, 0.02f),
        Rod(new(0.1f, 0.42f, 0.04f), new(0.26f, 0.8f, -0.04f), 0.016f, Paint.Wood.Lighter(0.2f)),
        Steam(0.32f, 4, 0.06f).At(0, 0.54f, 0),
    ];

    /// <summary>
    /// Lean lays the upright log on its side, and the shift of 0.13, half its length, brings its
    /// middle back over the origin. It is raised by its own radius so that it rests on the ground.
    /// Turn comes last, so logs cross at the centre of the fire: numbers 0 to 4 lie at 10, 50, 90,
    /// 130 and 170 degrees.
    /// </summary>
    private static Shape Stick(int number) => Cylinder(0.024f, 0.26f, Paint.Wood.Darker(0.1f)).Lean(90).At(0.13f, 0.024f, 0).Turn((number * 40) + 10);

    /// <summary>Hangs by its tail.</summary>
    private static Shape Kipper(float length) =>
    [
        Ball(length * 0.17f, length * 0.4f, length * 0.08f, Fish, 8).At(0, -length * 0.56f, 0),
        Board(0.014f, Fish.Darker(0.12f), (-length * 0.17f, 0), (length * 0.17f, 0), (0, -length * 0.24f)),
        Ball(length * 0.035f, Paint.Ink, 5).At(length * 0.05f, -length * 0.8f, length * 0.07f),
        Ball(length * 0.08f, length * 0.26f, length * 0.05f, Paint.White, 7).At(-length * 0.03f, -length * 0.55f, length * 0.045f),
    ];

    /// <summary>A small brick house for fish, which smokes a pipe.</summary>
    private static Shape Smoker(int number) =>
    [
        Box(0.36f, 0.4f, 0.32f, Paint.Brick.Lighter(0.08f + (number % 2 * 0.06f)), 0.014f),
        Each(4, row => Box(0.364f, 0.008f, 0.324f, Paint.Brick.Lighter(0.35f), 0.002f).At(0, 0.07f + (row * 0.085f), 0)),
        Board(0.36f, Paint.Teal.Darker(0.1f), (-0.23f, 0), (0.23f, 0), (0, 0.17f)).At(0, 0.4f, 0),
        Box(0.2f, 0.24f, 0.016f, Paint.Ink).At(0, 0.08f, 0.156f),
        Each(3, i => Kipper(0.15f).At((i - 1) * 0.06f, 0.31f, 0.175f)),
        Box(0.18f, 0.03f, 0.014f, Paint.Gold.Mix(Signal, 0.5f)).AsLamp().At(0, 0.08f, 0.166f),
        Cylinder(0.045f, 0.2f, Paint.Brick, 0.04f).At(0.09f, 0.48f, -0.02f),
        Cylinder(0.055f, 0.03f, Paint.Cream).At(0.09f, 0.66f, -0.02f),
        Steam(0.22f, 2, 0.045f).At(0.09f, 0.7f, -0.02f),
    ];

    /// <summary>A tangle that somebody counts.</summary>
    internal static Shape RopeHeap() =>
    [
        Each(15, i => Ring(0.13f - (i % 3 * 0.015f), 0.058f, Hemp.Tone((i % 4 * 0.06f) - 0.1f)).Tip((i * 37 % 44) - 22).Lean((i * 53 % 40) - 20)
            .At(-0.46f + (i % 6 * 0.185f) + (i / 6 * 0.09f), i / 6 * 0.11f, i % 2 * 0.07f)),
        Tube(0.024f, Hemp, new(0.3f, 0.02f, 0.14f), new(0.12f, 0.02f, 0.28f), new(-0.1f, 0.02f, 0.22f), new(-0.3f, 0.02f, 0.3f), new(-0.42f, 0.02f, 0.2f)),
    ];

    /// <summary>
    /// Boxes are placed by their foot, so the two bars need different heights to share a centre:
    /// 0.85 + 0.25 and 0.35 + 0.75 both give 1.1, the middle of the 2.2 plate. The bars are 0.03
    /// deep against 0.02 for the plate, which keeps the red in front of the white.
    /// </summary>
    private static Shape Cross(float size) =>
        [Box(size * 2.2f, size * 2.2f, 0.02f, Paint.White, 0.008f), Box(size * 1.5f, size * 0.5f, 0.03f, Signal, 0.006f).At(0, size * 0.85f, 0), Box(size * 0.5f, size * 1.5f, 0.03f, Signal, 0.006f).At(0, size * 0.35f, 0)];

    /// <summary>Five beds, one above the other.</summary>
    private static Shape Berths()
    {
        // Indexed by bed number, so it needs at least as many entries as there are beds; a sixth
        // bed without a sixth quilt would throw. Beds start at 0.05 and rise by 0.165, which puts
        // the fifth at 0.71, below the top of the 0.88 posts. More beds need taller posts too.
        Colour[] quilts = [Signal, Paint.Teal, Paint.Gold, Navy.Lighter(0.2f), Paint.Pink];
        return
        [
            Corners((x, z) => Box(0.03f, 0.88f, 0.03f, Paint.White).At(x * 0.225f, 0, z * 0.14f)),
            Each(5, i => Group(
                Box(0.45f, 0.02f, 0.28f, Paint.Wood.Lighter(0.2f)), Box(0.43f, 0.036f, 0.26f, Paint.Cream, 0.014f).At(0, 0.02f, 0),
                Box(0.27f, 0.05f, 0.275f, quilts[i], 0.018f).At(0.07f, 0.022f, 0), Box(0.1f, 0.045f, 0.2f, Paint.White, 0.018f).At(-0.15f, 0.05f, 0)).At(0, 0.05f + (i * 0.165f), 0)),
        ];
    }

    /// <summary>
    /// Heights depend on one another. Wheels of radius 0.03 sit at 0.03 and so touch the floor, and
    /// the -0.01 in z centres their 0.02 thickness on the leg. The trays start at 0.12 and 0.30;
    /// with 0.02 of thickness the upper one ends at 0.32, where the urn and cups stand. The buns
    /// lie on the lower tray, sunk in a little.
    /// </summary>
    internal static Shape TeaTrolley() =>
    [
        Corners((x, z) => [
            Cylinder(0.01f, 0.34f, Paint.Brass).At(x * 0.13f, 0.04f, z * 0.11f),
            Cylinder(0.03f, 0.02f, Paint.Ink).Tip(90).At(x * 0.13f, 0.03f, (z * 0.11f) - 0.01f)]),
        Each(2, i => Box(0.32f, 0.02f, 0.27f, Paint.White).At(0, 0.12f + (i * 0.18f), 0)),
        Urn(0.26f, Paint.Brass).At(-0.05f, 0.32f, -0.02f),
        Each(2, i => Cup(0.07f, i == 0 ? Signal : Paint.Teal).At(0.09f, 0.32f, 0.06f - (i * 0.11f))),
        Each(3, i => Ball(0.034f, 0.024f, 0.034f, 0xE0A050, 7).At((i - 1) * 0.08f, 0.155f, 0.05f)),
    ];

    /// <summary>
    /// Sizes across the dial scale with the radius, but the thin layers use fixed steps in depth.
    /// From radius * 0.13 the face is 0.02 thick, the weather signs sit at 0.022 and the needle at
    /// 0.03, so each layer lies in front of the last at both radii in use, 0.17 and 0.11. The signs
    /// stand at -1.1, 0 and 1.1 radians from the top, 0.55 of the radius from the dial's centre.
    /// Moving precedes At so that the needle swings about its foot.
    /// </summary>
    private static Shape Barometer(float radius) =>
    [
        Box(radius * 1.1f, radius * 0.3f, radius * 0.6f, Paint.Wood),
        Cylinder(radius, radius * 0.3f, Paint.Brass, sides: 20).Tip(90).At(0, radius * 1.2f, -radius * 0.15f),
        Cylinder(radius * 0.82f, 0.02f, Paint.Cream, sides: 20).Tip(90).At(0, radius * 1.2f, radius * 0.13f),
        Each(3, i => Board(0.008f, i switch { 0 => Paint.Water, 1 => Paint.Steel.Lighter(0.3f), _ => Paint.Gold }, Outline.Polygon(8, radius * 0.14f)).At(MathF.Sin((i - 1) * 1.1f) * radius * 0.55f, radius * (1.2f + (MathF.Cos((i - 1) * 1.1f) * 0.55f)), (radius * 0.13f) + 0.022f)),
        Box(radius * 0.07f, radius * 0.74f, 0.01f, Signal, 0.002f).Moving(Motions.Swing(6, z: 50)).At(0, radius * 1.15f, (radius * 0.13f) + 0.03f),
    ];

    /// <summary>
    /// The number picks one of three paper shades by its remainder by 3, and the land colour and
    /// height of the red mark by whether it is even, so the pattern repeats after six charts. River
    /// and mark lie slightly forward in z to stay clear of the paper. LightRadio hangs numbers 0 to
    /// 4 and lays a second number 2 flat on the table.
    /// </summary>
    private static Shape Chart(int number) =>
    [
        Box(0.21f, 0.26f, 0.008f, Paint.Paper.Tone(number % 3 * 0.06f), 0.002f),
        Board(0.012f, number % 2 == 0 ? Paint.Leaf.Lighter(0.25f) : Hemp, (-0.08f, 0.03f), (0.02f, 0.02f), (0.06f, 0.09f), (-0.02f, 0.14f), (-0.09f, 0.1f)),
        Tube(0.005f, Paint.Water.Darker(0.1f), new(-0.09f, 0.2f, 0.008f), new(-0.03f, 0.17f, 0.008f), new(0.03f, 0.21f, 0.008f), new(0.09f, 0.17f, 0.008f)),
        Ball(0.012f, Signal, 6).At(0.06f, 0.15f + (number % 2 * 0.05f), 0.01f),
    ];

    /// <summary>
    /// The hub is at the origin because LightRadio spins the whole group about it. Cups are tipped
    /// before the quarter turns, so their wide ends face the same way round the circle. One red cup
    /// breaks the symmetry; with four alike, a quarter turn would look like no turn.
    /// </summary>
    private static Shape WhirlingCups() =>
    [
        Ball(0.03f, Paint.Gold, 8),
        Each(4, i => Group(
            Rod(new(0, 0, 0), new(0.17f, 0, 0), 0.009f, Paint.Steel),
            Cylinder(0.02f, 0.065f, i == 0 ? Signal : Paint.White, 0.06f).Tip(90).At(0.19f, 0, -0.03f)).Turn(i * 90)),
    ];

    /// <summary>Rings of ground glass, one above the other.</summary>
    private static Shape Lens(Colour glass, bool isLit)
    {
        // Held apart from the cap so that the glow can be put on the glass alone.
        var rings = Each(5, i =>
        {
            // A parabola round the middle ring gives the barrel shape: radii 0.112, 0.178, 0.2,
            // 0.178 and 0.112. The 2 is the middle index of five rings and must move if the count
            // changes; with the same formula a seventh ring would get a negative radius.
            var radius = 0.2f - (0.022f * (i - 2) * (i - 2));
            // The profile lists radius and height, and starts and ends at radius 0 so that the
            // ring is closed below and above. Its edge bulges at half height. Rings are 0.08 high
            // at steps of 0.082, which leaves a thin gap between them.
            return Lathe(glass.Lighter(i % 2 * 0.12f), (0, 0), (radius * 0.86f, 0), (radius, 0.04f), (radius * 0.86f, 0.08f), (0, 0.08f)).At(0, i * 0.082f, 0);
        });
        // The top ring ends at 4 * 0.082 + 0.08 = 0.408, so the cap at 0.41 just clears it. Unlit
        // glass is returned as it is, without AsLamp.
        return [isLit ? rings.AsLamp(0.9f) : rings, Cylinder(0.13f, 0.03f, isLit ? Paint.Gold : Paint.Iron).At(0, 0.41f, 0)];
    }

    /// <summary>
    /// Fitted to where LightLamp puts the lens: the widest ring reaches z = -0.26 + 0.2 = -0.06,
    /// and the crack is placed at -0.055, just in front. Moving the lens or changing its radius
    /// means moving the crack too, or it sinks into the glass or floats before it.
    /// </summary>
    private static Shape Crack() => Tube(0.007f, Paint.Ink, new(-0.1f, 0.1f, 0), new(-0.03f, 0.05f, 0.012f), new(-0.06f, 0, 0.012f), new(0.03f, -0.05f, 0.012f), new(0.01f, -0.1f, 0.01f), new(0.08f, -0.15f, 0));

    /// <summary>
    /// Nine points run from side -1 to 1 in steps of 0.25; the 4f keeps the division from dropping
    /// fractions. Height grows with the square of side, which makes a U with its lowest point on
    /// the keel. BoatHull passes 1 for the middle rib and about 0.27 for the end ones, so half the
    /// width shrinks from about 0.25 to 0.07 while the height falls only from 0.29 to 0.23. The
    /// floor of 0.2 stops a smaller or negative size from closing or mirroring the rib.
    /// </summary>
    private static Shape Rib(float size) =>
        Tube(0.017f, Paint.Oak.Lighter(0.15f), [.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f).Select(side => new Vector3(0, 0.29f * side * side * (0.7f + (0.3f * size)), MathF.Sin(side * 1.4f) * 0.25f * MathF.Max(0.2f, size)))]);

    /// <summary>Cream canvas that swells a little, with the sun that nobody has seen for a week.</summary>
    private static Shape Sail()
    {
        // Corners in order round the edge, with the straight side along the mast at x = 0.03. The
        // seams below are fitted to this outline by hand: their widths of 0.62, 0.45 and 0.28 all
        // start at x = 0.05 and end just inside the slanting edge, so a new cut needs new widths.
        // Seams, star and disc share the canvas's plane and show only because they are thicker,
        // 0.026, 0.036 and 0.044 against 0.022.
        Vector2[] cut = [new(0.03f, 0), new(0.78f, 0.05f), new(0.5f, 0.55f), new(0.2f, 1.1f), new(0.03f, 1.36f)];
        return
        [
            Board(0.022f, Paint.Cream, cut),
            Each(3, i => Box(0.62f - (i * 0.17f), 0.012f, 0.026f, Paint.Cream.Darker(0.16f), 0.002f).At(0.05f + ((0.62f - (i * 0.17f)) / 2), 0.22f + (i * 0.3f), 0)),
            Board(0.036f, Paint.Gold, Outline.Star(12, 0.2f, 0.14f)).At(0.3f, 0.42f, 0),
            Board(0.044f, Signal.Lighter(0.1f), Outline.Polygon(16, 0.115f)).At(0.3f, 0.42f, 0),
        ];
    }
}
