/*
 * Tries the Animator on a small door whose child, Hinge, is turned by the clips, and a Timeline on
 * a stage built likewise. The clips and the door's controller are static and shared, while NewDoor
 * gives each test an animator with parameters of its own. The tests set parameters, let time pass
 * with Run or by hand with Advance, and then read the state's name and the hinge's yaw.
 */
using System.Numerics;
using Drossmere.Engine.Animation;

namespace Drossmere.Engine.Tests.Animation;

public sealed class AnimatorTests : EngineTest
{
    /// <summary>
    /// The mark sits at 0.5, the very end of the clip, so it is heard only if the last moment is
    /// played too.
    /// </summary>
    private static readonly ObjectClip Opening = new("Opening", 0.5f) { Marks = [(0.5f, "Creak")] };
    private static readonly ObjectClip Closing = new("Closing", 0.5f);

    private static readonly AnimatorController Door = new(new AnimationLayer(
        new AnimationState("Closed") { Tag = "Closed" }.When(a => a.GetBool("Open"), "Opening", blend: 0),
        new AnimationState("Opening", Opening).When(a => !a.GetBool("Open"), "Closing", blend: 0.2f),
        new AnimationState("Closing", Closing).Then("Closed", blend: 0))
    {
        Anywhere = new AnimationState("").On("Slam", "Closing", blend: 0),
    });

    static AnimatorTests()
    {
        // t is the share of the clip, from 0 to 1, not seconds. Turn changes the clip itself,
        // which Door already holds, since field initialisers run before this constructor.
        Opening.Turn(t => new Vector3(0, 90 * t, 0), "Hinge");
        Closing.Turn(t => new Vector3(0, 90 * (1 - t), 0), "Hinge");
    }

    [Fact]
    public void ADoorOpensCreaksAndCloses()
    {
        var door = NewDoor();
        var heard = new List<string>();
        door.Marked += heard.Add;

        door.Set("Open", true);
        Run(0.3);
        Assert.Equal("Opening", door.StateOf());
        // 0.3 of 0.5 seconds is 0.6 of the clip, or 54 degrees; the range leaves room for frame
        // steps.
        Assert.InRange(HingeOf(door), 40, 60);
        Run(1);
        Assert.Equal(90, HingeOf(door), 1f);
        Assert.Equal(["Creak"], heard);

        door.Set("Open", false);
        Run(0.1);
        // The blend into Closing lasts 0.2 seconds, so after 0.1 it is still under way.
        Assert.True(door.IsInTransition());
        Run(1);
        Assert.Equal("Closed", door.TagOf());
        Assert.Equal(0, HingeOf(door), 1f);
    }

