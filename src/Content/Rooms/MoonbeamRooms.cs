/*
 * Builds the cinema's fourteen room recipes, each from a wallpaper and a function that turns a
 * look into one nested shape of furniture. The function branches on looks 1, 2 and 3: some rooms
 * swap the whole scene, others add props or use look as a count. Larger props come from the
 * class's private builders, which in turn read the colours set here. Static fields are set from
 * top to bottom, so colours come first, then wallpapers, recipes and the list of them all. Recipes
 * made with Room each hang a CeilingLamp; those made with Deck hang none.
 */
using static Drossmere.Content.Rooms.RoomRecipe;

namespace Drossmere.Content.Rooms;

/// <summary>Moonbeam Cinema: brick, dusk indigo and golden letters; the film has not begun for a year.</summary>
public static partial class MoonbeamRooms
{
    /// <summary>
    /// Must stay above Posters, which reads it: static fields are set in the order they are
    /// written, and lower down Posters would pick up an unset value. It also colours the booth at
    /// look 2 and the projector at look 3 and, lightened, the innermost soda arch and one half of
    /// the stage bed, so a change shows in several rooms.
    /// </summary>
    private static readonly Colour Night = 0x55539A;
    /// <summary>
    /// Must stay above Foyer, which reads it. Where many pieces share this red, a small shift keeps
    /// them apart: the cinema seats in CineBeds use (i % 3 * 0.05) - 0.05, so four seats get -0.05,
    /// 0, 0.05 and -0.05 again. The second row there is lifted by row * 0.12, the height of the
    /// wooden step that is added only when row is 1, so those two numbers change together.
    /// </summary>
    private static readonly Colour Plush = 0xB8394A;
    /// <summary>
    /// Used for heaps, hopping kernels and loose ones, for the volcano's streams (mixed with gold)
    /// and for the dust in Moonbeam. CinePopcorn and CineGun scatter look * 2 loose kernels on the
    /// floor: x advances by an even step while z follows i % 3 or i % 2, so look 3 gives six in a
    /// zigzag and not a straight line.
    /// </summary>
    private static readonly Colour Popped = 0xFFF0C4;
    /// <summary>
    /// Four entries is a rule that other code relies on. HatTree and Press read 0 to 3 without
    /// wrapping, so a shorter array would throw; others wrap with a literal % 4, so a fifth colour
    /// would never reach them. Seeds must be zero or more, since a negative remainder makes a
    /// negative index. CineRockets passes i + 1 for the rockets on its frame, giving 1, 2, 3 and
    /// then 4, which wraps to 0.
    /// </summary>
    private static readonly Colour[] Posters = [Paint.Red, Paint.Teal, Paint.Gold, Night];

