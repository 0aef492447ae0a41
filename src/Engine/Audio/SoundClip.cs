namespace Drossmere.Engine.Audio;

/// <summary>
/// A sound made by a recipe. Its length is known at once; its samples are worked out on another thread when somebody is
/// there to hear them.
/// </summary>
public class SoundClip(string name, double seconds, Func<short[]> recipe, int channels = 1)
{
    /// <summary>Samples a second, of every clip and of what comes out.</summary>
    public const int Rate = 44100;

    private protected Lock Gate { get; } = new();

    private protected Task<short[]>? Samples { get; set; }

    public string Name { get; } = name;

    /// <summary>1, or 2 with the samples of both sides in turn.</summary>
    public int Channels { get; } = channels;

    public int Frames { get; } = (int)(seconds * Rate);

    /// <summary>Made to go on without a seam until somebody stops it.</summary>
    public bool IsLoop { get; init; }

    /// <summary>So many takes stand one after another in its samples, each as long as the clip. They are heard in turn.</summary>
    public int Takes { get; init; } = 1;

    /// <summary>How much higher each of the next times is, as a share, until it begins anew.</summary>
    public float Spread { get; init; }

    /// <summary>Its notes are written in C and heard in the key of the music.</summary>
    public bool HasNotes { get; init; }

    /// <summary>Played again within so many seconds it goes on as it is: one coin sounds for all.</summary>
    public double SharedFor { get; init; }

    public double Seconds => (double)Frames / Rate;

    /// <summary>What is short is made before anybody asks for it, since it is heard in the very frame of its cause; all else takes memory only while it is heard.</summary>
    internal virtual bool IsKept => Seconds < 6;

    /// <summary>The samples, or none while they are being made.</summary>
    internal short[]? Ready => Samples is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Has the samples made, once, and once more if the app that asked for them ended too soon.</summary>
    public virtual Task<short[]> Prepare()
    {
        lock (Gate)
        {
            if (Samples is null or { IsCanceled: true })
            {
                Samples = App.Current.Background.Start(JobKind.Quick, this, _ => recipe());
            }

            return Samples;
        }
    }

    /// <summary>In every frame in which it is heard, it has what it needs.</summary>
    internal virtual void LookAhead(double secondsLeft) => Prepare();

    /// <summary>It has come to its end and begins again.</summary>
    internal virtual void GoOn()
    {
    }

    /// <summary>Nobody plays it any more.</summary>
    internal virtual void LetGo()
    {
        if (!IsKept)
        {
            Samples = null;
        }
    }

    public override string ToString() => Name;
}
