using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Battle;

public sealed class FightTests(ITestOutputHelper output) : GameTest
{
    [Fact]
    public void Marlo_wins_the_first_stage_with_a_broom()
    {
        var battle = new TestBattle(App);
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        var seconds = battle.Finish();
        output.WriteLine($"{seconds}");
        Assert.Equal(BattleSettlement.Success, TestBattle.Field.settle);
        Assert.InRange(seconds, 5, 40);
    }
}
