namespace Drossmere.Core;

/// <summary>Shows every item of a collection as a view of its own, one after the other in a container.</summary>
public sealed class CollectionBinder : Binder, IViewFactory
{
    private CollectionBinding? binding;
    private ViewStock? stock;

    public required string CollectionPath { get; init; }

    /// <summary>The model's property that gets the means to filter and order the views.</summary>
    public string CollectionViewPath { get; init; } = "";

    public required Template ViewTemplate { get; init; }

    /// <summary>Holds the views; the binder's own object unless another is set.</summary>
    public SceneObject? Container { get; set; }

    public bool UsePool { get; init; }

    public ICollectionView? CollectionView => binding?.CollectionView;

    public SceneObject CreateViewItem(object item) => stock!.Take();

    public void ReleaseViewItem(SceneObject view) => stock!.Return(view);

    protected override void CreateBindings()
    {
        stock = new ViewStock(ViewTemplate, Container ?? Object, UsePool, keepsSpares: false);
        binding = new CollectionBinding(CollectionPath, this);
        Add(binding);
        if (CollectionViewPath.Length > 0)
        {
            binding.CreateCollectionView();
            Bind(CollectionViewPath, nameof(CollectionView), flags: ControlFlags.ResetSourceValue, mode: BindingMode.OneWayToSource);
        }
    }
}
