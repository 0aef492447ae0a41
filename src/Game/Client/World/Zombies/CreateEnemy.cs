using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Platform;
using Drossmere.Game.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// Lets zombies come to a level, by day and night. Gathers the gold for those who were put to sleep, announces kinds that
/// the player has never met, and lets the tide in when the helicopter comes.
/// </summary>
public sealed class CreateEnemy : Component
{
    private const float SavePause = 5;

    private readonly AutoCollect autoCollect = new();
    private Timer timer = new(SavePause);
    private long allMoney;
    private int deadZombieCount;
    private (LevelState, string) place;
    private HelicopterController? helicopter;

    public static CreateEnemy? Instance => App.Current.Scenes.Single<CreateEnemy>();

    public required ObjectPool objectPool { get; init; }

    /// <summary>Gold is sent when there is more than this.</summary>
    public long SaveLessMoney { get; init; } = 5;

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

    /// <summary>The walled yard, from its back left to its front right corner.</summary>
    public (Vector2 Low, Vector2 High) yard { get; init; }

    /// <summary>Where wanderers stay: before the wall, where the player sees them.</summary>
    public (Vector2 Low, Vector2 High) street { get; init; }

    /// <summary>The same for those who have crossed the wall.</summary>
    public (Vector2 Low, Vector2 High) garden { get; init; }

    /// <summary>Whether zombies come at all.</summary>
    public bool isCreateZomie { get; set; } = true;

    /// <summary>The player is being shown how to bomb: turrets wait too.</summary>
    internal bool IsLesson => helicopter is { DoingTutorial: true };

    /// <summary>Nobody comes and nobody walks until the player has seen what he is being shown.</summary>
    internal bool IsPaused => helicopter is { DoingTutorial: true } or { AddBulletAdsShow: true };

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static (LevelState, string) Place => (Player.LevelState.State, Player.LevelState.ItemID);

    /// <summary>What the player's people can fetch from those who are here.</summary>
    private IEnumerable<OnClickMethod> Sacks => zombie.SelectMany(static config => config.zombieInstances).Where(static somebody => somebody.canCollectZombie).Select(static somebody => somebody.onClickMethod!);

    private IEnumerable<ZombieConfig> Tide => zombie.Where(config => config.type == ZombieKinds.CrazyZombie);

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

