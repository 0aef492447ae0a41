/*
 * Runs the box of a crate from the sky, from its opening to the server's answer. Opening picks the
 * table row for the player's level and round, from which cost and gold are worked out. A claim, by
 * advertisement or diamonds, locks further claims, sends the request and closes the box without
 * waiting. The reply then sets Gained or tells the player what went wrong, and lifts the lock.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Crates;

/// <summary>What a crate from the sky holds, and what it costs to open it.</summary>
public sealed class FreeGoodsViewModel : BindableObject, IViewModel
{
    /// <summary>
    /// Stays set after the box has closed, because the reply still works out Gained from it. It is
    /// replaced at the next opening.
    /// </summary>
    private AirDropItemData? currentDropData;

    public FreeGoodsViewModel()
    {
        CloseCommand = new RelayCommand(Close);
        FreeGetCommand = new RelayCommand(() => Claim(OfflineRewardState.ViewAd));
        CostDiamondCommand = new RelayCommand(() => Claim(OfflineRewardState.Buy), CheckCanAfford);
    }

    /// <summary>Tells the crate that its box has been closed.</summary>
    public Action<bool>? OnCloseMessageBox { get; set; }

    /// <summary>A claim waits for its answer.</summary>
    public bool inputLock { get; private set; }

    /// <summary>Gold that the last crate has brought; nothing when it was left shut.</summary>
    public long Gained { get; private set; }

    public int DiamondCostNum => currentDropData?.DiamondCost ?? 0;

    public string RewardNumber => GoldNumberJsonConverter.ConvertDoubleToString(Gold);

    public ICommand CloseCommand { get; }

    public ICommand FreeGetCommand { get; }

    public ICommand CostDiamondCommand { get; }

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static ClientService Client => ClientService.Instance;

    private long Gold => currentDropData is { } row ? BuildingRewards.GetAirDropGold(row, Player) : 0;

    public void Initialize()
    {
        Client.ReplyClaimAirdropRewardEvent += OnReplyClaimAirdropReward;
        MessageBoxManager.Instance.RegisterStateEvent(ScreenStates.FreeGoodsMessageBox, OnOpenMessageBox, null);
    }

    public void Release()
    {
        Client.ReplyClaimAirdropRewardEvent -= OnReplyClaimAirdropReward;
        MessageBoxManager.Instance.UnregisterStateEvent(ScreenStates.FreeGoodsMessageBox, OnOpenMessageBox, null);
    }

    /// <summary>
    /// The exact price is enough: at a cost of 20, 20 diamonds will do and 19 will not. Without a
    /// row nothing can be bought.
    /// </summary>
    private bool CheckCanAfford() => currentDropData is { } row && PlayerCharacter.Instance.Diamond >= row.DiamondCost;

    private void OnOpenMessageBox()
    {
        var (level, tables) = (Player.LevelState, GameDataSet.Instance);
        // Cleared at each opening, so that a crate left shut does not show the gold of the one
        // before.
        Gained = 0;
        currentDropData = level.State == LevelState.InMain ? tables.GetAirDropData(level.Level, level.Round) : tables.GetAirDropDataEX(level.Level, level.Round);
        // Cost, gold and the buy command hang on the row, which is a plain field and announces
        // nothing itself.
        NotifyAllPropertiesChanged();
    }

    private void Claim(OfflineRewardState way)
    {
        if (!inputLock && currentDropData is { } row)
        {
            inputLock = true;
            Client.ServerService?.ClaimAirdropReward(row.Level, row.Round, way);
            // Closes before the answer is known, so whoever listens to OnCloseMessageBox may still
            // find Gained at 0 and inputLock set.
            Close();
        }
    }

    private void Close()
    {
        MessageBoxManager.Instance.CancelCurrent();
        OnCloseMessageBox?.Invoke(true);
        // The callback serves one closing, so it must be set again for each crate.
        OnCloseMessageBox = null;
    }

    /// <summary>
    /// Level, round and way are not used: Gold comes from the row and the player's state at this
    /// moment. Results not listed pass without a message.
    /// </summary>
    private void OnReplyClaimAirdropReward(InventoryResult result, int level, int round, OfflineRewardState way)
    {
        switch (result)
        {
            case InventoryResult.Success:
                Gained = Gold;
                PlayerCharacter.Instance.Report(new process(airdrop: 1));
                break;
            case InventoryResult.Fail or InventoryResult.ViewAdFailed:
                ToastController.Instance.ShowViewFailed();
                break;
            case InventoryResult.NotEnoughRuble:
                ToastController.Tell(nameof(TranslationID.Shop_NotEnoughDiamonds));
                break;
        }

        // Reached after any result, so a failed claim can be tried again.
        inputLock = false;
    }
}
