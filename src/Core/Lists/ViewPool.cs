using System.Numerics;

namespace Drossmere.Core;

/// <summary>Spare views of one template, shared by all lists of a scene.</summary>
public sealed class ViewPool : Component
{
    /// <summary>Far from everything that can be seen: resting views stay active, since switching them costs more.</summary>
    private static readonly Vector2 RestingPlace = new(10000);

    private readonly Queue<SceneObject> free = new();

    public required Template ItemTemplate { get; init; }

    public int PreloadCount { get; init; }

    /// <summary>The most spare views; more are destroyed.</summary>
    public int PoolCapacity { get; init; }

    public SceneObject GetViewItem()
    {
        while (free.TryDequeue(out var view))
        {
            if (view.IsAlive())
            {
                view.Active = true;
                return view;
            }
        }

        return ItemTemplate.Make();
    }

    /// <summary>Takes a view back; with <paramref name="ignoreSetParent"/> it is only switched off and stays where it is.</summary>
    public void ReleaseViewItem(SceneObject view, bool ignoreSetParent = false)
    {
        if (free.Count >= PoolCapacity)
        {
            view.Active = false;
            SceneObject.Destroy(view);
            return;
        }

        if (ignoreSetParent)
        {
            view.Active = false;
        }
        else
        {
            view.Position = new Vector3(RestingPlace, view.Position.Z);
            view.SetParent(Object, keepWorldPlace: false);
        }

        ResetName(view);
        free.Enqueue(view);
    }

    public void ResetName(SceneObject view) => view.Name = $"{ItemTemplate.Name}(Cached)";

    protected override void OnCreated()
    {
        for (var i = 0; i < PreloadCount; i++)
        {
            var view = ItemTemplate.Make(Object);
            view.Active = false;
            free.Enqueue(view);
        }
    }
}
