namespace Drossmere.Game.Client.Screens.Community;

/// <summary>Where the players meet: a link that begins with https. Without one there is no invitation.</summary>
public sealed class CommunitySettings
{
    public string Link { get; set; } = "";
}
