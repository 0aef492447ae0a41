namespace Drossmere.Rules.Platform;

/// <summary>A reminder that the desktop shows.</summary>
public sealed class GameNotification
{
    public int? Id { get; set; }

    public string Title { get; set; } = "";

    public string Body { get; set; } = "";

    public string Subtitle { get; set; } = "";

    /// <summary>The channel to which it belongs.</summary>
    public string Group { get; set; } = "";

    public int? BadgeNumber { get; set; }

    /// <summary>When it is shown, UTC.</summary>
    public DateTime? DeliveryTime { get; set; }

    /// <summary>It has been handed to the desktop.</summary>
    public bool Scheduled { get; set; }

    public string SmallIcon { get; set; } = "";

    public string LargeIcon { get; set; } = "";

    public string Intent { get; set; } = "";
}

/// <summary>A kind of reminder, as the player finds it in the settings of his desktop.</summary>
public sealed record GameNotificationChannel(string Id, string Name, string Description);

/// <summary>A reminder that has not been shown yet.</summary>
public sealed class PendingNotification(GameNotification notification)
{
    public GameNotification Notification { get; } = notification;

    /// <summary>It stays when all others are cleared.</summary>
    public bool Reschedule { get; set; }
}
