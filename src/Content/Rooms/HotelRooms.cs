/*
 * Builds the hotel's rooms as ready-made recipes, each a wallpaper paired with a function from a
 * look number to the shapes that furnish it. The functions compare look with 1, 2 and 3: some
 * furniture belongs to one look, some is shared by two, and some counts and colours are worked out
 * from the number. Recipes made with Room end in a ceiling lamp, while those made with Deck have
 * none. Static initialisers run from top to bottom, so the colours come first, then the
 * wallpapers, then the recipes that take them, and last the list that gathers the recipes.
 */
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Hotel Drossmere: cream, teal copper and coloured glass; everybody may stay for another night.</summary>
public static partial class HotelRooms
{
    /// <summary>
    /// The accent shared across the hotel: beds, rugs, trunks, swim rings, rose bushes and several
    /// ceiling lamps take it, so a change here shows in many rooms at once. Where a pair needs
    /// telling apart, the sign of side picks it, as in SpaSuites, where the guest bed on the
    /// negative side is Rose and the other is Paint.Teal.
    /// </summary>
    private static readonly Colour Rose = 0xE58098;
    /// <summary>
    /// Terrace reads this while the class is being initialised, so it must stay above that field.
    /// Below it, Terrace would silently be built with the default value of Colour, and the compiler
    /// would not object.
    /// </summary>
    private static readonly Colour Verdigris = 0x55AD9E;
    /// <summary>
    /// Colours the flat splashes on the floor of SpaMud. Their number is look * 2, so look 1 gives
    /// two and look 3 gives six. They step 0.15 along x from -0.4, reaching 0.35 at the sixth,
    /// while i % 3 moves z through -0.02, 0.03 and 0.08 so that they don't lie in a straight line.
    /// </summary>
    private static readonly Colour Mud = 0x9A6A4A;
    /// <summary>
    /// Look 1 of SpaCocoa lightens this by 0.35 for its sack. Mug, CopperVat and CocoaFall are
    /// called there without a colour, so their shade is not set at those calls.
    /// </summary>
    private static readonly Colour Cocoa = 0x74402B;
    /// <summary>
    /// Fills the tub in SpaSoapGun and colours the bubbles that rise from it. There are 1 + look *
    /// 2 bubbles, so three, five or seven. Their size cycles through 0.022, 0.034 and 0.046 by i %
    /// 3, and each has a longer travel time and a later start than the one before, which keeps them
    /// from rising in step.
    /// </summary>
    private static readonly Colour Bubble = 0xCBEFF7;
    private static readonly Colour Marble = 0xF4EEE4;
    private static readonly Colour Cure = 0xFFD57A;
    /// <summary>
    /// Five tints that the recipes pick by index, so both the length and the order matter. Loops of
    /// up to five items use Glass[i] directly and would throw if an entry were removed; longer
    /// loops wrap with i % 5, so the sixth soap bar in SpaSoapGun has the tint of the first. A
    /// sixth tint would never be reached by those wrapped loops unless their 5 changed too. Some
    /// places name a fixed entry, such as the lanterns of SpaBalcony with 1 and 2, and reordering
    /// would recolour them.
    /// </summary>
    private static readonly Colour[] Glass = [0x7FD3C6, 0xF7C35F, 0xF08FA6, 0xB79BE6, 0x8FC7F0];

