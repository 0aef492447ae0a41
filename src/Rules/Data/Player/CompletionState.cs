namespace Drossmere.Rules.Data;

public enum CompletionState
{
    None,
    NotCompleted,
    Completed,
}
