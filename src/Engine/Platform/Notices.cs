namespace Drossmere.Engine;

/// <summary>Tells the player something outside the window, where the desktop can. Without a window it is only written down.</summary>
public class Notices
{
    private readonly List<(string Title, string Text)> shown = [];
    private readonly List<(DateTime Due, string Title, string Text)> planned = [];

    /// <summary>What was told so far.</summary>
    public IReadOnlyList<(string Title, string Text)> Shown => shown;

    public void Show(string title, string text)
    {
        shown.Add((title, text));
        Guard.Run($"The notice {title}", () => Tell(title, text));
    }

    /// <summary>Shows it at a time of day, also while the window is put away.</summary>
    public void Plan(DateTime due, string title, string text) => planned.Add((due, title, text));

    /// <summary>Forgets what was planned and is not shown yet.</summary>
    public void CancelPlanned() => planned.Clear();

    internal void ShowDue(DateTime now)
    {
        for (var i = 0; i < planned.Count; i++)
        {
            if (planned[i].Due <= now)
            {
                Show(planned[i].Title, planned[i].Text);
                planned.RemoveAt(i--);
            }
        }
    }

    protected virtual void Tell(string title, string text)
    {
    }
}
