namespace Drossmere.Game.Tests.Battle;

/// <summary>Somebody of a squad, with what he wears at which levels.</summary>
internal sealed record Recruit(string Name, int Level, params IReadOnlyList<(string Id, int Level)> Gear);
