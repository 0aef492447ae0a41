namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Puts up the stage of a living picture when that is shown, and lets it rest otherwise.</summary>
internal sealed class LivesWhileSeen : Component
{
    private SceneObject? stage;

    public required Template Stage { get; init; }

    protected override void OnEnabled()
    {
        OnUpdate();
        stage!.Active = true;
    }

    /// <summary>A scene that ends takes the stage along.</summary>
    protected override void OnUpdate() => stage = stage.Alive() ?? Stage.Make();

    protected override void OnDisabled() => stage.Alive()?.Active = false;

    protected override void OnDestroyed() => SceneObject.Destroy(stage);
}
