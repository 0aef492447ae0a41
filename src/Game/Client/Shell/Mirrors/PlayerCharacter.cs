using System.Globalization;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// The client's copy of the player, and the counters that every screen shows. Gold on its way to the server, or icons
/// on their way to a counter, are held back from what is shown.
/// </summary>
public sealed class PlayerCharacter : BindableObject
{
    /// <summary>Name under which panels ask for it.</summary>
    public const string BindingName = "PlayerInfo";

    private readonly Dictionary<object, long> advances = new(ReferenceEqualityComparer.Instance);
    private double localGold;
    private long localDiamond;
    private long localHeart;

    public static PlayerCharacter Instance => App.Current.Get<PlayerCharacter>();

    public PlayerMessage PlayerMsg { get; } = new();

    public bool IsInitPlayerMsg { get; private set; }

    /// <summary>Gold that is spent for the player's eyes but not taken by the server yet.</summary>
    public long AdvanceGold { get; private set; }

    public Action? OnGoldChanged { get; set; }

    public PlayableTrigger GoldTrigger { get; } = new();

    /// <summary>Opens the rewards on the way through the battles.</summary>
    public ICommand BattlePath { get; } = new RelayCommand(() => MessageBoxManager.Instance.Open(ScreenStates.BattlePathMessageBox));

    /// <summary>Asks for the tools of the developers.</summary>
    public ICommand OpenGMCommand { get; } = new RelayCommand(static () => EventManager.Instance.QueueEvent(new GMToolsetEvent()));

    public string PlayerName => PlayerMsg.UserID == PlayerMsg.Username ? "游客" + PlayerMsg.Username : PlayerMsg.Username;

    public string? PlayerIcon => PlayerMsg.UserIcon.Length > 0 ? PlayerMsg.UserIcon : null;

    /// <summary>What the purse of the current place holds.</summary>
    public long CurGold => PlayerMsg.LevelState.State == LevelState.InBranch ? PlayerMsg.LevelBranchState.BranchGold : PlayerMsg.Gold;

    public long Gold => CurGold - AdvanceGold;

    public string ViewGold => Short(Gold);

    public long Diamond => PlayerMsg.Diamond;

    public string ViewDiamond => ShortFrom10000(Diamond);

    public long Material => PlayerMsg.CurrencyState.Material;

    public string ViewMaterial => ShortFrom10000(Material);

    public long Exp => PlayerMsg.CurrencyState.Exp;

    public string ViewExp => ShortFrom10000(Exp);

    public long BattleGold => PlayerMsg.CurrencyState.BattleGold;

    public int HeartAmount => PlayerMsg.HeartState.Amount;

    public string ViewHeart => $"{HeartAmount}/{PlayerMsg.HeartState.Capacity}";

    /// <summary>How far the building is, from 0 to 1.</summary>
    public float BuildingComletion => PlayerMsg.LevelState.TotalCompletion > 0 ? PlayerMsg.LevelState.Completion / PlayerMsg.LevelState.TotalCompletion : 0;

    public string CompletionDesc => ValueText.Percent(BuildingComletion);

    public bool ShowBuildingProgress { get; private set => SetProperty(ref field, value); } = true;

    public string IconName => GameDataSet.Instance.GetLevelData(PlayerMsg.LevelState.ItemID)?.IconName ?? "";

    public bool IsCutTimeCost => PlayerMsg.AdbuffState.IsCutTimeCost();

    public bool IsDoubleIncome => PlayerMsg.AdbuffState.IsDoubleIncome();

    /// <summary>While it is set, counters fall but do not rise: icons are still flying to them.</summary>
    public bool LockPlayerData { get; private set; }

    public void CreateInstance()
    {
        BindingManager.Instance.AddSource(this, BindingName);
        PlayerMsg.PropertyChanged += OnPlayerChanged;
        PlayerMsg.HeartState.PropertyChanged += OnHeartChanged;
        PlayerMsg.LevelState.PropertyChanged += OnLevelChanged;
        PlayerMsg.LevelBranchState.PropertyChanged += OnBranchChanged;
        PlayerMsg.CurrencyState.PropertyChanged += (_, name) => NotifyView(name);
        ClientService.Instance.PushPlayerDataEvent += OnPushPlayerDataEvent;
    }

