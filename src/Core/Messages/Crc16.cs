namespace Drossmere.Core;

/// <summary>CRC-16/ARC. The codes of all messages are those of their names.</summary>
public static class Crc16
{
    private const ushort Polynomial = 0xA001;

    public static ushort Compute(ReadOnlySpan<byte> bytes)
    {
        ushort crc = 0;
        foreach (var single in bytes)
        {
            crc ^= single;
            for (var bit = 0; bit < 8; bit++)
            {
                crc = (ushort)((crc & 1) == 0 ? crc >> 1 : (crc >> 1) ^ Polynomial);
            }
        }

        return crc;
    }
}
