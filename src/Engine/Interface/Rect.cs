using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>An upright rectangle, named by its lower left corner; Y goes up.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Rect(Vector2 corner, Vector2 size)
        : this(corner.X, corner.Y, size.X, size.Y)
    {
    }

    public float Right => X + Width;

    public float Top => Y + Height;

    public Vector2 Corner => new(X, Y);

    public Vector2 Size => new(Width, Height);

    public Vector2 Centre => new(X + (Width / 2), Y + (Height / 2));

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    public bool Overlaps(in Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    /// <summary>The same rectangle with every side moved inwards.</summary>
    public Rect Inset(float by) => new(X + by, Y + by, Width - (2 * by), Height - (2 * by));

    public Rect Inset(float left, float bottom, float right, float top) => new(X + left, Y + bottom, Width - left - right, Height - bottom - top);

    public Rect Move(float x, float y) => new(X + x, Y + y, Width, Height);

    /// <summary>A rectangle of a size about a point.</summary>
    public static Rect Around(Vector2 centre, float width, float height) => new(centre.X - (width / 2), centre.Y - (height / 2), width, height);
}
