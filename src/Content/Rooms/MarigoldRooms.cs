/*
 * Builds the rooms of the ship as static recipes, each pairing a wallpaper with a lambda that
 * turns a look number into a list of shapes. The lambdas branch on look, tested against 1, 2 and
 * 3, and give Shape.None where a look adds nothing, so one recipe holds every stage of its room.
 * Static initialisers run from top to bottom, so the order is part of the design: colours first,
 * then wallpapers that take them, then recipes that take the wallpapers, then the list that
 * gathers the recipes. Moving a field below its reader hands that reader a default value without
 * any compile error.
 */
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>The Marigold: white, red and striped canvas, and everything is fastened down but the soup.</summary>
public static partial class MarigoldRooms
{
    /// <summary>
    /// The hex literal becomes a Colour by implicit conversion, which is why bare numbers can also
    /// stand beside named paints in the recipes. Signals and the Dock wallpaper copy this value
    /// while the class initialises, so it has to stay above both. The hammocks, bunks, a galley pot
    /// and the lemon garden use it too, so a new shade shows in several rooms.
    /// </summary>
    private static readonly Colour Navy = 0x3A6FA5;
    /// <summary>
    /// Galley and Suds take this as their third argument, so it must be set before them. Recipes
    /// also use it for small things such as rugs, nets and the ballroom stage at look 3, and darken
    /// it with Darker where it would otherwise match its surroundings, as on the bridge console,
    /// whose front panels keep the plain shade.
    /// </summary>
    private static readonly Colour Enamel = 0xFFF8EA;
    /// <summary>
    /// Second entry of Signals, so it must be declared before that array. It is also the lamp
    /// colour in several rooms, for instance at looks 1 and 3 in ShipNets but at look 2 in
    /// ShipBunks, and the fruit colour in ShipLemons.
    /// </summary>
    private static readonly Colour Lemon = 0xFFD83D;
    private static readonly Colour Cork = 0xCF9F67;
    /// <summary>
    /// Colours the jellies of ShipMortar. The one on the table has it at every look, and the loop
    /// adds as many more as the look number: index 1 is Lemon, index 2 is 0x8FD46A and any other
    /// index falls back to this. Look 3 therefore adds one of each, at x 0.5, 0.3 and 0.5 and z
    /// -0.5, -0.35 and -0.2, so they zigzag towards the front.
    /// </summary>
    private static readonly Colour Jam = 0xF0607A;
    /// <summary>
    /// Used for fish in ShipNets. At look 1 the fish hops at x 0.36, the same x as the bucket and
    /// the lower end of the line, so those three have to move together.
    /// </summary>
    private static readonly Colour Silver = 0xC9D6DE;
    /// <summary>
    /// Palette picked by loop index, so both length and order matter. ShipGalley, ShipLemons and
    /// ShipSails at look 2 index it directly in loops of five, which needs at least five entries.
    /// ShipBridge and the patches in ShipSails use i % 4 and so leave out the white at index 4:
    /// bridge lamp 5 takes entry 1, Lemon. Swapping entries recolours jars, tubs, cloth rolls and
    /// lamps together. The readonly keyword fixes the array reference, not its elements.
    /// </summary>
    private static readonly Colour[] Signals = [Paint.Red, Lemon, Navy, Paint.Teal, Paint.White];

