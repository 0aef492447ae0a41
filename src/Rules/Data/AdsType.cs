namespace Drossmere.Rules.Data;

/// <summary>The kind of an advertisement.</summary>
public enum AdsType
{
    None,
    InterstitialAds,
    RewardedVideo,
    BannerAds,
    NativeAd,
}
