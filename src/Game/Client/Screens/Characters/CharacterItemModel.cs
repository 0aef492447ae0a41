using System.Globalization;
using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Service;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>Somebody whom the player has or can have: row, record, and what he is doing in the house.</summary>
public sealed class CharacterItemModel : BindableObject
{
    public CharacterItemModel(CharacterData data, CharacterItem message)
    {
        (NestData, NestMessage) = (data, message);
        message.PropertyChanged += OnRecordChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public CharacterData NestData { get; }

    public CharacterItem NestMessage { get; }

    /// <summary>His body in the level, if he is there.</summary>
    public CharacterEntity? characterEntity { get; set; }

    public event Action<CharacterState>? OnStateChanged;

    public string ItemID => NestData.ItemID;

    public CharacterState State => NestMessage.State;

    public bool Unlocked => State > CharacterState.Lock;

    public string? Name => Unlocked ? Localization.Instance.Get(NestData.Name) : "???";

    public string? Description => Unlocked ? Localization.Instance.Get(NestData.Description) : "??????";

    public string IconName => Unlocked ? NestData.IconName : "";

    public string Picture => Unlocked ? NestData.Picture : "";

    public string? UnlockOptionDesc => Localization.Instance.Get(NestData.UnlockOption);

    public bool IsLead => NestData.IsLead;

    public bool CanJoinBattle => NestData.CanJoinBattle;

    public CharacterCategory CharacterCategory => NestData.Category;

    public int Level => NestMessage.Level;

    /// <summary>What he is busy with, for the bubble over his head.</summary>
    public TaskType CurTaskType
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(IsBusy));
            }
        }
    }

    public bool IsBusy => CurTaskType is not (TaskType.None or TaskType.Sleep);

    /// <summary>From 0 to 1.</summary>
    public float TaskProgress
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(TaskProgressDesc));
            }
        }
    }

    public string TaskProgressDesc => string.Create(CultureInfo.InvariantCulture, $"{(int)(TaskProgress * 100)}%");

    public string TaskIconName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Where he appears on the screen; far off it when he is not in the level.</summary>
    public Vector2 ScreenPos => characterEntity.Alive() is { } body && SceneCameraController.Instance is { } camera
        ? camera.ToScreen(body.root!.Position + body.uiOffset)
        : SceneCameraController.OffScreen;

    public void UnlockCharacter()
    {
        if (!Unlocked)
        {
            ClientService.Instance.ServerService?.UnlockCharacter(ItemID);
        }
    }

    public void RefreshScreenPos()
    {
        if (CurTaskType != TaskType.None)
        {
            NotifyPropertyChanged(nameof(ScreenPos));
        }
    }

    public void Release()
    {
        NestMessage.PropertyChanged -= OnRecordChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        characterEntity = null;
    }

    private void OnRecordChanged(object sender, string? name)
    {
        NotifyAllPropertiesChanged();
        if (name == nameof(CharacterItem.State))
        {
            OnStateChanged?.Invoke(State);
        }
    }
}
