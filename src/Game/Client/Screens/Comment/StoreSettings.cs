namespace Drossmere.Game.Client.Screens.Comment;

/// <summary>Where the game is sold: a page that begins with https. Without one, nothing opens.</summary>
public sealed class StoreSettings
{
    public string Page { get; set; } = "";
}
