/*
 * Plays the end of a round: the last room is finished, the household is evacuated by helicopter
 * and the next level begins. FinishHouse brings the rooms to their target through the service, and
 * Listen taps away whatever is said or offered while the test waits for the next stage. The order
 * matters, since the evacuation is held back while the list of rooms is open and everything it
 * locks must be free again on arrival.
 */
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Data;
using Drossmere.Game.Server;
using Drossmere.Game.Service;

namespace Drossmere.Game.Tests.Play;

public sealed class RoundEndTests
{
    private static LevelMessage Level => PlayerCharacter.Instance.PlayerMsg.LevelState;

    private static CharacterEntityController People => CharacterEntityController.Instance!;

    [Fact]
    public void WhenTheHouseIsFinishedEverybodyFliesToTheNextOne()
    {
        using var game = WholeGame.NewPlayer();
        game.TapWorld("Marlo").Until(() => People.LeadEntity != null);
        // A second person in the house, so that the helicopter has more than one to carry.
        ClientService.Instance.ServerService!.UnlockCharacter("Catherine");
        game.Run(1).Tap("Welcome!").Run(1);
        var helicopter = HelicopterController.Instance!;
        game.Tap("Floors").Run(1);
        FinishHouse(game);
        game.Run(1);
        Assert.Equal(CompletionState.Completed, Level.CompletionState);
        // The house is complete, but the list still covers it, so nobody leaves yet.
        Assert.False(People.StartEvacuate);

        game.Press(Key.Escape);
        game.Until(() => People.StartEvacuate);
        // From here on the people belong to the evacuation, and other work has to be refused.
        Assert.False(People.AddCharacterAction(CharacterActionType.Collect, "Level1", default));
        Listen(game, until: () => helicopter.State != FlyState.Idle);
        // Whoever has boarded is inactive but still counted in characters, so the next check can
        // compare the helicopter's number with the whole household.
        Listen(game, until: () => People.characters.All(body => !body.Object.Active));
        Assert.True(helicopter.EvacuateNum >= People.characters.Count);
        Listen(game, until: () => Level.ItemID == "Level2_1");
        Assert.False(People.StartEvacuate);
        Assert.Empty(ScreenManagerEx.Instance!.InputLocks);
    }

    /// <summary>Taps through all that is said and takes what is paid.</summary>
    private static void Listen(WholeGame game, Func<bool> until) => game.Until(
        () =>
        {
            // News and dialogue go on at a tap anywhere. They are asked for first, so an answer
            // button is only looked for when neither is open.
            if (ScreenManagerEx.Instance!.GetPeekStateName() == ScreenStates.NewsMenu || MessageBoxManager.Instance!.CurrentOpenMSG == ScreenStates.DialogueMessageBox)
            {
                game.TapAt(game.App.Input.ScreenSize / 2).Run(0.5);
            }
            else if (Array.Find(["Take", "Move in", "Go on"], game.Shows) is { } answer)
            {
                game.Tap(answer).Run(0.5);
            }

            return until();
        },
        seconds: 120);

    private static void FinishHouse(WholeGame game)
    {
        // Enough gold that no upgrade below has to wait for income.
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000_000);
        var floors = ViewModelManager.Instance!.GetViewModel<FloorViewModel>()!.FloorModelsDic.Values;
        while (floors.Any(floor => floor.RealLevel < floor.TargetLevel))
        {
            // One step for each unfinished room in a pass. The 0.1 seconds afterwards let the
            // models catch up with the service before the levels are compared again.
            foreach (var floor in floors.Where(floor => floor.RealLevel < floor.TargetLevel))
            {
                ClientService.Instance.ServerService!.UpgradeFloorLevel(floor.InstanceID, sync: true);
            }

            game.Run(0.1);
        }
    }
}
