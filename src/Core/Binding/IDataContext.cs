namespace Drossmere.Core;

/// <summary>Gives the bindings of the views below it their model.</summary>
public interface IDataContext
{
    object? Source { get; set; }

    bool IsBound { get; }

    IReadOnlyList<IBinding> BindingList { get; }

    void AddBinding(IBinding? binding);

    void AddBinding(IEnumerable<IBinding>? bindings);

    void RemoveBinding(IBinding? binding);

    void RemoveBinding(IEnumerable<IBinding>? bindings);
}
