/*
 * Runs a TimeService in frames of a quarter of a second and notes the clock's RealTime whenever it
 * calls back. Note fills heard, so a test checks both how often and when something happened; the
 * last test drives a Timer directly, without frames.
 */
using Drossmere.Core;
using Timer = Drossmere.Core.Timer;

namespace Drossmere.Game.Tests.Core.Time;

public sealed class TimeServiceTests : GameTest
{
    private readonly List<double> heard = [];
    private readonly TimeService service;

    public TimeServiceTests() => service = new SceneObject("Time").Add(new TimeService());

    [Fact]
    public void ASecondIsAnnouncedWhenMoreThanOneHasGathered()
    {
        // A listener that throws must not keep the next one from being called.
        service.OnSecondEvent += static () => throw new InvalidOperationException();
        service.OnSecondEvent += Note;
        Run(frames: 13);
        // The sum must exceed 1, so it takes five frames, and it starts again from zero; carrying
        // 0.25 over would give 2.25 as the second time.
        Assert.Equal([1.25, 2.5], heard);
    }

    [Fact]
    public void WhatIsScheduledHappensOnceInRealTime()
    {
        App.Clock.TimeScale = 0;
        service.StartTask(TimeService.CreateScheduledAction(Note, 0.5));
        var stopped = service.StartTask(TimeService.CreateScheduledAction(Note, 0.5));
        service.StopTask(stopped);
        Run(frames: 8);
        Assert.Equal([0.5], heard);
    }

    [Fact]
    public void WhatFellDueWhileTheComputerSleptHappensWhenItWakes()
    {
        service.StartTask(TimeService.CreateScheduledAction(Note, TimeSpan.FromHours(3)));
        Run(frames: 1);
        // The clock jumps past the due time without a frame; the next frame has to catch up, and
        // only once.
        App.Clock.Skip(TimeSpan.FromHours(4));
        Run(frames: 1);
        Assert.Single(heard);
    }

    [Fact]
    public void ATimerEndsWhenItsTimeHasPassed()
    {
        var timer = new Timer(2);
        timer.Update(2);
        Assert.True(timer.IsEnd);
        timer.Update(0.5f);
        // RemainTime runs on below zero, 2 - 2 - 0.5, while NormalizedTime stops at 1.
        Assert.Equal((-0.5f, 1f), (timer.RemainTime, timer.NormalizedTime));
        timer.Reset();
        Assert.Equal((2f, false), (timer.RemainTime, timer.IsEnd));
    }

    private void Note() => heard.Add(App.Clock.RealTime);

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            App.Frame(0.25);
        }
    }
}
