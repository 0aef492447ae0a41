namespace Drossmere.Rules.Data.Tables;

/// <summary>How something that missions ask for is counted.</summary>
public sealed class KPIConfig
{
    public KPIType Type;

    /// <summary>What a new value does to the old one.</summary>
    public KPIValueOperation Operation;

    /// <summary>How the value must stand to the target to complete a mission.</summary>
    public KPICompleteFunction Function;

    public KPICategory Category;
    public KPIType RelatedType;
    public string Description = "";
}

/// <summary>What missions count.</summary>
public enum KPIType
{
    None,
    DiamondIncome,
    ConsumeDiamond,
    CompletedTutorial,
    GoldIncome,
    ConsumeGold,
    UnlockCharacter,
    BaseFloor,
    CompletedDailyMission,
    BagZombie,
    WatchVideoAdAmount,
    NormalMushroom,
    DiamondMushroom,
    AirDrop,
    Buildings,
    NormalBuilding,
    WeaponBuilding,
    Battle,
    BattleGoldIncome,
}

public enum KPIValueOperation
{
    Add,
    Overwrite,

    /// <summary>The larger value stays.</summary>
    OverTop,
    EqualOverwrite,
}

public enum KPICompleteFunction
{
    Never,
    Less,
    LessEqual,
    Greater,
    GreaterEqual,
    Equal,
    NotEqual,
    Always,
}

public enum KPICategory
{
    Game,
    Level,
    Character,
}
