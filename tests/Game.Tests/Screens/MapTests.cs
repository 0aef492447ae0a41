/*
 * Uses the map with finger and wheel, and follows one expedition from its start through a restart
 * to the diamonds in the purse. The first test stays on the map of a newcomer and checks what it
 * tells, hides and scrolls to. The second needs its steps in order: a finished round, a quiet
 * game, the start, a new session, a day's wait and the reward.
 */
using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

public sealed class MapTests
{
    [Fact]
    public void MapOpensWhereThePlayerIsAndTellsNothingOfUnknownPlaces()
    {
        using var game = WholeGame.NewPlayer();
        game.Tap("Map").Run(1);
        Assert.True(game.Sees("You are here") && game.Sees("Clover Farm") && game.Sees("0 / 16"));
        Assert.False(game.Sees("Halt Nine"));
        Assert.True(game.Sees("Next stop in 1"));

        // A closed place can be tapped, but it only tells what opens it and offers no way in.
        game.Tap("Place 2");
        Assert.True(game.Sees("Opens when the house before it is finished."));
        Assert.False(game.Shows("Go in") || game.Shows("Expedition"));

        Assert.False(game.Shows("Place 6"));
        // Dragging up brings later places into view and moves the first one out; the wheel goes
        // back. Two seconds let the list come to rest.
        game.Drag("Place 3", new Vector2(0, -1500), seconds: 1).Run(2);
        Assert.True(game.Shows("Place 6"));
        Assert.False(game.Shows("Place 1"));
        game.Scroll("Place 5", -20).Run(2);
        Assert.True(game.Shows("Place 1"));

        game.Tap("Home").Run(1);
        Assert.True(ScreenManagerEx.Instance.AllClose());
        Assert.True(game.Tap("Map").Run(1).Shows("Place 1"));
        game.Tap("Go in").Run(1);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }

    [Fact]
    public void AnExpeditionBringsDiamondsThatFlyToThePurse()
    {
        // Restart returns another game, and a using variable cannot be assigned again, so the last
        // one is disposed by hand at the end.
        var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.FinishRound();
        game.Until(() => game.Listened() && Turns.Instance is { IsQuiet: true, IsRested: true }, seconds: 300);
        LocalServerService.Instance.Rules.Developer.GMAddDiamond(500);
        Assert.True(game.Shows("Visits"));
        game.Tap("Map").Run(1).Tap("Place 1").Run(1);

        // A finger that taps twice has not asked for a commercial.
        var start = game.Find("Start").Get<LayoutRect>()!;
        // Worked out before the first tap, because the second must hit the same spot whatever
        // stands there by then.
        var place = start.ToScreen(start.Area.Centre);
        game.TapAt(place).Run(0.1).TapAt(place).Run(0.5);
        Assert.False(AdvertisementManager.Instance.ShowingAd);
        // Hardly any progress means that the expedition has started and the second tap has not
        // hurried it.
        Assert.InRange(ViewModelManager.Model<MapViewModel>().CurChapterModel!.Progress, 0, 0.1);

        // Their bar is where it was after a new start.
        game = game.Restart();
        Assert.InRange(ViewModelManager.Model<MapViewModel>().ChapterItemModels[0].Progress, 0, 0.1);
        Assert.False(game.Shows("Visits"));
        // Long enough for the expedition to end, after which the visits are offered again.
        game.App.Clock.Skip(TimeSpan.FromDays(1));
        game.Run(2);
        Assert.True(game.Shows("Visits"));
        game.Until(() => game.Shows("Collect")).Tap("Collect").Run(3);
        game.Tap("Map").Run(1).Tap("Place 1").Run(1).Tap("Take").Run(0.5);
        var diamonds = PlayerCharacter.Instance.Diamond;
        Assert.True(diamonds > 520);
        // Half a second after the tap the diamonds are already in the purse, while their pictures
        // are still flying.
        Assert.True(game.Sees($"{diamonds}") && game.App.Scenes.FindObject("Flying") != null);
        game.Dispose();
    }
}
