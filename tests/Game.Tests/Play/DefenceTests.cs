using System.Numerics;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

/// <summary>Nights at Halt Nine, where the first turret stands.</summary>
public sealed class DefenceTests
{
    private static CreateEnemy Spawner => CreateEnemy.Instance!;

    [Fact]
    public void TheTurretPutsZombiesToSleepAndTheGoldArrives()
    {
        using var game = AtHaltNine(night: true);
        var gold = PlayerCharacter.Instance.Gold;

        // Somebody who calls for help may bump into a zombie, too, but earns a single coin.
        ZombieController? sleeper = null;
        game.Until(() => (sleeper = Spawner.zombie.SelectMany(config => config.zombieInstances).FirstOrDefault(zombie => zombie is { IsDead: true, zombieKinds: not ZombieKinds.BagZombie, zombieCost: > 1 })) != null, seconds: 240);
        game.Until(() => PlayerCharacter.Instance.Gold > gold, seconds: 10);

        var turret = ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values.First(floor => floor is { FloorType: FloorType.Attack, Level: > 0 });
        Assert.EndsWith($" +{sleeper!.zombieCost}", turret.CurrentEffect, StringComparison.Ordinal);
        Assert.Contains($"+{sleeper.zombieCost}.", turret.EffectDesc, StringComparison.Ordinal);
    }

    [Fact]
    public void GoldThatIsStillOnItsWayIsSavedWhenTheGameEnds()
    {
        var game = AtHaltNine(night: true);
        var zombie = SomebodyAwake(game);
        var gold = PlayerCharacter.Instance.Gold;
        zombie.OnDamage(WeaponKind.Other, 5000);
        using var later = game.Restart();
        Assert.True(PlayerCharacter.Instance.Gold >= gold + 5000);
    }

