namespace Drossmere.Core;

/// <summary>Turns what a model says into what a view shows, and back.</summary>
public interface IValueConverter
{
    string Name { get; }

    object? Convert(object? value, Type targetType);

    object? ConvertBack(object? value, Type targetType);
}
