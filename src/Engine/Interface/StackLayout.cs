/*
 * Lines up children in a row or a column and tells how much room they need. Arrange takes the
 * length from Measure, shares what is left of the room among the stretching children, then sizes
 * and places each child in list order. Along picks the stack's axis, so the same sums serve both
 * directions.
 */
using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Puts the children side by side, or one below the other.</summary>
public sealed class StackLayout : LayoutGroup
{
    public bool IsVertical { get; set; }

    /// <summary>Gives every child the whole room across the stack.</summary>
    public bool FillsAcross { get; set; }

    protected override Vector2 Measure(IReadOnlyList<LayoutRect> children)
    {
        var (along, across) = (0f, 0f);
        foreach (var child in children)
        {
            // A stretching child counts as nothing, so its present length does not reduce the room
            // that Arrange shares out.
            along += Stretch(child) > 0 ? 0 : Along(child.Size);
            // Width and height are swapped, so that Along gives the extent across the stack.
            across = MathF.Max(across, Along(new Vector2(child.Height, child.Width)));
        }

        along += MathF.Max(0, children.Count - 1) * Along(Spacing);
        return IsVertical ? new Vector2(across, along) : new Vector2(along, across);
    }

    protected override void Arrange(IReadOnlyList<LayoutRect> children, Rect room)
    {
        // Negative when the children need more than the room.
        var left = Along(room.Size) - Along(Measure(children));
        var stretch = 0f;
        foreach (var child in children)
        {
            stretch += Stretch(child);
        }

        // Stretching children take the spare room, so alignment along the stack counts only
        // without them.
        var place = stretch > 0 ? 0 : left * (IsVertical ? ShareBefore(VerticalAlign) : ShareBefore(Align));
        foreach (var child in children)
        {
            // With 70 left, stretches of 1 and 3 get 17.5 and 52.5. Sizing comes first because the
            // placing below reads the child's size.
            Size(child, room, stretch > 0 ? MathF.Max(0, left) * Stretch(child) / stretch : 0);
            if (IsVertical)
            {
                Put(child, room.X + ((room.Width - child.Width) * ShareBefore(Align)), room.Top - place);
            }
            else
            {
                Put(child, room.X + place, room.Top - ((room.Height - child.Height) * ShareBefore(VerticalAlign)));
            }

            place += Along(child.Size) + Along(Spacing);
        }
    }

    private static float Stretch(LayoutRect child) => child.Get<LayoutItem>()?.Stretch ?? 0;

    private float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    private void Size(LayoutRect child, Rect room, float length)
    {
        var size = child.Size;
        if (Stretch(child) > 0)
        {
            size = IsVertical ? size with { Y = length } : size with { X = length };
        }

        if (FillsAcross)
        {
            size = IsVertical ? size with { X = room.Width } : size with { Y = room.Height };
        }

        if (size != child.Size)
        {
            child.Resize(size);
        }
    }
}
