using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a model and an input field at the same text, and lets the model judge what is typed.</summary>
public sealed class InputFieldBinder() : WidgetBinder<InputField>("InputField")
{
    private CharacterValidator? validator;

    public enum UpdateSourceTrigger
    {
        ValueChanged = 0,
        EditEnd = 1,
    }

    public required string Path { get; init; }

    public string ValidateInputPath { get; init; } = "";

    /// <summary>When the model hears of the player's text.</summary>
    public UpdateSourceTrigger Trigger { get; init; }

    public string? Text
    {
        get => Widget!.Content;
        set => Widget!.Content = value ?? "";
    }

    /// <summary>A function of the text, the caret's place and the typed letter that answers the letter to enter.</summary>
    public Delegate? ValidateInput
    {
        get => validator;
        set
        {
            if (validator != null)
            {
                Widget!.Validators.Remove(validator);
            }

            validator = value as CharacterValidator
                ?? (value == null ? null : (CharacterValidator?)Delegate.CreateDelegate(typeof(CharacterValidator), value.Target, value.Method, throwOnBindFailure: false));
            if (validator != null)
            {
                Widget!.Validators.Add(validator);
            }
            else if (value != null)
            {
                Log.Error($"{value.Method} cannot judge what is typed ({this})");
            }
        }
    }

    protected override void CreateBindings(InputField widget)
    {
        Bind(ValidateInputPath, nameof(ValidateInput), flags: ControlFlags.ResetTargetValue);
        var text = Bind(Path, nameof(Text));
        if (Trigger == UpdateSourceTrigger.EditEnd)
        {
            widget.EditEnded += _ => Push(text);
        }
        else
        {
            widget.Changed += _ => Push(text);
        }
    }
}
