using System.Numerics;

namespace Drossmere.Engine.Navigation;

/// <summary>
/// The ground on which <see cref="Walker"/>s find their way: a level field of small squares, some of them taken by
/// <see cref="Obstacle"/>s. Its object stands in the middle of the field.
/// </summary>
public sealed class WalkableGround : Component
{
    private const int Straight = 10;
    private const int Diagonal = 14;

    /// <summary>So far somebody finds his way out of an obstacle that he stands in.</summary>
    private const float WayOut = 4;

    private static readonly (int X, int Y)[] Neighbours = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1)];

    private readonly HashSet<Obstacle> obstacles = [];
    private readonly PriorityQueue<int, int> open = new();
    private bool[] blocked = [];
    private int[] costs = [];
    private int[] origins = [];
    private int columns;
    private int rows;
    private bool outdated = true;

    /// <summary>Width (x) and depth (z) of the field.</summary>
    public Vector2 Size { get; init; } = new(40, 40);

    /// <summary>Side of one square.</summary>
    public float Step { get; init; } = 0.25f;

    /// <summary>How deep walkers sink into water at a place, x and z.</summary>
    public Func<float, float, float> Depth { get; init; } = static (_, _) => 0;

    /// <summary>Counts the changes of the obstacles, so that walkers look for a new way.</summary>
    public int Version { get; private set; }

    private Vector3 Corner => Object.Position - new Vector3(Size.X / 2, 0, Size.Y / 2);

    /// <summary>The free point that is nearest to another one, or none within the distance.</summary>
    public Vector3? Nearest(Vector3 point, float distance)
    {
        Refresh();
        var (column, row) = SquareOf(point);
        if (IsFree(column, row))
        {
            return point with { Y = Object.Position.Y };
        }

        var reach = (int)MathF.Ceiling(distance / Step);
        Vector3? best = null;
        var shortest = distance * distance;
        for (var y = row - reach; y <= row + reach; y++)
        {
            for (var x = column - reach; x <= column + reach; x++)
            {
                var middle = PointOf(x, y);
                var way = (middle - point) with { Y = 0 };
                if (IsFree(x, y) && way.LengthSquared() <= shortest)
                {
                    shortest = way.LengthSquared();
                    best = middle;
                }
            }
        }

        return best;
    }

    /// <summary>The corners of a way around the obstacles, the goal last; as near as possible when the goal is out of reach.</summary>
    public List<Vector3> FindWay(Vector3 from, Vector3 to)
    {
        Refresh();
        var (column, row) = SquareOf(from);
        if (!IsFree(column, row) && Nearest(from, WayOut) is { } free)
        {
            return [free, .. FindWay(free, to)];
        }

        var goal = Nearest(to, Size.Length()) ?? from;
        if (IsStraight(from, goal))
        {
            return [goal];
        }

        var squares = Search(SquareOf(from), SquareOf(goal));
        var way = new List<Vector3>();
        var corner = from;
        for (var i = 0; i < squares.Count - 1; i++)
        {
            // A corner is needed only where the next square can no longer be seen.
            if (!IsStraight(corner, squares[i + 1]))
            {
                corner = squares[i];
                way.Add(corner);
            }
        }

        way.Add(squares.Count > 0 && SquareOf(squares[^1]) == SquareOf(goal) ? goal : squares.Count > 0 ? squares[^1] : from);
        return way;
    }

    internal void Add(Obstacle obstacle)
    {
        obstacles.Add(obstacle);
        Outdate();
    }

    internal void Remove(Obstacle obstacle)
    {
        obstacles.Remove(obstacle);
        Outdate();
    }

    private void Outdate()
    {
        outdated = true;
        Version++;
    }

    private (int Column, int Row) SquareOf(Vector3 point)
    {
        var inside = (point - Corner) / Step;
        return ((int)MathF.Floor(inside.X), (int)MathF.Floor(inside.Z));
    }

    private Vector3 PointOf(int column, int row) => Corner + new Vector3((column + 0.5f) * Step, 0, (row + 0.5f) * Step);

    private bool IsFree(int column, int row) => column >= 0 && row >= 0 && column < columns && row < rows && !blocked[(row * columns) + column];

    private bool IsStraight(Vector3 from, Vector3 to)
    {
        var way = (to - from) with { Y = 0 };
        var steps = (int)MathF.Ceiling(way.Length() / (Step * 0.5f));
        for (var i = 1; i <= steps; i++)
        {
            var (column, row) = SquareOf(from + (way * ((float)i / steps)));
            if (!IsFree(column, row))
            {
                return false;
            }
        }

        return true;
    }

    private void Refresh()
    {
        if (!outdated)
        {
            return;
        }

        outdated = false;
        (columns, rows) = ((int)(Size.X / Step), (int)(Size.Y / Step));
        blocked = new bool[columns * rows];
        costs = new int[blocked.Length];
        origins = new int[blocked.Length];
        foreach (var obstacle in obstacles)
        {
            var reach = (obstacle.Size.Length() / 2) + (obstacle.Margin * MathF.Sqrt(2));
            var (left, top) = SquareOf(obstacle.Object.Position - new Vector3(reach, 0, reach));
            var (right, bottom) = SquareOf(obstacle.Object.Position + new Vector3(reach, 0, reach));
            for (var row = Math.Max(0, top); row <= Math.Min(rows - 1, bottom); row++)
            {
                for (var column = Math.Max(0, left); column <= Math.Min(columns - 1, right); column++)
                {
                    blocked[(row * columns) + column] |= obstacle.Covers(PointOf(column, row));
                }
            }
        }
    }

    /// <summary>Finds the cheapest row of squares to the goal, or to the reachable one nearest to it.</summary>
    private List<Vector3> Search((int Column, int Row) from, (int Column, int Row) to)
    {
        from = (Math.Clamp(from.Column, 0, columns - 1), Math.Clamp(from.Row, 0, rows - 1));
        Array.Fill(costs, int.MaxValue);
        open.Clear();
        var start = (from.Row * columns) + from.Column;
        var (best, bestGuess) = (start, Guess(from.Column, from.Row, to));
        costs[start] = 0;
        origins[start] = -1;
        open.Enqueue(start, bestGuess);
        while (open.TryDequeue(out var square, out _))
        {
            var (column, row) = (square % columns, square / columns);
            var guess = Guess(column, row, to);
            if (guess < bestGuess)
            {
                (best, bestGuess) = (square, guess);
            }

            if (guess == 0)
            {
                break;
            }

            foreach (var (x, y) in Neighbours)
            {
                var isDiagonal = x != 0 && y != 0;
                if (!IsFree(column + x, row + y) || (isDiagonal && !(IsFree(column + x, row) && IsFree(column, row + y))))
                {
                    continue;
                }

                var next = square + x + (y * columns);
                var cost = costs[square] + (isDiagonal ? Diagonal : Straight);
                if (cost < costs[next])
                {
                    costs[next] = cost;
                    origins[next] = square;
                    open.Enqueue(next, cost + Guess(column + x, row + y, to));
                }
            }
        }

        var way = new List<Vector3>();
        for (var square = best; square != start; square = origins[square])
        {
            way.Add(PointOf(square % columns, square / columns));
        }

        way.Reverse();
        return way;
    }

    private static int Guess(int column, int row, (int Column, int Row) to)
    {
        var (x, y) = (Math.Abs(column - to.Column), Math.Abs(row - to.Row));
        return (Straight * Math.Max(x, y)) + ((Diagonal - Straight) * Math.Min(x, y));
    }
}
