/*
 * Matches models and data contexts by name, whichever of the two arrives first. AddSource hands a
 * model to the contexts already waiting, and AddDataContext picks up a model already registered;
 * both do so by setting the context's Source. Two pairs of dictionaries hold the registrations in
 * both directions and must change together. Removing a model sets Source to null but leaves its
 * contexts registered, so they wait for the next model of that name.
 */
namespace Drossmere.Core;

/// <summary>Brings the models that are registered under a name to the data contexts that ask for that name.</summary>
public sealed class BindingManager
{
    /// <summary>
    /// A list here is never left empty: its key goes with its last context, so a key means that
    /// someone asks for the name.
    /// </summary>
    private readonly Dictionary<string, List<IDataContext>> contextsByName = [];
    private readonly Dictionary<IDataContext, string> namesOfContexts = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, object> sourcesByName = [];
    /// <summary>
    /// Compared by reference, so two models that are equal by value can be registered under
    /// different names.
    /// </summary>
    private readonly Dictionary<object, string> namesOfSources = new(ReferenceEqualityComparer.Instance);

    public static BindingManager Instance => App.Current.Get<BindingManager>();

    /// <summary>Logs every operation.</summary>
    public bool EnableDebug { get; set; }

    /// <summary>Registers a model and binds everyone who waits for it. A name has one model and a model one name.</summary>
    public void AddSource(object source, string name)
    {
        ArgumentNullException.ThrowIfNull(name);
        ArgumentNullException.ThrowIfNull(source);
        Trace($"AddSource, sourceName={name}, source={source}");
        // Both directions are checked, which keeps the two source dictionaries exact inverses. The
        // model registered first stays.
        if (sourcesByName.ContainsKey(name) || namesOfSources.ContainsKey(source))
        {
            Log.Warning($"Source {name} is already added.");
            return;
        }

        sourcesByName.Add(name, source);
        namesOfSources.Add(source, name);
        BindSource(name);
    }

    public void RemoveSource(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        Trace($"RemoveSource, source={source}");
        if (namesOfSources.Remove(source, out var name))
        {
            // Before UnbindSource, so that a context added while the others let go does not pick
            // up the leaving model.
            sourcesByName.Remove(name);
            UnbindSource(name);
        }
    }

    /// <summary>Binds everything of a model anew, for instance when one of the models inside it is another.</summary>
    public void RefreshSource(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        if (namesOfSources.TryGetValue(source, out var name))
        {
            Trace($"RefreshSource, source={source}");
            // The registration itself stays; contexts see null and then the same model, which lets
            // them follow their paths afresh.
            UnbindSource(name);
            BindSource(name);
        }
    }

    public object? GetSource(string name) => sourcesByName.GetValueOrDefault(name);

    public void AddDataContext(IDataContext dataContext, string sourceName)
    {
        ArgumentNullException.ThrowIfNull(dataContext);
        ArgumentNullException.ThrowIfNull(sourceName);
        Trace($"AddDataContext: {dataContext}, require source: {sourceName}");
        // A context asks for one name at a time; to change it, remove the context first.
        if (!namesOfContexts.TryAdd(dataContext, sourceName))
        {
            Log.Error($"DataContext {dataContext} is already registered.");
            return;
        }

        if (!contextsByName.TryGetValue(sourceName, out var contexts))
        {
            contextsByName[sourceName] = contexts = [];
        }

        contexts.Add(dataContext);
        // Without a model yet the context just waits in the list, and AddSource reaches it through
        // BindSource.
        if (GetSource(sourceName) is { } source)
        {
            dataContext.Source = source;
        }
    }

    public void RemoveDataContext(IDataContext? dataContext)
    {
        if (dataContext == null)
        {
            return;
        }

        Trace($"RemoveDataContext: {dataContext}");
        if (!namesOfContexts.Remove(dataContext, out var name))
        {
            Log.Error($"DataContext {dataContext} is unregistered.");
            return;
        }

        var contexts = contextsByName[name];
        contexts.Remove(dataContext);
        if (contexts.Count == 0)
        {
            contextsByName.Remove(name);
        }

        // Last, when the context is out of both dictionaries, so whatever its setter sets off
        // finds it already unregistered.
        dataContext.Source = null;
    }

    public void BindSource(string name)
    {
        // The key is checked first because SetSource indexes the dictionary directly and would
        // throw for a name without contexts.
        if (contextsByName.ContainsKey(name) && GetSource(name) is { } source)
        {
            Trace($"BindSource: {name}");
            SetSource(name, source);
        }
    }

    public void UnbindSource(string name)
    {
        if (contextsByName.ContainsKey(name))
        {
            Trace($"UnbindSource: {name}");
            SetSource(name, null);
        }
    }

    public void Clear()
    {
        // Walks a copy, since a context that loses its model may add or remove others, which would
        // break a loop over the live keys.
        foreach (var context in namesOfContexts.Keys.ToArray())
        {
            context.Source = null;
        }

        contextsByName.Clear();
        namesOfContexts.Clear();
        sourcesByName.Clear();
        namesOfSources.Clear();
    }

    /// <summary>On a copy, since a view may open or close others when it gets its model.</summary>
    private void SetSource(string name, object? source)
    {
        foreach (var context in contextsByName[name].ToArray())
        {
            context.Source = source;
        }
    }

    private void Trace(string text)
    {
        if (EnableDebug)
        {
            Log.Info(text);
        }
    }
}
