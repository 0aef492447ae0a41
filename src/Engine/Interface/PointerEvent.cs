using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>What one finger, or the mouse, does at the moment.</summary>
public sealed class PointerEvent
{
    public int Finger { get; init; }

    /// <summary>Where it is, in pixels from the window's upper left corner.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Where it went down.</summary>
    public Vector2 PressPosition { get; set; }

    /// <summary>How far it moved since the last frame, in pixels.</summary>
    public Vector2 Movement { get; set; }

    /// <summary>Notches of the wheel, up is positive.</summary>
    public float Wheel { get; set; }

    /// <summary>Whether it has moved so far that it is no tap any more.</summary>
    public bool IsDragging { get; set; }

    /// <summary>The topmost object under it when it went down, if any.</summary>
    public SceneObject? Pressed { get; set; }

    /// <summary>The object that follows its drag.</summary>
    public SceneObject? Dragged { get; set; }

    /// <summary>The object that was told of the press and has to hear of its end.</summary>
    internal SceneObject? PressHandler { get; set; }

    internal SceneObject? ClickHandler { get; init; }
}

/// <summary>Wants to know when a finger goes down on it.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Wants to know when the finger that went down on it is lifted, wherever it is by then.</summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Wants taps: a finger down and up again on the same object.</summary>
public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Wants to know when the mouse comes and goes.</summary>
public interface IHoverHandler
{
    void OnHover(bool isOver);
}

public interface IBeginDragHandler
{
    void OnBeginDrag(PointerEvent pointer);
}

public interface IDragHandler
{
    void OnDrag(PointerEvent pointer);
}

public interface IEndDragHandler
{
    void OnEndDrag(PointerEvent pointer);
}

public interface IWheelHandler
{
    void OnWheel(PointerEvent pointer);
}

/// <summary>Gets what is typed while it has the keyboard.</summary>
public interface IKeyboardHandler
{
    void OnFocus(bool hasKeyboard);

    void OnType(char letter);

    void OnKey(Key key);
}
