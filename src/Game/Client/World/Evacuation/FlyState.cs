namespace Drossmere.Game.Client.World.Evacuation;

/// <summary>What the helicopter is doing.</summary>
public enum FlyState
{
    Idle,
    FlyIn,
    FlyOut,
    Waiting,
}
