using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Gives a graphic the colour that belongs to a word.</summary>
public sealed class ColorSetter() : WidgetBinder<Graphic>("Graphic")
{
    public required string Path { get; init; }

    public Colour DefaultColor { get; init; } = Colour.White;

    public IReadOnlyList<Config> Configs { get; init; } = [];

    public string? StringValue
    {
        set => Widget!.Colour = Configs.FirstOrDefault(config => config.Value == value)?.Color ?? DefaultColor;
    }

    protected override void CreateBindings(Graphic widget) => Bind(Path, nameof(StringValue));

    public sealed record Config(string Value, Colour Color);
}
