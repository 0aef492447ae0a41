using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>In a house with this room there are battles, and as soon as it has come to a level a lesson shows the way to them.</summary>
public sealed class TutorialFloorTrigger : FloorLevelBinder
{
    protected override void CheckActive(bool init)
    {
        if (TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle))
        {
            return;
        }

        Turns.Instance.Ask(this, static () => ViewModelManager.Model<MainMenuViewModel>().ShowBattleBtn = true);
        if (floorEntity.CurLevel >= targetLevel)
        {
            Turns.Instance.Ask(this, Teach);
        }
    }

    private static void Teach()
    {
        ViewModelManager.Model<FloorViewModel>().ShowFloorInfo(false);
        TutorialManager.Instance.TryNotifyTutorial(GuideStepType.IntroBattle);
    }
}
