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
    /// <summary>From somebody's middle to his bar, which is higher with large ones, and on to what rises over it.</summary>
    private const float Bar = 0.62f;
    private const float OverBar = 0.28f;

    /// <summary>Lets health that was lost or won rise over somebody.</summary>
    public static void Pop(this IBattleUnit unit, PopType type, float amount)
    {
        if (amount >= 1)
        {
            UIPopManager.Instance.DoPop(type, unit.Content.Position, Vector3.UnitY * ((Bar * unit.Content.Parent!.LocalScale.X) + OverBar), $"{(type == PopType.Restore ? '+' : '-')}{(long)amount}");
        }
    }
}
