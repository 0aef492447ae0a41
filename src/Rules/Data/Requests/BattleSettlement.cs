namespace Drossmere.Rules.Data;

public enum BattleSettlement
{
    None,
    Success,
    Fail,
}
