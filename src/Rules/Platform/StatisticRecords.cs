namespace Drossmere.Rules.Platform;

public enum DeviceType
{
    None,
    Android,
    IOS,
}

public enum Network
{
    None,
    G2,
    G3,
    G4,
    WIFI,
}

/// <summary>The kinds of statistics, each with an address of its own at the service.</summary>
public enum EventType
{
    Custom,
    BasicEvent,
    UserEvent,
    AdEvent,
}

/// <summary>What every record of the statistics holds.</summary>
public class BasicEventParam
{
    public string? GameId { get; set; }

    public string? DeviceId { get; set; }
}

/// <summary>The game was installed.</summary>
public sealed class BaseEventParam : BasicEventParam
{
    public DeviceType DeviceType { get; set; }

    public string? Version { get; set; }

    public string? Channel { get; set; }

    public string? PackageName { get; set; }

    public string? ChildChannel { get; set; }

    public short MMC { get; set; }

    public short MNC { get; set; }

    public string? LanguageSetting { get; set; }

    public string? Brand { get; set; }

    public string? Model { get; set; }

    public string? CountrySetting { get; set; }

    public string? OSVersion { get; set; }

    public DateTime InstallTime { get; set; }
}

/// <summary>The player has begun to play.</summary>
public class UserEventParam : BasicEventParam
{
    public string? UserId { get; set; }

    /// <summary>Seconds since 1970.</summary>
    public uint UpTime { get; set; }

    public Network Network { get; set; }
}

/// <summary>The player has seen an advertisement.</summary>
public sealed class AdEventParam : UserEventParam
{
    public string? Scene { get; set; }

    public short Result { get; set; }

    public short AdType { get; set; }
}
