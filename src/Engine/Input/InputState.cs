using System.Numerics;

namespace Drossmere.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Held,
    Ended,
}

/// <summary>A finger on the glass; the left mouse button is finger 0.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Movement, TouchPhase Phase);

public enum Key
{
    Escape,
    Enter,
    Tab,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    F1,
    F2,

    /// <summary>Ctrl or Cmd with A, C, X or V.</summary>
    MarkAll,
    Copy,
    Cut,
    Paste,
}

/// <summary>
/// What the player's hands do, in pixels from the window's upper left corner. The window or a test reports it between
/// the frames; each frame sees one consistent state of it.
/// </summary>
public sealed class InputState
{
    private readonly SortedDictionary<int, Touch> fingers = [];
    private readonly List<Key> keys = [];
    private readonly List<char> typed = [];
    private readonly HashSet<int> lifted = [];
    private float wheel;

    /// <summary>Size of the window in pixels.</summary>
    public Vector2 ScreenSize { get; set; } = new(1080, 1920);

    /// <summary>Where the mouse points, pressed or not.</summary>
    public Vector2 Pointer { get; set; }

    public IReadOnlyList<Touch> Touches { get; private set; } = [];

    /// <summary>Keys that went down since the last frame.</summary>
    public IReadOnlyList<Key> KeysPressed { get; private set; } = [];

    public IReadOnlyList<char> Typed { get; private set; } = [];

    /// <summary>Notches that the wheel turned since the last frame, up is positive.</summary>
    public float Wheel { get; private set; }

    public void Press(Vector2 position, int finger = 0)
    {
        Pointer = position;
        fingers[finger] = new Touch(finger, position, Vector2.Zero, TouchPhase.Began);
    }

    public void Move(Vector2 position, int finger = 0)
    {
        Pointer = position;
        if (fingers.TryGetValue(finger, out var touch))
        {
            var phase = touch.Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved;
            fingers[finger] = touch with { Position = position, Movement = touch.Movement + position - touch.Position, Phase = phase };
        }
    }

    public void Release(int finger = 0)
    {
        if (fingers.ContainsKey(finger))
        {
            lifted.Add(finger);
        }
    }

    public void Press(Key key) => keys.Add(key);

    public void Type(char letter) => typed.Add(letter);

    public void Scroll(float notches) => wheel += notches;

    internal void BeginFrame()
    {
        foreach (var finger in lifted)
        {
            if (fingers[finger].Phase != TouchPhase.Began)
            {
                fingers[finger] = fingers[finger] with { Phase = TouchPhase.Ended };
            }
        }

        Touches = fingers.Count == 0 ? [] : [.. fingers.Values];
        KeysPressed = keys.Count == 0 ? [] : [.. keys];
        Typed = typed.Count == 0 ? [] : [.. typed];
        Wheel = wheel;
        keys.Clear();
        typed.Clear();
        wheel = 0;
    }

    /// <summary>A press shorter than a frame still lasts for two: one in which it begins, one in which it ends.</summary>
    internal void EndFrame()
    {
        foreach (var touch in Touches)
        {
            if (touch.Phase == TouchPhase.Ended)
            {
                fingers.Remove(touch.Finger);
                lifted.Remove(touch.Finger);
            }
            else
            {
                fingers[touch.Finger] = fingers[touch.Finger] with { Movement = Vector2.Zero, Phase = TouchPhase.Held };
            }
        }
    }
}
