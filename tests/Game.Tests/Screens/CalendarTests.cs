/*
 * Plays the daily calendar from opening to reward, and checks both what it pays and when it may
 * open by itself. The constructor sets the tutorial flag that makes the calendar available, so
 * most tests can tap it at once. Box names the message box that is open, or is empty, and Diamonds
 * shows what was paid. Restart stands for a new session, with a span of time for a later day and
 * without one for the same day.
 */
using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Screens;

/// <summary>A present a day, in the calendar that opens by itself once the story has begun.</summary>
public sealed class CalendarTests : IDisposable
{
    private WholeGame game = WholeGame.NewPlayer();

    public CalendarTests()
    {
        ClientService.Instance.ServerService!.SetTutorialFlag((ulong)ConditionTutorialStage.BagZombie);
        game.Run(0.5);
    }

    private static string Box => MessageBoxManager.Instance.CurrentOpenMSG;

    private static long Diamonds => PlayerCharacter.Instance.PlayerMsg.Diamond;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachDayBringsTheNextPresentOnce()
    {
        // Diamonds for eight days in a row. A 0 is a day whose present holds no diamonds, and the
        // eighth day pays 10 again because the round has seven.
        long[] presents = [10, 15, 20, 0, 25, 0, 60, 10];
        foreach (var (present, day) in presents.Select(static (present, day) => (present, day)))
        {
            var before = Diamonds;
            game.Tap("calendar").Run(1).Tap("Claim").Run(0.1);
            // The button may still be there just after the first tap. Tapping it again must not
            // pay twice, which the difference in diamonds shows.
            if (game.Shows("Claim"))
            {
                game.Tap("Claim");
            }

            game.Run(1.2);
            // The day stands on both sides only so that a failure names it.
            Assert.Equal((day, ScreenStates.RewardMessageBox), (day, Box));
            game.Tap("Claim").Run(1.5);
            Assert.Equal((day, "", present), (day, Box, Diamonds - before));
            Assert.False(game.Tap("calendar").Run(1).Shows("Claim"));
            game.Press(Key.Escape).Run(0.5);
            // After the third present three days pass instead of one, and the fourth still comes
            // next: days away skip nothing.
            game = game.Restart(TimeSpan.FromDays(day == 2 ? 3 : 1));
        }
    }

    [Fact]
    public void WhatIsReadOfAPresentGoesWithTheCalendar()
    {
        game.Tap("calendar").Run(1).Tap("Claim").Run(0.1);
        new RewardItemModel(new Reward(ItemType.Currency, "Diamond", 15)).ShowDetailCommand.Execute();
        Assert.Equal(ScreenStates.UnlockDetailMessageBox, Box);
        // The detail box lies over the calendar while the claim is still running. When the
        // calendar goes, the detail goes too and the reward takes its place.
        game.Run(1.5);
        Assert.Equal(ScreenStates.RewardMessageBox, Box);
        game.Tap("Claim").Run(1.5);
        Assert.Empty(Box);
    }

    [Fact]
    public void ACommercialDoublesThePresentAndOneThatIsLeftChangesNothing()
    {
        var before = Diamonds;
        // Left after two seconds, the commercial returns to the calendar with nothing paid and the
        // present still waiting.
        game.Tap("calendar").Run(1).Tap("Watch").Run(2).Press(Key.Escape).Run(0.5).Tap("Leave").Run(1.5);
        Assert.Equal((ScreenStates.SignMessageBox, before), (Box, Diamonds));
        game.Tap("Watch").Run(14);
        Assert.True(game.Sees("+20"));
        // The first day's 10 is doubled to 20.
        Assert.Equal(before + 20, Diamonds);
    }

    [Fact]
    public void ItOpensWhenCatherineHasMovedIn()
    {
        game.TapWorld("Marlo");
        new RichPlayer(game).PlayUntil(() => game.App.Scenes.Single<NPCController>() is { isOver: true }, minutes: 10);
        game.App.Scenes.Single<NPCOnclickEvent>()!.OnPointerClick(null!);
        while (Box != ScreenStates.SignMessageBox)
        {
            // Bounds the loop: if the calendar does not come within 600 seconds of game time, the
            // test fails instead of running on.
            Assert.True(game.App.Clock.GameTime < 600);
            game.Listened();
            game.Run(0.5);
        }
    }

    [Fact]
    public void WhoeverHasOpenedAndLeftItIsNotAskedAgain()
    {
        game.Tap("calendar").Run(1).Press(Key.Escape).Run(0.5);
        SceneSwitchController.CheckDaySign();
        Assert.True(game.Run(40).Shows("calendar") && Box.Length == 0);
    }

    [Fact]
    public void NothingThatHasTimeOpensUnderATappingFinger()
    {
        game = game.Restart();
        for (var second = 0; second < 30; second++)
        {
            // A tap each second at the edge of the screen keeps the player busy, and for as long
            // as that goes on no box may open.
            game.TapAt(new Vector2(game.App.Input.ScreenSize.X / 2, 1)).Run(1);
            Assert.Equal("", Box);
        }

        // Nor as soon as he is back from another screen.
        game.Tap("Floors").Run(4).Press(Key.Escape).Run(2);
        Assert.Equal("", Box);
        // Two seconds after the return were too early; with three more the quiet has lasted long
        // enough.
        game.Run(3);
        Assert.Equal(ScreenStates.SignMessageBox, Box);
    }

    [Fact]
    public void ItOpensByItselfWhileAPresentWaits()
    {
        game = game.Restart();
        game.Until(() => Box == ScreenStates.SignMessageBox).Press(Key.Escape).Run(5);
        Assert.Equal("", Box);

        // As after a fight: he has seen it and left it.
        SceneSwitchController.CheckDaySign();
        game.Run(30);
        Assert.Equal("", Box);

        // A new session forgets that the calendar was closed, so it opens again for the waiting
        // present. After the claim a further restart on the same day leaves it shut.
        game = game.Restart();
        game.Until(() => Box == ScreenStates.SignMessageBox).Tap("Claim").Until(() => game.Sees("+10")).Tap("Claim").Run(1);
        game = game.Restart();
        game.Run(8);
        Assert.Equal("", Box);
    }
}
