/*
 * Brings the player's records of characters, fragments and zombies into line with the tables, then
 * serves the requests that unlock or improve them. The three checks, CheckCharacter,
 * CheckInitFragment and CheckZombies, change the documents in memory only, so whoever calls them
 * has to save. The other public methods look a record up by its id, refuse if it is missing, and
 * save the documents they changed. A character's id is also the key of his fragments: these pay
 * for stars, a star sets the highest level, and levels cost Exp.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Who has joined the player and how good they are, and whom he has met outside.</summary>
public sealed class Characters(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>Every character of the table has its record, and a new player his captain.</summary>
    public void CheckCharacter()
    {
        // Only missing records are added here. One whose row has left the table stays, unlike the
        // fragments and zombies below.
        foreach (var (id, row) in Tables.characterDataDictionary)
        {
            // The first lead met in the loop takes the place; after that the ID is no longer empty
            // and later leads are passed over.
            if (row is { IsLead: true, Type: CharacterType.Main } && Player.BattleState.CaptainID == "")
            {
                Player.BattleState.CaptainID = id;
            }

            if (!Inventory.CharacterItems.ContainsKey(id))
            {
                var character = new CharacterItem
                {
                    ItemID = id,
                    State = row.Default ? CharacterState.Unlock : CharacterState.Lock,
                    CharacterType = row.Type,
                    Level = 1,
                };
                Inventory.CharacterItems.Add(id, character);
                // The pieces are made together with the record, so a later check does not hand
                // them out again. Locked characters get theirs too.
                All.Equipment.Equip(character, row.EquipmentList);
            }
        }
    }

    /// <summary>There is a stack for each kind of fragment, and no other.</summary>
    public void CheckInitFragment()
    {
        var stacks = Inventory.FragmentItems;
        foreach (var id in Tables.fragmentItemDataDictionary.Keys.Except(stacks.Keys).ToList())
        {
            stacks.Add(id, new FragmentItem { ItemID = id });
        }

        // The surplus keys are listed before the loop, so that the stacks do not change while
        // their keys are being walked.
        foreach (var id in stacks.Keys.Except(Tables.fragmentItemDataDictionary.Keys).ToList())
        {
            stacks.Remove(id);
        }
    }

    /// <summary>The same for the kinds of zombies. What is called new there has been met.</summary>
    public void CheckZombies()
    {
        foreach (var (id, row) in Tables.zombieDataDictionary.ExceptBy(State.ZombieDatas.Keys, static entry => entry.Key).ToList())
        {
            // A kind whose row sets InitState counts as met from the start, and UnLockZombie
            // answers AlreadyBought for it.
            State.ZombieDatas.Add(id, new ZombieMessage { ZombieKinds = row.ZombieId, IsNew = row.InitState });
        }

        foreach (var id in State.ZombieDatas.Keys.Except(Tables.zombieDataDictionary.Keys).ToList())
        {
            State.ZombieDatas.Remove(id);
        }
    }

    /// <summary>Somebody has arrived or was rescued.</summary>
    public void UnlockCharacter(string itemID)
    {
        if (!Inventory.CharacterItems.TryGetValue(itemID, out var character))
        {
            Client.RaiseReplyUnlockCharacterEvent(InventoryResult.InvalidItemID, itemID);
            return;
        }

        if (character.State == CharacterState.Unlock)
        {
            Client.RaiseReplyUnlockCharacterEvent(InventoryResult.AlreadyBought, itemID);
            return;
        }

        character.State = CharacterState.Unlock;
        // Stays set until CheckNewCharacter clears it. Characters unlocked by their row from the
        // start are not marked by CheckCharacter.
        character.NewFlag = true;
        Report(Tables.GetCharacterData(itemID));
        All.SaveAndSync(Document.Inventory);
        Client.RaiseReplyUnlockCharacterEvent(InventoryResult.Success, itemID);
    }

    /// <summary>The player has seen the character.</summary>
    public void CheckNewCharacter(string itemID)
    {
        if (Inventory.CharacterItems.TryGetValue(itemID, out var character))
        {
            character.NewFlag = false;
            All.SaveAndSync(Document.Inventory);
        }
    }

    /// <summary>A level for experience, as far as the star allows.</summary>
    public void UpgradeCharacter(string itemID)
    {
        // The conditions run from left to right, and the first that fails ends the request without
        // a reply. The price is in the entry at the index of the present level, and the last entry
        // serves for all higher levels: with three entries, level 1 pays entry 1, level 2 pays
        // entry 2, and level 5 pays entry 2 again.
        if (!Inventory.CharacterItems.TryGetValue(itemID, out var character) ||
            Tables.GetCharacterData(itemID) is not { AttributeIDList.Count: > 0 } row ||
            GetStar(row, character) is not { } star || character.Level >= star.MaxLevel ||
            Tables.GetAttributeData(row.AttributeIDList[Math.Min(character.Level, row.AttributeIDList.Count - 1)]) is not { } attributes ||
            !All.Currencies.CanAfford(CurrencyType.Exp, attributes.ExpCost))
        {
            return;
        }

        // The price was read under the old level, so raising the level first does not alter what
        // is spent.
        character.Level++;
        All.Currencies.Spend(CurrencyType.Exp, attributes.ExpCost);
        All.Reports.Spent(CurrencyType.Exp, attributes.ExpCost, SpentOn.CharacterLevel);
        All.SaveAndSync(Document.Player, Document.Inventory);
    }

    /// <summary>A star for fragments of the character.</summary>
    public void UpgradeCharacterStar(string itemID)
    {
        // The entry of the present star holds the price of the next one, and the last entry has no
        // successor. With four entries, star 0 pays the cost of entry 0, star 2 can still rise to
        // 3, and star 3 is refused.
        if (!Inventory.CharacterItems.TryGetValue(itemID, out var character) ||
            !Inventory.FragmentItems.TryGetValue(itemID, out var fragments) ||
            Tables.GetCharacterData(itemID) is not { } row || character.Star >= row.StarUpgradeList.Count - 1 ||
            GetStar(row, character) is not { } star || fragments.Count < star.FragmentCost)
        {
            return;
        }

        character.Star++;
        fragments.Count -= star.FragmentCost;
        All.SaveAndSync(Document.Inventory);
    }

    /// <summary>A kind of zombie was met for the first time.</summary>
    public void UnLockZombie(string zombieName)
    {
        // IsNew set means that the kind was met before. Success implies that the record was found,
        // which is why it can be used below without a null check.
        var result = !State.ZombieDatas.TryGetValue(zombieName, out var zombie) ? InventoryResult.InvalidItemID
            : zombie.IsNew ? InventoryResult.AlreadyBought
            : InventoryResult.Success;
        if (result == InventoryResult.Success)
        {
            zombie!.IsNew = true;
            All.SaveAndSync(Document.State);
        }

        Client.RaiseReplyUnlockZombieEvent(result, zombieName);
    }

    /// <summary>
    /// A star outside the list gives null, and both upgrades then refuse.
    /// </summary>
    private StarUpgradeData? GetStar(CharacterData row, CharacterItem character) =>
        row.StarUpgradeList.ElementAtOrDefault(character.Star) is { } id ? Tables.GetStarUpgradeData(id) : null;

    /// <summary>
    /// The category decides under which name the ID is sent; without a row, or in another category,
    /// nothing is sent.
    /// </summary>
    private void Report(CharacterData? row)
    {
        if (row?.Category == CharacterCategory.Human)
        {
            All.Reports.Send(new process(character: row.AnalyticsID));
        }
        else if (row?.Category == CharacterCategory.Robot)
        {
            All.Reports.Send(new process(robot: row.AnalyticsID));
        }
    }
}
