using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Drives all of a picture: its sprite, its tint, the way in which it is drawn, and what it lies above.</summary>
public sealed class SpriteBinder() : WidgetBinder<Picture>("Sprite")
{
    public string SpriteSourcePath { get; init; } = "";

    public string ColorSourcePath { get; init; } = "";

    public string MaterialSourcePath { get; init; } = "";

    public string LayerSourcePath { get; init; } = "";

    /// <summary>What rises and sinks with the order; the picture alone unless one is set.</summary>
    public Canvas? SortingGroup { get; set; }

    public string SpriteConverterName { get; init; } = "";

    /// <summary>The ways to draw it, of which the model names one.</summary>
    public IReadOnlyList<Material> SpriteRenderMaterials { get; init; } = [];

    public string? CurSpriteRenderMaterial
    {
        set => Widget!.Material = SpriteRenderMaterials.FirstOrDefault(material => material.Name == value) ?? Widget.Material;
    }

    public int OrderInLayer
    {
        set => (SortingGroup ??= Object.Add(new Canvas { HasOwnOrder = true })).Order = value;
    }

    protected override void CreateBindings(Picture widget)
    {
        Bind(SpriteSourcePath, nameof(widget.Sprite), widget, converterName: SpriteConverterName);
        Bind(ColorSourcePath, nameof(widget.Colour), widget);
        Bind(MaterialSourcePath, nameof(CurSpriteRenderMaterial));
        Bind(LayerSourcePath, nameof(OrderInLayer));
    }
}
