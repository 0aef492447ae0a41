using System.Numerics;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>How a step is shown, and what follows on it.</summary>
public sealed partial class TutorialManager
{
    /// <summary>After a tap, so that one sees what it did.</summary>
    private const double Pause = 0.3;

    /// <summary>So many seconds a step waits for what it is about; then others get their turn.</summary>
    private const double Patience = 20;

    /// <summary>A step that could not be shown is tried again after so many seconds.</summary>
    private const double Rest = 5;

    /// <summary>How far a new player comes is told by numbers.</summary>
    private static readonly Dictionary<GuideStepType, string> Reports = new()
    {
        [GuideStepType.ClickLead] = "107",
        [GuideStepType.ClickFloor] = "108",
        [GuideStepType.IntroCollect] = "109",
        [GuideStepType.ClickBaseFloor] = "110",
        [GuideStepType.ClickBuild] = "111",
        [GuideStepType.IntroBagZombie] = "112",
        [GuideStepType.ClickZombie] = "113",
        [GuideStepType.IntroBattle] = "201",
        [GuideStepType.ClickBattle] = "202",
        [GuideStepType.StartBattle] = "203",
        [GuideStepType.IntroShop] = "205",
        [GuideStepType.CloseBattle] = "206",
        [GuideStepType.ClickShop] = "207",
        [GuideStepType.ClickTreasure] = "208",
        [GuideStepType.IntroEquipment] = "211",
        [GuideStepType.ClickCharacterMenu] = "212",
        [GuideStepType.ClickLeader] = "213",
        [GuideStepType.ChangeWeapon] = "214",
        [GuideStepType.ClickChange] = "215",
        [GuideStepType.EquipWeapon] = "216",
        [GuideStepType.IntroUpgradeWeapon] = "217",
        [GuideStepType.IntroUpgrade] = "219",
        [GuideStepType.ClickMenu_UpCharacter] = "220",
        [GuideStepType.UpgradeBattleLeader] = "221",
        [GuideStepType.ClickWeapon_UpEquipment] = "222",
        [GuideStepType.UpgradeEquipment] = "223",
        [GuideStepType.ClickSelectMember] = "224",
        [GuideStepType.SelectMember] = "225",
        [GuideStepType.CloseSelectMember] = "226",
    };

    private Routine? lesson;

    private void Show(TutorialPlace place)
    {
        currentConfig = place;
        lesson = StartRoutine(Teach(place));
    }

    private IEnumerator<Wait> Teach(TutorialPlace place)
    {
        var step = place.Step;
        ScreenManagerEx.Instance.SetCanvasActive(!step.disableUI);
        if (step.focusTarget != null)
        {
            SceneCameraController.Instance.SetFocusTarget(step.focusTarget);
        }

        if (BoxOf(place) is { } box)
        {
            yield return Wait.For(OpenBox(place, box));
            yield break;
        }

        if (step.introStep.HasFlag(StepAction.Intro))
        {
            yield return Wait.For(layer.Say(step.speaker, Localization.Instance.Get($"Tutorial.{step.stepType}") ?? "", step.isTextLow, step.skipDelay, isLast: plan.After(place) == null && !step.disableUI));
        }

        for (var taps = 0; taps < step.repeatCount; taps++)
        {
            yield return Wait.For(TakeTap(place));
        }

        if ((step.introStep & (StepAction.Dialogue | StepAction.PicDialogue)) != 0)
        {
            yield return Wait.For(Talk(step));
        }
        else if (NeedsBinder(place) && step.repeatCount == 0)
        {
            yield return Wait.For(Await(place, static (item, next) => item.OnTriggerTutorial(next)));
        }

        End(place);
    }

