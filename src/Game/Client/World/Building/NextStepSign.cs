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

    /// <summary>The price is still too high.</summary>
    public required SceneObject resting { get; init; }

    protected override void OnUpdate()
    {
        var floor = Object.GetAbove<FloorEntity>()?.floorModel;
        var isTaught = TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.Collect);
        var isNext = floor != null && ReferenceEquals(floor, ViewModelManager.Model<FloorViewModel>().NextInReach);
        var isPayable = floor is { CanAfford: true };
        (loud.Active, quiet.Active, resting.Active) = (isTaught && isNext, isTaught && !isNext && isPayable, isTaught && !isNext && !isPayable);
    }
}
