using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>Gives a picture the sprite whose place in a list the model names; for any other number it shows its own.</summary>
public sealed class SpriteIntSelector() : WidgetBinder<Picture>("Image")
{
    private Sprite? defaultSprite;

    public required string Path { get; init; }

    public IReadOnlyList<Sprite> Sprites { get; init; } = [];

    public int IntValue
    {
        set => Widget!.Sprite = value >= 0 && value < Sprites.Count ? Sprites[value] : defaultSprite;
    }

    protected override void CreateBindings(Picture widget)
    {
        defaultSprite = widget.Sprite;
        Bind(Path, nameof(IntValue));
    }
}
