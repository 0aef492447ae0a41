/*
 * Turns the window library's screen size, mouse and keyboard state into calls on the given
 * InputState. Report does one round: size first, then mouse, then keys. Left-button events come
 * from MouseListener's queue where it is listening; otherwise ReportButton polls the library and
 * compares with the place kept from the round before. The window must be open before an instance
 * is made, because the listener looks for its display at once.
 */
using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Window;

/// <summary>Reports mouse, wheel and keyboard to the app: the left button is a finger.</summary>
internal sealed class Hands(InputState input) : IDisposable
{
    private static readonly (KeyboardKey Theirs, Key Ours)[] Keys =
    [
        (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Left, Key.Left),
        (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up),
        (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home),
        (KeyboardKey.End, Key.End),
        (KeyboardKey.F1, Key.F1),
        (KeyboardKey.F2, Key.F2),
    ];

    /// <summary>
    /// Takes the place of Keys in Press while Control or Super is held: Control with A gives
    /// MarkAll, not a plain key.
    /// </summary>
    private static readonly (KeyboardKey Theirs, Key Ours)[] KeysWithControl =
    [
        (KeyboardKey.A, Key.MarkAll),
        (KeyboardKey.C, Key.Copy),
        (KeyboardKey.X, Key.Cut),
        (KeyboardKey.V, Key.Paste),
    ];

    private readonly MouseListener mouse = new();
    /// <summary>
    /// NaN equals nothing, so the first polled round reports a move unless it reports a press.
    /// </summary>
    private Vector2 pointer = new(float.NaN);

    public void Report()
    {
        input.ScreenSize = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        ReportMouse();
        ReportKeys();
    }

    public void Dispose() => mouse.Dispose();

    private static bool IsControlDown =>
        Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl) || Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper);

    private void ReportMouse()
    {
        if (mouse.IsListening)
        {
            mouse.Report(input);
        }
        else
        {
            ReportButton();
        }

        if (Raylib.GetMouseWheelMove() is not 0 and var notches)
        {
            input.Scroll(notches);
        }
    }

    /// <summary>How the mouse stands now, where nobody tells what it has done since the last frame.</summary>
    private void ReportButton()
    {
        var place = Raylib.GetMousePosition();
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
        {
            input.Press(place);
        }
        else if (place != pointer)
        {
            input.Move(place);
        }

        pointer = place;
        // Asked apart from the press, so a press and a release seen in one round both go out, in
        // that order.
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
        {
            input.Release();
        }
    }

    private void ReportKeys()
    {
        // The queue also knows keys that went down and up again between two frames.
        while (Raylib.GetKeyPressed() is > 0 and var pressed)
        {
            Press((KeyboardKey)pressed);
        }

        // The queue holds first presses only; repeats of a held key are asked for here, and only
        // for Keys, so holding Control and V reports Paste once.
        foreach (var (theirs, ours) in Keys)
        {
            if (Raylib.IsKeyPressedRepeat(theirs))
            {
                input.Press(ours);
            }
        }

        while (Raylib.GetCharPressed() is > 0 and var letter)
        {
            // A code point above U+FFFF becomes two chars, so U+1F600 calls Type twice.
            foreach (var part in char.ConvertFromUtf32(letter))
            {
                input.Type(part);
            }
        }
    }

    private void Press(KeyboardKey pressed)
    {
        foreach (var (theirs, ours) in IsControlDown ? KeysWithControl : Keys)
        {
            if (theirs == pressed)
            {
                input.Press(ours);
            }
        }
    }
}
