/*
 * Bakes small shapes and checks the light stored in their vertices, the file that keeps it and the
 * reduced triangles. Some tests call Bake directly and get the model at once. Others add a
 * SceneryRenderer, let Finish complete the baking and read the result from RenderWorld and
 * LampField. Each test has a data folder of its own, so its first Bake finds no kept light.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class BakerTests : EngineTest
{
    /// <summary>
    /// A floor, a block in its middle and a lamp on the side of positive x. The block keeps the
    /// lamp's light from the floor on the other side.
    /// </summary>
    private static readonly Shape Room =
    [
        Box(4, 0.1f, 4, 0xFFFFFF).At(0, -0.1f, 0),
        Box(0.6f, 0.6f, 0.6f, 0xFFFFFF),
        Shape.Light(1, 1).At(1.2f, 0.8f, 0),
    ];

    private string[] KeptLight => Directory.GetFiles(Path.Combine(App.Folders.Data, "Light"));

    [Fact]
    public void ABoxShadesTheFloorAroundItAndTheSideAwayFromTheLamp()
    {
        // The normal picks surfaces that face up, and the height leaves out the top of the block.
        var floor = App.Get<Baker>().Bake("Room", Room).Vertices.Where(vertex => vertex.Normal.Y > 0.99f && vertex.Position.Y < 0.01f).ToArray();

        var open = Nearest(floor, new(1.8f, 0, 1.8f));
        // The block reaches to x = 0.3, so this place is only 0.05 away from its side.
        var beside = Nearest(floor, new(0.35f, 0, 0));
        // The straight line from the lamp to this place passes x = -0.3 at a height of 0.2, which
        // is inside the block.
        var behind = Nearest(floor, new(-0.8f, 0, 0));
        Assert.InRange(open.Openness, 0.97f, 1);
        Assert.InRange(beside.Openness, 0, 0.85f);
        Assert.True(Nearest(floor, new(1.2f, 0, 0)).LampLight > 4 * behind.LampLight, "the box stands in the light");
    }

    [Fact]
    public void LightIsWorkedOutOnceAndKeptUntilTheThingChanges()
    {
        var first = App.Get<Baker>().Bake("Room", Room);
        var file = Assert.Single(KeptLight);
        var written = File.GetLastWriteTimeUtc(file);

        Assert.Equal(first.Vertices, App.Get<Baker>().Bake("Room", Room).Vertices);
        // An unchanged time of writing shows that the second Bake left the kept file alone.
        Assert.Equal(written, File.GetLastWriteTimeUtc(file));

        App.Get<Baker>().Bake("Room", Room.Scale(1.1f));
        // Single also proves that the new file has replaced the old one instead of lying beside
        // it.
        Assert.NotEqual(file, Assert.Single(KeptLight));
    }

    [Theory]
    [InlineData("cut short")]
    [InlineData("one byte changed")]
    [InlineData("empty")]
    public void DamagedLightIsWorkedOutAnewAndIsTheSameAsBefore(string damage)
    {
        var first = App.Get<Baker>().Bake("Room", Room);
        var file = Assert.Single(KeptLight);
        var kept = File.ReadAllBytes(file);
        var changed = kept.ToArray();
        // Flipping one bit leaves the length as it was, so the damage shows only in the content.
        changed[^5] ^= 0x40;
        File.WriteAllBytes(file, damage switch { "cut short" => kept[..(kept.Length / 2)], "empty" => [], _ => changed });

        var again = App.Get<Baker>().Bake("Room", Room);

        Assert.Equal(first.Vertices, again.Vertices);
        Assert.Equal(first.Indices, again.Indices);
        // Equal bytes mean that baking the same shape twice gives exactly the same light.
        Assert.Equal(kept, File.ReadAllBytes(file));
    }

    [Fact]
    public void ASceneryIsDrawnAtOnceAndAgainWhenItsLightIsReady()
    {
        var room = new SceneObject("Room");
        room.Add(new SceneryRenderer { Scenery = new Scenery("Room", () => Room) });
        var world = App.Get<RenderWorld>();
        var list = new DrawList();
        world.Still[0].Collect(list);
        // No light has been worked out yet, so each vertex counts as fully open.
        Assert.All(list.Copies.Keys.Single(model => model.Blend == Blend.Solid).Vertices, vertex => Assert.Equal(1, vertex.Openness));

        var version = world.StillVersion;
        // Finish completes the baking, but the scenery takes up the result in a frame, so both
        // calls are needed.
        App.Get<Baker>().Finish();
        Run(0.1);
        Assert.True(world.StillVersion > version);
        var bright = App.Get<LampField>();
        // Both places are equally far from the block, so the difference comes from the lamp's
        // side.
        Assert.True(bright.LightAt(new(1.2f, 0.4f, 0)) > bright.LightAt(new(-1.2f, 0.4f, 0)));
    }

    [Fact]
    public void AShotLightsWhatIsNearForAMomentEachTimeItsObjectIsSwitchedOn()
    {
        var field = App.Get<LampField>();
        var muzzle = new SceneObject("Muzzle");
        muzzle.Add(new Flare { Reach = 1, Life = 0.2f });
        // The second round shows that a flare that has burnt out starts again when its object is
        // switched on.
        for (var shot = 0; shot < 2; shot++)
        {
            (muzzle.Active, muzzle.Active) = (false, true);
            Assert.True(field.LightAt(new(0.3f, 0, 0)) > 0.3f);
            Assert.Equal(0, field.LightAt(new(3, 0, 0)));
            Run(0.3);
            Assert.Equal(0, field.LightAt(new(0.3f, 0, 0)));
        }
    }

    [Fact]
    public void WhereSomebodyWatchesASceneryGetsItsLightBeforeItIsDrawn()
    {
        var world = App.Get<RenderWorld>();
        // This has to be set before the renderer is added. No frame runs after Finish here, unlike
        // in the test for unwatched scenery.
        world.IsWatched = true;
        new SceneObject("Room").Add(new SceneryRenderer { Scenery = new Scenery("Room", () => Room) });
        App.Get<Baker>().Finish();

        var list = new DrawList();
        world.Still[0].Collect(list);
        Assert.Contains(list.Copies.Keys.Single(model => model.Blend == Blend.Solid).Vertices, vertex => vertex.Openness < 0.9f);
    }

    [Theory]
    [InlineData("field", 0.1)]
    [InlineData("star", 0.9)]
    [InlineData("ball", 0.95)]
    public void AThingIsAsLargeAsBeforeWithFewerTriangles(string name, double mostLeft)
    {
        var thing = name switch
        {
            "field" => Sheet(4, 4, 0x80C060).Tip(90),
            "star" => Board(0.1f, 0xF0C040, Outline.Star(5, 1, 0.4f)),
            _ => Ball(0.5f, 0xF04040),
        };
        var before = thing.ToModel(name);

        var after = App.Get<Baker>().Bake(name, thing);

        // Fewer triangles may change the visible area by no more than half a percent.
        Assert.InRange(SeenArea(after) / SeenArea(before), 0.995, 1.005);
        Assert.InRange(after.TriangleCount, 2, before.TriangleCount * mostLeft);
    }

    /// <summary>
    /// Adds up the triangles as seen from positive z. Half the z of the cross product is a
    /// triangle's area in that view: (0,0,0), (1,0,0), (0,1,0) gives 0.5. Triangles that face away
    /// come out negative and count as 0.
    /// </summary>
    private static double SeenArea(Model model)
    {
        var corners = model.Vertices.ToArray();
        return model.Indices.Chunk(3).Select(triangle => triangle.Select(corner => corners[corner].Position).ToArray())
            .Sum(places => Math.Max(0, Vector3.Cross(places[1] - places[0], places[2] - places[0]).Z / 2));
    }

    private static ModelVertex Nearest(IEnumerable<ModelVertex> vertices, Vector3 place) => vertices.MinBy(vertex => Vector3.Distance(vertex.Position, place));
}
