using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;

namespace Drossmere.Engine.Window;

/// <summary>
/// Notices by the programs that Linux desktops have for them. Other systems want an installed application, so that the
/// game shows reminders on Linux only. What is still
/// planned when the program ends is left to the player's service manager, until the next start.
/// </summary>
/// <param name="application">The name under which the desktop shows them.</param>
/// <param name="outlivesProgram">Whether planned notices are shown while the program is closed.</param>
public sealed class SystemNotices(string application, bool outlivesProgram) : Notices, IDisposable
{
    private readonly string unit = $"{application.ToLowerInvariant()}-notice-";

    /// <summary>The player is back: what was planned when he left is not shown any more.</summary>
    public void TakeBack()
    {
        if (outlivesProgram)
        {
            Run("systemctl", "--user", "stop", $"{unit}*.timer");
        }
    }

    public void Dispose()
    {
        if (!outlivesProgram)
        {
            return;
        }

        foreach (var notice in Planned)
        {
            Run(
                "systemd-run",
                [
                    "--user",
                    "--quiet",
                    "--collect",
                    $"--unit={unit}{notice.Id}",
                    string.Create(CultureInfo.InvariantCulture, $"--on-calendar={notice.Due:yyyy-MM-dd HH:mm:ss} UTC"),
                    .. Telling(notice.Title, notice.Text).Select(static word => word.Replace("$", "$$", StringComparison.Ordinal)),
                ]);
        }
    }

    protected override void Tell(string title, string text)
    {
        var (program, words) = (Telling(title, text)[0], Telling(title, text)[1..]);
        Run(program, words);
    }

    private static void Run(string program, params string[] words)
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        try
        {
            // Its complaints are nobody's business: a desktop without these programs shows no notices.
            Process.Start(new ProcessStartInfo(program, words) { RedirectStandardError = true, RedirectStandardOutput = true })?.Dispose();
        }
        catch (Win32Exception)
        {
            // This system has no such program.
        }
    }

    private string[] Telling(string title, string text) => ["notify-send", "--app-name", application, "--", title, text];
}
