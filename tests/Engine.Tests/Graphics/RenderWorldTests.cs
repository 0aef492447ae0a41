/*
 * Checks which drawables RenderWorld hands to a camera and when it counts the still ones as
 * changed. Things register by being added to an object, and IsStill decides between the lists
 * Moving and Still. Count collects one of these lists into a new DrawList and adds up the copies,
 * so it reflects layers, switched-off objects and versions alike.
 */
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class RenderWorldTests : EngineTest
{
    private readonly RenderWorld world;
    private readonly Camera camera;

    public RenderWorldTests()
    {
        world = App.Get<RenderWorld>();
        camera = new SceneObject("Camera").Add<Camera>();
    }

    [Fact]
    public void ACameraSeesWhatIsSwitchedOnAndOnItsLayers()
    {
        var first = Thing("First");
        var second = Thing("Second", layer: 3);
        Assert.Equal(2, Seen());

        // Clears bit 3 alone, so the camera leaves out layer 3 and still sees layer 0.
        camera.Layers = ~(1 << 3);
        Assert.Equal(1, Seen());

        camera.Layers = ~0;
        first.Object.Active = false;
        Assert.Equal(1, Seen());

        SceneObject.DestroyNow(second.Object);
        Assert.Equal(0, Seen());
    }

    [Fact]
    public void AThingThatCannotBeDrawnIsReportedOnceAndDoesNotHideTheOthers()
    {
        var log = Log.Record();
        new SceneObject("Broken").Add<Broken>();
        Thing("Sound");

        Assert.Equal(1, Seen());
        // The broken thing fails in this pass too, but the log may hold only one error for both.
        Assert.Equal(1, Seen());
        Assert.Single(log, entry => entry.Level == LogLevel.Error && entry.Text.Contains("Broken", StringComparison.Ordinal));
    }

    [Fact]
    public void AListForgetsWhatIsGone()
    {
        var list = new DrawList();
        var thing = Thing("Thing");
        world.Collect(world.Moving, camera, list);
        Assert.Single(list.Copies);

        SceneObject.DestroyNow(thing.Object);
        // The same list is filled again on purpose: Collect has to drop the copies of the earlier
        // pass.
        world.Collect(world.Moving, camera, list);
        Assert.Empty(list.Copies);
    }

    [Fact]
    public void OnlyChangesAmongStillThingsMakeTheirPictureStale()
    {
        var version = world.StillVersion;
        var moving = Thing("Moving");
        // A moving thing is no part of the still picture, so adding it must leave the version
        // alone.
        Assert.Equal(version, world.StillVersion);

        moving.IsStill = true;
        Assert.True(world.StillVersion > version);
        Assert.Empty(world.Moving);

        version = world.StillVersion;
        world.Touch(moving);
        // Touch gives the thing a version above the remembered one, so it is collected here.
        // Nothing is newer than the current version, so the next line finds none.
        Assert.Equal(1, Count(world.Still, newerThan: version));
        Assert.Equal(0, Count(world.Still, newerThan: world.StillVersion));
    }

    private static ModelRenderer Thing(string name, int layer = 0) =>
        new SceneObject(name) { Layer = layer }.Add(new ModelRenderer { Model = SoftShapes.Plate });

    private int Seen() => Count(world.Moving);

    /// <summary>
    /// The default of -1 lies below the versions in use, so it leaves nothing out.
    /// </summary>
    private int Count(IReadOnlyList<Drawable> things, int newerThan = -1)
    {
        var list = new DrawList();
        world.Collect(things, camera, list, newerThan);
        return list.Copies.Values.Sum(copies => copies.Count);
    }

    private sealed class Broken : Drawable
    {
        public override void Collect(DrawList list) => throw new InvalidOperationException("No shape.");
    }
}
