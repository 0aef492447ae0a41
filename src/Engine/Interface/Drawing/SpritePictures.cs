using System.Runtime.CompilerServices;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>The sprites that stand in the scene, painted once each.</summary>
internal sealed class SpritePictures
{
    /// <summary>Pixels to a unit of a sprite: the scene may show it larger than the interface would.</summary>
    private const float Fineness = 2;

    private readonly ConditionalWeakTable<Sprite, PixelPicture> pictures = [];

    public Graphics.PixelPicture Get(Sprite sprite) => sprite.Live ?? pictures.GetValue(sprite, Paint);

    private static Graphics.PixelPicture Paint(Sprite sprite)
    {
        var picture = new PixelPicture((int)MathF.Ceiling(sprite.Size.X * Fineness), (int)MathF.Ceiling(sprite.Size.Y * Fineness)) { IsSeenFromAfar = true };
        picture.Paint(canvas =>
        {
            canvas.Scale(picture.Width / sprite.Size.X, picture.Height / sprite.Size.Y);
            sprite.Paint(canvas);
        });
        return picture;
    }
}
