using Drossmere.Core;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>A job in somebody's queue.</summary>
public sealed class CharacterAction
{
    public CharacterActionType actionType { get; init; }

    /// <summary>None for the building in which somebody is.</summary>
    public string buildingName { get; init; } = "";

    /// <summary>The cell to go to; the door's for jobs outdoors.</summary>
    public Vec3PosInt posInt { get; set; }

    /// <summary>The thing that it is about, if it is no room.</summary>
    public IPathTarget? target { get; init; }

    public bool IsOutdoors => actionType is CharacterActionType.HelpSomeone or CharacterActionType.GetMushRoomReward or CharacterActionType.GetBagZombieReward;
}
