/*
 * Declares the twelve Halt Nine rooms, each as a wallpaper and a function that takes a look and
 * returns the shapes to put in the room. The functions compare the look with 1, 2 and 3: 1 gives
 * the makeshift furnishing, and the higher looks either replace it or add to it, with Shape.None
 * where a look has nothing to add. Larger props come from the private methods of the class, such
 * as Counter, Tank or ModelRailway. Static fields are set from top to bottom, so the wallpapers
 * must stand above the recipes that are given them, and the list of rooms below them all.
 */
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Halt Nine: cream, teal and brass, and everything is ready for a train that never comes.</summary>
public static partial class HaltNineRooms
{
    /// <summary>
    /// Colours the tennis balls, and darkened by 0.2 it fills the tub in HaltGate, so that the gaps
    /// between the balls look like more balls further down. Five balls lie there on a circle of
    /// radius 0.055, in steps of 1.2 radians; for the sixth the radius becomes 0 and the height
    /// rises by 0.03, which puts it on top in the middle.
    /// </summary>
    private static readonly Colour Felt = 0xD9EC5A;
    /// <summary>
    /// Belongs to HaltBeds and its berths. At look 3 it covers the beds, the curtains and the rug;
    /// the ceiling lamp has it at every look but 2. Look 2 uses teal, gold and cream instead, so a
    /// change here leaves that look as it is.
    /// </summary>
    private static readonly Colour Velvet = 0xB33A44;
    /// <summary>
    /// The base colour of the paper in Parcel, which shifts it to three tones by seed, from -0.08
    /// to 0.12. In the heap of HaltParcels the loop index is that seed, and the whole-number
    /// division i / 3 makes the layers: parcels 0 to 2 lie at height 0, 3 to 5 at 0.17 and parcel 6
    /// at 0.34, while the size shrinks from 0.24 to 0.156.
    /// </summary>
    private static readonly Colour Card = 0xCF9C66;
    /// <summary>
    /// The colours that toys, cups, strings and tickets take in turn. Loops that can pass the
    /// fourth colour use a remainder by 4, written out as a number, while loops of three or four
    /// index directly. A fifth colour would therefore not be reached, and taking one away would
    /// make the index run outside the array. In the ticket rack the row and column are added first,
    /// so the colours run diagonally: row 1, column 2 gives 3, which is cream. Changing the order
    /// recolours props in many rooms at once.
    /// </summary>
    private static readonly Colour[] Labels = [Paint.Teal, Paint.Terracotta, Paint.Gold, Paint.Cream];

