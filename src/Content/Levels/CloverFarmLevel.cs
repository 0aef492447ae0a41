using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Content.Levels;

/// <summary>A meadow, a duck pond, washing on the line; wall of hay bales. Everything leans a little.</summary>
public sealed class CloverFarmLevel() : Level(CloverFarm.House)
{
    protected override HouseStyle Style { get; } = new() { IsOfWood = true, Wall = 0xC98A52 };

    protected override Shape Wall(float length, int seed) => Fences.Bales(length, seed);
}
