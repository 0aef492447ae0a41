using Drossmere.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>How the player leaves a panel: by a command of the panel's model, or simply so.</summary>
public sealed class MenuPanelItem : Binder
{
    /// <summary>The command that leaves the panel; without one, a screen goes back and a box is cancelled.</summary>
    public string exitCommandPath { get; init; } = "";

    public ICommand? Command { get; set; }

    /// <summary>Nothing happens while the command cannot be run.</summary>
    public void Leave()
    {
        if (exitCommandPath.Length > 0)
        {
            if (Command?.CanExecute() == true)
            {
                Command.Execute();
            }
        }
        else if (MessageBoxManager.Instance.IsOpen(Object.Name))
        {
            MessageBoxManager.Instance.Close(Object.Name, true, MessageBoxResult.Cancel);
        }
        else
        {
            ScreenManagerEx.Instance.PopState();
        }
    }

    protected override void CreateBindings() => Bind(exitCommandPath, nameof(Command), flags: ControlFlags.ResetTargetValue);
}
