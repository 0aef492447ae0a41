using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>Pictures with letters in them, a set a language. They lie at "set.language/picture-language".</summary>
public sealed class LocalizedSpriteContainer : Component
{
    private string loaded = "";

    /// <summary>Names of the sets; the last one counts.</summary>
    public string[] FileNames { get; set; } = [];

    /// <summary>A set for all languages, asked first.</summary>
    public string Merged { get; set; } = "";

    public void Load(Language language)
    {
        foreach (var name in FileNames)
        {
            loaded = $"{name}.{language}/";
            if (!App.Current.Resources.PathsOf<Sprite>().Any(path => path.StartsWith(loaded, StringComparison.Ordinal)))
            {
                Log.Error($"Failed to load sprite table {name}.{language}");
            }
        }
    }

    public Sprite? GetSprite(string name) => Find($"{Merged}/{name}") ?? Find(loaded + name);

    protected override void OnStarted() => Localization.Instance.SpriteContainer = this;

    protected override void OnDestroyed() => Localization.Instance.SpriteContainer = null;

    private static Sprite? Find(string path) => App.Current.Resources.Has<Sprite>(path) ? App.Current.Resources.Load<Sprite>(path) : null;
}
