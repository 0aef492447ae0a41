using SkiaSharp;

namespace Drossmere.Engine.Graphics;

/// <summary>
/// A picture in memory: four bytes a pixel (red, green, blue, alpha), rows from the top, the colours already multiplied
/// by alpha. The window gives it to the graphics card when it is first drawn.
/// </summary>
public class PixelPicture(int width, int height, byte[]? pixels = null)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>Whether it is also shown much smaller than it is.</summary>
    public bool IsSeenFromAfar { get; init; }

    public byte[] Pixels { get; } = pixels ?? new byte[width * height * 4];

    internal unsafe void Paint(Action<SKCanvas> paint)
    {
        fixed (byte* start = Pixels)
        {
            using var bitmap = new SKBitmap();
            bitmap.InstallPixels(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            using var canvas = new SKCanvas(bitmap);
            paint(canvas);
        }
    }
}

/// <summary>A picture that a <see cref="Camera"/> draws, its rows from the bottom; it stays empty where there is no window.</summary>
public sealed class DrawnPicture(int width, int height) : PixelPicture(width, height, []);

/// <summary>A large picture that is put together piece by piece. Only the graphics card has all of it: a piece that is there is forgotten here.</summary>
public sealed class PatchworkPicture(int width, int height) : PixelPicture(width, height, [])
{
    /// <summary>The pieces that the graphics card has not got yet.</summary>
    internal Queue<(int X, int Y, PixelPicture Piece)> Pieces { get; } = [];

    public void Put(int x, int y, PixelPicture piece) => Pieces.Enqueue((x, y, piece));
}
