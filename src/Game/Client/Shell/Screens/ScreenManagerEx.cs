using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Decides which panels are seen. Screens lie on a stack of names; a panel is made from the template "Menu/" and its
/// name when it is first needed.
/// </summary>
public sealed partial class ScreenManagerEx : Component
{
    private readonly List<string> stateStack = [];
    private readonly TapGate gate = new();
    private readonly PanelPile panels;
    private Dictionary<string, ScreenState> stateDictionary = [];
    private ScreenState? currentState;

    public ScreenManagerEx() => panels = new PanelPile(this, gate);

    public static ScreenManagerEx Instance => App.Current.Scenes.Manager<ScreenManagerEx>();

    /// <summary>The screen on which nothing else is open.</summary>
    public string startState { get; init; } = ScreenStates.MainMenu;

    /// <summary>Drawing order of the lowest panel.</summary>
    public int LowestOrder { get; init; }

    public IReadOnlyList<ScreenState> screenStates { get; init; } = [];

    /// <summary>Panels that may be asked for although nobody has drawn them yet.</summary>
    public IReadOnlySet<string> StillToCome { get; init; } = new HashSet<string>();

    /// <summary>Who may open something by himself, and when.</summary>
    public Turns Turns { get; } = new();

    public int StateStackCount => stateStack.Count;

    /// <summary>The keys that hold back all taps at the moment.</summary>
    public IEnumerable<string> InputLocks => gate.Locks;

    /// <summary>Another screen is about to come: its name follows that of the old one.</summary>
    public event Action<string, string>? OnMenuChange;

    public void Initialize()
    {
        stateDictionary = screenStates.ToDictionary(state => state.name);
        App.Current.Get<EventSystem>().BackPressed += OnBackPressed;
        ChangeState(startState);
    }

    public string GetPeekStateName() => stateStack.Count > 0 ? stateStack[^1] : "";

    public bool AllClose() => GetPeekStateName() == startState && string.IsNullOrEmpty(MessageBoxManager.Instance.CurrentOpenMSG);

    public bool Knows(string stateName) => stateDictionary.ContainsKey(stateName);

    /// <summary>The box on top, or the screen if there is none.</summary>
    public SceneObject? TopPanel => GetPanel(MessageBoxManager.Instance is { CurrentOpenMSG: { Length: > 0 } box } ? box : currentState?.panels is [.., var name] ? name : "");

    public SceneObject? GetPanel(string name) => panels.Get(name);

    public bool IsPanelOpened(string name) => panels.IsOpen(name);

    /// <summary>Puts a screen in the place of the one on top.</summary>
    public void ChangeState(string stateName)
    {
        if (Prepare(stateName) is { } state)
        {
            if (stateStack.Count > 0)
            {
                stateStack.RemoveAt(stateStack.Count - 1);
            }

            stateStack.Add(stateName);
            Enter(state);
        }
    }

    /// <summary>Brings a screen to the top, from below if it is there already.</summary>
    public void PushState(string stateName)
    {
        if (Prepare(stateName) is not { } state)
        {
            return;
        }

        if (GetPeekStateName() != stateName)
        {
            if (stateDictionary.GetValueOrDefault(GetPeekStateName()) is { tag: ScreenStateTag.Temporary })
            {
                stateStack.RemoveAt(stateStack.Count - 1);
            }

            stateStack.Remove(stateName);
            stateStack.Add(stateName);
        }

        Enter(state);
        if (stateName == startState)
        {
            LetTimeRun();
        }
    }

    /// <summary>Goes back to the screen below.</summary>
    public void PopState()
    {
        if (stateStack.Count <= 1)
        {
            Log.Warning($"Invalid operation. current state stack count {stateStack.Count}");
            return;
        }

        stateStack.RemoveAt(stateStack.Count - 1);
        if (Prepare(stateStack[^1]) is { } state)
        {
            Enter(state);
        }
    }

    public void RegisterStateEvent(string name, Action? enter, Action? exit)
    {
        if (FindState(name) is { } state)
        {
            state.EnterState += enter;
            state.ExitState += exit;
        }
    }

    public void UnregisterStateEvent(string name, Action? enter, Action? exit)
    {
        if (FindState(name) is { } state)
        {
            state.EnterState -= enter;
            state.ExitState -= exit;
        }
    }

