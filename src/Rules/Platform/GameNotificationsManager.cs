/*
 * Keeps the reminders still to come and passes them to the desktop, at once or when the player
 * leaves, as the mode says. Initialize must come first: it opens the file, listens to the desktop
 * and to focus changes, and loads what was saved. Losing the focus hands over the queue and then
 * writes the file; regaining it throws the list away and rebuilds it from that file. Meanwhile
 * OnUpdate and OnDelivered remove reminders whose time has come and raise the events.
 */
using System.Globalization;

namespace Drossmere.Rules.Platform;

/// <summary>What happens to reminders when the player leaves the game and when he comes back.</summary>
[Flags]
public enum OperatingMode
{
    /// <summary>
    /// ScheduleNotification hands each reminder to the desktop at once, and OnUpdate expires none.
    /// </summary>
    NoQueue = 0,

    /// <summary>They are handed to the desktop only when he leaves.</summary>
    Queue = 1,

    /// <summary>Those that have not been shown are dropped when he comes back.</summary>
    ClearOnForegrounding = 2,

    /// <summary>But those that say so are planned again.</summary>
    RescheduleAfterClearing = 4,
    QueueAndClear = Queue | ClearOnForegrounding,
    /// <summary>
    /// The value is 1 + 2 + 4 = 7. RescheduleAfterClearing works only together with
    /// ClearOnForegrounding, since OnForeground returns before it looks at it otherwise.
    /// </summary>
    QueueClearAndReschedule = QueueAndClear | RescheduleAfterClearing,
}

/// <summary>Plans reminders with the desktop, and keeps a list of those that are still to come.</summary>
public sealed class GameNotificationsManager : Component
{
    private const string DefaultFilename = "notifications.bin";

    /// <summary>What is due sooner than this when the player leaves is dropped.</summary>
    private static readonly TimeSpan MinimumNotificationTime = TimeSpan.FromSeconds(2);

    private readonly List<PendingNotification> pending = [];
    /// <summary>
    /// Null until Initialize has run, which is also how Initialized knows.
    /// </summary>
    private NotificationFile? file;
    private string defaultChannel = "";
    /// <summary>
    /// While this is false, OnDelivered leaves the list alone; OnForeground rebuilds it anyway.
    /// </summary>
    private bool inForeground = true;

    public event Action<PendingNotification>? LocalNotificationDelivered;

    /// <summary>
    /// Raised only in Queue mode, for a reminder whose time passes while it is still in the list.
    /// </summary>
    public event Action<PendingNotification>? LocalNotificationExpired;

    public static GameNotificationsManager? Instance => App.Current.Scenes.Single<GameNotificationsManager>();

    public OperatingMode mode { get; init; }

    /// <summary>Numbers the reminders in the order in which they come, unless one of them has a number already.</summary>
    public bool autoBadging { get; init; } = true;

    public bool Initialized => file != null;

    public IReadOnlyList<PendingNotification> PendingNotifications => pending;

    private static Notices Desktop => App.Current.Get<Notices>();

    /// <summary>
    /// Other methods read this just to throw when Initialize has not been called.
    /// </summary>
    private NotificationFile Serializer => file ?? throw new InvalidOperationException("Must call Initialize() first.");

    /// <summary>Takes up the reminders of the last time. Only the first call counts.</summary>
    public void Initialize(params IReadOnlyList<GameNotificationChannel> channels)
    {
        if (Initialized)
        {
            return;
        }

        defaultChannel = channels.Count > 0 ? channels[0].Id : "";
        file = new NotificationFile(Path.Combine(App.Current.Folders.Data, DefaultFilename));
        Desktop.Delivered += OnDelivered;
        App.Current.FocusChanged += OnFocusChanged;
        // The start counts as a return of the player. The file must be set before this, because
        // OnForeground goes through Serializer.
        OnForeground();
    }

    public GameNotification CreateNotification()
    {
        _ = Serializer;
        return new GameNotification { Group = defaultChannel };
    }

    public PendingNotification ScheduleNotification(GameNotification notification)
    {
        _ = Serializer;
        // A reminder without a delivery time is due now, so it does not wait in the queue.
        if (mode.HasFlag(OperatingMode.Queue) && notification.DeliveryTime != null)
        {
            // The number is needed now so that CancelNotification can find a reminder that still
            // waits. The remainder keeps Math.Abs from overflowing: a hash of -2147483648 leaves
            // -1 and gives 1.
            notification.Id ??= Math.Abs(Clock.UtcNow.ToString("yyMMddHHmmssffffff", CultureInfo.InvariantCulture).GetHashCode(StringComparison.Ordinal) % int.MaxValue);
        }
        else
        {
            HandOver(notification);
        }

        pending.Add(new PendingNotification(notification));
        return pending[^1];
    }

    public void CancelNotification(int id)
    {
        _ = Serializer;
        Desktop.Cancel(id);
        if (pending.Find(entry => entry.Notification.Id == id) is { } found)
        {
            pending.Remove(found);
        }
    }

