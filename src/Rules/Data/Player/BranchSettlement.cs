namespace Drossmere.Rules.Data;

public enum BranchSettlement
{
    None,
    Fail,
    Success,
}
