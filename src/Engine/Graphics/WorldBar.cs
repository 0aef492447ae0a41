using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>A bar over somebody's head that always faces the viewer and is filled from the left.</summary>
public sealed class WorldBar : Drawable
{
    public Vector2 Size { get; init; } = new(0.5f, 0.07f);

    /// <summary>How much darker ground is seen around the filling.</summary>
    public float Edge { get; init; } = 0.015f;

    public Colour Ground { get; init; } = 0x3A221C;

    public Colour Colour { get; set; } = 0x62B23F;

    /// <summary>The part that is filled, 0 to 1.</summary>
    public float Share { get; set; } = 1;

    public override void Collect(DrawList list)
    {
        var inside = Size - new Vector2(2 * Edge);
        Add(list, Size, 0, 0, Ground);
        Add(list, inside with { X = inside.X * Math.Clamp(Share, 0, 1) }, Edge, 0.002f, Colour);
    }

    private void Add(DrawList list, Vector2 size, float left, float front, Colour colour)
    {
        var place = Matrix4x4.CreateScale(size.X, size.Y, 1) * Matrix4x4.CreateTranslation(left - (Size.X / 2), 0, front);
        list.Add(SoftShapes.Plate, place * list.Facing * Matrix4x4.CreateTranslation(Object.Position), new Tint(colour, colour));
    }
}
