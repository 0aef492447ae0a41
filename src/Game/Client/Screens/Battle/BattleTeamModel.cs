/*
 * Keeps the squad that the player sends to battle: who may be chosen, who was, and who leads.
 * LoadMember hooks up the fighters' models and restores the saved team; after that, taps arrive
 * through the commands set on each model. Changes of the team pass through Join and Leave, which
 * end in OnTeamChanged so that locks, pictures and bound texts agree. JoinBattle, IsCaptain and
 * LockSelect on the models repeat what TeamMembers and CaptainModel say and must change with them.
 * The server is sent the team when the team's box closes.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>Who fights, and who leads them.</summary>
public sealed class BattleTeamModel : BindableObject
{
    /// <summary>
    /// The captain to go back to when the choice in the captain's box is cancelled.
    /// </summary>
    private CharacterItemModel? cacheSelectCaptain;
    /// <summary>
    /// What the members are shown for at present; CloseMsgBox reads from it which step back to
    /// take.
    /// </summary>
    private MenuType menuType;

    public BattleTeamModel()
    {
        FormationCommand = new RelayCommand(OpenTeamMsgBox);
        CaptainCommand = new RelayCommand(OpenCaptainMsgBox, () => TeamMembers.Count > 0);
        ExitMsgBoxCommand = new RelayCommand(CloseMsgBox);
        ConfirmCaptainCommand = new RelayCommand(() => ChangeCaptain(confirm: true));
        CancelCaptainCommand = new RelayCommand(() => ChangeCaptain(confirm: false));
        NextPlaceCommand = new RelayCommand(() => ToastController.Instance.Show(NextPlaceDesc));
    }

    /// <summary>Somebody who can fight was met.</summary>
    public event Action? HasGrown;

    /// <summary>How many may come along.</summary>
    public int Size
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(MemberNumDesc));
                NotifyPropertyChanged(nameof(FreePlaces));
                NotifyPropertyChanged(nameof(NextPlaceDesc));
                NotifyPropertyChanged(nameof(HasNextPlace));
                // Reports HasRoom as well. Nobody is sent away when the size shrinks; only the
                // locks change.
                CheckMemberLockSelect();
            }
        }
    }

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
            // The old view gives up its order even when the same view is set again; only a
            // different one gets the filter and a refresh.
            field?.Sort = null;
            if (SetProperty(ref field, value) && value != null)
            {
                value.Filter = static item => item is CharacterItemModel { Unlocked: true };
                value.Refresh();
            }
        }
    }

    /// <summary>The picture of the squad that fights by itself, a place for each member.</summary>
    public ObservableList<HookMemberItemModel> HookMembers { get; } = [new(), new(), new()];

    public string MemberNumDesc => $"{TeamMembers.Count}/{Size}";

    /// <summary>So many more may come along.</summary>
    public int FreePlaces => Size - TeamMembers.Count;

    /// <summary>From which stage on one more may come along; empty when there will be no more places.</summary>
    public string NextPlaceDesc
    {
        get
        {
            var texts = Localization.Instance;
            // Takes the first stage in the dictionary's order that allows more than Size: if
            // stages allow 1, 2 and 3 in turn and Size is 2, it is the first with 3.
            return GameDataSet.Instance.challengeMissionDictionary.Values.FirstOrDefault(stage => stage.CharacterNum > Size) is { } stage
                ? "<icon=lock> " + texts.Format("Battle.NextPlace", stage.CharacterNum, texts.Get(stage.Name))
                : "";
        }
    }

    public bool HasNextPlace => NextPlaceDesc.Length > 0;

    public long Power => TeamMembers.Sum(static member => member.Power);

    /// <summary>Somebody could join the team.</summary>
    public bool HasRoom => TeamMembers.Count < Size && Members.Any(static member => member is { Unlocked: true, JoinBattle: false });

    /// <summary>Somebody was tapped for whom the team has no place.</summary>
    public PlayableTrigger TeamFullTrigger { get; } = new();

    public ICommand FormationCommand { get; }

    public ICommand CaptainCommand { get; }

    public ICommand ExitMsgBoxCommand { get; }

    public ICommand ConfirmCaptainCommand { get; }

    public ICommand CancelCaptainCommand { get; }

    /// <summary>Says when one more may come along.</summary>
    public ICommand NextPlaceCommand { get; }

    /// <summary>The team as the server is told.</summary>
    public BattleRequestMessage Request
    {
        get
        {
            // The captain has a field of his own and is left out here. A team of A, B, C led by B
            // is sent as Captain B, MemberA A, MemberB C; empty places are empty strings.
            var others = TeamMembers.Where(member => member != CaptainModel).Select(static member => member.ItemID).ToArray();
            return new() { Captain = CaptainModel?.ItemID ?? "", MemberA = others.ElementAtOrDefault(0) ?? "", MemberB = others.ElementAtOrDefault(1) ?? "" };
        }
    }

    private static IServerService? Server => ClientService.Instance.ServerService;

    /// <summary>
    /// Needs BagManager to be filled already. Members are added first, because RestoreTeam looks
    /// for the saved ids among them. The locks are checked once more at the end, because a
    /// restoring that adds nobody would not set them.
    /// </summary>
    public void LoadMember()
    {
        foreach (var model in BagManager.Instance.CharacterItemModels.Values.Where(static model => model.CanJoinBattle))
        {
            model.CaptainSelectCommand = new RelayCommand(() => SelectCaptain(model));
            model.BattleSelectCommand = new RelayCommand(() => SelectMember(model));
            model.OnStateChanged += OnMemberStateChanged;
            model.PropertyChanged += OnMemberChanged;
            Members.Add(model);
        }

        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        RestoreTeam();
        CheckMemberLockSelect();
    }

    /// <summary>
    /// Has to follow LoadMember before it runs again, or the models would call the handlers twice.
    /// TeamMembers and the captain stay as they are.
    /// </summary>
    public void Release()
    {
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        foreach (var member in Members)
        {
            member.OnStateChanged -= OnMemberStateChanged;
            member.PropertyChanged -= OnMemberChanged;
        }

        Members.Clear();
    }

    /// <summary>Puts the saved team together, the captain first. Somebody who is not there any more leaves a gap.</summary>
    public void RestoreTeam()
    {
        // A team that is there already is kept, so this may be called at each unlocking.
        if (TeamMembers.Count > 0)
        {
            return;
        }

        var saved = PlayerCharacter.Instance.PlayerMsg.BattleState;
        // Whoever joins first becomes captain, so if the saved captain is locked or gone, MemberA
        // leads. An id that is saved twice joins once.
        foreach (var id in new[] { saved.CaptainID, saved.MemberA, saved.MemberB })
        {
            if (TeamMembers.Count < Size && Members.FirstOrDefault(member => member.ItemID == id && member.Unlocked) is { } member && !TeamMembers.Contains(member))
            {
                Join(member);
            }
        }
    }

    public void OpenTeamMsgBox()
    {
        ShowMembersFor(MenuType.BattleSelect);
        MessageBoxManager.Instance.Open(ScreenStates.TeamMessageBox);
    }

    /// <summary>One step back: from the captain to the team, from the team to the screen behind it. That saves the team.</summary>
    public void CloseMsgBox()
    {
        // Closing the captain's box sends nothing to the server; that waits until the team's box
        // closes.
        if (menuType == MenuType.CaptainSelect)
        {
            ShowMembersFor(MenuType.BattleSelect);
        }
        else if (menuType == MenuType.BattleSelect)
        {
            ShowMembersFor(MenuType.CharacterMenu);
            foreach (var known in TeamMembers.Where(static member => member.NewMember))
            {
                Server?.CheckNewCharacter(known.ItemID);
            }

            Server?.ChangeChallengeTeam(Request);
        }

        MessageBoxManager.Instance.CancelCurrent();
    }

    /// <summary>Makes somebody one of the team, if need be in place of the weakest.</summary>
    public void TakeAlong(CharacterItemModel member)
    {
        // Expects somebody who is not in the team yet. In a full team with 300, 120 and 200 power
        // the one with 120 goes. If he was the only one, the newcomer finds the team empty and
        // becomes captain in Join.
        if (TeamMembers.Count >= Size && TeamMembers.MinBy(static other => other.Power) is { } weakest)
        {
            Leave(weakest);
        }

        Choose(member);
    }

    /// <summary>Takes somebody into the team, or out of it. The last one stays; where there is room for one only, he takes turns.</summary>
    private void SelectMember(CharacterItemModel member)
    {
        if (Size == 0)
        {
            return;
        }

        if (TeamMembers.Contains(member))
        {
            // Were the last one to leave, there would be no captain either.
            if (TeamMembers.Count > 1)
            {
                Leave(member);
            }
        }
        else if (TeamMembers.Count < Size)
        {
            Choose(member);
        }
        else
        {
            // One member in a full team means a single place, so the newcomer replaces him. The
            // trigger below plays in this case too.
            if (TeamMembers.Count == 1)
            {
                TakeAlong(member);
            }
            else
            {
                ToastController.Tell("Battle.Full");
            }

            TeamFullTrigger.Invoke(PlayableAction.Play);
        }
    }

    /// <summary>
    /// For choices made in play: unlike a bare Join, which RestoreTeam uses, it tells the server
    /// that a new character was noticed, and moves the tutorial on once there are two.
    /// </summary>
    private void Choose(CharacterItemModel member)
    {
        Join(member);
        if (member.NewFlag)
        {
            Server?.CheckNewCharacter(member.ItemID);
        }

        if (TeamMembers.Count > 1)
        {
            TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.SelectMember);
        }
    }

    private void Join(CharacterItemModel member)
    {
        // Asked before the member is added: the first one leads, and is also the one to whom a
        // cancelled choice returns.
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
        // The next in the order of choosing takes over, or nobody if the team is empty. Otherwise
        // Request would name a captain who has left.
        if (CaptainModel == member)
        {
            member.IsCaptain = false;
            CaptainModel = TeamMembers.FirstOrDefault();
            CaptainModel?.IsCaptain = true;
            cacheSelectCaptain = CaptainModel;
        }

        OnTeamChanged();
    }

    /// <summary>
    /// Call it only after both TeamMembers and JoinBattle have changed, since the locks and HasRoom
    /// are reckoned from them.
    /// </summary>
    private void OnTeamChanged()
    {
        CheckMemberLockSelect();
        RefreshHookMembers();
        NotifyPropertyChanged(nameof(MemberNumDesc));
        NotifyPropertyChanged(nameof(FreePlaces));
        NotifyPropertyChanged(nameof(Power));
    }

    private void RefreshHookMembers()
    {
        for (var place = 0; place < HookMembers.Count; place++)
        {
            var member = TeamMembers.ElementAtOrDefault(place);
            // An empty place keeps its last icon; JoinBattle tells whether the place counts.
            HookMembers[place].HookIconName = member?.NestData.HookIconName ?? HookMembers[place].HookIconName;
            HookMembers[place].JoinBattle = member != null;
        }
    }

    private void SelectCaptain(CharacterItemModel member)
    {
        // Cleared before the new mark is set, so that choosing the present captain again leaves
        // him marked.
        CaptainModel?.IsCaptain = false;
        member.IsCaptain = true;
        CaptainModel = member;
    }

    /// <summary>While the team is full, nobody else can be chosen.</summary>
    private void CheckMemberLockSelect()
    {
        foreach (var member in Members)
        {
            // Those in a full team stay free, so that a tap can still take them out.
            member.LockSelect = TeamMembers.Count >= Size && !TeamMembers.Contains(member);
        }

        NotifyPropertyChanged(nameof(HasRoom));
    }

    private void OpenCaptainMsgBox()
    {
        // Remembered before the box opens, since each tap in it changes CaptainModel at once.
        cacheSelectCaptain = CaptainModel;
        ShowMembersFor(MenuType.CaptainSelect);
        MessageBoxManager.Instance.Open(ScreenStates.CaptainMessageBox);
    }

    private void ChangeCaptain(bool confirm)
    {
        // If A led and B was tapped, confirming keeps B and cancelling puts A back. The menu is
        // still CaptainSelect, so CloseMsgBox then leads back to the team.
        if (!confirm && cacheSelectCaptain is { } before)
        {
            SelectCaptain(before);
        }

        cacheSelectCaptain = CaptainModel;
        CloseMsgBox();
    }

    private void ShowMembersFor(MenuType menu)
    {
        menuType = menu;
        foreach (var member in Members)
        {
            member.CurMenu = menu;
        }
    }

    private void OnMemberStateChanged(CharacterState state)
    {
        // The view's filter reads Unlocked, so it has to run again.
        CollectionView?.Refresh();
        if (state == CharacterState.Unlock)
        {
            // Fills only a team that is still empty. The locks come next, since a full team shuts
            // the newcomer out, and HasGrown last, which makes the tin count its limit anew.
            RestoreTeam();
            CheckMemberLockSelect();
            HasGrown?.Invoke();
        }
    }

    private void OnMemberChanged(object sender, string? name)
    {
        // Other things to wear may leave his power as it was.
        if (name is nameof(CharacterItemModel.Power) or nameof(CharacterItemModel.Weapon))
        {
            NotifyPropertyChanged(nameof(Power));
        }
    }
}
