namespace Drossmere.Core;

/// <summary>Where one list takes its views from and puts them back: the scene's shared pool, or else views of its own, spare ones if it keeps them.</summary>
public sealed class ViewStock(Template template, SceneObject container, bool usePool, bool keepsSpares)
{
    private readonly ViewPool? pool = usePool ? ViewPoolManager.Instance?.GetPool(template) : null;
    private readonly Queue<SceneObject> spares = new();

    /// <summary>A view that hangs in the container as its last child.</summary>
    public SceneObject Take()
    {
        var view = pool.Alive()?.GetViewItem() ?? (spares.TryDequeue(out var spare) ? spare : template.Make(container));
        view.SetParent(container, keepWorldPlace: false);
        view.MoveTo(container.Children.Count - 1);
        view.Name = template.Name;
        view.Active = view.Get<IDataContext>() != null;
        if (!view.Active)
        {
            Log.Error($"ViewTemplate need IDataContext component ({container}, {template})");
        }

        return view;
    }

    public void Return(SceneObject view)
    {
        if (view.IsEnding)
        {
            return;
        }

        if (pool.IsAlive())
        {
            pool.ReleaseViewItem(view);
            return;
        }

        view.Active = false;
        if (!keepsSpares)
        {
            SceneObject.Destroy(view);
            return;
        }

        view.Name = $"{template.Name} (cached)";
        spares.Enqueue(view);
    }

    public void Clear()
    {
        while (spares.TryDequeue(out var view))
        {
            SceneObject.Destroy(view);
        }
    }
}
