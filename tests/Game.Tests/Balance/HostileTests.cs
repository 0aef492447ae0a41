/*
 * Lets a HostilePlayer loose on a fresh game, 8,000 deeds for each seed, and looks for damage
 * after every one. A logged exception counts first, then FindFault checks the player's and the
 * inventory's numbers, and from time to time Compare holds the client's copies against the
 * server's documents. The first fault ends the run, with the latest deeds in the message.
 */
using Drossmere.Core;
using Drossmere.Game.Tests.Server;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Balance;

public sealed class HostileTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NothingThatAClientSendsBreaksTheDocumentsOrStopsTheServer(int seed)
    {
        using var game = RulesGame.InDrossmere();
        var player = new HostilePlayer(game, seed);
        var log = Log.Record();
        for (var i = 1; i <= 8_000; i++)
        {
            player.Annoy();
            // The documents are compared at every 500th deed only, 16 times in a run; the cheaper
            // checks run each time.
            var fault = log.FirstOrDefault(entry => entry.Exception != null)?.ToString() ?? FindFault(game, copies: i % 500 == 0);
            Assert.True(fault == null, $"{fault} after {string.Join("; ", player.Deeds)}");
        }
    }

    private static string? FindFault(RulesGame game, bool copies)
    {
        var player = game.Player;
        long[] purses = [player.Gold, player.Diamond, player.LevelBranchState.BranchGold, player.CurrencyState.BattleGold, player.CurrencyState.Exp, player.CurrencyState.Material];
        // The first fault found is the one told. A floor must keep Level <= RealLevel <=
        // TargetLevel: level 3 with 2 paid is a fault.
        return purses.Any(purse => purse < 0) ? $"A purse below zero: {string.Join(", ", purses)}"
            : game.Inventory.FloorItems.Values.FirstOrDefault(floor => floor.Level > floor.RealLevel || floor.RealLevel > floor.TargetLevel) is { } floor
                ? $"{floor.ItemID} at {floor.Level}, paid {floor.RealLevel}, goal {floor.TargetLevel}"
            : game.Inventory.FragmentItems.Values.Any(item => item.Count < 0) || player.HeartState.Amount < 0 ? "Fragments or hearts below zero"
            : copies ? Compare(game.Player, game.PlayerCopy) ?? Compare(game.Inventory, game.InventoryCopy) ?? Compare(game.State, game.StateCopy)
            : null;
    }

    /// <summary>Once everything was pushed, the client must know what the server knows.</summary>
    private static string? Compare(MarkableObject document, MarkableObject copy)
    {
        var buffer = new BitBuffer();
        document.Serialize(buffer);
        // The copy reads what the document has just written, so the comparison below must come
        // after this.
        copy.Deserialize(buffer);
        var truth = JObject.FromObject(document);
        // Compared as JSON, one property after the other, so that the message can name the first
        // that differs.
        return JObject.FromObject(copy).Properties().FirstOrDefault(known => !JToken.DeepEquals(known.Value, truth[known.Name])) is { } wrong
            ? $"The client's {wrong.Name} differ: {wrong.Value} for {truth[wrong.Name]}"
            : null;
    }
}
