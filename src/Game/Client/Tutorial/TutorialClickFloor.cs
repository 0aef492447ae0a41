using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Taps a room for a lesson.</summary>
public class TutorialClickFloor : Component, ITutorialTrigger
{
    public required FloorEntity floorEntity { get; init; }

    /// <summary>What must be true for it.</summary>
    public Func<bool>? condition { get; init; }

    public bool CanTrigger => condition?.Invoke() != false;

    public Action? TutorialCompleted { protected get; set; }

    public virtual void SetTrigger()
    {
        floorEntity.Click();
        TutorialCompleted?.Invoke();
    }
}

/// <summary>Sends people for the gold of a room; the lesson goes on when it is there.</summary>
public sealed class TutorialCollect : TutorialClickFloor
{
    public override void SetTrigger()
    {
        if (TutorialCompleted is { } completed)
        {
            CharacterEntityController.Instance?.OnNextCollected(completed);
        }

        floorEntity.floorModel?.RquestCollect();
    }
}
