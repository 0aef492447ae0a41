/*
 * Plays an iterator of waits piece by piece, on the thread of whoever calls it. RoutineRunner
 * advances a new routine at once up to its first wait, then calls Step at each moment of the
 * frame; Step advances again only when the current wait is due. A stopped routine stays in the
 * runner's list until the end of the runner's next step.
 */
namespace Drossmere.Engine;

/// <summary>A running script of an object; ends by itself, by <see cref="Stop"/>, or when its object is switched off or destroyed.</summary>
public sealed class Routine
{
    /// <summary>
    /// The innermost routine is on top; those below wait for it to end.
    /// </summary>
    private readonly Stack<IEnumerator<Wait>> steps = new();
    private Wait wait;
    private double due;
    private long frame;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        this.steps.Push(steps);
    }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }

    public void Stop() => IsRunning = false;

    /// <summary>Goes on if what it waits for has come.</summary>
    internal void Step(WaitKind moment, Clock clock)
    {
        if (IsRunning && IsDue(moment, clock))
        {
            Advance(clock);
        }
    }

    internal void Advance(Clock clock)
    {
        while (IsRunning)
        {
            var running = steps.Peek();
            bool goesOn;
            try
            {
                goesOn = running.MoveNext();
            }
            catch (Exception exception) when (Guard.Report(Owner, exception))
            {
                IsRunning = false;
                return;
            }

            if (!goesOn)
            {
                running.Dispose();
                steps.Pop();
                // With &=, a Stop called from inside the script holds. Otherwise the outer routine
                // goes on in this same call, without a frame between.
                IsRunning &= steps.Count > 0;
                continue;
            }

            wait = running.Current;
            if (wait.Kind == WaitKind.Routine)
            {
                steps.Push((IEnumerator<Wait>)wait.Subject!);
                continue;
            }

            frame = clock.FrameNumber;
            // Seconds(2) yielded at game time 10 is due at 12.
            due = wait.Time + (wait.Kind == WaitKind.RealSeconds ? clock.RealTime : clock.GameTime);
            return;
        }
    }

    /// <summary>
    /// The frame check must follow the first two arms, which may come due within the frame that
    /// yielded them. Seconds(0) from frame 7 goes on in frame 8 at the earliest.
    /// </summary>
    private bool IsDue(WaitKind moment, Clock clock) => wait.Kind switch
    {
        WaitKind.FixedStep => moment == WaitKind.FixedStep,
        WaitKind.EndOfFrame => moment == WaitKind.EndOfFrame,
        _ when moment != WaitKind.Frame || frame == clock.FrameNumber => false,
        WaitKind.Seconds => clock.GameTime >= due,
        WaitKind.RealSeconds => clock.RealTime >= due,
        WaitKind.Until => Holds((Func<bool>)wait.Subject!),
        _ => true,
    };

    /// <summary>A condition that cannot be asked will never come true: it ends the routine.</summary>
    private bool Holds(Func<bool> condition)
    {
        var answer = Guard.Ask(Owner, condition);
        IsRunning &= answer != null;
        return answer == true;
    }
}
