using System.Numerics;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

public enum RangeType
{
    Single,
    Multi,
}

/// <summary>
/// A hit on its way: flies to whom it is meant for, strikes once, is seen a moment longer and goes back to its pool. Its template
/// is inactive, so that it knows what it is to do before it begins.
/// </summary>
public sealed class DamageEntity : Component
{
    private const float rotateSpeed = 3;

    private DamageInfo? damageInfo;
    private Vector3 targetPos;
    private IBattleUnit? target;
    private bool alreadyTrigger;
    private Quaternion targetRotation;

    /// <summary>So near it has come to where it was sent.</summary>
    public float triggerDistance { get; init; } = 0.01f;

    public float moveSpeed { get; init; }

    public RangeType rangeType { get; init; }

    /// <summary>How far around it people are struck; for a single one, how far he may have moved away.</summary>
    public float range { get; init; }

    /// <summary>Seconds from its arrival to the blow.</summary>
    public float delay { get; init; }

    /// <summary>Seconds for which it is seen after the blow.</summary>
    public float duration { get; init; }

    /// <summary>Seen where it strikes.</summary>
    public Template? hitEffect { get; init; }

    private static GameStateController? Battle => GameStateController.Instance;

    /// <summary>Takes a hit out of the battle's pool and lets it go.</summary>
    public static SceneObject? Send(Template template, Vector3 from, Quaternion rotation, DamageInfo damage, Vector3 goal, IBattleUnit? target)
    {
        if (Battle?.TakeHit(template) is not { } hit || hit.Get<DamageEntity>() is not { } entity)
        {
            return null;
        }

        (hit.Position, hit.Rotation) = (from, rotation);
        (entity.damageInfo, entity.targetPos, entity.target, entity.alreadyTrigger, entity.targetRotation) = (damage, goal, target, false, rotation);
        hit.Active = true;
        return hit;
    }

    protected override void OnEnabled()
    {
        Battle?.OnBattleUpdate += ActionUpdate;
        CheckDamageTrigger();
    }

    protected override void OnDisabled() => Battle?.OnBattleUpdate -= ActionUpdate;

    private void ActionUpdate(float frame)
    {
        CheckDamageTrigger();
        if (target != null)
        {
            targetPos = target.Content.Position;
        }

        var forward = (targetPos - Object.Position) with { Y = 0 };
        targetRotation = forward.LengthSquared() > 1e-6f ? Turning.LookRotation(forward) : Object.LocalRotation;
        Object.Position = Turning.MoveTowards(Object.Position, targetPos, moveSpeed * frame);
        Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, targetRotation, Math.Clamp(rotateSpeed * frame, 0, 1));
    }

    private void CheckDamageTrigger()
    {
        if (alreadyTrigger || !CanTrigger())
        {
            return;
        }

        alreadyTrigger = true;
        Battle?.Later(delay, DamageTrigger);
    }

    /// <summary>It is there, or has flown past.</summary>
    private bool CanTrigger()
    {
        if (damageInfo is not { owner.Content: var dealer })
        {
            return false;
        }

        targetPos = target?.Content.Position ?? targetPos;
        return Vector3.Distance(Object.Position, targetPos) <= triggerDistance
            || Vector3.DistanceSquared(Object.Position, dealer.Position) >= Vector3.DistanceSquared(targetPos, dealer.Position);
    }

    private void DamageTrigger()
    {
        if (hitEffect != null)
        {
            Battle?.RegisterEffectSpeed(ParticlePool.Instance?.CreateFxDynamic(hitEffect, Object.Position));
        }

        if (rangeType == RangeType.Multi)
        {
            StrikeAll();
        }
        else if (target != null && Vector3.Distance(Object.Position, targetPos) <= range)
        {
            target.TakeHurt(damageInfo!);
        }

        Battle?.Later(duration, SetFree);
    }

    private void StrikeAll()
    {
        IEnumerable<BattleUnit> others = damageInfo!.owner.CharacterCategory == CharacterCategory.Zombie
            ? Battle?.memberManager.Units ?? []
            : Battle?.enemyManager.Units ?? [];
        foreach (var other in others.Where(other => Vector3.Distance(other.Object.Position, Object.Position) <= range))
        {
            other.TakeHurt(damageInfo);
        }
    }

    private void SetFree() => Battle?.objectPool.SetFreeObject(Object);
}
