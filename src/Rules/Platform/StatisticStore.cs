/*
 * Holds unsent records in memory, grouped by kind, and mirrors them in one encrypted file. Load
 * creates the store, and Add and Remove each write the whole file again after their change. The
 * file is JSON behind a four-byte length, filled up to whole cipher blocks; Encrypt and Decrypt
 * must agree on that layout and on the key that KeyOf makes.
 */
using System.Buffers.Binary;
using System.Text;
using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Platform;

/// <summary>The last records that the service has not accepted yet, in a file that is not read by hand.</summary>
public sealed class StatisticStore
{
    private const int MostRecords = 1000;

    private readonly string path;
    private readonly Xtea cipher;
    private LocalStatisticData data = new();

    private StatisticStore(string path, string key) => (this.path, cipher) = (path, new Xtea(KeyOf(key), isLittleEndian: true));

    /// <summary>How many kinds of records there have been.</summary>
    public int Kinds => data.EventDatas.Count;

    /// <summary>
    /// Read from the dictionaries anew at each enumeration, so copy it before changing them. It
    /// runs kind by kind, not by age.
    /// </summary>
    public IEnumerable<(EventType Kind, long Id, string Record)> Waiting => data.EventDatas.SelectMany(static kind => kind.Value.Select(record => (kind.Key, record.Key, record.Value)));

    /// <summary>What the file at a path holds; nothing when it is damaged, with a line in the log.</summary>
    public static StatisticStore Load(string path, string key)
    {
        var store = new StatisticStore(path, key);
        try
        {
            if (File.Exists(path))
            {
                store.data = JsonConvert.DeserializeObject<LocalStatisticData>(store.Decrypt(File.ReadAllBytes(path))) ?? new();
            }
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or JsonException or UnauthorizedAccessException)
        {
            // The store keeps the empty data it began with, and the next Save writes over the
            // file.
            Log.Error($"File {path} corrupted", problem);
        }

        return store;
    }

    public void Add(EventType kind, string record)
    {
        if (!data.EventDatas.TryGetValue(kind, out var records))
        {
            data.EventDatas[kind] = records = [];
        }

        // All kinds share one counter, so a higher id is a newer record. It is saved with the
        // records and goes on counting after a restart.
        records.Add(++data.EventId, record);

        // A service that accepts nothing must not fill the disk.
        foreach (var (oldKind, id, _) in Waiting.OrderByDescending(static waiting => waiting.Id).Skip(MostRecords).ToList())
        {
            // With 1001 records in all, this drops the one with the lowest id, whatever its kind.
            // An emptied kind stays in the dictionary and still counts in Kinds.
            data.EventDatas[oldKind].Remove(id);
        }

        Save();
    }

    public void Remove(EventType kind, long id)
    {
        // An unknown id does nothing, as when Add has dropped the record while it was being sent.
        data.EventDatas.GetValueOrDefault(kind)?.Remove(id);
        Save();
    }

    private static byte[] KeyOf(string text)
    {
        const int FirstMultiplier = 31;
        const int SecondMultiplier = 17;
        var (letters, key) = (Encoding.UTF8.GetBytes(text), new byte[16]);
        for (var i = 0; i < letters.Length; i++)
        {
            // The first 16 letters stand as they are, since the key bytes are still 0; later ones
            // are mixed in. With 65 in place and 66 coming, 65 * 31 = 2015, and 2015 ^ 66 leaves
            // 157 as its low byte.
            key[i % 16] = (byte)(letters[i] ^ (key[i % 16] * FirstMultiplier));
        }

        for (var i = letters.Length; i is > 0 and < 16; i++)
        {
            // Stretches a short text: with 5 letters, byte 5 is byte 0 ^ 85.
            key[i] = (byte)(key[i % letters.Length] ^ (i * SecondMultiplier));
        }

        return key;
    }

    private void Save() => Guard.Run(path, () => WholeFile.Write(path, Encrypt(JsonConvert.SerializeObject(data))));

    /// <summary>The length comes before the text, and zeros behind it.</summary>
    private byte[] Encrypt(string text)
    {
        var length = Encoding.UTF8.GetByteCount(text);
        // Rounds up to whole blocks of 8: a text of 10 bytes needs 14 with its length and gets 16.
        var blocks = new byte[(sizeof(int) + length + Xtea.BlockSize - 1) / Xtea.BlockSize * Xtea.BlockSize];
        BinaryPrimitives.WriteInt32LittleEndian(blocks, length);
        Encoding.UTF8.GetBytes(text, blocks.AsSpan(sizeof(int)));
        cipher.Encrypt(blocks);
        return blocks;
    }

    private string Decrypt(byte[] blocks)
    {
        if (blocks.Length == 0 || blocks.Length % Xtea.BlockSize != 0)
        {
            throw new InvalidDataException("Encrypted data length must be a multiple of 8 bytes.");
        }

        cipher.Decrypt(blocks);
        var length = BinaryPrimitives.ReadUInt32LittleEndian(blocks);
        // Read as unsigned, a negative length becomes a huge one and fails this check, so the cast
        // cannot overflow.
        return length <= blocks.Length - sizeof(int) ? Encoding.UTF8.GetString(blocks, sizeof(int), (int)length) : throw new InvalidDataException("Invalid encrypted data");
    }

    private sealed class LocalStatisticData
    {
        /// <summary>
        /// These property names stand in the saved JSON; after a rename, older files load without
        /// the value.
        /// </summary>
        public long EventId { get; set; }

        public Dictionary<EventType, Dictionary<long, string>> EventDatas { get; set; } = [];
    }
}
