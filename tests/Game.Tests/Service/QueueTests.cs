/*
 * Checks when queued requests run and what their replies may do to each other. Ask sends requests
 * and returns the replies they led to, in order; the tests hang handlers on ClientService
 * beforehand to interfere.
 */
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Service;

public sealed class QueueTests : IDisposable
{
    private const int Prize = 5;

    private readonly RulesGame game = new(world => world.Table<LuckySpinDataContainer>().LuckySpinDatas.Add(new() { ItemID = 1, RewardType = RewardType.Diamond, RewardNumber = Prize }));

    public void Dispose() => game.Dispose();

    [Fact]
    public void RequestsRunAtTheNextUpdateInTheirOrderAndWhatAReplyAsksForOneLater()
    {
        // Asks again from within a reply. That request misses the current update and waits for the
        // next, where it comes before the one the second Ask sends.
        ClientService.Instance.ReplySetTutorialStateEvent += (_, _) => ClientService.Instance.ServerService!.GetTutorialState();

        var first = game.Ask(server =>
        {
            server.SetTutorialState(1);
            server.GetTutorialFlag();
        });
        var second = game.Ask(server => server.GetTutorialFlag());

        Assert.Equal(["ReplySetTutorialStateEvent", "ReplyGetTutorialFlagEvent"], first.Select(reply => reply.Event));
        Assert.Equal(["ReplyGetTutorialStateEvent", "ReplyGetTutorialFlagEvent"], second.Select(reply => reply.Event));
    }

    [Fact]
    public void AReplyThatNobodyCanBearCostsNothingAndHoldsUpNobody()
    {
        // The handler throws when the prize is announced. The 5 diamonds must be kept all the
        // same, and the request queued behind it must still get its reply.
        ClientService.Instance.ReplyGetLuckySpinRewardEvent += (_, _) => throw new InvalidOperationException("A screen is broken.");
        var diamonds = game.Player.Diamond;

        var replies = game.Ask(server =>
        {
            server.GetLuckySpinReward(1);
            server.GetTutorialState();
        });

        Assert.Equal(Prize, game.Player.Diamond - diamonds);
        Assert.Equal("ReplyGetTutorialStateEvent", replies[^1].Event);
    }
}
