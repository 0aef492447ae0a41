using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Server;

/// <summary>Feeds what the player does to the missions that count it.</summary>
public sealed class ObjectiveManager
{
    private readonly List<Mission> missions = [];

    /// <summary>Some mission has come further since the records were last saved and pushed.</summary>
    public bool HasMoved { get; set; }

    public void AddObjective(Mission mission) => missions.Add(mission);

    public void RemoveObjective(IMissionMessage record) => missions.RemoveAll(mission => ReferenceEquals(mission.Record, record));

    public void Reset() => missions.Clear();

    /// <summary>
    /// Counts an event, then completes every mission that has what it needs, also by earlier events. That may lead to
    /// further events, so completed missions are taken off the list before they are told.
    /// </summary>
    public void PostEvent(KPIType type, int value, int id)
    {
        if (type == KPIType.None)
        {
            return;
        }

        foreach (var mission in missions)
        {
            HasMoved |= mission.ReceiveEvent(type, id, value);
        }

        if (!missions.Exists(static mission => mission.Completed))
        {
            return;
        }

        var completed = missions.FindAll(static mission => mission.Completed);
        missions.RemoveAll(static mission => mission.Completed);
        foreach (var mission in completed)
        {
            mission.OnComplete();
        }
    }
}
