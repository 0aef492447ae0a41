/*
 * Ties four model paths to the offsets, anchored position and size delta of a LayoutRect. The base
 * class finds the widget first and calls CreateBindings only when there is one; the widget itself
 * is named as the target.
 */
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Moves and sizes a rectangle of the interface.</summary>
public sealed class RectBinder() : WidgetBinder<LayoutRect>("LayoutRect")
{
    public string OffsetMinPath { get; init; } = "";

    public string OffsetMaxPath { get; init; } = "";

    public string AnchoredPositionPath { get; init; } = "";

    public string SizeDeltaPath { get; init; } = "";

    protected override void CreateBindings(LayoutRect widget)
    {
        Bind(OffsetMinPath, nameof(widget.OffsetMin), widget);
        Bind(OffsetMaxPath, nameof(widget.OffsetMax), widget);
        Bind(AnchoredPositionPath, nameof(widget.AnchoredPosition), widget);
        Bind(SizeDeltaPath, nameof(widget.SizeDelta), widget);
    }
}
