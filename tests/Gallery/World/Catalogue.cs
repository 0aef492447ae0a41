/*
 * Gathers sample pieces from the room kits, from crates and lamps to plants and animals, in one
 * flat list. Each entry calls a method that the static usings above bring in, with sizes and
 * paints chosen for show, and some are then shifted with At or resized with Scale. Nothing is
 * drawn or laid out here; that is left to whoever reads the list. A new kit needs its own static
 * using before its pieces can be named this plainly.
 */
using Drossmere.Content;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Content.Rooms.Furniture;
using static Drossmere.Content.Rooms.Greenery;
using static Drossmere.Content.Rooms.Lights;
using static Drossmere.Content.Rooms.Livestock;
using static Drossmere.Content.Rooms.Machines;
using static Drossmere.Content.Rooms.RoomKit;
using static Drossmere.Content.Rooms.Seafaring;
using static Drossmere.Content.Rooms.Clutter;
using static Drossmere.Content.Rooms.Walls;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Gallery.World;

/// <summary>The words of which rooms are written, in the order of the picture.</summary>
internal static class Catalogue
{
    /// <summary>
    /// The arrow makes this a property that builds the whole array anew on each read, so two reads
    /// give two separate arrays. The blank lines are for the eye only: a piece put in the middle
    /// moves all later ones on by one place. At brings a piece to where it should be seen, as with
    /// the ceiling lamps, moved by -0.6, or the gear of 0.16, moved by 0.16. The rack asks its
    /// function for each jar: row 0, column 1 adds up to 1, which is odd, so that jar is Leaf and
    /// its neighbour in column 0 is Red.
    /// </summary>
    public static Shape[] Pieces =>
    [
        Crate(0.3f), Boxes(4, 0.24f), Barrel(0.14f, 0.34f, Paint.Teal), Tub(0.14f, 0.16f, Paint.Wood, Paint.Water), Bucket(0.18f, Paint.Steel, Paint.White),
        Sack(0.3f), Jar(0.16f, Paint.Gold), Can(0.16f, Paint.Red), Bottle(0.24f, Paint.Leaf), Cup(0.12f, Paint.Teal),

        Pot(0.22f, Paint.Copper), Books(6, 0.18f), Plant(0.34f), Plant(0.34f, Paint.Teal, isBush: true), Gear(0.16f, Paint.Gold).At(0, 0.16f, 0),
        Dial(0.12f).At(0, 0.13f, 0), Rug(0.7f, 0.4f, Paint.Terracotta, Paint.Cream), Tyre(0.16f), Coins(0.16f), WateringCan(0.2f, Paint.Water),

        Straw(0.6f, 0.12f), Bale(0.4f, 0.22f), GoldHeap().Scale(0.6f), Table(0.7f, 0.3f, Paint.Wood), BoardOn(0.8f, Crate(0.26f)),
        Cupboard(0.34f, Paint.Teal), Drawers(0.32f, 0.4f, Paint.Red, 4), Bed(1, Paint.Terracotta), Bed(2, Paint.Teal), Bed(3, 0x5A58A8),

        Sofa(0.86f, Paint.Teal), Stool(0.22f, Paint.Wood), Chair(Paint.Leaf), Stove(Paint.Iron, pipe: 0.7f), Rack(0.8f, 3, 4, Paint.Wood, (row, column) => Jar(0.12f, (row + column) % 2 == 0 ? Paint.Red : Paint.Leaf)).Scale(0.75f),
        Planter(0.6f, 0.15f, 0.32f, Paint.Terracotta), Ladder(0.7f, Paint.Teal), Stall(0.6f, Paint.Teal, Paint.Red).Scale(0.8f), TableLamp(0.24f, Paint.Gold), Fire(0.2f),

        CeilingLamp(1, Paint.Teal, 0, 0).At(0, -0.6f, 0), CeilingLamp(2, Paint.Teal, 0, 0).At(0, -0.6f, 0), CeilingLamp(3, Paint.Red, 0, 0).At(0, -0.6f, 0), BulbString(new(-0.45f, 0.5f, 0), new(0.45f, 0.5f, 0), 6), Bunting(new(-0.45f, 0.5f, 0), new(0.45f, 0.5f, 0), 6),
        Window(0.34f, 0.32f, Paint.Wood).At(0, 0.1f, 0), Window(0.34f, 0.32f, Paint.White, curtain: Paint.Terracotta).At(0, 0.1f, 0), Picture(0.3f, 0.24f, Paint.Gold, Paint.Sky, Paint.Leaf).At(0, 0.1f, 0), Shelf(0.5f, Paint.Wood).At(0, 0.2f, 0), Pegboard(0.74f, 0.32f).At(0, 0.1f, 0),

        Map(0.5f, 0.34f).At(0, 0.1f, 0), HookRail(0.5f, Paint.Copper, Paint.Iron, Paint.Steel).At(0, 0.3f, 0), Seedling(0.2f), Radish(0.2f), Lettuce(0.24f),
        Tomato(0.5f), BeanPoles(0.6f), Pumpkin(0.3f), Sunflower(0.6f), Hen().Scale(1.4f),

        Urn(0.5f, Paint.Copper), SpokedWheel(0.2f, Paint.Red).At(0, 0.2f, 0), Conveyor(0.8f, 0.3f, Paint.Teal, 4, _ => Ball(0.04f, Paint.Gold).At(0, 0.04f, 0)).Scale(0.9f), Goat(), Bee().Scale(4).At(0, 0.2f, 0), SewingMachine(), CitrusTree(Paint.Teal, Paint.Gold, 1), Bunk(Paint.Wood, Paint.Teal, Paint.Gold, 1), Hammock(0.6f, Paint.Teal, Paint.Red).At(0, 0.1f, 0), Lifebuoy(0.2f), Porthole(0.14f).At(0, 0.2f, 0),
        Fish(0.4f, Paint.Gold).At(0, 0.1f, 0), Helm(0.2f, Paint.Wood).At(0, 0.2f, 0), Bell(0.34f).At(0, 0.36f, 0), Net(0.4f, 0.34f, Paint.Cream).At(0, 0.36f, 0), RopeCoil(0.16f), DivingHelmet(0.36f),
        Walkway().Scale(0.6f).At(0, 0.1f, -0.2f),
        Cheese(0.14f), Stump(), Anvil().Scale(1.4f), RescueDog(),
        Trunk(0.4f, 0.2f, Paint.Terracotta), HatBox(Paint.Teal, Paint.Cream, Paint.Gold), DoubleBass(), Tripod(0.4f, 0.18f, 0.014f, Paint.Wood),
    ];
}
