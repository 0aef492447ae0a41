using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Content.Sounds;

/// <summary>Gives a voice to things in the world.</summary>
internal static class Noises
{
    /// <summary>It is heard as soon as it is there, or a little later.</summary>
    public static SceneObject Sounds(this SceneObject thing, string name, float volume, float delay = 0) => thing.Sounds(name, volume, new AudioSourceController { delayTime = delay });

    /// <summary>It is heard now and then; of many, each in its own time.</summary>
    public static SceneObject SoundsNowAndThen(this SceneObject thing, string name, float volume, float pause) =>
        thing.Sounds(name, volume, new AudioSourceController { delayTime = pause * App.Current.Get<Random>().NextSingle(), loop = true, loopTime = pause });

    private static SceneObject Sounds(this SceneObject thing, string name, float volume, AudioSourceController controller)
    {
        var clip = App.Current.Resources.Load<SoundClip>($"Sounds/{name}")!;
        thing.Add(new AudioSource { Clip = clip, Volume = volume, IsLooped = clip.IsLoop });
        thing.Add(controller);
        return thing;
    }
}
