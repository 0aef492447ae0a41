using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>A boost that a commercial gives for a while: whether it runs, and for how much longer.</summary>
/// <param name="category">The offer that gives it.</param>
/// <param name="longest">How much of it can be saved up.</param>
/// <param name="endOf">When it ends.</param>
public abstract class BoostViewModel(AdCategory category, TimeSpan longest, Func<ADBuffDateMessage, DateTime> endOf) : BindableObject, IViewModel
{
    /// <summary>It runs at the moment.</summary>
    public bool IsRunning
    {
        get;
        private set
        {
            if (SetProperty(ref field, value))
            {
                OnRunningChanged();
            }
        }
    }

    /// <summary>Hours, minutes and seconds that are left, or that one would get.</summary>
    public string TimeDesc { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>What is left, as a share of the longest, from 0 to 1.</summary>
    public float Progress { get; private set => SetProperty(ref field, value); }

    public AdvertisementItemModel? AdvertisementItem => GameStateManager.Instance.GetAdvertisementItemModel(category);

    protected AdCategory Category => category;

    private static ADBuffDateMessage Record => PlayerCharacter.Instance.PlayerMsg.AdbuffState;

    public virtual void Initialize()
    {
        Record.PropertyChanged += OnRecordChanged;
        TimeService.Instance?.OnSecondEvent += UpdateState;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        ClientService.Instance.ReplyViewAdEvent += OnViewed;
        UpdateState();
    }

    public virtual void Release()
    {
        Record.PropertyChanged -= OnRecordChanged;
        TimeService.Instance?.OnSecondEvent -= UpdateState;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        ClientService.Instance.ReplyViewAdEvent -= OnViewed;
    }

    protected virtual void OnRunningChanged()
    {
        // Most boosts are felt in the world, which looks for itself.
    }

    /// <summary>Closes the box in which the boost is offered, and no other.</summary>
    protected virtual void CloseOffer()
    {
        if (MessageBoxManager.Instance is { CurrentOpenMSG: ScreenStates.AdsMessageBox } boxes && AdvertisementViewModel.Instance.CurrentItem == AdvertisementItem)
        {
            boxes.Close(ScreenStates.AdsMessageBox, true, MessageBoxResult.Cancel);
        }
    }

    private void OnRecordChanged(object sender, string? name) => UpdateState();

    private void OnViewed(ViewAdResult result, ViewAdReplyMessage reply)
    {
        if (result == ViewAdResult.Finished && reply.Category == category)
        {
            UpdateState();
            CloseOffer();
        }
    }

    private void UpdateState()
    {
        var left = endOf(Record) - TimeUtility.Now;
        if (left < TimeSpan.Zero)
        {
            left = TimeSpan.Zero;
        }

        if (left == TimeSpan.Zero && !IsRunning && TimeDesc.Length > 0)
        {
            return;
        }

        IsRunning = left > TimeSpan.Zero;
        TimeDesc = TimeUtility.Countdown(IsRunning ? left : TimeSpan.FromMinutes(AdvertisementItem?.RewardAmount ?? 0));
        Progress = (float)Math.Min(1, left / longest);
    }
}
