using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>A step that lasts until somebody has brought a room to a level.</summary>
public sealed class TutorialFloorLevel : Component, ITutorialBinder
{
    public required GuideStepType stepType { get; init; }

    public required FloorEntity floorEntity { get; init; }

    public int targetLevel { get; init; } = 1;

    public GuideStepType Step() => stepType;

    public bool ValidTutorialState() => floorEntity.floorModel != null;

    public void OnTriggerTutorial(Action completed) => StartRoutine(Await(completed));

    protected override void OnEnabled() => TutorialManager.Instance.RegisterTutorialItem(this);

    protected override void OnDisabled() => TutorialManager.Instance.UnregisterTutorialItem(this);

    private IEnumerator<Wait> Await(Action completed)
    {
        yield return Wait.Until(() => floorEntity.floorModel!.RealLevel >= targetLevel);
        completed();
    }
}
