/*
 * Sets up cameras with different layers and checks that a FacesViewer turns its sign to the one
 * that shows the sign's layer.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Tests.Presentation;

public sealed class FacesViewerTests : GameTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(5, -1)]
    public void ASignTurnsToTheCameraThatSeesIt(int layer, float side)
    {
        Look(from: new(10, 0, 0), new() { Layers = ~(1 << 5) });
        Look(from: new(-10, 0, 0), new() { Layers = 1 << 5, Order = -1 });
        // A sign that turned to this one would have an X of 0: a camera with a Subject must not
        // count, though no layers are set for it.
        Look(from: new(0, 0, 10), new() { Subject = static _ => { }, Order = -2 });
        var sign = new SceneObject("Sign") { Layer = layer };
        sign.Add(new FacesViewer());

        App.Frame(0.02);
        Assert.Equal(side, sign.Forward.X, 0.001f);
    }

    private static void Look(Vector3 from, Camera camera)
    {
        var eye = new SceneObject("Eye") { Position = from };
        eye.LookAt(default);
        eye.Add(camera);
    }
}
