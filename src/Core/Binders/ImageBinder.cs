using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Shows a sprite, or the one that a converter finds for the value.</summary>
public sealed class ImageBinder() : WidgetBinder<Picture>("Image")
{
    public required string Path { get; init; }

    public string ConverterName { get; init; } = "";

    public Sprite? Sprite
    {
        set => Widget!.Sprite = value;
    }

    protected override void CreateBindings(Picture widget) => Bind(Path, nameof(Sprite), converterName: ConverterName);

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Widget.IsAlive())
        {
            Widget.Sprite = null;
        }
    }
}
