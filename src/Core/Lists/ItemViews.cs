namespace Drossmere.Core;

/// <summary>What every list does with the view of an item.</summary>
public static class ItemViews
{
    /// <summary>Gives a view its item, or none before it goes back.</summary>
    public static void Show(this SceneObject view, object? item)
    {
        if (view.Get<IDataContext>() is { } context)
        {
            context.Source = item;
        }
    }

    public static void MoveTo(this SceneObject view, int place)
    {
        if (view.SiblingIndex != place)
        {
            view.SiblingIndex = place;
        }
    }
}
