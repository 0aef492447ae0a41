/*
 * Wraps a framebuffer with a colour texture, a depth texture or both, which later passes can
 * sample. Bind directs drawing into it until something else is bound, and the size stays fixed for
 * its lifetime. The owner has to dispose of it, as nothing here frees it by itself.
 */
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A picture on the graphics card that can be drawn into and read.</summary>
internal sealed unsafe class RenderTarget : IDisposable
{
    private const int GlMinify = 0x2801;
    private const int GlMagnify = 0x2800;
    private const int GlWrapAcross = 0x2802;
    private const int GlWrapDown = 0x2803;
    private const int GlNearest = 0x2600;
    private const int GlLinear = 0x2601;
    private const int GlClamp = 0x812F;

    private readonly uint frame = Rlgl.LoadFramebuffer();

    /// <summary>A picture of colours, of depths, or of both.</summary>
    public RenderTarget(int width, int height, bool hasColour = true, bool hasDepth = true)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        if (hasColour)
        {
            Colour = Rlgl.LoadTexture(null, Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
            Prepare(Colour, GlLinear);
            Rlgl.FramebufferAttach(frame, Colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }

        if (hasDepth)
        {
            // False asks for a texture instead of a renderbuffer, so that shaders can read the
            // depths.
            Depth = Rlgl.LoadTextureDepth(Width, Height, false);
            SoftwareDriver.Halve(Depth, Width, Height);

            // Nearest, because a mean of two neighbouring depths would lie on neither surface.
            Prepare(Depth, GlNearest);
            Rlgl.FramebufferAttach(frame, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }

        // A refusal is only logged; the object is still handed out.
        if (!Rlgl.FramebufferComplete(frame))
        {
            Log.Error($"The graphics driver refuses a picture of {Width} by {Height}");
        }
    }

    /// <summary>
    /// At least 1, even if 0 is asked for: half of a window one pixel wide is 0 in whole numbers.
    /// </summary>
    public int Width { get; }

    public int Height { get; }

    /// <summary>
    /// Stays 0 when made without colour, which Dispose relies on.
    /// </summary>
    public uint Colour { get; }

    public uint Depth { get; }

    /// <summary>Draws into it from now on.</summary>
    public void Bind()
    {
        Rlgl.EnableFramebuffer(frame);
        // The viewport does not follow the framebuffer by itself. Callers that want another one,
        // as for strips, set it after Bind.
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Frees it; the library frees the depth with the frame.</summary>
    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        if (Colour != 0)
        {
            Rlgl.UnloadTexture(Colour);
        }
    }

    private static void Prepare(uint texture, int filter)
    {
        Rlgl.TextureParameters(texture, GlMinify, filter);
        Rlgl.TextureParameters(texture, GlMagnify, filter);
        // Clamping keeps reads past an edge, as in a blur, from fetching the opposite side.
        Rlgl.TextureParameters(texture, GlWrapAcross, GlClamp);
        Rlgl.TextureParameters(texture, GlWrapDown, GlClamp);
    }
}
