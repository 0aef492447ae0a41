/*
 * Drives the engine frame by frame and checks when components wake, start, update, sleep and die,
 * how routines and repeated calls wait, and how single components are found. Most tests hang a
 * Diarist on an object; its callbacks write into the test's diary, and the assertions compare that
 * list with the expected order. Time passes only through App.Frame, whose argument is the length
 * of the frame in seconds. Creating and enabling may happen outside a frame, so some tests clear
 * the diary before the part they measure.
 */
using System.Runtime.CompilerServices;

namespace Drossmere.Engine.Tests;

public sealed class LifecycleTests : EngineTest
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so a diary begins empty and no
    /// entries carry over.
    /// </summary>
    private readonly List<string> diary = [];

    [Fact]
    public void EverythingInASceneIsCreatedBeforeAnythingStarts()
    {
        App.Scenes.Add(new SceneRecipe("Yard", () =>
        {
            new SceneObject("gate").Add(new Diarist(diary, "gate"));
            // An inactive object gets no callback, not even OnCreated, so the expected list has no
            // entry for it.
            new SceneObject("hidden") { Active = false }.Add(new Diarist(diary, "hidden"));
            new SceneObject("hen").Add(new Diarist(diary, "hen"));
        }));

        App.Scenes.Load("Yard");
        App.Frame(0.1);

        // Inside a recipe the callbacks are held back: gate gets its component before hen exists,
        // yet both are created before either is enabled.
        Assert.Equal(
            ["gate created", "hen created", "gate enabled", "hen enabled", "gate started", "hen started", "gate updated", "hen updated", "gate updated late", "hen updated late"],
            diary);
    }

    [Fact]
    public void AnObjectWakesWithItsFirstActivationAndSleepsWithItsParent()
    {
        var barn = new SceneObject("barn") { Active = false };
        var hen = new SceneObject("hen", barn);
        hen.Add(new Diarist(diary, "hen"));
        // The hen itself was never switched off; its inactive parent alone is enough to hold back
        // OnCreated.
        Assert.Empty(diary);

        barn.Active = true;
        App.Frame(0.1);
        barn.Active = false;
        App.Frame(0.1);
        // The hen is already asleep when the barn is destroyed, so the list expects "hen disabled"
        // once and not again before "hen destroyed".
        SceneObject.Destroy(barn);
        App.Frame(0.1);

        Assert.Equal(["hen created", "hen enabled", "hen started", "hen updated", "hen updated late", "hen disabled", "hen destroyed"], diary);
        // The variable still holds a reference; the comparison is true because SceneObject has its
        // own == that treats a destroyed object as null.
        Assert.True(hen == null);
    }

    [Fact]
    public void AFailingComponentIsLoggedAndDoesNotStopTheFrame()
    {
        var log = Log.Record();
        // Made before the hen, so an exception that broke off the round of updates would cost the
        // hen its turn.
        new SceneObject("broken").Add<Broken>();
        new SceneObject("hen").Add(new Diarist(diary, "hen"));

        App.Frame(0.1);

        Assert.Contains("hen updated", diary);
        Assert.Contains(log, entry => entry.Level == LogLevel.Error && entry.Text.Contains("broken", StringComparison.Ordinal));
    }

    [Fact]
    public void RoutinesWaitInGameTimeRealTimeAndForEachOther()
    {
        var hen = new SceneObject("hen").Add(new Diarist(diary, "hen"));
        diary.Clear();

        hen.StartRoutine(Lay());
        // StartRoutine runs the routine up to its first yield at once, before any frame.
        Assert.Equal(["sits"], diary);
        // Wait.Seconds counts game time: the frame at scale 0 adds nothing, so after two frames
        // 0.3 of the 0.5 seconds have passed, and after the third 0.6.
        App.Clock.TimeScale = 0;
        App.Frame(0.3);
        App.Clock.TimeScale = 1;
        App.Frame(0.3);
        Assert.DoesNotContain("lays", diary);
        App.Frame(0.3);
        Assert.Contains("lays", diary);
        // Switching the object off ends its routines for good. Switching it on again doesn't
        // resume them, so "sings" stays out although the frame is longer than the wait of 1
        // second.
        hen.Object.Active = false;
        hen.Object.Active = true;
        App.Frame(5);
        Assert.DoesNotContain("sings", diary);

        IEnumerator<Wait> Lay()
        {
            diary.Add("sits");
            yield return Wait.For(Push());
            diary.Add("lays");
            yield return Wait.RealSeconds(1);
            diary.Add("sings");
        }

        static IEnumerator<Wait> Push()
        {
            yield return Wait.Seconds(0.5);
        }
    }

    [Fact]
    public void ARoutineThatFailsOrIsSwitchedOffEndsAlone()
    {
        var log = Log.Record();
        var hen = new SceneObject("hen").Add(new Diarist(diary, "hen"));
        var doubtful = hen.StartRoutine(WaitFor(static () => throw new InvalidOperationException("as intended")));
        // Its condition never comes true, so only StopRoutines can end it.
        var patient = hen.StartRoutine(WaitFor(static () => false));
        hen.StartRoutine(StopAtOnce());
        App.Frame(0.1);

        Assert.False(doubtful.IsRunning);
        Assert.False(patient.IsRunning);
        Assert.Contains(log, entry => entry.Level == LogLevel.Error && entry.Text.Contains("hen", StringComparison.Ordinal));
        Assert.Contains("hen updated", diary);

        hen.Object.Active = false;
        // On an inactive object StartRoutine still returns a handle, but one that isn't running.
        Assert.False(hen.StartRoutine(WaitFor(static () => true)).IsRunning);

        static IEnumerator<Wait> WaitFor(Func<bool> condition)
        {
            yield return Wait.Until(condition);
        }

        IEnumerator<Wait> StopAtOnce()
        {
            yield return Wait.Frame;
            // Called from one of the hen's own routines, so the set of routines changes while the
            // frame is working through it.
            hen.StopRoutines();
        }
    }

    [Fact]
    public void AFrameHasItsOrder()
    {
        var hen = new SceneObject("hen").Add(new Diarist(diary, "hen"));
        App.Every(FramePhase.Input, () => diary.Add("input"));
        App.Every(FramePhase.FixedStep, () => diary.Add("bodies"));
        App.Every(FramePhase.BeforeDrawing, () => diary.Add("layout"));
        // The three are started in another order than they are expected to wake in, so it is the
        // kind of wait that decides, not the order of starting.
        hen.StartRoutine(Wake(Wait.EndOfFrame, "end"));
        hen.StartRoutine(Wake(Wait.Frame, "routine"));
        hen.StartRoutine(Wake(Wait.FixedStep, "step"));
        diary.Clear();

        App.Frame(0.02);

        Assert.Equal(["input", "hen started", "bodies", "step", "hen updated", "routine", "hen updated late", "layout", "end"], diary);

        IEnumerator<Wait> Wake(Wait moment, string name)
        {
            yield return moment;
            diary.Add(name);
        }
    }

    [Theory]
    [InlineData(25)]
    [InlineData(60)]
    [InlineData(144)]
    public void RepeatedCallsKeepTime(int framesPerSecond)
    {
        var calls = 0;
        // The calls fall due at 1, 2, up to 300 seconds, and the frames add up to 300. The last
        // call lies on the edge, where rounding may lose it, hence 299 or 300. Counting each
        // second anew from the frame that made the call could lose up to a frame every time: at 25
        // frames per second 300 times 0.04, or 12 seconds.
        new SceneObject("clock").Add(new Diarist(diary, "clock")).Every(1, () => calls++, delay: 1);
        for (var i = 0; i < framesPerSecond * 300; i++)
        {
            App.Frame(1.0 / framesPerSecond);
        }

        Assert.InRange(calls, 299, 300);
    }

    [Fact]
    public void TheOnlyOneOfItsKindIsFoundWheneverItComes()
    {
        // Asked before there is one, so that a remembered null would show in the next lookup.
        Assert.Null(App.Scenes.Single<Broken>());
        var first = new SceneObject("first") { Active = false }.Add<Broken>();
        Assert.Same(first, App.Scenes.Single<Broken>());
        // A lookup by base class finds it too, and being inactive doesn't hide it.
        Assert.Same(first, App.Scenes.Single<Component>());

        SceneObject.DestroyNow(first.Object);
        Assert.Null(App.Scenes.Single<Broken>());
        var second = new SceneObject("second").Add<Broken>();
        Assert.Same(second, App.Scenes.Single<Broken>());
    }

    /// <summary>With it would stay all that it hung on, down to the whole scene.</summary>
    [Fact]
    public void WhatIsGoneIsNotKeptForItsLastDay()
    {
        var memory = Lose();
        App.Frame(0.1);
        GC.Collect();
        Assert.False(memory.IsAlive);

        // Kept out of line so that no local of Lose lives on in the caller's stack frame and holds
        // the house during the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Lose()
        {
            var house = new SceneObject("house");
            // The bubble's destruction is 1000 seconds away when its parent goes. An entry still
            // waiting for it would hold the bubble and, through its parent, the house.
            SceneObject.Destroy(new SceneObject("bubble", house), delay: 1000);
            SceneObject.DestroyNow(house);
            return new WeakReference(house);
        }
    }

    /// <summary>
    /// Writes into the list it is given, so that the entries of several objects stand in the order
    /// of their calls.
    /// </summary>
    private sealed class Diarist(List<string> diary, string name) : Component
    {
        protected override void OnCreated() => diary.Add($"{name} created");

        protected override void OnEnabled() => diary.Add($"{name} enabled");

        protected override void OnStarted() => diary.Add($"{name} started");

        protected override void OnUpdate() => diary.Add($"{name} updated");

        protected override void OnLateUpdate() => diary.Add($"{name} updated late");

        protected override void OnDisabled() => diary.Add($"{name} disabled");

        protected override void OnDestroyed() => diary.Add($"{name} destroyed");
    }

    private sealed class Broken : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("as intended");
    }
}
