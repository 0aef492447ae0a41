namespace Drossmere.Rules.Data.Tables;

/// <summary>How the modifiers of one kind add up.</summary>
public static class AbilityItemData
{
    /// <summary>The sum of the shares; a factor for incomes, so it starts at 1.</summary>
    public static double CalCombined(ModifyDataType dataType, double a, double b, double c) =>
        (dataType == ModifyDataType.IncomeAddition ? 1 + a : a) + b + c;
}

/// <summary>How a modifier changes a value.</summary>
public enum AbilityOperation
{
    Add,
    Overwrite,

    /// <summary>The larger of the two stays.</summary>
    OverTop,
    Sub,
}
