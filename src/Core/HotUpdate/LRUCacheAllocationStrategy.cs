namespace Drossmere.Core.HotUpdate;

/// <summary>Keeps objects that are not needed now for whoever needs one of their type next.</summary>
public sealed class LRUCacheAllocationStrategy
{
    private readonly int poolMaxSize;
    private readonly int poolInitialCapacity;
    private readonly int poolCacheMaxSize;
    private readonly Stack<List<object>> poolCache = new();
    private readonly Dictionary<int, List<object>> cache = [];

    /// <param name="poolMaxSize">So many objects of a type are kept.</param>
    /// <param name="poolCapacity">For so many there is room at first.</param>
    /// <param name="poolCacheMaxSize">So many empty lists are kept.</param>
    /// <param name="initialPoolCacheCapacity">So many there are from the beginning.</param>
    public LRUCacheAllocationStrategy(int poolMaxSize, int poolCapacity, int poolCacheMaxSize, int initialPoolCacheCapacity)
    {
        (this.poolMaxSize, poolInitialCapacity, this.poolCacheMaxSize) = (poolMaxSize, poolCapacity, poolCacheMaxSize);
        for (var i = 0; i < initialPoolCacheCapacity; i++)
        {
            poolCache.Push(new List<object>(poolCapacity));
        }
    }

    /// <summary>The object that was given back last, or else a new one.</summary>
    public object New(Type type, int typeHash)
    {
        if (!cache.TryGetValue(typeHash, out var pool))
        {
            return Activator.CreateInstance(type)!;
        }

        var found = pool[^1];
        pool.RemoveAt(pool.Count - 1);
        if (pool.Count == 0)
        {
            cache.Remove(typeHash);
            if (poolCache.Count < poolCacheMaxSize)
            {
                poolCache.Push(pool);
            }
        }

        return found;
    }

    public void Release(int typeHash, object obj)
    {
        if (!cache.TryGetValue(typeHash, out var pool))
        {
            cache[typeHash] = pool = poolCache.TryPop(out var spare) ? spare : new List<object>(poolInitialCapacity);
        }

        if (pool.Count < poolMaxSize)
        {
            pool.Add(obj);
        }
    }
}
