namespace Drossmere.Rules.Data.Tables;

/// <summary>
/// What a room costs and does. Price, time and completion of the step from level L stand in row L,
/// what the room does at level L in row L-1.
/// </summary>
public sealed class FloorAbilityData
{
    public string ItemID = "";

    /// <summary>Gold for the step.</summary>
    public ListDataColumn<int> UpgradeCost = new();

    /// <summary>Seconds of work for the step.</summary>
    public ListDataColumn<float> UpgradeTime = new();

    public ModifyDataType AbilityType;

    /// <summary>Gold a collection, or the share added to all incomes, 0.1 for 10 %.</summary>
    public ListDataColumn<float> AttributeValue = new();

    /// <summary>Seconds between two collections.</summary>
    public ListDataColumn<float> CoolDown = new();

    /// <summary>Seconds that a collection takes.</summary>
    public ListDataColumn<float> SpendTime = new();

    /// <summary>Weight of the step in the building's progress.</summary>
    public ListDataColumn<float> Completion = new();
}

/// <summary>What a room's value changes.</summary>
public enum ModifyDataType
{
    None,
    MaterialIncome,
    IncomeAddition,
}
