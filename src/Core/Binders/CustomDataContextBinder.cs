namespace Drossmere.Core;

/// <summary>Gives the data context of its object a model that lies inside the model around it.</summary>
public sealed class CustomDataContextBinder : Binder
{
    private IDataContext? own;
    private object? model;

    public required string Path { get; init; }

    /// <summary>Leaves the model while the object is hidden.</summary>
    public bool Unregister { get; init; }

    public object? Source
    {
        set
        {
            if (ReferenceEquals(model, value))
            {
                return;
            }

            model = value;
            if (!Unregister || Object.ActiveInHierarchy)
            {
                own!.Source = value;
            }
        }
    }

    /// <summary>Above its own object, whose context it feeds.</summary>
    protected override SceneObject ContextPlace => Object.Parent ?? Object;

    protected override void CreateBindings()
    {
        own = Get<IDataContext>();
        if (own == null)
        {
            Log.Error($"No data context ({this})");
            return;
        }

        Bind(Path, nameof(Source), flags: ControlFlags.ResetTargetValue);
    }

    protected override void OnEnabled() => Follow(model);

    protected override void OnDisabled() => Follow(null);

    private void Follow(object? source)
    {
        if (Unregister && own != null)
        {
            own.Source = source;
        }
    }
}
