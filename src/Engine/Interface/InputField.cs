namespace Drossmere.Engine.Interface;

/// <summary>Answers the letter to enter in place of the typed one, or '\0' for none.</summary>
public delegate char CharacterValidator(string text, int caret, char typed);

/// <summary>A line of text that the player writes.</summary>
public class InputField : Selectable, IPointerClickHandler
{
    private string content = "";

    /// <summary>The text is another one, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>The player has finished: Enter was pressed, or the field lost the keyboard.</summary>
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
            Changed?.Invoke(content);
        }
    }

    /// <summary>Asked in turn for each letter that the player types.</summary>
    public IList<CharacterValidator> Validators { get; } = [];

    /// <summary>Longest text; no limit when zero.</summary>
    public int LengthLimit { get; set; }

    /// <summary>Place before which the next letter goes.</summary>
    public int Caret { get; set; }

    /// <summary>Shows the text.</summary>
    public Text? Display { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    public void OnPointerClick(PointerEvent pointer)
    {
    }

    protected void EndEdit() => EditEnded?.Invoke(content);
}
