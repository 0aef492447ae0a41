/*
 * Runs an event that moves each floor between two states. CheckDevilReward sets a rested floor to
 * CanShoot, StartDevilReward uses that up and begins the next rest, and SettleDevilReward pays by
 * the outcome. The rest time and the rewards both come from the row of the level the player is in
 * at the time of the call.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>The troublemaker who comes to a floor now and then, and pays when he is chased away in time.</summary>
public sealed class DevilRewards(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>Lets the event start at a floor once it has rested since the last one.</summary>
    public void CheckDevilReward(long instanceID)
    {
        if (!Inventory.FloorItems.TryGetValue(instanceID, out var floor))
        {
            Client.RaiseReplyCheckCheckDevilRewardEvent(InventoryResult.InvalidInstanceID, null, default);
            return;
        }

        // The order matters: a floor that is already open is reported before its rest is looked
        // at. NotEnoughRuble here means that the floor is still resting. With a CoolDown of 300, a
        // floor last started 200 seconds ago is refused, and one at exactly 300 is let through.
        var result = floor.ShootState == ShootDevilState.CanShoot ? InventoryResult.AlreadyBought
            : Tables.GetDevilRewardData(Player.LevelState.ItemID) is not { } row ? InventoryResult.InvalidItemID
            : Now - floor.LastShootDevil < TimeSpan.FromSeconds(row.CoolDown) ? InventoryResult.NotEnoughRuble
            : InventoryResult.Success;
        if (result == InventoryResult.Success)
        {
            floor.ShootState = ShootDevilState.CanShoot;
            All.SaveAndSync(Document.Inventory);
        }

        Client.RaiseReplyCheckCheckDevilRewardEvent(result, floor.BuildingName, floor.Pos);
    }

    /// <summary>
    /// Works only after CheckDevilReward has opened the floor; a second start fails until it is
    /// opened again.
    /// </summary>
    public void StartDevilReward(long instanceID)
    {
        if (!Inventory.FloorItems.TryGetValue(instanceID, out var floor))
        {
            Client.RaiseReplyStartDevilRewardEvent(InventoryResult.InvalidInstanceID, null, default);
            return;
        }

        var result = floor.ShootState == ShootDevilState.CanShoot ? InventoryResult.Success : InventoryResult.Fail;
        if (result == InventoryResult.Success)
        {
            floor.ShootState = ShootDevilState.CoolDown;
            // The rest counts from the start of the event, not from its settlement.
            // ClockCorrection pulls this time back if it lies in the future, since the floor would
            // otherwise rest until the clock caught up.
            floor.LastShootDevil = Now;
            All.SaveAndSync(Document.Inventory);
        }

        Client.RaiseReplyStartDevilRewardEvent(result, floor.BuildingName, floor.Pos);
    }

    /// <summary>Pays for a success; the reply lists the rewards in any case.</summary>
    public void SettleDevilReward(bool success)
    {
        if (Tables.GetDevilRewardData(Player.LevelState.ItemID) is not { } row)
        {
            Client.RaiseReplySettleDevilRewardEvent(InventoryResult.InvalidItemID, null);
            return;
        }

        var reply = new RewardReplyMessage();
        reply.Rewards.AddRange(row.Rewards);
        if (success)
        {
            // Pay only changes the documents in memory, so the save has to come after it.
            All.Currencies.Pay(row.Rewards);
            All.Reports.Gained(row.Rewards, GainedBy.Devil);
            All.SaveAndSync(Document.Player);
        }

        Client.RaiseReplySettleDevilRewardEvent(success ? InventoryResult.Success : InventoryResult.Fail, reply);
    }
}
