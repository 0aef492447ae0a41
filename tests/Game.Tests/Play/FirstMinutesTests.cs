using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Tests.Play;

public sealed class FirstMinutesTests
{
    [Fact]
    public void TheLeadIsLetInAndBuildsTheFirstRoom()
    {
        using var game = WholeGame.WithMarlo();
        game.Tap("Floors").Run(1).Tap("Upgrade").Run(1);
        Assert.True(PlayerCharacter.Instance.Gold < 300);
        game.Until(() => game.Sees("Finished!") || TapBubble(game));
        Assert.True(game.Sees("Hen House"));
        game.Tap("Lovely").Run(1);

        var gold = PlayerCharacter.Instance.Gold;
        game.Run(minutes: 1);
        Assert.True(PlayerCharacter.Instance.Gold > gold + 100, $"{gold} has become {PlayerCharacter.Instance.Gold}");
    }

    [Fact]
    public void ANewRoomIsABuildingSiteUntilSomebodyHasBuiltIt()
    {
        using var game = WholeGame.WithMarlo();
        game.Tap("Floors").Run(1).Tap("Upgrade", beside: "Kitchen").Run(1);
        var kitchen = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.itemID == "FarmKitchen");
        Assert.Equal((0, FloorUpgradeState.Upgrading), (kitchen.CurLevel, kitchen.UpgradeState));
        Assert.NotNull(kitchen.entityRoot!.Find("Site"));
        game.Until(() => kitchen.entityRoot.Find("FarmKitchen_0") != null);
        Assert.Equal((FloorUpgradeState.None, true), (kitchen.UpgradeState, kitchen.CanUpgrade));
    }

    private static bool TapBubble(WholeGame game)
    {
        if (game.Shows("Finished"))
        {
            game.Tap("Finished");
        }

        return false;
    }
}
