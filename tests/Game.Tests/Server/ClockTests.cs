/*
 * Moves the clock a year ahead, starts things that end at a stored time, then sets it back and
 * checks that they still come due. The theory does so with the game running and with it closed;
 * the second test checks the pay for time away. Both depend on the order of the Restart, Wait and
 * Ask calls.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>A computer whose clock was a year ahead and is set right again.</summary>
public sealed class ClockTests : IDisposable
{
    private const double Year = 365 * 24;

    private readonly RulesGame game = new(static world =>
        world.Table<MapDataContainer>().MapDatas.Add(new() { Level = 1, CountDown = TimeSpan.FromHours(1), Diamond = 5 }));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AClockSetRightHoldsNothingUp(bool whileClosed)
    {
        var stall = game.Floor(SmallWorld.Stall);
        game.Restart(hours: Year);
        game.Ask(server => server.ClaimOfflineGold(OfflineRewardState.Normal));
        game.Ask(server => server.CollectFloor(stall.InstanceID));
        game.Ask(server => server.StartMapMission(1));
        game.Rules.Hearts.DoUseHeart(1);
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(30);

        // Negative hours move the clock back, so the times stored before now lie a year ahead. One
        // hour later they must still count as run out.
        _ = whileClosed ? game.Restart(hours: -Year) : game.Wait(hours: -Year);
        game.Wait(hours: 1);

        Assert.False(game.Rules.Boosts.IsDoubleIncome);
        Assert.Equal(5, game.PlayerCopy.HeartState.Amount);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckFloorCollect(stall.InstanceID)));
        Assert.Equal(OfflineRewardResult.Success, game.Ask<OfflineRewardResult>(server => server.GetMapMissionReward(OfflineRewardState.Normal, 1)));

        game.Wait(hours: 12);
        Assert.Equal(RuleBook.Now.Date, game.Player.LastLogin.Date);
    }

    [Fact]
    public void WhoComesBackBeforeHeLeftIsPaidFromThenOn()
    {
        game.Restart(hours: Year).Ask(server => server.ClaimOfflineGold(OfflineRewardState.Normal));
        game.Restart(hours: -Year);
        // Coming back before the time of leaving gives 0 ticks, not a negative time. The hour away
        // after that pays 600.
        Assert.Equal(0, Offer().ticks);
        game.Restart(hours: 1);
        Assert.Equal(600, Offer().offlineGold);
    }

    private OfflineRewardMessage Offer() => game.Ask(server => server.GetOfflineGold())[^1].Get<OfflineRewardMessage>();
}
