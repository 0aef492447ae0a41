using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Platform;

/// <summary>Start-up step that brings the remote switches of the advertisement offers, before the tables are loaded.</summary>
public sealed class CheckAdEnableTask : Component, ITask
{
    private const string SwitchFile = "Release/AdEnableConfig.json";
    private const string SwitchKey = "AdEnableDic";

    private Task<string>? asked;
    private Routine? work;

    /// <summary>Also when it has failed: no switch is worth a game that does not start.</summary>
    public bool IsDone => work is { IsRunning: false };

    public float Progress => IsDone ? 1 : 0;

    public void StartTask()
    {
        StoredBool.SetTriggered(Config.AdsABKey, true);
        work = StartRoutine(Run());
    }

    /// <summary>All questions to servers are asked at once, so that a silent one holds up the start only once.</summary>
    protected override void OnCreated() => asked = CDNUtility.Instance.Ask(SwitchFile);

    /// <summary>Without a content server, a file beside the program's settings can switch offers.</summary>
    private static void LocalAdEnableInfo()
    {
        var file = Path.Combine(App.Current.Folders.Package, "AdEnableConfig.json");
        if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } switches)
        {
            GameDataSet.Instance.SetAdEnable(switches);
        }
    }

    private IEnumerator<Wait> Run()
    {
        if (CDNUtility.Instance.Server == null)
        {
            LocalAdEnableInfo();
            yield break;
        }

        yield return Wait.For(CDNUtility.Instance.Fetch<Dictionary<int, bool>>(
            SwitchFile, SwitchKey, switches => GameDataSet.Instance.adEnableDictionary = switches, asked));
    }
}
