/*
 * Furnishes a set of rooms, each recipe pairing a backdrop with a function that turns a look
 * number into shapes. The looks told apart run from 1 to 3, and a part that does not belong to a
 * look yields Shape.None in its place in the list. Some recipes pass through Hutted, which adds a
 * ceiling lamp below look 3 and sets the roof; the others go straight to Deck. Static initialisers
 * run from top to bottom, so colours come first, then wallpapers, then the recipes that read them,
 * and last the list that gathers the recipes.
 */
using System.Runtime.CompilerServices;
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Cloudnest: dark wood, grey stone and yellow windows; whoever lives up here has time for a hobby.</summary>
public static partial class CloudnestRooms
{
    /// <summary>
    /// Serves for uprights and frames, while the slats and rails across them take Pine. The bench
    /// at the first look of PeakTea shows how the two depend on each other: its sides are 0.2 high
    /// and the seat slats lie at 0.2, so both numbers must change together. The sides stand at
    /// -0.46 and 0.30, and the slats, 0.96 wide round -0.08, run from -0.56 to 0.40, which leaves
    /// an overhang of 0.1 past the middle of each side.
    /// </summary>
    private static readonly Colour DarkWood = 0x85573F;
    /// <summary>
    /// Often shifted in shade where it is used, so neighbouring pieces stay distinct. The log wall
    /// of PeakSauna tones it by -0.05 for even logs and +0.03 for odd ones. Those logs have a
    /// radius of 0.052 and rise in steps of 0.104, exactly one diameter; change one number without
    /// the other and gaps or overlaps appear. In PeakSawmill the legs of the saw horse cross,
    /// because the foot and the top of a leg are offset from the middle with opposite signs.
    /// </summary>
    private static readonly Colour Pine = 0xD9A066;
    /// <summary>
    /// Has to stay above Wools, whose initialiser reads it for the entry at index 4; placed below,
    /// it would still hold its default value at that moment. PeakSnowGun also takes it for the
    /// pennant at look 3, where the test for look 2 fails and the second colour is chosen, and
    /// PeakKites uses it as the border of its rug. A change here therefore shows in hats and paint
    /// cans as well as in flags and rugs.
    /// </summary>
    private static readonly Colour Blue = 0x3F7FC4;
    /// <summary>
    /// PeakSoup hands this to Hutted as the lamp shade, so it colours the ceiling lamp at looks 1
    /// and 2. At look 3 Hutted hangs no lamp and the argument has no effect there. The stove in the
    /// same recipe is given the look number and not this colour. Other recipes fill the same
    /// argument with a colour from Paint, and any Colour will do, since Hutted merely passes it on.
    /// </summary>
    private static readonly Colour Tiled = 0x4C9C84;
    /// <summary>
    /// Picked by index, so both order and length matter. PeakSoup and PeakKites read entries 0 to 2
    /// directly, and PeakSkis adds side + 1 to its counter, which reaches index 4 when side is 1;
    /// fewer than five entries would make that fail. PeakHats wraps with the remainder instead: row
    /// 0 takes 0, 2, 4, 6, row 1 takes 3, 5, 0, row 2 takes 6, 1 and the top hat takes 2. A new
    /// entry in the middle recolours all that follows it.
    /// </summary>
    private static readonly Colour[] Wools = [Paint.Red, Paint.Gold, Paint.Teal, Paint.Cream, Blue, 0xD9688A, Paint.Leaf];

