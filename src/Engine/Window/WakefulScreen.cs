using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Drossmere.Engine.Window;

/// <summary>Keeps the screen from going dark while the player only looks on: now and then it tells the desktop that somebody is there.</summary>
internal sealed partial class WakefulScreen
{
    private const double SecondsBetweenSigns = 50;

    private double nextSign = SecondsBetweenSigns;

    public void Look(double now, bool isWatched)
    {
        if (now < nextSign)
        {
            return;
        }

        nextSign = now + SecondsBetweenSigns;
        if (isWatched)
        {
            // A program takes its time to start.
            App.Current.Background.Start(JobKind.Quick, this, _ => GiveSign());
        }
    }

    private void GiveSign()
    {
        try
        {
            if (OperatingSystem.IsWindows())
            {
                const uint displayIsNeeded = 2;
                _ = SetThreadExecutionState(displayIsNeeded);
                return;
            }

            using var sign = OperatingSystem.IsMacOS() ? Process.Start("caffeinate", ["-u", "-t", "1"]) : Process.Start("xdg-screensaver", ["reset"]);
        }
        catch (Win32Exception)
        {
            // This desktop has no such program, and will not have it in a minute.
            nextSign = double.PositiveInfinity;
        }
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);
}
