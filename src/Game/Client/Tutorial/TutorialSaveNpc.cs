using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>
/// Lets somebody call for help before the house as soon as the player can send one of his people, until he lives there. When
/// the house is left he runs off, and calls again at the next.
/// </summary>
public sealed class TutorialSaveNpc : Component
{
    /// <summary>Seconds after the level is there: whoever has just come home looks at that first.</summary>
    private const float QuietTime = 1.5f;

    private NPCController? caller;
    private Timer quiet = new(QuietTime);

    public string unlockCharacterID { get; init; } = "Catherine";

    /// <summary>The mission after which he comes.</summary>
    public int unlockMission { get; init; } = Milestone.Dairy;

    /// <summary>The talk when he is inside.</summary>
    public string dialogueID { get; init; } = "Save_Catherine";

    public required CreateSaveNPC createSaveNpc { get; init; }

    private static CharacterEntityController? People => CharacterEntityController.Instance;

    private bool IsMissing => BagManager.Instance.CharacterItemModels.GetValueOrDefault(unlockCharacterID) is { Unlocked: false };

    private bool IsDue =>
        GameStateManager.Instance.TryGetMissionModel(unlockMission) is { IsDone: true }
        && SceneSwitchController.Instance.IsReady && SceneSwitchController.IsQuiet
        && People is { LeadEntity: not null } people && !people.CheckSleeping(showToast: false);

    protected override void OnUpdate()
    {
        if (!IsMissing)
        {
            if (TutorialManager.Instance.InitConditionFlag && !TutorialManager.Instance.InTutorialStage(ConditionTutorialStage.SaveNpc))
            {
                // The lesson also counts for players who let him in before it began.
                TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.SaveNpc);
                Enabled = false;
            }
        }
        else if (caller.Alive() == null)
        {
            WaitForQuiet();
        }
        else if (People is { StartEvacuate: true } && caller is { IsSaved: false })
        {
            caller.RunOff(createSaveNpc.startPos);
            caller = null;
        }
        else if (caller is { isOver: true })
        {
            TutorialManager.Instance.TryNotifyTutorial(GuideStepType.IntroSaveNpc);
        }
    }

    private void WaitForQuiet()
    {
        if (!IsDue)
        {
            quiet.Reset();
            return;
        }

        quiet.Update();
        if (quiet.IsEnd && !Turns.Instance.IsHeld && ScreenManagerEx.Instance.AllClose())
        {
            quiet.Reset();
            caller = createSaveNpc.CreateNPC(unlockCharacterID, dialogueID);
            caller?.onGoInBuiding = SceneSwitchController.CheckDaySign;
        }
    }
}
