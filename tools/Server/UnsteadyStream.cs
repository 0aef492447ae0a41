/*
 * Passes the body of one response on to the real line, slowed, cut or damaged as Mischief says.
 * WriteAsync splits each buffer into pieces and reads the settings anew for each, so a change
 * takes effect in the middle of an answer. Synchronous writes and flushes throw.
 */
using Microsoft.AspNetCore.Http;

namespace Drossmere.Tools.Server;

/// <summary>An answer on a bad line.</summary>
internal sealed class UnsteadyStream(HttpContext context, Stream line, Mischief mischief) : Stream
{
    private const int Piece = 1024;

    /// <summary>
    /// Runs on across all writes of one answer, so positions count from the answer's start, even
    /// for a range of a file.
    /// </summary>
    private long sent;

    public override bool CanRead => false;

    public override bool CanSeek => false;

    public override bool CanWrite => true;

    public override long Length => throw new NotSupportedException();

    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public override async ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken cancellationToken = default)
    {
        for (byte[] piece; !buffer.IsEmpty; buffer = buffer[piece.Length..])
        {
            while (mischief.IsSilent)
            {
                await Task.Delay(20, cancellationToken);
            }

            var drips = mischief.Drips > 0 && sent >= Piece;
            // A drip overrides the speed. Speed 50 gives 1000 / 50 = 20 ms after each piece; above
            // 1000 the division gives 0, so there is no pause.
            var pause = drips ? mischief.Drips : mischief.Speed > 0 ? 1000 / mischief.Speed : 0;
            piece = buffer[..Math.Min(drips ? 1 : Piece, buffer.Length)].ToArray();
            // With CutsAfter 1500 and full pieces, the second would reach 2048, so only 476 bytes
            // of it go out before the abort.
            if (mischief.CutsAfter > 0 && sent + piece.Length > mischief.CutsAfter)
            {
                await line.WriteAsync(piece.AsMemory(0, (int)Math.Max(0, mischief.CutsAfter - sent)), cancellationToken);
                await line.FlushAsync(cancellationToken);
                await Task.Delay(20, cancellationToken);
                context.Abort();
                return;
            }

            // DamagesByte counts from 1, so 0 hits nothing. With full pieces, 1500 lies in the
            // second, at index 1500 - 1024 - 1 = 475. The piece is a copy, so the caller's buffer
            // stays intact.
            if (mischief.DamagesByte > sent && mischief.DamagesByte <= sent + piece.Length)
            {
                piece[mischief.DamagesByte - sent - 1] ^= 1;
            }

            sent += piece.Length;
            await line.WriteAsync(piece, cancellationToken);
            if (pause > 0)
            {
                await line.FlushAsync(cancellationToken);
                await Task.Delay(pause, cancellationToken);
            }
        }
    }

    public override Task WriteAsync(byte[] buffer, int offset, int count, CancellationToken cancellationToken) =>
        WriteAsync(buffer.AsMemory(offset, count), cancellationToken).AsTask();

    public override Task FlushAsync(CancellationToken cancellationToken) => line.FlushAsync(cancellationToken);

    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override void Flush() => throw new NotSupportedException();

    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();
}
