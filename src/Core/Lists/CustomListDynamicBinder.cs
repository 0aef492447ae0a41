using System.Numerics;

namespace Drossmere.Core;

/// <summary>A long list of cells of one size, several to a line.</summary>
public sealed class CustomListDynamicBinder : FocusListBinder
{
    /// <summary>Width and height of a cell.</summary>
    public required Vector2 ItemSize { get; init; }

    /// <summary>Cells to a line: to a row of a vertical list, to a column of a horizontal one.</summary>
    public required int ItemCount { get; init; }

    protected override bool FillsBreadth => false;

    protected override Vector2 ContentSize => Vector(LineSize * ((Count + ItemCount - 1) / ItemCount), CellBreadth * ItemCount);

    private float LineSize => Along(ItemSize);

    private float CellBreadth => IsVertical ? ItemSize.X : ItemSize.Y;

    protected override float DistanceOf(int index) => LineSize * (Math.Clamp(index, 0, Count) / ItemCount);

    protected override (int First, int Last) VisibleItems(float start, float end) =>
        ((int)(start / LineSize) * ItemCount, (((int)(end / LineSize) + 1) * ItemCount) - 1);

    protected override (Vector2 Corner, Vector2 Size) Place(int index) =>
        (Vector(LineSize * (index / ItemCount), CellBreadth * (index % ItemCount)), ItemSize);
}
