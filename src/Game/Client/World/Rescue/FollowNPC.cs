using System.Numerics;
using Drossmere.Engine.Navigation;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>A zombie who runs after somebody, and hops about beside him when he cannot run any further.</summary>
public sealed class FollowNPC : StoryZombie
{
    /// <summary>Seconds after which he looks again where his goal is.</summary>
    private const float AimPause = 0.25f;

    private Walker agent = null!;
    private NPCController? target;
    private Vector3 side;
    private Timer timer = new(AimPause);

    /// <param name="npc">Whom he follows.</param>
    /// <param name="place">Where he stands, seen from there, so that several do not stand in each other.</param>
    public void Follow(NPCController npc, Vector3 place)
    {
        (target, side) = (npc, place);
        agent.Destination = npc.Object.Position + place;
        Body.Set(ChaseAnim, true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        agent = Get<Walker>()!;
    }

    protected override void OnUpdate()
    {
        if (isDie || target.Alive() is not { } npc)
        {
            return;
        }

        timer.Update();
        if (timer.IsEnd)
        {
            timer.Reset();
            agent.Destination = npc.Object.Position + side;
        }

        var isThere = npc.isOver && agent.HasArrived;
        Body.Set(ChaseAnim, !isThere);
        Body.Set(KnockAnim, isThere);
        if (isThere)
        {
            Object.LookAt(npc.Object.Position);
        }
    }
}
