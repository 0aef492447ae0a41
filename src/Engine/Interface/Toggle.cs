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
                Group?.Choose(this);
            }

            Changed?.Invoke(isOn);
        }
    }

    public ToggleGroup? Group
    {
        get;
        init
        {
            field = value;
            if (isOn)
            {
                value?.Choose(this);
            }
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanInteract && !(isOn && Group is { MayBeEmpty: false }))
        {
            IsOn = !isOn;
        }
    }
}

/// <summary>Switches of which at most one is on, also among those that are hidden.</summary>
public sealed class ToggleGroup
{
    private Toggle? chosen;

    /// <summary>Whether the player can switch off the one that is on.</summary>
    public bool MayBeEmpty { get; set; }

    internal void Choose(Toggle toggle)
    {
        var before = chosen.Alive();
        chosen = toggle;
        if (!ReferenceEquals(before, toggle))
        {
            before?.IsOn = false;
        }
    }
}
