namespace Drossmere.Core;

/// <summary>Ties a view to the model of the data context above it, from its start to its end.</summary>
public abstract class Binder : Component
{
    private readonly List<IBinding> bindings = [];
    private IDataContext? dataContext;

    protected bool IsBound => bindings.Count > 0 && bindings[0].IsBound;

    /// <summary>Where the search for the data context begins.</summary>
    protected virtual SceneObject ContextPlace => Object;

    protected override void OnStarted()
    {
        CreateBindings();
        if (bindings.Count > 0)
        {
            BindingUtility.AddBinding(bindings, ContextPlace, out dataContext);
        }
    }

    protected override void OnDestroyed() => BindingUtility.RemoveBinding(bindings, dataContext);

    protected abstract void CreateBindings();

    /// <summary>Binds a property of the model to one of this binder, or of another target. No path, no binding.</summary>
    protected Binding? Bind(
        string? path,
        string property,
        object? target = null,
        ControlFlags flags = ControlFlags.None,
        BindingMode mode = BindingMode.OneWay,
        string? converterName = null)
    {
        if (string.IsNullOrEmpty(path))
        {
            return null;
        }

        var binding = new Binding(path, target ?? this, property, mode, ValueConverterProvider.Instance.GetValueConverter(converterName)) { Flags = flags };
        bindings.Add(binding);
        return binding;
    }

    protected void Add(IBinding binding) => bindings.Add(binding);

    /// <summary>Gives what the player has set to the model, if there is one.</summary>
    protected static void Push(Binding? binding)
    {
        if (binding is { IsBound: true })
        {
            binding.UpdateSource();
        }
    }
}
