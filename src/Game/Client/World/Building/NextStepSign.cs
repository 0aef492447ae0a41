using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Lets a room that can be improved say so loudly when it is the next one in reach, and quietly otherwise.</summary>
public sealed class NextStepSign : Component
{
    /// <summary>The sign that nobody overlooks.</summary>
    public required SceneObject loud { get; init; }

    public required SceneObject quiet { get; init; }

    protected override void OnUpdate()
    {
        var next = ViewModelManager.Instance?.GetViewModel<FloorViewModel>()?.NextInReach;
        var isNext = next != null && ReferenceEquals(Object.GetAbove<FloorEntity>()?.floorModel, next);
        (loud.Active, quiet.Active) = (isNext, !isNext);
    }
}
