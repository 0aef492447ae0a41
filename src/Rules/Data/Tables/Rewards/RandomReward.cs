namespace Drossmere.Rules.Data.Tables;

/// <summary>A reward that is drawn among others.</summary>
public sealed class RandomReward : Reward
{
    public int Weight { get; set; }

    /// <summary>The weight of all that it is drawn among.</summary>
    public int TotalWeight { get; set; }
}
