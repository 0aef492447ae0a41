using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The helicopter from which pillows are dropped on a side trip.</summary>
public sealed class BombHelicopterController : Component
{
    private const string FlyInAnim = "FlyIn";
    private const double EffectTime = 1;
    private const double LeaveTime = 5;

    private Routine? hide;

    /// <summary>Seen only while it is here.</summary>
    public required SceneObject model { get; init; }

    public required Animator helicopterAnimator { get; init; }

    /// <summary>Seen at its door whenever something is dropped.</summary>
    public required SceneObject gunFire { get; init; }

    public void SetHelicopterAnimator(bool open)
    {
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain)
        {
            return;
        }

        hide?.Stop();
        model.Active |= open;
        helicopterAnimator.Set(FlyInAnim, open);
        hide = open ? null : After(LeaveTime, () => model.Active = false);
    }

    public void MiniGunEffects()
    {
        ParticleHelper.PlayFx(gunFire);
        After(EffectTime, () => ParticleHelper.StopFx(gunFire));
    }

    protected override void OnCreated() => model.Active = false;
}
