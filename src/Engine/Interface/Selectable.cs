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
    private bool isPressed;
    private bool isHovered;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether it can be used at the moment: its own switch and those of all groups above it.</summary>
    public bool CanInteract => Interactable && IsActiveAndEnabled && GroupsAllow();

    public ControlState ControlState => !CanInteract ? ControlState.Disabled
        : isPressed ? ControlState.Pressed
        : isHovered ? ControlState.Hovered
        : ControlState.Normal;

    public virtual void OnPointerDown(PointerEvent pointer) => isPressed = true;

    public virtual void OnPointerUp(PointerEvent pointer) => isPressed = false;

    public virtual void OnHover(bool isOver) => isHovered = isOver;

    protected internal override void OnDisabled() => isPressed = isHovered = false;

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
