namespace Drossmere.Core;

/// <summary>
/// Drives an actor that is always in one of several states. A wish to change is granted at the next update; of several
/// wishes in one frame the last wins, unless an earlier one may not be overwritten.
/// </summary>
public sealed class HierarchicalStateMachine(bool enableDebug, SceneObject? owner)
{
    private readonly Dictionary<string, IState> states = [];
    private string? pendingState;
    private bool mayOverwrite = true;

    /// <summary>Tells the names of the previous and of the current state.</summary>
    public event Action<string?, string?>? StateChanged;

    public IState? CurrentState { get; private set; }

    public IState? PreviousState { get; private set; }

    public string? CurrentStateName => CurrentState?.HierachicalName;

    public string? PreviousStateName => PreviousState?.HierachicalName;

    /// <summary>Takes the states and enters the first one at once.</summary>
    public void Init(IEnumerable<IState> states, string defaultState)
    {
        foreach (var state in states)
        {
            this.states.Add(state.Name, state);
        }

        Change(defaultState);
    }

    public void Update(float frame)
    {
        if (pendingState is { } wanted)
        {
            Change(wanted);
        }

        CurrentState?.OnUpdate(frame);
    }

    /// <summary>Asks for a state, or for one inside another as in Battle::Aim.</summary>
    public void ChangeState(string stateName, bool overwriteFlag = true)
    {
        if (!mayOverwrite)
        {
            Trace($"Reject state changing from {pendingState} to {stateName}", LogLevel.Warning);
            return;
        }

        if (pendingState != null)
        {
            Trace($"ChangeState will replace state {pendingState} with {stateName}", LogLevel.Warning);
        }

        Trace($"Change state from {CurrentState} to {stateName}");
        pendingState = stateName;
        mayOverwrite = overwriteFlag;
    }

    /// <summary>Changes at once and forgets what was asked for.</summary>
    public void ForceChangeState(string stateName) => Change(stateName);

    public void CleanPendingState()
    {
        pendingState = null;
        mayOverwrite = true;
    }

    public IState? GetStateByName(string name) => states.GetValueOrDefault(name);

    public bool CheckContainsState(string name) => states.ContainsKey(name);

    /// <summary>Whether the current state is one of these, whatever is active inside it.</summary>
    public bool In(params ReadOnlySpan<string> names) => CurrentState is { } state && names.Contains(state.Name);

    internal void Trace(string text, LogLevel level = LogLevel.Info)
    {
        if (!enableDebug)
        {
            return;
        }

        var write = level == LogLevel.Warning ? Log.Warning : (Action<string>)Log.Info;
        write($"{text} ({owner})");
    }

    private void Change(string stateName)
    {
        // First, so that a state may ask for the next one while it is entered.
        CleanPendingState();
        PreviousState = CurrentState;
        switch (stateName.Split("::", StringSplitOptions.RemoveEmptyEntries))
        {
            case [var name]:
                CurrentState?.OnExit();
                if (Find(name) is not { } state)
                {
                    return;
                }

                Trace($"Change state from {CurrentState} to {state}");
                CurrentState = state;
                state.OnEnter();
                break;
            case [var name, var inner]:
                if (Find(name) is not { } parent)
                {
                    return;
                }

                if (parent != CurrentState)
                {
                    CurrentState?.OnExit();
                    Trace($"Transfer to internal state{CurrentState?.Name}", LogLevel.Warning);
                    CurrentState = parent;
                }

                parent.OnStateChange(inner);
                break;
            default:
                Log.Error($"Invalid state name: {stateName} ({owner})");
                break;
        }

        StateChanged?.Invoke(PreviousStateName, CurrentStateName);
    }

    private IState? Find(string name)
    {
        var state = GetStateByName(name);
        if (state == null)
        {
            Log.Error($"Invalid state name: {name} ({owner})");
        }

        return state;
    }
}
