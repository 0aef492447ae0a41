using System.Numerics;
using Drossmere.Engine.Navigation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Leads one of the player's people over open ground.</summary>
public sealed class BranchNPC : Component
{
    private Action? onReachTarget;

    public float fastMoveSpeed { get; init; } = 5;

    /// <summary>Finds the way; the one on the same object unless another is set.</summary>
    public Walker? autoMove { get; set; }

    /// <summary>Goes to a place between buildings and tells when it is there.</summary>
    public void Landed(Vector3 position, Action onReach)
    {
        autoMove!.Enabled = true;
        autoMove.Speed = fastMoveSpeed;
        autoMove.Destination = position;
        onReachTarget = onReach;
    }

    protected override void OnCreated()
    {
        autoMove ??= Object.Get<Walker>();
        autoMove?.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (onReachTarget is { } reached && autoMove!.HasArrived)
        {
            onReachTarget = null;
            autoMove.Enabled = false;
            reached();
        }
    }
}
