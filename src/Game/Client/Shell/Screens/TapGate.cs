using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Shell;

/// <summary>Lets the player's taps reach the game while nobody keeps them back.</summary>
internal sealed class TapGate
{
    /// <summary>Nothing in the game keeps taps back for so long: whoever does has forgotten them.</summary>
    private const double ForgottenAfter = 30;

    /// <summary>What closes so soon after a tap does so because of it.</summary>
    private const double AnswerTime = 0.3;

    /// <summary>So much longer than a closing panel can be seen: it may have gone from under a finger that is still tapping.</summary>
    private const double RestAfterClosing = 0.5;

    private const string RestKey = nameof(ScreenManagerEx);

    /// <summary>Who keeps them back, and since when.</summary>
    private readonly Dictionary<string, double> locks = [];

    private double restsUntil;
    private double lastBack = double.NegativeInfinity;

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

    /// <summary>Keeps taps back while panels move, for so many seconds of real time.</summary>
    public void Rest(double seconds)
    {
        restsUntil = Math.Max(restsUntil, Now + seconds);
        Set(RestKey, false);
    }

    /// <summary>
    /// A panel springs up for so many seconds. When it comes by itself, the player may have aimed at something below it, and no
    /// tap counts; when he has tapped it open, he may know already where he taps next, and only a further tap in the same place
    /// does not.
    /// </summary>
    public void RestWhileOpening(double seconds)
    {
        var events = App.Current.Get<EventSystem>();
        if (events.IsAnswering)
        {
            events.IgnoreRepeats(seconds);
        }
        else
        {
            Rest(seconds);
        }
    }

    /// <summary>The player has pressed the back key.</summary>
    public void HearBack() => lastBack = Now;

    /// <summary>
    /// A panel goes, and can be seen for so many seconds more. When it goes by itself, the player may have aimed at something
    /// in it, and no tap counts for a while; when he has tapped it away, only a further tap in the same place does not; and
    /// after the back key all taps count.
    /// </summary>
    public void RestWhileClosing(double seconds)
    {
        if (Now - lastBack < AnswerTime)
        {
            return;
        }

        var events = App.Current.Get<EventSystem>();
        if (events.FingersRest < AnswerTime)
        {
            events.IgnoreRepeats(seconds + RestAfterClosing);
        }
        else
        {
            Rest(seconds + RestAfterClosing);
        }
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