    /// <summary>
    /// Papers SpaBuffet. Looks 2 and 3 share the laid table, and everything on it is placed from
    /// WorktopHeight, so the dishes follow if that height changes. The ice swan is raised a further
    /// 0.03 because it stands on a plate 0.03 thick; change the two together or the swan will float
    /// or sink.
    /// </summary>
    private static readonly Wallpaper Dining = new(0xFBDFAF, 0xE07F62, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Shared by SpaPool and SpaSoapGun, so a change repaints both. In SpaSoapGun the soap bars are
    /// stacked in pairs: i % 2 picks the column, and i / 2 is a whole-number division that picks
    /// the layer. At look 3 the six bars lie at heights 0, 0.066 and 0.132, just clear of each
    /// other, as a bar is 0.065 high. The turn (i * 31 % 24) - 12 gives -12, -5, 2, 9, -8 and -1,
    /// which looks untidy but is the same each time.
    /// </summary>
    private static readonly Wallpaper Bath = new(0xA6E0E6, 0x2F9FB0, 0xDDF3F0, Flooring.Tiles);
    /// <summary>
    /// Papers SpaSuites. Both builds one bed for each side, with camp beds at look 1 and guest beds
    /// after that. The table lamp's height of 0.24 repeats the height given to the drawers beneath
    /// it, so the two must change together. At look 3 four pairs of slippers stand at x -0.33,
    /// -0.11, 0.11 and 0.33, evenly about the middle of the rug.
    /// </summary>
    private static readonly Wallpaper Suite = new(0xCDB2E2, 0x8463B0, 0xC4966F);
    /// <summary>
    /// Papers SpaPiano. At look 3 the grand piano is lifted by 0.06, the thickness of the stage
    /// under it. The stage is a cylinder of 0.5 scaled by 1.22 and 0.56, so it reaches 0.61 along x
    /// and 0.28 along z, and the nine bulbs follow its front edge with 0.61 and 0.285. The middle
    /// bulb, i = 4, has angle 0 and sits at x 0, z -0.035; the outer two, at 1.32 radians either
    /// way, sit near x -0.59 and 0.59. Resize the stage and those factors must follow.
    /// </summary>
    private static readonly Wallpaper Bar = new(0xB4586E, 0x5E2B48, 0x9C6A54);
    /// <summary>
    /// Papers SpaMud. Its furniture comes from a switch whose last arm takes whatever is not 1 or
    /// 2, so a further look would also get the fountain. The mud in the look 1 barrel is set at
    /// 0.335, just under the barrel's 0.34, so that it shows at the rim. At look 2 each basin is
    /// grouped with its own mud before being moved to its side, which keeps the two together.
    /// </summary>
    private static readonly Wallpaper Clay = new(0xEFC196, 0xB4694A, 0xF0D9B8, Flooring.Tiles);
    /// <summary>
    /// Papers SpaTailor and also colours its curtains: the folds at look 3 read Tailor.Panel,
    /// lightened on the middle fold, so repainting the wall repaints them too. The folds step
    /// inwards from 0.65 by 0.042 on both sides. The dummies stand at 0.09, the height of the
    /// catwalk. At look 1 the seven pins are tipped by 30 first and then turned by i * 51, close to
    /// a seventh of a circle, so they fan out round the pincushion.
    /// </summary>
    private static readonly Wallpaper Tailor = new(0xBCD0F2, 0x5672BC, 0xC99E78);
    /// <summary>
    /// Papers SpaLift. The luggage is a stack whose heights add up by hand: the lower trunk is 0.19
    /// high, so the next starts at 0.19; that one is 0.13 high, so the hat box at look 3 starts at
    /// 0.32. Change one trunk and the things above it must be moved as well. Look 1 has a sack in
    /// place of the trunks.
    /// </summary>
    private static readonly Wallpaper Shaft = new(0xE9CE8E, 0x8A6B3E, 0xB98B62);
    /// <summary>
    /// Papers SpaCocoa. The two vats of look 2 stand at side * 0.27 - 0.12, which gives x -0.39 and
    /// 0.15. The brass pipe is written with those same two numbers, rising from 0.56 to 0.68 and
    /// coming down again over the other vat, so it does not follow if the vats are moved.
    /// </summary>
    private static readonly Wallpaper Chocolate = new(0xFBE3BE, 0xDE9A64, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Papers SpaGames. At look 1 the five cards lean by (2 - i) * 17, that is 34, 17, 0, -17 and
    /// -34, to make a fan, and each is set 0.004 nearer in z so that their faces don't lie in one
    /// plane and flicker. At look 2 the ceiling lamp moves from x 0.3 to 0, where the billiard
    /// table is centred.
    /// </summary>
    private static readonly Wallpaper Club = new(0xE0B04F, 0x2E6F5C, 0xA5704E);
    /// <summary>
    /// Papers SpaBottles. The belt carries five plain bottles at look 2 but is given a count of 0
    /// at look 3, because seven dancing ones are added separately there. Each swings, hops and
    /// travels 1.12 along x from -0.56, ending at 0.56. Their starts are i / 7f, spread evenly over
    /// the journey; without the f the division would give 0 for all seven and they would move as
    /// one clump. In the look 1 crate, i / 3 is meant as a whole-number division and makes two rows
    /// of three.
    /// </summary>
    private static readonly Wallpaper Spring = new(0xC6E8D6, 0x4BA08E, 0xC3CDD0, Flooring.Plates);
    /// <summary>
    /// Papers SpaLab. At look 1 three rods make a tripod over the fire: they meet at height 0.4,
    /// where the kettle is placed, and their feet are spread by i * 2.1 radians, about a third of a
    /// circle each. From look 2 there are two stills, and the right one is scaled by -1 along x so
    /// that it mirrors the left.
    /// </summary>
    private static readonly Wallpaper Laboratory = new(0x7C8FCB, 0x3B4583, 0x9FA9C4, Flooring.Tiles);
    /// <summary>
    /// Shared by SpaPalms and SpaDome, so a change repaints both. The order of calls matters for
    /// the parrots' swing in SpaPalms: it is first lowered by 0.24, then given its motion, then
    /// lifted to 0.42, so it swings about a point above the perch. With the motion put first it
    /// would rock about the perch itself. In SpaDome the rose bushes alternate: even ones are Rose,
    /// odd ones red at look 2 and pale gold at look 3.
    /// </summary>
    private static readonly Wallpaper Conservatory = new(0xC9E79E, 0x5FA36A, 0xCFA87E);
    /// <summary>
    /// Papers SpaBalcony and takes its second colour from Verdigris. At look 3 the two discs of the
    /// dance floor share one centre: the wider gold one is 0.035 high and the narrower Rose one
    /// 0.04, so gold shows as a rim and the dancers stand at 0.04. They are given their spin before
    /// being moved into place, so they turn on the spot. The lantern arms use -side to point
    /// inwards, which brings lanterns on posts at -0.3 and 0.3 to x -0.2 and 0.2.
    /// </summary>
    private static readonly Wallpaper Terrace = new(0xF6DCC0, Verdigris, 0xD0A07C);

    /// <summary>A trolley; a long table; a swan of ice.</summary>
    public static readonly RoomRecipe SpaBuffet = Room(Dining, look =>
    [
        look == 1
            ? [Trolley().At(-0.14f, 0, -0.34f), Crate(0.22f).At(0.42f, 0, -0.44f), Fruit(0.1f).At(0.42f, 0.22f, -0.44f)]
            :
            [
                LaidTable(1.14f, 0.32f, look == 2 ? Paint.Terracotta : Paint.Gold).At(-0.04f, 0, -0.38f),
                Cloche(0.1f).At(-0.46f, WorktopHeight, -0.36f), Cloche(0.1f).At(0.38f, WorktopHeight, -0.36f),
                Fruit(0.085f).At(-0.24f, WorktopHeight, -0.34f), CakeStand().At(0.19f, WorktopHeight, -0.36f),
            ],
        look == 2
            ? [Urn(0.26f, Paint.Steel.Lighter(0.3f)).At(-0.02f, WorktopHeight, -0.42f), Picture(0.3f, 0.2f, Paint.Wood, Paint.Sky, Paint.Water).AtWall(0.3f, 0.56f)]
            : Shape.None,
        look == 3
            ?
            [
                Cylinder(0.2f, 0.03f, Paint.Steel.Lighter(0.35f)).At(-0.03f, WorktopHeight, -0.4f),
                Swan(0xA9E4F5, 0x8FD3EC).Shining(0.28f).Scale(1.12f).At(-0.06f, WorktopHeight + 0.03f, -0.4f),
                Each(5, i => Box(0.045f, 0.04f, 0.045f, 0xD5F3FA).Shining(0.2f).Turn(i * 35).At(-0.2f + (i * 0.085f), WorktopHeight + 0.02f, -0.27f)),
                Plant(0.3f, Paint.Gold).At(0.6f, 0, -0.5f), Shape.Light(0.35f, 0.5f).At(-0.04f, 0.7f, -0.1f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Terracotta : Paint.Gold, x: 0.34f, z: 0.14f),
    ]);

    /// <summary>A tub; a tiled pool; a slide between palms.</summary>
    public static readonly RoomRecipe SpaPool = Room(Bath, look =>
    [
        look == 1
            ?
            [
                Tub(0.27f, 0.24f, Paint.Wood.Lighter(0.1f), Paint.Water.Lighter(0.1f)).At(-0.14f, 0, -0.34f), Steam(0.3f, 3, 0.05f).At(-0.14f, 0.3f, -0.34f),
                RubberDuck(0.09f).Moving(Motions.Sway(3.4f, x: 0.09f)).At(-0.14f, 0.245f, -0.26f),
                Crate(0.2f).At(0.38f, 0, -0.42f), Towels(3, 0.17f).At(0.38f, 0.2f, -0.42f),
            ]
            :
            [
                Basin(look == 2 ? 1.04f : 1.22f, 0.46f, 0.19f, Paint.Water.Lighter(0.12f)).At(0, 0, -0.34f),
                Both(side => Tube(0.013f, Paint.Steel.Lighter(0.35f), new(side * 0.05f, 0.12f, 0.02f), new(side * 0.05f, 0.32f, 0.02f), new(side * 0.05f, 0.32f, 0.1f), new(side * 0.05f, 0, 0.12f))).At(0.34f, 0, -0.18f),
                Each(3, i => Cylinder(0.06f, 0.003f, Paint.White, sides: 10).Scale(1.5f, 1, 0.5f).At(-0.3f + (i * 0.22f), 0.172f, -0.4f + (i % 2 * 0.14f))),
            ],
        look == 2
            ?
            [
                Steam(0.28f, 3, 0.045f).At(-0.1f, 0.2f, -0.34f), Lifebuoy(0.12f).AtWall(-0.36f, 0.52f),
                RubberDuck(0.1f).Moving(Motions.Sway(4, x: 0.16f)).At(-0.16f, 0.17f, -0.26f), Towels(2, 0.16f).At(0.6f, 0, -0.44f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Slide(),
                Palm(0.76f, 1).At(-0.42f, 0.02f, -0.5f), Palm(0.66f, 1).At(0.46f, 0.02f, -0.5f),
                Ring(0.075f, 0.045f, Rose).Moving(Motions.Sway(5, x: 0.08f)).At(0.16f, 0.165f, -0.24f),
                RubberDuck(0.1f).Moving(Motions.Sway(4, x: 0.08f)).At(-0.4f, 0.17f, -0.22f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.White, x: 0.14f, z: 0.16f),
    ]);

    /// <summary>Camp beds; good beds; canopies, slippers in a row.</summary>
    public static readonly RoomRecipe SpaSuites = Room(Suite, look =>
    [
        Both(side => look == 1
            ? CampBed(side < 0 ? Paint.Leaf.Mix(Paint.Concrete, 0.4f) : Paint.Terracotta.Mix(Paint.Concrete, 0.35f)).Turn(-90).At(side * 0.33f, 0, -0.26f)
            : GuestBed(look, side < 0 ? Rose : Paint.Teal).At(side * 0.38f, 0, -0.3f)),
        look == 1 ? [Crate(0.17f).At(0, 0, -0.5f), Bulb(0.03f).At(0, 0.2f, -0.5f)] : [Drawers(0.2f, 0.24f, look == 2 ? Paint.Wood : Paint.Cream, 2).AtWall(), TableLamp(0.17f, Paint.Gold).At(0, 0.24f, -0.5f)],
        look == 2 ? Both(side => Picture(0.2f, 0.16f, Paint.Wood, side < 0 ? Paint.Sky : Paint.Lamplight, Paint.Leaf).AtWall(side * 0.38f, 0.6f)) : Shape.None,
        look == 3 ? [Rug(0.96f, 0.2f, Rose, Paint.Cream).At(0, 0, 0.2f), Each(4, i => Slippers(Glass[i]).At(-0.33f + (i * 0.22f), 0.016f, 0.2f))] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Rose, x: 0, z: 0.2f),
    ]);

    /// <summary>Soap for the gun, and what becomes of it.</summary>
    public static readonly RoomRecipe SpaSoapGun = Deck(Bath, look =>
    [
        Tub(0.14f, 0.17f, look == 1 ? Paint.Wood : Paint.Teal, Bubble).At(-0.46f, 0, -0.42f), Foam(0.12f, 7 + look).At(-0.46f, 0.17f, -0.42f),
        Each(look * 2, i => Box(0.15f, 0.065f, 0.1f, Glass[i % 5].Lighter(0.25f), 0.024f).Turn((i * 31 % 24) - 12).At(0.42f + (i % 2 * 0.15f), i / 2 * 0.066f, -0.44f)),
        look > 1 ? Ring(0.09f, 0.02f, Rose).Tip(90).At(-0.42f, 0.22f, -0.22f) : Shape.None,
        Each(1 + (look * 2), i => Ball(0.022f + (i % 3 * 0.012f), Bubble, 8).Shining(0.3f)
            .Moving(Motions.Travel(3.2f + (i * 0.4f), new Vector3((i % 3 * 0.09f) - 0.06f, 0.46f, 0.06f), start: i * 0.23f, shrinks: true)).At(-0.5f + (i * 0.05f), 0.24f, -0.38f)),
    ]);

    /// <summary>Pots; a glass house; parrots and a swing.</summary>
    public static readonly RoomRecipe SpaPalms = Deck(Conservatory, look =>
    [
        look == 1
            ? Each(3, i => Group(
                Cylinder(0.09f, 0.12f, Paint.Terracotta.Tone(i * 0.08f), 0.12f),
                Palm(0.34f + (i % 2 * 0.08f), i).At(0, 0.1f, 0)).At(-0.4f + (i * 0.38f), 0, -0.42f + (i % 2 * 0.1f)))
            :
            [
                GlassHouse(1.08f, look).At(0, 0, -0.38f),
                Both(side => Palm(0.44f, side + 1).At(side * 0.36f, 0.09f, -0.38f)),
            ],
        look == 2 ? [Each(3, i => Seedling(0.13f).At((i - 1) * 0.13f, 0.1f, -0.32f)), WateringCan(0.13f, Paint.Teal).At(0.5f, 0, -0.06f)] : Shape.None,
        look == 3
            ?
            [
                Group(
                    Both(side => Rod(new(side * 0.13f, 0, 0), new(side * 0.13f, 0.28f, 0), 0.006f, Paint.Gold)),
                    Cylinder(0.014f, 0.32f, Paint.Wood).Lean(90).At(0.16f, 0, 0),
                    Parrot(Paint.Red, Paint.Water).At(-0.06f, 0.012f, 0), Parrot(Paint.Gold, Paint.Teal).Turn(180).At(0.07f, 0.012f, 0))
                    .At(0, -0.24f, 0).Moving(Motions.Swing(3.4f, x: 14)).At(0, 0.42f, -0.3f),
                Parrot(Paint.Leaf.Lighter(0.2f), Rose).At(0.5f, 0.32f, -0.2f),
            ]
            : Shape.None,
    ]);

    /// <summary>An upright; a white grand; a grand that plays alone.</summary>
    public static readonly RoomRecipe SpaPiano = Room(Bar, look =>
    [
        look == 1
            ? [Upright().At(-0.1f, 0, -0.46f), Crate(0.19f).At(-0.1f, 0, -0.14f), Bottle(0.16f, Paint.Leaf).At(0.08f, 0.5f, -0.5f)]
            : GrandPiano(look).At(0.02f, look == 2 ? 0 : 0.06f, -0.32f),
        look == 2
            ?
            [
                Stool(0.2f, Paint.Gold).At(-0.53f, 0, -0.28f),
                Shelf(0.44f, Paint.Wood).AtWall(-0.34f, 0.66f),
                Each(5, i => Bottle(0.13f, Glass[i]).At(-0.5f + (i * 0.08f), 0.662f, -0.57f)),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Cylinder(0.5f, 0.06f, Paint.Wood.Lighter(0.16f), sides: 24).Scale(1.22f, 1, 0.56f).At(0, 0, -0.32f),
                Each(9, i => Bulb(0.016f).At(MathF.Sin((i - 4) * 0.33f) * 0.61f, 0.03f, -0.32f + (MathF.Cos((i - 4) * 0.33f) * 0.285f))),
                Each(4, i => Note(Glass[(i + 1) % 5].Lighter(0.2f)).Moving(Motions.Travel(3.6f, new Vector3(0.1f - (i % 2 * 0.2f), 0.34f, 0.06f), start: i * 0.25f, shrinks: true)).At(-0.3f + (i * 0.2f), 0.46f, -0.14f)),
                Shape.Light(0.4f, 0.7f).At(0, 0.3f, 0.06f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Gold, x: 0.42f, z: 0.16f),
    ]);

    /// <summary>A barrel; two basins; a bubbling fountain.</summary>
    public static readonly RoomRecipe SpaMud = Room(Clay, look =>
    [
        look switch
        {
            1 => [
                Barrel(0.21f, 0.34f, Paint.Wood).At(-0.16f, 0, -0.36f),
                Blobs(0.17f, 4).At(-0.16f, 0.335f, -0.36f),
                Crate(0.2f).At(0.34f, 0, -0.42f),
                Towels(2, 0.17f).At(0.34f, 0.2f, -0.42f)],
            2 =>
            [
                Both(side => Group(MudBasin(0.25f), Blobs(0.2f, 3).At(0, 0.275f, 0)).At(side * 0.32f, 0, -0.36f)),
                Shelf(0.5f, Paint.Wood).AtWall(0, 0.62f),
                Towels(2, 0.15f).At(-0.13f, 0.622f, -0.55f),
                Each(2, i => Jar(0.11f, Glass[i]).At(0.07f + (i * 0.1f), 0.622f, -0.56f)),
            ],
            _ => [MudFountain().At(0, 0, -0.34f), Both(side => [Towels(3, 0.15f).At(side * 0.58f, 0, -0.46f), Plant(0.22f, Paint.Teal).At(side * 0.58f, 0.13f, -0.46f)])],
        },
        Each(look * 2, i => Ball(0.03f, 0.005f, 0.022f, Mud, 6).At(-0.4f + (i * 0.15f), 0.004f, -0.02f + (i % 3 * 0.05f))),
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Copper, x: 0.4f, z: 0.14f),
    ]);

    /// <summary>Pins and chalk; a row of machines; a catwalk of striped pyjamas.</summary>
    public static readonly RoomRecipe SpaTailor = Room(Tailor, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.66f, Crate(0.24f)).At(-0.2f, 0, -0.42f),
                Cushion(0.3f, 0.02f, 0.22f, Rose.Lighter(0.2f), 0.009f).At(-0.28f, 0.276f, -0.38f),
                Box(0.06f, 0.014f, 0.02f, Paint.White).Turn(30).At(-0.16f, 0.298f, -0.34f),
                Ball(0.055f, 0.045f, 0.055f, Paint.Red, 9).At(0, 0.3f, -0.4f),
                Each(7, i => Group(Cylinder(0.004f, 0.05f, Paint.Steel.Lighter(0.4f)), Ball(0.011f, Glass[i % 5], 5).At(0, 0.05f, 0)).Tip(30).Turn(i * 51).At(0, 0.33f, -0.4f)),
                Dummy(Shape.None).At(0.42f, 0, -0.4f),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Table(1.16f, 0.3f, Paint.Wood).At(0, 0, -0.42f),
                Each(3, i => Group(SewingMachine(), Cushion(0.16f, 0.016f, 0.2f, Glass[i + 1], 0.007f).At(-0.09f, 0.03f, 0.06f)).At((i - 1) * 0.38f, WorktopHeight, -0.44f)),
                Each(3, i => Stool(0.2f, Paint.Teal).At((i - 1) * 0.38f, 0, -0.1f)),
                Shelf(0.7f, Paint.Wood).AtWall(0, 0.68f), Each(7, i => Cylinder(0.034f, 0.09f, Glass[i % 5]).At((i - 3) * 0.095f, 0.682f, -0.56f)),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Box(1.3f, 0.09f, 0.32f, Paint.White, 0.02f).At(0, 0, -0.3f),
                Box(1.24f, 0.012f, 0.2f, Rose).At(0, 0.088f, -0.3f),
                Each(9, i => Bulb(0.015f).At((i - 4) * 0.15f, 0.05f, -0.135f)),
                Each(3, i => Dummy(Pyjamas(i)).Moving(Motions.Swing(5, y: 24, start: i * 0.33f)).At((i - 1) * 0.41f, 0.09f, -0.32f)),
                Both(side => Each(3, i => Cushion(0.05f, 0.82f, 0.05f, Tailor.Panel.Lighter(i % 2 * 0.1f), 0.02f).At(side * (0.65f - (i * 0.042f)), 0.05f, -0.56f))),
                Shape.Light(0.4f, 0.7f).At(0, 0.2f, 0),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Rose : Paint.Gold, x: 0.2f, z: 0.16f),
    ]);

    /// <summary>A rope; a cage; a golden cage with a bench.</summary>
    public static readonly RoomRecipe SpaLift = Room(Shaft, look =>
    [
        look == 1
            ?
            [
                Box(0.7f, 0.05f, 0.06f, Paint.Wood).At(-0.12f, 0.84f, -0.36f), SpokedWheel(0.08f, Paint.Red).At(-0.12f, 0.8f, -0.32f),
                Both(side => Box(0.05f, 0.86f, 0.06f, Paint.Wood).At((side * 0.33f) - 0.12f, 0, -0.36f)),
                Rod(new(-0.2f, 0, -0.3f), new(-0.2f, 0.8f, -0.3f), 0.011f, Paint.Sand),
                Ring(0.07f, 0.03f, Paint.Sand).At(-0.2f, 0, -0.26f),
                Ring(0.055f, 0.03f, Paint.Sand).At(-0.2f, 0.03f, -0.26f),
                Group(
                    Rod(new(0, 0.05f, 0), new(0, 0.55f, 0), 0.011f, Paint.Sand),
                    Crate(0.24f).At(0, -0.18f, 0),
                    Both(side => Rod(new(side * 0.11f, 0.06f, 0), new(0, 0.2f, 0), 0.008f, Paint.Sand)))
                    .Moving(Motions.Sway(6, y: 0.07f)).At(-0.02f, 0.26f, -0.3f),
            ]
            : [LiftCage(look).At(-0.16f, 0, -0.34f), FloorDial().AtWall(0.36f, 0.66f)],
        look > 1 ? [Trunk(0.32f, 0.19f, Paint.Teal).At(0.44f, 0, -0.42f), Trunk(0.26f, 0.13f, Rose).Turn(9).At(0.44f, 0.19f, -0.42f)] : Sack(0.2f).At(0.46f, 0, -0.4f),
        look == 3 ? HatBox(Paint.Cream, Rose, Rose).Scale(0.9f).At(0.44f, 0.32f, -0.42f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Rose, x: 0.4f, z: 0.16f),
    ]);

    /// <summary>One mug; copper vats; a cocoa waterfall.</summary>
    public static readonly RoomRecipe SpaCocoa = Room(Chocolate, look =>
    [
        look switch
        {
            1 =>
            [
                Crate(0.3f).At(-0.16f, 0, -0.38f), Mug(0.3f).At(-0.16f, 0.3f, -0.38f), Steam(0.24f, 3, 0.045f).At(-0.16f, 0.58f, -0.38f),
                Sack(0.24f, Cocoa.Lighter(0.35f)).At(0.36f, 0, -0.42f),
            ],
            2 =>
            [
                Both(side => Group(CopperVat(0.21f, 0.44f), Steam(0.24f, 2, 0.04f).At(0, 0.6f, 0)).At((side * 0.27f) - 0.12f, 0, -0.38f)),
                Tube(0.018f, Paint.Brass, new(-0.39f, 0.56f, -0.42f), new(-0.39f, 0.68f, -0.42f), new(0.15f, 0.68f, -0.42f), new(0.15f, 0.56f, -0.42f)),
                Table(0.26f, 0.24f, Paint.Wood, 0.24f).At(0.52f, 0, -0.4f), Mug(0.15f).At(0.52f, 0.24f, -0.4f),
            ],
            _ => CocoaFall(),
        },
        look == 2 ? HookRail(0.4f, Paint.Copper, Paint.Copper, Paint.Copper).AtWall(0.5f, 0.8f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Terracotta : Paint.Copper, x: 0.36f, z: 0.16f),
    ]);

    /// <summary>Cards; billiards; a bowling lane.</summary>
    public static readonly RoomRecipe SpaGames = Room(Club, look =>
    [
        look == 1
            ?
            [
                Cylinder(0.06f, 0.28f, Paint.Wood).At(-0.08f, 0, -0.34f),
                Cylinder(0.3f, 0.04f, Paint.Leaf.Darker(0.2f)).At(-0.08f, 0.27f, -0.34f),
                Ring(0.295f, 0.04f, Paint.Wood.Lighter(0.1f)).At(-0.08f, 0.28f, -0.34f),
                Each(5, i => Card(i).Tip(-14).Lean((2 - i) * 17).At(-0.08f, 0.32f, -0.32f + (i * 0.004f))),
                Both(side => Stool(0.2f, Paint.Red).At((side * 0.42f) - 0.08f, 0, -0.28f)),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Billiards(1.02f, 0.46f).At(0, 0, -0.32f),
                Box(0.4f, 0.05f, 0.02f, Paint.Wood).AtWall(-0.4f, 0.56f),
                Each(4, i => Rod(new(-0.54f + (i * 0.09f), 0.46f, -0.6f), new(-0.54f + (i * 0.09f), 0.84f, -0.6f), 0.011f, Paint.Wood.Lighter(0.3f), 0.006f)),
                Dial(0.09f, 60).AtWall(0.36f, 0.68f),
            ]
            : Shape.None,
        look == 3 ? BowlingLane() : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Leaf.Darker(0.2f) : Paint.Red, x: look == 2 ? 0 : 0.3f, z: 0.1f),
    ]);

