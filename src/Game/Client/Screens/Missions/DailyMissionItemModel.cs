using System.Globalization;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Missions;

/// <summary>One of the day's missions, with what it brings.</summary>
public sealed class DailyMissionItemModel : BindableObject, IComparable<DailyMissionItemModel>
{
    private readonly Action changed;

    public DailyMissionItemModel(DailyMissionData data, MissionMessage message, Action changed)
    {
        this.changed = changed;
        NestData = data;
        Mission = new MissionItemModel(data, message) { OnMissionStateChanged = OnStateChanged };
        Mission.RefreshRedPoint();
    }

    public DailyMissionData NestData { get; }

    public MissionItemModel Mission { get; }

    public int MissionID => NestData.MissionID;

    /// <summary>What is to be done, and how much of it is.</summary>
    public string MissionDesc => $"{Mission.Description} ({Mission.ProgressDesc})";

    /// <summary>Points that it brings towards the day's chests.</summary>
    public int ActivityValue => NestData.ActivityValue;

    public MissionState State => Mission.State;

    public ObservableList<RewardItemModel> Rewards => Mission.RewardList;

    public RewardItemModel? CurReward => Mission.MainReward;

    /// <summary>Shows the reward and the ways to take it.</summary>
    public ICommand? ShowDetailCommand { get; set; }

    /// <summary>Back to the house, where it can be done.</summary>
    public ICommand? GoCommand { get; set; }

    public ICommand? ClaimCommand { get; set; }

    /// <summary>Twice as much for a commercial.</summary>
    public ICommand? AdClaimCommand { get; set; }

    public void SetMessage(MissionMessage message) => Mission.SetMessage(message);

    public void Release()
    {
        Mission.OnMissionStateChanged = null;
        Mission.Release();
        RedPointViewModel.Current?.UnegisterRedPoint(RedPointType.DailyMission, MissionID.ToString(CultureInfo.InvariantCulture));
    }

    public void LanguageChanged() => NotifyPropertyChanged(nameof(MissionDesc));

    public int CompareTo(DailyMissionItemModel? other) => Mission.CompareTo(other?.Mission);

    private void OnStateChanged()
    {
        NotifyPropertyChanged(nameof(State));
        changed();
    }
}
