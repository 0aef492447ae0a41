/*
 * Plays the wheel by tapping through the whole game and checks that needle, prize box and purse
 * agree. The constructor puts the account on level 3 and adds diamonds through the rules, saves,
 * and then opens the wheel. Each test notes the purse before paying, finds the slice by needle or
 * target index, and hands both to AssertPaid.
 */
using Drossmere.Game.Client.Screens.Wheel;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>Each payment brings one prize, the one at which the needle rests, however the player leaves.</summary>
public sealed class WheelTests : IDisposable
{
    private WholeGame game = WholeGame.WithMarlo();

    public WheelTests()
    {
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() => rules.Levels.LoadLevel(3, 1, newData: true, first: false));
        rules.Developer.GMAddDiamond(100);
        rules.Run(() => rules.SaveAndSync(Document.Player, Document.Inventory, Document.State));
        game.Run(0.5).Tap("wheel").Run(0.5);
    }

    private static LuckySpinViewModel Wheel => ViewModelManager.Model<LuckySpinViewModel>();

    private static (long Gold, long Diamonds) Purse => (PlayerCharacter.Instance.PlayerMsg.Gold, PlayerCharacter.Instance.PlayerMsg.Diamond);

    private static string Box => MessageBoxManager.Instance.CurrentOpenMSG;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheNeedleRestsOnWhatIsPaid()
    {
        for (var turn = 0; turn < 6; turn++)
        {
            var before = Purse;
            // The fourth turn is paid by watching, so it gets 13 seconds instead of 1 and a price
            // of 0.
            game.Tap(turn == 3 ? "Watch" : "Buy").Run(turn == 3 ? 13 : 1);
            Assert.False(Wheel.AdLuckSpin.CanExecute() || Wheel.CostDiamondCommand.CanExecute());
            game.Until(() => Box == ScreenStates.RewardMessageBox, seconds: 7).Run(0.5);
            var needle = game.App.Scenes.Single<LuckySpinController>()!;
            // Slices are 45 degrees wide and centred on their multiples: 92 gives 2, while 350
            // rounds to 8, which the remainder turns back into 0.
            var slice = Wheel.CurLuckySpinItemModels[(int)MathF.Round(needle.Angle / 45) % 8];
            AssertPaid(slice, before, price: turn == 3 ? 0 : 5);
            game.Tap("Claim").Run(2);
        }
    }

    [Theory]
    [InlineData("Escape")]
    [InlineData("Restart")]
    public void WhoLeavesDuringATurnTakesThePrizeAlong(string way)
    {
        var before = Purse;
        game.Tap("Buy").Run(1);
        // The target is read while the wheel still turns, so the expected prize is known before
        // the player leaves.
        var slice = Wheel.CurLuckySpinItemModels[Wheel.TargetIndex];
        if (way == "Restart")
        {
            game.App.Quit();
            game.Run(0.1);
            // The field takes the new game, so Dispose closes that one.
            game = game.Restart();
        }
        else
        {
            game.Press(Key.Escape).Run(1);
            Assert.Equal(ScreenStates.RewardMessageBox, Box);
            game.Tap("Claim").Run(8);
            Assert.Equal("", Box);
        }

        AssertPaid(slice, before, price: 5);
    }

    private static void AssertPaid(LuckySpinItemModel slice, (long Gold, long Diamonds) before, int price)
    {
        var isGold = slice.RewardType == RewardType.Gold;
        // A slice of 20 diamonds must leave 15 more at a price of 5; a gold slice must leave 5
        // fewer.
        Assert.Equal((isGold ? 0 : slice.RewardNumber) - price, Purse.Diamonds - before.Diamonds);

        // Marlo may have fetched a little from a room meanwhile.
        var gold = isGold ? slice.RewardNumber : 0;
        Assert.InRange(Purse.Gold - before.Gold, gold, gold + 100);
    }
}
