/*
 * Keeps the lists of daily missions and chests in step with the player's state, and sends claims
 * for both to the server. Initialize fills the lists and then subscribes; from there the
 * collection, the points, the server's replies, the language and a tick each second drive the
 * updates. Claim only sends a request: the outcome arrives in OnMissionClaimed or OnChestClaimed,
 * while a mission's own state change re-sorts the list through the callback given to it in Add.
 * Release undoes the subscriptions and must run before Initialize is called again.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Missions;

/// <summary>The missions of the day, and the chests that open with the points for them.</summary>
public sealed class DailyMissionViewModel : BindableObject, IViewModel
{
    /// <summary>Seconds to read what was brought along.</summary>
    private const float PaidTime = 4;

    /// <summary>
    /// Holds the same models as DailyMissions, by mission ID. Add and Remove change both together;
    /// a model in only one of them would be missed by later updates.
    /// </summary>
    private readonly Dictionary<int, DailyMissionItemModel> dailyMissionDic = [];
    /// <summary>
    /// True from sending a mission claim until its reply. It is shared by all missions: with two
    /// completed, claiming one makes CanClaim false for both, so a second tap or the commercial
    /// button can't send another request meanwhile.
    /// </summary>
    private bool isClaiming;

    public DailyMissionViewModel()
    {
        EnterMenuCommand = new RelayCommand(EnterMenu);
        CloseCommand = new RelayCommand(CloseMenu);
    }

    /// <summary>What can be claimed comes first, what has been claimed last.</summary>
    public ObservableList<DailyMissionItemModel> DailyMissions { get; } = [];

    public ObservableList<ActivityItemModel> ActivityRewardModels { get; } = [];

    /// <summary>The mission whose reward is shown.</summary>
    public DailyMissionItemModel? CurModel { get; private set => SetProperty(ref field, value); }

    /// <summary>How long until there are new missions.</summary>
    public string NextDesc => TimeUtility.Countdown(TimeUtility.LeftToday);

    public ICommand EnterMenuCommand { get; }

    public ICommand CloseCommand { get; }

    private static StateMessage State => GameStateManager.Instance.StateMsg;

    private static SignStateMessage Points => PlayerCharacter.Instance.PlayerMsg.SignState;

    private static ClientService Client => ClientService.Instance;

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    /// <summary>
    /// Each subscription here has its counterpart in Release; add new ones in both places, or the
    /// sources go on calling this model after it was released.
    /// </summary>
    public void Initialize()
    {
        LoadData();
        State.DailyMissions.CollectionChanged += OnMissionsChanged;
        Points.PropertyChanged += OnPointsChanged;
        Client.ReplyClaimDailyMissionRewardEvent += OnMissionClaimed;
        Client.ReplyClaimActivityRewardEvent += OnChestClaimed;
        Client.PaidUnclaimedEvent += OnPaidUnclaimed;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        TimeService.Instance?.OnSecondEvent += OnSecond;
    }

    public void Release()
    {
        State.DailyMissions.CollectionChanged -= OnMissionsChanged;
        Points.PropertyChanged -= OnPointsChanged;
        Client.ReplyClaimDailyMissionRewardEvent -= OnMissionClaimed;
        Client.ReplyClaimActivityRewardEvent -= OnChestClaimed;
        Client.PaidUnclaimedEvent -= OnPaidUnclaimed;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        TimeService.Instance?.OnSecondEvent -= OnSecond;
        // The models are released before the lists are cleared, because each holds a subscription
        // or callback of its own that could no longer be reached afterwards.
        foreach (var mission in DailyMissions)
        {
            mission.Release();
        }

        foreach (var chest in ActivityRewardModels)
        {
            chest.Release();
        }

        DailyMissions.Clear();
        dailyMissionDic.Clear();
        ActivityRewardModels.Clear();
    }

    public void DailyMissionSort() => DailyMissions.Sort();

    private static void EnterMenu()
    {
        ScreenManagerEx.Instance.PushState(ScreenStates.DailyMissionMenu);
        PlayerCharacter.Instance.Report(new daily(click: 1));
    }

    private static void CloseMenu() => ScreenManagerEx.Instance.PopState();

    private static void CloseDetail() => Boxes.CloseIfOpen(ScreenStates.DailyRewardMessageBox);

    private void LoadData()
    {
        // A state whose ID has no row in the table gets no chest.
        foreach (var (id, message) in State.ActivityStates)
        {
            if (GameDataSet.Instance.GetActivityRewardData(id) is { } row)
            {
                var chest = new ActivityItemModel(row, message);
                // The state is read when the command is asked, not when it is made, so the chest
                // opens for claiming as soon as its message says Completed.
                chest.ClaimCommand = new RelayCommand(() => Client.ServerService?.ClaimActivityReward(chest.ItemID), () => chest.State == MissionState.Completed);
                ActivityRewardModels.Add(chest);
            }
        }

        ActivityRewardModels.Sort();
        foreach (var message in State.DailyMissions.Values)
        {
            Add(message);
        }

        DailyMissionSort();
    }

    private void Add(MissionMessage message)
    {
        // A mission already known keeps its model and only takes the new message. Bindings and
        // commands stay valid, and the dictionary's Add below, which throws on a duplicate key,
        // isn't reached.
        if (dailyMissionDic.TryGetValue(message.MissionID, out var known))
        {
            known.SetMessage(message);
            return;
        }

        if (GameDataSet.Instance.GetDailyMissionData(message.MissionID) is not { } row)
        {
            return;
        }

        // The sort is handed over as the callback for state changes, so a mission that becomes
        // claimable moves to its new place without anyone here watching it.
        var mission = new DailyMissionItemModel(row, message, DailyMissionSort);
        mission.ShowDetailCommand = new RelayCommand(() => ShowDetail(mission));
        mission.GoCommand = new RelayCommand(() =>
        {
            CloseCommand.Execute();
            ToastController.Instance.Show(mission.MissionDesc);
        });
        mission.ClaimCommand = new RelayCommand(() => Claim(mission, viewAd: false), () => CanClaim(mission));
        mission.AdClaimCommand = new RelayCommand(() => Claim(mission, viewAd: true), () => CanClaim(mission));
        DailyMissions.Add(mission);
        dailyMissionDic.Add(mission.MissionID, mission);
    }

    private void Remove(int missionID)
    {
        // An unknown ID is passed over. Otherwise the model is released first, then leaves the
        // list, and the detail box closes if it was this mission that was chosen for it last.
        if (dailyMissionDic.Remove(missionID, out var mission))
        {
            mission.Release();
            DailyMissions.Remove(mission);
            if (CurModel == mission)
            {
                CloseDetail();
            }
        }
    }

    private void ShowDetail(DailyMissionItemModel mission)
    {
        // Set before the box opens, so that the box finds its mission.
        CurModel = mission;
        Boxes.Open(ScreenStates.DailyRewardMessageBox);
    }

    private bool CanClaim(DailyMissionItemModel mission) => !isClaiming && mission.State == MissionState.Completed;

    private void Claim(DailyMissionItemModel mission, bool viewAd)
    {
        // Raised before the request goes out, so that even a reply that came at once would find it
        // set and clear it.
        isClaiming = true;
        PlayerCharacter.Instance.Report(new daily(questid: mission.MissionID));
        Client.ServerService?.ClaimDailyMissionReward(mission.MissionID, viewAd);
    }

    private void OnMissionClaimed(int missionID, InventoryResult result, RewardReplyMessage? reply)
    {
        // Cleared whatever the result, or a failed claim would block every mission. Success and a
        // failed commercial also close the detail box; other results leave it open.
        isClaiming = false;
        if (result == InventoryResult.Success)
        {
            DailyMissionSort();
            // CurModel is null as long as no detail was opened, since a claim doesn't need the
            // box; then no reward effect plays.
            CurModel?.CurReward?.CollectTrigger.Invoke(PlayableAction.Play);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.GetDiamond);
            CloseDetail();
        }
        else if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance.ShowViewFailed();
            CloseDetail();
        }
    }

    private void OnChestClaimed(string itemID, InventoryResult result, RewardReplyMessage? reply)
    {
        if (result == InventoryResult.Success)
        {
            GameAudioManager.Instance.PlaySingleAudio(AudioName.ChestOpen);
            // A success without a reply opens the box with an empty list.
            RewardBox.Show(reply?.Rewards ?? []);
        }
    }

    /// <summary>What was left lying in the last round comes along; the player hears of it as soon as he has arrived.</summary>
    private void OnPaidUnclaimed(RewardReplyMessage reply)
    {
        // The list of rewards is put together now, from the reply, but the sentence around it only
        // when the toast is shown, in the language set by then.
        var list = string.Join("  ", reply.Rewards.Select(static reward => new RewardItemModel(reward).RewardDesc));
        Turns.Instance.Ask(
            this,
            () => ToastController.Instance.ShowInPassing(Localization.Instance.Format("Missions.BroughtAlong", list), PaidTime),
            static () => SceneSwitchController.Instance.IsReady);
    }

    private void OnMissionsChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        switch (change.Action)
        {
            case NotifyCollectionChangedAction.Add:
                foreach (KeyValuePair<int, MissionMessage> entry in change.NewItems!)
                {
                    Add(entry.Value);
                }

                // Sorted once after the whole batch, not for each mission. Removal below needs no
                // sort, as the rest keep their order.
                DailyMissionSort();
                break;
            case NotifyCollectionChangedAction.Remove:
                foreach (KeyValuePair<int, MissionMessage> entry in change.OldItems!)
                {
                    Remove(entry.Key);
                }

                break;
        }
    }

    private void OnPointsChanged(object sender, string? name)
    {
        // Other changes of the sign state don't move the bar. A change of points is passed to all
        // chests, since each fills its own stretch.
        if (name == nameof(SignStateMessage.ActivityValue))
        {
            foreach (var chest in ActivityRewardModels)
            {
                chest.RefreshActivity();
            }
        }
    }

    private void OnLanguageChanged()
    {
        foreach (var mission in DailyMissions)
        {
            mission.LanguageChanged();
        }
    }

    private void OnSecond()
    {
        // NextDesc is worked out from the clock on each read and has no setter to announce it, so
        // the tick does, but only while this menu is on top.
        if (ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.DailyMissionMenu)
        {
            NotifyPropertyChanged(nameof(NextDesc));
        }
    }
}
