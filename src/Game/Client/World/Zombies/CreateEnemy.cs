using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Lets zombies come to a level, by day and night, and the tide when the helicopter comes.</summary>
public sealed class CreateEnemy : Component
{
    private readonly AutoCollect autoCollect = new();
    private int deadZombieCount;
    private HelicopterController? helicopter;

    public static CreateEnemy? Instance => App.Current.Scenes.Single<CreateEnemy>();

    public required ObjectPool objectPool { get; init; }

    /// <summary>Where wanderers come from, and those who run into the wall.</summary>
    public IReadOnlyList<Vector3> createPosition { get; init; } = [];

    /// <summary>Where those come from who cross the wall.</summary>
    public IReadOnlyList<Vector3> spanZombieCreatePos { get; init; } = [];

    public IReadOnlyList<Vector3> flyingZombieCreatePos { get; init; } = [];

    /// <summary>Where somebody runs into the wall again and again.</summary>
    public IReadOnlyList<Vector3> wallPosition { get; init; } = [];

    /// <summary>Where those stand who only look.</summary>
    public IReadOnlyList<Vector3> stupidPosition { get; init; } = [];

    public IReadOnlyList<Vector3> tideWaterPosition { get; init; } = [];

    /// <summary>Where the tide breaks against the wall.</summary>
    public IReadOnlyList<Vector3> crazyTarget { get; init; } = [];

    public IReadOnlyList<Vector3> overTheWallPoint { get; init; } = [];

    public IReadOnlyList<ZombieConfig> zombie { get; init; } = [];

    public required ZombieGround ground { get; init; }

    /// <summary>Whether zombies come at all.</summary>
    public bool isCreateZomie { get; set; } = true;

    /// <summary>The player is being shown how to bomb: turrets wait too.</summary>
    internal static bool IsLesson => HelicopterController.DoingTutorial;

    /// <summary>Nobody comes and nobody walks until the player has seen what he is being shown.</summary>
    internal bool IsPaused => IsLesson || helicopter is { AddBulletAdsShow: true };

    /// <summary>What the player's people can fetch from those who are here.</summary>
    private IEnumerable<OnClickMethod> Sacks => field ??= zombie.SelectMany(static config => config.zombieInstances).Where(static somebody => somebody.canCollectZombie).Select(static somebody => somebody.onClickMethod!);

    private IEnumerable<ZombieConfig> Tide => zombie.Where(config => config.Habits.IsTide);

    /// <summary>Sends everybody away and lets nobody come, until the next tide.</summary>
    public void ReleaseAllZombies()
    {
        isCreateZomie = false;
        foreach (var config in zombie)
        {
            Release(config);
        }
    }

    /// <summary>Everybody who walks about now carries something worth fetching.</summary>
    public void ZombiesBecomeBagZombies()
    {
        foreach (var somebody in zombie.SelectMany(config => config.zombieInstances))
        {
            somebody.BeComeBagZombie();
        }
    }

    /// <summary>Lets a tide in: as many as <see cref="CrazyZombieCount"/> tells, one after the other.</summary>
    public void StartCreateCrazyZombie()
    {
        isCreateZomie = true;
        deadZombieCount = 0;
        foreach (var config in Tide)
        {
            // Whoever is left of the last tide would be counted in this one.
            Release(config);
            config.stop = false;
        }

        KeepAwayFromTide(true);
    }

    /// <summary>Ends a tide; those who are still there stay.</summary>
    public void StopCreateCrazyZombie()
    {
        CrazyZombieClear();
        foreach (var config in Tide)
        {
            config.stop = true;
        }

        KeepAwayFromTide(false);
    }

    /// <summary>What they came for has flown away: nobody stays at the wall.</summary>
    public void SendTideHome()
    {
        foreach (var config in Tide)
        {
            Release(config);
        }

        StopCreateCrazyZombie();
    }

    /// <summary>Forgets the tide's zombies without sending them away.</summary>
    public void CrazyZombieClear()
    {
        foreach (var config in Tide)
        {
            config.zombieInstances.Clear();
        }
    }

    /// <summary>How many make a tide; 0 in a level without one.</summary>
    public int CrazyZombieCount() => Tide.FirstOrDefault()?.Habits.Most ?? 0;

    /// <summary>Lets those come again who run into the wall only once a round.</summary>
    public void RefreshZombie()
    {
        foreach (var config in zombie.Where(config => config.Habits is { Way: ZombieWay.Knock, ComesOnce: true }))
        {
            config.Refresh();
        }
    }

    /// <summary>A sleeper is gone.</summary>
    internal void RecycleZombie(ZombieConfig config, ZombieController body)
    {
        if (!config.Habits.IsTide)
        {
            config.zombieInstances.Remove(body);
        }
        else if (config.zombieInstances.Contains(body) && ++deadZombieCount == CrazyZombieCount())
        {
            StopCreateCrazyZombie();
        }
    }

    /// <summary>On a side trip everybody counts who falls asleep, whatever hit him.</summary>
    internal void DeadZombieCount()
    {
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State != LevelState.InMain)
        {
            ClickExplosion.Instance?.KillNumberChange();
        }
    }

    protected override void OnStarted()
    {
        helicopter = HelicopterController.Instance;
        foreach (var config in zombie)
        {
            config.Init(this);
        }
    }

    protected override void OnUpdate()
    {
        if (!isCreateZomie || IsPaused)
        {
            return;
        }

        autoCollect.Update(Sacks);
        for (var i = 0; i < zombie.Count; i++)
        {
            zombie[i].Advance(Clock.FrameTime);
        }
    }

    private static void Release(ZombieConfig config)
    {
        foreach (var somebody in config.zombieInstances)
        {
            somebody.ReleaseByController();
        }

        config.zombieInstances.Clear();
    }

    private void KeepAwayFromTide(bool stop)
    {
        foreach (var config in zombie.Where(config => config.Habits.AvoidsTide))
        {
            config.stop = stop;
        }
    }
}
