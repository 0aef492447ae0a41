namespace Drossmere.Game.Client.World.Characters;

/// <summary>Who decides where somebody goes.</summary>
public enum PathState
{
    /// <summary>Nobody: strolls, and may take the next job.</summary>
    None,

    /// <summary>On the way to a job, or at it; also asleep.</summary>
    DoAction,

    /// <summary>Outdoors, where people find their own way.</summary>
    Outside,

    /// <summary>On the way back in through the door.</summary>
    OnDoorPath,

    /// <summary>Kept in place.</summary>
    LockOnFloor,
}
