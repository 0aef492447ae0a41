using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Server;

/// <summary>Day and night in the world, which pass faster than outside.</summary>
public sealed class GameClock(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>What was last reported.</summary>
    private TimeRange reported;

    /// <summary>Every start of the game begins the day or the night anew.</summary>
    public void CheckTimeState()
    {
        Player.TimeState.StartTime = Now;
        if (Player.TimeState.TimeRange == TimeRange.None)
        {
            Player.TimeState.TimeRange = reported = TimeRange.Day;
        }
    }

    /// <summary>Asked when the client finds the day or the night over; asking too early begins it anew.</summary>
    public void CheckGameTime()
    {
        var time = Player.TimeState;
        var passed = (Now - time.StartTime) * GameDay.Speed;
        time.StartTime = Now;
        if (passed < GameDay.LengthOf(time.TimeRange))
        {
            return;
        }

        Switch();
        Report();
        All.SaveAndSync(Document.Player);
    }

    public void StartDay()
    {
        Player.TimeState.StartTime = Now;
        Player.TimeState.TimeRange = TimeRange.Day;
    }

    /// <summary>Turns day into night and night into day.</summary>
    public void Switch()
    {
        Player.TimeState.StartTime = Now;
        Player.TimeState.TimeRange = Player.TimeState.TimeRange switch
        {
            TimeRange.Day => TimeRange.Night,
            TimeRange.Night => TimeRange.Day,
            var none => none,
        };
    }

    /// <summary>Reports day or night if it was the other one before.</summary>
    public void Report()
    {
        var range = Player.TimeState.TimeRange;
        if (reported != TimeRange.None && reported != range)
        {
            All.Reports.Send(new state(range == TimeRange.Day ? 2 : 1));
        }

        reported = range;
    }
}