    /// <summary>
    /// Used by HaltTea alone. It names its flooring, which Office and Platform leave to the
    /// constructor's default, so a change to that default would reach those two and not this one.
    /// </summary>
    private static readonly Wallpaper Buffet = new(0xF6E2B4, 0x2C8884, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Used by HaltTickets alone, so it can be changed without touching another room. Like the
    /// other two papers here it is handed to its recipe when the class is initialised, not when a
    /// room is drawn, and so it has to be set before that recipe's field.
    /// </summary>
    private static readonly Wallpaper Office = new(0xE9C9A2, 0x8C4F3F, 0xB98563);
    /// <summary>
    /// Shared by HaltGate, HaltParcels and HaltMortar, the three decks without a ready-made
    /// wallpaper, so a change shows in all of them. Its second colour is the same teal as in Buffet
    /// but is written out again, and the two have to be changed together if they are to go on
    /// matching. HaltGarden and HaltWater are decks too, but take Wallpaper.Leaf and
    /// Wallpaper.Water.
    /// </summary>
    private static readonly Wallpaper Platform = new(0xE6D9BC, 0x2C8884, 0xC7A683);

    /// <summary>An urn on a trunk; a counter and stools; a tower of cakes under glass.</summary>
    public static readonly RoomRecipe HaltTea = Room(Buffet, look =>
    [
        look == 1
            ?
            [
                Trunk(0.62f, 0.26f, Paint.Terracotta).Turn(-4).AtWall(-0.22f),
                Urn(0.36f, Paint.Steel.Lighter(0.2f)).At(-0.32f, 0.26f, -0.42f),
                Each(3, i => Cup(0.075f, Labels[i]).At(-0.1f + (i * 0.09f), 0.265f, -0.4f + (i % 2 * 0.05f))),
                Trunk(0.3f, 0.16f, Paint.Teal).Turn(14).At(0.42f, 0, -0.36f),
                Cushion(0.24f, 0.05f, 0.2f, Paint.Gold, 0.022f).Turn(14).At(0.42f, 0.16f, -0.36f),
            ]
            :
            [
                Counter(0.92f, look == 2 ? Paint.Wood : Paint.Teal, look == 2 ? Paint.Oak.Lighter(0.2f) : Paint.Cream).At(-0.14f, 0, -0.34f),
                Urn(0.34f, look == 2 ? Paint.Copper : Paint.Brass).At(-0.46f, 0.36f, -0.36f),
                Each(3, i => Stool(0.22f, look == 2 ? Paint.Wood : Paint.Red).At(-0.42f + (i * 0.28f), 0, -0.06f)),
                Shelf(0.6f, look == 2 ? Paint.Wood : Paint.Cream).AtWall(0.12f, 0.62f),
                Each(6, i => Cup(0.07f, Labels[i % 4]).At(-0.12f + (i * 0.096f), 0.622f, -0.57f)),
                Each(2, i => Cup(0.07f, Paint.White).At(-0.2f + (i * 0.1f), 0.36f, -0.28f)),
                Each(2, i => Jar(0.13f, i == 0 ? Paint.Terracotta : Paint.Gold).At(0.5f + (i * 0.08f), 0, -0.5f + (i * 0.06f))),
            ],
        look == 2 ? Cake(0.09f, Paint.Pink).At(0.12f, 0.36f, -0.34f) : Shape.None,
        look == 3 ? [CakeTower().At(0.12f, 0.36f, -0.35f), Plant(0.24f, Paint.Brass).At(0.58f, 0, -0.2f)] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Cream : Paint.Teal, x: 0.16f, z: 0.1f),
    ]);

    /// <summary>Trunks and tennis balls round the gun.</summary>
    public static readonly RoomRecipe HaltGate = Deck(Platform, look =>
    [
        Both(side => Group(
            Trunk(0.36f, 0.15f, side < 0 ? Paint.Terracotta : Paint.Wood),
            Trunk(0.3f, 0.12f, side < 0 ? Paint.Teal : Paint.Gold.Darker(0.1f)).Turn(side * 9).At(0, 0.15f, 0)).Turn(side * -8).At(side * 0.47f, 0, -0.44f)),
        Tub(0.1f, 0.11f, Paint.Teal, Felt.Darker(0.2f)).At(0.42f, 0, -0.14f),
        Each(6, i => TennisBall().At(0.42f + (MathF.Cos(i * 1.2f) * (i == 5 ? 0 : 0.055f)), 0.12f + (i == 5 ? 0.03f : 0), -0.14f + (MathF.Sin(i * 1.2f) * (i == 5 ? 0 : 0.055f)))),
        Each(look, i => TennisBall().At(-0.44f + (i * 0.12f), 0.025f, -0.12f + (i % 2 * 0.08f))),
        look > 1 ? Flag(0.8f, look == 2 ? Paint.Terracotta : Paint.Teal).At(-0.6f, 0, -0.56f) : Shape.None,
    ]);

