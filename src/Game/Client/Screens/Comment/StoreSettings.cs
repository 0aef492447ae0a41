namespace Drossmere.Game.Client.Screens.Comment;

/// <summary>Where the game is sold; without a page, nothing opens.</summary>
public sealed class StoreSettings
{
    public string Page { get; set; } = "";
}
