namespace Drossmere.Core;

/// <summary>A cell of the building's grid in a search for a way. Two nodes of one cell are equal.</summary>
public sealed class Node(int x, int y, bool passable) : IEquatable<Node>
{
    public Vec3PosInt Position { get; } = new(x, y, 0);

    public bool Passable { get; set; } = passable;

    /// <summary>Cost of the way from the start.</summary>
    public int gCost { get; set; }

    /// <summary>Estimated cost of the way to the goal.</summary>
    public int hCost { get; set; }

    public int fCost => gCost + hCost;

    /// <summary>The cell that the way comes from.</summary>
    public Node? Parent { get; set; }

    public bool Equals(Node? other) => other is not null && Position == other.Position;

    public override bool Equals(object? obj) => Equals(obj as Node);

    public override int GetHashCode() => Position.x ^ Position.y;

    public override string ToString() => $"x: {Position.x} y: {Position.y} passable: {Passable}";
}
