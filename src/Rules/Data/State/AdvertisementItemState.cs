using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>What became of one offer to watch a commercial.</summary>
public sealed class AdvertisementItemState : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Views today.</summary>
    public int ViewCount { get; set => SetProperty(ref field, value); }

    public int TotalViewCount { get; set => SetProperty(ref field, value); }

    /// <summary>When the running wait for the next view began.</summary>
    public DateTime StartTime { get; set => SetProperty(ref field, value); }

    public AdsItemState ItemState { get; set => SetProperty(ref field, value); }

    public DateTime MissionRefreshTime { get; set => SetProperty(ref field, value); }

    public AdMissionState MissionState { get; set => SetProperty(ref field, value); }
}
