/*
 * Checks the reminders for an absent player, first in a running game that has lost focus, then
 * after closing and restarting; skipping the clock replaces the waiting.
 */
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Shell;

public sealed class AwayTests
{
    [Fact]
    public void WhoLeavesTheGameOpenIsRemindedThreeTimes()
    {
        using var game = WholeGame.NewPlayer();
        var told = game.App.Get<Notices>().Shown;
        int After(double hours)
        {
            game.App.Clock.Skip(TimeSpan.FromHours(hours));
            game.Run(0.1);
            return told.Count;
        }

        Assert.Equal(0, After(13));
        game.App.NotifyFocus(false);
        // Counted from the loss of focus these are hours 11, 13, 25, 49 and 139, which pass the
        // marks at 12, 24 and 48 one by one.
        Assert.Equal([0, 1, 2, 3, 3], new[] { 11.0, 2, 12, 24, 90 }.Select(After));
        game.App.NotifyFocus(true);
        Assert.Equal(3, After(13));
    }

    [Fact]
    public void WhoClosesTheGameIsRemindedTooUntilHeIsBack()
    {
        var game = WholeGame.NewPlayer();
        var notices = game.App.Get<Notices>();
        Assert.Empty(notices.Planned);
        using var later = game.Restart(TimeSpan.FromHours(1));
        // The restart came an hour after closing, so that hour is added back.
        Assert.Equal([12, 24, 48], notices.Planned.Select(notice => Math.Round((notice.Due - later.App.Clock.UtcNow).TotalHours + 1)));
        Assert.Empty(later.App.Get<Notices>().Planned);
    }
}
