using System.Numerics;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// Lets everybody be seen: the squad on the left, the others on the right, whoever strikes by hand in a half circle round
/// whom he strikes, and those who shoot behind them. Nobody's chances depend on it, see <see cref="BattleUnit.Place"/>.
/// </summary>
internal sealed class Crowding
{
    /// <summary>From the squad to the others, and towards the viewer, on the ground.</summary>
    private static readonly Vector3 Across = Vector3.Normalize(new(0.9f, 0, -0.42f));
    private static readonly Vector3 Near = Vector3.Normalize(new(0.3f, 0, 1));

    /// <summary>Between two who strike each other; large ones need more.</summary>
    private const float Reach = 0.92f;

    /// <summary>Degrees between two who strike the same one.</summary>
    private const float Step = 52;

    /// <summary>How far behind the middle those stand who shoot, and how far apart.</summary>
    private const float Back = 1.35f;
    private const float Apart = 0.95f;

    private readonly BattleUnit[] units;
    private readonly Vector3[] goals;
    private readonly Vector3 middle;

    public Crowding(IEnumerable<BattleUnit> everybody, Vector3 middle)
    {
        // Whoever is large stands farther away, where he hides nobody.
        units = [.. everybody.OrderByDescending(static unit => unit.Object.LocalScale.X)];
        goals = new Vector3[units.Length];
        this.middle = middle;
    }

    public void MakeRoom(float frame)
    {
        for (var i = 0; i < units.Length; i++)
        {
            goals[i] = units[i].IsFighting ? GoalOf(units[i]) : units[i].Object.Position;
        }

        for (var i = 0; i < units.Length; i++)
        {
            if (units[i].IsFighting)
            {
                var (unit, place) = (units[i], units[i].Object.Position);
                var way = goals[i] + Room(i) - place;
                unit.Appear(place + (way * MathF.Min(1, MathF.Min(Quickness * frame, unit.Status.moveSpeed * Haste * frame / MathF.Max(0.001f, way.Length())))), frame);
            }
        }
    }

    private const float Quickness = 4;
    private const float Haste = 1.3f;

    private static float Side(BattleUnit unit) => unit is MemberEntity ? -1 : 1;

    private Vector3 GoalOf(BattleUnit unit)
    {
        var side = Side(unit);
        if (!unit.StrikesByHand)
        {
            var (place, count) = Rank(unit, static (other, unit) => !other.StrikesByHand && Side(other) == Side(unit));
            return middle + (Across * side * Back) + (Near * ((place - ((count - 1) / 2f)) * Apart));
        }

        // The one whom the others are after stays in the middle, and they come to him.
        if (unit.Target is not { } target || (unit is MemberEntity && target.Target == unit && target.StrikesByHand))
        {
            return middle + (Across * side * Reach / 2);
        }

        var (rank, all) = Rank(unit, static (other, unit) => other.StrikesByHand && other.Target == unit.Target);
        var (sin, cos) = MathF.SinCos((rank - ((all - 1) / 2f)) * Step * MathF.PI / 180);
        var reach = Reach + (0.3f * (unit.Object.LocalScale.X + target.Object.LocalScale.X - 2));
        return target.Object.Position + (((Across * side * cos) + (Near * sin)) * reach);
    }

    /// <summary>Which of those who are alike somebody is, from the farthest to the nearest, and how many they are.</summary>
    private (int Place, int Count) Rank(BattleUnit unit, Func<BattleUnit, BattleUnit, bool> isLike)
    {
        var (place, count) = (0, 0);
        foreach (var other in units)
        {
            place = other == unit ? count : place;
            count += !other.IsDead && isLike(other, unit) ? 1 : 0;
        }

        return (place, count);
    }

    /// <summary>Steps away from all who stand or sleep too near.</summary>
    private Vector3 Room(int unit)
    {
        var push = Vector3.Zero;
        for (var i = 0; i < units.Length; i++)
        {
            var gap = units[unit].Object.Position - units[i].Object.Position;
            var least = Elbowroom * (units[unit].Object.LocalScale.X + units[i].Object.LocalScale.X) / 2;
            if (i != unit && gap.Length() is > 0.001f and var length && length < least)
            {
                push += gap / length * (least - length);
            }
        }

        return push;
    }

    private const float Elbowroom = 0.7f;
}
