using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// Runs a battle of the squad: puts up the stage that the player has asked for, lets everybody fight at the battle's own
/// speed, and tells the screen how it goes and how it has ended.
/// </summary>
public sealed partial class GameStateController : Component
{
    private const string sceneTemplatePath = "Battle/City/";
    private const string memberPath = "Battle/Member/";
    private const string enemyPath = "Battle/Enemy/";

    /// <summary>All that fights moves on in steps of one length. So a fight ends the same way, however many frames the computer makes.</summary>
    private const int StepsPerSecond = 60;
    private const float Step = 1f / StepsPerSecond;

    private readonly Dictionary<ParticleSystem, float> effectSpeedDic = [];
    private readonly List<(float Seconds, Action Action)> waiting = [];
    private HierarchicalStateMachine hsm = null!;
    private ChallengeMissionViewModel? challengeVM;
    private ChallengeMissionItemModel? challengeModel;
    private ScenePosConfig posConfig = null!;
    private Crowding? crowding;
    private BattleView? view;
    private Random luck = null!;
    private float battleTimer;
    private float sinceStep;
    private float sinceEnd;
    private int shownSeconds = -1;

    public static GameStateController? Instance => App.Current.Scenes.Single<GameStateController>();

    public required MemberManager memberManager { get; init; }

    public required EnemyManager enemyManager { get; init; }

    public required BuffController buffController { get; init; }

    /// <summary>Keeps the hits.</summary>
    public required ObjectPool objectPool { get; init; }

    /// <summary>Heard while a boss is announced, when the battle is won, and when it is lost.</summary>
    public SceneObject? warningSound { get; init; }

    public SceneObject? winSound { get; init; }

    public SceneObject? loseSound { get; init; }

    /// <summary>Flies up from each winner.</summary>
    public Template? winEffect { get; init; }

    /// <summary>How fast all that fights and flies moves: 0 in a pause, 2 at double speed. The battle's clock runs on.</summary>
    public float gameSpeed
    {
        get;
        set
        {
            field = value;
            challengeVM?.Battle.GameSpeed = value;
        }
    } = 1;

    /// <summary>How the battle has ended, or none while it is open.</summary>
    public BattleSettlement settle
    {
        get;
        private set
        {
            field = value;
            winSound?.Active = value == BattleSettlement.Success;
            loseSound?.Active = value == BattleSettlement.Fail;
        }
    }

    /// <summary>The stage's line-up holds a boss.</summary>
    public bool BossAppear
    {
        get;
        private set
        {
            field = value;
            App.Current.Get<Mood>().HasBoss = value;
        }
    }

    /// <summary>A boss comes; nobody strikes yet.</summary>
    public bool IsAnnouncing { get; private set; }

    /// <summary>Tells the seconds that pass for all that fights, step by step.</summary>
    public event Action<float>? OnBattleUpdate;

    private BattleUnit[] Everybody { get; set; } = [];

    private static BattleMessage BattleState => PlayerCharacter.Instance.PlayerMsg.BattleState;

    public void PauseGame() => gameSpeed = gameSpeed == 0 ? 1 : 0;

    public void SpeedUpGame() => gameSpeed = gameSpeed == 2 ? 1 : 2;

    /// <summary>Lets an effect, with all below it, run at the battle's speed from now on.</summary>
    public void RegisterEffectSpeed(SceneObject? effect)
    {
        foreach (var particles in effect?.GetAllBelow<ParticleSystem>(includeInactive: true) ?? [])
        {
            // One that comes out of a pool again may still have the speed of a pause.
            effectSpeedDic.TryAdd(particles, particles.Speed);
        }
    }

    /// <summary>The same for one that is faster or slower than it was made.</summary>
    public void RegisterEffectSpeed(ParticleSystem effect, float speed)
    {
        foreach (var particles in effect.Object.GetAllBelow<ParticleSystem>(includeInactive: true))
        {
            effectSpeedDic[particles] = speed;
        }
    }