    /// <summary>A funnel; a belt; bottles that dance along it.</summary>
    public static readonly RoomRecipe SpaBottles = Room(Spring, look =>
    [
        look == 1
            ?
            [
                Crate(0.26f).At(-0.2f, 0, -0.38f),
                Bottle(0.3f, Glass[0]).At(-0.2f, 0.26f, -0.38f),
                Cylinder(0.02f, 0.2f, Paint.Copper, 0.14f).At(-0.2f, 0.53f, -0.38f),
                Bucket(0.18f, Paint.Steel.Lighter(0.2f), Paint.Water).At(0.14f, 0, -0.3f),
                Crate(0.28f).At(0.44f, 0, -0.42f),
                Each(6, i => Bottle(0.2f, Glass[i % 5]).At(0.36f + (i % 3 * 0.08f), 0.17f, -0.47f + (i / 3 * 0.1f))),
            ]
            :
            [
                Conveyor(1.24f, 0.26f, look == 2 ? Paint.Steel : Paint.Gold, look == 2 ? 5 : 0, i => Bottle(0.2f, Glass[i])).At(0, 0, -0.26f),
                Filler(look).At(-0.02f, 0, -0.5f),
            ],
        look == 3
            ? Each(7, i => Group(Bottle(0.25f, Glass[i % 5]), Cylinder(0.028f, 0.02f, Paint.Gold).At(0, 0.24f, 0), Cylinder(0.059f, 0.07f, Paint.Cream).At(0, 0.05f, 0))
                .Moving(Motions.Swing(0.9f, z: 15, start: i * 0.5f).Then(Motions.Hop(0.9f, 0.07f, i * 0.37f)).Then(Motions.Travel(10.5f, new Vector3(1.12f, 0, 0), start: i / 7f))).At(-0.56f, 0.262f, -0.24f))
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Gold, x: 0.44f, z: 0.16f),
    ]);

    /// <summary>A nest; a wall clock; a clock tower.</summary>
    public static readonly RoomRecipe SpaCuckoos = Room(Wallpaper.Radio, look =>
    [
        Group(
            Ring(0.12f, 0.09f, Paint.Straw.Darker(0.12f)),
            Each(9, i => Box(0.16f, 0.012f, 0.014f, Paint.Straw.Tone(i % 3 * 0.08f), 0.003f).Lean((i * 37 % 30) - 15).At(0, 0.05f + (i % 3 * 0.016f), 0.13f).Turn(i * 40)),
            Each(3, i => Ball(0.04f, 0.052f, 0.04f, Paint.Sky, 8).At(0.045f, 0.07f, 0).Turn(i * 120))).At(-0.48f, look == 1 ? 0.19f : 0, look == 1 ? -0.42f : -0.18f),
        look == 1 ? [Crate(0.19f).At(-0.48f, 0, -0.42f), Crate(0.24f).At(0.48f, 0, -0.44f)] : CuckooClock(0.32f).AtWall(-0.44f, 0.44f),
        look == 2 ? Boxes(3, 0.2f).AtWall(0.44f) : Shape.None,
        look == 3 ? ClockTower().At(0.48f, 0, -0.44f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Terracotta : Paint.Gold, x: -0.16f, z: 0.2f),
    ]);

    /// <summary>Two chairs; a small band; lanterns and dancers.</summary>
    public static readonly RoomRecipe SpaBalcony = Deck(Terrace, look =>
    [
        look == 1
            ?
            [
                Both(side => Chair(Paint.White).Scale(1.1f).Turn(side * -38).At(side * 0.28f, 0, -0.34f)),
                Table(0.22f, 0.22f, Paint.Wood, 0.22f).At(0, 0, -0.36f),
                Cup(0.08f, Paint.Teal).At(0, 0.22f, -0.34f),
            ]
            : [DoubleBass().Lean(-9).Tip(-6).At(-0.48f, 0, -0.42f), Drum().At(0.46f, 0, -0.42f)],
        look == 2 ? [MusicStand().At(-0.16f, 0, -0.32f), Trumpet().At(0.1f, 0.24f, -0.36f), Stool(0.2f, Paint.Red).At(0.1f, 0, -0.36f)] : Shape.None,
        look == 3
            ?
            [
                Cylinder(0.25f, 0.035f, Paint.Gold, sides: 20).At(0, 0, -0.28f), Cylinder(0.22f, 0.04f, Rose, sides: 20).At(0, 0, -0.28f),
                Dancers().Moving(Motions.Spin(y: 50)).At(0, 0.04f, -0.28f),
                Both(side => Group(
                    Cylinder(0.013f, 0.52f, Paint.Gold),
                    Tube(0.009f, Paint.Gold, new(0, 0.51f, 0), new(-side * 0.04f, 0.55f, 0), new(-side * 0.1f, 0.53f, 0)),
                    PaperLantern(0.062f, side < 0 ? Glass[2] : Glass[1]).At(-side * 0.1f, 0.45f, 0)).At(side * 0.3f, 0, -0.54f)),
            ]
            : Shape.None,
    ]);

    /// <summary>A kettle; glass stills; the cure, glowing softly.</summary>
    public static readonly RoomRecipe SpaLab = Room(Laboratory, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.7f, Crate(0.24f)).At(-0.14f, 0, -0.42f),
                Fire(0.07f).At(-0.22f, 0.27f, -0.4f),
                Each(3, i => Rod(new(-0.22f, 0.4f, -0.4f), new(-0.22f + (MathF.Sin(i * 2.1f) * 0.11f), 0.27f, -0.4f + (MathF.Cos(i * 2.1f) * 0.09f)), 0.009f, Paint.Iron)),
                Kettle().At(-0.22f, 0.4f, -0.4f), Steam(0.22f, 3, 0.035f).At(-0.04f, 0.56f, -0.4f), Books(5, 0.13f).At(0.1f, 0.276f, -0.42f),
            ]
            :
            [
                Table(1.2f, 0.3f, look == 2 ? Paint.Wood : Paint.White).At(0, 0, -0.42f),
                Still(Glass[look == 2 ? 2 : 0]).At(-0.42f, WorktopHeight, -0.42f), Still(Glass[3]).Scale(-1, 1, 1).At(0.42f, WorktopHeight, -0.42f),
            ],
        look == 2 ? [Each(4, i => Jar(0.12f, Glass[i]).At(-0.12f + (i * 0.08f), WorktopHeight, -0.34f)), Map(0.34f, 0.22f).AtWall(0, 0.6f)] : Shape.None,
        look == 3 ? TheCure().At(0, WorktopHeight, -0.4f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Gold, x: 0.34f, z: 0.18f),
    ]);

    /// <summary>Moss; roses; butterflies under coloured glass.</summary>
    public static readonly RoomRecipe SpaDome = Room(Conservatory, look =>
    [
        look == 1
            ? Each(7, i => Group(
                Stone(0.11f + (i % 3 * 0.03f), i),
                Ball(0.11f, 0.07f, 0.09f, Paint.Leaf.Tone((i % 3 * 0.1f) - 0.1f), 8).At(0, 0.07f + (i % 3 * 0.02f), 0)).At(-0.56f + (i * 0.18f), 0, -0.42f + (i % 2 * 0.12f)))
            :
            [
                Planter(1.24f, 0.13f, 0.28f, look == 2 ? Paint.Wood : Paint.White).At(0, 0, -0.46f),
                Each(4, i => RoseBush(0.34f, i % 2 == 0 ? Rose : look == 2 ? Paint.Red : Paint.Gold.Lighter(0.25f)).At(-0.46f + (i * 0.3f), 0.09f, -0.46f)),
            ],
        look == 1 ? Seedling(0.16f).At(0.02f, 0.02f, -0.22f) : Shape.None,
        look == 2 ? Window(0.5f, 0.3f, Paint.Wood).AtWall(0, 0.54f) : Shape.None,
        look == 3
            ?
            [
                Each(3, i => ColouredWindow(i).AtWall((i - 1) * 0.42f, 0.5f)),
                Each(6, i => Butterfly(Glass[(i + 1) % 5]).Moving(Motions.Circle(4.4f + (i * 0.6f), 0.16f + (i % 3 * 0.06f), wobble: 0.06f, start: i * 0.29f)).At(-0.4f + (i % 3 * 0.36f), 0.46f + (i % 2 * 0.14f), -0.2f)),
                Fountain(0.16f).At(-0.3f, 0, -0.12f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Rose : Paint.White, x: -0.1f, z: 0.16f),
    ]);

    /// <summary>
    /// Lists the sixteen recipes in the order they are declared. A new recipe has to be added here
    /// by hand, as nothing collects them. The initialiser copies the values the fields hold at that
    /// moment, so this must stay below the recipes; placed above them, it would be filled with
    /// entries not yet built.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } =
    [
        SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome,
    ];
}
