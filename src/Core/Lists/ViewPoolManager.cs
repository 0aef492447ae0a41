namespace Drossmere.Core;

/// <summary>Knows the scene's pools of views by their templates.</summary>
public sealed class ViewPoolManager : Component
{
    private Dictionary<Template, ViewPool> poolsByTemplate = [];

    /// <summary>The scene's manager, if it has one.</summary>
    public static ViewPoolManager? Instance
    {
        get
        {
            var found = App.Current.Scenes.Single<ViewPoolManager>();
            if (found == null)
            {
                Log.Info("Can not find ViewPoolManager instance");
            }

            return found;
        }
    }

    public required IReadOnlyList<ViewPool> Pools { get; init; }

    public ViewPool? GetPool(Template template)
    {
        if (!poolsByTemplate.TryGetValue(template, out var pool))
        {
            Log.Warning($"Unregistered template {template.Name}");
        }

        return pool;
    }

    protected override void OnCreated() => poolsByTemplate = Pools.ToDictionary(static pool => pool.ItemTemplate);
}
