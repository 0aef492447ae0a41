namespace Drossmere.Core;

/// <summary>Which way a value goes between the model (source) and the view (target).</summary>
public enum BindingMode
{
    OneWay = 0,
    TwoWay = 1,
    OneWayToSource = 2,
}
