namespace Drossmere.Game.Client.World.Building;

/// <summary>Finds the cheapest way between places that are joined by steps. Of ways that cost the same it takes the one found first.</summary>
internal static class CheapestWay
{
    /// <returns>All places from the start to the target, or none when no way leads there.</returns>
    public static List<T> Find<T>(T start, T target, Func<T, IEnumerable<(T Place, int Cost)>> steps, Func<T, int>? estimate = null) where T : struct, IEquatable<T>
    {
        var open = new List<T> { start };
        var closed = new HashSet<T>();
        var costs = new Dictionary<T, int> { [start] = 0 };
        var origins = new Dictionary<T, T>();
        while (open.Count > 0)
        {
            var place = open[0];
            open.RemoveAt(0);
            closed.Add(place);
            if (place.Equals(target))
            {
                return Retrace(start, target, origins);
            }

            foreach (var (next, step) in steps(place))
            {
                var cost = costs[place] + step;
                var isOpen = open.Contains(next);
                if (closed.Contains(next) || (isOpen && cost >= costs[next]))
                {
                    continue;
                }

                costs[next] = cost;
                origins[next] = place;
                if (!isOpen)
                {
                    open.Add(next);
                    Sort();
                }
            }

            Sort();
        }

        return [];

        void Sort() => open = [.. open.OrderBy(each => costs[each] + (estimate?.Invoke(each) ?? 0))];
    }

    private static List<T> Retrace<T>(T start, T target, Dictionary<T, T> origins) where T : struct, IEquatable<T>
    {
        var way = new List<T> { target };
        while (!way[^1].Equals(start))
        {
            way.Add(origins[way[^1]]);
        }

        way.Reverse();
        return way;
    }
}
