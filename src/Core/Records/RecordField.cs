/*
 * Moves one tracked property between a record and a buffer. RecordLayout shares a field among the
 * records of a class, so it keeps nothing of any record, which comes in with each call. WireType
 * does the encoding.
 */
using System.Reflection;

namespace Drossmere.Core;

/// <summary>A tracked property: how its value goes to the buffer and comes back.</summary>
internal abstract class RecordField
{
    /// <summary>
    /// The declaring class may be a base of the record's class; the casts in Write and Read hold
    /// then too.
    /// </summary>
    public static RecordField Of(PropertyInfo property) =>
        (RecordField)Activator.CreateInstance(typeof(RecordField<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!;

    public abstract void Write(MarkableObject record, BitBuffer buffer);

    public abstract void Read(MarkableObject record, BitBuffer buffer);
}

internal sealed class RecordField<TRecord, TValue>(PropertyInfo property) : RecordField
    where TRecord : MarkableObject
{
    private readonly Func<TRecord, TValue> get = property.GetMethod!.CreateDelegate<Func<TRecord, TValue>>();
    private readonly Action<TRecord, TValue> set = property.SetMethod!.CreateDelegate<Action<TRecord, TValue>>();

    public override void Write(MarkableObject record, BitBuffer buffer) => WireType<TValue>.Write(buffer, get((TRecord)record));

    public override void Read(MarkableObject record, BitBuffer buffer) => set((TRecord)record, WireType<TValue>.Read(buffer));
}
