namespace Drossmere.Core;

/// <summary>A command made of an action and, if need be, its condition. The button asks for the condition, not <see cref="Execute"/>.</summary>
public sealed class RelayCommand(Action execute, Func<bool>? canExecute = null) : ICommand
{
    private readonly Action execute = execute ?? throw new ArgumentNullException(nameof(execute));

    public bool CanExecute() => canExecute == null || canExecute();

    public void Execute() => execute();
}
