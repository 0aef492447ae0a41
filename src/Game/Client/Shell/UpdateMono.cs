namespace Drossmere.Game.Client.Shell;

/// <summary>Calls models, which have no frames of their own, again and again under a key.</summary>
public sealed class UpdateMono : Component
{
    private readonly List<UpdateAction> updateActions = [];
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
    public static void RegisterUpdate(string key, Action action, TimeSpan interval = default) => Register(Instance?.updateActions, key, action, interval);

    /// <summary>The same after all updates of a frame.</summary>
    public static void RegisterLateUpdate(string key, Action action, TimeSpan interval = default) => Register(Instance?.lateUpdateActions, key, action, interval);

    public static void UnegisterUpdate(string key) => Unregister(App.Current.Scenes.Single<UpdateMono>()?.updateActions, key);

    public static void UnegisterLateUpdate(string key) => Unregister(App.Current.Scenes.Single<UpdateMono>()?.lateUpdateActions, key);

    protected override void OnUpdate() => Run(updateActions);

    protected override void OnLateUpdate() => Run(lateUpdateActions);

    private static void Register(List<UpdateAction>? actions, string key, Action action, TimeSpan interval)
    {
        if (actions != null && !actions.Exists(entry => entry.Key == key))
        {
            actions.Add(new UpdateAction(key, action, (float)interval.TotalSeconds));
        }
    }

    private static void Unregister(List<UpdateAction>? actions, string key)
    {
        var place = actions?.FindIndex(entry => entry.Key == key) ?? -1;
        if (place >= 0)
        {
            actions![place].IsOver = true;
            actions.RemoveAt(place);
        }
    }

    private static void Run(List<UpdateAction> actions)
    {
        // An action may remove itself while it runs; the next one has then moved into its place.
        var seconds = Clock.FrameTime;
        for (var i = 0; i < actions.Count; i++)
        {
            var entry = actions[i];
            entry.Elapsed += seconds;
            if (entry.Elapsed >= entry.Interval)
            {
                entry.Elapsed = 0;
                Guard.Run(entry, entry.Action);
            }

            if (entry.IsOver)
            {
                i--;
            }
        }
    }

    private sealed class UpdateAction(string key, Action action, float interval)
    {
        public string Key { get; } = key;

        public Action Action { get; } = action;

        public float Interval { get; } = interval;

        public float Elapsed { get; set; }

        public bool IsOver { get; set; }

        public override string ToString() => $"The update of {Key}";
    }
}
