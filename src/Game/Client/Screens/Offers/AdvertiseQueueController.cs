using Drossmere.Core;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>
/// Shows one offer at a time on the main screen, each in its turn. One that was taken stays while its boost runs, then
/// it rests. At night nobody is awake to help, and none is shown.
/// </summary>
public sealed class AdvertiseQueueController : BindableBehaviour
{
    /// <summary>How often it is seen whether the present offer may stay, in seconds.</summary>
    private const float CheckInterval = 1;

    private List<Turn> turns = [];
    private Turn current = null!;
    private float checkTimer;

    public static AdvertiseQueueController? Instance => App.Current.Scenes.Single<AdvertiseQueueController>();

    public required IReadOnlyList<OfferConfig> configDatas { get; init; }

    /// <summary>The offer whose turn it is.</summary>
    public AdvertisementItemModel? CurrentItem { get; private set => SetProperty(ref field, value); }

    /// <summary>It can be taken.</summary>
    public bool IsOffered { get; private set => SetProperty(ref field, value); }

    /// <summary>It was taken, and its boost runs.</summary>
    public bool IsWatched { get; private set => SetProperty(ref field, value); }

    /// <summary>There is something at its place.</summary>
    public bool IsShown { get; private set => SetProperty(ref field, value); }

    /// <summary>How long the boost still runs.</summary>
    public string TimeDesc { get; private set => SetProperty(ref field, value); } = "";

    public ICommand OpenCommand { get; private set; } = null!;

    /// <summary>Says what the boost does that runs.</summary>
    public ICommand TellCommand { get; private set; } = null!;

    /// <summary>Moves on to the next offer.</summary>
    public void NextAdConfig()
    {
        Show(turns[(turns.IndexOf(current) + 1) % turns.Count]);
    }

    protected override void OnCreated()
    {
        OpenCommand = new RelayCommand(() => MainMenuViewModel.OpenAdsMsgBox(current.Config.Category), () => IsOffered);
        TellCommand = new RelayCommand(() => ToastController.Instance.Show(CurrentItem?.Description));
        BindingManager.Instance.AddSource(this, nameof(AdvertiseQueueController));
    }

    protected override void OnStarted()
    {
        ClientService.Instance.ReplyViewAdEvent += OnViewed;
        turns = [.. configDatas.Select(static config => new Turn(config))];
        Show(turns.Find(static offer => offer.TimeLeft > TimeSpan.Zero) ?? turns[0]);
        IsWatched = current.TimeLeft > TimeSpan.Zero;
    }

    protected override void OnDestroyed()
    {
        BindingManager.Instance.RemoveSource(this);
        ClientService.Instance.ReplyViewAdEvent -= OnViewed;
    }

    protected override void OnUpdate()
    {
        if (SceneSwitchController.Instance.InLevelBegin || MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.AdsMessageBox)
        {
            return;
        }

        Rest();
        checkTimer -= Clock.FrameTime;
        var isDue = checkTimer <= 0;
        if (isDue)
        {
            checkTimer = CheckInterval;
        }

        if (IsWatched)
        {
            IsShown = true;
            if (isDue)
            {
                CheckBoost();
            }

            return;
        }

        if (CharacterEntityController.Instance?.CheckSleeping(showToast: false) == true)
        {
            IsOffered = IsShown = false;
            return;
        }

        if (isDue && !current.IsOpen)
        {
            NextAdConfig();
            return;
        }

        IsOffered = current is { IsOpen: true, Item: { } item } && AdvertisementManager.Instance.IsRewardVideoAvailable(item.NestData.AdSceneID);
        IsShown = IsOffered;
        if (IsOffered && (current.Timer += Clock.FrameTime) > current.Config.WaitDuration)
        {
            NextAdConfig();
        }
    }

    private void Show(Turn offer)
    {
        current = offer;
        if (!offer.IsResting)
        {
            offer.Timer = 0;
        }

        CurrentItem = offer.Item;
        (IsOffered, IsWatched) = (false, false);
    }

    private void Rest()
    {
        foreach (var offer in turns)
        {
            if (offer.IsResting && (offer.Timer += Clock.FrameTime) > offer.Config.CoolDown)
            {
                (offer.IsResting, offer.Timer) = (false, 0);
            }
        }
    }

    /// <summary>What was taken is over at once, unless it is a boost that still runs.</summary>
    private void CheckBoost()
    {
        var left = current.TimeLeft;
        if (left > TimeSpan.Zero)
        {
            TimeDesc = TimeUtility.ShortCountdown(left);
            return;
        }

        (current.IsResting, current.Timer) = (true, 0);
        NextAdConfig();
    }

    private void OnViewed(ViewAdResult result, ViewAdReplyMessage reply)
    {
        if (result == ViewAdResult.Finished && current.Config.Category == reply.Category)
        {
            (IsOffered, IsWatched, checkTimer) = (false, true, 0);
        }
    }

    /// <summary>An offer in its turn.</summary>
    private sealed class Turn(OfferConfig config)
    {
        public OfferConfig Config => config;

        /// <summary>Seconds that it has been shown for, or has rested.</summary>
        public float Timer { get; set; }

        public bool IsResting { get; set; }

        public AdvertisementItemModel? Item { get; } = GameStateManager.Instance.GetAdvertisementItemModel(config.Category);

        /// <summary>It can be taken. The rules count its rest, too, also while nobody plays.</summary>
        public bool IsOpen => !IsResting && Item is { NestData.AdEnable: true, CanViewAd: true } && GameStateManager.Instance.TryGetMissionModel(config.MissionID) is { IsDone: true };

        /// <summary>How long the boost still runs that it gives.</summary>
        public TimeSpan TimeLeft
        {
            get
            {
                var ends = PlayerCharacter.Instance.PlayerMsg.AdbuffState;
                return config.Category switch
                {
                    AdCategory.DoubleIncome => ends.DoubleIncomeDate - TimeUtility.Now,
                    AdCategory.CutTimeCost => ends.CutTimeCostDate - TimeUtility.Now,
                    _ => TimeSpan.Zero,
                };
            }
        }
    }
}
