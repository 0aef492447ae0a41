using System.Numerics;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Lets survivors appear at the edges of the level when the helicopter has called them.</summary>
public sealed class CreateSurvival : Component
{
    private readonly List<SceneObject> survivalInstances = [];
    private int limitNumber;
    private float time;

    public static CreateSurvival? Instance => App.Current.Scenes.Single<CreateSurvival>();

    public IReadOnlyList<Template> survivalPrefabs { get; init; } = [];

    public IReadOnlyList<Vector3> createPosition { get; init; } = [];

    /// <summary>Seconds between two of them.</summary>
    public float creatTime { get; init; } = 0.7f;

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
        var somebody = survivalPrefabs[number % survivalPrefabs.Count].MakeAt(createPosition[number % createPosition.Count], parent: Object);
        var main = FloorEntityManagerController.Instance!.mainManager!;
        var body = somebody.Get<CharacterEntity>()!;
        body.buildingManager = main;
        body.SetPathState(PathState.Outside);
        somebody.Get<Survival>()!.target = main.door!.OutPostion;
        survivalInstances.Add(somebody);
    }
}
