namespace Drossmere.Rules.Data;

/// <summary>Brings the documents of an older save to the present form, one version after the other.</summary>
public static class GameSaveManager
{
    /// <summary>The older forms, oldest first, each with what makes its documents those of the next one; false if it cannot.</summary>
    private static readonly (string Version, Func<Player, Inventory, State, bool> Update)[] VersionList =
    [
        ("1.0.0", static (_, _, _) => true),
        ("1.0.1", static (_, _, _) => true),
    ];

    /// <summary>False for a version that nothing here reads.</summary>
    public static bool UpdateSave(string version, Player player, Inventory inventory, State state)
    {
        var first = Array.FindIndex(VersionList, step => step.Version == version);
        if (first < 0)
        {
            return false;
        }

        foreach (var step in VersionList.AsSpan(first))
        {
            if (!step.Update(player, inventory, state))
            {
                Log.Error($"Update save failed. from {step.Version}");
                return false;
            }

            Log.Info($"Update save files. from {step.Version}");
        }

        return true;
    }
}
