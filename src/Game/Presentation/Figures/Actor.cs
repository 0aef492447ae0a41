using System.Numerics;
using Drossmere.Engine.Animation;

namespace Drossmere.Game.Presentation.Figures;

/// <summary>What people and zombies share, at home and in a battle: they turn to where they wish to look, and their limbs move as the game says.</summary>
public abstract class Actor : Component
{
    private Quaternion targetRotation = Quaternion.Identity;
    private string animTrigger = "";

    public Animator? animator { get; set; }

    /// <summary>Seen while he walks, such as dust at his feet.</summary>
    public SceneObject? moveEffect { get; init; }

    /// <summary>The animator's switch that was set last.</summary>
    protected internal string animBool { get; private set; } = "";

    /// <summary>Sets one of the animator's switches; the one before goes off.</summary>
    public void SetBool(string param, bool trigger)
    {
        if (animBool.Length > 0 && param != animBool)
        {
            animator.Alive()?.Set(animBool, false);
        }

        animator.Alive()?.Set(param, trigger);
        animBool = param;
    }

    /// <summary>Sets one of the animator's triggers; the one before counts no more.</summary>
    public virtual void SetTrigger(string param)
    {
        animator.Alive()?.ResetTrigger(animTrigger);
        animator.Alive()?.Set(param);
        animTrigger = param;
    }

    public void SetFloat(string param, float value) => animator.Alive()?.Set(param, value);

    /// <summary>How he moves his legs: 0 stands, 1 walks, 2 runs.</summary>
    public void SetSpeed(int value, bool showEffect)
    {
        animator.Alive()?.Set("Speed", value);
        moveEffect.Alive()?.Active = showEffect;
    }

    public void SetRotation(Quaternion rotation) => targetRotation = rotation;

    /// <summary>Wishes to look at a point of the scene.</summary>
    public void SetRotation(Vector3 targetPos)
    {
        var way = (targetPos - Object.Position) with { Y = 0 };
        if (way.Length() > 0.001f)
        {
            targetRotation = Turning.LookRotation(way);
        }
    }

    /// <summary>Turns by a share of what is left to turn, 1 for all of it.</summary>
    protected void Turn(float share) => Object.LocalRotation = share < 1 ? Quaternion.Slerp(Object.LocalRotation, targetRotation, share) : targetRotation;

    protected override void OnCreated()
    {
        animator ??= Object.GetBelow<Animator>(includeInactive: true);
        targetRotation = Object.LocalRotation;
    }
}
