using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Lessons;
using Drossmere.Content.Rooms;
using Drossmere.Content.Sounds;
using Drossmere.Content.Tables;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Levels;

/// <summary>
/// A level: a house from the tables and the place where it stands. The house comes by itself; a level of its own tells
/// what is different here, from the wall to the hills. Everything is a shape in the scene's units, the house's hall at
/// x = 0 and the viewer in front.
/// </summary>
public abstract class Level
{
    /// <summary>Nothing bends before this depth.</summary>
    private const float BehindTheHouse = 5;

    /// <summary>So many places before the wall are tried for mushrooms and crates.</summary>
    private const int Spots = 60;

    private readonly Lazy<Plot> plot;

    protected Level(House house)
    {
        House = house;
        Plan = new FloorPlan(house, house.Plan);
        Annex = house.Annex is { } annex ? new FloorPlan(house, annex.Plan) : null;
        plot = new Lazy<Plot>(() => LayOut(Plan));
    }

    public House House { get; }

    public FloorPlan Plan { get; }

    /// <summary>The second building beside the house, if there is one.</summary>
    public FloorPlan? Annex { get; }

    public Plot Plot => plot.Value;

    /// <summary>The light of an hour, as it is here.</summary>
    public Daylight LightAt(float hour) => Light(Daylight.At(hour));

    /// <summary>Its scene, named like the house.</summary>
    public SceneRecipe Scene => new(House.Id, Build);

    /// <summary>How far away the camera rests.</summary>
    public virtual float CameraDistance => Sight.DistanceFor(Plan.Footprint.High.X - Plan.Footprint.Low.X);

    /// <summary>While rooms are missing it stands a little nearer, round by round.</summary>
    public IEnumerable<LevelCameraConfig> CameraDistances => House.Rounds.Select((round, number) =>
    {
        var (all, standing) = (House.Rooms.Count(), House.Rooms.Count(room => House.InitLevel(room, number) >= 0));
        return new LevelCameraConfig(
            IsSideTrip ? Road.SideTrip : new Stretch(House, number).Id,
            [.. Enumerable.Range(0, round.NewRooms.Length + 1).Select(built => (built, Sight.DistanceWhile((standing + built) / (float)all)))]);
    });

    /// <summary>The point in the middle of the picture, low enough to show the ground before the wall above the menu.</summary>
    public virtual Vector3 Focus => new((Plan.Footprint.Low.X + Plan.Footprint.High.X) / 2, Sight.FocusBefore(Plot.High.Y), Sight.FocusDepth);

    protected virtual HouseStyle Style { get; } = new();

    /// <summary>What the house wears: its roof, its sign, what makes its outline.</summary>
    protected virtual Shape Roof() => Shape.None;

    /// <summary>The colour of the ground at a place.</summary>
    protected virtual Colour Ground(float x, float z) => Paint.Grass.Mix(0x93B954, Math.Clamp((Patches(x * 1.2f, z * 1.2f) * 1.6f) - 0.4f, 0, 1));

    /// <summary>How high the land lies; flat where people walk, hills behind the house. Ground and wall follow it.</summary>
    protected virtual float Height(float x, float z)
    {
        var far = Math.Clamp((-z - 7) / 30, 0, 1);
        return far * (1.5f + MathF.Sin((x * 0.19f) + 0.6f) + (0.4f * MathF.Sin((x * 0.3f) + (z * 0.2f))));
    }

    /// <summary>What grows everywhere: grass and stones, and flowers here and there.</summary>
    protected virtual Shape Undergrowth() =>
    [
        Scatter(520, 3, Plot.Low - new Vector2(2.5f, 2.5f), Plot.High + new Vector2(2.5f, 6.5f), IsMeadow, i => Tuft(0.06f + (i % 5 * 0.015f), i)),
        Scatter(34, 5, Plot.Low - new Vector2(2.5f, 2), Plot.High + new Vector2(2, 6), IsMeadow, i => Stone(0.04f + (i % 4 * 0.02f), i)),
    ];

    /// <summary>Whether grass may grow at a place: not in the house, on walls or where people have trodden a way.</summary>
    protected virtual bool IsMeadow(float x, float z) => !IsTaken(x, z) && !Plot.Holds(x, z) && (MathF.Abs(x - Plot.Gate.X) > 0.6f || z < Plot.High.Y);

    /// <summary>Whether mushrooms come up at a place.</summary>
    protected virtual bool GrowsMushrooms(float x, float z) => IsMeadow(x, z);

