using Drossmere.Engine.Window;

namespace Drossmere.Engine.Tests.Window;

public sealed class SystemNoticesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly string path = Environment.GetEnvironmentVariable("PATH")!;

    private string[] Called => File.Exists(Path.Combine(folder, "called")) ? File.ReadAllLines(Path.Combine(folder, "called")) : [];

    public void Dispose()
    {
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
        foreach (var program in (string[])["systemd-run", "systemctl", "notify-send"])
        {
            var file = Path.Combine(folder, program);
            File.WriteAllText(file, $"#!/bin/sh\nfor word in {program} \"$@\"; do printf '%s|' \"$word\"; done >> {folder}/called\necho >> {folder}/called\n");
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        }

        Environment.SetEnvironmentVariable("PATH", $"{folder}:{path}");
        using (var notices = new SystemNotices("Game", outlivesProgram: true))
        {
            notices.TakeBack();
            Wait(1);
            notices.Plan(new PlannedNotice(1, new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), "Hello", "It's \"late\"; $HOME `ls`"));
        }

        Wait(2);
        Assert.Equal("systemctl|--user|stop|game-notice-*.timer|", Called[0]);
        Assert.Equal("systemd-run|--user|--quiet|--collect|--unit=game-notice-1|--on-calendar=2030-05-01 12:00:00 UTC|notify-send|--app-name|Game|--|Hello|It's \"late\"; $$HOME `ls`|", Called[1]);

        Environment.SetEnvironmentVariable("PATH", folder + "/nothing");
        new SystemNotices("Game", outlivesProgram: true).TakeBack();
    }

    private void Wait(int lines) => Assert.True(SpinWait.SpinUntil(() => Called.Length == lines, TimeSpan.FromSeconds(20)));
}
