using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>Until when each boost holds that a commercial gave.</summary>
public sealed class ADBuffDateMessage : MarkableObject
{
    public DateTime AutoCollectDate { get; set => SetProperty(ref field, value); }

    /// <summary>Halves the time until a floor can be collected from again.</summary>
    public DateTime CutTimeCostDate { get; set => SetProperty(ref field, value); }

    public DateTime DoubleIncomeDate { get; set => SetProperty(ref field, value); }

    /// <summary>Whether people work, and rooms rest, only half as long. No property, since those are saved.</summary>
    public bool IsCutTimeCost() => CutTimeCostDate > TimeUtility.Now;

    public bool IsDoubleIncome() => DoubleIncomeDate > TimeUtility.Now;
}
