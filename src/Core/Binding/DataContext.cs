namespace Drossmere.Core;

/// <summary>The model of an object and of everything below it, up to the next data context.</summary>
public sealed class DataContext : Component, IDataContext
{
    private readonly List<IBinding> bindings = [];
    private object? source;

    /// <summary>Setting it binds everything anew, also when it is the same model.</summary>
    public object? Source
    {
        get => source;
        set
        {
            if (source != null)
            {
                source = null;
                for (var i = 0; i < bindings.Count; i++)
                {
                    Guard.Run(this, bindings[i].Unbind);
                }
            }

            source = value;
            for (var i = 0; i < bindings.Count; i++)
            {
                Bind(bindings[i]);
            }
        }
    }

    public bool IsBound => source != null;

    public IReadOnlyList<IBinding> BindingList => bindings;

    public void AddBinding(IBinding? binding)
    {
        if (binding == null)
        {
            return;
        }

        if (bindings.Contains(binding))
        {
            Log.Warning($"Binding {binding} is already added.");
            return;
        }

        bindings.Add(binding);
        Bind(binding);
    }

    public void AddBinding(IEnumerable<IBinding>? bindings)
    {
        foreach (var binding in bindings ?? [])
        {
            AddBinding(binding);
        }
    }

    public void RemoveBinding(IBinding? binding)
    {
        if (binding == null)
        {
            return;
        }

        if (!bindings.Remove(binding))
        {
            Log.Warning($"Unknown binding {binding}.");
            return;
        }

        binding.Unbind();
    }

    public void RemoveBinding(IEnumerable<IBinding>? bindings)
    {
        foreach (var binding in bindings ?? [])
        {
            RemoveBinding(binding);
        }
    }

    /// <summary>One bad path must not keep the rest of the panel empty.</summary>
    private void Bind(IBinding binding)
    {
        if (source is { } model)
        {
            Guard.Run(this, () => binding.Bind(model));
        }
    }
}
