using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Makes a rectangle, such as a bar's mask, as long as a share of its full size.</summary>
public sealed class MaskFillBinder() : WidgetBinder<LayoutRect>("LayoutRect")
{
    private Vector2 fullSize;
    private float fillAmount = 0.01f;

    /// <summary>Shrinks where others grow.</summary>
    public bool Revert { get; init; }

    public bool IsHorizontal { get; init; } = true;

    public string FillAmountSourcePath { get; init; } = "";

    /// <summary>The length at zero.</summary>
    public float Offset { get; init; }

    public float FillAmount
    {
        get => fillAmount;
        set
        {
            fillAmount = value;
            var share = Revert ? 1 - value : value;
            Widget!.Resize(IsHorizontal
                ? fullSize with { X = Offset + ((fullSize.X - Offset) * share) }
                : fullSize with { Y = Offset + ((fullSize.Y - Offset) * share) });
        }
    }

    protected override void CreateBindings(LayoutRect widget)
    {
        fullSize = widget.Size;
        Bind(FillAmountSourcePath, nameof(FillAmount));
    }
}
