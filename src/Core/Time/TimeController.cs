namespace Drossmere.Core;

/// <summary>Lets several parts of the game slow, hasten or hold game time at once; each gives a factor under its name.</summary>
public sealed class TimeController
{
    private readonly Dictionary<string, float> timeScaleDictionary = [];

    public static TimeController Instance => App.Current.Get<TimeController>();

    /// <summary>Sets a factor, or changes it; 0 lets time stand still.</summary>
    public void SetTimeScale(string name, float scaleFactor)
    {
        timeScaleDictionary[name] = scaleFactor;
        Apply();
    }

    public void RemoveTimeScale(string name)
    {
        if (!timeScaleDictionary.Remove(name))
        {
            Log.Warning($"Unknown time scale name: {name}");
            return;
        }

        Apply();
    }

    private void Apply() => App.Current.Clock.TimeScale = timeScaleDictionary.Values.Aggregate(1f, static (scale, factor) => scale * factor);
}
