/*
 * Plans reminders in each operating mode, takes the focus away and gives it back, and compares
 * what the desktop and the manager hold at each point.
 */
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class NotificationTests : GameTest
{
    private Notices Desktop => App.Get<Notices>();

    [Theory]
    [InlineData(OperatingMode.NoQueue, "10 5 20", "10 5 20", 3)]
    [InlineData(OperatingMode.Queue, "", "5 10 20", 3)]
    [InlineData(OperatingMode.QueueAndClear, "", "", 0)]
    [InlineData(OperatingMode.QueueClearAndReschedule, "", "", 1)]
    public void TheModeSaysWhenTheDesktopIsToldAndWhatComesBack(OperatingMode mode, string atOnce, string afterwards, int pending)
    {
        var manager = Manager(mode);
        foreach (var minutes in (int[])[10, 5, 20])
        {
            // Marks one reminder of three, which is why a single one is left pending when the mode
            // clears and reschedules.
            Plan(manager, minutes).Reschedule = minutes == 20;
        }

        Assert.Equal(atOnce, Minutes());
        App.NotifyFocus(false);
        // Whatever the mode, the desktop must know all three once the game is out of focus.
        Assert.Equal(3, Desktop.Planned.Count);
        App.NotifyFocus(true);
        Assert.Equal(afterwards, Minutes());
        Assert.Equal(pending, manager.PendingNotifications.Count);

        // Lists the notices in the order the desktop holds them: 10 5 20 as planned, or 5 10 20
        // when the queue hands them over by time.
        string Minutes() => string.Join(' ', Desktop.Planned.Select(notice => Math.Round((notice.Due - App.Clock.UtcNow).TotalMinutes)));
    }

    [Fact]
    public void AFileThatCannotBeReadHoldsNothing()
    {
        // Must be there before Manager calls Initialize; damaged content then counts as no
        // reminders and does not throw.
        File.WriteAllBytes(Path.Combine(App.Folders.Data, "notifications.bin"), [0, 255, 255, 255, 127, 1, 2]);
        Assert.Empty(Manager(OperatingMode.Queue).PendingNotifications);
    }

    private static GameNotificationsManager Manager(OperatingMode mode)
    {
        var manager = new SceneObject("Reminders").Add(new GameNotificationsManager { mode = mode });
        manager.Initialize();
        return manager;
    }

    private PendingNotification Plan(GameNotificationsManager manager, int minutes)
    {
        var notification = manager.CreateNotification();
        (notification.Id, notification.Title, notification.DeliveryTime) = (minutes, "Come back", App.Clock.UtcNow.AddMinutes(minutes));
        return manager.ScheduleNotification(notification);
    }
}
