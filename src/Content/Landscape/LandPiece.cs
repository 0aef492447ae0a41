using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Landscape;

/// <summary>A piece of the map. In a window that is wider than the map its mirror image goes on at both sides.</summary>
internal sealed class LandPiece : Graphic
{
    private static readonly Rect Mirrored = new(1, 0, -1, 1);

    public required int Number { get; init; }

    protected override void Draw(Painter painter)
    {
        var area = Rect.Area;
        if (Object.GetAbove<LandPictures>()?.Look(Number) is not { } picture)
        {
            return;
        }

        painter.Picture(picture, area, Colour.White);
        var side = (App.Current.Get<InterfaceScreen>().Size.X - area.Width) / 2;
        for (var i = 1; (i - 1) * area.Width < side; i++)
        {
            var part = i % 2 == 1 ? Mirrored : new Rect(0, 0, 1, 1);
            painter.Picture(picture, area.Move(i * area.Width, 0), part, Colour.White);
            painter.Picture(picture, area.Move(-i * area.Width, 0), part, Colour.White);
        }
    }
}
