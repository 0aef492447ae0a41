/*
 * Makes two blurred copies of a picture, near at a quarter and far at a sixteenth of the given
 * size. Spread shrinks the source into near and blurs it, then shrinks that result into far, so
 * its steps can't be swapped. Near and Far show the latest Spread.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>The light that bright things spill over their surroundings: a narrow and a wide blur of what glows.</summary>
internal sealed class Glow(SceneDrawer drawer, int width, int height) : IDisposable
{
    private readonly ShaderProgram shrink = drawer.GetProgram("picture.vert", "brightness.frag");
    private readonly ShaderProgram blur = drawer.GetProgram("picture.vert", "blur.frag");
    private readonly RenderTarget near = new(width / 4, height / 4, hasDepth: false);
    private readonly RenderTarget nearHelp = new(width / 4, height / 4, hasDepth: false);
    private readonly RenderTarget far = new(width / 16, height / 16, hasDepth: false);
    private readonly RenderTarget farHelp = new(width / 16, height / 16, hasDepth: false);

    public uint Near => near.Colour;

    public uint Far => far.Colour;

    /// <summary>Spreads what glows in <paramref name="source"/>; or all of it, to put a picture out of focus.</summary>
    public void Spread(RenderTarget source, bool onlyGlowing)
    {
        drawer.Values.Set("isFirst", onlyGlowing ? 1 : 0);
        // The step follows the given size, not the source's: for a source twice as wide it spans
        // two texels.
        Pass(shrink, source, near, Vector2.One / new Vector2(width, height));
        Blur(near, nearHelp);
        // What doesn't glow was already dealt with in the first shrink.
        drawer.Values.Set("isFirst", 0);
        Pass(shrink, near, far, Vector2.One / new Vector2(near.Width, near.Height) * 2);
        Blur(far, farHelp);
        // A second round widens the far blur without another target.
        Blur(far, farHelp);
    }

    public void Dispose()
    {
        foreach (var part in new[] { near, nearHelp, far, farHelp })
        {
            part.Dispose();
        }
    }

    private void Blur(RenderTarget target, RenderTarget help)
    {
        // Goes sideways into the helper and then upright back, because a target can't be read
        // while it is drawn to; the result ends where it began.
        Pass(blur, target, help, new Vector2(1f / target.Width, 0));
        Pass(blur, help, target, new Vector2(0, 1f / target.Height));
    }

    private void Pass(ShaderProgram program, RenderTarget source, RenderTarget target, Vector2 step)
    {
        target.Bind();
        drawer.Values.Set("texelStep", step);
        program.Use(drawer.Values);
        program.SetTexture("picture", source.Colour, 0);
        drawer.Passes.Cover();
    }
}
