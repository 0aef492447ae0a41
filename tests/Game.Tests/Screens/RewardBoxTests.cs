using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

public sealed class RewardBoxTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheCounterWaitsUntilTheBoxIsClosed(bool isClaimed)
    {
        using var game = WholeGame.NewPlayer();
        LocalServerService.Instance.Rules.Developer.GMAddDiamond(70);
        var closed = 0;
        RewardBox.Show([new Reward(ItemType.Currency, "Diamond", 70), new Reward(ItemType.Currency, "Exp", 5)], () => closed++);
        game.Run(3);
        Assert.True(game.Sees("+70") && game.Sees("20") && !game.Sees("90"));

        _ = isClaimed ? game.Tap("Claim") : game.Press(Key.Escape);
        game.Run(3);
        Assert.True(game.Sees("90"));
        Assert.Equal((1, ""), (closed, MessageBoxManager.Instance.CurrentOpenMSG));
    }

    [Fact]
    public void AGiftComesWithItsOwnStepAlone()
    {
        using var farm = WholeGame.NewPlayer();
        var room = ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values.First(room => room.NestData.RewardIDs is [_, { Length: > 0 }, ..]);
        room.NestMessage.Level = 1;
        room.NestMessage.RealLevel = 2;
        Assert.NotNull(room.CurUpgradeReward);
        Assert.NotNull(room.NextReward);
        Assert.Equal(Localization.Instance.Get(room.NestData.Description[0]), room.Description);
        room.NestMessage.Level = 0;
        room.NestMessage.RealLevel = 1;
        Assert.Null(room.CurUpgradeReward);
        Assert.Null(room.NextReward);
    }

    [Fact]
    public void ASecondRewardWaitsForTheFirst()
    {
        using var game = WholeGame.NewPlayer();
        RewardBox.Show([new Reward(ItemType.Currency, "Diamond", 7)]);
        RewardBox.Show([new Reward(ItemType.Currency, "Exp", 11)]);
        game.Run(1).Tap("Claim").Run(2);
        Assert.True(game.Sees("+11") && !game.Sees("+7"));
    }

    [Theory]
    [InlineData("Gold", TargetType.Gold)]
    [InlineData("Diamond", TargetType.Diamond)]
    [InlineData("Exp", TargetType.Exp)]
    [InlineData("Material", TargetType.Material)]
    [InlineData("BattleGold", TargetType.BattleGold)]
    public void EachCurrencyFliesToWhereItBelongs(string currency, TargetType target)
    {
        using var game = WholeGame.NewPlayer();
        Assert.Equal(target, new RewardItemModel(new Reward(ItemType.Currency, currency, 1)).TargetType);
    }
}
