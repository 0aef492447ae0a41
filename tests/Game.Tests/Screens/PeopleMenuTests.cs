/*
 * Plays the people menu by taps: levels, stars, the way to the shop, introductions and the number
 * on the button. Meet unlocks people or pets through the service, and developer commands add
 * experience or fragments. The tests then follow the boxes through Box, which is empty when none
 * is open. Introductions come up by themselves and cover the menu, so they are answered before it
 * is used.
 */
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The people menu under the player's finger.</summary>
public sealed class PeopleMenuTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();

    private static string Box => MessageBoxManager.Instance.CurrentOpenMSG;

    public void Dispose() => game.Dispose();

    [Fact]
    public void SomebodyGetsBetterAndTheNextIsATapAway()
    {
        Meet("Marlo", "Ombrak");
        // Enough for one step: a newcomer without this gift is told that 440 are lacking.
        LocalServerService.Instance.Rules.Developer.GMAddExp(450);
        game.Until(() => Box == ScreenStates.NewMemberMessageBox).Run(0.5).Tap("Yes").Run(0.5).Tap("People").Run(0.5);
        Assert.True(game.Sees("Marlo") && game.Sees("Waits at Cloudnest") && !game.Sees("Dorle"));
        game.Tap("Marlo").Run(0.5);
        Assert.True(game.Sees("Lv 1/15"));
        game.Tap("Level up").Run(0.2);
        Assert.True(game.Sees("Lv 2/15"));

        // Catherine, who stands between the two, is not there yet.
        game.Tap("next").Run(0.2);
        Assert.True(game.Sees("Ombrak") && game.Sees("Lv 1/15"));
        // Only two people are there, so the second step leads round to Marlo again, known by level
        // 2.
        game.Tap("next").Run(0.2);
        Assert.True(game.Sees("Lv 2/15"));

        var rules = LocalServerService.Instance.Rules;
        rules.Developer.GMAddFragmentItem("Marlo", 10);
        // Saves the inventory and syncs it, so that the menu learns of the new fragments.
        rules.Run(() => rules.SaveAndSync(Document.Inventory));
        game.Run(0.2).Tap("New star").Run(0.5);
        // The star raises the highest level from 15 to 25.
        Assert.True(game.Sees("You can now reach level 25"));
        game.Tap("Thanks").Run(0.5);
        Assert.Equal(ScreenStates.CharacterDetailMessageBox, Box);
        // Escape closes only the box; the menu below it stays open.
        game.Press(Key.Escape).Run(0.5);
        Assert.Equal(("", ScreenStates.CharacterMenu), (Box, ScreenManagerEx.Instance.GetPeekStateName()));
    }

    [Fact]
    public void TooLittleExperienceLeadsToTheShopAndBack()
    {
        Meet("Marlo");
        TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.StartBattle);
        game.Run(0.2).Tap("People").Run(0.5).Tap("Marlo").Run(0.5);
        Assert.True(game.Sees("Need 440 more"));
        game.Tap("Level up").Run(0.5);
        Assert.Equal(ScreenStates.NotEnoughMessageBox, Box);
        game.Tap("Later").Run(0.5);
        Assert.Equal(ScreenStates.CharacterDetailMessageBox, Box);
        // The command stays executable although experience is lacking, because the tap on it is
        // what leads to the shop.
        Assert.True(BagManager.Instance.CharacterItemModels["Marlo"].UpgradeCommand!.CanExecute());
    }

    [Fact]
    public void ANewcomerIsIntroducedAndAPetTellsWhatItDoes()
    {
        Meet("Ombrak", "Crumpet");
        game.Until(() => Box == ScreenStates.NewMemberMessageBox).Run(0.5);
        Assert.True(game.Sees("Station master"));
        // The person and the pet are introduced one after the other, each in a box of its own
        // kind, and no third box may follow.
        game.Tap("Yes").Until(() => Box == ScreenStates.NewZombieMessageBox).Run(0.5);
        Assert.True(game.Sees("Crumpet"));
        game.Tap("Yes").Run(2);
        Assert.Equal("", Box);
        game.Tap("People").Run(0.5).Tap("Pets").Run(0.2).Tap("Crumpet").Run(0.5);
        // A pet opens another box than a person does.
        Assert.Equal(ScreenStates.RobotMessageBox, Box);
        Assert.True(game.Sees("Makes burgers"));
    }

    /// <summary>Before the first battle it makes no difference how good somebody is, and a new face is no work.</summary>
    [Fact]
    public void PeopleWearsANumberOnlyWhenSomethingCanBeDoneThere()
    {
        Meet("Marlo", "Ombrak");
        LocalServerService.Instance.Rules.Developer.GMAddExp(450);
        game.Until(() => Box == ScreenStates.NewMemberMessageBox).Run(0.5).Tap("Yes").Run(1);
        Assert.Null(Badge());
        // Set by hand in place of a first battle. The people and their experience stay the same,
        // so the number comes from this flag alone.
        ViewModelManager.Model<MainMenuViewModel>().ShowBattleBtn = true;
        Assert.Equal("2", Badge());

        // Waits a moment for the number to follow, and gives null if the button is not shown or
        // has no text below it.
        string? Badge() => game.Run(0.2).Shows("Fighters") ? game.Find("Fighters").GetBelow<Text>()?.Plain : null;
    }

    private void Meet(params string[] people)
    {
        foreach (var somebody in people)
        {
            ClientService.Instance.ServerService!.UnlockCharacter(somebody);
        }

        // Gives the answer of the service time to reach the client.
        game.Run(0.2);
    }
}
