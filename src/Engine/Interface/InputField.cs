namespace Drossmere.Engine.Interface;

/// <summary>Answers the letter to enter in place of the typed one, or '\0' for none.</summary>
public delegate char CharacterValidator(string text, int caret, char typed);

/// <summary>A line of text that the player writes.</summary>
public class InputField : Selectable, IPointerClickHandler, IKeyboardHandler
{
    private string content = "";

    /// <summary>The text is another one, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>The player has finished: Enter or Escape was pressed, or the field lost the keyboard.</summary>
    public event Action<string>? EditEnded;

    public string Content
    {
        get => content;
        set
        {
            var wanted = LengthLimit > 0 && value.Length > LengthLimit ? value[..LengthLimit] : value;
            if (wanted == content)
            {
                return;
            }

            content = wanted;
            Caret = Math.Min(Caret, content.Length);
            Refresh();
            Changed?.Invoke(content);
        }
    }

    /// <summary>Asked in turn for each letter that the player types.</summary>
    public IList<CharacterValidator> Validators { get; } = [];

    /// <summary>Longest text; no limit when zero.</summary>
    public int LengthLimit { get; set; }

    /// <summary>Place before which the next letter goes.</summary>
    public int Caret { get; private set; }

    public bool HasKeyboard { get; private set; }

    /// <summary>Shows the text.</summary>
    public Text? Display { get; set; }

    /// <summary>Seen while there is no text.</summary>
    public SceneObject? Hint { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanInteract)
        {
            App.Current.Get<EventSystem>().Focus(this);
        }
    }

    void IKeyboardHandler.OnFocus(bool hasKeyboard)
    {
        HasKeyboard = hasKeyboard;
        Caret = content.Length;
        Refresh();
        if (!hasKeyboard)
        {
            EditEnded?.Invoke(content);
        }
    }

    void IKeyboardHandler.OnType(char letter)
    {
        foreach (var validator in Validators)
        {
            letter = letter == '\0' ? letter : validator(content, Caret, letter);
        }

        if (!char.IsControl(letter) && (LengthLimit == 0 || content.Length < LengthLimit))
        {
            var place = Caret++;
            Content = content.Insert(place, letter.ToString());
        }
    }

    void IKeyboardHandler.OnKey(Key key)
    {
        switch (key)
        {
            case Key.Enter or Key.Escape:
                App.Current.Get<EventSystem>().Focus(null);
                return;
            case Key.Backspace when Caret > 0:
                Caret--;
                Content = content.Remove(Caret, 1);
                break;
            case Key.Delete when Caret < content.Length:
                Content = content.Remove(Caret, 1);
                break;
            case Key.Left:
                Caret = Math.Max(0, Caret - 1);
                break;
            case Key.Right:
                Caret = Math.Min(content.Length, Caret + 1);
                break;
            case Key.Home:
                Caret = 0;
                break;
            case Key.End:
                Caret = content.Length;
                break;
        }

        Refresh();
    }

    protected internal override void OnCreated() => Refresh();

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (HasKeyboard)
        {
            App.Current.Get<EventSystem>().Focus(null);
        }
    }

    private void Refresh()
    {
        if (Display is { } display)
        {
            display.Content = content;
            display.Caret = HasKeyboard ? Caret : -1;
        }

        if (Hint is { } hint)
        {
            hint.Active = content.Length == 0 && !HasKeyboard;
        }
    }
}
