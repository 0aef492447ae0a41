/*
 * Counts seconds of play towards a currency reward that can be claimed repeatedly, with the
 * progress kept in Player.LevelUpState. CheckLevelUpState picks the first reward, and
 * SyncLevelUpTime then adds time to it. ClaimLevelUpReward hands Check and Pay to
 * All.Advertisements as callbacks. Pay grants the currency, moves the record on through Advance,
 * and only then saves and replies.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>A reward for time played, again and again.</summary>
public sealed class LevelUpRewards(RuleBook rules) : RuleFamily(rules)
{
    private const int LastLevel = 99999;

    private LevelUpMessage Record => Player.LevelUpState;

    /// <summary>A new player starts with the first reward.</summary>
    public void CheckLevelUpState()
    {
        if (Record.ItemID == "" && Tables.lvUpRewardDictioanry.Values.FirstOrDefault() is { } first)
        {
            Record.ItemID = first.ItemID;
            Record.Level = first.Level;
            Record.Duration = 0;
        }
    }

    /// <summary>Adds seconds of play.</summary>
    public void SyncLevelUpTime(float timeSpan)
    {
        // Zero, negative and NaN values fail this test, so they neither change nor save anything.
        if (timeSpan > 0)
        {
            Record.Duration = Math.Min(Record.Duration + timeSpan, int.MaxValue);
            All.SaveAndSync(Document.Player);
        }
    }

    /// <summary>The plain claim costs a short advertisement too, except the first.</summary>
    public void ClaimLevelUpReward(bool viewAd)
    {
        // At level 1 a plain claim gets None, from level 2 DefaultInterstitial; viewAd gives
        // LevelUp at any level.
        var category = viewAd ? AdCategory.LevelUp : Record.Level <= 1 ? AdCategory.None : AdCategory.DefaultInterstitial;
        All.Advertisements.Claim(category, Check, () => Pay(category), result => Client.RaiseReplyClaimLevelUpRewardEvent(result, null));
    }

    /// <summary>
    /// Time equal to SpendTime is enough; NotEnoughRuble here means too little time played, not too
    /// little money.
    /// </summary>
    private InventoryResult Check() =>
        Tables.GetLevelUpData(Record.ItemID) is not { } row ? InventoryResult.InvalidItemID
        : Record.Duration < row.SpendTime ? InventoryResult.NotEnoughRuble
        : Player.LevelState.State != LevelState.InMain ? InventoryResult.Fail
        : InventoryResult.Success;

    private void Pay(AdCategory category)
    {
        if (category == AdCategory.LevelUp)
        {
            All.Reports.Watched(new adv_action(scene: WatchedFor.TimePlayed, level: Record.Level), AnalyticsEvent._levelreward, AnalyticsEvent._gradereward);
        }
        else if (category == AdCategory.DefaultInterstitial)
        {
            Player.AdState.TotalfullScreenCount++;
            All.Reports.Watched(WatchedFor.ShortBreak, AnalyticsEvent._fullScreen);
        }

        // Relies on Check having found this row, and must come before Advance, which may change
        // ItemID.
        var row = Tables.GetLevelUpData(Record.ItemID)!;
        var amount = BuildingRewards.GetLevelUpReward(row, Player);
        var paid = All.Currencies.Pay([new Reward(ItemType.Currency, row.CurrencyID, amount)], category == AdCategory.LevelUp ? 3 : 1);
        All.Reports.Gained(paid, GainedBy.TimePlayed);
        Advance(row);
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyClaimLevelUpRewardEvent(InventoryResult.Success, new RewardReplyMessage { Rewards = paid });
    }

    /// <summary>The last reward repeats, on ever higher levels.</summary>
    private void Advance(LevelUpRewardData row)
    {
        // Surplus time is lost: with 90 seconds played for a SpendTime of 60, the next reward
        // still starts at 0.
        Record.Duration = 0;
        if (row.NextItemID != "" && Tables.GetLevelUpData(row.NextItemID) is { } next)
        {
            Record.ItemID = next.ItemID;
            Record.Level = next.Level;
        }
        else if (Record.Level < LastLevel)
        {
            // Without a next row ItemID stays, so the same row is paid again while Level climbs to
            // LastLevel and stops.
            Record.Level++;
        }
    }
}
