namespace Drossmere.Engine.Interface;

/// <summary>Hides, and closes to taps, what its children show outside its rectangle.</summary>
public sealed class Mask : Component
{
}
