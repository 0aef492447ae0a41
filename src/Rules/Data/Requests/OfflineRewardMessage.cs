namespace Drossmere.Rules.Data;

/// <summary>What was earned while nobody played. Times are in ticks; no time away offers nothing.</summary>
public sealed class OfflineRewardMessage
{
    public long offlineGold;
    public double scale;
    public double goldPerSecond;

    /// <summary>The whole time away.</summary>
    public long ticks;
    public long extraTicks;

    /// <summary>What the longer maximum time would have given.</summary>
    public double managerGold;

    /// <summary>The longest time away that counts.</summary>
    public long totalTicks;

    /// <summary>The time away that counts.</summary>
    public long offlineTicks;
    public bool overNormalMaxTime;
}
