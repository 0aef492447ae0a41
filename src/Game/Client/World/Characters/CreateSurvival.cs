using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>
/// Lets survivors appear at the edges of the level when the helicopter has called them, and the pets of the level above
/// the house when the news have announced them.
/// </summary>
public sealed class CreateSurvival : Component
{
    private readonly List<SceneObject> survivalInstances = [];
    private int limitNumber;
    private float time;

    public static CreateSurvival? Instance => App.Current.Scenes.Single<CreateSurvival>();

    public IReadOnlyList<Template> survivalPrefabs { get; init; } = [];

    public IReadOnlyList<Vector3> createPosition { get; init; } = [];

    /// <summary>Seconds between two of them.</summary>
    public float creatTime { get; init; } = 0.3f;

    /// <summary>From the middle of the house to where pets jump.</summary>
    public Vector3 RobotBornPosition { get; init; } = new(0, 6, 1);

    public void StartMission(int number)
    {
        ReleaseSurvivor();
        limitNumber = number;
    }

    /// <summary>Nobody else comes.</summary>
    public void ReleaseSurvivor()
    {
        survivalInstances.Clear();
        limitNumber = 0;
    }

    /// <summary>Brings those whom this level has for the player and who are not his yet.</summary>
    public void CheckUnlockCharacter()
    {
        if (CharacterEntityController.Instance is not { } people || FloorEntityManagerController.Instance?.mainManager is not { } house)
        {
            return;
        }

        foreach (var id in GameDataSet.Instance.GetLevelData(PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID)?.UnlockCharactersID ?? [])
        {
            if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(id) is { Unlocked: false } model && model.characterEntity.Alive() == null
                && people.CreateCharacterEntity(id, house.focusCenter!.Position + RobotBornPosition) is { } pet)
            {
                pet.Get<ILanding>()?.OnLanding(id, people.GetRandomBornPoint());
                people.RegisterCharacter(pet, unlock: false);
            }
        }
    }

    protected override void OnUpdate()
    {
        if (survivalInstances.Count >= limitNumber)
        {
            return;
        }

        time += Clock.FrameTime;
        if (time >= creatTime)
        {
            time = 0;
            Create();
        }
    }

    /// <summary>Neither faces nor places repeat before all had their turn.</summary>
    private void Create()
    {
        var number = survivalInstances.Count;
        var somebody = survivalPrefabs[number % survivalPrefabs.Count].MakeAt(SceneCameraController.OutOfSight(createPosition[number % createPosition.Count]), parent: Object);
        var main = FloorEntityManagerController.Instance!.mainManager!;
        var body = somebody.Get<CharacterEntity>()!;
        body.buildingManager = main;
        body.SetPathState(PathState.Outside);
        somebody.Get<Survival>()!.target = main.door!.OutPostion;
        survivalInstances.Add(somebody);
    }
}
