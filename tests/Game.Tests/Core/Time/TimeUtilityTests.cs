/*
 * Checks the calendar arithmetic of TimeUtility around the borders of days and weeks. The length
 * of a day is static state there, which the last test shortens and has to restore.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Time;

public sealed class TimeUtilityTests : GameTest
{
    /// <summary>
    /// Has to be a Monday, since the weekday results are counted from it.
    /// </summary>
    private static readonly DateTime Monday = new(2030, 4, 29);

    [Theory]
    [InlineData(0, 24 * 3600 - 1, 0)]
    [InlineData(23 * 3600, 25 * 3600, 1)]
    [InlineData(25 * 3600, 23 * 3600, -1)]
    [InlineData(0, 48 * 3600, 2)]
    public void DaysChangeAtMidnight(int start, int end, int days)
    {
        // Midnights crossed are counted, not hours: 23:00 to 01:00 is two hours but one day, and
        // backwards it is -1.
        var (first, second) = (Monday.AddSeconds(start), Monday.AddSeconds(end));
        Assert.Equal(days, TimeUtility.DaysSpan(first, second));
        Assert.Equal(days == 0, TimeUtility.IsSameDay(first, second));
        Assert.Equal(days == 1, TimeUtility.IsNextDay(first, second));
    }

    [Fact]
    public void TheNextMidnightAndWeekdayAreFound()
    {
        Assert.Equal(Monday, TimeUtility.CeilToMidNight(Monday));
        // A midnight is its own ceiling; a single tick later the next one counts.
        Assert.Equal(Monday.AddDays(1), TimeUtility.CeilToMidNight(Monday.AddTicks(1)));
        Assert.Equal(Monday, TimeUtility.CeilToDayOfWeek(Monday, DayOfWeek.Monday));
        // This Monday's midnight has passed by ten o'clock, so the result is a week on.
        Assert.Equal(Monday.AddDays(7), TimeUtility.CeilToDayOfWeek(Monday.AddHours(10), DayOfWeek.Monday));
        Assert.Equal(Monday.AddDays(6), TimeUtility.CeilToDayOfWeek(Monday.AddDays(5.5), DayOfWeek.Sunday));
    }

    [Fact]
    public void ADayCanBeMadeAnHourLong()
    {
        TimeUtility.OneDay = TimeSpan.FromHours(1);
        Assert.False(TimeUtility.IsSameDay(Monday.AddMinutes(59), Monday.AddMinutes(60)));
        // With days of one hour, minute 61 lies in the second day, which ends after two hours.
        Assert.Equal(Monday.AddHours(2), TimeUtility.CeilToMidNight(Monday.AddMinutes(61)));
        TimeUtility.ResetOneDay();
        Assert.True(TimeUtility.IsSameDay(Monday.AddMinutes(59), Monday.AddMinutes(60)));
    }
}
