namespace Drossmere.Rules.Data;

/// <summary>Where the player is.</summary>
public enum LevelState
{
    None,
    InMain,
    InBranch,
    InBattle,
}
