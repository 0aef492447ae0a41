namespace Drossmere.Engine.Interface;

/// <summary>What a layout group should know about one of its children.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>Its part of the room that is left over; none when zero.</summary>
    public float Stretch { get; set; }

    /// <summary>The group leaves it where it is.</summary>
    public bool IsIgnored { get; set; }
}
