namespace Drossmere.Core;

/// <summary>A value that waits to be written into a property.</summary>
public sealed record StyleSetter(string TargetPath, object? Value)
{
    public void Apply(object target)
    {
        if (BoundProperty.Of(target.GetType(), TargetPath) is not { } property)
        {
            Log.Error($"Invalid propery {TargetPath}, targetType={target.GetType().Name}");
            return;
        }

        property.Set(target, ValueConverterProvider.Instance.DefaultConverter.Convert(Value, property.ValueType));
    }
}