    /// <summary>Does something once so many seconds have passed for all that fights.</summary>
    internal void Later(float seconds, Action action)
    {
        if (seconds > 0)
        {
            waiting.Add((seconds, action));
        }
        else
        {
            action();
        }
    }

    /// <summary>An inactive hit out of the pool.</summary>
    internal SceneObject? TakeHit(Template template)
    {
        if (!objectPool.CheckTemplateInPool(template))
        {
            objectPool.RegisterTemplate(template, preloadNumber: 1, willGrow: true, capacity: 12);
        }

        // Whatever is still in the air when the battle ends goes with it.
        var hit = objectPool.GetFreeObject(template);
        hit?.SetParent(objectPool.Object, keepWorldPlace: false);
        return hit;
    }

    protected override void OnCreated()
    {
        hsm = new HierarchicalStateMachine(enableDebug: false, Object);
        hsm.Init([new NoneState(this, hsm), new PrepareState(this, hsm), new FightState(this, hsm), new SettlementState(this, hsm)], nameof(NoneState));
    }

    protected override void OnStarted()
    {
        challengeVM = ViewModelManager.Instance.GetViewModel<ChallengeMissionViewModel>();
        gameSpeed = 1;

        // Its own dice: what is only seen takes as many throws as there are frames.
        luck = new Random(Dice.Next());
        CheckChallengeMission();
    }

    protected override void OnUpdate()
    {
        // The cover still hides the scene, so nothing may begin.
        if (!SceneSwitchController.Instance.IsLoading)
        {
            hsm.Update(Clock.FrameTime);
        }
    }

    protected override void OnDestroyed()
    {
        BossAppear = false;
        view?.End();
    }

    /// <summary>Puts up the stage. Without one, or with nobody to fight, the battle is lost and leads back at once.</summary>
    private void CheckChallengeMission()
    {
        challengeModel = GameStateManager.Instance.ChallengeDictionary.GetValueOrDefault(BattleState.CurChallengeID);
        if (challengeModel == null || GameDataSet.Instance.GetMissionConfigData(challengeModel.NestData.SceneConfig) is not { } config || !LoadSceneTemplate(config))
        {
            Log.Error($"There is no battle for stage \"{BattleState.CurChallengeID}\"");
            GiveUp();
            return;
        }

        buffController.Initialize();
        LoadEnemys(config);
        LoadMembers();
        Everybody = [.. memberManager.Units, .. enemyManager.Units];
        crowding = new Crowding(Everybody, posConfig.focusCenter.Position with { Y = 0 });
        view = new BattleView(SceneCameraController.Instance, posConfig, Everybody);
        RefreshMemberInfo();
        RefreshEnemyInfo();
        RefreshTime();
        if (memberManager.AllDead || enemyManager.AllDead)
        {
            Log.Error($"Nobody fights in stage \"{BattleState.CurChallengeID}\"");
            GiveUp();
            return;
        }

        hsm.ChangeState(nameof(PrepareState));
    }

    private void GiveUp()
    {
        settle = BattleSettlement.Fail;
        hsm.ChangeState(nameof(SettlementState));
    }

    private bool LoadSceneTemplate(MissionConfigData config)
    {
        if (App.Current.Resources.Load<Template>(sceneTemplatePath + config.ScenePrefab)?.Make(Object).Get<ScenePosConfig>() is not { } places)
        {
            return false;
        }

        posConfig = places;
        return true;
    }

    /// <summary>Whoever finds no place of his own stands where the last one stands.</summary>
    private void LoadEnemys(MissionConfigData config)
    {
        var normal = 0;
        foreach (var row in config.EnemyList.Select(id => GameDataSet.Instance.GetEnemyData(id)).OfType<EnemyData>())
        {
            var isBoss = row.Type == EnemyType.Boss;
            BossAppear |= isBoss;
            var place = isBoss ? posConfig.BossTran : posConfig.EnemyPosList[Math.Min(normal++, posConfig.EnemyPosList.Count - 1)];
            if (Stand<EnemyEntity>(enemyPath + row.PrefabName, place, enemyManager.Object) is { } enemy)
            {
                enemy.Initialized(row);
                enemyManager.AddEntity(enemy);
            }
        }
    }

