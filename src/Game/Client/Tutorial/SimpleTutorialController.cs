using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Shows a hand until the player has done by himself what it does. Nothing waits for that, and it gives way to lessons and boxes.</summary>
public sealed class SimpleTutorialController : Component
{
    public required SceneObject tutorialHand { get; init; }

    public required ConditionTutorialStage tutorial { get; init; }

    protected override void OnUpdate() => tutorialHand.Active = CheckCondition();

    private bool CheckCondition() =>
        TutorialManager.Instance is { InitConditionFlag: true } lessons && lessons.IsTutorialIdle() && ScreenManagerEx.Instance?.AllClose() == true && !lessons.CheckConditionStageStateComplete(tutorial);
}
