namespace Drossmere.Core;

/// <summary>Lets a model filter and order the views of a collection without touching the collection.</summary>
public interface ICollectionView
{
    event Action? ViewChanged;

    /// <summary>How many items passed the filter.</summary>
    int Count { get; }

    /// <summary>Takes effect at the next <see cref="Refresh"/>, like <see cref="Sort"/>.</summary>
    Predicate<object>? Filter { get; set; }

    Comparison<object>? Sort { get; set; }

    void Refresh();
}
