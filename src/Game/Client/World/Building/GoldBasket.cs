using Drossmere.Engine.Animation;

namespace Drossmere.Game.Client.World.Building;

/// <summary>The basket in the model of a room, which fills with gold.</summary>
internal sealed class GoldBasket(SceneObject room)
{
    /// <summary>Length of the clip that fills it, at full speed.</summary>
    private const float CoolDownClip = 0.667f;

    private readonly Animator? animator = room.GetBelow<Animator>(includeInactive: true);
    private string lastTrigger = "";

    public void Fill(float seconds)
    {
        animator.Alive()?.Set("Speed", CoolDownClip / seconds);
        SetTrigger("StartCD");
    }

    public void BeFull() => SetTrigger("EndCD");

    private void SetTrigger(string trigger)
    {
        if (animator.Alive() is not { } basket)
        {
            return;
        }

        if (lastTrigger.Length > 0 && lastTrigger != trigger)
        {
            basket.ResetTrigger(lastTrigger);
        }

        basket.Set(trigger);
        lastTrigger = trigger;
    }
}
