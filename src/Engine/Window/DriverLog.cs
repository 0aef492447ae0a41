using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Window;

/// <summary>Takes what the window library and its drivers say into our log, and learns from it what draws.</summary>
internal static unsafe class DriverLog
{
    private static readonly string[] SoftwareDrivers = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic", "Basic Render"];

    /// <summary>Beginnings of what it says when no window can be made: no desktop, no OpenGL, an old version of it, no format that fits.</summary>
    private static readonly string[] NoWindow = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>False when the processor draws. Known once the window is open; there is only one.</summary>
    public static bool HasGraphicsCard { get; private set; } = true;

    public static void Listen() => Raylib.SetTraceLogCallback(&Write);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Write(int level, sbyte* format, sbyte* values)
    {
        var text = Logging.GetLogMessage(new IntPtr(format), new IntPtr(values));
        if (text.Contains("> Renderer:", StringComparison.Ordinal))
        {
            HasGraphicsCard = !SoftwareDrivers.Any(name => text.Contains(name, StringComparison.OrdinalIgnoreCase));
        }

        if (!Raylib.IsWindowReady() && NoWindow.Any(beginning => text.StartsWith(beginning, StringComparison.Ordinal)))
        {
            // The library would go on without a window, and crash.
            Log.Error($"No window can be opened here: the game needs a desktop with OpenGL 3.3. {text}");
            Environment.Exit(1);
        }

        switch ((TraceLogLevel)level)
        {
            case TraceLogLevel.Error or TraceLogLevel.Fatal:
            case TraceLogLevel.Warning when text.StartsWith("SHADER", StringComparison.Ordinal):
                Log.Error(text);
                break;
            // A machine without sound is no fault.
            case TraceLogLevel.Warning when !text.StartsWith("AUDIO", StringComparison.Ordinal) && !text.StartsWith("miniaudio", StringComparison.Ordinal):
                Log.Warning(text);
                break;
            default:
                Log.Trace(text);
                break;
        }
    }
}
