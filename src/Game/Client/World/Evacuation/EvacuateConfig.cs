using System.Numerics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.World.Evacuation;

/// <summary>Where the helicopter takes people aboard in one round of a level.</summary>
public sealed class EvacuateConfig
{
    /// <summary>The round in which it brings the people who begin a new level.</summary>
    public const int ChapterStart = -1;

    /// <summary>Seconds in which the camera comes back from there.</summary>
    private const float TurnBackTime = 1.5f;

    public int round { get; init; } = 1;

    /// <summary>The floor from which people step aboard.</summary>
    public required FloorEntity evacuatePointFloor { get; init; }

    /// <summary>From that floor to where the helicopter hovers.</summary>
    public Vector3 offset { get; init; }

    public Vector3 euler { get; init; }

    /// <summary>Floors whose loudspeakers call everybody together.</summary>
    public IReadOnlyList<FloorEntity> speakerFloors { get; init; } = [];

    public FocusTarget focusTarget { get; init; } = new() { duration = 1 };

    /// <summary>The floor as the first point of the way aboard.</summary>
    internal PathPosInfo Start => new() { buildingName = evacuatePointFloor.manager!.buildingName, posInt = evacuatePointFloor.posInt, pos = evacuatePointFloor.position };

    internal void Speak(bool on)
    {
        foreach (var floor in speakerFloors)
        {
            floor.Object.GetBelow<EvacuateSpeaker>(includeInactive: true)?.Work(on);
        }
    }

    /// <summary>Turns the camera there, or back to the house.</summary>
    internal void Focus(bool there)
    {
        var camera = SceneCameraController.Instance;
        camera.SetFocusTarget(there ? focusTarget : new FocusTarget { duration = TurnBackTime });
        if (focusTarget.forceDis)
        {
            camera.ForceDistance(there, focusTarget.targetDistance);
        }
    }
}
