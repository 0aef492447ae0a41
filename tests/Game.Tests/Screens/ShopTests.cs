using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The market stall: boxes, packs, and what opens when.</summary>
public sealed class ShopTests : IDisposable
{
    private readonly WholeGame game = WholeGame.WithMarlo();

    public ShopTests()
    {
        ScreenManagerEx.Instance.PushState(ScreenStates.ShopMenu);
        game.Run(1);
    }

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    private static ShopViewModel Shop => ViewModelManager.Model<ShopViewModel>();

    private static int Badge => ViewModelManager.Model<RedPointViewModel>().GetRedPointNumber(RedPointType.ShopAd);

    private static int Pieces => BagManager.Instance.InventoryMsg.EquipmentItems.Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstBoxIsFreeAndTheNextTakesAPauseAndACommercial()
    {
        var before = Pieces;
        game.Tap("FreeBox").Run(0.5);
        Assert.False(game.Shows("Take"));
        game.Tap("OpenBox").Run(1.5).Tap("Take").Run(2);
        Assert.Equal((before + 1, false, true), (Pieces, game.Shows("FreeBox"), game.Sees("03:59:")));

        game.App.Clock.Skip(TimeSpan.FromHours(4));
        game.Run(2).Tap("Watch", beside: "Old box").Run(13).Press(Key.Escape).Run(1);
        Assert.Equal((before + 2, ""), (Pieces, MessageBoxManager.Instance.CurrentOpenMSG));
    }

    [Fact]
    public void OnePackADayIsAll()
    {
        var (exp, pack) = (PlayerCharacter.Instance.Exp, Shop.CurrencyShopModels[0]);
        pack.BuyCommand!.Execute();
        Assert.False(pack.BuyCommand!.CanExecute());
        game.Run(13).Tap("Claim").Run(1);
        Assert.True(game.Sees("Back tomorrow"));
        Rules.Run(() => Rules.Shop.BuyShopItem(pack.ItemID));
        game.Run(13);
        Assert.Equal(pack.Reward!.Amount, PlayerCharacter.Instance.Exp - exp);
    }

    /// <summary>Also while the prize still flies home.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EscapeLeavesTheShopRightAfterAPrize(bool isBox)
    {
        (isBox ? Shop.TreasureBoxShopModels : Shop.CurrencyShopModels)[0].BuyCommand!.Execute();
        game.Run(isBox ? 1 : 13);
        if (isBox)
        {
            game.Tap("OpenBox").Run(1.5);
        }

        game.Tap(isBox ? "Take" : "Claim").Run(0.2);
        game.App.Input.Press(Key.Escape);
        game.Run(0.1);
        Assert.Equal(ScreenStates.MainMenu, ScreenManagerEx.Instance.GetPeekStateName());
    }

    /// <summary>The stage that is open, the boxes then, and those of them that are still shut.</summary>
    [Theory]
    [InlineData(0, "TreasureBox_Free TreasureBox_2", "TreasureBox_2")]
    [InlineData(10, "TreasureBox_Free TreasureBox_2 TreasureBox_3", "TreasureBox_3")]
    [InlineData(30, "TreasureBox_Free TreasureBox_3 TreasureBox_4", "TreasureBox_4")]
    [InlineData(-1, "TreasureBox_Free TreasureBox_5", "")]
    public void BattlesOpenBiggerBoxes(int open, string boxes, string shut)
    {
        Rules.Run(() =>
        {
            var stages = Rules.State.ChallengeMissions.Values.ToList();
            for (var i = 0; i < stages.Count; i++)
            {
                stages[i].State = i == open ? MissionState.Uncompleted : open < 0 || i < open ? MissionState.Claimed : MissionState.Lock;
            }

            Rules.SaveAndSync(Document.State);
        });
        game.Press(Key.Escape).Run(0.5);
        ScreenManagerEx.Instance.PushState(ScreenStates.ShopMenu);
        game.Run(0.5);
        Assert.Equal(boxes, string.Join(' ', Shop.TreasureBoxShopModels.Select(static item => item.NestData.Reward.ItemID)));
        Assert.Equal(shut, string.Join(' ', Shop.TreasureBoxShopModels.Where(static item => !item.Unlocked).Select(static item => item.NestData.Reward.ItemID)));
        Assert.Equal(1, Badge);
    }
}
