/*
 * Checks the pictures that fly from a reward to its counter: the number waits for their arrival,
 * the counter is lifted above a dimmed screen meanwhile, and a finished room sends its stars once.
 * The tests trigger the flight of an offer directly, without playing a commercial, and look at the
 * screen at chosen moments of the flight. Each one makes and disposes its own game, because they
 * start from different states.
 */
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

public sealed class FlightTests
{
    [Fact]
    public void TheCounterRisesWhenTheRewardArrives()
    {
        using var game = WholeGame.NewPlayer();
        var offer = Offer(TargetType.Diamond);
        AdvertisementViewModel.Instance.CurrentItem = offer;
        MessageBoxManager.Instance.Open(ScreenStates.AdsMessageBox);
        game.Run(1);
        Assert.True(game.Sees("20"));

        // The purse holds 20 + 70 = 90 from here on, but the screen must still say 20 after 0.4
        // seconds and 90 only when the flight is over.
        LocalServerService.Instance.Rules.Developer.GMAddDiamond(70);
        offer.GetRewardTrigger.Invoke(PlayableAction.Play);
        game.Run(0.4);
        Assert.True(game.Sees("20") && !game.Sees("90"));
        game.Run(2);
        Assert.True(game.Sees("90"));
    }

    [Fact]
    public void EachCounterStandsAboveADimmedScreenWhileItIsFlownTo()
    {
        using var game = WholeGame.NewPlayer();
        game.Watchman.Overlook("bindingSource is null");
        MessageBoxManager.Instance.Open(ScreenStates.AdsMessageBox);
        game.Run(1);
        Assert.Empty(Lifted());

        AdvertisementViewModel.Instance.CurrentItem = Offer(TargetType.Diamond);
        game.Run(0.1);
        Offer(TargetType.Diamond).GetRewardTrigger.Invoke(PlayableAction.Play);
        game.Run(0.5);
        AdvertisementViewModel.Instance.CurrentItem = Offer(TargetType.Heart);
        game.Run(0.1);
        Offer(TargetType.Heart).GetRewardTrigger.Invoke(PlayableAction.Play);
        game.Run(0.2);
        // The diamonds have been under way for 0.8 seconds and the heart for 0.2, so the two
        // flights overlap and both counters are lifted.
        Assert.Equal(2, Lifted().Count());

        game.Run(4);
        Assert.Empty(Lifted());

        // Canvases come back to front, so what follows the message box is drawn above it. The
        // query is lazy and reads the list anew at each call; without the box it is empty.
        IEnumerable<Canvas> Lifted() => game.App.Get<CanvasList>().BackToFront
            .SkipWhile(static canvas => canvas.Object.Name != ScreenStates.AdsMessageBox)
            .Where(static canvas => canvas.Object.Name == "Pill");
    }

    /// <summary>From the room itself or from its card in the list, but never from both.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData("Floors")]
    public void AFinishedRoomSendsStarsToTheBuildingsProgress(string? screen)
    {
        using var game = WholeGame.WithMarlo();
        // Gives just the gold that is lacking: a price of 300 with 100 in the purse would add 200.
        LocalServerService.Instance.Rules.Developer.GMAddGold(BagManager.Instance.FloorItemModels.Values.First(floor => floor.ItemID == "FarmHens").UpgradeCost - PlayerCharacter.Instance.Gold);
        game.Run(0.1).Tap("Floors").Run(1).Tap("Upgrade").Run(1).Until(() => game.Shows("Finished"));
        if (screen != null)
        {
            game.Tap(screen).Run(1);
        }

        game.Tap(screen == null ? "Finished" : "Tap it!").Run(0.3);
        // Counted in mid-flight, after 0.3 seconds. If the room and its card both sent stars,
        // there would be more than eight.
        Assert.Equal(8, game.App.Scenes.FindObject("Flights")!.GetAllBelow<Engine.Interface.Picture>().Count(static picture => picture.Object.Parent!.Name == "Flying"));
        game.Run(1);
        Assert.True(game.Sees("%") && game.Sees("Hen House"));
    }

    /// <summary>
    /// Offers without a picture to fly are passed over, since nothing could be seen of them. First
    /// throws if none is left.
    /// </summary>
    private static AdvertisementItemModel Offer(TargetType type) =>
        GameStateManager.Instance.AdItemModelDic.Values.First(item => item.TargetType == type && item.FlyRewardIcon.Length > 0);
}