    private void LoadMembers()
    {
        var places = new Queue<TranInfo>(posConfig.MemberPosList);
        LoadMember(BattleState.CaptainID, posConfig.CaptainTran);
        foreach (var id in new[] { BattleState.MemberA, BattleState.MemberB }.Where(id => id.Length > 0))
        {
            LoadMember(id, places.TryDequeue(out var place) ? place : posConfig.CaptainTran);
        }

        memberManager.Begin();
    }

    private void LoadMember(string characterID, TranInfo place)
    {
        if (characterID.Length > 0 && GameDataSet.Instance.GetCharacterData(characterID) is { } row && Stand<MemberEntity>(memberPath + row.PrefabName, place, memberManager.Object) is { } member)
        {
            member.Initialized(row);
            memberManager.AddEntity(member);
        }
    }

    /// <summary>He stands in his place before he first looks around.</summary>
    private static T? Stand<T>(string path, TranInfo place, SceneObject side) where T : BattleUnit =>
        App.Current.Resources.Load<Template>(path)?.MakeAt(place.position, place.rotation, side).Get<T>();

    /// <summary>Moves the battle on by as many steps as the frame needs, but no more than are wanted; tells how many.</summary>
    private int BattleUpdate(int mostSteps = int.MaxValue)
    {
        var frame = gameSpeed * Clock.FrameTime * (settle != BattleSettlement.None && sinceEnd < SlowSeconds ? Slow : 1);
        var steps = 0;
        for (sinceStep += frame; sinceStep >= Step && steps < mostSteps; steps++)
        {
            sinceStep -= Step;
            MakeStep();
        }

        SetEffectSpeed(gameSpeed);
        Animate(frame);
        view?.Follow();
        return steps;
    }

    private void MakeStep()
    {
        memberManager.ActionUpdate(Step);
        enemyManager.ActionUpdate(Step);
        crowding?.MakeRoom(Step);
        buffController.ActionUpdate(Step);
        OnBattleUpdate?.Invoke(Step);
        for (var i = 0; i < waiting.Count; i++)
        {
            var (seconds, action) = waiting[i];
            if (seconds > Step)
            {
                waiting[i] = (seconds - Step, action);
            }
            else
            {
                waiting.RemoveAt(i--);
                action();
            }
        }
    }

    private void Animate(float frame)
    {
        foreach (var unit in Everybody)
        {
            unit.Animate(frame);
        }
    }

    private void SetEffectSpeed(float speed)
    {
        foreach (var (effect, own) in effectSpeedDic)
        {
            if (effect.IsDestroyed)
            {
                effectSpeedDic.Remove(effect);
            }
            else
            {
                effect.Speed = own * speed;
            }
        }
    }

    private void RefreshMemberInfo()
    {
        challengeVM?.Battle.MemberHpFill = memberManager.HpFill;
        challengeVM?.Battle.MemberTotalHp = memberManager.TotalHp;
    }

    private void RefreshEnemyInfo()
    {
        challengeVM?.Battle.EnemyHpFill = enemyManager.HpFill;
        challengeVM?.Battle.EnemyTotalHp = enemyManager.TotalHp;
    }

    private void RefreshTime()
    {
        var seconds = (int)Math.Max((challengeModel?.NestData.Duration ?? 0) - battleTimer, 0);
        if (seconds != shownSeconds)
        {
            shownSeconds = seconds;
            challengeVM?.Battle.TimeDesc = $"{seconds / 60 % 60:D2}:{seconds % 60:D2}";
        }
    }

    private static void ShowBanner(bool show)
    {
        if (!StoredBool.IsTriggered(Config.BattleAdABKey))
        {
            return;
        }

        if (!show)
        {
            AdvertisementManager.Instance.CloseImmediately();
        }
        else if (GameDataSet.Instance.GetAdvertisementItemData(AdCategory.BattleBanner) is { } row)
        {
            AdvertisementManager.Instance.ShowImmediately(row.AdSceneID, row.ItemAdsType);
        }
    }
}
