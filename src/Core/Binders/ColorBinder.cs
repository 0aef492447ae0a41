using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Tints a graphic.</summary>
public sealed class ColorBinder() : WidgetBinder<Graphic>("Graphic")
{
    public required string Path { get; init; }

    protected override void CreateBindings(Graphic widget) => Bind(Path, nameof(widget.Colour), widget);
}
