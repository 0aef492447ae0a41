using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a rectangle of the interface at a point of the window, for instance above something in the world.</summary>
public sealed class ScreenRectBinder() : WidgetBinder<LayoutRect>("LayoutRect")
{
    public required string Path { get; init; }

    /// <summary>In pixels from the window's upper left corner.</summary>
    public Vector2 ScreenPos
    {
        set => Object.LocalPosition = new Vector3(Widget!.Parent!.FromScreen(value), Object.LocalPosition.Z);
    }

    protected override void CreateBindings(LayoutRect widget)
    {
        if (widget.Parent != null)
        {
            Bind(Path, nameof(ScreenPos));
        }
    }
}
