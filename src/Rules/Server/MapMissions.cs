/*
 * Keeps one record for each place on the map and leads it from None to Doing and, once the reward
 * is paid, back to None. That an expedition is back isn't stored: it follows from comparing
 * CompleteTime with now, so time also counts while the game is closed. CheckMapMissions has to run
 * first, as the other methods only look records up and never create them.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Expeditions to the places on the map. They take their time and bring diamonds.</summary>
public sealed class MapMissions(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>So much sooner an expedition is back for a commercial.</summary>
    public static readonly TimeSpan Shortcut = TimeSpan.FromMinutes(30);

    /// <summary>Every place on the map has its record, and no other place has one.</summary>
    public void CheckMapMissions()
    {
        // ToList takes a copy because the loop changes the very dictionary that Except reads. With
        // places 1, 2, 3 in the table and records 2, 3, 4, this loop adds 1 and the next removes
        // 4.
        foreach (var level in Tables.mapDataDictionary.Keys.Except(State.MapMissionDatas.Keys).ToList())
        {
            State.MapMissionDatas.Add(level, new MapMissionMessage { Level = level });
        }

        foreach (var level in State.MapMissionDatas.Keys.Except(Tables.mapDataDictionary.Keys).ToList())
        {
            State.MapMissionDatas.Remove(level);
        }
    }

    public void StartMapMission(int level)
    {
        // Only a place at rest can be started. An expedition that is out, or back but unclaimed,
        // is left as it is, and the client gets no answer.
        if (Tables.GetChapterData(level) is { } place && State.MapMissionDatas.TryGetValue(level, out var mission) && mission.State == MapMissionState.None)
        {
            mission.State = MapMissionState.Doing;
            mission.IsNew = false;
            // The first expedition is told by the tutorial bit for map missions still being unset;
            // Absence may then give another duration.
            mission.CompleteTime = Now + place.Absence(isFirst: (State.TutorialFlag & (ulong)ConditionTutorialStage.MapMission) == 0);
            All.SaveAndSync(Document.State);
        }
    }

    /// <summary>Pays what an expedition has brought that is back, once.</summary>
    public void GetMapMissionReward(OfflineRewardState rewardState, int level)
    {
        if (Tables.GetChapterData(level) is not { } place || !State.MapMissionDatas.TryGetValue(level, out var mission))
        {
            Reply(OfflineRewardResult.InvalidAdID);
            return;
        }

        if (!IsBack())
        {
            Reply(OfflineRewardResult.AdNotValid);
        }
        else if (rewardState == OfflineRewardState.Normal)
        {
            All.Reports.Gained(CurrencyType.Diamond, place.Diamond, GainedBy.Expedition);
            Reply(OfflineRewardResult.Success);
            Pay(place.Diamond);
        }
        else if (rewardState == OfflineRewardState.ViewAd)
        {
            // The commercial ends later, so the payment is handed over as a callback. Only
            // NotReady is passed on as such; other failures become InvalidAdID.
            All.Advertisements.Watch(AdCategory.DoubleMapMissionReward, PayTwice, result =>
                Reply(result == AdsResult.NotReady ? OfflineRewardResult.AdNotReady : OfflineRewardResult.InvalidAdID));
        }

        // The exact moment of return already counts as back. Without the check for None, a place
        // at rest with an old CompleteTime would pay again.
        bool IsBack() => mission.State != MapMissionState.None && mission.CompleteTime <= Now;

        void Reply(OfflineRewardResult result) => Client.RaiseReplyClaimMapMissionRewardEvent(result, level);

        void Pay(int diamonds)
        {
            // This makes the reward a single one: a second claim finds None, and IsBack is false.
            mission.State = MapMissionState.None;
            All.Currencies.AddDiamond(diamonds);
            All.SaveAndSync(Document.Player, Document.State);
        }

        void PayTwice()
        {
            // It may have been claimed while the player watched.
            if (!IsBack())
            {
                Reply(OfflineRewardResult.AdNotValid);
                return;
            }

            // For a place worth 15 diamonds this pays 30, and the report below names the same 30.
            Pay(place.Diamond * 2);
            All.Reports.Watched(WatchedFor.Expedition, AnalyticsEvent._exploredoubleincome);
            All.Reports.Gained(CurrencyType.Diamond, place.Diamond * 2, GainedBy.Expedition);
            Reply(OfflineRewardResult.Success);
        }
    }

    /// <summary>An advertisement brings an expedition back half an hour earlier.</summary>
    public void ReduceMapMissionTime(int level)
    {
        All.Advertisements.Watch(AdCategory.ReduceMapMissionTime, Reduce, result =>
        {
            if (result == AdsResult.NotReady)
            {
                Client.RaiseReplyReduceMapMissionTimeEvent(OfflineRewardResult.InvalidAdID);
            }
        });

        void Reduce()
        {
            // Looked up only after the commercial, when the expedition may already have been
            // claimed. In that case nothing is shortened.
            if (State.MapMissionDatas.TryGetValue(level, out var mission) && mission.State == MapMissionState.Doing)
            {
                // The time may fall into the past: with 20 minutes left it lies 10 minutes back,
                // and the reward can be claimed at once.
                mission.CompleteTime -= Shortcut;
                All.Reports.Watched(WatchedFor.ShorterExpedition, AnalyticsEvent._explorereducetime);
                All.SaveAndSync(Document.State);
            }
        }
    }
}
