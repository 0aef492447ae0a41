using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>A mushroom before the wall, which pays gold, or diamonds if it is a golden one. Untouched it is gone after a while.</summary>
public sealed class MushRoom : ErrandTarget
{
    private const string BirthAnim = "Birth";
    private const string SelectedAnim = "Selected";

    private Routine? destroyTask;

    /// <summary>Seconds before it vanishes.</summary>
    public float continueTime { get; init; } = 90;

    public required Animator animator { get; init; }

    /// <summary>Seen while somebody is on his way.</summary>
    public SceneObject? sign { get; init; }

    internal CreateMushRoom? owner { get; set; }

    protected override CharacterActionType Job => CharacterActionType.GetMushRoomReward;

    public override void OnReached() => SceneObject.Destroy(Object);

    protected override void OnCreated() => Await(false);

    protected override void OnDestroyed() => owner?.Recycle(this);

    protected override void OnWanted() => animator.Play(BirthAnim, phase: 0.5f);

    protected override void OnAwaiting(bool somebody)
    {
        animator.Set(SelectedAnim, somebody);
        sign?.Active = somebody;
        destroyTask?.Stop();
        destroyTask = somebody ? null : StartRoutine(Vanish());
    }

    private IEnumerator<Wait> Vanish()
    {
        yield return Wait.Seconds(continueTime);
        SceneObject.Destroy(Object);
    }
}
