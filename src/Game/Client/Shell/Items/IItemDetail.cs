namespace Drossmere.Game.Client.Shell;

/// <summary>Something that a box can tell about.</summary>
public interface IItemDetail
{
    string? ItemName { get; }

    string? IconName { get; }

    string? Description { get; }
}
