namespace Drossmere.Engine;

/// <summary>The scenes that can be loaded, those that are, and the objects that outlive them.</summary>
public sealed class Scenes
{
    private readonly Dictionary<string, SceneRecipe> recipes = [];
    private readonly List<Scene> loaded = [];
    private readonly List<SceneLoading> loadings = [];
    private readonly Dictionary<Type, Component> singles = [];
    private readonly HashSet<Type> absent = [];
    private readonly Scene kept = new("Kept");
    private Scene? underConstruction;

    public Scenes() => loaded.Add(kept);

    /// <summary>The scene that was loaded last.</summary>
    public Scene Active => loaded[^1];

    public IReadOnlyList<Scene> Loaded => loaded;

    public void Add(SceneRecipe recipe) => recipes[recipe.Name] = recipe;

    /// <summary>Whether there is a recipe for a scene.</summary>
    public bool Has(string name) => recipes.ContainsKey(name);

    public bool IsLoaded(string name) => loaded.Exists(scene => scene.Name == name);

    /// <summary>Loads a scene in the next frames, in place of all others or beside them.</summary>
    public SceneLoading Load(string name, bool additive = false)
    {
        if (!recipes.TryGetValue(name, out var recipe))
        {
            Log.Error($"There is no scene named {name}");
            return new SceneLoading(new SceneRecipe(name, static () => { }), additive) { IsDone = true };
        }

        var loading = new SceneLoading(recipe, additive);
        loadings.Add(loading);
        return loading;
    }

    /// <summary>Destroys a scene's objects at once.</summary>
    public void Unload(string name)
    {
        if (loaded.Find(scene => scene.Name == name && scene != kept) is { } scene)
        {
            Unload(scene);
        }
    }

    /// <summary>Lets an object and all below it outlive every scene.</summary>
    public void Keep(SceneObject root)
    {
        if (root.Parent is not null)
        {
            root.SetParent(null);
        }

        root.OwnScene!.RootList.Remove(root);
        root.OwnScene = kept;
        kept.RootList.Add(root);
    }

    /// <summary>The first component of a type in the loaded scenes.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in loaded)
        {
            foreach (var root in scene.Roots)
            {
                if (root.GetBelow<T>(includeInactive) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    public IEnumerable<T> FindAll<T>() where T : class =>
        loaded.SelectMany(scene => scene.Roots.ToArray()).SelectMany(root => root.GetAllBelow<T>());

    /// <summary>
    /// The scenes' only component of a type; looked for once, then remembered while it lives. That there is none is
    /// remembered too, until one is added.
    /// </summary>
    public T? Single<T>() where T : Component
    {
        if (singles.TryGetValue(typeof(T), out var known) && !known.IsDestroyed)
        {
            return (T)known;
        }

        if (absent.Contains(typeof(T)))
        {
            return null;
        }

        var found = Find<T>(includeInactive: true);
        if (found is null)
        {
            absent.Add(typeof(T));
        }
        else
        {
            singles[typeof(T)] = found;
        }

        return found;
    }

    /// <summary>
    /// The same for a component that is there as long as somebody plays. What ends after it may still call it: nothing
    /// comes of that.
    /// </summary>
    public T Manager<T>() where T : Component =>
        Single<T>() ?? (singles.TryGetValue(typeof(T), out var ended) ? (T)ended : throw new InvalidOperationException(
            $"There is no {typeof(T).Name} in the scenes {string.Join(", ", loaded.Select(static scene => scene.Name))}"));

    /// <summary>The first object of a name, wherever it hangs.</summary>
    public SceneObject? FindObject(string name) =>
        loaded.SelectMany(scene => scene.Roots).Select(root => FindObject(root, name)).FirstOrDefault(found => found is not null);

    /// <summary>A component has come to an object.</summary>
    internal void Added(Component component)
    {
        for (var type = component.GetType(); absent.Count > 0 && type != typeof(Component); type = type.BaseType!)
        {
            absent.Remove(type);
        }
    }

    internal void Adopt(SceneObject root)
    {
        var scene = underConstruction ?? Active;
        root.OwnScene = scene;
        scene.RootList.Add(root);
    }

    internal void Step()
    {
        for (var i = 0; i < loadings.Count; i++)
        {
            var loading = loadings[i];
            if (!loading.Prepare())
            {
                continue;
            }

            loadings.RemoveAt(i--);
            Appear(loading);
        }
    }

    internal void UnloadAll()
    {
        foreach (var scene in loaded.ToArray().Reverse())
        {
            Unload(scene);
        }
    }

    private static SceneObject? FindObject(SceneObject place, string name) =>
        place.Name == name ? place : place.Children.Select(child => FindObject(child, name)).FirstOrDefault(found => found is not null);

    private void Appear(SceneLoading loading)
    {
        if (!loading.IsAdditive)
        {
            foreach (var old in loaded.Where(scene => scene != kept).ToArray())
            {
                Unload(old);
            }
        }

        var scene = new Scene(loading.Name);
        loaded.Add(scene);
        App.Current.Lifecycle.Build(() =>
        {
            underConstruction = scene;
            loading.Build();
            underConstruction = null;
        });
        loading.IsDone = true;
    }

    private void Unload(Scene scene)
    {
        while (scene.RootList.FindLast(static root => !root.IsEnding) is { } root)
        {
            SceneObject.DestroyNow(root);
        }

        if (scene != kept)
        {
            loaded.Remove(scene);
        }
    }
}
