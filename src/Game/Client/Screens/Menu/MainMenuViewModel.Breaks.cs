using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Menu;

/// <summary>
/// Short breaks. Now and then, while the player has nothing else open, somebody asks whether he would like one for a few
/// diamonds; others come by themselves on the way from house to house.
/// </summary>
public sealed partial class MainMenuViewModel
{
    private const float CheckInterval = 5;

    /// <summary>A break that never reports its end is over after so many seconds.</summary>
    private const float LongestBreak = 30;

    /// <summary>Seconds in which the prompt disappears before the break begins.</summary>
    private const float BreakDelay = 0.15f;

    /// <summary>The first house is played without breaks until so many rooms stand.</summary>
    private const int FirstRooms = 9;

    private const string ConfigFile = "Release/InterstitialConfig.json";
    private const string ConfigKey = "Interstital_Key";

    private Routine? interstitialTask;
    private DateTime lastShow;
    private float adTimer;
    private float timeoutTimer;
    private bool checkTimeout;

    /// <summary>How often a finished room is followed by a break, in percent.</summary>
    public float InterstitialRatio { get; private set; }

    /// <summary>Somebody asks for a break, or there is one. Whatever is more urgent calls <see cref="PutOffInterstitial"/>.</summary>
    public bool ShowInterstitial { get; private set; }

    /// <summary>The prompt is to be seen.</summary>
    public bool ShowIntersitialMsgBox { get; private set => SetProperty(ref field, value); }

    /// <summary>What the prompt offers.</summary>
    public int InterstitialReward => Break?.RewardItems.FirstOrDefault()?.Amount ?? 0;

    /// <summary>Accepts the prompt.</summary>
    public ICommand IntersitialADCommand { get; }

    private static AdvertisementItem? Break => GameDataSet.Instance.GetAdvertisementItemData(AdCategory.DefaultInterstitial);

    /// <summary>Takes a waiting prompt away; it comes back after the next pause. False while a break is being shown.</summary>
    public bool PutOffInterstitial()
    {
        if (ShowIntersitialMsgBox)
        {
            (ShowIntersitialMsgBox, ShowInterstitial) = (false, false);
            lastShow = TimeUtility.Now;
        }

        return !ShowInterstitial;
    }

    /// <summary>Shows a break; only one that the player has accepted pays.</summary>
    public void ShowInterstitialFunc(bool reward)
    {
        interstitialTask?.Stop();
        interstitialTask = TimeService.Instance?.StartTask(DelayShowInterstitial(reward));
    }

    /// <summary>A finished room may be followed by a break that pays nothing.</summary>
    public void DrawInterstitial()
    {
        if (InterstitialRatio > 0 && App.Current.Get<Random>().NextSingle() * 100 <= InterstitialRatio)
        {
            ShowInterstitialFunc(reward: false);
        }
    }

    private static void CountBreak()
    {
        ClientService.Instance.ServerService?.SavePlayAdEvent(AdCategory.DefaultInterstitial);
        PlayerCharacter.Instance.Report(new adv_action(scene: 9));
        AnalyticsManager.Instance.SendEvent(AnalyticsEvent._fullScreen);
    }

    private void BeginBreaks()
    {
        lastShow = TimeUtility.Now;
        ClientService.Instance.ReplyClaimAdRewardEvent += OnBreakPaid;
        UpdateMono.RegisterUpdate(ConfigKey, CheckBreaks);
        if (StoredBool.IsTriggered(Config.InterstitialABKey))
        {
            TimeService.Instance?.StartTask(CDNUtility.Instance.Fetch<int[]>(ConfigFile, ConfigKey, config => InterstitialRatio = Math.Clamp(config[1], 0, 100), isSound: static config => config.Length > 1));
        }
    }

    private void EndBreaks()
    {
        ClientService.Instance.ReplyClaimAdRewardEvent -= OnBreakPaid;
        UpdateMono.UnegisterUpdate(ConfigKey);
        interstitialTask?.Stop();
    }

    private void CheckBreaks()
    {
        var passed = App.Current.Clock.FrameTime;
        if (checkTimeout && (timeoutTimer += passed) > LongestBreak)
        {
            EndBreak();
        }

        if (ShowInterstitial || (adTimer += passed) < CheckInterval)
        {
            return;
        }

        adTimer = 0;
        var now = TimeUtility.Now;
        if ((now - lastShow).TotalSeconds < Config.InterstitialDelay || !CanShowIntersitial())
        {
            return;
        }

        if ((now - AdvertisementManager.Instance.LastADTime).TotalSeconds < Config.InterstitialDelay)
        {
            lastShow = now;
            return;
        }

        ShowInterstitial = ShowIntersitialMsgBox = true;
        Turns.Instance.Tell();
    }

    private static bool CanShowIntersitial() =>
        Turns.Instance is { IsQuiet: true, IsRested: true } && App.Current.Get<EventSystem>().Enabled
        && SceneSwitchController.IsQuiet && Level.State == LevelState.InMain
        && (LevelData?.Level != 1 || Level.FloorCount >= FirstRooms)
        && Break is { } row && AdvertisementManager.Instance.IsFullScreenVideoAvailable(row.AdSceneID);

    private IEnumerator<Wait> DelayShowInterstitial(bool reward)
    {
        lastShow = TimeUtility.Now;
        ShowIntersitialMsgBox = false;
        yield return Wait.Seconds(BreakDelay);
        if (Break is not { } row)
        {
            EndBreak();
            yield break;
        }

        (checkTimeout, timeoutTimer) = (true, 0);
        CommercialScreen.Instance.PaysNothing = !reward;
        AdvertisementManager.Instance.ShowImmediately(row.AdSceneID, AdsType.InterstitialAds, result => OnBreakOver(result, reward));
    }

    private void OnBreakOver(AdsResult result, bool reward)
    {
        CommercialScreen.Instance.PaysNothing = false;
        if (result == AdsResult.Finished && reward)
        {
            ClientService.Instance.ServerService?.ClaimAdReward(Break!.ItemID);
            return;
        }

        EndBreak();
        if (result == AdsResult.Finished)
        {
            CountBreak();
        }
    }

    private void OnBreakPaid(string adItemID, InventoryResult result, ViewAdReplyMessage? reply)
    {
        EndBreak();
        RewardBox.Show(reply?.EntryList ?? []);
    }

    private void EndBreak() => (ShowInterstitial, checkTimeout, timeoutTimer) = (false, false, 0);
}
