using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A stage of the battles as screens show it: its row, and whether the player has come so far.</summary>
public sealed class ChallengeMissionItemModel : BindableObject
{
    public ChallengeMissionItemModel(ChallengeMissionData data, ChallengeMissionItem message)
    {
        (NestData, NestMessage) = (data, message);
        message.PropertyChanged += OnMessageChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public ChallengeMissionData NestData { get; }

    public ChallengeMissionItem NestMessage { get; }

    /// <summary>It has become open; the screen then goes to it.</summary>
    public Action<ChallengeMissionItemModel>? Opened { get; set; }

    public string? Name => Localization.Instance.Get(NestData.Name);

    public string? Title => Localization.Instance.Get(NestData.Title);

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

        NotifyPropertyChanged(nameof(State));
        NotifyPropertyChanged(nameof(ViewState));
        if (State == MissionState.Uncompleted)
        {
            Opened?.Invoke(this);
        }
    }
}
