/*
 * Pays a sign-in reward once a day, with its progress kept in the player's SignState.
 * ClaimSignReward hands Advertisements.Claim a same-day check, the payment and the refusal. Pay
 * advances the day count, sets that day's flag, pays its table row and saves before it replies.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>A reward a day, seven in turn. A missed day is not lost: the next claim pays what comes next.</summary>
public sealed class SignIn(RuleBook rules) : RuleFamily(rules)
{
    private const int Days = 7;

    private SignStateMessage Record => Player.SignState;

    /// <summary>Opens the next day, after the seventh the first.</summary>
    public void ResetDailySign()
    {
        // Both ends of the cycle begin anew: a count of 7 becomes 0 with no flags and day 1
        // current, while a count of 3 keeps its flags and makes day 4 current.
        if (Record.NormalSignDays is 0 or >= Days)
        {
            Record.NormalSignDays = 0;
            Record.SignStateFlag = SignStateFlag.None;
        }

        Record.CurrentState = GetDay(Record.NormalSignDays + 1);
    }

    public void ClaimSignReward(bool viewAd) => All.Advertisements.Claim(
        viewAd ? AdCategory.CheckIn : AdCategory.None,
        () => TimeUtility.IsSameDay(Record.LastSignTime, Now) ? InventoryResult.AlreadyBought : InventoryResult.Success,
        () => Pay(viewAd),
        result => Client.RaiseReplyClaimSignRewardEvent(result, null));

    /// <summary>
    /// Day n is bit n, so day 1 gives 2 and day 7 gives 128.
    /// </summary>
    private static SignStateFlag GetDay(int day) => (SignStateFlag)(1 << day);

    private void Pay(bool viewAd)
    {
        if (viewAd)
        {
            All.Reports.Watched(WatchedFor.SignIn, AnalyticsEvent._checkIn);
        }

        // Without this a count still at 7 would go on to 8, a day outside the cycle.
        if (Record.NormalSignDays >= Days)
        {
            ResetDailySign();
        }

        Record.NormalSignDays++;
        Record.SignStateFlag |= GetDay(Record.NormalSignDays);
        Record.LastSignTime = TimeUtility.SignNow;

        var reply = new RewardReplyMessage();
        if (Tables.GetSignRewardItemData(GetDay(Record.NormalSignDays)) is { } row)
        {
            reply.Rewards = All.Currencies.Pay([row.GetReward()], viewAd ? 2 : 1);
        }

        All.Reports.Send(new sign_data(sign: Record.NormalSignDays));
        All.Reports.Gained(reply.Rewards, GainedBy.SignIn);
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplyClaimSignRewardEvent(InventoryResult.Success, reply);
    }
}