    /// <summary>
    /// Backs ShipGalley alone. Look 1 has its own makeshift kitchen, while every other look shares
    /// the range and cupboard, with extras added by separate tests for 2 and 3. The five jars at
    /// look 2 run from x -0.34 to 0.10, inside the 0.6 wide shelf centred on -0.12, and stand at
    /// 0.742 so that they clear the shelf height of 0.74 by a hair.
    /// </summary>
    private static readonly Wallpaper Galley = new Wallpaper(0xF7E3B6, 0xD2553F, Enamel, Flooring.Tiles) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipNets, where looks other than 1 and 2 get the winch. The fishing line at look 1
    /// starts at the exact end point of the rod, (0.34, 0.8, -0.34), so both must change together.
    /// The net at look 2 is bent by a sine wave multiplied by -Y: at Y 0 nothing moves, so the top
    /// edge stays on its beam, and at Y -0.62 the cloth shifts by up to 0.062.
    /// </summary>
    private static readonly Wallpaper Quay = new Wallpaper(0x8CC8DE, 0x2F7EA6, 0xC9A47C) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipBunks, which mirrors its furniture through the side value. At look 2, side -1 puts
    /// a Teal and Lemon bunk at x -0.35, and side 1 puts a Red and Navy one at 0.35, leaving the
    /// middle free for the porthole. The rug waits until look 2 because the hammocks of look 1 hang
    /// over a bare floor.
    /// </summary>
    private static readonly Wallpaper Cabin = new Wallpaper(0x8FA0D8, 0x44569E, 0xC4966F) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipLaundry, whose three scenes are separate tests rather than one switch, so a look
    /// outside 1 to 3 would leave only the lamp. At look 3 the machines stand at x -0.54 and -0.18,
    /// and the lamp moves to -0.36, midway between them. The folded pile at look 2 rises 0.035 per
    /// piece, less than the 0.05 given for each, so the pieces sink into one another instead of
    /// floating.
    /// </summary>
    private static readonly Wallpaper Suds = new Wallpaper(0xD9F0EA, 0x62B8CF, Enamel, Flooring.Tiles) { Behind = Walling.Plates };
    /// <summary>
    /// The with expression makes a changed copy, so Wallpaper.Engine itself stays as it was for
    /// other users. Only Behind differs, and later edits to the shared wallpaper carry through
    /// here. ShipEngine puts one machine on it for each look, with Ethel as the fallback for
    /// anything but 1 and 2.
    /// </summary>
    private static readonly Wallpaper EngineRoom = Wallpaper.Engine with { Behind = Walling.Plates };
    /// <summary>
    /// Another copy by with, leaving Wallpaper.Clean untouched. In ShipSickBay the cot legs of look
    /// 1 form two crosses: each rod starts at z -0.4 plus side times 0.15 and ends at z -0.4 minus
    /// the same. For side 1 that runs from -0.25 on the floor to -0.55 at height 0.2, meeting its
    /// partner halfway up, just under the board at 0.19.
    /// </summary>
    private static readonly Wallpaper Infirmary = Wallpaper.Clean with { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipSails. The patches at look 1 get a scattered but repeatable tilt from i * 23 % 30
    /// - 15, giving -15, 8, 1, -6, -13 and 10 degrees. Integer division lays them out in rows of
    /// three: patch 4 is column 1, row 1, at x -0.08 and y 0.56. The table shrinks from 0.98 to
    /// 0.56 at look 3 and shifts left to make room for the balloon.
    /// </summary>
    private static readonly Wallpaper Loft = new Wallpaper(0xF5DDB0, 0xB4603C, 0xC79B70) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipFishTank. The glass tunnel is the fallback for any look but 1 and 2, and the
    /// ceiling lamp is left out from look 3 on, so the two conditions should change together. At
    /// look 1 the two hopping fish pass 0 and 0.5 to Motions.Hop, which keeps their movements from
    /// being identical.
    /// </summary>
    private static readonly Wallpaper Deep = new Wallpaper(0x4E9CCB, 0x215F92, 0x9FB4BD, Flooring.Tiles) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipBallroom. Looks 2 and 3 share one stage 0.07 high, and the instruments are placed
    /// at y 0.07 to stand on it, so a new stage height means moving all three. The records at look
    /// 1 are 0.008 thick but stacked every 0.009, which keeps their faces from coinciding. The
    /// floor tiles at look 3 alternate on the parity of column plus row: (0, 0) is light and (1, 0)
    /// is dark.
    /// </summary>
    private static readonly Wallpaper Salon = new Wallpaper(0xE9A3A6, 0x9A3F5F, 0xD39A5E) { Behind = Walling.Plates };
    /// <summary>
    /// Backs ShipBridge. The helm is drawn at every look, outside the look tests, so its x must
    /// follow the post under it: -0.26 for the crate, -0.38 and -0.4 for the columns. Rows are
    /// centred by subtracting half the last index: five windows use i - 2 and run from x -0.524 to
    /// 0.524, eight panels use i - 3.5 and run from -0.525 to 0.525. Changing a count means
    /// changing that offset as well.
    /// </summary>
    private static readonly Wallpaper Lookout = new Wallpaper(0xA9DAD8, 0x2C7F88, 0xC9A47C) { Behind = Walling.Plates };
    /// <summary>
    /// Shared by ShipGun and ShipMarket, so a change here repaints both. It leaves Behind unset, as
    /// do the other wallpapers given to Deck, while those given to Room set Walling.Plates. ShipGun
    /// stands look + 1 bottles in pairs by i % 2 and i / 2: at look 3 the last one, index 3, lands
    /// at x -0.43 and z -0.35.
    /// </summary>
    private static readonly Wallpaper Deckhouse = new(0xF3DCC0, 0xD2453A, 0xCFA87E);
    /// <summary>
    /// Backs ShipLemons. Its five tubs at look 1 run from x -0.5 to 0.5 and alternate between z
    /// -0.44 and -0.30, with a lemon on the even ones only. The outer trees pass their side as the
    /// last argument and the middle tree passes 2, a value of its own, so it does not repeat either
    /// neighbour.
    /// </summary>
    private static readonly Wallpaper Orchard = new(0xE9D88A, 0x6FA04A, 0xCFA87E);
    /// <summary>
    /// Takes Navy as its second argument, so it depends on that field being set already. In
    /// ShipBell at look 2 the leg pairs lean together at height 0.58, at x -0.34 and 0.14. The
    /// crossbar spans -0.36 to 0.16 to cover both tops, and the bell hangs from its midpoint, -0.1.
    /// Moving one of these parts means recalculating the rest.
    /// </summary>
    private static readonly Wallpaper Dock = new(0xBFD6DF, Navy, 0xC7A683);

    /// <summary>A pot that slides; a ship's range; a soup bell, steam and ladles in a row.</summary>
    public static readonly RoomRecipe ShipGalley = Room(Galley, look =>
    [
        look == 1
            ?
            [
                BoardOn(1, Crate(0.25f)).AtWall(-0.1f),
                Pot(0.3f, Paint.Copper).Moving(Motions.Swing(3.6f, z: -5).Then(Motions.Sway(3.6f, x: 0.27f))).At(-0.1f, 0.29f, -0.44f),
                Sack(0.24f).At(0.5f, 0, -0.28f),
                Each(4, i => Ball(0.035f, 0.03f, 0.035f, Paint.Oak, 7).At(0.34f + (i * 0.06f), 0.025f, -0.1f + (i % 2 * 0.05f))),
            ]
            :
            [
                Range(look == 2 ? Paint.Iron : Paint.Red).At(-0.14f, 0, -0.42f),
                Pot(0.22f, Paint.Copper).At(-0.36f, 0.4f, -0.43f), Pot(0.17f, Navy).At(-0.1f, 0.4f, -0.42f),
                Steam(0.3f, 3, 0.035f).At(-0.36f, 0.58f, -0.43f),
                Cupboard(0.28f, look == 2 ? Paint.Wood : Paint.Teal).At(0.47f, 0, -0.44f),
                Each(2, i => Bowls(i == 0 ? 4 : 3).At(0.42f + (i * 0.13f), WorktopHeight, -0.44f)),
            ],
        look == 2 ? [Shelf(0.6f, Paint.Wood).AtWall(-0.12f, 0.74f), Each(5, i => Jar(0.09f, Signals[i]).At(-0.34f + (i * 0.11f), 0.742f, -0.57f))] : Shape.None,
        look == 3
            ?
            [
                Ladles(6, 0.66f).At(-0.2f, 0.83f, -0.58f),
                Box(0.2f, 0.03f, 0.03f, Paint.Wood).At(0.5f, 0.86f, -0.5f), Bell(0.26f).At(0.5f, 0.85f, -0.4f),
                Steam(0.3f, 3, 0.035f).At(-0.1f, 0.54f, -0.42f),
                Rug(0.5f, 0.22f, Paint.Red, Enamel).At(-0.1f, 0, 0.14f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Red, x: 0.2f, z: 0.14f),
    ]);

    /// <summary>One rod; nets on a frame; a winch with a silver catch.</summary>
    public static readonly RoomRecipe ShipNets = Room(Quay, look =>
    [
        look switch
        {
            1 =>
            [
                Stool(0.22f, Paint.Wood).At(-0.38f, 0, -0.36f),
                Rod(new(-0.22f, 0.04f, -0.34f), new(0.34f, 0.8f, -0.34f), 0.016f, Paint.Wood.Lighter(0.2f), 0.006f),
                Cylinder(0.045f, 0.04f, Paint.Red).Tip(90).At(-0.1f, 0.22f, -0.33f),
                Rod(new(0.34f, 0.8f, -0.34f), new(0.36f, 0.28f, -0.34f), 0.004f, Paint.White),
                Bucket(0.28f, Paint.Steel.Lighter(0.1f), Paint.Water).At(0.36f, 0, -0.34f),
                Fish(0.16f, Silver).Lean(90).Moving(Motions.Hop(2.1f, 0.14f)).At(0.36f, 0.2f, -0.34f),
            ],
            2 =>
            [
                Both(side => Box(0.045f, 0.82f, 0.045f, Paint.Wood).At((side * 0.4f) - 0.16f, 0, -0.46f)),
                Box(0.9f, 0.045f, 0.045f, Paint.Wood.Lighter(0.12f)).At(-0.16f, 0.78f, -0.46f),
                Net(0.78f, 0.62f, Enamel).Bend(point => point with { Z = point.Z + (0.1f * MathF.Sin((point.X * 9) + 1) * -point.Y) }).At(-0.16f, 0.78f, -0.42f),
                Each(6, i => Ball(0.04f, i % 2 == 0 ? Paint.Red : 0xF7913D, 8).At(-0.5f + (i * 0.136f), 0.15f, -0.41f)),
                Fish(0.19f, 0xF7913D).Lean(20).At(-0.3f, 0.42f, -0.38f), Fish(0.15f, Silver).Lean(-30).At(0.02f, 0.54f, -0.38f),
                FishBox(4).Turn(-8).At(0.46f, 0, -0.34f),
            ],
            _ =>
            [
                Winch().At(-0.28f, 0, -0.38f),
                Catch().At(0.36f, 0.78f, -0.34f),
                FishBox(3).At(0.4f, 0, -0.36f),
                Lifebuoy(0.13f).AtWall(-0.5f, 0.56f),
            ],
        },
        CeilingLamp(look, look == 2 ? Paint.Red : Lemon, x: -0.1f, z: 0.14f),
    ]);

    /// <summary>Hammocks; bunk beds; cabins with round windows.</summary>
    public static readonly RoomRecipe ShipBunks = Room(Cabin, look =>
    [
        look switch
        {
            1 =>
            [
                Hammock(0.78f, Navy, Paint.White).At(0, 0.14f, -0.34f),
                Hammock(0.78f, Paint.Red, Paint.White).At(0, 0.5f, -0.44f),
                Both(side => Box(0.05f, 0.86f, 0.05f, Paint.Wood).At(side * 0.6f, 0, -0.42f)),
            ],
            2 => [
                Both(side => Bunk(Paint.Wood, side < 0 ? Paint.Teal : Paint.Red, side < 0 ? Lemon : Navy, side).AtWall(side * 0.35f)),
                Porthole(0.07f).AtWall(0, 0.66f)],
            _ => Both(side => Berths().AtWall(side * 0.325f)),
        },
        look > 1 ? Rug(0.66f, 0.26f, Paint.Red, Enamel).At(0, 0, 0.16f) : Shape.None,
        CeilingLamp(look, look == 2 ? Lemon : Paint.Red, x: 0, z: 0.16f),
    ]);

    /// <summary>Corks by the basket round the gun, and bottles that have lost theirs.</summary>
    public static readonly RoomRecipe ShipGun = Deck(Deckhouse, look =>
    [
        Corks(0.13f).At(0.46f, 0, -0.2f),
        Each(look + 1, i => Bottle(0.3f + (i % 2 * 0.06f), i % 2 == 0 ? Paint.Leaf.Darker(0.15f) : Paint.Teal).At(-0.57f + (i % 2 * 0.14f), 0, -0.5f + (i / 2 * 0.15f))),
        look == 1 ? Crate(0.26f).Turn(8).At(0.44f, 0, -0.46f) : [Barrel(0.14f, 0.32f, look == 2 ? Paint.Wood : Paint.Brass, look == 2 ? null : Paint.Red).At(0.44f, 0, -0.47f), Corks(0.11f).At(0.44f, 0.3f, -0.47f)],
        look == 3 ? RopeCoil(0.1f).At(-0.44f, 0, -0.12f) : Shape.None,
    ]);

    /// <summary>A washtub; a wringer; socks hoisted like flags.</summary>
    public static readonly RoomRecipe ShipLaundry = Room(Suds, look =>
    [
        look == 1
            ?
            [
                Tub(0.26f, 0.24f, Paint.Steel.Lighter(0.1f), Paint.Water.Lighter(0.3f)).At(-0.16f, 0, -0.34f),
                Foam(9, 0.19f).At(-0.16f, 0.24f, -0.34f),
                Group(
                    Box(0.2f, 0.34f, 0.03f, Paint.Wood.Lighter(0.1f)),
                    Each(6, i => Box(0.15f, 0.016f, 0.02f, Paint.Steel.Lighter(0.3f)).At(0, 0.05f + (i * 0.035f), 0.02f))).Tip(-24).At(-0.16f, 0.16f, -0.4f),
                Crate(0.22f).At(0.4f, 0, -0.4f), Box(0.12f, 0.05f, 0.08f, Paint.Pink).At(0.4f, 0.22f, -0.38f),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Wringer().At(-0.2f, 0, -0.36f),
                Tub(0.15f, 0.2f, Paint.Wood.Lighter(0.15f), Paint.White).At(0.4f, 0, -0.36f),
                Each(4, i => Cushion(0.16f, 0.05f, 0.13f, Signals[i].Lighter(0.3f), 0.022f).Turn(i * 24).At(0.4f, 0.19f + (i * 0.035f), -0.36f)),
                Shelf(0.4f, Paint.Wood).AtWall(0.36f, 0.66f), Each(3, i => Jar(0.1f, Signals[i].Lighter(0.2f)).At(0.24f + (i * 0.12f), 0.662f, -0.57f)),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Both(side => WashingMachine(side < 0 ? Paint.White : Paint.Teal).At((side * 0.18f) - 0.36f, 0, -0.44f)),
                Cylinder(0.018f, 0.94f, Paint.Wood.Lighter(0.2f)).At(0.3f, 0, -0.46f),
                Both(side => SockLine(new Vector3(0.3f, 0.9f, -0.42f), new Vector3(0.3f + (side * 0.32f), 0.12f, -0.36f), side)),
                Foam(5, 0.1f).At(-0.46f, 0.36f, -0.4f),
                Tub(0.11f, 0.1f, Paint.Red, Enamel).At(0.02f, 0, -0.12f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Red : Paint.Teal, x: look == 3 ? -0.36f : 0, z: 0.16f),
    ]);

    /// <summary>Pedals; pistons; a polished giant with a name plate.</summary>
    public static readonly RoomRecipe ShipEngine = Room(EngineRoom, look =>
    [
        look switch { 1 => Pedals().At(-0.02f, 0, -0.34f), 2 => Pistons().At(-0.06f, 0, -0.38f), _ => Ethel().At(-0.02f, 0, -0.37f) },
        look == 2 ? [Dial(0.075f, 30).AtWall(0.4f, 0.7f), Dial(0.06f, -50).AtWall(0.56f, 0.66f)] : Shape.None,
        look == 1 ? Bucket(0.14f, Paint.Red, Paint.Ink).At(0.56f, 0, -0.14f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Red, x: 0.24f, z: 0.14f),
    ]);

    /// <summary>An open car boot; stalls; striped awnings and scales.</summary>
    public static readonly RoomRecipe ShipMarket = Deck(Deckhouse, look =>
    [
        look == 1
            ? [Car(Lemon).At(-0.2f, 0, -0.36f), FruitCrate(Paint.Red).Turn(-10).At(0.36f, 0, -0.4f), FruitCrate(Paint.Leaf).Turn(12).At(0.44f, 0, -0.14f)]
            : Both(side => Booth(look, side).At(side * 0.34f, 0, -0.4f)),
        look == 2 ? FruitCrate(0xF7913D).Turn(8).At(0, 0, -0.1f) : Shape.None,
        look == 3 ? [HangingScales().Scale(0.86f).At(0, 0, -0.2f), Pumpkin(0.15f).At(-0.52f, 0, -0.12f), Pumpkin(0.11f).At(-0.4f, 0, -0.08f), FruitCrate(Lemon).At(0.5f, 0, -0.1f)] : Shape.None,
    ]);

    /// <summary>Potted shoots; lemon trees; a lemonade press.</summary>
    public static readonly RoomRecipe ShipLemons = Deck(Orchard, look =>
    [
        look == 1
            ? Each(5, i => Group(Tub(0.09f, 0.13f, Signals[i], Paint.Soil), Seedling(0.15f).At(0, 0.12f, 0), i % 2 == 0 ? Ball(0.02f, Lemon, 6).At(0.03f, 0.2f, 0.03f) : Shape.None).At(-0.5f + (i * 0.25f), 0, -0.44f + (i % 2 * 0.14f)))
            : Both(side => CitrusTree(side < 0 ? Paint.Red : Navy, Lemon, side).Scale(1.06f).At(side * 0.46f, 0, -0.42f)),
        look == 2 ? [CitrusTree(Paint.Teal, Lemon, 2).At(0, 0, -0.46f), FruitCrate(Lemon).Turn(8).At(0.12f, 0, -0.14f), WateringCan(0.13f, Navy).At(-0.2f, 0, -0.12f)] : Shape.None,
        look == 3 ? [LemonPress().At(0, 0, -0.36f), Each(3, i => Lemonade().At(0.26f + (i * 0.085f), 0, -0.12f + (i % 2 * 0.05f)))] : Shape.None,
    ]);

    /// <summary>A cot; a white cabinet; a rocking spa chair.</summary>
    public static readonly RoomRecipe ShipSickBay = Room(Infirmary, look =>
    [
        look == 1
            ?
            [
                Both(end => Both(side => Rod(new((end * 0.3f) - 0.18f, 0, -0.4f + (side * 0.15f)), new((end * 0.3f) - 0.18f, 0.2f, -0.4f - (side * 0.15f)), 0.014f, Paint.Wood.Lighter(0.1f)))),
                Box(0.86f, 0.025f, 0.36f, Paint.Leaf.Mix(Paint.Sand, 0.5f)).At(-0.18f, 0.19f, -0.4f),
                Cushion(0.17f, 0.07f, 0.28f, Paint.White, 0.033f).At(-0.48f, 0.21f, -0.4f),
                Cushion(0.44f, 0.045f, 0.38f, Paint.Red.Lighter(0.25f), 0.02f).At(0.02f, 0.2f, -0.4f),
                FirstAid(0.2f).At(0.46f, 0, -0.4f), Bucket(0.15f, Paint.Teal, Paint.Ink).At(0.36f, 0, -0.12f),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Bed(2, 0x7CCFC4).At(-0.2f, 0, -0.4f),
                Cabinet().AtWall(0.48f),
                Bucket(0.13f, Paint.Teal, Paint.Ink).At(0.36f, 0, -0.1f),
                Porthole(0.1f).AtWall(-0.16f, 0.68f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                SpaChair().Scale(0.92f).At(-0.15f, 0, -0.3f),
                Cabinet().AtWall(0.48f), Plant(0.32f, Enamel).At(-0.58f, 0, -0.5f),
                Tub(0.1f, 0.09f, Paint.White, Paint.Water).At(0.3f, 0, -0.1f), Foam(4, 0.07f).At(0.3f, 0.09f, -0.1f),
                Window(0.3f, 0.24f, Paint.White, curtain: 0x7CCFC4).AtWall(-0.14f, 0.56f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Red, x: 0.1f, z: 0.16f),
    ]);

    /// <summary>Patches; a cutting table; balloon silk up to the ceiling.</summary>
    public static readonly RoomRecipe ShipSails = Room(Loft, look =>
    [
        look == 1
            ?
            [
                Rod(new(-0.62f, 0.82f, -0.5f), new(0.62f, 0.82f, -0.5f), 0.008f, Paint.Ink),
                Board(0.02f, Enamel.Darker(0.08f), (-0.42f, 0), (0.36f, 0), (0.3f, -0.62f), (-0.34f, -0.5f)).At(-0.06f, 0.81f, -0.48f),
                Each(6, i => Box(0.14f, 0.13f, 0.014f, Signals[i % 4], 0.003f).Lean((i * 23 % 30) - 15).At(-0.3f + (i % 3 * 0.22f), 0.34f + (i / 3 * 0.22f), -0.462f)),
                Each(4, i => Cushion(0.3f - (i * 0.03f), 0.06f, 0.24f, Signals[(i + 1) % 4].Lighter(0.2f), 0.026f).Turn(i * 14).At(0.4f, i * 0.05f, -0.3f)),
                Crate(0.18f).At(-0.46f, 0, -0.28f), Cylinder(0.035f, 0.07f, Paint.Red).At(-0.46f, 0.18f, -0.28f),
            ]
            :
            [
                CuttingTable(look == 2 ? 0.98f : 0.56f).At(look == 2 ? -0.06f : -0.36f, 0, -0.4f),
                Each(look == 2 ? 5 : 3, i => Cylinder(0.045f, 0.6f - (i % 2 * 0.1f), Signals[i]).Lean(4 - (i * 2)).AtWall((look == 2 ? -0.46f : -0.6f) + (i * 0.1f), 0.34f)),
            ],
        look == 2 ? [SewingMachine().At(0.26f, WorktopHeight, -0.38f), Stool(0.2f, Paint.Wood).At(0.1f, 0, -0.1f), RopeCoil(0.1f).At(0.54f, 0, -0.16f)] : Shape.None,
        look == 3 ? [Balloon().At(0.26f, 0, -0.32f), SewingMachine().Scale(0.9f).At(-0.36f, WorktopHeight, -0.36f)] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Red, x: look == 3 ? -0.36f : 0.4f, z: 0.16f),
    ]);

    /// <summary>Fish in a bucket; a tank; a glass tunnel with a ray.</summary>
    public static readonly RoomRecipe ShipFishTank = Room(Deep, look =>
    [
        look == 1
            ?
            [
                Crate(0.3f).At(-0.2f, 0, -0.4f), Bucket(0.32f, Paint.Red, Paint.Water).At(-0.2f, 0.3f, -0.4f),
                Each(2, i => Fish(0.17f, 0xF7913D).Lean(70).Moving(Motions.Hop(2.3f, 0.16f, i * 0.5f)).At(-0.26f + (i * 0.12f), 0.55f, -0.38f)),
                Jar(0.2f, Paint.Water.Lighter(0.2f), Paint.Wood).At(0.28f, 0, -0.4f), Fish(0.09f, Lemon).At(0.28f, 0.08f, -0.31f),
                Net(0.34f, 0.3f, Enamel).Tip(8).At(0.38f, 0.76f, -0.58f),
            ]
            : look == 2 ? FishTank().At(-0.04f, 0, -0.42f) : GlassTunnel(),
        look == 2 ? [Jar(0.12f, Paint.Terracotta).At(0.56f, 0, -0.5f), Stool(0.2f, Paint.Red).At(0.4f, 0, -0.1f)] : Shape.None,
        look < 3 ? CeilingLamp(look, Lemon, x: 0.2f, z: 0.16f) : Shape.None,
    ]);

    /// <summary>A brass helmet; a bell on a chain; a crane with a treasure chest.</summary>
    public static readonly RoomRecipe ShipBell = Deck(Dock, look =>
    [
        look == 1 ? [Crate(0.28f).At(-0.06f, 0, -0.4f), DivingHelmet(0.34f).Turn(14).At(-0.06f, 0.28f, -0.4f)] : Shape.None,
        look == 2
            ?
            [
                Both(side => Both(end => Rod(new((side * 0.3f) - 0.1f, 0, -0.38f + (end * 0.15f)), new((side * 0.24f) - 0.1f, 0.58f, -0.38f), 0.02f, Paint.Red))),
                Rod(new(-0.36f, 0.58f, -0.38f), new(0.16f, 0.58f, -0.38f), 0.024f, Paint.Red),
                DivingBell().Scale(0.9f).Moving(Motions.Swing(4, z: 4)).At(-0.1f, 0.56f, -0.38f),
            ]
            : Shape.None,
        look == 3 ? [Crane().Scale(0.78f).At(-0.34f, 0, -0.42f), DivingBell().Scale(0.7f).At(0.46f, 0.34f, -0.44f)] : Shape.None,
        look == 2 ? DivingHelmet(0.24f).Turn(-20).At(0.44f, 0, -0.36f) : Shape.None,
        look < 3 ? RopeCoil(0.12f).At(look == 1 ? 0.4f : -0.5f, 0, -0.14f) : DivingHelmet(0.2f).Turn(12).At(-0.54f, 0, -0.12f),
        look == 1 ? Both(side => Box(0.09f, 0.07f, 0.16f, Paint.Iron).At(-0.42f + (side * 0.06f), 0, -0.16f)) : Shape.None,
    ]);

    /// <summary>Jellies for the mortar, more of them at each look, and none of them stands still.</summary>
    public static readonly RoomRecipe ShipMortar = Deck(new Wallpaper(0xF7C9CF, 0xD9567A, 0xCFA87E), look =>
    [
        Table(0.34f, 0.26f, look == 1 ? Paint.Wood : Enamel, 0.22f).At(-0.47f, 0, -0.45f),
        Jelly(0.2f, Jam, 0).At(-0.47f, 0.22f, -0.45f),
        Each(look, i => Jelly(0.15f + (i % 2 * 0.03f), i == 1 ? Lemon : i == 2 ? 0x8FD46A : Jam, i * 0.3f).At(0.5f - (i % 2 * 0.2f), 0, -0.5f + (i * 0.15f))),
        look > 1 ? Sack(0.22f, Enamel).At(-0.54f, 0, -0.16f) : Shape.None,
    ]);

    /// <summary>A gramophone; a three-piece band; a chandelier and a waxed floor.</summary>
    public static readonly RoomRecipe ShipBallroom = Room(Salon, look =>
    [
        look == 3 ? Tiles(1.3f, 0.62f, 10, 5, 0.004f, 0x8A4B2C, (column, row) => (column + row) % 2 == 0 ? 0xFFD79A : 0xD98F4E).Shining(0.06f).At(0, 0.012f, 0.28f) : Shape.None,
        look == 1
            ?
            [
                Crate(0.3f).At(-0.1f, 0, -0.38f),
                Gramophone().At(-0.1f, 0.3f, -0.38f),
                Each(5, i => Cylinder(0.1f, 0.008f, i % 2 == 0 ? Paint.Ink : Paint.Red).Turn(i * 9).At(0.4f, i * 0.009f, -0.34f)),
                Rug(0.7f, 0.3f, Paint.Red, Lemon).At(0, 0, 0.14f),
            ]
            :
            [
                Box(1.16f, 0.07f, 0.42f, look == 2 ? Paint.Wood : Enamel).At(0, 0, -0.4f), Box(1.18f, 0.02f, 0.02f, Paint.Brass).At(0, 0.05f, -0.18f),
                DrumKit().At(0, 0.07f, -0.42f), DoubleBass().Lean(-6).At(0.42f, 0.07f, -0.4f), Accordion().At(-0.4f, 0.07f, -0.38f),
            ],
        look == 3
            ?
            [
                Chandelier().At(0, 0.78f, -0.02f),
                Both(side => Each(3, i => Cushion(0.05f, 0.9f, 0.05f, Paint.Red.Darker(i % 2 * 0.1f), 0.02f).At(side * (0.63f - (i * 0.045f)), 0, -0.56f))),
            ]
            : CeilingLamp(look, Lemon, x: 0, z: 0.16f),
    ]);

    /// <summary>A wheel; a chart table; a glass bridge with a turning radar. The ladder comes up on the right.</summary>
    public static readonly RoomRecipe ShipBridge = Room(Lookout, look =>
    [
        look == 3
            ? Each(5, i => Window(0.21f, 0.42f, Paint.White, 1, 1).AtWall((i - 2) * 0.262f, 0.43f))
            : look == 2 ? Each(2, i => Window(0.26f, 0.26f, Paint.Wood.Lighter(0.15f)).AtWall(-0.4f + (i * 0.36f), 0.52f)) : Map(0.4f, 0.28f).Lean(3).AtWall(0.36f, 0.52f),
        look == 1 ? [Crate(0.24f).At(-0.26f, 0, -0.34f), Rod(new(-0.26f, 0.2f, -0.36f), new(-0.26f, 0.44f, -0.36f), 0.03f, Paint.Wood)] : Shape.None,
        look == 2
            ?
            [
                Cylinder(0.05f, 0.4f, Paint.Wood, 0.035f).At(-0.38f, 0, -0.32f),
                Table(0.6f, 0.32f, Paint.Wood, 0.3f).At(0.3f, 0, -0.44f), Map(0.48f, 0.25f).Tip(-90).At(0.3f, 0.302f, -0.32f),
                Telegraph().At(-0.02f, 0, -0.4f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Box(1.2f, 0.28f, 0.24f, Enamel.Darker(0.1f), 0.03f).At(0, 0, -0.48f),
                Each(8, i => Box(0.14f, 0.22f, 0.016f, Enamel, 0.005f).At((i - 3.5f) * 0.15f, 0.03f, -0.355f)),
                Box(1.22f, 0.03f, 0.3f, Paint.Teal).At(0, 0.28f, -0.47f),
                Each(8, i => Ball(0.017f, Signals[i % 4], 6).AsLamp(0.7f).At(-0.14f + (i % 4 * 0.06f), 0.315f, -0.42f + (i / 4 * 0.06f))),
                Cylinder(0.05f, 0.34f, Paint.Brass, 0.035f).At(-0.4f, 0, -0.26f),
                Radar().At(0.34f, 0.31f, -0.42f), Telegraph().At(-0.04f, 0, -0.28f),
            ]
            : Shape.None,
        Helm(look == 1 ? 0.19f : 0.21f, look == 3 ? 0xA8502F : Paint.Wood).Moving(Motions.Swing(5, z: 40)).At(look == 1 ? -0.26f : look == 2 ? -0.38f : -0.4f, 0.46f, look == 3 ? -0.2f : -0.28f),
        CeilingLamp(look, look == 2 ? Paint.Red : Paint.Teal, x: -0.1f, z: 0.16f),
    ]);

    /// <summary>
    /// Filled once, when the class initialises, so it must stay below every recipe it names; an
    /// entry declared further down would be stored as a default value. Nothing gathers recipes by
    /// itself: a new room is missing from this list until it is added by hand. The entries follow
    /// the order of declaration, which callers going by position would notice if it changed.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } =
        [ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank, ShipBell, ShipMortar, ShipBallroom, ShipBridge];
}
