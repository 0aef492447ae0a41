/*
 * Opens message boxes for different things in one running game and checks that each shows the name
 * of its own subject. Both tests go through pairs of subject and name, open the box by a command
 * or the menu's static method, and leave the reading and closing to See. The second pair matters
 * most, as a title left over from the first would fail there.
 */
using Drossmere.Content.Tables;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The same box tells of one thing after another, and its sign must keep up.</summary>
public sealed class BoxTitleTests : IDisposable
{
    private readonly WholeGame game = WholeGame.WithSquad();

    public void Dispose() => game.Dispose();

    [Fact]
    public void MoneyIsCalledByItsName()
    {
        foreach (var (money, name) in new[] { (Money.Exp, "Know-how"), (Money.Material, "Bed springs") })
        {
            new RewardItemModel(new Reward(ItemType.Currency, money.ItemID, 1)).ShowDetailCommand.Execute();
            See(name);
        }
    }

    [Fact]
    public void OffersAreCalledByTheirNames()
    {
        foreach (var (offer, name) in new[] { (AdCategory.DoubleIncome, "Double income"), (AdCategory.GoldenZombie, "Sackman parade") })
        {
            MainMenuViewModel.OpenAdsMsgBox(offer);
            See(name);
        }
    }

    /// <summary>
    /// Escape and the second that follows close the box before the next one opens. The name is also
    /// the message of a failed check, so the pair at fault can be told.
    /// </summary>
    private void See(string name)
    {
        game.Run(0.5);
        Assert.True(game.Sees(name), name);
        game.Press(Key.Escape).Run(1);
    }
}
