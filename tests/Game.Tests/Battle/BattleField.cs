using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Battle;

/// <summary>How a fight ended, after how many seconds, and what health was left to squad and enemies.</summary>
internal sealed record Outcome(BattleSettlement Settlement, double Seconds, long Squad, long Enemies);

/// <summary>A whole fight in the real scene, in an app of its own.</summary>
internal sealed class BattleField : GameTest
{
    private BattleField()
    {
    }

    public static Outcome Fight(int stage, IReadOnlyList<Recruit> squad, float strength = 1, int framesPerSecond = 30, bool isFast = false)
    {
        using var field = new BattleField();
        var battle = new TestBattle(field.App) { FramesPerSecond = framesPerSecond };
        foreach (var (name, level, gear) in squad)
        {
            battle.Join(name, level, gear);
        }

        battle.Begin(stage);
        if (isFast)
        {
            TestBattle.Field.SpeedUpGame();
        }

        foreach (var member in TestBattle.Field.memberManager.Units)
        {
            member.Status.Initialize((long)(member.Status.hp * strength), (long)(member.Status.atk * strength));
        }

        var seconds = battle.Finish();
        return new Outcome(TestBattle.Field.settle, seconds, TestBattle.Screen.MemberTotalHp, TestBattle.Screen.EnemyTotalHp);
    }
}
