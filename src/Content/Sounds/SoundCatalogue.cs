/*
 * Lists the names of music and effects and registers both by path, as functions that hand over a
 * clip.
 */
using Drossmere.Content.Sounds.Band;
using Drossmere.Engine.Audio;

namespace Drossmere.Content.Sounds;

/// <summary>Brings all sounds and music into the resources, each at "Sounds/" and its name.</summary>
public static class SoundCatalogue
{
    public static IReadOnlyList<string> Music { get; } = [.. Songs.All.Select(song => song.Name)];

    public static IReadOnlyList<string> Effects { get; } = [.. Clips.Select(clip => clip.Name)];

    private static IEnumerable<SoundClip> Clips => [.. Sounds.Effects.All, .. Calls.All, .. Air.All];

    public static void Register(Resources resources)
    {
        foreach (var clip in Clips)
        {
            // The clip exists already, so the function only returns it.
            resources.Add($"Sounds/{clip.Name}", () => clip);
        }

        foreach (var song in Songs.All)
        {
            // Composing waits until the function is called, so registering stays cheap however
            // many songs there are.
            resources.Add<SoundClip>($"Sounds/{song.Name}", () => Composer.ToClip(song));
        }
    }
}
