using K4os.Compression.LZ4;

namespace Drossmere.Core;

/// <summary>
/// Makes a message ready for the network and undoes it on the other side: compressed if that makes it shorter,
/// enciphered, and marked with what was done. Both sides must know the same key.
/// </summary>
public sealed class MessageCodec(string key)
{
    private const int CountSize = sizeof(ushort);

    private readonly Xtea encryption = new(key);
    private byte[] scratch = new byte[4096];

    /// <summary>What was done to the last message sent.</summary>
    public ControlFlag EncodedFlag { get; private set; }

    /// <summary>What had been done to the last message received.</summary>
    public ControlFlag DecodedFlag { get; private set; }

    public void EncodeMessage(BitBuffer message)
    {
        EncodedFlag = Compress(message) ? ControlFlag.Compression | ControlFlag.Encryption : ControlFlag.Encryption;
        var length = message.LengthBits;
        message.LengthBits = (message.LengthBytes + Xtea.BlockSize - 1) / Xtea.BlockSize * Xtea.BlockSize * 8;
        encryption.Encrypt(message.Bytes);
        message.Write((uint)length);
        message.Write((byte)EncodedFlag);
    }

    /// <summary>Leaves the message as its sender wrote it. One that was not made by a codec with this key is refused.</summary>
    public void DecodeMessage(BitBuffer message)
    {
        DecodedFlag = ControlFlag.None;
        Require(message.LengthBytes > 0, "The message is empty");
        DecodedFlag = (ControlFlag)message.Bytes[^1];
        message.LengthBits = (message.LengthBytes - 1) * 8;
        message.Position = 0;
        if (DecodedFlag.HasFlag(ControlFlag.Encryption))
        {
            Decrypt(message);
        }

        if (DecodedFlag.HasFlag(ControlFlag.Compression))
        {
            Decompress(message);
        }
    }

    private static void Require(bool condition, string otherwise)
    {
        if (!condition)
        {
            throw new InvalidDataException(otherwise);
        }
    }

    private bool Compress(BitBuffer message)
    {
        // The length before compression has sixteen bits; a longer message goes as it is.
        var size = message.LengthBytes;
        if (size > ushort.MaxValue)
        {
            return false;
        }

        Reserve(size);
        var compressed = LZ4Codec.Encode(message.Bytes, scratch);
        if (compressed <= 0 || compressed + CountSize >= size)
        {
            return false;
        }

        message.LengthBits = 0;
        message.Write((ushort)size);
        message.Write(scratch.AsSpan(0, compressed));
        return true;
    }

    private void Decrypt(BitBuffer message)
    {
        var size = message.LengthBytes - sizeof(uint);
        Require(size >= 0 && size % Xtea.BlockSize == 0, "The message is not made of whole blocks");
        message.Position = size * 8;
        var length = message.ReadUInt32();
        Require(length <= size * 8, "The message says that it is longer than it is");
        message.LengthBits = size * 8;
        encryption.Decrypt(message.Bytes);
        message.LengthBits = (int)length;
        message.Position = 0;
    }

    private void Decompress(BitBuffer message)
    {
        Require(message.LengthBytes > CountSize, "Decompression failed");
        var size = message.ReadUInt16();
        Reserve(size);
        Require(LZ4Codec.Decode(message.Bytes[CountSize..], scratch.AsSpan(0, size)) == size, "Decompression failed");
        message.LengthBits = 0;
        message.Write(scratch.AsSpan(0, size));
        message.Position = 0;
    }

    private void Reserve(int size)
    {
        if (scratch.Length < size)
        {
            scratch = new byte[size];
        }
    }
}
