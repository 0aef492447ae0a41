namespace Drossmere.Core;

/// <summary>A component that shows and hides its object in its own way, for instance with an animation.</summary>
public interface IActive
{
    void SetObjectActive(bool active);
}
