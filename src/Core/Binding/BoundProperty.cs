using System.Collections.Concurrent;
using System.Reflection;

namespace Drossmere.Core;

/// <summary>A public property of a class: found by its name once, from then on read and written almost as fast as by hand.</summary>
public abstract class BoundProperty
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<(Type Owner, string Name), BoundProperty?> Known = new();

    public abstract Type ValueType { get; }

    /// <summary>The property of that exact name, or none.</summary>
    public static BoundProperty? Of(Type owner, string name) => Known.GetOrAdd((owner, name), static key => Find(key.Owner, key.Name));

    public abstract object? Get(object owner);

    /// <summary>Null stands for zero, false and the like in properties that cannot be null.</summary>
    public abstract void Set(object owner, object? value);

    private static BoundProperty? Find(Type owner, string name)
    {
        for (var type = owner; type is { IsValueType: false }; type = type.BaseType)
        {
            if (type.GetProperty(name, Declared) is { } property && property.GetIndexParameters().Length == 0)
            {
                return (BoundProperty)Activator.CreateInstance(typeof(Typed<,>).MakeGenericType(type, property.PropertyType), property)!;
            }
        }

        return null;
    }

    private sealed class Typed<TOwner, TValue>(PropertyInfo property) : BoundProperty
        where TOwner : class
    {
        private readonly Func<TOwner, TValue>? read = property.GetGetMethod()?.CreateDelegate<Func<TOwner, TValue>>();
        private readonly Action<TOwner, TValue>? write = property.GetSetMethod()?.CreateDelegate<Action<TOwner, TValue>>();

        public override Type ValueType => typeof(TValue);

        public override object? Get(object owner) => (read ?? throw Refusal("read"))((TOwner)owner);

        public override void Set(object owner, object? value) => (write ?? throw Refusal("written"))((TOwner)owner, value is null ? default! : (TValue)value);

        private InvalidOperationException Refusal(string way) => new($"{property.DeclaringType!.Name}.{property.Name} cannot be {way}.");
    }
}
