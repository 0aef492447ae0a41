/*
 * Builds the eight farm rooms as recipes, each a function from a look number to the shapes that
 * furnish the room at that look. The functions branch on look 1, 2 and 3: look 1 mostly has an
 * arrangement of its own, while looks above 1 share a base to which 2 and 3 add their extras, with
 * Shape.None filling a slot that stays empty. Farm props come from the private methods below,
 * which model each thing around its own origin; the recipe then turns, scales and places it.
 * Common pieces such as tables, racks and bunks come from Furniture, and things set on a worktop
 * use its WorktopHeight. Static initialisers run from top to bottom, so the colour arrays stand
 * first and the list of recipes after the recipes it gathers.
 */
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Clover Farm: honey wood, terracotta and cream, and everything leans a little.</summary>
public static class FarmRooms
{
    /// <summary>
    /// Indexed by position in a row of three: NestBox reads it for the boxes of FarmHens, and
    /// FarmHives passes Paints[i] to Hive. Both loops run over 0, 1 and 2, so the array needs at
    /// least three entries, and a longer row needs more colours here first. The order shows in the
    /// room: the hives stand at x -0.5, -0.22 and 0.06, which makes the first terracotta, the
    /// second teal and the third gold.
    /// </summary>
    private static readonly Colour[] Paints = [Paint.Terracotta, Paint.Teal, Paint.Gold];

    /// <summary>
    /// Plumage for the hens in NestBox and on the Carousel, picked by an index from 0 to 2, so
    /// three entries are the least that works. The two hens on crates in the first look of FarmHens
    /// don't read this array: they repeat white and 0xC9814F as literals, and a change of plumage
    /// has to be made there too.
    /// </summary>
    private static readonly Colour[] Feathers = [Paint.White, 0xC9814F, 0x6B4A3A];

    /// <summary>Two hens on crates of straw; painted nest boxes; hens on a small carousel.</summary>
    public static readonly RoomRecipe FarmHens = Deck(Wallpaper.Leaf, look =>
    [
        look == 1
            ? Both(side => Group(
                Crate(0.24f),
                Straw(0.24f, 0.04f).At(0, 0.22f, 0),
                Hen(side < 0 ? Paint.White : 0xC9814F).At(0, 0.23f, 0)).Turn(side * 9).At((side * 0.22f) - 0.1f, 0, -0.38f))
            : Each(3, i => NestBox(i, hasHen: look == 2 || i == 1).At((i * 0.27f) - 0.48f, 0, -0.44f)),
        look == 3 ? Carousel().At(0.4f, 0, -0.24f) : PeckingHen(0xE3B07C, 0.3f).At(0.4f, 0, -0.16f),
        Tub(0.07f, 0.05f, Paint.Terracotta, Paint.Straw).At(0.1f, 0, -0.1f),
        look > 1 ? Each(3, i => Ball(0.018f, 0.024f, 0.018f, Paint.Cream, 7).At(-0.3f + (i * 0.04f), 0.02f, -0.2f + (i % 2 * 0.03f))) : Shape.None,
    ]);

    /// <summary>Rows of radishes; bean poles and a wheelbarrow; a sprinkler and a dancing scarecrow.</summary>
    public static readonly RoomRecipe FarmGarden = Deck(Wallpaper.Leaf, look =>
    [
        Planter(0.62f, look == 3 ? 0.15f : 0.12f, 0.36f, look == 3 ? Paint.Terracotta : Paint.Wood).At(-0.32f, 0, -0.4f),
        Rows(5, 2, 0.54f, 0.26f, i => Radish(0.085f)).At(-0.32f, 0.11f, -0.4f),
        look == 1
            ?
            [
                Planter(0.4f, 0.1f, 0.26f, Paint.Wood.Mix(Paint.Concrete, 0.3f)).At(0.3f, 0, -0.44f),
                Rows(3, 1, 0.34f, 0.2f, i => Seedling(0.06f)).At(0.3f, 0.08f, -0.44f),
                WateringCan(0.14f, Paint.Steel).At(0.54f, 0, -0.2f),
            ]
            : [Both(side => BeanPoles(0.42f + (side * 0.03f)).At(0.24f + (side * 0.14f), 0, -0.48f)), look == 2 ? Wheelbarrow().At(0.42f, 0, -0.12f) : Shape.None],
        look == 3 ? [Scarecrow().At(0.56f, 0, -0.34f), Sprinkler().At(-0.02f, 0, -0.1f), Pumpkin(0.16f).At(0.24f, 0, -0.16f), Pumpkin(0.12f).At(0.38f, 0, -0.1f)] : Shape.None,
    ]);

