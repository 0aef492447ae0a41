using System.Collections;

namespace Drossmere.Core;

/// <summary>Keeps views for only those places of a list that its factory reports as visible.</summary>
public sealed class ListDynamicBinding(string? sourcePath, IDynamicViewFactory factory) : IBinding
{
    private readonly Dictionary<int, SceneObject> views = [];
    private readonly List<int> pending = [];
    private object? source;

    public bool IsBound => source != null;

    /// <summary>The list; none while the model has none.</summary>
    public IList? ItemsSource { get; private set; }

    public int Count => ItemsSource?.Count ?? 0;

    /// <summary>The views by their places in the list.</summary>
    public IReadOnlyDictionary<int, SceneObject> BindingDictionary => views;

    /// <summary>Binds the list in the model's property, or the source itself when there is no path.</summary>
    public void Bind(object source)
    {
        Unbind();
        var value = sourcePath == null ? source : BindingUtility.GetPropertyValue(source, sourcePath);
        if (value is not IList list)
        {
            Log.Error($"Source {value} is not IList object. ({sourcePath} for {factory})");
            return;
        }

        this.source = source;
        if (sourcePath != null && source is INotifyPropertyChanged model)
        {
            model.PropertyChanged += OnPropertyChanged;
        }

        Follow(list);
    }

    public void Unbind()
    {
        if (!IsBound)
        {
            return;
        }

        if (source is INotifyPropertyChanged model)
        {
            model.PropertyChanged -= OnPropertyChanged;
        }

        Follow(null);
        source = null;
    }

    /// <summary>Brings the views up to date when another part of the list may be visible.</summary>
    public void UpdateItems()
    {
        if (!IsBound)
        {
            return;
        }

        var visible = factory.GetDynamicList();
        foreach (var index in views.Keys)
        {
            if (!visible.Contains(index))
            {
                pending.Add(index);
            }
        }

        // Old views first, so that they can serve again at once.
        foreach (var index in pending)
        {
            views.Remove(index, out var view);
            Release(view!);
        }

        pending.Clear();
        AddItems(visible);
    }

    public override string ToString() => $"ListDynamicBinding ({GetHashCode():X8})";

    private void Follow(IList? list)
    {
        if (ItemsSource is INotifyCollectionChanged old)
        {
            old.CollectionChanged -= OnCollectionChanged;
        }

        ItemsSource = list;
        if (list is INotifyCollectionChanged announcing)
        {
            announcing.CollectionChanged += OnCollectionChanged;
        }

        Rebuild();
    }

    private void Rebuild()
    {
        foreach (var view in views.Values)
        {
            Release(view);
        }

        views.Clear();
        AddItems(factory.GetDynamicList());
        factory.RefreshView();
    }

    private void AddItems(IReadOnlyList<int> places)
    {
        foreach (var index in places)
        {
            if (!views.ContainsKey(index))
            {
                var view = factory.CreateViewItem();
                views.Add(index, view);
                view.Show(ItemsSource![index]);
            }
        }
    }

    private void Release(SceneObject view)
    {
        view.Show(null);
        factory.ReleaseViewItem(view);
    }

    private void OnCollectionChanged(object sender, NotifyCollectionChangedEventArgs change) => Rebuild();

    private void OnPropertyChanged(object sender, string? propertyName)
    {
        if (propertyName == sourcePath && BindingUtility.GetPropertyValue(source!, sourcePath!) as IList is var list && list != ItemsSource)
        {
            Follow(list);
        }
    }
}
