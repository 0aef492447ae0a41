using System.Numerics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The ground round a house as zombies see it. Each part runs from its back left to its front right corner.</summary>
/// <param name="Yard">What the wall surrounds.</param>
/// <param name="Street">Where wanderers stay: before the wall, where the player sees them.</param>
/// <param name="Garden">The same for those who have crossed the wall.</param>
public sealed record ZombieGround((Vector2 Low, Vector2 High) Yard, (Vector2 Low, Vector2 High) Street, (Vector2 Low, Vector2 High) Garden)
{
    /// <summary>The nearest point inside the wall.</summary>
    internal Vector3 InYard(Vector3 place)
    {
        var inside = Vector2.Clamp(new Vector2(place.X, place.Z), Yard.Low + Vector2.One, Yard.High - Vector2.One);
        return new Vector3(inside.X, place.Y, inside.Y);
    }

    /// <summary>Keeps somebody's next target on his side of the wall and in sight: what lies beyond is mirrored back.</summary>
    internal Vector3 Stay(Vector3 target, Vector3 place)
    {
        var isInside = place.X > Yard.Low.X && place.X < Yard.High.X && place.Z > Yard.Low.Y && place.Z < Yard.High.Y;
        var (low, high) = isInside ? Garden : Street;
        return new Vector3(Mirror(target.X, low.X, high.X), target.Y, Mirror(target.Z, low.Y, high.Y));
    }

    /// <summary>Where somebody comes down who falls asleep in the air: before the house, not in its rooms.</summary>
    internal Vector3 Below(Vector3 place) => new(place.X, 0, Math.Max(place.Z, (Garden.Low.Y + Garden.High.Y) / 2));

    private static float Mirror(float value, float low, float high)
    {
        var (size, way) = (high - low, MathF.Abs(value - low) % (2 * (high - low)));
        return low + (way > size ? (2 * size) - way : way);
    }
}
