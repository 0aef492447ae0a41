namespace Drossmere.Engine;

/// <summary>Tells the player something outside the window, where the desktop can. Without a window it is only written down.</summary>
public class Notices
{
    private readonly List<(string Title, string Text)> shown = [];

    /// <summary>What was told so far.</summary>
    public IReadOnlyList<(string Title, string Text)> Shown => shown;

    public void Show(string title, string text)
    {
        shown.Add((title, text));
        Guard.Run($"The notice {title}", () => Tell(title, text));
    }

    protected virtual void Tell(string title, string text)
    {
    }
}
