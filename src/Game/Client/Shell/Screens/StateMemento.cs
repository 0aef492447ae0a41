namespace Drossmere.Game.Client.Shell;

/// <summary>Where the player was: the screens that lay on each other, the top one first, and the box above them.</summary>
public sealed record StateMemento(IReadOnlyList<string> stateList, string messageBox = "");
