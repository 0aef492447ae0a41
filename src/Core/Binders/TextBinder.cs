using System.Globalization;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Shows a value as text, the same in every country.</summary>
public sealed class TextBinder() : WidgetBinder<Text>("Text")
{
    public required string Path { get; init; }

    /// <summary>The text around the value, which stands at {0}.</summary>
    public string FormatString { get; init; } = "";

    public object? Text
    {
        set => Widget!.Content = Format(value, FormatString, CultureInfo.InvariantCulture);
    }

    internal static string Format(object? value, string format, CultureInfo culture) => value switch
    {
        _ when format.Length > 0 => string.Format(culture, format, value),
        IFormattable number => number.ToString(null, culture),
        _ => value?.ToString() ?? "",
    };

    protected override void CreateBindings(Text widget) => Bind(Path, nameof(Text));
}
