using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The sack that a zombie carries, as something to fetch.</summary>
public sealed class OnClickMethod : ErrandTarget
{
    public OnClickMethod() => BranchMission = BranchMission.GetBagZombie;

    /// <summary>Tells the player that there is something to fetch, until he has sent somebody.</summary>
    public SceneObject? hint { get; init; }

    /// <summary>Tells him from then on that somebody is coming. A carrier has a sign of his own.</summary>
    public SceneObject? answer { get; init; }

    protected override CharacterActionType Job => CharacterActionType.GetBagZombieReward;

    /// <summary>None for one who only plays a part in a lesson.</summary>
    private ZombieController? Carrier => field ??= Object.GetAbove<ZombieController>();

    public override void OnReached()
    {
        Carrier?.Release();
        Object.GetAbove<StoryZombie>()?.Die();
    }

    protected override void OnEnabled() => Await(false);

    protected override void OnAwaiting(bool somebody)
    {
        hint?.Active = !somebody;
        answer?.Active = somebody;
        Carrier?.Await(somebody);
    }
}
