/*
 * Joins a mission's fixed table row with the message that tells its state and value, which may
 * come later than the model. Texts, progress and sort order are worked out from the two on each
 * read, so nothing has to be kept in step but the notifications. SetMessage attaches a message;
 * from then on its changes run through OnMessageChanged to bindings, the red point, the owner and
 * the callback. Release ends the subscriptions.
 */
using System.Globalization;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A mission as screens show it: its row, and how far the player has come.</summary>
public sealed class MissionItemModel : BindableObject, IComparable<MissionItemModel>
{
    private const float AlmostNothing = 0.001f;

    private IMissionOwner? owner;

    public MissionItemModel(MissionItemData data, MissionMessage? message = null)
    {
        NestData = data;
        // The localization singleton holds this model through the handler until Release takes it
        // off.
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        RewardList = [.. data.GetRewards().Select(reward => new RewardItemModel(reward) { DetailIconName = data.RewardDetailIcon })];
        // No owner or callback can be set yet, so a message given here reaches neither of them.
        SetMessage(message);
    }

    public MissionItemData NestData { get; }

    /// <summary>None until the server has told of it.</summary>
    public MissionMessage? NestMessage { get; private set; }

    public int MissionID => NestData.MissionID;

    public string IconName => NestData.IconName;

    public MissionState State => NestMessage?.State ?? MissionState.Lock;

    public bool Completed => State == MissionState.Completed;

    /// <summary>Whether what hangs on the mission is open.</summary>
    public bool IsDone => State is MissionState.Completed or MissionState.Claimed;

    public string Name => Localization.Instance.Format(NestData.AchievmentName, TargetValue);

    public long TargetValue => NestData.TargetValue;

    public long DisPlayTargetValue => NestData.DisPlayTargetValue;

    public long CurrentValue => NestMessage?.CurrentValue ?? 0;

    /// <summary>
    /// Below the target the real value is shown; from the target on, the display target stands on
    /// both sides. With both targets at 5, a value of 7 reads 5/5.
    /// </summary>
    public string ProgressDesc => string.Create(CultureInfo.InvariantCulture, $"{(CurrentValue < TargetValue ? CurrentValue : DisPlayTargetValue)}/{DisPlayTargetValue}");

    /// <summary>For a bar; may pass 1.</summary>
    public float Progress
    {
        get
        {
            // Only Completed is a full bar by rule; a claimed mission goes on to the calculation
            // below.
            if (Completed)
            {
                return 1;
            }

            // A mission not begun gets a sliver instead of 0, and a target of 0 never becomes a
            // divisor.
            if (CurrentValue <= 0 || TargetValue == 0)
            {
                return AlmostNothing;
            }

            // Equal missions know only 0 or 1, as being near the number counts for nothing. Others
            // give the share: 20 of 50 is 0.4, 60 of 50 is 1.2. The cast comes before the
            // division, or whole numbers would make 20 of 50 a 0.
            return GameDataSet.Instance.GetKPIConfig(NestData.Type)?.Function == KPICompleteFunction.Equal
                ? CurrentValue == TargetValue ? 1 : 0
                : (float)CurrentValue / TargetValue;
        }
    }

    /// <summary>
    /// A text with {1} takes the current value as {0} and the target as {1}; without {1}, {0} is
    /// the target. A missing or empty text yields the key with a notice.
    /// </summary>
    public string Description => Format(NestData.Description);

    public string ShorDesc => Format(NestData.ShortDesc);

    public ObservableList<RewardItemModel> RewardList { get; }

    public RewardItemModel? MainReward => RewardList.FirstOrDefault();

    public int MainRewardCount => MainReward?.Amount ?? 0;

    public ICommand? SelectCommand { get; set; }

    public Action? OnMissionStateChanged { get; set; }

    public void SetMissionOwner(IMissionOwner? newOwner) => owner = newOwner;

    public void SetMessage(MissionMessage? message)
    {
        // Null leaves the present message and its subscription in place.
        if (message == null)
        {
            return;
        }

        if (NestMessage != null)
        {
            // The old message must let go first, or it would still raise changes here after being
            // replaced. It also keeps a message that is set twice from being heard twice.
            NestMessage.PropertyChanged -= OnMessageChanged;
        }

        NestMessage = message;
        message.PropertyChanged += OnMessageChanged;
        NotifyAllPropertiesChanged();
        owner?.OnMissionStateChange();
        OnMissionStateChanged?.Invoke();
    }

    public void Release()
    {
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        if (NestMessage != null)
        {
            NestMessage.PropertyChanged -= OnMessageChanged;
        }
    }

    /// <summary>Calls attention to it while there is something to claim.</summary>
    public void RefreshRedPoint()
    {
        var kind = RedPointOf(NestData.Category);
        if (kind != RedPointType.None)
        {
            // Completed is passed even when false, so that leaving that state, as by claiming, is
            // reported under the same mission number.
            RedPointViewModel.Current?.Mark(kind, MissionID.ToString(CultureInfo.InvariantCulture), Completed);
        }
    }

    /// <summary>What can be claimed comes first, what was claimed last, the furthest before the others.</summary>
    public int CompareTo(MissionItemModel? other) => other == null ? -1 : Rank(other).CompareTo(Rank(this));

    /// <summary>
    /// Tuples compare by state first and by progress only within a state. CompareTo puts the
    /// other's rank on the left to turn the order round: completed (2) against claimed (0) gives -1
    /// and comes first.
    /// </summary>
    private static (int State, float Progress) Rank(MissionItemModel model) => (model.State switch
    {
        MissionState.Claimed => 0,
        MissionState.Completed => 2,
        _ => 1,
    }, model.Progress);

    private static RedPointType RedPointOf(MissionCategory category) => category switch
    {
        MissionCategory.Main => RedPointType.MainMissionReward,
        MissionCategory.Achievement => RedPointType.AchievementMission,
        MissionCategory.Daily or MissionCategory.Activity => RedPointType.DailyMission,
        MissionCategory.BattlePath => RedPointType.BattlePath,
        _ => RedPointType.None,
    };

    /// <summary>Texts name the target by {0} or {1}.</summary>
    private string Format(string key) => Localization.Instance.Get(key) is { Length: > 0 } text
        ? text.Contains("{1}", StringComparison.Ordinal)
            ? string.Format(Localization.Instance.CurrentCulture, text, CurrentValue, TargetValue)
            : string.Format(Localization.Instance.CurrentCulture, text, TargetValue)
        : $"{key} Please confirm mission description had been configured";

    private void OnMessageChanged(object sender, string? name)
    {
        // The name goes through unchanged, which works because State and CurrentValue are called
        // the same on both sides; properties derived from them need their own notices below.
        NotifyPropertyChanged(name);
        if (name == nameof(MissionMessage.CurrentValue))
        {
            NotifyPropertyChanged(nameof(ProgressDesc));
            NotifyPropertyChanged(nameof(Progress));
        }
        else if (name == nameof(MissionMessage.State))
        {
            NotifyPropertyChanged(nameof(Completed));
            NotifyPropertyChanged(nameof(IsDone));
            RefreshRedPoint();
            owner?.OnMissionStateChange();
            OnMissionStateChanged?.Invoke();
        }
    }
}
