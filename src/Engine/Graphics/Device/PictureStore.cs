/*
 * Keeps one texture or render target for each picture in use, made when first asked for. Two weak
 * tables find it by picture without keeping the picture alive, while a list holds the graphics
 * objects themselves, so that they can still be freed once the picture is collected. EndFrame does
 * that freeing on the thread that calls it, since a garbage collector's finalizer could not make
 * graphics calls.
 */
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>The pictures on the graphics card. One that nobody holds any more is freed there too.</summary>
internal sealed unsafe class PictureStore : IDisposable
{
    private readonly ConditionalWeakTable<PixelPicture, Texture> textures = [];
    private readonly ConditionalWeakTable<DrawnPicture, RenderTarget> drawn = [];
    /// <summary>
    /// Every entry of both tables is here too; one that is missing would never be freed.
    /// </summary>
    private readonly List<(WeakReference<PixelPicture> Picture, IDisposable Kept)> known = [];

    public uint Get(PixelPicture picture)
    {
        if (picture is DrawnPicture target)
        {
            return GetTarget(target).Colour;
        }

        if (!textures.TryGetValue(picture, out var texture))
        {
            // Without pixels it starts empty.
            fixed (byte* pixels = picture.Pixels)
            {
                texture = new Texture(Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1));
            }

            const int minify = 0x2801, magnify = 0x2800, linear = 0x2601, linearOfSmaller = 0x2703;
            if (picture.IsSeenFromAfar)
            {
                int sizes;
                Rlgl.GenTextureMipmaps(texture.Id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &sizes);
            }

            // The filter that reads smaller copies needs the mipmaps made above; without them the
            // texture would be incomplete.
            Rlgl.TextureParameters(texture.Id, minify, picture.IsSeenFromAfar ? linearOfSmaller : linear);
            Rlgl.TextureParameters(texture.Id, magnify, linear);
            textures.Add(picture, texture);
            known.Add((new WeakReference<PixelPicture>(picture), texture));
        }

        // Empties the queue on each request, a new texture's first included. Pieces go up in the
        // order they were queued, so a later one wins where two overlap.
        while (picture is PatchworkPicture { Pieces: var pieces } && pieces.TryDequeue(out var next))
        {
            fixed (byte* pixels = next.Piece.Pixels)
            {
                Rlgl.UpdateTexture(texture.Id, next.X, next.Y, next.Piece.Width, next.Piece.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
            }
        }

        return texture.Id;
    }

    /// <summary>Where a camera draws a picture; one that is painted elsewhere and only finished here needs no depth.</summary>
    public RenderTarget GetTarget(DrawnPicture picture, bool needsDepth = false)
    {
        // The wish for depth counts only when the target is made. Get asks without it, so a camera
        // that needs depth has to come first.
        if (!drawn.TryGetValue(picture, out var target))
        {
            target = new RenderTarget(picture.Width, picture.Height, hasDepth: needsDepth);
            drawn.Add(picture, target);
            known.Add((new WeakReference<PixelPicture>(picture), target));
        }

        return target;
    }

    /// <summary>Frees what nobody holds; looks at one picture a frame.</summary>
    public void EndFrame()
    {
        if (known.Count == 0)
        {
            return;
        }

        // The front entry goes to the back if its picture lives, so with 300 pictures each is
        // checked once in 300 frames.
        var (picture, kept) = known[0];
        known.RemoveAt(0);
        if (picture.TryGetTarget(out _))
        {
            known.Add((picture, kept));
        }
        else
        {
            kept.Dispose();
        }
    }

    public void Dispose()
    {
        foreach (var (_, kept) in known)
        {
            kept.Dispose();
        }
    }

    private sealed class Texture(uint id) : IDisposable
    {
        public uint Id { get; } = id;

        public void Dispose() => Rlgl.UnloadTexture(Id);
    }
}
