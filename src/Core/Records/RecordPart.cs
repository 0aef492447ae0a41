/*
 * Sends, reads and copies the records that stand inside another one. MarkableObject runs the parts
 * after the fields, in the order of the properties; nothing in the buffer names a part, so both
 * sides must keep that order. HeldRecord passes each call on to its record, while KeyedRecords
 * also remembers what went out between two writes.
 */
using System.Reflection;

namespace Drossmere.Core;

/// <summary>A record or a dictionary of records inside another record, which keeps track of its own changes.</summary>
internal abstract class RecordPart
{
    public static RecordPart Of(PropertyInfo property) => property.PropertyType.IsGenericType
        ? (RecordPart)Activator.CreateInstance(typeof(KeyedRecords<,>).MakeGenericType(property.PropertyType.GetGenericArguments()), property)!
        : new HeldRecord(property);

    public abstract void Write(MarkableObject owner, BitBuffer buffer);

    public abstract void Read(MarkableObject owner, BitBuffer buffer);

    /// <summary>Gives a fresh copy of the owner a copy of this part.</summary>
    public abstract void Detach(MarkableObject copy);
}

internal sealed class HeldRecord(PropertyInfo property) : RecordPart
{
    public override void Write(MarkableObject owner, BitBuffer buffer) => Of(owner).Serialize(buffer);

    public override void Read(MarkableObject owner, BitBuffer buffer) => Of(owner).Deserialize(buffer);

    /// <summary>
    /// The shallow copy still holds the owner's record, so Of(copy) finds that one and its snapshot
    /// takes the place.
    /// </summary>
    public override void Detach(MarkableObject copy) => property.SetValue(copy, Of(copy).Snapshot());

    /// <summary>
    /// Reading fills the record that is there and makes none, so the property must not be null.
    /// </summary>
    private MarkableObject Of(MarkableObject owner) => (MarkableObject)property.GetValue(owner)!;
}

/// <summary>Remembers which records the other side has.</summary>
internal sealed class KeyedRecords<TKey, TRecord>(PropertyInfo property) : RecordPart
    where TKey : notnull, IComparable<TKey>
    where TRecord : MarkableObject, new()
{
    /// <summary>
    /// Empty at first, so the first write sends all records whole. If 1 and 2 were sent and only 2
    /// is left, as another object, the next write removes both keys and adds 2.
    /// </summary>
    private readonly Dictionary<TKey, TRecord> sent = [];

    public override void Write(MarkableObject owner, BitBuffer buffer) => buffer.WriteMessageDictionaryDelta(Of(owner), sent);

    public override void Read(MarkableObject owner, BitBuffer buffer) => buffer.ReadMessageDictionaryDelta(Of(owner));

    public override void Detach(MarkableObject copy)
    {
        var records = new ObservableDictionary<TKey, TRecord>();
        foreach (var (key, record) in Of(copy))
        {
            records.Add(key, (TRecord)record.Snapshot());
        }

        property.SetValue(copy, records);
    }

    private ObservableDictionary<TKey, TRecord> Of(MarkableObject owner) => (ObservableDictionary<TKey, TRecord>)property.GetValue(owner)!;
}
