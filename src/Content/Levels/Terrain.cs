namespace Drossmere.Content.Levels;

/// <summary>The ground round a house, as high and as coloured as its level says, in squares that are finer the nearer they lie.</summary>
internal sealed class Terrain(Plot plot, (Vector2 Low, Vector2 High)? annex, Func<float, float, float> height, Func<float, float, Colour> colour)
{
    /// <summary>How far the land beside the yard reaches, and the one before it.</summary>
    private const float Country = 19;
    private const float Foreground = 7;

    /// <summary>The ground from one building to the other, with their yards.</summary>
    public (Vector2 Low, Vector2 High) Land { get; } =
        annex is { } other ? (Vector2.Min(plot.Low, other.Low), Vector2.Max(plot.High, other.High)) : (plot.Low, plot.High);

    /// <summary>Land before the usual picture.</summary>
    public (Vector2 Low, Vector2 High) Front => (Near.Low with { Y = Near.High.Y }, Near.High + new Vector2(0, Foreground));

    private (Vector2 Low, Vector2 High) Near => (Land.Low - new Vector2(3.5f, 4), Land.High + new Vector2(3.5f, 7));

    /// <summary>Land to the left (-1) or right (1) of the usual picture.</summary>
    public (Vector2 Low, Vector2 High) Beside(int side) =>
        side < 0 ? (Near.Low - new Vector2(Country, 0), Near.High with { X = Near.Low.X }) : (Near.Low with { X = Near.High.X }, Near.High + new Vector2(Country, 0));

    /// <summary>The ground around the house, fine enough to carry shade.</summary>
    public Shape Meadow()
    {
        var (low, high) = Near;
        var (size, middle) = (high - low, (low + high) / 2);
        return Landed(Sheet(size.X, size.Y, (x, z) => colour(low.X + (x * size.X), high.Y - (z * size.Y)), 0.16f).At(middle.X, 0, middle.Y)).Flat();
    }

    /// <summary>Ground farther away, in squares as large as told.</summary>
    public Shape Fields((Vector2 Low, Vector2 High) ground, Vector2 step)
    {
        var (size, middle) = (ground.High - ground.Low + new Vector2(0.1f), (ground.Low + ground.High) / 2);
        return Landed(Sheet(size.X / step.X, size.Y / step.Y, (x, z) => colour(middle.X + ((x - 0.5f) * size.X), middle.Y + ((0.5f - z) * size.Y)), 1)
            .Scale(step.X, 1, step.Y).At(middle.X, -0.004f, middle.Y)).Flat();
    }

    /// <summary>The land up to the horizon.</summary>
    public Shape Far()
    {
        const float width = 90;
        const float depth = 60;
        const float step = 1.4f;
        var (low, high) = (Near.Low - new Vector2(Country - step, -step), Near.High + new Vector2(Country - step, Foreground - step));

        // Its coarse squares must not come through the fine ground nearer to the house.
        return Landed(Sheet(width, depth, (x, z) => colour((x - 0.5f) * width, Plot.Horizon + ((1 - z) * depth)), step).At(0, -0.04f, Plot.Horizon + (depth / 2)))
            .Bend(point => point.X > low.X && point.X < high.X && point.Z > low.Y && point.Z < high.Y ? point with { Y = -1 } : point).Flat();
    }

    /// <summary>Walls that follow the land.</summary>
    /// <param name="piece">Makes a piece of a length; the number lets no two look alike.</param>
    public Shape Along(IEnumerable<(Vector3 From, Vector3 To)> walls, Func<float, int, Shape> piece) =>
        [.. walls.Select((wall, i) => Wall(wall.From, wall.To, piece, i + 1))];

    /// <summary>One piece on flat ground; on a slope several, each as steep as the land.</summary>
    private Shape Wall(Vector3 from, Vector3 to, Func<float, int, Shape> piece, int seed)
    {
        var pieces = height(from.X, from.Z) == 0 && height(to.X, to.Z) == 0 ? 1 : (int)MathF.Ceiling(Vector3.Distance(from, to));
        return Each(pieces, i =>
        {
            var (start, end) = (Vector3.Lerp(from, to, (float)i / pieces), Vector3.Lerp(from, to, (i + 1f) / pieces));
            var (way, foot, top) = (end - start, height(start.X, start.Z), height(end.X, end.Z));
            var steep = Matrix4x4.Identity with { M12 = (top - foot) / way.Length() };
            return piece(way.Length(), seed + (i * 7)).Moved(steep).Turn(float.RadiansToDegrees(MathF.Atan2(-way.Z, way.X))).At((start + end) / 2).At(0, (foot + top) / 2, 0);
        });
    }

    /// <summary>Lays a thing that was made for flat ground on the land as it is.</summary>
    private Shape Landed(Shape thing) => thing.Bend(point => point with { Y = point.Y + height(point.X, point.Z) });
}
