namespace Drossmere.Game.Client.Shell;

public enum ScreenStateTag
{
    /// <summary>Stays in the stack beneath the screens that come after it.</summary>
    Storable,

    /// <summary>Leaves the stack when another screen comes over it.</summary>
    Temporary,
}

/// <summary>A screen: its name, and the panels that make it up, the last on top.</summary>
public sealed class ScreenState(string name, params IReadOnlyList<string> panels)
{
    public string name { get; } = name;

    public ScreenStateTag tag { get; init; } = ScreenStateTag.Storable;

    public IReadOnlyList<string> panels { get; } = panels;

    internal Action? EnterState { get; set; }

    internal Action? ExitState { get; set; }

    internal Action? MementoState { get; set; }
}
