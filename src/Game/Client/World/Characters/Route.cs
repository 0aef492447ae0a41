using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Where somebody stands, and the points that lie before him.</summary>
internal sealed class Route
{
    /// <summary>How near a point counts as reached.</summary>
    private const float Near = 0.01f;

    private readonly List<PathPosInfo> ahead = [];
    private PathPosInfo? beforeBlock;
    private float endsBefore;
    private string lastDoor = "";

    /// <summary>The point reached last.</summary>
    public PathPosInfo Here { get; private set; } = new();

    public PathPosInfo? Next => ahead.Count > 0 ? ahead[0] : null;

    /// <summary>How near he must come to the next point.</summary>
    public float Tolerance => ahead.Count == 1 ? Near + endsBefore : Near;

    /// <summary>Takes a new way; somebody on a ladder first climbs to its end. False when there is no way to go.</summary>
    /// <param name="stopBefore">So far before the end he stops.</param>
    /// <param name="leavesLadder">Leaves even a ladder at once.</param>
    public bool Take(IReadOnlyList<PathPosInfo> points, float stopBefore, bool leavesLadder)
    {
        lastDoor = "";
        if (points.Count == 0)
        {
            return false;
        }

        var flight = leavesLadder || !Here.onStair ? 0 : ahead.TakeWhile(point => point.onStair).Count();
        ahead.RemoveRange(flight, ahead.Count - flight);
        foreach (var point in points)
        {
            if (point.onStair || ahead is not [.., { onStair: false } last] || last.posInt != point.posInt)
            {
                ahead.Add(point);
            }
        }

        var end = ahead[^1];
        var isBlocked = Building(end)?.IsBlocked(end.posInt) ?? false;
        beforeBlock = !isBlocked ? null : ahead.Count > 1 ? ahead[^2] : Here;
        endsBefore = isBlocked ? CharacterEntity.WorkDistance : stopBefore;
        return true;
    }

    /// <summary>He has reached the next point, whose door opens. Whoever comes to a blocked end counts as standing on the point before it.</summary>
    public void Advance()
    {
        Here = ahead[0];
        ahead.RemoveAt(0);
        if (Here.doorID is { Length: > 0 } door && door != lastDoor)
        {
            Building(Here)?.DoorDictionary.GetValueOrDefault(door)?.OpenDelayClose();
            lastDoor = door;
        }

        if (ahead.Count == 0)
        {
            Here = beforeBlock ?? Here;
        }
    }

    /// <summary>He stands somewhere else now, and has nowhere to go.</summary>
    public void Stand(PathPosInfo place)
    {
        Here = place;
        Clear();
    }

    public void Clear() => ahead.Clear();

    private static FloorEntityManager? Building(PathPosInfo point) => FloorEntityManagerController.Instance?.GetManager(point.buildingName);
}
