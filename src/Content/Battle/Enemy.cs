using Drossmere.Content.Tables;
using Drossmere.Engine.Animation;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Battle;

/// <summary>A kind of enemy. His row tells all that there is to him; his texts are found by his id.</summary>
/// <param name="Figure">What he looks like at a place.</param>
internal sealed record Enemy(string Id, Func<Place, FigureModel> Figure)
{
    /// <summary>Like the next one a share of a plain enemy's. How strong that one is, the stage says.</summary>
    public double Health { get; init; } = 1;

    public double Blow { get; init; } = 1;

    /// <summary>From one blow to the next.</summary>
    public double Seconds { get; init; } = 2;

    public float Speed { get; init; } = 1.4f;

    public float Size { get; init; } = 1;

    /// <summary>What he throws from afar. Without it he strikes by hand.</summary>
    public string Throws { get; init; } = "";

    public AnimatorController Acting { get; init; } = Characters.Acting.Enemies;

    public EnemySkill? Skill { get; init; }

    /// <summary>He is announced, and drops in from above.</summary>
    public bool IsBoss { get; init; }
}

/// <summary>What only one kind can do now and then.</summary>
/// <param name="Effect">Seen meanwhile.</param>
internal sealed record EnemySkill(EnemySkillCategory Category, Template Effect)
{
    /// <summary>Seconds that each lasts, and until it strikes.</summary>
    public const float Seconds = 2;

    /// <summary>Seconds between two times.</summary>
    public float Pause { get; init; } = 12;

    /// <summary>How much harder than a blow it strikes.</summary>
    public float Times { get; init; } = 1.5f;
}
