using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;

namespace Drossmere.Engine.Window;

/// <summary>
/// Notices by the programs that Linux desktops have for them. Other systems want an installed application: there the game
/// shows no reminders. What is still planned when the program ends is left to the player's service manager, until the
/// next start.
/// </summary>
/// <param name="application">The name under which the desktop shows them.</param>
/// <param name="outlivesProgram">Whether planned notices are shown while the program is closed.</param>
/// <param name="folder">Where it is kept which notices the desktop shows.</param>
public sealed class SystemNotices(string application, bool outlivesProgram, string folder) : Notices, IDisposable
{
    /// <summary>Keeps the desktop's number of the notice in a file. Older systems do not tell it.</summary>
    private const string Tells = "notify-send --print-id \"$@\" > \"$0\" || notify-send \"$@\"";

    private readonly string shown = Path.Combine(folder, "Notices");
    private readonly string unit = $"{application.ToLowerInvariant()}-notice-";

    /// <summary>The player is back: what was planned when he left is not shown any more.</summary>
    public void TakeBack()
    {
        if (outlivesProgram)
        {
            Run("systemctl", "--user", "stop", $"{unit}*.timer");
        }
    }

    public override void Dismiss(int id)
    {
        if (File.Exists(FileOf(id)))
        {
            Close(FileOf(id));
        }
    }

    public override void DismissAll()
    {
        if (Directory.Exists(shown))
        {
            Array.ForEach(Directory.GetFiles(shown), Close);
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
                    .. Telling(notice).Select(static word => word.Replace("$", "$$", StringComparison.Ordinal)),
                ]);
        }
    }

    protected override void Tell(PlannedNotice notice) => Run(Telling(notice)[0], Telling(notice)[1..]);

    private static void Close(string file)
    {
        if (uint.TryParse(File.ReadAllText(file), CultureInfo.InvariantCulture, out var number))
        {
            const string Desktop = "org.freedesktop.Notifications";
            Run("gdbus", "call", "--session", "--dest", Desktop, "--object-path", "/org/freedesktop/Notifications", "--method", $"{Desktop}.CloseNotification", $"{number}");
        }

        File.Delete(file);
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

    private string FileOf(int id) => Path.Combine(shown, $"{id}");

    private string[] Telling(PlannedNotice notice)
    {
        Directory.CreateDirectory(shown);
        return ["sh", "-c", Tells, FileOf(notice.Id), "--app-name", application, "--", notice.Title, notice.Text];
    }
}
