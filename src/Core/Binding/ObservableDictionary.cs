/*
 * Wraps an ordered dictionary and reports changes to it. Each changing method alters the table
 * first and then hands a description of the change to Announce, which raises the property names
 * and, while IsNotifying is true, the collection event. The items in those events are key and
 * value pairs, not bare values. Calls that change nothing, such as removing an unknown key or
 * clearing an empty table, raise no event.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Drossmere.Core;

/// <summary>A dictionary that announces every change after it was made and keeps its entries in the order in which they came.</summary>
public sealed class ObservableDictionary<TKey, TValue>
    : IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, INotifyCollectionChanged, INotifyPropertyChanged
    where TKey : notnull
{
    private const string DuplicateKey = "An item with the same key has already been added.";

    private readonly OrderedDictionary<TKey, TValue> table = [];

    public event Action<object, NotifyCollectionChangedEventArgs>? CollectionChanged;

    public event Action<object, string?>? PropertyChanged;

    /// <summary>False keeps the changes to itself, except for the names of its properties.</summary>
    public bool IsNotifying { get; set; } = true;

    public int Count => table.Count;

    public bool IsReadOnly => false;

    public ICollection<TKey> Keys => table.Keys;

    public ICollection<TValue> Values => table.Values;

    IEnumerable<TKey> IReadOnlyDictionary<TKey, TValue>.Keys => table.Keys;

    IEnumerable<TValue> IReadOnlyDictionary<TKey, TValue>.Values => table.Values;

    public TValue this[TKey key]
    {
        get => table[key];
        set
        {
            // A new key goes through Add and is announced as such. A known key keeps its place and
            // is announced as Replace only if the value differs: with "a" at 1, setting 1 is
            // silent, while setting 2 reports new (a, 2) and old (a, 1).
            if (!table.TryGetValue(key, out var old))
            {
                Add(key, value);
            }
            else if (!Equals(old, value))
            {
                table[key] = value;
                Announce(new(NotifyCollectionChangedAction.Replace, KeyValuePair.Create(key, value), KeyValuePair.Create(key, old)));
            }
        }
    }

    public void Add(TKey key, TValue value)
    {
        if (!table.TryAdd(key, value))
        {
            throw new ArgumentException(DuplicateKey, nameof(key));
        }

        Announce(new(NotifyCollectionChangedAction.Add, KeyValuePair.Create(key, value)));
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    /// <summary>Adds all or, when one of the keys is there already, none.</summary>
    public void AddRange(IDictionary<TKey, TValue> items)
    {
        ArgumentNullException.ThrowIfNull(items);
        if (items.Count == 0)
        {
            return;
        }

        // All keys are checked before the first one is added, so a clash leaves the table
        // untouched and nothing is announced.
        if (items.Keys.Any(table.ContainsKey))
        {
            throw new ArgumentException(DuplicateKey, nameof(items));
        }

        // The copy serves both as the source of the loop and as the item list of the single event,
        // so listeners hear of the whole range once and keep a list that later changes to the
        // argument do not alter.
        var added = items.ToList();
        foreach (var (key, value) in added)
        {
            table.Add(key, value);
        }

        Announce(new(NotifyCollectionChangedAction.Add, added));
    }

    public bool Remove(TKey key)
    {
        if (!table.Remove(key, out var old))
        {
            return false;
        }

        Announce(new(NotifyCollectionChangedAction.Remove, KeyValuePair.Create(key, old)));
        return true;
    }

    /// <summary>
    /// Removes the entry only when its value matches as well as its key.
    /// </summary>
    public bool Remove(KeyValuePair<TKey, TValue> item) => Contains(item) && Remove(item.Key);

    public void Clear()
    {
        if (Count > 0)
        {
            table.Clear();
            Announce(new(NotifyCollectionChangedAction.Reset));
        }
    }

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => table.TryGetValue(key, out value);

    public bool ContainsKey(TKey key) => table.ContainsKey(key);

    public bool Contains(KeyValuePair<TKey, TValue> item) => ((ICollection<KeyValuePair<TKey, TValue>>)table).Contains(item);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) =>
        ((ICollection<KeyValuePair<TKey, TValue>>)table).CopyTo(array, arrayIndex);

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => table.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => table.GetEnumerator();

    /// <summary>
    /// Called after the table has changed, so listeners read the new state, and one that throws
    /// does not undo the change. The property names go out before the collection event, and all
    /// four are sent for every change, even a Replace that leaves the count as it was.
    /// </summary>
    private void Announce(NotifyCollectionChangedEventArgs change)
    {
        PropertyChanged?.Invoke(this, nameof(Count));
        // The customary name for the indexer, which has no name that nameof could give.
        PropertyChanged?.Invoke(this, "Item[]");
        PropertyChanged?.Invoke(this, nameof(Keys));
        PropertyChanged?.Invoke(this, nameof(Values));
        if (IsNotifying)
        {
            CollectionChanged?.Invoke(this, change);
        }
    }
}
