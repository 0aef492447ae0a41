namespace Drossmere.Rules.Data.Tables;

/// <summary>Names one thing that a player can be given.</summary>
public interface IItemData
{
    ItemType ItemType { get; }

    string ItemID { get; }
}

/// <summary>So many of a thing.</summary>
public interface IAmountItemData : IItemData
{
    int Amount { get; }
}

/// <summary>How a thing is shown when it is given.</summary>
public interface IRewardItemData
{
    string Name { get; }

    string IconName { get; }

    string Description { get; }
}
