using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Where drawing goes at the moment, and the passes that cover all of it.</summary>
internal sealed class Passes : IDisposable
{
    private readonly uint emptyArray = Rlgl.LoadVertexArray();

    /// <summary>Gets ready for a camera's last pass: without a sky it lies over what the window shows already.</summary>
    public static void BeginResult(RenderTarget? result, int windowWidth, int windowHeight)
    {
        Bind(result, windowWidth, windowHeight);
        // Before the program is chosen: a new blend mode makes the library put its own in the place of ours.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    /// <summary>Draws into the window, or into a target.</summary>
    public static void Bind(RenderTarget? target, int windowWidth, int windowHeight)
    {
        if (target is not null)
        {
            target.Bind();
            return;
        }

        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, windowWidth, windowHeight);
    }

    /// <summary>Makes a finished picture solid: until now its alpha told what glows.</summary>
    public static void MakeSolid()
    {
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ColorMask(false, false, false, true);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>Gets ready to cover what is bound; its depth too, where it was cleared.</summary>
    public static void Begin(bool withDepth)
    {
        Rlgl.DisableColorBlend();
        if (withDepth)
        {
            Rlgl.EnableDepthTest();
            Rlgl.EnableDepthMask();
        }
        else
        {
            Rlgl.DisableDepthTest();
        }
    }

    /// <summary>Covers all that is bound with the program in use, or lays its picture over it.</summary>
    public void Cover(bool withDepth = false, bool isLaidOver = false)
    {
        Begin(withDepth);
        if (isLaidOver)
        {
            Rlgl.EnableColorBlend();
        }

        Rlgl.EnableVertexArray(emptyArray);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    public void Dispose() => Rlgl.UnloadVertexArray(emptyArray);
}