    /// <summary>
    /// PeakSoup passes this as a plain argument, outside its lambda, so it is read while the recipe
    /// is being initialised and must be declared above it. The chequered cloth in that room is nine
    /// strips, 0.096 wide and 0.096 apart, centred by (i - 4) on the table at 0.2. Together they
    /// span 0.864 and just cover the table width of 0.86, with red at both ends because 0 and 8 are
    /// even. The fondue is raised by 0.012, the thickness of the cloth.
    /// </summary>
    private static readonly Wallpaper Hut = new(0xF6DCA6, 0xB5483F, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Backdrop of PeakCheese, with plates named as the floor. The rack there chooses a cheese by
    /// row + column: a sum of 3, as in row 1, column 2, gives a small red wheel tipped on edge, and
    /// otherwise even sums give gold and odd sums pass null, which Cheese replaces with its own
    /// rind colour. At look 3 the rack shrinks from 1.16 to 0.74 and moves to -0.26, which makes
    /// room for the lift at 0.42.
    /// </summary>
    private static readonly Wallpaper Cave = new(0xA3ABB9, 0x78818F, 0xB4BCC6, Flooring.Plates);
    /// <summary>
    /// Names no flooring, so the default of the Wallpaper constructor applies. In PeakSkis, which
    /// uses it, the fan at look 3 depends on the order of its transforms: each ski is lifted by
    /// 0.12 first and leaned afterwards, so it swings round the shared hub and not round its own
    /// foot. With i from 0 to 6 the lean runs from 69 to -69 in steps of 23, and the size falls
    /// from 0.7 in the middle to 0.55 at both ends.
    /// </summary>
    private static readonly Wallpaper Slopes = new(0x9FD0DC, 0x2E7F9E, 0xC4966F);
    /// <summary>
    /// Backdrop of PeakBells. Its moulds at look 2 stand at -0.46, -0.18 and 0.10, so the middle
    /// one shares the centre of the planter at -0.18; move the planter and the sand, the moulds and
    /// the extra light must follow. The glowing disc in each mould starts at 0.198 and is 0.012
    /// thick, so it ends 0.01 above the mould, which is 0.2 high. Sunk any deeper than that, it
    /// would vanish inside the solid cylinder.
    /// </summary>
    private static readonly Wallpaper Forge = new(0xD58C66, 0x6D4146, 0xA3948E, Flooring.Plates);
    /// <summary>
    /// Backdrop of PeakSauna, though from look 2 on a row of logs stands before the wall. A log
    /// grows from its foot, so after Lean(90) it reaches to the left from 0.66 to -0.66; the x
    /// given is its right end, not its middle. The lit window at look 2 has its front at -0.53, a
    /// little ahead of the logs at -0.538. Thicker logs would swallow it unless it moves forward
    /// too.
    /// </summary>
    private static readonly Wallpaper Cabin = new(0xE8B67C, 0xB47846, 0xD9AC78);
    /// <summary>
    /// Backdrop of PeakHats, where look 3 piles ten hats in rows of 4, 3, 2 and 1. Each row is
    /// centred on 0.26 by subtracting (3 - row) / 2f: the bottom row gets offsets of -1.5, -0.5,
    /// 0.5 and 1.5 steps. The division has to be a float one, since whole numbers would give 1 for
    /// the bottom row and push it half a step to the right. Each higher row also sits 0.05 further
    /// back.
    /// </summary>
    private static readonly Wallpaper Wool = new(0xF4BDB4, 0xB5566F, 0xC4966F);
    /// <summary>
    /// Shared by PeakTea, which is a Deck, and PeakKites, which is Hutted, so a new colour here
    /// alters both. In PeakTea the tables stand at -0.34 and 0.30 at look 2, but at -0.40 and 0.16
    /// at look 3, which frees the right side for the telescope. The parasols repeat the formula of
    /// look 3, -0.4 + i * 0.56, and have to be changed along with the tables to stay over them.
    /// </summary>
    private static readonly Wallpaper Open = new(0xB4DEF0, 0x4B8FC6, 0xC9A27A);

    /// <summary>A kettle; a tiled stove; fondue for twelve.</summary>
    public static readonly RoomRecipe PeakSoup = Hutted(Hut, Tiled, look =>
    [
        look == 1
            ?
            [
                Each(3, i => Rod(new(MathF.Sin((i * 2.1f) + 0.5f) * 0.3f, 0, MathF.Cos((i * 2.1f) + 0.5f) * 0.2f), new(0, 0.8f, 0), 0.018f, Paint.Wood).At(-0.12f, 0, -0.34f)),
                Fire(0.17f).At(-0.12f, 0.02f, -0.34f),
                Each(4, i => Cylinder(0.03f, 0.3f, Paint.Wood.Darker(0.2f)).Tip(90).Turn(i * 45).At(-0.12f, 0.03f, -0.34f)),
                Kettle(0.2f).At(-0.12f, 0.24f, -0.34f),
                Both(side => Cylinder(0.1f, 0.17f, Paint.Wood).At((side * 0.42f) - 0.04f, 0, -0.16f)),
                Sack(0.22f).At(0.5f, 0, -0.46f),
            ]
            : TiledStove(look).At(-0.42f, 0, -0.4f),
        look == 2
            ?
            [
                Table(0.66f, 0.32f, DarkWood).At(0.28f, 0, -0.38f),
                Kettle(0.13f).At(0.18f, WorktopHeight, -0.4f), Steam(0.3f).At(0.18f, 0.6f, -0.4f),
                Each(3, i => Cup(0.09f, Wools[i]).At(0.36f + (i * 0.09f), WorktopHeight, -0.32f - (i % 2 * 0.1f))),
                HookRail(0.5f, Paint.Copper, Paint.Iron, Paint.Copper).AtWall(0.28f, 0.8f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Table(0.86f, 0.36f, DarkWood).At(0.2f, 0, -0.3f),
                Each(9, i => Box(0.096f, 0.012f, 0.42f, i % 2 == 0 ? Paint.Red : Paint.White, 0.004f).At(0.2f + ((i - 4) * 0.096f), WorktopHeight, -0.3f)),
                Fondue().At(0.2f, WorktopHeight + 0.012f, -0.3f),
                Each(4, i => Stool(0.19f, Paint.Red).At(-0.1f + (i * 0.2f), 0, 0.02f)),
                HookRail(0.6f, Paint.Copper, Paint.Brass, Paint.Copper, Paint.Brass).AtWall(0.24f, 0.86f),
            ]
            : Shape.None,
    ]);

    /// <summary>A fence; a stable; goats on a slide.</summary>
    public static readonly RoomRecipe PeakGoats = Deck(Wallpaper.Store, look =>
    [
        look == 1
            ?
            [
                Each(5, i => Box(0.045f, 0.26f, 0.045f, DarkWood).At((i - 2) * 0.27f, 0, -0.14f)),
                Each(2, i => Box(1.12f, 0.035f, 0.03f, Pine).Lean(i == 0 ? 1 : -1).At(0, 0.09f + (i * 0.1f), -0.12f)),
                Goat().At(-0.06f, 0, -0.38f), Straw(0.36f, 0.1f).At(0.44f, 0, -0.42f),
            ]
            : [Stable().At(look == 2 ? -0.3f : -0.42f, 0, -0.4f)],
        look == 2 ? [Goat().At(0.24f, 0, -0.3f), Tub(0.1f, 0.09f, DarkWood, Paint.Straw).At(0.52f, 0, -0.34f)] : Shape.None,
        look == 3 ? GoatSlide().At(0.26f, 0, -0.34f) : Shape.None,
    ]);

    /// <summary>Sleeping bags; carved bunks; feather beds round a warm stove.</summary>
    public static readonly RoomRecipe PeakBunks = Hutted(Wallpaper.Lilac, Paint.Gold, look =>
    [
        look == 1
            ?
            [
                Each(3, i => SleepingBag(i switch { 0 => Paint.Red, 1 => Paint.Gold, _ => Paint.Teal }).Turn((i * 5) - 4).At(0.06f - (i * 0.05f), 0, -0.48f + (i * 0.24f))),
                Lantern(0.14f).AsLamp().At(0.56f, 0, -0.44f),
            ]
            : Both(side => Alcove(look).At(side * (look == 2 ? 0.34f : 0.42f), 0, -0.42f)),
        look == 3 ? [Stove(Paint.Red, 1.2f).Scale(0.84f, 1, 0.9f).At(0, 0, -0.42f), Rug(0.7f, 0.26f, Paint.Red, Paint.Cream).At(0, 0, 0.14f)] : Shape.None,
    ]);

    /// <summary>Snowballs ready to hand, more of them at each look.</summary>
    public static readonly RoomRecipe PeakSnowGun = Deck(Wallpaper.Store, look =>
    [
        Snowballs(look + 1).At(0.46f, 0, -0.4f),
        Each(look + 1, i => Box(0.2f, 0.13f, 0.14f, Paint.Snow.Darker(i % 2 * 0.03f), 0.035f).At(-0.56f + (i % 2 * 0.21f) + (i / 2 * 0.1f), i / 2 * 0.125f, -0.5f)),
        look > 1 ? Pennant(0.62f, look == 2 ? Paint.Red : Blue).At(-0.6f, 0, -0.58f) : Shape.None,
    ]);

    /// <summary>A saw horse; a band saw; a water wheel and stacked planks.</summary>
    public static readonly RoomRecipe PeakSawmill = Hutted(Wallpaper.Workshop, Paint.Teal, look =>
    [
        look == 1
            ?
            [
                Both(side => Both(leg => Rod(new((side * 0.2f) - 0.1f, 0, -0.34f - (leg * 0.13f)), new((side * 0.2f) - 0.1f, 0.36f, -0.34f + (leg * 0.09f)), 0.02f, Pine))),
                Log(0.78f, 0.085f).At(-0.1f, 0.33f, -0.34f),
                Saw().At(0.08f, 0.44f, -0.34f),
                Ball(0.17f, 0.07f, 0.12f, Paint.Straw.Lighter(0.2f), 9).At(0.1f, 0, -0.18f),
                Log(0.36f, 0.07f).Turn(70).At(0.5f, 0.07f, -0.36f),
            ]
            : Shape.None,
        look == 2
            ?
            [
                BandSaw().At(-0.26f, 0, -0.4f),
                Log(0.5f, 0.075f).At(0.04f, 0.415f, -0.32f),
                Planks(3, 0.5f).At(0.42f, 0, -0.4f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                WaterWheel().At(-0.3f, 0, -0.36f),
                Planks(7, 0.56f).At(0.38f, 0, -0.44f),
                Group(
                    Box(0.3f, 0.2f, 0.16f, Paint.Teal),
                    Board(0.012f, Paint.Steel.Lighter(0.3f), Outline.Gear(14, 0.13f)).Moving(Motions.Spin(z: -260)).At(0, 0.22f, 0)).At(0.36f, 0, -0.06f),
            ]
            : Shape.None,
    ]);

    /// <summary>One shelf; wheels up to the ceiling; a lift for cheese.</summary>
    public static readonly RoomRecipe PeakCheese = Hutted(Cave, Paint.Gold, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.96f, Cylinder(0.11f, 0.26f, Paint.Concrete.Darker(0.2f))).At(-0.04f, 0, -0.44f),
                Each(3, i => Cheese(0.12f, i == 1 ? Paint.Gold : null).At(-0.36f + (i * 0.3f), 0.295f, -0.44f)),
                Bucket(0.15f, Paint.Steel, Paint.White).At(0.5f, 0, -0.2f),
            ]
            :
            [
                Rack(look == 2 ? 1.16f : 0.74f, 3, look == 2 ? 5 : 3, DarkWood, (row, column) => (row + column) % 4 == 3
                    ? Cheese(0.085f, Paint.Red).Tip(76).At(0, 0.085f, 0)
                    : Cheese(0.095f, (row + column) % 2 == 0 ? Paint.Gold : null)).AtWall(look == 2 ? 0 : -0.26f),
            ],
        look == 2 ? Wedge(0.26f).At(0.32f, 0, -0.1f) : Shape.None,
        look == 3 ? [CheeseLift().At(0.42f, 0, -0.42f), Wedge(0.34f).Turn(-14).At(-0.22f, 0, -0.1f)] : Shape.None,
    ]);

