/*
 * Checks the ways between scene and screen for a camera that stands 20 in front of the origin and
 * looks at it. ToScreen gives a point in pixels with the depth as Z, and ToWorld and RayThrough
 * lead back from there. Most checks run with both projections.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class CameraTests : EngineTest
{
    private readonly Camera camera;

    public CameraTests()
    {
        App.Input.ScreenSize = new Vector2(540, 960);
        var place = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, 20) };
        place.LookAt(Vector3.Zero);
        camera = place.Add(new Camera { FieldOfView = 60 });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsRightAndUpInTheSceneIsRightAndUpOnTheScreen(bool orthographic)
    {
        camera.IsOrthographic = orthographic;

        var middle = camera.ToScreen(Vector3.Zero);
        var corner = camera.ToScreen(new Vector3(1, 2, 0));

        Assert.Equal(270, middle.X, 2);
        Assert.Equal(480, middle.Y, 2);
        Assert.Equal(20, middle.Z, 2);
        // Screen Y grows downwards, so what is higher in the scene has the smaller Y.
        Assert.True(corner.X > middle.X && corner.Y < middle.Y);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AScreenPointLeadsBackToItsPlace(bool orthographic)
    {
        camera.IsOrthographic = orthographic;
        // A turn about two axes mixes x, y and depth, so a swapped axis or sign would show.
        camera.Object.LocalRotation = Turning.FromDegrees(19, 170, 0);
        var place = new Vector3(1.5f, -2, 3);

        var seen = camera.ToScreen(place);
        var point = new Vector2(seen.X, seen.Y);
        var ray = camera.RayThrough(point);

        Assert.True(Vector3.Distance(place, camera.ToWorld(point, seen.Z)) < 0.001f);
        // The cross product is zero only if the place lies on the line of the ray.
        Assert.True(Vector3.Cross(place - ray.Start, ray.Direction).Length() < 0.001f, "the ray misses the place");
    }

    [Fact]
    public void ItSeesWhatLiesInFrontOfItAndInsideItsPicture()
    {
        Assert.True(camera.Sees(Vector3.Zero));
        Assert.False(camera.Sees(new Vector3(0, 0, 30)), "behind it");
        // At distance 20 the picture reaches 20 * tan(30°) = 11.5 up and, at 540 to 960, 6.5
        // sideways. A radius of 4 brings 9 down to 5.
        Assert.False(camera.Sees(new Vector3(9, 0, 0)), "beside the picture");
        Assert.True(camera.Sees(new Vector3(9, 0, 0), radius: 4), "a part of it reaches in");
        Assert.True(camera.ToScreen(new Vector3(0, 0, 30)).Z < 0, "distance behind the camera is negative");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANarrowWindowDoesNotCutOffTheSides(bool orthographic)
    {
        camera.IsOrthographic = orthographic;
        // A place on the right edge of the wide window has to lie on the right edge of the narrow
        // one too.
        var edge = camera.ToWorld(new Vector2(540, 480), 20);

        App.Input.ScreenSize = new Vector2(300, 960);

        Assert.Equal(300, camera.ToScreen(edge).X, 1);
        Assert.True(Vector3.Distance(edge, camera.ToWorld(new Vector2(300, 480), 20)) < 0.001f);
    }
}