    /// <summary>
    /// Walls for CinePopcorn and CineGun. Both set out one bucket per look, in pairs: i % 2 picks
    /// the column and i / 2 the row, so look 3 in CinePopcorn gives (0.36, -0.16), (0.51, -0.16)
    /// and (0.36, -0.32). The burner, cart and volcano replace one another in the first room, while
    /// higher looks in CineGun only add to what stands there.
    /// </summary>
    private static readonly Wallpaper Foyer = new(0xF0B98C, Plush, 0xC08A66);
    /// <summary>
    /// Walls for CineBeds, CineOrgan, CineArcade and CineProjector. CineArcade lines up three
    /// machines at look 2 but two at look 3, at -0.46 and -0.13, because the grabber takes the
    /// third place, near 0.34. CineOrgan sets its look 2 pipes at 0.2 in a case 0.22 tall, so their
    /// feet sink into it. CineProjector hangs Moonbeam above and in front of the tilted projector,
    /// at the same x of -0.02, so move both together.
    /// </summary>
    private static readonly Wallpaper Balcony = new(0x7F79B8, 0x4C4889, 0xB98563);
    /// <summary>
    /// Walls for CineSoda; the fourth argument asks for tiles, where Foyer, Balcony and Stage leave
    /// the floor to its default. Taps, fountain and glasses are all placed at 0.355, the counter's
    /// 0.32 plus its top's 0.035, so a new counter height must be carried to each. At look 1 a
    /// crate holds six bottles as two rows of three, by k % 3 and k / 3, and (k + i) % 4 starts the
    /// second crate one colour later.
    /// </summary>
    private static readonly Wallpaper Bar = new(0xBFE3DC, 0x3A9C98, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Walls for CineIce, tiled as well. Looks 2 and 3 share a counter of seven stripes, as wide as
    /// their step of 0.122, so they touch without gaps from -0.52 to 0.212; the top is centred on
    /// -0.155, their middle. The nested choice applies to even stripes only: teal at look 2, red at
    /// look 3, with cream between. The four cones on the shelf pass i as taste, so each shows a
    /// different flavour.
    /// </summary>
    private static readonly Wallpaper Parlour = new(0xF7D3D0, 0xD9788A, Paint.Cream, Flooring.Tiles);
    /// <summary>
    /// Walls for CineBoxOffice and CineWardrobe. After look 1 the wardrobe's rail shrinks from 0.9
    /// with six capes to 0.56 with four and moves left to -0.34, which frees the right side for the
    /// table or the mirror. At look 2 the sewing machine stands at WorktopHeight, on a Table given
    /// no height of its own; at look 3 it stands at 0.13, because the crate under it is 0.14 * 0.95
    /// = 0.133 tall.
    /// </summary>
    private static readonly Wallpaper Stage = new(0xE8BE84, 0x7A3F58, 0xA97A5C);

    /// <summary>A pan on a burner; a red cart; a popcorn volcano.</summary>
    public static readonly RoomRecipe CinePopcorn = Deck(Foyer, look =>
    [
        look switch
        {
            1 =>
            [
                Crate(0.26f).At(-0.14f, 0, -0.4f),
                Cylinder(0.08f, 0.05f, Paint.Iron).At(-0.14f, 0.26f, -0.4f), Fire(0.06f).At(-0.14f, 0.3f, -0.4f),
                Cylinder(0.12f, 0.05f, Paint.Iron.Lighter(0.1f), 0.14f).At(-0.14f, 0.36f, -0.4f),
                Rod(new(0, 0.39f, -0.4f), new(0.22f, 0.43f, -0.38f), 0.014f, Paint.Wood),
                PopcornHeap(0.11f, 9).At(-0.14f, 0.4f, -0.4f), Popping(3, 0.24f).At(-0.14f, 0.42f, -0.4f),
                Sack(0.24f, Paint.Gold.Lighter(0.3f)).At(0.36f, 0, -0.4f),
            ],
            2 => PopcornCart().At(-0.1f, 0, -0.38f),
            _ => Volcano().At(-0.08f, 0, -0.38f),
        },
        Each(look, i => PopcornBucket(0.14f).At(0.36f + (i % 2 * 0.15f), 0, -0.16f - (i / 2 * 0.16f))),
        Each(look * 2, i => Ball(0.018f, 0.014f, 0.018f, Popped, 5).At(-0.4f + (i * 0.13f), 0.012f, -0.1f + (i % 3 * 0.05f))),
    ]);

    /// <summary>A table with a cash tin; a glass booth; a booth with running lights.</summary>
    public static readonly RoomRecipe CineBoxOffice = Deck(Stage, look =>
    [
        look == 1
            ?
            [
                Table(0.6f, 0.3f, Paint.Wood, 0.28f).At(-0.06f, 0, -0.42f),
                Box(0.18f, 0.09f, 0.13f, Paint.Teal, 0.012f).At(-0.18f, 0.28f, -0.42f),
                Box(0.18f, 0.02f, 0.13f, Paint.Teal.Lighter(0.15f)).Tip(-62).At(-0.18f, 0.39f, -0.5f),
                Coins(0.045f, 9).At(-0.18f, 0.34f, -0.41f),
                TicketRoll().At(0.08f, 0.28f, -0.4f),
                Stool(0.2f, Paint.Wood).At(0.38f, 0, -0.34f),
            ]
            : Booth(look).At(-0.02f, 0, -0.38f),
        look > 1 ? Both(side => RopePost().At(side * 0.52f, 0, -0.14f)) : Shape.None,
    ]);

    /// <summary>A bicycle and a bulb; a tandem; a humming copper wheel.</summary>
    public static readonly RoomRecipe CineDynamo = Room(Wallpaper.Engine, look =>
    [
        look < 3
            ?
            [
                Bicycle(look).At(look == 1 ? -0.2f : -0.1f, 0.05f, -0.3f),
                Both(side => Box(0.06f, 0.06f, 0.24f, Paint.Wood).At((side * (look == 1 ? 0.2f : 0.34f)) - (look == 1 ? 0.2f : 0.1f), 0, -0.3f)),
                Tube(0.008f, Paint.Ink, new(look == 1 ? 0.02f : 0.26f, 0.14f, -0.34f), new(0.36f, 0.02f, -0.3f), new(0.5f, 0.02f, -0.4f)),
                Box(0.17f, 0.1f, 0.14f, Paint.Wood.Lighter(0.1f)).At(0.52f, 0, -0.42f),
                Cylinder(0.03f, 0.05f, Paint.Brass).At(0.52f, 0.1f, -0.42f),
                Bulb(look == 1 ? 0.07f : 0.09f).At(0.52f, 0.2f + (look * 0.015f), -0.42f), Shape.Light(0.5f, 0.7f).At(0.5f, 0.24f, -0.28f),
            ]
            : CopperWheel().At(-0.08f, 0, -0.36f),
        look > 1
            ?
            [
                Dial(0.075f, 20).AtWall(-0.5f, 0.68f),
                Dial(0.06f, 70).AtWall(-0.32f, 0.7f),
                Board(0.02f, Paint.Gold, (-0.03f, 0), (0.03f, 0.06f), (0.01f, 0.06f), (0.04f, 0.15f), (-0.03f, 0.07f), (0, 0.07f)).AtWall(0.04f, 0.6f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Copper, x: 0.24f, z: 0.1f),
    ]);

    /// <summary>Rows of folding seats; couches; beds with stage curtains.</summary>
    public static readonly RoomRecipe CineBeds = Room(Balcony, look =>
    [
        look switch
        {
            1 => Each(2, row =>
            [
                Each(4, i => Seat(Plush.Tone((i % 3 * 0.05f) - 0.05f)).At(-0.42f + (i * 0.27f), row * 0.12f, -0.14f - (row * 0.28f))),
                row == 1 ? Box(1.14f, 0.12f, 0.3f, Paint.Wood).At(0, 0, -0.44f) : Shape.None,
            ]),
            2 =>
            [
                Sofa(0.62f, Plush).At(-0.33f, 0, -0.42f),
                Sofa(0.54f, Paint.Teal).At(0.33f, 0, -0.42f),
                Both(side => Cushion(0.18f, 0.1f, 0.2f, side < 0 ? Paint.Gold : Paint.Cream, 0.045f).At((side * 0.33f) - 0.12f, 0.26f, -0.4f)),
                Rug(0.6f, 0.26f, Paint.Gold, Plush).At(0, 0, 0.14f),
                Crate(0.16f).At(0, 0, -0.12f),
                PopcornBucket(0.11f).At(0, 0.16f, -0.12f),
            ],
            _ => StageBed(),
        },
        look > 1 ? Each(2, i => Star(0.07f).AtWall(-0.34f + (i * 0.68f), 0.74f)) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Gold : Plush, x: 0, z: 0.14f),
    ]);

    /// <summary>Buckets of popcorn and a sack of maize for the gun.</summary>
    public static readonly RoomRecipe CineGun = Deck(Foyer, look =>
    [
        Each(look, i => PopcornBucket(0.2f).At(-0.52f + (i % 2 * 0.19f), 0, -0.48f + (i / 2 * 0.17f))),
        Sack(0.26f, Paint.Gold.Lighter(0.35f)).At(0.46f, 0, -0.44f),
        look > 1 ? [Sack(0.2f, Paint.Gold.Lighter(0.2f)).At(0.56f, 0, -0.22f), Star(0.09f).At(0.46f, 0.12f, -0.33f)] : Shape.None,
        Each(look * 2, i => Ball(0.018f, 0.014f, 0.018f, Popped, 5).At(-0.36f + (i * 0.14f), 0.012f, -0.06f + (i % 2 * 0.06f))),
    ]);

    /// <summary>A crate of bottles; three taps; a rainbow fountain with straws.</summary>
    public static readonly RoomRecipe CineSoda = Room(Bar, look =>
    [
        look == 1
            ?
            [
                Each(2, i => Group(
                    Crate(0.3f, Paint.Wood.Lighter(i * 0.1f)),
                    Each(6, k =>
                        Bottle(0.2f, Posters[(k + i) % 4].Lighter(0.12f)).At(((k % 3) - 1) * 0.085f, 0.2f, ((k / 3) - 0.5f) * 0.11f))).Turn((i * 14) - 8).At(-0.3f + (i * 0.36f), 0, -0.4f)),
                Cup(0.1f, Paint.Red).At(0.4f, 0, -0.2f),
                Cup(0.1f, Paint.Gold).At(0.5f, 0, -0.3f),
            ]
            :
            [
                Box(1, 0.32f, 0.24f, look == 2 ? Paint.Teal : Plush).At(-0.06f, 0, -0.4f),
                Each(8, i => Box(0.09f, 0.24f, 0.012f, (look == 2 ? Paint.Teal : Plush).Lighter(0.16f), 0.004f).At(-0.5f + (i * 0.126f), 0.04f, -0.276f)),
                Box(1.06f, 0.035f, 0.3f, Paint.Cream).At(-0.06f, 0.32f, -0.39f),
                Each(3, i => Stool(0.21f, Paint.Red).At(-0.4f + (i * 0.32f), 0, -0.08f)),
                Shelf(0.8f, look == 2 ? Paint.Wood : Paint.Cream).AtWall(-0.1f, 0.64f),
                Each(8, i => Bottle(0.13f, Posters[i % 4].Lighter(0.15f)).At(-0.43f + (i * 0.094f), 0.642f, -0.57f)),
            ],
        look == 2 ? Taps().At(-0.06f, 0.355f, -0.4f) : Shape.None,
        look == 3 ? [SodaFountain().At(-0.06f, 0.355f, -0.4f), Both(side => Soda(side < 0 ? Paint.Pink : Paint.Gold).At((side * 0.36f) - 0.06f, 0.355f, -0.36f))] : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Gold : Plush, x: 0.3f, z: 0.12f),
    ]);

