using Drossmere.Game.Client.World.Characters;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>Somebody who calls for help: a tap sends one of the people.</summary>
public sealed class NPCOnclickEvent : ErrandTarget
{
    public NPCOnclickEvent() => BranchMission = BranchMission.SaveNPC;

    /// <summary>Who calls.</summary>
    public required NPCController owner { get; init; }

    public override string RewardIcon => owner.Get<CharacterEntity>()?.characterModel?.NestData.IconName ?? base.RewardIcon;

    protected override CharacterActionType Job => CharacterActionType.HelpSomeone;

    public override void OnReached() => owner.Save();

    protected override void OnAwaiting(bool somebody) => owner.Hear(somebody);
}
