namespace Drossmere.Rules.Data;

/// <summary>Pieces of equipment to give up, by their own ids, and to get, by the ids of their rows.</summary>
public sealed class RequestEquipment
{
    public List<long> spendList = [];
    public List<string> getList = [];
}
