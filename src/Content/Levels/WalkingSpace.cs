/*
 * Lays one walkable ground under the land and the wilds around it, and hangs an obstacle on it for
 * each ground floor cell, wall and other thing that stands there.
 */
using Drossmere.Content.Tables;
using Drossmere.Engine.Navigation;

namespace Drossmere.Content.Levels;

/// <summary>Where people and zombies can walk outdoors: everywhere but through houses, walls and whatever else stands there.</summary>
internal static class WalkingSpace
{
    /// <summary>Around the wall, where zombies walk and things are found.</summary>
    private const float Wilds = 9;

    public static void Build(Plot plot, (Vector2 Low, Vector2 High) land, IEnumerable<FloorPlan> houses, IEnumerable<(Vector2 Place, Vector2 Size)> obstacles, Func<float, float, float> depth)
    {
        var middle = (land.High + land.Low) / 2;
        var ground = new SceneObject("Ground") { LocalPosition = new Vector3(middle.X, 0, middle.Y) };
        // The wilds are added on both sides: land of 20 by 10 gives ground of 38 by 28.
        ground.Add(new WalkableGround { Size = land.High - land.Low + new Vector2(2 * Wilds), Depth = depth });
        foreach (var place in houses.SelectMany(static house => house.Rooms.Keys.Where(static cell => cell.y == 0).Select(house.PlaceOf)))
        {
            Block(new Vector2(place.X, place.Z), new Vector2(BuildingPlan.CellWidth, BuildingPlan.CellDepth));
        }

        foreach (var (from, to) in plot.Walls)
        {
            // A wall along x from 0 to 4 takes 4.1 by 0.1; without the added 0.1 it would have no
            // thickness. The sides follow the axes, so a slanting wall blocks its whole rectangle.
            Block(new Vector2(from.X + to.X, from.Z + to.Z) / 2, new Vector2(MathF.Abs(to.X - from.X), MathF.Abs(to.Z - from.Z)) + new Vector2(0.1f));
        }

        foreach (var (place, taken) in obstacles)
        {
            Block(place, taken, margin: 0.2f);
        }

        void Block(Vector2 place, Vector2 taken, float margin = 0.12f) =>
            new SceneObject("Obstacle", ground) { Position = new Vector3(place.X, 0, place.Y) }.Add(new Obstacle { Size = taken, Margin = margin });
    }
}