    /// <summary>Whether a crate may land at a place, things that stand around aside.</summary>
    protected virtual bool TakesCrates(float x, float z) => GrowsMushrooms(x, z);

    /// <summary>A piece of the wall, from -length / 2 to length / 2 along x, about 0.45 high.</summary>
    protected virtual Shape Wall(float length, int seed) => Fences.Pickets(length, seed);

    protected virtual Shape GatePosts() => Fences.Posts(Plot.GateWidth);

    /// <summary>Half of the gate, from its hinge at the origin to the right.</summary>
    protected virtual Shape GateLeaf() => Fences.Leaf((Plot.GateWidth / 2) - 0.09f, Style.Trim);

    /// <summary>Things in the yard, on the street and in the meadows, and the trees right behind the house.</summary>
    protected virtual Shape Things() => Shape.None;

    /// <summary>What people hang up and put out once a room has reached a level: flags along the wall, then lights.</summary>
    protected virtual IEnumerable<(Room Room, int Level, string Name, Func<Shape> Thing)> Decorations =>
    [
        (House.Rounds[0].NewRooms[0], 2, "Flags", () => AlongTheWall((from, to) => Lights.Bunting(from, to, (int)(Vector3.Distance(from, to) / 0.2f)))),
        (House.Rounds[0].NewRooms[1], 2, "Lights", () => AlongTheWall((from, to) => Lights.BulbString(from, to, (int)(Vector3.Distance(from, to) / 0.26f), 0.16f))),
    ];

    /// <summary>What lies far behind the house: low, pale, mostly haze. It has no shade of its own.</summary>
    protected virtual Shape Backdrop() => Backdrops.Clouds();

    /// <summary>What lies beside the yard, on the left (-1) or the right (1): only wide windows and a turned camera show it.</summary>
    protected virtual Shape Outskirts(int side) => Shape.None;

    /// <summary>How steeply the land falls away behind the house, as it does on a small planet; 0 on a flat one.</summary>
    protected virtual float Falloff => 0;

    /// <summary>What comes from the sky now and then.</summary>
    protected virtual IReadOnlyList<Weather> Weathers() => [Skies.Shower(Plot, CameraDistance), Skies.Seeds(Plot)];

    /// <summary>What comes out after dark.</summary>
    protected virtual SceneObject? NightLife() => null;

    /// <summary>What is heard in the air all day, and what after dark; empty for nothing.</summary>
    protected virtual (string Always, string AtNight) Air => ("Wind", "Crickets");

    /// <summary>What happens here and nowhere else.</summary>
    /// <param name="floorOf">The floor on which a room is built.</param>
    protected virtual void AddStories(Func<Room, FloorEntity> floorOf)
    {
    }

    /// <summary>Places outdoors where nobody can walk, as middle and size.</summary>
    protected virtual IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles => [];

    /// <summary>How deep people and zombies wade at a place before the house.</summary>
    protected virtual float Depth(float x, float z) => 0;

    /// <summary>What the hour's light is like here.</summary>
    protected virtual Daylight Light(Daylight hour) => hour;

    /// <summary>Stands a thing on the land, however hilly.</summary>
    protected Shape On(float x, float z, Shape thing) => thing.At(x, Height(x, z) - 0.06f, z);

    /// <summary>Whether the house or its wall stands there.</summary>
    protected bool IsTaken(float x, float z)
    {
        var (low, high) = Plan.Footprint;
        return (x > low.X - 0.1f && x < high.X + 0.1f && z > low.Y - 0.1f && z < high.Y + 0.1f) || (Plot.Holds(x, z, 0.25f) && !Plot.Holds(x, z, -0.25f));
    }

    private Sight Sight => new(CameraDistance);

    private Terrain Terrain => new(Plot, Annex?.Footprint, Height, Ground);

    private bool IsSideTrip => House.Level == 0;

    private static Plot LayOut(FloorPlan plan)
    {
        var (low, high) = plan.Footprint;
        var out_ = HouseFrame.StepsOut(plan)[^1];
        return new Plot(low - new Vector2(0.4f, 0.9f), high + new Vector2(0.4f, Plot.FrontYard), new Vector3(out_.X, 0, high.Y + Plot.FrontYard));
    }

