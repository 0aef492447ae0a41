using System.ComponentModel;
using System.Diagnostics;

namespace Drossmere.Engine.Window;

/// <summary>Notices by the program that Linux desktops have for them. Other systems want an installed application.</summary>
internal sealed class SystemNotices(string application) : Notices
{
    protected override void Tell(string title, string text)
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        try
        {
            Process.Start("notify-send", ["--app-name", application, "--", title, text]).Dispose();
        }
        catch (Win32Exception)
        {
            // This desktop has no such program, and then no notices.
        }
    }
}
