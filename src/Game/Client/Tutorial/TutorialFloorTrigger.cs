using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>As soon as a room has come to a level the street calls for a squad: the way to battles opens, and a lesson shows it.</summary>
public sealed class TutorialFloorTrigger : FloorLevelBinder
{
    protected override void CheckActive(bool init)
    {
        if (floorEntity.CurLevel >= targetLevel && !TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle))
        {
            Turns.Instance.Ask(Trigger);
        }
    }

    private static void Trigger()
    {
        ViewModelManager.Model<MainMenuViewModel>().ShowBattleBtn = true;
        ViewModelManager.Model<FloorViewModel>().ShowFloorInfo(false);
        TutorialManager.Instance.TryNotifyTutorial(GuideStepType.IntroBattle);
    }
}
