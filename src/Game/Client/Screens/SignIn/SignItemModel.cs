/*
 * Presents one calendar day, working out its state from the shared sign-in message rather than
 * storing it. A change of that message reaches OnMessageChanged, which announces the state again
 * and updates the day's red point. SignViewModel sets the claim commands after construction and
 * calls Release, without which the message would keep the item alive.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.SignIn;

/// <summary>How one of the seven days stands.</summary>
public enum SignState
{
    None,
    /// <summary>
    /// The only state in which SignViewModel lets the day be claimed and the red point is set.
    /// </summary>
    Current,
    Next,
    Claimed,
}

/// <summary>One of the seven days of the calendar, with its present.</summary>
public sealed class SignItemModel : BindableObject
{
    /// <summary>
    /// Starts as an empty message, so SetMessage can unsubscribe without a null check.
    /// </summary>
    private SignStateMessage nestMessage = new();

    public SignItemModel(SignRewardItemData data, SignStateMessage message)
    {
        NestData = data;
        RewardItem = new RewardItemModel(data.GetReward());
        SetMessage(message);
    }

    public SignRewardItemData NestData { get; }

    /// <summary>
    /// The order matters: a claimed day stays Claimed even while CurrentState still points at it.
    /// Shifting finds the day after the current one: a Day of 4 is Next while CurrentState is 2,
    /// and Current once it is 4.
    /// </summary>
    public SignState State => nestMessage switch
    {
        _ when nestMessage.SignStateFlag.HasFlag(Day) => SignState.Claimed,
        _ when (int)nestMessage.CurrentState == (int)Day >> 1 => SignState.Next,
        _ when nestMessage.CurrentState == Day => SignState.Current,
        _ => SignState.None,
    };

    public bool IsClaimed => State == SignState.Claimed;

    public bool IsLastDay => Day == SignStateFlag.Day7;

    public string? ItemName => Localization.Instance.Get(NestData.ItemName);

    public RewardItemModel RewardItem { get; }

    public ItemType ItemType => RewardItem.NestData.ItemType;

    public string? IconName => RewardItem.IconName;

    public int Count => RewardItem.Amount;

    public TargetType TargetType => RewardItem.TargetType;

    /// <summary>The day has just been claimed.</summary>
    public PlayableTrigger FlyTrigger { get; } = new();

    public ICommand? ClaimCommand { get; set; }

    /// <summary>Twice as much for a commercial.</summary>
    public ICommand? AdClaimCommand { get; set; }

    private SignStateFlag Day => NestData.ItemID;

    public void SetMessage(SignStateMessage message)
    {
        nestMessage.PropertyChanged -= OnMessageChanged;
        nestMessage = message;
        nestMessage.PropertyChanged += OnMessageChanged;
        NotifyAllPropertiesChanged();
    }

    public void Release() => nestMessage.PropertyChanged -= OnMessageChanged;

    /// <summary>
    /// Marked under the day's own name, so one day does not clear another's mark.
    /// </summary>
    public void RefreshRedPoint() => RedPointViewModel.Current?.Mark(RedPointType.ClaimSign, $"{Day}", State == SignState.Current);

    public void DoItemFly() => FlyTrigger.Invoke(PlayableAction.Play);

    private void OnMessageChanged(object sender, string? name)
    {
        NotifyPropertyChanged(nameof(State));
        NotifyPropertyChanged(nameof(IsClaimed));
        RefreshRedPoint();
    }
}
