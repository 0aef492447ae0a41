using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Shows a part of something larger that the player moves by dragging, flinging or the wheel.</summary>
public class ScrollView : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IWheelHandler
{
    /// <summary>The content has moved; tells <see cref="NormalisedPosition"/>.</summary>
    public event Action<Vector2>? Moved;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>What moves.</summary>
    public LayoutRect? Content { get; set; }

    /// <summary>The window through which the content is seen; its own rectangle when not set.</summary>
    public LayoutRect? Viewport { get; set; }

    /// <summary>Units a second at which the content still moves.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far it is scrolled: 0 at the left and lower end, 1 at the right and upper end.</summary>
    public Vector2 NormalisedPosition { get; set; }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
    }

    public virtual void OnWheel(PointerEvent pointer)
    {
    }

    protected void NotifyMoved() => Moved?.Invoke(NormalisedPosition);
}