    public void CancelAllNotifications()
    {
        _ = Serializer;
        Desktop.CancelPlanned();
        pending.Clear();
    }

    /// <summary>Takes a reminder away that the desktop still shows.</summary>
    public void DismissNotification(int id)
    {
        _ = Serializer;
        Desktop.Dismiss(id);
    }

    public void DismissAllNotifications()
    {
        _ = Serializer;
        Desktop.DismissAll();
    }

    protected override void OnUpdate()
    {
        // Goes backwards, so that removing an entry does not shift those still to be looked at. A
        // reminder without a delivery time compares as false and stays.
        for (var i = pending.Count - 1; i >= 0 && mode.HasFlag(OperatingMode.Queue); i--)
        {
            if (pending[i].Notification.DeliveryTime < Clock.UtcNow)
            {
                var expired = pending[i];
                pending.RemoveAt(i);
                LocalNotificationExpired?.Invoke(expired);
            }
        }
    }

    protected override void OnDestroyed()
    {
        Desktop.Delivered -= OnDelivered;
        App.Current.FocusChanged -= OnFocusChanged;
    }

    private static void HandOver(GameNotification notification)
    {
        // One more than the highest number planned: 8 after 3 and 7, and 1 when nothing is
        // planned.
        notification.Id ??= Desktop.Planned.Select(static notice => notice.Id).DefaultIfEmpty().Max() + 1;
        Desktop.Plan(new PlannedNotice(notification.Id.Value, notification.DeliveryTime ?? Clock.UtcNow, notification.Title, notification.Body));
        notification.Scheduled = true;
    }

    private void OnFocusChanged(bool isHere)
    {
        if (isHere)
        {
            OnForeground();
        }
        else
        {
            OnBackground();
        }
    }

    private void OnBackground()
    {
        inForeground = false;
        if (mode.HasFlag(OperatingMode.Queue))
        {
            HandOverQueue();
        }

        // Runs after the queue is handed over, because that sets Scheduled. With clearing but no
        // rescheduling the saved list is empty, as the desktop's plan is cancelled on return; with
        // both, only dated reminders marked Reschedule are saved; without clearing, all that the
        // desktop has.
        Serializer.Serialize(mode.HasFlag(OperatingMode.ClearOnForegrounding)
            ? pending.FindAll(entry => mode.HasFlag(OperatingMode.RescheduleAfterClearing) && entry is { Reschedule: true, Notification: { Scheduled: true, DeliveryTime: not null } })
            : pending.FindAll(static entry => entry.Notification.Scheduled));
    }

    private void HandOverQueue()
    {
        // With the limit at two seconds, one due in 1.5 seconds goes without raising an event, and
        // one due in five stays. Those already handed over are kept.
        pending.RemoveAll(static entry => !entry.Notification.Scheduled && entry.Notification.DeliveryTime < Clock.UtcNow + MinimumNotificationTime);
        // A single number set by a caller turns off both the sorting and the numbering.
        var numbers = autoBadging && pending.TrueForAll(static entry => entry.Notification.BadgeNumber == null);
        if (numbers)
        {
            // The badges count up in this order: reminders due at 9:00 and 10:00 get 1 and 2.
            // Undated ones go last and get none.
            var sorted = pending.OrderBy(static entry => entry.Notification.DeliveryTime ?? DateTime.MaxValue).ToArray();
            pending.Clear();
            pending.AddRange(sorted);
        }

        var badge = 0;
        foreach (var notification in pending.Select(static entry => entry.Notification).Where(static notification => !notification.Scheduled))
        {
            // The desktop gets the number, the file does not.
            notification.BadgeNumber = numbers && notification.DeliveryTime != null ? ++badge : notification.BadgeNumber;
            HandOver(notification);
            notification.BadgeNumber = numbers ? null : notification.BadgeNumber;
        }
    }

    private void OnForeground()
    {
        inForeground = true;
        pending.Clear();
        DismissAllNotifications();
        // Undated reminders drop out here too, since a missing time is never later than now.
        var saved = Serializer.Deserialize().FindAll(static notification => notification.DeliveryTime > Clock.UtcNow);
        if (!mode.HasFlag(OperatingMode.ClearOnForegrounding))
        {
            foreach (var notification in saved)
            {
                HandOver(notification);
                pending.Add(new PendingNotification(notification));
            }

            return;
        }

        // Must come before the rescheduling: without Queue, ScheduleNotification hands over at
        // once, and cancelling afterwards would wipe that out.
        Desktop.CancelPlanned();
        if (mode.HasFlag(OperatingMode.RescheduleAfterClearing))
        {
            // The new entry starts unmarked; without setting Reschedule again, the reminder would
            // not be saved the next time the player leaves.
            saved.ForEach(notification => ScheduleNotification(notification).Reschedule = true);
        }
    }

    private void OnDelivered(PlannedNotice notice)
    {
        if (inForeground && pending.Find(entry => entry.Notification.Id == notice.Id) is { } delivered)
        {
            pending.Remove(delivered);
            LocalNotificationDelivered?.Invoke(delivered);
        }
    }
}
