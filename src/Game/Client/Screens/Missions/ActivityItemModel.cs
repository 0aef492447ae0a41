/*
 * Pairs a chest's table row with the player's message for it, to show how full its stretch of the
 * bar is and whether it can be claimed. A change in the message raises State and marks the red
 * point anew. The points live elsewhere, so the owner calls RefreshActivity when they change, and
 * Release when the chest goes, which undoes the constructor's subscription.
 */
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Missions;

/// <summary>A chest on the bar of the day's points.</summary>
public sealed class ActivityItemModel : BindableObject, IComparable<ActivityItemModel>
{
    private readonly ActivityRewardData nestData;
    private readonly ActivityItem nestMessage;
    private readonly int prevValue;

    public ActivityItemModel(ActivityRewardData data, ActivityItem message)
    {
        (nestData, nestMessage) = (data, message);
        // Filling starts where the chest before ends, or at 0 without one. With 20 before, 50 here
        // and 35 points, FillAmount is 15 / 30 = 0.5.
        prevValue = data.PrevItemID.Length > 0 ? GameDataSet.Instance.GetActivityRewardData(data.PrevItemID)?.OptionValue ?? 0 : 0;
        message.PropertyChanged += OnMessageChanged;
        RefreshRedPoint();
    }

    public string ItemID => nestData.ItemID;

    /// <summary>Points at which it opens.</summary>
    public int ActivityValue => nestData.OptionValue;

    /// <summary>How much of the way from the chest before it is done, from 0 to 1.</summary>
    public float FillAmount => Math.Clamp((PlayerCharacter.Instance.PlayerMsg.SignState.ActivityValue - prevValue) / (float)(ActivityValue - prevValue), 0, 1);

    public MissionState State => nestMessage.State;

    public ICommand? ClaimCommand { get; set; }

    public void Release()
    {
        nestMessage.PropertyChanged -= OnMessageChanged;
        RedPointViewModel.Current?.UnegisterRedPoint(RedPointType.ActivityReward, ItemID);
    }

    public void RefreshRedPoint() => RedPointViewModel.Current?.Mark(RedPointType.ActivityReward, ItemID, State == MissionState.Completed);

    public void RefreshActivity() => NotifyPropertyChanged(nameof(FillAmount));

    /// <summary>
    /// Orders by points; null sorts first.
    /// </summary>
    public int CompareTo(ActivityItemModel? other) => ActivityValue.CompareTo(other?.ActivityValue);

    private void OnMessageChanged(object sender, string? name)
    {
        NotifyPropertyChanged(nameof(State));
        RefreshRedPoint();
    }
}
