using Drossmere.Game.Client.World.Building;

namespace Drossmere.Content.Levels;

/// <summary>Hides what stands in a cell once its floor is built.</summary>
internal sealed class GoneOnceBuilt : FloorLevelBinder
{
    protected override void CheckActive(bool init) => Object.Active = false;
}
