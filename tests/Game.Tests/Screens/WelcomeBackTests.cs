using Drossmere.Game.Client.Screens.Offline;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Screens;

/// <summary>A player comes back to gold that was earned without him.</summary>
public sealed class WelcomeBackTests : IDisposable
{
    private WholeGame game = WholeGame.NewPlayer();

    private static OfflineIncomeViewModel Income => ViewModelManager.Model<OfflineIncomeViewModel>();

    private static long Gold => PlayerCharacter.Instance.PlayerMsg.Gold;

    private static string Box => MessageBoxManager.Instance.CurrentOpenMSG;

    public void Dispose() => game.Dispose();

    private static string Shown(long gold) => GoldNumberJsonConverter.ConvertNumberToString(gold, 1000, 2);

    [Theory]
    [InlineData("Collect", 1, 0)]
    [InlineData("Watch", 2, 0)]
    [InlineData("Buy", 3, 100)]
    [InlineData("", 1, 0)]
    public void EveryWayOutOfTheBoxPaysOnce(string way, int factor, int price)
    {
        ComeBack(hours: 1, diamonds: 100);
        var (gold, diamonds) = (Gold, PlayerCharacter.Instance.Diamond);
        var offered = Income.OfflineGold;
        _ = way.Length > 0 ? game.Tap(way) : game.Press(Key.Escape);
        game.Run(way == "Watch" ? 13 : 0.2);
        Assert.Equal("", Box);
        Assert.Equal(offered, Shown((Gold - gold) / factor));
        Assert.Equal(price, diamonds - PlayerCharacter.Instance.Diamond);
        game.Run(5);
        Assert.Equal("", Box);
    }

    [Fact]
    public void LongerAbsencesCountAfterAnotherHourIsBoughtTwiceAtMost()
    {
        ComeBack(hours: 5, diamonds: 60);
        Assert.Equal((1, true, false), (Income.Progress, Income.OverNormalMaxTime, Income.BuyOfflineIncome.CanExecute()));
        foreach (var hours in new[] { 3, 4 })
        {
            game.Tap("plus").Run(0.5).Tap("Buy").Run(0.5);
            Assert.Equal(ScreenStates.OfflineIncomeMessageBox, Box);
            Assert.True(game.Sees($"{hours} hours"));
        }

        Assert.Equal((0, false), (PlayerCharacter.Instance.Diamond, Income.AddMaxOfflineTimeCommand.CanExecute()));
    }

    [Fact]
    public void TheBoxWaitsForACommercialButNotForEver()
    {
        Prepare(0);
        game = game.Restart(TimeSpan.FromHours(1));
        AdvertisementManager.Instance.Provider = new RuledAdProvider { Outcome = AdsResult.NotReady };
        game.Run(8);
        Assert.Equal("", Box);
        game.Until(() => Box == ScreenStates.OfflineIncomeMessageBox, seconds: 12);
        Assert.False(Income.AdOfflineIncome.CanExecute());
    }

    [Fact]
    public void WithoutItsCommercialThePlainGoldFliesAllTheSame()
    {
        ComeBack(hours: 1, diamonds: 0);
        var (gold, offered) = (Gold, Income.OfflineGold);
        AdvertisementManager.Instance.Provider = new RuledAdProvider { Outcome = AdsResult.Failed };
        game.Tap("Watch").Run(0.5);
        Assert.Equal(offered, Shown(Gold - gold));
        Assert.True(game.Sees("That didn't work. Try again.") && game.App.Scenes.FindObject("Flying") != null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoQuitsBeforeHeHasChosenHasThePlainGold(bool isOpen)
    {
        Prepare(0);
        game = game.Restart(TimeSpan.FromHours(3));
        game.Until(() => isOpen ? Box == ScreenStates.OfflineIncomeMessageBox : Income.IsAwaited);
        var (gold, offered) = (Gold, Income.OfflineGold);
        game = game.Restart();
        Assert.Equal(offered, Shown(Gold - gold));
    }

    [Fact]
    public void WhoOnlyRestartsTheGameIsNotWelcomedBack()
    {
        Prepare(0);
        game = game.Restart(TimeSpan.FromMinutes(4));
        var gold = Gold;
        game.Until(() => Gold > gold, seconds: 10).Run(12);
        Assert.Equal("", Box);
    }

    [Fact]
    public void NobodyIsOfferedToTrebleGoldThatBuysNothingAnyMore()
    {
        Prepare(0);
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            foreach (var floor in rules.Inventory.FloorItems.Values)
            {
                floor.Level = floor.TargetLevel;
            }

            rules.SaveAndSync(Document.Inventory);
        });
        game = game.Restart(TimeSpan.FromHours(3));
        game.Run(15);
        Assert.False(Income.IsAwaited || Box == ScreenStates.OfflineIncomeMessageBox);
    }

    [Fact]
    public void WhoseComputerHasSleptIsWelcomedBackToo()
    {
        Prepare(0);
        game = game.Restart();
        game.App.Clock.Skip(TimeSpan.FromMinutes(4));
        game.Run(30);
        Assert.Equal("", Box);
        game.App.Clock.Skip(TimeSpan.FromHours(1));
        game.Until(() => Box == ScreenStates.OfflineIncomeMessageBox).Run(0.5);
        Assert.True(game.Sees("1h 0m"));
    }

    private void ComeBack(double hours, int diamonds)
    {
        Prepare(diamonds);
        game = game.Restart(TimeSpan.FromHours(hours));
        game.Until(() => Box == ScreenStates.OfflineIncomeMessageBox).Run(0.5);
    }

    /// <summary>Somebody who has learnt everything, has had today's present and owns so many diamonds.</summary>
    private void Prepare(int diamonds)
    {
        ClientService.Instance.ServerService!.SetTutorialFlag(long.MaxValue);
        game.CloseCalendar();
        LocalServerService.Instance.Rules.Developer.GMAddDiamond(diamonds - (int)PlayerCharacter.Instance.Diamond);
        game.Run(1);
    }
}
