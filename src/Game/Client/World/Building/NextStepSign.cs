using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Lets a room that can be improved say so loudly when it is the next one in reach, and quietly otherwise; to a new player only once he has gold to spend.</summary>
public sealed class NextStepSign : Component
{
    /// <summary>The sign that nobody overlooks.</summary>
    public required SceneObject loud { get; init; }

    public required SceneObject quiet { get; init; }

    protected override void OnUpdate()
    {
        var next = ViewModelManager.Model<FloorViewModel>().NextInReach;
        var isNext = next != null && ReferenceEquals(Object.GetAbove<FloorEntity>()?.floorModel, next);
        var isTaught = TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.Collect);
        (loud.Active, quiet.Active) = (isTaught && isNext, isTaught && !isNext);
    }
}
