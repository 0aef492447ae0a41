namespace Drossmere.Core;

/// <summary>
/// Shows a collection on views that are there from the start, given out in turn. For collections that are replaced as a
/// whole: when one view comes back, the turn begins anew.
/// </summary>
public sealed class ConstantContainerControlBinder : Binder, IViewFactory
{
    private readonly Dictionary<object, SceneObject> given = [];
    private int next;

    public required string SourcePath { get; init; }

    /// <summary>The views.</summary>
    public required IReadOnlyList<SceneObject> Items { get; init; }

    /// <summary>Holds the views that are in use; the binder's own object unless another is set.</summary>
    public SceneObject? Container { get; init; }

    public SceneObject? CreateViewItem(object item)
    {
        if (Items.Count == 0)
        {
            Log.Error($"Items count is empty. ({this})");
            return null;
        }

        if (!given.TryGetValue(item, out var view))
        {
            given[item] = view = Items[next++ % Items.Count];
            view.SetParent(Container ?? Object, keepWorldPlace: false);
        }

        return view;
    }

    public void ReleaseViewItem(SceneObject view)
    {
        next = 0;
        given.Clear();
    }

    protected override void CreateBindings() => Add(new CollectionBinding(SourcePath, this));
}
