using System.Collections;

namespace Drossmere.Core;

/// <summary>Keeps one view for each different item of a collection.</summary>
public sealed class CollectionBinding : IBinding
{
    private readonly string sourcePath = "";
    private readonly string sourcePropertyName = "";
    private readonly IViewFactory? factory;
    private readonly Dictionary<object, SceneObject> views = [];

    /// <summary>How often items are there beyond the first time.</summary>
    private readonly Dictionary<object, int> repeats = [];

    private object? source;
    private IEnumerable? itemsSource;

    public CollectionBinding(string? sourcePath, IViewFactory? factory)
    {
        if (factory == null || string.IsNullOrEmpty(sourcePath))
        {
            Log.Error(factory == null ? "factory is null" : $"sourcePath is null ({factory})");
            return;
        }

        this.factory = factory;
        this.sourcePath = sourcePath;
        sourcePropertyName = BindingUtility.GetPropertyName(sourcePath);
    }

    public bool IsBound => itemsSource != null;

    public ICollectionView? CollectionView { get; private set; }

    /// <summary>The views by their items.</summary>
    public IReadOnlyDictionary<object, SceneObject> BindingDictionary => views;

    public void CreateCollectionView() => CollectionView = new CollectionView(views);

    public void Bind(object source)
    {
        Unbind();
        if (factory == null)
        {
            return;
        }

        var owner = BindingUtility.GetBindingObject(source, sourcePath);
        if (owner == null)
        {
            Log.Error($"bindingSource is null ({sourcePath} for {factory})");
            return;
        }

        var collection = BindingUtility.GetPropertyValue(owner, sourcePropertyName);
        if (collection is not IEnumerable items)
        {
            Log.Error(collection == null
                ? $"Binding failed, collectionObject is null ({sourcePath} for {factory})"
                : $"Binding failed, collection source is not IEnumerable object. source={source}, sourcePath={sourcePath}, collectionSource={collection.GetType()} ({factory})");
            return;
        }

        this.source = owner;
        if (owner is INotifyPropertyChanged model)
        {
            model.PropertyChanged += OnPropertyChanged;
        }

        Follow(items);
        CollectionView?.Refresh();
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

        Leave();
        CollectionView?.Refresh();
        source = null;
    }

    public override string ToString() => $"CollectionBinding ({GetHashCode():X8})";

    private void Follow(IEnumerable items)
    {
        itemsSource = items;
        if (items is INotifyCollectionChanged announcing)
        {
            announcing.CollectionChanged += OnCollectionChanged;
        }

        AddItems(items);
    }

    private void Leave()
    {
        if (itemsSource is INotifyCollectionChanged announcing)
        {
            announcing.CollectionChanged -= OnCollectionChanged;
        }

        ClearItems();
        itemsSource = null;
    }

    private void AddItems(IEnumerable items)
    {
        foreach (var item in items)
        {
            if (views.ContainsKey(item))
            {
                repeats[item] = repeats.GetValueOrDefault(item) + 1;
            }
            else if (factory!.CreateViewItem(item) is { } view)
            {
                views.Add(item, view);
                view.Show(item);
            }
        }
    }

    private void RemoveItems(IEnumerable items)
    {
        foreach (var item in items)
        {
            if (repeats.TryGetValue(item, out var more))
            {
                repeats[item] = more - 1;
                if (more == 1)
                {
                    repeats.Remove(item);
                }
            }
            else if (views.Remove(item, out var view))
            {
                Release(view);
            }
            else
            {
                Log.Error($"Unknown item {item} ({factory})");
            }
        }
    }

    private void ClearItems()
    {
        var old = views.Values.ToArray();
        views.Clear();
        repeats.Clear();
        foreach (var view in old)
        {
            Release(view);
        }
    }

    private void Release(SceneObject view)
    {
        view.Show(null);
        factory!.ReleaseViewItem(view);
    }

    private void ResetViewOrder(IEnumerable items)
    {
        var place = 0;
        foreach (var item in items)
        {
            if (views.TryGetValue(item, out var view))
            {
                view.MoveTo(place++);
            }
            else
            {
                Log.Error($"Unknown item {item} ({factory})");
            }
        }
    }

    private void OnCollectionChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        switch (change.Action)
        {
            case NotifyCollectionChangedAction.Add:
                AddItems(change.NewItems!);
                break;
            case NotifyCollectionChangedAction.Remove:
                RemoveItems(change.OldItems!);
                break;
            case NotifyCollectionChangedAction.Replace:
                RemoveItems(change.OldItems!);
                AddItems(change.NewItems!);
                ResetViewOrder(itemsSource!);
                break;
            case NotifyCollectionChangedAction.Move:
                ResetViewOrder(change.NewItems!);
                break;
            case NotifyCollectionChangedAction.Reset:
                ClearItems();
                break;
            default:
                throw new ArgumentException($"Unhandled action {change.Action}", nameof(change));
        }

        CollectionView?.Refresh();
    }

    private void OnPropertyChanged(object sender, string? propertyName)
    {
        if (propertyName != null && propertyName != sourcePropertyName)
        {
            return;
        }

        var collection = BindingUtility.GetPropertyValue(source!, sourcePropertyName);
        if (collection is not IEnumerable items)
        {
            Log.Error($"OnPropertyChanged failed, collectionObject is {(collection == null ? "null" : "not IEnumerable")} ({factory})");
            return;
        }

        if (items != itemsSource || items is not INotifyCollectionChanged)
        {
            Leave();
            Follow(items);
        }

        CollectionView?.Refresh();
    }
}