    /// <summary>Heaps of straw; two bunks; patchwork quilts and a lamp.</summary>
    public static readonly RoomRecipe FarmBeds = Room(Wallpaper.Lilac, look =>
    [
        look == 1
            ?
            [
                Straw(0.6f, 0.13f).At(-0.36f, 0, -0.36f),
                Straw(0.52f, 0.1f).At(0.3f, 0, -0.34f),
                Both(side => Cushion(0.34f, 0.05f, 0.3f, side < 0 ? Paint.Terracotta : Paint.Teal, 0.022f).Tip(6).Turn(side * 8).At((side * 0.33f) - 0.02f, 0.115f, -0.3f)),
                Bale(0.3f, 0.17f).Turn(-8).AtWall(0.02f),
                Bale(0.26f, 0.16f).Turn(5).AtWall(0.04f, 0.17f),
            ]
            : Both(side => QuiltedBunk(look, side).AtWall(side * 0.36f)),
        look == 3 ? [TableLamp(0.12f, Paint.Gold).At(0, 0.2f, -0.5f), Plant(0.2f).At(0.61f, 0, -0.04f), Slippers().At(-0.3f, 0, 0)] : Shape.None,
        look > 1 ? [Crate(0.19f, Paint.Wood.Lighter(0.2f)).AtWall(), Rug(0.6f, 0.34f, look == 2 ? Paint.Terracotta.Lighter(0.2f) : Paint.Pink, Paint.Cream).At(0.05f, 0, 0.14f)] : Shape.None,
        look > 1 ? Window(0.22f, 0.26f, look == 2 ? Paint.Wood.Lighter(0.15f) : Paint.White, curtain: look == 3 ? Paint.Terracotta.Lighter(0.12f) : null).AtWall(0, 0.62f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : 0x6A67B5),
    ]);

