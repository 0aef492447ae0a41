using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Puts its object's children in order. They keep their own sizes unless they stretch.</summary>
public abstract class LayoutGroup : Layout, IPreferredSize
{
    private readonly List<LayoutRect> children = [];
    private Vector2 preferredSize;

    /// <summary>Free room inside its edges: left, lower, right, upper.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>Room between the children, across and down.</summary>
    public Vector2 Spacing { get; set; }

    /// <summary>Where the children lie when there is more room than they need.</summary>
    public Align Align { get; set; } = Align.Centre;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>The size into which the children fit exactly.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            Gather();
            return Measure(children) + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        }
    }

    protected internal override void Arrange()
    {
        var area = Rect.Area;
        var wanted = PreferredSize;
        Arrange(children, new Rect(area.X + Padding.X, area.Y + Padding.Y, area.Width - Padding.X - Padding.Z, area.Height - Padding.Y - Padding.W));
        if (wanted != preferredSize)
        {
            preferredSize = wanted;
            Rect.NotifyContentChanged();
        }
    }

    protected static float ShareBefore(Align align) => align switch { Align.Left => 0, Align.Centre => 0.5f, _ => 1 };

    protected static float ShareBefore(VerticalAlign align) => align switch { VerticalAlign.Top => 0, VerticalAlign.Middle => 0.5f, _ => 1 };

    /// <summary>Puts a child's upper left corner at a point of this object's space.</summary>
    protected static void Put(LayoutRect child, float left, float top)
    {
        var size = child.Size * new Vector2(child.Object.LocalScale.X, child.Object.LocalScale.Y);
        child.Object.LocalPosition = new Vector3(left + (size.X * child.Pivot.X), top - (size.Y * (1 - child.Pivot.Y)), child.Object.LocalPosition.Z);
    }

    protected abstract Vector2 Measure(IReadOnlyList<LayoutRect> children);

    protected abstract void Arrange(IReadOnlyList<LayoutRect> children, Rect room);

    private void Gather()
    {
        children.Clear();
        foreach (var child in Object.Children)
        {
            if (child.Active && child.Placement is LayoutRect rect && child.Get<LayoutItem>() is not { IsIgnored: true })
            {
                children.Add(rect);
            }
        }
    }
}
