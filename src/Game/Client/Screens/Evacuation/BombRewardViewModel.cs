using System.Globalization;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Core;
using Drossmere.Rules.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Evacuation;

/// <summary>What the player sees while he drops pillows on the tide, and the reward for it.</summary>
public sealed class BombRewardViewModel : BindableObject, IViewModel
{
    /// <summary>Whoever has watched a commercial for more pillows is spared the break after the tide.</summary>
    private bool hasWatched;

    /// <summary>Diamonds that the open box promises.</summary>
    private int unpaid;

    /// <summary>Diamonds, counted up in the box of the reward.</summary>
    public string RewardCount
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(HasReward));
            }
        }
    } = "0";

    public bool HasReward => RewardCount != "0";

    /// <summary>Zombies that were hit, counted up before the reward.</summary>
    public string KillNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>Pillows that are left.</summary>
    public string BulletNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>How many are aboard, of how many.</summary>
    public string SurvivalNumber { get; set => SetProperty(ref field, value); } = "";

    /// <summary>How many of the tide are asleep, of how many.</summary>
    public string ZombiesNumber { get; set => SetProperty(ref field, value); } = "0";

    public bool ShowBombProgress { get; set => SetProperty(ref field, value); }

    public bool ShowSurvivorNumber { get; set => SetProperty(ref field, value); }

    public bool ShowZombies { get; set => SetProperty(ref field, value); }

    /// <summary>The counting can still be skipped.</summary>
    public bool ShowQuickButton { get; set => SetProperty(ref field, value); } = true;

    public string? News => Localization.Instance.Get(PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InBranch ? TranslationID.Evacuate_SideAttack : TranslationID.Evacuate_news);

    /// <summary>What a commercial brings.</summary>
    public string AddBombNumber => Bombs is { } bombs ? string.Create(CultureInfo.InvariantCulture, $"{bombs.clickTimesAd} {Localization.Instance.Get(TranslationID.AD_W2)}") : "";

    /// <summary>The diamonds of a side trip's tide fly off.</summary>
    public PlayableTrigger BranchMissionRewardTrigger { get; } = new();

    /// <summary>The diamonds of a claimed reward fly off.</summary>
    public PlayableTrigger GetRewardTrigger { get; } = new();

    /// <summary>Takes the reward; the round ends with it.</summary>
    public ICommand ClaimCommand => field ??= new RelayCommand(Claim);

    /// <summary>Shows the reward at once.</summary>
    public ICommand QuickCommand => field ??= new RelayCommand(static () => Bombs?.StopCountUp());

    /// <summary>More pillows for a commercial.</summary>
    public ICommand AddBulletCommand => field ??= new RelayCommand(static () => Client.ServerService?.WatchAddBulletAds(OfflineRewardState.ViewAd));

    public ICommand CloseAddBulletCommand => field ??= new RelayCommand(Decline);

    private static ClickExplosion? Bombs => ClickExplosion.Instance;

    private static MessageBoxManager? Boxes => MessageBoxManager.Instance;

    private static ClientService Client => ClientService.Instance;

    public void Initialize()
    {
        Client.ReplyAddBulletAdsEvent += OnReplyAddBulletAdsEvent;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        Boxes?.RegisterStateEvent(ScreenStates.AddBulletAdsMessageBox, OnOfferOpened, OnOfferClosed);
        App.Current.Quitting += PayReward;
    }

    public void Release()
    {
        Client.ReplyAddBulletAdsEvent -= OnReplyAddBulletAdsEvent;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        Boxes?.UnregisterStateEvent(ScreenStates.AddBulletAdsMessageBox, OnOfferOpened, OnOfferClosed);
        App.Current.Quitting -= PayReward;
    }

    /// <summary>Counts the reward up in its box. However the box is left, the round ends with it.</summary>
    internal void OpenReward(int diamonds)
    {
        unpaid = diamonds;
        Boxes?.Open(ScreenStates.BombRewardMessageBox, new MessageBoxArgs { delayedCallback = _ => EndTide() });
    }

    /// <summary>Everything waits for the player's answer, and for nothing else.</summary>
    private static void OnOfferOpened()
    {
        Bombs?.Stop = true;
        HelicopterController.Instance?.AddBulletAdsShow = true;
    }

    private static void OnOfferClosed()
    {
        HelicopterController.Instance?.AddBulletAdsShow = false;
        HelicopterController.Instance?.OpenDelayClickExplosion();
    }

    private static void CloseOffer() => Boxes?.Close(ScreenStates.AddBulletAdsMessageBox, true, MessageBoxResult.Cancel);

    private static void Decline()
    {
        PlayerCharacter.Instance.Report(new adv_action(scene: WatchedFor.Bombs, close: 1));
        CloseOffer();
    }

    private void OnReplyAddBulletAdsEvent(InventoryResult result)
    {
        if (result != InventoryResult.Success)
        {
            // The box stays, and he can try again.
            ToastController.Instance?.Show(Localization.Instance.Get(TranslationID.ViewAdResult_Fail));
            return;
        }

        if (HelicopterController.Instance is not { } helicopter)
        {
            return;
        }

        helicopter.HadAddBullet = hasWatched = true;
        CloseOffer();
        Bombs?.ResetClickTime(ad: true);
    }

    private void Claim()
    {
        if (unpaid > 0)
        {
            GetRewardTrigger.Invoke(PlayableAction.Play);
        }

        Boxes?.Close(ScreenStates.BombRewardMessageBox, true, MessageBoxResult.Cancel);
    }

    /// <summary>Also for those who end the game before the box.</summary>
    private void PayReward()
    {
        if (unpaid > 0)
        {
            Client.ServerService?.SavaZombieDiamond(unpaid);
            unpaid = 0;
        }
    }

    private void EndTide()
    {
        PayReward();
        ViewModelManager.Instance?.GetViewModel<MapViewModel>()?.needInterstitial = !hasWatched;
        hasWatched = false;
        (RewardCount, KillNumber, ZombiesNumber) = ("0", "0", "0");
        (ShowQuickButton, ShowBombProgress, ShowSurvivorNumber) = (true, false, false);
        Bombs?.ResetGame();
        HelicopterController.Instance?.SwitchClickExplosion(false);
        HelicopterController.Instance?.OnMessageBox();
    }
}
