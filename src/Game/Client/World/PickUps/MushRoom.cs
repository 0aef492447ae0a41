using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>A mushroom before the wall. A tap sends somebody out to pick it; untouched it is gone after a while.</summary>
public sealed class MushRoom : Component, IPathTarget, IPointerClickHandler
{
    private const string BirthAnim = "Birth";
    private const string SelectedAnim = "Selected";

    private Routine? destroyTask;

    /// <summary>Seconds before it vanishes.</summary>
    public float continueTime { get; init; } = 90;

    /// <summary>Pays gold, or diamonds if it is a golden one.</summary>
    public BranchMission BranchMission { get; init; }

    public required Animator animator { get; init; }

    /// <summary>Somebody is on his way.</summary>
    public bool isClick { get; private set; }

    public SceneObject? Target => IsDestroyed ? null : Object;

    public CharacterItemModel? ItemModel { get; set; }

    public string RewardIcon => BranchMission == BranchMission.GoldMushroom ? Config.DiamondIcon : Config.GoldIcon;

    public Action? OnEnd { get; set; }

    internal CreateMushRoom? owner { get; set; }

    public void OnPointerClick(PointerEvent pointer) => Pick(showToast: true);

    /// <summary>Sends somebody, unless the house sleeps.</summary>
    /// <param name="showToast">Tells the player if it does.</param>
    public void Pick(bool showToast)
    {
        if (CharacterEntityController.Instance is not { } people || people.CheckSleeping(showToast))
        {
            return;
        }

        animator.Play(BirthAnim, phase: 0.5f);
        if (!isClick && people.AddCharacterAction(CharacterActionType.GetMushRoomReward, this))
        {
            Await(true);
        }
    }

    public void OnCancel() => Await(false);

    protected override void OnCreated() => Await(false);

    protected override void OnDestroyed() => owner?.RecycleMushroom(this);

    private void Await(bool somebody)
    {
        isClick = somebody;
        animator.Set(SelectedAnim, somebody);
        destroyTask?.Stop();
        destroyTask = somebody ? null : StartRoutine(Vanish());
    }

    private IEnumerator<Wait> Vanish()
    {
        yield return Wait.Seconds(continueTime);
        SceneObject.Destroy(Object);
    }
}
