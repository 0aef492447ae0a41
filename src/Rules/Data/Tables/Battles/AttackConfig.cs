namespace Drossmere.Rules.Data.Tables;

/// <summary>How a weapon strikes.</summary>
public sealed class AttackConfig
{
    public string ItemID = "";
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
