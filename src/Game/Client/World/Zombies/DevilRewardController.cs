/*
 * Runs one visit of the troublemaker, from flying in to settling. StartDevilReward sets both
 * timers and starts Appear, after which OnUpdate lets taps and time count. ShootDevil ends that
 * phase: either the turret fires and ShootDevilSuccess makes him fall, or he rises and laughs.
 * Both ways lead to Settle, which hides him and sends the result; InDevilReward stays true until
 * EndDevilReward clears up.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Audio;
using Drossmere.Game.Client.Screens.Devil;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// The troublemaker over the roof. A turret charges a shot at him, faster with every tap; if he has not been hit when his time
/// is over, he flies off.
/// </summary>
public sealed class DevilRewardController : Component
{
    private const string FlyInAnim = "FlyIn";
    private const double AppearTime = 2;
    private const double FallTime = 2.2;
    private const double EscapeTime = 3;

    /// <summary>No shot takes longer to reach him. A turret that is rebuilt while it charges fires none, and he falls all the same.</summary>
    private const double LongestShot = 3;

    private const float TurnTime = 1.2f;

    /// <summary>Units a second.</summary>
    private const float Rise = 1.2f;
    private const float Sink = 1.6f;

    private Timer shootTimer;
    private Timer escapeTimer;
    private float speed = 1;
    private float lift;
    private bool startDevilReward;
    private bool isHit;
    private DevilRewardWeapon? weapon;
    private Routine? speedDownTask;

    public static DevilRewardController? Instance => App.Current.Scenes.Single<DevilRewardController>();

    /// <summary>Flies in from the side.</summary>
    public required SceneObject devilModel { get; init; }

    public required Animator flight { get; init; }

    /// <summary>He himself, below <see cref="devilModel"/>.</summary>
    public required SceneObject devilBody { get; init; }

    public required Animator acting { get; init; }

    /// <summary>Seen where he was hit, as long as he falls.</summary>
    public required Template smoke { get; init; }

    /// <summary>From where the camera looks meanwhile.</summary>
    public FocusTarget focusTarget { get; init; } = new();

    public float maxSpeed { get; init; } = 2;

    public float perUpSpeed { get; init; } = 0.5f;

    public float speedDownDelay { get; init; } = 1;

    /// <summary>He is here.</summary>
    public bool InDevilReward { get; private set; }

    private static DevilViewModel? Screen => ViewModelManager.Instance.GetViewModel<DevilViewModel>();

    private static bool IsTaught => TutorialManager.Instance.InTutorialStep(GuideStepType.IntroDevil) || TutorialManager.Instance.InTutorialStep(GuideStepType.IntroDevilCD);

    /// <summary>Whether the floor has something to shoot with.</summary>
    public static bool CanShoot(FloorEntity floor) => floor.Object.GetBelow<DevilRewardWeapon>() != null;

    /// <summary>
    /// Looks for the weapon only once, here; with none on the floor the visit still runs, and he
    /// falls after LongestShot if the charge is completed.
    /// </summary>
    public void StartDevilReward(DevilRewardData data, FloorEntity floor)
    {
        weapon = floor.Object.GetBelow<DevilRewardWeapon>();
        (shootTimer, escapeTimer) = (new Timer(data.FireCoolDown), new Timer(data.Duration));
        (speed, InDevilReward) = (1, true);
        // Has to come before the flight is set below, because it sets the same animation flag to
        // false.
        ResetDevil();
        ShowTimers();
        SceneCameraController.Instance.SetFocusTarget(focusTarget);
        devilModel.Active = true;
        flight.Set(FlyInAnim, true);
        weapon?.StartAim(devilBody);
        StartRoutine(Appear());
    }

    /// <summary>The shot has reached him.</summary>
    public void ShootDevilSuccess()
    {
        // Called both by the bullet and by the delay in ShootDevil; whichever comes first counts,
        // and the other finds isHit set.
        if (!InDevilReward || isHit)
        {
            return;
        }

        isHit = true;
        devilModel.GetBelow<AudioSource>()?.Stop();
        acting.Set("Hurt");
        acting.Set("Die");
        lift = -Sink;
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Boom);
        ParticlePool.Instance?.CreateFxDynamic(smoke, devilBody.Position);
        // Sinking 1.6 units a second for 2.2 seconds, he drops about 3.5 units before he is
        // hidden.
        StartRoutine(Settle(FallTime, success: true));
    }

    /// <summary>Gives the scene back.</summary>
    public void EndDevilReward()
    {
        StopRoutines();
        // A stopped SlowDown never gets to its own last line. Left set, this would keep SpeedUp
        // from starting another on the next visit, and the speed would no longer fall.
        speedDownTask = null;
        weapon.Alive()?.ShootBullet(false);
        (startDevilReward, isHit, InDevilReward, weapon) = (false, false, false, null);
        ResetDevil();
        devilModel.Active = false;
        SceneCameraController.Instance.SetFocusTarget(new FocusTarget { duration = TurnTime });
    }

    protected override void OnCreated() => devilModel.Active = false;

    /// <summary>
    /// Taken away in the middle of a visit, it resets the screen, which would otherwise wait for a
    /// visit that cannot go on.
    /// </summary>
    protected override void OnDestroyed()
    {
        if (InDevilReward)
        {
            Screen?.Reset();
        }
    }

    protected override void OnUpdate()
    {
        // Stands before the check below because he falls or rises only after startDevilReward has
        // been cleared; while the turret charges, lift is 0.
        devilBody.LocalPosition += new Vector3(0, lift * Clock.FrameTime, 0);
        // During these lessons neither timer runs and taps do not speed up the charge.
        if (!startDevilReward || IsTaught)
        {
            return;
        }

        if (App.Current.Input.Touches is [{ Phase: TouchPhase.Began }, ..])
        {
            SpeedUp();
        }

        Screen?.IsCharging = true;
        // Only the charge is sped up, not his stay: at speed 2, a charge of 10 seconds is done in
        // 5.
        shootTimer.Update(Clock.FrameTime * speed);
        escapeTimer.Update();
        ShowTimers();
        if (shootTimer.IsEnd || escapeTimer.IsEnd)
        {
            // If both timers end in the same frame, the shot wins.
            ShootDevil(shootTimer.IsEnd);
        }
    }

    private IEnumerator<Wait> Appear()
    {
        yield return Wait.RealSeconds(AppearTime);
        startDevilReward = true;
        Screen?.CurStep = ShootDevilStep.ShootDevil;
    }

    private void SpeedUp()
    {
        // With the default values two quick taps lead from 1 to 1.5 and 2; further ones only keep
        // it there.
        speed = MathF.Min(maxSpeed, speed + perUpSpeed);
        Screen?.HintTrigger.Invoke(PlayableAction.Play);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Charge);
        // One routine serves all taps; a second one beside it would slow the charge twice as fast.
        speedDownTask ??= StartRoutine(SlowDown());
    }

    private IEnumerator<Wait> SlowDown()
    {
        // From 2 it takes two delays to get back to 1. A tap meanwhile raises the speed again, and
        // the loop just goes on longer.
        while (speed > 1)
        {
            yield return Wait.Seconds(speedDownDelay);
            speed = MathF.Max(1, speed - perUpSpeed);
        }

        speedDownTask = null;
    }

    private void ShootDevil(bool success)
    {
        startDevilReward = false;
        Screen?.CurStep = ShootDevilStep.Settlement;
        weapon.Alive()?.ShootBullet(success);
        if (success)
        {
            // Makes sure that the visit is settled even if no bullet arrives.
            After(LongestShot, ShootDevilSuccess);
        }
        else
        {
            lift = Rise;
            acting.Set("Laugh");
            Screen?.ShowEscape = true;
            StartRoutine(Settle(EscapeTime, success: false));
        }
    }

    private IEnumerator<Wait> Settle(double seconds, bool success)
    {
        yield return Wait.RealSeconds(seconds);
        devilModel.Active = false;
        ClientService.Instance.ServerService?.SettleDevilReward(0, success);
        Screen?.AwaitSettlement();
    }

    private void ResetDevil()
    {
        // Without this he would keep drifting on the next visit, as OnUpdate applies lift all the
        // time.
        lift = 0;
        devilBody.LocalPosition = Vector3.Zero;
        flight.Set(FlyInAnim, false);
        acting.Set("Reset");
    }

    private void ShowTimers()
    {
        if (Screen is { } screen)
        {
            // Rounds up, so that 0.3 seconds left still show as 1, and 0 appears only when the
            // time is over.
            screen.DevilEscapeTime = TimeUtility.Countdown(TimeSpan.FromSeconds(Math.Max(0, Math.Ceiling(escapeTimer.RemainTime))));
            screen.TaskProgress = shootTimer.NormalizedTime;
        }
    }
}
