using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Shell;

/// <summary>Reminds a player who has gone away: after half a day, a day and two days, once each, whether he left the game open or not.</summary>
public sealed class AwayReminders : Component
{
    private static readonly (int Id, int Hours, int Text)[] Reminders = [(1, 12, TranslationID.Push_Desc1), (2, 24, TranslationID.Push_Desc2), (3, 48, TranslationID.Push_Desc3)];

    private static readonly GameNotificationChannel Channel = new("vorrel_channel1", "Vorrel", "Vorrel notifications");

    private GameNotificationsManager? manager;

    protected override void OnCreated()
    {
        manager = Object.Add<GameNotificationsManager>();
        manager.Initialize(Channel);
        Cancel();
        App.Current.FocusChanged += OnFocused;
        App.Current.Quitting += Plan;
    }

    protected override void OnDestroyed()
    {
        App.Current.FocusChanged -= OnFocused;
        App.Current.Quitting -= Plan;
    }

    private void OnFocused(bool isHere)
    {
        if (isHere)
        {
            Cancel();
        }
        else
        {
            Plan();
        }
    }

    private void Cancel() => Array.ForEach(Reminders, reminder => manager!.CancelNotification(reminder.Id));

    private void Plan()
    {
        Cancel();
        var texts = Localization.Instance;
        foreach (var (id, hours, text) in Reminders)
        {
            var reminder = manager!.CreateNotification();
            (reminder.Id, reminder.Title, reminder.Body) = (id, texts.Get(TranslationID.Push_Title) ?? "", texts.Get(text) ?? "");
            (reminder.SmallIcon, reminder.LargeIcon, reminder.Intent) = ("icon_small", "icon_large", $"Vorrel_Notifications_Away{hours}Hours");
            reminder.DeliveryTime = TimeUtility.Now.AddHours(hours);
            manager.ScheduleNotification(reminder);
        }
    }
}
