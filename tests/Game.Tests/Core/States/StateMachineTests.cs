/*
 * Checks in which order a HierarchicalStateMachine leaves, enters and updates its states. The Told
 * states write to the shared list told: the name with "+" on entry, with "-" on exit, and bare on
 * update; the StateChanged handler adds "previous>current". ChangeState only leaves a wish, which
 * the next machine.Update carries out, so each test states its wishes and then compares the whole
 * list through Update.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core;

public sealed class StateMachineTests
{
    private readonly List<string> told = [];
    private readonly HierarchicalStateMachine machine = new(enableDebug: false, owner: null);

    public StateMachineTests()
    {
        var battle = new CompositeState<StateMachineTests>(this, machine, "Battle");
        battle.Init([new Told(this, "Aim"), new Told(this, "Fire")], "Aim");
        machine.Init([new Told(this, "Idle"), new Told(this, "Walk"), new Told(this, "Hasty", wish: "Walk"), battle], "Idle");
        machine.StateChanged += (previous, current) => told.Add($"{previous}>{current}");
        told.Clear();
    }

    [Fact]
    public void LastWishOfTheFrameWinsUnlessAnEarlierOneIsFirm()
    {
        machine.ChangeState("Battle");
        machine.ChangeState("Walk");
        Assert.Empty(told);
        Update("Idle-", "Walk+", "Idle>Walk", "Walk");

        // A firm wish is kept against later ones in the same frame, so Battle is dropped here.
        machine.ChangeState("Idle", overwriteFlag: false);
        machine.ChangeState("Battle");
        Update("Walk-", "Idle+", "Walk>Idle", "Idle");

        machine.ChangeState("Battle");
        // Entering the composite starts its initial inner state, Aim. Battle writes nothing
        // itself, as it is no Told.
        Update("Idle-", "Aim+", "Idle>Battle::Aim", "Aim");
    }

    [Fact]
    public void InnerStatesChangeWithinTheirParent()
    {
        // Works at once: were it only a wish, "Idle-" would turn up in the Update below.
        machine.ForceChangeState("Battle");
        told.Clear();

        machine.ChangeState("Battle::Fire");
        // A change inside Battle names the new inner state on both sides of the event, while
        // leaving Battle, further down, gives the bare "Battle".
        Update("Aim-", "Fire+", "Battle::Fire>Battle::Fire", "Fire");
        Assert.True(machine.In("Idle", "Battle"));
        Assert.False(machine.In("Fire"));

        machine.ChangeState("Idle");
        Update("Fire-", "Idle+", "Battle>Idle", "Idle");

        machine.ChangeState("Battle::Fire");
        Update("Idle-", "Fire+", "Idle>Battle::Fire", "Fire");
    }

    [Fact]
    public void UnknownStateIsLoggedAndTheOldOneStays()
    {
        var log = Log.Record();
        machine.ChangeState("Nowhere");
        // Idle hears OnExit, but there is no event and no new OnEnter, and it goes on being
        // updated.
        Update("Idle-", "Idle");
        Assert.Contains(log, entry => entry.Text.StartsWith("Invalid state name: Nowhere", StringComparison.Ordinal));
    }

    [Fact]
    public void StateMayAskForTheNextOneWhileItIsEntered()
    {
        machine.ChangeState("Hasty");
        Update("Idle-", "Hasty+", "Idle>Hasty", "Hasty");
        // The wish made in OnEnter waits for this second Update; Hasty gets one update of its own
        // first.
        Update("Hasty-", "Walk+", "Hasty>Walk", "Walk");
    }

    private void Update(params string[] expected)
    {
        told.Clear();
        machine.Update(0.1f);
        Assert.Equal(expected, told);
    }

    private sealed class Told(StateMachineTests test, string name, string? wish = null) : BehaviourState<StateMachineTests>(test, test.machine, name)
    {
        public override void OnEnter()
        {
            Owner.told.Add($"{Name}+");
            if (wish != null)
            {
                Hsm.ChangeState(wish);
            }
        }

        public override void OnExit() => Owner.told.Add($"{Name}-");

        public override void OnUpdate(float frame) => Owner.told.Add(Name);
    }
}
