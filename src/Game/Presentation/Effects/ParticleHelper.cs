using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>Switches the effect that an object is, with all below it, on from its start or off.</summary>
public static class ParticleHelper
{
    public static void PlayFx(SceneObject? effect)
    {
        if (effect.IsAlive() && effect.Get<ParticleSystem>() is { } particles)
        {
            effect.Active = true;
            particles.Clear();
            particles.Play();
        }
    }

    public static void StopFx(SceneObject? effect)
    {
        if (effect.IsAlive() && effect.Get<ParticleSystem>() is { } particles)
        {
            effect.Active = false;
            particles.Stop();
            particles.Clear();
        }
    }
}
