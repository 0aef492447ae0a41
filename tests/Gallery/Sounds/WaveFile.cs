/*
 * Writes 16 bit samples as an uncompressed WAV file. The constructor writes a head that tells a
 * length of zero, Write appends samples, and Dispose goes back to the start and writes the head
 * again with the true length. Without Dispose the head would still say that the file is empty.
 */
using System.Runtime.InteropServices;
using Drossmere.Engine.Audio;

namespace Drossmere.Gallery.Sounds;

/// <summary>A file that any player plays. Its head tells the length, and so is written again at the end.</summary>
internal sealed class WaveFile : IDisposable
{
    private const int HeadLength = 44;

    private readonly BinaryWriter file;
    private readonly int channels;

    public WaveFile(string path, int channels)
    {
        this.channels = channels;
        file = new BinaryWriter(File.Create(path));
        WriteHead();
    }

    public void Write(ReadOnlySpan<short> samples) => file.Write(MemoryMarshal.AsBytes(samples));

    public void Dispose()
    {
        file.Flush();
        file.BaseStream.Position = 0;
        WriteHead();
        file.Dispose();
    }

    private void WriteHead()
    {
        // On the first call the stream is empty, and Max lifts -44 to 0.
        var length = (int)Math.Max(0, file.BaseStream.Length - HeadLength);
        file.Write("RIFF"u8);
        file.Write(HeadLength - 8 + length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(SoundClip.Rate);
        file.Write(SoundClip.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(length);
    }
}
