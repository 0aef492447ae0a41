using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>Gives a picture the sprite that belongs to a word: its own for a word without one, and no other without a word.</summary>
public sealed class SpriteStringSelector() : WidgetBinder<Picture>("Image")
{
    private Sprite? defaultSprite;

    public required string Path { get; init; }

    public IReadOnlyDictionary<string, Sprite> Configs { get; init; } = new Dictionary<string, Sprite>();

    public string? StringValue
    {
        set => Widget!.Sprite = string.IsNullOrEmpty(value) ? Widget.Sprite : Configs.GetValueOrDefault(value) ?? defaultSprite;
    }

    protected override void CreateBindings(Picture widget)
    {
        defaultSprite = widget.Sprite;
        Bind(Path, nameof(StringValue));
    }
}
