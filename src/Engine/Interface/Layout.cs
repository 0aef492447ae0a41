using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>
/// A component that gives rectangles their place or size. It works at the end of a frame in which something around it
/// changed, or at once on demand.
/// </summary>
public abstract class Layout : Component
{
    public LayoutRect Rect => (LayoutRect)Object.Placement!;

    internal bool IsMarked { get; set; }

    /// <summary>Arranges it before the next picture is drawn.</summary>
    public void MarkForRebuild() => App.Current.Get<LayoutQueue>().Mark(this);

    /// <summary>Arranges it, and everything waiting below it, now.</summary>
    public void Rebuild() => App.Current.Get<LayoutQueue>().Rebuild(this);

    protected internal override void OnEnabled()
    {
        Rect.ChildrenChanged += MarkForRebuild;
        Rect.SizeChanged += MarkForRebuild;
        Rect.ContentChanged += MarkForRebuild;
        MarkForRebuild();
    }

    protected internal override void OnDisabled()
    {
        Rect.ChildrenChanged -= MarkForRebuild;
        Rect.SizeChanged -= MarkForRebuild;
        Rect.ContentChanged -= MarkForRebuild;
    }

    protected internal abstract void Arrange();
}

/// <summary>Something that knows how large it would like to be.</summary>
public interface IPreferredSize
{
    Vector2 PreferredSize { get; }
}