    /// <summary>A camp pot on stones; an iron stove and a table; copper pans, and pies on the sill.</summary>
    public static readonly RoomRecipe FarmKitchen = Room(Wallpaper.Kitchen, look =>
    [
        look == 1
            ?
            [
                Circle(6, 0.13f, 0.11f, i => Ball(0.045f, 0.03f, 0.04f, Paint.Concrete.Tone((i % 3 * 0.1f) - 0.2f), 7)).At(-0.36f, 0.02f, -0.34f),
                Fire(0.1f).At(-0.36f, 0, -0.34f),
                Tripod(0.42f, 0.16f, 0.011f, Paint.Iron).At(-0.36f, 0, -0.34f),
                Rod(new(-0.36f, 0.28f, -0.34f), new(-0.36f, 0.42f, -0.34f), 0.004f, Paint.Iron),
                Pot(0.17f, Paint.Iron).At(-0.36f, 0.16f, -0.34f),
                BoardOn(0.6f, Crate(0.26f)).AtWall(0.3f),
                Each(3, i => Can(0.08f, i == 0 ? Paint.Terracotta : i == 1 ? Paint.Teal : Paint.Gold).At(0.12f + (i * 0.085f), 0.295f, -0.48f)),
                Cushion(0.15f, 0.06f, 0.09f, Paint.Wood.Lighter(0.25f), 0.03f).At(0.46f, 0.295f, -0.42f),
                Sack(0.2f).At(0.58f, 0, -0.1f),
            ]
            :
            [
                Stove(look == 2 ? Paint.Iron.Lighter(0.06f) : Paint.Teal).AtWall(-0.42f),
                Pot(0.15f, look == 2 ? Paint.Steel : Paint.Copper).At(-0.48f, 0.34f, -0.45f),
                Table(0.62f, 0.32f, Paint.Wood).AtWall(0.14f),
                Cushion(0.2f, 0.05f, 0.12f, Paint.Cream, 0.022f).At(0, WorktopHeight, -0.42f),
                Rod(new(0.13f, 0.365f, -0.36f), new(0.33f, 0.365f, -0.42f), 0.022f, Paint.Wood.Lighter(0.3f)),
                Jar(0.09f, Paint.Red).At(0.36f, WorktopHeight, -0.5f),
                Jar(0.07f, Paint.Leaf).At(0.28f, WorktopHeight, -0.53f),
                Stool(0.2f, Paint.Wood).At(0.16f, 0, -0.14f),
                Cupboard(0.26f, look == 2 ? Paint.Terracotta : Paint.Teal, Paint.Wood.Lighter(0.3f)).AtWall(0.57f),
                Rug(0.5f, 0.24f, Paint.Leaf.Lighter(0.15f), Paint.Cream).At(-0.1f, 0, 0.14f),
                Window(0.34f, 0.24f, look == 2 ? Paint.Wood.Lighter(0.15f) : Paint.White, 2, 1, look == 3 ? Paint.Red.Lighter(0.2f) : null).AtWall(0.42f, 0.62f),
            ],
        look == 2 ? HookRail(0.3f, Paint.Iron, Paint.Steel).AtWall(0.02f, 0.78f) : Shape.None,
        look == 3
            ?
            [
                HookRail(0.42f, Paint.Copper, Paint.Copper.Lighter(0.1f), Paint.Copper).AtWall(0, 0.8f),
                Box(0.46f, 0.03f, 0.13f, Paint.Cream).AtWall(0.42f, 0.575f),
                Both(side => Pie().At(0.42f + (side * 0.1f), 0.605f, -0.56f)),
                Pot(0.1f, Paint.Copper.Lighter(0.1f)).At(-0.34f, 0.34f, -0.4f),
                Pie().At(0.56f, WorktopHeight, -0.44f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Terracotta : Paint.Red.Lighter(0.08f), x: 0.12f, z: 0.1f),
    ]);

    /// <summary>A goat and a bucket; a butter churn; a wall of round cheeses.</summary>
    public static readonly RoomRecipe FarmDairy = Room(Wallpaper.Clean, look =>
    [
        Goat().Scale(1.12f).Turn(look == 3 ? -24 : -12).At(look == 1 ? -0.24f : -0.44f, 0, -0.26f),
        Bucket(0.13f, Paint.Steel, Paint.White).At(look == 1 ? 0.12f : -0.16f, 0, -0.12f),
        Straw(0.36f, 0.05f).At(look == 1 ? -0.26f : -0.42f, 0, -0.4f),
        look == 1 ? [BoardOn(0.46f, Crate(0.2f)).AtWall(0.4f), Each(2, i => Bottle(0.16f, Paint.White).At(0.34f + (i * 0.09f), 0.235f, -0.46f)), Stool(0.15f, Paint.Wood).At(0.3f, 0, -0.08f)] : Shape.None,
        look > 1 ? Churn().At(look == 2 ? 0.14f : 0.1f, 0, -0.36f) : Shape.None,
        look == 2
            ?
            [
                Table(0.42f, 0.28f, Paint.Wood).AtWall(0.45f),
                Cheese(0.075f).At(0.36f, WorktopHeight, -0.46f),
                Each(2, i => Bottle(0.15f, Paint.White).At(0.5f + (i * 0.08f), WorktopHeight, -0.5f)),
                Window(0.36f, 0.26f, Paint.White, 3, 1).AtWall(-0.3f, 0.64f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Rack(0.72f, 4, 4, Paint.Wood.Lighter(0.1f), (row, column) => (row + column) % 5 == 4
                    ? Cheese(0.055f, Paint.Red).Tip(74).At(0, 0.055f, 0.02f)
                    : Cheese(0.062f, (row + (column * 2)) % 3 == 0 ? Paint.Gold : null)).Scale(1, 1, 0.7f).AtWall(0.3f),
                Window(0.26f, 0.26f, Paint.White, curtain: Paint.Water.Lighter(0.3f)).AtWall(-0.42f, 0.64f),
            ]
            : Shape.None,
        CeilingLamp(look, Paint.Teal, x: -0.12f, z: 0.1f),
    ]);

    /// <summary>A stump with a hammer; a workbench; a pegboard and a grindstone with sparks.</summary>
    public static readonly RoomRecipe FarmTools = Deck(Wallpaper.Workshop, look =>
    [
        look == 1
            ?
            [
                Stump().At(-0.2f, 0, -0.34f),
                Group(
                    Rod(new(0, 0, 0), new(0, 0.22f, 0), 0.014f, Paint.Wood.Lighter(0.3f)),
                    Box(0.12f, 0.05f, 0.05f, Paint.Steel).At(0, 0.2f, 0)).Lean(128).At(-0.12f, 0.25f, -0.3f),
                Each(4, i => Box(0.46f, 0.032f, 0.11f, Paint.Wood.Lighter(0.12f + (i % 2 * 0.08f))).Turn((i * 5) - 6).At(0.32f, i * 0.034f, -0.42f)),
                Bucket(0.13f, Paint.Steel, Paint.Iron).At(0.12f, 0, -0.14f),
            ]
            :
            [
                Table(0.72f, 0.3f, look == 2 ? Paint.Wood : Paint.Teal, 0.3f).At(-0.26f, 0, -0.44f),
                Box(0.1f, 0.06f, 0.1f, Paint.Iron).At(-0.5f, 0.3f, -0.4f),
                Both(side => Box(0.12f, 0.07f, 0.026f, Paint.Teal.Darker(0.1f)).At(-0.5f, 0.33f, -0.38f + (side * 0.036f))),
                Gear(0.07f, Paint.Gold).Tip(-90).At(-0.24f, 0.32f, -0.42f),
                Can(0.08f, Paint.Red).At(-0.06f, 0.3f, -0.48f),
                Crate(0.17f).At(-0.42f, 0, -0.44f),
                Can(0.1f, Paint.Gold).At(-0.14f, 0, -0.42f),
            ],
        look == 2 ? [Stump().Scale(0.9f).At(0.4f, 0, -0.36f), Anvil().At(0.4f, 0.2f, -0.36f)] : Shape.None,
        look == 3
            ?
            [
                Both(side => Box(0.035f, 0.66f, 0.035f, Paint.Cream).At(-0.26f + (side * 0.34f), 0, -0.6f)),
                Pegboard(0.7f, 0.28f).At(-0.26f, 0.38f, -0.6f),
                Grindstone().At(0.42f, 0, -0.3f),
                Stool(0.18f, Paint.Wood).At(0.1f, 0, -0.12f),
            ]
            : Shape.None,
    ]);

    /// <summary>One straw basket; three striped hives; a honey press and bees in a loop.</summary>
    public static readonly RoomRecipe FarmHives = Deck(Wallpaper.Leaf, look =>
    [
        look == 1
            ? [Table(0.34f, 0.28f, Paint.Wood, 0.14f).At(-0.16f, 0, -0.38f), Skep().At(-0.16f, 0.14f, -0.38f), Swarm(2, 0.26f).At(-0.16f, 0.3f, -0.36f)]
            : Each(3, i => Hive(Paints[i], look).At((i * 0.28f) - 0.5f, 0, -0.44f)),
        look == 1 ? [Each(3, i => Sunflower(0.32f + (i % 2 * 0.08f)).At(0.28f + (i * 0.13f), 0, -0.48f)), Jar(0.09f, Paint.Gold).At(0.2f, 0, -0.2f)] : Shape.None,
        look > 1 ? Swarm(look == 2 ? 3 : 6, look == 2 ? 0.3f : 0.44f).At(-0.2f, 0.42f, -0.34f) : Shape.None,
        look == 2 ? [Both(side => Sunflower(0.38f + (side * 0.04f)).At(0.46f + (side * 0.1f), 0, -0.46f)), Each(3, i => Jar(0.09f, Paint.Gold).At(0.3f + (i * 0.1f), 0, -0.18f - (i % 2 * 0.05f)))] : Shape.None,
        look == 3 ? [HoneyPress().At(0.42f, 0, -0.36f), Each(4, i => Jar(0.085f, Paint.Gold, i % 2 == 0 ? Paint.Red : Paint.Cream).At(0.2f + (i * 0.1f), 0, -0.1f - (i % 2 * 0.05f)))] : Shape.None,
    ]);

    /// <summary>A radio in a biscuit tin; an aerial on a broom; a turning antenna made from a pie dish.</summary>
    public static readonly RoomRecipe FarmRadio = Room(Wallpaper.Radio, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.7f, Crate(0.25f)).AtWall(-0.18f),
                TinRadio().At(-0.24f, 0.285f, -0.46f),
                Cup(0.06f, Paint.Teal).At(0.06f, 0.285f, -0.44f),
                Map(0.34f, 0.26f).Lean(-5).AtWall(-0.12f, 0.6f),
                Tyre(0.15f).At(0.46f, 0, -0.34f),
                Cushion(0.22f, 0.05f, 0.22f, Paint.Terracotta.Lighter(0.1f), 0.024f).At(0.46f, 0.07f, -0.34f),
            ]
            :
            [
                Table(0.86f, 0.32f, look == 2 ? Paint.Wood : Paint.Cream).AtWall(-0.18f),
                TinRadio().Scale(1.12f).At(-0.38f, WorktopHeight, -0.46f),
                Books(4, 0.13f).At(-0.06f, WorktopHeight, -0.52f),
                Map(0.46f, 0.28f).AtWall(look == 2 ? 0.2f : 0.02f, 0.58f),
                Chair(look == 2 ? Paint.Leaf : Paint.Red.Lighter(0.1f)).Turn(200).At(-0.12f, 0, -0.1f),
                Drawers(0.24f, 0.3f, look == 2 ? Paint.Wood : Paint.Teal, 3).AtWall(0.5f),
            ],
        look == 2 ? [BroomAerial().At(0.5f, 0.3f, -0.5f), Window(0.24f, 0.28f, Paint.Wood.Lighter(0.2f)).AtWall(-0.42f, 0.6f)] : Shape.None,
        look == 3
            ?
            [
                DishAntenna().At(0.5f, 0.3f, -0.46f),
                Screen().At(0.12f, WorktopHeight, -0.48f),
                Window(0.24f, 0.28f, Paint.White, curtain: Paint.Gold).AtWall(-0.44f, 0.6f),
                Plant(0.22f, Paint.Cream).At(0.6f, 0, -0.08f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Cream : Paint.Teal.Darker(0.1f), x: -0.1f),
    ]);

