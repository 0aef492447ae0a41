namespace Drossmere.Rules.Data.Tables;

/// <summary>How strong an enemy is and how it strikes.</summary>
public sealed class EnemyAttributeData
{
    public string ItemID = "";
    public long HpValue;
    public long AttackValue;
    public float HitRange;

    /// <summary>Seconds between two strikes.</summary>
    public float HitCD;

    /// <summary>Seconds of the swing.</summary>
    public float ForwardDuration;

    /// <summary>Seconds of the recovery.</summary>
    public float BackwardDuration;

    public float MoveSpeed;

    [TemplateIn("Battle/Skill/")]
    public string DamgeEntityName = "";
}
