namespace Drossmere.Engine.Animation;

/// <summary>
/// Plays an object's clips by parameters that the game sets. Unknown parameters and a missing controller do no harm.
/// An inactive object forgets its parameters and begins anew; a disabled animator stands still and can be advanced by hand.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, float> values = [];
    private LayerPlay[] layers = [];
    private AnimatorController? controller;

    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            controller = value;
            Reset();
        }
    }

    /// <summary>How fast everything runs; 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it takes parameters now: it has a controller and its object is active.</summary>
    public bool IsInitialised => controller is not null && HasObject && Object.ActiveInHierarchy;

    /// <summary>A clip has passed one of its marks.</summary>
    public event Action<string>? Marked;

    public void Set(string name, bool value) => Put(name, value ? 1 : 0);

    public void Set(string name, int value) => Put(name, value);

    public void Set(string name, float value) => Put(name, value);

    /// <summary>Sets a trigger, which stays set until a transition uses it.</summary>
    public void Set(string trigger) => Put(trigger, 1);

    public void ResetTrigger(string trigger) => values.Remove(trigger);

    public bool GetBool(string name) => GetFloat(name) != 0;

    public int GetInt(string name) => (int)GetFloat(name);

    public float GetFloat(string name) => values.GetValueOrDefault(name);

    /// <summary>Goes to a state at once, from <paramref name="phase"/> of its clip on. An unknown state is ignored.</summary>
    public void Play(string state, int layer = 0, float phase = 0)
    {
        if (layer < layers.Length && controller!.Layers[layer].Find(state) is { } found)
        {
            layers[layer].Enter(found, phase, 0);
        }
    }

    public string StateOf(int layer = 0) => layer < layers.Length ? layers[layer].State.Name : "";

    public string TagOf(int layer = 0) => layer < layers.Length ? layers[layer].State.Tag : "";

    /// <summary>How often the state's clip has run, 0.5 in the middle of the first time.</summary>
    public float PhaseOf(int layer = 0) => layer < layers.Length ? layers[layer].Phase : 0;

    public bool IsInTransition(int layer = 0) => layer < layers.Length && layers[layer].IsInTransition;

    /// <summary>Lives through some seconds, whether it is enabled or not.</summary>
    public void Advance(float seconds)
    {
        foreach (var layer in layers)
        {
            layer.Advance(this, seconds * Speed);
        }

        Apply(onlySeen: false);
    }

    /// <summary>Puts the object where its clips have it now.</summary>
    /// <param name="onlySeen">Those clips that matter only when somebody draws, or only the others.</param>
    public void Apply(bool onlySeen)
    {
        foreach (var layer in layers)
        {
            layer.Apply(this, onlySeen);
        }
    }

    protected internal override void OnUpdate() => Advance(Clock.FrameTime);

    internal override void OnHidden() => Reset();

    /// <summary>Counts the changes of its parameters.</summary>
    internal int Changes { get; private set; }

    internal bool Use(string trigger) => values.Remove(trigger);

    internal void Tell(string mark) => Guard.Run(this, () => Marked?.Invoke(mark));

    private void Put(string name, float value)
    {
        if (IsInitialised && (!values.TryGetValue(name, out var old) || old != value))
        {
            values[name] = value;
            Changes++;
        }
    }

    private void Reset()
    {
        values.Clear();
        Changes++;
        layers = controller is null ? [] : [.. controller.Layers.Select(layer => new LayerPlay(layer))];
    }
}
