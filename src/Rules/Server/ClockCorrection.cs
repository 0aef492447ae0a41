using Drossmere.Rules.Data;

namespace Drossmere.Rules.Server;

/// <summary>
/// For a clock that was ahead and is set right again: nothing has happened later than now, and nothing takes longer than if
/// it began now. Else gold and expeditions would come no more until the wrong time is reached.
/// </summary>
public sealed class ClockCorrection(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>Clocks are also set right by a few seconds, which nobody notices.</summary>
    private static readonly TimeSpan Noticeable = TimeSpan.FromMinutes(1);

    private DateTime lastLook = Now;

    /// <summary>Whether the clock has been set back since this was last asked.</summary>
    public bool IsDue()
    {
        var before = lastLook;
        lastLook = Now;
        return before - lastLook > Noticeable;
    }

    public void Correct()
    {
        Player.GoldSavePoint = NotAfterNow(Player.GoldSavePoint);
        Player.FirstLogin = NotAfterNow(Player.FirstLogin);
        Player.LastLogin = NotAfterNow(Player.LastLogin);
        Player.SignState.LastSignTime = NotAfterNow(Player.SignState.LastSignTime);
        Player.TimeState.StartTime = NotAfterNow(Player.TimeState.StartTime);
        Player.HeartState.RefillStartTime = NotAfterNow(Player.HeartState.RefillStartTime);
        Player.BattleState.HookStartTime = NotAfterNow(Player.BattleState.HookStartTime);
        Player.LevelBranchState.StartTime = NotAfterNow(Player.LevelBranchState.StartTime);
        Player.LevelBranchState.EndTime = NotAfterNow(Player.LevelBranchState.EndTime);
        foreach (var floor in Inventory.FloorItems.Values)
        {
            floor.LastCollectTime = NotAfterNow(floor.LastCollectTime);
            floor.LastShootDevil = NotAfterNow(floor.LastShootDevil);
        }

        foreach (var offer in State.AdItemStates.Values)
        {
            offer.StartTime = NotAfterNow(offer.StartTime);
        }

        var boosts = Player.AdbuffState;
        boosts.DoubleIncomeDate = Within(TimeSpan.FromMinutes(Config.MaxDoubleIncomeMinutes), boosts.DoubleIncomeDate);
        boosts.CutTimeCostDate = Within(TimeSpan.FromMinutes(Config.MaxCutTimeCostMinutes), boosts.CutTimeCostDate);
        boosts.AutoCollectDate = Within(TimeSpan.FromMinutes(Config.MaxAutoCollectMinutes), boosts.AutoCollectDate);
        foreach (var (level, mission) in State.MapMissionDatas)
        {
            if (Tables.mapDataDictionary.TryGetValue(level, out var place))
            {
                mission.CompleteTime = Within(place.CountDown, mission.CompleteTime);
            }
        }

        if (Player.BattleTreasure is { ItemID: not "" } treasure && Tables.GetBattleTreasureData(treasure.ItemID) is { } box)
        {
            treasure.EndTime = Within(TimeSpan.FromMinutes(box.CountDown), treasure.EndTime);
        }
    }

    private static DateTime NotAfterNow(DateTime time) => time > Now ? Now : time;

    private static DateTime Within(TimeSpan longest, DateTime end) => end > Now + longest ? Now + longest : end;
}
