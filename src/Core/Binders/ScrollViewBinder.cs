using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a model and a scroll view at the same place.</summary>
public sealed class ScrollViewBinder() : WidgetBinder<ScrollView>("ScrollView")
{
    public required string Path { get; init; }

    protected override void CreateBindings(ScrollView widget)
    {
        var position = Bind(Path, nameof(widget.NormalisedPosition), widget);
        widget.Moved += _ => Push(position);
    }
}
