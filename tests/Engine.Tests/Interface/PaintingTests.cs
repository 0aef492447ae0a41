/*
 * Checks that painting an unchanged canvas twice leaves the Atlas alone, even in a window five
 * times the reference size. The Wheel supplies three shapes, each as large as the screen, to
 * strain the room for pictures.
 */
using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Tests.Interface;

public sealed class PaintingTests : InterfaceTest
{
    [Fact]
    public void AHugeWindowKeepsItsPicturesFromOneFrameToTheNext()
    {
        App.Input.ScreenSize = new Vector2(5400, 9600);
        new SceneObject("Wheel", Screen).Add(LayoutRect.Filling()).Object.Add(new Wheel());
        App.Frame(0.1);
        App.Get<CanvasPainter>().PaintAll();
        var painted = App.Get<Atlas>().Version;

        // Nothing has changed since the last painting, so a new version would mean that pictures
        // weren't kept.
        App.Get<CanvasPainter>().PaintAll();

        Assert.Equal(painted, App.Get<Atlas>().Version);
    }

    private sealed class Wheel : Graphic
    {
        protected override void Draw(Painter painter)
        {
            painter.Shadow(Rect.Area, 500, 8, 0x000000);
            painter.Box(Rect.Area, 500, 0xFF0000, 0xFF0000);
            painter.Rim(Rect.Area, 500, 20, 0xFFFFFF, 0xFFFFFF);
        }
    }
}
