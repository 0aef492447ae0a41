/*
 * Puts an ObjectPool on a scene object, runs frames and counts what rests in it. Pool builds the
 * pool with one template under place, App.Frame gives it time to work, and Resting counts the
 * grandchildren of place, where the idle objects hang. The tests take objects out and give them
 * back, and fix what happens when the pool is full, empty, or told to forget its template.
 */
using System.Runtime.CompilerServices;
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core;

public sealed class ObjectPoolTests : GameTest
{
    private readonly Template zombie = new("Zombie", static () => new SceneObject("Zombie"));
    private readonly SceneObject place;

    public ObjectPoolTests() => place = new SceneObject("Pool");

    [Fact]
    public void PoolKeepsAsManyAsItMayAndGivesThemOutAgain()
    {
        var pool = Pool(preload: 5, capacity: 2, grows: true);
        App.Frame(0.02);
        Assert.Equal(2, Resting);

        // Only two rest, so the third has to be made on demand, which grows: true allows.
        var (first, second, third) = (pool.GetFreeObject(zombie)!, pool.GetFreeObject(zombie)!, pool.GetFreeObject(zombie)!);
        Assert.Equal((false, null, 0), (first.Active, first.Parent, Resting));
        pool.SetFreeObject(first);
        // Giving the same object back twice must count once; otherwise first would fill both
        // places and second could not come out below.
        pool.SetFreeObject(first);
        pool.SetFreeObject(second);
        pool.SetFreeObject(third);
        App.Frame(0.02);
        Assert.Equal((2, true), (Resting, third.IsDestroyed));

        SceneObject.DestroyNow(first);
        Assert.Same(second, pool.GetFreeObject(zombie));
    }

    [Fact]
    public void PoolThatMayNotGrowRunsOut()
    {
        var pool = Pool(preload: 1, capacity: 1, grows: false);
        Assert.NotNull(pool.GetFreeObject(zombie));
        Assert.Null(pool.GetFreeObject(zombie));
    }

    [Fact]
    public void ForgottenTemplateIsClearedOneAFrame()
    {
        var pool = Pool(preload: 3, capacity: 3, grows: true);
        var outside = pool.GetFreeObject(zombie)!;
        // One of the three is outside, so two rest, and each frame takes one: 2, 1, 0.
        pool.ReleaseInstance(zombie);
        App.Frame(0.02);
        Assert.Equal(1, Resting);
        App.Frame(0.02);
        Assert.Equal(0, Resting);

        pool.SetFreeObject(outside);
        var plain = pool.GetFreeObject(zombie)!;
        pool.SetFreeObject(plain);
        App.Frame(0.02);
        Assert.True(outside.IsDestroyed && plain.IsDestroyed);
    }

    [Fact]
    public void WhatWentDownWithItsPlaceIsNotKept()
    {
        var pool = Pool(preload: 1, capacity: 1, grows: true);
        var memory = Lose();
        GC.Collect();
        Assert.False(memory.IsAlive);

        // Kept out of line so that no local of the test still holds the room when the collector
        // runs.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Lose()
        {
            var room = new SceneObject("Room");
            pool.GetFreeObject(zombie)!.SetParent(room);
            SceneObject.DestroyNow(room);
            return new WeakReference(room);
        }
    }

    private int Resting => place.Children[0].Children.Count;

    private ObjectPool Pool(int preload, int capacity, bool grows) => place.Add(new ObjectPool
    {
        TemplateConfigList = [new() { Template = zombie, PreloadNumber = preload, PoolCapacity = capacity, WillGrow = grows }],
    });
}
