namespace Drossmere.Game.Client.World.Building;

/// <summary>Something that happens when a floor reaches a level.</summary>
public abstract class FloorLevelBinder : Component
{
    public required FloorEntity floorEntity { get; init; }

    public int targetLevel { get; init; }

    protected override void OnCreated() => floorEntity.OnLevelChanged += CheckActive;

    protected override void OnDestroyed() => floorEntity.OnLevelChanged -= CheckActive;

    /// <summary>The floor shows another level.</summary>
    /// <param name="init">The building is only being set up: nobody sees it happen.</param>
    protected abstract void CheckActive(bool init);
}