        StopNinjas(true);
    }

    /// <summary>Ends a tide; those who are still there stay.</summary>
    public void StopCreateCrazyZombie()
    {
        CrazyZombieClear();
        foreach (var config in Tide)
        {
            config.stop = true;
        }

        StopNinjas(false);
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
    public int CrazyZombieCount() => Tide.FirstOrDefault()?.limitNum ?? 0;

    /// <summary>Lets those come again who run into the wall only once a round.</summary>
    public void RefreshZombie()
    {
        foreach (var config in zombie.Where(config => config.type == ZombieKinds.StupidZombie))
        {
            config.Refresh();
        }
    }

    /// <summary>Sends the gathered gold now: the purse is about to change.</summary>
    public void SaveMoney()
    {
        if (allMoney > 0)
        {
            ClientService.Instance.ServerService?.SaveZombieMoney(allMoney);
            allMoney = 0;
        }
    }

    /// <summary>A sleeper is gone.</summary>
    internal void RecycleZombie(ZombieConfig config, ZombieController body)
    {
        if (config.type != ZombieKinds.CrazyZombie)
        {
            config.zombieInstances.Remove(body);
        }
        else if (config.zombieInstances.Contains(body) && ++deadZombieCount == CrazyZombieCount())
        {
            StopCreateCrazyZombie();
        }
    }

    internal void DeadZombieCount()
    {
        if (Player.LevelState.State != LevelState.InMain)
        {
            ClickExplosion.Instance?.KillNumberChange();
        }
    }

    internal void RecycleMoney(ZombieController body)
    {
        allMoney += body.zombieCost;
        var doubled = Player.AdbuffState.DoubleIncomeDate > TimeUtility.Now;
        RewardPopManager.Instance?.DoRewardPop(Config.GoldIcon, body.zombieCost, body.Object.Position, doubled);
    }

    /// <summary>The nearest point inside the wall.</summary>
    internal Vector3 InYard(Vector3 place)
    {
        var inside = Vector2.Clamp(new Vector2(place.X, place.Z), yard.Low + Vector2.One, yard.High - Vector2.One);
        return new Vector3(inside.X, place.Y, inside.Y);
    }

    /// <summary>Keeps somebody's next target on his side of the wall and in sight: what lies beyond is mirrored back.</summary>
    internal Vector3 Stay(Vector3 target, Vector3 place)
    {
        var isInside = place.X > yard.Low.X && place.X < yard.High.X && place.Z > yard.Low.Y && place.Z < yard.High.Y;
        var (low, high) = isInside ? garden : street;
        return new Vector3(Mirror(target.X, low.X, high.X), target.Y, Mirror(target.Z, low.Y, high.Y));
    }

    /// <summary>Tells the server when the player meets a kind for the first time; its answer opens the box.</summary>
    internal void Introduce(ZombieConfig config)
    {
        if (config.IsIntroduced)
        {
            return;
        }

        config.IsIntroduced = true;
        if (config.type > ZombieKinds.CrazyZombie && GameStateManager.Instance.StateMsg.ZombieDatas.TryGetValue($"{config.type}", out var known) && !known.IsNew)
        {
            ClientService.Instance.ServerService?.UnLockZombie($"{config.type}");
        }
    }

    /// <summary>What the box says that introduces a kind; none for a kind that no table knows.</summary>
    internal static MessageBoxArgs? Introduction(string kind)
    {
        if (GameDataSet.Instance.GetZombieData(kind) is not { } row)
        {
            return null;
        }

        AnalyticsManager.Instance.SendEventEx(new process(zombie: row.AnalyticsID), PlayerCharacter.Instance.GetBaseEvent());
        return new MessageBoxArgs
        {
            titleText = Localization.Instance.Get(row.ZombieName),
            messageText = Localization.Instance.Get(row.SkillDescription),
            yesText = Localization.Instance.Get(row.Description),
            noText = Localization.Instance.Get(TranslationID.NewZombie),
            iconName = row.IconName,
        };
    }

    protected override void OnCreated()
    {
        ClientService.Instance.ReplyUnlockZombieEvent += OnUnlocked;
        App.Current.Quitting += OnQuitting;
    }

    protected override void OnStarted()
    {
        (place, helicopter) = (Place, HelicopterController.Instance);
        foreach (var config in zombie)
        {
            config.Init(this);
        }
    }

    protected override void OnDestroyed()
    {
        ClientService.Instance.ReplyUnlockZombieEvent -= OnUnlocked;
        App.Current.Quitting -= OnQuitting;

        // Gold earned here must not fill the purse of the next house.
        if (place == Place)
        {
            SaveMoney();
        }
    }

    protected override void OnUpdate()
    {
        timer.Update();
        if (timer.IsEnd)
        {
            timer.Reset();
            if (allMoney > SaveLessMoney)
            {
                SaveMoney();
            }
        }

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

    private static float Mirror(float value, float low, float high)
    {
        var (size, way) = (high - low, MathF.Abs(value - low) % (2 * (high - low)));
        return low + (way > size ? (2 * size) - way : way);
    }

    private static void Release(ZombieConfig config)
    {
        foreach (var somebody in config.zombieInstances)
        {
            somebody.ReleaseByController();
        }

        config.zombieInstances.Clear();
    }

    private static void OnUnlocked(InventoryResult result, string kind)
    {
        if (result != InventoryResult.Success || Introduction(kind) is not { } args)
        {
            return;
        }

        ScreenManagerEx.Instance?.PendingAction(
            () => MessageBoxManager.Instance?.Open(ScreenStates.NewZombieMessageBox, args),
            static () => SceneSwitchController.IsQuiet,
            delayTime: 0.5f);
    }

    private void StopNinjas(bool stop)
    {
        foreach (var config in zombie.Where(config => config.type == ZombieKinds.NinjaZombie))
        {
            config.stop = stop;
        }
    }

    /// <summary>The server still has to hear of the last gold before it ends.</summary>
    private void OnQuitting()
    {
        SaveMoney();
        ServerManager.Instance?.ServerInstance?.Update();
    }
}
