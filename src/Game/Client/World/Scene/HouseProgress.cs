using System.Numerics;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>Whether the player is far enough in a level for something that comes later.</summary>
internal static class HouseProgress
{
    /// <param name="rounds">The first and the last round of a main level in which it comes.</param>
    /// <param name="floorCount">Floors that must stand in the first of them, and on a side trip.</param>
    public static bool Allows(Vector2 rounds, int floorCount, bool isBranch)
    {
        var player = PlayerCharacter.Instance.PlayerMsg;
        if (isBranch)
        {
            return player.LevelBranchState.FloorCount >= floorCount;
        }

        var round = player.LevelState.Round;
        return round >= rounds.X && round <= rounds.Y && (round > rounds.X || player.LevelState.FloorCount >= floorCount);
    }
}
