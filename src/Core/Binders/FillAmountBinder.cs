
namespace Drossmere.Core;

/// <summary>Shows a share, 0 to 1, of a filled picture.</summary>
public sealed class FillAmountBinder() : WidgetBinder<Picture>("Image")
{
    public required string Path { get; init; }

    protected override void CreateBindings(Picture widget) => Bind(Path, nameof(widget.FillAmount), widget);
}
