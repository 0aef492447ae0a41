using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Shows the chosen one of several texts; a tap opens the list to choose from, a tap elsewhere closes it.</summary>
public class DropDown : Selectable, IPointerClickHandler, IKeyboardHandler
{
    private int index;
    private bool isTurnedOver;

    /// <summary>Another option is chosen, by the player or by code.</summary>
    public event Action<int>? Changed;

    /// <summary>What can be chosen; call <see cref="Refresh"/> after changing it.</summary>
    public List<string> Options { get; } = [];

    /// <summary>Place of the chosen option.</summary>
    public int Index
    {
        get => index;
        set
        {
            var wanted = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            if (wanted == index)
            {
                return;
            }

            index = wanted;
            Refresh();
            Changed?.Invoke(index);
        }
    }

    /// <summary>Shows the chosen option.</summary>
    public Text? Caption { get; set; }

    /// <summary>Lies below it while the player chooses, or above it where the window ends; it gets one entry for each option.</summary>
    public SceneObject? List { get; set; }

    /// <summary>Makes an entry of the list: an object with a <see cref="Button"/> and a <see cref="Text"/>.</summary>
    public Template? Entry { get; set; }

    public bool IsOpen => List is { ActiveInHierarchy: true };

    /// <summary>Brings the caption up to date with the options.</summary>
    public void Refresh()
    {
        if (Caption is { } caption)
        {
            caption.Content = index < Options.Count ? Options[index] : "";
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!CanInteract)
        {
            return;
        }

        if (IsOpen)
        {
            Close();
        }
        else
        {
            Open();
        }
    }

    public void Open()
    {
        if (List is not { } list || Entry is not { } entry)
        {
            return;
        }

        Close();
        for (var i = 0; i < Options.Count; i++)
        {
            var choice = i;
            var made = entry.Make(list);
            made.GetBelow<Text>(includeInactive: true)!.Content = Options[i];
            made.GetBelow<Button>(includeInactive: true)!.Clicked += () =>
            {
                Close();
                Index = choice;
            };
        }

        list.Active = true;
        FindRoom((LayoutRect)list.Placement!);
        App.Current.Get<EventSystem>().Focus(this);
    }

    public void Close()
    {
        if (List is not { } list)
        {
            return;
        }

        list.Active = false;
        foreach (var entry in list.Children.ToArray())
        {
            SceneObject.Destroy(entry);
        }

        if (ReferenceEquals(App.Current.Get<EventSystem>().Focused, this))
        {
            App.Current.Get<EventSystem>().Focus(null);
        }
    }

    void IKeyboardHandler.OnFocus(bool hasKeyboard)
    {
        if (!hasKeyboard)
        {
            Close();
        }
    }

    void IKeyboardHandler.OnType(char letter)
    {
    }

    void IKeyboardHandler.OnKey(Key key)
    {
        if (key == Key.Escape)
        {
            Close();
        }
    }

    protected internal override void OnCreated() => Refresh();

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    private static float LengthOutside(LayoutRect list)
    {
        var corner = list.Object.ToWorld(new Vector3(list.Area.Corner, 0)).Y;
        return MathF.Max(0, -corner) + MathF.Max(0, corner + list.Height - App.Current.Get<InterfaceScreen>().Size.Y);
    }

    /// <summary>Lets the list lie on the side where more of it is seen.</summary>
    private void FindRoom(LayoutRect list)
    {
        if (isTurnedOver)
        {
            TurnOver(list);
        }

        list.Get<Layout>()?.Rebuild();
        if (LengthOutside(list) is > 0 and var outside)
        {
            TurnOver(list);
            if (LengthOutside(list) >= outside)
            {
                TurnOver(list);
            }
        }
    }

    private void TurnOver(LayoutRect list)
    {
        isTurnedOver = !isTurnedOver;
        (list.AnchorMin, list.AnchorMax) = (list.AnchorMin with { Y = 1 - list.AnchorMax.Y }, list.AnchorMax with { Y = 1 - list.AnchorMin.Y });
        list.Pivot = list.Pivot with { Y = 1 - list.Pivot.Y };
        list.AnchoredPosition *= new Vector2(1, -1);
    }
}
