/*
 * Checks that hearts refill one per 15 minutes up to 5, both while the game runs and across a
 * restart. The tests spend hearts or set the amount and start time directly, move the clock, and
 * read the result. Time left over after a refill counts towards the next one.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Server;

public sealed class HeartTests : IDisposable
{
    private readonly RulesGame game = new();

    private PlayerHeartMessage Hearts => game.Player.HeartState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void HeartsComeBackOneByOneWhileTheGameRuns()
    {
        game.Rules.Hearts.DoUseHeart(3);
        game.Wait(minutes: 14);
        Assert.Equal(2, Hearts.Amount);
        game.Wait(minutes: 2);
        Assert.Equal(3, game.PlayerCopy.HeartState.Amount);

        // The computer sleeps: on waking all that fell due is there, but never more than fits.
        game.Wait(hours: 5);
        Assert.Equal(5, Hearts.Amount);
    }

    [Fact]
    public void HeartsComeBackWhileTheGameIsClosed()
    {
        (Hearts.Amount, Hearts.RefillStartTime) = (2, RuleBook.Now.AddMinutes(-40));

        game.Restart();

        // Forty minutes bring two hearts and leave 10 minutes over, so the start time moves to 10
        // minutes ago and 5 more bring the next heart.
        Assert.Equal((4, RuleBook.Now.AddMinutes(-10)), (Hearts.Amount, Hearts.RefillStartTime));
        game.Wait(minutes: 5);
        Assert.Equal(5, Hearts.Amount);
    }

    [Fact]
    public void HeartsAboveTheCapacityAndAClockSetBackTakeNoneAway()
    {
        game.Rules.Hearts.DoUseHeart(1);
        game.Rules.Hearts.RestoreHeart();
        game.Wait(minutes: 20);
        // Restored hearts may exceed the 5 that refilling stops at, and waiting neither adds to
        // them nor cuts them down.
        Assert.Equal(7, Hearts.Amount);

        (Hearts.Amount, Hearts.RefillStartTime) = (3, RuleBook.Now.AddDays(1));
        game.Restart();
        // A start time a day ahead takes no hearts away, and the next one comes within 16 minutes,
        // not after a day.
        Assert.Equal(3, Hearts.Amount);
        game.Wait(minutes: 16);
        Assert.Equal(4, Hearts.Amount);
    }

    [Fact]
    public void TheCountdownTellsWhenTheNextHeartComes()
    {
        Assert.Equal((false, TimeSpan.Zero), Countdown());
        game.Rules.Hearts.DoUseHeart(1);
        game.Wait(minutes: 4);
        Assert.Equal((true, TimeSpan.FromMinutes(11)), Countdown());
    }

    private (bool, TimeSpan) Countdown()
    {
        var reply = game.Catch(rules => rules.Hearts.GetHeartRefillCountdown())[^1];
        return (reply.Get<bool>(), reply.Get<TimeSpan>());
    }
}
