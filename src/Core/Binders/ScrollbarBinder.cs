using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a model and a scroll bar at the same value.</summary>
public sealed class ScrollbarBinder() : WidgetBinder<ScrollBar>("Scrollbar")
{
    public required string Path { get; init; }

    protected override void CreateBindings(ScrollBar widget)
    {
        var value = Bind(Path, nameof(widget.Value), widget);
        widget.Changed += _ => Push(value);
    }
}
