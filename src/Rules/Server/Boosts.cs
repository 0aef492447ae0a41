using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Server;

/// <summary>What an advertisement makes better for a while.</summary>
public sealed class Boosts(RuleBook rules) : RuleFamily(rules)
{
    public bool IsDoubleIncome => Player.AdbuffState.IsDoubleIncome();

    /// <summary>Starts or extends the boost of a row, if it has one; the first reward's amount is its length in minutes.</summary>
    public void Start(AdvertisementItem row)
    {
        var ends = Player.AdbuffState;
        var length = TimeSpan.FromMinutes(row.RewardItems.FirstOrDefault()?.Amount ?? 0);
        switch (row.RewardCategory)
        {
            case AdsRewardCategory.DoubleIncome:
                ends.DoubleIncomeDate = Extend(ends.DoubleIncomeDate, length, Config.MaxDoubleIncomeMinutes);
                break;
            case AdsRewardCategory.CutTimeCost:
                ends.CutTimeCostDate = Extend(ends.CutTimeCostDate, length, Config.MaxCutTimeCostMinutes);
                break;
            case AdsRewardCategory.AutoCollectAndKill:
                ends.AutoCollectDate = Extend(ends.AutoCollectDate, length, Config.MaxAutoCollectMinutes);
                break;
            case AdsRewardCategory.SkipNight:
                All.GameClock.StartDay();
                All.Reports.Send(new state(2));
                break;
        }
    }

    public void StopAutoCollectTime()
    {
        if (Player.AdbuffState.AutoCollectDate > Now)
        {
            Player.AdbuffState.AutoCollectDate = Now;
            All.SaveAndSync(Document.Player);
        }
    }

    /// <summary>A boost that still runs goes on for longer, up to a limit from now; one that has ended starts anew.</summary>
    private static DateTime Extend(DateTime end, TimeSpan length, double limitMinutes)
    {
        var limit = Now.AddMinutes(limitMinutes);
        return end < Now ? Now + length : end + length < limit ? end + length : limit;
    }
}
