using System.Numerics;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.World.Rescue;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>The Sackman of the first lesson: comes to the gate and dozes there until somebody takes his sack.</summary>
public sealed class TutorialBagZombieController : StoryZombie
{
    private Walker agent = null!;

    /// <summary>Where he stops.</summary>
    public required Vector3 place { get; init; }

    /// <summary>He stands there.</summary>
    public bool IsThere => agent.HasArrived;

    protected override void OnStarted()
    {
        agent = Get<Walker>()!;
        agent.Destination = place;
    }

    protected override void OnUpdate()
    {
        if (!isDie)
        {
            Body.Set(SpeedAnim, IsThere ? 0 : 1);
        }
    }
}
