using System.Numerics;

namespace Drossmere.Game.Client.Battle;

/// <summary>Lets everybody be seen: those who beat the same one stand around him, and the whole fight stays in the middle of the street.</summary>
internal static class Crowding
{
    /// <summary>Nobody stands nearer to somebody with whom he does not fight, if he can help it; large ones need more.</summary>
    private const float Elbowroom = 0.62f;

    /// <summary>Steps aside in a second.</summary>
    private const float Speed = 0.7f;

    /// <summary>Beyond this, fighters are drawn back to the middle of the street.</summary>
    private const float Aside = 0.8f;

    /// <summary>No enemy comes nearer to the viewer than he must to reach whoever stands there.</summary>
    private const float Front = 2.2f;

    /// <summary>The share of their way back that they take in a second.</summary>
    private const float Pull = 1.6f;

    /// <summary>Who stands so near strikes by hand.</summary>
    private const float ArmsLength = 1.2f;

    /// <summary>Two who strike each other stand side by side for the viewer: one is at most so much farther away than beside the other.</summary>
    private const float Behind = 0.5f;

    public static void MakeRoom(BattleUnit[] units, float frame)
    {
        if (frame == 0)
        {
            return;
        }

        foreach (var unit in units)
        {
            if (!unit.IsDead)
            {
                StepAside(unit, units, frame);
                var place = unit.Object.Position;
                var street = new Vector3(Math.Clamp(place.X, -Aside, Aside), place.Y, unit is EnemyEntity ? MathF.Min(place.Z, Front) : place.Z);
                unit.Object.Position = Vector3.Lerp(place, street, Math.Min(1, Pull * frame));
            }
        }
    }

    /// <summary>Moves away from all who stand or sleep too near, else out of the viewer's line to his target, and stays as near to that as he is.</summary>
    private static void StepAside(BattleUnit unit, BattleUnit[] others, float frame)
    {
        if (unit.Target is not { } target)
        {
            return;
        }

        var way = unit.Object.Position - target.Object.Position;
        if (way.Length() < 0.1f)
        {
            return;
        }

        var aside = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
        var push = 0;
        foreach (var other in others)
        {
            var gap = unit.Object.Position - other.Object.Position;
            if (other != unit && other != target && gap.Length() < Elbowroom * MathF.Sqrt(MathF.Max(unit.Object.LocalScale.X, other.Object.LocalScale.X)))
            {
                push += Vector3.Dot(gap, aside) < 0 ? -1 : 1;
            }
        }

        if (push == 0 && way.Length() < ArmsLength && MathF.Abs(way.Z) > Behind * MathF.Abs(way.X))
        {
            push = (way.X < 0) == (aside.X < 0) ? 1 : -1;
        }

        var moved = way + (aside * Math.Sign(push) * Speed * frame);
        unit.Object.Position = target.Object.Position + (moved * (way.Length() / moved.Length()));
    }
}
