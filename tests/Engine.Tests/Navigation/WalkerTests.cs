/*
 * Tests how a Walker finds its way over a 20 by 20 WalkableGround. The constructor lays a wall 6
 * wide across the origin and puts the walker at z = 4, so that the way to negative z is barred.
 * Each test sets a Destination or adds an obstacle, lets frames pass and looks at distance or
 * position.
 */
using System.Numerics;
using Drossmere.Engine.Navigation;

namespace Drossmere.Engine.Tests.Navigation;

public sealed class WalkerTests : EngineTest
{
    private readonly Walker walker;
    private readonly Obstacle wall;

    public WalkerTests()
    {
        new SceneObject("meadow").Add(new WalkableGround { Size = new Vector2(20, 20) });
        wall = new SceneObject("wall").Add(new Obstacle { Size = new Vector2(6, 0.5f) });
        walker = new SceneObject("walker") { Position = new Vector3(0, 0, 4) }.Add(new Walker { Speed = 2 });
    }

    [Fact]
    public void GoesAroundAWallAndStraightOnceItIsOpen()
    {
        walker.Destination = new Vector3(0, 0, -4);
        Assert.True(walker.IsPathPending);
        App.Frame(0.01);
        // Straight ahead it would be 8. Around an end of the wall, 3 to the side, it is at least 2
        // × √(3² + 4²) = 10, less a little for the grain of the path.
        Assert.InRange(walker.RemainingDistance, 9.5f, 12);

        wall.Enabled = false;
        App.Frame(0.01);
        Assert.InRange(walker.RemainingDistance, 7.9f, 8.1f);

        Assert.Equal(2, walker.Velocity.Length(), 0.01f);
        walker.Enabled = false;
        Assert.Equal(Vector3.Zero, walker.Velocity);
        walker.Enabled = true;

        // 8 units at speed 2 take 4 seconds.
        Run(4.2);
        Assert.True(walker.HasArrived);
        Assert.Equal(new Vector3(0, 0, -4), walker.Object.Position);
    }

    [Fact]
    public void NobodyComesNearerToTheEndOfAFenceThanItsMargin()
    {
        new SceneObject("fence") { Position = new Vector3(0, 0, -5) }.Add(new Obstacle { Size = new Vector2(4, 0.5f), Margin = 0.6f });
        // The fence ends at x = 2 and its margin at 2.6, so the point at 2.4 isn't free.
        var free = App.Scenes.Single<WalkableGround>()!.Nearest(new Vector3(2.4f, 0, -5), 2)!.Value;
        Assert.InRange(free.X, 2.6f, 2.9f);
    }

    [Fact]
    public void WalksOutOfWhatHasBeenPutOverHim()
    {
        new SceneObject("boat") { Position = walker.Object.Position }.Add(new Obstacle { Size = new Vector2(3, 2) });
        walker.Destination = new Vector3(5, 0, 5);
        Run(6);
        Assert.Equal(new Vector3(5, 0, 5), walker.Object.Position);
    }

    [Fact]
    public void StopsAsNearAsItCanBeforeAnUnreachableGoal()
    {
        walker.Destination = Vector3.Zero;
        Run(5);

        Assert.True(walker.HasArrived);
        // The goal lies inside the wall, whose near face is at z = 0.25.
        Assert.InRange(walker.Object.Position.Z, 0.4f, 0.8f);
    }
}
