/*
 * Checks that a WorldBar turns to the camera and fills from its left end. The camera looks at the
 * origin from a slant, where the bar stands turned another way, and the two collected plates,
 * ground and filling, are measured.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class WorldBarTests : EngineTest
{
    [Fact]
    public void ABarIsFilledFromTheLeftAndFacesTheCamera()
    {
        var camera = new SceneObject("camera") { Rotation = Turning.FromDegrees(20, 130, 0) }.Add<Camera>();
        camera.Object.Position = camera.Object.Forward * -10;
        new SceneObject("somebody") { Rotation = Turning.FromDegrees(0, 70, 0) }.Add(new WorldBar { Size = new(0.4f, 0.1f), Edge = 0, Share = 0.25f });
        var list = new DrawList();
        var world = App.Get<RenderWorld>();

        world.Collect(world.Moving, camera, list);

        var plates = Assert.Single(list.Copies).Value;
        // The filling is as wide as its share of the ground: 0.4 * 0.25 = 0.1.
        Assert.Equal([0.4f, 0.1f], plates.Select(Width), (wanted, seen) => MathF.Abs(wanted - seen) < 1e-4f);
        var (ground, filling) = (camera.ToScreen(plates[0].Position), camera.ToScreen(plates[1].Position));
        // Positions are left ends here; the middles of the two plates lie (0.4 - 0.1) / 2 = 0.15
        // apart.
        Assert.Equal(ground.X, filling.X, 0.5f);
        Assert.All(plates, plate => Assert.Equal(-1, Vector3.Dot(Vector3.Normalize(new(plate.X.Z, plate.Y.Z, plate.Z.Z)), camera.Object.Forward), 1e-4f));
        Assert.All(plates, plate => Assert.True(camera.ToScreen(plate.Position + new Vector3(plate.X.X, plate.Y.X, plate.Z.X)).X > camera.ToScreen(plate.Position).X));
    }

    private static float Width(ModelCopy plate) => new Vector3(plate.X.X, plate.Y.X, plate.Z.X).Length();
}
