using System.Globalization;

namespace Drossmere.Core;

/// <summary>Lets fitting values pass and turns numbers, switches and texts into one another, the same in every country.</summary>
public sealed class DefaultConverter : IValueConverter
{
    public string Name => nameof(DefaultConverter);

    public object? Convert(object? value, Type targetType)
    {
        if (value == null)
        {
            return null;
        }

        ArgumentNullException.ThrowIfNull(targetType);
        if (targetType.IsInstanceOfType(value))
        {
            return value;
        }

        var type = Nullable.GetUnderlyingType(targetType) ?? targetType;
        return type.IsEnum ? Enum.ToObject(type, value) : System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }

    public object? ConvertBack(object? value, Type targetType) => Convert(value, targetType);
}