    /// <summary>Shows a panel above all others; none when there is no such panel.</summary>
    public SceneObject? OpenPanel(string panelName)
    {
        if (panels.Find(panelName) is not { } panel)
        {
            return null;
        }

        panels.Open(panel);
        panels.ApplySortingOrder();
        return panel;
    }

    public void ClosePanel(string panelName)
    {
        if (panels.Get(panelName) is { } panel)
        {
            panels.Close(panel);
            panels.ApplySortingOrder();
        }
    }

    public void TogglePanel(string panelName)
    {
        if (IsPanelOpened(panelName))
        {
            ClosePanel(panelName);
        }
        else
        {
            OpenPanel(panelName);
        }
    }

    /// <summary>Taps reach the game only while no key says no.</summary>
    public void SetInputState(string key, bool value) => gate.Set(key, value);

    /// <summary>The back key: the box on top takes it, else the screen.</summary>
    public bool OnExecutePhysicExit() =>
        MessageBoxManager.Instance.PhysicExitCurrentMessageBox() == MessageBoxExitResult.NoMessageBox && PhysicExitCurrentMenu();

    public bool PhysicExitCurrentMenu()
    {
        if (stateStack.Count <= 1 || currentState == null)
        {
            return false;
        }

        var exit = currentState.panels.Where(IsPanelOpened).Select(name => GetPanel(name)?.Get<MenuPanelItem>()).FirstOrDefault(item => item != null);
        if (exit == null)
        {
            return false;
        }

        exit.Leave();
        return true;
    }

    /// <summary>Hides the whole interface, or brings it back.</summary>
    public void SetCanvasActive(bool show) => panels.SetVisible(show);

    /// <summary>A game that stands still goes on when the player returns to it.</summary>
    internal static void LetTimeRun()
    {
        if (Clock.TimeScale == 0)
        {
            Clock.TimeScale = 1;
        }
    }

    protected override void OnUpdate()
    {
        gate.Update();
        Turns.Update();
    }

    protected override void OnDestroyed()
    {
        var events = App.Current.Get<EventSystem>();
        events.BackPressed -= OnBackPressed;
        events.Enabled = true;
    }

    private void OnBackPressed()
    {
        if (gate.IsHeld || TutorialManager.Instance.TakeBack())
        {
            return;
        }

        gate.HearBack();

        // The first screen stays, but what is open on it goes.
        if (AllClose())
        {
            GetPanel(startState)?.GetBelow<MenuPanelItem>()?.Leave();
        }
        else
        {
            OnExecutePhysicExit();
        }
    }

    private ScreenState? FindState(string name)
    {
        var state = stateDictionary.GetValueOrDefault(name);
        if (state == null)
        {
            Log.Error($"Unknown panel state {name}");
        }

        return state;
    }

    /// <summary>A screen that can be shown. One without any of its panels would leave the player with nothing to tap.</summary>
    private ScreenState? Prepare(string stateName)
    {
        if (!stateDictionary.TryGetValue(stateName, out var state))
        {
            Log.Warning($"Invalid state name {stateName}");
            return null;
        }

        var found = state.panels.Select(panels.Find).Count(panel => panel != null);
        return found > 0 || state.panels.Count == 0 ? state : null;
    }

    private void Enter(ScreenState state)
    {
        var before = currentState;
        currentState = state;
        Guard.Raise(before?.ExitState, static listener => listener());
        Guard.Raise(OnMenuChange, listener => listener(before?.name ?? "", state.name));
        Guard.Raise(state.EnterState, static listener => listener());
        if (!IsOnTop(state))
        {
            return;
        }

        // A message box is closed by its manager, which tells those who wait for an answer.
        panels.CloseOthers(name => state.panels.Contains(name) || MessageBoxManager.Instance.IsOpen(name));
        foreach (var panel in state.panels.Where(name => !panels.IsOpen(name)).Select(panels.Find).OfType<SceneObject>())
        {
            panels.Open(panel);
        }

        MessageBoxManager.Instance.ClearMessageBox(true, MessageBoxResult.Cancel);
        if (!IsOnTop(state))
        {
            return;
        }

        // A box that is still open, or that an answer has opened, stays above the screen.
        panels.Lower(state.panels);
        panels.ApplySortingOrder();
        TutorialManager.Instance.UpdateNow();
    }

    /// <summary>False when something that was told of the change has gone on to another screen.</summary>
    private bool IsOnTop(ScreenState state) => GetPeekStateName() == state.name;
}
