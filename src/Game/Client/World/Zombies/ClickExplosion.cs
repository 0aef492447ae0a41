using System.Globalization;
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// Lets the player drop pillows on a tide: each tap on the ground spends one and puts those around it to sleep. Its object
/// is active while there is something to drop.
/// </summary>
public sealed class ClickExplosion : Component
{
    private const float InputInterval = 0.2f;

    /// <summary>From a zombie's feet to his knees, chest and hair, and how far from there a tap still hits him.</summary>
    private static readonly Vector3[] Body = [new(0, 0.2f, 0), new(0, 0.5f, 0), new(0, 0.8f, 0)];

    private const float BodySize = 0.32f;

    private int currentClickTimes;
    private float inputTimer;

    public static ClickExplosion? Instance => App.Current.Scenes.Single<ClickExplosion>();

    public float bombRadius { get; init; } = 1.1f;

    /// <summary>The layer that the ground lies on.</summary>
    public int groundLayer { get; init; } = 12;

    /// <summary>Pillows for a tide, and after a commercial.</summary>
    public int clickTimes { get; init; } = 5;

    public int clickTimesAd { get; init; } = 10;

    /// <summary>The most that one pillow hits; 0 for all.</summary>
    public int limitKillNumber { get; init; } = 5;

    public Template? specialEffects { get; init; }

    /// <summary>Those who were hit in this tide.</summary>
    public int killNumer { get; private set; }

    /// <summary>Taps are ignored: a box is open.</summary>
    public bool Stop { get; set; }

    public int TotalClickTime { get; private set; }

    /// <summary>No pillow is left.</summary>
    public bool IsEmpty => currentClickTimes >= TotalClickTime;

    /// <summary>Drops the pillows on a side trip.</summary>
    public BombHelicopterController? helicopter { get; init; }

    /// <summary>Commercials watched for more pillows in this tide.</summary>
    public int showAddBulletAds { get; private set; }

    private static BombRewardViewModel? vm => ViewModelManager.Instance.GetViewModel<BombRewardViewModel>();

    private static int TideSize => CreateEnemy.Instance?.CrazyZombieCount() ?? 0;

    private static bool InMain => PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain;

    /// <summary>One tap at a pixel; only the ground and those who stand on it count.</summary>
    public void Click(Vector2 pixel)
    {
        if (Aim(SceneCameraController.Instance.sceneCamera.RayThrough(pixel)) is not { } place)
        {
            return;
        }

        if (TutorialManager.Instance.IsTutorialIdle())
        {
            // Whoever can do it by himself needs no lesson any more.
            TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.EvacuateBomb);
        }

        currentClickTimes++;
        if (!InMain)
        {
            helicopter.Alive()?.MiniGunEffects();
        }

