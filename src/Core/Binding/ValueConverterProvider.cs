/*
 * Keeps converters by name. Those marked for automatic registration are made in the constructor,
 * while others come and go through Register and Unregister, which both screen their argument with
 * Accepts. A lookup that finds nothing falls back to DefaultConverter, so callers get a converter
 * in either case.
 */
namespace Drossmere.Core;

/// <summary>Finds converters by name.</summary>
public sealed class ValueConverterProvider
{
    /// <summary>
    /// Scans this assembly alone, and only once, since the field is static; each new provider makes
    /// its own converters from these types.
    /// </summary>
    private static readonly Type[] Automatic = typeof(ValueConverterProvider).Assembly.GetTypes().Where(IsAutomatic).ToArray();

    private readonly Dictionary<string, IValueConverter> converters = [];

    public ValueConverterProvider()
    {
        foreach (var type in Automatic)
        {
            if (type.IsAssignableTo(typeof(Component)))
            {
                Log.Warning($"{type.Name} is a component and cannot be made by the registry");
                continue;
            }

            // Needs a public constructor without parameters. The Add below throws if two automatic
            // converters share a name, which stops the provider from being built.
            var converter = (IValueConverter)Activator.CreateInstance(type)!;
            converters.Add(converter.Name, converter);
        }
    }

    public static ValueConverterProvider Instance => App.Current.Get<ValueConverterProvider>();

    public IValueConverter DefaultConverter { get; } = new DefaultConverter();

    /// <summary>The default one when there is none of that name.</summary>
    public IValueConverter GetValueConverter(string? name) => converters.GetValueOrDefault(name ?? "", DefaultConverter);

    public void Register(string name, IValueConverter? converter)
    {
        if (!Accepts(converter))
        {
            return;
        }

        // The first converter of a name stays; a later one is logged and dropped.
        if (!converters.TryAdd(name, converter!))
        {
            Log.Error($"Converter is already added, sourceName={name}, type={converter!.GetType()}");
        }
    }

    public void Unregister(string name, IValueConverter? converter)
    {
        if (!Accepts(converter))
        {
            return;
        }

        // Only the one itself: a second converter of the name was never taken and must not take the first one with it.
        if (!((ICollection<KeyValuePair<string, IValueConverter>>)converters).Remove(new(name, converter!)))
        {
            Log.Error($"Unregistered converter, sourceName={name}, type={converter!.GetType()}");
        }
    }

    /// <summary>
    /// The attribute must be on the class itself, as an inherited one does not count.
    /// </summary>
    private static bool IsAutomatic(Type type) =>
        type is { IsAbstract: false }
        && type.IsAssignableTo(typeof(IValueConverter))
        && BindingUtility.GetAttribute<ValueConversionAttribute>(type, inherit: false) is { AutoRegistration: true };

    /// <summary>
    /// Refuses null, and also automatic types, whose entries are made by the constructor and so can
    /// be neither added nor removed by hand.
    /// </summary>
    private static bool Accepts(IValueConverter? converter)
    {
        if (converter == null)
        {
            Log.Warning("Converter is null");
            return false;
        }

        if (IsAutomatic(converter.GetType()))
        {
            Log.Error($"Converter {converter.GetType()} is auto registration");
            return false;
        }

        return true;
    }
}
