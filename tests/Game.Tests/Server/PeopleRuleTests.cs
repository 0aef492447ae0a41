/*
 * Checks the rules for characters, kinds of zombies and equipment against a small set of tables
 * built in the constructor call. Requests go through RulesGame.Ask; results are read from the
 * server's own documents (Inventory, Player) or from the client's copies, which change only when
 * the server pushes them. Tests set currencies and counts directly on the server's documents and
 * then send requests. Character and Piece build table rows, while Get, Wear and the upgrade
 * helpers send the recurring requests.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>Marlo leads from the start, in a hat; Nilo joins later. Levels cost 10, 20, 20... experience, the second star 4 fragments.</summary>
public sealed class PeopleRuleTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        var characters = world.Table<CharacterDataContainer>();
        characters.CharacterDatas.Add(Character("Marlo", isLead: true, "Hat"));
        characters.CharacterDatas.Add(Character("Nilo", isLead: false));
        // The row is picked by level, and levels past the last row keep its price: level 1 pays
        // 10, level 2 pays 20, and so do levels 3 and 4.
        characters.AttributeDatas.AddRange(Enumerable.Range(0, 3).Select(level => new AttributeData { Index = level, ItemID = $"Fighter{level}", ExpCost = 10 * level }));
        characters.StarUpgradeDatas.Add(new StarUpgradeData { ItemID = "Star0", MaxLevel = 4, FragmentCost = 4 });
        // The last star has no fragment cost, as nothing follows it.
        characters.StarUpgradeDatas.Add(new StarUpgradeData { ItemID = "Star1", MaxLevel = 5 });
        world.Table<FragmentItemContainer>().FragmentItems.Add(new FragmentItemData { ItemID = "Marlo" });
        world.Table<ZombieMessageContainer>().ZombieKindsDatas.Add(new ZombieKindsData { ZombieId = "NormalZombie", InitState = true });
        world.Table<ZombieMessageContainer>().ZombieKindsDatas.Add(new ZombieKindsData { ZombieId = "CowZombie" });

        var equipment = world.Table<EquipmentDataContainer>();
        equipment.EquipmentDatas.Add(Piece("Hat", EquipmentType.Head));
        equipment.EquipmentDatas.Add(Piece("Crown", EquipmentType.Head));
        equipment.AdditionDatas.Add(new AdditionData { ItemID = "Steps", AdditionExRange = "0,3" });
        // Rows are picked by the level of the piece, which starts at 1. The step from level 2
        // costs 2^33 battle gold, more than an int can hold, so a price cut to 32 bits would show.
        // Breaking down gives 5 + level material.
        equipment.AdditionExDatas.AddRange(Enumerable.Range(0, 4).Select(level => new AdditionExData
        {
            Index = level,
            ItemID = $"Step{level}",
            BattleGoldCost = level == 2 ? 1L << 33 : 100,
            MaterialCost = 10,
            MaterialRecovery = 5 + level,
        }));
    });

    /// <summary>
    /// Looked up anew at each use in the server's inventory, not in the client's copy.
    /// </summary>
    private CharacterItem Marlo => game.Inventory.CharacterItems["Marlo"];

    public void Dispose() => game.Dispose();

    [Fact]
    public void CharactersJoinOnce()
    {
        Assert.Equal((CharacterState.Unlock, CharacterState.Lock), (Marlo.State, game.InventoryCopy.CharacterItems["Nilo"].State));
        Assert.Equal("Marlo", game.PlayerCopy.BattleState.CaptainID);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.UnlockCharacter("Nilo")));
        Assert.Equal((CharacterState.Unlock, true), (game.InventoryCopy.CharacterItems["Nilo"].State, game.InventoryCopy.CharacterItems["Nilo"].NewFlag));
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.UnlockCharacter("Nilo")));
        Assert.Equal(InventoryResult.InvalidItemID, game.Ask<InventoryResult>(server => server.UnlockCharacter("Nobody")));
        // Looking at the character clears the mark that unlocking set.
        game.Ask(server => server.CheckNewCharacter("Nilo"));
        Assert.False(game.InventoryCopy.CharacterItems["Nilo"].NewFlag);
    }

    [Fact]
    public void ExperienceRaisesLevelsAsFarAsTheStarAllowsAndFragmentsRaiseStars()
    {
        // Pays for the three steps from level 1 to level 4 (10 + 20 + 20) and leaves 19, one short
        // of the next; the other six requests change nothing.
        game.Player.CurrencyState.Exp = 10 + 20 + 20 + 19;
        UpgradeLevel(times: 9);
        Assert.Equal((4, 19), (Marlo.Level, game.PlayerCopy.CurrencyState.Exp));

        // One fragment short of the price of 4, so the star stays at 0.
        game.Inventory.FragmentItems["Marlo"].Count = 3;
        game.Ask(server => server.UpgradeCharacterStar("Marlo"));
        Assert.Equal(0, Marlo.Star);
        // The first request takes 4 of 9. The second finds the last star reached and takes
        // nothing, although 5 would cover the same price.
        game.Inventory.FragmentItems["Marlo"].Count = 9;
        game.Ask(server => server.UpgradeCharacterStar("Marlo"));
        game.Ask(server => server.UpgradeCharacterStar("Marlo"));
        Assert.Equal((1, 5), (Marlo.Star, game.InventoryCopy.FragmentItems["Marlo"].Count));

        // The second star lifts the top level from 4 to 5, but 19 experience still buys nothing.
        // With 20 one step succeeds and the request after it is refused.
        UpgradeLevel();
        game.Player.CurrencyState.Exp = 20;
        UpgradeLevel(times: 2);
        Assert.Equal((5, 0), (game.InventoryCopy.CharacterItems["Marlo"].Level, game.Player.CurrencyState.Exp));
    }

    [Fact]
    public void AKindOfZombieIsMetOnce()
    {
        // Its InitState makes this kind known from the start.
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.UnLockZombie("NormalZombie")));
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.UnLockZombie("CowZombie")));
        Assert.True(game.StateCopy.ZombieDatas["CowZombie"].IsNew);
        Assert.Equal(InventoryResult.InvalidItemID, game.Ask<InventoryResult>(server => server.UnLockZombie("Dragon")));
    }

    [Fact]
    public void APieceIsWornByOneAndASlotHoldsOnePiece()
    {
        var hat = Marlo.Head;
        Assert.Equal("Marlo", game.InventoryCopy.EquipmentItems[hat].Owner);
        var crown = Get("Crown");

        // Both pieces belong on the head, so the crown pushes the hat out and the hat loses its
        // owner.
        Wear("Marlo", crown);
        Assert.Equal((crown, "", "Marlo"), (Marlo.Head, Owner(hat), Owner(crown)));
        // Taking a piece that another wears empties the other's slot; -1 stands for an empty slot
        // and an empty name for no owner.
        Wear("Nilo", crown);
        Assert.Equal((-1, crown, "Nilo"), (Marlo.Head, game.InventoryCopy.CharacterItems["Nilo"].Head, Owner(crown)));
        // Asking again for a piece already worn takes it off.
        Wear("Nilo", crown);
        Assert.Equal((-1, ""), (game.InventoryCopy.CharacterItems["Nilo"].Head, Owner(crown)));

        string Owner(long piece) => game.InventoryCopy.EquipmentItems[piece].Owner;
    }

    [Fact]
    public void APieceIsUpgradedAtItsPriceHoweverLargeUpToItsTopLevel()
    {
        var hat = Marlo.Head;
        (game.Player.CurrencyState.BattleGold, game.Player.CurrencyState.Material) = (100, 50);
        // 100 battle gold pays for one step only, so the second request leaves the level at 2 and
        // the material at 40.
        UpgradePiece(times: 2);
        Assert.Equal((2, 0, 40), (Level(), game.PlayerCopy.CurrencyState.BattleGold, game.PlayerCopy.CurrencyState.Material));

        game.Player.CurrencyState.BattleGold = (1L << 33) + 500;
        // The first request pays 2^33 and reaches level 3. The 500 battle gold and 30 material
        // left would cover another step, so it is the top level that stops the rest.
        UpgradePiece(times: 3);
        Assert.Equal((3, 500), (Level(), game.PlayerCopy.CurrencyState.BattleGold));

        int Level() => game.InventoryCopy.EquipmentItems[hat].Level;

        void UpgradePiece(int times)
        {
            for (var i = 0; i < times; i++)
            {
                game.Ask(server => server.UpgradeEquipment(hat, new RequestEquipment()));
            }
        }
    }

    [Fact]
    public void PiecesAreBrokenDownOnce()
    {
        var (hat, crown) = (Marlo.Head, Get("Crown"));
        game.Inventory.EquipmentItems[crown].Level = 2;
        // The hat is named twice and -1 fits no piece. The hat at level 1 gives 6 and the crown at
        // level 2 gives 7, together 13; counting the hat again would make 19.
        var reply = game.Ask(server => server.RecoverEquipment(new RequestEquipment { spendList = [hat, crown, hat, -1] }))[^1];
        Assert.Equal(13, Assert.Single(reply.Get<RewardReplyMessage>().Rewards).Amount);
        // Breaking down a worn piece also empties the slot of its wearer.
        Assert.Equal((13, -1, 0), (game.PlayerCopy.CurrencyState.Material, game.InventoryCopy.CharacterItems["Marlo"].Head, game.InventoryCopy.EquipmentItems.Count));
    }

    /// <summary>
    /// A lead is also a default character, so it is there from the start. The order of
    /// StarUpgradeList gives the stars, beginning with star 0.
    /// </summary>
    private static CharacterData Character(string id, bool isLead, params List<string> equipment) => new()
    {
        ItemID = id,
        IsLead = isLead,
        Default = isLead,
        EquipmentList = equipment,
        StarUpgradeList = ["Star0", "Star1"],
        AttributeRange = "0,2",
    };

    private static EquipmentData Piece(string id, EquipmentType type) => new() { ItemID = id, Type = type, MaxLevel = 3, AdditionID = "Steps" };

    /// <summary>
    /// Ignores the answers, so callers may ask more often than the rules allow.
    /// </summary>
    private void UpgradeLevel(int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            game.Ask(server => server.UpgradeCharacter("Marlo"));
        }
    }

    /// <summary>
    /// Asks for an unknown item as well, which must not disturb the known one. The new piece is
    /// found by its NewFlag, so this works only while a single piece carries that mark; with two,
    /// Single throws.
    /// </summary>
    private long Get(string itemID)
    {
        game.Ask(server => server.GetEquipment(new RequestEquipment { getList = [itemID, "Nothing"] }));
        return game.InventoryCopy.EquipmentItems.Values.Single(piece => piece.NewFlag).InstanceID;
    }

    private void Wear(string character, long piece) => game.Ask(server => server.SetEquipment(character, piece));
}
