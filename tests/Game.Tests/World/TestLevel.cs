using Drossmere.Content;
using Drossmere.Content.Levels;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.World;

/// <summary>A level as the game shows it, with the records of its floors in the test's hands instead of the server's.</summary>
internal sealed class TestLevel
{
    private readonly App app;

    public TestLevel(App app, string scene, Func<FloorConfig, int>? levelOf = null)
    {
        this.app = app;
        DataPackage.Write(app.Folders.Data);
        GameDataSet.Instance.Init();
        GameContent.Register(app);
        app.Get<LoggerSettings>().LogLevel = EngineLogger.LogLevel.Warn;
        var level = LevelCatalogue.All.First(each => each.House.Id == scene);
        var isSideTrip = level.House.Level == 0;
        Furnish(scene, isSideTrip ? FloorBuildingType.BranchBuilding : FloorBuildingType.MainBuilding, levelOf);
        if (level.House.Annex is { } annex)
        {
            Furnish(annex.Id, FloorBuildingType.OtherBuilding, levelOf);
        }

        var effects = new SceneObject("Effects");
        effects.Add(new ParticlePool { fxPool = effects.Add<ObjectPool>() });
        Bystanders.Join(() => new FloorViewModel());
        app.Scenes.Load(scene, additive: true);
        Run(0.2);
    }

    public static FloorEntityManagerController Buildings => FloorEntityManagerController.Instance!;

    public static CharacterEntityController People => CharacterEntityController.Instance!;

    public static FloorEntityManager Main => Buildings.mainManager!;

    public static FloorEntity Floor(string itemID) => Buildings.managers.SelectMany(building => building.floorEntitys).First(floor => floor.itemID == itemID);

    /// <summary>Lets people move in, each of whom the player knows already.</summary>
    public static IReadOnlyList<CharacterEntity> Settle(params IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            BagManager.Instance.CharacterItemModels[name] = new CharacterItemModel(GameDataSet.Instance.GetCharacterData(name)!, new CharacterItem { ItemID = name, State = CharacterState.Unlock, Level = 1 });
        }

        People.LoadCharacter();
        return [.. People.characters, .. People.robots];
    }

    /// <summary>Lets the level live for some seconds.</summary>
    public void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            app.Frame(1 / 60.0);
        }
    }

    private static void Furnish(string building, FloorBuildingType type, Func<FloorConfig, int>? levelOf)
    {
        var floors = BagManager.Instance.InventoryMsg.FloorItems;
        foreach (var cell in GameDataSet.Instance.LoadBuildingConfig(building)!.Values)
        {
            var level = levelOf?.Invoke(cell) ?? cell.initLevel;
            floors.Add(floors.Count + 1, new FloorItem
            {
                InstanceID = floors.Count + 1,
                ItemID = cell.itemID,
                Pos = cell.posInt,
                InitLevel = cell.initLevel,
                TargetLevel = cell.targetLevel,
                Level = level,
                RealLevel = level,
                BuildingName = building,
                Type = type,
            });
        }
    }
}
