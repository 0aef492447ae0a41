using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>Shows a value as the player's language writes it.</summary>
public sealed class CultureTextBinder() : WidgetBinder<Text>("Text")
{
    private Binding? text;

    public required string TextSourcePath { get; init; }

    /// <summary>The text around the value, which stands at {0}.</summary>
    public string TextFormatString { get; init; } = "";

    public string ColorSourcePath { get; init; } = "";

    public object? Text
    {
        set => Widget!.Content = TextBinder.Format(value, TextFormatString, Localization.Instance.CurrentCulture);
    }

    protected override void CreateBindings(Text widget)
    {
        text = Bind(TextSourcePath, nameof(Text));
        Bind(ColorSourcePath, nameof(widget.Colour), widget);
        Localization.Instance.LanguageChanged += ShowAgain;
    }

    protected override void OnDestroyed()
    {
        Localization.Instance.LanguageChanged -= ShowAgain;
        base.OnDestroyed();
    }

    private void ShowAgain()
    {
        if (text is { IsBound: true })
        {
            text.UpdateTarget();
        }
    }
}
