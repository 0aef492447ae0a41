using Drossmere.Content.Tables;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Battle;

/// <summary>How a fight ended, and what health was left to squad and enemies.</summary>
/// <param name="Power">The number that the player sees of his squad.</param>
internal sealed record Outcome(BattleSettlement Settlement, long Squad, long Enemies, long Power)
{
    public bool IsWon => Settlement == BattleSettlement.Success;
}

/// <summary>A whole fight in the real scene, in an app of its own.</summary>
internal sealed class BattleField : GameTest
{
    private BattleField()
    {
    }

    /// <summary>Fights beside whatever app the test has on its own thread.</summary>
    /// <param name="strength">Makes everybody in the squad so many times as healthy and strong.</param>
    public static Outcome Fight(int stage, IReadOnlyList<Recruit> squad, float strength = 1, int framesPerSecond = 30, bool isFast = false, Random? luck = null) =>
        Beside(() => FightHere(stage, squad, _ => strength, framesPerSecond, isFast, luck));

    /// <summary>The same for a squad whose power is a share of what the stage asks for.</summary>
    public static Outcome FightWith(float share, int stage, IReadOnlyList<Recruit> squad) =>
        Beside(() => FightHere(stage, squad, team => share * GameDataSet.Instance.GetMissionConfigData(Stages.StageId(stage))!.PowerValue / team.Sum(static member => member.Power), 30, isFast: false));

    /// <summary>What the player is told before the fight.</summary>
    public static BattleOdds Odds(int stage, IReadOnlyList<Recruit> squad)
    {
        using var field = new BattleField();
        var battle = new TestBattle(field.App);
        var rehearsal = new Rehearsal(GameDataSet.Instance.GetChallengeMissionData(Stages.StageId(stage))!, [.. squad.Select(member => battle.Join(member.Name, member.Level, member.Gear))]);
        return field.App.Background.Start(JobKind.Long, field, rehearsal.Odds).GetAwaiter().GetResult();
    }

    private static Outcome Beside(Func<Outcome> fight) => Task.Factory.StartNew(fight, TaskCreationOptions.LongRunning).GetAwaiter().GetResult();

    private static Outcome FightHere(int stage, IReadOnlyList<Recruit> squad, Func<IReadOnlyList<CharacterItemModel>, float> strengthFor, int framesPerSecond, bool isFast, Random? luck = null)
    {
        using var field = new BattleField();
        field.App.Provide(luck ?? Luck.Dice());
        var battle = new TestBattle(field.App) { FramesPerSecond = framesPerSecond };
        var team = squad.Select(member => battle.Join(member.Name, member.Level, member.Gear)).ToList();
        var strength = strengthFor(team);
        battle.Begin(stage);
        if (isFast)
        {
            TestBattle.Field.SpeedUpGame();
        }

        foreach (var member in TestBattle.Field.memberManager.Units)
        {
            member.Status.Initialize((long)(member.Status.hp * strength), (long)(member.Status.atk * strength));
        }

        battle.Finish();
        return new Outcome(TestBattle.Field.settle, TestBattle.Screen.MemberTotalHp, TestBattle.Screen.EnemyTotalHp, team.Sum(static member => member.Power));
    }
}
