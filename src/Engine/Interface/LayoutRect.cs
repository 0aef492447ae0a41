using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>
/// The rectangle of an interface object. Its sides keep their distance to two anchors, points of the rectangle above
/// it (or of the window) given as shares of that one's size. Y goes up. The object's own place and this one are always in step.
/// </summary>
public sealed class LayoutRect : Component, IPlacement
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);
    private Vector2 size;

    /// <summary>The rectangle has another size than before.</summary>
    public event Action? SizeChanged;

    /// <summary>An object directly below was added, removed, moved in order, switched or sized.</summary>
    public event Action? ChildrenChanged;

    /// <summary>What the object shows would like another size than before.</summary>
    public event Action? ContentChanged;

    /// <summary>Point of the rectangle above that the lower left corner keeps its distance to.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    /// <summary>Point of the rectangle above that the upper right corner keeps its distance to.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of this rectangle at which the object stands and about which it turns and grows.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value)
            {
                return;
            }

            pivot = value;
            Arrange();
            if (HasObject)
            {
                ArrangeChildren();
            }
        }
    }

    /// <summary>Where the pivot is, seen from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>How much larger it is than the space between its anchors; its size when these are one point.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>The lower left corner, seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - (sizeDelta * pivot);
        set
        {
            var change = value - OffsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - pivot);
            Arrange();
        }
    }

    /// <summary>The upper right corner, seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + (sizeDelta * (Vector2.One - pivot));
        set
        {
            var change = value - OffsetMax;
            sizeDelta += change;
            anchoredPosition += change * pivot;
            Arrange();
        }
    }

    public Vector2 Size => size;

    public float Width => size.X;

    public float Height => size.Y;

    /// <summary>The rectangle as the object sees it: the pivot is at zero.</summary>
    public Rect Area => new(-size * pivot, size);

    /// <summary>The rectangle above it, if there is one.</summary>
    public LayoutRect? Parent => Object.Parent?.Placement as LayoutRect;

    /// <summary>Fills the rectangle above it, but for a margin.</summary>
    public static LayoutRect Filling(float left = 0, float bottom = 0, float right = 0, float top = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        OffsetMin = new Vector2(left, bottom),
        OffsetMax = new Vector2(-right, -top),
    };

    /// <summary>Sets the size without touching the anchors.</summary>
    public void Resize(Vector2 newSize) => SizeDelta = newSize - ((anchorMax - anchorMin) * Above().Size);

    /// <summary>A point of the window in this object's space, for instance to put a child there.</summary>
    public Vector2 FromScreen(Vector2 screenPoint) => FromInterface(App.Current.Get<InterfaceScreen>().FromScreen(screenPoint));

    /// <summary>Where a point of this object's space is in the window.</summary>
    public Vector2 ToScreen(Vector2 localPoint) => App.Current.Get<InterfaceScreen>().ToScreen(Object.ToWorld(new Vector3(localPoint, 0)));

    /// <summary>A point of the whole interface in this object's space.</summary>
    internal Vector2 FromInterface(Vector2 point)
    {
        var world = Object.World;
        if (world is { M12: 0, M21: 0 })
        {
            return new Vector2((point.X - world.M41) / world.M11, (point.Y - world.M42) / world.M22);
        }

        var local = Object.ToLocal(new Vector3(point, world.M43));
        return new Vector2(local.X, local.Y);
    }

    internal void NotifyContentChanged() => ContentChanged?.Invoke();

    void IPlacement.Moved(Vector3 localPosition) => anchoredPosition = new Vector2(localPosition.X, localPosition.Y) - AnchorPoint();

    void IPlacement.ParentChanged() => Arrange();

    void IPlacement.ChildrenChanged() => ChildrenChanged?.Invoke();

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            Arrange();
        }
    }

    /// <summary>The topmost rectangles hang in the window, whose lower left corner is the origin.</summary>
    private (Vector2 Size, Vector2 Pivot) Above() => Parent is { } above ? (above.size, above.pivot) : (App.Current.Get<InterfaceScreen>().Size, Vector2.Zero);

    private Vector2 AnchorPoint()
    {
        var (room, origin) = Above();
        return room * (anchorMin + ((anchorMax - anchorMin) * pivot) - origin);
    }

    private void Arrange()
    {
        if (!HasObject)
        {
            return;
        }

        Object.Place(new Vector3(AnchorPoint() + anchoredPosition, Object.LocalPosition.Z));
        var newSize = ((anchorMax - anchorMin) * Above().Size) + sizeDelta;
        if (newSize == size)
        {
            return;
        }

        size = newSize;
        ArrangeChildren();
        Object.Parent?.Placement?.ChildrenChanged();
        SizeChanged?.Invoke();
    }

    private void ArrangeChildren()
    {
        foreach (var child in Object.Children)
        {
            child.Placement?.ParentChanged();
        }
    }
}
