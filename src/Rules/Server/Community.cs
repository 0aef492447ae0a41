/*
 * Clears the flags of the community invitations and pays the reward for joining. Both methods work
 * on the Player document and save it themselves.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>The invitations to the players' community.</summary>
public sealed class Community(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>
    /// Serves both as the key of the currency row and as the item named in the reply.
    /// </summary>
    private const string RewardID = "DiscordReward";

    /// <summary>The player has followed an invitation.</summary>
    public void CheckPlayerFlag(PlayerFlagType flagType)
    {
        if (flagType == PlayerFlagType.Discord)
        {
            Player.FlagState.DiscordFlag = false;
        }
        else if (flagType == PlayerFlagType.JoinNow)
        {
            Player.FlagState.JoinNowFlag = false;
        }

        // Another flag type changes nothing, yet the document is still saved.
        All.SaveAndSync(Document.Player);
    }

    /// <summary>Pays only where the second reward lists are off.</summary>
    public void ClaimDiscordReward()
    {
        // A refusal is silent: no reply is raised.
        if (StoredBool.IsTriggered(Config.DiamondABKey) || Tables.GetCurrencyItemData(RewardID) is not { } row)
        {
            return;
        }

        // Adds the row's Amount and then any rows chained to it by Extra. The reply counts units
        // of the row instead: for an Amount of 50 it still says 1.
        All.Currencies.AddCurrency(row);
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyClaimDiscordRewardEvent(InventoryResult.Success, new RewardReplyMessage { Rewards = [new Reward(ItemType.Currency, RewardID, 1)] });
    }
}
