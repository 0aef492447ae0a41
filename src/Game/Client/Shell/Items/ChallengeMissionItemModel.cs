using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A stage of the battles as screens show it: its row, and whether the player has come so far.</summary>
public sealed class ChallengeMissionItemModel : BindableObject, IDynamicSizeViewItem
{
    public ChallengeMissionItemModel(ChallengeMissionData data, ChallengeMissionItem message)
    {
        (NestData, NestMessage) = (data, message);
        BossIconName = GameDataSet.Instance.GetMissionConfigData(data.SceneConfig)?.EnemyList
            .Select(static id => GameDataSet.Instance.GetEnemyData(id)).FirstOrDefault(static enemy => enemy is { Type: EnemyType.Boss })?.IconName ?? "";
        message.PropertyChanged += OnMessageChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public ChallengeMissionData NestData { get; }

    public ChallengeMissionItem NestMessage { get; }

    /// <summary>It has become open; the screen then goes to it.</summary>
    public Action<ChallengeMissionItemModel>? Opened { get; set; }

    public string? Name => Localization.Instance.Get(NestData.Name);

    public string? Title => Localization.Instance.Get(NestData.Title);

    /// <summary>The street or other place where it is fought.</summary>
    public string? PlaceName => Localization.Instance.Get($"Place.{NestData.IconName}");

    public string PlaceIconName => NestData.IconName;

    /// <summary>Which stage of its place it is, from 1 on.</summary>
    public int Number { get; set => SetProperty(ref field, value); }

    public bool IsFirst => Number == 1;

    public int Index => NestData.Index;

    /// <summary>The squad would set out for this one.</summary>
    public bool IsCurrent
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(IsAhead));
            }
        }
    }

    public bool IsWon => State is MissionState.Completed or MissionState.Claimed;

    public bool IsAhead => !IsCurrent && !IsWon;

    /// <summary>It leaves a chest.</summary>
    public bool HasTreasure => !IsWon && NestData.TreasureConfigID.Length > 0;

    /// <summary>Face of the boss, if one waits there.</summary>
    public string BossIconName { get; }

    public bool HasBoss => BossIconName.Length > 0;

    /// <summary>The first stage of a place has room for its name.</summary>
    public int ItemSizeIndex => IsFirst ? 1 : 0;

    public Action? OnItemSizeChanged { get; set; }

    /// <summary>The player's house is not so far yet, whatever the battles before it say.</summary>
    public bool Locked
    {
        get
        {
            var house = PlayerCharacter.Instance.PlayerMsg.LevelState;
            return (house.Level, house.Round).CompareTo((NestData.Level, NestData.Round)) < 0;
        }
    }

    public MissionState State => NestMessage.State;

    public MissionState ViewState => Locked ? MissionState.Lock : State;

    /// <summary>The last one of its list.</summary>
    public bool LastOne { get; set => SetProperty(ref field, value); }

    public ICommand? StartBattleCommand { get; set; }

    public void Release()
    {
        NestMessage.PropertyChanged -= OnMessageChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
    }

    /// <summary>The player has come to another level.</summary>
    public void RefreshState()
    {
        NotifyPropertyChanged(nameof(Locked));
        NotifyPropertyChanged(nameof(ViewState));
    }

    private void OnMessageChanged(object sender, string? name)
    {
        if (name != nameof(ChallengeMissionItem.State))
        {
            return;
        }

        NotifyAllPropertiesChanged();
        if (State == MissionState.Uncompleted)
        {
            Opened?.Invoke(this);
        }
    }
}
