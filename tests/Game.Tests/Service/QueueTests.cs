using Drossmere.Game.Service;
using Drossmere.Game.Tests.Server;

namespace Drossmere.Game.Tests.Service;

public sealed class QueueTests : IDisposable
{
    private readonly RulesGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Requests_run_at_the_next_update_in_their_order_and_what_a_reply_asks_for_one_later()
    {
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
    public void A_reply_that_nobody_can_bear_does_not_hold_up_the_next_request()
    {
        ClientService.Instance.ReplyGetTutorialFlagEvent += _ => throw new InvalidOperationException("A screen is broken.");

        var replies = game.Ask(server =>
        {
            server.GetTutorialFlag();
            server.GetTutorialState();
        });

        Assert.Equal("ReplyGetTutorialStateEvent", replies[^1].Event);
    }
}
