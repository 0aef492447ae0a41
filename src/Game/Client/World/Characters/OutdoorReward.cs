using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>The reward for something that people have found or done: the server pays it, the player sees it rise.</summary>
internal static class OutdoorReward
{
    public static void Claim(BranchMission mission, Vector3 place)
    {
        var player = PlayerCharacter.Instance.PlayerMsg;
        var (level, round) = (player.LevelState.Level, player.LevelState.Round);
        if (BuildingRewards.GetOutdoorRow(player, level, round, mission) is not { } row)
        {
            return;
        }

        // Computed before the request, since the payment may already raise the next reward.
        var amount = BuildingRewards.GetOutdoorReward(row, player, BagManager.Instance.InventoryMsg);
        var isGold = row.RewardType == CurrencyType.Gold;
        RewardPopManager.Instance.DoRewardPop(isGold ? Config.GoldIcon : Config.DiamondIcon, amount, place, isGold && PlayerCharacter.Instance.IsDoubleIncome);
        GameAudioManager.Instance.PlaySingleAudio(isGold ? AudioName.GetGold : AudioName.GetDiamond);
        ClientService.Instance.ServerService?.GetBranchMissionReward(level, round, mission);
        if (mission is BranchMission.GetMushroom or BranchMission.GetBagZombie)
        {
            var found = mission == BranchMission.GetMushroom ? new process(mush: 1) : new process(kill: 1);
            PlayerCharacter.Instance.Report(found);
        }
    }
}
