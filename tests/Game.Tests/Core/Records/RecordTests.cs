/*
 * Sends records of several types to a fresh copy and compares the bits with hand-written ones. A
 * record begins with a mask, lowest bit for its first property, and then holds the marked
 * properties in that order. The mask is a byte, a ushort or an int, depending on how many
 * properties there are. Encodings supplies each record with its expected first message, a change
 * and the message after it.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Core.Records;

public sealed class RecordTests
{
    /// <summary>
    /// The UTC kind matters: it is sent as bit 62 beside the ticks, which Encodings adds by hand.
    /// </summary>
    private static readonly DateTime Noon = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>A record, what it sends when new, a change, and what it sends then.</summary>
    public static TheoryData<MarkableObject, string, Action<MarkableObject>, string> Encodings() => new()
    {
        { new FlagMessage(), Bits.Of((byte)0xFF, true, true), Change<FlagMessage>(flags => flags.JoinNowFlag = false), Bits.Of((byte)2, false) },
        {
            new CurrencyMessage { Exp = 1L << 40 }, Bits.Of((byte)0xFF, 0L, 1L << 40, 0L),
            Change<CurrencyMessage>(purse => purse.BattleGold = -5), Bits.Of((byte)1, -5L)
        },
        {
            new CharacterItem(), Bits.Of((ushort)0xFFFF, "", CharacterState.None, false, CharacterType.Main, 0, 0, -1L, -1L, -1L),
            Change<CharacterItem>(character => character.Weapon = 7), Bits.Of((ushort)0x100, 7L)
        },
        {
            new FloorItem { Pos = new(1, -2, 3) },
            Bits.Of((ushort)0xFFFF, 0L, "") + GridPlace(1, -2, 3) + Bits.Of(0, 0, 0, 0, 0L, 0, 0L, 0, "", 0),
            Change<FloorItem>(floor => (floor.RealLevel, floor.Level) = (3, 2)), Bits.Of((ushort)0x60, 2, 3)
        },
        {
            new LevelBranchMessage { BranchGold = 1L << 35, Completion = 0.5f, EndTime = Noon },
            Bits.Of((ushort)0xFFFF, "", "", 0L, Noon.Ticks | (1L << 62), 0, 0.5f, 0f, 0, 0, 0f, 0f, 1L << 35, 0, false, 0, 0),
            Change<LevelBranchMessage>(level => (level.Settlement, level.ItemID) = (BranchSettlement.Success, "B1")), Bits.Of((ushort)0x8001, "B1", 2)
        },
        {
            new MissionMessage { MissionID = 9 }, Bits.Of((byte)0xFF, 9, 0, 0, false),
            Change<MissionMessage>(mission => (mission.State, mission.CurrentValue) = (MissionState.Completed, 4)), Bits.Of((byte)6, 4, 2)
        },
        {
            new WideRecord { Q = 9 }, Bits.Of(-1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 9),
            Change<WideRecord>(wide => wide.Q = 4), Bits.Of(0x10000, 4)
        },
    };

    /// <summary>
    /// Values follow the order of the mask, not of the assignments: FloorItem sets RealLevel first,
    /// yet 0x60, bits 5 and 6, is followed by Level 2 and then RealLevel 3.
    /// </summary>
    [Theory]
    [MemberData(nameof(Encodings))]
    public void ARecordSendsItselfWholeAndThenOnlyWhatChanged(MarkableObject record, string whole, Action<MarkableObject> change, string changed)
    {
        // The copy starts with default values, so each record type needs a constructor without
        // parameters.
        var copy = (MarkableObject)Activator.CreateInstance(record.GetType())!;
        // A new record marks every property, even those still at their defaults.
        Assert.Equal(whole, Bits.Of(Send(record, copy)));
        // With nothing changed, only an empty mask is sent.
        Assert.DoesNotContain('1', Bits.Of(Send(record, copy)));

        change(record);
        Assert.Equal(changed, Bits.Of(Send(record, copy)));
        Assert.Equal(record.ToJson(), copy.ToJson());
    }

    private static BitBuffer Send(MarkableObject record, MarkableObject copy)
    {
        var buffer = record.GetMessageBuffer();
        copy.Deserialize(buffer);
        // Bits left over would mean that writing and reading disagree about the layout.
        Assert.Equal(buffer.LengthBits, buffer.Position);
        return buffer;
    }

    /// <summary>
    /// Lets a change written for one record type fit the common signature; the cast fails if it is
    /// paired with another type.
    /// </summary>
    private static Action<MarkableObject> Change<T>(Action<T> change) where T : MarkableObject => record => change((T)record);

    /// <summary>
    /// A place is sent as a ushort length and a BSON document: 4 bytes of length, three int
    /// elements of 1 + 2 + 4 bytes and a closing zero make 4 + 21 + 1 = 26.
    /// </summary>
    private static string GridPlace(int x, int y, int z) =>
        Bits.Of((ushort)26, 26, (byte)0x10, (byte)'x', (byte)0, x, (byte)0x10, (byte)'y', (byte)0, y, (byte)0x10, (byte)'z', (byte)0, z, (byte)0);

    /// <summary>More properties than any record of the game has.</summary>
    private sealed class WideRecord : MarkableObject
    {
        /// <summary>
        /// The order of declaration counts: A is the first property and has bit 0.
        /// </summary>
        public int A { get; set => SetProperty(ref field, value); }

        public int B { get; set => SetProperty(ref field, value); }

        public int C { get; set => SetProperty(ref field, value); }

        public int D { get; set => SetProperty(ref field, value); }

        public int E { get; set => SetProperty(ref field, value); }

        public int F { get; set => SetProperty(ref field, value); }

        public int G { get; set => SetProperty(ref field, value); }

        public int H { get; set => SetProperty(ref field, value); }

        public int I { get; set => SetProperty(ref field, value); }

        public int J { get; set => SetProperty(ref field, value); }

        public int K { get; set => SetProperty(ref field, value); }

        public int L { get; set => SetProperty(ref field, value); }

        public int M { get; set => SetProperty(ref field, value); }

        public int N { get; set => SetProperty(ref field, value); }

        public int O { get; set => SetProperty(ref field, value); }

        public int P { get; set => SetProperty(ref field, value); }

        /// <summary>
        /// The seventeenth property has bit 16, 0x10000, which no longer fits a ushort, so this
        /// record's mask takes 32 bits.
        /// </summary>
        public int Q { get; set => SetProperty(ref field, value); }
    }
}
