/*
 * Tells receivers of a collection change which kind it was.
 */
namespace Drossmere.Core;

public enum NotifyCollectionChangedAction
{
    Add = 0,
    Remove = 1,
    Replace = 2,
    Move = 3,
    Reset = 4,
}
