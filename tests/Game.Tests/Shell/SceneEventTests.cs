/*
 * Tests the queue of scene events in GamePlayController. Receivers register for a key, notices put
 * keys into the queue, and TriggerPendingSceneEvent begins to play them. Each receiver gets a
 * callback that passes the turn on. While an event plays the EventSystem is off, which the tests
 * read through TapsWork.
 */
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.World;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Shell;

public sealed class SceneEventTests : GameTest
{
    private readonly GamePlayController events = new();
    private readonly List<string> played = [];

    public SceneEventTests()
    {
        Bystanders.Join();
        App.Frame(0.1);
    }

    [Fact]
    public void EventsPlayOneAfterAnotherWhileTapsWait()
    {
        var (first, second) = (Player("first"), Player("second"));
        var broken = new Receiver(() => throw new InvalidOperationException("broken"));
        var gone = Player("gone");
        events.RegisterPendingEventReceiver(new("door"), first);
        events.RegisterPendingEventReceiver(new("roof"), second);
        events.RegisterPendingEventReceiver(new("roof"), broken);
        events.RegisterPendingEventReceiver(new("roof"), gone);
        // Notices alone start nothing. Roof with 5 comes before door with 1, and the later notice
        // with 0 does not push it back.
        events.NotifyPendingSceneEvent(new("door", 1));
        events.NotifyPendingSceneEvent(new("roof", 5));
        events.NotifyPendingSceneEvent(new("roof", 0));
        Assert.True(TapsWork);

        events.TriggerPendingSceneEvent();
        events.TriggerPendingSceneEvent();
        Assert.Equal(["second"], played);
        Assert.False(TapsWork);

        // The first call moves past the receiver that throws and on to gone; the second is
        // ignored, or gone would be passed over too. Unregistering gone while it plays hands the
        // turn to first.
        second.Complete!();
        second.Complete();
        Assert.Equal(["second", "gone"], played);
        events.UnregisterPendingEventReceiver(new("roof"), gone);
        Assert.Equal(["second", "gone", "first"], played);
        events.CancelCurrentAction();
        Assert.True(TapsWork && !events.IsDoingEvent());
    }

    [Fact]
    public void AnEventThatNobodyPlaysIsForgottenWithThoseBehindIt()
    {
        events.RegisterPendingEventReceiver(new("door"), Player("door"));
        // The key without a receiver stands in front because of topMost. Meeting it empties the
        // queue, so door is not played by the second trigger either, and taps stay on.
        events.NotifyPendingSceneEvent(new("nobody"), topMost: true);
        events.NotifyPendingSceneEvent(new("door"));
        events.TriggerPendingSceneEvent();
        events.TriggerPendingSceneEvent();
        Assert.Empty(played);
        Assert.True(TapsWork);
    }

    [Fact]
    public void AThingIsTalkedOfWhenNothingIsBeingShown()
    {
        var box = new ItemUnlockDetailViewModel();
        var item = new RewardItemModel(new Reward(ItemType.Currency, "Diamond", 1));
        Assert.True(box.PopupItemDetail(item));
        // The first popup is cancelled and a frame run, so that the refusal below comes from the
        // playing event.
        MessageBoxManager.Instance.CancelCurrent();
        App.Frame(1);

        ViewModelManager.Instance.RegisterViewModel(events);
        events.RegisterPendingEventReceiver(new("door"), Player("door"));
        events.NotifyPendingSceneEvent(new("door"));
        events.TriggerPendingSceneEvent();
        Assert.False(box.PopupItemDetail(item));
    }

    private bool TapsWork => App.Get<EventSystem>().Enabled;

    private Receiver Player(string name) => new(() => played.Add(name));

    private sealed class Receiver(Action play) : IPendingEventReceiver
    {
        public Action? Complete { get; private set; }

        public void OnReceiveEvent(Action complete)
        {
            Complete = complete;
            play();
        }

        public void CancelEvent()
        {
            // Nothing is to be put back.
        }
    }
}
