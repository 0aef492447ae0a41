namespace Drossmere.Game.Client.Battle;

/// <summary>What a piece of gear, an outfit or a captain does for a fighter.</summary>
/// <param name="values">What they mean depends on the type. Each battle has its own copy.</param>
public sealed class Buff<T>(T type, IEnumerable<float> values) where T : struct, Enum
{
    private float sinceTrigger;

    public T Type => type;

    public List<float> Values { get; } = [.. values];

    /// <summary>Runs again and again, after as many seconds as the first value says; none for what works all the time.</summary>
    public Action<Buff<T>>? Trigger { get; init; }

    /// <summary>Two of a type make one. Their last values add up, all others stay as the first one has them.</summary>
    public void AddValue(IReadOnlyList<float> others)
    {
        if (others.Count >= Values.Count)
        {
            Values[^1] += others[Values.Count - 1];
        }
    }

    public void Update(float frame)
    {
        sinceTrigger += frame;
        if (Trigger != null && sinceTrigger >= Values[0])
        {
            sinceTrigger = 0;
            Trigger(this);
        }
    }
}

/// <summary>All buffs of one kind in a battle: those for the whole squad, and each fighter's own, one of a type.</summary>
public sealed class BuffTable<T> where T : struct, Enum
{
    private readonly Dictionary<string, Dictionary<T, Buff<T>>> members = [];
    private readonly Dictionary<T, Buff<T>> squad = [];

    /// <summary>A fighter's own, in the order in which they came.</summary>
    public IReadOnlyCollection<Buff<T>> Of(string itemID) => members.TryGetValue(itemID, out var own) ? own.Values : [];

    /// <summary>The first value of a fighter's buff, or 0 without it.</summary>
    public float ValueOf(string itemID, T type) => members.TryGetValue(itemID, out var own) && own.TryGetValue(type, out var buff) ? buff.Values[0] : 0;

    public void RegisterForSquad(T type, IReadOnlyList<float> values) => Register(squad, type, values, null);

    public void Register(string itemID, T type, IReadOnlyList<float> values, Action<Buff<T>>? trigger = null)
    {
        if (!members.TryGetValue(itemID, out var own))
        {
            members.Add(itemID, own = []);
        }

        Register(own, type, values, trigger);
    }

    /// <summary>All that works for a fighter. What is for the squad becomes part of his own buff of that type.</summary>
    public IReadOnlyList<Buff<T>> Merge(string itemID)
    {
        var own = members.GetValueOrDefault(itemID);
        var others = new List<Buff<T>>();
        foreach (var buff in squad.Values)
        {
            if (own != null && own.TryGetValue(buff.Type, out var same))
            {
                same.AddValue(buff.Values);
            }
            else
            {
                others.Add(buff);
            }
        }

        return [.. Of(itemID), .. others];
    }

    public void Update(float frame)
    {
        foreach (var own in members.Values)
        {
            foreach (var buff in own.Values)
            {
                buff.Update(frame);
            }
        }
    }

    public void Clear()
    {
        squad.Clear();
        members.Clear();
    }

    private static void Register(Dictionary<T, Buff<T>> table, T type, IReadOnlyList<float> values, Action<Buff<T>>? trigger)
    {
        if (table.TryGetValue(type, out var buff))
        {
            buff.AddValue(values);
        }
        else
        {
            table.Add(type, new Buff<T>(type, values) { Trigger = trigger });
        }
    }
}
