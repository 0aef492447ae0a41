using Drossmere.Core;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Developer;

/// <summary>A developer's window that lets the desktop show a reminder soon.</summary>
public sealed class NotificationTest : DebugWindow
{
    /// <summary>None of the game's own reminders, which are planned anew whenever the player leaves.</summary>
    private const int Number = 100;

    private GameNotificationsManager manager = null!;

    public void Send1MinutesNotifaction() => Send(1);

    public void Send5MinutesNotifaction() => Send(5);

    protected override void OnCreated()
    {
        base.OnCreated();
        AddRow(Label("Notification Test"));
        var (one, five) = (Label("1 minute"), Label("5 minutes"));
        AddRow(one, five);
        OnClick(one, Send1MinutesNotifaction);
        OnClick(five, Send5MinutesNotifaction);
        manager = GameNotificationsManager.Instance ?? Object.Add<GameNotificationsManager>();
        manager.Initialize(new GameNotificationChannel("reminder_channel1", "Reminder Channel", "Reminder notifications"));
        manager.LocalNotificationDelivered += OnDelivered;
        manager.LocalNotificationExpired += OnExpired;
    }

    protected override void OnDestroyed()
    {
        manager.LocalNotificationDelivered -= OnDelivered;
        manager.LocalNotificationExpired -= OnExpired;
    }

    private static void OnDelivered(PendingNotification entry) => Log.Info($"Instance_LocalNotificationDelivered {entry.Notification.Title}");

    private static void OnExpired(PendingNotification entry) => Log.Info($"LocalNotificationExpired {entry.Notification.Title}");

    private void Send(int minutes)
    {
        Log.Info($"Send{minutes}MinutesNotifaction");
        var notification = manager.CreateNotification();
        (notification.Id, notification.Title, notification.Body) = (Number, $"{minutes}Min Title", $"{minutes}Min notification test");
        notification.DeliveryTime = Clock.UtcNow.AddMinutes(minutes);
        manager.ScheduleNotification(notification);
    }
}
