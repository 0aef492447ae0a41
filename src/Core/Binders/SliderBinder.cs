using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a model and a slider at the same value.</summary>
public sealed class SliderBinder() : WidgetBinder<Slider>("Slider")
{
    public required string Path { get; init; }

    public string MinValuePath { get; init; } = "";

    public string MaxValuePath { get; init; } = "";

    protected override void CreateBindings(Slider widget)
    {
        // The bounds first: the old ones would cut the value.
        Bind(MinValuePath, nameof(widget.MinValue), widget);
        Bind(MaxValuePath, nameof(widget.MaxValue), widget);
        var value = Bind(Path, nameof(widget.Value), widget);
        widget.Changed += _ => Push(value);
    }
}
