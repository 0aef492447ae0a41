using Drossmere.Content.Rooms;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Levels;

/// <summary>Makes the living part of any building from its plan: floors that can be tapped, ladders and the door.</summary>
internal static class BuildingKit
{
    private const string DoorId = "Door";

    private const int MostLevels = 40;

    /// <summary>How far up the rooms before the house take taps.</summary>
    private const float LowHeight = 0.5f;

    /// <summary>A finished room lands with a bounce.</summary>
    private static readonly AnimatorController Landing = new(new AnimationLayer(
        new AnimationState("Rest"),
        new AnimationState("Bounce", new ObjectClip("Bounce", 0.5f).Stretch(Bounced)).Then("Rest", blend: 0))
    {
        Anywhere = new AnimationState("").On("Upgrade", "Bounce", blend: 0),
    });

    private static readonly AnimatorController Hinges = new(new AnimationLayer(
        new AnimationState("Closed", new ObjectClip("Close", 0.4f).Turn(t => new Vector3(0, 100 * (1 - t), 0), "Hinge")),
        new AnimationState("Opened", new ObjectClip("Open", 0.25f).Turn(t => new Vector3(0, 100 * t, 0), "Hinge")))
    {
        Anywhere = new AnimationState("").On("Open", "Opened", blend: 0).On("Close", "Closed", blend: 0),
    });

    /// <summary>The gate in the wall, which opens for the player's people only.</summary>
    private static readonly AnimatorController Wings = new(new AnimationLayer(
        new AnimationState("Shut", Swung("Shut", t => 1 - t)).When(gate => gate.GetBool("Door"), "Ajar", blend: 0),
        new AnimationState("Ajar", Swung("Ajar", t => t)).When(gate => !gate.GetBool("Door"), "Shut", blend: 0)));

    public static void Gate(Vector3 place, Func<Shape> leaf)
    {
        var gate = new SceneObject("Gate") { LocalPosition = place };
        var prop = new Prop("Gate leaf", leaf);
        foreach (var side in new[] { -1, 1 })
        {
            var hinge = new SceneObject(side < 0 ? "Left" : "Right", gate) { LocalPosition = new Vector3(side * ((Plot.GateWidth / 2) - 0.07f), 0, 0) };
            new SceneObject("Leaf", hinge) { LocalScale = new Vector3(-side, 1, 1) }.Add(new PropRenderer { Prop = prop });
        }

        var animator = gate.Add(new Animator { Controller = Wings });
        gate.Add(new SphereCollider { Radius = 0.8f, Watches = [Tag.Player] });
        gate.Add(new DoorController { animator = animator });
    }

    public static FloorEntityManager Build(FloorPlan plan, string name, FloorBuildingType type, HouseStyle style)
    {
        var root = new SceneObject(name);
        var building = root.Add(new FloorEntityManager
        {
            buildingName = name,
            buildingType = type,

            // The layouts give the surface of the floors themselves.
            floorThickness = 0,
            baseFloorHint = Markers.Site,
            buildHintConfigs =
            [
                new(FloorContentType.Normal, Markers.Build),
                new(FloorContentType.SaveNPC, Markers.BuildForSomebody),
                new(FloorContentType.Weapon, Markers.BuildTurret),
            ],
            selectHint = Markers.Select,
            upgradingHint = Markers.Upgrading,
            completeHint = Markers.Complete,
            completeEffect = Markers.Finished,
            firstCompleteEffect = Markers.Improved,
            buildingCompeleteEffects = Markers.HouseFinished,
        });
        foreach (var (cell, room) in plan.Rooms)
        {
            var floor = Floor(plan, cell, room, building);
            if (!room.IsWay)
            {
                var ruin = new SceneObject("Ruin", floor.Object);
                ruin.Add(new SceneryRenderer { Scenery = new Scenery($"{room.Id} ruin", () => HouseFrame.Unbuilt(plan, cell, style)) });
                ruin.Add(new GoneOnceBuilt { floorEntity = floor });
            }

            building.floorEntitys.Add(floor);
        }

        var floors = building.floorEntitys.ToDictionary(floor => floor.posInt);
        foreach (var (i, (low, high)) in plan.Ladders.Index())
        {
            var ladder = new SceneObject($"Ladder {i}", root);
            building.stairs.Add(ladder.Add(new StairPath
            {
                pathEnd1 = floors[low],
                pathEnd2 = floors[high],
                savePositions = [.. HouseFrame.Climb(plan, low, high, i).Select(place => new TranInfo(place, Turning.FromDegrees(0, 180, 0)))],
            }));
        }

        building.door = Door(plan, floors[plan.Exit.Cell], style);
        return building;
    }

