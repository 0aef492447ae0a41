using System.Numerics;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// Lets everybody be seen: the squad on the left, the others on the right, whoever strikes by hand in a half circle round
/// whom he strikes, and those who shoot behind them. Who reaches whom does not depend on it, see <see cref="BattleUnit.Place"/>.
/// </summary>
internal sealed class Crowding
{
    /// <summary>Between two who strike each other; large ones need more.</summary>
    private const float Reach = 1.1f;

    /// <summary>Degrees between two who strike the same one.</summary>
    private const float Turn = 55;

    /// <summary>Nobody stands nearer to another than this, to the side and in the depth, where one hides the other; large ones need more.</summary>
    private static readonly Vector3 Elbowroom = new(0.75f, 1, 1.5f);

    /// <summary>A sleeper lies low, so that one may stand nearer to him.</summary>
    private const float BesideSleeper = 0.6f;

    /// <summary>How much more it matters to be seen than to stand well.</summary>
    private const float Push = 4;

    /// <summary>He goes faster than by the rules, so that he is there when his first blow falls, and slows down before he stands.</summary>
    private const float Haste = 1.4f;
    private const float Braking = 5;

    /// <summary>From the squad to the others, as seen from above.</summary>
    private static readonly Vector3 Across = Vector3.Normalize(new(1, 0, -0.65f));

    /// <summary>Where those of the others stand who throw, and the way from one to the next. In the near corners nobody is behind them.</summary>
    private static readonly Vector3 Corner = new(0.86f, 0, 1.05f);
    private static readonly Vector3 InCorner = new(-0.5f, 0, 0.8f);

    /// <summary>Nobody comes nearer to the other half of the picture.</summary>
    private const float OwnHalf = 0.2f;

    /// <summary>From where they fight to where the others come from; the squad comes from the opposite side.</summary>
    private static readonly Vector3 Origin = new(0.55f, 0, -1.15f);

    private readonly BattleUnit[] units;
    private readonly Vector3[] goals;
    private readonly Vector3 middle;

    /// <summary>Lines both sides up as they will fight, so that nobody's way crosses another's.</summary>
    public Crowding(IEnumerable<BattleUnit> everybody, Vector3 middle)
    {
        this.middle = middle;

        // Whoever is large stands farther away, where he hides nobody.
        units = [.. everybody.OrderByDescending(static unit => unit.Object.LocalScale.X)];
        goals = new Vector3[units.Length];
        foreach (var unit in units)
        {
            unit.ChangeTarget();
        }

        const int rounds = 80;
        for (var round = 0; round < rounds; round++)
        {
            FindGoals();
            for (var i = 0; i < units.Length; i++)
            {
                units[i].Object.Position = Vector3.Lerp(units[i].Object.Position, goals[i], 0.1f);
            }
        }

        foreach (var unit in units)
        {
            unit.Object.Position += Origin * Side(unit);
            unit.FaceTarget();
        }
    }

    /// <summary>Everybody who fights goes on to where he can be seen.</summary>
    public void MakeRoom(float frame)
    {
        FindGoals();
        for (var i = 0; i < units.Length; i++)
        {
            if (units[i] is { IsFighting: true } unit)
            {
                var way = goals[i] - unit.Object.Position;
                var share = MathF.Min(Braking * frame, unit.Status.moveSpeed * Haste * frame / MathF.Max(0.001f, way.Length()));
                unit.Appear(unit.Object.Position + (way * share), frame);
            }
        }
    }

    private static float Side(BattleUnit unit) => unit is MemberEntity ? -1 : 1;

    private void FindGoals()
    {
        for (var i = 0; i < units.Length; i++)
        {
            var (goal, side) = (GoalOf(units[i]) + Room(units[i]) - middle, Side(units[i]));
            goals[i] = middle + (goal with { X = side * MathF.Max(OwnHalf, side * goal.X) });
        }
    }

    private Vector3 GoalOf(BattleUnit unit)
    {
        var side = Side(unit);
        if (!unit.StrikesByHand)
        {
            var (place, count) = Rank(unit, static (other, unit) => !other.StrikesByHand && Side(other) == Side(unit));
            var corner = Corner + (InCorner * (place - ((count - 1) / 2f)));
            return middle + (corner with { X = corner.X * side });
        }

        // Whom the others are after stays in the middle, and they come to him.
        if (unit.Target is not { } target || IsCentre(unit))
        {
            return middle + (Across * side * Reach / 2);
        }

        var (rank, all) = Rank(unit, static (other, unit) => other.StrikesByHand && other.Target == unit.Target && !IsCentre(other));
        var angle = (rank - ((all - 1) / 2f)) * Turn;
        var straight = Across * side;
        if (target.Target is { } centre && IsCentre(centre) && centre.Target == target)
        {
            // The place in front of him is taken.
            straight = Vector3.Normalize(centre.Object.Position - target.Object.Position);
            angle = rank % 2 == 0 ? -Turn : Turn;
        }

        var reach = Reach + (0.3f * (unit.Object.LocalScale.X + target.Object.LocalScale.X - 2));
        return target.Object.Position + (Vector3.Transform(straight, Turning.FromDegrees(0, angle * -side, 0)) * reach);
    }

    private static bool IsCentre(BattleUnit unit) => unit is MemberEntity { Target: { StrikesByHand: true } target } && target.Target == unit;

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

    /// <summary>How far somebody must step away from all who stand or sleep too near.</summary>
    private Vector3 Room(BattleUnit unit)
    {
        var push = Vector3.Zero;
        foreach (var other in units)
        {
            var gap = (unit.Object.Position - other.Object.Position) / Elbowroom;
            var least = (unit.Object.LocalScale.X + other.Object.LocalScale.X) / 2 * (other.IsDead ? BesideSleeper : 1);
            if (other != unit && gap.Length() is > 0.001f and var length && length < least)
            {
                push += gap / length * (least - length) * Push * Elbowroom;
            }
        }

        return push;
    }
}
