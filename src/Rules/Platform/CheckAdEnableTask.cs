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

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    public void StartTask()
    {
        StoredBool.SetTriggered(Config.AdsABKey, true);
        StartRoutine(Run());
    }

    /// <summary>All questions to servers are asked at once, so that a silent one holds up the start only once.</summary>
    protected override void OnCreated() => asked = CDNUtility.Instance.Ask(SwitchFile);

    private IEnumerator<Wait> Run()
    {
        yield return Wait.For(CDNUtility.Instance.Fetch<Dictionary<int, bool>>(
            SwitchFile, SwitchKey, switches => GameDataSet.Instance.adEnableDictionary = switches, asked));
        IsDone = true;
    }
}
