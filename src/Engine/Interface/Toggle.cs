namespace Drossmere.Engine.Interface;

/// <summary>A switch that is on or off; of several in one group at most one is on.</summary>
public class Toggle : Selectable, IPointerClickHandler
{
    private bool isOn;

    /// <summary>It was switched, by the player or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
            {
                return;
            }

            isOn = value;
            if (isOn)
            {
                Group?.SwitchOffOthers(this);
            }

            Changed?.Invoke(isOn);
        }
    }

    public ToggleGroup? Group { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanInteract && !(isOn && Group is { MayBeEmpty: false }))
        {
            IsOn = !isOn;
        }
    }

    protected internal override void OnEnabled() => Group?.Add(this);

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Group?.Remove(this);
    }
}

/// <summary>Switches of which at most one is on.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether the player can switch off the one that is on.</summary>
    public bool MayBeEmpty { get; set; }

    internal void Add(Toggle toggle) => toggles.Add(toggle);

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle chosen)
    {
        foreach (var toggle in toggles.ToArray())
        {
            toggle.IsOn &= ReferenceEquals(toggle, chosen);
        }
    }
}
