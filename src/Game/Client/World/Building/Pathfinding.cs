using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Finds the way from cell to cell within a storey, in eight directions.</summary>
public static class Pathfinding
{
    private const int Straight = 10;
    private const int Diagonal = 14;

    /// <summary>The order decides between ways of the same length.</summary>
    private static readonly Vec3PosInt[] Neighbours = [new(-1, 0, -1), new(-1, 0, 0), new(-1, 0, 1), new(0, 0, -1), new(0, 0, 1), new(1, 0, -1), new(1, 0, 0), new(1, 0, 1)];

    /// <summary>The cells after the start up to the target, which may be entered in any case; false when no way leads there.</summary>
    public static bool FindPath(Vec3PosInt start, Vec3PosInt target, Func<Vec3PosInt, bool> pathableFunc, out List<Vec3PosInt> path)
    {
        path = CheapestWay.Find(start, target, Steps, cell => GetDistance(cell, target));
        if (path.Count == 0)
        {
            return false;
        }

        path.RemoveAt(0);
        return true;

        IEnumerable<(Vec3PosInt, int)> Steps(Vec3PosInt cell) => Neighbours
            .Select(way => cell + way)
            .Where(next => next == target || pathableFunc(next))
            .Select(next => (next, GetDistance(cell, next)));
    }

    private static int GetDistance(Vec3PosInt from, Vec3PosInt to)
    {
        var (x, z) = (Math.Abs(to.x - from.x), Math.Abs(to.z - from.z));
        return (Straight * Math.Max(x, z)) + ((Diagonal - Straight) * Math.Min(x, z));
    }
}
