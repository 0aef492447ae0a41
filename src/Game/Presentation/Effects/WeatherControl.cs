namespace Drossmere.Game.Presentation.Effects;

/// <summary>What a weather looks like, and for how many seconds it is there.</summary>
public sealed record Weather(SceneObject Effect, float Duration);

/// <summary>Lets one of several weathers come now and then, with a pause after each.</summary>
public sealed class WeatherControl : Component
{
    public required IReadOnlyList<Weather> Weathers { get; init; }

    /// <summary>The shortest and the longest pause in seconds.</summary>
    public (float Shortest, float Longest) TimeRange { get; init; } = (50, 170);

    protected override void OnStarted()
    {
        foreach (var weather in Weathers)
        {
            weather.Effect.Active = false;
        }

        if (Weathers.Count > 0)
        {
            StartRoutine(Change());
        }
    }

    private IEnumerator<Wait> Change()
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(TimeRange.Shortest, TimeRange.Longest, Dice.NextSingle()));
            var (effect, duration) = Weathers[Dice.Next(Weathers.Count)];
            effect.Active = true;
            yield return Wait.Seconds(duration);
            effect.Active = false;
        }
    }
}