    /// <summary>A rail of capes; a sewing machine; a turning mirror and a hat tree.</summary>
    public static readonly RoomRecipe CineWardrobe = Room(Stage, look =>
    [
        Rail(look == 1 ? 0.9f : 0.56f, look == 1 ? 6 : 4).At(look == 1 ? -0.08f : -0.34f, 0, -0.44f),
        look == 1 ? HatBox(Paint.Teal, Paint.Cream, Paint.Gold).At(0.52f, 0, -0.34f) : Shape.None,
        look == 2
            ?
            [
                Table(0.52f, 0.3f, Paint.Wood).At(0.34f, 0, -0.42f),
                SewingMachine().At(0.34f, WorktopHeight, -0.42f),
                Stool(0.2f, Paint.Wood).At(0.34f, 0, -0.12f),
                Cushion(0.24f, 0.02f, 0.2f, Plush, 0.009f).At(0.16f, WorktopHeight, -0.34f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Mirror().At(0.16f, 0, -0.34f),
                HatTree().At(0.5f, 0, -0.38f),
                HatBox(Paint.Pink, Paint.Cream, Paint.Gold).At(0.54f, 0, -0.08f),
                SewingMachine().Scale(0.9f).At(-0.3f, 0.13f, -0.14f),
                Crate(0.14f).Scale(2.1f, 0.95f, 1.2f).At(-0.3f, 0, -0.14f),
            ]
            : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Gold : Plush, x: 0.2f, z: 0.14f),
    ]);

