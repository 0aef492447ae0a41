/*
 * Tests how scenes are loaded, prepared, kept and unloaded, and how objects find their place and
 * their end in them. The constructor registers three recipes, each making one root named after its
 * scene; Roots lists the roots of all loaded scenes in order. A load is only asked for by
 * App.Scenes.Load and carried out in the frames that follow, so the private Load adds one.
 */
using System.Numerics;
using Drossmere.Engine.Animation;

namespace Drossmere.Engine.Tests;

public sealed class ScenesTests : EngineTest
{
    public ScenesTests()
    {
        foreach (var name in new[] { "Farm", "Ship", "Map" })
        {
            App.Scenes.Add(new SceneRecipe(name, () => _ = new SceneObject($"{name} house")));
        }
    }

    private IEnumerable<string> Roots => App.Scenes.Loaded.SelectMany(scene => scene.Roots).Select(root => root.Name);

    [Fact]
    public void ASceneTakesThePlaceOfOthersOrStandsBesideThem()
    {
        Load("Farm");
        // The clock hangs under the farm's house; Keep has to free it from there, or it would go
        // with the farm.
        App.Scenes.Keep(new SceneObject("clock", App.Scenes.FindObject("Farm house")));
        Load("Ship");
        Assert.Equal(["clock", "Ship house"], Roots);

        Load("Map", additive: true);
        // A new object goes to the scene loaded last, here Map, and so vanishes with it below.
        _ = new SceneObject("tree");
        Assert.Equal(["clock", "Ship house", "Map house", "tree"], Roots);
        Assert.Equal("Map", App.Scenes.FindObject("tree")!.Scene!.Name);

        App.Scenes.Unload("Map");
        Assert.Equal(["clock", "Ship house"], Roots);
        Assert.False(App.Scenes.IsLoaded("Map"));
    }

    [Fact]
    public void ASceneIsPreparedStepByStepAndWaitsUntilItMayAppear()
    {
        var steps = 0;
        App.Scenes.Add(new SceneRecipe("Lodge", () => _ = new SceneObject("stove"), [() => steps++, () => throw new InvalidOperationException("as intended"), () => steps++]));
        var loading = App.Scenes.Load("Lodge");
        loading.MayAppear = false;
        App.Frame(0.1);
        // One step is done per frame here. The steps together lead only to SceneLoading.Ready, and
        // 1 is reached when the scene has appeared; so one step of three makes 0.3 and not a
        // third.
        Assert.Equal((1, 0.3), (steps, Math.Round(loading.Progress, 3)));
        Run(1);
        // The second step throws and isn't counted, but the third still runs, hence 2.
        Assert.Equal((2, SceneLoading.Ready, false), (steps, loading.Progress, loading.IsDone));
        Assert.Empty(Roots);

        loading.MayAppear = true;
        App.Frame(0.1);
        Assert.Equal((1, true), (loading.Progress, loading.IsDone));
        Assert.Equal(["stove"], Roots);
    }

    [Fact]
    public void AMissingSceneIsNamedAndLeavesTheOthersAlone()
    {
        Load("Farm");
        var log = Log.Record();
        Load("Moon");
        Assert.Contains("Moon", Assert.Single(log).Text, StringComparison.Ordinal);
        Assert.Equal(["Farm house"], Roots);
    }

    [Fact]
    public void AManagerIsThereOrIsMissedByNameAndAnswersEvenAfterItsEnd()
    {
        Load("Farm");
        Assert.Contains(nameof(Animator), Assert.Throws<InvalidOperationException>(() => App.Scenes.Manager<Animator>()).Message, StringComparison.Ordinal);

        var animator = new SceneObject("Late").Add(new Animator());
        Assert.Same(animator, App.Scenes.Manager<Animator>());

        SceneObject.Destroy(animator.Object);
        App.Frame(0.1);
        // Same compares the references, so the destroyed animator counts, though == would call it
        // null.
        Assert.Same(animator, App.Scenes.Manager<Animator>());
    }

    [Fact]
    public void AnObjectStaysWhereItIsUnderAnotherParentOrTakesItsPlaceThere()
    {
        var cart = new SceneObject("cart") { Position = new Vector3(3, 0, 1), Rotation = Turning.FromDegrees(0, 90, 0), LocalScale = new Vector3(2) };
        var hen = new SceneObject("hen") { Position = new Vector3(1, 2, 3) };
        hen.SetParent(cart);
        // SetParent by default works out a new local place, so that the cart's position, turn and
        // scale of 2 don't move the hen.
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), hen.Position) < 1e-4f);
        Assert.True(Vector3.Distance(Vector3.UnitZ, hen.Forward) < 1e-4f);

        var duck = new SceneObject("duck") { Position = new Vector3(0, 0, 1) };
        duck.SetParent(cart, keepWorldPlace: false);
        duck.SiblingIndex = 0;
        // The place (0, 0, 1) is now read as local: doubled it is (0, 0, 2), turned by 90 degrees
        // (2, 0, 0), and from the cart at (3, 0, 1) that gives (5, 0, 1).
        Assert.True(Vector3.Distance(new Vector3(5, 0, 1), duck.Position) < 1e-4f);
        Assert.Equal([duck, hen], cart.Children);
        // A parent can't be put under its own child, as that would close a circle.
        Assert.Throws<InvalidOperationException>(() => cart.SetParent(duck));
    }

    [Fact]
    public void WhatIsDoomedGoesAfterItsTimeOfTheGame()
    {
        var puddle = new SceneObject("puddle");
        SceneObject.Destroy(puddle, 2);
        App.Clock.TimeScale = 0;
        // These 3 seconds pass at scale 0 and don't count. Of the 2 seconds of game time 1.9 are
        // over at the first check and 2.1 at the second.
        Run(3);
        App.Clock.TimeScale = 1;
        Run(1.9);
        Assert.True(puddle != null);
        Run(0.2);
        Assert.True(puddle == null);
    }

    private void Load(string name, bool additive = false)
    {
        App.Scenes.Load(name, additive);
        App.Frame(0.1);
    }
}
