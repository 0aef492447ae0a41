using Drossmere.Engine.Audio;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>One voice of a sound, and for whom it was last played.</summary>
public sealed class MultipleAudioUnit(string audioName, AudioSource audio)
{
    public string audioName { get; } = audioName;

    public AudioSource audio { get; } = audio;

    public object? owner { get; set; }
}