    /// <summary>Stencils; an ink roller; a four-colour press with drying lines.</summary>
    public static readonly RoomRecipe CinePosters = Deck(Wallpaper.Workshop, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.7f, Crate(0.24f)).At(-0.14f, 0, -0.42f),
                Poster(0.26f, 0.2f, 0).Tip(-90).At(-0.26f, 0.29f, -0.3f),
                Poster(0.24f, 0.2f, 1).Tip(-14).At(0.42f, 0.02f, -0.38f),
                Each(3, i => Can(0.08f, Posters[i]).At(-0.02f + (i * 0.09f), 0.28f, -0.44f)),
            ]
            : Shape.None,
        look == 2
            ?
            [
                Table(0.74f, 0.34f, Paint.Wood, 0.28f).At(-0.16f, 0, -0.42f),
                Poster(0.34f, 0.26f, 2).Tip(-90).At(-0.22f, 0.29f, -0.28f),
                Group(Cylinder(0.045f, 0.24f, Paint.Red), Cylinder(0.014f, 0.3f, Paint.Steel).At(0, -0.03f, 0)).Tip(90).Moving(Motions.Sway(3, x: 0.1f)).At(-0.2f, 0.34f, -0.54f),
                Each(3, i => Can(0.09f, Posters[i]).At(0.1f + (i * 0.05f), 0.28f, -0.5f + (i * 0.07f))),
            ]
            : Shape.None,
        look == 3 ? Press().At(-0.2f, 0, -0.38f) : Shape.None,
        look > 1
            ?
            [
                Both(side => Cylinder(0.012f, 0.5f, Paint.Wood).At(0.44f, 0, -0.36f + (side * 0.22f))),
                Rod(new(0.44f, 0.49f, -0.58f), new(0.44f, 0.49f, -0.14f), 0.004f, Paint.Ink),
                Each(look, i => Poster(0.15f, 0.22f, i).Turn(90 - 40).At(0.44f, 0.26f, -0.52f + (i * 0.16f))),
            ]
            : Shape.None,
    ]);

    /// <summary>A cool box; a striped counter; a cone as tall as a person.</summary>
    public static readonly RoomRecipe CineIce = Room(Parlour, look =>
    [
        look == 1
            ?
            [
                Box(0.5f, 0.24f, 0.3f, Paint.Water.Lighter(0.25f), 0.03f).At(-0.16f, 0, -0.38f),
                Box(0.52f, 0.05f, 0.32f, Paint.White, 0.02f).Tip(-48).At(-0.16f, 0.34f, -0.52f),
                Each(4, i => Ball(0.06f, 0.045f, 0.06f, Scoops[i], 9).At(-0.33f + (i * 0.115f), 0.24f, -0.36f)),
                Boxes(2, 0.2f, Paint.Cream.Darker(0.1f)).AtWall(0.38f), IceCone(0.2f, 1).At(0.38f, 0.2f, -0.46f),
            ]
            :
            [
                Each(7, i =>
                    Box(0.122f, 0.33f, 0.26f, i % 2 == 0 ? look == 2 ? Paint.Teal.Lighter(0.2f) : Paint.Red.Lighter(0.2f) : Paint.Cream, 0.006f).At(-0.52f + (i * 0.122f), 0, -0.38f)),
                Box(0.92f, 0.03f, 0.32f, Paint.White).At(-0.155f, 0.33f, -0.38f),
                Each(5, i => Group(
                    Cylinder(0.05f, 0.03f, Paint.Steel.Lighter(0.3f)),
                    Ball(0.046f, 0.035f, 0.046f, Scoops[i % 4], 9).At(0, 0.03f, 0)).At(-0.46f + (i * 0.14f), 0.36f, -0.36f)),
                Shelf(0.6f, Paint.White).AtWall(-0.24f, 0.64f), Each(4, i => IceCone(0.15f, 1, i).At(-0.45f + (i * 0.14f), 0.642f, -0.57f)),
                Stool(0.21f, Paint.Pink).At(-0.36f, 0, -0.1f), Stool(0.21f, Paint.Pink).At(-0.02f, 0, -0.1f),
            ],
        look == 2 ? IceCone(0.4f, 2).At(0.5f, 0, -0.36f) : Shape.None,
        look == 3 ? IceCone(0.74f, 3).At(0.5f, 0, -0.34f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Teal : Paint.Pink, x: 0.06f, z: 0.12f),
    ]);

    /// <summary>A harmonium; a row of pipes; an organ that rises on a lift.</summary>
    public static readonly RoomRecipe CineOrgan = Room(Balcony, look =>
    [
        look switch
        {
            1 => [Console(0.5f, Paint.Wood).At(-0.12f, 0, -0.42f), Books(5, 0.12f).At(0.36f, 0, -0.46f)],
            2 =>
            [
                Pipes(0.6f, Paint.Steel.Lighter(0.25f)).At(-0.04f, 0.2f, -0.54f),
                Box(1.1f, 0.22f, 0.14f, Paint.Wood).At(-0.04f, 0, -0.54f),
                Console(0.5f, Paint.Wood).At(-0.04f, 0, -0.34f),
            ],
            _ => RisingOrgan(),
        },
        look < 3 ? Stool(0.19f, Plush).At(look == 1 ? -0.12f : -0.04f, 0, -0.06f) : Shape.None,
        CeilingLamp(look, look == 2 ? Paint.Gold : Plush, x: 0.44f, z: 0.14f),
    ]);

    /// <summary>One pinball table; a row of machines; a crane grabber full of teddies.</summary>
    public static readonly RoomRecipe CineArcade = Deck(Balcony, look =>
    [
        look == 1
            ? [Pinball().At(-0.12f, 0, -0.36f), Crate(0.2f).At(0.4f, 0, -0.42f), Cup(0.08f, Paint.Red).At(0.4f, 0.2f, -0.42f)]
            : Each(look == 2 ? 3 : 2, i => Machine(i).At(-0.46f + (i * 0.33f), 0, -0.44f)),
        look == 2 ? Stool(0.19f, Paint.Red).At(-0.46f, 0, -0.16f) : Shape.None,
        look == 3 ? Grabber().At(0.34f, 0, -0.36f) : Shape.None,
    ]);

    /// <summary>More rockets for the rack: in bottles; on a frame; under a star of bulbs.</summary>
    public static readonly RoomRecipe CineRockets = Deck(Wallpaper.Workshop, look =>
    [
        Crate(0.26f).At(-0.48f, 0, -0.44f),
        Each(4, i => Group(Bottle(0.16f, Paint.Leaf), Rocket(0.32f, i).At(0, 0.12f, 0)).Tip(-6).Lean((i - 1.5f) * -8).At(-0.57f + (i * 0.06f), 0.2f, -0.47f + (i % 2 * 0.08f))),
        look > 1
            ?
            [
                Both(side => Rod(new(0.42f + (side * 0.17f), 0, -0.52f), new(0.42f + (side * 0.17f), 0.42f, -0.54f), 0.016f, Paint.Teal)),
                Box(0.4f, 0.03f, 0.03f, Paint.Wood.Lighter(0.2f)).At(0.42f, 0.34f, -0.52f),
                Each(4, i => Rocket(0.44f, i + 1).Tip(-8).At(0.29f + (i * 0.09f), 0.02f, -0.44f)),
            ]
            : Shape.None,
        look > 1
            ? Group(
                  Box(0.2f, 0.14f, 0.16f, Paint.Red),
                  Board(0.02f, Paint.Gold, Outline.Star(5, 0.045f, 0.02f)).At(0, 0.07f, 0.085f),
                  Rod(new(0, 0.13f, 0), new(0, 0.21f, 0), 0.012f, Paint.Iron),
                  Rod(new(-0.06f, 0.21f, 0), new(0.06f, 0.21f, 0), 0.014f, Paint.Iron)).At(0.5f, 0, -0.2f)
            : Shape.None,
        look == 3 ? Group(
            Board(0.03f, Paint.Gold, Outline.Star(5, 0.13f, 0.06f)),
            Each(5, i => Bulb(0.014f).At(0, 0.1f, 0.02f).Lean(i * 72))).At(0.42f, 0.56f, -0.54f) : Shape.None,
    ]);

    /// <summary>Window boxes; raised beds; orange trees and a hammock.</summary>
    public static readonly RoomRecipe CineRoof = Deck(Wallpaper.Leaf, look =>
    [
        look == 1
            ? Each(3, i => Group(
                  Planter(0.36f, 0.11f, 0.16f, Posters[i]),
                  Rows(3, 1, 0.3f, 0.1f, k => (k + i) % 2 == 0 ? Seedling(0.09f) : Radish(0.08f)).At(0, 0.09f, 0)).At(-0.42f + (i * 0.4f), 0, -0.48f + (i % 2 * 0.16f)))
            : Shape.None,
        look == 2
            ?
            [
                Both(side => Group(
                    Planter(0.54f, 0.17f, 0.34f, Paint.Terracotta),
                    Rows(3, 2, 0.46f, 0.26f, i => side < 0 ? Lettuce(0.12f) : Tomato(0.34f)).At(0, 0.15f, 0)).At(side * 0.31f, 0, -0.4f)),
                WateringCan(0.13f, Paint.Teal).At(0, 0, -0.1f),
            ]
            : Shape.None,
        look == 3
            ?
            [
                Both(side => CitrusTree(Paint.Teal, 0xF2913A, side).At(side * 0.46f, 0, -0.42f)),
                Hammock(0.6f, Paint.Teal, Paint.Red).At(0, 0.17f, -0.38f),
                Soda(Paint.Gold).At(0.16f, 0, -0.08f),
            ]
            : Shape.None,
    ]);

    /// <summary>A magic lantern; a film projector; a moonbeam on the sky.</summary>
    public static readonly RoomRecipe CineProjector = Deck(Balcony, look =>
    [
        look == 1
            ?
            [
                BoardOn(0.44f, Crate(0.2f)).At(-0.04f, 0, -0.36f),
                Group(
                    Box(0.18f, 0.16f, 0.24f, Paint.Terracotta, 0.02f),
                    Cylinder(0.05f, 0.12f, Paint.Brass, 0.06f).Tip(90).At(0, 0.08f, 0.12f),
                    Cylinder(0.045f, 0.01f, Paint.Lamplight).Tip(90).At(0, 0.08f, 0.236f).AsLamp(),
                    Cylinder(0.035f, 0.1f, Paint.Iron).At(0, 0.16f, -0.02f)).At(-0.04f, 0.235f, -0.4f),
                Each(3, i => Reel(0.07f).Tip(-90).At(0.4f, i * 0.03f, -0.4f)),
            ]
            : Projector(look).At(-0.02f, 0, -0.34f),
        look == 2 ? Each(3, i => Reel(0.08f).Tip(-90).At(0.46f, i * 0.03f, -0.38f)) : Shape.None,
        look == 3 ? Moonbeam().At(-0.02f, 0.5f, -0.2f) : Shape.None,
    ]);

    /// <summary>
    /// Holds the recipes in the order they are declared. The initialiser runs once, and it has to
    /// stay below them: static initialisers run in written order, so a recipe declared further down
    /// would still be unset when the list is filled. Nothing gathers recipes by itself, so a new
    /// one must be added here by hand or it will be missing from the list.
    /// </summary>
    public static IReadOnlyList<RoomRecipe> All { get; } =
        [CinePopcorn, CineBoxOffice, CineDynamo, CineBeds, CineGun, CineSoda, CineWardrobe, CinePosters, CineIce, CineOrgan, CineArcade, CineRockets, CineRoof, CineProjector];
}
