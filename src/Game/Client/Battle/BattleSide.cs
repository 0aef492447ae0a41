using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>One side of a battle, whose fighters stand below its object.</summary>
public abstract class BattleSide<T> : Component where T : BattleUnit
{
    private readonly List<T> units = [];

    public IReadOnlyList<T> Units => units;

    public long TotalHp => units.Sum(unit => unit.Status.hp);

    /// <summary>The health left of all together, from 0 to 1.</summary>
    public float HpFill => units.Sum(unit => unit.Status.maxHp) is > 0 and var most ? Math.Clamp((float)TotalHp / most, 0, 1) : 0;

    public bool AllDead => !units.Exists(unit => unit.Status.hp > 0);

    public void AddEntity(T unit) => units.Add(unit);

    public void ActionUpdate(float frame)
    {
        foreach (var unit in units)
        {
            unit.ActionUpdate(frame);
        }
    }

    protected void Sort(Comparison<T> order) => units.Sort(order);
}

/// <summary>The player's squad, in the order in which enemies go for it.</summary>
public sealed class MemberManager : BattleSide<MemberEntity>
{
    /// <summary>All are there: what they wear and what their captain gives begins to work.</summary>
    public void Begin()
    {
        foreach (var member in Units)
        {
            member.InitBuffAttribute();
        }

        Sort(Compare);
    }

    public void AllHappy()
    {
        foreach (var member in Units.Where(member => member.Status.hp > 0))
        {
            member.ChangeHappyState();
        }
    }

    /// <summary>Those who shoot stand behind all others; else the healthiest goes first.</summary>
    private static int Compare(MemberEntity first, MemberEntity second) =>
        ((first.AttackClass == CharacterClass.Shooter), second.Status.maxHp).CompareTo((second.AttackClass == CharacterClass.Shooter, first.Status.maxHp));
}

/// <summary>The stage's line-up.</summary>
public sealed class EnemyManager : BattleSide<EnemyEntity>;
