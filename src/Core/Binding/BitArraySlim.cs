/*
 * Packs the bits into 32-bit words, with bit i held in word i / 32. The getter and setter both
 * pass their index through Check before they touch a word.
 */
namespace Drossmere.Core;

/// <summary>A fixed number of bits.</summary>
public sealed class BitArraySlim
{
    private readonly uint[] words;

    public BitArraySlim(int length)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(length, 1);
        Length = length;
        // Rounds up, so 32 bits take one word and 33 take two.
        words = new uint[(length + 31) / 32];
    }

    public int Length { get; }

    public bool this[int index]
    {
        // A shift of a uint uses only the low five bits of its count, so index 37 reads bit 5 of
        // word 1.
        get => (words[Check(index) / 32] & (1u << index)) != 0;
        set
        {
            ref var word = ref words[Check(index) / 32];
            word = value ? word | (1u << index) : word & ~(1u << index);
        }
    }

    public void SetAll(bool value) => Array.Fill(words, value ? uint.MaxValue : 0);

    private int Check(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Length);
        return index;
    }
}
