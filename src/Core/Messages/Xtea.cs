using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Drossmere.Core;

/// <summary>The XTEA cipher under a key made from a text. Each block of eight bytes stands for itself.</summary>
public sealed class Xtea
{
    public const int BlockSize = 8;

    private const int Cycles = 32;
    private const uint Delta = 0x9E3779B9;

    private readonly uint[] sums0 = new uint[Cycles];
    private readonly uint[] sums1 = new uint[Cycles];
    private readonly bool isLittleEndian;

#pragma warning disable CA5350 // Both ends must come to the same key.
    public Xtea(string key) : this(SHA1.HashData(Encoding.UTF8.GetBytes(key)), isLittleEndian: false)
#pragma warning restore CA5350
    {
    }

    /// <param name="key">Sixteen bytes; more do not count.</param>
    /// <param name="isLittleEndian">How the two numbers of a block are written.</param>
    public Xtea(byte[] key, bool isLittleEndian)
    {
        this.isLittleEndian = isLittleEndian;
        uint sum = 0;
        for (var i = 0; i < Cycles; i++)
        {
            sums0[i] = sum + Word(sum & 3);
            sum += Delta;
            sums1[i] = sum + Word((sum >> 11) & 3);
        }

        uint Word(uint index) => BinaryPrimitives.ReadUInt32LittleEndian(key.AsSpan((int)index * 4));
    }

    /// <summary>Enciphers whole blocks in place.</summary>
    public void Encrypt(Span<byte> blocks)
    {
        for (; blocks.Length > 0; blocks = blocks[BlockSize..])
        {
            var (y, z) = Read(blocks);
            for (var i = 0; i < Cycles; i++)
            {
                y += Mix(z) ^ sums0[i];
                z += Mix(y) ^ sums1[i];
            }

            Write(blocks, y, z);
        }
    }

    /// <summary>Deciphers whole blocks in place.</summary>
    public void Decrypt(Span<byte> blocks)
    {
        for (; blocks.Length > 0; blocks = blocks[BlockSize..])
        {
            var (y, z) = Read(blocks);
            for (var i = Cycles - 1; i >= 0; i--)
            {
                z -= Mix(y) ^ sums1[i];
                y -= Mix(z) ^ sums0[i];
            }

            Write(blocks, y, z);
        }
    }

    private static uint Mix(uint word) => ((word << 4) ^ (word >> 5)) + word;

    private (uint First, uint Second) Read(ReadOnlySpan<byte> block) => isLittleEndian
        ? (BinaryPrimitives.ReadUInt32LittleEndian(block), BinaryPrimitives.ReadUInt32LittleEndian(block[4..]))
        : (BinaryPrimitives.ReadUInt32BigEndian(block), BinaryPrimitives.ReadUInt32BigEndian(block[4..]));

    private void Write(Span<byte> block, uint first, uint second)
    {
        if (isLittleEndian)
        {
            BinaryPrimitives.WriteUInt32LittleEndian(block, first);
            BinaryPrimitives.WriteUInt32LittleEndian(block[4..], second);
            return;
        }

        BinaryPrimitives.WriteUInt32BigEndian(block, first);
        BinaryPrimitives.WriteUInt32BigEndian(block[4..], second);
    }
}
