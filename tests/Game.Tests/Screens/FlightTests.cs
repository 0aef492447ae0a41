using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using Drossmere.Game.Server;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Screens;

public sealed class FlightTests
{
    [Fact]
    public void TheCounterRisesWhenTheRewardArrives()
    {
        using var game = WholeGame.NewPlayer();
        var offer = GameStateManager.Instance.AdItemModelDic.Values.First(item => item.TargetType == TargetType.Diamond && item.FlyRewardIcon.Length > 0);
        AdvertisementViewModel.Instance!.CurrentItem = offer;
        MessageBoxManager.Instance!.Open(ScreenStates.AdsMessageBox);
        game.Run(1);
        Assert.True(game.Sees("20"));

        LocalServerService.Instance.Rules.Developer.GMAddDiamond(70);
        offer.GetRewardTrigger.Invoke(PlayableAction.Play);
        game.Run(0.4);
        Assert.True(game.Sees("20") && !game.Sees("90"));
        game.Run(2);
        Assert.True(game.Sees("90"));
    }
}
