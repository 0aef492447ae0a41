using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Brings the zombie of a lesson once a mission is done, and begins the lesson when he is there.</summary>
public sealed class TutorialCreateZombie : Component
{
    private TutorialBagZombieController? zombie;

    public required ConditionTutorialStage stage { get; init; }

    public required GuideStepType step { get; init; }

    public required int unlockMission { get; init; }

    public required Template zombieTemplate { get; init; }

    /// <summary>Where he comes from, beyond the picture.</summary>
    public required Vector3 startPos { get; init; }

    protected override void OnUpdate()
    {
        var tutorial = TutorialManager.Instance;
        if (!tutorial.InitConditionFlag || GameStateManager.Instance.TryGetMissionModel(unlockMission) is not { IsDone: true })
        {
            return;
        }

        if (tutorial.CheckConditionStageStateComplete(stage))
        {
            Enabled = false;
        }
        else if (zombie is { isDie: true } && !tutorial.InTutorialStage(stage))
        {
            // The player has had his sack fetched before anybody told him how.
            tutorial.SaveConditonTutorialState(stage);
        }
        else if (zombie.Alive() is not { } here)
        {
            zombie = zombieTemplate.MakeAt(SceneCameraController.OutOfSight(startPos), parent: Object).Get<TutorialBagZombieController>();
        }
        else if (here.IsThere)
        {
            tutorial.TryNotifyTutorial(step);
        }
    }
}
