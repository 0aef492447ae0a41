/*
 * Tests that the engine keeps its order when callbacks change the very objects it is working
 * through. Trickster turns each lifecycle callback into an action that the test supplies, so a
 * test can destroy, switch or create objects from inside one. What was really called is read from
 * the diary afterwards.
 */
using Drossmere.Engine.Audio;

namespace Drossmere.Engine.Tests;

/// <summary>Objects that are switched, destroyed or made while others have their turn.</summary>
public sealed class UpheavalTests : EngineTest
{
    private readonly List<string> diary = [];

    [Fact]
    public void WhoeverIsDestroyedGoesOnceAndForGood()
    {
        var fox = new SceneObject("fox", new SceneObject("den"));
        var trickster = new Trickster();
        // Runs while DestroyNow is already taking the fox apart, so the second call must not begin
        // the work again.
        trickster.Disabled = () => SceneObject.DestroyNow(fox);
        trickster.Destroyed = () =>
        {
            diary.Add("destroyed");
            SceneObject.DestroyNow(fox);
            // Neither a repeated call on a destroyed component nor a child of a destroyed object
            // may ever get a turn; either would write "haunts".
            trickster.Every(0, () => diary.Add("haunts"));
            new SceneObject("ghost", fox).Add(new Trickster { Updated = () => diary.Add("haunts") });
        };
        fox.Add(trickster);

        SceneObject.DestroyNow(fox);
        fox.SetParent(null);
        fox.Active = false;
        fox.Active = true;
        Run(0.1);

        Assert.Equal(["destroyed"], diary);
        Assert.Null(App.Scenes.FindObject("fox"));
    }

    [Fact]
    public void WhoIsSwitchedOffByAnotherGetsNoTurnAndWhoIsSwitchedOnAgainLivesOn()
    {
        var hen = new SceneObject("hen");
        var duck = new SceneObject("duck");
        // The duck is assigned first, as the chain runs from right to left. Its first Trickster
        // switches it on again at once, so the second never hears OnDisabled and still gets its
        // update. The hen stays off and loses its turn in this same frame.
        new SceneObject("fox").Add(new Trickster { Updated = () => hen.Active = duck.Active = false });
        hen.Add(new Trickster { Updated = () => diary.Add("hen") });
        duck.Add(new Trickster { Disabled = () => duck.Active = true });
        duck.Add(new Trickster { Updated = () => diary.Add("duck"), Disabled = () => diary.Add("duck asleep") });

        App.Frame(0.1);
        SceneObject.DestroyNow(App.Scenes.FindObject("fox"));
        App.Frame(0.1);

        Assert.Equal(["duck", "duck"], diary);
    }

    [Fact]
    public void ARecipeMaySwitchWhatStandsThereAndLeavesNothingWhenItFails()
    {
        var lamp = new SceneObject("lamp") { Active = false };
        lamp.Add(new Trickster { Created = () => diary.Add("lit"), Disabled = () => diary.Add("out") });
        Switching(true).Make();
        Switching(false).Make();
        // The lamp was made inactive, so "lit" comes with its first activation, inside the recipe.
        Assert.Equal(["lit", "out"], diary);

        var broken = new Template("broken", () =>
        {
            new SceneObject("half").Add(new Trickster { Created = () => diary.Add("half") });
            throw new InvalidOperationException("as intended");
        });
        Assert.Throws<InvalidOperationException>(() => broken.Make());
        // Another recipe is run through, since callbacks left waiting by the failed one would come
        // out here.
        Switching(false).Make();
        Assert.DoesNotContain("half", diary);

        Template Switching(bool on) => new("switch", () =>
        {
            lamp.Active = on;
            return new SceneObject("switch");
        });
    }

    [Fact]
    public void WorkOfAFrameMayBringAlongMoreOfIt()
    {
        App.Every(FramePhase.BeforeDrawing, () => App.Get<Mixer>());
        var chick = new SceneObject("chick").Add<Trickster>();
        chick.StartRoutine(Hatch());

        App.Frame(0.1);
        Assert.Equal(["hatches"], diary);

        IEnumerator<Wait> Hatch()
        {
            yield return Wait.EndOfFrame;
            diary.Add("hatches");
            // Started during the end of the frame, the new routine waits for the end of the next
            // one. If it were served in the same frame, it would start another each time and the
            // frame would never finish.
            chick.StartRoutine(Hatch());
        }
    }

    /// <summary>
    /// Actions left null do nothing. Disabled and Destroyed can be set later, because some of them
    /// need the finished Trickster.
    /// </summary>
    private sealed class Trickster : Component
    {
        public Action? Created { get; init; }

        public Action? Updated { get; init; }

        public Action? Disabled { get; set; }

        public Action? Destroyed { get; set; }

        protected override void OnCreated() => Created?.Invoke();

        protected override void OnUpdate() => Updated?.Invoke();

        protected override void OnDisabled() => Disabled?.Invoke();

        protected override void OnDestroyed() => Destroyed?.Invoke();
    }
}
