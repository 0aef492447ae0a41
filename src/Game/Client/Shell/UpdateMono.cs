namespace Drossmere.Game.Client.Shell;

/// <summary>Calls models, which have no frames of their own, again and again under a key.</summary>
public sealed class UpdateMono : Component
{
    private readonly List<UpdateAction> updateActions = [];
    private readonly List<UpdateAction> autoRemoveUpdateActions = [];
    private readonly List<UpdateAction> lateUpdateActions = [];

    private static UpdateMono? Instance
    {
        get
        {
            var found = App.Current.Scenes.Single<UpdateMono>();
            if (found == null)
            {
                Log.Warning("Can not find UpdateMono instance");
            }

            return found;
        }
    }

    /// <summary>Calls an action each time the interval of game time has passed, every frame if it is zero. The first one under a key stays.</summary>
    public static void RegisterUpdate(string key, Action action, TimeSpan interval = default) => Register(Instance?.updateActions, new UpdateAction(key, action, interval));

    /// <summary>The same until <paramref name="remove"/>, which is asked every frame, says yes.</summary>
    public static void RegisterAutoRemoveUpdate(string key, Action action, TimeSpan interval, Func<bool> remove, Action? onRemove = null) =>
        Register(Instance?.autoRemoveUpdateActions, new UpdateAction(key, action, interval, remove, onRemove));

    /// <summary>The same after all updates of a frame.</summary>
    public static void RegisterLateUpdate(string key, Action action, TimeSpan interval = default) => Register(Instance?.lateUpdateActions, new UpdateAction(key, action, interval));

    public static void UnegisterUpdate(string key) => Unregister(App.Current.Scenes.Single<UpdateMono>()?.updateActions, key);

    public static void UnRegisterAutoRemoveUpdate(string key) => Unregister(App.Current.Scenes.Single<UpdateMono>()?.autoRemoveUpdateActions, key);

    public static void UnegisterLateUpdate(string key) => Unregister(App.Current.Scenes.Single<UpdateMono>()?.lateUpdateActions, key);

    protected override void OnUpdate()
    {
        Run(updateActions);
        Run(autoRemoveUpdateActions);
    }

    protected override void OnLateUpdate() => Run(lateUpdateActions);

    private static void Register(List<UpdateAction>? actions, UpdateAction action)
    {
        if (actions?.Exists(entry => entry.Key == action.Key && !entry.IsOver) == false)
        {
            actions.Add(action);
        }
    }

    private static void Unregister(List<UpdateAction>? actions, string key) => actions?.Find(entry => entry.Key == key && !entry.IsOver)?.End();

    /// <summary>An action may add and end others while it runs, so those that are over leave the list at the end.</summary>
    private static void Run(List<UpdateAction> actions)
    {
        for (var i = 0; i < actions.Count; i++)
        {
            if (!actions[i].IsOver)
            {
                actions[i].Step(Clock.FrameTime);
            }
        }

        actions.RemoveAll(static entry => entry.IsOver);
    }

    private sealed class UpdateAction(string key, Action action, TimeSpan interval, Func<bool>? remove = null, Action? onRemove = null)
    {
        private readonly float duration = (float)interval.TotalSeconds;
        private float elapsed;

        public string Key { get; } = key;

        public bool IsOver { get; private set; }

        public void Step(float seconds)
        {
            elapsed += seconds;
            if (elapsed >= duration)
            {
                elapsed = 0;
                Guard.Run(this, action);
            }

            if (!IsOver && remove != null && Guard.Ask(this, remove) != false)
            {
                End();
            }
        }

        public void End()
        {
            IsOver = true;
            onRemove?.Invoke();
        }

        public override string ToString() => $"The update of {Key}";
    }
}
