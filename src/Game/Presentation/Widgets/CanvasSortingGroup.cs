using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

public enum ModifyType
{
    Relative = 0,
    Override = 1,
}

/// <summary>Something on a panel that rises and sinks with it.</summary>
public interface ISortingModifier
{
    void ApplySortingOrder(int baseValue);
}

/// <summary>Gives a panel its place among the open ones, together with whatever lies a way above or below it.</summary>
public sealed class CanvasSortingGroup : Component
{
    public int currentSortingOrder => Get<Canvas>()?.Order ?? 0;

    public void ApplySortingOrder(int newValue)
    {
        Get<Canvas>()?.Order = newValue;
        foreach (var modifier in Object.GetAllBelow<ISortingModifier>(includeInactive: true))
        {
            modifier.ApplySortingOrder(newValue);
        }
    }
}

/// <summary>Lifts a part of a panel above the rest of it, or to one order whatever the panel's is.</summary>
public sealed class SortingGroupModifier : Component, ISortingModifier
{
    public ModifyType modifyType { get; init; }

    public int value { get; init; }

    public void ApplySortingOrder(int baseValue)
    {
        var canvas = Get<Canvas>() ?? Object.Add(new Canvas());
        (canvas.HasOwnOrder, canvas.Order) = (true, modifyType == ModifyType.Relative ? baseValue + value : value);
    }

    /// <summary>A part that comes later lies right at once.</summary>
    protected override void OnEnabled() => ApplySortingOrder(Object.Parent?.GetAbove<CanvasSortingGroup>()?.currentSortingOrder ?? 0);
}
