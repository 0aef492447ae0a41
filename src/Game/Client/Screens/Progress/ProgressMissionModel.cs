/*
 * Wraps one mission for its row in the list. It hands a claim to the owner through one callback,
 * sends the rewards flying once the owner calls FlyItem, and reports their arrival through the
 * other callback. CompareTo gives the order by which the owner sorts.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Progress;

/// <summary>A mission of the round in its list, with what the player gets for it.</summary>
public sealed class ProgressMissionModel(MissionItemModel mission, Action<ProgressMissionModel> claim, Action reached) : BindableObject, IComparable<ProgressMissionModel>
{
    public MissionItemModel Mission { get; } = mission;

    public int MissionID => Mission.MissionID;

    public string Description => Localization.Instance.Format(TranslationID.FloorMenu_Build, Mission.Name);

    public ObservableList<RewardItemModel> CurRewardItemModels => Mission.RewardList;

    public ICommand ClaimCommand => field ??= new RelayCommand(() => claim(this), () => Mission.Completed);

    /// <summary>Lets the reward fly to <see cref="TargetType"/>.</summary>
    public PlayableTrigger GetRewardTrigger { get; } = new();

    public TargetType TargetType { get; private set => SetProperty(ref field, value); }

    /// <summary>The picture of what flies.</summary>
    public string FlyingIcon { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Set by the view when the reward has arrived.</summary>
    public bool RewardReach
    {
        get;
        set
        {
            // Only the step from false to true reports an arrival, so the value must go back to
            // false before the next one can count.
            if (SetProperty(ref field, value) && value)
            {
                reached();
            }
        }
    }

    public void FlyItem(IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards)
        {
            var model = new RewardItemModel(reward);
            (TargetType, FlyingIcon) = (model.TargetType, model.IconName ?? "");
            // Comes after target and icon are set, as the trigger itself carries neither.
            GetRewardTrigger.Invoke(PlayableAction.Play);
        }
    }

    public int CompareTo(ProgressMissionModel? other) => other == null ? -1 : Rank(this).CompareTo(Rank(other));

    /// <summary>
    /// Tuples compare State first and Place only on a tie: a completed mission with SortOrder 9 is
    /// (0, 9) and stands before an unfinished one with SortOrder 1, which is (1, 1).
    /// </summary>
    private static (int State, int Place) Rank(ProgressMissionModel model) => (model.Mission.State switch
    {
        MissionState.Completed => 0,
        MissionState.Claimed => 2,
        _ => 1,
    }, model.Mission.NestData.SortOrder);
}
