using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Play;

/// <summary>Somebody who is shown how to play, and reads what he is told as long as people do. The watchman sees to it that nothing comes between.</summary>
public sealed class AttentionTests(ITestOutputHelper output)
{
    private const double Reading = 3;

    /// <summary>The environment variable DROSSMERE_ROUNDS lets it go on: 17 are the whole road.</summary>
    private static readonly int Rounds = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_ROUNDS"), CultureInfo.InvariantCulture, out var rounds) ? rounds : 4;

    /// <summary>The share of the offers that is taken; the environment variable DROSSMERE_TAKEN changes it.</summary>
    private static readonly double Taken = double.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_TAKEN"), CultureInfo.InvariantCulture, out var taken) ? taken : 0.5;

    private static LevelMessage Level => PlayerCharacter.Instance.PlayerMsg.LevelState;

    /// <summary>From the last room of the farm until he can play at the station.</summary>
    [Fact]
    public void TheWayToTheSecondHouseIsShort()
    {
        using var game = WholeGame.Pupil();
        var player = new HastyPlayer(game) { ReadsFor = Reading };
        player.PlayUntil(() => Level.CompletionState == CompletionState.Completed, minutes: 60);
        var begun = game.App.Clock.RealTime;
        player.HasRead.Clear();
        player.PlayUntil(() => Level.ItemID == "Level2_1" && SceneSwitchController.Instance.IsReady && SceneSwitchController.IsQuiet && ScreenManagerEx.Instance.AllClose() && !Turns.Instance.IsPressing, minutes: 10);
        Assert.InRange(game.App.Clock.RealTime - begun, 60, 110);
        Assert.InRange(player.HasRead.Count, 5, 12);

        // Then he is left alone for a while.
        game.Run(14);
        Assert.True(ScreenManagerEx.Instance.AllClose() && SceneSwitchController.IsQuiet);
    }

    /// <summary>Also for somebody who goes on the next day; and whatever waits comes all the same.</summary>
    [Theory]
    [InlineData(0.5, false)]
    [InlineData(6, false)]
    [InlineData(2, true)]
    public void AfterTheGreetingsANewHouseIsCalm(double reading, bool leaves)
    {
        var game = WholeGame.Pupil();
        new HastyPlayer(game).PlayUntil(() => Level.ItemID == "Level2_1", minutes: 60);
        game.Watchman.Uninvited.Clear();
        var player = new HastyPlayer(game) { ReadsFor = reading };
        player.PlayUntil(() => player.HasRead.Contains(ScreenStates.NewMemberMessageBox) && ScreenManagerEx.Instance.AllClose(), minutes: 3);
        var (arrival, told) = (game.App.Clock.RealTime, game.Watchman.Uninvited);
        if (leaves)
        {
            game = game.Restart(TimeSpan.FromDays(1));
            player = new HastyPlayer(game) { ReadsFor = reading };
            (arrival, told) = (game.App.Clock.RealTime, game.Watchman.Uninvited);
        }

        player.PlayUntil(() => BagManager.Instance.CharacterItemModels["Crumpet"].Unlocked && TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.DailyMission), minutes: 8);
        game.Dispose();
        output.WriteLine(string.Join(", ", told.Select(time => $"{time - arrival:0}")));
        Assert.All(told.Zip(told.Skip(4)), static pair => Assert.True(pair.Second - pair.First >= 175));
        Assert.True(leaves || told.Count(time => time > arrival && time < arrival + 100) <= 1, "Only the gun may be told of so soon");
    }

    [Fact]
    public void OneThingComesAtATime()
    {
        using var game = WholeGame.Pupil();
        var player = new RichPlayer(game) { ReadsFor = Reading };
        for (var round = 0; round < Rounds; round++)
        {
            player.FinishRound();
        }
    }

    [Fact]
    public void OffersComeInTheWayOfNothing()
    {
        using var game = WholeGame.Pupil();
        var player = new WillingPlayer(game, Luck.Dice()) { ReadsFor = Reading, Taken = Taken };
        for (var round = 0; round < Rounds; round++)
        {
            player.FinishRound();
            output.WriteLine($"{game.App.Clock.GameTime / 60:0} min: {string.Join(", ", player.Takings.Select(static taking => $"{taking.Value} {taking.Key}"))}");
        }
    }
}