    [Fact]
    public void ATriggerIsUsedUpByOneTransition()
    {
        var door = NewDoor();
        door.Set("Slam");
        Run(0.1);
        Assert.Equal("Closing", door.StateOf());
        Run(1);
        // A trigger still set would send the door from Closed to Closing again.
        Assert.Equal("Closed", door.StateOf());
        door.Set("Slam");
        door.ResetTrigger("Slam");
        Run(0.1);
        Assert.Equal("Closed", door.StateOf());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnInactiveObjectForgetsItsParametersAndBeginsAnew(bool enabled)
    {
        var door = NewDoor();
        door.Set("Open", true);
        Run(1);
        door.Enabled = enabled;
        Assert.True(door.GetBool("Open"));
        door.Object.Active = false;
        Assert.False(door.IsInitialised);
        // Set while inactive, this value is lost as well when the object wakes.
        door.Set("Open", true);
        door.Object.Active = true;
        door.Advance(0.1f);
        Assert.False(door.GetBool("Open"));
        Assert.Equal("Closed", door.StateOf());
    }

    [Fact]
    public void ADisabledAnimatorMovesOnlyByHand()
    {
        var door = NewDoor();
        door.Enabled = false;
        door.Set("Open", true);
        Run(1);
        Assert.Equal("Closed", door.StateOf());
        // This step takes the transition without using up time, so the next one plays 0.25 of 0.5
        // seconds: half of 90 degrees.
        door.Advance(0);
        door.Advance(0.25f);
        Assert.Equal(45, HingeOf(door), 1f);
        door.Play("Opening", phase: 0.9f);
        door.Speed = 0;
        door.Advance(5);
        // 0.9 of 90 degrees: at speed 0 the 5 seconds move nothing.
        Assert.Equal(81, HingeOf(door), 1f);
    }

    [Fact]
    public void AStateThatTheGameWentToIsLeftWhenItsParametersSaySo()
    {
        var door = NewDoor();
        Run(0.1);
        door.Play("Opening");
        // Open is false, so Opening gives way to Closing, which ends in Closed.
        Run(1);
        Assert.Equal("Closed", door.StateOf());
    }

    [Fact]
    public void ALaterLayerLiesOverTheOthersByItsWeight()
    {
        var ajar = new ObjectClip("Ajar", 1).Turn(_ => new Vector3(0, 30, 0), "Hinge");
        var door = NewDoor();
        door.Controller = new AnimatorController(
            new AnimationLayer(new AnimationState("Open", new ObjectClip("Open", 1).Turn(_ => new Vector3(0, 90, 0), "Hinge"))),
            new AnimationLayer(new AnimationState("Nothing"), new AnimationState("Ajar", ajar)) { Weight = a => a.GetFloat("Wind") });

        door.Set("Wind", 0.5f);
        Run(0.1);
        Assert.Equal(90, HingeOf(door), 0.1f);
        door.Play("Ajar", layer: 1);
        Run(0.1);
        // Weight 0.5 lies halfway between 90 below and 30 above; before, Nothing had no clip and
        // left the 90 alone.
        Assert.Equal(60, HingeOf(door), 0.1f);
        Assert.Equal(("Open", "Ajar"), (door.StateOf(), door.StateOf(1)));
    }

    [Fact]
    public void WhatIsMissingDoesNoHarm()
    {
        var bare = new SceneObject("Bare").Add<Animator>();
        bare.Set("Open", true);
        bare.Play("Opening");
        Run(0.1);
        Assert.False(bare.IsInitialised);
        Assert.Equal("", bare.StateOf());

        var door = NewDoor();
        door.Set("Wings", 3);
        door.Play("Flying");
        door.Play("Opening", layer: 7);
        Run(0.1);
        Assert.Equal("Closed", door.StateOf());
    }

    [Fact]
    public void ATimelinePlaysPausesAndEnds()
    {
        var curtain = new SceneObject("Stage");
        var hinge = new SceneObject("Hinge", curtain);
        var told = new List<string>();
        var film = curtain.Add<Timeline>().With(1, Opening).With(0, () => told.Add("start")).With(1.2, () => told.Add("bell"));
        film.Ended += () => told.Add("end");
        Run(2);
        Assert.Empty(told);

        App.Clock.TimeScale = 0;
        film.Play();
        // At time scale 0 the film stands still, so the 1.25 seconds below count from its start.
        Run(1);
        App.Clock.TimeScale = 1;
        Run(1.25);
        film.Pause();
        Run(3);
        // The clip begins at 1, so 1.25 is its middle. It turns 180 degrees a second, and 5
        // degrees allow for about 0.03 seconds of frame steps.
        Assert.Equal(45, Turning.Yaw(hinge.LocalRotation), 5f);
        Assert.Equal(["start", "bell"], told);

        film.Play();
        Run(1);
        Assert.Equal(["start", "bell", "end"], told);
        Assert.False(film.IsPlaying);
        Assert.Equal(90, Turning.Yaw(hinge.LocalRotation), 1f);
    }

    private static Animator NewDoor()
    {
        var door = new SceneObject("Door");
        _ = new SceneObject("Hinge", door);
        return door.Add(new Animator { Controller = Door });
    }

    private static float HingeOf(Animator door) => Turning.Yaw(door.Object.Find("Hinge")!.LocalRotation);
}
