using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>The one place through which the game shows advertisements: one at a time, each answered exactly once.</summary>
public sealed class AdvertisementManager
{
    public static AdvertisementManager Instance => App.Current.Get<AdvertisementManager>();

    /// <summary>Who plays them; the game's commercial screen takes this place when there is one.</summary>
    public IAdProvider Provider { get; set; } = new RuledAdProvider();

    /// <summary>When the last rewarded video was shown, at first the start of the game.</summary>
    public DateTime LastADTime { get; private set; } = App.Current.Clock.UtcNow;

    public bool ShowingAd { get; private set; }

    /// <summary>The player has left the last one before its end, so that nobody needs to tell him that it brings nothing.</summary>
    public bool WasLeft { get; private set; }

    /// <summary>Plays a rewarded video or an interstitial.</summary>
    public void Show(string adSceneID, AdsType adType, Action<AdsResult> callback)
    {
        WasLeft = false;
        if (ShowingAd || adType is not (AdsType.RewardedVideo or AdsType.InterstitialAds) || !Provider.IsAvailable(adSceneID, adType))
        {
            callback(AdsResult.NotReady);
            return;
        }

        ShowingAd = true;
        if (adType == AdsType.RewardedVideo)
        {
            LastADTime = App.Current.Clock.UtcNow;
        }

        var open = true;
        Provider.Show(adSceneID, adType, result =>
        {
            if (open)
            {
                open = false;
                WasLeft = result == AdsResult.Skipped;
                ShowingAd = false;
                callback(result);
            }
        });
    }

    /// <summary>Shows the banner until <see cref="CloseImmediately"/>, or plays an interstitial.</summary>
    public void ShowImmediately(string adSceneID, AdsType adType, Action<AdsResult>? callback = null)
    {
        if (adType == AdsType.BannerAds)
        {
            Provider.ShowBanner(adSceneID);
            return;
        }

        Show(adSceneID, adType, callback ?? (static _ => { }));
    }

    public void CloseImmediately() => Provider.HideBanner();

    public bool IsRewardVideoAvailable(string adSceneID) => Provider.IsAvailable(adSceneID, AdsType.RewardedVideo);

    public bool IsFullScreenVideoAvailable(string adSceneID) => Provider.IsAvailable(adSceneID, AdsType.InterstitialAds);
}
