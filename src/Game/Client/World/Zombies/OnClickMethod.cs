using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The sack that a zombie carries. A tap sends somebody out to fetch it.</summary>
public sealed class OnClickMethod : Component, IPathTarget, IPointerClickHandler
{
    /// <summary>Tells the player that there is something to fetch, until he has sent somebody.</summary>
    public SceneObject? hint { get; init; }

    /// <summary>Somebody is on his way.</summary>
    public bool isClick { get; private set; }

    public SceneObject? Target => !IsDestroyed && Object.ActiveInHierarchy ? Object : null;

    public BranchMission BranchMission => BranchMission.GetBagZombie;

    public CharacterItemModel? ItemModel { get; set; }

    public string RewardIcon => Config.GoldIcon;

    public Action? OnEnd { get; set; }

    private ZombieController Carrier => field ??= Object.GetAbove<ZombieController>()!;

    public void OnPointerClick(PointerEvent pointer) => Fetch(showToast: true);

    /// <summary>Sends somebody, unless the house sleeps.</summary>
    /// <param name="showToast">Tells the player if it does.</param>
    public void Fetch(bool showToast)
    {
        if (!isClick && CharacterEntityController.Instance is { } people && !people.CheckSleeping(showToast)
            && people.AddCharacterAction(CharacterActionType.GetBagZombieReward, this))
        {
            Await(true);
        }
    }

    public void OnCancel() => Await(false);

    protected override void OnEnabled() => Await(false);

    private void Await(bool somebody)
    {
        isClick = somebody;
        hint?.Active = !somebody;
        Carrier.Await(somebody);
    }
}
