/*
 * Wraps the player's equipment records in models and drives the boxes that list, show, wear,
 * upgrade and break down pieces. Initialize builds a model for each record and then listens, so
 * that a record added or removed later adds or drops its model. Each model gets commands that lead
 * back here and read currentCharacter when they run, so the two Open methods set it beforehand.
 * Wearing, upgrading and breaking down are only requested from the server; the pieces themselves
 * come and go with Records. Release undoes what Initialize did.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>All pieces of equipment, the box that lists those that nobody wears, and the one that shows a piece closely.</summary>
public sealed class EquipmentViewModel : BindableObject, IViewModel
{
    /// <summary>
    /// Kept in step with Selected: SelectEquipment changes both together, and the start and the end
    /// of picking empty the list and clear the marks.
    /// </summary>
    private readonly List<EquipmentItemModel> recoveryList = [];
    /// <summary>
    /// Whom EquipCommand dresses. It is null when a box was opened for nobody, and SetEquipment
    /// then does nothing.
    /// </summary>
    private CharacterItemModel? currentCharacter;
    /// <summary>
    /// One lock for all pieces: while the box about missing material is open, no UpgradeCommand can
    /// run.
    /// </summary>
    private bool lockUpgrade;

    public EquipmentViewModel()
    {
        ExitCommand = new RelayCommand(CloseMsgBox);
        StartSelectCommand = new RelayCommand(StartSelectRecovery);
        RecoverCommand = new RelayCommand(RecoverEquipments);
    }

    /// <summary>Every piece that the player owns, by its own id.</summary>
    public IReadOnlyDictionary<long, EquipmentItemModel> EquipmentDicionary => Pieces;

    /// <summary>The pieces in the list box, the best first.</summary>
    public ObservableList<EquipmentItemModel> EquipmentItemModels { get; } = [];

    /// <summary>The piece that is shown closely.</summary>
    public EquipmentItemModel? CurModel { get; private set => SetProperty(ref field, value); }

    /// <summary>What the list box holds; none for everything.</summary>
    public EquipmentType CurEquipmentType { get; private set => SetProperty(ref field, value); }

    /// <summary>The player picks pieces to break down.</summary>
    public bool StartSelect { get; private set => SetProperty(ref field, value); }

    /// <summary>What the list box holds, in a word.</summary>
    public string Title => Localization.Instance.Get($"Gear.List.{CurEquipmentType}") ?? "";

    /// <summary>
    /// Worked out on each read, so whoever changes the list must announce it, as
    /// OpenEquipmentMsgBox and Remove do.
    /// </summary>
    public bool IsEmpty => EquipmentItemModels.Count == 0;

    /// <summary>Springs that come out of what the player has picked.</summary>
    public string RecoveryDesc => recoveryList.Count > 0
        ? $"<icon=Material> +{recoveryList.Sum(piece => piece.MaterialRecovery)}"
        : Localization.Instance.Get("Gear.Pick") ?? "";

    public ICommand ExitCommand { get; }

    public ICommand StartSelectCommand { get; }

    public ICommand RecoverCommand { get; }

    private static ObservableDictionary<long, EquipmentItem> Records => BagManager.Instance.InventoryMsg.EquipmentItems;

    /// <summary>
    /// The dictionary belongs to BagManager, but this class fills it in Add and empties it in
    /// Release.
    /// </summary>
    private static Dictionary<long, EquipmentItemModel> Pieces => BagManager.Instance.EquipmentItemModels;

    /// <summary>
    /// Can be null, and then the requests below are skipped without a word.
    /// </summary>
    private static IServerService? Server => ClientService.Instance.ServerService;

    public void Initialize()
    {
        foreach (var record in Records.Values)
        {
            Add(record);
        }

        Records.CollectionChanged += OnRecordsChanged;
        PlayerCharacter.Instance.PlayerMsg.CurrencyState.PropertyChanged += OnCurrencyChanged;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        ClientService.Instance.ReplyRecoverEquipmentEvent += OnRecovered;
    }

    public void Release()
    {
        // The handlers go first, so that no change of a record or currency reaches the pieces
        // while they are being released.
        Records.CollectionChanged -= OnRecordsChanged;
        PlayerCharacter.Instance.PlayerMsg.CurrencyState.PropertyChanged -= OnCurrencyChanged;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        ClientService.Instance.ReplyRecoverEquipmentEvent -= OnRecovered;
        foreach (var piece in Pieces.Values)
        {
            piece.Release();
        }

        Pieces.Clear();
    }

    /// <summary>Lists what nobody wears: of one type for somebody who is to wear it, or everything.</summary>
    public void OpenEquipmentMsgBox(EquipmentType type, CharacterItemModel? character, bool resetModel)
    {
        // ChangeCommand passes false, so the piece shown closely stays while the player looks for
        // another.
        CurModel = resetModel ? null : CurModel;
        (currentCharacter, CurEquipmentType) = (character, type);
        // ToList runs the filter once, although the result is walked twice: to prepare the pieces
        // and to fill the box.
        var free = Pieces.Values.Where(piece => !piece.ShowOwner && (type == EquipmentType.None || piece.EquipmentType == type)).ToList();
        // The models outlive a box, so marks and comparisons from the last opening are replaced
        // here. A list of type None is for looking and picking only: CanEquip becomes false.
        foreach (var piece in free)
        {
            (piece.CanSelect, piece.Selected, piece.CanEquip) = (false, false, type != EquipmentType.None);
            piece.CompareCharacterEquipment(character);
            piece.ShowOutfitOf(character);
        }

        EquipmentItemModels.Clear();
        // True sorts above false when descending, so the piece a lesson waits for comes first
        // whatever its grade. The rest follow by grade: 3, 2, 1.
        EquipmentItemModels.AddRange(free.OrderByDescending(IsAwaitedByLesson).ThenByDescending(static piece => piece.Grade));
        NotifyPropertyChanged(nameof(Title));
        NotifyPropertyChanged(nameof(IsEmpty));
        MessageBoxManager.Instance.Open(ScreenStates.EquipmentMessageBox);
    }

    /// <summary>Shows a piece closely, perhaps one that somebody wears.</summary>
    public void OpenDetailMessageBox(EquipmentItemModel piece, CharacterItemModel? character)
    {
        currentCharacter = character;
        CurModel = piece;
        // Without a character SetEquipment would return at once, so wearing is not offered.
        piece.CanEquip = character != null;
        piece.ShowOutfitOf(character);
        MessageBoxManager.Instance.Open(ScreenStates.EquipmentDetailMessageBox);
        piece.CheckNewFlag();
    }

    /// <summary>Gives a player who has learnt to fight, but has nothing to put on, the pieces of the first stage.</summary>
    public void CheckEquipmentTutorial()
    {
        var tutorial = TutorialManager.Instance;
        // Three reasons to give nothing: the equipment lesson is done, the battle lesson is not,
        // or an unworn tutorial piece is already there. Other pieces do not count, and neither
        // does a tutorial piece that somebody wears.
        if (tutorial.CheckConditionStageStateComplete(ConditionTutorialStage.Equipment)
            || !tutorial.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle)
            || Pieces.Values.Any(piece => piece.ItemID == Config.Tutorial_Equipment && !piece.ShowOwner))
        {
            return;
        }

        // Only the first mission of the table is read, and only its rewards of type Equipment are
        // requested. An empty table gives an empty list, which is still sent.
        var rewards = GameDataSet.Instance.challengeMissionDictionary.Values.FirstOrDefault()?.SpecialRewards ?? [];
        Server?.GetEquipment(new RequestEquipment { getList = [.. rewards.Where(reward => reward.ItemType == ItemType.Equipment).Select(reward => reward.ItemID)] });
    }

    /// <summary>A lesson points at it, so that it must not lie further down than one sees.</summary>
    private static bool IsAwaitedByLesson(EquipmentItemModel piece) =>
        piece.ItemID == Config.Tutorial_Equipment && TutorialManager.Instance.IsStillToCome(ConditionTutorialStage.Equipment);

    /// <summary>
    /// Builds the model for one record, both at the start and when a record arrives later. The
    /// commands capture the piece but not the character, so the same model serves whoever the box
    /// is opened for.
    /// </summary>
    private void Add(EquipmentItem record)
    {
        var piece = new EquipmentItemModel(GameDataSet.Instance.GetEquipmentData(record.ItemID), record);
        piece.ShowDetailCommand = new RelayCommand(() => OpenDetailMessageBox(piece, currentCharacter));
        piece.EquipCommand = new RelayCommand(() => SetEquipment(piece));
        piece.UpgradeCommand = new RelayCommand(() => UpgradeEquipment(piece), () => !lockUpgrade);
        piece.ChangeCommand = new RelayCommand(() => OpenEquipmentMsgBox(piece.EquipmentType, currentCharacter, resetModel: false));
        piece.SelectCommand = new RelayCommand(() => SelectEquipment(piece));
        // Stored before the calls below, so that whatever they look up in Pieces already finds it.
        Pieces[record.InstanceID] = piece;
        piece.RefreshRedPoint();
        piece.OwnerItemModel?.LoadEquipment();
    }

    private void Remove(long instanceID)
    {
        if (Pieces.Remove(instanceID, out var piece))
        {
            piece.Release();
            // The list box may be showing the piece. If it isn't, this removes nothing.
            EquipmentItemModels.Remove(piece);
            NotifyPropertyChanged(nameof(IsEmpty));
        }
    }

    /// <summary>Puts a piece on, or takes it off if he wears it already.</summary>
    private void SetEquipment(EquipmentItemModel piece)
    {
        if (currentCharacter is not { } character)
        {
            return;
        }

        CurModel = piece;
        // Read before the request, so that a change of owner that follows from it cannot alter
        // which boxes are closed below.
        var isWorn = piece.OwnerItemModel == character;
        // The request is the same for putting on and taking off: it carries just the two ids.
        Server?.SetEquipment(character.ItemID, piece.InstanceID);
        piece.CheckNewFlag();
        CloseMsgBox();

        // The list is a way to a piece that somebody is to wear; the details of what he wears may stay below it.
        MessageBoxManager.Instance.CloseIfOpen(ScreenStates.EquipmentMessageBox);
        if (isWorn)
        {
            MessageBoxManager.Instance.CloseIfOpen(ScreenStates.EquipmentDetailMessageBox);
        }
    }

    private void CloseMsgBox()
    {
        // Picking ends before the box closes, otherwise the marks would still be on the pieces at
        // the next opening.
        if (StartSelect)
        {
            CancelSelectEquipment();
        }

        MessageBoxManager.Instance.CancelCurrent();
    }

    /// <summary>
    /// Sends the request if the piece can be upgraded, and otherwise says what is missing. With
    /// enough material the toast speaks of battle gold; without it the box offers the way to the
    /// shop. At full level nothing happens.
    /// </summary>
    private void UpgradeEquipment(EquipmentItemModel piece)
    {
        if (piece.CanUpgrade)
        {
            Server?.UpgradeEquipment(piece.InstanceID, new RequestEquipment());
        }
        else if (piece is { FullLevel: false, HasMaterial: true })
        {
            // The shop has none.
            ToastController.Tell("Shop_NotEnoughBattleGold");
        }
        else if (!piece.FullLevel)
        {
            // Set before the box opens and lifted by its callback, which NotEnough runs for any
            // result, before it turns to the shop.
            lockUpgrade = true;
            NotEnough.Show(nameof(TranslationID.Shop_NotEnoughMaterial), () => lockUpgrade = false);
        }
    }

    private void StartSelectRecovery()
    {
        recoveryList.Clear();
        SetSelectable(true);
    }

    private void SelectEquipment(EquipmentItemModel piece)
    {
        piece.Selected = !piece.Selected;
        // Remove tells whether the piece was in the list, so one call serves as test and removal:
        // the first click adds the piece, the second takes it out.
        if (!recoveryList.Remove(piece))
        {
            recoveryList.Add(piece);
        }

        // The text is a sum over the list: picks worth 10 and 15 read +25, and dropping the 15
        // leaves +10.
        NotifyPropertyChanged(nameof(RecoveryDesc));
    }

    private void CancelSelectEquipment()
    {
        recoveryList.Clear();
        SetSelectable(false);
    }

    /// <summary>
    /// Callers empty recoveryList first, since RecoveryDesc is announced here and must already read
    /// as nothing picked.
    /// </summary>
    private void SetSelectable(bool can)
    {
        StartSelect = can;
        NotifyPropertyChanged(nameof(RecoveryDesc));
        foreach (var piece in Pieces.Values)
        {
            (piece.Selected, piece.CanSelect) = (false, can);
        }
    }

    /// <summary>Breaks down what the player has picked.</summary>
    private void RecoverEquipments()
    {
        // The ids are copied out before CancelSelectEquipment empties the list; the other way
        // round nothing would be sent.
        var picked = recoveryList.ConvertAll(piece => piece.InstanceID);
        CancelSelectEquipment();
        if (picked.Count > 0)
        {
            Server?.RecoverEquipment(new RequestEquipment { spendList = picked });
        }
    }

    /// <summary>
    /// Shows only the rewards. The pieces broken down leave through OnRecordsChanged, when their
    /// records are removed.
    /// </summary>
    private void OnRecovered(InventoryResult result, RewardReplyMessage? reply)
    {
        if (result == InventoryResult.Success)
        {
            RewardBox.Show(reply?.Rewards ?? []);
        }
    }

    /// <summary>
    /// Entries are pairs of instance id and record, so a removal needs just the key. An added piece
    /// enters Pieces, but the list box shows it only after OpenEquipmentMsgBox fills it again.
    /// </summary>
    private void OnRecordsChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        if (change is { Action: NotifyCollectionChangedAction.Add, NewItems: { } added })
        {
            foreach (KeyValuePair<long, EquipmentItem> entry in added)
            {
                Add(entry.Value);
            }
        }
        else if (change is { Action: NotifyCollectionChangedAction.Remove, OldItems: { } removed })
        {
            foreach (KeyValuePair<long, EquipmentItem> entry in removed)
            {
                Remove(entry.Key);
            }
        }
    }

    private void OnCurrencyChanged(object sender, string? name)
    {
        // These two currencies decide what an upgrade lacks, so a change of any other leaves the
        // pieces alone.
        if (name is nameof(CurrencyMessage.Material) or nameof(CurrencyMessage.BattleGold))
        {
            foreach (var piece in Pieces.Values)
            {
                piece.OnMaterialChanged();
            }
        }
    }

    private void OnLanguageChanged()
    {
        NotifyPropertyChanged(nameof(Title));
        foreach (var piece in Pieces.Values)
        {
            piece.OnLanguageChanged();
        }
    }
}
