using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>Lets a button be heard when it is tapped.</summary>
public sealed class AudioPlayer : Component
{
    public string audioName { get; init; } = "Click";

    /// <summary>The button, if it is not on the same object.</summary>
    public Button? relateButton { get; set; }

    protected override void OnStarted()
    {
        relateButton ??= Get<Button>();
        if (relateButton != null)
        {
            relateButton.Clicked += Play;
        }
    }

    protected override void OnDestroyed()
    {
        if (relateButton is not null)
        {
            relateButton.Clicked -= Play;
        }
    }

    // The boxes of the start come before all sounds.
    private void Play() => App.Current.Scenes.Single<GameAudioManager>()?.PlaySingleAudio(audioName);
}
