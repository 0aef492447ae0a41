using System.Numerics;

namespace Drossmere.Core;

/// <summary>A long list of items of several sizes. The one in focus comes to the middle.</summary>
public sealed class MultiItemSizeDynamicBinder : FocusListBinder
{
    /// <summary>The sizes from which the items choose.</summary>
    public required IReadOnlyList<float> ItemSize { get; init; }

    /// <summary>How much higher the views of each size stand; none, or one for each size.</summary>
    public IReadOnlyList<float> Offset { get; init; } = [];

    public override int FocusIndex
    {
        get => base.FocusIndex;
        set
        {
            if (value != FocusIndex)
            {
                base.FocusIndex = value;
            }
        }
    }

    protected override Vector2 ContentSize => Vector(DistanceOf(Count), 0);

    protected override float DistanceOf(int index)
    {
        var distance = 0f;
        for (var i = 0; i < Math.Min(index, Count); i++)
        {
            distance += SizeOf(i);
        }

        return distance;
    }

    protected override float OffsetFor(int index) =>
        Math.Clamp(DistanceOf(index) - (Along(Viewport.Size) / 2), 0, MathF.Max(0, HiddenLength));

    protected override (int First, int Last) VisibleItems(float start, float end)
    {
        var (first, last) = (Count - 1, Count - 1);
        var distance = 0f;
        for (var i = 0; i < Count; i++)
        {
            // Also those before the visible ones: a change of their size moves all others.
            if (ItemAt(i) is IDynamicSizeViewItem item)
            {
                item.OnItemSizeChanged = MarkStale;
            }

            distance += SizeOf(i);
            if (start < distance && first > i)
            {
                first = i;
            }

            if (end < distance)
            {
                last = i;
                break;
            }
        }

        return (first, last);
    }

    protected override (Vector2 Corner, Vector2 Size) Place(int index)
    {
        var lift = SizeIndexOf(index) is { } size && size < Offset.Count ? Offset[size] : 0;
        return (Vector(DistanceOf(index), 0) - new Vector2(0, lift), Vector(SizeOf(index), Breadth));
    }

    protected override void OnEnabled()
    {
        if (IsReady)
        {
            Replay();
        }
    }

    /// <summary>Keeps the start of the way, so that the list goes it again when it is shown again.</summary>
    protected override void Arrive()
    {
    }

    private float SizeOf(int index) => SizeIndexOf(index) is { } size ? ItemSize[size] : 0;

    private int? SizeIndexOf(int index) =>
        ItemAt(index) is IDynamicSizeViewItem { ItemSizeIndex: var size } && size >= 0 && size < ItemSize.Count ? size : null;
}
