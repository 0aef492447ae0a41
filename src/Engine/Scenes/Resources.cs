namespace Drossmere.Engine;

/// <summary>Everything that is found by path: templates, pictures, texts, sounds. Content fills it, the game asks for it.</summary>
public sealed class Resources
{
    private readonly Dictionary<(Type Type, string Path), Func<object>> recipes = [];
    private readonly Dictionary<(Type Type, string Path), object> made = [];
    private readonly HashSet<string> missing = [];

    /// <summary>Tells how to make a resource; it is made when first asked for, and only once.</summary>
    public void Add<T>(string path, Func<T> recipe) where T : class => recipes[(typeof(T), path)] = recipe;

    public void Add(string path, Func<SceneObject> recipe) => Add(path, () => new Template(path, recipe));

    public bool Has<T>(string path) where T : class => recipes.ContainsKey((typeof(T), path));

    /// <summary>The resource, or none when there is nothing of that type at the path, which the log tells once.</summary>
    public T? Load<T>(string path) where T : class
    {
        var key = (typeof(T), path);
        if (made.TryGetValue(key, out var known))
        {
            return (T)known;
        }

        if (!recipes.TryGetValue(key, out var recipe))
        {
            if (missing.Add(path))
            {
                Log.Warning($"There is no {typeof(T).Name} at {path}");
            }

            return null;
        }

        var resource = (T)recipe();
        made[key] = resource;
        return resource;
    }

    /// <summary>Every path at which there is something of a type.</summary>
    public IEnumerable<string> PathsOf<T>() where T : class => recipes.Keys.Where(key => key.Type == typeof(T)).Select(key => key.Path);
}
