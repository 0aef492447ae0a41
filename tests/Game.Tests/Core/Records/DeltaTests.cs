/*
 * Changes the rules' documents, sends each difference to a client copy and checks the exact bits
 * as well as the copy. Push does one round trip for the inventory: GetMessageBuffer writes what
 * changed since the last call, and Deserialize applies it. A dictionary is sent as three parts,
 * each led by a 16-bit count: removed keys, added entries and changed entries. Entries begin with
 * a mask of the properties that follow.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Core.Records;

/// <summary>The rules' documents, pushed to the client's copies.</summary>
public sealed class DeltaTests
{
    private const ushort None = 0;

    private readonly Inventory inventory = new();
    private readonly InventoryMessage copy = new();

    [Fact]
    public void OnlyWhatCameWentOrChangedIsSent()
    {
        inventory.FragmentItems.Add("b", new FragmentItem { ItemID = "b" });
        inventory.FragmentItems.Add("a", new FragmentItem { ItemID = "a", Count = 2 });
        // Keys are sent in order, "a" before "b", though "b" was added first.
        var whole = Bits.Of(None, (ushort)2, "a", (byte)0xFF, "a", 2, false, false, "b", (byte)0xFF, "b", 0, false, false, None);
        Assert.Equal(whole + Unchanged(4), Push());
        // The first push has cleared the marks, so only five times three zero counts remain.
        Assert.Equal(Unchanged(5), Push());

        inventory.FragmentItems["b"].Count = 7;
        // Mask 2 is the second property, Count, and its value 7 is all that is sent of the entry.
        Assert.Equal(Bits.Of(None, None, (ushort)1, "b", (byte)2, 7) + Unchanged(4), Push());

        // A new object under an old key is sent as a removal and an addition, not as a change.
        inventory.FragmentItems["b"] = new FragmentItem { ItemID = "b" };
        inventory.FragmentItems.Remove("a");
        Assert.Equal(Bits.Of((ushort)2, "a", "b", (ushort)1, "b", (byte)0xFF, "b", 0, false, false, None) + Unchanged(4), Push());
    }

    [Fact]
    public void ScreensHearOfEntriesAndOfChangesInThem()
    {
        var heard = new List<string?>();
        copy.FloorItems.CollectionChanged += (_, change) => heard.Add(change.Action.ToString());
        inventory.FloorItems.Add(5, new FloorItem { InstanceID = 5 });
        Push();
        // The copy has this entry only after the first push, so listening cannot start earlier.
        var floor = copy.FloorItems[5];
        floor.PropertyChanged += (_, name) => heard.Add(name);
        inventory.FloorItems[5].Level = 3;
        Push();
        inventory.FloorItems.Remove(5);
        Push();
        Assert.Equal(["Add", "Level", "Remove"], heard);
        Assert.Equal(3, floor.Level);
    }

    [Fact]
    public void AScreenThatFailsDoesNotPartTheCopyFromTheRules()
    {
        // The exception must not leave Push, and the second entry must still arrive after it.
        copy.FloorItems.CollectionChanged += (_, _) => throw new InvalidOperationException("a broken screen");
        inventory.FloorItems.Add(1, new FloorItem());
        inventory.FloorItems.Add(2, new FloorItem());
        Push();
        copy.FloorItems[1].PropertyChanged += (_, _) => throw new InvalidOperationException("a broken screen");
        (inventory.FloorItems[1].Level, inventory.FloorItems[1].RealLevel, inventory.FloorItems[2].Level) = (3, 4, 5);
        Push();
        Assert.Equal((3, 4, 5), (copy.FloorItems[1].Level, copy.FloorItems[1].RealLevel, copy.FloorItems[2].Level));
    }

    [Fact]
    public void APlayerIsPushedWithAllThatBelongsToThem()
    {
        var player = new Player { Username = "Ada", Gold = 300, LoginCount = 4, LevelState = { Level = 2 } };
        var mirror = new PlayerMessage();
        mirror.Deserialize(player.GetMessageBuffer());
        Assert.Equal(("Ada", 300L, 2), (mirror.Username, mirror.Gold, mirror.LevelState.Level));

        // One mask each: a byte, and two for the levels.
        Assert.Equal(new string('0', (11 * 8) + (2 * 16)), Bits.Of(player.GetMessageBuffer()));
        // LoginCount is not part of the message, so only HeartState shows below: mask 1 in the
        // third byte, then 5.
        player.LoginCount++;
        player.HeartState.Amount = 5;
        Assert.Equal(Bits.Of((byte)0, (byte)0, (byte)1, 5) + new string('0', (8 * 8) + (2 * 16)), Bits.Of(player.GetMessageBuffer()));
    }

    [Fact]
    public void APropertyIsAnnouncedWheneverItIsSetAndSentWhenItDiffers()
    {
        var purse = new CurrencyMessage { Exp = 5 };
        // Clears the marks left by Exp = 5 above; setting 5 again is announced but leaves nothing
        // to send.
        purse.GetMessageBuffer();
        var heard = new List<string?>();
        purse.PropertyChanged += (_, name) => heard.Add(name);
        purse.Exp = 5;
        Assert.Equal(["Exp"], heard);
        Assert.Equal(0, purse.DirtyFlags);
    }

    private static string Unchanged(int dictionaries) => new('0', dictionaries * 3 * 16);

    /// <summary>
    /// Also demands that the copy reads the buffer to its last bit and then equals the inventory as
    /// JSON, whatever the order of properties.
    /// </summary>
    private string Push()
    {
        var buffer = inventory.GetMessageBuffer();
        copy.Deserialize(buffer);
        Assert.Equal(buffer.LengthBits, buffer.Position);
        Assert.True(JToken.DeepEquals(JToken.Parse(inventory.ToJson()), JToken.Parse(copy.ToJson())));
        return Bits.Of(buffer);
    }
}
