using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Canvases;

/// <summary>
/// Shows a <see cref="CanvasData"/> in the scroll view on its object: only what lies in the sections in view exists, and
/// views that are left are used again.
/// </summary>
public sealed class CanvasPrinter : Component
{
    private readonly Dictionary<CanvasData.Node, Widget> widgetDictionary = [];
    private readonly Dictionary<Template, ViewStock> viewPool = [];
    private List<CanvasData.Section> sectionList = [];
    private List<CanvasData.Section> newSectionList = [];
    private ScrollView? scrollRect;
    private bool dirtyFlag;

    /// <summary>A view has been placed.</summary>
    public event Action<CanvasData.Node, SceneObject>? ObjectCreated;

    /// <summary>A view has been put back.</summary>
    public event Action<CanvasData.Node, SceneObject>? ObjectDestroyed;

    public required CanvasData data { get; init; }

    /// <summary>Says no to nodes that are not to be seen; asked when one of their sections comes into view.</summary>
    public Func<CanvasData.Node, bool>? Filter { get; set; }

    /// <summary>Looks anew for what is in view, before this frame ends.</summary>
    public void Rebuild() => dirtyFlag = true;

    protected override void OnStarted()
    {
        scrollRect = Get<ScrollView>()!;
        scrollRect.Content!.Resize(new Vector2(data.width, data.height));
        scrollRect.Moved += OnMoved;
        dirtyFlag = true;
    }

    protected override void OnEnabled() => dirtyFlag = scrollRect != null;

    protected override void OnLateUpdate()
    {
        if (dirtyFlag)
        {
            dirtyFlag = false;
            Refresh();
        }
    }

    protected override void OnDestroyed()
    {
        if (scrollRect.IsAlive())
        {
            scrollRect.Moved -= OnMoved;
        }

        foreach (var widget in widgetDictionary.Values.ToArray())
        {
            Destroy(widget);
        }

        foreach (var stock in viewPool.Values)
        {
            stock.Clear();
        }
    }

    private void OnMoved(Vector2 place) => dirtyFlag = true;

    private void Refresh()
    {
        FindSections(ViewRect());
        if (newSectionList.SequenceEqual(sectionList))
        {
            return;
        }

        foreach (var node in newSectionList.Except(sectionList).SelectMany(static section => section.children))
        {
            Hold(node);
        }

        foreach (var node in sectionList.Except(newSectionList).SelectMany(static section => section.children))
        {
            Release(node);
        }

        // The content's first child is the ground that all of it lies on.
        var place = 1;
        foreach (var widget in widgetDictionary.Values.OrderBy(static widget => widget.Node.index))
        {
            widget.View.MoveTo(place++);
        }

        (sectionList, newSectionList) = (newSectionList, sectionList);
    }

    /// <summary>The part of the sheet that is seen.</summary>
    private Rect ViewRect()
    {
        var (content, view) = (scrollRect!.Content!, scrollRect.Viewport ?? Get<LayoutRect>()!);
        var middle = content.FromScreen(view.ToScreen(view.Area.Centre)) - new Vector2(content.Area.X, content.Area.Top);
        return Rect.Around(middle, view.Width, view.Height);
    }

    private void FindSections(in Rect seen)
    {
        newSectionList.Clear();
        var (columns, rows) = (data.horizontalSectionCount, data.sectionList.Count / data.horizontalSectionCount);
        var (firstRow, lastRow) = (Number(-seen.Top / data.sectionHeight, rows), Number(-seen.Y / data.sectionHeight, rows));
        var (firstColumn, lastColumn) = (Number(seen.X / data.sectionWidth, columns), Number(seen.Right / data.sectionWidth, columns));
        for (var row = firstRow; row <= lastRow; row++)
        {
            for (var column = firstColumn; column <= lastColumn; column++)
            {
                newSectionList.Add(data.sectionList[column + (row * columns)]);
            }
        }

        static int Number(float place, int count) => Math.Clamp((int)place, 0, count - 1);
    }

    private void Hold(CanvasData.Node node)
    {
        if (Filter?.Invoke(node) == false)
        {
            Release(node);
            return;
        }

        if (!widgetDictionary.TryGetValue(node, out var widget))
        {
            widgetDictionary[node] = widget = new Widget(node, Place(node));
            ObjectCreated?.Invoke(node, widget.View);
        }

        widget.ReferencedCount++;
    }

    private void Release(CanvasData.Node node)
    {
        if (widgetDictionary.TryGetValue(node, out var widget) && --widget.ReferencedCount == 0)
        {
            Destroy(widget);
        }
    }

    private SceneObject Place(CanvasData.Node node)
    {
        if (!viewPool.TryGetValue(node.viewTemplate, out var stock))
        {
            viewPool[node.viewTemplate] = stock = new ViewStock(node.viewTemplate, scrollRect!.Content!.Object, usePool: false, keepsSpares: true);
        }

        var view = stock.Take();
        var rect = view.Get<LayoutRect>()!;
        (rect.AnchoredPosition, rect.SizeDelta) = (node.anchoredPosition, node.sizeDelta);
        return view;
    }

    private void Destroy(Widget widget)
    {
        widgetDictionary.Remove(widget.Node);
        viewPool[widget.Node.viewTemplate].Return(widget.View);
        ObjectDestroyed?.Invoke(widget.Node, widget.View);
    }

    /// <summary>A placed view, and how many of the sections in view hold its node.</summary>
    private sealed class Widget(CanvasData.Node node, SceneObject view)
    {
        public CanvasData.Node Node => node;

        public SceneObject View => view;

        public int ReferencedCount { get; set; }
    }
}
