namespace Drossmere.Engine.Animation;

/// <summary>A component that clips can make more or less visible.</summary>
public interface IFadable
{
    /// <summary>From 0, gone, to 1.</summary>
    float Opacity { get; set; }
}
