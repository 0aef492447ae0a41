namespace Drossmere.Game.Client.Screens.Map;

/// <summary>Where the player is, seen from a place or a round on the map.</summary>
public enum MapProgress
{
    /// <summary>Still ahead.</summary>
    Lock,

    /// <summary>Done.</summary>
    Unlock,

    /// <summary>Here.</summary>
    Current,
}
