using System.Globalization;

namespace Drossmere.Rules.Data;

/// <summary>Day and night in the world, which pass faster than outside.</summary>
public static class GameDay
{
    /// <summary>Seconds of the world in a real one.</summary>
    public const double Speed = 3600.0 / Config.SecondPerHour;

    private static readonly TimeSpan DayStart = TimeSpan.Parse(Config.DayStartTime, CultureInfo.InvariantCulture);
    private static readonly TimeSpan NightStart = TimeSpan.Parse(Config.NightStartTime, CultureInfo.InvariantCulture);

    /// <summary>The time of day in the world at which the day or the night begins.</summary>
    public static TimeSpan StartOf(TimeRange range) => range == TimeRange.Night ? NightStart : DayStart;

    /// <summary>How long the day or the night lasts in the world.</summary>
    public static TimeSpan LengthOf(TimeRange range)
    {
        var day = NightStart - DayStart;
        return range == TimeRange.Night ? TimeSpan.FromDays(1) - day : day;
    }
}
