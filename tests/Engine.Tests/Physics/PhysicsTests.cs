/*
 * Tests the questions that can be put to the PhysicsWorld (rays, surroundings, overlaps), the
 * contacts reported to an IContactListener, and the flight of a Body. Place sets objects along the
 * z axis, so the expected distances can be worked out from z and the size of the collider.
 */
using System.Numerics;
using Drossmere.Engine.Physics;

namespace Drossmere.Engine.Tests.Physics;

public sealed class PhysicsTests : EngineTest
{
    private PhysicsWorld World => App.Get<PhysicsWorld>();

    [Fact]
    public void ARayMeetsEverythingInOrder()
    {
        Place("far", -5).Add(new SphereCollider { Radius = 1 });
        var turned = Place("near", 0);
        turned.Add(new BoxCollider { Size = new Vector3(2, 2, 0.2f) });
        // Turned by 90 degrees, the box reaches 1 along z instead of 0.1, so the ray from z = 10
        // meets it after 9.
        turned.Rotation = Turning.FromDegrees(0, 90, 0);
        // The offset moves its centre to x = 1; with radius 0.5 it stays clear of the ray at x =
        // 0.
        Place("aside", 2).Add(new SphereCollider { Radius = 0.5f, Offset = new Vector3(1, 0, 0) });

        var hits = World.Ray(new Vector3(0, 0, 10), -Vector3.UnitZ);

        Assert.Equal(["near", "far"], hits.Select(hit => hit.Collider.Object.Name));
        Assert.Equal(9, hits[0].Distance, 3);

        turned.Layer = 3;
        Assert.Equal(["near"], World.Ray(new Vector3(0, 0, 10), -Vector3.UnitZ, layers: 1 << 3).Select(hit => hit.Collider.Object.Name));
        // Layers are a bit mask, here everything but layer 3. The result isn't sorted by distance:
        // "far" comes before the nearer "aside".
        Assert.Equal(["far", "aside"], World.Within(Vector3.Zero, 5, layers: ~(1 << 3)).Select(found => found.Object.Name));
    }

    /// <summary>
    /// In the first row the centres lie 1.18 apart along the wall's short axis, and the half sizes
    /// add up to the same 0.93 + 0.25: the boxes just meet. In the third row it is 2.48, so there
    /// is a gap. A position that isn't a number touches nothing.
    /// </summary>
    [Theory]
    [InlineData(60, 0, 0.5f, 1.5f, true)]
    [InlineData(120, 45, 2, 1.5f, true)]
    [InlineData(60, 0, 2, 1.5f, false)]
    [InlineData(60, 0, float.NaN, 0, false)]
    public void BoxesTouchHoweverTheyAreTurned(float wallTurn, float boxTurn, float x, float z, bool touches)
    {
        var wall = new SceneObject("wall") { Rotation = Turning.FromDegrees(0, wallTurn, 0) }.Add(new BoxCollider { Size = new Vector3(6, 1, 0.5f) });
        var box = new SceneObject("box") { Position = new Vector3(x, 0, z), Rotation = Turning.FromDegrees(0, boxTurn, 0) }.Add(new BoxCollider { Size = new Vector3(1, 1, 2) });

        Assert.Equal((touches, touches), (wall.Overlaps(box), box.Overlaps(wall)));
    }

    [Fact]
    public void AWatcherHearsOfThoseWhoComeLeaveAndVanish()
    {
        var turret = Place("turret", 0);
        turret.Add(new SphereCollider { Radius = 2, Watches = ["Enemy"] });
        var guard = turret.Add<Guard>();
        var zombie = Place("zombie", 5, "Enemy");
        zombie.Add(new BoxCollider { Size = Vector3.One });
        Place("friend", 0).Add(new SphereCollider());
        var log = Log.Record();

        Run(0.1);
        Assert.Empty(guard.InSight);
        // The near face of the box is now at 1.9, inside the radius of 2.
        zombie.Position = new Vector3(0, 0, 2.4f);
        Run(0.1);
        Assert.Equal(["zombie"], guard.InSight);
        zombie.Active = false;
        // The contact ends as soon as the zombie is switched off, without another frame.
        Assert.Empty(guard.InSight);
        Assert.Empty(log);
    }

    [Fact]
    public void ABlownUpBodyFliesAndComesToRestOnTheGround()
    {
        var body = Place("bin", 1).Add(new Body());
        // The blast is below the bin and 1 behind it, so it throws it up and towards positive z.
        body.Explode(8, new Vector3(0, -0.5f, 0), 3);
        Run(0.2);
        Assert.True(body.Object.Position.Y > 0.1f);

        Run(5);
        Assert.Equal(0, body.Object.Position.Y);
        Assert.True(body.Object.Position.Z > 1.5f);
        Assert.Equal(Vector3.Zero, body.Velocity);
    }

    private static SceneObject Place(string name, float z, string tag = "") => new(name) { Tag = tag, Position = new Vector3(0, 0, z) };

    private sealed class Guard : Component, IContactListener
    {
        public List<string> InSight { get; } = [];

        public void OnContactBegan(Collider other)
        {
            InSight.Add(other.Object.Name);
            // Changes the listener's own object in the middle of the report; the empty log shows
            // that this raises no error.
            Object.Add(new Body { IsKinematic = true });
        }

        public void OnContactEnded(Collider other) => InSight.Remove(other.Object.Name);
    }
}