    public void LockPlayerMessage(bool flag)
    {
        if (LockPlayerData == flag)
        {
            return;
        }

        LockPlayerData = flag;
        if (!flag)
        {
            Remember();
            NotifyAllPropertiesChanged();
        }
    }

    /// <summary>Holds gold back for somebody until he gives it free.</summary>
    public void RegisterAdvance(long gold, object owner)
    {
        advances[owner] = advances.GetValueOrDefault(owner) + gold;
        UpdateAdvance();
    }

    public void UnregisterAdvance(object owner)
    {
        if (advances.Remove(owner))
        {
            UpdateAdvance();
        }
    }

    /// <summary>Numbers look different in another language.</summary>
    public void ShowAgain() => NotifyAllPropertiesChanged();

    /// <summary>Forgets all that is held back: another level has been loaded.</summary>
    public void Refresh()
    {
        advances.Clear();
        AdvanceGold = 0;
        Remember();
        NotifyAllPropertiesChanged();
    }

    /// <summary>Sends a report together with how far the player is.</summary>
    public void Report(object record) => AnalyticsManager.Instance.SendEventEx(record, baseEvent.Of(PlayerMsg));

    /// <summary>Small amounts are written in full.</summary>
    public static string ShortFrom10000(double number) => number > 9999 ? Short(number) : Math.Floor(number).ToString(CultureInfo.InvariantCulture);

    private static string Short(double number) => GoldNumberJsonConverter.ConvertNumberToString(number, 1000, 2);

    private void OnPushPlayerDataEvent(BitBuffer buffer)
    {
        PlayerMsg.Deserialize(buffer);
        IsInitPlayerMsg = true;
    }

    private void OnPlayerChanged(object sender, string? name)
    {
        var rises = (name == nameof(Gold) && localGold < PlayerMsg.Gold) || (name == nameof(Diamond) && localDiamond < PlayerMsg.Diamond);
        if (name == null || (LockPlayerData && rises))
        {
            return;
        }

        Remember();
        NotifyView(name);
        if (name == nameof(Gold))
        {
            OnGoldChanged?.Invoke();
        }
    }

    private void OnHeartChanged(object sender, string? name)
    {
        if (LockPlayerData && name == nameof(PlayerHeartMessage.Amount) && localHeart < PlayerMsg.HeartState.Amount)
        {
            return;
        }

        localHeart = PlayerMsg.HeartState.Amount;
        NotifyPropertyChanged(nameof(HeartAmount));
        NotifyPropertyChanged(nameof(ViewHeart));
    }

    private void OnLevelChanged(object sender, string? name)
    {
        switch (name)
        {
            case nameof(LevelMessage.Completion) or nameof(LevelMessage.TotalCompletion):
                NotifyPropertyChanged(nameof(BuildingComletion));
                NotifyPropertyChanged(nameof(CompletionDesc));
                break;
            case nameof(LevelMessage.ItemID):
                NotifyPropertyChanged(nameof(IconName));
                break;
            case nameof(LevelMessage.State):
                ShowBuildingProgress = PlayerMsg.LevelState.State switch
                {
                    LevelState.InBranch => false,
                    LevelState.InMain => true,
                    _ => ShowBuildingProgress,
                };
                NotifyGold();
                break;
        }
    }

    private void OnBranchChanged(object sender, string? name)
    {
        if (name == nameof(LevelBranchMessage.BranchGold))
        {
            NotifyGold();
        }
    }

    private void UpdateAdvance()
    {
        AdvanceGold = advances.Values.Sum();
        NotifyGold();
    }

    private void NotifyGold()
    {
        NotifyView(nameof(Gold));
        OnGoldChanged?.Invoke();
    }

    /// <summary>Announces a value and its short form.</summary>
    private void NotifyView(string? name)
    {
        NotifyPropertyChanged("View" + name);
        NotifyPropertyChanged(name);
    }

    private void Remember() => (localGold, localDiamond, localHeart) = (PlayerMsg.Gold, PlayerMsg.Diamond, PlayerMsg.HeartState.Amount);
}
