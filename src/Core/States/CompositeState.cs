namespace Drossmere.Core;

/// <summary>A state that is made of others, of which one is active while it is.</summary>
public class CompositeState<T>(T owner, HierarchicalStateMachine hsm, string? name = null) : IState
{
    private Dictionary<string, IState> states = [];
    private string defaultState = "";

    public string Name => name ?? GetType().Name;

    public string HierachicalName => CurrentState is { } state ? $"{Name}::{state.HierachicalName}" : Name;

    public bool IsCompositeState => true;

    public IState? CurrentState { get; private set; }

    protected T Owner => owner;

    protected HierarchicalStateMachine Hsm => hsm;

    public void Init(IEnumerable<IState> states, string defaultState)
    {
        this.states = states.ToDictionary(static state => state.Name);
        this.defaultState = defaultState;
    }

    public IState? GetStateByName(string name) => states.GetValueOrDefault(name);

    public virtual void OnEnter()
    {
        Enter(defaultState);
        hsm.Trace($"CompositeState::OnEnter {CurrentState}");
    }

    public virtual void OnExit()
    {
        CurrentState?.OnExit();
        hsm.Trace($"CompositeState::OnExit {CurrentState}");
        CurrentState = null;
    }

    public void OnStateChange(string newState)
    {
        var old = CurrentState;
        old?.OnExit();
        Enter(newState);
        hsm.Trace($"Change sub state from {old} to {CurrentState}");
    }

    public virtual void OnUpdate(float frame) => CurrentState?.OnUpdate(frame);

    public virtual void OnFixedUpdate() => CurrentState?.OnFixedUpdate();

    public override string ToString() => HierachicalName;

    private void Enter(string stateName)
    {
        CurrentState = GetStateByName(stateName);
        if (CurrentState == null)
        {
            Log.Error($"Invalid state name: {stateName}");
            return;
        }

        CurrentState.OnEnter();
    }
}
