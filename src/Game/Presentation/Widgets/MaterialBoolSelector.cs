using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>Draws a graphic in another way and colour while something is true, for instance that it cannot be used.</summary>
public sealed class MaterialBoolSelector() : WidgetBinder<Graphic>("Graphic")
{
    private (Material? Material, Colour Colour) usual;

    public required string Path { get; init; }

    /// <summary>Does so while it is false.</summary>
    public bool Inverse { get; init; }

    public required Material Material { get; init; }

    public Colour Color { get; init; } = Colour.White;

    public bool IsEnabled
    {
        set => (Widget!.Material, Widget.Colour) = value != Inverse ? (Material, Color) : usual;
    }

    protected override void CreateBindings(Graphic widget)
    {
        usual = (widget.Material, widget.Colour);
        Bind(Path, nameof(IsEnabled));
    }
}
