using System.Diagnostics.CodeAnalysis;

namespace Drossmere.Core.Helpers;

/// <summary>Picking from lists, by chance and otherwise.</summary>
public static class ArrayExtention
{
    private static Random Dice => App.Current.Get<Random>();

    public static T? FirstObject<T>(this IReadOnlyList<T> list) => list.Count > 0 ? list[0] : default;

    public static T? LastObject<T>(this IReadOnlyList<T> list) => list.Count > 0 ? list[^1] : default;

    public static T? RandomObject<T>(this IReadOnlyList<T> list) => list.Count > 0 ? list[Dice.Next(list.Count)] : default;

    /// <summary>Any element but those of the filter.</summary>
    public static T? GetRandomFilterValue<T>(this IReadOnlyList<T> list, ICollection<T> filter) =>
        list.Where(value => !filter.Contains(value)).ToList().RandomObject();

    public static TKey? RandomObjectKey<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dic) => dic.Keys.ToList().RandomObject();

    public static List<TKey>? RandomObjectKey<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dic, int count, bool repeatRandom) =>
        dic.Keys.ToList().RandomListObject(count, repeatRandom);

    /// <summary>So many elements in the order drawn; none when there are too few to draw without repeating.</summary>
    public static List<T>? RandomListObject<T>(this IReadOnlyList<T>? list, int count, bool repeatRandom)
    {
        if (list is not { Count: > 0 } || (!repeatRandom && list.Count < count))
        {
            return null;
        }

        var pool = list.ToList();
        var drawn = new List<T>(count);
        while (drawn.Count < count)
        {
            var place = Dice.Next(pool.Count);
            drawn.Add(pool[place]);
            if (!repeatRandom)
            {
                pool.RemoveAt(place);
            }
        }

        return drawn;
    }

    /// <summary>What only one of the two lists holds.</summary>
    public static List<T> Diff<T>(this ICollection<T> list1, ICollection<T> list2) =>
        [.. list1.Where(value => !list2.Contains(value)), .. list2.Where(value => !list1.Contains(value))];

    public static bool ArrayContains<T>([NotNullWhen(true)] this T[]? array, T? value) => value != null && array != null && array.Contains(value);

    /// <summary>Whether the second list has what the first asks for; an empty place of the first takes anything.</summary>
    public static bool ArrayEqual<T>(this IReadOnlyList<T>? list1, IReadOnlyList<T>? list2) =>
        list1 != null && list2 != null && list1.Count == list2.Count && list1.Zip(list2).All(pair => pair.First == null || pair.First.Equals(pair.Second));

    /// <summary>The array when it is long enough, else a new one.</summary>
    public static T[] EnsureLength<T>(this T[]? array, int desiredLength, bool ensureAtLeast) =>
        array != null && (ensureAtLeast ? array.Length >= desiredLength : array.Length == desiredLength) ? array : new T[desiredLength];
}
