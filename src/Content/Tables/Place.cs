namespace Drossmere.Content.Tables;

/// <summary>Where ten challenge stages are fought: the boss who waits at the end, and the kinds of enemies who take turns before him.</summary>
public sealed record Place(string Id, int Chapter, string Boss, params IReadOnlyList<string> Crowd);