    /// <summary>Points at what the step is about until the player taps it, and lets it do what a tap does there.</summary>
    private IEnumerator<Wait> TakeTap(TutorialPlace place)
    {
        yield return Wait.For(Await(place, (item, next) =>
        {
            layer.TurnTo(item);
            item.OnTriggerTutorial(next);
        }));
        if (BinderOf(place.Step) is { } target)
        {
            bool CanTap() => target.ValidTutorialState() && IsOpen(place.Step) && IsSeen(target.GetTarget().Place);
            yield return Wait.For(layer.Point(target, !place.Step.disableHand, CanTap));
            if (CanTap())
            {
                var isDone = !target.IsOverrideNextStep();
                target.OverrideNextStep(() => isDone = true);
                target.OnClick();
                yield return Wait.RealSeconds(Pause);
                if (plan.After(place) == null)
                {
                    // Nobody needs to watch to the end.
                    layer.Hide();
                }
                else if (!isDone && !place.Step.disableUI)
                {
                    layer.TurnTo(target);
                }

                yield return Wait.Until(() => isDone || !IsThere(target));
                layer.Hide();
                if (isDone)
                {
                    yield break;
                }
            }
        }

        // It has gone in the meantime: the step comes again when it is back.
        GiveUp(place);
    }

    internal static bool IsSeen(Vector2 pixel) => pixel.X >= 0 && pixel.Y >= 0 && pixel.X < App.Current.Input.ScreenSize.X && pixel.Y < App.Current.Input.ScreenSize.Y;

    private static bool IsThere(ITutorialBinder item) => item is not Component { IsDestroyed: true };

    /// <summary>Waits until what the step is about is there, and then for its answer; not when the player has gone elsewhere.</summary>
    private IEnumerator<Wait> Await(TutorialPlace place, Action<ITutorialBinder, Action> ask)
    {
        var latest = Clock.RealTime + (CheckConditionStageStateComplete(place.Stage.stage) ? Pause : Patience);
        yield return Wait.Until(() => BinderOf(place.Step) != null || Clock.RealTime > latest || !IsOpen(place.Step));
        if (BinderOf(place.Step) is { } item)
        {
            var isDone = false;
            ask(item, () => isDone = true);
            yield return Wait.Until(() => isDone || !IsThere(item));
            if (isDone)
            {
                yield break;
            }
        }

        if (!CheckConditionStageStateComplete(place.Stage.stage) && IsOpen(place.Step))
        {
            Log.Warning($"The step {place.Step.stepType} has nothing to show and waits until it has");
        }

        GiveUp(place);
    }

    /// <summary>Lets others have their turn; the step comes again when it can be shown.</summary>
    private void GiveUp(TutorialPlace place)
    {
        lesson?.Stop();
        layer.Hide();
        ScreenManagerEx.Instance.SetCanvasActive(true);
        currentConfig = null;
        if (!CheckConditionStageStateComplete(place.Stage.stage))
        {
            Enqueue(place, Rest);
        }
    }

    /// <summary>Goes on at once when there is nothing to tell.</summary>
    private static IEnumerator<Wait> Talk(TutorialStepConfig step)
    {
        var isOver = false;
        var isNews = step.introStep.HasFlag(StepAction.Dialogue);
        var talks = ViewModelManager.Model<DialogueViewModel>();
        var isOpen = isNews
            ? talks.OpenNewsMenu(step.dialogueID, () => isOver = true, App.Current.Scenes.Single<TutorialTimeline>())
            : talks.OpenCharacterDialogue(step.dialogueID, () => isOver = true);
        yield return Wait.Until(() => isOver || !isOpen);
    }

    private void End(TutorialPlace place)
    {
        ScreenManagerEx.Instance.SetCanvasActive(true);
        currentConfig = null;
        if (place.Step.checkPoint)
        {
            SaveConditonTutorialState(place.Stage.stage);
        }

        if (place.Step.isNews)
        {
            StoredBool.SetTriggered(ToldKey(place.Step.stepType), true);
        }

        if (Reports.TryGetValue(place.Step.stepType, out var number))
        {
            AnalyticsManager.Instance.SendGuide(number);
        }

        if (plan.After(place) is { } next)
        {
            GoOn(next);
        }
    }

    /// <summary>Shows the next step at once where it can be shown, before anything else has its turn.</summary>
    private void GoOn(TutorialPlace next)
    {
        if (next.Step.interrupt || next.Step.activeDelay > 0 || !IsOpen(next.Step))
        {
            Promise(next);
        }
        else
        {
            Show(next);
        }
    }
}
