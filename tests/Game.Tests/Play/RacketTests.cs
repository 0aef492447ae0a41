/*
 * Plays the chase that begins with a tap on "Racket" from outside, with taps and game time, and
 * reads the outcome from the running singletons. The path is the same throughout: WithGun prepares
 * a saved game, the button appears, DevilRewardController reports InDevilReward while the chase
 * lasts, and "Claim" follows if the taps sufficed. Several tests also check what must be given
 * back afterwards: the screen, the held turn, the input locks and the gun's barrel. The controller
 * is looked up afresh at each use, because WithGun restarts the game before a test sees it.
 */
using System.Numerics;
using Drossmere.Engine.Audio;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Play;

public sealed class RacketTests
{
    private static DevilRewardController Roof => DevilRewardController.Instance!;

    private static ScreenManagerEx Screens => ScreenManagerEx.Instance;

    /// <summary>Only who taps gets the shot ready in time. Then he rests, and the screen is as it was.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverHelpsTheGunShootsHimDown(bool taps)
    {
        using var game = WithGun();
        game.Until(() => game.Shows("Racket"));
        // Read before the chase, so that the three diamonds expected below can only have come from
        // it.
        var diamonds = PlayerCharacter.Instance.Diamond;
        game.Tap("Racket").Run(1);
        Assert.Equal(ScreenStates.DevilRewardMenu, Screens.GetPeekStateName());
        // The first ten rounds run in any case, because the chase need not have begun when the
        // menu is already up. After that the loop goes on only while the chase lasts, and for 60
        // rounds at most, which is 60 × 0.45 = 27 seconds.
        for (var i = 0; i < 60 && Roof.InDevilReward | i < 10; i++)
        {
            if (taps)
            {
                game.TapAt(game.App.Input.ScreenSize / 2);
            }

            game.Run(0.45);
        }

        // Without taps the chase has to end by itself. The half second more lets "Claim" appear,
        // or prove that it does not.
        game.Until(() => !Roof.InDevilReward).Run(0.5);
        Assert.Equal(taps, game.Shows("Claim"));
        if (taps)
        {
            game.Tap("Claim").Run(2);
        }

        Assert.Equal(diamonds + (taps ? 3 : 0), PlayerCharacter.Instance.Diamond);
        Assert.True(Screens.AllClose() && !Screens.Turns.IsHeld && !Screens.InputLocks.Any() && !game.Shows("Racket"));

        // The gun has its barrel back.
        Assert.DoesNotContain(App.Current.Scenes.FindAll<MiniGunController>(), gun => gun.IsBorrowed);
        // The offer must still be away after 14 minutes and back within the 120 seconds after
        // them, so its pause lies between 14 and 16 minutes.
        game.Run(minutes: 14);
        Assert.False(game.Shows("Racket"));
        game.Until(() => game.Listened() && game.Shows("Racket"), seconds: 120);
    }

    /// <summary>He was told to tap, and cannot know which tap is the last.</summary>
    [Fact]
    public void WhoeverTapsOnStillReadsWhatHeHasEarned()
    {
        using var game = WithGun();
        game.Until(() => game.Shows("Racket")).Tap("Racket").Until(() => Roof.InDevilReward);
        var diamonds = PlayerCharacter.Instance.Diamond;
        // The count stands at 10 until the diamonds are booked and only then goes down. So ten
        // more taps, 0.2 seconds apart, fall into the time in which the reward is being shown.
        for (var tapsOn = 10; tapsOn > 0; tapsOn -= PlayerCharacter.Instance.Diamond > diamonds ? 1 : 0)
        {
            game.TapAt(game.App.Input.ScreenSize * new Vector2(0.5f, 0.2f)).Run(0.2);
        }

        Assert.True(game.Run(2).Shows("Claim"));
    }

    [Fact]
    public void AnotherLevelEndsTheChase()
    {
        using var game = WithGun();
        game.Until(() => game.Shows("Racket")).Tap("Racket").Run(6);
        // Fetched while the chase is on, so that the same source can be asked again once it is
        // over.
        var drum = Roof.devilModel.GetBelow<AudioSource>()!;
        Assert.True(Roof.InDevilReward && drum.IsPlaying);
        // The state is set directly, with no screen involved, so the controller has to notice it
        // by itself within the next 0.1 seconds.
        PlayerCharacter.Instance.PlayerMsg.LevelState.State = LevelState.InBranch;
        game.Run(0.1);
        Assert.True(!Roof.InDevilReward && !drum.IsPlaying && Screens.GetPeekStateName() == ScreenStates.MainMenu && !Screens.Turns.IsHeld);
    }

    /// <summary>Somebody finishes the turret's next level while it charges: the old one, which was to fire, is gone.</summary>
    [Fact]
    public void ATurretThatIsRebuiltMeanwhileDoesNotKeepTheScreen()
    {
        using var game = WithGun();
        game.Until(() => game.Shows("Racket")).Tap("Racket").Until(() => Roof.InDevilReward).Run(3);
        // Single also asserts that just one weapon is there to be destroyed. The three seconds
        // before put this in the middle of the chase.
        SceneObject.Destroy(App.Current.Scenes.FindAll<DevilRewardWeapon>().Single().Object);
        // Up to 100 × 0.45 = 45 seconds of tapping; the reward must come although the weapon is
        // gone.
        for (var i = 0; i < 100 && !game.Shows("Claim"); i++)
        {
            game.TapAt(game.App.Input.ScreenSize / 2).Run(0.45);
        }

        game.Tap("Claim").Run(2);
        Assert.True(!Roof.InDevilReward && Screens.AllClose() && !Screens.Turns.IsHeld);
    }

    [Fact]
    public void TapsForTheGunReachNothingElse()
    {
        using var game = WithGun();
        // A finished room whose hint has not been tapped yet serves as the witness: a tap that
        // fell through to the house would clear the hint or select a room.
        var tea = BagManager.Instance.FloorItemModels.Values.First(static room => room.ItemID == "HaltTea");
        tea.UpgradeCommand.Execute();
        game.Until(() => tea.ShowCompletedHint && game.Shows("Racket"));
        game.Tap("Racket").Until(() => game.Shows("Tap, tap, tap!"));
        var size = game.App.Input.ScreenSize;
        // Eight heights from 0.3 to 0.86 of the screen, at two places across, make 16 taps spread
        // over the house.
        for (var y = 0.3f; y < 0.9f; y += 0.08f)
        {
            game.TapAt(size * new Vector2(0.35f, y)).TapAt(size * new Vector2(0.55f, y)).Run(0.2);
            Assert.True(tea.ShowCompletedHint && BagManager.Instance.FloorItemModels.Values.All(static room => !room.Selected));
        }
    }

    private static WholeGame WithGun()
    {
        // Restart hands back the game to go on with, so its result must replace the variable. The
        // level is loaded before the first restart, the gold is there before the upgrade it pays
        // for, and the second restart starts the world with the new gate already built.
        var game = WholeGame.WithMarlo().Meet("Crumpet");
        LocalServerService.Instance.Rules.Developer.GMLoadLevel(2);
        game = game.Restart();
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        LocalServerService.Instance.UpgradeFloorLevel(BagManager.Instance.InventoryMsg.FloorItems.Values.First(floor => floor.ItemID == "HaltGate").InstanceID, sync: true);
        return game.Restart();
    }
}