    /// <summary>
    /// Must stay below the eight recipes, because a static initialiser placed above them would read
    /// fields that aren't set yet. A new recipe is missing from the list until it is added here by
    /// hand. The four made with Deck have neither a ceiling lamp nor anything placed with AtWall,
    /// while the four made with Room have both, so pick the builder that fits when adding one.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } = [FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio];

    /// <summary>
    /// The number chooses both the paint of the box and the feathers of its hen. FarmHens passes
    /// hasHen as "look 2, or box 1": in look 2 all three boxes hold a hen, in look 3 the middle one
    /// does, and the other two show eggs instead. The boxes are set 0.27 apart and their walls span
    /// 0.245, so a wider box would run into its neighbour.
    /// </summary>
    private static Shape NestBox(int number, bool hasHen)
    {
        // A number outside 0 to 2 throws here, before any shape is built.
        var colour = Paints[number];
        // Heights build on each other: legs 0.06 tall carry walls that run from 0.06 to 0.30, and
        // two boards leaning 34 degrees in opposite directions meet above them as a roof. The
        // straw lies at 0.115, so the hen at 0.1 sits a little into it. Without a hen, two eggs go
        // at x -0.025 and 0.025, on top of the straw.
        return
        [
            Both(side => Box(0.025f, 0.24f, 0.2f, colour).At(side * 0.11f, 0.06f, 0)),
            Box(0.22f, 0.24f, 0.02f, colour.Darker(0.2f)).At(0, 0.06f, -0.09f),
            Box(0.24f, 0.07f, 0.2f, colour.Lighter(0.15f)).At(0, 0.05f, 0),
            Corners((x, z) => Box(0.025f, 0.06f, 0.025f, Paint.Wood).At(x * 0.1f, 0, z * 0.08f)),
            Both(side => Box(0.16f, 0.02f, 0.26f, Paint.Cream).Lean(side * -34).At(side * 0.062f, 0.32f, 0)),
            Straw(0.18f, 0.03f).At(0, 0.115f, 0.01f),
            hasHen ? Hen(Feathers[number]).Scale(0.82f).Turn(-60).At(0, 0.1f, 0) : Each(2, i => Ball(0.018f, 0.024f, 0.018f, Paint.Cream, 7).At((i * 0.05f) - 0.025f, 0.15f, 0.03f)),
        ];
    }

