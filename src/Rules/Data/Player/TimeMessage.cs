using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>Day and night of the game.</summary>
public sealed class TimeMessage : MarkableObject
{
    public TimeRange TimeRange { get; set => SetProperty(ref field, value); }

    /// <summary>The real time at which this part of the day began.</summary>
    public DateTime StartTime { get; set => SetProperty(ref field, value); }
}
