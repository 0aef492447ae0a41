using System.Numerics;

namespace Drossmere.Core;

/// <summary>A long list of items of one size.</summary>
public sealed class ListDynamicBinder : VirtualListBinder
{
    /// <summary>Height of an item in a vertical list, width in a horizontal one.</summary>
    public required float ItemSize { get; init; }

    protected override Vector2 ContentSize => Vector(ItemSize * Count, 0);

    protected override (int First, int Last) VisibleItems(float start, float end) => ((int)(start / ItemSize), (int)(end / ItemSize));

    protected override (Vector2 Corner, Vector2 Size) Place(int index) => (Vector(ItemSize * index, 0), Vector(ItemSize, Breadth));
}