    /// <summary>A stool and a paper roll; a brass window; a golden ticket punch and a queue of dolls.</summary>
    public static readonly RoomRecipe HaltTickets = Room(Office, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.62f, Trunk(0.24f, 0.24f, Paint.Teal)).AtWall(-0.16f),
                Group(Cylinder(0.085f, 0.2f, Paint.Paper), Cylinder(0.03f, 0.204f, Paint.Wood)).Lean(90).At(-0.06f, 0.36f, -0.46f),
                Box(0.19f, 0.006f, 0.3f, Paint.Paper, 0.001f).Tip(62).At(-0.16f, 0.14f, -0.28f),
                Box(0.19f, 0.006f, 0.34f, Paint.Paper, 0.001f).At(-0.16f, 0.004f, -0.02f),
                Stool(0.24f, Paint.Wood).At(0.3f, 0, -0.3f),
                Map(0.34f, 0.24f).Lean(4).AtWall(0.3f, 0.58f),
            ]
            :
            [
                TicketWindow(look).At(-0.16f, 0, -0.4f),
                Dial(0.1f, 130).AtWall(0.5f, 0.7f),
                Rack(0.26f, 4, 3, look == 2 ? Paint.Wood : Paint.Teal, (row, column) => Box(0.045f, 0.09f, 0.14f, Labels[(row + column) % 4], 0.004f)).Scale(1, 0.62f, 0.6f).AtWall(0.5f),
                look == 2 ? Stool(0.2f, Paint.Wood).At(0.34f, 0, -0.16f) : Shape.None,
            ],
        look == 3 ? [Punch().Turn(-16).At(0.4f, 0, -0.2f), Each(4, i => Doll(Labels[i], i).At(0.14f - (i * 0.15f), 0, -0.08f + (i % 2 * 0.02f)))] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Brass, x: -0.16f, z: 0.1f),
    ]);

    /// <summary>Mattresses on a wagon; berths; red velvet and night lights.</summary>
    public static readonly RoomRecipe HaltBeds = Room(Wallpaper.Lilac, look =>
    [
        look == 1
            ?
            [
                Each(5, i => Box(0.2f, 0.05f, 0.44f, Paint.Wood.Lighter(i % 2 * 0.1f)).At((i - 2) * 0.2f, 0.16f, -0.36f)),
                Both(side => SpokedWheel(0.1f, Paint.Terracotta).At(side * 0.32f, 0.1f, -0.12f)),
                Each(3, i =>
                    Cushion(0.84f - (i * 0.1f), 0.08f, 0.4f, i % 2 == 0 ? Paint.Cream : Paint.Pink.Lighter(0.2f), 0.036f).Turn((i * 4) - 4).At(i * 0.02f, 0.21f + (i * 0.075f), -0.36f)),
                Cushion(0.2f, 0.08f, 0.26f, Paint.White, 0.036f).Turn(-12).At(-0.24f, 0.43f, -0.36f),
                Rod(new(0.5f, 0.18f, -0.3f), new(0.62f, 0.44f, -0.16f), 0.012f, Paint.Iron),
            ]
            :
            [
                Both(side => Berths(look, side).AtWall(side * 0.36f)),
                Window(0.2f, 0.3f, look == 2 ? Paint.Wood.Lighter(0.15f) : Paint.Brass, 1, 1).AtWall(0, 0.5f),
                Trunk(0.2f, 0.14f, Paint.Teal).AtWall(0),
                Rug(0.7f, 0.26f, look == 2 ? Paint.Teal : Velvet, Paint.Cream).At(0, 0, 0.16f),
            ],
        look == 3 ? [TableLamp(0.13f, Paint.Brass).At(0, 0.14f, -0.52f), Both(side => Bulb(0.018f).At(side * 0.1f, 0.66f, -0.44f))] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Cream : Velvet, x: 0),
    ]);

    /// <summary>A leaning heap; shelves and scales; a parcel slide with a bump.</summary>
    public static readonly RoomRecipe HaltParcels = Deck(Platform, look =>
    [
        look == 1
            ?
            [
                Each(7, i => Parcel(0.24f - (i * 0.014f), i).Turn((i * 41 % 30) - 15).At(-0.34f + (i % 3 * 0.23f) + (i / 3 * 0.07f), i / 3 * 0.17f, -0.42f + (i % 2 * 0.05f))),
                Parcel(0.17f, 5).Lean(24).At(0.4f, 0.03f, -0.32f),
            ]
            :
            [
                Each(2, row => Box(0.62f, 0.024f, 0.24f, Paint.Wood.Lighter(0.2f)).At(-0.34f, 0.02f + (row * 0.24f), -0.5f)),
                Each(3, i => Box(0.03f, 0.48f, 0.24f, look == 2 ? Paint.Wood : Paint.Teal).At(-0.65f + (i * 0.31f), 0, -0.5f)),
                Each(6, i => Parcel(0.13f + (i % 3 * 0.015f), i).At(-0.57f + (i % 3 * 0.22f) - (i % 3 == 2 ? 0.03f : 0), 0.045f + (i / 3 * 0.24f), -0.48f)),
                Scales().At(look == 2 ? 0.26f : -0.3f, 0, look == 2 ? -0.34f : -0.16f),
            ],
        look == 2 ? [Parcel(0.18f, 2).At(0.5f, 0, -0.46f), Parcel(0.13f, 3).Turn(20).At(0.5f, 0.14f, -0.46f)] : Shape.None,
        look == 3 ? Slide().At(0.36f, 0, -0.3f) : Shape.None,
    ]);

    /// <summary>Three tubs; cold frames; a greenhouse with tomatoes.</summary>
    public static readonly RoomRecipe HaltGarden = Deck(Wallpaper.Leaf, look =>
    [
        look == 1
            ? Each(3, i => Group(
                Tub(0.14f, 0.15f, Labels[i], Paint.Soil),
                i == 1 ? Lettuce(0.15f).At(0, 0.14f, 0) : Rows(2, 2, 0.14f, 0.14f, _ => Radish(0.09f)).At(0, 0.145f, 0)).At(-0.4f + (i * 0.36f), 0, -0.4f))
            : look == 2
                ? Both(side => ColdFrame(side).At(side * 0.33f, 0, -0.4f))
                : [Greenhouse().Scale(1, 0.84f, 1).At(0.2f, 0, -0.38f), ColdFrame(-1).Scale(0.68f, 1, 1).At(-0.44f, 0, -0.4f)],
        WateringCan(0.13f, look == 1 ? Paint.Steel : Paint.Teal).At(-0.1f, 0, -0.08f),
        look > 1 ? Pumpkin(0.12f).At(0.3f, 0, -0.06f) : Shape.None,
    ]);

    /// <summary>A fire in a drum; a riveted boiler; half a gleaming engine.</summary>
    public static readonly RoomRecipe HaltBoiler = Room(Wallpaper.Engine, look =>
    [
        look == 1
            ?
            [
                Barrel(0.17f, 0.36f, Paint.Brick, Paint.Iron).At(-0.2f, 0, -0.34f),
                Fire(0.17f).At(-0.2f, 0.34f, -0.34f),
                Each(3, i => Ball(0.018f, 0.026f, 0.006f, Paint.Lamplight, 6).AsLamp().At(-0.27f + (i * 0.07f), 0.16f, -0.172f)),
                CoalHeap().At(0.36f, 0, -0.38f),
                Group(
                    Rod(new(0, 0, 0), new(0, 0.4f, 0), 0.013f, Paint.Wood.Lighter(0.2f)),
                    Box(0.11f, 0.13f, 0.02f, Paint.Steel).At(0, -0.08f, 0)).Lean(-18).At(0.52f, 0.1f, -0.26f),
            ]
            : look == 2 ? [Boiler().At(-0.08f, 0, -0.38f), CoalHeap().Scale(0.8f).At(0.54f, 0, -0.3f)] : Engine().At(-0.04f, 0, -0.36f),
        look > 1 ? [Dial(0.07f, 60).AtWall(-0.54f, 0.66f), Dial(0.055f, -40).AtWall(-0.38f, 0.7f)] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Terracotta : Paint.Teal, x: 0.3f, z: 0.1f),
    ]);

    /// <summary>A clay oven; a dough table; rolls on a little conveyor.</summary>
    public static readonly RoomRecipe HaltBakery = Room(Wallpaper.Kitchen, look =>
    [
        Oven(look).At(-0.36f, 0, -0.36f),
        look == 1
            ?
            [
                Sack(0.26f, Paint.Cream).At(0.16f, 0, -0.42f),
                Sack(0.22f, Paint.Cream).At(0.4f, 0, -0.36f),
                BoardOn(0.36f, Crate(0.16f)).At(0.3f, 0, -0.1f),
                Each(2, i => Roll().At(0.22f + (i * 0.13f), 0.2f, -0.1f)),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Table(0.7f, 0.32f, Paint.Wood).At(0.28f, 0, -0.42f),
                Cushion(0.26f, 0.08f, 0.18f, 0xF7E3B8, 0.038f).At(0.14f, WorktopHeight, -0.4f),
                Rod(new(0.32f, 0.365f, -0.34f), new(0.54f, 0.365f, -0.42f), 0.022f, Paint.Wood.Lighter(0.3f)),
                Each(3, i => Roll().At(0.36f + (i * 0.1f), WorktopHeight, -0.52f)),
                Sack(0.22f, Paint.Cream).At(0.08f, 0, -0.12f),
                Shelf(0.5f, Paint.Wood).AtWall(0.3f, 0.62f),
                Each(4, i => Loaf().At(0.12f + (i * 0.12f), 0.622f, -0.57f)),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Conveyor(0.76f, 0.3f, Paint.Teal, 5, _ => Roll()).At(0.25f, 0, -0.32f),
                Basket(0.13f).At(0.56f, 0, -0.06f),
                Each(4, i => Roll().At(0.52f + (i % 2 * 0.08f), 0.1f + (i / 2 * 0.02f), -0.09f + (i / 2 * 0.07f))),
                Shelf(0.6f, Paint.Cream).AtWall(0.28f, 0.62f),
                Each(3, i => Loaf().At(0.1f + (i * 0.12f), 0.622f, -0.57f)),
                Cake(0.07f, Paint.Pink).At(0.5f, 0.622f, -0.56f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Terracotta, x: 0.24f, z: 0.12f),
    ]);

    /// <summary>A carving block; paint pots; a model railway round the room.</summary>
    public static readonly RoomRecipe HaltToys = Room(Wallpaper.Workshop, look =>
    [
        look == 1
            ?
            [
                Cylinder(0.16f, 0.26f, Paint.Wood.Darker(0.1f), 0.145f).At(-0.22f, 0, -0.36f),
                ToyDuck(Paint.Oak.Lighter(0.2f)).At(-0.22f, 0.26f, -0.36f),
                Each(9, i => Ring(0.022f, 0.01f, Paint.Oak.Lighter(0.3f)).Tip(i * 40).At(-0.22f + (MathF.Cos(i * 2.4f) * 0.25f), 0.01f, -0.28f + (MathF.Sin(i * 2.4f) * 0.16f))),
                Boxes(3, 0.2f).AtWall(0.36f),
                ToyBlock(0.07f, 1).At(0.16f, 0, -0.1f),
            ]
            : look == 2
                ?
                [
                    Table(0.94f, 0.32f, Paint.Wood).AtWall(-0.1f),
                    Each(4, i => Group(
                        Can(0.085f, Labels[i]),
                        Cylinder(0.03f, 0.006f, Labels[i].Darker(0.1f)).At(0, 0.083f, 0),
                        i % 2 == 0 ? Rod(new(0, 0.05f, 0), new(0.03f, 0.16f, 0), 0.006f, Paint.Wood.Lighter(0.3f)) : Shape.None).At(-0.48f + (i * 0.1f), WorktopHeight, -0.46f)),
                    ToyDuck(Paint.Gold).At(0.02f, WorktopHeight, -0.42f),
                    Doll(Paint.Teal, 1).At(0.18f, WorktopHeight, -0.46f),
                    ToyBlock(0.08f, 0).At(0.3f, WorktopHeight, -0.42f),
                    Shelf(0.7f, Paint.Wood).AtWall(0.06f, 0.62f),
                    Each(5, i => i % 2 == 0 ? Doll(Labels[i % 4], i).Scale(0.8f).At(-0.2f + (i * 0.13f), 0.622f, -0.57f) : ToyBlock(0.07f, i).At(-0.2f + (i * 0.13f), 0.622f, -0.57f)),
                    Stool(0.2f, Paint.Wood).At(0, 0, -0.14f),
                ]
                : ModelRailway(),
        CeilingLamp(look, look == 2 ? Paint.Gold : Paint.Red, x: 0, z: 0.12f),
    ]);

    /// <summary>Pillows for the mortar, more of them at each look, and a wardrobe for the rest.</summary>
    public static readonly RoomRecipe HaltMortar = Deck(Platform, look =>
    [
        Each(look + 2, i =>
            Cushion(0.24f, 0.09f, 0.18f, (i % 3) switch { 0 => Paint.White, 1 => Paint.Pink.Lighter(0.3f), _ => Paint.Water.Lighter(0.5f) }, 0.04f).Turn((i * 17) - 20).At(0.48f, i * 0.078f, -0.42f)),
        look == 1
            ? Trunk(0.34f, 0.2f, Paint.Terracotta).Turn(8).At(-0.46f, 0, -0.44f)
            :
            [
                Box(0.32f, 0.42f, 0.24f, look == 2 ? Paint.Wood : Paint.Teal, 0.02f).At(-0.47f, 0, -0.46f),
                Both(side => Group(
                    Box(0.13f, 0.34f, 0.014f, (look == 2 ? Paint.Wood : Paint.Teal).Lighter(0.14f), 0.004f),
                    Ball(0.012f, Paint.Brass, 6).At(side * -0.045f, 0.17f, 0.014f)).At(-0.47f + (side * 0.073f), 0.04f, -0.338f)),
                Box(0.36f, 0.03f, 0.28f, Paint.Cream).At(-0.47f, 0.42f, -0.46f),
            ],
        look > 1 ? Flag(0.9f, look == 2 ? Paint.Terracotta : Paint.Teal).At(0.62f, 0, -0.6f) : Shape.None,
    ]);

    /// <summary>A rain barrel; a wooden tank; a tank with a fountain.</summary>
    public static readonly RoomRecipe HaltWater = Deck(Wallpaper.Water, look =>
    [
        look == 1
            ?
            [
                Barrel(0.17f, 0.38f, Paint.Wood.Lighter(0.1f)).At(-0.2f, 0.03f, -0.36f),
                Cylinder(0.14f, 0.01f, Paint.Water).At(-0.2f, 0.4f, -0.36f),
                Tube(0.026f, Paint.Teal, new(-0.6f, 0.72f, -0.56f), new(-0.36f, 0.66f, -0.5f), new(-0.22f, 0.62f, -0.4f), new(-0.2f, 0.5f, -0.37f)),
                Ball(0.02f, Paint.Water.Lighter(0.3f), 7).Moving(Motions.Travel(0.9f, new Vector3(0, -0.1f, 0), shrinks: true)).At(-0.2f, 0.5f, -0.37f),
                Bucket(0.15f, Paint.Steel, Paint.Water).At(0.2f, 0, -0.26f),
                Bucket(0.13f, Paint.Terracotta, Paint.Water).At(0.42f, 0, -0.34f),
            ]
            : Tank(look).At(-0.12f, 0, -0.3f),
        look == 2 ? Bucket(0.15f, Paint.Teal, Paint.Water).At(0.4f, 0, -0.2f) : Shape.None,
        look == 3 ? Fountain().At(0.44f, 0, -0.26f) : Shape.None,
    ]);

    /// <summary>A bare face; hands and a pendulum; a cuckoo band every hour.</summary>
    public static readonly RoomRecipe HaltClock = Room(Wallpaper.Radio, look =>
    [
        ClockFace(look).AtWall(-0.04f, 0.56f),
        look == 1
            ?
            [
                Each(3, i => Gear(0.09f + (i * 0.025f), i == 1 ? Paint.Brass : Paint.Copper).Tip(-70).At(-0.46f + (i * 0.16f), 0.06f, -0.3f + (i % 2 * 0.12f))),
                Rod(new(0.3f, 0.02f, -0.4f), new(0.56f, 0.02f, -0.16f), 0.012f, Paint.Ink),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Pendulum().At(-0.04f, 0.3f, -0.5f),
                Gear(0.1f, Paint.Brass).Moving(Motions.Spin(z: 30)).At(0.4f, 0.3f, -0.56f),
                Gear(0.07f, Paint.Copper).Moving(Motions.Spin(z: -43)).At(0.5f, 0.17f, -0.56f),
                Stool(0.2f, Paint.Wood).At(0.4f, 0, -0.1f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Box(0.98f, 0.1f, 0.24f, Paint.Teal).At(-0.04f, 0, -0.34f),
                Box(1.02f, 0.02f, 0.27f, Paint.Brass).At(-0.04f, 0.1f, -0.34f),
                Each(4, i => Cuckoo(Labels[i], i).Moving(Motions.Hop(1.1f, 0.05f, i * 0.25f)).At(-0.42f + (i * 0.25f), 0.12f, -0.33f)),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Brass : Paint.Gold, x: 0.46f, z: 0.1f),
    ]);

    /// <summary>
    /// Lists the rooms in the order in which they are declared. Nothing gathers them automatically:
    /// a new recipe has to be added here by hand, or code that goes through this list will not meet
    /// it. The initialiser runs once and copies the values the fields hold at that moment, so the
    /// property has to stay below the recipes; placed above them it would collect fields that are
    /// not yet set.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } = [HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery, HaltToys, HaltMortar, HaltWater, HaltClock];
}
