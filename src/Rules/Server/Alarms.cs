namespace Drossmere.Rules.Server;

/// <summary>
/// What the server does at a time of day, on its own. The clock decides and not a running wait, so that a computer that
/// has slept wakes up to what it missed.
/// </summary>
public sealed class Alarms
{
    private readonly List<Alarm> alarms = [];

    public Alarm Set(DateTime due, Action action)
    {
        var alarm = new Alarm(due, action);
        alarms.Add(alarm);
        return alarm;
    }

    public void Cancel(Alarm? alarm)
    {
        if (alarm != null)
        {
            alarms.Remove(alarm);
        }
    }

    public void Clear() => alarms.Clear();

    /// <summary>Rings every alarm whose time has come, the earliest first; those set meanwhile wait for the next call.</summary>
    public void RingDue(DateTime now)
    {
        foreach (var alarm in alarms)
        {
            if (alarm.Due <= now)
            {
                RingAll(now);
                return;
            }
        }
    }

    private void RingAll(DateTime now)
    {
        foreach (var alarm in alarms.Where(alarm => alarm.Due <= now).OrderBy(alarm => alarm.Due).ToList())
        {
            if (alarms.Remove(alarm))
            {
                Guard.Run(this, alarm.Action);
            }
        }
    }
}

public sealed record Alarm(DateTime Due, Action Action);
