using System.Buffers.Binary;
using System.Text;

namespace Drossmere.Core;

/// <summary>
/// Bytes written and read bit by bit, without gaps and least significant bit first. Documents reach their copies
/// through it, and requests the network.
/// </summary>
public sealed class BitBuffer
{
    /// <summary>Room behind the last bit, so that a value is always written and read as one whole word.</summary>
    private const int Spare = 2 * sizeof(ulong);

    private byte[] data = new byte[64];
    private int length;

    /// <summary>How many bits were written. Cutting it drops what lies behind.</summary>
    public int LengthBits
    {
        get => length;
        set
        {
            Reserve(value - length);
            length = value;
        }
    }

    public int LengthBytes => (length + 7) / 8;

    /// <summary>The next bit to be read.</summary>
    public int Position { get; set; }

    /// <summary>The written bytes; bits behind the last one written may have any value.</summary>
    public Span<byte> Bytes => data.AsSpan(0, LengthBytes);

    public void Write(bool value) => WriteBits(value ? 1u : 0u, 1);

    public void Write(byte value) => WriteBits(value, 8);

    public void Write(short value) => WriteBits((ushort)value, 16);

    public void Write(ushort value) => WriteBits(value, 16);

    public void Write(int value) => WriteBits((uint)value, 32);

    public void Write(uint value) => WriteBits(value, 32);

    public void Write(long value) => WriteBits((ulong)value, 64);

    public void Write(ulong value) => WriteBits(value, 64);

    public void Write(float value) => WriteBits(BitConverter.SingleToUInt32Bits(value), 32);

    /// <summary>Seven bits a byte, lowest first; the eighth says that another byte follows.</summary>
    public void WriteVariableUInt32(uint value)
    {
        for (; value >= 0x80; value >>= 7)
        {
            Write((byte)(value | 0x80));
        }

        Write((byte)value);
    }

    /// <summary>The number of bytes, then the text in UTF-8; no text is written like an empty one.</summary>
    public void Write(string? value)
    {
        value ??= "";
        var size = Encoding.UTF8.GetByteCount(value);
        WriteVariableUInt32((uint)size);
        Span<byte> bytes = size <= 256 ? stackalloc byte[size] : new byte[size];
        Encoding.UTF8.GetBytes(value, bytes);
        Write(bytes);
    }

    /// <summary>The bytes alone, without their number.</summary>
    public void Write(ReadOnlySpan<byte> bytes)
    {
        Reserve(bytes.Length * 8);
        if (length % 8 == 0)
        {
            bytes.CopyTo(data.AsSpan(length / 8));
            length += bytes.Length * 8;
            return;
        }

        for (; bytes.Length >= sizeof(ulong); bytes = bytes[sizeof(ulong)..])
        {
            WriteBits(BinaryPrimitives.ReadUInt64LittleEndian(bytes), 64);
        }

        foreach (var single in bytes)
        {
            WriteBits(single, 8);
        }
    }

    public bool ReadBoolean() => ReadBits(1) != 0;

    public byte ReadByte() => (byte)ReadBits(8);

    public ushort ReadUInt16() => (ushort)ReadBits(16);

    public int ReadInt32() => (int)ReadBits(32);

    public uint ReadUInt32() => (uint)ReadBits(32);

    public long ReadInt64() => (long)ReadBits(64);

    public ulong ReadUInt64() => ReadBits(64);

    public float ReadSingle() => BitConverter.UInt32BitsToSingle((uint)ReadBits(32));

    /// <summary>Ends with what was gathered when the buffer ends.</summary>
    public uint ReadVariableUInt32()
    {
        uint value = 0;
        for (var shift = 0; shift < 35 && length - Position >= 8; shift += 7)
        {
            var group = ReadByte();
            value |= (uint)(group & 0x7F) << shift;
            if (group < 0x80)
            {
                break;
            }
        }

        return value;
    }

    /// <summary>Null, and nothing left to read, when the buffer ends before the text does.</summary>
    public string? ReadString()
    {
        var size = ReadVariableUInt32();
        if (size == 0)
        {
            return "";
        }

        if (size > (length - Position) / 8)
        {
            Position = length;
            return null;
        }

        Span<byte> bytes = size <= 256 ? stackalloc byte[(int)size] : new byte[size];
        Read(bytes);
        return Encoding.UTF8.GetString(bytes);
    }

    public byte[] ReadBytes(int count)
    {
        Require(count * 8L);
        var bytes = new byte[count];
        Read(bytes);
        return bytes;
    }

    private void Read(Span<byte> bytes)
    {
        if (Position % 8 == 0)
        {
            data.AsSpan(Position / 8, bytes.Length).CopyTo(bytes);
            Position += bytes.Length * 8;
            return;
        }

        for (; bytes.Length >= sizeof(ulong); bytes = bytes[sizeof(ulong)..])
        {
            BinaryPrimitives.WriteUInt64LittleEndian(bytes, ReadBits(64));
        }

        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i] = ReadByte();
        }
    }

    private void WriteBits(ulong value, int count)
    {
        Reserve(count);
        var offset = length % 8;
        var place = data.AsSpan(length / 8);
        var written = place[0] & ((1UL << offset) - 1);
        BinaryPrimitives.WriteUInt64LittleEndian(place, written | (value << offset));
        if (offset + count > 64)
        {
            place[sizeof(ulong)] = (byte)(value >> (64 - offset));
        }

        length += count;
    }

    private ulong ReadBits(int count)
    {
        Require(count);
        var offset = Position % 8;
        var place = data.AsSpan(Position / 8);
        var value = BinaryPrimitives.ReadUInt64LittleEndian(place) >> offset;
        if (offset + count > 64)
        {
            value |= (ulong)place[sizeof(ulong)] << (64 - offset);
        }

        Position += count;
        return count == 64 ? value : value & ((1UL << count) - 1);
    }

    private void Reserve(int bits)
    {
        var needed = ((length + bits) / 8) + Spare;
        if (needed > data.Length)
        {
            Array.Resize(ref data, Math.Max(needed, data.Length * 2));
        }
    }

    private void Require(long bits)
    {
        if (Position + bits > length)
        {
            throw new EndOfStreamException($"{bits} bits wanted, {length - Position} left.");
        }
    }
}
