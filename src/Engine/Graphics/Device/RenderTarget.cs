using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A picture on the graphics card that can be drawn into, with or without depth.</summary>
internal sealed unsafe class RenderTarget : IDisposable
{
    private readonly uint frame = Rlgl.LoadFramebuffer();

    /// <summary>A picture of colours, whose depth can be compared but not read.</summary>
    public RenderTarget(int width, int height, bool hasDepth)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        Colour = Rlgl.LoadTexture(null, Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        Smooth(Colour);
        Attach(Colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D);
        if (hasDepth)
        {
            Depth = Rlgl.LoadTextureDepth(Width, Height, true);
            Attach(Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer);
        }

        Check();
    }

    /// <summary>A square of depths that shaders can read: a shadow map.</summary>
    public RenderTarget(int size)
    {
        (Width, Height) = (size, size);
        Depth = Rlgl.LoadTextureDepth(size, size, false);
        Attach(Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D);
        Check();
    }

    public int Width { get; }

    public int Height { get; }

    public uint Colour { get; }

    public uint Depth { get; }

    public uint Frame => frame;

    /// <summary>Draws into it from now on.</summary>
    public void Bind()
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Frees it; the library frees what is attached for depth with the frame.</summary>
    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        if (Colour != 0)
        {
            Rlgl.UnloadTexture(Colour);
        }
    }

    private static void Smooth(uint texture)
    {
        const int minify = 0x2801, magnify = 0x2800, wrapAcross = 0x2802, wrapDown = 0x2803, linear = 0x2601, clamp = 0x812F;
        Rlgl.TextureParameters(texture, minify, linear);
        Rlgl.TextureParameters(texture, magnify, linear);
        Rlgl.TextureParameters(texture, wrapAcross, clamp);
        Rlgl.TextureParameters(texture, wrapDown, clamp);
    }

    private void Attach(uint what, FramebufferAttachType asWhat, FramebufferAttachTextureType kind) => Rlgl.FramebufferAttach(frame, what, asWhat, kind, 0);

    private void Check()
    {
        if (!Rlgl.FramebufferComplete(frame))
        {
            Log.Error($"The graphics driver refuses a picture of {Width} by {Height}");
        }
    }
}
