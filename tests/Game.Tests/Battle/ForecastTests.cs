namespace Drossmere.Game.Tests.Battle;

public sealed class ForecastTests
{
    private static readonly (int Stage, Recruit[] Squad)[] Fights =
    [
        (80, [new("Marlo", 41, ("ParadeHead", 5), ("NightBody", 5), ("NightWeapon", 4)), new("Nilo", 41, ("NightHead", 5), ("DiverBody", 5), ("FireWeapon", 5)), new("Ombrak", 41, ("ParadeHead", 5), ("ParadeBody", 5), ("ParadeWeapon", 5))]),
        (94, [new("Marlo", 47, ("StarHead", 20), ("StarBody", 20), ("StarWeapon", 20)), new("Catherine", 47, ("StarHead", 20), ("StarBody", 20), ("ParadeWeapon", 20)), new("Ombrak", 46, ("ParadeHead", 20), ("ParadeBody", 20), ("ParadeWeapon", 20))]),
    ];

    /// <summary>Armour, luck and second winds decide late fights, and so does who stands in front.</summary>
    [Fact]
    public void WhoeverHasNoChanceLosesInWholeOutfitsToo()
    {
        var ends = Fights.SelectMany(static fight => new[] { 0.75, 1.25 }.Select(lead => (fight, lead))).AsParallel().AsOrdered()
            .Select(static told => (told.fight.Stage, told.lead, BattleField.FightAt(told.lead, told.fight.Stage, told.fight.Squad).IsWon)).ToList();
        Assert.Equal([(80, 0.75, false), (80, 1.25, true), (94, 0.75, false), (94, 1.25, true)], ends);
    }
}
