namespace Drossmere.Content.Levels;

/// <summary>What lies behind the house, where the haze begins: low and pale, so that the house wins the picture.</summary>
public static class Backdrops
{
    public static Shape Clouds() =>
    [
        Cloud(0.75f).At(-3.6f, 7.1f, -17),
        Cloud(0.95f, 0.3f).At(6.4f, 7.5f, -18),
        Cloud(0.6f, 0.6f).At(0.2f, 8.1f, -19),
    ];

    /// <summary>Trees in groups, by chance; the caller stands them on the land.</summary>
    public static Shape Woods(int count, int seed, Vector2 from, Vector2 to, Func<float, float, Shape, Shape> stand)
    {
        var chance = new Random(seed);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var (x, z) = (float.Lerp(from.X, to.X, chance.NextSingle()), float.Lerp(from.Y, to.Y, chance.NextSingle()));
            var height = 1.6f + (chance.NextSingle() * 1.3f);
            return stand(x, z, (i % 3) switch
            {
                0 => Pine(height * 1.25f, i),
                1 => Tree(height, i, detail: 8),
                _ => Tree(height, i, i % 4 == 2 ? Autumn : null, 8),
            });
        })];
    }
}
