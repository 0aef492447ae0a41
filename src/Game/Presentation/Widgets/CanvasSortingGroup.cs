using Drossmere.Engine.Graphics;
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

/// <summary>
/// Gives a panel its place among the open ones, together with whatever lies a way above or below it; in the scene it does the
/// same for the flat pictures below it.
/// </summary>
public sealed class CanvasSortingGroup : Component
{
    private int order;

    public int currentSortingOrder => Get<Canvas>()?.Order ?? order;

    public void ApplySortingOrder(int newValue)
    {
        order = newValue;
        if (Get<Canvas>() is { } canvas)
        {
            canvas.Order = newValue;
        }
        else
        {
            OrderPictures(Object, newValue);
        }

        foreach (var modifier in Object.GetAllBelow<ISortingModifier>(includeInactive: true))
        {
            modifier.ApplySortingOrder(newValue);
        }
    }

    internal static void OrderPictures(SceneObject place, int order)
    {
        foreach (var picture in place.GetAllBelow<SpriteRenderer>(includeInactive: true))
        {
            picture.SortingOrder = order;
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
        var order = modifyType == ModifyType.Relative ? baseValue + value : value;
        if (Get<LayoutRect>() is null)
        {
            CanvasSortingGroup.OrderPictures(Object, order);
            return;
        }

        var canvas = Get<Canvas>() ?? Object.Add(new Canvas());
        (canvas.HasOwnOrder, canvas.Order) = (true, order);
    }

    /// <summary>A part that comes later lies right at once.</summary>
    protected override void OnEnabled() => ApplySortingOrder(Object.Parent?.GetAbove<CanvasSortingGroup>()?.currentSortingOrder ?? 0);
}

/// <summary>Keeps a flat picture in its order, whatever groups above it say.</summary>
public sealed class SortingLayerModifier : Component
{
    public SpriteRenderer? renderer { get; init; }

    public int sortingOrder { get; set; }

    protected override void OnUpdate() => renderer?.SortingOrder = sortingOrder;
}
