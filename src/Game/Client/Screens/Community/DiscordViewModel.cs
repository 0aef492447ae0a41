/*
 * Decides when the invitation to the community is offered, and handles the answer. The box opens
 * by the button or by itself through InviteAfterLevel, and both ways go through the setter of
 * ShowMsgBox, which refuses without a link. What is shown depends on the player's flags and on one
 * mission, whose changes arrive through the handlers that Initialize attaches and Release
 * detaches. Joining claims the reward while JoinNowFlag is set, and its reply opens the reward
 * box.
 */
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Community;

/// <summary>The neighbours' invitation to where the players meet.</summary>
public sealed class DiscordViewModel : BindableObject, IViewModel, IMissionOwner
{
    /// <summary>
    /// The mission that holds the button back. If none is found it stays null, which counts as
    /// done.
    /// </summary>
    private MissionItemModel? missionItemModel;

    public DiscordViewModel()
    {
        DiscordCommand = new RelayCommand(OpenMsgBox);
        JoinUsCommand = new RelayCommand(Join);
        AskLaterCommand = new RelayCommand(AskMeLater);
        CloseCommand = new RelayCommand(() => ShowMsgBox = false);
    }

    /// <summary>There is somewhere to go, and the player has got far enough to care.</summary>
    public bool ShowDiscordBtn => HasLink && missionItemModel is null or { IsDone: true };

    /// <summary>The player has never looked at the invitation.</summary>
    public bool DiscordFlag => Flags.DiscordFlag;

    /// <summary>The player has never followed it.</summary>
    public bool JoinNowFlag => Flags.JoinNowFlag;

    /// <summary>The box is open.</summary>
    public bool ShowMsgBox
    {
        // Nothing is stored here: the message box manager knows whether the box is open, so
        // closing it elsewhere cannot leave a stale value.
        get => MessageBoxManager.Instance.IsOpen(ScreenStates.DiscordMessageBox);
        set
        {
            // A value that changes nothing is ignored, and so is opening without a link. Closing
            // needs no link.
            if (value == ShowMsgBox || (value && !HasLink))
            {
                return;
            }

            if (value)
            {
                MessageBoxManager.Instance.Open(ScreenStates.DiscordMessageBox);
            }
            else
            {
                MessageBoxManager.Instance.Close(ScreenStates.DiscordMessageBox, true, MessageBoxResult.Cancel);
            }
        }
    }

    public ICommand DiscordCommand { get; }

    public ICommand JoinUsCommand { get; }

    public ICommand AskLaterCommand { get; }

    public ICommand CloseCommand { get; }

    private static string Link => Settings.Get<CommunitySettings>("Community").Link;

    private static bool HasLink => Link.StartsWith("https://", StringComparison.OrdinalIgnoreCase);

    private static FlagMessage Flags => PlayerCharacter.Instance.PlayerMsg.FlagState;

    private static IServerService? Server => ClientService.Instance.ServerService;

    public void Initialize()
    {
        Flags.PropertyChanged += OnFlagsChanged;
        ClientService.Instance.ReplyClaimDiscordRewardEvent += OnRewarded;
        missionItemModel = GameStateManager.Instance.TryGetMissionModel(Milestone.Tickets);
        // The field is set first, so that a call of OnMissionStateChange from here on reads the
        // right mission.
        missionItemModel?.SetMissionOwner(this);
    }

    public void Release()
    {
        Flags.PropertyChanged -= OnFlagsChanged;
        ClientService.Instance.ReplyClaimDiscordRewardEvent -= OnRewarded;
        missionItemModel?.SetMissionOwner(null);
    }

    /// <summary>
    /// Called by the mission through IMissionOwner. The button depends on IsDone, which this class
    /// cannot observe otherwise.
    /// </summary>
    public void OnMissionStateChange() => NotifyPropertyChanged(nameof(ShowDiscordBtn));

    /// <summary>A round is finished. After the first one of the second house the invitation comes by itself, once.</summary>
    public void InviteAfterLevel()
    {
        // Read from left to right, so IsTriggered is asked only while JoinNowFlag is set. The link
        // is not tested here but by the setter, when the turn comes.
        if (JoinNowFlag && StoredBool.IsTriggered(Config.DiscordABKey) && PlayerCharacter.Instance.PlayerMsg.LevelState is { Level: 2, Round: 1 })
        {
            Turns.Instance.AskLater(this, () => ShowMsgBox = true);
        }
    }

    private void OpenMsgBox()
    {
        PlayerCharacter.Instance.Report(new commu_data(click: 1));
        if (DiscordFlag)
        {
            Server?.CheckPlayerFlag(PlayerFlagType.Discord);
        }

        ShowMsgBox = true;
    }

    /// <summary>
    /// The claim and the flag go to the server only while JoinNowFlag is set, the claim first. The
    /// link opens each time.
    /// </summary>
    private void Join()
    {
        PlayerCharacter.Instance.Report(new commu_data(commu: 1));
        if (JoinNowFlag)
        {
            Server?.ClaimDiscordReward();
            Server?.CheckPlayerFlag(PlayerFlagType.JoinNow);
        }

        App.Current.Get<Links>().Open(Link);
        ShowMsgBox = false;
    }

    private void AskMeLater()
    {
        PlayerCharacter.Instance.Report(new commu_data(close: 1));
        ShowMsgBox = false;
    }

    /// <summary>
    /// Passes the name on unchanged, which works because DiscordFlag and JoinNowFlag are called the
    /// same here as in FlagMessage. Renaming one side alone would leave the bindings silent.
    /// </summary>
    private void OnFlagsChanged(object sender, string? name) => NotifyPropertyChanged(name);

    /// <summary>Most players get no reward, so that nobody is promised one.</summary>
    private static void OnRewarded(InventoryResult result, RewardReplyMessage? reply)
    {
        if (result == InventoryResult.Success)
        {
            // The amount counts packs of a currency: 3 of an item whose row says 50 are shown as
            // 150. An item without such a row counts once, so 3 stays 3.
            RewardBox.Show([.. (reply?.Rewards ?? []).Select(static reward => new Reward(reward.ItemType, reward.ItemID, reward.Amount * (GameDataSet.Instance.GetCurrencyItemData(reward.ItemID)?.Amount ?? 1)))]);
        }
    }
}
