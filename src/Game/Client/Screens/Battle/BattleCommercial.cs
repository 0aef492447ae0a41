using Drossmere.Core;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>The short commercial on the way home from a battle.</summary>
internal static class BattleCommercial
{
    private const double Delay = 0.1;

    public static void Show() => TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(Begin, Delay));

    /// <summary>Goes on once it is over and nothing else wants to be read.</summary>
    public static void Await(Action onward) => TimeService.Instance?.StartTask(GoOn(onward));

    private static IEnumerator<Wait> GoOn(Action onward)
    {
        yield return Wait.Until(static () => !AdvertisementManager.Instance.ShowingAd && MessageBoxManager.Instance.CurrentOpenMSG == "");
        onward();
    }

    private static void Begin()
    {
        if (GameDataSet.Instance.GetAdvertisementItemData(AdCategory.BattleInterstitial) is { } row)
        {
            // Whoever leaves it loses nothing, and is not asked.
            CommercialScreen.Instance.PaysNothing = true;
            AdvertisementManager.Instance.ShowImmediately(row.AdSceneID, AdsType.InterstitialAds, End);
        }
    }

    private static void End(AdsResult result)
    {
        CommercialScreen.Instance.PaysNothing = false;
        if (result == AdsResult.Finished)
        {
            ClientService.Instance.ServerService?.SavePlayAdEvent(AdCategory.BattleInterstitial);
            PlayerCharacter.Instance.Report(new adv_action(scene: 21));
            AnalyticsManager.Instance.SendEvent("FightFullScreen");
        }
    }
}
