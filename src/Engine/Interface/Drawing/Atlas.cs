using Drossmere.Engine.Graphics;
using SkiaSharp;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>A piece of the atlas, in its pixels, without the clear line around it.</summary>
public readonly record struct AtlasPiece(int X, int Y, int Width, int Height);

/// <summary>
/// The one texture from which the interface is drawn. It is filled piece by piece as things are first seen; when it is
/// full it starts afresh with twice the height, as far as that goes: small windows get on with little memory.
/// </summary>
public sealed class Atlas
{
    /// <summary>Nothing that is wider or higher is ever asked for.</summary>
    public const int LargestPiece = 1022;

    public const int Width = 2048;

    private const int LeastHeight = 512;
    private const int MostHeight = 2048;

    private readonly List<(int X, int Y, int Width)> skyline = [(0, 0, Width)];

    public int Height => Picture.Height;

    /// <summary>The texture itself.</summary>
    public PatchworkPicture Picture { get; private set; } = new(Width, LeastHeight);

    /// <summary>Grows each time that all earlier pieces are forgotten.</summary>
    public int Version { get; private set; }

    /// <summary>Finds room for a piece and paints it, with a clear line around.</summary>
    public AtlasPiece Add(int width, int height, Action<SKCanvas> paint)
    {
        var (x, y) = FindRoom(width + 2, height + 2);
        var piece = new PixelPicture(width + 2, height + 2);
        piece.Paint(canvas =>
        {
            canvas.Translate(1, 1);
            canvas.ClipRect(new SKRect(0, 0, width, height));
            paint(canvas);
        });
        Picture.Put(x, y, piece);
        return new AtlasPiece(x + 1, y + 1, width, height);
    }

    /// <summary>Forgets everything.</summary>
    private void StartAfresh()
    {
        Version++;
        skyline.Clear();
        skyline.Add((0, 0, Width));
        if (Height < MostHeight)
        {
            Picture = new PatchworkPicture(Width, Height * 2);
        }
    }

    /// <summary>The lowest place along the upper edge of what lies there already.</summary>
    private (int X, int Y) FindRoom(int width, int height)
    {
        var (best, bestTop, bestY) = (-1, int.MaxValue, 0);
        for (var i = 0; i < skyline.Count && skyline[i].X + width <= Width; i++)
        {
            var (y, left) = (0, width);
            for (var k = i; left > 0; k++)
            {
                y = Math.Max(y, skyline[k].Y);
                left -= skyline[k].Width;
            }

            if (y + height < bestTop && y + height <= Height)
            {
                (best, bestTop, bestY) = (i, y + height, y);
            }
        }

        if (best < 0)
        {
            StartAfresh();
            return FindRoom(width, height);
        }

        var x = skyline[best].X;
        Raise(best, x, bestTop, width);
        return (x, bestY);
    }

    private void Raise(int place, int x, int top, int width)
    {
        skyline.Insert(place, (x, top, width));
        var next = place + 1;
        while (next < skyline.Count && skyline[next].X < x + width)
        {
            var step = skyline[next];
            var covered = x + width - step.X;
            if (covered < step.Width)
            {
                skyline[next] = (step.X + covered, step.Y, step.Width - covered);
                break;
            }

            skyline.RemoveAt(next);
        }

        for (var i = skyline.Count - 2; i >= 0; i--)
        {
            if (skyline[i].Y == skyline[i + 1].Y)
            {
                skyline[i] = skyline[i] with { Width = skyline[i].Width + skyline[i + 1].Width };
                skyline.RemoveAt(i + 1);
            }
        }
    }
}
