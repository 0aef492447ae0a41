namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Puts up the stage of a living picture when that is shown, and lets it rest otherwise.</summary>
internal sealed class LivesWhileSeen : Component
{
    private SceneObject? stage;

    public required Template Stage { get; init; }

    protected override void OnEnabled()
    {
        // It goes with the scene in which it was put up.
        stage = stage.Alive() ?? Stage.Make();
        stage.Active = true;
    }

    protected override void OnDisabled() => stage.Alive()?.Active = false;

    protected override void OnDestroyed() => SceneObject.Destroy(stage);
}
