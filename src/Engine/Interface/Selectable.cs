using System.Numerics;

namespace Drossmere.Engine.Interface;

public enum ControlState
{
    Normal,
    Hovered,
    Pressed,
    Disabled,
}

/// <summary>Something that a player can use: it knows whether it may be used now, and whether a finger is on it.</summary>
public class Selectable : Component, IPointerDownHandler, IPointerUpHandler, IHoverHandler
{
    private PointerEvent? finger;
    private bool isHovered;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether it can be used at the moment: its own switch and those of all groups above it.</summary>
    public bool CanInteract => Interactable && IsActiveAndEnabled && GroupsAllow();

    public ControlState ControlState => !CanInteract ? ControlState.Disabled
        : IsPressed ? ControlState.Pressed
        : isHovered ? ControlState.Hovered
        : ControlState.Normal;

    /// <summary>A finger that has left it would do nothing any more, unless it drags this very control.</summary>
    private bool IsPressed => finger != null && (!finger.IsDragging || ReferenceEquals(finger.Dragged, Object) || IsUnder(finger.Position));

    public virtual void OnPointerDown(PointerEvent pointer) => finger = pointer;

    public virtual void OnPointerUp(PointerEvent pointer) => finger = null;

    public virtual void OnHover(bool isOver) => isHovered = isOver;

    protected internal override void OnDisabled()
    {
        finger = null;
        isHovered = false;
    }

    private bool IsUnder(Vector2 pixel) => Object.Placement is LayoutRect rect && rect.Area.Contains(rect.FromScreen(pixel));

    private bool GroupsAllow()
    {
        for (var place = Object; place is not null; place = place.Parent)
        {
            if (place.Get<CanvasGroup>() is { Enabled: true, Interactable: false })
            {
                return false;
            }
        }

        return true;
    }
}
