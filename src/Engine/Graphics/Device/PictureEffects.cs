/*
 * Turns a camera's picture grey or blurred as a last pass. When AreWanted says so, the camera
 * draws into Source, and Apply then mixes it with two blurred copies into the result, or into the
 * window if that is null.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Takes the colours from a camera's finished picture, or puts it out of focus.</summary>
internal sealed class PictureEffects(SceneDrawer drawer, int width, int height) : IDisposable
{
    private readonly ShaderProgram program = drawer.GetProgram("picture.vert", "effects.frag");
    private readonly Glow blur = new(drawer, width, height);

    /// <summary>Where the camera has to draw for it.</summary>
    public RenderTarget Source { get; } = new(width, height);

    public static bool AreWanted(Camera camera) => camera.PostProcessing && (camera.Greyness > 0 || camera.Blur > 0);

    public void Apply(Camera camera, RenderTarget? result)
    {
        // Spreading is skipped without blur; the shader then gets a blur of 0 beside the old
        // copies.
        if (camera.Blur > 0)
        {
            blur.Spread(Source, onlyGlowing: false);
        }

        Passes.BeginResult(result, Source.Width, Source.Height);
        drawer.Values.Set("effects", new Vector2(camera.Greyness, camera.Blur));
        program.Use(drawer.Values);
        program.SetTexture("picture", Source.Colour, 0);
        program.SetTexture("nearGlow", blur.Near, 1);
        program.SetTexture("farGlow", blur.Far, 2);
        // Only a camera without a sky that draws to the window is blended over what is there;
        // otherwise the pass replaces it.
        drawer.Passes.Cover(isLaidOver: result is null && !camera.HasSky);
    }

    public void Dispose()
    {
        blur.Dispose();
        Source.Dispose();
    }
}
