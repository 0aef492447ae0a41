using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Server;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Benchmarks;

/// <summary>Writes the files of a player who has all but finished a house and lives there with five others. Night has just come.</summary>
internal static class FullHouse
{
    /// <summary>Number of the last house of the road.</summary>
    public const int Last = 6;

    private static readonly string[] People = ["Catherine", "Ombrak", "Nilo", "Fenn", "Dorle"];

    private static Rules Rules => LocalServerService.Instance.Rules;

    public static void Write(string folder, int level)
    {
        using (var start = WholeGame.At(folder, DateTime.UtcNow, keepsFiles: true))
        {
            start.TapWorld("Marlo").Until(() => CharacterEntityController.Instance!.LeadEntity != null);
            Rules.Developer.GMLoadLevel(level);
        }

        using var game = WholeGame.At(folder, DateTime.UtcNow, keepsFiles: true);
        Rules.Developer.GMAddGold(long.MaxValue / 4);
        foreach (var name in People)
        {
            LocalServerService.Instance.UnlockCharacter(name);
        }

        foreach (var round in Rules.Tables.levelDataDictionary[level].Values)
        {
            if (round.Round > 1)
            {
                Rules.Levels.MoveTo(round, afresh: false);
                game.Run(1);
            }

            // One room short of the end, or everybody would leave.
            foreach (var floor in BagManager.Instance.InventoryMsg.FloorItems.Values.Where(static floor => floor.RealLevel < floor.TargetLevel).Skip(1).ToArray())
            {
                while (floor.RealLevel < floor.TargetLevel)
                {
                    LocalServerService.Instance.UpgradeFloorLevel(floor.InstanceID, sync: true);
                    game.Run(0.1);
                }
            }
        }

        Rules.Developer.GMChangeDayTime();
        game.Run(1);
    }
}
