namespace Drossmere.Engine;

/// <summary>
/// How a scene is made: <paramref name="Build"/> creates its objects in one go; slow work that it rests on comes first,
/// one <paramref name="Preparations"/> step a frame, so that a loading bar can move.
/// </summary>
public sealed record SceneRecipe(string Name, Action Build, IReadOnlyList<Action>? Preparations = null);
