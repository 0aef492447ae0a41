using Drossmere.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>Lets the back key act on a panel, by a command of the panel's model or simply by leaving it.</summary>
public sealed class MenuPanelItem : Binder
{
    /// <summary>The command that leaves the panel; without one, a screen goes back and a box is cancelled.</summary>
    public string exitCommandPath { get; init; } = "";

    public ICommand? Command { get; set; }

    /// <summary>Runs the command if it can be run now; false when the panel has none.</summary>
    public bool OnPhysicExit()
    {
        if (exitCommandPath.Length == 0)
        {
            return false;
        }

        if (Command?.CanExecute() == true)
        {
            Command.Execute();
        }

        return true;
    }

    protected override void CreateBindings() => Bind(exitCommandPath, nameof(Command), flags: ControlFlags.ResetTargetValue);
}
