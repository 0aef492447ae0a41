using System.Numerics;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>Lets things that can be picked up appear before the house, one now and then and never many.</summary>
public abstract class PickUpSpawner<T> : Component where T : Component
{
    /// <summary>How often it looks for a free place before it waits for the next time.</summary>
    private const int Tries = 10;

    private readonly List<T> instances = [];
    private bool isCreate = true;
    private Timer timer;

    /// <summary>Seconds from one to the next.</summary>
    public float createTime { get; init; } = 60;

    /// <summary>How many there are at once.</summary>
    public int limitNumber { get; init; } = 3;

    /// <summary>The room that each of them has to itself.</summary>
    public float mushRadius { get; init; } = 0.5f;

    /// <summary>Where they may lie.</summary>
    public required IReadOnlyList<Vector3> places { get; init; }

    /// <summary>The first and the last round in which they come.</summary>
    public Vector2 roundRange { get; init; } = new(1, float.MaxValue);

    /// <summary>How many floors must stand in the first of these rounds, or on a side trip.</summary>
    public int minFloorCount { get; init; }

    public bool isBranch { get; init; }

    protected IReadOnlyList<T> Instances => instances;

    /// <summary>Seconds since the last one.</summary>
    protected float Waited
    {
        get => timer.Elapsed;
        set
        {
            timer.Reset();
            timer.Update(value);
        }
    }

    public void ReStartCreate()
    {
        timer.Reset();
        isCreate = true;
    }

    internal void Recycle(T item) => instances.Remove(item);

    /// <summary>Takes all of them away and lets none come until <see cref="ReStartCreate"/>.</summary>
    protected void ReleaseAll()
    {
        isCreate = false;
        foreach (var item in instances.ToArray())
        {
            SceneObject.Destroy(item.Object);
        }
    }

    protected void Create(Vector3 place) => instances.Add(Make(place));

    protected abstract T Make(Vector3 place);

    protected override void OnCreated() => timer = new Timer(createTime);

    protected override void OnUpdate()
    {
        if (!isCreate || instances.Count >= limitNumber)
        {
            return;
        }

        timer.Update();
        if (timer.IsEnd)
        {
            timer.Reset();
            if (HouseProgress.Allows(roundRange, minFloorCount, isBranch) && FindPlace() is { } place)
            {
                Create(place);
            }
        }
    }

    protected Vector3? FindPlace()
    {
        for (var i = 0; i < Tries && places.Count > 0; i++)
        {
            var place = places[Dice.Next(places.Count)];
            if (!Obstacle(place) && !SceneCameraController.Instance.IsBehindDock(place))
            {
                return place;
            }
        }

        return null;
    }

    private bool Obstacle(Vector3 place) =>
        instances.Exists(other => Vector3.Distance(other.Object.Position, place) < mushRadius)
        || App.Current.Scenes.Single<WalkableGround>()?.Nearest(place, 0) == null;
}
