namespace Drossmere.Rules.Data;

/// <summary>The squad chosen for a battle; without a captain there is none.</summary>
public sealed class BattleRequestMessage
{
    public string Captain = "";
    public string MemberA = "";
    public string MemberB = "";

    public void Clear() => Captain = MemberA = MemberB = "";
}