    /// <summary>Three hens go round under a striped roof.</summary>
    private static Shape Carousel() =>
    [
        Cylinder(0.22f, 0.04f, Paint.Terracotta),
        Group(
            Cylinder(0.205f, 0.025f, Paint.Cream, sides: 20),
            Cylinder(0.014f, 0.46f, Paint.Gold),
            Each(8, i => Board(0.012f, i % 2 == 0 ? Paint.Red : Paint.Cream, (-0.085f, 0), (0.085f, 0), (0, 0.215f)).Tip(-62).At(0, 0.385f, 0.205f).Turn(i * 45)),
            Ball(0.026f, Paint.Gold, 8).At(0, 0.49f, 0),
            Each(3, i => Group(
                Rod(new(0, 0.02f, 0), new(0, 0.4f, 0), 0.007f, Paint.Gold),
                Hen(Feathers[i]).Scale(0.74f).At(0, 0.05f + (i * 0.025f), 0)).Turn(90).At(0.13f, 0, 0).Turn(i * 120)))
            .Moving(Motions.Spin(y: 40)).At(0, 0.04f, 0),
    ];

    /// <summary>
    /// The wheel's radius is 0.06 and its centre is at y 0.06, so it just touches the ground;
    /// change one with the other. Tip(90) lays the cylinder's axis along z, and since a cylinder
    /// grows from its base, the shift of -0.014 brings the tyre roughly to the middle. The soil is
    /// a ball sunk halfway into the tray, whose rim is at 0.18. The handles spread from 0.05 to 0.1
    /// on either side as they run back, and the two iron legs reach 0.005 into the tray's floor.
    /// </summary>
    private static Shape Wheelbarrow() =>
    [
        Box(0.26f, 0.1f, 0.18f, Paint.Teal, 0.02f).Taper(1.25f).At(0, 0.08f, 0),
        Ball(0.12f, 0.05f, 0.085f, Paint.Soil, 9).At(0, 0.175f, 0),
        Both(side => Rod(new(0.16f, 0.07f, side * 0.05f), new(-0.28f, 0.13f, side * 0.1f), 0.011f, Paint.Wood.Lighter(0.2f))),
        Both(side => Box(0.018f, 0.085f, 0.018f, Paint.Iron).At(-0.1f, 0, side * 0.07f)),
        Group(Cylinder(0.06f, 0.026f, Paint.Rubber), Cylinder(0.026f, 0.032f, Paint.Gold)).Tip(90).At(0.2f, 0.06f, -0.014f),
    ];

    /// <summary>
    /// Uses Group rather than a bare list because Moving has to be called on a Shape, and a
    /// collection expression can't be chained. Being one group, clothes, head and hat swing
    /// together with the post. The parts hang on the crossbar at y 0.36: the sleeves start at 0.33
    /// and are 0.06 high, which centres them on it, and the straw fingers start at its ends. The
    /// three fingers of a hand fan out to heights 0.34, 0.36 and 0.38 and to z -0.02, 0 and 0.02.
    /// </summary>
    private static Shape Scarecrow() => Group(
        Rod(new(0, 0, 0), new(0, 0.5f, 0), 0.013f, Paint.Wood),
        Rod(new(-0.17f, 0.36f, 0), new(0.17f, 0.36f, 0), 0.011f, Paint.Wood),
        Cushion(0.15f, 0.17f, 0.08f, 0x5F7FB0, 0.034f).At(0, 0.23f, 0),
        Both(side => Cushion(0.11f, 0.06f, 0.06f, 0x5F7FB0, 0.026f).At(side * 0.11f, 0.33f, 0)),
        Both(side => Each(3, i => Rod(new(side * 0.16f, 0.36f, 0), new(side * 0.2f, 0.34f + (i * 0.02f), (i - 1) * 0.02f), 0.005f, Paint.Straw))),
        Cushion(0.12f, 0.12f, 0.11f, Paint.Sand).At(0, 0.41f, 0),
        Both(side => Ball(0.01f, Paint.Ink, 6).At(side * 0.026f, 0.48f, 0.052f)),
        Characters.Hats.Straw(Paint.Red).Scale(0.52f).Lean(8).At(0, 0.47f, 0),
        Box(0.04f, 0.04f, 0.01f, Paint.Gold).Lean(12).At(0.03f, 0.27f, 0.04f)).Moving(Motions.Swing(1.6f, y: 26, z: 9));

    /// <summary>
    /// The pipe ends at 0.12, where the turning group is set. The drops are inside that group, so
    /// they go round with the arms. Their distance grows by 0.036 a step while a sine lifts and
    /// lowers them: heights are about 0.055, 0.072, 0.076 and 0.064, a small arc of water, and the
    /// radius shrinks from 0.009 to 0.006. Multiplying both x and z by side puts the second jet
    /// opposite the first, matching the bent ends of the tube.
    /// </summary>
    private static Shape Sprinkler() =>
    [
        Cylinder(0.04f, 0.03f, Paint.Terracotta),
        Cylinder(0.012f, 0.09f, Paint.Brass).At(0, 0.03f, 0),
        Group(
            Tube(0.008f, Paint.Brass, new(-0.08f, 0.02f, 0.02f), new(-0.05f, 0, 0), new(0.05f, 0, 0), new(0.08f, 0.02f, -0.02f)),
            Both(side => Each(4, i => Ball(0.009f - (i * 0.001f), Paint.Water.Lighter(0.4f), 6).Shining(0.3f).At(side * (0.11f + (i * 0.036f)), 0.055f + (MathF.Sin(i * 0.9f) * 0.022f), side * -0.03f)))).Moving(Motions.Spin(y: 150)).At(0, 0.12f, 0),
    ];

