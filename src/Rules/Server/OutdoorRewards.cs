/*
 * Pays for one outdoor mission per request and answers it. The row for the level, round and
 * mission decides the currency; without a row the request is refused before anything changes.
 * After paying, the event goes to the missions and the gain to the reports, then the player is
 * saved and pushed, and the reply comes last.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Pays for what residents do around the building: mushrooms, rescues, burgers.</summary>
public sealed class OutdoorRewards(RuleBook rules) : RuleFamily(rules)
{
    public void GetBranchMissionReward(int level, int round, BranchMission mission)
    {
        if (BuildingRewards.GetOutdoorRow(Player, level, round, mission) is not { } row)
        {
            Client.RaiseReplyGetBranchMissionRewardEvent(InventoryResult.InvalidItemID, level, round, mission);
            return;
        }

        long amount = BuildingRewards.GetOutdoorReward(row, Player, Inventory);
        if (row.RewardType == CurrencyType.Diamond)
        {
            All.Currencies.AddDiamond(amount);
        }
        else
        {
            // Only gold is doubled, never diamonds: 50 becomes 100, and the report carries the 100
            // too.
            amount *= All.Boosts.IsDoubleIncome ? 2 : 1;
            All.Currencies.AddGold(amount);
        }

        CountAndReport(mission, row.RewardType, amount);
        // State is not saved here. If the event moved a mission, HasMoved stays set and
        // RuleBook.Run saves State when the outermost run ends.
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyGetBranchMissionRewardEvent(InventoryResult.Success, level, round, mission);
    }

    private void CountAndReport(BranchMission mission, CurrencyType currency, long amount)
    {
        // KPIType.None makes PostEvent return at once, and scene 0 keeps the gain out of the
        // reports, so a mission unknown here is still paid but neither counted nor reported.
        var (counted, scene) = mission switch
        {
            BranchMission.GetMushroom => (KPIType.NormalMushroom, GainedBy.Mushroom),
            BranchMission.GoldMushroom => (KPIType.DiamondMushroom, GainedBy.Mushroom),
            BranchMission.GetBagZombie => (KPIType.BagZombie, GainedBy.SackOfAZombie),
            BranchMission.Hamburger => (KPIType.None, GainedBy.Hamburger),
            BranchMission.SaveNPC => (KPIType.None, GainedBy.Rescue),
            _ => (KPIType.None, 0),
        };
        All.Objectives.PostEvent(counted, 1, 0);
        if (scene != 0)
        {
            All.Reports.Gained(currency, amount, scene);
        }
    }
}
