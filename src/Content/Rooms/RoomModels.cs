/*
 * Registers a model and an icon for the rooms of each house, at each level from 0 to the room's
 * top level, and answers questions about a room's declared recipe. AddTo walks the houses and
 * hands each room to Add, which settles on a recipe, prepares one Scenery per look and registers
 * delegates that put the scene object together when they are called. Levels with the same look
 * share a Scenery. Level 0 goes through Make alone; higher levels go through Furnished, which
 * builds on Make, and then receive the recipe's extra and the turret's parts.
 */
using Drossmere.Content.Defence;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Rooms;

/// <summary>The model of every room at every level, found as "Build/FarmHens_2"; level 0 is the bare room.</summary>
public static class RoomModels
{
    /// <summary>Every house adds its rooms here.</summary>
    private static readonly Dictionary<string, RoomRecipe> Recipes = new[] { FarmRooms.All, HaltNineRooms.All, MoonbeamRooms.All, MarigoldRooms.All, CloudnestRooms.All, HotelRooms.All, GullLightRooms.All }.SelectMany(house => house).ToDictionary(recipe => recipe.Id);

    private static readonly Prop Basket = new("Basket", () =>
    [
        Cylinder(0.062f, 0.07f, Paint.Wood.Lighter(0.2f), 0.078f),
        Ring(0.078f, 0.018f, Paint.Wood.Lighter(0.05f)).At(0, 0.062f, 0),
        Cylinder(0.068f, 0.004f, Paint.Soil).At(0, 0.045f, 0),
    ]);

    private static readonly Prop Gold = new("Basketful", () => Coins(0.062f, 12));

    /// <summary>
    /// Fills the basket of a room that earns gold. The clip lasts as long as the game takes it to last at "Speed" 1;
    /// "StartCD" starts it and "EndCD" says that the gold may be fetched.
    /// </summary>
    private static readonly AnimatorController Filling = new(new AnimationLayer(
        new AnimationState("Empty", new ObjectClip("Empty", 1).Scale(_ => 0.01f, "Gold")),
        new AnimationState("Filling", new ObjectClip("Fill", 0.667f).Scale(t => 0.01f + (0.85f * t), "Gold")) { Speed = room => room.GetFloat("Speed") },
        new AnimationState("Full", new ObjectClip("Glitter", 0.9f, loops: true).Scale(t => 1 + (0.05f * MathF.Sin(t * MathF.Tau)), "Gold")))
    {
        // Both triggers work from any state. The blend of 0 makes the gold drop straight to the
        // first size of "Filling" instead of shrinking gradually from its full size.
        Anywhere = new AnimationState("").On("StartCD", "Filling", blend: 0).On("EndCD", "Full"),
    });

    /// <summary>
    /// Holds declared recipes only; the substitutes that Add makes for other rooms are not stored
    /// here.
    /// </summary>
    public static IEnumerable<RoomRecipe> All => Recipes.Values;

    /// <summary>Whether a room is a deck without walls.</summary>
    public static bool IsOpen(Room room) => Recipes.GetValueOrDefault(room.Id) is { IsOpen: true };

    /// <summary>
    /// Falls back to the same wallpaper that Add gives to rooms without a declared recipe.
    /// </summary>
    public static Wallpaper PaperOf(Room room) => Recipes.GetValueOrDefault(room.Id)?.Paper ?? Wallpaper.Store;

    public static void AddTo(Resources resources)
    {
        foreach (var house in Road.Houses.Append(GullLight.House))
        {
            foreach (var room in house.Rooms)
            {
                Add(resources, house, room);
            }
        }

        // Halls and landings belong to the frame of the house.
        resources.Add($"Build/{Names.RoomModel(Room.Hall, 0)}", () => new SceneObject(Room.Hall.Id));
    }

