using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Battle;

public sealed class FightTests : GameTest
{
    private readonly TestBattle battle;

    public FightTests() => battle = new TestBattle(App);

    private static GameStateController Field => TestBattle.Field;

    private static MemberEntity Marlo => Field.memberManager.Units.First(member => member.ItemID == "Marlo");

    [Fact]
    public void MarloWinsTheFirstStageWithABroom()
    {
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        Assert.InRange(battle.Finish(), 8, 25);
        Assert.Equal(BattleSettlement.Success, Field.settle);
        Assert.Equal((0, 0), (Field.enemyManager.TotalHp, TestBattle.Screen.EnemyTotalHp));
        Assert.Equal(Marlo.Status.hp, TestBattle.Screen.MemberTotalHp);
    }

    /// <summary>The battle's own clock runs on; whatever flies stays in the air.</summary>
    [Fact]
    public void APauseStopsEverybodyAndDoubleSpeedDoublesAllButTheClock()
    {
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        Field.PauseGame();
        var (place, clock) = (Marlo.Place, TestBattle.Screen.TimeDesc);
        battle.Run(5);
        Assert.Equal((place, 0), (Marlo.Place, TestBattle.Screen.GameSpeed));
        Assert.NotEqual(clock, TestBattle.Screen.TimeDesc);
        Field.PauseGame();
        battle.Run(0.5);
        var way = (Marlo.Place - place).Length();
        place = Marlo.Place;
        Field.SpeedUpGame();
        battle.Run(0.25);
        Assert.Equal(way, (Marlo.Place - place).Length(), 0.1);
    }

    /// <summary>Slow computers, fast ones and double speed: the same people win, with the same health left. The second squad has luck, and meets a boss.</summary>
    [Theory]
    [InlineData(12, 0.86f, "Marlo", "Ombrak")]
    [InlineData(30, 1.3f, "Marlo", "Ombrak", "Catherine")]
    public void AFightEndsTheSameWayHoweverManyFramesTheComputerMakes(int stage, float strength, params string[] names)
    {
        Recruit[] squad = [.. names.Select(name => new Recruit(name, stage == 12 ? 8 : 12, (name == "Ombrak" ? "ForestHead" : stage == 12 ? "Broom" : "StarWeapon", 1)))];
        foreach (var share in new[] { 0.8f, 1.25f })
        {
            var ends = from frames in new[] { 8, 20, 60, 144 } from isFast in new[] { false, true } select BattleField.Fight(stage, squad, strength * share, frames, isFast);
            Assert.Equal(share > 1, Assert.Single(ends.Distinct()).IsWon);
        }
    }

    /// <summary>He hangs in the air for as long as the player wants.</summary>
    [Fact]
    public void APauseHoldsWhileABossIsAnnounced()
    {
        battle.Join("Marlo", level: 30, "Broom");
        battle.Begin(stage: 10);
        Field.PauseGame();
        battle.Run(5);
        Assert.Equal((0, true), (TestBattle.Screen.GameSpeed, TestBattle.Screen.ShowWarn));
        Field.PauseGame();
        battle.Run(3);
        Assert.Equal((1, false), (TestBattle.Screen.GameSpeed, TestBattle.Screen.ShowWarn));
    }

    [Fact]
    public void EnemiesGoForTheStrongestWhoStrikesAndForShootersLast()
    {
        battle.Join("Marlo", level: 30, "SprayBottle");
        battle.Join("Catherine", level: 3, "Broom");
        battle.Join("Ombrak", level: 9, "futou1");
        battle.Begin(stage: 16);
        Assert.Equal(["Ombrak", "Catherine", "Marlo"], Field.memberManager.Units.Select(member => member.ItemID));
        battle.Run(1);
        Assert.All(Field.enemyManager.Units, enemy => Assert.Equal("Ombrak", enemy.Target!.ItemID));
    }

    /// <summary>Whoever comes home sees the house as he left it, however he looked at the street.</summary>
    [Fact]
    public void TheCameraStandsAsBeforeWhenTheBattleIsGone()
    {
        var camera = SceneCameraController.Instance;
        camera.Enabled = true;
        camera.PlayersView = (new(25, -12), 0.8f);
        battle.Run(1);
        var place = camera.Object.Position;
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        battle.Run(1);
        Assert.NotEqual(place, camera.Object.Position);
        App.Scenes.Unload("Battle");
        camera.FoucsCenterMoveTo(new(0, 2.75f, 0.6f), rightNow: true);
        battle.Run(0.1);
        Assert.Equal((camera.PlayersView, true), ((new(25, -12), 0.8f), (place - camera.Object.Position).Length() < 0.01f));
    }

    [Fact]
    public void ABattleThatCannotBeFoughtIsLostAtOnce()
    {
        battle.Begin(stage: 1);
        Assert.Equal(BattleSettlement.Fail, Field.settle);
    }

    [Fact]
    public void WhoeverTakesTooLongHasLost()
    {
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        Field.PauseGame();
        Assert.InRange(battle.Finish(), 79, 82);
        Assert.Equal((BattleSettlement.Fail, "00:00"), (Field.settle, TestBattle.Screen.TimeDesc));
    }

    /// <summary>Nobody strikes while a boss is announced; he then hits all at once, or lets nothing harm him.</summary>
    [Theory]
    [InlineData(10, EnemySkillCategory.Damage)]
    [InlineData(20, EnemySkillCategory.IgnoreHurt)]
    public void ABossIsAnnouncedAndUsesHisSkill(int stage, EnemySkillCategory skill)
    {
        battle.Join("Marlo", level: 40, "Broom");
        battle.Join("Catherine", level: 40, "Broom");
        battle.Begin(stage);
        Assert.True(TestBattle.Screen.ShowWarn);
        battle.Run(1.7);
        Assert.True(TestBattle.Screen.ShowWarn);
        Assert.Equal(1, TestBattle.Screen.MemberHpFill);
        battle.Run(0.5);
        Assert.False(TestBattle.Screen.ShowWarn);

        var boss = Field.enemyManager.Units.Single(enemy => enemy.bossSkill != null);
        boss.Status.Initialize(long.MaxValue / 4, 1000);
        foreach (var member in Field.memberManager.Units)
        {
            member.Status.Initialize(long.MaxValue / 4, member.Status.atk);
        }

        battle.Until(() => boss.IsInSkill);
        var health = boss.Status.hp;
        var team = Field.memberManager.Units.Select(member => member.Status.hp).ToArray();
        battle.Until(() => !boss.IsInSkill);
        if (skill == EnemySkillCategory.IgnoreHurt)
        {
            Assert.Equal(health, boss.Status.hp);
        }
        else
        {
            Assert.All(Field.memberManager.Units.Zip(team), each => Assert.InRange(each.Second - each.First.Status.hp, 1500, 10_000));
        }
    }
}
