namespace Drossmere.Engine.Interface;

/// <summary>Answers the letter to enter in place of the typed one, or '\0' for none.</summary>
public delegate char CharacterValidator(string text, int caret, char typed);

/// <summary>A line of text that the player writes.</summary>
public class InputField : Selectable, IPointerClickHandler, IKeyboardHandler
{
    private string content = "";
    private bool isMarked;
    private float? home;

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

    /// <summary>The places around the caret; some letters take two.</summary>
    private int PlaceBefore => Math.Max(0, Caret - (Caret > 1 && char.IsSurrogatePair(content, Caret - 2) ? 2 : 1));

    private int PlaceAfter => Math.Min(content.Length, Caret + (Caret + 1 < content.Length && char.IsSurrogatePair(content, Caret) ? 2 : 1));

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!CanInteract)
        {
            return;
        }

        App.Current.Get<EventSystem>().Focus(this);
        if (Display is { } display)
        {
            var finger = display.Rect.FromScreen(pointer.Position).X;
            Caret = Enumerable.Range(0, content.Length + 1)
                .Where(place => place == content.Length || !char.IsLowSurrogate(content[place]))
                .MinBy(place => MathF.Abs(display.PlaceOf(place) - finger));
            isMarked = false;
            Refresh();
        }
    }

    void IKeyboardHandler.OnFocus(bool hasKeyboard)
    {
        HasKeyboard = hasKeyboard;
        Caret = content.Length;
        isMarked = false;
        Refresh();
        if (!hasKeyboard)
        {
            EditEnded?.Invoke(content);
        }
    }

    void IKeyboardHandler.OnType(char letter) => Insert(letter.ToString());

    void IKeyboardHandler.OnKey(Key key)
    {
        var clipboard = App.Current.Get<Clipboard>();
        var wasMarked = isMarked;
        isMarked = key == Key.MarkAll || (key == Key.Copy && isMarked);
        switch (key)
        {
            case Key.Enter or Key.Escape:
                App.Current.Get<EventSystem>().Focus(null);
                return;
            // A line is short: without a mark all of it is meant.
            case Key.Copy or Key.Cut when content.Length > 0:
                clipboard.Text = content;
                Content = key == Key.Copy ? content : "";
                break;
            case Key.Paste:
                isMarked = wasMarked;
                Insert(clipboard.Text);
                break;
            case Key.Backspace or Key.Delete when wasMarked:
                Content = "";
                break;
            case Key.Backspace:
                Remove(PlaceBefore, Caret);
                break;
            case Key.Delete:
                Remove(Caret, PlaceAfter);
                break;
            case Key.Left:
                Caret = PlaceBefore;
                break;
            case Key.Right:
                Caret = PlaceAfter;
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

    protected internal override void OnCreated()
    {
        // What people write stands as they wrote it.
        Display?.HasTags = false;
        Display?.Wraps = false;
        Refresh();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (HasKeyboard)
        {
            App.Current.Get<EventSystem>().Focus(null);
        }
    }

    /// <summary>Writes letters at the caret, as many as are allowed, or in the place of a marked text.</summary>
    private void Insert(string letters)
    {
        var (text, place) = isMarked ? ("", 0) : (content, Caret);
        foreach (var typed in letters)
        {
            var letter = typed;
            foreach (var validator in Validators)
            {
                letter = letter == '\0' ? letter : validator(text, place, letter);
            }

            // Half a letter is of no use: its other half needs room, too.
            var room = char.IsHighSurrogate(letter) ? 2 : 1;
            var isLoneHalf = char.IsLowSurrogate(letter) && (place == 0 || !char.IsHighSurrogate(text[place - 1]));
            if (!char.IsControl(letter) && !isLoneHalf && (LengthLimit == 0 || text.Length + room <= LengthLimit))
            {
                text = text.Insert(place++, letter.ToString());
            }
        }

        isMarked = false;
        Content = text;
        Caret = place;
        Refresh();
    }

    private void Remove(int from, int to)
    {
        Caret = from;
        Content = content.Remove(from, to - from);
    }

    private void Refresh()
    {
        if (Display is { } display)
        {
            display.Content = content;
            display.Caret = HasKeyboard ? Caret : -1;
            display.IsMarked = isMarked;
            KeepCaretInSight(display.Rect, display.PlaceOf(Caret));
        }

        if (Hint is { } hint)
        {
            hint.Active = content.Length == 0 && !HasKeyboard;
        }
    }

    /// <summary>A text that is longer than its place moves to the left while somebody writes it.</summary>
    private void KeepCaretInSight(LayoutRect line, float caret)
    {
        home ??= line.AnchoredPosition.X;
        line.AnchoredPosition = line.AnchoredPosition with { X = home.Value - (HasKeyboard ? MathF.Max(0, caret - line.Area.Right) : 0) };
    }
}
