using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>
/// A long list of items of one size that comes to rest on an item. Buttons can move its focus, and arrows show that
/// there is more. Another number of items brings it back to its start.
/// </summary>
public sealed class CustomDynamicBinder : FocusListBinder, IEndDragHandler
{
    private const float Tolerance = 0.01f;

    public required float ItemSize { get; init; }

    /// <summary>Shown while there is more before what can be seen.</summary>
    public SceneObject? PrevArrow { get; init; }

    /// <summary>Shown while there is more behind what can be seen.</summary>
    public SceneObject? NextArrow { get; init; }

    public Button? PrevBtn { get; init; }

    public Button? NextBtn { get; init; }

    protected override Vector2 ContentSize => Vector(ItemSize * Count, 0);

    public void AddFouceIndex() => FocusIndex = Math.Min(FocusIndex + 1, Count - 1);

    public void ReduceFouceIndex() => FocusIndex = Math.Max(FocusIndex - 1, 0);

    /// <summary>Comes to rest on the nearest item, and so do the lists around this one.</summary>
    public void OnEndDrag(PointerEvent pointer)
    {
        Object.Parent?.GetAbove<CustomDynamicBinder>()?.OnEndDrag(pointer);
        if (!IsReady || HiddenLength < 0)
        {
            return;
        }

        var isNearEnd = HiddenLength < ItemSize && ScrollOffset > HiddenLength / 2;
        FocusIndex = isNearEnd ? Count - 1 : (int)((ScrollOffset + (ItemSize / 2)) / ItemSize);
    }

    protected override float DistanceOf(int index) => ItemSize * Math.Clamp(index, 0, Count);

    protected override (int First, int Last) VisibleItems(float start, float end) => ((int)(start / ItemSize), (int)(end / ItemSize));

    protected override (Vector2 Corner, Vector2 Size) Place(int index) => (Vector(ItemSize * index, 0), Vector(ItemSize, Breadth));

    protected override void OnContentSized()
    {
        ScrollOffset = 0;
        Restart(0);
        MarkStale();
    }

    protected override void OnMoved()
    {
        if (PrevArrow != null && NextArrow != null)
        {
            PrevArrow.Active = HiddenLength >= 0 && ScrollOffset >= Tolerance;
            NextArrow.Active = HiddenLength >= 0 && ScrollOffset <= HiddenLength - Tolerance;
        }
    }

    protected override void OnEnabled()
    {
        if (PrevBtn != null)
        {
            PrevBtn.Clicked += ReduceFouceIndex;
        }

        if (NextBtn != null)
        {
            NextBtn.Clicked += AddFouceIndex;
        }

        if (IsReady)
        {
            Replay();
        }
    }

    protected override void OnDisabled()
    {
        if (PrevBtn != null)
        {
            PrevBtn.Clicked -= ReduceFouceIndex;
        }

        if (NextBtn != null)
        {
            NextBtn.Clicked -= AddFouceIndex;
        }
    }
}
