/*
 * Spells out expected and actual buffers in the same form, so that tests can compare them as
 * strings.
 */
using System.Text;
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Records;

/// <summary>Buffers as texts of 0 and 1 in the order of the stream, spelled out value by value.</summary>
internal static class Bits
{
    public static string Of(params object[] values) => string.Concat(values.Select(Of));

    /// <summary>
    /// The last byte may be only partly used, so the text is cut at the length in bits.
    /// </summary>
    public static string Of(BitBuffer buffer) => string.Concat(buffer.Bytes.ToArray().Select(static value => Of(value)))[..buffer.LengthBits];

    /// <summary>
    /// The static type of an argument sets its width, so callers must cast: 2 takes 32 bits,
    /// (byte)2 takes 8. Text has a one-byte length before its letters.
    /// </summary>
    private static string Of(object value) => value switch
    {
        bool flag => flag ? "1" : "0",
        byte number => Number(number, 8),
        ushort number => Number(number, 16),
        int number => Number(number, 32),
        Enum member => Number(Convert.ToInt32(member, null), 32),
        long number => Number(number, 64),
        float number => Number(BitConverter.SingleToInt32Bits(number), 32),
        string text => Of((byte)text.Length) + string.Concat(Encoding.ASCII.GetBytes(text).Select(static letter => Of(letter))),
        _ => throw new NotSupportedException(value.GetType().Name),
    };

    /// <summary>
    /// The lowest bit comes first: 2 in 8 bits is 01000000.
    /// </summary>
    private static string Number(long value, int count) => string.Concat(Enumerable.Range(0, count).Select(bit => (value >> bit) & 1));
}
