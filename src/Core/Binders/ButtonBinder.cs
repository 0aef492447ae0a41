using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Runs the model's command at a click, and greys the button while the command cannot run.</summary>
public sealed class ButtonBinder() : WidgetBinder<Button>("Button")
{
    /// <summary>The button was greyed or opened.</summary>
    public event Action? InteractableEvent;

    public required string Path { get; init; }

    /// <summary>None while there is no model, so that nobody runs the command of an old one.</summary>
    public ICommand? Command
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    protected override void CreateBindings(Button widget)
    {
        Bind(Path, nameof(Command), flags: ControlFlags.ResetTargetValue);
        widget.Clicked += () =>
        {
            if (Command is { } command && command.CanExecute())
            {
                command.Execute();
            }
        };
    }

    protected override void OnUpdate() => Refresh();

    private void Refresh()
    {
        if (Widget != null && Command is { } command && command.CanExecute() is var can && can != Widget.Interactable)
        {
            Widget.Interactable = can;
            InteractableEvent?.Invoke();
        }
    }
}
