using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>A zombie who only has a part in a story: turrets leave him alone, and he stays until somebody puts him to sleep.</summary>
public abstract class StoryZombie : Component
{
    protected const string SpeedAnim = "Speed";
    protected const string ChaseAnim = "Attack";
    protected const string KnockAnim = "IdleAttack";
    private const string DieAnim = "Die";

    /// <summary>So long he is seen asleep.</summary>
    private const float Sleep = 3.5f;

    /// <summary>Seen where he falls asleep.</summary>
    public required Template specialEffect { get; init; }

    /// <summary>Seen where he lay when he is gone.</summary>
    public required Template goneEffect { get; init; }

    public bool isDie { get; private set; }

    protected Animator Body { get; private set; } = null!;

    /// <summary>Falls asleep on the spot, once.</summary>
    public void Die()
    {
        if (isDie)
        {
            return;
        }

        isDie = true;
        Get<Walker>()?.Enabled = false;
        Body.Set(KnockAnim, false);
        Body.Set(ChaseAnim, false);
        Body.Set(DieAnim);
        Show(specialEffect);
        After(Sleep, () =>
        {
            Show(goneEffect);
            SceneObject.Destroy(Object);
        });
    }

    protected override void OnCreated() => Body = Object.GetBelow<Animator>()!;

    private void Show(Template effect) => ParticlePool.Instance?.CreateFxDynamic(effect, Object.Position, parent: FloorEntityManagerController.Instance?.Object);
}
