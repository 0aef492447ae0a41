using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Server;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Play;

/// <summary>Somebody who looks in three times a day, and what he tells of it. DROSSMERE_DAYS lets him go on for so many days.</summary>
public sealed class DiaryTests(ITestOutputHelper output)
{
    private const double VisitMinutes = 10;

    private static readonly int Days = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_DAYS"), CultureInfo.InvariantCulture, out var days) ? days : 3;

    private static readonly int[] Hours = [8, 13, 20];

    /// <summary>Diamonds that came in at a place, and that went out there.</summary>
    private readonly Dictionary<(string Place, bool IsIncome), long> book = [];

    private readonly List<string> lessons = [];

    [Fact]
    public void EveryVisitIsWorthIt()
    {
        var dice = Luck.Dice();
        var game = WholeGame.Pupil(Directory.CreateTempSubdirectory("drossmere").FullName, new DateTime(2030, 5, 1, Hours[0], 0, 0), dice);
        for (var visit = 0; visit < Days * Hours.Length; visit++)
        {
            var next = new DateTime(2030, 5, 1 + (visit / Hours.Length), 0, 0, 0).AddHours(Hours[visit % Hours.Length]);
            if (visit > 0)
            {
                game = game.Restart(next - game.App.Clock.UtcNow);
            }

            Visit(game, dice, $"day {(visit / Hours.Length) + 1}, {Hours[visit % Hours.Length]} h");
        }

        game.Dispose();

        // One may have been broken off by the end of a visit.
        Assert.All(lessons.GroupBy(static words => words), static times => Assert.True(times.Count() <= 2, $"In {times.Count()} visits he was told: {times.Key}"));
        output.WriteLine($"diamonds: {book.Values.Where(static sum => sum > 0).Sum() / Days} a day came in, {-book.Values.Where(static sum => sum < 0).Sum() / Days} went out");
        output.WriteLine(string.Join(", ", book.OrderByDescending(static entry => Math.Abs(entry.Value)).Select(static entry => $"{entry.Value:+0;-0} {entry.Key.Place}")));
    }

    private void Visit(WholeGame game, Random dice, string name)
    {
        var player = new WillingPlayer(game, dice) { ReadsFor = 3 };
        var end = game.App.Clock.GameTime + (VisitMinutes * 60);
        var purse = LocalServerService.Instance.Rules.Player;
        var (diamonds, rooms) = (purse.Diamond, BagManager.Instance.InventoryMsg.FloorItems.Values.Sum(static floor => floor.Level));
        player.PlayUntil(
            () =>
            {
                if (purse.Diamond != diamonds)
                {
                    var place = MessageBoxManager.Instance.CurrentOpenMSG is { Length: > 0 } box ? box : ScreenManagerEx.Instance.GetPeekStateName();
                    var entry = (place, purse.Diamond > diamonds);
                    book[entry] = book.GetValueOrDefault(entry) + purse.Diamond - diamonds;
                    diamonds = purse.Diamond;
                }

                return game.App.Clock.GameTime > end && ScreenManagerEx.Instance.AllClose();
            });
        lessons.AddRange(player.Lessons.Distinct());
        output.WriteLine($"{name}: {purse.LevelState.ItemID} {PlayerCharacter.Instance.CompletionDesc}, {purse.Diamond} diamonds, {purse.Gold} gold, {BagManager.Instance.InventoryMsg.FloorItems.Values.Sum(static floor => floor.Level) - rooms} steps");
        output.WriteLine($"    read {string.Join(" | ", player.HasRead)}");
        output.WriteLine($"    took {string.Join(", ", player.Takings.Select(static taking => $"{taking.Value} {taking.Key}"))}");
    }
}
