using System.Numerics;
using Drossmere.Engine.Interface.Drawing;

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

/// <summary>Shows a <see cref="Interface.Sprite"/>. Without one it is a plain area of its colour, or nothing if it would keep the sprite's shape.</summary>
public class Picture : Graphic, IPreferredSize
{
    public Sprite? Sprite { get; set; }

    public PictureKind Kind { get; set; }

    /// <summary>The share that a filled picture shows, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    public FillOrigin FillOrigin { get; set; }

    /// <summary>Shows the sprite as large as fits, in its own proportions.</summary>
    public bool KeepsShape { get; set; }

    public Vector2 PreferredSize => Sprite?.Size ?? Rect.Size;

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { } sprite)
        {
            Rect.Resize(sprite.Size);
        }
    }

    /// <summary>The part of its rectangle that the sprite covers.</summary>
    public virtual Rect PictureArea()
    {
        var area = Rect.Area;
        if (!KeepsShape || Sprite is not { Size: { X: > 0, Y: > 0 } native })
        {
            return area;
        }

        var size = native * MathF.Min(area.Width / native.X, area.Height / native.Y);
        return new Rect(area.Centre - (size / 2), size);
    }

    protected internal override void Draw(Painter painter)
    {
        var part = Kind == PictureKind.Filled ? FilledPart() : new Rect(0, 0, 1, 1);
        var whole = PictureArea();
        var area = new Rect(whole.X + (part.X * whole.Width), whole.Y + (part.Y * whole.Height), part.Width * whole.Width, part.Height * whole.Height);
        if (part.Width <= 0 || part.Height <= 0)
        {
            return;
        }

        if (Sprite is not { } sprite)
        {
            if (!KeepsShape)
            {
                painter.Area(area, Colour, Colour);
            }
        }
        else if (Kind == PictureKind.Sliced && sprite.Border != Vector4.Zero)
        {
            DrawSliced(painter, sprite, whole);
        }
        else if (Kind == PictureKind.Filled && FillOrigin == FillOrigin.Clockwise)
        {
            painter.Pie(sprite, whole, Math.Clamp(FillAmount, 0, 1), Colour, IsGrey);
        }
        else
        {
            painter.Picture(sprite, area, part, Colour, IsGrey);
        }
    }

    private Rect FilledPart()
    {
        var amount = Math.Clamp(FillAmount, 0, 1);
        return FillOrigin switch
        {
            FillOrigin.Left => new Rect(0, 0, amount, 1),
            FillOrigin.Right => new Rect(1 - amount, 0, amount, 1),
            FillOrigin.Bottom => new Rect(0, 0, 1, amount),
            FillOrigin.Top => new Rect(0, 1 - amount, 1, amount),
            _ => new Rect(0, 0, 1, 1),
        };
    }

    private void DrawSliced(Painter painter, Sprite sprite, in Rect area)
    {
        Span<SpritePart> parts = stackalloc SpritePart[SpritePart.Most];
        foreach (var (place, part) in parts[..sprite.Slice(area, 1, parts)])
        {
            painter.PictureAtOwnSize(sprite, place, part, Colour, IsGrey);
        }
    }
}
