using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;

namespace Drossmere.Content.Levels;

/// <summary>The lighthouse and its boathouse, which wait for each other.</summary>
public sealed class GullLightLevel() : Level(GullLight.House)
{
    protected override IEnumerable<(Room Room, Room Needed)> Prerequisites =>
    [
        (GullLight.BoatHull, GullLight.LightStore),
        (GullLight.LightRadio, GullLight.BoatSlip),
    ];
}
