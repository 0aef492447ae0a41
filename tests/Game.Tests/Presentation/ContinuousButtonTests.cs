using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Game.Tests.Presentation;

public sealed class ContinuousButtonTests : GameTest
{
    /// <summary>At once, after half a second, then faster and faster up to twenty times a second, until the finger is lifted.</summary>
    [Theory]
    [InlineData(0.4, 1)]
    [InlineData(0.6, 2)]
    [InlineData(0.9, 3)]
    [InlineData(3.5, 34)]
    [InlineData(4.5, 54)]
    public void HoldingItRepeatsTheClickFasterAndFaster(double seconds, int clicks)
    {
        var counted = 0;
        var button = new SceneObject("Button").Add(new ContinuousButton());
        button.Clicked += () => counted++;
        var pointer = new PointerEvent();
        button.OnPointerDown(pointer);
        Run(seconds);
        Assert.InRange(counted, clicks - (clicks / 10), clicks + (clicks / 10));

        button.OnPointerUp(pointer);
        button.OnPointerClick(pointer);
        var before = counted;
        Run(1);
        Assert.Equal(before, counted);
    }

    /// <summary>A frame tells of the time before it, in which the finger was not there yet.</summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(0.3)]
    [InlineData(0.5)]
    public void AShortTapClicksOnceHoweverLongTheFramesAre(double frame)
    {
        var (counted, isDown) = (0, false);
        var button = new SceneObject("Button").Add(new ContinuousButton());
        button.Clicked += () => counted++;
        App.Every(FramePhase.Input, () =>
        {
            if (!isDown)
            {
                isDown = true;
                button.OnPointerDown(new PointerEvent());
            }
        });
        App.Frame(frame);
        for (var rested = frame; rested < button.holdMaxTime; rested += frame)
        {
            App.Frame(frame);
        }

        Assert.Equal(1, counted);
    }

    [Fact]
    public void ItRestsWhileItCannotBeUsed()
    {
        var money = 3;
        var button = new SceneObject("Button").Add(new ContinuousButton());
        button.Clicked += () => button.Interactable = --money > 0;
        button.OnPointerDown(new PointerEvent());
        Run(5);
        Assert.Equal(0, money);
    }

    /// <summary>Nobody tells it of the finger while it is hidden, and it must not go on by itself when it comes back.</summary>
    [Fact]
    public void ItForgetsTheFingerWhenItIsHidden()
    {
        var counted = 0;
        var button = new SceneObject("Button").Add(new ContinuousButton());
        button.Clicked += () => counted++;
        button.OnPointerDown(new PointerEvent());
        button.Object.Active = false;
        Run(1);
        button.Object.Active = true;
        Run(5);
        Assert.Equal(1, counted);
    }

    private void Run(double seconds)
    {
        for (var time = 0.0; time < seconds; time += 0.01)
        {
            App.Frame(0.01);
        }
    }
}
