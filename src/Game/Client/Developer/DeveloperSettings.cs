namespace Drossmere.Game.Client.Developer;

/// <summary>Who may look behind the scenes.</summary>
public sealed class DeveloperSettings
{
    /// <summary>Opens the developer panel; without one there is no way to it.</summary>
    public string Code { get; set; } = "";
}
