namespace Drossmere.Rules.Data;

public enum LevelBranchState
{
    None,
    Ready,
    Playing,
    CoolDown,
}
