namespace Drossmere.Engine.Audio;

/// <summary>
/// Music that is composed while it plays, a stretch at a time, all of the same length. While one is heard the next is
/// made; if that comes too late, the old one is heard again. Music that nobody plays keeps no samples.
/// </summary>
/// <param name="compose">Makes the next stretch. It gets the one that is heard, which may ring on in it, and one that it may write over.</param>
public sealed class Music(string name, double seconds, Func<short[]?, short[]?, short[]> compose) : SoundClip(name, seconds, () => compose(null, null), channels: 2)
{
    /// <summary>So many seconds before its end a stretch is followed by the next: time enough to make it, and late enough to know how the game goes on.</summary>
    private const double Ahead = 4;

    private Task<short[]>? next;
    private short[]? free;

    /// <summary>Half steps from C to the key in which effects are heard with it; none if they stay in the one before.</summary>
    public int? Key { get; init; }

    internal override bool IsKept => false;

    public override Task<short[]> Prepare()
    {
        lock (Gate)
        {
            return next ?? base.Prepare();
        }
    }

    internal override void LookAhead(double secondsLeft)
    {
        lock (Gate)
        {
            if (Ready is not { } heard)
            {
                Prepare();
            }
            else if (secondsLeft < Ahead && next == null)
            {
                var over = free;
                free = null;
                next = App.Current.Background.Start(JobKind.Quick, this, _ => compose(heard, over));
            }
        }
    }

    internal override void GoOn()
    {
        lock (Gate)
        {
            if (next is { IsCompletedSuccessfully: true })
            {
                (free, Samples, next) = (Ready, next, null);
            }
        }
    }

    internal override void LetGo()
    {
        lock (Gate)
        {
            (Samples, next, free) = (null, null, null);
        }
    }
}
