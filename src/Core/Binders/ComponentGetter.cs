namespace Drossmere.Core;

/// <summary>Hands a component of the view to the model while that is bound.</summary>
public sealed class ComponentGetter : Binder
{
    public required string Path { get; init; }

    public required Component? Target { get; init; }

    protected override void CreateBindings()
    {
        if (Target == null)
        {
            Log.Error($"target is null ({this})");
            return;
        }

        Bind(Path, nameof(Target), flags: ControlFlags.ResetSourceValue, mode: BindingMode.OneWayToSource);
    }
}
