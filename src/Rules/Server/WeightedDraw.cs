namespace Drossmere.Rules.Server;

/// <summary>Draws from a list in which some entries are more likely than others.</summary>
public static class WeightedDraw
{
    /// <summary>One entry, or none from an empty list.</summary>
    public static T? Pick<T>(Random random, IReadOnlyList<T> entries, Func<T, float> weight) where T : class
    {
        if (entries.Count == 0)
        {
            return null;
        }

        var mark = random.NextDouble() * entries.Sum(weight);
        var sum = 0.0;
        return entries.FirstOrDefault(entry => (sum += weight(entry)) >= mark) ?? entries[^1];
    }

    /// <summary>Several entries, none of them twice.</summary>
    public static IEnumerable<T> PickSeveral<T>(Random random, IEnumerable<T> entries, Func<T, float> weight, int count) where T : class
    {
        var left = entries.ToList();
        for (var i = 0; i < count && Pick(random, left, weight) is { } drawn; i++)
        {
            left.Remove(drawn);
            yield return drawn;
        }
    }
}
