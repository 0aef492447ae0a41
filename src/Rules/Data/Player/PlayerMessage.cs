using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The player, as the client knows them.</summary>
public class PlayerMessage : MarkableObject
{
    private Obscured<long> gold;
    private Obscured<long> diamond;

    public string UserID { get; set => SetProperty(ref field, value); } = "";

    public string Username { get; set => SetProperty(ref field, value); } = "";

    public string UserIcon { get; set => SetProperty(ref field, value); } = "";

    public long Gold { get => gold; set => SetProperty(ref gold, value); }

    public long Diamond { get => diamond; set => SetProperty(ref diamond, value); }

    /// <summary>When the gold was last saved; what is earned away from the game counts from here.</summary>
    public DateTime GoldSavePoint { get; set => SetProperty(ref field, value); }

    public CurrencyMessage CurrencyState { get; set; } = new();

    public PlayerHeartMessage HeartState { get; set; } = new();

    public LevelMessage LevelState { get; set; } = new();

    public LevelBranchMessage LevelBranchState { get; set; } = new();

    public TimeMessage TimeState { get; set; } = new();

    public SignStateMessage SignState { get; set; } = new();

    public ADStateMessage AdState { get; set; } = new();

    public ADBuffDateMessage AdbuffState { get; set; } = new();

    public FlagMessage FlagState { get; set; } = new();

    public BattleMessage BattleState { get; set; } = new();

    public LevelUpMessage LevelUpState { get; set; } = new();

    public BattleTreasureMessage BattleTreasure { get; set; } = new();
}
