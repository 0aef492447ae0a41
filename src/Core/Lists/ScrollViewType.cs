namespace Drossmere.Core;

/// <summary>The way in which a list runs.</summary>
public enum ScrollViewType
{
    Horizontal = 0,
    Vertical = 1,
}