    /// <summary>Two beds one above the other, with a ladder.</summary>
    private static Shape QuiltedBunk(int look, int side)
    {
        // Index 0 is the lower bed and index 1 the upper. Bunk takes them in that order and the
        // patches look them up by storey, so swapping them changes both. The side is negative for
        // one bunk and positive for the other, which gives the two bunks different pairs of
        // colours. FarmBeds calls this for looks above 1, since look 1 has heaps of straw.
        Colour[] quilts = side < 0 ? [Paint.Teal, Paint.Gold] : [Paint.Terracotta, Paint.Leaf];
        // The patches have to lie on the quilts that Bunk makes, so these numbers follow from its
        // layout. A storey starts at 0.08, its quilt at 0.06 above that and is 0.06 thick, which
        // puts the top at 0.20, and the upper one at 0.50. Patches lowers its squares by 0.002, so
        // from 0.201 they start at 0.199, bite slightly into the cloth and show 0.005 above it.
        // The shift of 0.075 and 0.005 is the quilt's own. Change Bunk and this together.
        return
        [
            Bunk(look == 2 ? Paint.Wood.Lighter(0.06f) : 0xFFF1DA, quilts[0], quilts[1], side),
            look == 3 ? Each(2, storey => Patches(quilts[storey]).At(0.075f, 0.201f + (storey * 0.3f), 0.005f)) : Shape.None,
        ];
    }

    /// <summary>Squares of many colours on a quilt.</summary>
    private static Shape Patches(Colour quilt) => Each(6, i => Box(0.085f, 0.006f, 0.11f, (i % 3) switch { 0 => Paint.Cream, 1 => quilt.Lighter(0.3f), _ => Paint.Pink }, 0.002f)
        .At(((i % 3) - 1) * 0.095f, -0.002f, (i / 3 * 0.13f) - 0.065f));

    /// <summary>
    /// Turn comes before At, so each slipper turns on its own spot and the pair then moves apart,
    /// 0.04 to either side, with opposite angles of 8 degrees. The white ball sits at 0.034, just
    /// under the top of the 0.035 high cushion, so about half of it shows.
    /// </summary>
    private static Shape Slippers() => Both(side => Group(
        Cushion(0.05f, 0.035f, 0.1f, Paint.Terracotta, 0.016f),
        Ball(0.016f, Paint.White, 7).At(0, 0.034f, 0.03f)).Turn(side * 8).At(side * 0.04f, 0, 0));

    /// <summary>
    /// The five small marks are moved outward first and turned afterwards, so Turn carries them
    /// round the centre of the pie: 5 steps of 72 degrees close the circle. With the two calls
    /// swapped they would pile up in one place. The red ball is centred at 0.06, the peak of the
    /// crust, whose centre and half height are both 0.03. The dish stands on y 0, so callers place
    /// a pie straight at the height of its support, as on the sill in FarmKitchen: 0.575 plus 0.03
    /// gives 0.605.
    /// </summary>
    private static Shape Pie() =>
    [
        Cylinder(0.06f, 0.03f, Paint.Steel.Lighter(0.3f), 0.075f),
        Ball(0.07f, 0.03f, 0.07f, 0xE0A050, 10).At(0, 0.03f, 0),
        Ball(0.012f, Paint.Red, 6).At(0, 0.06f, 0),
        Each(5, i => Ball(0.011f, 0.006f, 0.016f, 0xC07F36, 6).At(0, 0.046f, 0.046f).Turn(i * 72)),
    ];

    /// <summary>
    /// Staff and crossbar form a group of their own so that they move up and down while barrel and
    /// lid stay still. The staff starts at 0.27, inside the barrel, which ends at 0.3. A rise of
    /// 0.05 brings its foot to 0.32, still below the lid's upper face at 0.325, so no gap opens
    /// under it; a longer stroke needs a deeper start.
    /// </summary>
    private static Shape Churn() =>
    [
        Barrel(0.1f, 0.3f, Paint.Wood.Lighter(0.2f), Paint.Brass).Taper(0.8f),
        Cylinder(0.08f, 0.025f, Paint.Wood).At(0, 0.3f, 0),
        Group(
            Cylinder(0.012f, 0.24f, Paint.Oak.Lighter(0.2f)),
            Rod(new(-0.05f, 0.22f, 0), new(0.05f, 0.22f, 0), 0.012f, Paint.Wood)).Moving(Motions.Sway(1.4f, y: 0.05f)).At(0, 0.27f, 0),
    ];

