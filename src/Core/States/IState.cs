namespace Drossmere.Core;

/// <summary>One way in which an actor behaves, known by its name.</summary>
public interface IState
{
    string Name { get; }

    /// <summary>The name with those of the active states inside it, as in Battle::Aim.</summary>
    string HierachicalName { get; }

    void OnEnter();

    void OnExit();

    /// <summary>Goes over to another state inside this one.</summary>
    void OnStateChange(string newState);

    void OnUpdate(float frame);

    void OnFixedUpdate();
}
