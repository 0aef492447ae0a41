/*
 * Takes the requests for gaining, wearing, upgrading and recovering equipment; each throws
 * NotImplementedException before the inventory is touched.
 */
using Drossmere.Game.Data;

namespace Drossmere.Game.Server;

/// <summary>What the fighters wear.</summary>
public sealed class Equipment(Rules rules) : RuleFamily(rules)
{
    public void GetEquipment(RequestEquipment equipmentRequest) => throw new NotImplementedException();

    /// <summary>
    /// The piece is named by its instance and not by its item ID, because several pieces can share
    /// one item ID.
    /// </summary>
    public void SetEquipment(string characterID, long instanceID) => throw new NotImplementedException();

    public void UpgradeEquipment(long instanceID, RequestEquipment spendEquipment) => throw new NotImplementedException();

    public void RecoverEquipment(RequestEquipment recoveryRequest) => throw new NotImplementedException();

    public void CheckNewEquipment(long instanceID) => throw new NotImplementedException();

    /// <summary>Adds one new piece; saves and pushes nothing.</summary>
    public void GetEquipment(string itemID) => throw new NotImplementedException();
}
