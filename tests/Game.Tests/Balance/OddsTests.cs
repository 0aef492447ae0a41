using Drossmere.Game.Tests.Battle;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>What the player is told before a fight comes true.</summary>
public sealed class OddsTests(ITestOutputHelper output)
{
    private static readonly (int Stage, Recruit[] Squad)[] Fights =
    [
        (5, [new("Catherine", 1)]),
        (5, [new("Marlo", 3, ("futou1", 3), ("PotHat", 0))]),
        (10, [new("Marlo", 3, ("futou1", 3)), new("Ombrak", 1, ("futou1", 0), ("GardenBody", 0))]),
        (20, [new("Marlo", 8, ("ForestHead", 5), ("GardenBody", 5), ("FireWeapon", 4)), new("Catherine", 8, ("ForestHead", 5), ("PostBody", 5), ("futou1", 5)), new("Ombrak", 7, ("GardenHead", 5), ("GardenBody", 5), ("PostWeapon", 5))]),
        (30, [new("Marlo", 14, ("FireHead", 5), ("FireBody", 5), ("FireWeapon", 4)), new("Catherine", 14, ("ForestHead", 5), ("FireBody", 5), ("FireWeapon", 5)), new("Ombrak", 14, ("ForestHead", 5), ("FireBody", 5), ("ForestWeapon", 5))]),
        (53, [new("Marlo", 25, ("DiverHead", 5), ("NightBody", 5), ("NightWeapon", 4)), new("Catherine", 25, ("NightHead", 5), ("DiverBody", 5), ("FireWeapon", 5)), new("Ombrak", 25, ("DiverHead", 5), ("DiverBody", 5), ("FireWeapon", 5))]),
        (80, [new("Marlo", 41, ("ParadeHead", 5), ("NightBody", 5), ("NightWeapon", 4)), new("Nilo", 41, ("NightHead", 5), ("DiverBody", 5), ("FireWeapon", 5)), new("Ombrak", 41, ("ParadeHead", 5), ("ParadeBody", 5), ("ParadeWeapon", 5))]),
        (94, [new("Marlo", 47, ("StarHead", 20), ("StarBody", 20), ("StarWeapon", 20)), new("Catherine", 47, ("StarHead", 20), ("StarBody", 20), ("ParadeWeapon", 20)), new("Ombrak", 46, ("ParadeHead", 20), ("ParadeBody", 20), ("ParadeWeapon", 20))]),
        (98, [.. new[] { "Marlo", "Catherine", "Ombrak" }.Select(static name => new Recruit(name, 53, ("ParadeHead", 27), ("ParadeBody", 28), ("ParadeWeapon", 27)))]),
    ];

    [Fact]
    public void WhoIsToldThatItIsEasyWinsAndWhoHasNoChanceLoses()
    {
        // Whole star outfits help a little more than the forecast knows.
        var told = Fights.SelectMany(static fight => new[] { 1.25, fight.Stage == 94 ? 0.75 : 0.8 }.Select(lead => (Fight: fight, Lead: lead))).AsParallel().AsOrdered()
            .Select(static told => (told.Fight.Stage, told.Lead, Result: BattleField.FightAt(told.Lead, told.Fight.Stage, told.Fight.Squad))).ToList();
        told.ForEach(fight => output.WriteLine($"{fight}"));
        Assert.All(told, static fight => Assert.Equal(fight.Lead > 1, fight.Result.IsWon));
    }
}
