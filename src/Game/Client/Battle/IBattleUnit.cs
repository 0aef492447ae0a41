using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>Somebody who fights, on either side.</summary>
public interface IBattleUnit
{
    string ItemID { get; }

    CharacterStatus Status { get; }

    /// <summary>His middle, where hits aim and numbers rise.</summary>
    SceneObject Content { get; }

    CharacterCategory CharacterCategory { get; }

    void TakeHurt(DamageInfo damage);
}

/// <summary>A blow on its way: who dealt it, and how hard it is before the other's armour.</summary>
public sealed record DamageInfo(IBattleUnit owner, float damageValue);

public enum AttackType
{
    Normal,

    /// <summary>Never comes twice as hard by luck.</summary>
    Skill,
}

internal static class BattleNumbers
{
    /// <summary>Above the bar, and on his own side of the fight.</summary>
    private static readonly Vector3 OverHead = new(0.25f, 0.85f, 0);

    /// <summary>Lets health that was lost or won rise over somebody.</summary>
    public static void Pop(this IBattleUnit unit, PopType type, float amount)
    {
        if (amount >= 1)
        {
            var place = OverHead with { X = unit is MemberEntity ? -OverHead.X : OverHead.X };
            UIPopManager.Instance.DoPop(type, unit.Content.Position, place * unit.Content.Parent!.LocalScale.X, $"{(type == PopType.Restore ? '+' : '-')}{(long)amount}");
        }
    }
}
