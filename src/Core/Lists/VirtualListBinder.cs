using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>
/// Shows a list of any length on a scroll view: only items that can be seen have views. What differs from list to list
/// is how long it is and where an item lies.
/// </summary>
public abstract class VirtualListBinder : Component, IDynamicViewFactory
{
    private static readonly Vector2 UpperLeft = new(0, 1);

    private readonly List<int> visible = [];
    private readonly List<IBinding> bindings = [];
    private IDataContext? dataContext;
    private ViewStock? stock;
    private ListDynamicBinding? list;
    private long startedAt;
    private bool isStale;

    /// <summary>The model's property that holds the list.</summary>
    public required string Path { get; init; }

    public required Template ItemTemplate { get; init; }

    public ScrollViewType ViewType { get; init; } = ScrollViewType.Vertical;

    /// <summary>Room that is left free between the views, half of it on each side.</summary>
    public float Gap { get; init; }

    public bool UsePool { get; init; }

    protected ScrollView? Scroll { get; private set; }

    protected LayoutRect Content => Scroll!.Content!;

    protected LayoutRect Viewport => Scroll!.Viewport ?? Scroll.Get<LayoutRect>()!;

    protected bool IsVertical => ViewType == ScrollViewType.Vertical;

    /// <summary>Whether it has found its list and its views.</summary>
    protected bool IsReady { get; private set; }

    protected int Count => list?.Count ?? 0;

    /// <summary>How far the list is scrolled from its first item on.</summary>
    protected float ScrollOffset
    {
        get => IsVertical ? Content.AnchoredPosition.Y : -Content.AnchoredPosition.X;
        set => Content.AnchoredPosition = IsVertical ? Content.AnchoredPosition with { Y = value } : Content.AnchoredPosition with { X = -value };
    }

    /// <summary>How far it can be scrolled; negative when everything fits.</summary>
    protected float HiddenLength => Along(Content.Size) - Along(Viewport.Size);

    /// <summary>Width of a vertical list, height of a horizontal one.</summary>
    protected float Breadth => IsVertical ? Content.Width : Content.Height;

    /// <summary>Whether items are as broad as the scroll view.</summary>
    protected virtual bool FillsBreadth => true;

    /// <summary>The size that the scroll view's content needs; zero across the list to leave that alone.</summary>
    protected abstract Vector2 ContentSize { get; }

    public SceneObject CreateViewItem() => stock!.Take();

    public void ReleaseViewItem(SceneObject view) => stock!.Return(view);

    public IReadOnlyList<int> GetDynamicList()
    {
        visible.Clear();
        if (Count > 0)
        {
            var (first, last) = VisibleItems(ScrollOffset, ScrollOffset + Along(Viewport.Size));
            (first, last) = (Math.Clamp(first, 0, Count - 1), Math.Clamp(last, 0, Count - 1));
            for (var i = first; i <= last; i++)
            {
                visible.Add(i);
            }
        }

        return visible;
    }

    public void RefreshView()
    {
        if (Content.SizeDelta != ContentSize)
        {
            Content.SizeDelta = ContentSize;
            OnContentSized();
        }

        foreach (var (index, view) in list!.BindingDictionary)
        {
            if (view.Name == ItemTemplate.Name)
            {
                view.Name = $"{ItemTemplate.Name} {index}";
            }

            if (view.Get<LayoutRect>() is { } rect)
            {
                var (corner, size) = Place(index);
                rect.AnchorMin = rect.AnchorMax = UpperLeft;
                rect.Pivot = new Vector2(0.5f);
                rect.SizeDelta = size - new Vector2(Gap);
                rect.AnchoredPosition = new Vector2(corner.X + (size.X / 2), -corner.Y - (size.Y / 2));
            }
        }
    }

    /// <summary>The items between two distances from the list's start; beyond its ends they need not exist.</summary>
    protected abstract (int First, int Last) VisibleItems(float start, float end);

    /// <summary>The upper left corner of an item, counted right and down from the content's, and its size.</summary>
    protected abstract (Vector2 Corner, Vector2 Size) Place(int index);

    protected virtual void OnContentSized()
    {
    }

    /// <summary>More bindings, made together with that of the list.</summary>
    protected virtual IEnumerable<IBinding> MoreBindings() => [];

    /// <summary>Late in each frame, before the views are brought up to date.</summary>
    protected virtual void OnStep()
    {
    }

    protected virtual void OnMoved()
    {
    }

    /// <summary>Has the views brought up to date before the frame is drawn.</summary>
    protected void MarkStale() => isStale = true;

    protected object? ItemAt(int index) => list?.ItemsSource?[index];

    protected float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    /// <summary>A size or place from its part along the list and its part across it.</summary>
    protected Vector2 Vector(float along, float across) => IsVertical ? new Vector2(across, along) : new Vector2(along, across);

    protected override void OnCreated()
    {
        Scroll = Get<ScrollView>();
        if (Scroll?.Content == null)
        {
            Log.Error($"Require ScrollView Component with a content ({this})");
            Scroll = null;
            return;
        }

        foreach (var layout in Content.Object.GetAll<Layout>())
        {
            layout.Enabled = false;
        }

        Content.Pivot = UpperLeft;
        Content.AnchorMin = FillsBreadth && !IsVertical ? Vector2.Zero : UpperLeft;
        Content.AnchorMax = FillsBreadth && IsVertical ? Vector2.One : UpperLeft;
        Content.AnchoredPosition = Vector2.Zero;
    }

    protected override void OnStarted() => startedAt = Clock.FrameNumber;

    protected override void OnLateUpdate()
    {
        // A frame after its start the layout around the list has found its size.
        if (!IsReady && Scroll != null && Clock.FrameNumber > startedAt)
        {
            Begin();
        }

        if (!IsReady)
        {
            return;
        }

        OnStep();
        if (isStale)
        {
            isStale = false;
            list!.UpdateItems();
            RefreshView();
        }
    }

    protected override void OnDestroyed()
    {
        BindingUtility.RemoveBinding(bindings, dataContext);
        if (IsReady)
        {
            Scroll!.Moved -= Follow;
            Viewport.SizeChanged -= MarkStale;
        }

        stock?.Clear();
    }

    private void Begin()
    {
        stock = new ViewStock(ItemTemplate, Content.Object, UsePool, keepsSpares: true);
        list = new ListDynamicBinding(Path, this);
        bindings.Add(list);
        bindings.AddRange(MoreBindings());
        BindingUtility.AddBinding(bindings, Object, out dataContext);
        Scroll!.Moved += Follow;
        Viewport.SizeChanged += MarkStale;
        IsReady = true;
    }

    private void Follow(Vector2 position)
    {
        MarkStale();
        OnMoved();
    }
}