    /// <summary>Lets rooms wait for others, perhaps in another building. On a side trip the player is told when the wait is over.</summary>
    public static void Link(IReadOnlyList<FloorEntityManager> buildings, IEnumerable<(Room Room, int Level, Room Needed)> needs)
    {
        var floors = buildings.SelectMany(building => building.floorEntitys).ToLookup(floor => floor.itemID);
        foreach (var (room, level, needed) in needs)
        {
            var (floor, other) = (floors[room.Id].Single(), floors[needed.Id].Single());
            floor.upgradeConfigs.Add(new(level + 1, other, 1));
            if (level == 0)
            {
                floor.upgradeConfigs.Add(new(0, other, 1));
            }

            if (buildings.Any(building => building.buildingType != FloorBuildingType.MainBuilding && building.floorEntitys.Contains(floor)))
            {
                other.Object.Add(new FloorMessageBinder { floorEntity = other, targetLevel = 1, FloorID = room.Id });
            }
        }
    }

    private static FloorEntity Floor(FloorPlan plan, Vec3PosInt cell, Room room, FloorEntityManager building)
    {
        var place = plan.PlaceOf(cell);

        // What stands before the house is low, and a tap above it is meant for the room behind.
        var height = cell.z >= 0 ? RoomKit.Height : LowHeight;
        var floor = new SceneObject(room.IsWay ? $"{room.Id} {cell.x} {cell.y} {cell.z}" : room.Id, building.Object) { LocalPosition = place, Tag = Tag.HandlePointer };
        var model = new SceneObject("Model", floor);
        model.Add(new Animator { Controller = Landing });
        model.Add(new SeenMoving());
        return floor.Add(new FloorEntity
        {
            posInt = cell,
            itemID = room.Id,
            position = place + new Vector3(0, 0, BuildingPlan.Aisle),
            uiOffset = new Vector3(0, 0.8f, 0),
            manager = building,
            entityRoot = model,

            // Before the house signs hang lower, or they cover those of the rooms behind.
            upgradeHintConfigs = cell.z >= 0 ? [] : [.. Enumerable.Range(FloorEntity.Unbuilt, MostLevels).Select(level => new UpgradingHintConfig(level, new Vector3(0, -0.26f, 0.1f)))],
            selectCollider = floor.Add(new BoxCollider { Size = new Vector3(RoomKit.Width, height, RoomKit.Depth), Offset = new Vector3(0, height / 2, 0) }),
        });
    }

    private static Door Door(FloorPlan plan, FloorEntity floor, HouseStyle style)
    {
        var leaf = new Prop($"{style.Door} leaf", () =>
        [
            Box(HouseFrame.DoorWidth - 0.02f, HouseFrame.DoorHeight - 0.03f, 0.035f, style.Door).At(HouseFrame.DoorWidth / 2, 0.01f, 0),
            Each(2, i => Both(side => Box(0.38f, 0.32f, 0.012f, style.Door.Lighter(0.16f), 0.005f).At(HouseFrame.DoorWidth / 2, 0.08f + (i * 0.4f), side * 0.019f))),
            Both(side => Ball(0.022f, Paint.Gold, 8).At(HouseFrame.DoorWidth - 0.08f, 0.43f, side * 0.034f)),
        ]);
        var door = new SceneObject("Door", floor.Object) { Position = HouseFrame.Threshold(plan), LocalRotation = Turning.FromDegrees(0, HouseFrame.YawOf(plan.Exit.Side), 0) };
        new SceneObject("Hinge", door) { LocalPosition = new Vector3(-HouseFrame.DoorWidth / 2, 0, -0.04f) }.Add(new PropRenderer { Prop = leaf });
        door.Add(new Animator { Controller = Hinges });
        door.Add<DoorBinder>();
        return door.Add(new Door
        {
            DoorID = DoorId,
            floorEntity = floor,
            savePositions = [.. HouseFrame.StepsOut(plan).Select(place => new TranInfo(place, Turning.FromDegrees(0, 180 + HouseFrame.YawOf(plan.Exit.Side), 0)))],

            // People come to it from inside or from the first step.
            checkOpenIndexs = [0, 1],
        });
    }

    private static ObjectClip Swung(string name, Func<float, float> open) => new ObjectClip(name, 0.3f)
        .Turn(t => new Vector3(0, 12 + (80 * open(t)), 0), "Left")
        .Turn(t => new Vector3(0, -12 - (80 * open(t)), 0), "Right");

    private static Vector3 Bounced(float time)
    {
        var height = 1 + (0.16f * MathF.Sin(time * MathF.PI * 3) * (1 - time) * (1 - time));
        return new Vector3(2 - height, height, 1);
    }
}
