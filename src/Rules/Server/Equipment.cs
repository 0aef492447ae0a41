/*
 * Keeps the player's pieces of equipment and the link between each piece and its wearer. The link
 * is stored twice, as Owner in the piece and as an instance id in the character's slot, and
 * TakeOff and PutOn change both sides together. Pieces come in through Add and leave through
 * Remove, which takes them off first. The public methods that serve requests save once at the end;
 * Equip, OpenTreasureBox and the GetEquipment that takes a single id leave that to the caller.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>What the fighters wear. A worn piece names its wearer, and the wearer's slot names the piece.</summary>
public sealed class Equipment(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>
    /// Marks an empty slot. No piece may have it as its id, since PutOn looks up the former content
    /// of a slot among the pieces.
    /// </summary>
    public const long NoPiece = -1;

    /// <summary>Adds one new piece of each kind asked for.</summary>
    public void GetEquipment(RequestEquipment equipmentRequest)
    {
        foreach (var itemID in equipmentRequest.getList)
        {
            GetEquipment(itemID);
        }

        All.SaveAndSync(Document.Inventory);
    }

    /// <summary>Adds one new piece; saves and pushes nothing.</summary>
    public void GetEquipment(string itemID)
    {
        // An id that the table does not know is passed over silently.
        if (Tables.GetEquipmentData(itemID) != null)
        {
            // Only pieces gained this way are marked as new; those that come with a character
            // through Equip are not.
            Add(itemID).NewFlag = true;
        }
    }

    /// <summary>Gives a new character the pieces that come with it.</summary>
    public void Equip(CharacterItem character, IEnumerable<string> itemIDs)
    {
        foreach (var itemID in itemIDs)
        {
            // If two pieces of the list fit the same slot, the later one stays on and the earlier
            // one remains in the inventory without a wearer.
            PutOn(character, Add(itemID));
        }
    }

    /// <summary>Puts a piece on, taking it from whoever wears it; or off, if this character wears it already.</summary>
    public void SetEquipment(string characterID, long instanceID)
    {
        if (!Inventory.CharacterItems.TryGetValue(characterID, out var character) || !Inventory.EquipmentItems.TryGetValue(instanceID, out var piece))
        {
            return;
        }

        // Has to be read before TakeOff, which clears the owner. If A wears the piece, a request
        // for A only takes it off, while one for B empties A's slot and then fills B's.
        var isWorn = piece.Owner == characterID;
        TakeOff(piece);
        if (!isWorn)
        {
            PutOn(character, piece);
        }

        All.SaveAndSync(Document.Inventory);
    }

    public void UpgradeEquipment(long instanceID, RequestEquipment? spendEquipment)
    {
        // Both prices are checked before either is taken, so a refusal costs nothing. The step is
        // the entry at the index of the present level: a piece of level 1 pays entry 1.
        if (!Inventory.EquipmentItems.TryGetValue(instanceID, out var piece) ||
            Tables.GetEquipmentData(piece.ItemID) is not { } row || piece.Level >= row.MaxLevel ||
            GetStep(row, piece.Level) is not { } step ||
            !All.Currencies.CanAfford(CurrencyType.BattleGold, step.BattleGoldCost) ||
            !All.Currencies.CanAfford(CurrencyType.Material, step.MaterialCost))
        {
            return;
        }

        All.Currencies.Spend(CurrencyType.BattleGold, step.BattleGoldCost);
        All.Currencies.Spend(CurrencyType.Material, step.MaterialCost);
        piece.Level++;
        All.Reports.Spent(CurrencyType.Material, step.MaterialCost, SpentOn.Equipment);
        All.Reports.Send(new equipment(equip: row.AnalyticsID, level: piece.Level, randid: instanceID));
        // A missing request counts as an empty list, and unknown ids are passed over. Remove also
        // empties the slot of anyone who wears a spent piece.
        foreach (var spent in spendEquipment?.spendList ?? [])
        {
            Remove(spent);
        }

        All.SaveAndSync(Document.Player, Document.Inventory);
    }

    /// <summary>Breaks pieces down into material.</summary>
    public void RecoverEquipment(RequestEquipment? recoveryRequest)
    {
        var material = 0L;
        foreach (var instanceID in recoveryRequest?.spendList ?? [])
        {
            // Remove gives null for an id that is no longer there, so an id listed twice is paid
            // for once.
            if (Remove(instanceID) is { } piece && Tables.GetEquipmentData(piece.ItemID) is { } row)
            {
                // A level without a step gives back nothing.
                material += GetStep(row, piece.Level)?.MaterialRecovery ?? 0;
            }
        }

        All.Currencies.AddCurrency(CurrencyType.Material, material);
        All.Reports.Gained(CurrencyType.Material, material, GainedBy.OldEquipment);
        All.SaveAndSync(Document.Player, Document.Inventory);
        // The purse has received the whole sum; only the number in the reply is capped, at
        // 2147483647.
        Client.RaiseReplyRecoverEquipmentEvent(InventoryResult.Success, new RewardReplyMessage
        {
            Rewards = [new Reward(ItemType.Currency, Config.RecoveryItemId, (int)Math.Min(material, int.MaxValue))],
        });
    }

    /// <summary>The player has seen the piece.</summary>
    public void CheckNewEquipment(long instanceID)
    {
        if (Inventory.EquipmentItems.TryGetValue(instanceID, out var piece))
        {
            piece.NewFlag = false;
            All.SaveAndSync(Document.Inventory);
        }
    }

    /// <summary>Draws the pieces of a box, all different, and adds them.</summary>
    public List<Reward> OpenTreasureBox(TreasureBoxData? box)
    {
        // Ids and weights are paired by position, and Zip stops at the end of the shorter list.
        // Without a box there is nothing to draw from and the count is 0.
        var content = box == null ? [] : box.EquipmentIDList.Zip(box.WeightList, static (id, weight) => new Chance(id, weight));
        var drawn = WeightedDraw.PickSeveral(All.Random, content, static chance => chance.Weight, box?.RewardCount ?? 0);
        // Pay reaches GetEquipment through AddItem, once for each drawn piece, so each is marked
        // as new. Nothing is saved yet.
        return All.Currencies.Pay(drawn.Select(static chance => new Reward(ItemType.Equipment, chance.ItemID, 1)));
    }

    /// <summary>
    /// The keys in use are handed over for the choice of an id, because the dictionary would throw
    /// on a duplicate.
    /// </summary>
    private EquipmentItem Add(string itemID)
    {
        var id = All.GetRandomInstanceID(Inventory.EquipmentItems.Keys);
        var piece = new EquipmentItem { InstanceID = id, ItemID = itemID, Level = 1 };
        Inventory.EquipmentItems.Add(id, piece);
        return piece;
    }

    private EquipmentItem? Remove(long instanceID)
    {
        if (Inventory.EquipmentItems.TryGetValue(instanceID, out var piece))
        {
            // Must come before the removal is complete, or the wearer's slot would go on naming a
            // piece that is gone.
            TakeOff(piece);
            Inventory.EquipmentItems.Remove(instanceID);
        }

        return piece;
    }

    /// <summary>
    /// Clears both sides of the link. If the owner is not a known character, only the piece
    /// changes.
    /// </summary>
    private void TakeOff(EquipmentItem piece)
    {
        if (Inventory.CharacterItems.TryGetValue(piece.Owner, out var owner))
        {
            SetSlot(owner, piece, NoPiece);
        }

        piece.Owner = "";
    }

    /// <summary>
    /// The piece must not be in another character's slot, since only the new wearer's slot is
    /// written. SetEquipment sees to that with TakeOff, and Equip passes new pieces.
    /// </summary>
    private void PutOn(CharacterItem character, EquipmentItem piece)
    {
        if (Inventory.EquipmentItems.TryGetValue(SetSlot(character, piece, piece.InstanceID), out var former))
        {
            // The piece pushed out of the slot stays in the inventory, but must no longer name a
            // wearer.
            former.Owner = "";
        }

        piece.Owner = character.ItemID;
    }

    /// <summary>Fills the slot into which a piece fits and tells what was there.</summary>
    private long SetSlot(CharacterItem character, EquipmentItem piece, long instanceID)
    {
        var former = NoPiece;
        // The table's type picks the slot. With no row or another type, no slot changes and
        // NoPiece is returned.
        switch (Tables.GetEquipmentData(piece.ItemID)?.Type)
        {
            // The right side is read before anything is assigned, so this is a swap: with 7 in the
            // slot and 9 coming in, former becomes 7 and the slot 9.
            case EquipmentType.Head:
                (former, character.Head) = (character.Head, instanceID);
                break;
            case EquipmentType.Body:
                (former, character.Body) = (character.Body, instanceID);
                break;
            case EquipmentType.Weapon:
                (former, character.Weapon) = (character.Weapon, instanceID);
                break;
        }

        return former;
    }

    /// <summary>What the step from a level costs, and what a piece of that level gives back.</summary>
    private AdditionExData? GetStep(EquipmentData row, int level) =>
        Tables.GetAdditionData(row.AdditionID)?.AdditionExIDList.ElementAtOrDefault(level) is { } id ? Tables.GetAdditionExData(id) : null;

    /// <summary>
    /// Keeps an id together with its weight, so that the draw can go by weight and still yield the
    /// id.
    /// </summary>
    private sealed record Chance(string ItemID, float Weight);
}
