namespace Drossmere.Rules.Platform;

/// <summary>Where statistics go; nowhere unless the program's settings name a place.</summary>
public sealed class StatisticSettings
{
    /// <summary>The name of a kind of record and a slash are put behind it.</summary>
    public string Address { get; set; } = "";

    /// <summary>By what the service knows this game.</summary>
    public string GameId { get; set; } = "1529";

    /// <summary>26 letters that hide what waits on the disk.</summary>
    public string Key { get; set; } = "";
}
