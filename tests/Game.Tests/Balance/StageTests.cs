using Drossmere.Game.Tests.Battle;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>The hundred stages for a player who looks in three times a day.</summary>
public sealed class StageTests(ITestOutputHelper output)
{
    private const int EasyStages = 9;

    private static readonly List<int> LateStages = [62, 68, 78, 85, 93, 97];

    [Fact]
    public void AllStagesAreWonInFiveWeeksAndNoneForNothing()
    {
        // Every boss is fought in the real scene too, by the team that was strong enough by reckoning and a tenth more, and by one half as strong.
        var fights = PlayThrough().SelectMany(team => new[] { 1.1f, 0.5f }.Select(strength => (Stage: team.Key, Team: team.Value, Strength: strength))).AsParallel().AsOrdered()
            .Select(fight => (fight.Stage, fight.Strength, Result: BattleField.Fight(fight.Stage, fight.Team, fight.Strength))).ToList();
        fights.ForEach(fight => output.WriteLine($"{fight}"));
        Assert.Equal(20, fights.Count);
        Assert.All(fights, fight => Assert.Equal(fight.Strength > 1 ? BattleSettlement.Success : BattleSettlement.Fail, fight.Result.Settlement));
    }

    /// <summary>Who watches every commercial that helps his team is done a week sooner; what gear falls to him is luck.</summary>
    [Fact]
    public void CommercialsSpareAWeek()
    {
        const int people = 4;
        var days = Enumerable.Range(0, 2 * people).AsParallel().AsOrdered().Select(static person => DaysFor(person / 2, watches: person % 2 == 1)).Chunk(2).ToList();
        output.WriteLine($"Without and with commercials: {string.Join(", ", days.Select(static pair => $"{pair[0]:0.0} {pair[1]:0.0}"))}");
        Assert.InRange(days.Average(static pair => pair[0]), 32, 36);
        Assert.InRange(days.Average(static pair => pair[1]), 26, 30);
    }

