using Drossmere.Core;

namespace Drossmere.Rules.Platform;

/// <summary>Fills a picture of the interface with one from the web.</summary>
public sealed class LoadImageItem : Component
{
    /// <summary>The picture to fill; the object's own unless another is set.</summary>
    public Picture? imageIcon { get; set; }

    /// <summary>Where the picture lies.</summary>
    public string ImageUrl
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Register();
            }
        }
    } = "";

    protected override void OnEnabled()
    {
        imageIcon ??= Get<Picture>();
        Register();
    }

    protected override void OnDisabled() => LoadImageManager.Instance?.UnregisterItem(this);

    private void Register()
    {
        if (ImageUrl.Length == 0)
        {
            LoadImageManager.Instance?.UnregisterItem(this);
        }
        else if (IsActiveAndEnabled)
        {
            LoadImageManager.Instance?.RegisterItem(this);
        }
    }
}

/// <summary>Takes the address of a picture from the model.</summary>
public sealed class LoadImageItemBinder() : WidgetBinder<LoadImageItem>(nameof(LoadImageItem))
{
    public required string textSourcePath { get; init; }

    protected override void CreateBindings(LoadImageItem widget) => Bind(textSourcePath, nameof(LoadImageItem.ImageUrl), widget);
}
