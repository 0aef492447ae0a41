namespace Drossmere.Core;

/// <summary>An item that decides how much room its view gets in a <see cref="MultiItemSizeDynamicBinder"/>.</summary>
public interface IDynamicSizeViewItem
{
    /// <summary>Its entry in the list's table of sizes.</summary>
    int ItemSizeIndex { get; }

    /// <summary>To be called by the item when <see cref="ItemSizeIndex"/> has changed.</summary>
    Action? OnItemSizeChanged { get; set; }
}
