using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>A component of the interface that can be seen and touched. It fills its object's <see cref="LayoutRect"/>.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints what it shows; its opacity counts too.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether a tap on it stays with it, or with a control above it in the tree, instead of falling through.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>A special way to draw it; none for the usual one.</summary>
    public Material? Material { get; set; }

    public LayoutRect Rect => (LayoutRect)Object.Placement!;

    protected bool IsGrey => Material is { Greyness: > 0.3f };

    /// <summary>Paints it; called only when there is a window, for every picture anew.</summary>
    protected internal abstract void Draw(Painter painter);

    /// <summary>Whether a point of the object's space touches it.</summary>
    public virtual bool Contains(Vector2 point) => Rect.Area.Contains(point);
}

/// <summary>A special way to draw a graphic.</summary>
/// <param name="Greyness">How much of its colours it loses, 0 to 1.</param>
public sealed record Material(string Name, float Greyness = 0)
{
    /// <summary>For what cannot be used now.</summary>
    public static Material Grey { get; } = new("Grey", 1);
}
