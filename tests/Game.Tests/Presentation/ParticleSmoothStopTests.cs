/*
 * Checks how ParticleSmoothStop lets an effect fade and come back, and how a ParticlePool shows
 * one as a preview. Make builds an effect that takes 1 second to fade and waits 0.3 seconds before
 * it plays. The tests look at it before and after those times.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Tests.Presentation;

public sealed class ParticleSmoothStopTests : GameTest
{
    public ParticleSmoothStopTests() => new SceneObject("Time").Add<TimeService>();

    [Fact]
    public void AnEffectFadesBeforeItIsSwitchedOffUnlessItPlaysAgain()
    {
        var effect = Make().Get<ParticleSmoothStop>()!;
        effect.Stop();
        Run(0.5);
        Assert.True(effect.Object.Active);
        Run(0.6);
        Assert.False(effect.Object.Active);

        effect.Play();
        Run(0.2);
        // Only 0.2 of the 0.3 seconds have passed; the wait has to go on although the object is
        // inactive.
        Assert.False(effect.Object.Active);
        Run(0.2);
        Assert.True(effect.fx.IsPlaying);

        effect.Stop();
        // Has to call off the switching off that Stop has set for 1 second later, or the effect
        // would be gone after 2.
        effect.DelayPlay();
        Run(2);
        Assert.True(effect.Object.Active);
        Assert.True(effect.fx.IsPlaying);
    }

    [Fact]
    public void APreviewPlaysAtOnceAndOnlyOnItsLayer()
    {
        var pool = new SceneObject("Pool");
        var effects = pool.Add(new ParticlePool { fxPool = pool.Add<ObjectPool>() });

        var shown = effects.SkillPreviewCreateFx(new Template("Spark", Make), new Vector3(1, 2, 3), Quaternion.Identity, layer: 5)!;
        Assert.Equal(new Vector3(1, 2, 3), shown.Position);
        // Looks at the child, as the layer has to reach what lies below the effect too.
        Assert.Equal(5, shown.Children[0].Layer);
        // No frame has run, so a preview has to skip the wait of 0.3 seconds.
        Assert.True(shown.Get<ParticleSmoothStop>()!.fx.IsPlaying);
    }

    private static SceneObject Make()
    {
        var place = new SceneObject("Effect");
        // Does not play on being enabled, so playing has to come from the calls under test.
        var fx = new SceneObject("Sparks", place).Add(new ParticleSystem { Props = [new Prop(SoftShapes.Glow)], Rate = 10, PlaysOnEnable = false });
        place.Add(new ParticleSmoothStop { fx = fx, scheduleTime = 1, enableDelay = true, delayTime = 0.3f });
        return place;
    }

    private void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            App.Frame(1 / 60.0);
        }
    }
}
