using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Where ten challenge stages are fought, and the boss who waits at the end.</summary>
public sealed record Place(string Id, int Chapter, string Boss, EnemySkillCategory Skill);
