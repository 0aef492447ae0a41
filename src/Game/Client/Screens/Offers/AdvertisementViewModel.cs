/*
 * Takes a request for a commercial from ViewAd to the server and brings the result back to the
 * offer. ViewAd remembers the offer in CurrentItem, may lock the player's message and cover the
 * screen, then sends the request; OnReplyViewAdEvent lifts the cover and either rewards through
 * Succeed or reports the failure. Apart from that, ShowWaits runs each second and after each
 * countdown reply to show how long offers still rest. The offers belong to GameStateManager, and
 * this class lends them their claim command between OnCreated and OnDestroyed.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>The one way to ask for a commercial, and what its end means for the offer behind it.</summary>
public sealed class AdvertisementViewModel : BindableBehaviour
{
    /// <summary>Taps rest so long at most while a commercial begins, in seconds of real time.</summary>
    private const double waitTime = 10;

    /// <summary>Seconds until everybody in the street carries a sack, when the player is back and can see it.</summary>
    private const float GoldenZombieDelay = 0.5f;

    /// <summary>
    /// Ends the cover if no reply comes in time. While it runs, it also tells CoverScreen that the
    /// cover is already up.
    /// </summary>
    private Routine? timeoutTask;

    public static AdvertisementViewModel Instance => App.Current.Scenes.Manager<AdvertisementViewModel>();

    /// <summary>The offer that was asked for last, or that the box shows.</summary>
    public AdvertisementItemModel? CurrentItem { get; set => SetProperty(ref field, value); }

    public ICommand ExitMsgBox { get; private set; } = null!;

    private static IServerService? Server => ClientService.Instance.ServerService;

    public static void PlayAd(AdCategory category) => Instance.ViewAd(category);

    public void ViewAd(AdCategory category)
    {
        if (GameStateManager.Instance.GetAdvertisementItemModel(category) is not { } offer)
        {
            return;
        }

        CurrentItem = offer;
        // Only an answer of false stops here; no check at all counts as consent. After a refusal
        // the check stays for the next try, after consent it is dropped and has to be set again to
        // ask once more.
        if (offer.CheckConfirm?.Invoke() == false)
        {
            return;
        }

        offer.CheckConfirm = null;
        if (category is AdCategory.OfflineReward or AdCategory.Airdrop)
        {
            // Locked before the request goes out, so that the reply can't change the counters
            // first. A failed result unlocks it in OnReplyViewAdEvent, a rewarded one at the end
            // of Succeed.
            PlayerCharacter.Instance.LockPlayerMessage(true);
        }

        // Banners and native ads leave the screen usable, so they get no cover.
        if (offer.NestData.ItemAdsType is not (AdsType.BannerAds or AdsType.NativeAd))
        {
            CoverScreen();
        }

        Server?.ViewAd(category);
    }

    protected override void OnCreated()
    {
        ExitMsgBox = new RelayCommand(() => ExitMessageBox());
        foreach (var offer in GameStateManager.Instance.AdItemModelDic.Values)
        {
            offer.ClaimCommand = new RelayCommand(() => ViewAd(offer.NestData.Category), () => offer.CanViewAd);
        }
    }

    protected override void OnStarted()
    {
        BindingManager.Instance.AddSource(this, nameof(AdvertisementViewModel));
        ClientService.Instance.ReplyViewAdEvent += OnReplyViewAdEvent;
        ClientService.Instance.ReplyGetViewAdCountDownEvent += ShowWaits;
        Server?.GetViewAdCountDown();
        Every(1, ShowWaits, delay: 1);
    }

    protected override void OnDestroyed()
    {
        BindingManager.Instance.RemoveSource(this);
        ClientService.Instance.ReplyViewAdEvent -= OnReplyViewAdEvent;
        ClientService.Instance.ReplyGetViewAdCountDownEvent -= ShowWaits;
        timeoutTask?.Stop();
        foreach (var offer in GameStateManager.Instance.AdItemModelDic.Values)
        {
            // The offers are not owned here; a command left on them would keep this object
            // reachable and callable.
            offer.ClaimCommand = null;
        }
    }

    private void CoverScreen()
    {
        // A second request under the cover neither opens the panel again nor lengthens the wait.
        if (timeoutTask is { IsRunning: true })
        {
            return;
        }

        ScreenManagerEx.Instance.OpenPanel(ScreenStates.MaskMessageBox);
        timeoutTask = TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(UncoverScreen, waitTime));
    }

    private void UncoverScreen()
    {
        ScreenManagerEx.Instance.ClosePanel(ScreenStates.MaskMessageBox);
        timeoutTask?.Stop();
    }

    private void OnReplyViewAdEvent(ViewAdResult result, ViewAdReplyMessage reply)
    {
        ScreenManagerEx.LetTimeRun();
        UncoverScreen();
        if (result != ViewAdResult.Finished)
        {
            // Whoever held counters back for icons that now never come must not freeze them.
            PlayerCharacter.Instance.LockPlayerMessage(false);
        }

        // Only rewarded videos and offers of type None go on to a reward or a failure message; for
        // other kinds, or without a row, the work ends here.
        if (GameDataSet.Instance.GetAdvertisementItemData(reply.Category) is not { ItemAdsType: AdsType.RewardedVideo or AdsType.None } row)
        {
            return;
        }

        if (result == ViewAdResult.Finished)
        {
            Succeed();
            if (reply.Category == AdCategory.GoldenZombie)
            {
                After(GoldenZombieDelay, static () => CreateEnemy.Instance?.ZombiesBecomeBagZombies());
            }

            return;
        }

        if (row.EnableMsgBox)
        {
            ExitMessageBox();
        }

        ToastController.Instance.ShowViewFailed(result is ViewAdResult.NetworkNotReachable or ViewAdResult.NotReady ? TranslationID.ViewAdResult_NotReady : TranslationID.ViewAdResult_Fail);
    }

    private void Succeed()
    {
        if (CurrentItem is not { } offer)
        {
            return;
        }

        // The box is closed before the callbacks run, so one that opens a box of its own doesn't
        // have it closed here.
        if (MessageBoxManager.Instance is { CurrentOpenMSG: ScreenStates.AdsMessageBox } boxes)
        {
            boxes.Close(ScreenStates.AdsMessageBox, true, MessageBoxResult.Cancel);
        }

        offer.GetRewardTrigger.Invoke(PlayableAction.Play);
        offer.RewardItemModel?.CollectTrigger.Invoke(PlayableAction.Play);
        offer.BuyCallback?.Invoke(true);
        // Unlocked last, after the effects were started and the callback has run.
        PlayerCharacter.Instance.LockPlayerMessage(false);
    }

    private void ExitMessageBox()
    {
        MessageBoxManager.Instance.CancelCurrent();
        // Tells the offer that nothing was bought, whether the player left the box or the
        // commercial failed.
        CurrentItem?.BuyCallback?.Invoke(false);
        CurrentItem?.CancelCallback?.Invoke(true);
    }

    /// <summary>Counts the waits of all offers down, and asks the server when one is over.</summary>
    private void ShowWaits()
    {
        var isOver = false;
        foreach (var offer in GameStateManager.Instance.AdItemModelDic.Values)
        {
            if (!offer.NestData.EnableCountdown || !offer.IsCountDown)
            {
                continue;
            }

            // With a wait of 60 seconds begun 45 seconds ago, 15 are left to show. Begun 70
            // seconds ago it gives -10, which counts as over; exactly zero is still shown.
            var left = offer.NestData.CountDown - (TimeUtility.Now - offer.NestState.StartTime);
            isOver |= left < TimeSpan.Zero;
            if (left >= TimeSpan.Zero)
            {
                offer.ShowWait(left);
            }
        }

        // Asked once after the loop, however many waits are over.
        if (isOver)
        {
            Server?.GetViewAdCountDown();
        }
    }
}
