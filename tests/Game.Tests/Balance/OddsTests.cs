/*
 * Gathers a random squad for every third stage, asks BattleField.Odds for its chances, and then
 * has BattleField.Fight play the same fight. The forecasts are held against the results as shares
 * of fights won. Squads are gathered one after the other because they share the dice and the test
 * battle; only the forecasts and fights run in parallel.
 */
using Drossmere.Content.Tables;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Tests.Battle;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>What the player is told before a fight comes true.</summary>
public sealed class OddsTests(ITestOutputHelper output) : GameTest
{
    private static readonly EquipmentType[] Slots = [EquipmentType.Head, EquipmentType.Body, EquipmentType.Weapon];

    private static readonly string[] People = ["Marlo", "Catherine", "Ombrak", "Fenn", "Nilo", "Dorle"];

    private readonly Random dice = Luck.Dice();

    /// <summary>Squads of all kinds at stages from the first to the last, from much too weak to much too strong; each with luck of its own.</summary>
    [Fact]
    public void GoodChancesWinNineOfTenFightsAndBadOnesOneOfTen()
    {
        var battle = new TestBattle(App);
        var squads = Enumerable.Range(1, Stages.Count).Where(static stage => stage % 3 == 0).Select(stage => (Stage: stage, Squad: Gather(battle, stage))).ToList();
        // Each fight has a Random of its own, seeded with the stage, so the order in which threads
        // run does not touch the luck; AsOrdered keeps the list in order of stages.
        var told = squads.AsParallel().AsOrdered()
            .Select(static fight => (fight.Stage, fight.Squad, Odds: BattleField.Odds(fight.Stage, fight.Squad), BattleField.Fight(fight.Stage, fight.Squad, framesPerSecond: 60, luck: new Random(fight.Stage)).IsWon)).ToList();
        // Written before the assertions, so that the fights can be read when one of them fails.
        told.ForEach(fight => output.WriteLine($"{fight.Stage} {fight.Odds} {fight.IsWon}: {string.Join(", ", fight.Squad.Select(static member => $"{member.Name} {member.Level} {string.Join(' ', member.Gear)}"))}"));

        Assert.All(told.Where(static fight => fight.Odds is BattleOdds.Easy or BattleOdds.Hopeless), static fight => Assert.Equal(fight.Odds == BattleOdds.Easy, fight.IsWon));
        // Relies on the values of BattleOdds rising from bad to good. Average throws on an empty
        // list, so there must be fights on both sides of Even.
        Assert.InRange(told.Where(static fight => fight.Odds > BattleOdds.Even).Average(static fight => fight.IsWon ? 1.0 : 0), 0.9, 1);
        Assert.InRange(told.Where(static fight => fight.Odds < BattleOdds.Even).Average(static fight => fight.IsWon ? 1.0 : 0), 0, 0.1);
        // Keeps the forecast from hiding behind Even: of 30 fights, at most 10 may be called so.
        Assert.InRange(told.Count(static fight => fight.Odds == BattleOdds.Even), 0, told.Count / 3);
    }

    private Recruit[] Gather(TestBattle battle, int stage)
    {
        var row = GameDataSet.Instance.GetChallengeMissionData(Stages.StageId(stage))!;
        // GetItems can draw a name repeatedly and Distinct drops the repeats, so a squad may be
        // smaller than the row allows. ToArray keeps the gear fixed; without it, each pass would
        // dress everybody anew.
        var squad = dice.GetItems(People, People.Length).Distinct().Take(dice.Next(4) == 0 ? 1 : row.CharacterNum).Select(name => (Name: name, Gear: Dress(stage))).ToArray();
        // From 0.7 to just under 1.4 times the power of the mission: 700 to 1,400 for 1,000.
        var power = (0.7 + (0.7 * dice.NextDouble())) * GameDataSet.Instance.GetMissionConfigData(row.SceneConfig)!.PowerValue;
        // The lowest common level at which the squad reaches that power, or 100 if none does, so
        // First finds one in any case.
        var level = Enumerable.Range(1, 100).First(level => level == 100 || squad.Sum(member => battle.Join(member.Name, level, member.Gear).Power) >= power);
        return [.. squad.Select(member => new Recruit(member.Name, level, member.Gear))];
    }

    /// <summary>Nothing, a whole outfit, or what came out of the boxes of that time.</summary>
    private (string Id, int Level)[] Dress(int stage)
    {
        // Kind 0 wears nothing, 1 a single outfit, 2 and 3 a mix; all pieces share one level from
        // 0 to 9.
        var (kind, level) = (dice.Next(4), dice.Next(10));
        // Grades within one of a twentieth of the stage, rounded down: stage 45 gives 2, so grades
        // 1 to 3.
        var found = Gear.All.Where(piece => piece.Outfit != null && Math.Abs((int)piece.Grade - (stage / 20)) <= 1).ToArray();
        var outfit = dice.GetItems(found, 1)[0].Outfit;
        // GetItems throws on an empty choice, so each slot needs a piece among those found, and
        // for kind 1 one of the drawn outfit.
        return kind == 0 ? [] : [.. Slots.Select(slot => (dice.GetItems([.. found.Where(piece => piece.Slot == slot && (kind > 1 || piece.Outfit == outfit))], 1)[0].Id, level))];
    }
}
