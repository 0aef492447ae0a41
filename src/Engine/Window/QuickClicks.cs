using System.Runtime.InteropServices;

[assembly: DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]

namespace Drossmere.Engine.Window;

/// <summary>
/// Hears of clicks that begin and end between two frames. The window library only compares how the button is from frame
/// to frame, so that slow frames would swallow quick taps. It asks the X server itself; elsewhere it hears nothing.
/// </summary>
internal sealed unsafe partial class QuickClicks : IDisposable
{
    private const string X = "libX11.so.6";
    private const string XInput = "libXi.so.6";
    private const int LeftButton = 1;
    private const int GenericEvent = 35;
    private const int ButtonPress = 15;
    private const int ButtonRelease = 16;

    private readonly nint display;
    private int unheard;
    private bool isDown;
    private bool isLate;
    private bool wasOver;

    public QuickClicks()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(X, out _) || !NativeLibrary.TryLoad(XInput, out _))
        {
            return;
        }

        display = OpenDisplay(null);
        if (display == 0 || !HasInputExtension())
        {
            return;
        }

        const int allMasterDevices = 1;
        var wanted = stackalloc byte[] { 0, 1 << (ButtonPress & 7), 1 << (ButtonRelease & 7) };
        var mask = new EventMask { Device = allMasterDevices, Length = 3, Bits = wanted };
        _ = SelectEvents(display, RootWindow(display), &mask, 1);
        _ = Flush(display);
    }

    /// <summary>Whether a whole click went by since the last frame; call it once a frame.</summary>
    /// <param name="isHeard">The library tells of a press in this frame.</param>
    /// <param name="isOver">The mouse is over the window.</param>
    public bool TakeMissed(bool isHeard, bool isOver)
    {
        if (display == 0)
        {
            return false;
        }

        Listen();
        var isOurs = isOver && wasOver;
        wasOver = isOver;
        if (isHeard || !isOurs)
        {
            // The server may tell the library a moment earlier than us.
            isLate = isHeard && unheard == 0;
            unheard = 0;
            return false;
        }

        // A button that is still down will be heard of in the next frame.
        var isMissed = unheard > 0 && !isDown;
        unheard = isMissed ? 0 : unheard;
        return isMissed;
    }

    public void Dispose()
    {
        if (display != 0)
        {
            _ = CloseDisplay(display);
        }
    }

    private bool HasInputExtension()
    {
        var (major, minor) = (2, 2);
        return QueryExtension(display, "XInputExtension", out _, out _, out _) != 0 && QueryVersion(display, ref major, ref minor) == 0;
    }

    private void Listen()
    {
        while (Pending(display) > 0)
        {
            Event next;
            _ = NextEvent(display, &next);
            if (next.Type != GenericEvent || GetEventData(display, &next) == 0)
            {
                continue;
            }

            if (next.Data->Button == LeftButton)
            {
                isDown = next.Kind == ButtonPress;
                unheard += isDown && !isLate ? 1 : 0;
                isLate &= !isDown;
            }

            FreeEventData(display, &next);
        }
    }

    [LibraryImport(X, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string? name);

    [LibraryImport(X, EntryPoint = "XCloseDisplay")]
    private static partial int CloseDisplay(nint display);

    [LibraryImport(X, EntryPoint = "XDefaultRootWindow")]
    private static partial nint RootWindow(nint display);

    [LibraryImport(X, EntryPoint = "XQueryExtension", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int QueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(X, EntryPoint = "XFlush")]
    private static partial int Flush(nint display);

    [LibraryImport(X, EntryPoint = "XPending")]
    private static partial int Pending(nint display);

    [LibraryImport(X, EntryPoint = "XNextEvent")]
    private static partial int NextEvent(nint display, Event* next);

    [LibraryImport(X, EntryPoint = "XGetEventData")]
    private static partial int GetEventData(nint display, Event* cookie);

    [LibraryImport(X, EntryPoint = "XFreeEventData")]
    private static partial void FreeEventData(nint display, Event* cookie);

    [LibraryImport(XInput, EntryPoint = "XIQueryVersion")]
    private static partial int QueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(XInput, EntryPoint = "XISelectEvents")]
    private static partial int SelectEvents(nint display, nint window, EventMask* masks, int count);

    [StructLayout(LayoutKind.Sequential)]
    private struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    /// <summary>An event whose data are fetched apart; the server's events are never larger than this.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    private struct Event
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display;
        public int Extension;
        public int Kind;
        public uint Cookie;
        public ButtonData* Data;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct ButtonData
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display;
        public int Extension;
        public int Kind;
        public nint Time;
        public int Device;
        public int Source;
        public int Button;
    }
}
