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
    private readonly Queue<(int Finger, TouchPhase Phase, Vector2 Place)> reports = [];
    private readonly List<Key> keys = [];
    private readonly List<char> typed = [];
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
        reports.Enqueue((finger, TouchPhase.Began, position));
    }

    public void Move(Vector2 position, int finger = 0)
    {
        Pointer = position;
        reports.Enqueue((finger, TouchPhase.Moved, position));
    }

    public void Release(int finger = 0) => reports.Enqueue((finger, TouchPhase.Ended, default));

    public void Press(Key key) => keys.Add(key);

    public void Type(char letter) => typed.Add(letter);

    public void Scroll(float notches) => wheel += notches;

    internal void BeginFrame()
    {
        while (reports.TryPeek(out var report) && Take(report.Finger, report.Phase, report.Place))
        {
            reports.Dequeue();
        }

        Touches = fingers.Count == 0 ? [] : [.. fingers.Values];
        KeysPressed = keys.Count == 0 ? [] : [.. keys];
        Typed = typed.Count == 0 ? [] : [.. typed];
        Wheel = wheel;
        keys.Clear();
        typed.Clear();
        wheel = 0;
    }

    internal void EndFrame()
    {
        foreach (var touch in Touches)
        {
            if (touch.Phase == TouchPhase.Ended)
            {
                fingers.Remove(touch.Finger);
            }
            else
            {
                fingers[touch.Finger] = touch with { Movement = Vector2.Zero, Phase = TouchPhase.Held };
            }
        }
    }

    /// <summary>
    /// Answers false when it must wait for the next frame: a finger begins or ends in one frame, never both, however
    /// quickly somebody taps.
    /// </summary>
    private bool Take(int finger, TouchPhase phase, Vector2 place)
    {
        if (!fingers.TryGetValue(finger, out var touch))
        {
            if (phase == TouchPhase.Began)
            {
                fingers[finger] = new Touch(finger, place, Vector2.Zero, phase);
            }

            return true;
        }

        if (phase == TouchPhase.Moved)
        {
            if (touch.Phase != TouchPhase.Ended)
            {
                fingers[finger] = touch with { Position = place, Movement = touch.Movement + place - touch.Position, Phase = touch.Phase == TouchPhase.Began ? touch.Phase : phase };
            }

            return true;
        }

        if (touch.Phase == TouchPhase.Began)
        {
            return false;
        }

        // Whoever presses again has let go before, even if nobody told of it.
        fingers[finger] = touch with { Phase = TouchPhase.Ended };
        return phase == TouchPhase.Ended;
    }
}
