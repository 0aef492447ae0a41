using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>Plays advertisements.</summary>
public interface IAdProvider
{
    bool IsAvailable(string adSceneID, AdsType type);

    /// <summary>Plays a rewarded video or an interstitial and reports its end, now or later.</summary>
    void Show(string adSceneID, AdsType type, Action<AdsResult> closed);

    void ShowBanner(string adSceneID);

    void HideBanner();
}