    /// <summary>It would pay for half of a house whose first rooms cost next to nothing.</summary>
    [Fact]
    public void GoldThatIsStillOnItsWayStaysBehindWhenEverybodyMoves()
    {
        using var game = AtHaltNine(night: true);
        var gold = PlayerCharacter.Instance.Gold;
        SomebodyAwake(game).OnDamage(WeaponKind.Other, 5000);
        game.Until(() => PlayerCharacter.Instance.Gold >= gold + 5000, seconds: 10);
        var sent = game.App.Clock.GameTime;
        SomebodyAwake(game).OnDamage(WeaponKind.Other, 5000);

        // It is sent every five seconds, the next time while the old house is still there.
        game.Run(4.7 - ((game.App.Clock.GameTime - sent) % 5));
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() => rules.Levels.MoveTo(rules.Tables.GetLevelData(3, 1), afresh: true));
        game.Run(10);
        Assert.Equal("Level3_1", PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID);
        Assert.InRange(PlayerCharacter.Instance.Gold, Config.InitGoldNum, 1000);
    }

    /// <summary>By a tap or, with the boost for it, by themselves.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SomebodyFetchesWhatAZombieCarries(bool boosted)
    {
        var start = AtHaltNine(night: false);
        ClientService.Instance.ServerService!.UnlockCharacter("Marlo");
        start.Run(0.1);
        using var game = start.Restart();
        BranchMission? paid = null;
        ClientService.Instance.ReplyGetBranchMissionRewardEvent += (_, _, _, mission) => paid = mission;
        game.Run(38);
        if (boosted)
        {
            var rules = LocalServerService.Instance.Rules;
            rules.Player.AdbuffState.AutoCollectDate = TimeUtility.Now.AddMinutes(2);
            rules.Sync(Document.Player);
        }

        ZombieController? sackman;
        for (var second = 0; (sackman = SomebodyWithASack(isAwaited: true)) == null; second++)
        {
            Assert.True(second < 60, "Nobody goes for a sack.");
            Spawner.ZombiesBecomeBagZombies();
            if (!boosted && SomebodyWithASack(isAwaited: false) is { } somebody)
            {
                game.TapAt(SceneCameraController.Instance.ToScreen(somebody.Object.Position + new Vector3(0, 0.4f, 0)));
            }

            game.Run(1);
        }

        game.Until(() => !sackman.Object.Active, seconds: 60);
        game.Until(() => paid == BranchMission.GetBagZombie, seconds: 60);
    }

    [Fact]
    public void ATideRunsToTheWallAndPillowsPutFiveOfItToSleepAtATime()
    {
        using var game = AtHaltNine(night: false);
        Spawner.ReleaseAllZombies();
        game.Run(10);
        Assert.DoesNotContain(Spawner.zombie, config => config.zombieInstances.Count > 0);

        // The gun keeps out of it, or it might hit whom a pillow is meant for.
        game.App.Scenes.FindAll<Turret>().ToList().ForEach(static turret => turret.Enabled = false);
        Spawner.StartCreateCrazyZombie();
        var tide = Spawner.zombie.Single(config => config.type == ZombieKinds.CrazyZombie).zombieInstances;
        game.Until(() => tide.Count == Spawner.CrazyZombieCount());
        game.Run(8);
        var bombs = ClickExplosion.Instance!;
        bombs.Object.Active = true;
        game.Run(0.1);
        for (var pillow = 0; pillow < 5 && tide.Exists(zombie => zombie.IsAwake); pillow++)
        {
            var target = tide.Where(zombie => zombie.IsAwake).MaxBy(zombie => tide.Count(other => other.IsAwake && Vector3.Distance(other.Object.Position, zombie.Object.Position) < bombs.bombRadius))!;
            var (awake, before) = (tide.Count(zombie => zombie.IsAwake), bombs.killNumer);

            // Players aim at heads, and at hair.
            game.TapAt(SceneCameraController.Instance.ToScreen(target.Object.Position + new Vector3(0, pillow % 2 == 0 ? 0.7f : 0.95f, 0)));
            Assert.InRange(bombs.killNumer - before, 1, 5);

            // A pillow also hits somebody who only passes by.
            Assert.InRange(awake - tide.Count(zombie => zombie.IsAwake), 1, bombs.killNumer - before);
            game.Run(0.5);
        }

        Assert.True(bombs.killNumer > tide.Count / 2, $"{bombs.killNumer} of {tide.Count} sleep");
        for (var pillow = 0; pillow < 5 && !bombs.IsEmpty; pillow++)
        {
            game.TapAt(SceneCameraController.Instance.ToScreen(tide[0].Object.Position)).Run(0.5);
        }

        Assert.Equal("That was the last pillow. All aboard, quick!", ViewModelManager.Model<BombRewardViewModel>().News);
    }

    [Fact]
    public void TwoNightsADayEndForNothingTheNextOneForACommercial()
    {
        using var game = AtHaltNine(night: true);
        foreach (var (look, seconds) in new[] { (Role.Free, 0.5), (Role.Free, 0.5), (Role.Commercial, 13) })
        {
            Assert.Equal(look, game.Find("Morning").Get<OfferFace>()!.Role);
            game.Tap("Morning").Run(seconds);
            Assert.Equal(TimeRange.Day, PlayerCharacter.Instance.PlayerMsg.TimeState.TimeRange);
            Assert.False(game.Shows("Morning"));
            LocalServerService.Instance.Rules.Developer.GMChangeDayTime();
            game.Run(0.1);
        }
    }

    /// <summary>The spawner introduces the rest; these two are harmless, and come when the third and the fourth room stand.</summary>
    [Fact]
    public void OnlookersAreIntroducedWithARoom()
    {
        using var game = AtHaltNine(night: false);
        new RichPlayer(game).PlayUntil(() => game.Sees("Bonker"));
        new RichPlayer(game).PlayUntil(() => game.Sees("Starer"));
    }

    [Fact]
    public void TwoNewcomersAreIntroducedOneAfterTheOther()
    {
        using var game = AtHaltNine(night: false);
        var floor = FloorEntityManagerController.Instance!.managers[0].floorEntitys.First(floor => floor.CurLevel < 3);
        foreach (var kind in new[] { ZombieKinds.StupidZombie, ZombieKinds.StandingZombie })
        {
            new SceneObject("Introduction").Add(new ZombieMessageBinder { floorEntity = floor, zombieKind = kind, targetLevel = 3 });
        }

        game.Run(0.1);
        floor.CompleteUpgrade(3, showComplete: false);
        game.Until(() => Meets("Bonker"), seconds: 400).Run(0.6).Tap("Hello there").Until(() => Meets("Starer"), seconds: 400);

        // The news may come between them.
        bool Meets(string name)
        {
            var isThere = game.Sees(name);
            if (!isThere)
            {
                game.Listened();
            }

            return isThere;
        }
    }

    /// <summary>Before the wall, where neither the menu nor the edge of the picture hides him.</summary>
    private static ZombieController? SomebodyWithASack(bool isAwaited) => Spawner.zombie.SelectMany(config => config.zombieInstances).FirstOrDefault(zombie =>
        zombie is { canCollectZombie: true } && zombie.onClickMethod!.isClick == isAwaited
        && (isAwaited || SceneCameraController.Instance.ToScreen(zombie.Object.Position) is { X: > 40 and < 1040, Y: < 1690 }));

    private static ZombieController SomebodyAwake(WholeGame game)
    {
        ZombieController? found = null;
        game.Until(() => (found = Spawner.zombie[0].zombieInstances.Find(zombie => zombie.IsAwake)) != null, seconds: 60);
        return found!;
    }

    /// <summary>A player who has come to the second house and built its gun.</summary>
    private static WholeGame AtHaltNine(bool night)
    {
        var rules = () => LocalServerService.Instance.Rules.Developer;
        var game = WholeGame.NewPlayer();
        rules().GMLoadLevel(2);
        game = game.Restart();
        rules().GMAddGold(1_000_000);
        var gun = BagManager.Instance.InventoryMsg.FloorItems.Values.First(floor => floor.ItemID == "HaltGate");
        LocalServerService.Instance.UpgradeFloorLevel(gun.InstanceID, sync: true);
        if (night)
        {
            rules().GMChangeDayTime();
        }

        game = game.Restart();
        Assert.Equal(1, FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.itemID == "HaltGate").CurLevel);
        return game;
    }
}
