using Drossmere.Content.Sounds.Band;
using Drossmere.Engine.Audio;

namespace Drossmere.Content.Sounds;

/// <summary>Brings all sounds and music into the resources, each at "Sounds/" and its name.</summary>
public static class SoundCatalogue
{
    public static IReadOnlyList<string> Music { get; } = [.. Songs.All.Select(song => song.Name)];

    public static IReadOnlyList<string> Effects { get; } = [.. Sounds.Effects.All.Select(clip => clip.Name)];

    public static void Register(Resources resources)
    {
        foreach (var clip in Sounds.Effects.All)
        {
            resources.Add($"Sounds/{clip.Name}", () => clip);
        }

        foreach (var song in Songs.All)
        {
            resources.Add<SoundClip>($"Sounds/{song.Name}", () => Composer.ToClip(song));
        }
    }
}
