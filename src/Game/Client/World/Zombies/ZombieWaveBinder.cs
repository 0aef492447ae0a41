/*
 * When a floor reaches its target level during play, this runs a timed fight against a horde and
 * pays a reward. CheckActive passes Begin to AfterLook; Begin claims the run and starts Run, the
 * routine that moves the camera, warns, opens the fight and waits for its end. Run hands over to
 * Reward, whose box pays and calls Leave from its delayed callback. isRunning spans Begin to
 * Leave, while unpaid holds the row from just before the box opens until payment, so quitting in
 * between still pays.
 */
using System.Globalization;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Wakes a tide on a side trip when a floor is improved. The player drops pillows from a helicopter until all are asleep.</summary>
public sealed class ZombieWaveBinder : FloorLevelBinder
{
    private const string InputKey = "ZombieWave";
    private const double LookTime = 2;
    private const double ArriveTime = 2.5;
    private const double WarnTime = 3;

    /// <summary>Until the helicopter has new pillows.</summary>
    private const double RefillTime = 2.5;

    /// <summary>After so many seconds the last ones get tired by themselves.</summary>
    private const double Patience = 90;

    /// <summary>
    /// Set by Begin and cleared by Leave; it blocks a second run and tells OnDestroyed whether
    /// there is anything to undo.
    /// </summary>
    private bool isRunning;

    /// <summary>What the open box promises.</summary>
    private BranchMissionItemData? unpaid;

    public FocusTarget focusTarget { get; init; } = new();

    private static ScreenManagerEx Screens => ScreenManagerEx.Instance;

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    private static BombRewardViewModel? Counters => ViewModelManager.Instance.GetViewModel<BombRewardViewModel>();

    private static BranchMissionItemData? Row =>
        GameDataSet.Instance.GetBranchMissionDataEx(PlayerCharacter.Instance.PlayerMsg.LevelState.Level, PlayerCharacter.Instance.PlayerMsg.LevelState.Round, BranchMission.EndReward);

    protected override void CheckActive(bool init)
    {
        // A floor that is already at the target level when it is first set up wakes nothing; only
        // reaching it later does.
        if (!init && floorEntity.CurLevel == targetLevel)
        {
            AfterLook(Begin);
        }
    }

    protected override void OnStarted() => App.Current.Quitting += PayReward;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        App.Current.Quitting -= PayReward;
        // Still running means Leave has not come yet, and Run may have been cut off in the 4.5
        // seconds when input is locked, so both are undone here.
        if (isRunning)
        {
            Screens.SetInputState(InputKey, true);
            Leave();
        }
    }

    private void Begin()
    {
        // With no zombies to send there is no run, and the screen state stays untouched.
        if (!isRunning && ClickExplosion.Instance is { } bombs && CreateEnemy.Instance is { } zombies && zombies.CrazyZombieCount() > 0)
        {
            isRunning = true;

            // At once: whatever else waits for its turn must wait for the end of this.
            Screens.PushState(ScreenStates.EmptyMenu);
            StartRoutine(Run(bombs, zombies));
        }
    }

    private IEnumerator<Wait> Run(ClickExplosion bombs, CreateEnemy zombies)
    {
        App.Current.Get<RenderWorld>().IsCrowded = true;
        Screens.SetInputState(InputKey, false);
        bombs.SetHelicopterActive(true);
        floorEntity.manager!.Focus(false);
        yield return Wait.Seconds(LookTime);
        SceneCameraController.Instance.SetFocusTarget(focusTarget);
        yield return Wait.Seconds(ArriveTime);
        Boxes.Open(ScreenStates.WarnMessageBox);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Alert);
        LevelBgmController.Instance?.ChangeBattleBgm();
        Screens.SetInputState(InputKey, true);
        yield return Wait.Seconds(WarnTime);
        Boxes.CloseIfOpen(ScreenStates.WarnMessageBox);
        GameAudioManager.Instance.StopSingleAudio(AudioName.Alert);
        bombs.ResetGame();
        ShowCounters(true);
        bombs.Object.Active = true;
        zombies.StartCreateCrazyZombie();
        // Tested only between rounds of the loop, so a refill can overrun it: pillows that run out
        // at 89 seconds end the fight at about 91.5, not 90.
        var latest = Clock.GameTime + Patience;
        while (!bombs.IsEnd() && Clock.GameTime < latest)
        {
            yield return Wait.Frame;
            if (bombs.IsEmpty)
            {
                yield return Wait.Seconds(RefillTime);
                bombs.ResetClickTime(ad: false);
            }
        }

        bombs.SetHelicopterActive(false);
        zombies.SendTideHome();
        yield return Wait.Seconds(1);
        bombs.ResetGame();
        bombs.Object.Active = false;
        Reward();
    }

    private void Reward()
    {
        // Without a row no box opens, and so no callback would call Leave; it has to happen here.
        if (Row is not { } row)
        {
            Leave();
            return;
        }

        // Stored before the box opens, so that PayReward finds it if the game quits while the box
        // is up.
        unpaid = row;
        Boxes.Open(ScreenStates.EndRewardMessageBox, new MessageBoxArgs
        {
            titleText = Localization.Instance.Get(row.MissionDesc),
            messageText = GoldNumberJsonConverter.ConvertDoubleToString(row.RewardCount),
            iconName = $"{row.IconName}",
            resultCallback = _ => Counters?.BranchMissionRewardTrigger.Invoke(PlayableAction.Play),
            delayedCallback = _ =>
            {
                PayReward();
                Leave();
            },
        });
    }

    /// <summary>Also for those who end the game before the box.</summary>
    private void PayReward()
    {
        if (unpaid is { } row)
        {
            // Cleared before the claim, so the box and the quitting event cannot both claim the
            // same row.
            unpaid = null;
            ClientService.Instance.ServerService?.GetBranchMissionReward(row.Level, row.Round, row.Mission);
        }
    }

    private void Leave()
    {
        isRunning = false;
        App.Current.Get<RenderWorld>().IsCrowded = false;
        ShowCounters(false);
        LevelBgmController.Instance?.ResetBgm();
        SceneCameraController.Instance.SetFocusTarget(new FocusTarget { duration = (float)LookTime });
        // Pops only the state that Begin pushed; if another screen lies on top, that one stays.
        if (Screens.GetPeekStateName() == ScreenStates.EmptyMenu)
        {
            Screens.PopState();
        }
    }

    private static void ShowCounters(bool show)
    {
        if (Counters is { } counters)
        {
            // The count starts again at zero: with 12 zombies the text is "0/12", and without a
            // CreateEnemy it is "0/0".
            counters.ZombiesNumber = string.Create(CultureInfo.InvariantCulture, $"0/{CreateEnemy.Instance?.CrazyZombieCount() ?? 0}");
            (counters.ShowBombProgress, counters.ShowZombies, counters.ShowSurvivorNumber) = (show, show, false);
        }
    }
}
