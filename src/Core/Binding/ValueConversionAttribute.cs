namespace Drossmere.Core;

/// <summary>Marks a converter; with <paramref name="autoRegistration"/> it is there under its name from the start.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ValueConversionAttribute(bool autoRegistration) : Attribute
{
    public bool AutoRegistration => autoRegistration;
}
