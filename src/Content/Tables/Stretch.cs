namespace Drossmere.Content.Tables;

/// <summary>A round of a house as a piece of the road; rounds count from 0, their numbers from 1.</summary>
public sealed record Stretch(House House, int Round)
{
    public int Number => Round + 1;

    public string Id => $"{House.Id}_{Number}";

    public bool IsLast => Number == House.Rounds.Length;

    /// <summary>Gold a minute in mid-round.</summary>
    public double MidIncome => House.MidIncome(Round);

    /// <summary>Gold a minute at the quarter: measures what may be won already at the start of a round, where it must not buy the house.</summary>
    public double EarlyIncome => Math.Sqrt(House.Incomes(Round)[0] * MidIncome);
}
