/*
 * Carries one change from a collection to its listeners. The constructor chosen decides which
 * actions are allowed and which of the two lists is filled: Add and Move fill the new items,
 * Remove the old ones, Replace both and Reset neither. An action that does not suit its
 * constructor ends in an ArgumentException.
 */
using System.Collections;

namespace Drossmere.Core;

/// <summary>What changed in a collection. There are no positions: receivers know the items themselves.</summary>
public sealed class NotifyCollectionChangedEventArgs
{
    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action)
    {
        Require(action == NotifyCollectionChangedAction.Reset, "Only support Reset");
        Action = action;
    }

    /// <summary>
    /// The chained constructor runs first and already throws for Replace and Reset, so only Move is
    /// left to refuse here.
    /// </summary>
    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, object? item)
        : this(action, new List<object?> { item }) =>
        Require(action != NotifyCollectionChangedAction.Move, $"Unhandled action {action}");

    /// <summary>
    /// Keeps the given list itself, not a copy, so a later change to that list shows in the event
    /// data too.
    /// </summary>
    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, IList items)
    {
        Action = action;
        switch (action)
        {
            case NotifyCollectionChangedAction.Add:
            case NotifyCollectionChangedAction.Move:
                NewItems = items;
                break;
            case NotifyCollectionChangedAction.Remove:
                OldItems = items;
                break;
            default:
                throw new ArgumentException($"Unhandled action {action}", nameof(action));
        }
    }

    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, object? newItem, object? oldItem)
    {
        Require(action == NotifyCollectionChangedAction.Replace, "Only support Replace action");
        Action = action;
        NewItems = new List<object?> { newItem };
        OldItems = new List<object?> { oldItem };
    }

    public NotifyCollectionChangedAction Action { get; set; }

    public IList? NewItems { get; set; }

    public IList? OldItems { get; set; }

    private static void Require(bool condition, string message)
    {
        if (!condition)
        {
            throw new ArgumentException(message);
        }
    }
}
