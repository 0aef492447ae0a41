namespace Drossmere.Core;

/// <summary>Filters and orders the views of one <see cref="CollectionBinding"/>.</summary>
public sealed class CollectionView(IReadOnlyDictionary<object, SceneObject> views) : ICollectionView
{
    public event Action? ViewChanged;

    public int Count { get; private set; }

    public Predicate<object>? Filter { get; set; }

    public Comparison<object>? Sort { get; set; }

    public void Refresh()
    {
        Count = 0;
        foreach (var (item, view) in views)
        {
            var isVisible = Filter == null || Filter(item);
            Count += isVisible ? 1 : 0;
            BindingUtility.SetObjectActive(view, isVisible);
        }

        if (Sort != null)
        {
            // A stable order: equal items must not change places at every refresh.
            var place = 0;
            foreach (var item in views.Keys.Order(Comparer<object>.Create(Sort)).ToArray())
            {
                if (item is ICollectionViewItem placed)
                {
                    placed.Index = place;
                }

                views[item].MoveTo(place++);
            }
        }

        ViewChanged?.Invoke();
    }
}
