namespace Drossmere.Engine;

/// <summary>A notice that is still to be shown. Another one with its id takes its place.</summary>
public sealed record PlannedNotice(int Id, DateTime Due, string Title, string Text);

/// <summary>Tells the player something outside the window, where the desktop can. Without a window it is only written down.</summary>
public class Notices
{
    private readonly List<(string Title, string Text)> shown = [];
    private readonly List<PlannedNotice> planned = [];

    /// <summary>A planned notice has been shown.</summary>
    public event Action<PlannedNotice>? Delivered;

    /// <summary>What was told so far.</summary>
    public IReadOnlyList<(string Title, string Text)> Shown => shown;

    public IReadOnlyList<PlannedNotice> Planned => planned;

    /// <summary>Shows it at a time of day, also while the window is put away.</summary>
    public void Plan(PlannedNotice notice)
    {
        Cancel(notice.Id);
        planned.Add(notice);
    }

    public void Cancel(int id) => planned.RemoveAll(notice => notice.Id == id);

    /// <summary>Forgets what was planned and is not shown yet.</summary>
    public void CancelPlanned() => planned.Clear();

    /// <summary>Takes one away that the desktop still shows.</summary>
    public virtual void Dismiss(int id)
    {
    }

    /// <summary>Takes all of them away.</summary>
    public virtual void DismissAll()
    {
    }

    internal void ShowDue(DateTime now)
    {
        for (var i = 0; i < planned.Count; i++)
        {
            if (planned[i].Due <= now)
            {
                var notice = planned[i];
                planned.RemoveAt(i--);
                shown.Add((notice.Title, notice.Text));
                Guard.Run($"The notice {notice.Title}", () => Tell(notice));
                Delivered?.Invoke(notice);
            }
        }
    }

    protected virtual void Tell(PlannedNotice notice)
    {
    }
}
