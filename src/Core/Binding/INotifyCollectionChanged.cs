namespace Drossmere.Core;

/// <summary>A collection that tells what came, went or moved.</summary>
public interface INotifyCollectionChanged
{
    event Action<object, NotifyCollectionChangedEventArgs>? CollectionChanged;
}
