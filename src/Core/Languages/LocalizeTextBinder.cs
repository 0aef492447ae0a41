using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>Shows a value within a text of the player's language, in which it stands at {0}.</summary>
public sealed class LocalizeTextBinder() : WidgetBinder<Text>("Text")
{
    private object? value;

    public required string Path { get; init; }

    public required string FormatKey { get; init; }

    public object? Text
    {
        set
        {
            this.value = value;
            Show();
        }
    }

    protected override void CreateBindings(Text widget)
    {
        Bind(Path, nameof(Text));
        Localization.Instance.LanguageChanged += Show;
    }

    protected override void OnDestroyed()
    {
        Localization.Instance.LanguageChanged -= Show;
        base.OnDestroyed();
    }

    private void Show()
    {
        if (Localization.Instance.Get(FormatKey) is { } format)
        {
            Widget!.Content = TextBinder.Format(value, format, Localization.Instance.CurrentCulture);
        }
        else
        {
            Log.Warning($"Invalid key {FormatKey} ({this})");
        }
    }
}
