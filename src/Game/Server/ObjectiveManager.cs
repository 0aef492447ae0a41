using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Server;

/// <summary>Feeds what the player does to the missions that count it.</summary>
public sealed class ObjectiveManager
{
    public void PostEvent(KPIType type, int value, int id)
    {
    }

    public void Reset()
    {
    }
}
