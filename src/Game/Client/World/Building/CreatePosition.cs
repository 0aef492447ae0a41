using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A flight of rungs or steps, with a door that may hang on it.</summary>
public abstract class CreatePosition : Component, IDoor
{
    private DoorBinder? door;
    private Routine? closeTask;
    private bool opened;

    /// <summary>The points of the flight, in order from either end.</summary>
    public IReadOnlyList<TranInfo> savePositions { get; init; } = [];

    public string DoorID { get; init; } = "";

    /// <summary>At which of the points the door opens.</summary>
    public IReadOnlyList<int> checkOpenIndexs { get; init; } = [];

    /// <summary>Seconds for which it stays open.</summary>
    public float openDuration { get; init; } = 2;

    /// <summary>The object below which the model of the door stands.</summary>
    protected abstract SceneObject? DoorPlace { get; }

    public void OpenDelayClose()
    {
        door = door.Alive() ?? DoorPlace?.GetBelow<DoorBinder>(includeInactive: true);
        if (door == null)
        {
            return;
        }

        SetDoorOpen(true);
        closeTask?.Stop();
        closeTask = After(openDuration, () => SetDoorOpen(false));
    }

    public void SetDoorOpen(bool open)
    {
        if (opened != open)
        {
            opened = open;
            door.Alive()?.SetOpen(open);
        }
    }

    /// <summary>The flight from its lower end up, or down from its higher one.</summary>
    protected List<PathPosInfo> Flight(string buildingName, Vec3PosInt cell, bool onStair, bool up)
    {
        var points = savePositions.Select((place, i) => new PathPosInfo
        {
            buildingName = buildingName,
            posInt = cell,
            pos = place.position,
            rotEuler = new(0, Turning.Yaw(place.rotation), 0),
            onStair = onStair,
            doorID = checkOpenIndexs.Contains(i) ? DoorID : null,
        }).ToList();
        if (savePositions[0].position.Y < savePositions[^1].position.Y != up)
        {
            points.Reverse();
        }

        return points;
    }
}
