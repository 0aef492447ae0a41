using System.Diagnostics;
using System.Runtime.InteropServices;
using Drossmere.Engine.Window;

namespace Drossmere.Engine.Tests.Window;

public sealed partial class MouseTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TapsThatComeAndGoDuringASlowFrameCountWhereTheyWere()
    {
        if (!OperatingSystem.IsLinux() || !IsInstalled("Xvfb") || !IsInstalled("xdotool"))
        {
            return; // The window needs a display of its own, and somebody who moves its mouse.
        }

        using var display = Start("Xvfb", "-displayfd 1 -screen 0 800x600x24");
        try
        {
            var name = ":" + display.StandardOutput.ReadLine();
            _ = SetEnvironment("DISPLAY", name, 1);
            Environment.SetEnvironmentVariable("DISPLAY", name);
            Assert.Equal("Began 700,500; Ended 700,500; Began 20,30; Ended 20,30; Began 20,30; Ended 20,30; Began 400,300; Ended 400,300", Tap());
        }
        finally
        {
            display.Kill();
        }
    }

    private static bool IsInstalled(string program) => Environment.GetEnvironmentVariable("PATH")!.Split(':').Any(place => File.Exists(Path.Combine(place, program)));

    private static Process Start(string program, string arguments) => Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;

    /// <summary>The window library asks the system, which does not hear of what .NET sets for programs that it starts.</summary>
    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int replace);

    /// <summary>Taps in three places between two frames, and answers what the app saw of it.</summary>
    private string Tap()
    {
        var folders = new AppFolders(folder, "");
        using var app = new App(folders);
        using var window = new GameWindow(app, new WindowOptions("Taps", folders, 800, 600));
        var seen = new List<string>();
        app.Every(FramePhase.Input, () => seen.AddRange(app.Input.Touches.Where(touch => touch.Phase is TouchPhase.Began or TouchPhase.Ended).Select(touch => $"{touch.Phase} {touch.Position.X},{touch.Position.Y}")));
        window.Frame(0.02);
        using (var hand = Start("xdotool", "mousemove 700 500 click 1 mousemove 20 30 click --repeat 2 --delay 1 1 mousemove 400 300 click 1 mousemove 100 100"))
        {
            hand.WaitForExit();
        }

        // The display may take its time on a busy machine.
        for (var frame = 0; frame < 600 && seen.Count < 8; frame++)
        {
            window.Frame(0.02);
        }

        return string.Join("; ", seen);
    }
}
