namespace Drossmere.Game.Presentation.Rendering;

/// <summary>Lies over the world, which stands back for as long.</summary>
public sealed class SceneCover : Component
{
    private SceneFocus? focus;

    protected override void OnEnabled()
    {
        focus = App.Current.Scenes.Single<SceneFocus>();
        focus?.Covers += 1;
    }

    protected override void OnDisabled() => focus?.Covers -= 1;
}
