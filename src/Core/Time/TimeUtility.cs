using System.Globalization;

namespace Drossmere.Core;

/// <summary>The time of day and the calendar of the game, whose days begin at midnight UTC wherever the player is.</summary>
public static class TimeUtility
{
    public static DateTime Now => App.Current.Clock.UtcNow;

    /// <summary>Midnight at the start of today, without a kind.</summary>
    public static DateTime SignNow => new(Now.Date.Ticks);

    /// <summary>Whole seconds since 1970.</summary>
    public static uint UnixNow => (uint)(Now - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>How long a day of the game lasts; a shorter one shows in minutes what else takes a week.</summary>
    public static TimeSpan OneDay
    {
        get => App.Current.Get<DayLength>().Value;
        set => App.Current.Get<DayLength>().Value = value;
    }

    /// <summary>How long until the next day begins.</summary>
    public static TimeSpan LeftToday => new(OneDay.Ticks - (Now.Ticks % OneDay.Ticks));

    public static void ResetOneDay() => OneDay = TimeSpan.FromDays(1);

    public static bool IsSameDay(DateTime lhs, DateTime rhs) => DayNumber(lhs) == DayNumber(rhs);

    public static bool IsNextDay(DateTime lhs, DateTime rhs) => DayNumber(lhs) + 1 == DayNumber(rhs);

    /// <summary>How many midnights lie between two times; negative when the end is earlier.</summary>
    public static int DaysSpan(DateTime start, DateTime end) => (end.Date - start.Date).Days;

    /// <summary>When the first day begins that begins at or after a time; without a kind.</summary>
    public static DateTime CeilToMidNight(DateTime dateTime) => new((dateTime.Ticks + OneDay.Ticks - 1) / OneDay.Ticks * OneDay.Ticks);

    /// <summary>The same for a day of the week.</summary>
    public static DateTime CeilToDayOfWeek(DateTime dateTime, DayOfWeek dayOfWeek)
    {
        var midnight = CeilToMidNight(dateTime);
        return midnight + (OneDay * ((dayOfWeek - midnight.DayOfWeek + 7) % 7));
    }

    /// <summary>Hours, minutes and seconds, as counters show what is left: 30:05:00.</summary>
    public static string Countdown(TimeSpan left) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}");

    /// <summary>The same without hours that are not there: 5:00.</summary>
    public static string ShortCountdown(TimeSpan left) =>
        left < TimeSpan.Zero ? ShortCountdown(TimeSpan.Zero) : left.ToString(left.TotalHours < 1 ? @"m\:ss" : @"h\:mm\:ss", CultureInfo.InvariantCulture);

    public static DateTime TruncateMillisecond(DateTime date) => date.AddTicks(-(date.Ticks % TimeSpan.TicksPerSecond));

    private static long DayNumber(DateTime time) => time.Ticks / OneDay.Ticks;

    private sealed class DayLength
    {
        public TimeSpan Value { get; set; } = TimeSpan.FromDays(1);
    }
}
