namespace Drossmere.Core.HotUpdate;

/// <summary>Names an entry of an <see cref="ArrayBasedLinkedList{T}"/>. Once the entry is gone it names nothing, even when its place is taken again.</summary>
public readonly record struct ArrayBasedLinkedListNodeHandle(int index, uint version)
{
    public bool Invalid => version == 0;

    public bool IsNull() => this == default;
}

/// <summary>A linked list whose entries lie in one array, so that coming and going costs no memory.</summary>
public sealed class ArrayBasedLinkedList<T>
{
    private const int None = -1;

    private Node[] nodes = [];
    private uint[] versions = [];
    private int head = None;
    private int tail = None;
    private int freeList = None;

    public ArrayBasedLinkedList(int capacity)
    {
        if (capacity < 0)
        {
            throw new ArgumentException("capacity cannot be negative", nameof(capacity));
        }

        Enlarge(capacity);
    }

    public int Count { get; private set; }

    public ArrayBasedLinkedListNodeHandle Head => HandleOf(head);

    public ArrayBasedLinkedListNodeHandle Tail => HandleOf(tail);

    public ArrayBasedLinkedListNodeHandle AddFirst(T value) => Insert(None, value);

    public ArrayBasedLinkedListNodeHandle AddLast(T value) => Insert(tail, value);

    /// <summary>Comes first when there is nothing behind which it could go.</summary>
    public ArrayBasedLinkedListNodeHandle AddAfter(ArrayBasedLinkedListNodeHandle handle, T value) => Insert(IsValid(handle) ? handle.index : None, value);

    public bool Remove(ArrayBasedLinkedListNodeHandle handle)
    {
        if (!IsValid(handle))
        {
            return false;
        }

        var (prev, next) = (nodes[handle.index].Prev, nodes[handle.index].Next);
        Link(prev, next);
        nodes[handle.index] = new Node { Prev = None, Next = freeList };
        freeList = handle.index;
        versions[handle.index]++;
        Count--;
        return true;
    }

    public T GetValue(ArrayBasedLinkedListNodeHandle handle) => IsValid(handle) ? nodes[handle.index].Value! : throw new ArgumentException("Invalid Handle", nameof(handle));

    public bool TryGetValue(ArrayBasedLinkedListNodeHandle handle, out T? value)
    {
        value = IsValid(handle) ? nodes[handle.index].Value : default;
        return IsValid(handle);
    }

    public ArrayBasedLinkedListNodeHandle GetNext(ArrayBasedLinkedListNodeHandle handle) => IsValid(handle) ? HandleOf(nodes[handle.index].Next) : default;

    private ArrayBasedLinkedListNodeHandle HandleOf(int index) => index == None ? default : new(index, versions[index]);

    private bool IsValid(ArrayBasedLinkedListNodeHandle handle) =>
        !handle.Invalid && handle.index >= 0 && handle.index < nodes.Length && versions[handle.index] == handle.version;

    private ArrayBasedLinkedListNodeHandle Insert(int after, T value)
    {
        if (freeList == None)
        {
            Enlarge(nodes.Length == 0 ? 4 : nodes.Length * 2);
        }

        var (index, next) = (freeList, after == None ? head : nodes[after].Next);
        freeList = nodes[index].Next;
        nodes[index].Value = value;
        Link(after, index);
        Link(index, next);
        versions[index] = Math.Max(1, versions[index]);
        Count++;
        return HandleOf(index);
    }

    /// <summary>Lets two entries stand side by side; without one of them the other is the first or last.</summary>
    private void Link(int first, int second)
    {
        if (first == None)
        {
            head = second;
        }
        else
        {
            nodes[first].Next = second;
        }

        if (second == None)
        {
            tail = first;
        }
        else
        {
            nodes[second].Prev = first;
        }
    }

    private void Enlarge(int capacity)
    {
        var before = nodes.Length;
        Array.Resize(ref nodes, capacity);
        Array.Resize(ref versions, capacity);
        for (var i = capacity - 1; i >= before; i--)
        {
            nodes[i].Next = freeList;
            freeList = i;
        }
    }

    private struct Node
    {
        public T? Value;
        public int Prev;
        public int Next;
    }
}
