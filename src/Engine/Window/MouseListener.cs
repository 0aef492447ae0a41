using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;

[assembly: DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]

namespace Drossmere.Engine.Window;

/// <summary>
/// Hears of everything that the left button does, in its order and at its place. The window library only tells how things
/// stand once a frame: slow frames would swallow quick taps, or take them to where the mouse is by then. It listens to what
/// the library reads from the X server; elsewhere it hears nothing.
/// </summary>
internal sealed partial class MouseListener : IDisposable
{
    private const string X = "libX11.so.6";
    private const string OpenGL = "libGL.so.1";
    private const int LeftButton = 1;
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;
    private const int MotionNotify = 6;

    private readonly ConcurrentQueue<(TouchPhase Phase, Vector2 Place)> heard = [];
    private readonly nint display;
    private readonly (int Kind, Reader Ours, nint Theirs)[] readers = [];

    /// <summary>The library's window must be open.</summary>
    public MouseListener()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(X, out _) || !NativeLibrary.TryLoad(OpenGL, out _))
        {
            return;
        }

        display = CurrentDisplay();
        if (display != 0)
        {
            readers = [Listen(ButtonPress), Listen(ButtonRelease), Listen(MotionNotify)];
        }
    }

    private delegate int Reader(nint display, nint result, nint message);

    public bool IsListening => display != 0;

    /// <summary>What has happened since the last call.</summary>
    public void Report(InputState input)
    {
        while (heard.TryDequeue(out var next))
        {
            switch (next.Phase)
            {
                case TouchPhase.Began: input.Press(next.Place); break;
                case TouchPhase.Ended: input.Release(); break;
                default: input.Move(next.Place); break;
            }
        }
    }

    public void Dispose()
    {
        foreach (var (kind, _, theirs) in readers)
        {
            _ = SetReader(display, kind, theirs);
        }
    }

    private unsafe (int Kind, Reader Ours, nint Theirs) Listen(int kind)
    {
        nint theirs = 0;
        Reader ours = (from, result, message) =>
        {
            Hear(kind, message);
            return ((delegate* unmanaged<nint, nint, nint, int>)theirs)(from, result, message);
        };
        theirs = SetReader(display, kind, Marshal.GetFunctionPointerForDelegate(ours));
        return (kind, ours, theirs);
    }

    /// <summary>A message of the server has 32 bytes: the button is the second, the place in the window begins with the 25th.</summary>
    private unsafe void Hear(int kind, nint message)
    {
        var bytes = new ReadOnlySpan<byte>((void*)message, 32);
        if (kind == MotionNotify || bytes[1] == LeftButton)
        {
            var place = new Vector2(MemoryMarshal.Read<short>(bytes[24..]), MemoryMarshal.Read<short>(bytes[26..]));
            heard.Enqueue((kind switch { ButtonPress => TouchPhase.Began, ButtonRelease => TouchPhase.Ended, _ => TouchPhase.Moved }, place));
        }
    }

    [LibraryImport(OpenGL, EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    /// <summary>Sets who reads the server's messages of a kind, and answers who did so before.</summary>
    [LibraryImport(X, EntryPoint = "XESetWireToEvent")]
    private static partial nint SetReader(nint display, int kind, nint reader);
}
