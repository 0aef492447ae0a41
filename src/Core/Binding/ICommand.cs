namespace Drossmere.Core;

/// <summary>What a button does, and whether it can be done now.</summary>
public interface ICommand
{
    bool CanExecute();

    void Execute();
}
