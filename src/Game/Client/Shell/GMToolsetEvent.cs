namespace Drossmere.Game.Client.Shell;

/// <summary>Somebody wants the tools of the developers.</summary>
public sealed record GMToolsetEvent;
