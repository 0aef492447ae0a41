/*
 * Tests how SystemNotices plans, shows and takes back desktop notices on Linux through
 * command-line programs. Scripts of the same names are put first in PATH; each adds a line with
 * its arguments to the file "called", which Called reads and Wait watches. As the programs run
 * beside the test, it has to wait for each line before the next step, or the order of the lines
 * would be open.
 */
using Drossmere.Engine.Window;

namespace Drossmere.Engine.Tests.Window;

public sealed class SystemNoticesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly string path = Environment.GetEnvironmentVariable("PATH")!;

    /// <summary>The whole lines: another may still be written.</summary>
    private string[] Called => File.Exists(Path.Combine(folder, "called")) ? File.ReadAllText(Path.Combine(folder, "called")).Split('\n')[..^1] : [];

    public void Dispose()
    {
        // PATH belongs to the whole process, so it is restored for the tests that follow.
        Environment.SetEnvironmentVariable("PATH", path);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void WhatIsPlannedWhenTheProgramEndsIsLeftToTheSystem()
    {
        if (!OperatingSystem.IsLinux())
        {
            return; // Other systems want an installed application.
        }

        // In place of the system's own programs: they write down how they were called.
        foreach (var program in (string[])["systemd-run", "systemctl", "notify-send", "gdbus"])
        {
            // The script ends each argument with a bar, so their borders stay visible, and prints
            // 42, which is taken for the id of the notice shown.
            var file = Path.Combine(folder, program);
            File.WriteAllText(file, $"#!/bin/sh\nfor word in {program} \"$@\"; do printf '%s|' \"$word\"; done >> {folder}/called\necho >> {folder}/called\necho 42\n");
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        }

        // The old PATH stays behind the folder, because the scripts themselves need sh.
        Environment.SetEnvironmentVariable("PATH", $"{folder}:{path}");
        using (var notices = new SystemNotices("Game", outlivesProgram: true, folder))
        {
            notices.TakeBack();
            Wait(1);
            notices.Plan(new PlannedNotice(1, new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), "Hello", "It's \"late\"; $HOME `ls`"));
        }

        Wait(2);
        Assert.Equal("systemctl|--user|stop|game-notice-*.timer|", Called[0]);
        // systemd replaces variables in a command, and $$ stands for a plain dollar sign: $HOME is
        // therefore passed as $$HOME and reaches the player as written. Quotes and backticks need
        // nothing, since the text is an argument of its own and not part of the shell's command.
        Assert.Equal($"systemd-run|--user|--quiet|--collect|--unit=game-notice-1|--on-calendar=2030-05-01 12:00:00 UTC|sh|-c|notify-send --print-id \"$$@\" > \"$$0\" || notify-send \"$$@\"|{folder}/Notices/1|--app-name|Game|--|Hello|It's \"late\"; $$HOME `ls`|", Called[1]);

        // What the desktop shows is taken away when the player is back, perhaps by another run.
        using (var app = new App(new AppFolders(folder, "")))
        {
            app.Provide<Notices>(new SystemNotices("Game", outlivesProgram: true, folder));
            // The default time is long past, so the notice is due in the next frame and goes
            // straight to notify-send.
            app.Get<Notices>().Plan(new PlannedNotice(2, default, "Hello", "again"));
            app.Frame(0);
        }

        // The id must be in the file first, since a different SystemNotices dismisses the notice
        // and knows it only from there.
        Assert.True(SpinWait.SpinUntil(() => File.Exists($"{folder}/Notices/2") && File.ReadAllText($"{folder}/Notices/2") == "42\n", TimeSpan.FromSeconds(20)));
        new SystemNotices("Game", outlivesProgram: true, folder).DismissAll();
        Wait(4);
        Assert.Equal("notify-send|--print-id|--app-name|Game|--|Hello|again|", Called[2]);
        Assert.EndsWith("|org.freedesktop.Notifications.CloseNotification|42|", Called[3], StringComparison.Ordinal);
        Assert.Empty(Directory.GetFiles($"{folder}/Notices"));

        // With none of the programs to be found, TakeBack must still return without an exception.
        Environment.SetEnvironmentVariable("PATH", folder + "/nothing");
        new SystemNotices("Game", outlivesProgram: true, folder).TakeBack();
    }

    /// <summary>
    /// The number is the total since the beginning, not of new lines; after 20 seconds the test
    /// fails.
    /// </summary>
    private void Wait(int lines) => Assert.True(SpinWait.SpinUntil(() => Called.Length == lines, TimeSpan.FromSeconds(20)));
}
