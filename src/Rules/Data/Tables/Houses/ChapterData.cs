namespace Drossmere.Rules.Data.Tables;

/// <summary>A place on the map, one a level number, and the expedition that can be sent there.</summary>
public sealed class ChapterData
{
    private static readonly TimeSpan First = TimeSpan.FromMinutes(3);

    public int Level;

    [TextKey]
    public string Name = "";

    [TextKey]
    public string Description = "";

    [Sprite]
    public string IconName = "";

    [Sprite]
    public string LockIconName = "";

    /// <summary>How long the expedition is away.</summary>
    public TimeSpan CountDown;

    /// <summary>What it brings back.</summary>
    public int Diamond;

    /// <summary>How long an expedition there is away. The player's very first one is back while he still knows what it was for.</summary>
    public TimeSpan Absence(bool isFirst) => isFirst && First < CountDown ? First : CountDown;
}
