namespace Drossmere.Core;

/// <summary>An item that wants to know its place in a sorted view.</summary>
public interface ICollectionViewItem
{
    int Index { get; set; }
}