    /// <summary>
    /// The wheel, its marks and its axle are each shifted down by half their thickness, so the
    /// group is centred on the origin. Tip(90) then lays the axle along z, and the spin about z
    /// comes after it; in the other order the wheel would tumble instead of rolling on its axle.
    /// The marks are 0.064 thick against 0.06 for the stone, so they show by 0.002 on both faces.
    /// Sparks leave from (-0.11, 0.3), which is on the rim: the centre is at 0.23 and the radius
    /// 0.13. Starts of 0, 0.2 and so on to 0.8 stagger them.
    /// </summary>
    private static Shape Grindstone() =>
    [
        Both(side => Group(Rod(new(-0.1f, 0, 0), new(0, 0.22f, 0), 0.014f, Paint.Wood), Rod(new(0.1f, 0, 0), new(0, 0.22f, 0), 0.014f, Paint.Wood)).At(0, 0, side * 0.065f)),
        Group(
            Cylinder(0.13f, 0.06f, Paint.Concrete.Darker(0.1f), sides: 18).At(0, -0.03f, 0),
            Each(3, i => Box(0.05f, 0.064f, 0.012f, Paint.Concrete.Darker(0.3f)).At(0.07f, -0.032f, 0).Turn(i * 120)),
            Cylinder(0.016f, 0.2f, Paint.Iron).At(0, -0.1f, 0)).Tip(90).Moving(Motions.Spin(z: -200)).At(0, 0.23f, 0),
        Tub(0.05f, 0.05f, Paint.Teal, Paint.Water),
        Each(5, i => Ball(0.009f, Paint.Lamplight, 6).Shining().Moving(Motions.Travel(0.5f, new Vector3(-0.18f - (i * 0.02f), 0.02f + (i * 0.03f), 0.04f * (i - 2)), start: i * 0.2f, shrinks: true)).At(-0.11f, 0.3f, 0)),
    ];

    /// <summary>A basket hive of straw rope.</summary>
    private static Shape Skep() =>
    [
        Each(7, i => Ring(0.125f * MathF.Cos(MathF.Max(0, i - 1.5f) * 0.27f), 0.042f, Paint.Straw.Tone((i % 2 * 0.08f) - 0.06f)).At(0, i * 0.034f, 0)),
        Ball(0.03f, Paint.Straw, 8).At(0, 0.25f, 0),
        Ball(0.03f, 0.022f, 0.014f, Paint.Ink, 8).At(0, 0.045f, 0.142f),
    ];

    /// <summary>
    /// Four boxes 0.062 high are stacked at steps of 0.063, which leaves a hairline between them,
    /// and end at 0.306, just under the roof at 0.308. Even layers take the given colour and odd
    /// ones cream, so the lowest is coloured. FarmHives calls this for looks 2 and 3, and the look
    /// changes nothing but the roof, which is white in look 3. The hives stand 0.28 apart and the
    /// roof is 0.25 wide, so there is little room to widen it.
    /// </summary>
    private static Shape Hive(Colour colour, int look) =>
    [
        Corners((x, z) => Box(0.025f, 0.06f, 0.025f, Paint.Wood).At(x * 0.085f, 0, z * 0.08f)),
        Each(4, i => Box(0.22f, 0.062f, 0.2f, i % 2 == 0 ? colour : Paint.Cream, 0.012f).At(0, 0.055f + (i * 0.063f), 0)),
        Box(0.25f, 0.025f, 0.24f, look == 3 ? Paint.White : Paint.Wood.Lighter(0.2f)).At(0, 0.308f, 0),
        Ball(0.026f, 0.014f, 0.01f, Paint.Ink, 7).At(0, 0.085f, 0.102f),
        Box(0.1f, 0.012f, 0.05f, Paint.Wood).At(0, 0.058f, 0.12f),
    ];

    /// <summary>
    /// The screw hangs from the turning group at 0.55 and reaches down 0.2 to 0.35, passing through
    /// the iron crossbar at 0.48; the handle and its two red knobs turn with it. Barrel, posts,
    /// spout and jar stay outside the group and keep still. The spout ends at z 0.17, the thread of
    /// honey falls from 0.1 to 0.04 at z 0.168, and the jar stands at z 0.17 to catch it, so these
    /// three have to be moved together.
    /// </summary>
    private static Shape HoneyPress() =>
    [
        Barrel(0.13f, 0.2f, Paint.Wood.Lighter(0.12f), Paint.Brass).At(0, 0.06f, 0),
        Each(3, i => Box(0.03f, 0.07f, 0.03f, Paint.Wood).At(0.11f, 0, 0).Turn(i * 120)),
        Both(side => Cylinder(0.014f, 0.3f, Paint.Iron).At(side * 0.12f, 0.2f, 0)),
        Box(0.3f, 0.04f, 0.05f, Paint.Iron).At(0, 0.48f, 0),
        Group(
            Cylinder(0.016f, 0.2f, Paint.Brass).At(0, -0.2f, 0),
            Rod(new(-0.13f, 0, 0), new(0.13f, 0, 0), 0.01f, Paint.Brass),
            Both(side => Ball(0.022f, Paint.Red, 7).At(side * 0.13f, 0, 0))).Moving(Motions.Spin(y: 50)).At(0, 0.55f, 0),
        Rod(new(0, 0.11f, 0.12f), new(0, 0.1f, 0.17f), 0.014f, Paint.Brass),
        Rod(new(0, 0.1f, 0.168f), new(0, 0.04f, 0.168f), 0.007f, Paint.Gold).Shining(0.2f),
        Jar(0.07f, Paint.Gold).At(0, 0, 0.17f),
    ];

