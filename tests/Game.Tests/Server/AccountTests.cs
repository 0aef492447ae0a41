/*
 * Checks the rules kept for the account as a whole: tutorial progress, the clocks started by
 * tutorial stages, the change of day, and purses at their limits. Each test sends calls through
 * Ask, whose last reply carries the answer, moves time with Wait or Restart, and then compares the
 * player's document.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Server;

public sealed class AccountTests : IDisposable
{
    private readonly RulesGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheTutorialIsRemembered()
    {
        // The call sends 7 but the answer is 3, and 3 is also what must survive the restart.
        Assert.Equal(3, game.Ask(server => server.SetTutorialState(7))[^1].Get<int>());
        game.Ask(server => server.SetTutorialFlag(5));

        game.Restart();

        Assert.Equal(3, game.Ask(server => server.GetTutorialState())[^1].Get<int>());
        Assert.Equal(5UL, game.Ask(server => server.GetTutorialFlag())[^1].Get<ulong>());
    }

    [Theory]
    [InlineData(ConditionTutorialStage.BagZombie, true, false)]
    [InlineData(ConditionTutorialStage.StartBattle, false, true)]
    [InlineData(ConditionTutorialStage.BagZombie | ConditionTutorialStage.Collect, false, false)]
    public void TwoStagesStartAClockWhenTheyComeAlone(ConditionTutorialStage stages, bool away, bool battle)
    {
        // Time moves on first, so a clock equal to Now must have been set by the call below.
        game.Wait(minutes: 7);
        game.Ask(server => server.SetTutorialFlag((ulong)stages));

        Assert.Equal(away, game.Player.GoldSavePoint == RuleBook.Now);
        Assert.Equal(battle, game.Player.BattleState.HookStartTime == RuleBook.Now);
        Assert.Equal(game.Player.BattleState.HookStartTime, game.PlayerCopy.BattleState.HookStartTime);
    }

    [Fact]
    public void ANewDayBeginsAtMidnightWhileTheGameRunsAndAtTheNextStart()
    {
        // Thirteen hours cross midnight, the next 22 stay within that day and 2 more cross again,
        // which holds for a start between 11:00 and 13:00.
        game.Wait(hours: 13);
        Assert.Equal(RuleBook.Now, game.Player.LastLogin);
        Assert.Equal([Document.Inventory, Document.Player, Document.State], game.Pushes);
        game.Wait(hours: 22);
        Assert.Empty(game.Pushes);
        game.Wait(hours: 2);
        Assert.NotEmpty(game.Pushes);

        game.Restart(hours: 30);
        Assert.Equal((RuleBook.Now, 2), (game.Player.LastLogin, game.Player.LoginCount));
    }

    [Fact]
    public void PursesThatAreFullStayFull()
    {
        game.Ask(server => server.SaveZombieMoney(long.MaxValue));
        // Doubled income is switched on for the second payment, so both the doubling and the sum
        // would overflow without a limit. The negative amounts after it must change nothing.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(1);
        game.Ask(server => server.SaveZombieMoney(long.MaxValue));
        game.Ask(server => server.SaveZombieMoney(-5));
        game.Ask(server => server.SavaRescueSurvivorDiamond(int.MaxValue));
        game.Ask(server => server.SavaRescueSurvivorDiamond(-3));

        Assert.Equal((long.MaxValue, 50L + int.MaxValue), (game.Player.Gold, game.Player.Diamond));
    }
}
