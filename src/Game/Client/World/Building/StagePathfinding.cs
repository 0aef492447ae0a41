namespace Drossmere.Game.Client.World.Building;

/// <summary>Finds the way from storey to storey.</summary>
public static class StagePathfinding
{
    /// <summary>The storeys from the start to the target, both included; false when no way leads there.</summary>
    /// <param name="matrix">What the stair between two storeys costs; 0 or below where there is none.</param>
    public static bool FindPath(int start, int target, int[,] matrix, out List<int> path)
    {
        path = CheapestWay.Find(start, target, Steps);
        return path.Count > 0;

        IEnumerable<(int, int)> Steps(int storey) => Enumerable.Range(0, matrix.GetLength(0))
            .Where(next => matrix[storey, next] > 0)
            .Select(next => (next, matrix[storey, next]));
    }
}