    /// <summary>A crank; a motor; a red gondola that comes and goes.</summary>
    public static readonly RoomRecipe PeakWinch = Hutted(Wallpaper.Engine, Paint.Red, look =>
    [
        look == 1
            ?
            [
                Both(side => Board(0.06f, DarkWood, (-0.17f, 0), (0.17f, 0), (0.04f, 0.5f), (-0.04f, 0.5f)).Turn(90).At((side * 0.3f) - 0.06f, 0, -0.36f)),
                Cylinder(0.13f, 0.5f, Paint.Sand).Lean(90).At(0.19f, 0.42f, -0.36f),
                Each(7, i => Cylinder(0.137f, 0.03f, Paint.Sand.Darker(0.14f)).Lean(90).At(-0.24f + (i * 0.07f), 0.42f, -0.36f)),
                Rod(new(0.2f, 0.42f, -0.36f), new(0.44f, 0.42f, -0.36f), 0.022f, Paint.Iron),
                Rod(new(0.44f, 0.42f, -0.36f), new(0.44f, 0.2f, -0.28f), 0.02f, Paint.Iron),
                Rod(new(0.43f, 0.2f, -0.28f), new(0.58f, 0.2f, -0.28f), 0.026f, Paint.Red),
                Rod(new(-0.06f, 0.54f, -0.34f), new(-0.3f, 1.18f, -0.2f), 0.012f, Paint.Sand.Darker(0.1f)),
            ]
            :
            [
                BullWheel(look == 2 ? 0.36f : 0.24f).At(look == 2 ? -0.24f : -0.42f, look == 2 ? 0.46f : 0.62f, -0.5f),
                Motor(look == 2 ? Paint.Teal : Paint.Red).Scale(look == 2 ? 1 : 0.8f).At(look == 2 ? 0.38f : -0.42f, 0, -0.38f),
            ],
        look == 3
            ?
            [
                Rod(new(-0.66f, 1.08f, -0.24f), new(0.68f, 1.08f, -0.24f), 0.014f, Paint.Ink),
                Gondola(0.54f).Moving(Motions.Swing(3.1f, z: 3).Then(Motions.Sway(11, x: 0.1f))).At(0.24f, 1.08f, -0.24f),
                Each(6, i => Box(0.07f, 0.012f, 0.24f, i % 2 == 0 ? Paint.Gold : Paint.Ink, 0.002f).At(0.05f + (i * 0.075f), 0.002f, -0.02f)),
            ]
            : Shape.None,
    ]);

