using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Map;

/// <summary>One round of a place on the map.</summary>
public sealed class LevelItemModel(LevelData data) : BindableObject
{
    private float progress;

    private static LevelMessage Player => PlayerCharacter.Instance.PlayerMsg.LevelState;

    public LevelData NestData => data;

    /// <summary>As the map shows it; it is brought up to date when the player has seen the way there.</summary>
    public MapProgress CurrentState { get; private set; } = StateOf(data);

    /// <summary>How much of its stretch of the road is filled, from 0 to 1.</summary>
    public float TaskProgress => CurrentState switch
    {
        MapProgress.Lock => 0,
        MapProgress.Unlock => 1,
        _ => progress,
    };

    /// <summary>It has just been finished.</summary>
    public bool ShowEffects { get; private set => SetProperty(ref field, value); }

    public bool ChangeChapter => data.ChapterChange;

    public void RefreshProgress(float value)
    {
        progress = value;
        NotifyPropertyChanged(nameof(TaskProgress));
    }

    public void ReFresh()
    {
        ShowEffects = CurrentState == MapProgress.Current && StateOf(data) != MapProgress.Current;
        CurrentState = StateOf(data);
        progress = 0;
        NotifyAllPropertiesChanged();
    }

    public void CloseEffects() => ShowEffects = false;

    private static MapProgress StateOf(LevelData row) => (row.Level, row.Round).CompareTo((Player.Level, Player.Round)) switch
    {
        > 0 => MapProgress.Lock,
        0 => MapProgress.Current,
        _ => MapProgress.Unlock,
    };
}