        Explosion(place);
        ShowBullets();
        if (currentClickTimes >= TotalClickTime && showAddBulletAds == 0)
        {
            Turns.Instance.Answer(this, OfferMore);
        }
    }

    /// <summary>Lets the helicopter come or go from which pillows are dropped; at home nobody needs it.</summary>
    public void SetHelicopterActive(bool active) => helicopter.Alive()?.SetHelicopterAnimator(active);

    /// <summary>Hands out pillows anew.</summary>
    /// <param name="ad">For a commercial, which gives more and doubles the reward.</param>
    public void ResetClickTime(bool ad)
    {
        TotalClickTime = ad ? clickTimesAd : clickTimes;
        showAddBulletAds += ad ? 1 : 0;
        currentClickTimes = 0;
        ShowBullets();
    }

    /// <summary>The tide is over: draws the diamonds for it and counts them up in a box. False where there are none.</summary>
    public bool StartChangeMethod()
    {
        if (!InMain || vm is not { } screen)
        {
            return false;
        }

        TotalClickTime = currentClickTimes = clickTimes;
        screen.ShowBombProgress = false;
        var reward = killNumer == 0 ? 0 : (showAddBulletAds + 1) * (StoredBool.IsTriggered(Config.DiamondABKey) ? Dice.Next(10, 15) : Dice.Next(15, 20));
        screen.OpenReward(killNumer, reward);
        return true;
    }

    /// <summary>Makes ready for the next tide.</summary>
    public void ResetGame()
    {
        (killNumer, showAddBulletAds, Stop) = (0, 0, false);
        HelicopterController.Instance?.SurvivorHadLeave = false;
        ResetClickTime(ad: false);
        ShowKills();
    }

    /// <summary>Whether the whole tide sleeps; then nobody else comes.</summary>
    public bool IsEnd()
    {
        var isEnd = TideSize > 0 && killNumer >= TideSize;
        if (isEnd)
        {
            CreateEnemy.Instance!.StopCreateCrazyZombie();
        }

        return isEnd;
    }

    /// <summary>Counts somebody whom a turret put to sleep on a side trip.</summary>
    internal void KillNumberChange()
    {
        if (IsActiveAndEnabled && killNumer < TideSize)
        {
            killNumer++;
            ShowKills();
        }
    }

    protected override void OnCreated() => ResetClickTime(ad: false);

    protected override void OnEnabled() => ShowKills();

    protected override void OnUpdate()
    {
        if (Stop || currentClickTimes >= TotalClickTime || !TutorialManager.Instance.IsTutorialIdle())
        {
            return;
        }

        if (inputTimer > 0)
        {
            inputTimer -= Clock.FrameTime;
        }
        else if (App.Current.Input.Touches is [{ Phase: TouchPhase.Began } touch, ..])
        {
            inputTimer = InputInterval;
            Click(touch.Position);
        }
    }

    /// <summary>Who taps somebody means him, and not the ground far behind his head.</summary>
    private Vector3? Aim(Ray ray)
    {
        var target = CreateEnemy.Instance?.zombie.SelectMany(static config => config.zombieInstances)
            .Where(zombie => zombie.IsAwake && Array.Exists(Body, part => ray.DistanceTo(zombie.Object.Position + part) < BodySize))
            .MinBy(zombie => Vector3.DistanceSquared(zombie.Object.Position, ray.Start));
        return target?.Object.Position
            ?? (App.Current.Get<PhysicsWorld>().Ray(ray.Start, ray.Direction, layers: 1 << groundLayer) is [var hit, ..] && Tag.CheckTag(hit.Collider, Tag.Floor) ? hit.Point : null);
    }

    private static void OfferMore()
    {
        if (InMain && HelicopterController.Instance is { SurvivorHadLeave: false })
        {
            MessageBoxManager.Instance.Open(ScreenStates.AddBulletAdsMessageBox);
        }
    }

    private void Explosion(Vector3 point)
    {
        PlayerCharacter.Instance.Report(new adv_action(fire: 1));

        // Those who sleep already stay where they are for a moment.
        var hits = App.Current.Get<PhysicsWorld>().Within(point, bombRadius)
            .Where(static hit => Tag.CheckTag(hit, Tag.Enemy) && hit.Get<ZombieController>() is null or { IsAwake: true });
        foreach (var hit in limitKillNumber > 0 ? hits.Take(limitKillNumber) : hits)
        {
            hit.Get<ZombieController>()?.EndWarRewardDiamond();
            if (InMain && killNumer < TideSize)
            {
                killNumer++;
                ShowKills();
            }
        }

        GameAudioManager.Instance.PlaySingleAudio(AudioName.Boom);
        if (specialEffects != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(specialEffects, point, Quaternion.Identity, FloorEntityManagerController.Instance?.Object);
        }
    }

    private void ShowBullets() => vm?.BulletNumber = (TotalClickTime - currentClickTimes).ToString(CultureInfo.InvariantCulture);

    private void ShowKills() => vm?.ZombiesNumber = string.Create(CultureInfo.InvariantCulture, $"{killNumer}/{TideSize}");
}
