namespace Drossmere.Engine;

/// <summary>The text that was copied last. A window shares it with the system; without one it stays in the app.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
