using Drossmere.Rules.Core;
using Timer = Drossmere.Rules.Core.Timer;

namespace Drossmere.Game.Tests.Core.Time;

public sealed class TimeServiceTests : GameTest
{
    private readonly List<double> heard = [];
    private readonly TimeService service;

    public TimeServiceTests() => service = new SceneObject("Time").Add(new TimeService());

    [Fact]
    public void A_second_is_announced_when_more_than_one_has_gathered()
    {
        service.OnSecondEvent += Note;
        Run(frames: 13);
        Assert.Equal([1.25, 2.5], heard);
    }

    [Fact]
    public void What_is_scheduled_happens_once_in_real_time()
    {
        App.Clock.TimeScale = 0;
        service.StartTask(TimeService.CreateScheduledAction(Note, 0.5));
        var stopped = service.StartTask(TimeService.CreateScheduledAction(Note, 0.5));
        service.StopTask(stopped);
        Run(frames: 8);
        Assert.Equal([0.5], heard);
    }

    [Fact]
    public void What_fell_due_while_the_computer_slept_happens_when_it_wakes()
    {
        service.StartTask(TimeService.CreateScheduledAction(Note, TimeSpan.FromHours(3)));
        Run(frames: 1);
        App.Clock.Skip(TimeSpan.FromHours(4));
        Run(frames: 1);
        Assert.Single(heard);
    }

    [Fact]
    public void A_timer_ends_when_its_time_has_passed()
    {
        var timer = new Timer(2);
        timer.Update(2);
        Assert.True(timer.IsEnd);
        timer.Update(0.5f);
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