    /// <summary>He fights whatever is open with whatever he has, and trains only when he comes back.</summary>
    [Fact]
    public void ANewcomerLosesNoneOfTheFirstStagesTwice()
    {
        using var game = RulesGame.InDrossmere();
        game.Rules.Developer.GMLoadLevel(3);
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.StartBattle));
        new[] { "Marlo", "Catherine", "Ombrak" }.ToList().ForEach(name => game.Ask(server => server.UnlockCharacter(name)));
        var player = new BattlePlayer(game);
        for (var lost = ""; player.StagesWon < EasyStages; game.Wait(hours: 8))
        {
            player.Visit(stage =>
            {
                var isWon = BattleField.Fight(stage.Index + 1, player.TeamFor(stage)).IsWon;
                output.WriteLine($"{stage.ItemID}: {isWon}");
                Assert.True(isWon || lost != stage.ItemID, $"{stage.ItemID} is lost twice");
                lost = isWon ? "" : stage.ItemID;
                return isWon;
            });
        }
    }

    /// <summary>With a fifth less power than the stage asks for one loses, with a quarter more one wins.</summary>
    [Theory]
    [InlineData(4, 1)]
    [InlineData(9, 2)]
    [InlineData(14, 2)]
    [InlineData(19, 3)]
    [InlineData(25, 3)]
    [InlineData(39, 3)]
    [InlineData(52, 3)]
    [InlineData(75, 3)]
    [InlineData(97, 3)]
    public void AStageAsksForWhatItTakes(int stage, int people)
    {
        Recruit[] squad = [.. new[] { "Marlo", "Dorle", "Catherine" }.Take(people).Select(name => new Recruit(name, LevelFor(stage), ("Broom", 5)))];
        Assert.Equal((false, true), (BattleField.FightWith(0.8f, stage, squad).IsWon, BattleField.FightWith(1.25f, stage, squad).IsWon));
    }

    /// <summary>What suits those who wear it beats what has the higher number.</summary>
    [Fact]
    public void WellChosenGearWinsWhereTheHighestNumberLoses()
    {
        var fights = LateStages.ConvertAll(stage =>
        {
            Recruit Dressed(string name, string outfit) => new(name, LevelFor(stage), ($"{outfit}Head", 5), ($"{outfit}Body", 5), ($"{outfit}Weapon", 5));
            Recruit[] highest = [Dressed("Ombrak", "Star"), Dressed("Marlo", "Parade"), Dressed("Catherine", "Parade")];
            Recruit[] suited = [Dressed("Ombrak", "Parade"), Dressed("Marlo", "Star"), Dressed("Catherine", "Star")];
            return (Highest: BattleField.FightWith(0.94f, stage, highest), Suited: BattleField.FightWith(0.9f, stage, suited));
        });
        Assert.All(fights, fight => Assert.True(fight.Highest.Power > fight.Suited.Power));
        Assert.InRange(fights.Count(fight => fight.Suited.IsWon) - fights.Count(fight => fight.Highest.IsWon), 5, LateStages.Count);
    }

    /// <summary>At the same levels, Catherine, Nilo and Dorle beat whom the healthiest three do not.</summary>
    [Theory]
    [InlineData(83, 3.07f)]
    [InlineData(93, 3.26f)]
    public void OthersWinWhereTheHealthiestLose(int stage, float strength)
    {
        bool IsWon(params string[] names) => BattleField.Fight(stage, [.. names.Select(name => new Recruit(name, LevelFor(stage), ("futou1", 5)))], strength).IsWon;
        Assert.False(IsWon("Marlo", "Ombrak", "Fenn"));
        Assert.True(IsWon("Marlo", "Ombrak", "Catherine"));
        Assert.True(IsWon("Marlo", "Ombrak", "Nilo"));
        Assert.True(IsWon("Fenn", "Nilo", "Dorle"));
    }

    /// <summary>The same three: where time is short, they need a captain who lets them strike harder; where many strike, one who keeps them awake.</summary>
    [Theory]
    [InlineData(24, 0.94f, "Ombrak Marlo Catherine", "Catherine Ombrak Marlo")]
    [InlineData(98, 1, "Catherine Ombrak Marlo", "Ombrak Marlo Catherine")]
    public void TheRightCaptainWinsWhereAnotherLoses(int stage, float share, string losers, string winners)
    {
        bool IsWon(string names) => BattleField.FightWith(share, stage, [.. names.Split(' ').Select(name => new Recruit(name, LevelFor(stage), ("futou1", 5)))]).IsWon;
        Assert.Equal((false, true), (IsWon(losers), IsWon(winners)));
    }

    /// <summary>About what people have learned by then.</summary>
    private static int LevelFor(int stage) => (int)((0.6 * stage) + 1);

    private static double DaysFor(int luck, bool watches)
    {
        const int visits = 4;
        using var game = RulesGame.InDrossmere();
        for (var thrown = 0; thrown < luck; thrown++)
        {
            game.Rules.Random.Next();
        }

        game.Rules.Developer.GMLoadLevel(6);
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.StartBattle));
        new[] { "Marlo", "Catherine", "Ombrak" }.ToList().ForEach(name => game.Ask(server => server.UnlockCharacter(name)));
        var (player, errands, visit) = (new BattlePlayer(game, watches), new Errands(game, watches), 0);
        for (; !player.HasWonAll && visit < 50 * visits; visit++)
        {
            errands.Return();
            player.Visit();
            game.Wait(hours: 24.0 / visits);
        }

        return (double)visit / visits;
    }

    /// <summary>Plays until all stages are won; tells the team that beat each boss.</summary>
    private Dictionary<int, IReadOnlyList<Recruit>> PlayThrough()
    {
        using var game = RulesGame.InDrossmere();
        game.Rules.Developer.GMLoadLevel(6);
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.StartBattle));
        game.Ask(server => server.UnlockCharacter("Marlo"));
        var player = new BattlePlayer(game);
        Assert.All(game.Tables.challengeMissionDictionary.Values.Take(4), stage => Assert.True(player.Wins(stage), $"{stage.ItemID} is too hard for a beginner"));
        game.Ask(server => server.UnlockCharacter("Catherine"));
        game.Ask(server => server.UnlockCharacter("Ombrak"));

        var (day, lastWin, wonAtHalf) = (0, 0, 0);
        var teams = new Dictionary<int, IReadOnlyList<Recruit>>();
        for (; player.StagesWon < 100; day++)
        {
            var won = player.StagesWon;
            for (var visit = 0; visit < 3; visit++)
            {
                player.Visit();
                game.Wait(hours: 8);
            }

            lastWin = player.StagesWon > won ? day : lastWin;
            foreach (var boss in Enumerable.Range(won + 1, player.StagesWon - won).Where(stage => stage % 10 == 0))
            {
                teams[boss] = player.TeamFor(game.Tables.GetChallengeMissionData($"Stage_{boss}")!);
            }

            wonAtHalf += game.Tables.challengeMissionDictionary.Values.Take(player.StagesWon).Skip(Math.Max(won, EasyStages)).Count(stage => player.Wins(stage, strength: 0.5));
            output.WriteLine($"day {day + 1}: {player.StagesWon} stages, levels {string.Join(", ", game.Inventory.CharacterItems.Values.Where(each => each.Level > 1).Select(each => each.Level))}");
            Assert.InRange(day - lastWin, 0, 2);
        }

        Assert.InRange(day, 30, 40);
        Assert.InRange(wonAtHalf, 0, 3);
        return teams;
    }
}