    /// <summary>Planks; a bending press; a fan of painted skis.</summary>
    public static readonly RoomRecipe PeakSkis = Hutted(Slopes, Paint.Red, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.8f, Crate(0.26f)).At(-0.14f, 0, -0.42f),
                Each(2, i => Box(0.86f, 0.024f, 0.07f, Pine.Lighter(0.2f)).Turn((i * 6) - 3).At(-0.14f, 0.3f, -0.48f + (i * 0.12f))),
                Each(3, i => Ski(0.78f, -1).Tip(-13).Lean((i - 1) * -3).At(0.38f + (i * 0.1f), 0, -0.42f)),
                Each(7, i => Ring(0.024f, 0.01f, Pine.Lighter(0.3f)).Tip(i * 40).At(-0.4f + (i * 0.11f), 0.012f, -0.12f - (i % 3 * 0.05f))),
            ]
            : Shape.None,
        look == 2
            ?
            [
                SkiPress().At(-0.1f, 0, -0.36f),
                Both(side => Ski(0.66f, side + 1).Lean(side * 7).AtWall(0.5f + (side * 0.07f), 0.1f)),
                Each(2, i => Ski(0.94f, i + 3).Lean(90).AtWall(0.38f, 0.68f + (i * 0.1f))),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Each(7, i => Ski(0.7f - (0.05f * MathF.Abs(i - 3)), i).Scale(1.5f, 1, 1).At(0, 0.12f, 0).Lean((i - 3) * -23)).AtWall(0, 0.16f),
                Cylinder(0.13f, 0.05f, Paint.Gold).Tip(90).At(0, 0.17f, -0.57f), Board(0.03f, Paint.Red, Outline.Star(5, 0.1f, 0.045f)).At(0, 0.17f, -0.5f),
                Both(side => Group(Box(0.3f, 0.14f, 0.2f, DarkWood), Each(3, i => Can(0.09f, Wools[i + side + 1]).At((i - 1) * 0.09f, 0.14f, 0))).At(side * 0.46f, 0, -0.2f)),
            ]
            : Shape.None,
    ]);

    /// <summary>A bench; tables; yellow parasols and a coin telescope.</summary>
    public static readonly RoomRecipe PeakTea = Deck(Open, look =>
    [
        look == 1
            ?
            [
                Both(side => Box(0.05f, 0.2f, 0.24f, DarkWood).At((side * 0.38f) - 0.08f, 0, -0.36f)),
                Each(3, i => Box(0.96f, 0.03f, 0.08f, Pine).At(-0.08f, 0.2f, -0.45f + (i * 0.09f))),
                Each(2, i => Box(0.96f, 0.08f, 0.03f, Pine).At(-0.08f, 0.29f + (i * 0.11f), -0.52f)),
                Bottle(0.2f, Paint.Red).At(-0.3f, 0.23f, -0.36f), Cup(0.1f, Paint.Cream).At(-0.16f, 0.23f, -0.34f),
                Cushion(0.36f, 0.05f, 0.22f, Paint.Teal, 0.022f).At(0.18f, 0.23f, -0.37f),
            ]
            : Each(2, i => TeaTable(look == 2 ? Paint.Red : Paint.White).At(look == 2 ? -0.34f + (i * 0.64f) : -0.4f + (i * 0.56f), 0, -0.34f)),
        look == 3 ? [Each(2, i => Parasol(0.36f).Lean(i == 0 ? 5 : -6).At(-0.4f + (i * 0.56f), 0, -0.4f)), CoinTelescope().Turn(-32).At(0.54f, 0, -0.3f)] : Shape.None,
    ]);

    /// <summary>An anvil; moulds; a carillon that plays itself.</summary>
    public static readonly RoomRecipe PeakBells = Hutted(Forge, Paint.Gold, look =>
    [
        look == 1
            ?
            [
                Stump().Scale(1.25f, 1, 1.1f).At(-0.24f, 0, -0.34f), Anvil().Scale(1.5f).At(-0.24f, 0.25f, -0.34f),
                Rod(new(-0.2f, 0.5f, -0.32f), new(0.02f, 0.56f, -0.24f), 0.016f, Pine), Box(0.07f, 0.07f, 0.12f, Paint.Steel).At(-0.22f, 0.46f, -0.33f),
                Bell(0.3f).At(0.32f, 0.3f, -0.36f), Fire(0.1f).At(0.56f, 0, -0.46f),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Planter(0.9f, 0.14f, 0.34f, DarkWood).At(-0.18f, 0, -0.36f), Box(0.84f, 0.02f, 0.28f, Paint.Sand).At(-0.18f, 0.12f, -0.36f),
                Each(3, i => Group(
                    Cylinder(0.13f, 0.2f, Paint.Concrete.Darker(0.06f), 0.09f),
                    Cylinder(0.05f, 0.012f, Paint.Gold.Lighter(0.2f)).AsLamp().At(0, 0.198f, 0)).At(-0.46f + (i * 0.28f), 0.13f, -0.36f)),
                Shape.Light(0.5f, 0.7f).At(-0.18f, 0.5f, -0.2f),
                Both(side => Rod(new(0.48f + (side * 0.17f), 0, -0.4f), new(0.48f + (side * 0.12f), 0.8f, -0.4f), 0.026f, DarkWood)),
                Box(0.34f, 0.05f, 0.06f, DarkWood).At(0.48f, 0.78f, -0.4f),
                Bell(0.34f).Moving(Motions.Swing(2.4f, z: 9)).At(0.48f, 0.77f, -0.38f),
            ]
            : Shape.None,
        look == 3 ? Carillon() : Shape.None,
    ]);

    /// <summary>A steaming tent; a log cabin; a hot tub under the stars.</summary>
    public static readonly RoomRecipe PeakSauna = Hutted(Cabin, Paint.Teal, look =>
    [
        look == 1
            ?
            [
                Tent().At(-0.14f, 0, -0.36f), Steam(0.4f, 3, 0.07f).At(-0.14f, 0.6f, -0.3f),
                Each(6, i => Ball(0.06f, 0.05f, 0.055f, Paint.Steel.Tone(i % 3 * 0.06f), 7).At(0.46f + (MathF.Cos(i * 1.3f) * 0.07f), i > 3 ? 0.1f : 0.04f, -0.34f + (MathF.Sin(i * 1.3f) * 0.06f))),
                Bucket(0.14f, Paint.Wood, Paint.Water).At(0.3f, 0, -0.1f),
            ]
            : Shape.None,
        look > 1
            ?
            [
                Each(8, i => Cylinder(0.052f, 1.32f, Pine.Tone((i % 2 * 0.08f) - 0.05f), sides: 8).Lean(90).At(0.66f, 0.05f + (i * 0.104f), -0.59f)),
                look == 2 ? Box(0.3f, 0.24f, 0.03f, Paint.Lamplight, 0.004f).AsLamp(0.7f).At(0.3f, 0.54f, -0.545f) : Shape.None,
            ]
            : Shape.None,
        look == 2
            ?
            [
                Each(2, step => Each(3, i => Box(0.74f, 0.03f, 0.07f, Pine.Lighter(0.18f)).At(-0.24f, 0.18f + (step * 0.18f), -0.2f - (step * 0.22f) + (i * 0.075f) - 0.06f))),
                Both(side => Box(0.04f, 0.36f, 0.22f, DarkWood).At((side * 0.35f) - 0.24f, 0, -0.42f)),
                Both(side => Box(0.04f, 0.18f, 0.2f, DarkWood).At((side * 0.35f) - 0.24f, 0, -0.2f)),
                Cushion(0.2f, 0.035f, 0.16f, Paint.White, 0.016f).At(-0.1f, 0.21f, -0.2f),
                Group(
                    Box(0.28f, 0.3f, 0.24f, Paint.Iron, 0.02f),
                    Box(0.16f, 0.1f, 0.012f, Paint.Terracotta).At(0, 0.07f, 0.122f).AsLamp(),
                    Each(8, i => Ball(0.05f, 0.045f, 0.05f, Paint.Steel.Tone(i % 3 * 0.07f), 6).At((i % 4 * 0.07f) - 0.105f, 0.31f, (i / 4 * 0.1f) - 0.05f))).At(0.42f, 0, -0.38f),
                Steam(0.4f, 4, 0.065f).At(0.42f, 0.4f, -0.38f),
                Bucket(0.13f, Paint.Wood, Paint.Water).At(0.5f, 0, -0.1f),
            ]
            : Shape.None,
        look == 3 ? HotTub() : Shape.None,
    ]);

    /// <summary>A basket of wool; a loom; a hill of bobble hats.</summary>
    public static readonly RoomRecipe PeakHats = Hutted(Wool, Paint.Teal, look =>
    [
        look == 1
            ?
            [
                Cylinder(0.23f, 0.2f, Paint.Straw.Darker(0.12f), 0.29f).At(-0.14f, 0, -0.34f), Ring(0.28f, 0.045f, Paint.Straw).At(-0.14f, 0.18f, -0.34f),
                Each(6, i => Yarn(0.12f, i).At(-0.14f + (i == 5 ? 0 : MathF.Cos(i * 1.26f) * 0.16f), i == 5 ? 0.36f : 0.25f, -0.34f + (i == 5 ? 0 : MathF.Sin(i * 1.26f) * 0.13f))),
                Both(side => Rod(new(-0.14f, 0.32f, -0.3f), new(-0.14f + (side * 0.26f), 0.66f, -0.3f), 0.013f, Pine.Lighter(0.3f))),
                Yarn(0.1f, 2).At(0.34f, 0.1f, -0.12f), BobbleHat(0.15f, Paint.Red).At(0.44f, 0, -0.4f),
            ]
            : Shape.None,
        look > 1 ? Loom().Scale(look == 2 ? 1 : 0.84f).At(look == 2 ? -0.2f : -0.4f, 0, -0.44f) : Shape.None,
        look == 2 ? [Each(3, i => Yarn(0.1f, i + 1).At(0.3f + (i % 2 * 0.2f), 0.1f + (i / 2 * 0.15f), -0.34f)), Stool(0.2f, Paint.Red).At(-0.2f, 0, -0.1f), BobbleHat(0.14f, Paint.Teal).At(0.5f, 0, -0.1f)] : Shape.None,
        look == 3
            ? Each(4, row => Each(4 - row, i => BobbleHat(0.12f, Wools[((row * 3) + (i * 2)) % Wools.Length]).At(0.26f + ((i - ((3 - row) / 2f)) * 0.205f), row * 0.165f, -0.3f - (row * 0.05f))))
            : Shape.None,
    ]);

    /// <summary>Paper and glue; frames; a sky full of kites.</summary>
    public static readonly RoomRecipe PeakKites = Hutted(Open, Paint.Red, look =>
    [
        look < 3
            ?
            [
                look == 1 ? BoardOn(0.82f, Crate(0.26f)).At(-0.12f, 0, -0.4f) : Table(0.74f, 0.34f, DarkWood).At(-0.2f, 0, -0.4f),
                Each(3, i => Sheet(0.26f, 0.2f, Wools[i].Lighter(0.1f), 1).Turn((i * 20) - 12).At(-0.34f + (i * 0.14f), (look == 1 ? 0.302f : 0.345f) + (i * 0.004f), -0.38f)),
                Can(0.13f, Paint.Cream).At(0.12f, look == 1 ? 0.3f : WorktopHeight, -0.42f),
                Rod(new(0.12f, 0.38f, -0.42f), new(0.19f, 0.58f, -0.42f), 0.012f, Paint.Red),
                Kite(0.3f, look == 1 ? 0 : 1, isBare: look == 1).Lean(-8).AtWall(0.46f, 0.26f),
            ]
            : Shape.None,
        look == 2 ? [Kite(0.26f, 2, isBare: true).Lean(12).AtWall(-0.42f, 0.74f), Kite(0.26f, 0).Lean(-10).AtWall(0, 0.74f)] : Shape.None,
        look == 3
            ?
            [
                Each(3, i => Group(
                    Ball(0.1f, 0.07f, 0.04f, Paint.White, 9),
                    Both(side => Ball(0.07f, 0.05f, 0.04f, Paint.White, 8).At(side * 0.1f, -0.015f, 0))).At(-0.44f + (i * 0.44f), 0.3f + (i % 2 * 0.42f), -0.56f)),
                Each(3, i => Kite(0.46f, i).Lean((i * 16) - 16).Moving(Motions.Sway(3.4f + (i * 0.4f), x: 0.03f, y: 0.035f, start: i * 0.23f)).At((i - 1) * 0.42f, i == 1 ? 0.74f : 0.6f, -0.44f + (i % 2 * 0.1f))),
                Group(Cylinder(0.06f, 0.2f, Paint.Sand), Both(side => Cylinder(0.085f, 0.02f, Paint.Red).At(0, 0.09f + (side * 0.09f), 0))).At(0.5f, 0, -0.14f),
                Rug(0.6f, 0.24f, Blue, Paint.White).At(0, 0, 0.14f),
            ]
            : Shape.None,
    ]);

    /// <summary>Dumplings in baskets, still steaming, beside the mortar.</summary>
    public static readonly RoomRecipe PeakMortar = Deck(Wallpaper.Store, look =>
    [
        Each(look + 1, i => Group(
            Cylinder(0.14f, 0.09f, Paint.Straw.Tone((i % 2 * -0.1f) - 0.04f)), Ring(0.14f, 0.018f, Paint.Wood).At(0, 0.08f, 0)).At(0.46f, i * 0.1f, -0.42f)),
        Each(4, i => Ball(0.055f, 0.045f, 0.055f, Paint.Cream, 8).At(0.46f + (i == 3 ? 0 : MathF.Cos(i * 2.1f) * 0.07f), 0.12f + (look * 0.1f) + (i == 3 ? 0.05f : 0), -0.42f + (i == 3 ? 0 : MathF.Sin(i * 2.1f) * 0.07f))),
        Steam(0.34f, look + 1, 0.05f).At(0.46f, 0.3f + (look * 0.1f), -0.42f),
        look == 1 ? Sack(0.26f, Paint.Cream).At(-0.46f, 0, -0.42f) : [Barrel(0.13f, 0.3f, DarkWood, Paint.Brass).At(-0.5f, 0, -0.44f), Sack(0.2f, Paint.Cream).At(-0.5f, 0, -0.16f)],
        look > 1 ? Pennant(0.85f, look == 2 ? Paint.Red : Paint.Gold).At(0.62f, 0, -0.6f) : Shape.None,
    ]);

    /// <summary>A kennel; hurdles; rescue dogs with barrels on parade.</summary>
    public static readonly RoomRecipe PeakDogs = Deck(Wallpaper.Leaf, look =>
    [
        Kennel().At(-0.4f, 0, -0.42f),
        look == 1 ? [RescueDog().At(0.14f, 0, -0.34f), Tub(0.08f, 0.06f, Paint.Red, Paint.Soil).At(0.5f, 0, -0.3f)] : Shape.None,
        look == 2
            ?
            [
                Each(2, i => Hurdle().At(0.06f + (i * 0.44f), 0, -0.3f)),
                RescueDog().Moving(Motions.Hop(1.7f, 0.2f)).At(0.28f, 0, -0.32f),
            ]
            : Shape.None,
        look == 3
            ? Each(3, i => Group(
                Box(0.28f, 0.1f + (i % 2 * 0.1f), 0.24f, i % 2 == 0 ? Paint.Red : Paint.Gold),
                Box(0.3f, 0.02f, 0.26f, Paint.Cream).At(0, 0.1f + (i % 2 * 0.1f), 0),
                (i == 1 ? RescueDog().Moving(Motions.Hop(2.1f, 0.07f)) : RescueDog()).Scale(0.92f).Turn(-50).At(0, 0.12f + (i % 2 * 0.1f), 0)).At(-0.04f + (i * 0.3f), 0, -0.36f))
            : Shape.None,
    ]);

    /// <summary>A spyglass; a brass telescope; a dome that turns.</summary>
    public static readonly RoomRecipe PeakStars = Deck(Wallpaper.Lilac, look =>
    [
        look == 1 ? [Telescope(0.5f, Paint.Wood).At(0, 0, -0.2f), Crate(0.22f).At(0.44f, 0, -0.42f), Sheet(0.3f, 0.22f, Paint.Paper, 1).At(0.44f, 0.224f, -0.42f)] : Shape.None,
        look == 2 ? [Telescope(0.95f, Paint.Brass).At(0, 0, -0.2f), Stool(0.2f, DarkWood).At(-0.4f, 0, -0.14f), Books(4, 0.14f).At(0.48f, 0, -0.44f)] : Shape.None,
        look == 3 ? Dome().At(0, 0, -0.14f) : Shape.None,
    ]);

    /// <summary>
    /// Reads the recipe fields once, during static initialisation, so it must stay below them all;
    /// a field declared further down would be listed before it had its value. A new recipe joins
    /// only when it is added here by hand, and the order written is the order of the list. For
    /// recipes made with Hutted, CallerMemberName supplies the name of the field as the id, as in
    /// "PeakSoup", so renaming such a field changes the id that goes to Room.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } =
        [PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill, PeakCheese, PeakWinch, PeakSkis, PeakTea, PeakBells, PeakSauna, PeakHats, PeakKites, PeakMortar, PeakDogs, PeakStars];

    /// <summary>A room under a roof of its own, on which last night's snow lies.</summary>
    /// <param name="shade">Of the lamp; the finest look has a string of bulbs along the eaves instead.</param>
    private static RoomRecipe Hutted(Wallpaper paper, Colour shade, Func<int, Shape> furniture, [CallerMemberName] string id = "") =>
        Room(paper, look => [furniture(look), look < 3 ? CeilingLamp(look, shade, x: 0.24f) : Shape.None], id) with { Roof = Eaves };
}
