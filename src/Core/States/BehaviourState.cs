namespace Drossmere.Core;

/// <summary>A state without states inside it. It is called like its class unless told otherwise.</summary>
public abstract class BehaviourState<T>(T owner, HierarchicalStateMachine hsm, string? name = null) : IState
{
    public string Name => name ?? GetType().Name;

    public string HierachicalName => Name;

    protected T Owner => owner;

    protected HierarchicalStateMachine Hsm => hsm;

    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    public void OnStateChange(string newState) => throw new NotImplementedException($"{Name} has no states inside it.");

    public virtual void OnUpdate(float frame)
    {
    }

    public virtual void OnFixedUpdate()
    {
    }

    public override string ToString() => Name;
}
