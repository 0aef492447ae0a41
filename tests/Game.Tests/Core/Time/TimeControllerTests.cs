/*
 * Checks that TimeController multiplies the factors set under different names into the clock's
 * TimeScale.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Time;

public sealed class TimeControllerTests : GameTest
{
    [Fact]
    public void FactorsOfSeveralPartsMultiply()
    {
        var time = TimeController.Instance;
        time.SetTimeScale("battle", 2);
        time.SetTimeScale("slow motion", 0.25f);
        time.SetTimeScale("pause", 0);
        Assert.Equal(0, App.Clock.TimeScale);
        time.RemoveTimeScale("pause");
        // The same name replaces its factor: 2 * 0.5 = 1, not 2 * 0.25 * 0.5.
        time.SetTimeScale("slow motion", 0.5f);
        Assert.Equal(1, App.Clock.TimeScale);
        time.RemoveTimeScale("nobody");
        time.RemoveTimeScale("slow motion");
        Assert.Equal(2, App.Clock.TimeScale);
    }
}
