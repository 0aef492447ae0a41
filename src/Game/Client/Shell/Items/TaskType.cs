namespace Drossmere.Game.Client.Shell;

/// <summary>What the bubble over somebody's head tells.</summary>
public enum TaskType
{
    None,
    Build,
    Collect,
    HelpSB,
    BagZombie,
    MushRoom,
    Sleep,
    Treatment,
}
