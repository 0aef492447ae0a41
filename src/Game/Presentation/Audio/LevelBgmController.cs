/*
 * Passes a level's choice of music by name to GameAudioManager, which does the fading; a change
 * asked for while another fade runs is dropped there, not queued.
 */
namespace Drossmere.Game.Presentation.Audio;

/// <summary>Knows a level's music for quiet times and for a siege, and changes between them.</summary>
public sealed class LevelBgmController : Component
{
    private const float fadeDuration = 1.5f;

    public static LevelBgmController? Instance => App.Current.Scenes.Single<LevelBgmController>();

    public string bgmAudioName { get; init; } = "";

    public string battleBgmAudioName { get; init; } = nameof(AudioName.BattleBGM);

    public void ResetBgm() => ChangeBgm(bgmAudioName);

    public void ChangeBattleBgm() => ChangeBgm(battleBgmAudioName);

    public void ChangeBgm(string name)
    {
        // An empty name, the default of bgmAudioName, leaves the current music playing.
        if (name.Length > 0)
        {
            GameAudioManager.Instance.FadeBgm(fadeDuration, name);
        }
    }

    public void StopBgm() => GameAudioManager.Instance.FadeOutBgm();
}
