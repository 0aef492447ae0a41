/*
 * Lists the missions of the current round and leads each claim from the tap to the sorted list.
 * LoadData builds the rows from the tables and the saved missions, and runs again when the level's
 * ItemID changes. A claim goes from the row's command through Claim to the server service; the
 * reply reaches OnClaimed, which starts the flight, and OnRewardReached ends it. While isClaiming
 * (waiting for the reply) or IgnoreInput (in flight) is set, a change of a mission's state does
 * not sort the list. Initialize needs its Release, which takes the handlers off again.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Progress;

/// <summary>The missions of the round: what is done, what can be claimed, and a banner when one comes true.</summary>
public sealed class BuildingProgressViewModel : BindableObject, IViewModel
{
    private const double BannerTime = 3;

    /// <summary>
    /// Null when there is no progress data for the level's ItemID: ChapterTitle and IconName are
    /// then empty, and no mission is listed.
    /// </summary>
    private BuildingProgressData? curData;
    private Routine? banner;
    private Routine? sorting;
    /// <summary>
    /// Set from the tap until the reply, so that a second tap meanwhile sends no second request.
    /// </summary>
    private bool isClaiming;

    public BuildingProgressViewModel() => CloseCommand = new RelayCommand(() => ScreenManagerEx.Instance.PopState());

    /// <summary>What can be claimed comes first, what has been claimed last.</summary>
    public ObservableList<ProgressMissionModel> CurMissionItemModels { get; } = [];

    public string ChapterTitle => curData?.ChapterTitle ?? "";

    public string? TitleName => Localization.Instance.Get(curData?.ChapterName);

    public string? Description => Localization.Instance.Get(curData?.MissionDescription);

    public string IconName => curData?.IconName ?? "";

    /// <summary>Share of the missions that have come true, from 0 to 1.</summary>
    public float TaskProgress => CurMissionItemModels.Count == 0 ? 0 : CurMissionItemModels.Count(model => model.Mission.IsDone) / (float)CurMissionItemModels.Count;

    public string TaskProgressDesc => ValueText.Percent(TaskProgress);

    public bool ShowComplete { get; private set => SetProperty(ref field, value); }

    /// <summary>What has just come true.</summary>
    public string CompleteName { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>A reward is on its way; the list stays as it is until it has arrived, and the next one can be claimed.</summary>
    public bool IgnoreInput { get; private set => SetProperty(ref field, value); }

    public bool ShowRedPoint => Level.State == LevelState.InMain;

    public ICommand CloseCommand { get; }

    private static LevelMessage Level => PlayerCharacter.Instance.PlayerMsg.LevelState;

    public void Initialize()
    {
        ClientService.Instance.ReplyClaimMainMissionRewardEvent += OnClaimed;
        Level.PropertyChanged += OnLevelChanged;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        ScreenManagerEx.Instance.RegisterStateEvent(ScreenStates.BuildProgressMenu, static () => TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.BuildingProgress), null);
        LoadData();
    }

    public void Release()
    {
        ClientService.Instance.ReplyClaimMainMissionRewardEvent -= OnClaimed;
        Level.PropertyChanged -= OnLevelChanged;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        Clear();
    }

    /// <summary>Lists the missions of the round that the player is in.</summary>
    public void LoadData()
    {
        // The old rows go first, and with them both flags, so that a claim left open in the last
        // round does not block this one.
        Clear();
        RedPointViewModel.Current?.ClearRedPoint(RedPointType.MainMissionReward);
        curData = GameDataSet.Instance.GetBuildingProgressData(Level.ItemID);
        foreach (var id in curData?.MissionID ?? [])
        {
            if (GameDataSet.Instance.GetMainMissionData(id) is { } row)
            {
                var mission = new MissionItemModel(row, GameStateManager.Instance.StateMsg.MainMissions.GetValueOrDefault(id));
                mission.OnMissionStateChanged = () => OnMissionStateChanged(mission);
                mission.RefreshRedPoint();
                CurMissionItemModels.Add(new ProgressMissionModel(mission, Claim, OnRewardReached));
            }
        }

        CurMissionItemModels.Sort();
        NotifyAllPropertiesChanged();
    }

    private void Clear()
    {
        foreach (var model in CurMissionItemModels)
        {
            model.Mission.Release();
        }

        CurMissionItemModels.Clear();
        (IgnoreInput, isClaiming) = (false, false);
    }

    private void OnLevelChanged(object sender, string? name)
    {
        // Another ItemID brings other missions, so the whole list is built anew; a change of State
        // touches only ShowRedPoint.
        if (name == nameof(LevelMessage.ItemID))
        {
            LoadData();
        }
        else if (name == nameof(LevelMessage.State))
        {
            NotifyPropertyChanged(nameof(ShowRedPoint));
        }
    }

    private void OnLanguageChanged()
    {
        NotifyAllPropertiesChanged();
        foreach (var model in CurMissionItemModels)
        {
            // The rows do not listen for the language themselves, and their descriptions are put
            // together when read, so they must be told.
            model.PublicNotifyAllPropertiesChanged();
        }
    }

    private void OnMissionStateChanged(MissionItemModel mission)
    {
        // Both values are worked out from the list and have no setter to announce them. With 3 of
        // 4 missions done the share is 0.75.
        NotifyPropertyChanged(nameof(TaskProgress));
        NotifyPropertyChanged(nameof(TaskProgressDesc));
        // Rows must not move while a claim is out or its reward flies; OnRewardReached catches up
        // on the sorting.
        if (!IgnoreInput && !isClaiming)
        {
            CurMissionItemModels.Sort();
        }

        if (mission.Completed)
        {
            MissionComplete(mission);
            PlayerCharacter.Instance.Report(new quest(mission.MissionID));
        }
    }

    private void MissionComplete(MissionItemModel mission)
    {
        CompleteName = mission.Name;
        ShowComplete = true;
        // The timer of an earlier banner must go: if a second mission came true 2 seconds after
        // the first, the old timer would hide its banner after 1 second instead of 3.
        banner?.Stop();
        banner = TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(() => ShowComplete = false, BannerTime));
    }

    private void Claim(ProgressMissionModel model)
    {
        if (!isClaiming)
        {
            isClaiming = true;
            ClientService.Instance.ServerService?.ClaimMainMissionReward(model.MissionID);
        }
    }

    private void OnClaimed(int missionID, InventoryResult result, RewardReplyMessage? reply)
    {
        // Cleared on failure too, so that the player can try again.
        isClaiming = false;
        // Without rewards nothing would fly, so no arrival would ever clear IgnoreInput; it is
        // therefore set only when there is something to send.
        if (result == InventoryResult.Success && reply is { Rewards.Count: > 0 } && CurMissionItemModels.FirstOrDefault(model => model.MissionID == missionID) is { } claimed)
        {
            IgnoreInput = true;
            claimed.FlyItem(reply.Rewards);
        }
    }

    private void OnRewardReached()
    {
        IgnoreInput = false;
        // A sort that still waits is replaced, so that one at most is pending.
        sorting?.Stop();
        sorting = TimeService.Instance?.StartTask(SortWhenNobodyTaps());
    }

    private IEnumerator<Wait> SortWhenNobodyTaps()
    {
        // Sorting during a tap could slide another row under the finger.
        yield return Wait.Until(static () => !App.Current.Get<EventSystem>().IsTapping);
        CurMissionItemModels.Sort();
    }
}