    private static void Add(Resources resources, House house, Room room)
    {
        // A row with negative depth makes its rooms open. This serves only the substitute recipes
        // below, since a declared recipe brings its own IsOpen.
        var isOpen = house.Plan.Any(row => row.Depth < 0 && row.Rooms.Contains(room));
        var turret = Turrets.All.FirstOrDefault(turret => turret.Room == room);
        // A declared recipe wins, then a turret's emplacement, then the storeroom, so a room
        // without furniture of its own still gets a model.
        var recipe = Recipes.GetValueOrDefault(room.Id)
            ?? (turret != null ? new RoomRecipe(room.Id, Wallpaper.Store, isOpen, look => [Turrets.Emplacement(look), isOpen ? Shape.None : CeilingLamp(look, Paint.Teal)]) : RoomRecipe.Storeroom(room.Id, isOpen));
        // The index is the look, with 0 for the bare room. A deck has nothing overhead and a
        // roofed room brings its own cover, so neither gets the ceiling.
        var looks = Enumerable.Range(0, 4)
            .Select(look => new Scenery($"{room.Id} {look}", () => recipe.Build(look), recipe.IsOpen || recipe.Roof != null ? null : RoomKit.Ceiling)).ToArray();
        var top = house.TopLevel(room);
        for (var level = 0; level <= top; level++)
        {
            // A for loop has one variable for all its passes, so the turret's delegate captures
            // this copy to keep the level of its own pass.
            var step = level;
            // Must stay within 0 to 3, because it indexes the four looks.
            var look = level == 0 ? 0 : Blueprints.Look(house, room, level);
            var (name, scenery) = (Names.RoomModel(room, level), looks[look]);
            resources.Add($"Icons/{name}", () => Portrait(name, scenery));
            var board = new Prop($"Board {level} of {top}", () => RoomKit.NameBoard(level, top));
            resources.Add($"Build/{name}", level == 0 ? () => Make(name, scenery) : () =>
            {
                var made = Furnished(name, scenery, board, room.Kind);
                // The pattern fails on null, so a recipe without an extra adds no child here.
                if (recipe.Extra(look) is var (shown, place))
                {
                    new SceneObject(shown.GetType().Name, made) { LocalPosition = place }.Add(shown);
                }

                turret?.Build(made, house, step, look);
                return made;
            });
        }
    }

    /// <summary>The room by itself, as boxes show it: its floor lies at the picture's lower edge.</summary>
    private static Sprite Portrait(string name, Scenery scenery)
    {
        var life = new StillLife { Turn = new(20, 20) };
        life.Add(scenery.Model, Matrix4x4.Identity, default);
        return Sprite.FromPixels(name, new Vector2(400), () =>
        {
            var box = life.Measure();
            // The longer extent decides the square, with 6% to spare. A box 2 wide and 1 high
            // gives a side of 2.12; the centre then lies 0.47 × 2.12, about 1.0, above the box's
            // bottom, which leaves a strip of 0.03 × 2.12, about 0.06, below the floor.
            var side = MathF.Max(box.Z - box.X, box.W - box.Y) * 1.06f;
            return life.Paint(480, new Vector2((box.X + box.Z) / 2, box.Y + (side * 0.47f)), side);
        }, 3, Paint.Ink);
    }

    private static SceneObject Make(string name, Scenery scenery)
    {
        var made = new SceneObject(name);
        made.Add(new SceneryRenderer { Scenery = scenery });
        return made;
    }

    private static SceneObject Furnished(string name, Scenery scenery, Prop board, FloorType kind)
    {
        var room = Make(name, scenery);
        room.Add(new MovingPartsRenderer { Scenery = scenery });
        new SceneObject("Board", room).Add(new PropRenderer { Prop = board, IsStill = true });
        if (kind == FloorType.Production)
        {
            var basket = new SceneObject("Basket", room) { LocalPosition = new Vector3(0.58f, 0, 0.46f) };
            basket.Add(new PropRenderer { Prop = Basket });
            // The clips in Filling find this object by the name "Gold", so the two must change
            // together. It starts at the scale of the "Empty" state and sits at the height of the
            // dark disc inside the basket.
            new SceneObject("Gold", basket) { LocalPosition = new Vector3(0, 0.045f, 0), LocalScale = new Vector3(0.01f) }.Add(new PropRenderer { Prop = Gold });
            basket.Add(new Animator { Controller = Filling });
        }

        return room;
    }
}
