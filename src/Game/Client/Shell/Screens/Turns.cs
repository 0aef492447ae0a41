using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// One thing at a time: whatever opens by itself, be it a talk, a box, a card or the news, asks here and gets its turn when
/// the player has nothing else before him. Lessons keep to that, too. What he taps for opens at once.
/// </summary>
public sealed class Turns
{
    /// <summary>So many seconds the player plays between two things that have time.</summary>
    private const float Breath = 8;

    private readonly List<Turn> waiting = [];
    private readonly HashSet<string> holders = [];
    private Turn? next;
    private float waited;
    private float rested = Breath;

    public static Turns Instance => ScreenManagerEx.Instance.Turns;

    /// <summary>Something is shown that is neither a screen nor a box, or the next one is about to come: nobody gets a turn.</summary>
    public bool IsHeld => holders.Count > 0;

    public bool IsEmpty => waiting.Count == 0;

    /// <summary>The player is on the first screen, and nothing wants to be read there, now or next.</summary>
    public bool IsQuiet => IsEmpty && IsFree && IsHome;

    /// <summary>The player has played for a while since he was told something.</summary>
    public bool IsRested => rested >= Breath;

    /// <summary>Somebody talks, or the world shows something.</summary>
    private static bool IsStory => !TutorialManager.Instance.IsTutorialIdle() || ScreenManagerEx.Instance.GetPeekStateName() is ScreenStates.NewsMenu or ScreenStates.EmptyMenu or ScreenStates.ChapterInfoMenu;

    private static bool IsHome => ScreenManagerEx.Instance.AllClose();

    private bool IsFree => !IsHeld && MessageBoxManager.Instance.CurrentOpenMSG.Length == 0 && TutorialManager.Instance.IsTutorialIdle();

    public void Hold(string key) => holders.Add(key);

    public void Release(string key) => holders.Remove(key);

    /// <summary>Opens something as soon as it may. Those who can open come in the order in which they have asked.</summary>
    /// <param name="when">What else must be true.</param>
    /// <param name="delay">Seconds from when it could open.</param>
    /// <param name="first">Comes before all others.</param>
    /// <param name="anywhere">Not only on the first screen.</param>
    /// <param name="hasTime">Lets the player play for a while before it.</param>
    /// <param name="lasts">After so many seconds nobody cares any more, and it is left out; 0 for never.</param>
    public void Ask(Action open, Func<bool>? when = null, float delay = 0, bool first = false, bool anywhere = false, bool hasTime = false, double lasts = 0) =>
        waiting.Insert(first ? 0 : waiting.Count, new Turn(open, when, delay, anywhere, hasTime, lasts > 0 ? App.Current.Clock.RealTime + lasts : double.PositiveInfinity));

    internal void Update()
    {
        rested = IsHeld || IsStory ? 0 : rested + (IsFree ? App.Current.Clock.FrameTime : 0);
        if (IsEmpty)
        {
            return;
        }

        waiting.RemoveAll(static turn => App.Current.Clock.RealTime > turn.Until);

        // Asked anew each time: what has just opened keeps the others waiting.
        while (IsFree && waiting.Find(turn => (turn.Anywhere || IsHome) && (!turn.HasTime || IsRested) && turn.When?.Invoke() != false) is { } turn)
        {
            if (next != turn)
            {
                (next, waited) = (turn, 0);
            }

            waited += App.Current.Clock.FrameTime;
            if (waited < turn.Delay)
            {
                return;
            }

            next = null;
            waiting.Remove(turn);
            rested = turn.HasTime ? 0 : rested;
            Guard.Run(this, turn.Open);
        }
    }

    private sealed record Turn(Action Open, Func<bool>? When, float Delay, bool Anywhere, bool HasTime, double Until);
}
