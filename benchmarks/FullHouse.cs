using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Server;

namespace Drossmere.Benchmarks;

/// <summary>Writes the files of a player who has all but finished a house and lives there with five others. Night has just come.</summary>
internal static class FullHouse
{
    /// <summary>Number of the last house of the road.</summary>
    public const int Last = 6;

    private const int SecondsOfMeeting = 120;
    private const string Greeting = "Hello there";

    private static readonly string[] People = ["Catherine", "Ombrak", "Nilo", "Fenn", "Dorle"];

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    public static void Write(string folder, int level)
    {
        Play(folder, game =>
        {
            game.TapWorld("Marlo").Until(() => CharacterEntityController.Instance!.LeadEntity != null);
            Rules.Developer.GMLoadLevel(level);
        });
        Play(folder, game => Finish(game, level));
        Play(folder, MeetAll);
    }

    private static void Play(string folder, Action<WholeGame> play)
    {
        using var game = WholeGame.At(folder, DateTime.UtcNow, keepsFiles: true);
        play(game);
    }

    private static void Finish(WholeGame game, int level)
    {
        // He is moved on by force, whatever he is reading.
        game.Watchman.Overlook(" comes while ");
        Rules.Developer.GMAddGold(long.MaxValue / 4);
        foreach (var name in People.Concat(Rules.Tables.levelDataDictionary[level].Values.SelectMany(static round => round.UnlockCharactersID)))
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

    /// <summary>Reads the news and says hello to whoever comes by for the first time, so that the next start goes straight on.</summary>
    private static void MeetAll(WholeGame game)
    {
        for (var second = 0; second < SecondsOfMeeting; second++)
        {
            if (game.Listened() && game.Shows(Greeting))
            {
                game.Tap(Greeting);
            }

            game.Run(1);
        }
    }
}
