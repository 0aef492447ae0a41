using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Landscape;

/// <summary>A piece of the map. It goes on beyond its rectangle to both sides of a wide window.</summary>
internal sealed class LandPiece : Graphic
{
    public required int Number { get; init; }

    protected override void Draw(Painter painter)
    {
        if (Object.GetAbove<LandPictures>()?.Look(Number) is { } picture)
        {
            painter.Picture(picture, Engine.Interface.Rect.Around(Rect.Area.Centre, LandPictures.Width, Rect.Height), Colour.White);
        }
    }
}
