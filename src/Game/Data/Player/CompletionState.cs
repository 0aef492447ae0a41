/*
 * Keeps unset, None at 0, apart from a known NotCompleted at 1.
 */
namespace Drossmere.Game.Data;

public enum CompletionState
{
    None,
    NotCompleted,
    Completed,
}
