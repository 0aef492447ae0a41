using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Shows a sprite in its own size, but one that is larger than the picture's box in that box.</summary>
public sealed class ContentFitImageBinder() : WidgetBinder<Picture>("Image")
{
    private Vector2 box;

    public required string Path { get; init; }

    public string ConverterName { get; init; } = "";

    public Sprite? Sprite
    {
        set
        {
            Widget!.Sprite = value;
            if (value == null)
            {
                return;
            }

            if (value.Size.X >= box.X && value.Size.Y >= box.Y)
            {
                Widget.Rect.Resize(box);
            }
            else
            {
                Widget.SetNativeSize();
            }
        }
    }

    protected override void CreateBindings(Picture widget)
    {
        box = widget.Rect.Size;
        Bind(Path, nameof(Sprite), converterName: ConverterName);
    }

    protected override void OnDestroyed()
    {
        if (Widget.IsAlive())
        {
            Widget.Sprite = null;
        }

        base.OnDestroyed();
    }
}
