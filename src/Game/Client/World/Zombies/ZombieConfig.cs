using System.Numerics;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>One kind of zombie in a level: how many there are, how often one comes, and from when on.</summary>
public sealed class ZombieConfig
{
    private readonly List<Template> runtimeTemplates = [];
    private readonly List<Vector3> runtimePosition = [];
    private CreateEnemy? owner;
    private IReadOnlyList<Vector3> createPosition = [];
    private float timer;
    private float currentTime;
    private int numberIndex;
    private bool wasMet;

    public required ZombieHabits Habits { get; init; }

    public required IReadOnlyList<Template> templates { get; init; }

    /// <summary>Shortest and longest pause between two, in seconds.</summary>
    public Vector2 timeRange { get; init; }

    /// <summary>First and last round of a main level in which they come.</summary>
    public Vector2 roundRange { get; init; } = new(1, 99);

    /// <summary>Floors that the house must have in the first of the rounds, or in a side trip.</summary>
    public int minFloorCount { get; init; }

    public ZombieKinds type => Habits.Kind;

    /// <summary>Where they meet the wall.</summary>
    public IReadOnlyList<Vector3> wallPosition { get; private set; } = [];

    public List<ZombieController> zombieInstances { get; } = [];

    /// <summary>Nobody of the kind comes.</summary>
    public bool stop { get; set; }

    internal void Init(CreateEnemy spawner)
    {
        owner = spawner;
        stop = Habits.IsTide;
        currentTime = DrawTime();
        foreach (var template in templates)
        {
            spawner.objectPool.RegisterTemplate(template, preloadNumber: 0, willGrow: true, capacity: Habits.Most);
        }

        (createPosition, wallPosition) = Habits.Way switch
        {
            _ when Habits.IsTide => (spawner.tideWaterPosition, spawner.crazyTarget),
            ZombieWay.Knock => (spawner.createPosition, spawner.wallPosition),
            ZombieWay.Stand => (spawner.stupidPosition, []),
            ZombieWay.Cross => (spawner.spanZombieCreatePos, spawner.overTheWallPoint),
            ZombieWay.Fly => (spawner.flyingZombieCreatePos, []),
            _ => (spawner.createPosition, []),
        };
    }

    internal void Advance(float deltaTime)
    {
        if (stop || zombieInstances.Count >= Habits.Most)
        {
            return;
        }

        timer += deltaTime;
        if (currentTime < timer)
        {
            (currentTime, timer) = (DrawTime(), 0);
            if (templates.Count > 0 && createPosition.Count > 0 && HouseProgress.Allows(roundRange, minFloorCount, isBranch: PlayerCharacter.Instance.PlayerMsg.LevelState.State != LevelState.InMain))
            {
                Generate();
            }
        }
    }

    /// <summary>Lets those come again who only come once a round.</summary>
    internal void Refresh() => (stop, numberIndex) = (false, 0);

    /// <summary>Draws without putting back, so that nothing repeats before all had their turn.</summary>
    private static T Draw<T>(List<T> bag, IReadOnlyList<T> all)
    {
        if (bag.Count == 0)
        {
            bag.AddRange(all);
        }

        var index = App.Current.Get<Random>().Next(bag.Count);
        var drawn = bag[index];
        bag.RemoveAt(index);
        return drawn;
    }

    /// <summary>Nobody appears in a boat or a pond.</summary>
    private static Vector3 FreeGround(Vector3 place) => place.Y > 0 ? place : App.Current.Scenes.Single<WalkableGround>()?.Nearest(place, 2) ?? place;

    private float DrawTime() => float.Lerp(timeRange.X, timeRange.Y, App.Current.Get<Random>().NextSingle());

    private void Generate()
    {
        if (!wasMet)
        {
            wasMet = true;
            ZombieIntroduction.Meet(Habits);
        }

        if (owner!.objectPool.GetFreeObject(Draw(runtimeTemplates, templates)) is not { } body)
        {
            return;
        }

        body.SetParent(owner.Object, keepWorldPlace: false);
        var place = Draw(runtimePosition, createPosition);
        body.Position = FreeGround(Habits.Way == ZombieWay.Stand ? place : SceneCameraController.OutOfSight(place));
        body.Rotation = Quaternion.Identity;
        body.Active = true;
        var zombie = body.Get<ZombieController>()!;
        (zombie.zombieConfig, zombie.owner) = (this, owner);
        zombie.ResetZombieState();
        if (Habits.Way == ZombieWay.Stand)
        {
            zombie.ShowHere(zombie.goneEffect);
        }

        zombieInstances.Add(zombie);
        numberIndex++;
        stop |= Habits.ComesOnce && numberIndex == Habits.Most;
    }
}
