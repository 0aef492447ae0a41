using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Evacuation;

/// <summary>What the player sees while he drops pillows on the tide, and the reward for it.</summary>
public sealed class BombRewardViewModel() : CountedRewardViewModel(ScreenStates.BombRewardMessageBox)
{
    /// <summary>Whoever has watched a commercial for more pillows is spared the break after the tide.</summary>
    private bool hasWatched;

    /// <summary>Zombies that were hit, counted up before the reward.</summary>
    public string KillNumber { get; private set => SetProperty(ref field, value); } = "0";

    /// <summary>Pillows that are left.</summary>
    public string BulletNumber
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(News));
            }
        }
    } = "0";

    /// <summary>How many are aboard, of how many.</summary>
    public string SurvivalNumber { get; set => SetProperty(ref field, value); } = "";

    /// <summary>How many of the tide are asleep, of how many.</summary>
    public string ZombiesNumber { get; set => SetProperty(ref field, value); } = "0";

    public bool ShowBombProgress { get; set => SetProperty(ref field, value); }

    public bool ShowSurvivorNumber { get; set => SetProperty(ref field, value); }

    public bool ShowZombies { get; set => SetProperty(ref field, value); }

    public string? News => Localization.Instance.Get(
        PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InBranch ? nameof(TranslationID.Evacuate_SideAttack)
        : BulletNumber == "0" ? "Evacuate.NoPillows"
        : nameof(TranslationID.Evacuate_news));

    /// <summary>What a commercial brings.</summary>
    public string AddBombNumber => Localization.Instance.Format(TranslationID.AD_W2, Bombs?.clickTimesAd);

    /// <summary>The diamonds of a side trip's tide fly off.</summary>
    public PlayableTrigger BranchMissionRewardTrigger { get; } = new();

    /// <summary>More pillows for a commercial.</summary>
    public ICommand AddBulletCommand => field ??= new RelayCommand(static () => Client.ServerService?.WatchAddBulletAds(OfflineRewardState.ViewAd));

    public ICommand CloseAddBulletCommand => field ??= new RelayCommand(Decline);

    private static ClickExplosion? Bombs => ClickExplosion.Instance;

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    private static ClientService Client => ClientService.Instance;

    public override void Initialize()
    {
        base.Initialize();
        Client.ReplyAddBulletAdsEvent += OnReplyAddBulletAdsEvent;
        Boxes.RegisterStateEvent(ScreenStates.AddBulletAdsMessageBox, OnOfferOpened, OnOfferClosed);
    }

    public override void Release()
    {
        base.Release();
        Client.ReplyAddBulletAdsEvent -= OnReplyAddBulletAdsEvent;
        Boxes.UnregisterStateEvent(ScreenStates.AddBulletAdsMessageBox, OnOfferOpened, OnOfferClosed);
    }

    protected override void ShowDeeds(string number) => KillNumber = number;

    protected override void Pay(int diamonds) => Client.ServerService?.SavaZombieDiamond(diamonds);

    /// <summary>The round ends with the reward for its tide.</summary>
    protected override void End()
    {
        // On his very first way to another house nobody is kept waiting.
        ViewModelManager.Model<MapViewModel>().needInterstitial = !hasWatched && PlayerCharacter.Instance.PlayerMsg.LevelState.Level > 1;
        (hasWatched, ZombiesNumber, ShowBombProgress, ShowSurvivorNumber) = (false, "0", false, false);
        Bombs?.ResetGame();
        HelicopterController.Instance?.SwitchClickExplosion(false);
        HelicopterController.Instance?.OnMessageBox();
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

    private static void CloseOffer() => Boxes.Close(ScreenStates.AddBulletAdsMessageBox, true, MessageBoxResult.Cancel);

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
            ToastController.Instance.ShowViewFailed();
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
}
