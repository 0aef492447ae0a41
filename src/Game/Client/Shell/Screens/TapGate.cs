using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Shell;

/// <summary>Lets the player's taps reach the game while nobody keeps them back.</summary>
internal sealed class TapGate
{
    /// <summary>Nothing in the game keeps taps back for so long: whoever does has forgotten them.</summary>
    private const double ForgottenAfter = 30;

    /// <summary>What comes or goes so soon after a tap does so because of it.</summary>
    private const double AnswerTime = 0.3;

    /// <summary>Until then a second finger finds nothing in a panel that the first one has left.</summary>
    private const double LeavingTime = 0.12;

    private const string RestKey = nameof(ScreenManagerEx);

    /// <summary>Who keeps them back, and since when.</summary>
    private readonly Dictionary<string, double> locks = [];

    private double restsUntil;

    public IEnumerable<string> Locks => locks.Keys;

    public bool IsOpen => locks.Count == 0;

    /// <summary>Somebody keeps them back, not only panels that come and go.</summary>
    public bool IsHeld => locks.Keys.Any(static key => key != RestKey);

    private static double Now => App.Current.Clock.RealTime;

    public void Set(string key, bool isOpen)
    {
        if (isOpen ? locks.Remove(key) : locks.TryAdd(key, Now))
        {
            App.Current.Get<EventSystem>().Enabled = IsOpen;
        }
    }

    /// <summary>
    /// Keeps taps back for so many seconds of real time when a panel comes or goes by itself, for the player may have aimed
    /// at what was there. Where he has done it with a tap, only further taps in the same place are held back.
    /// </summary>
    public void Rest(double seconds)
    {
        var events = App.Current.Get<EventSystem>();
        if (events.FingersRest < AnswerTime)
        {
            events.IgnoreRepeats(seconds);
            seconds = LeavingTime;
        }

        restsUntil = Math.Max(restsUntil, Now + seconds);
        Set(RestKey, false);
    }

    public void Update()
    {
        if (restsUntil > 0 && Now >= restsUntil)
        {
            restsUntil = 0;
            Set(RestKey, true);
        }

        if (!IsOpen)
        {
            ReportForgotten();
        }
    }

    private void ReportForgotten()
    {
        foreach (var (key, _) in locks.Where(entry => Now - entry.Value > ForgottenAfter).ToArray())
        {
            Log.Error($"{key} has kept back all taps for {ForgottenAfter} seconds");
            locks[key] = double.PositiveInfinity;
        }
    }
}
