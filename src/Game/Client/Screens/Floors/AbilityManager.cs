using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Floors;

/// <summary>Something that raises incomes.</summary>
public interface IDataModifier
{
    /// <summary>Names its values, one call each: how much, of what, how it counts, and for whom; for all when nobody is named.</summary>
    void Modify(Action<double, ModifyDataType, AbilityOperation, string> modifyFunc);
}

/// <summary>Adds up what rooms and boosts do for the incomes, for all to see; the rules server reckons for itself.</summary>
public sealed class AbilityManager
{
    /// <summary>Under this name boosts write by how much more than once everything counts.</summary>
    public const string Buff = nameof(Buff);

    private readonly List<IDataModifier> dataModifiers = [];
    private readonly Dictionary<(string Owner, ModifyDataType Type), double> values = [];

    public static AbilityManager Instance => App.Current.Get<AbilityManager>();

    public event Action? OnAbilityRefresh;

    public static string GetLevelKey(int level, LevelState state) => $"level_{level}_{state}";

    public void AddDataModifier(IDataModifier modifier, bool refresh = true)
    {
        if (!dataModifiers.Contains(modifier))
        {
            dataModifiers.Add(modifier);
            RefreshIf(refresh);
        }
    }

    public void RemoveDataModifier(IDataModifier modifier, bool refresh = true)
    {
        dataModifiers.Remove(modifier);
        RefreshIf(refresh);
    }

    public void Refresh()
    {
        values.Clear();
        foreach (var modifier in dataModifiers)
        {
            modifier.Modify(ModifyValue);
        }

        OnAbilityRefresh?.Invoke();
    }

    /// <summary>What counts for somebody at a place: his own values, the place's and everybody's, times the boosts.</summary>
    public double GetAttributeValue(ModifyDataType dataType, string itemID, int level, LevelState state)
    {
        var ofPlace = GetAttributeValue(dataType, GetLevelKey(level, state));
        var own = itemID.Length > 0 ? GetAttributeValue(dataType, itemID) : 0;
        return (1 + GetAttributeValue(dataType, Buff)) * AbilityItemData.CalCombined(dataType, ofPlace, own, GetAttributeValue(dataType, ""));
    }

    public double GetAttributeValue(ModifyDataType dataType, string itemID) => values.GetValueOrDefault((itemID, dataType));

    private void ModifyValue(double value, ModifyDataType type, AbilityOperation operation, string owner)
    {
        var before = GetAttributeValue(type, owner);
        values[(owner, type)] = operation switch
        {
            AbilityOperation.Add => before + value,
            AbilityOperation.Overwrite => value,
            AbilityOperation.OverTop => Math.Max(before, value),
            AbilityOperation.Sub => before - value,
            _ => before,
        };
    }

    private void RefreshIf(bool refresh)
    {
        if (refresh)
        {
            Refresh();
        }
    }
}
