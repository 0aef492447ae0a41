using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Shell;

/// <summary>A challenge stage that must be won first.</summary>
internal sealed class StageGate
{
    private readonly ChallengeMissionItem? stage;
    private readonly Action changed;

    private readonly string stageID;

    public StageGate(string stageID, Action changed)
    {
        this.stageID = stageID;
        this.changed = changed;
        stage = GameStateManager.Instance.StateMsg.ChallengeMissions.Values.FirstOrDefault(item => item.ItemID == stageID);
        if (stage != null)
        {
            stage.PropertyChanged += OnChanged;
        }
    }

    /// <summary>Place and number of the stage.</summary>
    public string? Name => GameStateManager.Instance.ChallengeDictionary.GetValueOrDefault(stageID)?.Name;

    /// <summary>Won, or out of reach: what cannot be entered holds nobody back.</summary>
    public bool IsWon => stage is null or { State: MissionState.Completed or MissionState.Claimed } || !ScreenManagerEx.Instance.Knows(ScreenStates.BattleEnterMenu);

    public void Release()
    {
        if (stage != null)
        {
            stage.PropertyChanged -= OnChanged;
        }
    }

    private void OnChanged(object sender, string? name) => changed();
}
