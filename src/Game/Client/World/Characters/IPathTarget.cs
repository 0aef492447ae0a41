using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Something that people are sent to: a mushroom, a sack, somebody in need.</summary>
public interface IPathTarget
{
    SceneObject? Target { get; }

    BranchMission BranchMission { get; }

    /// <summary>Who is on his way to it.</summary>
    CharacterItemModel? ItemModel { get; set; }

    /// <summary>Picture for the bubble of the one who goes.</summary>
    string? RewardIcon { get; }

    Action? OnEnd { get; set; }
}
