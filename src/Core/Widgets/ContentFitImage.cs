using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Shows its sprite as large as fits a reference rectangle, standing on that one's lower edge.</summary>
public sealed class ContentFitImage : Picture
{
    public LayoutRect? RefRect { get; set; }

    /// <summary>Makes it a picture like any other.</summary>
    public bool NormalImage { get; set; }

    public override Rect PictureArea()
    {
        if (NormalImage || RefRect is not { } reference || Sprite is not { Size: { X: > 0, Y: > 0 } native })
        {
            return base.PictureArea();
        }

        var room = reference.Area;
        var size = native * MathF.Min(room.Width / native.X, room.Height / native.Y);
        return new Rect(-size.X / 2, room.Y, size.X, size.Y);
    }
}
