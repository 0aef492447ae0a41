using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>Who fights, and who leads them.</summary>
public sealed partial class ChallengeMissionViewModel
{
    private readonly BattleRequestMessage request = new();
    private CharacterItemModel? cacheSelectCaptain;
    private MenuType menuType;

    /// <summary>Everybody who can fight; <see cref="CollectionView"/> shows those whom the player has met.</summary>
    public ObservableList<CharacterItemModel> Members { get; } = [];

    /// <summary>Those who do, in the order in which they were chosen.</summary>
    public ObservableList<CharacterItemModel> TeamMembers { get; } = [];

    public CharacterItemModel? CaptainModel { get; private set => SetProperty(ref field, value); }

    public ICollectionView? CollectionView
    {
        get;
        set
        {
            field?.Sort = null;
            if (SetProperty(ref field, value) && value != null)
            {
                value.Filter = static item => item is CharacterItemModel { Unlocked: true };
                value.Refresh();
            }
        }
    }

    public string MemberNumDesc => $"{TeamMembers.Count}/{CurModel?.NestData.CharacterNum}";

    public string TotalPower => $"{TeamPower}";

    /// <summary>The squad is at least as strong as those who wait for it.</summary>
    public bool IsStronger => TeamPower >= EnemyPower;

    /// <summary>Somebody could join the team.</summary>
    public bool HasRoom => TeamMembers.Count < TeamSize && Members.Any(static member => member is { Unlocked: true, JoinBattle: false });

    /// <summary>Somebody was tapped for whom the team has no place.</summary>
    public PlayableTrigger TeamFullTrigger { get; } = new();

    public ICommand FormationCommand { get; }

    public ICommand CaptainCommand { get; }

    public ICommand ExitMsgBoxCommand { get; }

    public ICommand ConfirmCaptainCommand { get; }

    public ICommand CancelCaptainCommand { get; }

    private long TeamPower => TeamMembers.Sum(static member => member.Power);

    private int TeamSize => CurModel?.NestData.CharacterNum ?? 0;

    private void LoadMember()
    {
        Members.Clear();
        foreach (var model in BagManager.Instance.CharacterItemModels.Values.Where(static model => model.CanJoinBattle))
        {
            model.CaptainSelectCommand = new RelayCommand(() => SelectCaptain(model));
            model.BattleSelectCommand = new RelayCommand(() => SelectMember(model));
            model.OnStateChanged += OnMemberStateChanged;
            model.PropertyChanged += OnMemberChanged;
            Members.Add(model);
        }

        HookMembers.AddRange([new HookMemberItemModel(), new HookMemberItemModel(), new HookMemberItemModel()]);
        RestoreTeam();
        CheckMemberLockSelect();
        RefreshHookMembers();
        GetMaxHookTime();
    }

    private void ReleaseMembers()
    {
        foreach (var member in Members)
        {
            member.OnStateChanged -= OnMemberStateChanged;
            member.PropertyChanged -= OnMemberChanged;
        }

        Members.Clear();
    }

    /// <summary>Puts the saved team together, the captain first. Somebody who is not there any more leaves a gap.</summary>
    private void RestoreTeam()
    {
        if (TeamMembers.Count > 0)
        {
            return;
        }

        foreach (var id in new[] { BattleState.CaptainID, BattleState.MemberA, BattleState.MemberB })
        {
            if (TeamMembers.Count < TeamSize && Members.FirstOrDefault(member => member.ItemID == id && member.Unlocked) is { } member && !TeamMembers.Contains(member))
            {
                Join(member);
            }
        }
    }

    /// <summary>Takes somebody into the team, or out of it. The last one stays; where there is room for one only, he takes turns.</summary>
    private void SelectMember(CharacterItemModel member)
    {
        if (CurModel == null)
        {
            return;
        }

        if (TeamMembers.Contains(member))
        {
            if (TeamMembers.Count > 1)
            {
                Leave(member);
            }
        }
        else if (TeamMembers.Count < TeamSize)
        {
            Choose(member);
        }
        else
        {
            if (TeamMembers is [var only])
            {
                Leave(only);
                Choose(member);
            }

            TeamFullTrigger.Invoke(PlayableAction.Play);
        }
    }

