namespace Drossmere.Rules.Platform;

/// <summary>A switch that outlives the program, by its key; off until it is set.</summary>
public static class StoredBool
{
    public static bool IsTriggered(string eventName) => StoredInt.GetValue(eventName) != 0;

    public static void SetTriggered(string eventName, bool status) => StoredInt.SetValue(eventName, status ? 1 : 0);
}
