namespace Drossmere.Game.Presentation.Vibration;

/// <summary>The device's motor. A desktop has none: the calls go to whoever listens.</summary>
public sealed class Vibrator
{
    /// <summary>Pauses and shocks in turn, in milliseconds, and from where to repeat them (-1: never).</summary>
    public event Action<long[], int>? Shocked;

    public bool IsThere => Shocked != null;

    public void StartShock(long[] pattern, int repeat) => Shocked?.Invoke(pattern, repeat);
}
