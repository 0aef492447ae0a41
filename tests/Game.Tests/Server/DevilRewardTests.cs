/*
 * Plays one visit to a floor from check through start to settlement, then waits for the next. The
 * order matters: a start before the check fails, and a second check finds the visit already there.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

public sealed class DevilRewardTests : IDisposable
{
    private readonly RulesGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void HeComesToAFloorWhenItHasRestedAndPaysWhenChasedAway()
    {
        var floor = game.Floor(SmallWorld.Stall).InstanceID;
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.StartDevilReward(floor)));
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckDevilReward(floor)));
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.CheckDevilReward(floor)));
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.StartDevilReward(floor)));

        // A lost settlement lists two rewards in its reply but pays nothing, so gold stays at 300.
        // The visit can still be settled as a success afterwards, which adds 30 gold and 3
        // diamonds.
        var lost = game.Ask(server => server.SettleDevilReward(floor, success: false))[^1];
        Assert.Equal((InventoryResult.Fail, 2, 300), (lost.Get<InventoryResult>(), lost.Get<RewardReplyMessage>().Rewards.Count, game.Player.Gold));
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.SettleDevilReward(floor, success: true)));
        Assert.Equal((330, 53), (game.Player.Gold, game.Player.Diamond));

        // The floor rests for 15 minutes: after 14 the check is refused, after 14 + 1 it passes.
        game.Wait(minutes: 14);
        Assert.Equal(InventoryResult.NotEnoughRuble, game.Ask<InventoryResult>(server => server.CheckDevilReward(floor)));
        game.Wait(minutes: 1);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckDevilReward(floor)));
    }
}
