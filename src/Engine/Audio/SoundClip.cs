namespace Drossmere.Engine.Audio;

/// <summary>
/// A sound made by a recipe. Its length is known at once; its samples are worked out on another thread when somebody is
/// there to hear them.
/// </summary>
public sealed class SoundClip(string name, double seconds, Func<short[]> recipe, int channels = 1)
{
    /// <summary>Samples a second, of every clip and of what comes out.</summary>
    public const int Rate = 44100;

    private readonly Lock gate = new();
    private Task<short[]>? samples;

    public string Name { get; } = name;

    /// <summary>1, or 2 with the samples of both sides in turn.</summary>
    public int Channels { get; } = channels;

    public int Frames { get; } = (int)(seconds * Rate);

    /// <summary>Made to go on without a seam until somebody stops it.</summary>
    public bool IsLoop { get; init; }

    public double Seconds => (double)Frames / Rate;

    /// <summary>The samples, or none while they are being made.</summary>
    internal short[]? Ready => samples is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Has the samples made, once, and once more if the app that asked for them ended too soon.</summary>
    public Task<short[]> Prepare()
    {
        lock (gate)
        {
            if (samples is null or { IsCanceled: true })
            {
                samples = App.Current.Background.Start(JobKind.Quick, this, _ => recipe());
            }

            return samples;
        }
    }

    public override string ToString() => Name;
}
