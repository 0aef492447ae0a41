using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>A named picture of the interface, found through <see cref="Resources"/>.</summary>
public sealed class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>Its own size in units of the interface.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Widths of the left, lower, right and upper part that do not stretch when it is sliced.</summary>
    public Vector4 Border { get; init; }

    public override string ToString() => Name;
}
