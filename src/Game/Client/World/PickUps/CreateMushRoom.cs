using System.Numerics;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>Lets mushrooms grow around the house, one now and then and never many.</summary>
public sealed class CreateMushRoom : Component
{
    /// <summary>How often it looks for a free place before it waits for the next time.</summary>
    private const int Tries = 10;

    private readonly List<MushRoom> mushroomInstance = [];
    private readonly AutoCollect autoCollect = new();
    private bool isCreate = true;
    private Timer timer;

    public static CreateMushRoom? Instance => App.Current.Scenes.Single<CreateMushRoom>();

    public required Template goldMushroom { get; init; }

    public required Template normalMushroom { get; init; }

    /// <summary>Up to which number of 0 to 99 it is a normal one.</summary>
    public int selectMushroom { get; init; } = 70;

    /// <summary>Seconds from one to the next.</summary>
    public float createTime { get; init; } = 60;

    /// <summary>How many there are at once.</summary>
    public int limitNumber { get; init; } = 3;

    /// <summary>The room that each of them has to itself.</summary>
    public float mushRadius { get; init; } = 0.5f;

    /// <summary>Where they may grow.</summary>
    public required IReadOnlyList<Vector3> places { get; init; }

    /// <summary>The first and the last round in which they grow.</summary>
    public Vector2 roundRange { get; init; } = new(1, float.MaxValue);

    /// <summary>How many floors must stand in the first of these rounds, or on a side trip.</summary>
    public int minFloorCount { get; init; }

    public bool isBranch { get; init; }

    public IReadOnlyList<MushRoom> Mushrooms => mushroomInstance;

    /// <summary>Takes all of them away and lets none grow until <see cref="ReStartCreate"/>.</summary>
    public void ReleaseAllMushRoom()
    {
        isCreate = false;
        foreach (var mushroom in mushroomInstance.ToArray())
        {
            SceneObject.Destroy(mushroom.Object);
        }
    }

    public void ReStartCreate()
    {
        timer.Reset();
        isCreate = true;
    }

    internal void RecycleMushroom(MushRoom mushroom) => mushroomInstance.Remove(mushroom);

    protected override void OnCreated() => timer = new Timer(createTime);

    protected override void OnUpdate()
    {
        autoCollect.Update(mushroomInstance);
        if (!isCreate || mushroomInstance.Count >= limitNumber)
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

    private Vector3? FindPlace()
    {
        for (var i = 0; i < Tries && places.Count > 0; i++)
        {
            var place = places[Dice.Next(places.Count)];
            if (!Obstacle(place))
            {
                return place;
            }
        }

        return null;
    }

    private bool Obstacle(Vector3 place) =>
        mushroomInstance.Exists(other => Vector3.Distance(other.Object.Position, place) < mushRadius)
        || App.Current.Scenes.Single<WalkableGround>()?.Nearest(place, 0) == null;

    private void Create(Vector3 place)
    {
        var mushroom = (Dice.Next(100) > selectMushroom ? goldMushroom : normalMushroom).MakeAt(place, parent: Object).Get<MushRoom>()!;
        mushroom.owner = this;
        mushroomInstance.Add(mushroom);
    }
}
