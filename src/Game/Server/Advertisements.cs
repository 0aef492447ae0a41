using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Platform;

namespace Drossmere.Game.Server;

/// <summary>Which advertisements may be watched now, and what they pay.</summary>
public sealed class Advertisements(Rules rules) : RuleFamily(rules)
{
    /// <summary>Whether the boost that doubles all income runs.</summary>
    public bool IsDoubleIncome => Player.AdbuffState.DoubleIncomeDate > Now;

    public void GetViewAdCountDown() => throw new NotImplementedException();

    public void ViewAd(AdCategory category) => throw new NotImplementedException();

    public void ClaimAdReward(string adSceneID) => throw new NotImplementedException();

    public void SavePlayAdEvent(AdCategory adCategory) => throw new NotImplementedException();

    public void BeginInitAd()
    {
    }

    public void ResetDailyAdState()
    {
    }

    /// <summary>Shows an advertisement; its end runs like a request.</summary>
    public void Show(AdvertisementItem row, Action<AdsResult> closed) =>
        AdvertisementManager.Instance.Show(row.AdSceneID, row.ItemAdsType, result => All.Run(() => closed(result)));

    /// <summary>Counts a view that was watched to its end, for the offer, the missions and the reports.</summary>
    public void CountView(AdvertisementItem row, AdvertisementItemState state) => throw new NotImplementedException();
}
