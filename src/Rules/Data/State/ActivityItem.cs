using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A reward for today's activity points.</summary>
public sealed class ActivityItem : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public MissionState State { get; set => SetProperty(ref field, value); }
}
