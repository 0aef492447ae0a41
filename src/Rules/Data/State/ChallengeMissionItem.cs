using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A stage of the squad's challenge.</summary>
public sealed class ChallengeMissionItem : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public MissionState State { get; set => SetProperty(ref field, value); }
}