    private void Build()
    {
        var scenery = new SceneObject("Scenery");
        ShowScenery(scenery);
        var buildings = PutUpHouses(scenery);
        var house = buildings.managers[0];
        foreach (var (room, level, name, thing) in Decorations)
        {
            Decorate(FloorOf(room), level, name, thing, scenery);
        }

        new SceneObject("People").Add(new CharacterEntityController { currentCharacterType = IsSideTrip ? CharacterType.Branch : CharacterType.Main, GoodByeSprite = Emojis.Goodbye });
        BuildingKit.Gate(Plot.Gate, GateLeaf);
        HelicopterKit.Build(house.floorEntitys.First(floor => floor.posInt == Plan.Porch), Plot, IsSideTrip);
        HouseOpening.Build(House, Focus, CameraDistance);
        LevelLessons.Build(House, Plot, Sight.Aside, FloorOf);
        WalkingSpace.Build(Plot, Terrain.Land, new[] { Plan, Annex }.OfType<FloorPlan>(), Obstacles, Depth);
        Horde.Build(House.Level, Plot, Sight.Aside, Sight.To(Focus.Y), Plan.Rooms.Keys.Max(cell => Plan.PlaceOf(cell).Y));
        foreach (var (kind, rooms) in Horde.Unannounced(House.Level))
        {
            new SceneObject($"{kind} introduced").Add(new ZombieMessageBinder { floorEntity = FloorOf(House.Rooms.ElementAt(rooms)), zombieKind = kind, targetLevel = 1 });
        }

        var (aside, middle) = (0.84f * Sight.Aside, Plot.Gate.X);
        var (low, high) = (new Vector2(middle - aside, Plot.High.Y + 0.5f), new Vector2(middle + aside, Sight.To(Focus.Y) - 0.3f));
        Mushrooms.Build(House.Level, Places(low, high, GrowsMushrooms));
        Crates.Build(House.Level, [.. Places(low, high, TakesCrates).Where(place => MathF.Abs(place.X - middle) < 0.8f * aside && place.Z < Plot.High.Y + 1.6f && !IsHidden(place))]);
        if (House.Level > 1)
        {
            RacketKit.Build(new Vector3(((Plan.Footprint.Low.X + Plan.Footprint.High.X) / 2) + 1.1f, Plan.Rooms.Keys.Max(cell => Plan.PlaceOf(cell).Y) + 1.9f, Plan.Footprint.High.Y + 0.5f));
        }

        if (!IsSideTrip)
        {
            CallForHelp.Build(middle, Plot.High.Y, Sight.Aside);
        }

        new SceneObject("Sun").Add(new HourLight { LightAt = LightAt, AtNight = Night(), ByDay = Robin.Build(Plot.Gate) });
        Heard(new SceneObject("Air"), Air.Always);
        new SceneObject("Horizon").Add(new BendController { bendSize = new Vector2(0, -Falloff), bendBias = new Vector2(0, BehindTheHouse) });
        new SceneObject("Weather").Add(new WeatherControl { Weathers = Weathers() });
        var music = new SceneObject("Music");
        music.Add(new LevelBgmController { bgmAudioName = IsSideTrip ? nameof(AudioName.Level3_side_taskBGM) : $"Chapter{House.Level}BGM", battleBgmAudioName = nameof(AudioName.SiegeBGM) });
        music.Add(new HouseMood { Floors = [.. House.Rooms.Select(FloorOf)], AllLevels = House.Rooms.Sum(House.TopLevel) });

        AddStories(FloorOf);

        FloorEntity FloorOf(Room room) => buildings.managers.SelectMany(static building => building.floorEntitys).First(floor => floor.itemID == room.Id);
    }

    private SceneObject Night()
    {
        var night = NightLife() ?? new SceneObject("Night");
        night.Active = false;
        return Heard(night, Air.AtNight);
    }

    private static SceneObject Heard(SceneObject thing, string sound) => sound.Length > 0 ? thing.Sounds(sound, 1) : thing;

    /// <summary>Places before the wall where things grow and land.</summary>
    private IReadOnlyList<Vector3> Places(Vector2 low, Vector2 high, Func<float, float, bool> suits)
    {
        var chance = new Random(House.Level);
        return [.. Enumerable.Range(0, Spots)
            .Select(_ => new Vector3(float.Lerp(low.X, high.X, chance.NextSingle()), 0, float.Lerp(low.Y, high.Y, chance.NextSingle())))
            .Where(place => suits(place.X, place.Z))];
    }

    /// <summary>Whether a crate would land in something, or right behind it.</summary>
    private bool IsHidden(Vector3 place) => Obstacles.Any(thing =>
        MathF.Abs(place.X - thing.Place.X) < (thing.Size.X / 2) + 0.45f && MathF.Abs(place.Z - thing.Place.Y + 0.3f) < (thing.Size.Y / 2) + 0.7f);

