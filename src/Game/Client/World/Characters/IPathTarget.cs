using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Something that people are sent to: a mushroom, a sack, a burger, somebody in need.</summary>
public interface IPathTarget
{
    /// <summary>Where it is; none once it is gone.</summary>
    SceneObject? Target { get; }

    BranchMission BranchMission { get; }

    /// <summary>Who is on his way to it.</summary>
    CharacterItemModel? ItemModel { get; set; }

    /// <summary>Picture for the bubble of the one who goes.</summary>
    string? RewardIcon { get; }

    /// <summary>Runs when the job is done.</summary>
    Action? OnEnd { get; set; }

    /// <summary>Somebody has come and done what it needs; a mushroom is gone now, a sack taken.</summary>
    void OnReached();

    /// <summary>Whoever was to come will not; somebody else may.</summary>
    void OnCancel();
}
