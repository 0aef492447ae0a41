/*
 * Binds the trigger at TriggerPath to Trigger, whose setter moves the Hear handler from the old
 * trigger to the new one, so a former trigger no longer reaches the subclass.
 */
namespace Drossmere.Core;

/// <summary>Hears when a model's trigger lets the view play something.</summary>
public abstract class PlayableBinder : Binder
{
    public required string TriggerPath { get; init; }

    public PlayableTrigger? Trigger
    {
        get;
        set
        {
            field?.Raised -= Hear;
            field = value;
            field?.Raised += Hear;
        }
    }

    protected override void CreateBindings() => Bind(TriggerPath, nameof(Trigger), flags: ControlFlags.ResetTargetValue);

    protected abstract void Hear(PlayableAction action);
}
