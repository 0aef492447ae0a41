/*
 * Runs particle systems through frames and counts what they would draw. Make puts a system on a
 * new object, where it starts by itself unless PlaysOnEnable is false. Places collects it into an
 * empty DrawList, and Seen counts the copies found there.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class ParticleSystemTests : EngineTest
{
    private static readonly Prop Spark = new(SoftShapes.Glow);

    [Fact]
    public void ABurstFliesDiesAndSaysSo()
    {
        var ended = 0;
        var burst = Make(new() { Props = [Spark], Count = 8, Life = new(0.5f, 1) });
        burst.Ended += () => ended++;

        // The shortest life is 0.5, so all 8 still fly now. After 1.2 seconds even the longest
        // life is over.
        Run(0.2);
        Assert.Equal(8, Seen(burst));
        Assert.True(burst.IsPlaying);

        Run(1);
        Assert.Equal(0, Seen(burst));
        Assert.False(burst.IsPlaying);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void AStoppedStreamRunsDryAndCanBePlayedAgain()
    {
        var stream = Make(new() { Props = [Spark], Rate = 20, Life = new(1, 1) });
        Run(3);
        // 20 a second, each living one second, keeps about 20 in the air.
        Assert.InRange(Seen(stream), 18, 21);

        stream.Stop();
        Run(0.5);
        // Nothing new has come for half a second, so about half of them are left.
        Assert.InRange(Seen(stream), 8, 11);
        Run(0.6);
        Assert.False(stream.IsPlaying);

        stream.Play();
        Run(0.5);
        Assert.InRange(Seen(stream), 9, 11);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void PausedOrAtSpeed0EverythingHangsInTheAir(bool paused)
    {
        var burst = Make(new() { Props = [Spark], Count = 3, Life = new(1, 1) });
        Run(0.3);
        if (paused)
        {
            burst.Pause();
        }
        else
        {
            burst.Speed = 0;
        }

        var before = Places(burst);
        // Five seconds are far beyond the life of 1, so this also shows that nothing ages.
        Run(5);
        Assert.Equal(before, Places(burst));

        // Speed ends the one kind of halt and Play the other. Only 0.6 seconds of life are used up
        // afterwards, so all three are still there.
        burst.Speed = 1;
        burst.Play();
        Run(0.3);
        Assert.Equal(3, Seen(burst));
        Assert.NotEqual(before, Places(burst));
    }

    [Fact]
    public void WhatWasHeldInTheAirFliesWhenItIsUsedAgain()
    {
        var burst = Make(new() { Props = [Spark], Count = 3, Life = new(1, 1), Speed = 2 });
        burst.Speed = 0;
        burst.Object.Active = false;
        burst.Object.Active = true;
        // The burst is over only if it flies at its first Speed again: 0.6 * 2 = 1.2 is more than
        // its life of 1. At speed 1 it would still be playing.
        Run(0.6);
        Assert.False(burst.IsPlaying);
    }

    [Fact]
    public void ChildrenDoAsTheirParentDoes()
    {
        var parent = Make(new() { Props = [Spark], Rate = 20, PlaysOnEnable = false });
        var child = new SceneObject("Child", parent.Object).Add(new ParticleSystem { Props = [Spark], Rate = 20, PlaysOnEnable = false });
        Run(0.5);
        Assert.Equal(0, Seen(child));

        parent.Play();
        Run(0.5);
        Assert.NotEqual(0, Seen(child));

        // Clear takes away what is in the air but does not stop the stream, so the child soon
        // shows particles again.
        parent.Clear();
        Assert.Equal(0, Seen(child));
        Run(0.5);
        Assert.NotEqual(0, Seen(child));

        parent.Stop();
        // After Stop nothing new comes, so clearing the rest ends the child at once, without a
        // frame.
        parent.Clear();
        Assert.False(child.IsPlaying);
    }

    private static ParticleSystem Make(ParticleSystem system) => new SceneObject("Effect").Add(system);

    private static int Seen(ParticleSystem system) => Places(system).Length;

    private static Vector3[] Places(ParticleSystem system)
    {
        var list = new DrawList();
        system.Collect(list);
        return [.. list.Copies.Values.SelectMany(copies => copies).Select(copy => copy.Position)];
    }
}
