namespace Drossmere.Core;

/// <summary>What goes over a buffer besides plain values: times, grid places, objects, and the changes of a dictionary.</summary>
public static class NetBufferExtension
{
    /// <summary>The tick count with the kind in the two highest bits.</summary>
    public static void Write(this BitBuffer buffer, DateTime value) => buffer.Write(value.ToBinary());

    public static DateTime ReadDateTime(this BitBuffer buffer) => DateTime.FromBinary(buffer.ReadInt64());

    public static void Write(this BitBuffer buffer, TimeSpan value) => buffer.Write(value.Ticks);

    public static TimeSpan ReadTimeSpan(this BitBuffer buffer) => new(buffer.ReadInt64());

    /// <summary>The size of the object's BSON document, then the document; no object is the size 0.</summary>
    public static void WriteObject(this BitBuffer buffer, object? value)
    {
        var document = JsonExtension.ToBson(value) ?? [];
        if (document.Length > ushort.MaxValue)
        {
            throw new ArgumentException("Object exceed max size", nameof(value));
        }

        buffer.Write((ushort)document.Length);
        buffer.Write(document);
    }

    public static T? ReadObject<T>(this BitBuffer buffer)
    {
        var size = buffer.ReadUInt16();
        return size == 0 ? default : JsonExtension.FromBson<T>(buffer.ReadBytes(size));
    }

    /// <summary>
    /// Writes by what the records differ from those already <paramref name="sent"/>: the keys that went, the entries that
    /// came, whole, and of those that stayed what changed in them; each in the order of the keys.
    /// </summary>
    public static void WriteMessageDictionaryDelta<TKey, TRecord>(
        this BitBuffer writer, ObservableDictionary<TKey, TRecord> records, Dictionary<TKey, TRecord> sent)
        where TKey : notnull
        where TRecord : MarkableObject
    {
        if (records.Count > ushort.MaxValue)
        {
            throw new ArgumentException("Count exceed max value", nameof(records));
        }

        var (removed, added, updated) = Differences(records, sent);
        removed.Sort(KeyOrder<TKey>.Compare);
        writer.Write((ushort)removed.Count);
        foreach (var key in removed)
        {
            sent.Remove(key);
            WireType<TKey>.Write(writer, key);
        }

        foreach (var (key, record) in added)
        {
            sent.Add(key, record);
            record.DirtyFlags = -1;
        }

        WriteEntries(writer, added);
        WriteEntries(writer, updated);
    }

    /// <summary>
    /// Applies what <see cref="WriteMessageDictionaryDelta"/> wrote to a copy that got all earlier changes. A listener that
    /// fails does not keep the rest from arriving.
    /// </summary>
    public static void ReadMessageDictionaryDelta<TKey, TRecord>(this BitBuffer reader, ObservableDictionary<TKey, TRecord> records)
        where TKey : notnull
        where TRecord : MarkableObject, new()
    {
        for (var count = reader.ReadUInt16(); count > 0; count--)
        {
            var key = WireType<TKey>.Read(reader);
            Guard.Run(records, () => records.Remove(key));
        }

        for (var count = reader.ReadUInt16(); count > 0; count--)
        {
            var key = WireType<TKey>.Read(reader);
            var record = new TRecord();
            record.Deserialize(reader);
            if (records.ContainsKey(key))
            {
                throw new ArgumentException($"The key {key} is there already.", nameof(reader));
            }

            Guard.Run(records, () => records.Add(key, record));
        }

        for (var count = reader.ReadUInt16(); count > 0; count--)
        {
            var key = WireType<TKey>.Read(reader);
            if (!records.TryGetValue(key, out var record))
            {
                throw new KeyNotFoundException($"Invalid key {key}");
            }

            record.Deserialize(reader);
        }
    }

    /// <summary>A grid place in the form that <see cref="WriteObject"/> would give it, without the way through a document.</summary>
    public static void Write(this BitBuffer buffer, Vec3PosInt value)
    {
        buffer.Write((ushort)26);
        buffer.Write(26);
        Number('x', value.x);
        Number('y', value.y);
        Number('z', value.z);
        buffer.Write((byte)0);

        void Number(char name, int number)
        {
            buffer.Write((byte)0x10);
            buffer.Write((ushort)name);
            buffer.Write(number);
        }
    }

    public static Vec3PosInt ReadVec3PosInt(this BitBuffer buffer)
    {
        buffer.Position += 16 + 32;
        var value = new Vec3PosInt(Number(), Number(), Number());
        buffer.Position += 8;
        return value;

        int Number()
        {
            buffer.Position += 8 + 16;
            return buffer.ReadInt32();
        }
    }

    /// <summary>Which records are gone, new and changed since they were last sent. One that stands for another is both gone and new.</summary>
    private static (List<TKey> Removed, List<KeyValuePair<TKey, TRecord>> Added, List<KeyValuePair<TKey, TRecord>> Updated) Differences<TKey, TRecord>(
        ObservableDictionary<TKey, TRecord> records, Dictionary<TKey, TRecord> sent)
        where TKey : notnull
        where TRecord : MarkableObject
    {
        var (removed, added, updated) = (new List<TKey>(), new List<KeyValuePair<TKey, TRecord>>(), new List<KeyValuePair<TKey, TRecord>>());
        var stayed = 0;
        foreach (var entry in records)
        {
            if (!sent.TryGetValue(entry.Key, out var known))
            {
                added.Add(entry);
                continue;
            }

            stayed++;
            if (known != entry.Value)
            {
                removed.Add(entry.Key);
                added.Add(entry);
            }
            else if (known.DirtyFlags != 0)
            {
                updated.Add(entry);
            }
        }

        if (stayed < sent.Count)
        {
            removed.AddRange(sent.Keys.Where(key => !records.ContainsKey(key)));
        }

        return (removed, added, updated);
    }

    private static void WriteEntries<TKey, TRecord>(BitBuffer writer, List<KeyValuePair<TKey, TRecord>> entries)
        where TRecord : MarkableObject
    {
        entries.Sort(static (left, right) => KeyOrder<TKey>.Compare(left.Key, right.Key));
        writer.Write((ushort)entries.Count);
        foreach (var (key, record) in entries)
        {
            WireType<TKey>.Write(writer, key);
            record.Serialize(writer);
        }
    }

    /// <summary>Numbers by size, texts by their characters whatever the language.</summary>
    private static class KeyOrder<TKey>
    {
        public static readonly Comparison<TKey> Compare =
            typeof(TKey) == typeof(string) ? (Comparison<TKey>)(object)(Comparison<string>)string.CompareOrdinal : Comparer<TKey>.Default.Compare;
    }
}
