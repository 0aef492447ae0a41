using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Developer;

/// <summary>A developer's window that plays commercials and tells how they ended.</summary>
public sealed class AdvertisementTest : DebugWindow
{
    private readonly Text info = Label("");

    private string Info
    {
        set
        {
            info.Content = value;
            Log.Info(value);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddRow(Label("Advertisement Test"));
        AddRow(info);
        var (still, interstitial, rewarded) = (Label("Static"), Label("Interstitial"), Label("Rewarded"));
        AddRow(still, interstitial, rewarded);
        OnClick(still, ShowInterstitial);
        OnClick(interstitial, ShowInterstitial);
        OnClick(rewarded, () => Show(AdsType.RewardedVideo, "<color=#FFFF00>You got +20 Diamond</color>", "HandleRewarded"));
    }

    private void ShowInterstitial() => Show(AdsType.InterstitialAds, "Thank you for watching AD.", "HandleSimple");

    private void Show(AdsType type, string thanks, string handler) => AdvertisementManager.Instance.Show("Test", type, result =>
        Info = result == AdsResult.Finished ? thanks : $"<color=#FF0000>{handler} failed: result={result}</color>");
}
