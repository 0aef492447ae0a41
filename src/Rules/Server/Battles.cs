/*
 * Runs the challenge stages from unlocking through the start of a fight to its settlement, and
 * pays for idle time and for the box that a won stage leaves. StartChallengeMission notes the
 * stage in CurChallengeID, and ChallengeSettlement later pays for whichever stage stands there.
 * Idle rewards and boxes go through Advertisements.Claim, which repeats its check after an
 * advertisement, so their Pay methods run only on a claim that still holds.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>The challenge stages, what they pay, and what the team earns while it is left alone.</summary>
public sealed class Battles(RuleBook rules) : RuleFamily(rules)
{
    private BattleMessage Record => Player.BattleState;

    /// <summary>The stage that the player would fight next, as his screen shows it; the last one when all are won.</summary>
    private ChallengeMissionData? OpenStage =>
        Tables.challengeMissionDictionary.Values.LastOrDefault(row => State.ChallengeMissions.GetValueOrDefault(row.ItemID) is { State: MissionState.Uncompleted })
        ?? Tables.GetChallengeMissionData(Record.CurChallengeID);

    private BattleTreasureMessage Treasure => Player.BattleTreasure;

    /// <summary>Every stage has its record. The first is open, and so is whatever follows a stage that was won.</summary>
    public void CheckChallengeMission()
    {
        // Carries the result of one row to the next, so the table's order decides what opens. If A
        // is won and B and C are locked and not Default, B opens because of A, while C stays
        // locked because B is not won.
        var opensNext = false;
        foreach (var row in Tables.challengeMissionDictionary.Values)
        {
            if (!State.ChallengeMissions.TryGetValue(row.ItemID, out var stage))
            {
                State.ChallengeMissions.Add(row.ItemID, stage = new ChallengeMissionItem { ItemID = row.ItemID });
            }

            if (stage.State == MissionState.Lock && (row.Default || opensNext))
            {
                stage.State = MissionState.Uncompleted;
            }

            if (stage.State == MissionState.Uncompleted)
            {
                // Later rows overwrite earlier ones, so the last open stage in the table remains.
                // When none is open, the old ID is kept.
                Record.CurChallengeID = row.ItemID;
            }

            opensNext = stage.State == MissionState.Completed;
        }
    }

    public void StartChallengeMission(string challengeID, BattleRequestMessage request)
    {
        if (request.Captain == "" || Record.Settlement != BattleSettlement.None)
        {
            Client.RaiseReplyStartBattleEvent(InventoryResult.Fail);
            return;
        }

        var stages = Tables.challengeMissionDictionary;
        // An unknown ID falls back to the first stage of the table, which therefore must not be
        // empty.
        Record.CurChallengeID = stages.ContainsKey(challengeID) ? challengeID : stages.Keys.First();
        // This also saves the player, and with him the stage chosen just above, so the order of
        // the two steps matters.
        ChangeChallengeTeam(request);
        Client.RaiseReplyStartBattleEvent(InventoryResult.Success);
    }

    public void ChangeChallengeTeam(BattleRequestMessage request)
    {
        if (request.Captain != "")
        {
            Record.CaptainID = request.Captain;
            Record.MemberA = request.MemberA;
            Record.MemberB = request.MemberB;
            All.SaveAndSync(Document.Player);
        }
    }

    public void ChallengeSettlement(BattleSettlement settlement)
    {
        if (settlement == BattleSettlement.Success && Tables.GetChallengeMissionData(Record.CurChallengeID) is { } row)
        {
            // Only these rewards are reported as gained; the special ones below are paid without a
            // report.
            All.Reports.Gained(All.Currencies.Pay(row.Rewards), GainedBy.Battle);
            All.Currencies.Pay(row.SpecialRewards);
            LeaveTreasure(row.TreasureConfigID);
            OpenNext(row);
        }

        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplySettlementBattleEvent(settlement == BattleSettlement.Success ? InventoryResult.Success : InventoryResult.Fail);
    }

    /// <summary>Pays for the minutes that the team was left alone, ten at a time; the client says how many of them are stored.</summary>
    public void ClaimBattleHookReward(bool viewAd, int minute)
    {
        // Stays null without an advertisement, and also when the tables lack the row. In that
        // second case Claim goes on to Watch, which refuses, and the player gets ViewAdFailed.
        var doubling = viewAd ? Tables.GetAdvertisementItemData(AdCategory.BattleDoubleReward) : null;
        if (doubling != null && !All.Advertisements.IsOpen(doubling))
        {
            Client.RaiseReplyClaimBattleHookRewardEvent(InventoryResult.ViewAdFailed, null);
            return;
        }

        All.Advertisements.Claim(
            viewAd ? AdCategory.BattleDoubleReward : AdCategory.None,
            () => OpenStage != null ? InventoryResult.Success : InventoryResult.InvalidItemID,
            Pay,
            result => Client.RaiseReplyClaimBattleHookRewardEvent(result, null));

        // The client's minutes are held between zero and the time since HookStartTime: a claim of
        // 90 after 47.5 minutes gives 47.5, which the cast cuts to 47 before the division by the
        // interval. Math.Max keeps the upper bound from falling below zero when the start lies in
        // the future, since Math.Clamp throws if its bounds are reversed.
        void Pay()
        {
            if (doubling != null)
            {
                // Watch has counted the view but does not start the pause, so it is started here,
                // and the save below keeps it.
                All.Advertisements.Rest(doubling);
                All.Reports.Watched(WatchedFor.IdleBattle, AnalyticsEvent._doublegainonhangup);
            }

            // Minutes that were paid while an advertisement ran are not paid again.
            var units = (int)Math.Clamp(minute, 0, Math.Max((Now - Record.HookStartTime).TotalMinutes, 0)) / Config.BattleHookInterval;
            // The stage is looked up when paying, so one that opened during the advertisement
            // already sets the rewards.
            var rewards = OpenStage?.HookRewards ?? [];
            var reply = new RewardReplyMessage { Rewards = All.Currencies.Pay(rewards, viewAd ? units * 2 : units) };
            All.Reports.Gained(reply.Rewards, GainedBy.IdleBattle);
            // The next claim is measured from here, so a repeated request right afterwards finds
            // hardly any minutes to pay.
            Record.HookStartTime = Now;
            All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
            Client.RaiseReplyClaimBattleHookRewardEvent(InventoryResult.Success, reply);
        }
    }

    /// <summary>The player has seen the box.</summary>
    public void CheckBattleTreasureNewFlag()
    {
        Treasure.NewFlag = false;
        All.SaveAndSync(Document.Player);
    }

    /// <summary>Opens the box that a won stage has left, before its time for an advertisement.</summary>
    public void OpenBattleTreasure()
    {
        // Remembered so that the check can tell after the advertisement whether the same box is
        // still there. If it was opened or replaced meanwhile, the claim is refused with
        // InvalidItemID.
        var itemID = Treasure.ItemID;
        var box = itemID != "" && Tables.GetBattleTreasureData(itemID) is { } row ? Tables.GetBattleTreasureBoxData(row.TreasureBoxID) : null;
        // Decided once, before the claim. A box that falls due while the advertisement runs is
        // still reported as opened by watching.
        var isDue = Now >= Treasure.EndTime;
        All.Advertisements.Claim(
            isDue ? AdCategory.None : AdCategory.BattleTreasure,
            () => box != null && Treasure.ItemID == itemID ? InventoryResult.Success : InventoryResult.InvalidItemID,
            Pay,
            result => Client.RaiseReplyOpenBattleTreasureEvent(result, null, null));

        void Pay()
        {
            if (!isDue)
            {
                All.Reports.Watched(WatchedFor.BattleTreasure, AnalyticsEvent._timegift);
            }

            var reply = new RewardReplyMessage { Rewards = All.Equipment.OpenTreasureBox(box) };
            // An empty ID means that there is no box, so a second request finds none and is
            // refused.
            Treasure.ItemID = "";
            All.SaveAndSync(Document.Player, Document.Inventory);
            Client.RaiseReplyOpenBattleTreasureEvent(InventoryResult.Success, box!.ItemID, reply);
        }
    }

    /// <summary>
    /// There is room for one box, so a new one takes the place of the old. A stage without a
    /// treasure ID leaves the present box and its time untouched. A countdown of 30 set at 12:00
    /// makes the box free to open from 12:30.
    /// </summary>
    private void LeaveTreasure(string treasureID)
    {
        if (treasureID != "" && Tables.GetBattleTreasureData(treasureID) is { } row)
        {
            Treasure.ItemID = row.ItemID;
            Treasure.EndTime = Now.AddMinutes(row.CountDown);
            Treasure.NewFlag = true;
        }
    }

    private void OpenNext(ChallengeMissionData row)
    {
        if (State.ChallengeMissions.TryGetValue(row.ItemID, out var stage))
        {
            stage.State = MissionState.Completed;
        }

        // Only a locked stage is opened, so winning an earlier stage again does not set a
        // completed successor back. CurChallengeID is not moved here; OpenStage finds the new
        // stage by its state.
        if (row.NextItemID != "" && State.ChallengeMissions.TryGetValue(row.NextItemID, out var next) && next.State == MissionState.Lock)
        {
            next.State = MissionState.Uncompleted;
        }
    }
}
