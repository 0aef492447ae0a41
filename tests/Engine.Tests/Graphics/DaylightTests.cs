using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class DaylightTests
{
    [Fact]
    public void TheHoursHaveTheirOwnLight()
    {
        Assert.Equal(Daylight.Day, Daylight.At(12));
        Assert.Equal(Daylight.Night, Daylight.At(0));
        Assert.Equal(Daylight.Night, Daylight.At(24));
        Assert.Equal(Daylight.Dusk, Daylight.At(18.5f));
        Assert.Equal(Daylight.At(23), Daylight.At(-1));
    }

    /// <summary>One sun fades before the other rises.</summary>
    [Fact]
    public void NoMorningTurnsDarkAgain()
    {
        // What a slope that faces the viewer receives from above and from the front.
        static float Brightness(float hour)
        {
            var light = Daylight.At(hour);
            return ((light.Sun * MathF.Max(0, Vector3.Dot(light.SunDirection, Vector3.Normalize(new(0, 1, 1))))) + light.Above + light.Fill).Y;
        }

        for (var hour = 5.4f; hour < 7.5f; hour += 0.1f)
        {
            Assert.True(Brightness(hour) > 0.85f * Brightness(5.4f), $"{Brightness(hour)} at {hour}");
        }
    }

    [Fact]
    public void LightNeverJumpsThroughTheDay()
    {
        static Vector3 Brightness(float hour)
        {
            // What a wall that faces the viewer and a roof receive: a sun that changed its side would show here.
            var light = Daylight.At(hour);
            return (light.Sun * MathF.Max(0, Vector3.Dot(light.SunDirection, Vector3.Normalize(new(-1, 1, 1))))) + light.Above + light.SkyTop.ToVector3();
        }

        var before = Brightness(0);
        for (var minute = 1; minute <= 24 * 60; minute++)
        {
            var now = Brightness(minute / 60f);
            Assert.True((now - before).Length() < 0.05f, $"the light jumps at minute {minute}");
            before = now;
        }
    }
}
