namespace Drossmere.Core;

/// <summary>A list that wants views only for the items that can be seen.</summary>
public interface IDynamicViewFactory
{
    SceneObject CreateViewItem();

    void ReleaseViewItem(SceneObject view);

    /// <summary>The places, ascending, that must have a view now.</summary>
    IReadOnlyList<int> GetDynamicList();

    /// <summary>Puts the views where they belong.</summary>
    void RefreshView();
}
