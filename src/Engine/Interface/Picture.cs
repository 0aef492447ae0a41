using System.Numerics;

namespace Drossmere.Engine.Interface;

public enum PictureKind
{
    /// <summary>The whole sprite, stretched over the rectangle.</summary>
    Plain,

    /// <summary>Corners keep their size, sides and middle stretch, as the sprite's border tells.</summary>
    Sliced,

    /// <summary>Only a share of it, see <see cref="Picture.FillAmount"/>.</summary>
    Filled,
}

/// <summary>The side or way from which a filled picture grows.</summary>
public enum FillOrigin
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Clockwise, from twelve.</summary>
    Clockwise,
}

/// <summary>Shows a <see cref="Interface.Sprite"/>; a plain area of its colour without one.</summary>
public class Picture : Graphic
{
    public Sprite? Sprite { get; set; }

    public PictureKind Kind { get; set; }

    /// <summary>The share that a filled picture shows, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    public FillOrigin FillOrigin { get; set; }

    /// <summary>Shows the sprite as large as fits, in its own proportions.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { } sprite)
        {
            Rect.Resize(sprite.Size);
        }
    }

    /// <summary>The part of its rectangle that the sprite covers.</summary>
    public Rect PictureArea()
    {
        var area = Rect.Area;
        if (!KeepsShape || Sprite is not { Size: { X: > 0, Y: > 0 } native })
        {
            return area;
        }

        var size = native * MathF.Min(area.Width / native.X, area.Height / native.Y);
        return new Rect(area.Centre - (size / 2), size);
    }
}
