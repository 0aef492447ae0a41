using Drossmere.Game.Client.World.Building;

namespace Drossmere.Content.Levels;

/// <summary>Hides what stands in a cell until its floor is built.</summary>
internal sealed class GoneOnceBuilt : Component
{
    public required FloorEntity Floor { get; init; }

    protected override void OnCreated() => Floor.OnLevelChanged += Hide;

    protected override void OnDestroyed() => Floor.OnLevelChanged -= Hide;

    private void Hide(bool init) => Object.Active = false;
}
