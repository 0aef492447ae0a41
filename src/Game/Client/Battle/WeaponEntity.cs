using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.Battle;

/// <summary>What somebody holds in a battle, and what is seen of it when he uses it.</summary>
public sealed class WeaponEntity : Component
{
    private Timer delayStopTimer;
    private bool delayStop;

    /// <summary>Where its hits begin.</summary>
    public required SceneObject muzzle { get; init; }

    public IReadOnlyList<SceneObject> fireEffects { get; init; } = [];

    /// <summary>Seconds for which they are seen.</summary>
    public float fireDuration { get; init; } = 0.5f;

    public void FireEffect()
    {
        foreach (var effect in fireEffects)
        {
            ParticleHelper.PlayFx(effect);
        }

        (delayStopTimer, delayStop) = (new Timer(fireDuration), true);
    }

    public void ActionUpdate(float frame)
    {
        if (!delayStop)
        {
            return;
        }

        delayStopTimer.Update(frame);
        if (delayStopTimer.IsEnd)
        {
            ClearEffects();
        }
    }

    public void ClearEffects()
    {
        delayStop = false;
        foreach (var effect in fireEffects)
        {
            ParticleHelper.StopFx(effect);
        }
    }

    protected override void OnCreated() => ClearEffects();
}
