using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Data;
using Drossmere.Game.Server;
using Drossmere.Game.Service;

namespace Drossmere.Game.Tests.Play;

/// <summary>What people do all day, with the real rules and the real houses.</summary>
public sealed class DailyLifeTests
{
    private static CharacterEntityController People => CharacterEntityController.Instance!;

    private static Developer Developer => LocalServerService.Instance.Rules.Developer;

    private static long Gold => PlayerCharacter.Instance.Gold;

    [Fact]
    public void AnOrderMakesSomebodyWalkClimbHammerAndStrollOn()
    {
        using var game = WholeGame.NewPlayer();
        game.TapWorld("Marlo").Until(() => People.LeadEntity != null);
        Developer.GMAddGold(10_000);
        var (marlo, radio) = (People.LeadEntity!, Floor("FarmRadio"));
        Order(game, radio);
        Assert.Equal(["Walk", "Climb", "Walk", "Build"], Doings(game, marlo, until: () => radio.Level == 0 && !radio.IsUpgrading));

        Order(game, radio);
        game.Until(() => radio.RealLevel == 1, seconds: 60);
        game.Until(() => marlo.pathState == PathState.None && marlo.ActionQueue.Count == 0, seconds: 60);
        var place = marlo.PosInfo.posInt;
        game.Until(() => marlo.PosInfo.posInt != place);
        Assert.Equal(0, radio.Level);
    }

    [Fact]
    public void EverybodyFetchesTheGoldOfARoom()
    {
        using var game = Village("Catherine", "Ombrak");
        var hut = FloorModels().First(floor => floor is { CanProduct: true, Level: > 0 });
        game.Until(() => hut.NestMessage.CollectState == CollectState.CoolDown && People.characters.TrueForAll(body => body.ActionQueue.Count == 0), seconds: 120);
        var before = Gold;
        game.Until(() => People.characters.TrueForAll(body => body.ActionQueue.Any(job => job.actionType == CharacterActionType.Collect)), seconds: 60);
        game.Until(() => People.characters.TrueForAll(body => body.ActionQueue.Count == 0), seconds: 60);

        // Zombies pay a little besides.
        Assert.Equal(People.characters.Count, (Gold - before) / hut.AttributeIncome);
    }

    [Fact]
    public void AtNightEverybodySleepsInAPlaceOfHisOwnAlsoAfterARestart()
    {
        var game = Village("Catherine", "Ombrak", "Nilo");
        Developer.GMChangeDayTime();
        game.Until(AllAsleep, seconds: 60);
        AssertOwnBeds();
        game.Tap("Floors").Run(1).Tap("Upgrade").Run(1);
        Assert.DoesNotContain(People.characters.SelectMany(body => body.ActionQueue), job => job.actionType == CharacterActionType.UpgradeFloor);

        game = game.Restart();
        game.Until(AllAsleep, seconds: 10);
        AssertOwnBeds();
        Developer.GMChangeDayTime();
        game.Until(() => People.characters.TrueForAll(body => body.animator!.StateOf() != "Sleep"), seconds: 5);
        game.Until(() => People.characters.Exists(body => body.HasPath), seconds: 5);
        game.Dispose();

        static bool AllAsleep() => People.characters is { Count: 4 } sleepers && sleepers.TrueForAll(body => body.animator!.StateOf() == "Sleep");

        static void AssertOwnBeds() => Assert.Equal(People.characters.Count, People.characters.Select(body => body.PosInfo.posInt).Distinct().Count());
    }

    [Fact]
    public void APetFallsFromTheSkyAndIsThePlayersOnceItStands()
    {
        var game = Village();
        var crumpet = BagManager.Instance.CharacterItemModels["Crumpet"];
        new SceneObject("Sky").Add<CreateSurvival>().CheckUnlockCharacter();
        Assert.True(crumpet.characterEntity!.Object.Position.Y > 5);
        game.Until(() => crumpet.Unlocked, seconds: 20);
        Assert.Equal("Crumpet", Assert.Single(People.robots).Object.Name);
        Assert.Equal(PathState.None, crumpet.characterEntity.pathState);

        game = game.Restart();
        Assert.Single(People.robots);
        game.Dispose();
    }

    /// <summary>The second house, with Marlo and others in it.</summary>
    private static WholeGame Village(params string[] others)
    {
        var game = WholeGame.NewPlayer();
        game.TapWorld("Marlo").Until(() => People.LeadEntity != null);
        foreach (var other in others)
        {
            ClientService.Instance.ServerService!.UnlockCharacter(other);
        }

        Developer.GMLoadLevel(2);
        Developer.GMAddGold(10_000);
        game.Run(1);
        game = game.Restart();
        Assert.Equal(others.Length + 1, People.characters.Count);
        return game;
    }

    private static IEnumerable<FloorItemModel> FloorModels() => ViewModelManager.Instance!.GetViewModel<FloorViewModel>()!.FloorModelsDic.Values;

    private static FloorItemModel Floor(string id) => FloorModels().First(floor => floor.NestData.ItemID == id);

    private static void Order(WholeGame game, FloorItemModel floor)
    {
        game.Until(() => floor.UpgradeCommand.CanExecute());
        floor.UpgradeCommand.Execute();
    }

    /// <summary>What somebody does, one thing after another.</summary>
    private static List<string> Doings(WholeGame game, CharacterEntity body, Func<bool> until)
    {
        var seen = new List<string>();
        game.Until(
            () =>
            {
                var doing = body.animator!.StateOf();
                if (doing != "Idle" && doing != seen.LastOrDefault())
                {
                    seen.Add(doing);
                }

                return until();
            },
            seconds: 60);
        return seen;
    }
}
