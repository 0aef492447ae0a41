using Drossmere.Content.Tables;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>From the first coin to the last house and round it once more, by rooms, collections and plain claims alone.</summary>
public sealed class RoadTests(ITestOutputHelper output)
{
    private const int RoundsOfRoad = Travellers.Rounds;
    private const int RoundsOfLastHouse = 3;

    /// <summary>Minutes that each round takes somebody who refuses all offers. After a change of prices "benchmarks -- pace" prints this line anew.</summary>
    private static readonly int[] Plan = [11, 26, 66, 88, 113, 114, 144, 160, 175, 193, 195, 197, 229, 229, 265, 292];

    [Fact]
    public void TheRoadTakesTheTimeItWasMadeFor()
    {
        var rounds = Play(new Habits(), RoundsOfRoad + RoundsOfLastHouse);

        Assert.InRange(rounds[0].Minutes, 9, 13);
        Assert.All(rounds.Zip(Plan), round => Assert.InRange(round.First.Minutes, 0.75 * round.Second, 1.25 * round.Second));
        Assert.All(rounds.Where(round => round.Round.EndsWith("_1", StringComparison.Ordinal)), round => Assert.InRange(round.FirstWait, 0, 20));
        Assert.All(rounds.Index(), round => Assert.InRange(round.Item.LongestWait, 0, round.Index switch { 0 => 45, 1 or 2 => 155, _ => 300 }));
    }

    /// <summary>People are slow and take offers. Still they cannot have everything, and seldom have to wait with nothing to choose.</summary>
    [Fact]
    public void GoldIsWorthThinkingAbout()
    {
        var rounds = Travellers.GoAlike(Habits.Human);

        Assert.All(rounds, people =>
        {
            Assert.InRange(people.Average(pace => pace.All), 0, 0.12);
            Assert.InRange(people.Average(pace => pace.None), 0.23, 0.64);
            Assert.InRange(people.Average(pace => pace.LeftOver), 0, 0.2);
            Assert.InRange(people.Average(pace => pace.FirstWait), 0, 20);
        });
        Assert.InRange(rounds[0].Average(pace => pace.LongestWait), 0, 55);
        Assert.All(rounds[0], pace => Assert.InRange(pace.Drought, 0, 45));
        Assert.All(rounds.Zip(rounds.Skip(1)), pair => Assert.True(pair.First.Sum(pace => pace.Seconds) < pair.Second.Sum(pace => pace.Seconds), $"{pair.Second[0].Round} is shorter than the one before"));
    }

    [Fact]
    public void GoodInvestmentsAreRewarded()
    {
        var rounds = Play(new Habits { Reckons = 1 }, RoundsOfRoad);

        Assert.InRange(rounds.Sum(round => round.Minutes), 0.7 * Plan.Sum(), 0.82 * Plan.Sum());
    }

    [Fact]
    public void WhoLooksUpOnlyNowAndThenGetsThereToo()
    {
        var rounds = Play(new Habits { LooksEvery = 30, GoesOutdoors = false }, RoundsOfRoad);

        Assert.InRange(rounds[0].Minutes, 8, 20);
        Assert.InRange(rounds.Sum(round => round.Minutes), Plan.Sum(), 3 * Plan.Sum());
    }

    [Fact]
    public void DoubleIncomeHalvesTheTime()
    {
        var rounds = Play(new Habits { DoublesIncome = true }, RoundsOfRoad);

        Assert.InRange(rounds.Sum(round => round.Minutes), 0.4 * Plan.Sum(), 0.65 * Plan.Sum());
    }

    [Fact]
    public void TheSideTripCanBeFinishedBeforeTheTide()
    {
        using var game = RulesGame.InDrossmere();
        game.Rules.Developer.GMLoadLevel(3);

        var trip = new AutomaticPlayer(game, new Habits()).PlaySideTrip();

        output.WriteLine($"{trip}");
        // Patients and the tide take two minutes more, which are left out here.
        Assert.InRange(trip.Minutes, 10, 15);
        Assert.InRange(trip.FirstWait, 0, 20);
        Assert.Equal((1, 300L), (game.Player.LevelState.BranchCompleteCount, game.Player.CurrencyState.Exp));
    }

    /// <summary>In a new house, where next to nothing is earned yet, they bring a good piece of the way; later as much as some minutes of play.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(4, 0)]
    [InlineData(6, 0)]
    [InlineData(2, 0.5)]
    [InlineData(4, 0.5)]
    [InlineData(6, 0.5)]
    public void TwoHoursAwayHelpAndNeverFinishARound(int level, double done)
    {
        using var game = RulesGame.InDrossmere();
        game.Rules.Developer.GMLoadLevel(level);
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.BagZombie));
        var player = new AutomaticPlayer(game, new Habits { GoesOutdoors = false });
        var steps = player.StepsLeft.Count;
        player.Play(new Pace("Half a round"), () => player.StepsLeft.Count <= (1 - done) * steps);
        var (left, before) = (player.StepsLeft.Sum(), game.Player.Gold);
        player.Idle(24 * 60);
        var earned = game.Player.Gold - before;

        game.Restart(hours: 2);

        var away = game.Ask(server => server.GetOfflineGold())[^1].Get<OfflineRewardMessage>().offlineGold;
        var (prices, sum) = (player.StepsLeft.Order().ToArray(), 0L);
        var paid = prices.TakeWhile(price => (sum += price) <= away).Count();
        output.WriteLine(FormattableString.Invariant($"{(double)away / left:P0} of what is left, {paid} of {prices.Length} steps, {24.0 * away / earned:0} minutes of play"));
        Assert.InRange((double)away / left, 0, 0.6);
        Assert.InRange((double)paid / prices.Length, 0.1, 0.8);
        Assert.InRange(24.0 * away / earned, done == 0 ? 20 : 8, done == 0 ? 1000 : 40);
    }

    [Fact]
    public void WhoHasBuiltMoreIsNeverPaidLessForBeingAway() => Assert.All(Road.Stretches, static stretch =>
    {
        var incomes = stretch.House.AwayIncomes(stretch.Round);
        Assert.All(incomes.Zip(incomes.Skip(1)), static pair => Assert.InRange(pair.Second, 0.9999 * pair.First, double.MaxValue));
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewHouseHasItsMissionsBeforeIt(bool closesTheGame)
    {
        using var road = RulesGame.InDrossmere();
        foreach (var mission in road.State.MainMissions.Values)
        {
            (mission.CurrentValue, mission.State) = (3, MissionState.Claimed);
        }

        road.Ask(server => server.SavaZombieDiamond(12));
        if (closesTheGame)
        {
            road.Restart();
        }
        else
        {
            road.Ask(server => server.LoadNextLevel());
        }

        var missions = road.Tables.GetBuildingProgressData("Level2_1")!.MissionID;
        Assert.NotEmpty(missions);
        Assert.All(missions, id => Assert.Equal((0, MissionState.Uncompleted), (road.State.MainMissions[id].CurrentValue, road.State.MainMissions[id].State)));
    }

    private List<Pace> Play(Habits habits, int rounds)
    {
        var log = Log.Record();
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, habits);
        var paces = new List<Pace>();
        for (var i = 0; i < rounds; i++)
        {
            paces.Add(player.PlayRound());
            output.WriteLine($"{paces[^1]}");
        }

        output.WriteLine(FormattableString.Invariant($"{paces.Sum(pace => pace.Minutes) / 60:0.0} hours"));
        Assert.DoesNotContain(log, entry => entry.Level >= LogLevel.Warning);
        return paces;
    }
}
