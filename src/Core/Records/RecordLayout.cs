/*
 * Works out once for each record class which properties travel and how, then writes and reads the
 * masked values of its records. Serialize calls WriteFields before it clears DirtyFlags;
 * Deserialize calls ReadFields, which needs the same layout to find its way. Held records and
 * dictionaries have no bit and go to the parts instead.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drossmere.Core;

/// <summary>
/// What a record class sends: first a mask and its changed values, one bit for each property in the order of declaration;
/// then, always, the records it holds and what changed in its dictionaries of records.
/// </summary>
internal sealed class RecordLayout
{
    private const int MostFields = 32;

    private static readonly ConcurrentDictionary<Type, RecordLayout> Known = new();

    private readonly RecordField[] fields;
    private readonly string[] names;
    private readonly PropertyInfo[] parts;

    private RecordLayout(Type type)
    {
        // The place after this sort is the bit number, so a property put in the middle shifts the
        // bits of those behind it, and both sides must agree.
        var sent = type.GetProperties()
            .Where(static property => property.DeclaringType != typeof(MarkableObject) && !property.IsDefined(typeof(SavedOnlyAttribute)))
            .OrderBy(static property => property.MetadataToken)
            .ToLookup(static property => IsRecord(property.PropertyType) || IsDictionary(property.PropertyType));
        parts = [.. sent[true]];
        fields = [.. sent[false].Select(RecordField.Of)];
        names = [.. sent[false].Select(static property => property.Name)];
        if (fields.Length > MostFields)
        {
            throw new NotSupportedException($"{type.Name} has {fields.Length} properties, more than its mask has bits.");
        }
    }

    public static RecordLayout Of(Type type) => Known.GetOrAdd(type, static type => new RecordLayout(type));

    /// <summary>
    /// Gives -1 for a property without a bit. SetProperty then shifts by 31, since C# takes the low
    /// five bits of the count, and DirtyFlags still becomes non-zero.
    /// </summary>
    public int IndexOf(string name) => Array.IndexOf(names, name);

    /// <summary>
    /// Parts are made anew for each record, because KeyedRecords remembers what that one record has
    /// sent.
    /// </summary>
    public RecordPart[] MakeParts() => parts.Length == 0 ? [] : Array.ConvertAll(parts, RecordPart.Of);

    public void WriteFields(MarkableObject record, BitBuffer buffer)
    {
        // Without fields not even a mask goes out, and ReadFields expects none.
        if (fields.Length == 0)
        {
            return;
        }

        var mask = record.DirtyFlags;
        // With 3 fields the -1 of a new record goes out as the byte 255, of which the reader tests
        // bits 0 to 2.
        if (fields.Length <= 8)
        {
            buffer.Write((byte)mask);
        }
        else if (fields.Length <= 16)
        {
            buffer.Write((ushort)mask);
        }
        else
        {
            buffer.Write(mask);
        }

        for (var i = 0; i < fields.Length; i++)
        {
            if ((mask & (1 << i)) != 0)
            {
                fields[i].Write(record, buffer);
            }
        }
    }

    public void ReadFields(MarkableObject record, BitBuffer buffer)
    {
        if (fields.Length == 0)
        {
            return;
        }

        var mask = fields.Length <= 8 ? buffer.ReadByte() : fields.Length <= 16 ? buffer.ReadUInt16() : buffer.ReadInt32();
        for (var i = 0; i < fields.Length; i++)
        {
            if ((mask & (1 << i)) != 0)
            {
                fields[i].Read(record, buffer);
            }
        }
    }

    private static bool IsRecord(Type type) => type.IsSubclassOf(typeof(MarkableObject));

    private static bool IsDictionary(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ObservableDictionary<,>);
}
