namespace Drossmere.Core.Languages;

/// <summary>Something on the screen that changes with the player's language.</summary>
public abstract class LocalizedComponent : Component
{
    protected override void OnStarted()
    {
        Localization.Instance.LanguageChanged += Localize;
        Localize();
    }

    protected override void OnDestroyed() => Localization.Instance.LanguageChanged -= Localize;

    protected abstract void Localize();

    /// <summary>The text of a key; none, and a line in the log, when there is none.</summary>
    protected string? Find(string key)
    {
        var text = Localization.Instance.Get(key);
        if (text == null)
        {
            Log.Warning(key.Length == 0 ? $"Key is empty ({this})" : $"Invalid key {key} ({this})");
        }

        return text;
    }
}