    private void Choose(CharacterItemModel member)
    {
        Join(member);
        if (member.NewFlag)
        {
            Server?.CheckNewCharacter(member.ItemID);
        }

        if (TeamMembers.Count > 1)
        {
            Tutorial?.SaveConditonTutorialState(ConditionTutorialStage.SelectMember);
        }
    }

    private void Join(CharacterItemModel member)
    {
        if (TeamMembers.Count == 0)
        {
            SelectCaptain(member);
            cacheSelectCaptain = member;
        }

        TeamMembers.Add(member);
        member.JoinBattle = true;
        OnTeamChanged();
    }

    private void Leave(CharacterItemModel member)
    {
        TeamMembers.Remove(member);
        member.JoinBattle = false;
        if (CaptainModel == member)
        {
            member.IsCaptain = false;
            CaptainModel = TeamMembers.FirstOrDefault();
            CaptainModel?.IsCaptain = true;
            cacheSelectCaptain = CaptainModel;
        }

        OnTeamChanged();
    }

    private void OnTeamChanged()
    {
        CheckMemberLockSelect();
        RefreshHookMembers();
        NotifyPropertyChanged(nameof(MemberNumDesc));
        NotifyPower();
    }

    private void NotifyPower()
    {
        NotifyPropertyChanged(nameof(TotalPower));
        NotifyPropertyChanged(nameof(IsStronger));
    }

    private void SelectCaptain(CharacterItemModel member)
    {
        CaptainModel?.IsCaptain = false;
        member.IsCaptain = true;
        CaptainModel = member;
    }

    /// <summary>While the team is full, nobody else can be chosen.</summary>
    private void CheckMemberLockSelect()
    {
        foreach (var member in Members)
        {
            member.LockSelect = TeamMembers.Count >= TeamSize && !TeamMembers.Contains(member);
        }

        NotifyPropertyChanged(nameof(HasRoom));
    }

    private void OpenTeamMsgBox()
    {
        ShowMembersFor(MenuType.BattleSelect);
        MessageBoxManager.Instance?.Open(ScreenStates.TeamMessageBox);
    }

    private void OpenCaptainMsgBox()
    {
        cacheSelectCaptain = CaptainModel;
        ShowMembersFor(MenuType.CaptainSelect);
        MessageBoxManager.Instance?.Open(ScreenStates.CaptainMessageBox);
    }

    private void ChangeCaptain(bool confirm)
    {
        if (!confirm && cacheSelectCaptain is { } before)
        {
            SelectCaptain(before);
        }

        cacheSelectCaptain = CaptainModel;
        CloseMsgBox();
    }

    /// <summary>One step back: from the captain to the team, from the team to the screen behind it. That saves the team.</summary>
    private void CloseMsgBox()
    {
        if (menuType == MenuType.CaptainSelect)
        {
            ShowMembersFor(MenuType.BattleSelect);
        }
        else if (menuType == MenuType.BattleSelect)
        {
            ShowMembersFor(MenuType.CharacterMenu);
            FillRequest();
            Server?.ChangeChallengeTeam(request);
        }

        MessageBoxManager.Instance?.CloseCurrentMessagebox(true, MessageBoxResult.Cancel);
    }

    private void ShowMembersFor(MenuType menu)
    {
        menuType = menu;
        foreach (var member in Members)
        {
            member.CurMenu = menu;
        }
    }

    private void FillRequest()
    {
        var others = TeamMembers.Where(member => member != CaptainModel).ToArray();
        request.Captain = CaptainModel?.ItemID ?? "";
        request.MemberA = others.ElementAtOrDefault(0)?.ItemID ?? "";
        request.MemberB = others.ElementAtOrDefault(1)?.ItemID ?? "";
    }

    private void OnMemberStateChanged(CharacterState state)
    {
        CollectionView?.Refresh();
        if (state == CharacterState.Unlock)
        {
            RestoreTeam();
            CheckMemberLockSelect();
            GetMaxHookTime();
        }
    }

    private void OnMemberChanged(object sender, string? name)
    {
        if (name == nameof(CharacterItemModel.Power))
        {
            NotifyPower();
        }
    }
}
