namespace Drossmere.Game.Client.Shell;

/// <summary>Remembers where the player is, and brings him back there from another scene.</summary>
public sealed partial class ScreenManagerEx
{
    public StateMemento GetStateMemento() => new([.. stateStack.AsEnumerable().Reverse()], MessageBoxManager.Instance.CurrentOpenMSG);

    /// <summary>Lays the screens on each other as they were. One that is not here is left out; a box is not opened again.</summary>
    public void SetStateStackMemento(StateMemento memento)
    {
        var states = memento.stateList.Select(Prepare).OfType<ScreenState>().ToArray();
        if (states.Length > 0)
        {
            stateStack.Clear();
            stateStack.AddRange(states.Select(state => state.name).Reverse());
            Enter(states[0]);
        }
    }

    /// <summary>Adds what a screen does to show again what it showed.</summary>
    public void RegisterMementoStateEvent(string name, Action memento) => FindState(name)?.MementoState += memento;

    public void UnregisterMementoStateEvent(string name, Action memento) => FindState(name)?.MementoState -= memento;

    public void RestoreMementoState(string stateName) => FindState(stateName)?.MementoState?.Invoke();
}