    /// <summary>
    /// The case is 0.14 deep, so its front is at z 0.07, and the dials start at 0.068 to be rooted
    /// in it. The dark dial is 0.016 thick against 0.012 for the cream one around it; with equal
    /// thickness the two faces would coincide and flicker. For the same reason the gold band is
    /// 0.006 wider and deeper than the case. The knobs sit at x 0.035, 0.07 and 0.105. The red ball
    /// repeats the end point of the aerial, so move both.
    /// </summary>
    private static Shape TinRadio() =>
    [
        Box(0.28f, 0.17f, 0.14f, Paint.Terracotta, 0.03f),
        Box(0.286f, 0.03f, 0.146f, Paint.Gold, 0.01f).At(0, 0.145f, 0),
        Cylinder(0.055f, 0.012f, Paint.Cream).Tip(90).At(-0.07f, 0.08f, 0.068f),
        Cylinder(0.036f, 0.016f, Paint.Ink).Tip(90).At(-0.07f, 0.08f, 0.068f),
        Box(0.1f, 0.04f, 0.01f, Paint.Lamplight).AsLamp(0.9f).At(0.07f, 0.085f, 0.071f),
        Each(3, i => Cylinder(0.012f, 0.014f, Paint.Brass).Tip(90).At(0.035f + (i * 0.035f), 0.045f, 0.068f)),
        Rod(new(0.11f, 0.17f, 0), new(0.18f, 0.44f, -0.03f), 0.005f, Paint.Steel.Lighter(0.3f)),
        Ball(0.011f, Paint.Red, 6).At(0.18f, 0.44f, -0.03f),
    ];

    /// <summary>
    /// The three crossbars get shorter as they go up: half widths of 0.13, 0.10 and 0.07 at heights
    /// 0.28, 0.36 and 0.44. The wire is shaped for the place FarmRadio gives the aerial, at (0.5,
    /// 0.3) on top of the drawers. Its end at x -0.6 comes to -0.1 in the room, over the table, and
    /// its lowest point of 0.06 comes to 0.36, just above the worktop at 0.34. Moving the aerial or
    /// lowering it can push the wire through the table.
    /// </summary>
    private static Shape BroomAerial() =>
    [
        Cylinder(0.05f, 0.05f, Paint.Iron),
        Cylinder(0.012f, 0.48f, Paint.Wood.Lighter(0.2f)).At(0, 0.04f, 0),
        Cylinder(0.018f, 0.1f, Paint.Straw, 0.055f).At(0, 0.5f, 0),
        Each(3, i => Rod(new(-0.13f + (i * 0.03f), 0.28f + (i * 0.08f), 0), new(0.13f - (i * 0.03f), 0.28f + (i * 0.08f), 0), 0.006f, Paint.Steel.Lighter(0.3f))),
        Tube(0.005f, Paint.Ink, new(0, 0.2f, 0.014f), new(-0.12f, 0.08f, 0.04f), new(-0.3f, 0.06f, 0.03f), new(-0.6f, 0.1f, 0.02f)),
    ];

    /// <summary>
    /// The lathe profile runs out along the underside to the rim at radius 0.155 and back along the
    /// inside to the axis at 0.012, which gives the dish a thickness and a visible inner face.
    /// Eight studs at steps of 45 degrees go round the rim. Tip comes before Moving, so the dish is
    /// tilted first and then swings about the upright axis, sweeping the horizon; the other order
    /// would swing it about its own tilted axis. The mast is outside the group and stands still.
    /// </summary>
    private static Shape DishAntenna() =>
    [
        Cylinder(0.05f, 0.04f, Paint.Iron),
        Cylinder(0.014f, 0.2f, Paint.Steel).At(0, 0.04f, 0),
        Group(
            Lathe(Paint.Steel.Lighter(0.45f), (0, 0), (0.07f, 0.012f), (0.13f, 0.045f), (0.155f, 0.085f), (0.145f, 0.085f), (0.12f, 0.052f), (0.06f, 0.022f), (0, 0.012f)),
            Each(8, i => Ball(0.014f, 0.01f, 0.014f, Paint.Steel, 6).At(0.152f, 0.085f, 0).Turn(i * 45)),
            Rod(new(0, 0.01f, 0), new(0, 0.14f, 0), 0.006f, Paint.Red),
            Ball(0.018f, Paint.Red, 7).At(0, 0.145f, 0)).Tip(58).Moving(Motions.Swing(7, y: 70)).At(0, 0.25f, 0),
    ];

    /// <summary>
    /// The depths are stacked so that nothing hides the trace. The case is 0.1 deep and ends at z
    /// 0.05, the glowing pane is centred there and its face lies at 0.054, and the tube of radius
    /// 0.004 runs at 0.058, just touching it. The trace stays within the pane, which covers x from
    /// -0.0875 to 0.0875 and y from 0.05 to 0.175.
    /// </summary>
    private static Shape Screen() =>
    [
        Box(0.08f, 0.03f, 0.06f, Paint.Steel),
        Box(0.21f, 0.17f, 0.1f, Paint.Iron).At(0, 0.03f, 0),
        Box(0.175f, 0.125f, 0.008f, 0x7FE0C0, 0.003f).AsLamp(0.9f).At(0, 0.05f, 0.05f),
        Tube(0.004f, 0x2A6F66, new(-0.07f, 0.1f, 0.058f), new(-0.03f, 0.14f, 0.058f), new(0.01f, 0.08f, 0.058f), new(0.06f, 0.13f, 0.058f)),
    ];
}
