namespace Drossmere.Core;

/// <summary>Makes the views of a collection's items and takes them back.</summary>
public interface IViewFactory
{
    /// <summary>A view in the list's container, or none when there is none left.</summary>
    SceneObject? CreateViewItem(object item);

    void ReleaseViewItem(SceneObject view);
}
