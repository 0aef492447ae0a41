using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>What a fighter has left and how he strikes.</summary>
public sealed class CharacterStatus(IBattleUnit owner)
{
    /// <summary>After each loss and each gain of health.</summary>
    public event Action? OnHpChanged;

    public long hp { get; private set; }

    public long maxHp { get; private set; }

    public long atk { get; private set; }

    /// <summary>Seconds between two blows.</summary>
    public float hitCD { get; private set; }

    /// <summary>So far away he strikes.</summary>
    public float hitRange { get; private set; }

    /// <summary>Seconds of the swing, and of the recovery.</summary>
    public float forwardDuration { get; private set; }

    public float backwardDuration { get; private set; }

    public float moveSpeed { get; private set; }

    /// <summary>Blows since the last one that came twice.</summary>
    public int accumHit { get; set; }

    /// <summary>The health left, from 0 to 1.</summary>
    public float Share => maxHp > 0 ? Math.Clamp((float)hp / maxHp, 0, 1) : 0;

    public void Initialize(long health, long attack) => (maxHp, hp, atk) = (health, health, attack);

    public void SetHitCofig(float pause, float range, float forward, float backward, float speed) =>
        (hitCD, hitRange, forwardDuration, backwardDuration, moveSpeed) = (pause, range, forward, backward, speed);

    public void AddHp(float value)
    {
        Restore(value);
        OnHpChanged?.Invoke();
    }

    /// <summary>A restore may still save whoever was struck below 0.</summary>
    public void ReduceHp(long value)
    {
        hp -= value;
        foreach (var buff in Buffs(OutfitType.RestoreLowHp))
        {
            var (threshold, share) = (buff.Values[0], buff.Values[2]);
            if (buff.Values[1] >= 1 && hp < threshold * maxHp)
            {
                var amount = buff.Values[1] * maxHp * share;
                Restore(amount);
                owner.Pop(PopType.Restore, amount);
                buff.Values[1]--;
            }
        }

        hp = Math.Max(0, hp);
        OnHpChanged?.Invoke();
    }

    public void HpAddition(float ratio) => hp = maxHp += (long)(maxHp * ratio);

    public void AtkAddition(float ratio) => atk += (long)(atk * ratio);

    /// <summary>Makes all that he does between two blows shorter by a share.</summary>
    public void HitSpeedAddition(float ratio)
    {
        hitCD -= hitCD * ratio;
        forwardDuration -= forwardDuration * ratio;
        backwardDuration -= backwardDuration * ratio;
    }

    private void Restore(float value) => hp = Math.Min(hp + (long)value, maxHp);

    private IEnumerable<Buff<OutfitType>> Buffs(OutfitType type) =>
        GameStateController.Instance?.buffController.Outfits.Of(owner.ItemID).Where(buff => buff.Type == type) ?? [];
}
