/*
 * Writes reminders to one binary file and reads them back, field after field, with nothing in the
 * file to name a field. Write and Read must therefore handle the same fields in the same order,
 * and a change to one needs the same change in the other. Serialize puts a version byte and a
 * count in front; Deserialize goes through both before it reads the entries.
 */
namespace Drossmere.Rules.Platform;

/// <summary>Keeps reminders for the next start.</summary>
public sealed class NotificationFile(string path)
{
    private const byte Version = 0;

    public void Serialize(IReadOnlyCollection<PendingNotification> notifications) => Guard.Run(path, () => WholeFile.Replace(path, unfinished =>
    {
        using var file = new BinaryWriter(File.Create(unfinished));
        file.Write(Version);
        file.Write(notifications.Count);
        foreach (var notification in notifications.Select(static entry => entry.Notification))
        {
            Write(file, notification);
        }
    }));

    /// <summary>None when there is no file, or one that cannot be read.</summary>
    public List<GameNotification> Deserialize()
    {
        try
        {
            using var file = new BinaryReader(File.OpenRead(path));
            // Steps over the version byte, so that the count is read from its own four bytes.
            file.ReadByte();
            var notifications = new List<GameNotification>();
            // A count of zero or less gives an empty list. A file that ends too early throws an
            // EndOfStreamException, which is an IOException, so the entries already read are given
            // up too.
            for (var left = file.ReadInt32(); left > 0; left--)
            {
                notifications.Add(Read(file));
            }

            return notifications;
        }
        catch (FileNotFoundException)
        {
            // A missing file gets no warning. FileNotFoundException is an IOException as well, so
            // this catch has to stand before the general one.
            return [];
        }
        catch (Exception problem) when (problem is IOException or FormatException or ArgumentException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} cannot be read: {problem.Message}");
            return [];
        }
    }

    private static void Write(BinaryWriter file, GameNotification notification)
    {
        Write(file, notification.Id);
        file.Write(notification.Title);
        file.Write(notification.Body);
        file.Write(notification.LargeIcon);
        file.Write(notification.SmallIcon);
        file.Write(notification.Subtitle);
        file.Write(notification.Group);
        Write(file, notification.BadgeNumber);
        // The ticks are those of local time, and Read marks them as local before it turns them
        // into UTC.
        file.Write((notification.DeliveryTime?.ToLocalTime() ?? default).Ticks);
        file.Write(notification.Intent);
    }

    private static GameNotification Read(BinaryReader file) => new()
    {
        Id = ReadNumber(file),
        Title = file.ReadString(),
        Body = file.ReadString(),
        LargeIcon = file.ReadString(),
        SmallIcon = file.ReadString(),
        Subtitle = file.ReadString(),
        Group = file.ReadString(),
        BadgeNumber = ReadNumber(file),
        DeliveryTime = new DateTime(file.ReadInt64(), DateTimeKind.Local).ToUniversalTime(),
        Intent = file.ReadString(),
    };

    /// <summary>
    /// A flag goes before the number: null takes one byte, while 5 takes five, the flag and the
    /// four bytes of the integer.
    /// </summary>
    private static void Write(BinaryWriter file, int? number)
    {
        file.Write(number != null);
        if (number is { } value)
        {
            file.Write(value);
        }
    }

    private static int? ReadNumber(BinaryReader file) => file.ReadBoolean() ? file.ReadInt32() : null;
}
