using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>People fetch sacks and mushrooms without being asked.</summary>
public sealed class AutoCollectAndKillViewModel : BoostViewModel
{
    private MissionItemModel? unlockMission;

    public AutoCollectAndKillViewModel() : base(AdCategory.AutoCollectAndKill, TimeSpan.FromMinutes(Config.MaxAutoCollectMinutes), static ends => ends.AutoCollectDate) => CloseCommand = new RelayCommand(CloseOffer);

    /// <summary>The offer is there once a certain room stands.</summary>
    public bool IsUnlocked => AdvertisementItem is { NestData.AdEnable: true } && unlockMission is { IsDone: true };

    public ICommand CloseCommand { get; }

    public override void Initialize()
    {
        base.Initialize();
        unlockMission = GameStateManager.Instance.TryGetMissionModel(Milestone.Toys);
        unlockMission?.PropertyChanged += OnMissionChanged;
    }

    public override void Release()
    {
        base.Release();
        unlockMission?.PropertyChanged -= OnMissionChanged;
    }

    /// <summary>Everybody has left: in another house the boost begins anew. From a side trip they only come home.</summary>
    public void AutoTimeOver()
    {
        if (IsRunning && PlayerCharacter.Instance.PlayerMsg.LevelState is { State: LevelState.InMain } level && GameDataSet.Instance.GetLevelData(level.ItemID) is { ChapterChange: true })
        {
            ClientService.Instance.ServerService?.StopAutoCollectTime();
        }
    }

    protected override void CloseOffer() => MessageBoxManager.Instance.CloseIfOpen(ScreenStates.AutoMissionMessageBox);

    private void OnMissionChanged(object sender, string? name) => NotifyPropertyChanged(nameof(IsUnlocked));
}
