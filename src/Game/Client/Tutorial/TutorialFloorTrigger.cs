using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>The street calls for a squad, again if need be, when a room has come to the level from which it waits for that.</summary>
public sealed class TutorialFloorTrigger : FloorLevelBinder
{
    private bool triggered;

    /// <summary>Opens the way to battles and asks for the lesson about them.</summary>
    public static void CallForSquad()
    {
        ViewModelManager.Instance?.GetViewModel<MainMenuViewModel>()?.ShowBattleBtn = true;
        ViewModelManager.Instance?.GetViewModel<FloorViewModel>()?.ShowFloorInfo(false);
        TutorialManager.Instance?.TryNotifyTutorial(GuideStepType.IntroBattle);
    }

    protected override void CheckActive(bool init)
    {
        if (triggered || floorEntity.CurLevel < targetLevel || TutorialManager.Instance?.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle) != false)
        {
            return;
        }

        triggered = true;
        if (ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.FloorMenu)
        {
            ScreenManagerEx.Instance.PopState();
        }

        ScreenManagerEx.Instance?.PendingAction(CallForSquad);
    }
}