    private void ShowScenery(SceneObject scenery)
    {
        Show(scenery, "House", () => [HouseFrame.Build(Plan, Style), Roof()]);
        Show(scenery, "Yard", () => [Terrain.Meadow(), Undergrowth(), Terrain.Along(Plot.Walls, Wall), GatePosts().At(Plot.Gate), Things()], () => HouseFrame.Build(Plan, Style));
        Show(scenery, "Backdrop", () => [Terrain.Far(), Backdrop()], isFar: true);

        // Roads run across the picture, and before the gate towards the viewer.
        var across = new Vector2(1, 0.25f);
        ShowInView(scenery, "Left", Terrain.Beside(-1), across, () => Outskirts(-1));
        ShowInView(scenery, "Right", Terrain.Beside(1), across, () => Outskirts(1));
        ShowInView(scenery, "Front", Terrain.Front, new Vector2(0.2f, 1.75f), () => Shape.None);
    }

    /// <summary>Puts up the house, which comes first, and what belongs to it.</summary>
    private FloorEntityManagerController PutUpHouses(SceneObject scenery)
    {
        var buildings = new SceneObject("Buildings").Add(new FloorEntityManagerController { leadIdlePoint = Plan.Porch, npcIdlePoint = Plan.Hall });
        buildings.managers.Add(Settle(Plan, House.Id, IsSideTrip ? FloorBuildingType.BranchBuilding : FloorBuildingType.MainBuilding));
        if (Annex is { } annex)
        {
            Show(scenery, "Annex", () => HouseFrame.Build(annex, Style));
            buildings.managers.Add(Settle(annex, House.Annex!.Value.Id, FloorBuildingType.OtherBuilding));
        }

        BuildingKit.Link(buildings.managers, House.Waits);
        return buildings;
    }

    private FloorEntityManager Settle(FloorPlan plan, string name, FloorBuildingType type)
    {
        var building = BuildingKit.Build(plan, name, type, Style);
        building.focusCenter = new SceneObject("Focus", building.Object) { LocalPosition = Focus with { X = (plan.Footprint.Low.X + plan.Footprint.High.X) / 2 } };
        return building;
    }

    /// <summary>Lets a thing appear with the level of a room, with confetti for those who see it happen.</summary>
    private void Decorate(FloorEntity floor, int level, string name, Func<Shape> thing, SceneObject scenery)
    {
        var shown = new SceneObject(name, scenery);
        shown.Add(new SceneryRenderer { Scenery = new Scenery($"{House.Id} {name}", thing) });
        var confetti = Markers.Improved.Make(scenery);
        confetti.LocalPosition = Plot.Gate + new Vector3(0, 0.6f, 0);
        new SceneObject($"{name} come", scenery).Add(new BuildingActiveBinder { floorEntity = floor, targetLevel = level, gameObjects = [shown], effects = [confetti], destoryEffects = true });
    }

    /// <summary>From poles at the corners to the posts of the gate.</summary>
    private Shape AlongTheWall(Func<Vector3, Vector3, Shape> line)
    {
        const float top = 0.94f;
        return [.. new[] { (Plot.Low.X, -1), (Plot.High.X, 1) }.Select(end =>
        {
            var (corner, post) = (new Vector3(end.Item1, 0, Plot.High.Y), Plot.Gate + new Vector3(end.Item2 * Plot.GateWidth / 2, top - 0.04f, 0));
            return Group(Rod(corner, corner + new Vector3(0, top, 0), 0.02f, Style.Trim), line(corner + new Vector3(0, top, 0), post));
        })];
    }

    /// <summary>Shows a part of the scenery and what moves by itself in it.</summary>
    private Scenery Show(SceneObject place, string name, Func<Shape> shape, Func<Shape>? around = null, bool isFar = false)
    {
        var shown = new SceneObject(name, place);
        var scenery = new Scenery($"{House.Id} {name}", shape, around) { IsFar = isFar };
        shown.Add(new SceneryRenderer { Scenery = scenery });
        shown.Add(new MovingPartsRenderer { Scenery = scenery });
        return scenery;
    }

    /// <summary>Shows land outside the usual picture while the camera sees some of it.</summary>
    private void ShowInView(SceneObject place, string name, (Vector2 Low, Vector2 High) ground, Vector2 step, Func<Shape> things)
    {
        var land = new SceneObject(name, place) { Active = false };
        var scenery = Show(land, name, () => [Terrain.Fields(ground, step), things()], isFar: true);
        place.Add(new ShownInView { Land = land, Scenery = scenery, Ground = ground });
    }
}
