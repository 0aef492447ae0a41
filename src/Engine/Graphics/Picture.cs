namespace Drossmere.Engine.Graphics;

/// <summary>
/// A picture in memory: four bytes a pixel (red, green, blue, alpha), rows from the top, the colours already multiplied
/// by alpha. The window gives it to the graphics card when it is first drawn.
/// </summary>
public class Picture(int width, int height, byte[]? pixels = null)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Pixels { get; } = pixels ?? new byte[width * height * 4];

    /// <summary>Whether pixels blend into each other when it is drawn larger or smaller.</summary>
    public bool IsSmooth { get; init; } = true;

    /// <summary>Counts the changes of its pixels.</summary>
    internal int Version { get; private set; } = 1;

    /// <summary>The rows that changed since the graphics card got them.</summary>
    internal (int First, int End) Changed { get; set; } = (0, height);

    /// <summary>Says that pixels were changed.</summary>
    public void Touch() => Touch(0, Height);

    /// <summary>Says that pixels of some rows were changed.</summary>
    public void Touch(int firstRow, int rows)
    {
        Version++;
        Changed = Changed.First == Changed.End ? (firstRow, firstRow + rows) : (Math.Min(Changed.First, firstRow), Math.Max(Changed.End, firstRow + rows));
    }
}

/// <summary>A picture that a <see cref="Camera"/> draws; it stays empty where there is no window.</summary>
public sealed class DrawnPicture(int width, int height) : Picture(width, height, []);
