using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Landscape;

/// <summary>A piece of the map. It goes on beyond its rectangle to both sides of a wide window.</summary>
internal sealed class LandPiece : Graphic
{
    public required int Number { get; init; }

    protected override void Draw(Painter painter)
    {
        var bottom = Object.ToWorld(new Vector3(Rect.Area.Corner, 0)).Y;
        var isInWindow = bottom + Rect.Height > 0 && bottom < App.Current.Get<InterfaceScreen>().Size.Y;
        if (Object.GetAbove<LandPictures>()?.Look(Number, isInWindow) is { } picture)
        {
            painter.Picture(picture, Around(Rect.Area.Centre, LandPictures.Width, Rect.Height), Colour.White);
        }
    }
}
