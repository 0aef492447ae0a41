using System.Runtime.InteropServices;
using Drossmere.Engine.Window;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>
/// Asks the driver that draws without a graphics card to get on with less memory: what a card would hold lies in the
/// program's own there.
/// </summary>
internal static unsafe partial class SoftwareDriver
{
    private const string Library = "libGL.so.1";

    private static readonly bool IsHere = !DriverLog.HasGraphicsCard && OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _);

    /// <summary>Marks what was asked for last: it may still be drawn.</summary>
    private static nint last;

    /// <summary>
    /// Has what was asked for drawn now; the driver would gather all triangles of a picture first. What was asked for
    /// before must be done by then: for everything that once waits at the same time the driver keeps room for good.
    /// </summary>
    public static void DrawNow()
    {
        const int allIsDrawn = 0x9117;
        const uint sendItOff = 1;
        if (!IsHere)
        {
            return;
        }

        var next = SetMark(allIsDrawn, 0);
        if (last != 0)
        {
            _ = WaitFor(last, sendItOff, ulong.MaxValue);
            RemoveMark(last);
        }

        last = next;
    }

    /// <summary>Has the compiler of shaders put away, 7 MB, until it is needed again.</summary>
    public static void PutCompilerAway()
    {
        if (IsHere)
        {
            ReleaseCompiler();
        }
    }

    /// <summary>Keeps a map of depths in two bytes a place instead of four. Enough where they grow evenly with distance.</summary>
    public static void Halve(uint depths, int width, int height)
    {
        const int texture = 0x0DE1, depth = 0x1902, depthInTwoBytes = 0x81A5, numbersOfTwoBytes = 0x1403;
        if (IsHere)
        {
            BindTexture(texture, depths);
            DescribeTexture(texture, 0, depthInTwoBytes, width, height, 0, depth, numbersOfTwoBytes, null);
            BindTexture(texture, 0);
        }
    }

    [LibraryImport(Library, EntryPoint = "glFenceSync")]
    private static partial nint SetMark(int condition, uint options);

    [LibraryImport(Library, EntryPoint = "glClientWaitSync")]
    private static partial int WaitFor(nint mark, uint options, ulong nanoseconds);

    [LibraryImport(Library, EntryPoint = "glDeleteSync")]
    private static partial void RemoveMark(nint mark);

    [LibraryImport(Library, EntryPoint = "glReleaseShaderCompiler")]
    private static partial void ReleaseCompiler();

    [LibraryImport(Library, EntryPoint = "glBindTexture")]
    private static partial void BindTexture(int kind, uint texture);

    [LibraryImport(Library, EntryPoint = "glTexImage2D")]
    private static partial void DescribeTexture(int kind, int level, int inner, int width, int height, int border, int format, int type, void* pixels);
}
