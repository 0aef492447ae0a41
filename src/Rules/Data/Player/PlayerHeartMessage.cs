using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The hearts that the player spends and that come back with time.</summary>
public sealed class PlayerHeartMessage : MarkableObject
{
    public int Amount { get; set => SetProperty(ref field, value); }

    /// <summary>Up to so many hearts come back by themselves.</summary>
    public int Capacity { get; set => SetProperty(ref field, value); }

    /// <summary>When the heart that is coming back now began to.</summary>
    public DateTime RefillStartTime { get; set => SetProperty(ref field, value); }

    public int DailyBoughtCount { get; set => SetProperty(ref field, value); }
}
