/*
 * Wraps a list and reports changes to it. Each changing method alters the inner list first and
 * then calls Announce, which raises the collection event if IsNotifying allows it and the count
 * after that. The untyped IList members cast their argument and go through the typed ones, so
 * changes made that way are announced too. Events carry the items but no index.
 */
using System.Collections;

namespace Drossmere.Core;

/// <summary>A list that announces every change after it was made.</summary>
public sealed class ObservableList<T> : IList<T>, IReadOnlyList<T>, IList, INotifyCollectionChanged, INotifyPropertyChanged
{
    private readonly List<T> items = [];

    public ObservableList()
    {
    }

    public ObservableList(IEnumerable<T> items) => this.items.AddRange(items);

    public event Action<object, NotifyCollectionChangedEventArgs>? CollectionChanged;

    public event Action<object, string?>? PropertyChanged;

    /// <summary>False keeps the changes to itself, except for the count.</summary>
    public bool IsNotifying { get; set; } = true;

    public int Count => items.Count;

    public bool IsReadOnly => false;

    bool IList.IsFixedSize => false;

    bool ICollection.IsSynchronized => false;

    object ICollection.SyncRoot => ((ICollection)items).SyncRoot;

    public T this[int index]
    {
        get => items[index];
        set
        {
            // Read before it is overwritten because the event needs it; a bad index throws here,
            // before anything changes. Unlike ObservableDictionary, this announces a Replace even
            // when the new value equals the old one.
            var old = items[index];
            items[index] = value;
            Announce(new(NotifyCollectionChangedAction.Replace, value, old));
        }
    }

    object? IList.this[int index]
    {
        get => this[index];
        set => this[index] = (T)value!;
    }

    public void Add(T item) => Insert(Count, item);

    public void AddRange(IEnumerable<T> items)
    {
        // Copied first, so that a lazy sequence is run only once and the event holds just the
        // added items. An empty sequence is still announced, with an empty list.
        var added = items.ToList();
        this.items.AddRange(added);
        Announce(new(NotifyCollectionChangedAction.Add, added));
    }

    public void Insert(int index, T item)
    {
        items.Insert(index, item);
        Announce(new(NotifyCollectionChangedAction.Add, (object?)item));
    }

    public bool Remove(T item)
    {
        // Takes out only the first equal item; when there is none, nothing is announced.
        var index = items.IndexOf(item);
        if (index < 0)
        {
            return false;
        }

        RemoveAt(index);
        return true;
    }

    public void RemoveAt(int index)
    {
        // Fetched before the removal, since the event must name an item that is no longer in the
        // list.
        var old = items[index];
        items.RemoveAt(index);
        Announce(new(NotifyCollectionChangedAction.Remove, (object?)old));
    }

    public void RemoveRange(int index, int count)
    {
        // GetRange makes a copy, so the event still holds the items after they have left the list.
        var old = items.GetRange(index, count);
        items.RemoveRange(index, count);
        Announce(new(NotifyCollectionChangedAction.Remove, old));
    }

    /// <summary>
    /// Announces a Reset even when the list was already empty.
    /// </summary>
    public void Clear()
    {
        items.Clear();
        NotifyCollectionReset();
    }

    public void Sort() => Sort(Comparer<T>.Default);

    public void Sort(Comparison<T> comparison) => Sort(Comparer<T>.Create(comparison));

    public void Sort(IComparer<T> comparer)
    {
        // List.Sort is not stable: items that compare as equal may change places. The move is
        // announced even if the order stays the same.
        items.Sort(comparer);
        NotifyCollectionMove();
    }

    /// <summary>Tells that the items have a new order.</summary>
    public void NotifyCollectionMove() => Announce(new(NotifyCollectionChangedAction.Move, items));

    /// <summary>Tells that everything may be different.</summary>
    public void NotifyCollectionReset() => Announce(new(NotifyCollectionChangedAction.Reset));

    /// <summary>A copy of a part of the list.</summary>
    public List<T> GetRange(int index, int count) => items.GetRange(index, count);

    public int IndexOf(T item) => items.IndexOf(item);

    public bool Contains(T item) => items.Contains(item);

    public void CopyTo(T[] array, int arrayIndex) => items.CopyTo(array, arrayIndex);

    public List<T>.Enumerator GetEnumerator() => items.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();

    /// <summary>
    /// Returns the index of the new item, as IList asks. A value of the wrong type throws here,
    /// whereas Remove, Contains and IndexOf treat it as not found.
    /// </summary>
    int IList.Add(object? value)
    {
        Add((T)value!);
        return Count - 1;
    }

    void IList.Insert(int index, object? value) => Insert(index, (T)value!);

    void IList.Remove(object? value)
    {
        if (Fits(value))
        {
            Remove((T)value!);
        }
    }

    bool IList.Contains(object? value) => Fits(value) && Contains((T)value!);

    int IList.IndexOf(object? value) => Fits(value) ? IndexOf((T)value!) : -1;

    void ICollection.CopyTo(Array array, int index) => ((ICollection)items).CopyTo(array, index);

    /// <summary>
    /// Guards the casts above. Null fits only where T can be null: it passes for string and int?,
    /// but not for int.
    /// </summary>
    private static bool Fits(object? value) => value is T || (value == null && default(T) == null);

    /// <summary>
    /// The collection event comes first and the count second, the reverse of ObservableDictionary.
    /// The count is announced after every change, also after a replacement or a sort that leaves it
    /// the same.
    /// </summary>
    private void Announce(NotifyCollectionChangedEventArgs change)
    {
        if (IsNotifying)
        {
            CollectionChanged?.Invoke(this, change);
        }

        PropertyChanged?.Invoke(this, nameof(Count));
    }
}
