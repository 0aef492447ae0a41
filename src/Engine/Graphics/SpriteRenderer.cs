using System.Numerics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Graphics;

/// <summary>How a sprite fills the size at which it is drawn.</summary>
public enum SpriteDrawMode
{
    /// <summary>Stretched.</summary>
    Simple,

    /// <summary>Corners keep their size, sides and middle stretch, as the sprite's border tells.</summary>
    Sliced,

    /// <summary>Side by side at its own size; the last ones are cut off.</summary>
    Tiled,
}

/// <summary>A flat picture in the scene that looks to its object's forward side.</summary>
public sealed class SpriteRenderer : Drawable
{
    /// <summary>Units of the interface, in which sprites are measured, to one of the scene.</summary>
    public const float PixelsPerUnit = 100;

    public Sprite? Sprite { get; set; }

    public Colour Colour { get; set; } = Colour.White;

    public SpriteDrawMode Mode { get; init; }

    /// <summary>Drawn width and height, or none for the sprite's own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>The point of the picture that lies on the object, from 0, 0 in the lower left corner to 1, 1. A bar that grows to the right has it at its left end.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Whether light and haze fall on it, as on all that stands there. Signs and bars show their own colours.</summary>
    public bool IsLit { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Higher ones lie over lower ones, and equal ones as they stand in the scene.</summary>
    public int SortingOrder { get; set; }

    public Vector2 DrawnSize => Size ?? (Sprite?.Size ?? Vector2.Zero) / PixelsPerUnit;

    public override void Collect(DrawList list)
    {
        var size = DrawnSize;
        if (Sprite is not { Size: { X: > 0, Y: > 0 } } sprite || size.X <= 0 || size.Y <= 0)
        {
            return;
        }

        var picture = App.Current.Get<SpritePictures>().Get(sprite);
        var area = new Rect(-Pivot * size, size);
        var world = Matrix4x4.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1, 1) * Object.World;
        var lampLight = IsLit ? App.Current.Get<LampField>().LightAt(Object.Position) : -1;
        switch (Mode)
        {
            case SpriteDrawMode.Sliced:
                Span<SpritePart> parts = stackalloc SpritePart[SpritePart.Most];
                foreach (var part in parts[..sprite.Slice(area, 1 / PixelsPerUnit, parts)])
                {
                    Show(part);
                }

                break;
            case SpriteDrawMode.Tiled:
                var tile = sprite.Size / PixelsPerUnit;
                for (var y = 0f; y < size.Y - 1e-4f; y += tile.Y)
                {
                    for (var x = 0f; x < size.X - 1e-4f; x += tile.X)
                    {
                        var seen = Vector2.Min(tile, size - new Vector2(x, y));
                        Show(new(new(area.Corner + new Vector2(x, y), seen), new(Vector2.Zero, seen / tile)));
                    }
                }

                break;
            default:
                Show(new(area, new(0, 0, 1, 1)));
                break;
        }

        void Show(SpritePart part) =>
            list.Add(picture, new FlatPicture(picture is DrawnPicture ? part.UpsideDown : part, world, Colour, lampLight), SortingOrder);
    }
}
